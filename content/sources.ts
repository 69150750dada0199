// Where each good can be got, as its tip names it: reckoned from what shops, fights, draws and tasks give.
import type { ShopItemConfig, Tables } from '@script/config/rows';
import { TaskType } from '@script/names/enums/tasks';
import { DISCIPLES, discipleChip } from './disciple-list';
import { EGGS, RECRUITS } from './draws';
import { PRODUCE } from './generals';
import { gift, GOODS, held } from './goods';
import { rowsOf, type TableName } from './tables';

/** more would not help anybody */
const MOST = 4;
/** points from here on are floors of the tower, and stages of the star chart */
const TOWER = 20_000,
  STARS = 30_000;

type Ids = (string | number)[];
/** the goods in some columns of a table, in all rows or in some */
const column = <Name extends TableName>(
  table: Name,
  names: (keyof Tables[Name])[],
  isMeant: (row: Tables[Name]) => boolean = () => true,
) =>
  rowsOf(table)
    .filter(isMeant)
    .flatMap(row => names.map(name => row[name] as string | number));
const named = (names: string): Ids => [gift(names).ids],
  sold = (...kinds: number[]) => column('ShopConfig', ['shop_item_id'], ({ type }) => kinds.includes(type)),
  steps = (...kinds: number[]) =>
    column('TaskRewardConfig', ['item_ids'], ({ type }) => kinds.includes(type)),
  points = (from: number, to: number) =>
    column('PointsConfig', ['item_ids', 'first_item_ids'], ({ id }) => id > from && id < to),
  recruits = () =>
    DISCIPLES.filter(({ quality }) => Object.values(RECRUITS).some(chances => chances[quality - 1]! > 0));

/** functions and what they give, the nearest at hand first */
const PLACES: [functionId: number, ...goods: (() => Ids)[]][] = [
  // fields of the city give their material for nothing
  [248, () => named('粮食')],
  [249, () => named('木材')],
  [250, () => named('石料')],
  [251, () => named('铁矿')],
  // the market: materials, and its counters
  [98, () => named('木材, 铁矿, 石料, 粮食')],
  [246, () => named('木材, 铁矿, 石料, 粮食, 采办令')],
  [241, () => sold(10)],
  [242, () => sold(4)],
  // hours of income at once
  [247, () => named('铜币')],
  // the campaign with its adventures
  [3, () => points(0, TOWER), () => column('ChapterConfig', ['item_ids'])],
  [3, () => column('PointChallengeConfig', ['item_ids'])],
  [3, () => column('CityConfig', ['daoju']), () => named('铜币, 修为, 招贤令, 繁荣值, 关卡积分')],
  [137, () => recruits().flatMap(({ id }) => [id, discipleChip(id)])],
  // disciples and buildings make the sect earn more
  [1, () => named('赚速')],
  [164, () => named('赚速, 铜币')],
  [8, () => column('TaskConfig', ['item_ids'], ({ type }) => type !== TaskType.Main), () => steps(2, 3, 4)],
  [50, () => column('SignRewardConfig', ['item_id'])],
  [4, () => column('PlayerLevelConfig', ['item_ids', 'level_item_ids'])],
  [201, () => points(TOWER, STARS), () => steps(18), () => sold(8)],
  [13, () => named('荣誉'), () => sold(5), () => column('ContendRankConfig', ['item_ids'])],
  [14, () => named('盟贡'), () => sold(1)],
  [14, () => column('ConsortiaBossConfig', ['fight_item_ids', 'last_item_ids'])],
  [202, () => points(STARS, Infinity), () => sold(6)],
  [244, () => sold(2, 18)],
  [16, () => named('矿石'), () => sold(7)],
  [
    203,
    () => column('CharacterConfig', ['sweep_item_ids']),
    () => column('CharacterGrandConfig', ['item_ids']),
  ],
  [203, () => column('CharacterOptionConfig', ['item_ids'])],
  [204, () => sold(12)],
  [154, () => named('宴令'), () => sold(14), () => column('PartyGiftConfig', ['get_ids'])],
  [205, () => PRODUCE.map(({ ids }) => ids)],
  [17, () => column('ChildrenConfig', ['item_ids'])],
  // mounts that part leave their souls, and some of a kind become a better one
  [89, () => named('兽魂')],
  [245, () => column('PetConfig', ['id'], ({ upgrade_id }) => upgrade_id > 0)],
  [40, () => named('幸运石, 秘宝钥匙'), () => column('DropCellConfig', ['shop_item_id']), () => sold(17)],
  [243, () => sold(11)],
  [226, () => named('金锤'), () => EGGS.map(([, prize]) => gift(prize).ids)],
];

const numbers = (ids: string | number) => `${ids}`.split(/[|_,]/).map(Number);
/** what a good becomes: chips the whole, a box its contents */
const WHOLE = new Map([
  ...GOODS.map(({ id, target_item_id }) => [id, target_item_id] as const),
  ...DISCIPLES.map(({ id }) => [discipleChip(id), id] as const),
]);
const withYield = (id: number) => [id, WHOLE.get(id) ?? 0, ...numbers(held(id)?.ids ?? 0)];

let rows: ShopItemConfig[] | undefined;
function withSources() {
  const places = PLACES.map(([id, ...goods]) => {
    const ids = goods.flatMap(list => list()).flatMap(numbers);
    return [id, new Set(ids.flatMap(withYield))] as const;
  });
  return GOODS.map(good => {
    const sources = places.filter(([, goods]) => goods.has(good.id)).map(([id]) => id);
    return { ...good, sourse: [...new Set(sources)].slice(0, MOST).join('|') || '0' };
  });
}
export const sourceTables = { ShopItemConfig: () => (rows ??= withSources()) };
