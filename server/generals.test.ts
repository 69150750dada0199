/*
 * Plays through visits to generals as a player's page would: small helpers send one request each
 * and hand back the reply, while befriend and train write favour and disciples straight into the
 * player's state to spare the long way there. The visitor is replaced before each test, and the
 * tests share the level that is set there. The turn of a day is tried by moving the clock, and
 * refusals are recognised by a piece of their message.
 */
import { rowsOf } from '@content/tables';
import { TiliType } from '@script/names/enums/world';
import {
  EmployeeEmployeeGiftFavorCountOkPro,
  EmployeeEmployeeGiftFavorCountPro,
  EmployeeEmployeeGiftFightOkPro,
  EmployeeEmployeeGiftFightPro,
  EmployeeEmployeeGiftFollowListOkPro,
  EmployeeEmployeeGiftFollowListPro,
  EmployeeEmployeeGiftFollowOkPro,
  EmployeeEmployeeGiftFollowPro,
  EmployeeEmployeeGiftGivingOkPro,
  EmployeeEmployeeGiftGivingPro,
  EmployeeEmployeeGiftMapGetListOkPro,
  EmployeeEmployeeGiftMapGetListPro,
  EmployeeEmployeeGiftMapOpenOkPro,
  EmployeeEmployeeGiftMapOpenPro,
} from '@script/proto/employee';
import { TradeBuyCountPro, TradeBuyCountOkPro } from '@script/proto/trade';
import { beforeEach, expect, test } from 'vitest';
import { disciples } from './disciple';
import { clock, profile } from './frame';
import { bonds } from './generals';
import { enterGame } from './testing';

/**
 * The first three rows of the table, in its order. At the level set below the first two are known
 * and the third is not.
 */
const [TIE, HU, WU] = rowsOf('EmployeeGiftConfig').map(({ id }) => id) as [number, number, number],
  JADE = 10002;
let me: ReturnType<typeof enterGame>;
beforeEach(() => {
  me = enterGame();
  profile(me.player).level = 17;
});
const regions = () => me.ask(EmployeeEmployeeGiftMapGetListPro, {}, EmployeeEmployeeGiftMapGetListOkPro),
  borders = () => me.ask(EmployeeEmployeeGiftMapOpenPro, { map: 1 }, EmployeeEmployeeGiftMapOpenOkPro),
  give = (...employeeId: number[]) =>
    me.ask(EmployeeEmployeeGiftGivingPro, { employeeId }, EmployeeEmployeeGiftGivingOkPro),
  duel = (employeeId: number) =>
    me.ask(EmployeeEmployeeGiftFightPro, { employeeId }, EmployeeEmployeeGiftFightOkPro),
  follow = (employeeId: number) =>
    me.ask(EmployeeEmployeeGiftFollowPro, { employeeId, follow: true }, EmployeeEmployeeGiftFollowOkPro),
  befriend = (id: number, favour: number) =>
    (bonds(me.player)[id] = { favour, duels: 0, hasFought: false, isFollowed: false }),
  train = (level: number) => {
    // All disciples get the same values, so that the level passed in settles how a duel ends: 400
    // is meant to win, 1 to lose.
    for (const disciple of Object.values(disciples(me.player)))
      Object.assign(disciple, { level, quality: 6, defend: 1 });
  };

test('the regions open as the sect grows, and so its fame among their generals', () => {
  const { now, max, status, mobilityInfo } = regions();
  expect([now, max, status, mobilityInfo]).toEqual([
    [2, 0, 0, 0],
    [5, 5, 5, 5],
    [true, false, false, false],
    [10, 0, 10],
  ]);
  expect(borders().status).toEqual([true, true, false, false, false]);
  expect(() => give(WU)).toThrow('尚未结识');
});

