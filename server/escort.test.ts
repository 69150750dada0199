/*
 * Follows grain carts from departure to reward, and the raids on them along the way. Players made
 * by carter send carts and stop those of simulated lords or of each other, while the clock is
 * moved by hand past arrivals, ambushes and midnight. Most expectations read the columns of the
 * road, where one index stands for one cart and the player's own comes first. The times of
 * ambushes are set directly in the state where a test depends on them.
 */
import { redDotType } from '@script/names/enums/redDots';
import { AccountRedPointPushPro } from '@script/proto/account';
import {
  PvpBeginPvpDefendPlaceOkPro,
  PvpBeginPvpDefendPlacePro,
  PvpGetPvpDefendOkPro,
  PvpGetPvpDefendPlaceListOkPro,
  PvpGetPvpDefendPlaceListPro,
  PvpGetPvpDefendPro,
  PvpGetPvpDefendRecordListOkPro,
  PvpGetPvpDefendRecordListPro,
  PvpReceivePvpDefendPlaceOkPro,
  PvpReceivePvpDefendPlacePro,
  PvpRobPlayerDefendOkPro,
  PvpRobPlayerDefendPro,
} from '@script/proto/pvp';
import { beforeEach, expect, it } from 'vitest';
import { disciples } from './disciple';
import { stable, WAY } from './escort-road';
import { clock, now, profile } from './frame';
import { enterGame, type Visitor } from './testing';

const COINS = 10001,
  JADE = 10002;
let me: Visitor;
beforeEach(() => {
  // Ten in the morning lies outside the hours of double pay, so loads are the plain ones unless a
  // test moves the clock.
  clock.set('2024-05-01T10:00+08:00');
  me = carter();
});
/**
 * All disciples take the field. Their level decides how fights end: at 400 they beat the simulated
 * lords met here, and a carter of level 1 loses to one of 400.
 */
function carter(level = 400) {
  const visitor = enterGame();
  profile(visitor.player).level = 20;
  for (const disciple of Object.values(disciples(visitor.player)))
    Object.assign(disciple, { level, star: 10, quality: 6, heart: 20, defend: true });
  visitor.given([COINS, JADE], [1e9, 1000]);
  return visitor;
}
/**
 * The operation of grade is 0 to look at the next cart, 1 to draw a better one for 20 jade and 2
 * to take the best for 100.
 */
const road = (who = me) => who.ask(PvpGetPvpDefendPlaceListPro, {}, PvpGetPvpDefendPlaceListOkPro),
  begin = (who = me) => who.ask(PvpBeginPvpDefendPlacePro, {}, PvpBeginPvpDefendPlaceOkPro),
  grade = (operation: number) => me.ask(PvpGetPvpDefendPro, { operation }, PvpGetPvpDefendOkPro).defend,
  finish = () => me.ask(PvpReceivePvpDefendPlacePro, {}, PvpReceivePvpDefendPlaceOkPro),
  intercept = (playerId: number, who = me) =>
    who.ask(PvpRobPlayerDefendPro, { playerId }, PvpRobPlayerDefendOkPro),
  log = (who = me) => who.ask(PvpGetPvpDefendRecordListPro, {}, PvpGetPvpDefendRecordListOkPro);

it('brings a cart to the capital, three times a day', () => {
  const before = me.player.owns(COINS);
  begin();
  expect(me.player.owns(COINS)).toBeLessThan(before);
  expect(begin).toThrow('粮车尚在途中');
  const { playerIds, endTimes, itemNums } = road();
  expect([playerIds[0], endTimes[0]]).toEqual([me.player.id, now() + WAY]);

  // its reward waits for the player, and the trials tell him so
  stable(me.player).ambushes = [];
  // With the ambushes cleared nothing is taken on the way, so the reward can be compared with the
  // full load seen at departure.
  clock.pass(WAY);
  log();
  expect(me.last(AccountRedPointPushPro)!.redPointId).toBe(redDotType.Escort);
  expect(road()).toMatchObject({ defendNum: 1, allDefendNum: 1 });
  // The reward has come without a call of finish: asking for the road after the arrival was
  // enough.
  expect(me.last(PvpReceivePvpDefendPlaceOkPro)!.itemNum).toEqual(itemNums[0]!.split('|'));
  expect(road().playerIds).not.toContain(me.player.id);
  // One turn for each letter, two more carts. Together with the first they use up the three of the
  // day.
  for (const _ of 'ab') {
    begin();
    clock.pass(WAY);
  }
  expect(begin).toThrow('今日护送次数已用完');
  clock.set('2024-05-02T00:01+08:00');
  begin();
  // After midnight the day's count starts again at 1, while the total goes on to 4.
  expect(road()).toMatchObject({ defendNum: 1, allDefendNum: 4 });
});

