/*
 * Plays through a player's dealings with beauties by sending requests as the client does, then
 * checks replies, refusals and what is left in the player's state. Each test begins with a new
 * player in `me`, and those that need a beauty call `choose` first. What would take long play,
 * such as experience or charm, is written straight into the state, and the next request then works
 * with it.
 */
import { rowsOf } from '@content/tables';
import {
  PartnerAddPartnerOkPro,
  PartnerAddPartnerPro,
  PartnerChangePartnerDecorationOkPro,
  PartnerChangePartnerDecorationPro,
  PartnerChangePartnerPositionOkPro,
  PartnerChangePartnerPositionPro,
  PartnerCommitPartnerEventOkPro,
  PartnerCommitPartnerEventPro,
  PartnerGetPartnerInfoOkPro,
  PartnerGetPartnerInfoPro,
  PartnerHeartPartnerOkPro,
  PartnerHeartPartnerPro,
  PartnerSendPartnerGiftOkPro,
  PartnerSendPartnerGiftPro,
  PartnerUpPartnerRelationOkPro,
  PartnerUpPartnerRelationPro,
} from '@script/proto/partner';
import { PlayerUseItemOkPro, PlayerUseItemPro } from '@script/proto/player';
import {
  PurchaseGetOrderNumOkPro,
  PurchaseGetOrderNumPro,
  PurchasePaySuccessOkPro,
  PurchasePaySuccessPro,
} from '@script/proto/purchase';
import { beforeEach, expect, test } from 'vitest';
import { beauties } from './beauty';
import { disciples, newcomer, strengthOf } from './disciple';
import { clock, profile } from './frame';
import { enterGame } from './testing';

const SU = 1001,
  HUA = 1002,
  /** a friend of 苏玉容 */
  TANG = Number(rowsOf('PartnerConfig')[0]!.act_emp.split('|')[0]),
  JADE = 10002,
  FLOWER = 72001,
  INVITATION = 72033;
let me: ReturnType<typeof enterGame>;
/**
 * `now` is the last list that the client was sent, while `su` is the live state on the server, so
 * writing to what `su` returns changes the game.
 */
const now = () => me.last(PartnerGetPartnerInfoOkPro)!,
  su = () => beauties(me.player)[SU]!;

beforeEach(() => {
  me = enterGame();
});
const choose = () => me.ask(PartnerAddPartnerPro, { partnerId: SU }, PartnerAddPartnerOkPro);

test('one beauty is chosen at the first meeting, others come when they have heard of the sect', () => {
  const visitors = () => {
    clock.pass(15);
    me.send(PartnerGetPartnerInfoPro);
    return now().partnerId;
  };
  me.player.did('recruit', 60);
  // The sixty recruits are counted already, but the beat brings nobody while the first choice is
  // open.
  expect(visitors()).toEqual([]);
  // Nobody has been met at this point, so the refusal comes from 1012 not being among the first
  // beauties; the second `choose` below fails with the same words because one is there.
  expect(() => me.ask(PartnerAddPartnerPro, { partnerId: 1012 }, PartnerAddPartnerOkPro)).toThrow('已经选定');
  choose();
  expect(choose).toThrow('已经选定');
  expect(now().partnerId).toEqual([SU]);
  // The recruits from before the choice still count, so no further deed is needed to bring her.
  expect(visitors()).toEqual([SU, HUA]);
});

test('a famous guest comes with her pack', () => {
  clock.set('2024-05-23T12:00+08:00');
  const { orderNum } = me.ask(PurchaseGetOrderNumPro, { chargePointId: 134 }, PurchaseGetOrderNumOkPro);
  me.ask(
    PurchasePaySuccessPro,
    { orderNum: [...orderNum].map(sign => sign.charCodeAt(0)) },
    PurchasePaySuccessOkPro,
  );
  expect(now().partnerId).toEqual([1009]);
});

test('energy is spent by summons, comes back with the hours, and with invitations', () => {
  choose();
  const summon = (eventNum: number) =>
      me.ask(PartnerCommitPartnerEventPro, { eventNum }, PartnerCommitPartnerEventOkPro).partnerIds,
    energy = () => me.ask(PartnerGetPartnerInfoPro, {}, PartnerGetPartnerInfoOkPro).eventNum,
    full = energy();
  expect(summon(1)).toEqual([SU]);
  expect(su().charm).toBeGreaterThan(80);
  expect(() => summon(-1)).toThrow('VIP3解锁一键传唤');
  profile(me.player).vip = 3;
  // The entries are evaluated from left to right: one point is gone after the single summons, -1
  // spends all the rest, and nothing is left. However many visits that makes, the reply names each
  // guest once.
  expect([energy(), summon(-1), energy()]).toEqual([full - 1, [SU], 0]);
  expect(() => summon(1)).toThrow('次数不足');
  clock.pass(2 * 3600);
  // A point takes 3600 seconds, so two hours bring 2.
  expect(energy()).toBe(2);
  me.given(INVITATION, 2);
  const use = { playerItemId: INVITATION, itemId: INVITATION, useNum: 2 };
  expect(me.ask(PlayerUseItemPro, use, PlayerUseItemOkPro).effectMsg).toBe('红颜精力恢复10点');
  // Two invitations of 5 points each on top of the 2 that came back: 2 + 10 = 12.
  expect(energy()).toBe(12);
});