test('gifts take strength and win favour, until a general has enough for today', () => {
  befriend(TIE, 100);
  for (let gift = 0; gift < 6; gift++) give(TIE);
  // Six gifts of at least 16 favour make 100 + 96 = 196, hence the bound of 190 below. Each took
  // one of ten strength, which leaves 4.
  expect([borders().giftToday[0], regions().mobilityInfo[0]]).toEqual([0, 4]);
  expect(borders().favor[0]).toBeGreaterThan(190);
  expect(() => give(TIE)).toThrow('今日收礼次数已用完');
  // whoever still takes one gets one
  give(TIE, HU);
  // The general who has enough is passed over and costs nothing: one gift goes to HU, and strength
  // falls by one, from 4 to 3.
  expect([borders().giftToday[1], regions().mobilityInfo[0]]).toEqual([4, 3]);
  clock.pass(86_400);
  expect([borders().giftToday[0], regions().mobilityInfo[0]]).toEqual([6, 10]);
});

test('a general is persuaded to take again what he has taken, and nothing is paid without him', () => {
  const persuade = (count: number) =>
    me.ask(
      EmployeeEmployeeGiftFavorCountPro,
      { employeeId: TIE, count },
      EmployeeEmployeeGiftFavorCountOkPro,
    );
  me.given(JADE, 1000);
  const jade = me.player.owns(JADE);
  // Only gifts already taken today can be taken again, and so far there are none.
  expect(() => persuade(1)).toThrow('收礼次数已满');
  expect(() =>
    me.ask(TradeBuyCountPro, { countId: TiliType.SurrenderGift, counts: 1 }, TradeBuyCountOkPro),
  ).toThrow('请先选择');
  give(TIE);
  give(TIE);
  expect(() => persuade(3)).toThrow('至多再添2次');
  expect(me.player.owns(JADE)).toBe(jade);
  persuade(2);
  // Two taken less two bought back leaves none taken, so all 5 are open again. The two cost 40
  // jade together.
  expect([borders().giftToday[0], me.player.owns(JADE)]).toEqual([5, jade - 40]);
  expect(me.last(TradeBuyCountOkPro)!.countNum).toEqual([2]);
});

test('each new level of favour leads to a duel, after which a general can be followed', () => {
  // 320 favour is level 3, which allows duels while fewer than two are won: the first at 0, the
  // second at 1, and then no more.
  befriend(TIE, 320);
  train(400);
  expect(() => duel(HU)).toThrow('好感更进一层');
  expect(() => follow(TIE)).toThrow('切磋之后');
  const { itemId, otherInfoJson } = duel(TIE);
  expect([itemId, JSON.parse(otherInfoJson).a]).toEqual([[TIE + 10000, JADE], '铁头陀']);
  follow(TIE);
  const { employeeIds, favorFight } = me.ask(
    EmployeeEmployeeGiftFollowListPro,
    {},
    EmployeeEmployeeGiftFollowListOkPro,
  );
  expect([employeeIds, favorFight]).toEqual([[TIE], [true]]);
  duel(TIE);
  expect([borders().favorFight[0], borders().favorLevel[0]]).toEqual([false, 3]);
});

test('whoever loses a duel may try again tomorrow', () => {
  befriend(TIE, 100);
  train(1);
  expect(duel(TIE).itemId).toEqual([]);
  // A lost duel counts as fought too. The loss closes duels for the day but leaves the number of
  // those won as it was.
  expect([borders().favorFight[0], borders().fight[0]]).toEqual([false, true]);
  clock.pass(86_400);
  expect(borders().favorFight[0]).toBe(true);
});

test('a general whose favour is complete joins the sect', () => {
  // Just short of the last step, so one gift fills it whatever the draw. Favour is capped there,
  // and the general's own id comes back in place of a chance gift.
  befriend(HU, 1499);
  expect(give(HU).itemId).toEqual([HU]);
  expect(disciples(me.player)[HU]).toBeTruthy();
  expect(() => give(HU)).toThrow('情谊圆满');
});
