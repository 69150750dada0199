import { Button, Node, ref, RichText } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { EmployeeConfig, EmployeeUpgradeConfig } from '../../config/rows';
import type { Reward } from '../../data/bag/goods';
import { disciples } from '../../data/disciple/DiscipleModel';
import type { DiscipleDataInfo } from '../../data/disciple/EmployeeVO';
import { player } from '../../data/player/PlayerInfoModel';
import { EventMgr } from '../../events/EventMgr';
import { ItemType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { send } from '../../network/talk';
import { type EmployeeUpgradeEmployeeOkPro, EmployeeUpgradeEmployeePro } from '../../proto/employee';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { GridItem } from '../../ui/GridItem';
import { GeneralsHeadItem } from '../../view/disciple/heads';
import { GameEvent } from '../EventConst';

/** `sub_type` of the pills that help to break through */
const PILL = 2;

/** A disciple tries to break through to the next stage, with the help of a pill. */
export class UIBreak extends UIView {
  private generalsHead = ref(GeneralsHeadItem);
  private pillCell = ref(GridItem);
  private rate = ref(RichText);
  private question = ref(Node);
  private panelRate = ref(Node);
  private byPill = ref(RichText);
  private byFailures = ref(RichText);
  private breakBtn = ref(Button);
  private config!: EmployeeConfig;
  private pill?: Reward;
  /** the disciple and his stage when he tried */
  private before?: [EmployeeUpgradeConfig, DiscipleDataInfo];

  init() {
    this.breakBtn.onTap = () => this.buttonClickHandler();
    // what the rate consists of is told while the finger rests on the sign
    this.question.on('down', () => (this.panelRate.active = true), this);
    for (const end of ['up', 'cancel'] as const)
      this.question.on(end, () => (this.panelRate.active = false), this);
  }
  onOpen(below: UIID | 0, args?: [config: EmployeeConfig, model?: unknown]) {
    if (!args) return;
    this.config = args[0];
    this.pill = undefined;
    this.panelRate.active = false;
    EventMgr.addEventListener(GameEvent.USE_ITEMS, (_, pill) => this.choose(pill), this);
    EventMgr.addEventListener(GameEvent.EMPLOY_DATA_UPDATE, this.draw, this);
    this.draw();
  }
  private get record() {
    return disciples().discipleMap.get(this.config.id)!.data!;
  }
  private get stage() {
    return ConfigHelper.getEmployeeUpgradeConfig(this.config.aptitude, this.record.upgradeLevel)!;
  }

  private draw() {
    const { percent, fail_percent } = this.stage,
      more = fail_percent * this.record.upgradeFail;
    this.generalsHead.data = { generalsVO: this.record, generalsId: this.config.id };
    this.pillCell.data = this.pill && { ...this.pill, count: 0 };
    this.rate.text = `${percent}%+<color=#19BE38>0%</c>+<color=#BE192A>${more}%</color>`;
    this.byPill.text = '丹药增加成功率:<color=#19BE38>0%</c>';
    this.byFailures.text = `失败增加成功率:<color=#BE192A>${more}%</c>`;
  }
  private choose(pill: Reward) {
    if (pill.base.type !== ItemType.Drug || pill.base.sub_type !== PILL) return;
    this.pill = pill;
    this.draw();
  }

  private buttonClickHandler() {
    const { employeeId, level, upgradeLevel: upgrade } = this.record,
      grade = ConfigHelper.getPlayerLevelConfig(player().playerInfo.playerLevel);
    if (!this.pill) TipsMgr.showTips('未选择突破丹无法突破');
    else if (level + 1 > (grade?.emp_level ?? 0)) TipsMgr.showTips('主公等级不足！');
    else {
      this.before = [this.stage, { ...this.record }];
      send(EmployeeUpgradeEmployeePro, {
        employeeId,
        upgrade,
        itemId: this.pill.base.id,
        itemNum: 1,
      })?.answered(this.onTried, this);
    }
  }
  private onTried({ succeed }: EmployeeUpgradeEmployeeOkPro) {
    this.pill = undefined;
    if (!succeed) {
      TipsMgr.showTips('突破失败');
      return this.draw();
    }
    uiManager.open(UIID.UIBreakHandler, this.before);
    this.close();
  }
}
