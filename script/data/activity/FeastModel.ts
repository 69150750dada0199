import { ConfigHelper } from '../../config/ConfigHelper';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { CCYID, Feature, Tunable } from '../../names/enums';
import { UIID } from '../../names/UIID';
import type { Request } from '../../network/Request';
import { messageOf, receive, send } from '../../network/talk';
import {
  GvgPartyBeginPro,
  GvgPartyBossOkPro,
  GvgPartyBossPro,
  GvgPartyBoxPro,
  GvgPartyFightPro,
  GvgPartyGetListOkPro,
  GvgPartyGetListPro,
  GvgPartyGiftListOkPro,
  GvgPartyGiftListPro,
  type GvgPartyInviteOkPro,
  GvgPartyInvitePro,
  GvgPartyJoinPro,
  GvgPartyOpenOkPro,
  GvgPartyOpenPro,
  GvgPartyReceiveAllPro,
  GvgPartyReceiveGiftPro,
  GvgPartyRedReceivePro,
  GvgPartySendRedOkPro,
  GvgPartySendRedPro,
  GvgPartySendStatusPro,
} from '../../proto/gvg';
import { hasGood } from '../../screens/cost';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';
import { hoursText, isInTimePeriod, onByCurTime } from '../../utils/moments';
import { battle } from '../battle/BattleModel';
import { functionSwitches } from '../home/switches';
import { modelOf } from '../modelOf';
import { player } from '../player/PlayerInfoModel';

const refresh = () => EventMgr.raiseEvent(GameEvent.FEAST_UPDATE),
  close = (...screens: UIID[]) => {
    for (const id of screens) if (uiManager.isOpenUI(id)) uiManager.close(id);
  };

/** The feasts that players hold for each other. A feast goes by the id of its host. */
export class FeastModel {
  /** the feast at which the player is, and who has fought its guest of honour; none until the server has told of it */
  private partyData?: GvgPartyOpenOkPro;
  private partyBossData?: GvgPartyBossOkPro;
  /** to whose feast the player has asked to go, when the line broke before the answer came */
  private sought?: number;

  constructor() {
    receive(GvgPartySendStatusPro, this.onStatus, this);
    receive(GvgPartyGetListOkPro, refresh, this);
    receive(GvgPartyGiftListOkPro, refresh, this);
    receive(GvgPartyOpenOkPro, this.onParty, this);
    receive(GvgPartyBossOkPro, this.onBoss, this);
    receive(GvgPartySendRedOkPro, this.sendPartyData, this);
  }

  getParyStatus() {
    return messageOf(GvgPartySendStatusPro);
  }
  get partyHours() {
    return ConfigHelper.getDispersionConfig(Tunable.FeastHours)!.value1;
  }
  checkPartyInTime() {
    return isInTimePeriod(this.partyHours);
  }
  private checkPartyTime() {
    const isTime = this.checkPartyInTime();
    if (!isTime) TipsMgr.showTips(`开启宴会时间为每天${hoursText(this.partyHours)}`);
    return isTime;
  }

  get isAtParty() {
    const { partyNowId } = this.getParyStatus(),
      // the server may not have said yet that it is over
      isOver = this.partyData?.playerId === partyNowId && onByCurTime(this.partyData.endTime) <= 0;
    return partyNowId > 0 && !isOver;
  }
  /** to the feast at which the player is, or else to those that he may hold or join */
  goToParty() {
    uiManager.open(this.isAtParty ? UIID.UIFeastMainView : UIID.UIFeastView);
  }
  openConvertShop() {
    uiManager.open(UIID.UIPartyShopPanel);
  }
  openParty() {
    if (this.checkPartyTime()) uiManager.open(UIID.UIGoPartyPanel);
  }
  goParty(host: number) {
    uiManager.open(UIID.UIPartyGiftPanel, host);
  }
  /** Follows an invitation. Whoever sits at that feast already brings no second gift. */
  goPartyByChat(host: number) {
    const isGuest = this.isAtParty && host === this.getParyStatus().partyNowId;
    if (!functionSwitches.get(Feature.Feast)?.IsUnlock) TipsMgr.showTips('功能未开启');
    else if (isGuest || host === player().playerInfo.playerId) this.goToParty();
    else this.goParty(host);
  }

