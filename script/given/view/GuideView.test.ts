// Steps of a guide of the tables, which point at a part of an open screen.
import { assets, clock, RichText } from '@engine';
import { beforeEach, expect, test } from 'vitest';
import { forget } from '../../../tools/fresh';
import { tap } from '../../../tools/local';
import { ConfigManager } from '../../config/ConfigManager';
import { guides } from '../../data/guide/GuideModel';
import { tasks } from '../../data/task/TaskModel';
import { TaskStatus } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { FakeServer } from '../../network/FakeServer';
import { PlayerRecordPlayerGuideOkPro } from '../../proto/player';
import { canvas } from '../../screens/canvas';
import { emptyScene, opened, pass } from '../../screens/testing';
import { UICF } from '../../screens/UICF';
import { uiManager } from '../../screens/UIManager';
import { guideSteps } from '../guide';

const TASK = 2101,
  GUIDE = 7,
  step = { plot: 0, clickType: 0, guideXY: '', tip_param: '就点这里。', tipXY: '', scoll: '' },
  first = { ...step, id: 71, complete_param: 'TipsUI|ok' },
  last = { ...step, id: 72, complete_param: 'TipsUI|bg' };
/**
 * The guide's condition names the same task that beforeEach makes the ongoing main task. Its steps
 * are listed as '71,72', with 71 also as cpId.
 */
const openCon = `1|${TASK}`,
  rows = {
    GuideConfig: [{ id: GUIDE, cpId: first.id, openCon, operate_ids: `${first.id},${last.id}`, desc: '' }],
    GuideStepConfig: [first, last],
    TaskConfig: [{ id: TASK }, { id: TASK + 1 }],
  };

ConfigManager.instance.take(rows as never);
/**
 * The server keeps the messages it hears; recorded reduces them to their guide ids, with undefined
 * for a message that has none.
 */
const server = new FakeServer(),
  recorded = () => server.heard.map(message => (message as { guideId?: number }).guideId),
  overlay = () => uiManager.getUI(UIID.UIGuide)?.node,
  tapBeside = () => {
    // A full tap, down and up, close to the top edge and away from the ok button.
    for (const phase of ['down', 'up'] as const) canvas.scene!.touch(phase, 0, canvas.h / 2 - 4);
  };

// Each run starts from forgotten state and an empty scene, with both prefabs loaded before a test
// opens them.
beforeEach(async () => {
  forget();
  emptyScene();
  await Promise.all([UIID.TipsUI, UIID.UIGuide].map(id => assets.load(UICF[id]!.prefab)));
  Object.assign(tasks().mianTask, { taskId: TASK, taskStatus: TaskStatus.Ongoing, needNum: '1' });
  guides().getGuideEnd();
  server.say(PlayerRecordPlayerGuideOkPro);
  // Dropped last, so that recorded counts from here and not from the preparation.
  server.heard = [];
});

test('a step waits for its button, shows it, and ends before the button does its work', async () => {
  const heard: string[] = [];
  // Asked for while TipsUI is still closed: a whole second passes and no overlay may appear.
  guideSteps.openUivew(['TipsUI', 'ok'], first);
  await pass(1);
  expect(overlay()).toBeUndefined();
  // The answer notes what the server had heard at that moment. 'answered after 7' therefore proves
  // that the guide was recorded before the button did its own work; in the other order no number
  // would follow.
  const question = await opened(UIID.TipsUI, ['出发吗？', () => heard.push(`answered after ${recorded()}`)]);
  await pass(0.5);
  expect(overlay()!.find('said')!.get(RichText)!.text).toBe(first.tip_param);
  // A tap beside the button must not get through to the question, so nothing is answered yet.
  tapBeside();
  expect(heard).toEqual([]);
  tap(question.node, 'ok');
  expect(heard).toEqual([`answered after ${GUIDE}`]);
  expect(overlay()).toBeUndefined();

  server.say(PlayerRecordPlayerGuideOkPro);
  // the last step is a tap anywhere, and ends the guide for this run
  server.say(PlayerRecordPlayerGuideOkPro);
  clock.set(clock.now() + 2000);
  await opened(UIID.TipsUI, ['到了']);
  guideSteps.openUivew(['TipsUI', 'bg'], last);
  await pass(0.5);
  // The same tap that changed nothing in the first step completes this one, whose complete_param
  // names bg instead of ok.
  tapBeside();
  // Both messages carry the guide's id, 7, and not the ids of the steps, 71 and 72.
  expect(recorded()).toEqual([GUIDE, GUIDE]);
  expect(overlay()).toBeUndefined();
});
