import type { Owner } from '@engine';
import { getGood } from '../../data/bag/goods';
import { employeeLottery } from '../../data/employeeLottery/EmployeeLotteryModel';
import { CCYID } from '../../names/enums';
import { UIID } from '../../names/UIID';
import type { Request } from '../../network/Request';
import type { ItemData } from '../../proto/Base/AbstractData';
import { hasGood } from '../../screens/cost';
import { uiManager } from '../../screens/UIManager';

/** A draw that takes tokens. */
interface Drawing {
  /** the good that it takes, how many of it, and the jade for one */
  token: number;
  need: number;
  price: number;
  /** whether missing tokens are bought without asking, and how the player switches that */
  isAuto: () => boolean;
  setAuto: (isOn: boolean) => void;
  buy: (tokens: number) => Request<ItemData> | undefined;
  draw: () => void;
}

/** Draws, if there are enough tokens. Missing ones are bought first: at once if the player likes it so and as many are still
 *  sold today, else he is asked. */
export function drawWith({ token, need, price, isAuto, setAuto, buy, draw }: Drawing, owner: Owner) {
  const missing = () => need - getGood(token);
  if (missing() <= 0) return draw();
  const purchase = (tokens: number) =>
    buy(tokens)?.answered(reply => {
      // who has asked for tokens alone keeps them
      const follows = isAuto() || uiManager.isOpenUI(UIID.UILotteryAwardView);
      if (!follows || missing() > 0) return;
      reply.isShowDrug = true;
      draw();
    }, owner);
  if (!isAuto() || missing() > employeeLottery().tokensLeft(token))
    uiManager.open(UIID.UIBuyLotteryView, {
      type: token,
      num: need,
      consume: price,
      auto: isAuto(),
      buy: purchase,
      setAuto,
    });
  else if (hasGood(CCYID.JADE, price * missing())) purchase(missing());
}
