// How the player stands with the generals whom he visits.
import { ConfigHelper } from '../../config/ConfigHelper';
import { ConfigManager } from '../../config/ConfigManager';
import type {
  EmployeeEmployeeGiftFollowListOkPro,
  EmployeeEmployeeGiftMapOpenOkPro,
} from '../../proto/employee';
import { recordsIn } from '../../utils/columns';

/** by the region's number, which begins with 1 */
const REGIONS = ['蛮夷地区', '江南地区', '巴蜀地区', '中原地区'];
export const regionName = (map: number) => REGIONS[map - 1] ?? '';

export interface Friend {
  employeeId: number;
  /** all favour that he has won */
  favor: number;
  favorLevel: number;
  /** a duel is due, and not a gift */
  favorFight: boolean;
  /** gifts that the general still takes today */
  giftToday: number;
}
export interface Host extends Friend {
  /** they have fought a duel */
  fight: boolean;
  follow: boolean;
  /** the player knows him */
  status: boolean;
}
const FRIEND = 'employeeId favor favorLevel favorFight giftToday';
export const friendsIn = (
  list: EmployeeEmployeeGiftFollowListOkPro | EmployeeEmployeeGiftMapOpenOkPro,
): Friend[] => recordsIn(list, FRIEND);
export const hostsIn = (region: EmployeeEmployeeGiftMapOpenOkPro): Host[] =>
  recordsIn(region, `${FRIEND} fight follow status`);

/** how many gifts a general takes in a day at his level of favour */
export const allowanceOf = ({ employeeId, favorLevel }: Friend) =>
  ConfigHelper.getEmployeeGiftFavorConfig(employeeId, favorLevel)?.gift ?? 0;

const stepsOf = ({ employeeId }: Friend) =>
  ConfigManager.getConfigListByType('EmployeeGiftFavorConfig', employeeId);
/** the favour at which a general has nothing more to ask for */
export const fullFavour = (friend: Friend) => stepsOf(friend).at(-1)?.favor ?? 0;

/** a level of favour on the way to the highest one */
export interface Marker {
  index: number;
  unLock: boolean;
  /** the favour at which it begins */
  value: number;
  /** the way to it that has been made: 1 and more when it is reached */
  per: number;
}
/** the highest first */
export function markersOf(friend: Friend): Marker[] {
  const { favor, favorLevel } = friend,
    rows = stepsOf(friend),
    begins = [0, ...rows.map(row => row.favor)];
  return rows
    .map(({ level }, index) => ({
      index,
      unLock: favorLevel >= level,
      value: begins[index]!,
      per: !index ? 1 : favor > begins[index - 1]! ? favor / begins[index]! : 0,
    }))
    .reverse();
}
