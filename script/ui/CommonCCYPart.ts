import { Layout, type Node } from '@engine';
import { SwitchManager } from '../config/SwitchManager';
import { CoinTarget } from '../effect/CoinTarget';
import { GameEvent } from '../events/EventConst';
import { EventMgr } from '../events/EventMgr';
import { CCYID } from '../names/enums';
import { CommonCCYNode } from './CommonCCYNode';
import { TsLayout } from './TsLayout';

/** what the menu of a mini-game host covers at the right edge */
const MENU = 176;

/** A row of currencies, always up to date. */
export class CommonCCYPart extends CoinTarget {
  /** shown until a screen asks for others */
  ccyIds: number[] = [CCYID.DIAMONDS, CCYID.JADE];
  private ids: number[] = [];

  onLoad() {
    // coins come in by the second
    EventMgr.addEventListener(GameEvent.REFRESH_CURREBCY_ICON, this.showOwned, this);
    if (SwitchManager.isMiniGames) this.node.get(Layout)!.pad = [0, MENU, 0, 0];
    if (!this.ids.length) this.init();
  }
  onEnable() {
    this.showOwned();
  }
  /** A screen may ask for currencies of its own when it opens or turns to another page. */
  init(ids = this.ccyIds) {
    this.node.get(TsLayout)!.data = this.ids = ids;
  }
  get data(): readonly number[] {
    return this.ids;
  }

  showOwned() {
    for (const id of this.ids) this.counterOf(id)?.updateInfo();
  }
  private counterOf(id: number) {
    return this.node.children[this.ids.indexOf(id)]?.get(CommonCCYNode);
  }
  /** coins that are gained fly to the icon of their currency */
  iconOf(id: number): Node | undefined {
    return this.counterOf(id)?.spIcon.node;
  }
}
