// Daily gifts: signing in, time online, and the four battle passes of the year.
import type { BattlePassConfig, OnlineRewardConfig, SignRewardConfig } from '@script/config/rows';
import { range } from './economy';
import { gift, goodId } from './goods';
import type { Content } from './tables';

/** a week of sign-ins; the seventh day is the best */
const WEEK = ['仙玉 20', '招贤令 2', '培元丹 5', '营造令 5', '银征收令 1', '御兽丹 50', '求仙令 2'],
  TRACKS = [1, 2, 5],
  ROUNDS = 4;
/**
 * Runs beside WEEK, place by place: days 2, 4 and 6 of a week carry the VIP levels 1, 2 and 3, and
 * 0 stands for none. Only sign-ins of type 1 use it.
 */
const DOUBLED = [0, 1, 0, 2, 0, 3, 0];
/**
 * Round, type and day each have their own digits in the id, so none can meet another: round 2,
 * type 3, day 9 is 2309. The rounds differ in nothing but id and round.
 */
const signs = range(ROUNDS).flatMap(round =>
  range(3).flatMap(type =>
    range(30).map((day): SignRewardConfig => {
      // Day 9 is the second of its week: 招贤令 2, which type 3 multiplies by 5 to 10. Day 30 falls
      // on the same place, but its good and amount are replaced by a single box for all types; its
      // VIP level still comes from DOUBLED.
      const [name, amount] = WEEK[(day - 1) % 7]!.split(' ') as [string, string];
      return {
        id: 1000 * round + 100 * type + day,
        type,
        round,
        day,
        item_id: `${goodId(day === 30 ? '名将自选匣' : name)}`,
        item_num: `${day === 30 ? 1 : +amount * TRACKS[type - 1]!}`,
        vip_level: type === 1 ? DOUBLED[(day - 1) % 7]! : 0,
      };
    }),
  ),
);

/** minutes online and what they bring */
const ONLINE: [minutes: number, good: string, amount: number][] = [
  [1, '招贤令', 3],
  [3, '仙玉', 50],
  [6, '培元丹', 2],
  [12, '柳含烟', 1],
  [20, '银征收令', 2],
  [35, '求仙令', 3],
  [60, '仙玉', 200],
];
/**
 * The table counts in seconds, so 12 minutes become 720. Id and sort come from the place in
 * ONLINE, which must therefore stay in rising order of time.
 */
const online = ([minutes, good, item_nums]: (typeof ONLINE)[number], i: number): OnlineRewardConfig => ({
  id: i + 1,
  sort: i + 1,
  time: 60 * minutes,
  item_ids: goodId(good),
  item_nums,
});

/**
 * FREE and AMOUNTS belong together by place and must stay equally long.
 */
const PASS_LEVELS = 50,
  FREE = ['仙玉', '招贤令', '营造令', '采办令', '银征收令'],
  AMOUNTS = [20, 2, 5, 5, 1];
/** the crown of each season, at its last level */
const CROWNS = ['沈听澜 1, 求仙令 20', '碧海龙马 1, 求仙令 20', '七星剑 1, 求仙令 20', '顾长风 1, 求仙令 20'];
/**
 * The seasons are the activities 107 to 110, and the id puts the level behind that number: season
 * 2 at level 30 is 1080030.
 */
const passes = range(4).flatMap(season =>
  range(PASS_LEVELS + 1, 0).map((level): BattlePassConfig => {
    // The last level is asked for first, since 50 is also a multiple of ten and would lose its
    // crown. Level 13 has place 3: 采办令 5 free, and 仙玉 56 with 采办令 15 as the prize. Level 20 brings
    // 求仙令 5 and 仙玉 150; level 0 counts as a ten as well and brings 1 and 50.
    const place = level % FREE.length,
      prize = gift(
        level === PASS_LEVELS
          ? CROWNS[season - 1]!
          : level % 10
            ? `仙玉 ${30 + 2 * level}, ${FREE[place]} ${3 * AMOUNTS[place]!}`
            : `求仙令 ${level / 5 + 1}, 仙玉 ${5 * level + 50}`,
      );
    return {
      id: 10000 * (106 + season) + level,
      activity_id: 106 + season,
      level,
      score: 500,
      cost: 100,
      reward1_ids: goodId(FREE[place]!),
      reward1_nums: AMOUNTS[place]!,
      reward2_ids: prize.ids,
      reward2_nums: prize.nums,
    };
  }),
);

export const welfareTables = {
  SignRewardConfig: signs,
  OnlineRewardConfig: ONLINE.map(online),
  BattlePassConfig: passes,
} satisfies Content;
