import { dart } from '../../data/dart/DartModel';
import { player } from '../../data/player/PlayerInfoModel';
import { UIID } from '../../names/UIID';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';

/** Offers to finish the player's own escort at once. The screens hear when the cart has come home. */
export function quickFinish() {
  const { vip, price } = dart().quickFinish;
  if (player().playerInfo.playerVipLevel < vip) return TipsMgr.showTips(`达到vip${vip}后即可快速完成`);
  uiManager.open(UIID.TipsUI, [
    `是否花费<color=#00ff00>${price}元宝</c>提前完成此次押送`,
    () => dart().onReceivePvpDefendPlace(),
  ]);
}
