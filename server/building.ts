// The city: what stands there, what it makes, and who works in it.
import { exchange, output, population, range, store } from '@content/economy';
import { rowsById, rowsOf } from '@content/tables';
import { GoodId } from '@script/names/enums/goods';
import { WAGE } from '@script/names/enums/rules';
import { ArchitectureID } from '@script/names/enums/world';
import {
  BuildingActiveMineBuildingOkPro,
  BuildingActiveMineBuildingPro,
  BuildingGetBuildingInfoOkPro,
  BuildingGetBuildingInfoPro,
  BuildingGetMineInfoOkPro,
  BuildingGetMineInfoPro,
  BuildingReceiveMineIncomeOkPro,
  BuildingReceiveMineIncomePro,
  BuildingRecruitWorkerOkPro,
  BuildingRecruitWorkerPro,
  BuildingUpgradeBuildingOkPro,
  BuildingUpgradeBuildingPro,
} from '@script/proto/building';
import { cardBonus } from './cards';
import {
  type Growing,
  type Player,
  COINS,
  awake,
  change,
  figure,
  growing,
  grown,
  mirror,
  on,
  part,
  refuse,
  regrow,
  reply,
  sum,
} from './frame';
import { gradeOf } from './grades';
import { additionOf } from './officials';
import { treasuryOf } from './treasury';
import { unionBonus } from './unions';

const {
    Basilika: KING_HALL,
    Mingju: HOUSES,
    Changku: WAREHOUSE,
    Jishi: MARKET,
    Treasury: TREASURY,
  } = ArchitectureID,
  /** EffectConfig ids */
  COIN_OUTPUT = 11,
  ROOM = 19,
  /** a campaign point opens the building, and not a level of the King hall */
  FIRST_POINT = 1000;
/**
 * A step is found by building id and level joined with a space. Upgrades look it up by the level
 * before they raise it, so the row for level 3 holds the price and the condition of going from 3
 * to 4.
 */
const BUILDINGS = rowsById('BuildingConfig'),
  STEPS = new Map(rowsOf('BuildingLevelConfig').map(row => [`${row.building_id} ${row.level}`, row]));
export const rowOf = (id: number) => BUILDINGS.get(id) ?? refuse('没有这座建筑');
/**
 * The coin_id sorts the buildings: COINS makes an industry, a higher id a field whose material
 * waits to be collected, and a lower one neither. The treasury is kept out of the industries, so
 * it adds nothing to incomeParts. The King hall's id is also the border below which an industry
 * counts as a fief.
 */
const isIndustry = (id: number) => rowOf(id).coin_id === COINS && id !== TREASURY,
  isFief = (id: number) => id < KING_HALL,
  isField = (id: number) => rowOf(id).coin_id > COINS;

interface Building {
  /** 0 until it is built */
  level: number;
  /**
   * hiring holds this to the limit of the player's grade, and the sum over the city to the
   * population of the houses
   */
  workers: number;
  /** disciple in each open seat, 0 for a free one */
  seats: number[];
  /** material that waits to be collected */
  stock: Growing;
}
/** buildings by their id */
export const city = part('city', () =>
  Object.fromEntries(
    [...BUILDINGS.keys()].map((id): [number, Building] => [
      id,
      { level: id === KING_HALL || id === TREASURY ? 1 : 0, workers: 0, seats: [], stock: growing() },
    ]),
  ),
);
awake('city', city, (_, id) => BUILDINGS.has(id));
/**
 * The comma runs rowOf first, only for its refusal of an unknown id, before the city is read.
 */
const buildingOf = (player: Player, id: number) => (rowOf(id), city(player)[id]!),
  levelOf = (player: Player, id: number) => buildingOf(player, id).level;

/** What a building makes each second: by itself, by its workers, by its officials, by the King hall's good order, and
 *  by cards and arts of the union, which only raise what it makes in coins. */
function outputsOf(player: Player, id: number) {
  // Workers and King hall levels count in hundredths of the base, officials in thousandths. With a
  // base of 200, 10 workers, an addition of 50 and a hall of level 3 the parts are 200, 20, 10 and
  // 6, together 236. The month card and a union bonus of 5 then give 0.15 of that, 35.4, as the
  // fifth part. Outside the industries the fifth part stays in place as 0.
  const { level, workers } = buildingOf(player, id),
    base = output(id, level),
    own = [
      base,
      (base * workers) / 100,
      (base * addedBy(player, id)) / 1000,
      (base * levelOf(player, KING_HALL)) / 100,
    ],
    bonus = isIndustry(id) ? cardBonus(player, isFief(id)) + unionBonus(player, COIN_OUTPUT) / 100 : 0;
  return [...own, sum(own) * bonus];
}
const outputOf = (player: Player, id: number) => sum(outputsOf(player, id));
/** What each building adds to the city's income. The game counts whole coins, and loses none between the parts. */
export function incomeParts(player: Player) {
  // Both totals run on through all parts of all industries, so a fraction left by one part is
  // carried into the next. Three parts of 1.6 become 1, 2 and 1, which is 4, the floor of 4.8;
  // rounding each down by itself would give 3.
  let made = 0,
    counted = 0;
  const wholeCoins = (part: number) => {
    made += part;
    const coins = Math.floor(made) - counted;
    counted += coins;
    return coins;
  };
  return [...BUILDINGS.keys()]
    .filter(isIndustry)
    .map(id => ({ id, parts: outputsOf(player, id).map(wholeCoins) }));
}

