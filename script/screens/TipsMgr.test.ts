/*
 * Tests what TipsMgr shows by reading the children of the canvas: toasts, several lines at once,
 * tips at the edge, rolling notices and notes of tasks. The prefabs are loaded once, and the scene
 * is emptied before each test. A test asks for texts, lets some seconds go by with `pass`, and
 * compares what stands there, so the order of calls and the sums of the times matter.
 */
import { assets, Label, Node, RichText } from '@engine';
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { AppConst } from '../names/AppConst';
import { HintType, TaskType } from '../names/enums';
import { UIID } from '../names/UIID';
import { canvas } from './canvas';
import { emptyScene, opened, pass } from './testing';
import { TipsMgr } from './TipsMgr';
import { uiManager } from './UIManager';

const { commonTips, commonRollingTips, critTips, taskTips } = AppConst;
beforeAll(() => assets.loadAll([commonTips, commonRollingTips, critTips, taskTips]));
beforeEach(() => emptyScene());

/**
 * Rich text is preferred; a tip that has neither kind of text makes this throw. Heights add the
 * first child's own offset, because a tip's content can stand away from the node that holds it.
 */
const textOf = (tip: Node) => (tip.below(RichText) ?? tip.below(Label)!).text,
  /** what is said at the moment, from top to bottom */
  said = () =>
    canvas.children
      .filter(({ valid }) => valid)
      .sort((one, other) => heightOf(other) - heightOf(one))
      .map(textOf),
  /** what passes at the moment; the rest waits */
  seen = () =>
    canvas.children
      .filter(({ name, veiled }) => ['rolling', 'taskTips'].includes(name) && !veiled)
      .map(textOf),
  heightOf = (tip: Node) => tip.toScene(0, 0)[1] + (tip.children[0]?.y ?? 0);

test('toasts come one after the other, and earlier ones make room', async () => {
  for (const text of ['一', '二', '三']) TipsMgr.showTips(text);
  await pass(0.05);
  // Three were asked for at the same moment, but they come out at intervals: one after 0.05 s, two
  // after 0.15 s.
  expect(said()).toEqual(['一']);
  await pass(0.1);
  expect(said()).toEqual(['一', '二']);
  TipsMgr.showTips('四');
  await pass(0.2);
  expect(said()).toEqual(['一', '二', '三', '四']);
  // This makes 1.15 s since the start: the first toast has ended, while the second, which came out
  // later, still stands.
  await pass(0.8);
  expect(said()).toEqual(['二', '三', '四']);
  await pass(0.4);
  expect(canvas.children).toEqual([]);
});

test('a toast of something stands where that is', async () => {
  TipsMgr.showTips('一', { x: -150, y: 0 });
  await pass(0.2);
  expect(canvas.children[0]!.x).toBe(-150);
  // Lets the toast run out, so that it doesn't reach into the next test.
  await pass(1);
});

test('no toast lies over another one that takes more lines', async () => {
  for (const text of ['一'.repeat(80), '二']) TipsMgr.showTips(text);
  await pass(0.3);
  const [long, short] = canvas.children.map(place => place.children[0]!) as [Node, Node];
  expect(long.h).toBeGreaterThan(2 * short.h);
  // The distance between the two must exceed half of both heights together: toasts 90 and 30 high
  // have to be more than 60 apart, or they would overlap.
  expect(long.y - short.y).toBeGreaterThan((long.h + short.h) / 2);
});

test('several lines at once take along what still waits', async () => {
  for (const text of ['一', '二', '三']) TipsMgr.showTips(text);
  // The three toasts are still waiting here. They come out together with the two new lines, so
  // five are seen after 0.05 s instead of one.
  TipsMgr.showAllTips(['四', '五'], 1.5);
  await pass(0.05);
  expect(said()).toEqual(['一', '二', '三', '四', '五']);
  await pass(1.2);
  expect(said()).toEqual(['二', '三', '四', '五']);
  await pass(1);
  expect(canvas.children).toEqual([]);
});

test('what is said of something at the edge can be read whole', async () => {
  for (const side of [-1, 1]) {
    void TipsMgr.showCritTips({ x: (side * canvas.w) / 2, y: 0 }, 3);
    await pass(0.1);
    const [{ x, w }] = canvas.children as [Node];
    // Multiplying by the side makes one check serve both edges. On a canvas 720 wide, a tip 120
    // wide is asked for at 360 and has to end up below 300.
    expect(side * x).toBeLessThan((canvas.w - w) / 2);
    // The tip has to be gone before the other side's turn, which reads the first child of the
    // canvas.
    await pass(1);
  }
});

