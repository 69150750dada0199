import { Button, Label, Node, Progress, ref, Sprite } from '@engine';
import { bag } from '../../data/bag/BagModel';
import { pictureOf } from '../../data/bag/goods';
import { claimSalary, hasSalary, myGrade, promotionGoals, shareOf } from '../../data/player/grades';
import { player } from '../../data/player/PlayerInfoModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { HallUIID, redDotType, RedPointCorner, GoodId } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { send } from '../../network/talk';
import { PlayerUpgradePlayerLevelPro } from '../../proto/player';
import { opens, uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { leadTo, leadToTab } from '../../screens/ways';
import { addRedDot } from '../../ui/redPoints';
import { Master } from '../../view/player/Master';

/** Who the player is, on one page. */
export class RoleInfoView extends UIView {
  private master = ref(Master);
  private lbVipLevel = ref(Label);
  private lbGroupName = ref(Label);
  private lbGroupLevel = ref(Label);
  private lbGroupclass = ref(Label);
  private lyRoleName = ref(Label);
  private btnRankUpNode = ref(Button);
  private pbExp = ref(Progress);
  private fameBtn = ref(Button);
  private fightBtn = ref(Button);
  private tribute = ref(Node);
  private tributeIcon = ref(Sprite);
  private tributeNum = ref(Label);
  private nodeSet = ref(Node);
  private nodeDailyTax = ref(Button);

  init() {
    this.taps({
      lyRoleName: opens(UIID.UIModifyPlayerName),
      lbGroupName: opens(UIID.UIModifyVotaryName),
      nodeSet: opens(UIID.UIPersonSetting),
      gradesBtn: opens(UIID.UIGroupOfficial),
      settingBtn: opens(UIID.UISetting),
      btnTalent: opens(UIID.UITalentView),
      lbVipLevel: () => leadTo(UIID.UIPayPrivilegeView, { type: 1 }),
    });
    this.nodeDailyTax.onTap = () => this.onBtnDailyTax();
    this.btnRankUpNode.onTap = () =>
      send(PlayerUpgradePlayerLevelPro, { level: player().playerInfo.playerLevel });
    this.fameBtn.onTap = () => uiManager.open(UIID.UIUseItemTip, bag().createItemVO(GoodId.Fame));
    this.fightBtn.onTap = () => this.onBtnAddFightForce();
    addRedDot(this.nodeSet, redDotType.IndividualitySetting, RedPointCorner.RightUp);
    addRedDot(this.nodeDailyTax.node, redDotType.PayTribute, RedPointCorner.RightUp);
    addRedDot(this.node.find('btnTalent'), redDotType.PopeDoorTalent, RedPointCorner.RightUp);
  }
  onOpen(below: UIID | 0) {
    EventMgr.addEventListener(GameEvent.PLAYER_INFO_UPDATE, this.updateInfo, this);
    this.tribute.active = false;
    this.updateInfo();
  }
  private updateInfo() {
    const { playerName, groupName, roleId, playerLevel, playerIsVip, playerVipLevel } = player().playerInfo,
      grade = myGrade(),
      { exp } = promotionGoals();
    this.master.value = [roleId, playerLevel];
    this.lyRoleName.text = playerName;
    this.lbGroupName.text = groupName;
    this.lbGroupLevel.text = `${playerLevel}`;
    this.lbGroupclass.text = grade?.name ?? '';
    this.lbVipLevel.text = `VIP${playerIsVip ? playerVipLevel : 0}`;
    this.pbExp.progress = shareOf(exp);
    this.pbExp.text!.text = exp.join('/');
    if (!grade) return;
    this.tributeIcon.frame = pictureOf(grade.item_ids);
    this.tributeNum.text = grade.item_nums;
  }
  private onBtnDailyTax() {
    if (hasSalary()) claimSalary();
    else this.tribute.active = !this.tribute.active;
  }
  private onBtnAddFightForce() {
    leadToTab(HallUIID.Disciple);
  }
}
