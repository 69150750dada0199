/*
 * Opens the result screen with records of different kinds of fights and checks what it shows and
 * where it leads. The type passed to recordOf, or the fightScene in its fields, selects the kind
 * of fight. The helper show opens the screen and stores its node in screen, which isShown and
 * goods then read. Two logs tell what the screen set off: events for the campaign and server.heard
 * for requests. The last test opens the statistics instead, with reports written out by hand.
 */
import { List, type Node, Sprite } from '@engine';
import { afterEach, beforeEach, expect, test } from 'vitest';
import '../../../tools/tables';
import { forget } from '../../../tools/fresh';
import { tap, textOf } from '../../../tools/local';
import { ConfigHelper } from '../../config/ConfigHelper';
import { ConfigManager } from '../../config/ConfigManager';
import { activityTemplate } from '../../data/activity/ActivityTemplateModel';
import { ME, recordOf } from '../../data/battle/testing';
import { campaign } from '../../data/mainChallenge/MainChallengeModel';
import { player } from '../../data/player/PlayerInfoModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { FightSceneType, PointChallengeType, TaskStatus } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { FakeServer } from '../../network/FakeServer';
import { ActivitiesGetActivitiesTaskGivingOkPro } from '../../proto/activities';
import { BeginFighting } from '../../proto/Base/AbstractData';
import { ConsortiaBeginBossFightOkPro } from '../../proto/consortia';
import { ContendChallengeEnemyOkPro } from '../../proto/contend';
import {
  PointsBeginClimbTowerOkPro,
  type PointsBeginClimbTowerPro,
  PointsGetClimbTowerInfoOkPro,
} from '../../proto/points';
import { emptyScene, opened, pass } from '../../screens/testing';
import { uiManager } from '../../screens/UIManager';
import { InterfaceJumpNew } from '../../ui/InterfaceJumpNew';

/**
 * Filled in the order in which the events arrive; owner is the handle by which both listeners are
 * removed after a test.
 */
const events: string[] = [],
  owner = {};
let server: FakeServer, screen: Node;

beforeEach(() => {
  forget();
  emptyScene();
  server = new FakeServer();
  player().playerInfo.playerId = ME;
  // These two together mean that the campaign goes on, so one continuation adds two entries to
  // events.
  for (const event of ['fight 0', GameEvent.THENEXT_LEVEL] as const)
    EventMgr.addEventListener(event, () => void events.push(event), owner);
});
afterEach(() => {
  EventMgr.removeEventListenerByTarget(owner);
  events.length = 0;
});

async function show(combatData: BeginFighting) {
  screen = (await opened(UIID.UIBattleResult, { combatData })).node;
  // A moment for the screen to fill; it counts towards the countdowns checked below.
  await pass(0.1);
}
const isShown = (name: string) => screen.find(name)!.shown,
  goods = () => screen.find('list')!.children.filter(cell => cell.active);

test('a victory brings its spoils, in lines of five; a defeat leads to where one grows already', async () => {
  player().playerInfo.playerLevel = 6;
  // Seven kinds of goods, five of each. The stage score is left out, so six cells remain, which
  // makes two lines of five and one.
  const spoils = { itemId: [10001, 10002, 10003, 10004, 10006, 10007, 12006], itemNum: Array(7).fill('5') };
  await show(recordOf(BeginFighting, [], spoils));
  // without the activity that rewards it, nobody is told of the stage score
  expect([goods().length, isShown('node_getGoods'), isShown('jumps')]).toEqual([6, true, false]);
  expect(screen.find('view')!.h).toBe(265);
  expect(textOf(screen, 'bestName')).toBe('杜青峰');
  emptyScene();
  // The spoils stay in the record of the defeat, to show that the outcome decides and not an empty
  // list.
  await show(recordOf(BeginFighting, [], { ...spoils, playerWinSign: false }));
  expect([isShown('node_getGoods'), isShown('jumps')]).toEqual([false, true]);
  const ways = screen
    .find('jumps')!
    .allBelow(InterfaceJumpNew)
    .filter(({ node }) => node.shown);
  // At level 6 these three ways are open; the order counts as well.
  expect(ways.map(({ node }) => textOf(node, 'theName'))).toEqual(['点将台', '弟子', '驯养坐骑']);
});

test('after a victory the campaign goes on by itself, or at a tap', async () => {
  const record = recordOf(BeginFighting, [], { fightScene: FightSceneType.MainLine });
  await show(record);
  // The countdown starts from 5 s: after about 1.1 s it reads 4, at 4.7 s nothing has happened
  // yet, and at 5.2 s both events have come.
  await pass(1);
  expect(textOf(screen, 'countDown')).toBe('4秒后');
  await pass(3.6);
  expect(events).toEqual([]);
  await pass(0.5);
  expect(events).toEqual(['fight 0', GameEvent.THENEXT_LEVEL]);
  await show(record);
  // The tap goes on at once. The wait of 6 s outlasts the countdown, so four events in all prove
  // that it did not fire a second time.
  tap(screen, 'nextLevel');
  await pass(6);
  expect(events).toHaveLength(4);
  // A defeat offers no next level, and the count stays at four even after the time of a countdown.
  await show(recordOf(BeginFighting, [], { fightScene: FightSceneType.MainLine, playerWinSign: false }));
  await pass(6);
  expect([isShown('theNextLevel'), events.length]).toEqual([false, 4]);
});

