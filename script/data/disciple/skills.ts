// What the skills of disciples and treasures do, in words.
import { ConfigHelper } from '../../config/ConfigHelper';
import { ConfigManager } from '../../config/ConfigManager';
import type { EmployeeConfig, SkillConfig } from '../../config/rows';
import type { EmployeeVO } from './EmployeeVO';
import { SKILL_TOP } from './hints';
import { numbersIn } from './lists';

/** `type` of skills for the buildings, and of those that always hold in battle; all others come off by chance */
const PRODUCTION = 1,
  PASSIVE = 2;

const isProduction = ({ type }: SkillConfig) => type === PRODUCTION;
export const kindOf = (skill: SkillConfig) =>
  isProduction(skill) ? '生产技能' : skill.type === PASSIVE ? '被动技能' : '主动技能';

/** how far a disciple has come with a skill: -1 while it is locked, 0 until it is activated; nothing if he is not here */
export function skillLevelOf(disciple: EmployeeVO | undefined, skill: number) {
  const { skillIds = '', skillLevels = '' } = disciple?.data ?? {};
  return numbersIn(skillLevels)[numbersIn(skillIds).indexOf(skill)];
}
/** with which a disciple is ready for a skill */
export const starsFor = ({ skills, limit_star }: EmployeeConfig, skill: number) =>
  numbersIn(limit_star)[numbersIn(skills).indexOf(skill)] ?? 0;

const levelOf = ({ fight_skill_template }: SkillConfig, level: number) =>
  ConfigHelper.getFightSkillTemplateConfig(fight_skill_template, level);
/** the highest level that can be told about */
export function topLevelOf({ fight_skill_template }: SkillConfig) {
  const rows = ConfigManager.getConfig('FightSkillTemplateConfig') ?? [];
  return rows.filter(row => row.template_id === fight_skill_template).length || SKILL_TOP;
}
/** in percent */
export const chanceOf = (skill: SkillConfig, level: number) =>
  isProduction(skill) ? 100 : (levelOf(skill, level)?.skill_act_percent ?? 0) / 10;

/** Rich text. A treasure's skill has a strength for each of its slots. */
export function describe(skill: SkillConfig, level: number, slot = 0): string {
  const tell = (value: string) => skill.res.replace('s', () => value);
  if (isProduction(skill)) {
    const percent = (Number(skill.effect_nums) + skill.level_adds * (level - 1)) / 10;
    return tell(`<color=#78C14A>${percent}%</c>`);
  }
  const known = levelOf(skill, level);
  if (known) return known.dec;
  const strengths = skill.effect_nums.split('|').map(Number),
    strength = strengths[slot] || strengths[0]!;
  return tell(`${Math.floor(100 * ((growthOfStars(level) * strength) / 1000 + 1))}%`);
}
/** by how much the stars of a treasure multiply what its skill adds */
export const growthOfStars = (stars: number) =>
  (stars * (stars + 1)) / 2 - 0.2 * Math.floor(stars / 4) - 0.9 * Math.floor(stars / 5);
