/*
 * On the reply about gathered income, sends icons of that good from the buildings that yield it to
 * the counter that shows it. It only plays the flight and changes no amounts.
 */
import { ConfigHelper } from '../../config/ConfigHelper';
import { buildings } from '../../data/building/BuildingModel';
import { playCoinFlyAnim } from '../../effect/Coin_fly_to_wallet';
import { coinTargetOf } from '../../effect/CoinTarget';
import { receive } from '../../network/talk';
import { BuildingReceiveMineIncomeOkPro } from '../../proto/building';
import { ResKeeper } from '../../res/ResKeeper';
import { EarningsView } from '../building/EarningsView';

const FROM_EACH = 5,
  SPREAD = 60;

/** What has been gathered flies from the buildings that made it to where it is counted. */
export class Harvest extends ResKeeper {
  onLoad() {
    receive(BuildingReceiveMineIncomeOkPro, this.onReceiveMineIncomeOk, this);
  }
  private onReceiveMineIncomeOk({ itemId: [good] }: BuildingReceiveMineIncomeOkPro) {
    // Just the first id of the reply is used. An empty list, or a good without a counter, ends
    // here and nothing flies.
    const counter = good && coinTargetOf(good);
    if (!counter) return;
    const { icon } = ConfigHelper.getShopItemConfig(good)!;
    // Each building that matches sends its own five icons, so three of them send fifteen.
    for (const earnings of this.node.allBelow(EarningsView))
      if (earnings.getCoinId() === good && buildings().hasBuilt(earnings.templateType))
        playCoinFlyAnim(FROM_EACH, icon, earnings.node, counter, SPREAD);
  }
}
