import { Component, Label, Node, ref } from '@engine';
import { effect, HoldButton, play } from '@kit';
import { ConfigHelper } from '../../../config/ConfigHelper';
import { disciples } from '../../../data/disciple/DiscipleModel';
import type { DiscipleDataInfo, OwnedDisciple } from '../../../data/disciple/EmployeeVO';
import { CULTIVATION, highestLevel } from '../../../data/disciple/hints';
import { EventMgr } from '../../../events/EventMgr';
import { Phrase } from '../../../names/enums';
import { receive } from '../../../network/talk';
import { EmployeeGetEmployeeInfoOkPro } from '../../../proto/employee';
import { G_Audio } from '../../../res/G_Audio';
import { hasGood } from '../../../screens/cost';
import { tell } from '../../../screens/phrases';
import { TipsMgr } from '../../../screens/TipsMgr';
import { currencyConvert } from '../../../utils/format';
import { ATTRIBUTES } from './Attributes';

const TOP = 500,
  /** seconds from one level to the next while the button is held */
  AGAIN = 0.4,
  STAY = 0.5;

/** Raises a disciple by one level for each tap, and on and on while the button is held. */
export class LevelUp extends Component {
  private upBtn = ref(HoldButton);
  private lbLevel = ref(Label);
  private cost = ref(Node);
  private lbCost = ref(Label);
  /** where the light of a new level shines */
  private figure = ref(Node);
  private disciple!: OwnedDisciple;
  /** the disciple before the latest level */
  private before?: DiscipleDataInfo;

  onLoad() {
    this.upBtn.onTap = () => this.rise();
    this.upBtn.next = AGAIN;
  }
  onEnable() {
    receive(EmployeeGetEmployeeInfoOkPro, this.tellGains, this);
  }
  onDisable() {
    EventMgr.removeEventListenerByTarget(this);
    this.upBtn.let();
  }

  show(disciple: OwnedDisciple) {
    if (disciple !== this.disciple) this.before = undefined;
    this.disciple = disciple;
    const { step, record } = this;
    this.lbLevel.text = step?.name ?? `${record.level}级`;
    this.upBtn.node.active = step?.upgrade !== 1;
    this.cost.active = !!step && record.level < highestLevel();
    this.lbCost.text = currencyConvert(step?.exp);
  }
  private get record() {
    return this.disciple.data;
  }
  /** from the present level to the next */
  private get step() {
    return ConfigHelper.getEmployeeLevelConfig(this.record.qualityLevel, this.record.level);
  }

  private rise() {
    const { record, step } = this;
    if (record.level >= TOP) TipsMgr.showTips('修炼等级已满!');
    else if (record.level >= highestLevel()) tell(Phrase.DiscipleLimit);
    else if (!step || !hasGood(CULTIVATION, step.exp)) this.upBtn.let();
    else {
      this.before = { ...record };
      if (disciples().onUpEmployeeLevel(record.employeeId, 1)) this.shine();
    }
  }
  private shine() {
    G_Audio.audio.playEffect('main/get/level');
    play(this.figure, effect('level-up')).scale = 1.5;
  }

  /** The model has taken in the push already: its record holds the new values. */
  private tellGains({ employeeId, ...now }: EmployeeGetEmployeeInfoOkPro) {
    const { before } = this;
    if (!before || before.employeeId !== employeeId[0]) return;
    const gains = ATTRIBUTES.map(([name, text]) => [text, now[name][0]! - before[name]] as const);
    if (employeeId.length === 1)
      gains
        .filter(([, gain]) => gain)
        .forEach(([text, gain], line) => TipsMgr.showDiscipleTips(`${text}+${gain}`, line, STAY));
    this.before = { ...this.record };
  }
}
