/*
 * Lets the player choose how many workers to hire for one building, shows what that changes and
 * sends the request. Typing and the buttons change the number through choose, which stores it and
 * redraws; draw asks workforceOf again each time, so the figures follow the current state. After a
 * successful hire the building's mine info is fetched, and only then is the number fitted to what
 * is still possible.
 */
import { Button, EditBox, Label, ref, Skeleton, Sprite } from '@engine';
import { readNumber } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { getGood } from '../../data/bag/goods';
import { buildings } from '../../data/building/BuildingModel';
import { costOf, workforceOf } from '../../data/building/workforce';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { GoodId } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import { hasGood } from '../../screens/cost';
import { TipsMgr } from '../../screens/TipsMgr';
import { UIView } from '../../screens/UIView';

const NOBODY_IDLE = '已无空闲人口，请前往升级民居',
  /** how many a building holds goes by the level of the sect */
  FULL = '已达到劳工数量上限，请前往升级宗门';

/** Hires workers for a building. Each raises its output by one percent. */
export class RecruitLaborView extends UIView {
  private jzIcon = ref(Sprite);
  private jzName = ref(Label);
  private currentNum = ref(Label);
  private addNum = ref(Label);
  private numCeiling = ref(Label);
  private leisurePerson = ref(Label);
  private reduceLeisure = ref(Label);
  private promoteAgo = ref(Label);
  private promoteNow = ref(Label);
  private inputBox = ref(EditBox);
  private minus = ref(Button);
  private plus = ref(Button);
  private most = ref(Button);
  private recruitBtn = ref(Button);
  private recruitAnim = ref(Skeleton);
  /** the cost in plain digits, which the guide reads */
  consume = ref(Label);
  private id = 0;
  private count = 1;

  init() {
    this.minus.onTap = () => this.onCilckMinus();
    this.plus.onTap = () => this.onCilckPlus();
    this.most.onTap = () => this.onCilckMaximum();
    this.recruitBtn.onTap = () => this.onCilckRecruit();
    // A typed number is capped at the most that can be hired but has no lower bound here;
    // onCilckRecruit turns away 0 or less.
    readNumber(
      this.inputBox,
      () => this.count,
      count => this.choose(Math.min(count, workforceOf(this.id).most)),
      () => TipsMgr.showTips('不可以输入中文！'),
    );
  }
  onOpen(below: UIID | 0, args?: { type: number }) {
    if (!args) return;
    // The id comes first, since row and draw look up the building by it.
    this.id = args.type;
    const { name, upIcon } = this.row;
    this.setSprite('images/map/upMap/' + upIcon, this.jzIcon);
    this.jzName.text = name;
    this.choose(1);
    // Draws with the number already chosen, so an update doesn't set it back to 1.
    EventMgr.addEventListener(GameEvent.MINEINFO_INFO_UPDATE, this.draw, this);
  }
  private get row() {
    return ConfigHelper.getBuildingConfig(this.id)!;
  }
  private choose(count: number) {
    this.count = count;
    this.draw();
  }
  private draw() {
    const { count } = this,
      { workers, limit, idle } = workforceOf(this.id);
    this.inputBox.text = `${count}`;
    this.currentNum.text = `${workers}`;
    this.addNum.text = `（+${count}）`;
    this.numCeiling.text = `/${limit}`;
    this.leisurePerson.text = `${idle}`;
    this.reduceLeisure.text = `（-${count}）`;
    // One percent for each worker: with 12 at work and 3 chosen it goes from 12% to 15%.
    this.promoteAgo.text = `资源产量提升${workers}%`;
    this.promoteNow.text = `资源产量提升${workers + count}%`;
    // The cost depends on the workers already there as well as on the number chosen.
    this.consume.text = `${costOf(workers, count)}`;
  }

  private onCilckMinus() {
    if (this.count > 1) this.choose(this.count - 1);
  }
  private onCilckPlus() {
    const { count } = this,
      { workers, limit, idle } = workforceOf(this.id);
    // These tests ask whether one more would fit, hence >= and count + 1. With a limit of 10 and 7
    // at work, a count of 3 can't be raised, though 3 can still be hired.
    if (count + workers >= limit) TipsMgr.showTips(FULL);
    else if (count >= idle) TipsMgr.showTips(NOBODY_IDLE);
    else if (costOf(workers, count + 1) > getGood(GoodId.Grain)) TipsMgr.showTips('粮食不足');
    else this.choose(count + 1);
  }
  private onCilckMaximum() {
    const { most } = workforceOf(this.id);
    if (this.count === most) TipsMgr.showTips('已经是最大数量了');
    else this.choose(most);
  }
  private onCilckRecruit() {
    const { count } = this,
      { workers, limit, idle } = workforceOf(this.id);
    // The number itself is tested here, so reaching a limit exactly is allowed. The tests are
    // needed although the buttons have their own: the number may be 0 when most is 0, or 1 from
    // onOpen when nobody can be hired.
    if (count <= 0) TipsMgr.showTips('请至少招募一个以上');
    else if (count > idle) TipsMgr.showTips(NOBODY_IDLE);
    else if (count + workers > limit) TipsMgr.showTips(FULL);
    else if (hasGood(GoodId.Grain, costOf(workers, count)))
      buildings().onRecruitWorker(this.id, count)?.answered(this.onRecruited, this);
  }
  private onRecruited() {
    TipsMgr.showTips('招募成功!');
    this.setCommonSkeleton('ef_ui_recruit', this.recruitAnim, false, 'play');
    // The workforce is asked for again before the number is corrected, so that keepPossible
    // doesn't reckon with the old one.
    buildings().onGetMineInfo([this.id])?.answered(this.keepPossible, this);
  }
  /** the number stays, as far as so many can still be hired */
  private keepPossible() {
    // A count of 8 becomes 3 if only 3 more can be hired. If none can, it stays at 1, and a tap on
    // the button then tells why.
    this.choose(Math.max(1, Math.min(this.count, workforceOf(this.id).most)));
  }
}
