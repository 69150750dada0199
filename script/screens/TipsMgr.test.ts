import { assets, comp, Label, Node, RichText } from '@engine';
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { AppConst } from '../names/AppConst';
import { TaskType } from '../names/enums';
import { canvas } from './canvas';
import { emptyScene, pass } from './testing';
import { TipsMgr } from './TipsMgr';
import { UIView } from './UIView';

const { commonTips, commonRollingTips, taskTips } = AppConst;
beforeAll(() => assets.loadAll([commonTips, commonRollingTips, taskTips]));
beforeEach(() => emptyScene());

const textOf = (tip: Node) => (tip.below(RichText) ?? tip.below(Label)!).text,
  /** what is said at the moment, from top to bottom */
  said = () =>
    canvas.children
      .filter(({ valid }) => valid)
      .sort((one, other) => heightOf(other) - heightOf(one))
      .map(textOf),
  heightOf = (tip: Node) => tip.toScene(0, 0)[1] + (tip.children[0]?.y ?? 0);

test('toasts come one after the other, and earlier ones make room', async () => {
  for (const text of ['一', '二', '三']) TipsMgr.showTips(text);
  await pass(0.05);
  expect(said()).toEqual(['一']);
  await pass(0.1);
  expect(said()).toEqual(['一', '二']);
  TipsMgr.showTips('四');
  await pass(0.2);
  expect(said()).toEqual(['一', '二', '三', '四']);
  await pass(0.8);
  expect(said()).toEqual(['二', '三', '四']);
  await pass(0.4);
  expect(canvas.children).toEqual([]);
});

test('several lines at once take along what still waits', async () => {
  for (const text of ['一', '二', '三']) TipsMgr.showTips(text);
  TipsMgr.showAllTips(['四', '五'], 1.5);
  await pass(0.05);
  expect(said()).toEqual(['一', '二', '三', '四', '五']);
  await pass(1.2);
  expect(said()).toEqual(['二', '三', '四', '五']);
  await pass(1);
  expect(canvas.children).toEqual([]);
});

test('notices run through one band, can be skipped, and come back', async () => {
  for (const text of ['一', '二', '三']) TipsMgr.showRollingTips(text);
  await pass(0.1);
  const [band] = canvas.children;
  expect(textOf(band!)).toBe('一');
  await pass(6, 0.5);
  expect(textOf(band!)).toBe('二');
  TipsMgr.closeRollingWord();
  expect([textOf(band!), canvas.children.length]).toEqual(['三', 1]);
  TipsMgr.closeRollingWord();
  TipsMgr.closeRollingWord();
  expect(band!.valid).toBe(false);
  TipsMgr.showRollingTips('四');
  await pass(0.1);
  expect(said()).toEqual(['四']);
  await pass(7, 0.5);
  expect(canvas.children).toEqual([]);
});

test('what cannot be shown for want of its prefab is not lost', async () => {
  const load = vi.spyOn(assets, 'load').mockRejectedValue(new Error('offline')),
    log = vi.spyOn(console, 'error').mockImplementation(() => {});
  TipsMgr.showTips('一');
  TipsMgr.showRollingTips('二');
  await pass(0.1);
  expect(canvas.children).toEqual([]);
  load.mockRestore();
  log.mockRestore();
  TipsMgr.showRollingTips('三');
  await pass(2.1, 0.1);
  expect(said().toSorted()).toEqual(['一', '二']);
  TipsMgr.closeRollingWord();
  TipsMgr.closeRollingWord();
  await pass(2, 0.5);
});

test('finished tasks say what they were, one after the other, and never over a draw or a story', async () => {
  TipsMgr.showTaskTips('三次', TaskType.Day);
  TipsMgr.showTaskTips('五名', TaskType.Achievement);
  await pass(0.3);
  const [banner] = canvas.children;
  expect([banner!.find('title')!.get(Label)!.text, textOf(banner!)]).toEqual(['日常任务', '三次']);
  await pass(0.6);
  expect(banner!.y).toBe(canvas.h / 2);
  const draw = new Node({ name: 'draw' }).with(comp(class extends UIView {}, { holds: true }));
  canvas.add(draw);
  await pass(9);
  expect(banner!.shown).toBe(false);
  draw.destroy();
  await pass(0.3);
  expect(banner!.shown).toBe(true);
  await pass(2);
  expect(canvas.children.map(textOf)).toEqual(['五名']);
  await pass(2.6);
  expect(canvas.children).toEqual([]);
});
