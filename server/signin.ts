// Signing in: a cycle of thirty days with one free reward each, and two more for those who have bought them.
import { rowsOf } from '@content/tables';
import { redDotType } from '@script/misc/enums/redDots';
import {
  ActivitiesGetSignAwardListOkPro,
  ActivitiesGetSignAwardListPro,
  ActivitiesRepairSignOkPro,
  ActivitiesRepairSignPro,
  ActivitiesSignOkPro,
  ActivitiesSignPro,
} from '@script/proto/activities';
import { type Player, dayOf, on, part, profile, refuse, reply, today } from './frame';
import { redDot } from './reddots';

const ROWS = rowsOf('SignRewardConfig'),
  ROUNDS = Math.max(...ROWS.map(({ round }) => round)),
  DAYS = Math.max(...ROWS.map(({ day }) => day)),
  LEVELS = rowsOf('VipLevelConfig'),
  FREE = 1;

const kept = part('signs', () => ({ cycle: 0, signed: 0, repaired: 0 })),
  signedToday = part('signedToday', () => ({ isSigned: false }), 'daily');

/** the cycles follow each other from the day on which the sect was founded */
function cycleOf(player: Player) {
  const days = today() - dayOf(profile(player).created);
  return { cycle: Math.floor(days / DAYS), nowDay: (days % DAYS) + 1 };
}
function signsOf(player: Player) {
  const signs = kept(player),
    { cycle } = cycleOf(player);
  if (signs.cycle !== cycle) Object.assign(signs, { cycle, signed: 0, repaired: 0 });
  return signs;
}
const roundOf = (player: Player) => (cycleOf(player).cycle % ROUNDS) + 1;

redDot(redDotType.DailyAttendance, player => !signedToday(player).isSigned);

on(ActivitiesGetSignAwardListPro, player => {
  const { signed } = signsOf(player),
    none = Array<boolean>(DAYS).fill(false);
  return reply(ActivitiesGetSignAwardListOkPro, {
    sign1Flag: none.map((_, place) => place < signed),
    sign2Flag: none,
    sign3Flag: none,
    dailySign: signedToday(player).isSigned,
    nowDay: cycleOf(player).nowDay,
    round: roundOf(player),
  });
});

/** gives the reward of the next day; some days double it for a level of VIP */
function sign(player: Player, day: number) {
  const signs = signsOf(player),
    row = ROWS.find(row => row.type === FREE && row.round === roundOf(player) && row.day === day);
  if (!row || day !== signs.signed + 1 || day > cycleOf(player).nowDay) refuse('请按顺序签到');
  signs.signed++;
  const isDouble = row.vip_level > 0 && profile(player).vip >= row.vip_level;
  return player.grant(row.item_id, row.item_num, isDouble ? 2 : 1);
}
on(ActivitiesSignPro, (player, { signType, day }) => {
  if (signType !== FREE) refuse('未购买');
  if (signedToday(player).isSigned) refuse('今日已签到');
  signedToday(player).isSigned = true;
  return reply(ActivitiesSignOkPro, sign(player, day));
});
on(ActivitiesRepairSignPro, (player, { day }) => {
  const signs = signsOf(player),
    { repair_sign_num } = LEVELS.find(({ vip_level }) => vip_level === profile(player).vip)!;
  if (!signedToday(player).isSigned) refuse('请先完成今日签到');
  if (signs.repaired >= repair_sign_num) refuse('补签次数不足');
  signs.repaired++;
  return reply(ActivitiesRepairSignOkPro, sign(player, day));
});
