// Fetters: disciples who strengthen one another, level by level.
import { ConfigHelper } from '../../config/ConfigHelper';
import { getGood } from '../bag/goods';
import type { EmployeeVO } from './EmployeeVO';
import { numbersIn } from './lists';

/** below 0 until it is activated */
export function fetterLevelOf(disciple: EmployeeVO | undefined, fetter: number) {
  const { relationIds = '', relationLevels = '' } = disciple?.data ?? {};
  return numbersIn(relationLevels)[numbersIn(relationIds).indexOf(fetter)] ?? -1;
}

/** What a fetter has come to; its level is below 0 until it is activated. */
export function fetterAt(id: number, level: number, discipleOf: (id: number) => EmployeeVO | undefined) {
  const row = ConfigHelper.getEmployeeRelationConfig(id);
  if (!row) return;
  const members = numbersIn(row.employee_ids),
    records = members.map(member => discipleOf(member)?.data),
    [together = '', ...levels] = row.desc.split('|'),
    cost = ConfigHelper.getEmployeeRelationLevelConfig(id, level),
    isComplete = records.every(Boolean),
    hasStars = records.every(record => !!record && record.star > level);
  return {
    name: row.name,
    members,
    isFull: level >= row.max_level,
    /** all its members are there, and have the stars for the next level */
    isComplete,
    hasStars,
    cost,
    /** the next step can be taken, and paid */
    isReady:
      level < 0
        ? isComplete
        : level < row.max_level && hasStars && !!cost && getGood(cost.cost_id) >= cost.cost_num,
    /** what it brings when its members take the field together, and to each of them at level 0 and so on */
    together,
    levels,
  };
}
export type Fetter = NonNullable<ReturnType<typeof fetterAt>>;
