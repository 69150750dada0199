import { compactReader } from '../../utils/compact';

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

/** reads one or several; nothing where there is no text */
export const getEmployeeInformation = compactReader(SharedDisciple, ['id', ...'abcdefghijklm']);
