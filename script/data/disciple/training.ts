// What has to be so before a disciple begins anew. Each answers why not, or nothing.
import type { DiscipleDataInfo } from './EmployeeVO';
import { numbersIn } from './lists';

/** the first skill comes with the disciple, the others have to be learnt */
function isLearned({ skillLevels }: DiscipleDataInfo) {
  const [first = 0, ...others] = numbersIn(skillLevels);
  return first > 1 || others.some(level => level > 0);
}

/** whether nothing has been done for him since he came */
export const isFresh = (record: DiscipleDataInfo) =>
  record.level <= 1 && record.star <= 0 && record.heartLevel <= 0 && !isLearned(record);

export function refusalOfQualityUp(record: DiscipleDataInfo) {
  if (record.level > 1) return '武将等级不是初始状态!';
  if (record.star > 0) return '武将星级不是初始状态!';
  if (record.heartLevel > 0) return '武将心法不是初始状态!';
  if (isLearned(record)) return '武将技能不是初始状态!';
}

export function refusalOfRebirth(record: DiscipleDataInfo) {
  const { defend, petId, weapons } = record;
  if (defend === 1) return '上阵武将不可重塑';
  if (isFresh(record)) return '未培养的武将不可重塑';
  if (petId) return '请先卸下武将的坐骑';
  if (numbersIn(weapons).some(Boolean)) return '请先卸下武将佩戴的神器';
}
