// Beauties as the game reads them: their skins, the bonds that strengthen the sect, and the positions that they may hold.
import type {
  PartnerConfig,
  PartnerDecorationConfig,
  PartnerPositionConfig,
  PartnerRelationConfig,
} from '@script/config/rows';
import { BEAUTIES, BEAUTY_SKINS, skinPicture, type Beauty } from './beauty-list';
import { neat, range } from './economy';
import { TAILORED } from './functions';
import { goalOf } from './goals';
import { goodId } from './goods';
import type { Content } from './tables';
import { table } from './text-table';

/** who may be chosen at the first meeting */
export const FIRST_MET = [1001, 1002, 1003];
/**
 * Equal only by chance: the first counts levels of a bond, the second is the id of a position, and
 * ids jump from 6 to 10.
 */
const BOND_LEVELS = 10,
  LOWEST_POSITION = 10;

/** her three bonds, each with an effect of its own: percent for those who are close to her */
const BONDS = table(
  'name effects',
  `
高山流水 | 1:10
以茶会友 | 3:10
灯下论书 | 2:10
同舟共济 | 7:6
莫逆之交 | 1:6,3:6
青梅煮酒 | 6:6
耕读传家 | 4:10
秉烛夜话 | 2:6,3:6
并肩同行 | 5:5,1:6
`,
);
/** numbers of the bonds of a beauty, as the server keeps them */
export const bondsOfBeauty = (id: number) => range(3).map(place => (id - 991) * 10 + place);

/**
 * Hearts cost more by tier and quality: quality 4 gives 40|80|120|160. Friends become good ids; a
 * beauty without any gets an act_type from 1 to 4 by her id instead, so 1004 gets 1 and 1005 gets
 * 2.
 */
const beauty = ({ id, name, quality, friends, goal, story, lines }: Beauty): PartnerConfig => ({
  id,
  name,
  quality_level: quality,
  heart_count: '10|20|30',
  heart_cost: range(4)
    .map(tier => 10 * quality * tier)
    .join('|'),
  relation_unlocks: '0|500|1500',
  act_emp: friends.map(goodId).join('|'),
  act_type: friends.length ? 0 : (id % 4) + 1,
  event_content: lines,
  bg: `hy${id}`,
  get_Partner: (FIRST_MET.includes(id) ? '初遇时相邀，或' : '') + goalOf(goal).text,
  description: story,
  intimacy: 10,
  charm: 20 * quality,
  position: LOWEST_POSITION,
  gift_voice: `hy${id}`,
});
const skins = (): PartnerDecorationConfig[] =>
  BEAUTY_SKINS.map(skin => ({
    id: skin.id,
    belong: skin.beauty,
    renwu: skinPicture(skin),
    name: skin.name,
    renwu_bg: `${skinPicture(skin)}_bg`,
    sourse: skin.isFirst ? 0 : TAILORED,
    intimacy: skin.isFirst ? 0 : 50,
    charm: skin.isFirst ? 0 : 100,
  }));
const bonds = (): PartnerRelationConfig[] =>
  BEAUTIES.flatMap(({ id, quality }, i) =>
    bondsOfBeauty(id).flatMap((relation, place) => {
      // Place counts from 0 here, so a beauty takes rows i, i + 3 and i + 6 of the nine, which are
      // always three different bonds. The first beauty gets rows 0, 3 and 6. Since i is her place
      // in BEAUTIES, moving her in that list changes her bonds.
      const { name, effects } = BONDS[(3 * place + i) % BONDS.length]!,
        pairs = effects.split(',').map(pair => pair.split(':').map(Number) as [number, number]);
      // Effects grow evenly with level and faster for higher quality: a value of 10 at quality 4
      // is 2 on level 1 and 20 on level 10. The order of ids and values must stay the same, as
      // they are matched by place.
      return range(BOND_LEVELS).map(level => ({
        relation,
        level,
        name,
        exp: neat(60 * quality * level ** 1.8),
        max: level === BOND_LEVELS ? 1 : 0,
        effect_ids: pairs.map(([effect]) => effect).join('|'),
        effect_nums: pairs.map(([, value]) => Math.round((value * level * (1 + quality / 4)) / 10)).join('|'),
      }));
    }),
  );
/**
 * The last row takes its id from the constant that new beauties start with, so the two can't drift
 * apart. One need serves for both intimacy and charm, and its 10 is met by any beauty's starting
 * values.
 */
const POSITIONS: PartnerPositionConfig[] = table(
  'id name need rate member',
  `
1 | 尚宫 | 8000 | 100 | 1
2 | 尚仪 | 5000 | 70 | 2
3 | 司籍 | 3000 | 50 | 3
4 | 司乐 | 1800 | 35 | 4
5 | 典制 | 1000 | 25 | 5
6 | 掌灯 | 400 | 15 | 6
${LOWEST_POSITION} | 女史 | 10 | 5 | 99
`,
).map(({ id, name, need, rate, member }) => ({
  id: +id,
  name,
  intimacy: +need,
  charm: +need,
  add_rate: +rate,
  member: +member,
}));

export const beautyTables = {
  PartnerConfig: BEAUTIES.map(beauty),
  PartnerDecorationConfig: skins,
  PartnerRelationConfig: bonds,
  PartnerPositionConfig: POSITIONS,
  PartnerGiftConfig: [],
  PartnerEventConfig: [],
} satisfies Content;
