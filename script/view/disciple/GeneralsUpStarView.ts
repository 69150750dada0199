/*
 * Previews one step of a disciple's rise, by star or by quality, and sends the request for it.
 * Opening picks the disciple and the kind of step, and draw compares his record now with the
 * record nextStep predicts. The same drawing runs again whenever disciple data changes. A tap goes
 * through raise, which checks the price, sends the matching request and opens the success screen
 * once it is answered.
 */
import { Button, Label, ref } from '@engine';
import { Face } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { disciples } from '../../data/disciple/DiscipleModel';
import type { DiscipleDataInfo, OwnedDisciple } from '../../data/disciple/EmployeeVO';
import { asIn, nextStep, Rise, skillOpenedBy } from '../../data/disciple/rise';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { UIID } from '../../names/UIID';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { Materials } from '../../ui/Materials';
import { CommonSkillItem } from './CommonSkillItem';
import { DiscipleItem } from './DiscipleItem';
import { Growth } from './Growth';

const WORDS = {
  [Rise.Star]: { name: '升星', full: '已满级', refusal: '碎片数量不足!' },
  [Rise.Quality]: { name: '升阶', full: '已满阶', refusal: '道具数量不足!' },
};

/** Raises a disciple by a star or to the next quality, and shows beforehand what that makes of him. */
export class GeneralsUpStarView extends UIView {
  private screenTitle = ref(Label);
  private lyGenerals1 = ref(DiscipleItem);
  private lyGenerals2 = ref(DiscipleItem);
  private growth = ref(Growth);
  private skill = ref(CommonSkillItem);
  private skillName = ref(Label);
  private lyReward = ref(Materials);
  private upStarBtn = ref(Button);
  private type = Rise.Star;
  private disciple!: OwnedDisciple;

  init() {
    this.upStarBtn.onTap = () => this.raise();
  }
  onOpen(below: UIID | 0, args?: { type: Rise; generalsId: number }) {
    const disciple = disciples().discipleMap.get(args?.generalsId ?? 0);
    if (!args || !disciple?.data) return;
    this.type = args.type;
    this.disciple = disciple as OwnedDisciple;
    // The listener comes after type and disciple are set, because draw reads both.
    EventMgr.addEventListener(GameEvent.EMPLOY_DATA_UPDATE, this.draw, this);
    this.draw();
  }
  showOwned() {
    this.draw();
  }

  private draw() {
    // Without a further step, after is his present record: both cards and both columns of numbers
    // then agree, the costs are hidden and the button is disabled with the word for full.
    const { disciple, type } = this,
      { data } = disciple,
      { name, full } = WORDS[type],
      step = nextStep(disciple, type),
      after = step?.after ?? data;
    this.screenTitle.text = name;
    this.showCard(this.lyGenerals1, data);
    this.showCard(this.lyGenerals2, after);
    this.growth.show(data, after);
    const skill = skillOpenedBy(data, type);
    // A skill of 0 means that this step opens none, so its whole block is hidden.
    this.skill.node.parent!.active = skill > 0;
    if (skill) this.skill.setData(skill);
    this.skillName.text = '可解锁新技能：' + (ConfigHelper.getSkillConfig(skill)?.name ?? '');
    this.lyReward.node.parent!.active = !!step;
    this.lyReward.data = step?.costs ?? [];
    this.upStarBtn.enabled = !!step;
    this.upStarBtn.node.get(Face)!.value = { text: step ? name : full, gray: !step, dot: !!step?.isPaid };
  }
  private showCard(card: DiscipleItem, record: DiscipleDataInfo) {
    card.picture = asIn(this.disciple.config, record);
  }

  /**
   * The old record is copied before the request goes out, while celebrate reads disciple.data when
   * the answer arrives. Without the copy, an update made in place would leave the success screen
   * with two equal records.
   */
  private raise() {
    const { type, disciple } = this,
      { employeeId } = disciple.data,
      agoGeneralsData = { ...disciple.data },
      celebrate = () =>
        uiManager.open(UIID.UIUpStarSucceedView, { type, agoGeneralsData, nowGeneralsData: disciple.data });
    // Here isPaid tells whether the costs are covered; if not, the refusal names what is short,
    // fragments or items.
    if (!nextStep(disciple, type)?.isPaid) TipsMgr.showTips(WORDS[type].refusal);
    else if (type === Rise.Star) disciples().onUpEmployeeStar(employeeId)?.answered(celebrate, this);
    else disciples().onUpEmployeeQuality(employeeId)?.answered(celebrate, this);
  }
}
