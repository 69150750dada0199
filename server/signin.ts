// Signing in: a cycle of thirty days with one free reward each, and two more for those who have bought them.
import { range } from '@content/economy';
import { rowsOf } from '@content/tables';
import { redDotType } from '@script/names/enums/redDots';
import { TiliType } from '@script/names/enums/world';
import {
  ActivitiesGetSignAwardListOkPro,
  ActivitiesGetSignAwardListPro,
  ActivitiesRepairSignOkPro,
  ActivitiesRepairSignPro,
  ActivitiesSignOkPro,
  ActivitiesSignPro,
} from '@script/proto/activities';
import { tells } from './counts';
import {
  type Goods,
  type Player,
  dayOf,
  on,
  part,
  profile,
  refuse,
  reply,
  takeAll,
  takeOnce,
  today,
} from './frame';
import { offer } from './purchase';
import { redDot } from './reddots';
import { atRoundEnd } from './rounds';

/**
 * Pays out sign-in rewards from a table: a free track that moves on one day at a time, and two
 * bought tracks whose days can be collected in any order once they are reached. The present day
 * and cycle follow from the day the player was created, never from what he has signed. His record
 * is read through signsOf, which empties it when a new cycle has begun; reading kept directly
 * could show a past one. Daily signing and repairs both advance the free track through sign.
 */
const ROWS = rowsOf('SignRewardConfig'),
  ROUNDS = Math.max(...ROWS.map(({ round }) => round)),
  DAYS = Math.max(...ROWS.map(({ day }) => day)),
  LEVELS = rowsOf('VipLevelConfig'),
  FREE = 1,
  /** the products that open the other two tracks for a cycle */
  TRACKS: Record<number, number> = { 2: 42, 3: 43 };

/**
 * A function, so that each reset gets arrays of its own; a shared object would carry taken days
 * from one cycle or player into another.
 */
const newCycle = () => ({
    signed: 0,
    repaired: 0,
    bought: [] as number[],
    taken: { 2: [], 3: [] } as Record<number, number[]>,
  }),
  kept = part('signs', () => ({ cycle: 0, ...newCycle() })),
  signedToday = part('signedToday', () => ({ isSigned: false }), 'daily');

/** the cycles follow each other from the day on which the sect was founded */
function cycleOf(player: Player) {
  const days = today() - dayOf(profile(player).created);
  // Days count from 0 here, nowDay from 1. If DAYS is 30, then 64 days after the founding are
  // cycle 2, day 5.
  return { cycle: Math.floor(days / DAYS), nowDay: (days % DAYS) + 1 };
}
function signsOf(player: Player) {
  const signs = kept(player),
    { cycle } = cycleOf(player);
  // Purchases belong to the cycle as well: bought is emptied here, so a track has to be bought
  // anew.
  if (signs.cycle !== cycle) Object.assign(signs, { cycle, ...newCycle() });
  return signs;
}
/**
 * The rounds repeat: with 3 of them, cycles 0, 1, 2 and 3 use rounds 1, 2, 3 and 1.
 */
const roundOf = (player: Player) => (cycleOf(player).cycle % ROUNDS) + 1;

redDot(redDotType.DailyAttendance, player => {
  const { bought, taken } = signsOf(player),
    { nowDay } = cycleOf(player);
  // Days ahead can't be taken and none is taken twice, so fewer taken days than nowDay means that
  // a reached one is still waiting.
  return !signedToday(player).isSigned || bought.some(track => taken[track]!.length < nowDay);
});

on(ActivitiesGetSignAwardListPro, player => {
  const { signed, bought, taken } = signsOf(player),
    days = range(DAYS);
  return reply(ActivitiesGetSignAwardListOkPro, {
    sign1Flag: days.map(day => day <= signed),
    sign2Flag: days.map(day => taken[2]!.includes(day)),
    sign3Flag: days.map(day => taken[3]!.includes(day)),
    sign2Buy: bought.includes(2),
    sign3Buy: bought.includes(3),
    dailySign: signedToday(player).isSigned,
    nowDay: cycleOf(player).nowDay,
    round: roundOf(player),
  });
});

for (const track in TRACKS)
  offer([TRACKS[track]!], {
    // The keys of TRACKS arrive as strings, while bought holds numbers; without the plus sign,
    // includes would never find a track.
    check: player => void (signsOf(player).bought.includes(+track) && refuse('已购买')),
    sold: player => void signsOf(player).bought.push(+track),
  });
const rowOf = (player: Player, track: number, day: number) =>
  ROWS.find(row => row.type === track && row.round === roundOf(player) && row.day === day);
/** a bought track gives each day's reward from that day on */
function signBought(player: Player, track: number, day: number): Goods {
  const { bought, taken } = signsOf(player),
    row = rowOf(player, track, day);
  if (!bought.includes(track)) refuse('未购买');
  if (!row || day > cycleOf(player).nowDay) return refuse('未到签到日期');
  // Comes after the other refusals, so that a day is marked as taken only when its reward can be
  // given.
  takeOnce(taken[track]!, day, '已签到');
  return [row.item_id, row.item_num];
}
atRoundEnd({
  name: '每日签到',
  days(player) {
    // Day 1 of the cycle: on day number 100 with nowDay 5 that is 96. With 30 days the second
    // value is 126, the first day of the next cycle.
    const first = today() + 1 - cycleOf(player).nowDay;
    return [first, first + DAYS];
  },
  take: player =>
    Object.keys(TRACKS).flatMap(track => takeAll(range(DAYS), day => signBought(player, +track, day))),
});

/** gives the reward of the next day; some days double it for a level of VIP */
function sign(player: Player, day: number) {
  const signs = signsOf(player),
    row = rowOf(player, FREE, day);
  // With 3 days signed and nowDay 5, only day 4 passes. Days can't be skipped, which is why the
  // free track needs just a counter.
  if (!row || day !== signs.signed + 1 || day > cycleOf(player).nowDay) refuse('请按顺序签到');
  signs.signed++;
  // A vip_level of 0 marks a day that doubles for nobody; without the first test it would double
  // for everybody.
  const isDouble = row.vip_level > 0 && profile(player).vip >= row.vip_level;
  return player.grant(row.item_id, row.item_num, isDouble ? 2 : 1);
}
on(ActivitiesSignPro, (player, { signType, day }) => {
  if (signType !== FREE)
    return reply(ActivitiesSignOkPro, player.grant(...signBought(player, signType, day)));
  if (signedToday(player).isSigned) refuse('今日已签到');
  signedToday(player).isSigned = true;
  return reply(ActivitiesSignOkPro, sign(player, day));
});
const repairsOf = (player: Player) => ({
  nowCount: signsOf(player).repaired,
  maxCount: LEVELS.find(({ vip_level }) => vip_level === profile(player).vip)!.repair_sign_num,
});
tells(TiliType.MissedDay, repairsOf);
on(ActivitiesRepairSignPro, (player, { day }) => {
  const { nowCount, maxCount } = repairsOf(player);
  // Today's signing has to come first. With 4 days signed on day 5, a repair would take day 5 and
  // leave today's signing only day 6, which sign refuses.
  if (!signedToday(player).isSigned) refuse('请先完成今日签到');
  if (nowCount >= maxCount) refuse('补签次数不足');
  signsOf(player).repaired++;
  return reply(ActivitiesRepairSignOkPro, sign(player, day));
});
