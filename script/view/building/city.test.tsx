/*
 * Plays through the building screens with the game's server running in the same process. Before
 * each test a game is joined and the scene taken from the canvas; a test then opens a view or
 * places a building, taps nodes by their path, and compares texts, toasts and model values. Some
 * tests change the server's records directly, after which the client has to ask again before its
 * screens can show the change. Two clocks are at work: clock.pass moves the server's time, pass
 * lets the screens go on.
 */
import { assets, EditBox, Label, RichText, type Scene } from '@engine';
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import CityBuilding from '../../../assets/resources/prefab/architecture/CityBuilding';
import CityItem from '../../../assets/resources/prefab/mainChallenge/CityItem';
import { affairs } from '../../../server/affairs';
import { city } from '../../../server/building';
import { clock } from '../../../server/frame';
import { joinGame, toasts, until } from '../../../tools/local';
import { ConfigManager } from '../../config/ConfigManager';
import { getGood } from '../../data/bag/goods';
import { buildings } from '../../data/building/BuildingModel';
import { conditionsMet } from '../../data/building/dispatch';
import { disciples } from '../../data/disciple/DiscipleModel';
import { campaign } from '../../data/mainChallenge/MainChallengeModel';
import { player } from '../../data/player/PlayerInfoModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { UIID } from '../../names/UIID';
import { canvas } from '../../screens/canvas';
import { opened, pass } from '../../screens/testing';
import { uiManager } from '../../screens/UIManager';
import { currencyConvert } from '../../utils/format';
import { ArchitectureItem } from './ArchitectureItem';
import { ArchitectureView } from './ArchitectureView';
import { CityItem as City } from './CityItem';

const FIEF = 1,
  HALL = 101,
  WORKSHOP = 102,
  MINT = 103,
  FARM = 106,
  HOUSES = 114,
  COINS = 10001,
  GRAIN = 10020,
  SILVER_ORDER = 70006,
  // affairs
  GIFT = 1001,
  QUARREL = 1004;

let scene: Scene, me: Awaited<ReturnType<typeof joinGame>>;
/** what a node says */
const says = (path: string) => {
    // The node's own Label goes first, then its own RichText, then a Label below it. Tags are
    // stripped, so coloured words compare as plain ones. A path that isn't found throws here,
    // while isShown just answers false.
    const node = scene.root.find(path)!,
      words = node.get(Label) ?? node.get(RichText) ?? node.below(Label)!;
    return words.text.replace(/<[^>]*>/g, '');
  },
  isShown = (path: string) => !!scene.root.find(path)?.shown;
/** what was asked of the server has been answered */
const answered = () => pass(0.1);
function press(path: string) {
  scene.tap(path);
  return answered();
}
function build(...ids: number[]) {
  // The requests go out one after the other without a pause, and a single wait covers all the
  // answers.
  for (const id of ids) buildings().onActiveMineBuilding(id);
  return answered();
}
/** a building on the map */
function place(id: number) {
  const node = CityBuilding({ name: `building_${id}`, ground: { x: 160, y: 200, w: 200 } });
  scene.root.add(node);
  const item = node.get(ArchitectureItem)!;
  // The same id is assigned again at each update of building info, so a test sees the building
  // change without touching the item itself. The item is also passed as the listener's target.
  EventMgr.addEventListener(GameEvent.BUILDING_INFO_UPDATE, () => (item.data = id), item);
  item.data = id;
  return node;
}

beforeAll(() =>
  Promise.all(
    ['prefabDir/common/CommonTips_3', 'prefab/architecture/AppointView'].map(path => assets.load(path)),
  ),
);
beforeEach(async () => {
  me = await joinGame();
  scene = canvas.scene!;
});

test('a lot is built on, and the building then offers what can be done with it', async () => {
  const workshop = place(WORKSHOP);
  // isShown is false for a hidden node and for a missing one alike, so a misspelt path would pass
  // wherever false is expected.
  expect([isShown('building_102/isUnlock'), isShown('building_102/plate')]).toEqual([true, false]);
  await opened(UIID.UIBuildView, { type: WORKSHOP });
  await pass(0.3);
  expect(says('jzCondition')).toBe('君王殿升级到1级解锁!');
  await press('buildBtn');
  expect(toasts).toEqual(['建造成功!']);
  // builders are at work for a while
  expect([isShown('building_102/isUnlock'), isShown('building_102/plate')]).toEqual([false, false]);
  // Two seconds outlast the builders' work. By then the view has closed and the plate carries the
  // name and level.
  await pass(2);
  expect([uiManager.isOpenUI(UIID.UIBuildView), says('building_102/jzName')]).toEqual([false, '工坊 Lv1']);

  // The tap is emitted on the node itself instead of going through the scene, with an event that
  // offers nothing but stop().
  workshop.emit('tap', { stop() {} } as never);
  await pass(0.3);
  const menu = workshop.below(ArchitectureView)!,
    actions = menu.node.children.filter(({ active, w }) => active && w);
  expect(actions.map(({ name, x, y }) => [name, x, y])).toEqual([
    ['upgradeBtn', 75, -60],
    ['appointBtn', 23, 28],
    ['recruitBtn', -70, 65],
  ]);
  expect(menu.IsOpen).toBe(true);
  // The same tap that unfolded the menu folds it away again.
  workshop.emit('tap', { stop() {} } as never);
  await pass(0.3);
  expect(menu.IsOpen).toBe(false);
});

