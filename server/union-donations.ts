// Donations: members give coins or jade, their union grows by it, and the progress of the day opens boxes for all.
import { rowsOf } from '@content/tables';
import { CCYID } from '@script/names/enums/goods';
import { redDotType } from '@script/names/enums/redDots';
import { LogId } from '@script/names/enums/wire';
import {
  ConsortiaDonateConsortiaInfoOkPro,
  ConsortiaDonateConsortiaInfoPro,
  ConsortiaDonateConsortiaMoneyOkPro,
  ConsortiaDonateConsortiaMoneyPro,
} from '@script/proto/consortia';
import { scoreBoxes } from './boxes';
import { type Player, dayOf, draw, now, on, part, refuse, reply, today } from './frame';
import { gradeOf } from './grades';
import { redDot } from './reddots';
import { habit, ownUnion } from './union-life';
import { type Union, addExp, dayOfUnion, logOf, nameOf, note, tell, unionOf } from './unions';

/**
 * Kinds are numbered from 1 in requests and in the log, hence the kind - 1 wherever a row or a
 * counter is read.
 */
const KINDS = rowsOf('ConsortiaDonate'),
  BOXES = 6,
  /** seconds between two donations of a kind */
  PAUSE = 300,
  /** how likely a simulated member chooses each kind */
  TASTE = [70, 25, 5];

/**
 * times and last have one entry for each kind. As last begins at 0 every day, a pause doesn't
 * reach past midnight.
 */
const given = part(
  'unionGifts',
  () => ({ times: KINDS.map(() => 0), last: KINDS.map(() => 0), boxes: [] as number[] }),
  'daily',
);

function donate(union: Union, lord: number, kind: number, time = now()) {
  const { exp, progress } = KINDS[kind - 1]!,
    day = dayOfUnion(union);
  addExp(union, exp, time);
  note(union, LogId.Donated, [kind, nameOf(lord)], time);
  // A turn reckoned afterwards may lie on an earlier day. It still brings experience and a log
  // entry, but must not move today's progress.
  if (dayOf(time) !== today()) return;
  day.progress += progress;
  if (!day.donors.includes(lord)) day.donors.push(lord);
}
// draw yields an index from 0, so 1 is added; the weights sum to 100, which gives the first kind
// 70 in 100.
habit(1, (union, lord, time, chance) => donate(union, lord, draw(TASTE, chance) + 1, time));

/**
 * Progress is shared by the union, but each player has his own list of opened boxes.
 */
const boxes = scoreBoxes(BOXES, {
  taken: player => given(player).boxes,
  score(player) {
    const union = unionOf(player.id);
    return union ? dayOfUnion(union).progress : 0;
  },
  cause: '捐献进度不足',
});
redDot(
  redDotType.SociatyConstruction,
  player => !!unionOf(player.id) && (!given(player).times.some(Boolean) || boxes.isReady(player)),
);

on(ConsortiaDonateConsortiaInfoPro, player => {
  const union = ownUnion(player),
    { times, last } = given(player),
    { exp, progress, donors } = dayOfUnion(union),
    entries = logOf(union).filter(({ id }) => id === LogId.Donated);
  // cd is the seconds still to wait: last at 1000 and now at 1100 leave 200, and it stops at 0.
  return reply(ConsortiaDonateConsortiaInfoOkPro, {
    num: times,
    cd: last.map(time => Math.max(0, time + PAUSE - now())),
    receiveStatus: boxes.flags(player),
    todayExp: exp,
    todayProgress: progress,
    donateNum: donors.length,
    param: entries.map(({ words }) => words.join('|')),
    logTime: entries.map(({ time }) => time),
  });
});

/** the price of the first kind grows with the sect */
const priceOf = (player: Player, kind: number) =>
  kind === 1 ? gradeOf(player).consortia_donate_cost_num : KINDS[kind - 1]!.cost_num;
on(ConsortiaDonateConsortiaMoneyPro, (player, { donateType: kind }) => {
  // Kinds outside the table, 0 included, find no row and are refused here, so the indexes below
  // are valid.
  const row = KINDS[kind - 1] ?? refuse('没有这种捐献'),
    union = ownUnion(player),
    { times, last } = given(player);
  if (times[kind - 1]! >= row.donate_num) refuse('今日捐献次数已用完');
  if (last[kind - 1]! + PAUSE > now()) refuse('冷却中');
  // Count and pause are changed only after payment, so a refused one uses up no donation.
  player.pay(row.cost_id, priceOf(player, kind));
  times[kind - 1]!++;
  last[kind - 1] = now();
  donate(union, player.id, kind);
  player.did('donate');
  tell(union);
  // The merit earned is the same currency that the union's arts cost.
  return reply(ConsortiaDonateConsortiaMoneyOkPro, player.grant(CCYID.xmgx, row.contribute));
});
