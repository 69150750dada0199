import { AbstractData, ItemData, question, request, step } from './Base/AbstractData';
import { BOOLEAN, BYTES, INT, INTS, STRINGS } from './Base/fields';
import { register } from './Base/ProtocolMap';
import * as messages from './weapon';

/** empty lists ask for all treasures */
export class WeaponGetWeaponInfoPro extends question<WeaponGetWeaponInfoOkPro>().of({ ids: INTS, weaponIds: INTS }) {}
/** Records of some or all treasures in lists side by side. */
export class WeaponGetWeaponInfoOkPro extends AbstractData.of({
  /** the treasure's own id, and its kind */
  ids: INTS,
  weaponIds: INTS,
  /** who wears it, or 0 */
  employeeIds: INTS,
  combats: STRINGS,
  hps: INTS,
  attacks: INTS,
  intelligences: INTS,
  speeds: INTS,
  levels: INTS,
  /** grade 1 to 6, and the step within it, 0 to 10 */
  upgrades: INTS,
  upLevels: INTS,
  stars: INTS,
  skillIds: STRINGS,
  skillLevels: STRINGS,
  skillStatus: INTS,
}) {}
/** makes treasures of fragments */
export class WeaponSynPieceWeaponPro extends request<WeaponSynPieceWeaponOkPro>().of({ weaponId: INT, count: INT }) {}
export class WeaponSynPieceWeaponOkPro extends ItemData.of({ weaponId: INT, count: INT }) {}
/** decomposes treasures; showItem only asks what that would return */
export class WeaponSelfWeaponPro extends request<WeaponSelfWeaponOkPro>('!showItem').of({ showItem: BOOLEAN, ids: INTS, weaponIds: INTS }) {}
export class WeaponSelfWeaponOkPro extends ItemData.of({ showItem: BOOLEAN }) {}
/** makes a treasure new again; showItem only asks what that would return */
export class WeaponDestroyWeaponPro extends request<WeaponDestroyWeaponOkPro>('!showItem').of({ showItem: BOOLEAN, id: INT, weaponId: INT }) {}
export class WeaponDestroyWeaponOkPro extends ItemData.of({ showItem: BOOLEAN }) {}
/** index is the disciple's slot; employeeId 0 takes the treasure off */
export class WeaponWearWeaponPro extends request<WeaponWearWeaponOkPro>().of({ id: INT, weaponId: INT, employeeId: INT, index: INT }) {}
export class WeaponWearWeaponOkPro extends AbstractData.of({ id: INT, weaponId: INT }) {}
/** breaks through to the next grade */
export class WeaponUpgradeWeaponPro extends step<WeaponUpgradeWeaponOkPro>().of({ id: INT, weaponId: INT }) {}
export class WeaponUpgradeWeaponOkPro extends AbstractData {}
/** refines by one step */
export class WeaponRandomWeaponPro extends step<WeaponRandomWeaponOkPro>().of({ id: INT, weaponId: INT }) {}
export class WeaponRandomWeaponOkPro extends AbstractData {}
/** upLevel is the number of levels to gain */
export class WeaponUpWeaponLevelPro extends step<WeaponUpWeaponLevelOkPro>().of({ id: INT, weaponId: INT, upLevel: INT }) {}
export class WeaponUpWeaponLevelOkPro extends AbstractData {}
/** materials are the treasures that it consumes */
export class WeaponUpStarWeaponPro extends request<WeaponUpStarWeaponOkPro>().of({ id: INT, materials: INTS, weaponId: INT }) {}
export class WeaponUpStarWeaponOkPro extends AbstractData.of({ materials: INTS, weaponId: INT }) {}
/** operation 1 keeps what the last wash gave, 0 drops it */
export class WeaponRecordWeaponRandomPro extends request<WeaponRecordWeaponRandomOkPro>().of({ id: INT, weaponId: INT, operation: INT }) {}
export class WeaponRecordWeaponRandomOkPro extends AbstractData {}
/** an empty list asks for all suits */
export class WeaponGetWeaponRelationInfoPro extends question<WeaponGetWeaponRelationInfoOkPro>().of({ ids: INTS }) {}
/** status 1 can be activated, 2 is active */
export class WeaponGetWeaponRelationInfoOkPro extends AbstractData.of({ ids: INTS, weaponIds: STRINGS, weaponIdStatus: STRINGS, status: INTS }) {}
export class WeaponActiveWeaponRelationPro extends request<WeaponActiveWeaponRelationOkPro>().of({ id: INT }) {}
export class WeaponActiveWeaponRelationOkPro extends ItemData.of({ id: INT }) {}
export class WeaponGetWeaponsStatusPro extends question<WeaponGetWeaponsStatusOkPro>() {}
/** the catalogue: 0 never owned, 1 its reward waits, 2 taken */
export class WeaponGetWeaponsStatusOkPro extends AbstractData.of({ weaponId: INTS, status: BYTES }) {}
/** the reward for a first treasure of its kind */
export class WeaponReceiveWeaponPro extends request<WeaponReceiveWeaponOkPro>().of({ weaponId: INT }) {}
export class WeaponReceiveWeaponOkPro extends ItemData {}

register('WEAPON', messages);
