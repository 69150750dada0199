// What a disciple in office is worth to his building.
import { rowsById } from '@content/tables';
import type { BuildingConfig } from '@script/config/rows';
import { ArchitectureID } from '@script/names/enums/world';
import type { Player } from './frame';

const PEOPLE = rowsById('EmployeeConfig'),
  SKILLS = rowsById('SkillConfig'),
  /** where the people are of his own camp, he is worth more */
  AT_HOME = 1.2,
  /** exchange is not raised as easily as output */
  IN_MARKET = 0.2,
  /** the effects of crafts that a building has use for; industry makes coins */
  EFFECTS: Record<number, number> = { [ArchitectureID.Jishi]: 123, [ArchitectureID.Martialart]: 41 },
  INDUSTRY = 21;

/** a disciple's first skill is his craft */
export const craftOf = (disciple: number) => SKILLS.get(parseInt(PEOPLE.get(disciple)!.skills))!;

/** in thousandths; 0 for a free seat */
export function additionOf(player: Player, { id, type }: BuildingConfig, disciple: number) {
  if (!disciple) return 0;
  const skill = 15 * player.figure('politics', disciple) ** 0.3,
    isOfUse = +craftOf(disciple).effect_ids === (EFFECTS[id] ?? INDUSTRY);
  return Math.round(
    skill *
      (PEOPLE.get(disciple)!.type === type ? AT_HOME : 1) *
      (id === ArchitectureID.Jishi ? IN_MARKET : 1) +
      (isOfUse ? player.figure('craft', disciple) : 0),
  );
}
