import { AbstractData, ItemData, question, request, step } from './Base/AbstractData';
import { BOOLEAN, INT, INTS, STRINGS } from './Base/fields';
import { register } from './Base/ProtocolMap';
import * as messages from './pet';

/** without isUpLevel it only asks for the cost */
export class PetUpPetLevelPro extends step<PetUpPetLevelOkPro>('isUpLevel').of({ id: INT, petId: INT, isUpLevel: BOOLEAN }) {}
/** costNum is what the next level needs */
export class PetUpPetLevelOkPro extends AbstractData.of({ costNum: INT, upLevel: BOOLEAN }) {}
/** washes one part */
export class PetRandomPetPartPro extends request<PetRandomPetPartOkPro>().of({ id: INT, petId: INT, partIndex: INT }) {}
/** the part's new score, 0 to 30 */
export class PetRandomPetPartOkPro extends AbstractData.of({ randomId: INT }) {}
/** breeds mounts: each text joins those that one consumes by "|" */
export class PetUpGradePetPro extends request<PetUpGradePetOkPro>().of({ ids: STRINGS, petIds: INTS }) {}
export class PetUpGradePetOkPro extends ItemData {}
/** makes a mount new again */
export class PetDestroyPetPro extends request<PetDestroyPetOkPro>().of({ id: INT, petId: INT }) {}
export class PetDestroyPetOkPro extends ItemData {}
/** lets mounts go */
export class PetSelfPetPro extends request<PetSelfPetOkPro>().of({ ids: INTS, petIds: INTS }) {}
export class PetSelfPetOkPro extends ItemData.of({ ids: INTS, petIds: INTS }) {}
export class PetGetPetInfoPro extends question<PetGetPetInfoOkPro>().of({ ids: INTS, petIds: INTS }) {}
/** Records of some or all mounts in lists side by side; parts joins the scores of each by "|". */
export class PetGetPetInfoOkPro extends AbstractData.of({
  ids: INTS,
  petIds: INTS,
  employeeIds: INTS,
  combats: STRINGS,
  hps: INTS,
  attacks: INTS,
  intelligences: INTS,
  magics: INTS,
  speeds: INTS,
  levels: INTS,
  levelCosts: INTS,
  parts: STRINGS,
}) {}
export class PetUpdatePetEmployeePro extends request<PetUpdatePetEmployeeOkPro>().of({ id: INT, petId: INT, employeeId: INT }) {}
export class PetUpdatePetEmployeeOkPro extends AbstractData {}

register('PET', messages);