figure('building', levelOf);
figure('workers', (player, id) => buildingOf(player, id).workers);
figure('cityIncome', player => sum(incomeParts(player), ({ parts }) => sum(parts)));

/** seats that are open, free ones as 0 */
export function seatsOf(player: Player, id: number) {
  // enter_level lists the level that opens each seat: with 1|5|10 a building of level 5 has two
  // seats. A closed seat yields an empty list, which flatMap drops, so places here match those in
  // seats as long as the levels ascend. A row without levels must be caught first, because
  // splitting an empty text still gives one entry, and that would count as level 0 and open a
  // seat.
  const { level, seats } = buildingOf(player, id),
    opens = rowOf(id).enter_level;
  return opens
    ? opens.split('|').flatMap((from, seat) => (level >= Number(from) ? (seats[seat] ?? 0) : []))
    : [];
}
const additionsOf = (player: Player, id: number) =>
  seatsOf(player, id).map(disciple => additionOf(player, rowOf(id), disciple));
export const addedBy = (player: Player, id: number) => sum(additionsOf(player, id));

/** what the warehouse holds of each material, and what buildings tell the game beside their level */
export const capacity = (player: Player) =>
    Math.floor(store(Math.max(1, levelOf(player, WAREHOUSE))) * (1 + unionBonus(player, ROOM) / 100)),
  EXTRAS: Record<number, (player: Player) => string> = {
    // The order of the properties in the treasury's object is the order of the values in this
    // text.
    [TREASURY]: player => Object.values(treasuryOf(player)).join('|'),
    [WAREHOUSE]: player => Array(4).fill(capacity(player)).join('|'),
    [HOUSES]: player => `${population(levelOf(player, HOUSES))}`,
    // a good there and back never becomes more
    [MARKET]: player => `${Math.min(1000, exchange(levelOf(player, MARKET)) + addedBy(player, MARKET))}`,
  };

function informationOf(player: Player, ids: number[]) {
  const buildings = ids.map(id => buildingOf(player, id));
  return reply(BuildingGetBuildingInfoOkPro, {
    buildingId: ids,
    buildingLevel: buildings.map(({ level }) => level),
    status: buildings.map(({ level }) => Number(level > 0)),
    employeeIds: ids.map(id => seatsOf(player, id).join('|')),
    extraValues: ids.map(id => EXTRAS[id]?.(player) ?? ''),
    employeeAdditions: ids.map(id => additionsOf(player, id).join('|')),
  });
}
function minesOf(player: Player, ids: number[]) {
  // Rounds to two decimals, and the plus drops idle zeros: 12.50 is sent as 12.5 and 3.00 as 3.
  const texts = (amount: (id: number) => number) => ids.map(id => `${+amount(id).toFixed(2)}`);
  return reply(BuildingGetMineInfoOkPro, {
    buildingId: ids,
    income: texts(id => (id === TREASURY ? treasuryOf(player).coins : outputOf(player, id))),
    workerNum: ids.map(id => buildingOf(player, id).workers),
    employeeSkill: ids.map(() => 0),
    employeeIncome: ids.map(() => '0'),
    receiveNow: texts(id => (isField(id) ? waiting(player, id) : 0)),
    receiveTime: ids.map(() => 0),
    incomeAll: `${player.figure('income')}`,
  });
}

/** a field keeps what it made in some hours, and no more */
const mostOf = (player: Player, { rate }: Growing) => rate * gradeOf(player).mine_max_time;
function waiting(player: Player, id: number) {
  // Only whole units count as waiting: 7.9 grown units show as 7, and the fraction stays in the
  // stock.
  const { stock } = buildingOf(player, id);
  return Math.floor(grown(stock, mostOf(player, stock)));
}
/** Makes the fields grow at the pace that has changed. The King hall stands for all that is earned, by children too. */
function paces(player: Player) {
  // Besides giving the view, this changes state: a field whose output differs from its stored rate
  // is set to the new one.
  const ids = [...BUILDINGS.keys()];
  for (const id of ids.filter(isField)) {
    const { stock } = buildingOf(player, id),
      rate = outputOf(player, id);
    // The limit is worked out before regrow runs, so it still rests on the old rate, at which the
    // stock has grown until now.
    if (stock.rate !== rate) regrow(stock, rate, mostOf(player, stock));
  }
  return Object.fromEntries(
    ids.map(id => [
      id,
      id === KING_HALL ? player.figure('income') : [outputOf(player, id), buildingOf(player, id).workers],
    ]),
  );
}