test('notices run one after the other, on the first page too, can be skipped, and are not said twice', async () => {
  await opened(UIID.UILogin);
  for (const text of ['一', '二', '三']) TipsMgr.showRollingTips(text);
  await pass(0.1);
  // This text is still waiting, so asking again adds nothing: after the third one the band is
  // empty.
  TipsMgr.showRollingTips('二');
  expect(seen()).toEqual(['一']);
  // A text runs for 5 s and 1 s of pause follows, so after 6.6 s in all the second one is on its
  // way.
  await pass(6.5, 0.5);
  expect(seen()).toEqual(['二']);
  // Skipping stops the running text and starts the next at once, so 0.3 s are enough here instead
  // of 6.
  TipsMgr.closeRollingWord();
  await pass(0.3);
  expect(seen()).toEqual(['三']);
  TipsMgr.closeRollingWord();
  await pass(0.3);
  expect(seen()).toEqual([]);
});

test('what cannot be shown for want of its prefab is not lost', async () => {
  // Loading fails as it would offline. The console is muted because RollingNotice logs the error
  // that it catches.
  const load = vi.spyOn(assets, 'load').mockRejectedValue(new Error('offline')),
    log = vi.spyOn(console, 'error').mockImplementation(() => {});
  TipsMgr.showTips('一');
  TipsMgr.showRollingTips('二');
  await pass(0.1);
  expect(canvas.children).toEqual([]);
  load.mockRestore();
  log.mockRestore();
  // Nothing new is asked for, yet both texts turn up: they were kept, and loading is tried again
  // without another call.
  await pass(2.1, 0.1);
  // A toast and a notice have no fixed order on the screen, so the texts are sorted before
  // comparing.
  expect(said().toSorted()).toEqual(['一', '二']);
});

test('notes of tasks and notices take turns, on the edge of a title bar, and never with a window or a show', async () => {
  TipsMgr.showTaskTips('三次', TaskType.Day);
  TipsMgr.showRollingTips('告示');
  // Both were asked for together, but the note goes first and the notice waits for its turn.
  await pass(0.6);
  const [note] = canvas.children;
  expect([seen(), note!.find('title')!.get(Label)!.text]).toEqual([['三次'], '日常任务']);
  await opened(UIID.UIHint, { id: HintType.Message, content: '', lab_1: '' });
  // Longer than a notice takes with its pause. The note is seen again once the window is closed,
  // so its time doesn't run out behind it.
  await pass(9);
  expect(seen()).toEqual([]);
  uiManager.closeAll();
  for (const page of [UIID.UIMail, UIID.UITask]) await opened(page);
  await pass(0.3);
  const bar = uiManager.getUI(UIID.UITask)!.node.find('titlebar')!;
  // The bar's lower edge is converted to the scene's space, and the note may stand up to 20 away
  // from it.
  expect([seen(), Math.abs(note!.y - bar.toScene(0, bar.inner.bottom)[1]) < 20]).toEqual([['三次'], true]);
  await pass(2.5);
  expect(seen()).toEqual(['告示']);
  uiManager.getUI(UIID.UITask)!.holds = true;
  // Again longer than the 6 s of a notice: it is hidden while the page holds, and still there to
  // be read afterwards.
  await pass(9);
  expect(seen()).toEqual([]);
  uiManager.closeAll();
  await pass(0.3);
  expect(seen()).toEqual(['告示']);
  await pass(6, 0.5);
  expect(canvas.children).toEqual([]);
});

test('a task whose reward is claimed while its note waits is told no more', async () => {
  // The open window keeps both notes waiting, so that one can be withdrawn before it was ever
  // seen.
  await opened(UIID.UIHint, { id: HintType.Message, content: '', lab_1: '' });
  for (const name of ['招贤', '筑城']) void TipsMgr.showTaskTips(`<b>${name}</b>(1/1)`, TaskType.Day);
  await pass(0.3);
  // The bare name is enough to find the note, though its text has tags around the name and a count
  // behind it.
  TipsMgr.forgetTask('招贤');
  uiManager.closeAll();
  await pass(0.6);
  expect(seen()).toEqual(['<b>筑城</b>(1/1)']);
});
