// The first steps of a new player, who taps wherever the hand points, with the real server behind the screens.
import { range } from '@content/economy';
import { assets, Button, Node, pick } from '@engine';
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { type Player, seed } from '../../../server/frame';
import { joinGame, screenOf, tap, textOf, until } from '../../../tools/local';
import { ConfigManager } from '../../config/ConfigManager';
import { ConfigConst } from '../../config/GameConfig';
import { GuideManager } from '../../data/guide/GuideManager';
import { plots } from '../../data/plot/PlotModel';
import { tasks } from '../../data/task/TaskModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { CCYID, GoodId, HallUIID } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { canvas } from '../../screens/canvas';
import { hall } from '../../screens/hall';
import { pass } from '../../screens/testing';
import { UICF } from '../../screens/UICF';
import { uiManager } from '../../screens/UIManager';
import { LANDMARKS } from '../home/landmarks';
import { reach } from './targets';

/** first steps of chapters: after three of them a player knows his way */
const FIRST = 1101,
  FOURTH = 1401,
  /** more than that many looks at the screen and the hand has lost him */
  MOST = 1500,
  /** whoever does as he likes does so at one of so many steps */
  PACE = 3;
Object.assign(ConfigConst, { isGuide: true });

// time runs faster here than prefabs load
beforeAll(async () => {
  const screens = ConfigManager.getConfig('TaskGuideConfig')!.map(({ uiName }) => uiName),
    paths = [...new Set(screens)].map(name => UICF[UIID[name as keyof typeof UIID]]!.prefab),
    panels = ['Home', 'DiscipleUI', 'MainChallenge', 'ChallengeInstance'].map(name => `hall/${name}`);
  await Promise.all([...paths, ...panels].map(path => assets.load(path)));
});
beforeEach(() => seed(1));

async function enterCity() {
  uiManager.open(UIID.UIHall);
  await screenOf(UIID.UIHall);
  await until(() => GuideManager.Instance.isInCity);
  await pass(0.5);
}
/** all tasks before that one are claimed, and the welcome gift is */
function bringTo(player: Player, task: number) {
  player.parts.welcome = { isOver: true };
  const chapter = Math.floor(task / 100);
  player.parts.tasks = {
    chapter: chapter - 11,
    claimed: range((task % 100) - 1, 100 * chapter + 1),
  };
}
/** beside whatever pops up */
const BESIDE = () => [0, canvas.h / 2 - 4] as const;
const guide = () => uiManager.getUI(UIID.UIGuideFrame)?.node;

/** Follows the hand until a task is the present one. He takes the welcome gift, hears no story to its end, and taps beside
 *  what has popped up. Returns what the guide has said. */
async function follow(lastTask: number, stray?: () => unknown) {
  const heard: string[] = [];
  for (let looks = 0; looks < MOST && tasks().mianTask.taskId < lastTask; looks++) {
    await (uiManager.isOpenUI(UIID.UIFighting) ? pass(5, 0.25) : pass(0.4, 0.1));
    const gift = uiManager.getUI(UIID.UICornerPackView)?.node.find('take'),
      opening = guide()?.find('opening');
    if (gift) tap(gift);
    else if (uiManager.getUI(UIID.UIPlotDialogue)) plots().end();
    else if (opening?.shown) {
      const words = `${tasks().guided.taskId} ${textOf(guide()!, 'said')}`,
        isNew = !heard.includes(words);
      heard.push(words);
      if (stray && isNew && new Set(heard).size % PACE === 0) await stray();
      else tap(opening);
    } else if (!pick(canvas, ...BESIDE())?.within(uiManager.getUI(UIID.UIHall)!.node))
      for (const phase of ['down', 'up'] as const) canvas.scene!.touch(phase, ...BESIDE());
  }
  return heard;
}

test('whoever follows the hand comes through the first three chapters, and hears all that the guide has to say', async () => {
  const open = vi.spyOn(uiManager, 'open');
  await joinGame();
  await enterCity();
  const heard = await follow(FOURTH),
    [first] = open.mock.calls
      .flat()
      .filter(screen => [UIID.UIPlotDialogue, UIID.UIGuideFrame].includes(screen as UIID)),
    words = ConfigManager.getConfig('TaskGuideConfig')!.map(({ taskId, tip }) => `${taskId} ${tip}`);
  expect(tasks().mianTask.taskId).toBeGreaterThanOrEqual(FOURTH);
  // the first story is heard before the hand points
  expect(first).toBe(UIID.UIPlotDialogue);
  expect(words.filter(line => !heard.includes(line))).toEqual([]);
});

