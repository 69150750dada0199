/*
 * Switches between the pages of the chat and keeps the chat model informed of the one on show.
 * Choosing a tab sets the page, tells the model its number and asks the server for what was said
 * there before; the answer arrives as RECEIVE_ALL_MESSAGES and refreshes the page it belongs to,
 * if that is in view. Players without a union can't reach its tab, and whoever leaves one while
 * reading it is taken back to the world.
 */
import { ref, refs } from '@engine';
import { TabGroup } from '@kit';
import { chat } from '../../data/chat/ChitchatModel';
import { player } from '../../data/player/PlayerInfoModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { ChatInterfaceType, Phrase } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import { tell } from '../../screens/phrases';
import { UIView } from '../../screens/UIView';
import { WorldViewUI } from './WorldViewUI';

/** tabs; the third one holds the rumours */
const WORLD = 0,
  UNION = 1;

/** All that is said: in the world, in the player's union, and about others. */
export class ChitchatViewUI extends UIView {
  private tabs = ref(TabGroup);
  private pages = refs(WorldViewUI);
  private shown = WORLD;

  init() {
    this.tabs.onChange = tab => this.onSelTab(tab);
  }
  onOpen(below: UIID | 0, args?: { type?: number }) {
    EventMgr.addEventListener(GameEvent.RECEIVE_ALL_MESSAGES, this.RefreshChat, this);
    EventMgr.addEventListener(GameEvent.QUIT_SOCIATY, this.onQuit, this);
    this.onSelTab(args?.type ?? WORLD);
    this.whenSeen(() => (chat().isOpen = true));
  }
  private onSelTab(tab: number) {
    if (tab === UNION && player().playerInfo.consortiaId <= 0) {
      tell(Phrase.NoUnionChat);
      // The tab shown before is chosen again, and the assignment below sets the tab group back to
      // it.
      tab = this.shown;
    }
    this.shown = this.tabs.value = tab;
    this.whenSeen(() => chat().setLocalChat(tab));
    this.ask();
  }
  ask() {
    // The third tab matches neither line and asks the server for nothing.
    if (this.shown === WORLD) chat().GetWorldNews(ChatInterfaceType.World);
    if (this.shown === UNION) chat().GetWorldNews(ChatInterfaceType.Sociaty);
  }
  /** whoever has no union any more doesn't hear it either */
  private onQuit() {
    if (this.shown === UNION) this.onSelTab(WORLD);
  }
  private RefreshChat(_: string, channel: ChatInterfaceType) {
    // Any channel other than World is taken for the union's page.
    const page = this.pages[channel === ChatInterfaceType.World ? WORLD : UNION]!;
    if (page.node.shown) page.refresh();
  }
}
