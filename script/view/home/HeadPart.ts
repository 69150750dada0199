/*
 * Fills the player's corner of the city from the player model and ties its buttons to their
 * screens. All the drawing is done by one method, which runs on a change of the player's info, on
 * the reply about mine income, and when the home panel calls it after login. Loading draws nothing
 * by itself, so the fields keep what the layout gave them until one of these happens.
 */
import { Button, Label, Progress, ref, Sprite } from '@engine';
import { Tagged } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { SwitchManager } from '../../config/SwitchManager';
import { getReward } from '../../data/bag/goods';
import { player } from '../../data/player/PlayerInfoModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { AppConst } from '../../names/AppConst';
import { CCYID } from '../../names/enums';
import { vipFrame } from '../../names/looks';
import { UIID } from '../../names/UIID';
import { receive } from '../../network/talk';
import { BuildingGetMineInfoOkPro } from '../../proto/building';
import { ResKeeper } from '../../res/ResKeeper';
import { goPayView } from '../../screens/cost';
import { uiManager } from '../../screens/UIManager';
import { leadTo } from '../../screens/ways';
import { currencyConvert } from '../../utils/format';

/** the market's page on which materials are exchanged */
const EXCHANGE = 3;

/** The player at the head of his city: who he is, how strong, and what he earns. */
export class HeadPart extends ResKeeper {
  head = ref(Button);
  private spHead = ref(Sprite);
  private spHeadFrame = ref(Sprite);
  private lbPlayerName = ref(Label);
  private position = ref(Tagged);
  private lbLevel = ref(Label);
  private lbFightForce = ref(Label);
  private prestige = ref(Progress);
  private mineIncome = ref(Label);
  private income = ref(Button);
  private statistics = ref(Button);
  private vip = ref(Button);
  private lab_vipLv = ref(Label);
  private payBtn = ref(Button);
  private materials = ref(Button);

  onLoad() {
    this.head.onTap = () => uiManager.open(UIID.UIlordMansionMainView);
    this.vip.onTap = () => leadTo(UIID.UIPayPrivilegeView, { type: 1 });
    this.payBtn.onTap = goPayView;
    this.income.onTap = () => leadTo(UIID.UIUseItemTip, getReward(CCYID.PintekJADE)!);
    this.materials.onTap = () => leadTo(UIID.UIbazaarView, { type: EXCHANGE });
    this.statistics.onTap = () => uiManager.open(UIID.UIBasilikaStatsView, { type: 0 });
    EventMgr.addEventListener(GameEvent.PLAYER_INFO_UPDATE, this.updateInfo, this);
    // The income per second lies beside playerInfo in the model, not in it, so this reply needs a
    // redraw of its own.
    receive(BuildingGetMineInfoOkPro, this.updateInfo, this);
  }

  /**
   * Reads the models as they stand, so they must be filled before it is called.
   */
  updateInfo() {
    const { playerInfo, mineIncome } = player(),
      { playerName, combat, playerLevel, playerExp, playerVipLevel, headId } = playerInfo,
      grade = ConfigHelper.getPlayerLevelConfig(playerLevel),
      portrait = ConfigHelper.getDecorationConfig(headId)?.image;
    this.lbPlayerName.text = playerName;
    this.lbFightForce.text = currencyConvert(combat);
    this.lbLevel.text = `LV.${playerLevel}`;
    this.position.value = grade?.name ?? '';
    // A pair is the experience so far and what the grade asks for: 30 of 120 gives [30, 120]. The
    // last grade has no next_id, and a level without a row has no grade; both give a plain 1. The
    // experience is turned into a number first.
    this.prestige.value = grade?.next_id ? [Number(playerExp), grade.exp] : 1;
    this.mineIncome.text = `赚速:${currencyConvert(mineIncome)}/秒`;
    // Read at each redraw, so a change of the switch shows only with the next one.
    this.payBtn.node.active = SwitchManager.isPay;
    this.lab_vipLv.text = String(playerVipLevel);
    // A head without a decoration row or image leaves the picture as it was.
    if (portrait) this.setSprite(AppConst.headIcon + portrait, this.spHead);
    const frame = vipFrame(playerVipLevel);
    // Likewise, where no frame is found for the VIP level, the former frame stays.
    if (frame) this.setCommonSprite(this.spHeadFrame, frame, 'Pay', 'vipPay/');
  }
}
