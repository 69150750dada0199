/*
 * Declares the messages about employees: drugs, job changes, skills, aptitude and gifts, plus a
 * test pair covering the field types. Requests and questions name their reply as a type argument,
 * and the closing register call receives the module's exports under EMPLOYEE.
 */
import { AbstractData, ItemData, question, request } from '../Base/AbstractData';
import { BOOLEAN, BOOLEANS, BYTE, BYTES, INT, INTS, SHORT, SHORTS, STRING, STRINGS } from '../Base/fields';
import { register } from '../Base/ProtocolMap';
import * as messages from './employee';

export class EmployeeUseDrugPro extends request<EmployeeUseDrugOkPro>().of({ autoType: BYTE, employeeId: INT, itemId: INT, itemNum: INT }) {}
/**
 * The request names one itemId, but the reply has lists, so a single use can report several drugs.
 */
export class EmployeeUseDrugOkPro extends AbstractData.of({ drugIds: INTS, drugNums: INTS }) {}
export class EmployeeGetDrugInfoPro extends question<EmployeeGetDrugInfoOkPro>().of({ employeeId: INT }) {}
/**
 * expDrug is one value for the employee; drugNum and drugMax are read at the index of their
 * drugId.
 */
export class EmployeeGetDrugInfoOkPro extends AbstractData.of({ drugId: INTS, drugNum: INTS, drugMax: INTS, expDrug: INT }) {}
export class EmployeeUpdateEmployeeJobPro extends request<EmployeeUpdateEmployeeJobOkPro>().of({ employeeId: INT, jobId: INT }) {}
/**
 * Returns the employeeId without the job, so the caller must remember the jobId it sent.
 */
export class EmployeeUpdateEmployeeJobOkPro extends AbstractData.of({ employeeId: INT }) {}
export class EmployeeSaveTestPro extends request<EmployeeSaveTestOkPro>().of({ num: INT }) {}
/** one field of each type */
export class EmployeeSaveTestOkPro extends ItemData.of({
  byteType: BYTE,
  booleanType: BOOLEAN,
  shortType: SHORT,
  intType: INT,
  stringType: STRING,
  byteTypes: BYTES,
  booleanTypes: BOOLEANS,
  shortTypes: SHORTS,
  intTypes: INTS,
  stringTypes: STRINGS,
}) {}

// The server knows no ids for these: they never travel.
export class EmployeeDestroyEmployeeSkillPro extends request<EmployeeDestroyEmployeeSkillOkPro>('!show').of({ show: BOOLEAN, employeeId: INT, skillId: INT }) {}
export class EmployeeDestroyEmployeeSkillOkPro extends ItemData {}
export class EmployeeUpEmployeeAptitudePro extends request<EmployeeUpEmployeeAptitudeOkPro>().of({ employeeId: INT }) {}
export class EmployeeUpEmployeeAptitudeOkPro extends AbstractData {}
export class EmployeeGetEmployeeListPro extends question<EmployeeGetEmployeeListOkPro>() {}
/**
 * playerEmployeeId and employeeId are two different id lists, so do not look up one with a value
 * from the other.
 */
export class EmployeeGetEmployeeListOkPro extends AbstractData.of({ playerEmployeeId: INTS, employeeId: INTS, level: INTS, star: INTS, qualityLevel: INTS }) {}
export class EmployeeGetEmployeeGiftMapListPro extends question<EmployeeGetEmployeeGiftMapListOkPro>() {}
export class EmployeeGetEmployeeGiftMapListOkPro extends AbstractData.of({ map: INTS, now: INTS, max: INTS, status: BOOLEANS, openLevel: INTS, mobilityInfo: INTS }) {}

// The module's import of itself is harmless because messages is first used here, after the classes
// above exist.
register('EMPLOYEE', messages);
