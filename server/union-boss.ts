// The bosses of a union: one after another, each worn down by all members together. Every Monday they are back.
import { rowsOf, settings } from '@content/tables';
import { redDotType } from '@script/names/enums/redDots';
import { TaskType } from '@script/names/enums/tasks';
import { Tunable } from '@script/names/enums/tunables';
import {
  ConsortiaBeginBossFightOkPro,
  ConsortiaBeginBossFightPro,
  ConsortiaGetCallBossListOkPro,
  ConsortiaGetCallBossListPro,
} from '@script/proto/consortia';
import { armyOf, blowOf, bossArmy, bossHealth } from './armies';
import { fight } from './battle';
import { openAll, scoreBoxes } from './boxes';
import { atRollCall, dropFrom, on, part, refuse, reply, thisWeek, weekOf, world } from './frame';
import { cardOf, lordWith } from './lords';
import { neighbourOf } from './neighbours';
import { redDot } from './reddots';
import { atRoundEnd, week } from './rounds';
import { habit, liveOn, ownUnion } from './union-life';
import { type Union, stirs, tell, unionOf } from './unions';

/**
 * opensAt is a level of the union. NONE stands for no current boss in a reply and for the current
 * one in a request.
 */
const BOSSES = rowsOf('ConsortiaBossConfig'),
  opensAt = Number(settings(Tunable.BossLevel).value1),
  STRIKES = 3,
  NONE = -1,
  SHOWN = 20;

interface Hunt {
  /**
   * The week this hunt belongs to; in any other week huntOf replaces it.
   */
  week: number;
  /** health of the one who is fought now; those before him are beaten */
  left: number;
  /** by the boss's place and the lord's id */
  damage: Record<number, number>[];
}
/**
 * Past the last boss the health is 0, so a finished hunt has nothing left to strike at.
 */
const hunts = part('unionHunts', (): Record<number, Hunt> => ({})),
  healthOf = (place: number) => (BOSSES[place] ? bossHealth(BOSSES[place].boss_id) : 0);
/**
 * Go through here to read or change a hunt: the first access in a new week, or by a new union,
 * starts again at the first boss with an empty table.
 */
function huntOf({ id }: Union) {
  const hunt = hunts(world)[id];
  if (hunt?.week === thisWeek()) return hunt;
  return (hunts(world)[id] = { week: thisWeek(), left: healthOf(0), damage: [{}] });
}
// The tables hold ids of lords, which the list below looks up again, so whoever is gone has to
// leave all of them, beaten bosses included.
atRollCall(isGone => {
  for (const { damage } of Object.values(hunts(world))) for (const marks of damage) dropFrom(marks, isGone);
});
/**
 * There is one table for each beaten boss and one for the current, so this is also the place of
 * the current one: three tables mean two beaten and BOSSES[2] being fought. Once all are beaten,
 * it points past the end.
 */
const beaten = ({ damage }: Hunt) => damage.length - 1;
// Reads the store directly, since huntOf would start a hunt merely by looking.
stirs(({ id }) => ({ left: hunts(world)[id]?.left }));

/** Whether it was the last blow. */
function strike(union: Union, lord: number, hurt: number) {
  // A blow counts only up to the health left: 500 against 300 is marked as 300.
  const hunt = huntOf(union),
    marks = hunt.damage.at(-1)!,
    dealt = Math.min(hunt.left, Math.round(hurt));
  marks[lord] = (marks[lord] ?? 0) + dealt;
  hunt.left -= dealt;
  if (hunt.left > 0) return false;
  // The new table has to come first, because beaten counts tables and the next line takes the
  // health of the boss it points to.
  hunt.damage.push({});
  hunt.left = healthOf(beaten(hunt));
  return true;
}
habit(1, (union, lord, time, chance) => {
  const boss = BOSSES[beaten(huntOf(union))];
  // Turns are also reckoned afterwards; one that belongs to another week must not hurt this week's
  // boss.
  if (!boss || union.level < opensAt || weekOf(time) !== thisWeek()) return;
  strike(union, lord, blowOf(neighbourOf(lord)!.power, boss.boss_id, chance));
});

const strikes = part('unionStrikes', () => ({ times: 0 }), 'daily'),
  weekly = part('unionWeek', () => ({ damage: 0, chests: [] as number[], prizes: [] as number[] }), 'weekly');
