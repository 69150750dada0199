import { Button, escape, ref, RichText } from '@engine';
import type { ChatLine } from '../../data/chat/ChatLine';
import { chat } from '../../data/chat/ChitchatModel';
import { plainWords } from '../../data/chat/words';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { ChatInterfaceType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { ResKeeper } from '../../res/ResKeeper';
import { uiManager } from '../../screens/UIManager';

/** tabs of the chat screen, as they are stored */
const WORLD = 0,
  UNION = 1,
  RUMOURS = 2;
/** Where a channel is read, and whether it is heard before the player has chosen a tab. */
const CHANNELS: Partial<Record<number, { name: string; tab: number; isForAll: boolean }>> = {
  [ChatInterfaceType.World]: { name: '世界', tab: WORLD, isForAll: true },
  [ChatInterfaceType.system]: { name: '传闻', tab: RUMOURS, isForAll: true },
  [ChatInterfaceType.Sociaty]: { name: '联盟', tab: UNION, isForAll: false },
};

/** The last line of the chat. A tap opens all of it. */
export class Ticker extends ResKeeper {
  private lab_information = ref(RichText);

  onLoad() {
    this.node.get(Button)!.onTap = () => this.click_chat();
    EventMgr.addEventListener(GameEvent.RECEIVE_NOTICE, (_, line) => this.onInformation(line), this);
  }
  greet() {
    this.lab_information.text = '<color=#ff0000>[系统]</c>欢迎主公，全世界在等你发言哦';
  }

  private click_chat() {
    uiManager.open(UIID.UIChitchat, { type: chat().isOpen ? chat().getLocalChat() : WORLD });
  }
  private onInformation({ channel, worldPlayer, content }: ChatLine) {
    const from = CHANNELS[channel],
      isHeard = from && (chat().getLocalChat() === from.tab || (from.isForAll && !chat().isOpen));
    if (!isHeard) return;
    const author = worldPlayer ? escape(worldPlayer.name) + '：' : '';
    this.lab_information.text = `<color=#5b8ef4>[${from.name}]</c>${author}${plainWords(content)}`;
  }
}
