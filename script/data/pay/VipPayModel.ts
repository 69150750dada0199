import { ConfigHelper } from '../../config/ConfigHelper';
import { loginSDK } from '../../config/LoginSDK';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { OrderInfoSDK } from '../../host/sdk/LoginSource';
import { SdkManager } from '../../host/SdkManager';
import { CCYID, redDotType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import type { Request } from '../../network/Request';
import { receive, send } from '../../network/talk';
import {
  ActivitiesBuyVipWealPro,
  ActivitiesGetVipRewardListOkPro,
  ActivitiesGetVipRewardListPro,
  ActivitiesReceiveVipRewardPro,
} from '../../proto/activities';
import { PlayerUpdatePlayerInfoPro } from '../../proto/player';
import {
  PurchaseGetOrderNumOkPro,
  PurchaseGetOrderNumPro,
  PurchaseGetProductListPro,
  PurchasePayReceiveOkPro,
  PurchasePayReceivePro,
  PurchasePushPaySuccessOkPro,
} from '../../proto/purchase';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';
import { getGood, isCCYEnoughToBuy } from '../bag/goods';
import { SelectServer } from '../login/ServerRequests';
import { modelOf } from '../modelOf';
import { player } from '../player/PlayerInfoModel';
import { RedDotControl } from '../redDot/RedDotControl';

export enum GiftState {
  OnSale = 1,
  Bought = 2,
}
interface VipLevel {
  vipLv: number;
  receiveStatus: GiftState | 0;
  /** the exp that fills its bar */
  vipExp: number;
}
/** exp that a yuan brings */
const EXP_OF_YUAN = 10;

/** the table's row of a VIP level */
export const vipRow = (level: number) => ConfigHelper.getVipLevelConfig(level + 1);

/** The one road of everything that is sold for money; and what VIP levels bring. */
export class VipPayModel {
  /** by level */
  vipAwardData: VipLevel[] = [];
  vipAwardListData?: ActivitiesGetVipRewardListOkPro;
  /** deliveries that came while the server had yet to answer the last receipt */
  private unconfirmed = 0;
  private order?: Request<PurchaseGetOrderNumOkPro>;

  constructor() {
    receive(PurchaseGetOrderNumOkPro, this.onGetOrderNumOk, this);
    receive(PurchasePushPaySuccessOkPro, this.onPushPaySuccessOk, this);
    receive(PurchasePayReceiveOkPro, this.onPayReceiveOk, this);
    receive(ActivitiesGetVipRewardListOkPro, this.DataReduction, this);
    // what he can buy follows his purse
    receive(PlayerUpdatePlayerInfoPro, this.light, this);
  }

  /** Buys a product, by its RechargeConfig id. Who has pay tokens is asked whether to use them. */
  onPushPay(rechargeId: number) {
    if (getGood(CCYID.CCYID_72301) > 0) uiManager.open(UIID.UITokenBuyView, { rechargeId });
    else this.getOrderNum(rechargeId);
  }
  /** A ticket names the pay tokens that are given, as 72301|6. The next order takes the place of the last one on the
   *  server: it waits until that is on the player's screen. */
  getOrderNum(chargePointId: number, ticketItem = '') {
    if (this.order?.isAwaited) return void TipsMgr.showTips('正在充值中...');
    this.order = send(PurchaseGetOrderNumPro, {
      chargePointId,
      channel: Number(SelectServer.channel),
      sdkType: loginSDK.useSdk,
      ticketItem,
    });
    return this.order;
  }
  private onGetOrderNumOk({ rechargeId, orderNum, price }: PurchaseGetOrderNumOkPro) {
    console.debug('取充值物品的订单号成功', { rechargeId, orderNum, price });
    const product = ConfigHelper.getRechargeConfig(rechargeId);
    if (!product || !orderNum || price <= 0) return;
    const { name, commodity_id } = product;
    SdkManager.instance.pay(
      Object.assign(new OrderInfoSDK(), {
        cpOrderId: orderNum,
        productName: name,
        productPrice: price,
        productDesc: name,
        productId: commodity_id,
      }),
    );
  }
  /** The server has the money, and has delivered: it hears so for each delivery, also when two come at once. */
  private onPushPaySuccessOk() {
    console.debug('充值成功');
    if (!this.onPayReceive()) this.unconfirmed++;
  }
  private onPayReceiveOk() {
    if (this.unconfirmed && this.onPayReceive()) this.unconfirmed--;
  }
  onPayReceive() {
    return send(PurchasePayReceivePro);
  }

  getProductList() {
    return send(PurchaseGetProductListPro, { channelId: Number(SelectServer.channel), cardType: 0 });
  }

  GetVipList() {
    return send(ActivitiesGetVipRewardListPro);
  }
  /** takes the gift of the day */
  receiveVipAward() {
    return send(ActivitiesReceiveVipRewardPro)?.answered(this.GetVipList, this);
  }
  /** buys the pack of the day */
  onBuyVipWeal() {
    return send(ActivitiesBuyVipWealPro)?.answered(this.GetVipList, this);
  }
  private DataReduction(list: ActivitiesGetVipRewardListOkPro) {
    this.vipAwardListData = list;
    this.vipAwardData = list.vipLevel.map((vipLv, i) => ({
      vipLv,
      receiveStatus: list.receiveStatus[i]!,
      vipExp: list.vipExp[i]!,
    }));
    EventMgr.raiseEvent(GameEvent.VIP_DATA_UPDATE);
    this.light();
  }
  private light() {
    const list = this.vipAwardListData;
    if (!list) return;
    RedDotControl.interest.opeRedDot(redDotType.VipWelfare, !list.wealStatus || this.canBuyPack);
    RedDotControl.interest.opeRedDot(redDotType.VipGiftBag, this.nextGift !== undefined);
  }

  get level() {
    return this.vipAwardListData?.vipLevelNow ?? player().playerInfo.playerVipLevel;
  }
  private get canBuyPack() {
    return !this.vipAwardListData!.wealPayStatus && isCCYEnoughToBuy(vipRow(this.level)?.day_shop_id ?? 0);
  }
  canBuyGift(level: number) {
    const entry = this.vipAwardData[level];
    return entry?.receiveStatus === GiftState.OnSale && isCCYEnoughToBuy(vipRow(level)?.shop_id ?? 0);
  }
  /** the lowest level whose gift he can buy now */
  get nextGift() {
    return this.vipAwardData.find(({ vipLv }) => this.canBuyGift(vipLv))?.vipLv;
  }
  get maxLevel() {
    return this.vipAwardData.length - 1;
  }
  /** how far the present level is filled, and the yuan that the next one still takes; none at the highest */
  get progress() {
    const { level, maxLevel, vipAwardData, vipAwardListData } = this,
      goal = vipAwardData[level]?.vipExp ?? 0,
      exp = level < maxLevel ? (vipAwardListData?.vipExpNow ?? 0) : goal;
    return { exp, goal, yuan: level < maxLevel ? Math.ceil((goal - exp) / EXP_OF_YUAN) : undefined };
  }
}

export const vipPay = modelOf(VipPayModel);