test('doting grows dearer within a day', () => {
  choose();
  me.given(JADE, 10_000);
  // The reply doesn't tell the price, so it is measured as the jade that has gone.
  const price = () => {
    const before = me.player.owns(JADE);
    me.ask(PartnerHeartPartnerPro, { partnerId: SU }, PartnerHeartPartnerOkPro);
    return before - me.player.owns(JADE);
  };
  const prices = Array.from({ length: 33 }, price);
  // `prices[count]` is what she costs after `count` earlier dotings that day. A step includes its
  // upper end: the price is still 40 after 10 of them and becomes 80 after 11.
  expect([0, 10, 11, 20, 21, 30, 31, 32].map(count => prices[count])).toEqual([
    40, 40, 80, 80, 120, 120, 160, 160,
  ]);
  clock.pass(86_400);
  expect(price()).toBe(40);
});

test('gifts make friends, and a beauty wears only what is hers', () => {
  choose();
  const give = (itemId: number, num = 1) =>
    me.ask(PartnerSendPartnerGiftPro, { partnerId: SU, itemId, num }, PartnerSendPartnerGiftOkPro);
  expect(() => give(FLOWER)).toThrow('绢花不足');
  expect(() => give(JADE)).toThrow('她不收');
  me.given(FLOWER, 200);
  // Intimacy grows by the amount times the number, so a negative number would take some away if it
  // were let through.
  expect(() => give(FLOWER, -5)).toThrow('数量有误');
  const wear = (decorationId: number) =>
    me.ask(
      PartnerChangePartnerDecorationPro,
      { partnerId: SU, decorationId },
      PartnerChangePartnerDecorationOkPro,
    );
  give(FLOWER);
  expect(su().intimacy).toBe(15);
  expect(() => wear(10012)).toThrow('尚未拥有');
  // Owning the dress is all that `wear` checks, so it is put among her skins directly.
  su().skins.push(10012);
  wear(10012);
  // No list was asked for here: the change of dress itself makes the server send one.
  expect(now().wear).toEqual([10012]);
});

test('a bond takes intimacy, a friend and experience, and then strengthens that friend', () => {
  choose();
  // `relations` holds the ids of her bonds joined by a bar; the second one needs more intimacy
  // than she has at the start.
  const [bond, second] = now().relations[0]!.split('|').map(Number) as [number, number],
    raise = (relationId: number) =>
      me.ask(PartnerUpPartnerRelationPro, { partnerId: SU, relationId }, PartnerUpPartnerRelationOkPro);
  // The refusals follow the order of the handler's checks, and each step below removes just the
  // cause of the one before.
  expect(() => raise(999)).toThrow('没有这段羁绊');
  expect(() => raise(second)).toThrow('亲密度不足');
  expect(() => raise(bond)).toThrow('与她有缘的弟子');
  disciples(me.player)[TANG] = { ...newcomer(TANG), level: 100 };
  expect(() => raise(bond)).toThrow('红颜经验不足');
  su().exp = 100_000;
  const before = strengthOf(me.player, TANG);
  // A bond starts at level 1, so nine raises bring it to 10, where the next is refused as the
  // highest.
  for (let level = 1; level < 10; level++) raise(bond);
  expect(strengthOf(me.player, TANG).attack).toBeGreaterThan(before.attack);
  expect(() => raise(bond)).toThrow('已至最高');
});

test('a title needs worth and a free place', () => {
  choose();
  const FIRST = 1,
    confer = (partnerId: number) =>
      me.ask(
        PartnerChangePartnerPositionPro,
        { partnerId, position: FIRST },
        PartnerChangePartnerPositionOkPro,
      );
  expect(() => confer(SU)).toThrow('未满足册封条件');
  Object.assign(su(), { intimacy: 8000, charm: 8000 });
  expect(confer(SU).position).toBe(FIRST);
  // Her copied position is 10, not `FIRST`, and her worth is enough, so the full title is the only
  // cause left for a refusal.
  beauties(me.player)[HUA] = { ...su(), position: 10 };
  expect(() => confer(HUA)).toThrow('已无空席');
  // the children earn more by each title that is held, however many hold it
  const bonus = me.player.figure('childrenBonus');
  // A third beauty takes the same title as 1002, so the set of titles held, and with it the bonus,
  // stays as it was.
  beauties(me.player)[1003] = { ...beauties(me.player)[HUA]! };
  expect(me.player.figure('childrenBonus')).toBe(bonus);
});
