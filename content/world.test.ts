// What the tables of the world must keep besides the common rules: windows open, prices can be paid, nobody gets stuck.
import { HallUIID } from '@script/names/enums';
import { UIID } from '@script/names/UIID';
import { expect, test } from 'vitest';
import { armyOfChallenge, CHAPTERS } from './armies';
import { INDUSTRY, output, range, store, workersOfBuilding } from './economy';
import { functionOf } from './functions';
import { rowsById, rowsOf } from './tables';
import { taskGoals } from './tasks';

/**
 * Cells hold several values between bars. Empty parts are dropped, so an empty cell gives an empty
 * list and not one empty text.
 */
const list = (text: string) => text.split('|').filter(Boolean);
/**
 * Strictly: two equal neighbours fail. An empty list or a single value passes.
 */
const rising = (values: number[]) => values.every((value, i) => !i || value > values[i - 1]!);
/**
 * Read once and shared by the tests below, which must not change these rows or their order.
 */
const functions = rowsOf('FunctionConfig'),
  buildings = rowsById('BuildingConfig'),
  steps = rowsOf('BuildingLevelConfig'),
  levels = rowsOf('PlayerLevelConfig');

// A ui_id of '0' names no window and is left out. A function may point into either list of
// windows, a step of the guide only into UIID.
test('functions live in places that exist, and leave the common dialogs alone', () => {
  const common =
    'UIHall UILoading UIRewardTip UIAwait UIHint TipsUI UITipsBase UICommonWarningTip UICommonRuleExplain';
  const places = functions.map(row => row.ui_id).filter(place => place !== '0');
  expect(places.filter(place => !(place in UIID) && !(place in HallUIID))).toEqual([]);
  expect(places.filter(place => common.split(' ').includes(place))).toEqual([]);
  expect(rowsOf('TaskGuideConfig').filter(row => !(row.uiName in UIID))).toEqual([]);
});
test('a window of many activities opens whichever of them run', () => {
  // A Map keeps the last row set for a key. Turning the rows round first makes that the earliest
  // one in the table, as a search from the top would find it.
  const first = new Map(functions.toReversed().map(row => [row.ui_id, row]));
  expect(first.get('UIActivityMainView')!.activity_id).toBe(-1);
});
test('an activity in a window names its tab', () => {
  // The tab's name is group and id written one after the other: group 3 with id 107 would give
  // 3107. An entry whose activity does not exist finds undefined here and fails too.
  const tabs = new Map(rowsOf('ActivitiesConfig').map(({ id, group }) => [id, `${group}${id}`])),
    entries = functions.filter(row => row.ui_id === 'UIActivityMainView' && row.activity_id > 0);
  expect(entries.filter(row => row.arguments !== tabs.get(row.activity_id))).toEqual([]);
});
test('home is open before the sect has a level', () => {
  expect(functions.find(row => row.ui_id === 'Group')!.player_level).toBe(0);
});
test('every activity has its entry', () => {
  const entries = new Set(functions.map(row => row.activity_id));
  expect(rowsOf('ActivitiesConfig').filter(row => !entries.has(row.id))).toEqual([]);
});

