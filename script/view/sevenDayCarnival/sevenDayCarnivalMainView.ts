/*
 * Runs the carnival window: `onOpen` picks the activity and makes its model, which `ask` then
 * needs to request goals and shop goods. Both answers end in `onSelFunTab`, which redraws the list
 * for the chosen day and tab and then the dots. A claim or a purchase asks the server again
 * instead of changing the shown entries itself. Rows, boxes and cards all work on the one model
 * held in `goals`.
 */
import { clock, Countdown, Label, List, Node, Progress, ref, RichText, Sprite } from '@engine';
import { Each, TabGroup } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { SevenTargetModel } from '../../data/activity/SevenTargetModel';
import { RedDotControl } from '../../data/redDot/RedDotControl';
import { ActId, redDotType } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import { pageOf, type Page } from '../../screens/pageOf';
import { TipsMgr } from '../../screens/TipsMgr';
import { UIView } from '../../screens/UIView';
import { ShopCard } from '../shop/ShopCard';
import { DayTab } from './DayTab';
import { ScoreBox } from './ScoreBox';
import { sevenDayCarnivalItem } from './sevenDayCarnivalItem';

const DAYS = [0, 1, 2, 3, 4, 5, 6],
  GOALS = [0, 1, 2],
  /** the tab behind those of the goals */
  SHOP = 3,
  VIEWS = { [ActId.SevenTarge]: 'vista:dusk:gold', [ActId.qdhd]: 'vista:night:red' };

/** Seven days with goals and a shop. It is opened with the number of its activity. */
export class sevenDayCarnivalMainView extends UIView {
  private screenTitle = ref(Label);
  private bg = ref(Sprite);
  private until = ref(Node);
  private endTimeLab = ref(Countdown);
  private actNum = ref(RichText);
  private actBar = ref(Progress);
  private boxes = ref(Each);
  private dayTab = ref(TabGroup);
  private funTab = ref(TabGroup);
  private list = ref(List);
  private goods = ref(List);
  private goals!: SevenTargetModel;
  /** the day on show */
  private oldDay = 0;

  init() {
    this.dayTab.onChange = () => this.onSelDayTab();
    this.funTab.onChange = () => this.onSelFunTab();
  }
  onOpen(below: UIID | 0, page?: Page) {
    // Without a page, or when it yields 0, the window falls back to the seven day activity.
    const type = (page && pageOf(page)) || ActId.SevenTarge;
    this.goals = new SevenTargetModel(type as ActId.SevenTarge);
    this.screenTitle.text = ConfigHelper.getActivitiesConfig(type)?.title ?? '';
    this.bg.frame = VIEWS[this.goals.type] ?? VIEWS[ActId.qdhd];
    this.oldDay = this.dayTab.value = this.funTab.value = 0;
  }

  ask() {
    // the first day is open in any case
    const [, ...others] = this.days;
    // Which later days are open is known only from the answer, so their tabs stay veiled until
    // then.
    this.veilUntil(this.goals.upSevenTarge()?.answered(this.onContent, this), ...others);
    this.askForGoods();
  }
  private get days() {
    return this.dayTab.node.allBelow(DayTab);
  }
  private askForGoods() {
    this.goals.upSevenTargeShop()?.answered(this.onSelFunTab, this);
  }
  private onContent() {
    const { endTime, stage } = this.goals.sevenTargetVo;
    // `endTime` is in seconds and the clock in milliseconds. An activity that is over closes the
    // window before anything is drawn.
    if (endTime * 1000 <= clock.now()) return this.close();
    this.until.active = true;
    this.endTimeLab.until = endTime * 1000;
    // `stage` counts the days that have come, while tabs count from 0: at stage 3 the tabs 0 to 2
    // are open and 3 to 6 locked.
    this.days.forEach((tab, day) => (tab.isLocked = day >= stage));
    this.showScore();
    this.onSelFunTab();
  }
  private showScore() {
    // The last box sets the full length of the bar, so the boxes must come in rising order of
    // score. Without boxes `full` is Infinity and the bar stays at 0.
    const { boxScore } = this.goals.sevenTargetVo,
      boxes = this.goals.proGressCfgs(),
      full = boxes.at(-1)?.cfg.score ?? Infinity;
    this.actNum.text = `当前积分：<color=#ffd985>${boxScore}</color>`;
    this.actBar.value = Math.min(1, boxScore / full);
    this.boxes.onChild = (node, i) => {
      const box = node.get(ScoreBox)!;
      box.goals = this.goals;
      box.data = boxes[i]!;
      box.onTaken = () => this.ask();
      // Positions count from the middle of the bar: with a width of 600 and a full score of 100, a
      // box at 25 stands at 600 * (0.25 - 0.5) = -150.
      node.x = this.actBar.node.w * (boxes[i]!.cfg.score / full - 0.5);
    };
    this.boxes.count = boxes.length;
  }

  private onSelDayTab() {
    const day = this.dayTab.value;
    if (day < this.goals.sevenTargetVo.stage) {
      this.oldDay = day;
      return this.onSelFunTab();
    }
    // `oldDay` changes only for an open day, so the tab can return to it and the lists never leave
    // it.
    this.dayTab.value = this.oldDay;
    TipsMgr.showTips('暂未解锁');
  }
  private onSelFunTab() {
    const isShop = this.funTab.value === SHOP;
    this.list.node.parent!.active = !isShop;
    this.goods.node.parent!.active = isShop;
    if (isShop) this.showGoods();
    else this.showGoals();
    this.redRotRefresh();
  }
  private showGoods() {
    const { goods } = this,
      entries = this.goals.getShopListForDay(this.oldDay);
    // There may be no goods yet; the list then stays as it is, and the answer to `askForGoods`
    // draws it.
    if (!entries) return;
    goods.idOf = i => entries[i]!.shopId;
    goods.onCell = (cell, i) => {
      const card = cell.get(ShopCard)!;
      card.data = entries[i]!;
      card.onBought = () => this.askForGoods();
    };
    goods.count = entries.length;
  }
  private showGoals() {
    const { list } = this,
      entries = this.goals.getListForDayAndTab(this.oldDay, this.funTab.value);
    // The handlers read `entries` of this call, so they are replaced together with the count on
    // every redraw.
    list.idOf = i => entries[i]!.cfg.id;
    list.onCell = (cell, i) => {
      const row = cell.get(sevenDayCarnivalItem)!;
      row.goals = this.goals;
      row.data = entries[i]!;
      row.onTaken = () => this.ask();
    };
    list.count = entries.length;
  }
  /** A tab's dot tells of rewards on any day, that of a day only of those in the chosen tab. */
  private redRotRefresh() {
    const waiting = GOALS.filter(tab => DAYS.some(day => this.goals.datSeven(day, tab)));
    this.funTab.dots = waiting;
    this.dayTab.dots = DAYS.filter(day => this.goals.datSeven(day, this.funTab.value));
    // The dot outside this window also lights for a score box that is ready, which no tab shows.
    RedDotControl.interest.opeRedDot(
      redDotType.SevenTarget,
      waiting.length > 0 || this.goals.proGressCfgs().some(({ isReady }) => isReady),
    );
  }
}