test('a point on the list has earned its draw when its last siege is won', async () => {
  // The task for point 1-3; its sieges are the entries of type Combat in that point.
  const OF_1_3 = 801,
    sieges = campaign()
      .getPointById(1003)
      .filter(({ type }) => type === PointChallengeType.Combat),
    draws: unknown[] = [];
  // The task must be under way first, so that winning the sieges can complete it.
  server.say(ActivitiesGetActivitiesTaskGivingOkPro, { contentId: [OF_1_3], status: [TaskStatus.Ongoing] });
  for (const { id } of sieges) {
    // Tells the campaign which siege this victory belongs to; the record itself does not name it.
    campaign().challengeId = id;
    await show(recordOf(BeginFighting, [], { fightScene: FightSceneType.MainLine }));
    draws.push([textOf(screen, 'conditions'), activityTemplate().curdailyReward === undefined]);
    emptyScene();
  }
  // The point has two sieges. After the first the reward is still pending; after the second
  // curdailyReward is undefined, which stands for an earned draw. The caption is the same both
  // times.
  expect(draws).toEqual([false, true].map(isEarned => ['通关1-3可得：求仙令x1', isEarned]));
});

test('in the tower a victory leads to the first floor that is not cleared, at most once', async () => {
  // The first two floors of type 2. The server reports the first, so the victory must lead to the
  // second.
  const [first, second] = ConfigManager.getConfig('PointsConfig')!.filter(({ type }) => type === 2);
  server.say(PointsGetClimbTowerInfoOkPro, { towerId: first!.id });
  await show(recordOf(PointsBeginClimbTowerOkPro, []));
  await pass(3);
  // After about 3.1 s one second is left, and no request has gone out.
  expect([textOf(screen, 'passBeheadingTime'), server.heard]).toEqual(['1s后自动进入下一层进行挑战', []]);
  // but not while the player looks at the details
  tap(screen, 'details');
  await opened(UIID.UIBattleStatistics);
  // Far longer than the rest of the countdown, so a silent server proves that it stands still
  // behind the details.
  await pass(10);
  expect(server.heard).toEqual([]);
  uiManager.close(UIID.UIBattleStatistics);
  await pass(3);
  // Comparing the whole list also proves that a single request was sent.
  expect(server.heard.map(it => (it as PointsBeginClimbTowerPro).towerId)).toEqual([second!.id]);
  expect(uiManager.isOpenUI(UIID.UIBattleResult)).toBe(false);
  await show(recordOf(PointsBeginClimbTowerOkPro, [], { playerWinSign: false }));
  await pass(6);
  // A defeat shows no countdown, and the one request from before remains the only one.
  expect([isShown('passBeheadingNode'), server.heard.length]).toEqual([false, 1]);
});

// A positive upRank is a rise. The caption carries the direction, so a fall of -3 is written as 3
// without its sign.
test.each([
  [3, 'rankingPromote', '排名提升3'],
  [0, 'rankingUnchanged', '排名不变'],
  [-3, 'rankingDecline', '排名下降3'],
])('%i places in the ladder', async (upRank, name, text) => {
  await show(recordOf(ContendChallengeEnemyOkPro, [], { upRank }));
  const lines = ['rankingPromote', 'rankingUnchanged', 'rankingDecline'];
  // Filtering all three lines proves that the other two are hidden.
  expect([lines.filter(isShown), textOf(screen, name)]).toEqual([[name], text]);
});

// The share is capped: damage of three times his health still reads 100.00%.
test.each([
  [0, '0.00%'],
  [0.25, '25.00%'],
  [3, '100.00%'],
])('a boss who loses %d of his health', async (part, share) => {
  const { boss_id } = ConfigHelper.getConsortiaBossConfig(1)!,
    { id, hp } = ConfigHelper.getNpcEmployeeConfig(ConfigHelper.getNpcConfig(boss_id)!.employee_ids)!;
  await show(
    recordOf(ConsortiaBeginBossFightOkPro, [], {
      hurtNum: `${part * 10 * hp}`,
      otherFighterStates: [`${id}|1|1|1`],
      playerWinSign: part >= 1,
      itemId: [10006],
      itemNum: ['5'],
    }),
  );
  // he is thanked for it, won or lost
  expect([textOf(screen, 'buckleBlood'), isShown('list')]).toEqual([`BOSS血量-${share}`, true]);
});

test('the statistics list both sides, with the skills that were used', async () => {
  const [CRAFT, ARROW, THRUST] = [1001, 2003, 2004],
    myReportRecords = [`0|2|60|${CRAFT}_${ARROW}_${THRUST}|1_4_5|3_2_0|0_70_5|40`, '1|0|0|||||0'],
    combatData = recordOf(BeginFighting, [], { myReportRecords }),
    { node } = await opened(UIID.UIBattleStatistics, { combatData }),
    listOf = (side: string) => node.find(`${side}ListStatistics`)!.get(List)!,
    [first, second] = [0, 1].map(place => listOf('player').cellAt(place)!) as [Node, Node],
    isGray = (row: Node) => row.find('frame')!.get(Sprite)!.gray;
  expect(listOf('enemy').count).toBe(2);
  // CRAFT is left out for its type and THRUST for its 0 casts, yet the damage adds up over all
  // three: 0 + 70 + 5 = 75.
  expect(['skills', 'skillHarm', 'losses'].map(name => textOf(first, name))).toEqual([
    '冷箭 2次',
    '75',
    '40',
  ]);
  // The first report begins with 0, for a general who fell, so his frame is gray. The second
  // stands but used no skill and shows the placeholder.
  expect([isGray(first), isGray(second), second.find('none')!.active]).toEqual([true, false, true]);
});
