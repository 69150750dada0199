import { assets } from '@engine';
import { UIID } from '../names/UIID';
import { UICF } from '../screens/UICF';

/** how many are loaded at each step */
const AT_ONCE = 3;

/** the screens to which a new player comes, in about that order */
const ahead = new Set([
  UIID.UIEmployeeLotteryView,
  UIID.UILotteryAwardView,
  UIID.UIRewardTip,
  UIID.UITaskView,
  UIID.UIDiscipleInfo,
  UIID.UIBuildView,
  UIID.UIfirstTopUp,
  UIID.UIRecruitLaborView,
  UIID.UIPayPrivilegeView,
  UIID.UIAppointView,
  UIID.UIMountView,
  UIID.UISkillUpLevelView,
  UIID.UIbazaarView,
  UIID.UISummonsView,
  UIID.UIOffspringMainView,
  UIID.UIGeneralsAppointView,
  UIID.UIlordMansionMainView,
  UIID.UIRewardBeautyView,
  UIID.UIHongYanMainView,
  UIID.UIFightAnimeView,
  UIID.UIFighting,
  UIID.UIAdvanced,
]);

/** Loads a screen and the next ones on the player's way, so that they open at once. One that fails ends the round. */
export async function onLoadPrefab(screen: UIID) {
  for (const next of [screen, ...ahead].slice(0, AT_ONCE)) {
    const prefab = await assets.load(UICF[next]!.prefab).catch(() => null);
    if (!prefab) return;
    ahead.delete(next);
  }
}
