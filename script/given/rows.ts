// Looks into the configuration tables.
import { ConfigHelper } from '../config/ConfigHelper';

/** The picture of a head; it is the same for all roles. */
export function getRoleHead(_roleId: number, headId: number) {
  return ConfigHelper.getDecorationConfig(headId)?.image;
}
export function getDiscipleRealm(level: number) {
  return String(level);
}
export function onGetBuildingLevelConfig(buildingId: number, level: number) {
  return ConfigHelper.getBuildingLevelConfig(buildingId, level);
}
/** a disciple of a player, or one of an enemy, whose ids are longer */
export function getDiscipleConfig(id: string) {
  return id.length <= 5 ? ConfigHelper.getEmployeeConfig(id) : ConfigHelper.getNpcEmployeeConfig(id);
}
/** How strong one of the effects is that a row lists. */
export function getEffectValue(row: { effect_ids?: string; effect_nums?: string }, effectId: number) {
  const place = row.effect_ids?.split('|').indexOf(String(effectId)) ?? -1,
    value = row.effect_nums?.split('|')[place];
  return value === undefined ? undefined : Number(value);
}
