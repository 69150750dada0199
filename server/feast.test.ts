/*
 * Plays feasts as clients do: lords enter the game, send requests, and the tests check replies,
 * pushed messages, letters and refusals. Time moves only when a test passes it on the clock, and
 * simulated guests and the closing of doors follow from that. Tests that expect exact numbers of
 * guests or mood therefore look before any time has passed, while those that let time run mostly
 * check bounds. The small helpers below carry the requests that come up again and again.
 */
import { CCYID } from '@script/names/enums/goods';
import { ChatReceiveStringMessagePro } from '@script/proto/chat';
import {
  GvgPartyBeginOkPro,
  GvgPartyBeginPro,
  GvgPartyBossOkPro,
  GvgPartyBossPro,
  GvgPartyBoxOkPro,
  GvgPartyBoxPro,
  GvgPartyFightOkPro,
  GvgPartyFightPro,
  GvgPartyGetListOkPro,
  GvgPartyGetListPro,
  GvgPartyGiftListOkPro,
  GvgPartyGiftListPro,
  GvgPartyInviteOkPro,
  GvgPartyInvitePro,
  GvgPartyJoinOkPro,
  GvgPartyJoinPro,
  GvgPartyMemberPro,
  GvgPartyOpenOkPro,
  GvgPartyOpenPro,
  GvgPartyReceiveAllOkPro,
  GvgPartyReceiveAllPro,
  GvgPartyReceiveGiftOkPro,
  GvgPartyReceiveGiftPro,
  GvgPartyRedReceiveOkPro,
  GvgPartyRedReceivePro,
  GvgPartySendRedOkPro,
  GvgPartySendRedPro,
  GvgPartySendStatusPro,
} from '@script/proto/gvg';
import { MailGetMailListOkPro, MailGetMailListPro } from '@script/proto/mail';
import { SystemShakeHandsPro } from '@script/proto/system';
import { beforeEach, expect, it, vi } from 'vitest';
import { attend, feasts } from './feasts';
import { clock, now, profile } from './frame';
import { neighbours } from './neighbours';
import { enterGame } from './testing';

const { JADE, PARTY } = CCYID,
  SMALL = 1,
  GREAT = 3;
// Every test starts at the same moment of the evening, so the seconds passed below add up from
// there.
beforeEach(() => clock.set('2024-05-01T19:30+08:00'));
/**
 * The level is high enough for feasts to be open, and the jade covers the feasts, gifts and
 * envelopes of a test.
 */
function lord() {
  const me = enterGame();
  profile(me.player).level = 20;
  me.given(JADE, 5000);
  return me;
}
type Lord = ReturnType<typeof lord>;
/**
 * Each helper sends one request and gives back the reply of the named type; a refusal is thrown,
 * so toThrow can check its text.
 */
const hall = (me: Lord) => me.ask(GvgPartyOpenPro, {}, GvgPartyOpenOkPro),
  host = (me: Lord, partyId = SMALL) => me.ask(GvgPartyBeginPro, { partyId }, GvgPartyBeginOkPro),
  join = (me: Lord, playerId: number, partyGift = 1) =>
    me.ask(GvgPartyJoinPro, { playerId, partyGift }, GvgPartyJoinOkPro),
  letters = (me: Lord) => me.ask(MailGetMailListPro, {}, MailGetMailListOkPro);

it('fills a feast with guests, gifts, envelopes and bouts, and closes its doors after half an hour', () => {
  const me = lord(),
    jade = me.player.owns(JADE);
  host(me);
  expect(me.player.owns(JADE)).toBe(jade - 100);
  // One of the three outings of the day is used up by hosting.
  expect(me.last(GvgPartySendStatusPro)).toMatchObject({ partyNowId: me.player.id, todayTimes: [2, 3] });
  expect(() => host(me)).toThrow('您正在设宴');
  // 25 minutes, which leaves five before the doors close.
  clock.pass(1500);
  const { value, nowPlayer, maxPlayer, message, rankValue } = hall(me);
  expect(nowPlayer).toBeGreaterThan(5);
  expect(nowPlayer).toBeLessThanOrEqual(maxPlayer);
  // The mood of a feast is the sum of what its guests have added.
  expect(rankValue.reduce((sum, mood) => sum + mood)).toBe(value);
  expect(value).toBeGreaterThan(200);
  // Arrivals and envelopes depend on chance, so either may be told first.
  expect(message.join()).toMatch(/赴宴.*红包|红包.*赴宴/);

  const gifts = me.ask(GvgPartyGiftListPro, {}, GvgPartyGiftListOkPro);
  expect(gifts.giftReceive).toEqual(gifts.playerId.map(() => false));
  // Only one gift is opened by hand; the rest must come by letter at the end.
  me.ask(GvgPartyReceiveGiftPro, { playerId: gifts.playerId[0]! }, GvgPartyReceiveGiftOkPro);
  // 1500 and 300 seconds make up the half hour.
  clock.pass(300);
  // what the game says when it is quiet is enough to hear of the end
  me.send(SystemShakeHandsPro);
  expect(me.last(GvgPartySendStatusPro)).toMatchObject({ partyNowId: 0, endTime: 0 });
  expect(() => hall(me)).toThrow('宴会已结束');
  // Titles and goods share an index. A missing letter gives -1 and fails on the next line.
  const { mailTitle, showItemIds } = letters(me),
    letter = mailTitle.indexOf('来宾礼物');
  expect(showItemIds[letter]!.split('|')).toContain(`${PARTY}`);
});

