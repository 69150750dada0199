import { getRewards } from '../../data/bag/goods';
import { HallUIID, HintType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import type { NetScreens } from '../../network/NetMgr';
import { NetNode } from '../../network/NetNode';
import { hall } from '../../screens/hall';
import { presently } from '../../screens/presently';
import { uiManager } from '../../screens/UIManager';

/** What the player sees of the connection to the game server. */
export class NetTips implements NetScreens {
  // a connection that opens or ends, and a reply that is waited for, are not worth a word
  connectTips() {}
  requestTips() {}
  closedTips() {}

  /** the waiting screen is open */
  get IsAwait() {
    return uiManager.isOpenUI(UIID.UIAwait);
  }
  reconnectTips(show: boolean) {
    if (show) uiManager.open(UIID.UIAwait);
    else this.closeAwait();
  }
  closeAwait() {
    const hint = uiManager.getUI(UIID.UIHint) as { id?: HintType } | undefined,
      wasLost = hint?.id === HintType.Lost;
    // what was on its way when the connection broke is best seen from home
    if (this.IsAwait || wasLost) hall()?.setPanelNode(HallUIID.Group, 0);
    uiManager.close(UIID.UIAwait);
    // the server has come back by itself
    if (wasLost) uiManager.close(UIID.UIHint);
  }
  reconnectionFailure() {
    uiManager.close(UIID.UIAwait);
    if (!NetNode.isReconnection) return;
    uiManager.open(UIID.UIHint, {
      id: HintType.Lost,
      content: '断线重连失败，请稍后再试',
      lab_1: '退出',
      lab_2: '重连',
    });
  }
  rewardTip(ids: string, amounts: string) {
    presently(UIID.UIRewardTip, { reward: getRewards(ids, amounts) });
  }
}
