/*
 * Asks to raise a pet's star using a list of materials, and gets materials and petId back, but not
 * id.
 */
import { AbstractData, request } from '../Base/AbstractData';
import { INT, INTS } from '../Base/fields';
import { register } from '../Base/ProtocolMap';
import * as messages from './pet';

export class PetUpPetStarPro extends request<PetUpPetStarOkPro>().of({ id: INT, materials: INTS, petId: INT }) {}
export class PetUpPetStarOkPro extends AbstractData.of({ materials: INTS, petId: INT }) {}

register('PET', messages);