test('the steps of each reward are numbered and rise', () => {
  const all = rowsOf('TaskRewardConfig'),
    types = new Map(all.map(({ type }) => [type, all.filter(row => row.type === type)]));
  // Within a type, sort must run 1, 2, 3 in the order of the table, without gaps, and the scores
  // must climb with it. The type is passed as the message, so that a failure says which one broke.
  for (const [type, rows] of types) {
    expect(
      rows.map(row => row.sort),
      `${type}`,
    ).toEqual(range(rows.length));
    expect(rising(rows.map(row => row.score)), `${type}`).toBe(true);
  }
  // These types have a fixed number of steps; whoever adds or removes one has to change the number
  // here as well.
  expect([3, 6, 16, 12, 13].map(type => types.get(type)!.length)).toEqual([5, 4, 4, 1, 1]);
});
test('previews and online rewards come one after the other', () => {
  expect(rising(rowsOf('PlayPreviewConfig').map(row => row.player_level))).toBe(true);
  expect(rising(rowsOf('OnlineRewardConfig').map(row => row.time))).toBe(true);
});
test('shops that show one good sell one', () => {
  // The four types left out may sell bundles. The check of predict_price below holds for all
  // shops: it may equal the price, but not lie under it.
  const single = rowsOf('ShopConfig').filter(row => ![3, 9, 11, 13].includes(row.type));
  expect(single.filter(row => list(row.shop_item_id).length !== 1)).toEqual([]);
  expect(rowsOf('ShopConfig').filter(row => row.predict_price < row.price_num)).toEqual([]);
});
// Builds the price of a single piece from the shops of type 10, then measures the shops and the
// bargains of AffairsConfig against it. Both are first brought into one shape, so that one filter
// serves them.
test('whoever sells for jade is no dearer than the everyday market', () => {
  const EVERYDAY = 10,
    JADE = 10002,
    shops = rowsOf('ShopConfig').map(row => ({
      ...{ name: `${row.id} ${row.name}`, type: row.type, coin: row.coin_item_id, price: row.price_num },
      ...{ ids: list(row.shop_item_id), nums: list(row.shop_item_num) },
    })),
    bargains = rowsOf('AffairsConfig').map(row => ({
      ...{ name: `${row.id}`, type: 0, coin: row.cost_ids1, price: row.cost_nums1 },
      ...{ ids: list(row.item_ids1), nums: list(row.item_nums1) },
    })),
    market = new Map(
      shops
        .filter(({ type }) => type === EVERYDAY)
        .map(({ ids, nums, price }) => [ids[0]!, price / +nums[0]!]),
    ),
    dear = [...shops, ...bargains].filter(({ coin, price, ids, nums }) => {
      // If the market asks 30 for 10 pieces, one is worth 3 and a bundle of 20 is worth 60: a
      // price of 60 passes, 61 does not. Goods that the market lacks add 0, so a mixed bundle is
      // held to its known part, and one without any known good is skipped.
      const worth = ids.reduce((sum, id, place) => sum + (market.get(id) ?? 0) * +nums[place]!, 0);
      return coin === JADE && worth && price > worth;
    });
  expect(dear.map(({ name }) => name)).toEqual([]);
});
test('every sum of jade is on offer', () => {
  // The ids of the sums must run from 1 without a gap, as many as there are values in value2 of
  // row 15.
  const jade = rowsOf('RechargeConfig').filter(row => row.type === 1),
    gates = list(rowsOf('DispersionConfig').find(row => row.id === 15)!.value2);
  expect(jade.map(row => row.id)).toEqual(range(gates.length));
});
test('each text has its place once', () => {
  // Finds a placeholder that comes back later in the same line: '{0} and {0}' is caught, '{0} and
  // {1}' is not.
  const twice = rowsOf('StringConfig').filter(({ text }) => /(\{\d\}).*\1/.test(text));
  expect(twice).toEqual([]);
});
test('a scene ends with somebody speaking', () => {
  // A row without nextId ends its scene, and must then be of type 1.
  expect(rowsOf('PlotConfig').filter(row => row.type !== 1 && !row.nextId)).toEqual([]);
});

