// The skills of disciples. What a skill does in battle is data, from which its description is made.
import type { FightSkillTemplateConfig, SkillConfig, SkillConsumeConfig } from '@script/config/rows';
import type { Person } from './disciple-list';
import { minutes, range } from './economy';
import { goodId } from './goods';
import type { Content } from './tables';
import { table } from './text-table';
import { BONDS } from './treasure-list';

/** highest level of a disciple's skill */
export const SKILL_LEVELS = 15;
/** how well the disciples of a well-kept sect know their skills */
export const masteryOf = (sect: number) => Math.min(SKILL_LEVELS, 1 + Math.floor(sect / 4));
export type Role = '骑' | '盾' | '弓' | '枪' | '谋' | '医' | '仙';
/** what a skill does: strike and heal reach `targets` people, the others change the disciple himself */
export type Deed = keyof typeof DEEDS;
export interface BattleSkill {
  id: number;
  name: string;
  picture: string;
  quality: number;
  /** whoever has the skill: all of a role, or one disciple by name */
  owner: string;
  /** chance in tenths of a percent that an active skill comes off; passive ones always hold */
  chance: number;
  deed: Deed;
  targets: number;
  /** percent at level 1, and what each level adds */
  power: number;
  growth: number;
  /** what may befall whoever is struck */
  state: string;
}

