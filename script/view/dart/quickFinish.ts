import { dart } from '../../data/dart/DartModel';
import { player } from '../../data/player/PlayerInfoModel';
import { UIID } from '../../names/UIID';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';

/** Offers to finish the player's own escort at once. */
export function quickFinish(onFinished: () => void) {
  const { vip, price } = dart().quickFinish;
  if (player().playerInfo.playerVipLevel < vip) return TipsMgr.showTips(`达到vip${vip}后即可快速完成`);
  const finish = () => void dart().onReceivePvpDefendPlace()?.answered(onFinished);
  uiManager.open(UIID.TipsUI, [`是否花费<color=#00ff00>${price}元宝</c>提前完成此次押送`, finish]);
}
