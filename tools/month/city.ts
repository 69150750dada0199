// How he keeps his city: he gathers, builds what is furthest behind, hires workers and fills the offices.
import { INDUSTRY, population } from '@content/economy';
import { rowsOf } from '@content/tables';
import { GoodId } from '@script/names/enums/goods';
import { ArchitectureID } from '@script/names/enums/world';
import {
  BuildingActiveMineBuildingPro,
  BuildingAutoUpdateBuildingEmployeePro,
  BuildingBuyExchangeCoinPro,
  BuildingExchangeCoinPro,
  BuildingReceiveMineIncomePro,
  BuildingRecruitWorkerPro,
  BuildingUpgradeBuildingPro,
} from '@script/proto/building';
import { TradeBuyItemPro } from '@script/proto/trade';
import { capacity, city } from '../../server/building';
import { sum } from '../../server/frame';
import { type Hand, nameOf } from './hand';

export const MATERIALS = [GoodId.Wood, GoodId.Iron, GoodId.Stone, GoodId.Grain];
/** by building and level */
export const STEPS = new Map(
  rowsOf('BuildingLevelConfig').map(row => [`${row.building_id} ${row.level}`, row]),
);
const BUILDINGS = rowsOf('BuildingConfig'),
  IDS = BUILDINGS.map(({ id }) => id),
  FIELDS = BUILDINGS.flatMap(({ id, coin_id }) => (MATERIALS.includes(coin_id) ? id : [])),
  rowOf = (id: number) => BUILDINGS.find(row => row.id === id)!,
  /** where workers are worth most comes first */
  WORKPLACES = [
    ...INDUSTRY.toReversed(),
    ...IDS.filter(id => id > 105 && rowOf(id).worker),
    ...IDS.filter(id => id <= 10),
  ],
  { Basilika: HALL, Mingju: HOUSES, Jishi: MARKET, Martialart: GROUND } = ArchitectureID,
  WRITS = ['营造令', '采办令'],
  SUPPLIES = [...WRITS, ...MATERIALS.map(nameOf)],
  JADE_SHOP = 10,
  /** for a round of building */
  MOST_TRADES = 4,
  offers = rowsOf('ShopConfig').filter(({ type, name }) => type === JADE_SHOP && WRITS.includes(name));

/** levels by which a building may be ahead of the others before its turn comes */
const lead = (id: number) =>
  id === HALL ? 4 : INDUSTRY.includes(id) ? 2 : [MARKET, GROUND].includes(id) ? -3 : 0;
export const gather = (hand: Hand) => hand.does(BuildingReceiveMineIncomePro, { buildIds: FIELDS });

function build(hand: Hand) {
  const levelOf = (id: number) => city(hand.player)[id]!.level,
    limitOf = (id: number) => (id === HALL ? hand.player.level : levelOf(HALL)),
    isReady = (id: number) => {
      const step = STEPS.get(`${id} ${levelOf(id)}`)!;
      return (
        levelOf(id) < rowOf(id).max_level &&
        step.player_level <= limitOf(id) &&
        hand.affords(`${step.resource_ids}|${step.item_ids}`, `${step.resource_nums}|${step.item_nums}`)
      );
    },
    standing = IDS.filter(levelOf);
  let steps = 0;
  for (let before = -1; before < steps;) {
    before = steps;
    // what the last round lacks is what stops him
    for (const name of SUPPLIES) hand.missed.delete(name);
    standing.sort((one, other) => levelOf(one) - lead(one) - levelOf(other) + lead(other));
    for (const buildingId of standing)
      if (isReady(buildingId) && hand.does(BuildingUpgradeBuildingPro, { buildingId })) steps++;
    if (before < steps) gather(hand);
  }
  return steps;
}
/** a load of each material that is wanting */
const order = (hand: Hand) =>
  MATERIALS.filter(id => hand.missed.has(nameOf(id))).filter(itemId =>
    hand.does(BuildingBuyExchangeCoinPro, { itemId, buyNum: 1 }),
  ).length > 0;
/** gives half of what fills the warehouse for what is wanting */
function exchange(hand: Hand) {
  const { player } = hand,
    wanted = MATERIALS.filter(id => hand.missed.has(nameOf(id))),
    plenty = MATERIALS.find(id => player.owns(id) > 0.8 * capacity(player));
  if (!plenty) return false;
  const costNum = Math.floor(player.owns(plenty) / 2);
  return wanted.some(coinId => hand.does(BuildingExchangeCoinPro, { costId: plenty, coinId, costNum }));
}
/** as many writs as the next step lacks */
const buyWrits = (hand: Hand) =>
  offers.some(
    ({ name, id, shop_item_id, shop_item_num }) =>
      hand.missed.has(name) &&
      hand.does(TradeBuyItemPro, {
        ...{ shopType: JADE_SHOP, shopId: id, itemId: shop_item_id, itemNum: shop_item_num },
        buyCount: Math.ceil(hand.missed.get(name)! / +shop_item_num),
      }),
  );

/** as many workers as the houses hold */
function hire(hand: Hand) {
  const buildings = city(hand.player),
    room = () =>
      population(buildings[HOUSES]!.level) - sum(Object.values(buildings), ({ workers }) => workers);
  for (const buildingId of WORKPLACES.filter(id => buildings[id]!.level))
    for (const inviteNum of [5, 1])
      while (room() >= inviteNum && hand.does(BuildingRecruitWorkerPro, { buildingId, inviteNum }));
}

/** what the fields have ready, one after the other */
export function harvest(hand: Hand) {
  for (const id of FIELDS) hand.does(BuildingReceiveMineIncomePro, { buildIds: [id] });
  hand.does(BuildingBuyExchangeCoinPro, { itemId: GoodId.FieldOrder, buyNum: 1 });
}
/** tells how many steps were built */
export function keepCity(hand: Hand) {
  const buildings = city(hand.player),
    isReady = ({ id, open_level }: (typeof BUILDINGS)[number]) =>
      !buildings[id]!.level && (id <= 10 || buildings[HALL]!.level >= open_level);
  gather(hand);
  for (const { id } of BUILDINGS.filter(isReady))
    hand.does(BuildingActiveMineBuildingPro, { buildingId: id });
  let steps = build(hand);
  for (let trades = 0; trades < MOST_TRADES && (buyWrits(hand) || exchange(hand) || order(hand)); trades++)
    steps += build(hand);
  hire(hand);
  for (const auto of [0, 1])
    hand.does(BuildingAutoUpdateBuildingEmployeePro, { auto, buildId: INDUSTRY[0]! });
  return steps;
}
