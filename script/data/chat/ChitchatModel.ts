import { escape, storage } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { ChatInterfaceType, MessageType, Tunable } from '../../names/enums';
import { receive, send } from '../../network/talk';
import {
  ChatGetWorldChatRecordOkPro,
  ChatGetWorldChatRecordPro,
  ChatReceiveStringMessagePro,
  ChatSendMessagePro,
} from '../../proto/chat';
import { TipsMgr } from '../../screens/TipsMgr';
import { friends } from '../friend/FriendModel';
import { modelOf } from '../modelOf';
import { player } from '../player/PlayerInfoModel';
import { type ChatLine, readLine } from './ChatLine';

/** a channel that grows above the first number is cut to the second */
const MOST = 200,
  KEPT = 50,
  /** the tab of the chat screen that was chosen last */
  LOCAL_CHAT = 'LocalChat';

/** The server leaves out of words what isn't seen. */
const seenOf = (words: string) => words.replace(/[\s\p{C}\p{Default_Ignorable_Code_Point}]/gu, '');

/** What players and the system say, by channel, oldest first. */
export class ChitchatModel {
  NoticeArr: ChatLine[] = [];
  WorldArr: ChatLine[] = [];
  SociatyArr: ChatLine[] = [];
  /** free messages to the world that are left today */
  chatNum = 0;
  /** the player's last words in each channel that everybody has heard, and those that are on their way */
  said = new Map<number, string>();
  private unheard = new Map<number, string>();
  /** the chat screen has been opened in this run */
  isOpen = false;
  /** what was shared last into each channel, unless that has been forgotten */
  shareWorldItemId = 0;
  shareSociatyItemId = 0;

  constructor() {
    receive(ChatReceiveStringMessagePro, this.receiveNotice, this);
    receive(ChatGetWorldChatRecordOkPro, this.WorldView, this);
    EventMgr.addEventListener(GameEvent.QUIT_SOCIATY, () => (this.SociatyArr = []), this);
  }

  GetWorldNews(channel: ChatInterfaceType) {
    return send(ChatGetWorldChatRecordPro, { channel });
  }
  /** It is heard like everything else, when the server says it to all. */
  postMessage(message: string, channel: ChatInterfaceType, messageType = MessageType.Plain) {
    const { playerId, playerName } = player().playerInfo;
    if (messageType === MessageType.Plain) this.unheard.set(channel, message);
    send(ChatSendMessagePro, { channel, playerId, playerName, message, messageType, messageFrom: 0 });
  }
  /** words that the server has refused, or that were lost with the line: it has told since then what was said */
  takeBack(channel: ChatInterfaceType) {
    const words = this.unheard.get(channel);
    this.unheard.delete(channel);
    return words;
  }
  private hearOwn({ worldPlayer, channel, content, itemInfo }: ChatLine) {
    if (worldPlayer?.id !== player().playerInfo.playerId) return;
    if (channel === ChatInterfaceType.World) this.chatNum = Math.max(0, this.chatNum - 1);
    if (itemInfo) return this.hearShared(channel, Number(content.match(/#\{(\d+)/)?.[1]));
    const words = this.takeBack(channel);
    if (words) this.said.set(channel, words);
  }
  private hearShared(channel: number, id: number) {
    const isWorld = channel === ChatInterfaceType.World;
    this[isWorld ? 'shareWorldItemId' : 'shareSociatyItemId'] = id;
    TipsMgr.showTips(isWorld ? '已成功分享到世界频道' : '已成功分享到联盟频道');
  }
  setLocalChat(tab: number) {
    storage.set(LOCAL_CHAT, String(tab));
  }
  getLocalChat() {
    return parseInt(storage.get(LOCAL_CHAT) ?? '') || 0;
  }

  private receiveNotice({ data }: ChatReceiveStringMessagePro) {
    const line = this.heard(data);
    if (!line) return;
    if (line.channel === ChatInterfaceType.system) {
      // said to those who play; whoever enters anew is told the latest again
      if (!player().playerInfo.playerId || this.isKnown(line)) return;
      TipsMgr.showRollingTips(line.content);
    } else this.hearOwn(line);
    this.keep(line.channel, list => [...list, line]);
    EventMgr.raiseEvent(GameEvent.RECEIVE_NOTICE, line);
  }

  private isKnown({ time, content }: ChatLine) {
    return this.NoticeArr.some(line => line.time === time && line.content === content);
  }

  private WorldView({ channel, worldChatRecord, chatNum }: ChatGetWorldChatRecordOkPro) {
    const lines = worldChatRecord.map(text => this.heard(text)).filter(line => line !== undefined),
      free = parseInt(ConfigHelper.getDispersionConfig(Tunable.Speech)?.value1 ?? '') || 0;
    if (channel === ChatInterfaceType.World) this.chatNum = Math.max(0, free - chatNum);
    this.keep(channel === ChatInterfaceType.World ? channel : ChatInterfaceType.Sociaty, () => lines);
    const last = lines.at(-1),
      own = lines.findLast(({ worldPlayer }) => worldPlayer?.id === player().playerInfo.playerId);
    if (own && seenOf(own.content) === seenOf(escape(this.unheard.get(own.channel) ?? '')))
      this.said.set(own.channel, this.takeBack(own.channel)!);
    if (last) EventMgr.raiseEvent(GameEvent.RECEIVE_NOTICE, last);
    EventMgr.raiseEvent(GameEvent.RECEIVE_ALL_MESSAGES, channel);
  }

  /** nothing for a line that can't be read, or whose author is blocked */
  private heard(text: string) {
    const line = readLine(text);
    return line?.worldPlayer && friends().PlayerIsOnTheBlacklist(line.worldPlayer.id) ? undefined : line;
  }
  private keep(channel: number, change: (list: ChatLine[]) => ChatLine[]) {
    const name =
        channel === ChatInterfaceType.system
          ? 'NoticeArr'
          : channel === ChatInterfaceType.Sociaty
            ? 'SociatyArr'
            : 'WorldArr',
      list = change(this[name]);
    this[name] = list.length > MOST ? list.slice(-KEPT) : list;
  }
}

export const chat = modelOf(ChitchatModel);
