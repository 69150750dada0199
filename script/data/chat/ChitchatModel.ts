import { storage } from '@engine';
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

/** What players and the system say, by channel, oldest first. */
export class ChitchatModel {
  NoticeArr: ChatLine[] = [];
  WorldArr: ChatLine[] = [];
  SociatyArr: ChatLine[] = [];
  /** free messages to the world that are left today */
  chatNum = 0;
  /** the last words into each channel */
  said = new Map<ChatInterfaceType, string>();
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
    send(ChatSendMessagePro, { channel, playerId, playerName, message, messageType, messageFrom: 0 });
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
    } else if (
      line.channel === ChatInterfaceType.World &&
      line.worldPlayer?.id === player().playerInfo.playerId
    )
      this.chatNum = Math.max(0, this.chatNum - 1);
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
    const last = lines.at(-1);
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
