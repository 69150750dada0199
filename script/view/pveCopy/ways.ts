import { ConfigHelper } from '../../config/ConfigHelper';
import { ConfigManager } from '../../config/ConfigManager';
import type { PlayWayConfig } from '../../config/rows';
import { player } from '../../data/player/PlayerInfoModel';
import { RedDotControl } from '../../data/redDot/RedDotControl';
import { redDotType } from '../../names/enums';

/** what a player needs for something: a row that names it */
interface Gate {
  player_level: number;
  vip_level: number;
  point_id: number;
}
/** the ways that the hub lists */
const LISTED = 1;
export const waysOfHub = () =>
  ConfigManager.getConfig('PlayWayConfig')!.filter(({ type }) => type === LISTED);

export function missingFor({ player_level, vip_level, point_id }: Gate) {
  const { playerLevel, playerVipLevel, pointId } = player().playerInfo;
  return { level: playerLevel < player_level, vip: playerVipLevel < vip_level, point: pointId < point_id };
}
export const reaches = (gate: Gate) => !Object.values(missingFor(gate)).includes(true);
export function isOpenWay({ function_id }: PlayWayConfig) {
  const row = ConfigHelper.getFunctionConfig(function_id);
  return !!row && reaches(row);
}

/** something besides stamina waits there */
export function calls({ function_id }: PlayWayConfig) {
  const key = ConfigHelper.getFunctionConfig(function_id)?.redKey;
  return !!key && RedDotControl.interest.isLit(redDotType[key as keyof typeof redDotType]);
}

/** what the server says of the copies' stamina */
export interface Stamina {
  mobilityIds: number[];
  mobilityInfos: string[];
}
/** when there is more of one of them, in epoch seconds; 0 when all are full */
export function nextOf({ mobilityInfos }: Stamina) {
  const moments = mobilityInfos.map(info => Number(info.split('|')[1])).filter(Boolean);
  return moments.length ? Math.min(...moments) : 0;
}
/** how much there is of a kind; nothing for one that it doesn't tell */
export function amountOf({ mobilityIds, mobilityInfos }: Stamina, kind: number) {
  const info = mobilityInfos[mobilityIds.indexOf(kind)];
  return kind > 0 && info ? Math.trunc(Number(info.split('|')[0])) : undefined;
}
