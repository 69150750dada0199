// Unions: ranks of their members, levels, donations, arts and the bosses that they fight together.
import type {
  ConsortiaBossConfig,
  ConsortiaSkillConfig,
  ConsortiaSkillLevelConfig,
} from '@script/config/rows';
import { UNION_BOSSES, unionBoss } from './armies';
import { minutes, neat, range } from './economy';
import { gift, goodId } from './goods';
import { counted } from './numerals';
import type { Content } from './tables';
import { table } from './text-table';

/** The unions that are there when the server opens. They admit at once, or ask their leader first. */
export const FOUNDING_UNIONS = table(
  'name sign colour level admits need declaration notice',
  `
青云盟 | 青 | 3 | 4 | 审核 | 12 | 青云直上，与君同行。 | 戌时议事，首领一关都别落下。新人先去捐献堂认个门。
沧海盟 | 沧 | 2 | 3 | 自由 | 8 | 海纳百川，来者是客。 | 每日捐献过半即开宝匣，诸位记得去领。
赤焰盟 | 焰 | 1 | 4 | 审核 | 15 | 要战便战，不养闲人。 | 本周定要打到第八关，出手前先把阵法练熟。
听雨楼 | 雨 | 4 | 2 | 自由 | 1 | 楼上听雨，楼下煮茶。 | 茶在炉上，自取便是。
天下会 | 天 | 1 | 3 | 审核 | 10 | 天下英雄，尽入吾会。 | 入会先报名号，拳头大的坐前排。
长风盟 | 风 | 2 | 2 | 自由 | 1 | 长风破浪会有时。 | 新人多多，不懂就问，老人莫要取笑。
碧落盟 | 碧 | 3 | 2 | 自由 | 5 | 上穷碧落，下觅知音。 | 研习技艺的盟贡不够了，劳烦诸位多捐一份。
归一盟 | 一 | 4 | 3 | 自由 | 8 | 万法归一，四海一家。 | 月底设宴，能来的都来。
`,
);
/** most members at a level */
export const unionRoom = (level: number) => 25 + 2 * level;
/** what members say to each other */
export const UNION_TALK = `
今日的捐献我先干为敬
首领还剩一口气，谁来补最后一刀？
盟主请喝茶，刚泡的云雾
练兵回来晚了，宝匣还能领吗？
谁动了我放在大殿的酒？
多谢诸位昨日助我，改日登门拜谢
新来的道友，坐，别拘束
强兵之术又精进了，手底下都有劲了
今夜月色不错，大殿门口摆棋，来两局
盟贡攒够了，终于能换那件宝贝
隔壁盟又在招人，咱们也该热闹热闹
我家弟子说，见了咱们的旗就安心
`
  .trim()
  .split('\n');

/** union arts: name, picture, effect (EffectConfig), tenths a level */
const ARTS: [name: string, icon: string, effect: number, step: number][] = [
    ['强兵之术', 'kj_gongji', 1, 10],
    ['运筹之术', 'kj_baoji', 2, 10],
    ['固阵之术', 'kj_fangyu', 3, 10],
    ['生财之术', 'kj_chanliang', 11, 20],
    ['仓廪之术', 'kj_caiji', 19, 20],
  ],
  ART_LEVELS = 20;
/**
 * Ids follow the place in ARTS, 1 to 5, and the level rows below work out the same number for
 * consortia_skill_id. A new art therefore belongs at the end of the list: put in the middle, it
 * would shift the ids of those behind it.
 */
const arts = ARTS.map(([name, icon, effect_id], i): ConsortiaSkillConfig => ({
  id: i + 1,
  name,
  type: 2,
  icon,
  max_level: ART_LEVELS,
  effect_id,
}));
/**
 * Each art has a row for levels 0 to 20, and level 0 has no effect yet. The id leaves three digits
 * for the level: art 2 at level 7 is 2007, needs union level 1 + 3 = 4 and gives 10 * 7 = 70
 * tenths. The cost counts from level + 1, so that the row of level 0 has a price too; at level 3
 * it is 100 * 4 ** 1.5 = 800 before neat.
 */
const artLevels = ARTS.flatMap(([, , , step], i) =>
  range(ART_LEVELS + 1, 0).map((level): ConsortiaSkillLevelConfig => ({
    id: 1000 * (i + 1) + level,
    consortia_skill_id: i + 1,
    level,
    consortia_level: 1 + Math.floor(level / 2),
    level_cost: neat(100 * (level + 1) ** 1.5),
    effect_num: step * level,
  })),
);
/**
 * The number of the boss drives its army, its name and both rewards, so a further boss needs no
 * text here.
 */
const bosses = range(UNION_BOSSES).map((id): ConsortiaBossConfig => {
  // gift turns a line of goods into the two columns, ids and nums, that the row wants. Boss 3
  // brings 80 盟贡 and the copper of minutes(5, 13.1) for a fight, and 80 仙玉 with 260 盟贡 for the
  // last blow.
  const fight = gift(`盟贡 ${50 + 10 * id}, 铜币 ${minutes(5, 8 + 1.7 * id)}`),
    last = gift(`仙玉 ${50 + 10 * id}, 盟贡 ${200 + 20 * id}`);
  return {
    id,
    boss_id: unionBoss(id),
    name: `第${counted(id)}关`,
    fight_item_ids: fight.ids,
    fight_item_nums: fight.nums,
    last_item_ids: last.ids,
    last_item_nums: last.nums,
  };
});

/**
 * The keys are the names of the config tables. The ids of the ranks are not consecutive, so a rank
 * has to be found by id and not by its place. In each donation exp and contribute are equal; for
 * jade the dearer one gives slightly more, 500 for 200 against 120 for 50.
 */
export const unionTables = {
  ConsortiaPosition: [
    { id: 1, name: '盟主', member: 1 },
    { id: 2, name: '副盟主', member: 1 },
    { id: 4, name: '成员', member: 0 },
  ],
  ConsortiaLevel: range(20).map(level => ({ level, exp_cost: neat(1000 * level ** 1.8) })),
  ConsortiaSkillConfig: arts,
  ConsortiaSkillLevelConfig: artLevels,
  ConsortiaPointConfig: [],
  ConsortiaDonate: [
    { id: 1, cost_id: goodId('铜币'), cost_num: 5000, exp: 50, progress: 2, contribute: 50, donate_num: 5 },
    { id: 2, cost_id: goodId('仙玉'), cost_num: 50, exp: 120, progress: 5, contribute: 120, donate_num: 3 },
    { id: 3, cost_id: goodId('仙玉'), cost_num: 200, exp: 500, progress: 15, contribute: 500, donate_num: 1 },
  ],
  ConsortiaBossConfig: bosses,
} satisfies Content;
