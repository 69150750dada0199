import { storage } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { ConfigManager } from '../../config/ConfigManager';
import { Phrase, redDotType, Tunable } from '../../names/enums';
import { messageOf, receive, send } from '../../network/talk';
import {
  TradeGetGodLotteryInfoOkPro,
  TradeGetGodLotteryInfoPro,
  TradeGodLotteryItemsPro,
  TradeReceiveGodLotteryTaskOkPro,
  TradeReceiveGodLotteryTaskPro,
} from '../../proto/trade';
import { tell } from '../../screens/phrases';
import { getReward } from '../bag/goods';
import { modelOf } from '../modelOf';
import { RedDotControl } from '../redDot/RedDotControl';

const AUTO_BUY = 'AutoBuyLuckDraw';

/** The secret vault: one of several pools stands open, and its first draw of the day is free. */
export class LotteryModel {
  /** none before the first answer */
  luckDrawData?: TradeGetGodLotteryInfoOkPro;

  constructor() {
    receive(TradeGetGodLotteryInfoOkPro, this.onGetLuckDrawInfoOk, this);
    receive(TradeReceiveGodLotteryTaskOkPro, this.sendLuckDrawData, this);
  }

  sendLuckDrawData() {
    return send(TradeGetGodLotteryInfoPro);
  }
  private onGetLuckDrawInfoOk(info: TradeGetGodLotteryInfoOkPro) {
    this.luckDrawData = Object.assign(new TradeGetGodLotteryInfoOkPro(), info);
    RedDotControl.interest.opeRedDot(
      redDotType.AllPeopleTreasure,
      !info.freeLottery || info.lotteryNum >= this.goal,
    );
  }
  get pool() {
    return ConfigHelper.getGodLotteryPoolConfig(this.luckDrawData?.godLotteryPoolId ?? 0);
  }
  /** the dearest first */
  get prizes() {
    return ConfigManager.getConfig('DropCellConfig')!
      .filter(({ drop_id }) => drop_id === this.pool?.drop_id)
      .map(({ shop_item_id, shop_item_num }) => getReward(shop_item_id, shop_item_num)!);
  }
  /** draws that earn a reward */
  get goal() {
    return Number(ConfigHelper.getDispersionConfig(Tunable.LuckyDraw)!.value1);
  }
  /** of a draw, and of a key, in jade */
  get price() {
    return Number(ConfigHelper.getDispersionConfig(Tunable.LuckyDraw)!.value2);
  }

  LuckDrawCard(num: number, paysJade: boolean) {
    const { godLotteryPoolId: lotteryId } = this.luckDrawData!;
    return send(TradeGodLotteryItemsPro, { lotteryId, num, diamond: Number(paysJade) })?.answered(
      this.sendLuckDrawData,
      this,
    );
  }
  onGetGodLotteryInfo() {
    this.sendLuckDrawData();
  }
  /** as many draws, and paid alike, as the last time; at first a single one */
  onGodLotteryItems(lotteryId: number) {
    const { num, diamond } = messageOf(TradeGodLotteryItemsPro);
    return send(TradeGodLotteryItemsPro, { lotteryId, num: num || 1, diamond });
  }
  onReceiveTaskScore() {
    return send(TradeReceiveGodLotteryTaskPro);
  }
  /** the reward for many draws */
  getLuckDrawReward() {
    if ((this.luckDrawData?.lotteryNum ?? 0) >= this.goal) this.onReceiveTaskScore();
    else tell(Phrase.NoVaultDraws);
  }

  /** Whether missing keys are bought without asking. */
  setLuckDrawAuto(isOn: boolean) {
    storage.set(AUTO_BUY, String(isOn));
  }
  getLuckDrawAuto() {
    return storage.get(AUTO_BUY) === 'true';
  }
}

export const lottery = modelOf(LotteryModel);
