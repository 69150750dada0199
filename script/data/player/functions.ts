import { ConfigHelper } from '../../config/ConfigHelper';
import { player } from './PlayerInfoModel';

/** FunctionConfig row of the city's affairs */
export const AFFAIRS = 116;

/** whether the sect has reached the level of a function */
export const isOpenAt = (id: number) =>
  player().playerInfo.playerLevel >= (ConfigHelper.getFunctionConfig(id)?.player_level ?? Infinity);
