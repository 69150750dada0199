import { clock, storage } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { ItemType, RecruitProps, redDotType, Tunable } from '../../names/enums';
import { UIID } from '../../names/UIID';
import type { Request } from '../../network/Request';
import { send } from '../../network/talk';
import type { ItemData } from '../../proto/Base/AbstractData';
import {
  TradeBuySingleItemPro,
  type TradeGetEmployeeLotteryInfoOkPro,
  TradeGetEmployeeLotteryInfoPro,
  TradeLotteryEmployeeHighPro,
  TradeLotteryEmployeeNormalPro,
  TradeLotteryEmployeeWishPro,
  TradePreviewLotteryPro,
} from '../../proto/trade';
import { uiManager } from '../../screens/UIManager';
import { getGood, getReward, type Reward } from '../bag/goods';
import { disciples } from '../disciple/DiscipleModel';
import { modelOf } from '../modelOf';
import { RedDotControl } from '../redDot/RedDotControl';

/** What a draw has brought. */
export interface Prize extends Reward {
  /** a disciple whom the player did not have before */
  isNew?: boolean;
  /** the pieces that one who was there already has left */
  pieces?: number;
}
const SKIPS = ['NormalSkipAnim', 'highSkipAnim'] as const,
  AUTO_BUY = 'AutoBuyRecruit';
const save = (key: string, value: boolean) => storage.set(key, String(value)),
  isSaved = (key: string) => storage.get(key) === 'true';

/** Recruitment as the server told it last, and how the player likes it. A pool is named by its token. */
export class EmployeeLotteryModel {
  /** none before the first answer */
  employeeLotteryInfo: TradeGetEmployeeLotteryInfoOkPro | null = null;
  normalRecruitInfo: ItemData | null = null;
  highRecruitInfo: ItemData | null = null;
  /** how many draws were asked for last, and from which pool; -1 before the first */
  recruitNum = -1;
  token = RecruitProps.normal;
  /** the latest draw */
  private draw?: Request;
  /** whom the player had when he asked */
  private known = new Set<number>();

  constructor() {
    EventMgr.addEventListener(GameEvent.UPDATE_BAG, this.redDotRefresh, this);
  }

  onGetEmployeeLottery() {
    return send(TradeGetEmployeeLotteryInfoPro)?.answered(this.initEmployeeLotteryInfo, this);
  }
  /** draws so many times from the pool of a token */
  recruit(token: RecruitProps, count: number) {
    // the cards of another pool would take the place of those that are about to come
    if (this.draw?.isAwaited) return;
    if (token === RecruitProps.normal) this.onLotteryEmployeeNormal(count);
    else this.onLotteryEmployeeHigh(count);
  }
  onLotteryEmployeeNormal(count: number) {
    this.remember(RecruitProps.normal, count);
    this.draw = send(TradeLotteryEmployeeNormalPro, { lotteryNum: count })?.answered(
      this.initLotteryEmployeeNormal,
      this,
    );
  }
  onLotteryEmployeeHigh(count: number) {
    this.remember(RecruitProps.high, count);
    this.draw = send(TradeLotteryEmployeeHighPro, { lotteryNum: count })?.answered(
      this.initLotteryEmployeHigh,
      this,
    );
  }
  private remember(token: RecruitProps, count: number) {
    this.token = token;
    this.recruitNum = count;
    this.known = new Set(disciples().alreadyOwnedDisciple.map(({ config }) => config.id));
  }
  /** how many more of a token are sold today, as far as that is known and limited */
  tokensLeft(token: number) {
    const { employeeLotteryInfo: info } = this,
      { value1, value2 } = ConfigHelper.getDispersionConfig(Tunable.TokensADay)!;
    if (!(token in RecruitProps) || !info) return Infinity;
    return token === RecruitProps.normal
      ? Number(value1) - info.normalBuyNum
      : Number(value2) - info.highBuyNum;
  }
  /** pays with jade */
  onBuySingleItem(itemId: number, itemNum: number) {
    return send(TradeBuySingleItemPro, { itemId, itemNum });
  }
  /** whom a pool may bring, and how often */
  onPreviewLottery(lotteryType: number) {
    return send(TradePreviewLotteryPro, { lotteryType });
  }
  onLotteryEmployeeWish(wishId: number) {
    return send(TradeLotteryEmployeeWishPro, { wishId });
  }

  initEmployeeLotteryInfo(info: TradeGetEmployeeLotteryInfoOkPro) {
    this.employeeLotteryInfo = info;
    RedDotControl.interest.opeRedDot(redDotType.FreeRecruitment, info.nextFreeTime * 1000 <= clock.now());
  }
  initLotteryEmployeeNormal(result: ItemData) {
    this.normalRecruitInfo = result;
    this.tell(result);
  }
  initLotteryEmployeHigh(result: ItemData) {
    this.highRecruitInfo = result;
    this.tell(result);
  }
  /** The recruitment hall shows the prizes, and nobody else, unless the player has left it meanwhile. */
  private tell(result: ItemData) {
    this.onGetEmployeeLottery();
    result.isShowDrug = uiManager.isOpenUI(UIID.UIEmployeeLotteryView);
    EventMgr.raiseEvent(GameEvent.UPDATE_LOTTERY_AWARD, this.prizesOf(result));
  }
  private prizesOf({ itemId, itemNum }: ItemData): Prize[] {
    const known = new Set(this.known);
    return itemId.map((id, place) => {
      const reward = getReward(id, itemNum[place])!;
      if (reward.base?.type !== ItemType.Disciple) return reward;
      const isNew = !known.has(id),
        pieces = isNew ? undefined : Number(ConfigHelper.getEmployeeConfig(id)?.piece_count.split('|')[0]);
      known.add(id);
      return { ...reward, isNew, pieces };
    });
  }

  /** Whether results are shown without the ceremony before them. Pool 0 is the normal one, 1 the high one. */
  setSkipAnim(value: boolean, pool: number) {
    save(SKIPS[pool]!, value);
  }
  getSkipAnim(pool: number) {
    return isSaved(SKIPS[pool]!);
  }
  /** Whether missing tokens are bought without asking. */
  setAutoBuy(value: boolean) {
    save(AUTO_BUY, value);
  }
  getAutoBuy() {
    return isSaved(AUTO_BUY);
  }

  redDotRefresh() {
    RedDotControl.interest.opeRedDot(redDotType.TenRecruitment, getGood(RecruitProps.normal) >= 10);
    RedDotControl.interest.opeRedDot(redDotType.Recruit, getGood(RecruitProps.high) >= 1);
  }
}

export const employeeLottery = modelOf(EmployeeLotteryModel);
