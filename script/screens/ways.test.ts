// Every way by which the player is led somewhere, with the tables of the game and the real server behind the screens.
import { PLAIN_GOODS } from '@content/good-list';
import { rowsOf, type TableName } from '@content/tables';
import { Button, comp, Node } from '@engine';
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { profile } from '../../server/frame';
import { joinGame, openScreen, screenOf, tap, textOf, until } from '../../tools/local';
import { ConfigManager } from '../config/ConfigManager';
import { ConfigConst } from '../config/GameConfig';
import type { FunctionConfig } from '../config/rows';
import { getReward } from '../data/bag/goods';
import { activityTimes } from '../data/home/activityTimes';
import { player } from '../data/player/PlayerInfoModel';
import { shop } from '../data/shop/ShopModel';
import { CCYID, HallUIID, TaskJumpType } from '../names/enums';
import { UIID } from '../names/UIID';
import { InterfaceJumpNew } from '../ui/InterfaceJumpNew';
import { ExchangeView } from '../view/bazaar/ExchangeView';
import { TradeSide } from '../view/bazaar/TradeSide';
import { goBack } from './back';
import { canvas } from './canvas';
import { goPayView, hasGood } from './cost';
import { hall } from './hall';
import { getTaskJump } from './jump';
import { pass, withQuickFingers } from './testing';
import { TipsMgr } from './TipsMgr';
import { opens, uiManager } from './UIManager';
import { leadTo, leadToTab, leaveFor } from './ways';

/**
 * The fields of the manager's private stack that these tests read. `stack` casts its way past the
 * types, so a renamed field there fails only when the tests run.
 */
interface Entry {
  uiId: UIID;
  uiArgs?: unknown;
}
const PAGES = [UIID.UIMail, UIID.UIFriend],
  rows = () => ConfigManager.getConfig('FunctionConfig')!,
  stack = () => (uiManager as unknown as { UIStack: Entry[] }).UIStack;
/** the building at which the city's hand points */
let building = 0;

beforeAll(async () => {
  // its hand would lie in front of the hall
  ConfigConst.isGuide = false;
  const me = await joinGame();
  // Level 60 opens the functions through which the tests walk, and VIP 15 is what the privilege
  // page shows later as VIP15. All tests share this one player, so whoever changes him must put
  // him back.
  Object.assign(profile(me.player), { level: 60, vip: 15 });
  uiManager.open(UIID.UIHall);
  await until(() => hall()?.hallUIID === HallUIID.Group);
  // each tab loads its panel the first time
  for (const tab of [HallUIID.Disciple, HallUIID.GoldUnion, HallUIID.Copy, HallUIID.Bag]) {
    leadToTab(tab);
    await until(() => hall()!.hallUIID === tab);
  }
  // The number is kept instead of moving the hand. leadToBuilding gets here only after leadToTab
  // has agreed to the city, so a number in `building` proves both steps.
  vi.spyOn(hall()!, 'onMoveArchitecture').mockImplementation(id => void (building = id));
  // A period from 0 to Infinity keeps the day of the test run from closing an activity.
  vi.spyOn(activityTimes, 'get').mockReturnValue({ preShowTime: 0, endShowTime: Infinity } as never);
});
beforeEach(() => {
  // The test without payments leaves them off, and leadTo would then go past the tills in the
  // tests after it.
  ConfigConst.pay = true;
  home();
});
const home = () => uiManager.closeToUI(UIID.UIHall, undefined, false);
async function stand(...pages: UIID[]) {
  for (const page of pages) uiManager.open(page);
  // A page is opened before its view exists, so this waits for each view. Without pages the
  // condition holds at once, which is the start "from the city".
  await until(() => pages.every(page => uiManager.getUI(page)));
}