it('sits players at one table, where they hear of each other', () => {
  const [me, friend] = [lord(), lord()];
  host(me, GREAT);
  const open = friend.ask(GvgPartyGetListPro, {}, GvgPartyGetListOkPro);
  expect(open.playerInfoJson.map(text => JSON.parse(text).id)).toContain(me.player.id);
  // Lords who are simulated hold feasts as well.
  expect(open.partyId.length).toBeGreaterThan(4);
  expect(join(friend, me.player.id, 2).itemId).toContain(PARTY);
  expect(me.last(GvgPartyMemberPro)).toBeDefined();
  // No time has passed, so only the host and his friend are there. The 12 is the mood of the
  // friend's gift, a fifth of its price, and the host has added none.
  expect(hall(friend)).toMatchObject({ playerId: me.player.id, nowPlayer: 2, value: 12 });
  // gifts are for the host's eyes
  expect(friend.ask(GvgPartyGiftListPro, {}, GvgPartyGiftListOkPro).playerId).toEqual([]);
  expect(() => friend.ask(GvgPartyReceiveAllPro, {}, GvgPartyReceiveAllOkPro)).toThrow('送给主人');

  // The markup has to reach the others just as it was typed.
  const words = '<b>干杯</b>',
    { index } = friend.ask(GvgPartySendRedPro, { redId: 3, message: words }, GvgPartySendRedOkPro);
  expect(me.last(GvgPartySendRedOkPro)).toMatchObject({ index, message: words, redId: 3 });
  // The first share adds exactly redValue to his tokens; the second is answered with 0 and not
  // refused.
  const grab = () => me.ask(GvgPartyRedReceivePro, { index }, GvgPartyRedReceiveOkPro),
    tokens = me.player.owns(PARTY),
    { success, redValue } = grab();
  expect(success).toBe(true);
  expect(me.player.owns(PARTY)).toBe(tokens + redValue);
  expect(grab()).toMatchObject({ success: false, redValue: 0 });
  // An envelope of tier 3 has 12 shares, and one goes every 15 seconds: after 190 seconds 12 are
  // gone besides the one taken by the host, so none is left.
  clock.pass(190);
  expect(friend.ask(GvgPartyRedReceivePro, { index }, GvgPartyRedReceiveOkPro).success).toBe(false);
});

it('keeps the seat of a guest who looks in elsewhere, and sends him home what he has left closed', () => {
  const [me, other, guest] = [lord(), lord(), lord()];
  host(me);
  join(guest, me.player.id);
  // Two great envelopes lift the mood high enough for a box, which the guest leaves closed.
  for (const _ of [1, 2]) me.ask(GvgPartySendRedPro, { redId: 3 }, GvgPartySendRedOkPro);
  host(other);
  join(guest, other.player.id);
  // Read after both gifts are paid, so that coming back can be shown to cost nothing.
  const jade = guest.player.owns(JADE),
    open = guest.ask(GvgPartyGetListPro, {}, GvgPartyGetListOkPro);
  // The list leaves out only the feast where he sits now, so the first one shows up again.
  expect(open.playerInfoJson.map(text => JSON.parse(text).id)).toContain(me.player.id);
  expect(join(guest, me.player.id).itemId).toEqual([]);
  expect([guest.player.owns(JADE), hall(guest).playerId]).toEqual([jade, me.player.id]);
  // Two outings are counted, not three: going back to a seat is free.
  expect(guest.last(GvgPartySendStatusPro)).toMatchObject({ partyNowId: me.player.id, todayTimes: [1, 3] });
  // A host is held by his own feast, a guest is not.
  expect(() => join(other, me.player.id)).toThrow('您正在设宴');
  clock.pass(1800);
  expect(letters(guest).mailTitle).toContain('宴会宝箱');
});

