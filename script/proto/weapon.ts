import { AbstractData, ItemData } from './Base/AbstractData';
import { register } from './Base/ProtocolMap';
import { BOOLEAN, BYTES, INT, INTS, STRINGS } from './Base/fields';
import * as messages from './weapon';

export class WeaponGetWeaponInfoPro extends AbstractData.of({ ids: INTS, weaponIds: INTS }) {}
export class WeaponGetWeaponInfoOkPro extends AbstractData.of({
  ids: INTS,
  weaponIds: INTS,
  employeeIds: INTS,
  combats: STRINGS,
  hps: INTS,
  attacks: INTS,
  intelligences: INTS,
  speeds: INTS,
  levels: INTS,
  upgrades: INTS,
  upLevels: INTS,
  stars: INTS,
  skillIds: STRINGS,
  skillLevels: STRINGS,
  skillStatus: INTS,
}) {}
export class WeaponSynPieceWeaponPro extends AbstractData.of({ weaponId: INT, count: INT }) {}
export class WeaponSynPieceWeaponOkPro extends ItemData.of({ weaponId: INT, count: INT }) {}
export class WeaponSelfWeaponPro extends AbstractData.of({ showItem: BOOLEAN, ids: INTS, weaponIds: INTS }) {}
export class WeaponSelfWeaponOkPro extends ItemData.of({ showItem: BOOLEAN }) {}
export class WeaponDestroyWeaponPro extends AbstractData.of({ showItem: BOOLEAN, id: INT, weaponId: INT }) {}
export class WeaponDestroyWeaponOkPro extends ItemData.of({ showItem: BOOLEAN }) {}
export class WeaponWearWeaponPro extends AbstractData.of({ id: INT, weaponId: INT, employeeId: INT, index: INT }) {}
export class WeaponWearWeaponOkPro extends AbstractData.of({ id: INT, weaponId: INT }) {}
export class WeaponUpgradeWeaponPro extends AbstractData.of({ id: INT, weaponId: INT }) {}
export class WeaponUpgradeWeaponOkPro extends AbstractData {}
export class WeaponRandomWeaponPro extends AbstractData.of({ id: INT, weaponId: INT }) {}
export class WeaponRandomWeaponOkPro extends AbstractData {}
export class WeaponUpWeaponLevelPro extends AbstractData.of({ id: INT, weaponId: INT, upLevel: INT }) {}
export class WeaponUpWeaponLevelOkPro extends AbstractData {}
export class WeaponUpStarWeaponPro extends AbstractData.of({ id: INT, materials: INTS, weaponId: INT }) {}
export class WeaponUpStarWeaponOkPro extends AbstractData.of({ materials: INTS, weaponId: INT }) {}
export class WeaponRecordWeaponRandomPro extends AbstractData.of({ id: INT, weaponId: INT, operation: INT }) {}
export class WeaponRecordWeaponRandomOkPro extends AbstractData {}
export class WeaponGetWeaponRelationInfoPro extends AbstractData.of({ ids: INTS }) {}
export class WeaponGetWeaponRelationInfoOkPro extends AbstractData.of({ ids: INTS, weaponIds: STRINGS, weaponIdStatus: STRINGS, status: INTS }) {}
export class WeaponActiveWeaponRelationPro extends AbstractData.of({ id: INT }) {}
export class WeaponActiveWeaponRelationOkPro extends ItemData.of({ id: INT }) {}
export class WeaponGetWeaponsStatusPro extends AbstractData {}
export class WeaponGetWeaponsStatusOkPro extends AbstractData.of({ weaponId: INTS, status: BYTES }) {}
export class WeaponReceiveWeaponPro extends AbstractData.of({ weaponId: INT }) {}
export class WeaponReceiveWeaponOkPro extends ItemData {}

// The server knows no ids for these: they never travel.
export class WeaponSynChipWeaponPro extends AbstractData.of({ itemId: INT }) {}
export class WeaponSynChipWeaponOkPro extends AbstractData {}
export class WeaponUpgrapeWeaponPro extends AbstractData.of({ id: INT, weaponId: INT }) {}
export class WeaponUpgrapeWeaponOkPro extends AbstractData {}

register('WEAPON', messages);