/** where a row leads by its own words */
function goalOf({ ui_id, arguments: page }: FunctionConfig) {
  // Tab 0 is the city, where leaveFor ends for a building: 'UIArchitectureUpView' with '102'
  // becomes "tab 0, building 102". On other tabs the building is 0, as the test resets it before
  // each row. An empty argument leaves a space at the end of a screen's name, just as placeOf does
  // for a screen without a type.
  const tab = HallUIID[ui_id as keyof typeof HallUIID] ?? (ui_id === 'UIArchitectureUpView' ? 0 : undefined);
  return tab === undefined
    ? `${ui_id} ${page && Number(page)}`
    : `tab ${tab}, building ${tab ? 0 : Number(page) || 0}`;
}
/** Where the player is: at that screen, if none of the pages that he came from covers it. What pops up by itself may. */
async function placeOf({ ui_id }: FunctionConfig) {
  // While a screen is still opening, the stack may lack it, and the goal would seem to be missed.
  await until(() => !(uiManager as unknown as { opening: unknown }).opening);
  // The highest of the two pages decides. With the hall at 0 and the pages at 1 and 2, a goal at 3
  // is in front; a goal at 1 with the pages at 2 and 3 is covered. What isn't open has -1, so a
  // missing goal never counts as reached.
  const open = stack().map(({ uiId }) => uiId),
    covering = Math.max(...PAGES.map(page => open.indexOf(page))),
    place = open.indexOf(UIID[ui_id as keyof typeof UIID]);
  if (place > covering)
    return `${ui_id} ${(stack()[place]!.uiArgs as { type?: number } | undefined)?.type ?? ''}`;
  // The list of names matches no goal, so a row that ends there is reported together with what lay
  // on the screen.
  return covering < 0 && open[0] === UIID.UIHall
    ? `tab ${hall()!.hallUIID}, building ${building}`
    : open.map(id => UIID[id]).join();
}

test.each<[string, (row: FunctionConfig) => Promise<void>]>([
  ['from the city', () => stand()],
  ['from two pages deep', () => stand(...PAGES)],
  [
    'from two pages above it',
    async row => {
      // The goal is opened first and then buried under both pages, so the second leaveFor has to
      // bring an open screen to the front instead of opening it.
      leaveFor(row.id);
      await placeOf(row);
      await stand(...PAGES);
    },
  ],
])('every function is in front afterwards, %s', async (_, set) => {
  // Strays are collected rather than expected one by one, so a single run names every row that
  // goes wrong.
  const astray: string[] = [];
  for (const row of rows().filter(({ ui_id }) => ui_id !== '0')) {
    home();
    await set(row);
    // It has to come after `set`, which may itself have led to the building; the old number would
    // hide that the second way never arrived.
    building = 0;
    leaveFor(row.id, uiManager.getTopUI()?.UIid || undefined);
    await pass(0.1);
    const place = await placeOf(row);
    if (place !== goalOf(row)) astray.push(`${row.id} ${row.name}: ${place}, not ${goalOf(row)}`);
  }
  expect(astray).toEqual([]);
});

test("a row may lead to the treasury, which is none of the city's numbered houses", () => {
  const row = rows().find(({ id }) => id === 164)!,
    { arguments: usual } = row;
  // leaveFor finds the row by its id, so the argument is changed in the shared table. It is put
  // back before the expectation, which may throw.
  row.arguments = '124';
  leaveFor(row.id);
  row.arguments = usual;
  expect(building).toBe(124);
});

test('whatever names a function as a way names one that leads somewhere', () => {
  // The label beside each way only serves the failure message. One bad id is enough to lose a way:
  // '13|999' is lost if 999 has no row, even though 13 leads somewhere. Zeros and empty parts name
  // nothing and are passed over.
  const places = new Map(rows().map(row => [row.id, row])),
    ways = [
      ...ConfigManager.getConfig('ShopItemConfig')!.map(({ name, sourse }) => [name, sourse] as const),
      ...ConfigManager.getConfig('TaskConfig')!.map(row => [row.task_desc, row.goto_window] as const),
      ...ConfigManager.getConfig('ActivitiesContentConfig')!.map(
        row => [row.remark, row.goto_window] as const,
      ),
      ...ConfigManager.getConfig('PlayPreviewConfig')!.map(row => [row.name, row.function_id] as const),
      ...ConfigManager.getConfig('PlayWayConfig')!.map(row => [row.id, row.function_id] as const),
    ],
    lost = ways.filter(([, ids]) =>
      `${ids}`.split('|').some(id => +id > 0 && (places.get(+id)?.ui_id ?? '0') === '0'),
    );
  expect(lost).toEqual([]);
});