/** {} is the strength, which the sentence does without beside the skill's name in a battle */
const DEEDS = {
  force: (to: string) => `对敌方${to}造成{}武力伤害`,
  mind: (to: string) => `对敌方${to}造成{}智力伤害`,
  heal: (to: string) => `以{}智力治疗己方${to}`,
  attack: () => '自身武力提升{}',
  intelligence: () => '自身智力提升{}',
  speed: () => '自身速度提升{}',
  critical: () => '自身暴击率提升{}',
  guard: () => '自身受到的伤害降低{}',
  regain: () => '每回合开始时恢复自身{}兵力',
};
const ACTIVE = `
2001 | 纵马突刺 | 枪 | 2 | 骑 | 350 | force | 1 | 110 | 6 | -
2002 | 盾击 | 盾 | 2 | 盾 | 350 | force | 1 | 90 | 5 | 眩晕
2003 | 冷箭 | 弓 | 2 | 弓 | 350 | force | 1 | 115 | 6 | -
2004 | 直刺 | 枪 | 2 | 枪 | 350 | force | 1 | 112 | 6 | -
2005 | 口舌如簧 | 扇 | 2 | 谋 | 350 | mind | 1 | 105 | 6 | 虚弱
2006 | 草药止血 | 草 | 2 | 医 | 350 | heal | 1 | 90 | 6 | -
2007 | 御剑术 | 剑气 | 2 | 仙 | 350 | mind | 1 | 112 | 6 | -
2011 | 铁骑冲阵 | 骑兵 | 4 | 骑 | 380 | force | 2 | 115 | 7 | -
2012 | 力拔山河 | 土 | 4 | 盾 | 380 | force | 1 | 150 | 8 | 眩晕
2013 | 连珠箭 | 弓 | 4 | 弓 | 380 | force | 2 | 118 | 7 | -
2014 | 游龙枪 | 龙 | 4 | 枪 | 380 | force | 1 | 175 | 9 | -
2015 | 火攻 | 火 | 4 | 谋 | 380 | mind | 2 | 112 | 7 | 灼烧
2016 | 妙手回春 | 治疗 | 4 | 医 | 380 | heal | 2 | 105 | 7 | -
2017 | 五雷诀 | 雷 | 4 | 仙 | 380 | mind | 2 | 116 | 7 | -
2021 | 踏雪破营 | 靴 | 5 | 骑 | 400 | force | 3 | 125 | 8 | -
2022 | 不动如山 | 护体 | 5 | 盾 | 400 | force | 2 | 130 | 8 | 眩晕
2023 | 落星箭雨 | 砂 | 5 | 弓 | 400 | force | 3 | 126 | 8 | -
2024 | 燎原枪势 | 火 | 5 | 枪 | 400 | force | 2 | 160 | 9 | 灼烧
2025 | 十面埋伏 | 图 | 5 | 谋 | 400 | mind | 3 | 122 | 8 | 虚弱
2026 | 普度众生 | 花 | 5 | 医 | 400 | heal | 5 | 90 | 7 | -
2027 | 万剑归宗 | 剑阵 | 5 | 仙 | 400 | mind | 3 | 126 | 8 | -
`;
const PASSIVE = `
3001 | 骏足 | 速度 | 3 | 骑 | 1000 | speed | 1 | 5 | 1 | -
3002 | 铁壁 | 盾 | 3 | 盾 | 1000 | guard | 1 | 5 | 1 | -
3003 | 鹰眼 | 暴击 | 3 | 弓 | 1000 | critical | 1 | 5 | 1 | -
3004 | 锐意 | 攻击 | 3 | 枪 | 1000 | attack | 1 | 5 | 1 | -
3005 | 洞察 | 镜 | 3 | 谋 | 1000 | intelligence | 1 | 5 | 1 | -
3006 | 仁心 | 生命 | 3 | 医 | 1000 | regain | 1 | 2 | 0.5 | -
3007 | 吐纳 | 心法 | 3 | 仙 | 1000 | intelligence | 1 | 5 | 1 | -
3011 | 一骑当千 | 攻击 | 5 | 骑 | 1000 | attack | 1 | 12 | 1.5 | -
3012 | 磐石之心 | 防御 | 5 | 盾 | 1000 | guard | 1 | 12 | 1.5 | -
3013 | 百步穿杨 | 暴击 | 5 | 弓 | 1000 | critical | 1 | 12 | 1.5 | -
3014 | 枪出如龙 | 攻击 | 5 | 枪 | 1000 | attack | 1 | 12 | 1.5 | -
3015 | 算无遗策 | 棋 | 5 | 谋 | 1000 | intelligence | 1 | 12 | 1.5 | -
3016 | 悬壶济世 | 葫芦 | 5 | 医 | 1000 | regain | 1 | 5 | 0.5 | -
3017 | 道法自然 | 水 | 5 | 仙 | 1000 | intelligence | 1 | 12 | 1.5 | -
`;
/** skills of the awakened: whoever has not reached the fifth quality does not show them yet */
const AWAKENED = `
2101 | 疾风骤雨 | 风 | 5 | 骑 | 300 | force | 3 | 150 | 10 | -
2102 | 固若金汤 | 高塔 | 5 | 盾 | 300 | force | 2 | 170 | 10 | 眩晕
2103 | 穿云裂石 | 羽 | 5 | 弓 | 300 | force | 1 | 260 | 14 | 流血
2104 | 横扫千军 | 枪 | 5 | 枪 | 300 | force | 3 | 152 | 10 | -
2105 | 连环计 | 符 | 5 | 谋 | 300 | mind | 3 | 148 | 10 | 沉默
2106 | 起死回生 | 仙丹 | 5 | 医 | 300 | heal | 1 | 260 | 14 | -
2107 | 天罡剑阵 | 星图 | 5 | 仙 | 300 | mind | 3 | 152 | 10 | -
2201 | 长风破阵 | 风 | 6 | 顾长风 | 300 | force | 3 | 180 | 12 | -
2202 | 一叶障目 | 草 | 6 | 叶知秋 | 300 | mind | 3 | 168 | 12 | 沉默
2203 | 无光之剑 | 剑气 | 6 | 萧夜寒 | 300 | mind | 1 | 330 | 18 | 流血
2204 | 听潮 | 水 | 6 | 沈听澜 | 300 | force | 3 | 182 | 12 | -
2205 | 醉题绝壁 | 酒 | 6 | 江暮白 | 300 | mind | 2 | 225 | 14 | -
2206 | 流萤照夜 | 灯 | 6 | 谢流萤 | 300 | mind | 5 | 128 | 10 | 灼烧
2207 | 星河倒悬 | 砂 | 6 | 司空照 | 300 | mind | 5 | 132 | 10 | -
2208 | 江心灭灯 | 弓 | 6 | 陆沉舟 | 300 | force | 2 | 228 | 14 | 沉默
2209 | 落雪无声 | 冰 | 6 | 闻人雪 | 300 | force | 3 | 172 | 12 | 眩晕
2210 | 百川归海 | 水 | 6 | 龙行川 | 300 | force | 5 | 135 | 10 | -
2211 | 霜刃千重 | 冰 | 6 | 慕容霜 | 300 | force | 3 | 185 | 12 | 流血
2212 | 大漠孤星 | 土 | 6 | 楚云深 | 300 | force | 1 | 335 | 18 | 眩晕
2213 | 苍狼噬月 | 骨 | 6 | 赫连苍 | 300 | force | 2 | 232 | 14 | 流血
2214 | 百鸟朝凤 | 凤 | 6 | 凤栖梧 | 300 | mind | 5 | 130 | 10 | 灼烧
2221 | 帝临八荒 | 印 | 6 | 姬长庚 | 350 | force | 5 | 165 | 12 | 虚弱
2222 | 太虚一剑 | 剑诀 | 6 | 云太虚 | 350 | mind | 1 | 420 | 22 | -
2223 | 沧海月明 | 珠 | 6 | 姜沧月 | 350 | force | 5 | 170 | 12 | -
2224 | 天光既明 | 镜 | 6 | 东方既明 | 350 | mind | 5 | 162 | 12 | 沉默
`;
/** skills for the buildings: each raises one kind of yield, in tenths of a percent */
const WORK = `
1001 | 练兵有方 | 战役 | 3 | 41 | 50 | 5 | 练兵所得提升s
1002 | 百战教头 | 竞技 | 5 | 41 | 100 | 10 | 练兵所得提升s
1003 | 长袖善舞 | 商店 | 3 | 123 | 50 | 5 | 集市兑换比例提升s
1004 | 富甲天下 | 元宝 | 5 | 123 | 100 | 10 | 集市兑换比例提升s
1005 | 点石成金 | 银两 | 3 | 21 | 50 | 5 | 所在产业的铜币产量提升s
1006 | 生财有道 | 元宝 | 5 | 21 | 100 | 10 | 所在产业的铜币产量提升s
1007 | 春耕秋收 | 农田 | 2 | 21 | 30 | 3 | 所在产业的铜币产量提升s
1008 | 开山伐木 | 木 | 2 | 21 | 30 | 3 | 所在产业的铜币产量提升s
`;

