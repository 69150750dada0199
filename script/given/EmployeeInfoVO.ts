import { getEmployeeInformation } from '../data/disciple/EmployeeInfoVO';
import { compactReader } from '../utils/compact';

class OwnRecord {
  id = 0;
  level = 0;
  combatValues: number | string = 0;
  hp = 0;
  atk = 0;
  mp = 0;
  starLevel = 0;
  productionSkills = '';
  productionSkillLevel = '';
  combatSkills = '';
  combatSkillsLevel = '';
  heartLevel = 0;
}
const readOwn = compactReader(OwnRecord, ['id', ...'abcdefghijk']);

/** Reads what others tell of their disciples, or takes in a single one with his skills in battle. */
export class EmployeeInfoVO extends OwnRecord {
  getEmployeeInformation(value?: string | object) {
    return getEmployeeInformation(value);
  }
  setData(text: string) {
    Object.assign(this, readOwn(text)?.[0]);
  }
}
