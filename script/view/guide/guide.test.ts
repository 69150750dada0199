// The first steps of a new player, who taps wherever the hand points, with the real server behind the screens.
import { assets, Node, skeletons } from '@engine';
import { beforeAll, expect, test, vi } from 'vitest';
import { joinGame, screenOf, tap, until } from '../../../tools/local';
import { ConfigManager } from '../../common/ConfigManager';
import { GuideManager } from '../../data/guide/GuideManager';
import { plots } from '../../data/plot/PlotModel';
import { tasks } from '../../data/task/TaskModel';
import { ConfigConst } from '../../misc/GameConfig';
import { UICF } from '../../misc/UICF';
import { UIID } from '../../misc/UIID';
import { canvas } from '../../ui/canvas';
import { pass } from '../../ui/testing';
import { uiManager } from '../../ui/UIManager';

/** its first step */
const NEXT_CHAPTER = 1201;
for (const channel of ['log', 'debug', 'warn'] as const) vi.spyOn(console, channel).mockReturnValue();
vi.spyOn(skeletons, 'find').mockReturnValue({ duration: 1, layers: [] });
Object.assign(ConfigConst, { isGuide: true });

// time runs faster here than prefabs load
beforeAll(async () => {
  const screens = ConfigManager.getConfig('TaskGuideConfig')!.map(({ uiName }) => uiName),
    paths = [...new Set(screens)].map(name => UICF[UIID[name as keyof typeof UIID]]!.prefab),
    panels = ['Home', 'DiscipleUI', 'MainChallenge', 'ChallengeInstance'].map(name => `hall/${name}`);
  await Promise.all([...paths, ...panels].map(path => assets.load(path)));
}, 60_000);

/** follows the hand, takes the welcome gift, hears no story to its end, and taps beside what has popped up */
async function play() {
  await pass(0.4);
  const opening = uiManager.getUI(UIID.UIGuideFrame)?.node.find('opening'),
    gift = uiManager.getUI(UIID.UICornerPackView)?.node.find('take');
  if (gift) tap(gift);
  else if (uiManager.getUI(UIID.UIPlotDialogue)) plots().end();
  else if (opening?.shown) tap(opening);
  else if (!GuideManager.Instance.isFree)
    for (const phase of ['down', 'up'] as const) canvas.scene!.touch(phase, 0, canvas.h / 2 - 4);
}

test('whoever follows the hand comes through the first chapter, and is paid for it', async () => {
  const open = vi.spyOn(uiManager, 'open');
  await joinGame();
  canvas.add(new Node({ name: 'modelbg', active: false }));
  uiManager.open(UIID.UIHall);
  await screenOf(UIID.UIHall);
  await until(() => GuideManager.Instance.isInCity);
  await until(() => uiManager.isOpenUI(UIID.UIPlotDialogue));
  // the first story is heard before the hand points
  expect(open).not.toHaveBeenCalledWith(UIID.UIGuideFrame);
  for (let taps = 0; taps < 600 && tasks().mianTask.taskId < NEXT_CHAPTER; taps++) await play();
  expect(tasks().mianTask.taskId).toBe(NEXT_CHAPTER);
}, 60_000);
