import { ConfigHelper } from '../../config/ConfigHelper';
import type { Feature } from '../../names/enums';
import { player } from './PlayerInfoModel';

/** whether the sect has reached the level of a function */
export const isOpenAt = (id: Feature) =>
  player().playerInfo.playerLevel >= (ConfigHelper.getFunctionConfig(id)?.player_level ?? Infinity);