it('pays double at noon, and sells better carts and a quick arrival', () => {
  const load = () => road().itemNums[0]!.split('|').map(Number);
  begin();
  const usual = load();
  // Finishing before the arrival is a privilege of vip 3.
  expect(finish).toThrow('达到vip3后即可快速完成');
  profile(me.player).vip = 3;
  expect(finish().itemNum).toEqual(usual.map(String));
  expect(finish).toThrow('没有在途的粮车');

  clock.set('2024-05-01T13:00+08:00');
  begin();
  // Both carts have the first grade, so only the hour of departure makes the difference.
  expect(load()).toEqual(usual.map(num => 2 * num));
  finish();

  const jade = me.player.owns(JADE),
    drawn = Array.from({ length: 4 }, () => grade(1));
  // A paid draw never lowers the grade. The copy is needed because sort changes the array it is
  // called on, which would compare it with itself.
  expect(drawn).toEqual([...drawn].sort());
  expect(me.player.owns(JADE)).toBe(jade - 80);
  // The elements are evaluated from left to right, so the jade is read after the purchase: 80 for
  // four draws and 100 for the best cart.
  expect([grade(2), me.player.owns(JADE)]).toEqual([5, jade - 180]);
  expect(() => grade(1)).toThrow('当前已是最高品质马车了');
  begin();
  // The cart on the road keeps grade 5, while the next one starts again at 1.
  expect([road().defends[0], grade(0)]).toEqual([5, 1]);
});

it('is never lonely: lords roll by, and a cart can be stopped twice', () => {
  // He has sent no cart himself, so these all belong to simulated lords. The weakest is chosen to
  // make the victory certain.
  const { playerIds, combats, itemIds, itemNums, endTimes } = road(),
    weakest = combats.map(Number).indexOf(Math.min(...combats.map(Number))),
    first = playerIds[weakest]!,
    others = playerIds.filter(id => id !== first);
  expect(playerIds.length).toBeGreaterThan(5);
  expect(new Set(playerIds).size).toBe(playerIds.length);
  expect(Math.min(...endTimes)).toBeGreaterThan(now());
  const loot = intercept(first);
  expect([loot.playerWinSign, loot.itemId.join('|')]).toEqual([true, itemIds[weakest]]);
  // A raid takes a fifth of the load, rounded up: 101 would give 21.
  expect(Number(loot.itemNum[0])).toBe(Math.ceil(0.2 * Number(itemNums[weakest]!.split('|')[0])));
  intercept(first);
  expect(() => intercept(first)).toThrow('已达到拦截最大数');
  expect(road()).toMatchObject({ robNum: 2 });
  // The old index still fits, because no time has passed and the carts stand in the same order.
  expect(road().robNums[weakest]).toBe(2);
  intercept(others[0]!);
  intercept(others[0]!);
  intercept(others[1]!);
  // Two raids on each of two lords and one on a third make 5, the most for a day.
  expect(() => intercept(others[2]!)).toThrow('今日拦截次数已用完');
  clock.pass(WAY);
  // His raids are used up as well, yet the arrival is what he is told, so that is checked first.
  expect(() => intercept(first)).toThrow('粮车已平安抵达');
});

it('lets players meet on the road, and tells both', () => {
  const other = carter(1);
  begin(other);
  stable(other.player).ambushes = [];
  const coins = () => Number(stable(other.player).cart!.nums.split('|')[0]),
    before = coins();
  expect(intercept(other.player.id).playerWinSign).toBe(true);
  expect(coins()).toBe(before - Math.ceil(0.2 * before));
  // In the log 1 is a cart of his own setting out, 2 a raid he made and 3 a raid he suffered. The
  // newest entry comes first, and a departure names no other player.
  expect(log()).toMatchObject({ logTypes: [2], otherNames: [other.player.name], results: [true] });
  expect(log(other)).toMatchObject({ logTypes: [3, 1], otherNames: [me.player.name, ''] });
  expect(() => intercept(other.player.id, other)).toThrow('您不可拦截自己的镖车');
  // the best carts lose nothing
  grade(2);
  begin();
  const mine = stable(me.player).cart!.nums;
  // Both moments lie within the 100 seconds that pass next, so two raids have struck by the time
  // the log is read.
  stable(me.player).ambushes = [now() + 60, now() + 90];
  clock.pass(100);
  expect(log().logTypes).toEqual([3, 3, 1, 2]);
  // Both raids count as stops, but a cart of grade 5 arrives with its whole load.
  expect([road().robNums[0], stable(me.player).cart!.nums]).toEqual([2, mine]);
});