const battle = (text: string): BattleSkill[] =>
  table('id name picture quality owner chance deed targets power growth state', text).map(cells => ({
    ...cells,
    id: +cells.id,
    quality: +cells.quality,
    chance: +cells.chance,
    deed: cells.deed as Deed,
    targets: +cells.targets,
    power: +cells.power,
    growth: +cells.growth,
    state: cells.state === '-' ? '' : cells.state,
  }));
const active = battle(ACTIVE),
  passive = battle(PASSIVE),
  awakened = battle(AWAKENED);
export const BATTLE_SKILLS = [...active, ...passive, ...awakened];
const work = table('id name picture quality effect value growth res', WORK);

/** percent chance that a blow leaves its state behind */
export const STATE_CHANCE = 30;
export const skillPower = (skill: BattleSkill, level: number) => skill.power + skill.growth * (level - 1);

function described({ deed, targets, state }: BattleSkill, strength = ''): string {
  const to = ['', '一人', '两人', '三人', '四人', '全体'][targets]!;
  return DEEDS[deed](to).replace('{}', strength) + (state && `，${STATE_CHANCE}%几率附加${state}`);
}

const ROLES: Record<string, Role> = {
  strategist: '谋',
  merchant: '谋',
  physician: '医',
  monk: '医',
  servant: '盾',
  master: '仙',
  taoist: '仙',
};
export const roleOf = ({ calling, arms }: Pick<Person, 'calling' | 'arms'>): Role =>
  ROLES[calling] ?? (['骑', '盾', '弓', '枪'] as const)[arms - 1]!;