test('whoever has won a siege takes his reward on the march, and is led on from there', async () => {
  const SIEGE = 1104,
    said = () => guide()?.find('opening')?.shown && textOf(guide()!, 'said');
  await joinGame(undefined, player => {
    bringTo(player, SIEGE);
    player.parts.campaign = { cleared: 2 };
  });
  await enterCity();
  hall()!.turnTo(HallUIID.GoldUnion);
  await pass(0.5);
  EventMgr.raiseEvent(GameEvent.OPEN_CHALLENGEINSTANCE_UI);
  expect(await until(said)).toBe('办妥啦！点这里领赏。');
  await follow(SIEGE + 1);
  uiManager.closeToUI(UIID.UIHall, undefined, false);
  expect(await until(said)).toBe('打铁还需自身硬。让弟子们多练练。');
  expect(hall()!.hallUIID).toBe(HallUIID.GoldUnion);
});

test('what he cannot pay yet is left alone, and the hand is back as soon as he can', async () => {
  const UPGRADE = 1205,
    me = await joinGame(undefined, player => bringTo(player, UPGRADE)),
    hand = () => guide()?.find('opening')?.shown;
  await me.own(GoodId.Grain, 0);
  await enterCity();
  expect(tasks().mianTask.taskId).toBe(UPGRADE);
  // neither in the city nor over the price does it keep him from anything, and it calls him home for nothing
  for (const open of [() => {}, () => canvas.find('btn_task')!.get(Button)!.onTap!({} as never)]) {
    open();
    await pass(6, 0.1);
    expect([hand(), pick(canvas, ...BESIDE())?.within(guide()!)]).toEqual([false, false]);
  }
  uiManager.close(UIID.UIArchitectureUpView);
  hall()!.turnTo(HallUIID.Bag);
  await pass(8, 0.1);
  expect(hand()).toBe(false);
  await me.own(GoodId.Grain, 500);
  await until(hand);
  await follow(UPGRADE + 1);
  expect(me.player.figure('building', 101)).toBe(2);
});

test('who has no cultivation left fills his line-up and goes to the siege, and takes the city in the end', async () => {
  const CITY = 1307,
    me = await joinGame(undefined, player => bringTo(player, CITY));
  await me.own(CCYID.XIUWEI, 0);
  await enterCity();
  const heard = await follow(CITY + 1);
  expect(tasks().mianTask.taskId).toBe(CITY + 1);
  expect(heard.slice(0, heard.indexOf('1307 走，会会他们去！'))).toEqual([
    '1307 前头的守军可不好惹，先看看弟子们。',
    '1307 宗门升了级，阵中又多出一个位子。',
    '1307 这位身手不凡，快请出山！',
  ]);
});

test('each house of the city comes out from beneath what lies over the land, on a short and on a tall phone', async () => {
  await joinGame();
  await enterCity();
  const city = uiManager.getUI(UIID.UIHall)!.node,
    houses = [...LANDMARKS.map(({ name }) => name), ...range(17, 101).map(id => `building_${id}`)];
  for (const height of [1334, 1623]) {
    canvas.scene!.root.resize(750, height);
    await pass(0.1);
    uiManager.closeToUI(UIID.UIHall, undefined, false);
    uiManager.close(UIID.UIGuideFrame);
    const hidden = houses.filter(name => !reach(city, name, new Node()));
    expect(hidden).toEqual([]);
  }
});

test('the hand finds whoever loads the page anew, leaves a screen, goes somewhere else first or is faster', async () => {
  const me = await joinGame(),
    deeds = [
      () => me.reload().then(enterCity),
      () => uiManager.getTopUI() !== uiManager.getUI(UIID.UIGuideFrame) && uiManager.close(),
      () => hall()!.turnTo(HallUIID.Bag),
      // the strip leads to where the task is done
      () => GuideManager.Instance.isFree && canvas.find('btn_task')?.get(Button)!.onTap!({} as never),
    ];
  await enterCity();
  await until(() => tasks().mianTask.taskId === FIRST);
  let turn = 0;
  await follow(FOURTH, () => deeds[turn++ % deeds.length]!());
  expect(tasks().mianTask.taskId).toBeGreaterThanOrEqual(FOURTH);
});