/** columns with the goods that features take */
const COSTS =
    `PetConfig.upgrade_ids PetConfig.upgrade_item_ids EmployeeConfig.piece_item EmployeeRelationLevelConfig.cost_id
    EmployeeQualityConfig.item_ids WeaponUpgradeConfig.item_ids WeaponUpgradeConfig.upgrade_item_ids WeaponLevelConfig.item_ids
    DecorationConfig.active_item ShopTypeConfig.reset_cost_item ShopConfig.coin_item_id ConsortiaDonate.cost_id
    SkillConsumeConfig.item_ids BuildingLevelConfig.resource_ids BuildingLevelConfig.item_ids PartyGiftConfig.cost_ids
    AffairsConfig.cost_ids1 AffairsConfig.cost_ids2 GodLotteryPoolConfig.cost_id`
      .trim()
      .split(/\s+/)
      .map(place => place.split('.') as [TableName, string]),
  /** nothing takes 灵气 历练 香囊 彩绸, nor 宗门更名帖 while no way leads to a new name of the sect; 青梅酒 and 访贤令 come back by themselves; 极品仙玉 and 代币 stand in for jade and money */
  UNASKED = [10011, 12001, 70012, 70026, 70019, 11001, 11008, 10014, 72301],
  /** functions that lead to a shop, or to a place with one */
  SHOPS: [functionId: number, shop?: UIID][] = [
    ...[241, 242, 243, 244].map((id): [number] => [id]),
    [13, UIID.UIofficialdomShopView],
    [14, UIID.UIUnionShopView],
    [16, UIID.UIDragonShopView],
    [40, UIID.UILuckLotteryShop],
    [154, UIID.UIPartyShopPanel],
    [201, UIID.UIPassBeheadingShopView],
    [202, UIID.UIWeiGuoZiShopView],
    [204, UIID.UIEscortShopView],
  ];
test('whatever a feature takes can be had, and shops sell what their goods say of them', async () => {
  // A `sourse` of '0' leaves an empty list, which means that the good can't be had. `wholes` leads
  // from a piece to what it becomes, so a shop that sells the pieces also counts as selling the
  // whole.
  const goods = ConfigManager.getConfig('ShopItemConfig')!,
    sources = new Map(goods.map(({ id, sourse }) => [id, sourse.split('|').map(Number).filter(Boolean)])),
    named = (id: number) => goods.find(good => good.id === id)!.name,
    taken = COSTS.flatMap(([table, column]) =>
      rowsOf(table).flatMap(row => `${(row as never)[column]}`.split(/[|_,]/).map(Number)),
    ),
    // pieces become a whole
    wholes = new Map([
      ...goods.map(({ id, target_item_id }) => [id, target_item_id] as const),
      ...rowsOf('EmployeeConfig').map(({ id, piece_item }) => [piece_item, id] as const),
    ]),
    // other goods that features take are known by their numbers
    known = PLAIN_GOODS.map(({ id }) => Number(id)).filter(id => !UNASKED.includes(id));
  expect([...taken, ...known].filter(id => id > 0 && !sources.get(id)?.length).map(named)).toEqual([]);

  // The spy lets the calls through and only listens: which shop belongs to a place is learned from
  // what its screen asks for, not from a second list.
  const asked = vi.spyOn(shop(), 'onGetItemList'),
    lies: string[] = [];
  for (const [id, door] of SHOPS) {
    home();
    // Calls from the shop before would end the wait below at once and mix its goods into this
    // one's.
    asked.mockClear();
    if (door) uiManager.open(door, {});
    else leaveFor(id);
    await until(() => asked.mock.calls.length);
    await pass(0.2);
    const kinds = asked.mock.calls.map(([kind]) => kind),
      sold = rowsOf('ShopConfig')
        .filter(({ type }) => kinds.includes(type))
        .flatMap(row => `${row.shop_item_id}`.split('|').map(Number))
        .flatMap(id => [id, wholes.get(id)]);
    for (const [good, places] of sources) {
      // A good that is sold here must name this function, unless it already names four others. A
      // good that names it without being sold here is a lie only where the function is nothing but
      // a shop, which is an entry without a door.
      const isNamed = places.includes(id);
      // a tip names four places at most, and a place with a shop gives more than that sells
      if (sold.includes(good) ? !isNamed && places.length < 4 : isNamed && !door)
        lies.push(`${named(good)}: ${places.join()}, ${id} ${isNamed ? 'does not sell' : 'sells'} it`);
    }
  }
  expect(lies).toEqual([]);
});