  createParty(partyId: number) {
    if (this.checkPartyTime() && hasGood(CCYID.JADE, ConfigHelper.getPartyConfig(partyId)!.cost))
      this.seek(player().playerInfo.playerId, send(GvgPartyBeginPro, { partyId }));
  }
  joinParty(host: number, partyGift: number) {
    this.seek(host, send(GvgPartyJoinPro, { playerId: host, partyGift }));
  }
  private seek(host: number, request?: Request) {
    request
      ?.answered(() => {
        const status = this.getParyStatus();
        status.partyNowId = host;
        status.todayTimes[0]!--;
        this.enter();
      })
      .failed(cause => {
        this.sought = cause === undefined ? host : undefined;
        // that feast may be over, or full: he chooses another one
        if (cause) close(UIID.UIPartyGiftPanel);
      });
  }
  /** whoever sits at a feast has no business at its door */
  private onStatus({ partyNowId }: GvgPartySendStatusPro) {
    const isAtDoor = this.sought === partyNowId || uiManager.isOpenUI(UIID.UIFeastView);
    this.sought = undefined;
    if (isAtDoor && this.isAtParty && !uiManager.isOpenUI(UIID.UIFeastMainView)) this.enter();
  }
  private enter() {
    // what is known of the last feast would end this one
    this.partyData = this.partyBossData = undefined;
    // he leaves the feast at which he was, now that he is welcome here
    close(UIID.UIFeastMainView);
    uiManager.open(UIID.UIFeastMainView);
    close(UIID.UIFeastView, UIID.UIGoPartyPanel, UIID.UIPartyGiftPanel);
  }

  sendPartyListData() {
    return send(GvgPartyGetListPro);
  }
  getParyListData() {
    return messageOf(GvgPartyGetListOkPro);
  }
  sendPartyData() {
    return send(GvgPartyOpenPro, { playerId: this.getParyStatus().partyNowId });
  }
  getPartyData() {
    return this.partyData;
  }
  private onParty(party: GvgPartyOpenOkPro) {
    this.partyData = party;
    refresh();
  }

  fightPartyBoss() {
    return send(GvgPartyFightPro)?.answered(record => battle().goBattle(record));
  }
  sendPartyBoss() {
    return send(GvgPartyBossPro);
  }
  getPartyBossData() {
    return this.partyBossData;
  }
  private onBoss(boss: GvgPartyBossOkPro) {
    this.partyBossData = boss;
    refresh();
  }

  /** what livens a feast up: envelopes for all */
  partyPlay() {
    uiManager.open(UIID.UIPartyAddFunPanel);
  }
  /** an envelope of the kind at that place of the table, from 1 */
  sendRed(redId: number, message: string) {
    return send(GvgPartySendRedPro, { redId, message });
  }
  getRed(index: number) {
    return send(GvgPartyRedReceivePro, { index })?.answered(this.sendGuestGift, this);
  }

  sendInvite() {
    uiManager.open(UIID.UIPartyInvitePanel);
  }
  /** to the world or to the union, by the number of the chat's channel */
  inviteParty(channel: number) {
    return send(GvgPartyInvitePro, { channel })?.answered(this.onInvited, this);
  }
  private onInvited({ inviteTime }: GvgPartyInviteOkPro) {
    TipsMgr.showTips('已成功发送邀请');
    if (this.partyData) this.partyData.inviteTime = inviteTime;
  }

  guestGift() {
    uiManager.open(UIID.UIPartyGetGiftPanel);
  }
  /** asks what guests have brought, and which envelopes were sent */
  sendGuestGift() {
    return send(GvgPartyGiftListPro);
  }
  getGuestGiftData() {
    return messageOf(GvgPartyGiftListOkPro);
  }
  getGuestGift(guest: number) {
    return send(GvgPartyReceiveGiftPro, { playerId: guest, redIndex: 0 })?.answered(this.sendGuestGift, this);
  }
  getGuestRed(redIndex: number) {
    return send(GvgPartyReceiveGiftPro, { playerId: 0, redIndex })?.answered(this.sendGuestGift, this);
  }
  getAllGuestGift() {
    return send(GvgPartyReceiveAllPro)?.answered(this.sendGuestGift, this);
  }
  /** a box of the mood, 1 to 3 */
  getProssBox(sort: number) {
    return send(GvgPartyBoxPro, { sort })?.answered(this.sendPartyData, this);
  }
}

export const feasts = modelOf(FeastModel);