/** for the bosses that the union has beaten, and for what the player has dealt them */
const chests = scoreBoxes(TaskType.unionBoss, {
    // The score is the union's, while the opened chests are kept for each player, so every member
    // opens his own.
    taken: player => weekly(player).chests,
    score(player) {
      const union = unionOf(player.id);
      return union ? beaten(huntOf(union)) : 0;
    },
    cause: '通关数不足',
  }),
  prizes = scoreBoxes(TaskType.unionBossHurt, {
    taken: player => weekly(player).prizes,
    score: player => weekly(player).damage,
    cause: '累计伤害不足',
  });
atRoundEnd({
  name: '联盟首领',
  days: week,
  // liveOn goes first, so that blows still owed by simulated members are struck before openAll
  // looks at the scores.
  take(player) {
    const union = unionOf(player.id);
    if (union) liveOn(union);
    return [TaskType.unionBoss, TaskType.unionBossHurt].flatMap(type => openAll(player, type));
  },
});
/** he is called to his first blow of the day as well */
redDot(redDotType.SociatyEctype, player => {
  const union = unionOf(player.id),
    isAwaited =
      !!union && union.level >= opensAt && !!BOSSES[beaten(huntOf(union))] && !strikes(player).times;
  return !!union && (isAwaited || chests.isReady(player) || prizes.isReady(player));
});

on(ConsortiaGetCallBossListPro, (player, { bossId }) => {
  // NONE shows the current boss, or the last one when all are beaten. An unknown id gives -1 from
  // findIndex, which is raised to 0, the first boss. Beaten bosses show no health, the current one
  // what is left, later ones their full health.
  const hunt = huntOf(ownUnion(player)),
    current = BOSSES[beaten(hunt)],
    place = Math.max(
      0,
      BOSSES.findIndex(({ id }) => id === (bossId === NONE ? (current ?? BOSSES.at(-1)!).id : bossId)),
    ),
    marks = Object.entries(hunt.damage[place] ?? {})
      .sort(([, one], [, other]) => other - one)
      .slice(0, SHOWN),
    own = weekly(player),
    left = place === beaten(hunt) ? hunt.left : place < beaten(hunt) ? 0 : healthOf(place);
  return reply(ConsortiaGetCallBossListOkPro, {
    bossIds: BOSSES.map(({ id }) => id),
    curBossId: current?.id ?? NONE,
    bossId: BOSSES[place]!.id,
    bossHp: `${left}`,
    playerRank: marks.map((_, rank) => rank + 1),
    playerJsonInfo: marks.map(([id]) => cardOf(lordWith(+id)!)),
    topValue: marks.map(([, hurt]) => hurt),
    fightNum: STRIKES - strikes(player).times,
    hurtRecord: `${own.damage}`,
    bossKills: chests.flags(player),
    bossHurts: prizes.flags(player),
  });
});

on(ConsortiaBeginBossFightPro, (player, { bossId }) => {
  const union = ownUnion(player),
    hunt = huntOf(union),
    boss = BOSSES[beaten(hunt)],
    today = strikes(player);
  if (union.level < opensAt) refuse('联盟等级不足');
  // Refuses a player whose screen still shows a boss that others have beaten meanwhile. When none
  // is left, boss is undefined and no id matches, so the lines below can rely on it.
  if (boss?.id !== bossId) refuse('首领已被击败');
  if (today.times >= STRIKES) refuse('今日挑战次数已用完');
  // The boss enters with the health left by earlier blows. dealt is capped here as well, because
  // the weekly damage and the reply use it too.
  const { hurt, record } = fight(armyOf(player), bossArmy(boss.boss_id, hunt.left)),
    dealt = Math.min(hurt, hunt.left),
    isLast = strike(union, player.id, dealt),
    spoils = [[boss.fight_item_ids, boss.fight_item_nums]];
  // Ids and amounts are joined in the same order: '1|2' and '3' become '1|2|3', so each amount
  // stays with its id.
  if (isLast) spoils.push([boss.last_item_ids, boss.last_item_nums]);
  today.times++;
  player.did('boss');
  weekly(player).damage += dealt;
  tell(union);
  return reply(ConsortiaBeginBossFightOkPro, {
    ...record,
    ...player.grant(spoils.map(([ids]) => ids).join('|'), spoils.map(([, nums]) => nums).join('|')),
    hurtNum: `${dealt}`,
  });
});
