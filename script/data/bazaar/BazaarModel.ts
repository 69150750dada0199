import { ArchitectureID, redDotType, GoodId } from '../../names/enums';
import { receive, send } from '../../network/talk';
import {
  BuildingBuyExchangeCoinPro,
  BuildingExchangeCoinPro,
  BuildingGetBuildingExchangeInfoOkPro,
  BuildingGetBuildingExchangeInfoPro,
} from '../../proto/building';
import { getGood } from '../bag/goods';
import { buildings } from '../building/BuildingModel';
import { modelOf } from '../modelOf';
import { RedDotControl } from '../redDot/RedDotControl';

/** wood, iron, stone and grain */
export const MATERIALS = [GoodId.Wood, GoodId.Iron, GoodId.Stone, GoodId.Grain] as const;

/** The supplies of the day as the server listed them, side by side. */
export const BazaarBuyData: Pick<
  BuildingGetBuildingExchangeInfoOkPro,
  'itemIds' | 'itemNums' | 'buyTimes' | 'coinIds' | 'coinNums'
> = { itemIds: [], itemNums: [], buyTimes: [], coinIds: [], coinNums: [] };

/** What the market sells for the city. */
export interface Supply {
  itemId: number;
  /** what one purchase gives */
  num: number;
  /** purchases left today */
  left: number;
  /** the good that pays, 0 for a free supply */
  coin: number;
  price: number;
}

/** The city's market: supplies for the day, and one material for another. */
export class BazaarModel {
  supplies: Supply[] = [];

  constructor() {
    receive(BuildingGetBuildingExchangeInfoOkPro, this.initBuyData, this);
  }

  getBuildingVo() {
    return buildings().getBuildingVo(ArchitectureID.Jishi);
  }
  /** the disciple who sees to the trade, 0 for nobody */
  getTradeOfficerId() {
    return buildings().seatsOf(ArchitectureID.Jishi)[0] ?? 0;
  }
  /** thousandths of a material that are given for another one */
  get rate() {
    return Number(this.getBuildingVo()?.DasicsData.extraValues) || 0;
  }
  /** how much more of a good the city can hold */
  roomFor(id: number) {
    return Math.max(0, buildings().capacityOf(id) - getGood(id));
  }

  onGetBuildingExchangeInfo() {
    return send(BuildingGetBuildingExchangeInfoPro);
  }
  onBuyBtn(itemId: number) {
    return send(BuildingBuyExchangeCoinPro, { itemId, buyNum: 1 })?.answered(
      this.onGetBuildingExchangeInfo,
      this,
    );
  }
  /** Nothing is sent where there is nothing to gain. */
  onExchangePro(costId: number, costNum: number, coinId: number) {
    if (costId === coinId || this.gainFrom(costNum) <= 0) return;
    return send(BuildingExchangeCoinPro, { costId, costNum, coinId });
  }

  /** the most of one material that can be given for another: all of it, or what fills the warehouse */
  mostFor(costId: number, coinId: number) {
    const owned = getGood(costId),
      room = this.roomFor(coinId),
      most = (room * 1000) / this.rate;
    if (this.gainFrom(owned) <= room) return owned;
    return this.rate > 1000 ? Math.floor(most) : Math.ceil(most);
  }
  gainFrom(costNum: number) {
    return Math.floor((costNum * this.rate) / 1000);
  }

  private initBuyData({
    itemIds,
    itemNums,
    buyTimes,
    coinIds,
    coinNums,
  }: BuildingGetBuildingExchangeInfoOkPro) {
    Object.assign(BazaarBuyData, { itemIds, itemNums, buyTimes, coinIds, coinNums });
    this.supplies = itemIds.map((itemId, place) => ({
      itemId,
      num: itemNums[place]!,
      left: buyTimes[place]!,
      coin: coinIds[place]!,
      price: coinNums[place]!,
    }));
    const isGift = ({ coin, left }: Supply) => !coin && left > 0;
    RedDotControl.interest.opeRedDot(redDotType.MarketFree, this.supplies.some(isGift));
  }
}

export const bazaar = modelOf(BazaarModel);