test('whoever raises the King hall for a building may build that afterwards', async () => {
  await me.given('10017|10018|10019|10020', '9999|9999|9999|9999');
  // With plenty of goods and this rise, the level of the King hall is the one thing left in the
  // way of the mint.
  me.rise(9);
  await opened(UIID.UIBuildView, { type: MINT });
  await pass(0.3);
  expect([says('jindu'), isShown('buildBtn')]).toEqual(['1/3', false]);
  // The progress starts at 1/3, so two rounds are needed: the hall goes from level 1 to 2, then
  // from 2 to 3. Each round closes the success window before the next step is asked for.
  for (let level = 1; level < 3; level++) {
    buildings().onUpgradeBuilding(HALL);
    await pass(0.3);
    uiManager.close(UIID.UIUpgradeSucceedView);
  }
  expect([isShown('jindu'), isShown('buildBtn')]).toEqual([false, true]);
});

test('a step says what is missing, one thing after the other, and is taken once nothing is', async () => {
  await build(WORKSHOP);
  // Building gives level 1 and this step level 2, which is why the view then offers Lv2 to Lv3.
  buildings().onUpgradeBuilding(WORKSHOP);
  await answered();
  uiManager.close(UIID.UIUpgradeSucceedView);
  await opened(UIID.UIArchitectureUpView, { type: WORKSHOP });
  await pass(0.3);
  expect([says('output'), says('levels/from'), says('levels/to')]).toEqual(['产量:16.4/秒', 'Lv2', 'Lv3']);
  // toasts is a shared array and is emptied in place, so that the next expectation sees only what
  // the coming tap adds.
  toasts.length = 0;
  await press('lvUpBtn');
  expect(toasts).toEqual(['需求等级不足!']);

  // The hall's level is checked before the materials. Raising the hall once is enough for the next
  // tap to get past that message.
  buildings().onUpgradeBuilding(HALL);
  await pass(0.3);
  uiManager.close(UIID.UIUpgradeSucceedView);
  await opened(UIID.UIArchitectureUpView, { type: WORKSHOP });
  await pass(0.3);
  const materials = [10017, 10019, 10018];
  // Two of the three materials are taken away, so two messages are expected and the third material
  // isn't named.
  await me.own(10017, 0);
  await me.own(10018, 0);
  toasts.length = 0;
  scene.tap('lvUpBtn');
  // The messages come one by one: after 0.5 only the first is there, 0.3 later the second has
  // joined it.
  await pass(0.5);
  expect(toasts).toEqual(['木材不足']);
  await pass(0.3);
  expect(toasts).toEqual(['木材不足', '铁矿不足']);
  await me.given(materials.join('|'), '500|500|500');
  await press('lvUpBtn');
  await pass(0.6);
  expect([buildings().levelOf(WORKSHOP), uiManager.isOpenUI(UIID.UIArchitectureUpView)]).toEqual([3, false]);
});