mirror(
  player =>
    Object.fromEntries(
      Object.keys(city(player)).map(id => [
        id,
        [levelOf(player, +id), seatsOf(player, +id), additionsOf(player, +id), EXTRAS[+id]?.(player)],
      ]),
    ),
  informationOf,
);
mirror(paces, minesOf);

/**
 * an empty list of ids asks for the whole city
 */
const everything = (ids: number[]) => (ids.length ? ids : [...BUILDINGS.keys()]);
on(BuildingGetBuildingInfoPro, (player, { buildingId }) => informationOf(player, everything(buildingId)));
on(BuildingGetMineInfoPro, (player, { buildId }) => minesOf(player, everything(buildId)));

on(BuildingActiveMineBuildingPro, (player, { buildingId }) => {
  // open_level has two scales. Below 1000 it is a level of the King hall, from there on a campaign
  // point, so 1005 asks that the player's point has come to 1005.
  const building = buildingOf(player, buildingId),
    { open_level } = rowOf(buildingId),
    reached = open_level < FIRST_POINT ? levelOf(player, KING_HALL) : player.figure('point');
  if (building.level) refuse('已经建成');
  if (reached < open_level) refuse('尚未满足建造条件');
  building.level = 1;
  return reply(BuildingActiveMineBuildingOkPro);
});

on(BuildingUpgradeBuildingPro, (player, { buildingId }) => {
  // The step may be missing for a level of 0 or for the highest one, so it must not be read before
  // the next two refusals.
  const building = buildingOf(player, buildingId),
    step = STEPS.get(`${buildingId} ${building.level}`)!,
    isHall = buildingId === KING_HALL;
  if (!building.level) refuse('尚未建造');
  if (building.level >= rowOf(buildingId).max_level) refuse('建筑已经满级了!');
  // The King hall is bound by the player's level, and other buildings by the King hall's.
  if ((isHall ? player.level : levelOf(player, KING_HALL)) < step.player_level)
    refuse(isHall ? '宗门等级不足' : '君王殿等级不足');
  // The level rises after both payments, and the seats are read after that, so a seat opened by
  // the new level is already in the answer.
  player.pay(step.resource_ids, step.resource_nums);
  player.pay(step.item_ids, step.item_nums);
  building.level++;
  player.did('upgrade');
  return reply(BuildingUpgradeBuildingOkPro, {
    buildingId,
    buildingLevel: building.level,
    employeeIds: seatsOf(player, buildingId),
  });
});

on(BuildingReceiveMineIncomePro, (player, { buildIds }) => {
  // The set keeps an id that was sent twice from being gathered twice.
  const fields = [...new Set(buildIds)].filter(id => isField(id) && waiting(player, id) > 0),
    gathered = new Map<number, number>();
  for (const id of fields) {
    // Nothing is granted until the loop ends, so what earlier fields gave of the same good must be
    // taken off the room by hand. With a capacity of 1000, 900 owned and 60 gathered, 40 fit; of
    // 70 waiting, 30 stay. A store that is already over its capacity gives a negative room, which
    // counts as 0.
    const { stock } = buildingOf(player, id),
      good = rowOf(id).coin_id,
      room = capacity(player) - player.owns(good) - (gathered.get(good) ?? 0),
      taken = Math.max(0, Math.min(room, waiting(player, id)));
    // what finds no room stays in the field
    change(stock, -taken, mostOf(player, stock));
    gathered.set(good, (gathered.get(good) ?? 0) + taken);
  }
  const goods = [...gathered];
  // Without a field to collect from, the answer is empty and not a refusal.
  if (fields.length) {
    if (!sum(goods, ([, num]) => num)) refuse('仓库已满');
    player.did('collect');
  }
  // minesOf reads the stocks after the taking. The ids in buildIds are fields left without a whole
  // unit, so one that was emptied in part is missing there.
  return [
    minesOf(player, fields),
    reply(BuildingReceiveMineIncomeOkPro, {
      ...player.grant(
        goods.map(([id]) => id),
        goods.map(([, num]) => num),
      ),
      buildIds: fields.filter(id => !waiting(player, id)),
    }),
  ];
});

on(BuildingRecruitWorkerPro, (player, { buildingId, inviteNum }) => {
  const building = buildingOf(player, buildingId),
    hired = sum(Object.values(city(player)), ({ workers }) => workers);
  if (!building.level || !rowOf(buildingId).worker) refuse('此处不能招募劳工');
  // A negative number would pass both limits below and take workers away.
  if (inviteNum < 1) refuse('数量有误');
  if (building.workers + inviteNum > gradeOf(player).worker_num) refuse('劳工已满');
  if (hired + inviteNum > population(levelOf(player, HOUSES))) refuse('人口不足');
  // Each further worker costs one wage more than the last: with 5 at work, 3 new ones cost 6 + 7 +
  // 8 = 21 wages.
  player.pay(GoodId.Grain, WAGE * sum(range(inviteNum, building.workers + 1)));
  building.workers += inviteNum;
  return reply(BuildingRecruitWorkerOkPro);
});
