import { modelOf } from '../../common/ModelMgr';
import { ModelEnum } from '../../misc/ConfigModel';
import { sendOnce } from '../../network/sendOnce';
import { messageOf, send } from '../../network/talk';
import {
  TradeGetGodLotteryInfoPro,
  TradeGodLotteryItemsPro,
  TradeReceiveGodLotteryTaskPro,
} from '../../proto/trade';

/** The draw from the vault of treasures. */
export class LotteryModel {
  onGetGodLotteryInfo() {
    send(TradeGetGodLotteryInfoPro);
  }
  /** as many draws as last time, paid in the same way */
  onGodLotteryItems(lotteryId: number) {
    const { num, diamond } = messageOf(TradeGodLotteryItemsPro);
    return sendOnce(TradeGodLotteryItemsPro, { lotteryId, num, diamond });
  }
  /** the reward for many draws */
  onReceiveTaskScore() {
    return sendOnce(TradeReceiveGodLotteryTaskPro);
  }
}

export const lottery = modelOf(ModelEnum.LotteryModel, LotteryModel);