test('one tap gathers a material wherever it waits, and asks first when the warehouse is too small', async () => {
  await build(FARM);
  const farm = place(FARM);
  clock.pass(100);
  // The server's time has moved, but the client learns what has gathered only by asking.
  buildings().onGetMineInfo();
  await answered();
  expect(says('building_106/EarningsView/propVss')).toBe('151');
  farm
    .find('EarningsView')!
    .find('propVss')!
    .emit('tap', { stop() {} } as never);
  await answered();
  // The 151 that waited come on top of 2000 in store, which makes 2151. The bubble is gone, and no
  // reward window opens for so plain a gain.
  expect([getGood(GRAIN), farm.find('EarningsView')!.find('propVss')!.active]).toEqual([2151, false]);
  expect(uiManager.isOpenUI(UIID.UIRewardTip)).toBe(false);

  clock.pass(1000);
  buildings().onGetMineInfo();
  await answered();
  farm
    .find('EarningsView')!
    .find('propVss')!
    .emit('tap', { stop() {} } as never);
  await answered();
  await pass(0.3);
  // This time the yield doesn't fit, so nothing is taken in while the question is open and the
  // store stays at 2151. After the player agrees it is filled exactly to its capacity, not beyond.
  expect([getGood(GRAIN), uiManager.isOpenUI(UIID.UITipsBase)]).toEqual([2151, true]);
  await press('ok');
  const most = buildings().capacityOf(GRAIN);
  expect(getGood(GRAIN)).toBe(most);

  // the builders have gone: a tap unfolds what can be done there and takes in what fits, the next one only folds it away
  await pass(2);
  for (const grain of [most, most - 100]) {
    // Both rounds start 100 below the limit. The first tap fills the store to the limit; the
    // second leaves it at 100 below, which shows that folding the menu gathers nothing.
    await me.own(GRAIN, most - 100);
    farm.emit('tap', { stop() {} } as never);
    await pass(0.3);
    expect([getGood(GRAIN), uiManager.isOpenUI(UIID.UITipsBase)]).toEqual([grain, false]);
  }
});

test('workers come for grain', async () => {
  await build(FARM, HOUSES);
  await opened(UIID.UIRecruitLaborView, { type: FARM });
  await pass(0.3);
  await press('recruit/plus');
  // The figures fit a price that rises by 50 with each worker: 50 + 100 = 150 for the first two,
  // and further down 150 + 200 + 250 + 300 + 350 + 400 = 1650 for the third to the eighth.
  expect([says('consume'), says('addNum'), says('leisurePerson')]).toEqual(['150', '（+2）', '35']);
  await press('recruitBtn');
  expect(toasts.at(-1)).toBe('招募成功!');
  expect([says('currentNum'), says('leisurePerson'), says('promoteNow')]).toEqual([
    '2',
    '33',
    '资源产量提升4%',
  ]);
  await press('recruit/most');
  expect([says('inputBox'), says('consume')]).toEqual(['6', '1650']);
  // Words that aren't a number are refused with a toast, and the field goes back to the 6 it held.
  scene.root.find('inputBox')!.get(EditBox)!.enter('许多');
  expect([toasts.at(-1), says('inputBox')]).toEqual(['不可以输入中文！', '6']);
  // the grain is gone
  await press('recruitBtn');
  expect([says('currentNum'), says('inputBox')]).toEqual(['8', '1']);

  // no step of the farm would make room for more
  city(me.player)[FARM]!.workers = 999;
  // The count of workers was changed in the server's record, so the client must fetch it before
  // the next tap can run into the limit.
  buildings().onGetMineInfo();
  await answered();
  await press('recruit/plus');
  expect(toasts.at(-1)).toBe('已达到劳工数量上限，请前往升级宗门');
});

test('disciples take office, move to another, and leave it', async () => {
  await build(WORKSHOP);
  await opened(UIID.UIGeneralsAppointView, { architectureId: WORKSHOP });
  await pass(0.3);
  expect([says('jzName'), says('addition')]).toEqual(['工坊  Lv1', '委任后提升铜币产量(受政治影响)']);
  await press('emptyVss');
  await pass(0.3);
  // Nobody is picked by hand here: this is the disciple the list has chosen already. The name is
  // kept to be compared with the face on the seat after confirming.
  const best = says('lyGeneralsLater/generalsName');
  await press('confirmBtn');
  await pass(0.4);
  expect([toasts.at(-1), says('face/generalsName'), disciples().getIsBattleGenerals()]).toEqual([
    '委任成功!',
    best,
    2,
  ]);
  expect(says('addition')).toMatch(/^铜币产量     \+\d+\.?\d*%$/);
  await press('discharge');
  // A seat that nobody holds is given as 0, and the workshop has a single seat at this level.
  expect(buildings().seatsOf(WORKSHOP)).toEqual([0]);
  await press('appointBtn');
  expect([toasts.at(-1), buildings().gethasFreeSeatNum(WORKSHOP)]).toEqual(['一键委任成功!', 0]);
  await press('太守');
  expect(toasts.at(-1)).toBe('主线通关3-5后开启');
});

test('the tree brings the page of a building, and has it built', async () => {
  await opened(UIID.UIBasilikaManorView, { type: 1 });
  await pass(0.3);
  // With type 1 the page opens on the farm, which hasn't been built, so its build button can be
  // pressed right away.
  expect(says('detailslist/jzName')).toBe('农田');
  await press('detailslist/buildBtn');
  await pass(0.3);
  expect([buildings().hasBuilt(FARM), isShown('detailslist/lvUpBtn')]).toEqual([true, true]);
});

