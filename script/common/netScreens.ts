import { HallUIID, HintType } from '../misc/enums';
import { UIID } from '../misc/UIID';
import type { NetScreens } from '../network/NetMgr';
import { NetNode } from '../network/NetNode';
import { hall } from '../ui/hall';
import { uiManager } from '../ui/UIManager';
import { getRewards } from '../utils/goods';

/** The screens of the connection to the game server. */
export const netScreens: NetScreens = {
  reconnectTips(show) {
    if (show) return uiManager.open(UIID.UIAwait);
    // what was on its way when the connection broke is best seen from home
    if (uiManager.isOpenUI(UIID.UIAwait)) hall()?.setPanelNode(HallUIID.Group, 0);
    uiManager.close(UIID.UIAwait);
  },
  reconnectionFailure() {
    uiManager.close(UIID.UIAwait);
    if (!NetNode.isReconnection) return;
    uiManager.open(UIID.UIHint, {
      id: HintType.Lost,
      content: '断线重连失败，请稍后再试',
      lab_1: '退出',
      lab_2: '重连',
    });
  },
  rewardTip(ids, amounts) {
    uiManager.open(UIID.UIRewardTip, { reward: getRewards(ids, amounts) });
  },
};
