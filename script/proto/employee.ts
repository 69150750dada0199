import { AbstractData, BeginFighting, ItemData, question, request, step } from './Base/AbstractData';
import { BOOLEAN, BOOLEANS, BYTES, INT, INTS, STRINGS } from './Base/fields';
import { register } from './Base/ProtocolMap';
import * as messages from './employee';

/** level is the number of levels to gain */
export class EmployeeUpEmployeeLevelPro extends step<EmployeeUpEmployeeLevelOkPro>().of({ employeeId: INT, level: INT }) {}
export class EmployeeUpEmployeeLevelOkPro extends AbstractData.of({ employeeId: INT, level: INT }) {}
export class EmployeeUpgradeEmployeePro extends request<EmployeeUpgradeEmployeeOkPro>().of({ employeeId: INT, upgrade: INT, itemId: INT, itemNum: INT }) {}
export class EmployeeUpgradeEmployeeOkPro extends AbstractData.of({ succeed: BOOLEAN }) {}
/** showItem only asks what a rebirth would return */
export class EmployeeDestroyEmployeePro extends request<EmployeeDestroyEmployeeOkPro>('!showItem').of({ showItem: BOOLEAN, employeeId: INT }) {}
export class EmployeeDestroyEmployeeOkPro extends ItemData.of({ showItem: BOOLEAN }) {}
export class EmployeeUpEmployeeHeartPro extends request<EmployeeUpEmployeeHeartOkPro>().of({ employeeId: INT }) {}
export class EmployeeUpEmployeeHeartOkPro extends AbstractData.of({ success: BOOLEAN }) {}
/** into the line-up, or out of it */
export class EmployeeDefendEmployeePro extends request<EmployeeDefendEmployeeOkPro>().of({ employeeId: INT, defend: INT }) {}
export class EmployeeDefendEmployeeOkPro extends AbstractData.of({ employeeId: INT, defend: INT, relations: INTS }) {}
export class EmployeeUpEmployeeStarPro extends request<EmployeeUpEmployeeStarOkPro>().of({ employeeId: INT }) {}
export class EmployeeUpEmployeeStarOkPro extends AbstractData {}
export class EmployeeUpEmployeeQualityPro extends request<EmployeeUpEmployeeQualityOkPro>().of({ employeeId: INT }) {}
export class EmployeeUpEmployeeQualityOkPro extends AbstractData.of({ employeeId: INT, qualityLevel: INT }) {}
export class EmployeeUpEmployeeSkillPro extends step<EmployeeUpEmployeeSkillOkPro>().of({ employeeId: INT, skillId: INT }) {}
export class EmployeeUpEmployeeSkillOkPro extends AbstractData {}
export class EmployeeActiveEmployeeSkillPro extends request<EmployeeActiveEmployeeSkillOkPro>().of({ employeeId: INT, skillId: INT }) {}
export class EmployeeActiveEmployeeSkillOkPro extends AbstractData {}
/** makes a disciple of enough pieces */
export class EmployeeAddEmployeePro extends request<EmployeeAddEmployeeOkPro>().of({ employeeId: INT }) {}
export class EmployeeAddEmployeeOkPro extends AbstractData {}
export class EmployeeGetEmployeeInfoPro extends question<EmployeeGetEmployeeInfoOkPro>().of({ employeeId: INTS }) {}
/** Records of some or all disciples in lists side by side. Texts within join a disciple's own list by "|". */
export class EmployeeGetEmployeeInfoOkPro extends AbstractData.of({
  id: INTS,
  /** the disciple, as every request names it */
  employeeId: INTS,
  /** 1 in the line-up */
  defend: BYTES,
  /** where the disciple has a seat, or 0 */
  buildingId: INTS,
  combat: STRINGS,
  attack: INTS,
  intelligences: INTS,
  hp: INTS,
  magic: INTS,
  speed: INTS,
  level: INTS,
  exp: STRINGS,
  qualityLevel: INTS,
  star: INTS,
  upgradeLevel: INTS,
  upgradeFail: INTS,
  heartLevel: INTS,
  heartFail: INTS,
  skillIds: STRINGS,
  /** -1 locked, 0 can be activated */
  skillLevels: STRINGS,
  /** the mount's own id, and its kind */
  pet: INTS,
  petId: INTS,
  /** treasure in each slot, or 0 */
  weapons: STRINGS,
  weaponIds: STRINGS,
  relationIds: STRINGS,
  /** below 0: not activated */
  relationLevels: STRINGS,
}) {}
/** activates a fetter, or raises it */
export class EmployeeUpRelationLevelPro extends request<EmployeeUpRelationLevelOkPro>().of({ relationId: INT }) {}
export class EmployeeUpRelationLevelOkPro extends AbstractData.of({ relationId: INT }) {}
export class EmployeeEmployeeGiftMapGetListPro extends question<EmployeeEmployeeGiftMapGetListOkPro>() {}
/** the four regions: generals met and in all, open or not, and the stamina */
export class EmployeeEmployeeGiftMapGetListOkPro extends AbstractData.of({ map: INTS, now: INTS, max: INTS, status: BOOLEANS, openLevel: INTS, mobilityInfo: INTS }) {}
export class EmployeeEmployeeGiftMapOpenPro extends question<EmployeeEmployeeGiftMapOpenOkPro>().of({ map: INT }) {}
/** the generals of a region */
export class EmployeeEmployeeGiftMapOpenOkPro extends AbstractData.of({
  employeeIds: INTS,
  favor: INTS,
  favorLevel: INTS,
  favorFight: BOOLEANS,
  fight: BOOLEANS,
  follow: BOOLEANS,
  status: BOOLEANS,
  giftToday: INTS,
}) {}
export class EmployeeEmployeeGiftFightPro extends request<EmployeeEmployeeGiftFightOkPro>().of({ employeeId: INT }) {}
export class EmployeeEmployeeGiftFightOkPro extends BeginFighting {}
export class EmployeeEmployeeGiftFollowPro extends request<EmployeeEmployeeGiftFollowOkPro>().of({ employeeId: INT, follow: BOOLEAN }) {}
export class EmployeeEmployeeGiftFollowOkPro extends AbstractData {}
export class EmployeeEmployeeGiftFollowListPro extends question<EmployeeEmployeeGiftFollowListOkPro>() {}
export class EmployeeEmployeeGiftFollowListOkPro extends AbstractData.of({ employeeIds: INTS, favor: INTS, favorLevel: INTS, favorFight: BOOLEANS, giftToday: INTS }) {}
export class EmployeeEmployeeGiftGivingPro extends request<EmployeeEmployeeGiftGivingOkPro>().of({ employeeId: INTS }) {}
export class EmployeeEmployeeGiftGivingOkPro extends ItemData {}
/** buys further gifts for a general */
export class EmployeeEmployeeGiftFavorCountPro extends request<EmployeeEmployeeGiftFavorCountOkPro>().of({ employeeId: INT, count: INT }) {}
export class EmployeeEmployeeGiftFavorCountOkPro extends AbstractData {}

register('EMPLOYEE', messages);