test('tasks lead to their place, also to a panel of another screen', async () => {
  const { DiZi, BaoGuo, LingShouGe, FangShi, ShengXianTai, YouJian, TianDiMiBo, XianMeng } = TaskJumpType,
    reached: string[] = [];
  for (const type of [DiZi, BaoGuo, LingShouGe, FangShi, ShengXianTai, YouJian, TianDiMiBo, XianMeng]) {
    home();
    // The pages are there so that a task which leads nowhere shows as 'UIFriend', the upper one,
    // and can't pass for one that leads to the hall.
    await stand(...PAGES);
    getTaskJump(type);
    await pass(0.1);
    reached.push(UIID[stack().at(-1)!.uiId]);
  }
  expect(reached).toEqual([
    ...['UIHall', 'UIHall', 'UIMountView', 'UIMarket', 'UIUpGoldStage', 'UIMail', 'UIWelfare'],
    // it leads nowhere
    'UIFriend',
  ]);
});

test('with payments off no way ends at a till, and the player is told where else jade comes from', async () => {
  ConfigConst.pay = false;
  const ways: [string, () => unknown][] = [
    ['too little jade', () => hasGood(CCYID.JADE, 1e12)],
    ['the way to pay', goPayView],
  ];
  for (const [name, go] of ways) {
    home();
    await stand(...PAGES);
    go();
    const tip = await screenOf(UIID.UIUseItemTip);
    expect([name, textOf(tip, 'good/title')]).toEqual([name, '仙玉']);
  }
  await stand(...PAGES);
  // Type 1 asks for the privileges, so the way past the till ends at the VIP page and not at the
  // tip about jade.
  leadTo(UIID.UIPayPrivilegeView, { type: 1 });
  expect(textOf(await screenOf(UIID.UIVIPPrivilege), 'level')).toBe('VIP15');
  // Neither screen is among the tills, so no other takes its place: the gate refuses them.
  expect([leadTo(UIID.UIMonthCard), leadTo(UIID.UIUnlimitedRes)]).toEqual([false, false]);
});

test('who is at the till already comes to the page that he is led to', async () => {
  player().realRechargeNum = 6;
  await openScreen(UIID.UIPayPrivilegeView, { type: 1 });
  goPayView();
  await pass(0.2);
  expect(stack().at(-1)).toMatchObject({ uiId: UIID.UIPayPrivilegeView, uiArgs: { type: 0 } });
});

