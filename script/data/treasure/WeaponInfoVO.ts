import { compactReader } from '../../utils/compact';

/** A treasure as other players' lists, lines and links tell of it. */
export class SharedTreasure {
  /** 0: there is none */
  id = 0;
  level = 0;
  combatValues: number | string = 0;
  hp = 0;
  atk = 0;
  starLevel = 0;
  breakLevel = 0;
  intelligence = 0;
  speed = 0;
  skillId = 0;
  skillLevel = 0;
  upgrade = 0;
}
/** each disciple has a list of treasures, of which the first is told */
export const getWeaponInformation = compactReader(SharedTreasure, ['id', ...'abcdefghijk'], list =>
  Array.isArray(list) ? (list[0] ?? {}) : list,
);