/** what the able and the masters of a role are good at besides fighting */
const CRAFTS: Record<Role, [able: number, master: number]> = {
  骑: [1001, 1002],
  盾: [1001, 1002],
  弓: [1001, 1002],
  枪: [1001, 1002],
  谋: [1003, 1004],
  医: [1007, 1006],
  仙: [1005, 1006],
};
/** simple folk can do all sorts of things */
const PLAIN_CRAFTS = [1001, 1003, 1005, 1007, 1008];

/** a disciple's skills in the order of their places: craft, battle, and for the better ones a lasting and an awakened skill */
export function skillsOf(person: Person): number[] {
  const role = roleOf(person),
    { quality, name, id } = person,
    master = quality >= 5;
  const best = (skills: BattleSkill[], highest: number) =>
    skills.filter(skill => skill.owner === role && skill.quality <= highest).at(-1)!.id;
  if (quality < 3) return [PLAIN_CRAFTS[id % PLAIN_CRAFTS.length]!, best(active, 2)];
  return [
    CRAFTS[role][master ? 1 : 0],
    best(active, master ? 5 : 4),
    best(passive, master ? 5 : 3),
    awakened.find(skill => skill.owner === name)?.id ?? best(awakened, 5),
  ];
}

const skill = (
  row: Partial<SkillConfig> & Pick<SkillConfig, 'id' | 'name' | 'quality' | 'type' | 'res'>,
): SkillConfig => ({
  icon: `${row.id}`,
  effect_ids: '0',
  effect_nums: '0',
  level_adds: 0,
  fight_skill_template: 0,
  ...row,
});
const skills = (): SkillConfig[] => [
  ...work.map(({ id, name, quality, effect, value, growth, res }) =>
    skill({
      id: +id,
      name,
      quality: +quality,
      type: 1,
      res,
      effect_ids: effect,
      effect_nums: value,
      level_adds: +growth,
    }),
  ),
  ...BATTLE_SKILLS.map(it =>
    skill({
      id: it.id,
      name: it.name,
      quality: it.quality,
      type: passive.includes(it) ? 2 : 3,
      res: described(it),
      fight_skill_template: it.id,
    }),
  ),
  ...BONDS.map(({ id, name, quality, effects, res }) =>
    skill({
      id,
      name,
      quality,
      type: 2,
      res,
      effect_ids: effects.map(([effect]) => effect).join('|'),
      effect_nums: effects.map(([, value]) => value).join('|'),
    }),
  ),
];
const levels = (): FightSkillTemplateConfig[] =>
  BATTLE_SKILLS.flatMap(it =>
    range(SKILL_LEVELS).map(level => ({
      template_id: it.id,
      level,
      skill_act_percent: Math.min(1000, it.chance + 10 * (level - 1)),
      dec: described(it, `${skillPower(it, level)}%`),
    })),
  );
/** a step takes longer to earn with each level, and the better the skill the longer */
const costs = (): SkillConsumeConfig[] =>
  range(6).flatMap(quality =>
    range(SKILL_LEVELS - 1).map(level => ({
      quality,
      level,
      item_ids: goodId('铜币'),
      item_nums: minutes((1 + quality / 2) * level ** 1.8, 4 * level - 1.5),
    })),
  );

export const skillTables = {
  SkillConfig: skills,
  FightSkillTemplateConfig: levels,
  SkillConsumeConfig: costs,
} satisfies Content;
/** the picture of a skill: a word that the art knows, and its quality */
export const SKILL_PICTURES = new Map(
  [...work, ...BATTLE_SKILLS, ...BONDS].map(({ id, picture, quality }) => [
    `${id}`,
    `good:${picture}:${+quality - 1}`,
  ]),
);
