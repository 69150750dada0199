// The disciples as the game reads them.
import type { EmployeeConfig } from '@script/config/rows';
import { fettersOf } from './disciple-bonds';
import { HEARTS, STARS, base } from './disciple-growth';
import { DISCIPLES, discipleChip, type Person } from './disciple-list';
import { taleOf } from './disciple-tales';
import { roleOf, skillsOf, type Role } from './skills';
import type { Content } from './tables';

/** shares of force, intelligence, politics and command; the speed; and the kind of growth */
const NATURES: Record<
  Role,
  [attack: number, intelligence: number, magic: number, hp: number, speed: number, type: number]
> = {
  骑: [1.2, 0.8, 0.8, 1.1, 120, 1],
  盾: [0.9, 0.8, 0.9, 1.4, 70, 3],
  弓: [1.25, 0.95, 0.8, 0.9, 105, 1],
  枪: [1.3, 0.8, 0.8, 1, 95, 1],
  谋: [0.7, 1.3, 1.3, 0.8, 85, 2],
  医: [0.7, 1.2, 1.1, 1.1, 80, 3],
  仙: [0.95, 1.35, 0.9, 0.9, 100, 2],
};
/** pieces that recruit a disciple, by quality */
const PIECES = [10, 20, 30, 50, 80, 120];

/**
 * Attributes are the base of the quality, times the share of the role, times a factor from 0.94 to
 * 1.06 that depends on id and attribute alone, so each run gives the same numbers. For id 20101 at
 * place 1, 80404 % 13 is 12 and the factor 1.06: with quality 5 and a share of 1.2, 200 * 1.2 *
 * 1.06 rounds to 254.
 */
function disciple(person: Person): EmployeeConfig {
  const { id, name, quality } = person,
    [attack, intelligence, magic, hp, speed, growing] = NATURES[roleOf(person)],
    skills = skillsOf(person);
  // no two of a kind are quite alike
  const own = (share: number, place: number) =>
    Math.round(base(quality) * share * (0.94 + ((id * (place + 3)) % 13) / 100));
  // Both limit lists are cut to the number of skills so that they match them place by place: three
  // skills give 0|0|3 and 1|1|3. They hold four entries, so a fifth skill would have no limit.
  // Relation joins fetter ids, 3|4 for 顾长风.
  return {
    id,
    name,
    type: person.camp,
    arms: person.arms,
    quality_level: quality,
    sex: person.sex === 'man' ? 1 : 2,
    level: 1,
    star: 0,
    piece_item: discipleChip(id),
    piece_count: `${PIECES[quality - 1]}`,
    aptitude: quality,
    max_star_level: STARS,
    max_quality_level: 6,
    property_type: growing,
    skills: skills.join('|'),
    limit_star: [0, 0, 3, 5].slice(0, skills.length).join('|'),
    limit_quality: [1, 1, 3, 5].slice(0, skills.length).join('|'),
    relation: fettersOf(name).join('|'),
    icon: `${id}`,
    consume: 100 * quality,
    attack: own(attack, 1),
    intelligence: own(intelligence, 2),
    magic: own(magic, 3),
    hp: own(hp, 4),
    speed: speed + (id % 7) * 2,
    voice: `${id}_1|${id}_2`,
    description: `${person.story}\n${taleOf(person.name)}`,
    desc: person.words,
    desc_die: person.lastWords,
    max_heart_level: HEARTS[quality - 1]!,
  };
}

/**
 * These rows are built once, while the module loads, whereas bondTables hands over functions to be
 * called later.
 */
export const discipleTables = {
  EmployeeConfig: DISCIPLES.map(disciple),
  EmployeeJobConfig: [],
} satisfies Content;
