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

/** union arts: name, picture, effect (EffectConfig), tenths a level */
const ARTS: [name: string, icon: string, effect: number, step: number][] = [
    ['强兵之术', 'kj_gongji', 1, 10],
    ['运筹之术', 'kj_baoji', 2, 10],
    ['固阵之术', 'kj_fangyu', 3, 10],
    ['生财之术', 'kj_chanliang', 11, 20],
    ['仓廪之术', 'kj_caiji', 19, 20],
  ],
  ART_LEVELS = 20;
const arts = ARTS.map(([name, icon, effect_id], i): ConsortiaSkillConfig => ({
  id: i + 1,
  name,
  type: 2,
  icon,
  max_level: ART_LEVELS,
  effect_id,
}));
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
const bosses = range(UNION_BOSSES).map((id): ConsortiaBossConfig => {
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
