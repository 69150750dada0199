/*
 * Fills a tabbed list with the player's goods and passes the chosen one to the panel that uses it.
 * Opening, a change of tab and each UPDATE_BAG event lead to onClassifyShow, which builds the
 * cells anew, settles the choice, then draws list and panel. The shared state is tab, chosen (an
 * index into cells) and cells itself; turnTo resets all three together. init must run before open,
 * as it sets the handlers that draw the cells.
 */
import { Button, List, Node, ref } from '@engine';
import { TabGroup } from '@kit';
import { bag } from '../../data/bag/BagModel';
import { BagType, cellsOf } from '../../data/bag/cells';
import { BoxType, ItemVO } from '../../data/bag/ItemVO';
import { guides } from '../../data/guide/GuideModel';
import { RedDotControl } from '../../data/redDot/RedDotControl';
import { treasures } from '../../data/treasure/TreasureModel';
import { TreasureVo } from '../../data/treasure/TreasureVo';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { GuideBtnEnums, redDotParentType } from '../../names/enums';
import { PlayerConst } from '../../names/PlayerConst';
import { UIID } from '../../names/UIID';
import { TipsMgr } from '../../screens/TipsMgr';
import { UIHallBase } from '../../screens/UIHallBase';
import { uiManager } from '../../screens/UIManager';
import { GridItem } from '../../ui/widgets';
import { BagUseItem } from './BagUseItem';

/**
 * Higher aptitude comes first and combat decides between equals: aptitudes 3 and 5 give 5 - 3 = 2,
 * so the one with 3 goes behind.
 */
const byWorth = (one: TreasureVo, other: TreasureVo) =>
  other.weaponConfig.aptitude - one.weaponConfig.aptitude || Number(other.combat) - Number(one.combat);
/**
 * Ids of the two kinds are never compared with each other, because turnTo empties the cells
 * whenever the tab changes.
 */
const idOf = (good: ItemVO | TreasureVo) => (good instanceof TreasureVo ? good.id : good.playerItemId);
/** a box that has waited long enough */
const hasRipened = (item: ItemVO) => item.isBox(BoxType.Timed) && item.isReady;

/** What the player holds, in the hall's last tab. */
export class UIBag extends UIHallBase {
  private tgTab = ref(TabGroup);
  private bagList = ref(List);
  private useVss = ref(BagUseItem);
  private nothing = ref(Node);
  private btn_batchDecomposition = ref(Button);
  private tab = BagType.Prop;
  private chosen = 0;
  private cells: (ItemVO | TreasureVo)[] = [];

  init() {
    this.tgTab.onChange = tab => this.onSelTab(tab);
    this.bagList.onCell = (cell, index) => this.onListRender(cell, index);
    this.btn_batchDecomposition.onTap = () => this.onClickBatchDecompose();
    guides().rgMainBtn(GuideBtnEnums.generalShard, this.tgTab.node.children[BagType.Chip]);
  }
  open(tab?: BagType | string) {
    EventMgr.addEventListener(GameEvent.UPDATE_BAG, this.onUpdateBag, this);
    // With no cells there is no earlier choice to keep, so an item shown as used up disappears on
    // reopening.
    this.cells = [];
    // A missing tab, 0 or text that is no number leads to the Prop tab.
    this.turnTo(Number(tab) || BagType.Prop);
    // Comes after turnTo: onSelTab ignores the tab already shown, so this can't draw the list an
    // extra time.
    this.tgTab.value = this.tab;
    this.onUpdateBag();
  }
  close() {
    EventMgr.removeEventListener(GameEvent.UPDATE_BAG, this.onUpdateBag, this);
  }

  private onUpdateBag() {
    this.onClassifyShow();
    this.whenSeen(() => {
      // Looks through the whole bag, not just the tab on show.
      const isReady = [...bag().getAllBagList().values()].some(hasRipened);
      RedDotControl.interest.opeRedDot(redDotParentType.Bag, isReady);
    });
  }
  private onSelTab(tab: BagType) {
    if (tab === this.tab) return;
    this.turnTo(tab);
    this.onClassifyShow();
  }
  private turnTo(tab: BagType) {
    if (tab === this.tab) return;
    this.tab = tab;
    this.chosen = 0;
    this.cells = [];
  }
  private onClassifyShow() {
    const isTreasures = this.tab === BagType.Weapon,
      before = this.cells[this.chosen];
    // Nothing waits for the answer here; the list is drawn at once from what the map holds.
    if (isTreasures && !treasures().isInit) treasures().requestTreasureList();
    this.cells = isTreasures ? [...treasures().getAllMap().values()].sort(byWorth) : cellsOf(this.tab);
    this.keepChoice(before);
    this.btn_batchDecomposition.node.active = isTreasures;
    this.bagList.count = Math.max(PlayerConst.bagPreNum, this.cells.length);
    this.bagList.scrollTo(0);
    this.showChosen();
  }
  /** The chosen one stays chosen where the list has been sorted anew, and an item also when none is left: nobody uses the next
   *  one by mistake. */
  private keepChoice(before?: ItemVO | TreasureVo) {
    // Tries the old place first, since one item may fill several cells under the same id and a
    // search would jump to the first. A treasure that is gone passes the choice to its place,
    // within the list: place 5 with 3 left becomes 2, and an empty list gives 0.
    const isSame = (good?: ItemVO | TreasureVo) => !!good && !!before && idOf(good) === idOf(before);
    if (isSame(this.cells[this.chosen])) return;
    const place = this.cells.findIndex(isSame);
    if (place >= 0) this.chosen = place;
    else if (before instanceof ItemVO) this.cells.splice(this.chosen, 0, Object.assign(before, { count: 0 }));
    else this.chosen = Math.max(0, Math.min(this.chosen, this.cells.length - 1));
  }
  private showChosen() {
    const prop = this.cells[this.chosen];
    this.useVss.data = { type: this.tab, prop };
    this.nothing.active = !prop;
  }

  private onListRender(node: Node, index: number) {
    const cell = node.get(GridItem)!,
      good = this.cells[index];
    cell.isShowShade = good instanceof ItemVO && !good.count;
    cell.isShowSelected = !!good && index === this.chosen;
    cell.isShowRedDout = good instanceof ItemVO && hasRipened(good);
    cell.isFunction = good ? () => this.choose(index) : null;
    cell.data = good;
  }
  private choose(index: number) {
    this.chosen = index;
    // Redraws the marks without scrolling back to the top, as onClassifyShow would.
    this.bagList.refresh();
    this.showChosen();
  }
  private onClickBatchDecompose() {
    if (this.cells.length) uiManager.open(UIID.UIBatchDecompose);
    else TipsMgr.showTips('没有神器可以分解');
  }
}
