import { Layout, type Node } from '@engine';
import { SwitchManager } from '../config/SwitchManager';
import { CoinTarget } from '../effect/CoinTarget';
import { GameEvent } from '../events/EventConst';
import { EventMgr } from '../events/EventMgr';
import { CCYID } from '../names/enums';
import { UIID } from '../names/UIID';
import { uiManager } from '../screens/UIManager';
import { CommonCCYNode } from './CommonCCYNode';
import { TsLayout } from './TsLayout';

/** screens that always show these */
const BY_SCREEN: Partial<Record<UIID, number[]>> = {
  [UIID.UIDiscipleInfo]: [CCYID.XIUWEI, CCYID.ctlg],
  [UIID.UISociatyShow]: [CCYID.JADE, CCYID.Honor],
  [UIID.UISociatyView]: [CCYID.JADE, CCYID.xmgx],
};

/** what the menu of a mini-game host covers at the right edge */
const MENU = 176;

/** A row of currencies, always up to date. */
export class CommonCCYPart extends CoinTarget {
  /** shown where the screen does not choose others */
  ccyIds: number[] = [CCYID.DIAMONDS, CCYID.JADE];
  private ids: number[] = [];

  onLoad() {
    EventMgr.addEventListener(GameEvent.CCY_CHANGE, this.onChange, this);
    EventMgr.addEventListener(GameEvent.ITEM_CHANGE, this.onChange, this);
    EventMgr.addEventListener(GameEvent.REFRESH_CURREBCY_ICON, this.showOwned, this);
    if (SwitchManager.isMiniGames) this.node.get(Layout)!.pad = [0, MENU, 0, 0];
    if (!this.ids.length) this.init();
  }
  /** A screen may ask for currencies of its own when it opens or turns to another page. */
  init(ids = this.ccyIds) {
    const fixed = BY_SCREEN[uiManager.getTopUI()?.UIid as UIID],
      isAlone = uiManager.getUIlength() <= 1;
    this.ids = fixed ?? (isAlone ? this.ccyIds : ids);
    this.node.get(TsLayout)!.data = this.ids;
  }
  get data(): readonly number[] {
    return this.ids;
  }

  private onChange(_name: string, { id }: { id: number }) {
    this.counterOf(id)?.updateInfo();
  }
  /** also when the last of a good went while the line was down: nobody tells of that */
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
