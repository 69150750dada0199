/*
 * Draws the feast that is going on and counts down to its end. Each FEAST_UPDATE makes show() read
 * the party anew and refill tables, standings, mood and messages, while tick() runs every second
 * in between. Envelopes come from the network into a queue of their own, from which taps take them
 * one by one. Running out of time and PARTY_OVER both lead to end(), after which nothing is drawn
 * any more and goOut() leaves the hall.
 */
import { Button, Label, List, Node, ref, RichText, Skeleton, tween, type Tween } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { feasts } from '../../data/activity/FeastModel';
import { player } from '../../data/player/PlayerInfoModel';
import { getPlayerInformation, type PlayerInfoVo } from '../../data/player/PlayerInfoVo';
import { type Standing, standingsOf } from '../../data/rank/standings';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { RuleExplain } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { receive } from '../../network/talk';
import { type GvgPartyOpenOkPro, GvgPartyMemberPro, GvgPartySendRedOkPro } from '../../proto/gvg';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { StandingLine } from '../../ui/StandingLine';
import { TsLayout } from '../../ui/TsLayout';
import { parseMinuteStr } from '../../utils/durations';
import { onByCurTime } from '../../utils/moments';
import { Blessings } from './Blessings';
import { MoodBoxes } from './MoodBoxes';
import { Table } from './Tables';

/**
 * Guests at each of the two side tables. Of twelve guests the first five sit at one, the next five
 * at the other, and the last two appear in the standings alone.
 */
const SEATS = 5,
  SLIDE = 0.5;

/** The hall of the feast at which the player is, as its host or as a guest. */
export class FeastMainView extends UIView {
  rules = RuleExplain.Feast;
  private label_party = ref(Label);
  private label_ownerName = ref(Label);
  private label_joinNum = ref(Label);
  private rt_timer = ref(RichText);
  private label_holdValue = ref(Label);
  private mood = ref(MoodBoxes);
  private host = ref(Table);
  private node_zhuo1 = ref(Table);
  private node_zhuo2 = ref(Table);
  private node_rank = ref(Node);
  private layout_rank = ref(List);
  private btn_right = ref(Button);
  private layout_message = ref(TsLayout);
  private node_messages = ref(Blessings);
  private sk_red = ref(Skeleton);
  private btn_boss = ref(Button);
  private btn_play = ref(Button);
  private btn_gift = ref(Button);
  private btn_invite = ref(Button);
  private party?: GvgPartyOpenOkPro;
  private standings: Standing[] = [];
  /** envelopes that can be caught while they rain */
  private envelopes: { pData: PlayerInfoVo; idx: number }[] = [];
  /**
   * Set by the tap that opens UIPartyRedPanel and cleared when that panel closes, so that one
   * envelope is opened at a time.
   */
  private isOpening = false;
  private isRankShown = true;
  private sliding?: Tween;
  /**
   * Once set it stays set here: tick() answers false from then on, and show() stops before it
   * draws.
   */
  private isOver = false;

  init() {
    // The party is read at the tap, not at init, when there is none yet. Its partyId is the kind
    // of feast, by which the panel finds the guest of honour.
    this.btn_boss.onTap = () => this.party && uiManager.open(UIID.UIPartyFightPanel, this.party.partyId);
    this.btn_play.onTap = () => feasts().partyPlay();
    this.btn_gift.onTap = () => feasts().guestGift();
    this.btn_invite.onTap = () => feasts().sendInvite();
    this.btn_right.onTap = () => this.slideRank();
    this.sk_red.node.on('tap', this.grab, this);
    this.sk_red.onComplete = () => this.endRain();
    // Rows read the standings by place, so show() has to replace the array before it sets the
    // count.
    this.layout_rank.onCell = (row, place) => row.get(StandingLine)!.show(this.standings[place]!);
    // Both belong to the host, and who that is becomes known only in show().
    this.btn_gift.node.active = this.btn_invite.node.active = false;
  }
  onOpen(below: UIID | 0) {
    EventMgr.addEventListener(GameEvent.FEAST_UPDATE, this.show, this);
    EventMgr.addEventListener(GameEvent.PARTY_OVER, this.end, this);
    EventMgr.addEventListener(GameEvent.UIPANEL_CLOSE, this.onClosed, this);
    receive(GvgPartySendRedOkPro, this.onEnvelope, this);
    receive(GvgPartyMemberPro, this.ask, this);
    this.endRain();
    this.schedule(this.tick, 1);
  }
  /** who is here, and what the host has been given */
  ask() {
    feasts().sendPartyData();
    feasts().sendGuestGift();
  }