test('a place that is closed to the player says why, and leaves him where he is', async () => {
  const { playerInfo } = player(),
    { playerLevel } = playerInfo,
    told = vi.spyOn(TipsMgr, 'showTips').mockReturnValue();
  await stand(...PAGES);
  playerInfo.playerLevel = 1;
  expect([leadTo(UIID.UIMarriageView), leadToTab(HallUIID.Copy)]).toEqual([false, false]);
  // leaveFor asks whether the way is free before it closes `from`; in the other order the player
  // would lose the page on which he stands.
  for (const { id } of rows().filter(row => ['UIMarriageView', 'Copy'].includes(row.ui_id)))
    expect(leaveFor(id, UIID.UIFriend)).toBe(false);
  playerInfo.playerLevel = playerLevel;
  expect(told.mock.calls.flat().filter(words => !`${words}`.endsWith('解锁'))).toEqual([]);
  // so does one that this game doesn't have
  const row = rows().find(({ ui_id }) => ui_id === 'UIMarriageView')!;
  // A name that UIID lacks gives an undefined screen. isFree takes that for a refusal without
  // words, and the toast falls back on the general one.
  row.ui_id = 'UIOfAnotherGame';
  expect(leaveFor(row.id, UIID.UIFriend)).toBe(false);
  row.ui_id = 'UIMarriageView';
  expect(told).toHaveBeenLastCalledWith('敬请期待！');
  expect(stack().at(-1)!.uiId).toBe(UIID.UIFriend);
});

test('a tip leads to the source of its good and closes', async () => {
  const GRAIN = 10020;
  await stand(UIID.UIMountView);
  const tip = await openScreen(UIID.UIUseItemTip, getReward(GRAIN)!),
    market = tip.allBelow(InterfaceJumpNew).find(({ node }) => textOf(node, 'theName') === '集市')!;
  tap(market.node, 'go');
  await until(() => !uiManager.isOpenUI(UIID.UIUseItemTip));
  // The page under the tip is gone as well, so the way back from the market doesn't pass through
  // it.
  expect(stack().map(({ uiId }) => UIID[uiId])).toEqual(['UIHall', 'UIbazaarView']);
  const exchange = await until(() => uiManager.getUI(UIID.UIbazaarView)?.node.below(ExchangeView)?.node);
  await pass(0.1);
  expect(exchange.find('targetResources')!.get(TradeSide)!.chosen).toBe(GRAIN);
});

test('the way back leads from a window to its page, and from a tab to the city; who steps twice in a hurry steps once', async () => {
  leadToTab(HallUIID.Bag);
  await until(() => hall()!.hallUIID === HallUIID.Bag);
  await stand(UIID.UIMail);
  await openScreen(UIID.UIRewardTip, { reward: [getReward(CCYID.JADE)!] });
  const places: string[] = [];
  for (let steps = 0; steps < 3; steps++) {
    await pass(0.3);
    // The second press falls into the same frame and must do nothing. If it counted, the first
    // round would close the mail too and read ' Bag'.
    for (let presses = 0; presses < 2; presses++) goBack();
    await pass(0.3);
    const open = [UIID.UIMail, UIID.UIRewardTip].filter(id => uiManager.isOpenUI(id)).map(id => UIID[id]);
    places.push(`${open} ${HallUIID[hall()!.hallUIID]}`);
  }
  expect(places).toEqual(['UIMail Bag', ' Bag', ' Group']);
});

test('who has tapped twice to open a page leaves it with one step back', () =>
  withQuickFingers(async () => {
    const icon = new Node({ w: 99, h: 99, z: 99 }).with(comp(Button, { onTap: opens(UIID.UIMail) }));
    canvas.add(icon);
    // Only withQuickFingers makes the second tap a slip; elsewhere in the tests each tap is meant.
    // A second opening would leave the mail open after the one step back.
    for (let taps = 0; taps < 2; taps++) tap(icon);
    icon.destroy();
    await until(() => uiManager.getUI(UIID.UIMail));
    await pass(0.5);
    goBack();
    await pass(0.5);
    expect(uiManager.isOpenUI(UIID.UIMail)).toBe(false);
  }));

test('who was sent to a building is led there from its next step', async () => {
  await stand(UIID.UIBasilika);
  const step = await openScreen(UIID.UIArchitectureUpView, { type: 102, isSent: true });
  expect(textOf(step, 'lvUpBtn')).toBe('前往');
  tap(step, 'lvUpBtn');
  // One entry is the hall alone: both the step and the page beneath it have closed on the way.
  expect([stack().length, building]).toEqual([1, 102]);
});
