import { AbstractData, ItemData } from './Base/AbstractData';
import { register } from './Base/ProtocolMap';
import { BOOLEAN, INT, INTS, STRINGS } from './Base/fields';
import * as messages from './pet';

export class PetUpPetLevelPro extends AbstractData.of({ id: INT, petId: INT, isUpLevel: BOOLEAN }) {}
export class PetUpPetLevelOkPro extends AbstractData.of({ costNum: INT, upLevel: BOOLEAN }) {}
export class PetRandomPetPartPro extends AbstractData.of({ id: INT, petId: INT, partIndex: INT }) {}
export class PetRandomPetPartOkPro extends AbstractData.of({ randomId: INT }) {}
export class PetUpGradePetPro extends AbstractData.of({ ids: STRINGS, petIds: INTS }) {}
export class PetUpGradePetOkPro extends ItemData {}
export class PetDestroyPetPro extends AbstractData.of({ id: INT, petId: INT }) {}
export class PetDestroyPetOkPro extends ItemData {}
export class PetSelfPetPro extends AbstractData.of({ ids: INTS, petIds: INTS }) {}
export class PetSelfPetOkPro extends ItemData.of({ ids: INTS, petIds: INTS }) {}
export class PetGetPetInfoPro extends AbstractData.of({ ids: INTS, petIds: INTS }) {}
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
export class PetUpdatePetEmployeePro extends AbstractData.of({ id: INT, petId: INT, employeeId: INT }) {}
export class PetUpdatePetEmployeeOkPro extends AbstractData {}
export class PetUpPetStarPro extends AbstractData.of({ id: INT, materials: INTS, petId: INT }) {}
export class PetUpPetStarOkPro extends AbstractData.of({ materials: INTS, petId: INT }) {}

register('PET', messages);