  private show() {
    const party = (this.party = feasts().getPartyData());
    // Calling tick() here also writes the countdown at once instead of up to a second later, and
    // stops the drawing if the time has just run out.
    if (!party || !this.tick()) return;
    const { playerId, value, nowPlayer, maxPlayer } = party,
      isHost = playerId === player().playerInfo.playerId;
    this.standings = standingsOf(party.rank, party.playerInfoJson, party.rankValue);
    // The people at the tables come from the standings. The host is picked out by his id for his
    // own table, so a host who is not among them leaves his table and name empty.
    const people = this.standings.map(({ who }) => who),
      host = people.filter(({ id }) => id === playerId),
      guests = people.filter(({ id }) => id !== playerId);
    this.label_party.text = ConfigHelper.getPartyConfig(party.partyId)?.name ?? '';
    this.label_ownerName.text = host[0]?.name ?? '';
    this.label_joinNum.text = `参与人数：${nowPlayer}/${maxPlayer}`;
    this.label_holdValue.text = `${value}`;
    this.mood.show(party);
    this.host.value = host;
    this.node_zhuo1.value = guests.slice(0, SEATS);
    this.node_zhuo2.value = guests.slice(SEATS, 2 * SEATS);
    this.layout_rank.count = this.standings.length;
    this.layout_message.data = party.message;
    this.btn_gift.node.active = this.btn_invite.node.active = isHost;
    const { redReceive, giftReceive } = feasts().getGuestGiftData();
    // One false in either list means something is still to be taken: [true, false] and [] light
    // the dot, [true] and [] do not.
    this.btn_gift.node.find('dot')!.active = isHost && [...redReceive, ...giftReceive].includes(false);
  }
  /** false when the feast is over */
  private tick() {
    // Without a party there is nothing to count yet, which is not an end, so the answer is true;
    // after the end it is false.
    if (!this.party || this.isOver) return !this.isOver;
    const left = onByCurTime(this.party.endTime);
    this.rt_timer.text = `<color=#FFFFFF>宴会倒计时：</c><color=#00FF12>${parseMinuteStr(left)}</color>`;
    if (left > 0) return true;
    this.whenSeen(() => TipsMgr.showTips('宴会已结束'));
    this.end();
    return false;
  }
  private end() {
    this.isOver = true;
    // Scheduled rather than called, because goOut() does nothing as long as uiManager is held and
    // has to be tried again.
    this.schedule(this.goOut);
  }
  /** whoever is still fighting sees that to its end */
  private goOut() {
    if (uiManager.isHeld) return;
    uiManager.closeToUI(UIID.UIFeastMainView, undefined, false);
    this.close();
    feasts().goToParty();
  }

  private onEnvelope({ playerInfoJson, index, message }: GvgPartySendRedOkPro) {
    const pData = getPlayerInformation(playerInfoJson);
    // Asked for before the sender is looked at, so the gift data is requested even if his
    // information cannot be read and no envelope is shown.
    feasts().sendGuestGift();
    if (!pData) return;
    // The index goes along with the sender, since the panel that opens the envelope is handed this
    // entry as it is.
    this.envelopes.push({ pData, idx: index });
    this.node_messages.add(pData, message);
    this.sk_red.node.active = true;
    this.setCommonSkeleton('ef_hmyh_hb', this.sk_red, false, 'play');
  }
  /**
   * Runs at opening and when the animation completes. Envelopes not caught by then are dropped.
   */
  private endRain() {
    this.sk_red.node.active = false;
    this.envelopes = [];
  }
  private grab() {
    // While a panel is open the queue is not touched, so a hasty tap costs no envelope. The oldest
    // one is taken first.
    const caught = this.isOpening ? undefined : this.envelopes.shift();
    if (!caught) return;
    this.isOpening = true;
    uiManager.open(UIID.UIPartyRedPanel, caught);
  }
  private onClosed(_: string, id: UIID) {
    if (id === UIID.UIPartyRedPanel) this.isOpening = false;
  }

  private slideRank() {
    // The button is turned by 90 degrees either way, so its height lies along the slide. A list
    // 400 wide with a button 60 high moves by 340 and leaves a strip of 60 in view.
    const way = this.node_rank.w - this.btn_right.node.h;
    this.isRankShown = !this.isRankShown;
    this.btn_right.node.angle = this.isRankShown ? -90 : 90;
    // A tap during a slide must stop it first, or two tweens would pull at the same x.
    this.sliding?.stop();
    this.sliding = tween(this.node_rank)
      .to(SLIDE, { x: this.isRankShown ? 0 : way })
      .start();
  }
}
