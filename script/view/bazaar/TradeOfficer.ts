/*
 * Shows who holds the market's trade seat and what he adds to the rate, or the vacant seat with
 * its button. show() reads the officer's id, his config row and the building's record afresh and
 * keeps nothing between calls, so it has to run again whenever the officer changes. Both buttons
 * lead to appoint(), which checks for a seat and for disciples before it opens the appointment
 * screen for seat 0.
 */
import { Button, Label, Node, ref, RichText, Sprite } from '@engine';
import { GOOD, Tagged } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { bazaar } from '../../data/bazaar/BazaarModel';
import { buildings } from '../../data/building/BuildingModel';
import { disciples } from '../../data/disciple/DiscipleModel';
import { AppConst } from '../../names/AppConst';
import { ArchitectureID, redDotType, RedPointCorner } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { ResKeeper } from '../../res/ResKeeper';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';
import { addRedDot } from '../../ui/redPoints';
import { getGeneralsCorps, getGeneralsForce, getGeneralsWill } from '../../utils/names';

/** effect of the skills that better the market's rate */
const TRADING = '123';

/** The disciple who sees to the trade, and what he adds to the rate; or the free seat. */
export class TradeOfficer extends ResKeeper {
  private vacant = ref(Node);
  private holder = ref(Node);
  private addBtn = ref(Button);
  private exchangeBtn = ref(Button);
  private bust = ref(Sprite);
  private fullName = ref(Label);
  private camp = ref(Tagged);
  private arms = ref(Tagged);
  private type = ref(Tagged);
  private zzsxLabel = ref(Label);
  private jnjcLabel = ref(Label);
  private sxjcRichText = ref(RichText);

  onLoad() {
    addRedDot(this.addBtn.node, redDotType.MarketAppoint, RedPointCorner.RightUp);
    this.addBtn.onTap = () => this.appoint();
    this.exchangeBtn.onTap = () => this.appoint();
  }
  show() {
    const id = bazaar().getTradeOfficerId(),
      row = ConfigHelper.getEmployeeConfig(id);
    // An id without a config row counts as no officer, so the two halves of the panel are never
    // visible together.
    this.vacant.active = !row;
    this.holder.active = !!row;
    if (!row) return;
    // The skill's whole effect entry must equal 123, whether it is stored as number or text; a
    // list such as 123|124 would not match. Unknown skill ids drop out here too, which is why the
    // names can be read without a check.
    const skills = row.skills.split('|').map(skill => ConfigHelper.getSkillConfig(skill)),
      trading = skills.filter(skill => String(skill?.effect_ids) === TRADING).map(skill => skill!.name),
      added = Number(bazaar().getBuildingVo()!.DasicsData.employeeAdditions) / 10;
    this.setSprite(AppConst.empHalf + id, this.bust);
    this.fullName.text = row.name;
    this.camp.value = getGeneralsForce(row.type);
    this.arms.value = getGeneralsCorps(row.arms);
    const rank = getGeneralsWill(row.quality_level);
    this.type.node.active = !!rank;
    this.type.value = rank;
    // The value of the player's own disciple goes before the one in the config row. With ?? a
    // value of 0 is still shown as 0.
    this.zzsxLabel.text = `政治属性： ${disciples().discipleMap.get(id)?.data?.magic ?? row.magic}`;
    this.jnjcLabel.text = `技能加成：${trading.join(' ') || '无'}`;
    // The addition is stored in tenths of a percent: 125 appears as +12.5%.
    this.sxjcRichText.text = `属性加成：贸易比例 <color=${GOOD}>+${added}%</c>`;
  }

  private appoint() {
    const { Jishi } = ArchitectureID,
      generalsId = bazaar().getTradeOfficerId();
    if (!buildings().seatsOf(Jishi).length) TipsMgr.showTips('集市建成后方可委任');
    else if (!disciples().alreadyOwnedNum) TipsMgr.showTips('没有武将可委任!');
    else uiManager.open(UIID.UIAppointView, { generalsId, architectureId: Jishi, index: 0 });
  }
}