test('an affair is decided, and one hears what came of it', async () => {
  const visit = async (eventId: number) => {
    // The whole list of waiting affairs is replaced, so the affair to be opened is the only one
    // there.
    affairs(me.player).waiting = [{ id: eventId, ends: 0 }];
    await opened(UIID.UIBuildingsEventView, { eventId });
    await pass(0.3);
  };
  await visit(QUARREL);
  await press('options/second');
  expect(says('lbDesc')).toBe('十年后会有两棵枣树。眼下，两家都谢你想得长远。');
  expect(uiManager.isOpenUI(UIID.UIRewardTip)).toBe(true);
  // The reward window and the affair are both closed, so that the second visit begins with no view
  // left open.
  uiManager.closeAll();

  await visit(GIFT);
  await press('confirmBtn');
  // Taking the gift closes the view, though not at once, so the test waits for that before it
  // looks into the bag.
  await until(() => !uiManager.isOpenUI(UIID.UIBuildingsEventView));
  expect(getGood(70006)).toBe(1);
});

test('an errand counts the conditions that somebody in the team meets', async () => {
  // The two are looked up by their arms, 2 and 3, so the test doesn't depend on particular ids in
  // the config.
  const [shield, archer] = [2, 3].map(arms =>
    ConfigManager.getConfig('EmployeeConfig')!.find(row => row.arms === arms)!,
  );
  await me.given([shield!.id, archer!.id].join('|'), '1|1');
  expect(conditionsMet('0|0|0|0|0', [archer!.id])).toEqual([]);
  // Fields of 0 ask for nothing and give no answer; the others give one each, in order.
  // '0|2|0|0|1' has two: the archer alone meets the last one, the shield adds the one in second
  // place, and a 0 in the team is an empty place.
  expect(conditionsMet('0|2|0|0|1', [0, 0])).toEqual([false, false]);
  expect(conditionsMet('0|2|0|0|1', [archer!.id, 0])).toEqual([false, true]);
  expect(conditionsMet('0|2|0|0|1', [archer!.id, shield!.id])).toEqual([true, true]);
});

test('a city that is taken becomes a fief, whose own income it shows', async () => {
  // Within this test the name city means the node of the prefab and hides the server's city() that
  // another test uses.
  const city = CityItem();
  scene.root.add(city);
  const item = city.get(City)!,
    at = (currentId: number, idx: number) => {
      item.data = { currentId, idx };
      return ['cityName', 'fiefBtn', 'EarningsView'].filter(name => city.find(name)!.active);
    };
  // While currentId is 3, city 3 is still to be taken and shows its name. Once currentId is 4 it
  // has been taken and offers a fief, while city 2, taken as well, has none to offer.
  expect([at(3, 3), at(4, 2), at(4, 3)]).toEqual([['cityName'], [], ['fiefBtn']]);
  // the last one is taken when nothing comes after it
  const next = vi.spyOn(campaign(), 'nextChallenge', 'get').mockReturnValue(undefined);
  expect(at(4, 4)).not.toContain('cityName');
  // The getter belongs to the campaign model that other code reads too, so it is put back before
  // the test goes on.
  next.mockRestore();
  // The status is set in the client's model by hand. The fief's button then gives way to its
  // earnings, which carry the id of the fief.
  buildings().getBuildingVo(FIEF)!.DasicsData.status = 1;
  expect([at(4, 3), item.cityEarnings.templateType]).toEqual([['EarningsView'], FIEF]);

  await opened(UIID.UICheckCityView, { currentId: 3, cityId: 5, isBuild: false });
  expect([says('cityCombat'), says('cityCondition')]).toEqual(['守军战力: ?', '进入条件: 通关城池寒山驿']);
});

test('an order calls in the income of some hours', async () => {
  await build(WORKSHOP);
  await me.given(SILVER_ORDER, 3);
  buildings().onGetMineInfo();
  await answered();
  await opened(UIID.UIQuickMine);
  await pass(0.3);
  // Both are read before the orders are used, since the gain is measured as the difference in
  // coins.
  const { mineIncome } = player(),
    before = me.player.owns(COINS);
  await press('edBox/plus');
  // One tap on plus makes it two orders, and each brings an hour: 3600 times the income per
  // second, times 2. Of the 3 orders given, 1 is left.
  expect(says('lbIncome')).toBe(currencyConvert(3600 * mineIncome * 2));
  await press('useBtn');
  expect([toasts.at(-1), getGood(SILVER_ORDER), me.player.owns(COINS) - before]).toEqual([
    '使用成功！',
    1,
    3600 * mineIncome * 2,
  ]);
  // one that is gained is none that is used
  toasts.length = 0;
  await me.given(SILVER_ORDER, 1);
  expect(toasts).toEqual([]);
});
