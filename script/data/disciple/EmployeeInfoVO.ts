import { isObj } from '../../utils/lists';

/** A disciple as other players' lists, lines and links tell of him. Lists are texts joined by "|". */
export class SharedDisciple {
  /** EmployeeConfig id */
  id = 0;
  level = 0;
  combatValues: number | string = 0;
  command = 0;
  force = 0;
  politics = 0;
  starLevel = 0;
  productionSkills = '';
  productionSkillLevel = '';
  intelligence = 0;
  speed = 0;
  heartLevel = 0;
  camp = 0;
  quality = 0;
}

/** his fields, in the order of their short names on the wire */
const FIELDS = Object.keys(new SharedDisciple()) as (keyof SharedDisciple)[],
  NAMES = ['id', ...'abcdefghijklm'];

/** Reads one or several; nothing where there is no text. What is broken is left out, what an old record lacks is empty. */
export function getEmployeeInformation(value?: string | object | null): SharedDisciple[] | undefined {
  if (!value) return;
  try {
    return [typeof value === 'string' ? JSON.parse(value) : value].flat().filter(isObj).map(read);
  } catch (error) {
    console.warn('disciple record:', error);
    return [];
  }
}
function read(record: Record<string, unknown>) {
  const known = NAMES.flatMap((name, place) => (name in record ? [[FIELDS[place]!, record[name]]] : []));
  return Object.assign(new SharedDisciple(), Object.fromEntries(known));
}