it('opens a box of the mood once for everybody', () => {
  const me = lord();
  host(me);
  const open = (sort: number) => me.ask(GvgPartyBoxPro, { sort }, GvgPartyBoxOkPro);
  // The box exists, but nobody has added to the mood yet.
  expect(() => open(1)).toThrow('氛围值不足');
  for (const _ of [1, 2]) me.ask(GvgPartySendRedPro, { redId: 3 }, GvgPartySendRedOkPro);
  expect(open(1).itemId).toContain(PARTY);
  expect(() => open(1)).toThrow('已领取');
  // There are three boxes, so a fourth is refused before the mood is looked at.
  expect(() => open(4)).toThrow('没有这个宝箱');
  expect(hall(me).receive).toEqual([true, false, false]);
});

it('lets everybody strike the guest of honour once, who thanks them by letter', () => {
  const me = lord();
  host(me);
  const { hurtNum, fightScene } = me.ask(GvgPartyFightPro, {}, GvgPartyFightOkPro);
  expect(fightScene).toBe(12);
  expect(() => me.ask(GvgPartyFightPro, {}, GvgPartyFightOkPro)).toThrow('一次');
  const { fight, rankValue } = me.ask(GvgPartyBossPro, {}, GvgPartyBossOkPro);
  // No time has passed for simulated guests to strike, so his own blow is the only one listed,
  // with the same figure as in the reply to the fight.
  expect([fight, rankValue]).toEqual([true, [hurtNum]]);
  clock.pass(1800);
  // The letter has to be there when he comes back under the same account.
  me.leave();
  expect(letters(enterGame(me.account)).mailTitle).toContain('比武谢礼');
});

it('invites the world to a great feast only, and not all the time', () => {
  const [me, friend] = [lord(), lord()],
    invite = (channel: number) => me.ask(GvgPartyInvitePro, { channel }, GvgPartyInviteOkPro);
  host(me);
  expect(() => invite(0)).toThrow('国公宴');
  expect(() => invite(2)).toThrow('尚未加入联盟');
  // The first feast must be over before he can hold another.
  clock.pass(1800);
  host(me, GREAT);
  expect(invite(0).inviteTime[0]).toBeGreaterThan(0);
  // The friend is no guest: he hears of it in the chat, and the link carries the id of the host.
  expect(friend.last(ChatReceiveStringMessagePro)!.data).toContain(`onInviteParty' param='${me.player.id}'`);
  // The world can be invited again only after 600 seconds, and none have passed.
  expect(() => invite(0)).toThrow('频繁');
});

it('goes out three times a day', () => {
  const me = lord(),
    { playerInfoJson } = me.ask(GvgPartyGetListPro, {}, GvgPartyGetListOkPro),
    [one, two, three, four] = playerInfoJson.map(text => JSON.parse(text).id as number);
  // A guest may go straight from one table to the next, but each new feast uses up an outing.
  for (const id of [one!, two!, three!]) join(me, id);
  expect(() => join(me, four!)).toThrow('今日次数已用完');
  // The refused outing has not cost him his seat at the third.
  expect(hall(me).playerId).toBe(three);
  clock.pass(86_400);
  expect(me.ask(GvgPartyGetListPro, {}, GvgPartyGetListOkPro).todayTimes).toEqual([3, 3]);
});

it('goes on when every lord of the land sits at a feast', () => {
  // Errors that are logged and not thrown would otherwise go unnoticed.
  const me = lord(),
    log = vi.spyOn(console, 'error');
  host(me);
  const [feast] = feasts();
  // Seats every simulated lord directly, past the limit of seats, so that nobody idle is left to
  // come or to hold a feast.
  for (const { id } of neighbours()) attend(feast!, id, 1, now());
  // An hour in steps of a minute, long enough for feasts of half an hour to end and new ones to
  // begin.
  for (let minute = 0; minute < 60; minute++) {
    clock.pass(60);
    me.send(SystemShakeHandsPro);
    expect(enterGame(me.account).ask(GvgPartyGetListPro, {}, GvgPartyGetListOkPro)).toBeDefined();
  }
  // the doors of others are open again
  expect(feasts().length).toBeGreaterThan(2);
  expect(log).not.toHaveBeenCalled();
});
