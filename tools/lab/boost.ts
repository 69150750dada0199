import { rowsById, rowsOf, settings } from '@content/tables';
import { ItemType } from '@script/names/enums/goods';
import { Tunable } from '@script/names/enums/tunables';
import { meet } from '../../server/beauty';
import { city } from '../../server/building';
import { campaign } from '../../server/campaign';
import { numbers, type Player, profile } from '../../server/frame';

const PLENTY: Partial<Record<ItemType, number>> = {
  [ItemType.Currency]: 10_000_000,
  [ItemType.Disciple]: 1,
  [ItemType.Pet]: 1,
  [ItemType.Treasure]: 1,
};
const FIRST_BEAUTY = numbers(settings(Tunable.FirstBeauties).value1)[0]!;
/** Gives a player what he needs to see everything, and with a level of the houses a city; tells which goods could not
 *  be given. */
export function boost(player: Player, { level = 40, vip = 12, points = 300, rich = true, houses = 0 } = {}) {
  Object.assign(profile(player), { level, vip });
  const failed: string[] = [],
    stages = rowsOf('PointChallengeConfig');
  for (const { id, type } of rich ? rowsOf('ShopItemConfig') : [])
    try {
      player.grant(id, PLENTY[type as ItemType] ?? 500);
    } catch (error) {
      failed.push(`${id}: ${error}`);
    }
  // nobody with a name as his is still to choose his first beauty
  meet(player, FIRST_BEAUTY);
  for (const [id, house] of Object.entries(city(player)))
    house.level = Math.max(house.level, Math.min(houses, rowsById('BuildingConfig').get(+id)!.max_level));
  campaign(player).cleared = stages[Math.min(points, stages.length) - 1]?.id ?? 0;
  return failed;
}
