// The steps by which a disciple rises: a star more, or the next quality.
import { ConfigHelper } from '../../config/ConfigHelper';
import type { EmployeeConfig } from '../../config/rows';
import { getGood } from '../bag/goods';
import { type DiscipleDataInfo, EmployeeVO, type OwnedDisciple } from './EmployeeVO';
import { numbersIn } from './lists';

export enum Rise {
  Star = 1,
  Quality,
}
type Cost = [good: number, amount: number];
type Gains = Record<'attack' | 'intelligence' | 'hp' | 'magic', number>;

/** what the next step takes and makes of him; nothing when he can rise no further */
export function nextStep({ config, data }: OwnedDisciple, type: Rise) {
  const step = type === Rise.Star ? starStep(config, data) : qualityStep(config, data);
  if (!step) return;
  const { costs, gains, changes } = step;
  return {
    costs,
    isPaid: costs.every(([good, amount]) => getGood(good) >= amount),
    after: {
      ...data,
      ...changes,
      attack: data.attack + gains.attack,
      intelligences: data.intelligences + gains.intelligence,
      hp: data.hp + gains.hp,
      magic: data.magic + gains.magic,
    },
  };
}
interface Step {
  costs: Cost[];
  gains: Gains;
  changes: Partial<DiscipleDataInfo>;
}
function starStep(config: EmployeeConfig, { qualityLevel, star }: DiscipleDataInfo): Step | undefined {
  const cost = ConfigHelper.getEmployeeStarConfig(qualityLevel, star),
    gains = ConfigHelper.getEmployeeStarConfig(qualityLevel, star + 1);
  if (star >= config.max_star_level || !cost || !gains) return;
  return { costs: [[config.piece_item, cost.debris]], gains, changes: { star: star + 1 } };
}
function qualityStep(config: EmployeeConfig, { qualityLevel }: DiscipleDataInfo): Step | undefined {
  const row = ConfigHelper.getEmployeeQualityConfig(config.property_type, qualityLevel);
  if (qualityLevel >= config.max_quality_level || !row) return;
  const amounts = numbersIn(row.item_nums),
    others = numbersIn(row.item_ids).map((id, place): Cost => [id, amounts[place] ?? 0]);
  return {
    costs: [[config.piece_item, row.piece_num], ...others],
    gains: row,
    changes: { qualityLevel: qualityLevel + 1 },
  };
}

/** the skill for which he lacks just this step; 0 if there is none */
export function skillOpenedBy({ employeeId, star, qualityLevel }: DiscipleDataInfo, type: Rise) {
  const { skills, limit_star, limit_quality } = ConfigHelper.getEmployeeConfig(employeeId)!,
    stars = numbersIn(limit_star),
    qualities = numbersIn(limit_quality),
    isOpen = (place: number, steps: number) =>
      star + (type === Rise.Star ? steps : 0) >= (stars[place] ?? 0) &&
      qualityLevel + (type === Rise.Quality ? steps : 0) >= (qualities[place] ?? 0);
  return numbersIn(skills).find((_, place) => isOpen(place, 1) && !isOpen(place, 0)) ?? 0;
}

/** a disciple as some record has him, apart from what he is now */
export const asIn = (config: EmployeeConfig, data: DiscipleDataInfo) =>
  Object.assign(new EmployeeVO(config), { data }) as OwnedDisciple;
