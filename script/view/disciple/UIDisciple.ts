/*
 * Runs the disciples' tab in the hall: a list of roster rows, the count and total strength above
 * it, and a filter panel that folds out. Opening draws the list at once, while the panel is loaded
 * on first use and then kept. Changes of disciple data or of the player's goods redraw the list.
 * The closer node doubles as the record of whether the panel is open, and isFolding blocks taps
 * while it moves.
 */
import { assets, Button, Label, List, Node, ref, tween } from '@engine';
import { disciples } from '../../data/disciple/DiscipleModel';
import { rosterRows } from '../../data/disciple/roster';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { UIID } from '../../names/UIID';
import { UIHallBase } from '../../screens/UIHallBase';
import { leadTo } from '../../screens/ways';
import { RollingNumber } from '../../ui/RollingNumber';
import { DiscipleItemList } from './DiscipleItemList';
import { node_Sizer } from './node_Sizer';

const FOLD = 0.1,
  UNFOLD = 0.2,
  /** the list begins anew when the player comes back from these */
  AFRESH: unknown[] = [UIID.UIDiscipleInfo, UIID.UIEmployeeLotteryView];

/** The hall's tab of the disciples: who fights, who else is here, and who is still to come. */
export class UIDisciple extends UIHallBase {
  private generalsList = ref(List);
  private lbCount = ref(Label);
  private lbCombat = ref(RollingNumber);
  private sizerBtn = ref(Button);
  private arrow = ref(Node);
  private recruitBtn = ref(Button);
  private closer = ref(Node);
  private sizer = ref(Node);
  private filters?: node_Sizer;
  private isFolding = false;

  onLoad() {
    // Cells do nothing until showList puts in a handler that has rows to show.
    this.generalsList.onCell = () => {};
    this.sizerBtn.onTap = () => this.turnSizer(!this.closer.active);
    this.closer.on('tap', () => this.turnSizer(false), this);
    this.recruitBtn.onTap = () => leadTo(UIID.UIEmployeeLotteryView);
    EventMgr.addEventListener(GameEvent.EMPLOY_DATA_UPDATE, this.showList, this);
  }
  /** with the id of the screen from which the player comes back */
  open(closed?: UIID) {
    if (AFRESH.includes(closed)) this.generalsList.scrollTo(0);
    // Not awaited, so the list does not wait for the panel's prefab.
    void this.resetFilters();
    this.showList();
  }
  close() {
    // The tween's last call is what clears isFolding. When the tween is stopped midway, the flag
    // has to be cleared by hand, or later taps on the sizer would be ignored.
    this.sizer.stop();
    this.isFolding = false;
    this.showSizer(false);
    this.sizer.sy = 0;
    this.generalsList.scrollTo(0);
  }

  showOwned() {
    this.showList();
  }
  private showList() {
    const model = disciples(),
      rows = rosterRows(model);
    // The handler is replaced before the count is set, so that cells filled for the new count read
    // the new rows.
    this.generalsList.onCell = (row, place) => (row.get(DiscipleItemList)!.data = rows[place]!);
    this.generalsList.count = rows.length;
    this.lbCount.text = `武將：${model.alreadyOwnedNum}/${model.generalsNum}`;
    this.lbCombat.growTo(model.getTotalCombat());
  }

  /**
   * After the wait the state is checked again: a second opening may have added the panel
   * meanwhile, or this tab may be gone. A failed load leaves filters unset, so the next opening
   * tries again.
   */
  private async resetFilters() {
    if (!this.filters) {
      const asset = await assets.load('prefab/disciple/node_Sizer').catch(error => console.warn(error));
      if (!asset || this.filters || !this.valid) return;
      const panel = asset.data({ y: 0, ay: 1 });
      this.sizer.add(panel);
      this.filters = panel.get(node_Sizer)!;
    }
    this.filters.onFilterDataInit();
  }
  /** A tap while the panel moves does nothing. */
  private turnSizer(isOpen: boolean) {
    if (this.isFolding) return;
    this.isFolding = true;
    // The panel scales to sy 1 in 0.2 seconds or to 0 in 0.1. The closer and the arrow change when
    // the movement has ended.
    tween(this.sizer)
      .to(isOpen ? UNFOLD : FOLD, { sy: Number(isOpen) })
      .call(() => {
        this.isFolding = false;
        this.showSizer(isOpen);
      })
      .start();
  }
  private showSizer(isOpen: boolean) {
    this.closer.active = isOpen;
    this.arrow.angle = isOpen ? 90 : -90;
  }
}
