/*
 * Sends the two requests of the draw and keeps no state: one asks about a kind of lottery, the
 * other draws from a lottery by id.
 */
import { modelOf } from '../../data/modelOf';
import { send } from '../../network/talk';
import { TradeGetLotteryInfoPro, TradeLotteryItemsPro } from '../../proto/unused/trade';

/** The draw in the treasure attic: see LotteryPool. */
export class GemAtticModel {
  onGetLotteryInfo(lotteryType: number) {
    return send(TradeGetLotteryInfoPro, { lotteryType });
  }
  onLotteryItems(lotteryId: number) {
    return send(TradeLotteryItemsPro, { lotteryId });
  }
}

export const gemAttic = modelOf(GemAtticModel);