/** the level that the King hall, or another building, may have in a sect of that level */
function mostAt(sect: number, building: number): number {
  // Building 101 is bounded by the sect's level, the others by the level that 101 can reach in
  // that sect. The recursion ends there, because 101 never asks for another building.
  const gate = building === 101 ? sect : mostAt(sect, 101),
    { open_level, max_level } = buildings.get(building)!;
  if (open_level > gate) return 0;
  // A step's row stands at the level it starts from, so the first refused row names the highest
  // level that can be reached: if leaving level 5 needs more than the gate allows, the answer is
  // 5. Rows must rise by level for this. Level 0 is passed over, so an open building counts as
  // level 1 at least.
  const refused = steps.find(
    step => step.building_id === building && step.level > 0 && step.player_level > gate,
  );
  return refused ? refused.level : max_level;
}
test('the warehouse holds what a step costs', () => {
  const short = steps.filter(({ building_id, player_level, level, resource_nums }) => {
    // Nothing is built beyond the last level, so its row's cost doesn't matter.
    if (level === buildings.get(building_id)!.max_level) return false;
    // Hall 101 is measured by the warehouse at its own level, taken as 1 while it is still at 0.
    // Other buildings use the hall level that their step demands. Goods are compared one at a
    // time, so the dearest decides; a step without costs gives -Infinity and passes.
    const hall = building_id === 101 ? Math.max(1, level) : player_level;
    return Math.max(...list(resource_nums).map(Number)) > store(hall);
  });
  expect(short).toEqual([]);
});
test('once a city stands, its fields need days for a further level of all buildings, and never weeks', () => {
  const WOOD = 10017,
    harvest = (level: number) => 2 * output(108, level) * (1 + workersOfBuilding(level) / 100) * 20 * 3600,
    costs = (level: number) =>
      steps
        .filter(step => step.building_id > 100 && step.level === level)
        .map(
          ({ resource_ids, resource_nums }) =>
            +list(resource_nums)[list(resource_ids).indexOf(`${WOOD}`)]! || 0,
        );
  for (const level of [15, 25, 40, 55]) {
    // A step that needs no wood adds 0: indexOf gives -1, the amount becomes NaN, and || 0 catches
    // it.
    const days = costs(level).reduce((sum, cost) => sum + cost) / harvest(level);
    expect(days).toBeGreaterThan(1);
    expect(days).toBeLessThan(14);
  }
});
test('every promotion can be earned with the buildings of its level', () => {
  // The best income of a sect: each industry at the highest level that mostAt allows, raised by
  // the workers in percent. The last level has no next_id and needs no promotion, so it is left
  // out below.
  const most = (sect: number) =>
    INDUSTRY.reduce((sum, id) => sum + output(id, mostAt(sect, id)), 0) * (1 + workersOfBuilding(sect) / 100);
  const promoted = levels.filter(({ next_id }) => next_id);
  expect(promoted.filter(({ id, income }) => most(id) < income).map(({ id }) => id)).toEqual([]);
});
test("each siege on the way to a city meets other generals, the last of them the city's own", () => {
  const points = rowsById('PointsConfig'),
    sieges = rowsOf('PointChallengeConfig').filter(({ type }) => type === 1);
  for (const chapter of range(CHAPTERS)) {
    // The order of the table is the order of the sieges: the last one of a chapter must be fought
    // against the army of its own point.
    const all = sieges.filter(({ point_id }) => points.get(point_id)!.chapter_id === chapter),
      teams = all.map(({ id }) => armyOfChallenge(id)),
      generals = teams.map(id => list(rowsById('NpcConfig').get(id)!.employee_ids).toSorted().join());
    // The employees were sorted before joining, so the same generals in another order still count
    // as the same team.
    expect(new Set(generals).size, `chapter ${chapter}`).toBe(all.length);
    expect(teams.at(-1)).toBe(points.get(all.at(-1)!.point_id)!.npc_id);
  }
});
test('what a task brings leaves room for its words', () => {
  // Tasks of type 1 may bring more than two goods; the others may not.
  const broad = rowsOf('TaskConfig').filter(({ type, item_ids }) => type !== 1 && list(item_ids).length > 2);
  expect(broad.map(({ id }) => id)).toEqual([]);
});
test('the main line never asks for what its level cannot do', () => {
  // The filter below carries this level from task to task, so it depends on the tasks' order in
  // the table. It starts at 1 and moves with each goal of kind 'level'.
  let sect = 1;
  const early = rowsOf('TaskConfig')
    .filter(({ type }) => type === 0)
    .filter(({ id, goto_window }) => {
      const { kind, need, of } = taskGoals.get(id)!;
      if (kind === 'level') {
        // A goal may lie two levels ahead at most: from 4 to 6 passes, to 7 is reported. The level
        // moves on either way, so one leap isn't reported again with the tasks after it.
        const skips = need > sect + 2;
        sect = need;
        return skips;
      }
      if (kind === 'building') return need > mostAt(sect, of);
      if (kind === 'workers') return need > workersOfBuilding(sect);
      if (kind === 'discipleLevel') return need > levels[sect - 1]!.emp_level;
      // Goals of other kinds need just the window they lead to, which must be open at the level
      // reached so far.
      return functionOf(goto_window).player_level > sect;
    });
  expect(early.map(({ id, task_desc }) => `${id} ${task_desc}`)).toEqual([]);
});
