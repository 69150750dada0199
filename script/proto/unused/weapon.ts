/*
 * Declares two weapon requests with empty answers. They are registered under WEAPON, the name that
 * script/proto/weapon.ts uses for its own exports too.
 */
import { AbstractData, request } from '../Base/AbstractData';
import { INT } from '../Base/fields';
import { register } from '../Base/ProtocolMap';
import * as messages from './weapon';

// The server knows no ids for these: they never travel.
export class WeaponSynChipWeaponPro extends request<WeaponSynChipWeaponOkPro>().of({ itemId: INT }) {}
export class WeaponSynChipWeaponOkPro extends AbstractData {}
export class WeaponUpgrapeWeaponPro extends request<WeaponUpgrapeWeaponOkPro>().of({ id: INT, weaponId: INT }) {}
export class WeaponUpgrapeWeaponOkPro extends AbstractData {}

register('WEAPON', messages);
