// The dialogs that every feature uses, as the game opens them.
import { device, Label, Node, Progress, RichText, type Scene } from '@engine';
import { beforeEach, expect, test, vi } from 'vitest';
import { HintType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { NetNode } from '../../network/NetNode';
import { emptyScene, opened, pass } from '../../screens/testing';
import { uiManager } from '../../screens/UIManager';

let scene: Scene;
beforeEach(() => {
  scene = emptyScene();
});

/**
 * What a named node shows: its own Label, else its RichText, else a Label below it, as in a
 * button. An inactive node gives undefined, which tells hidden from empty.
 */
const words = (screen: { node: Node }, name: string) => {
  const node = screen.node.find(name)!;
  return node.active ? (node.get(Label) ?? node.get(RichText) ?? node.below(Label))!.text : undefined;
};
/** opens a screen and waits until it has grown */
async function open(uiId: UIID, args: unknown) {
  const screen = await opened(uiId, args);
  await pass(0.15);
  return screen;
}
async function tap(name: string) {
  scene.tap(name);
  await pass(0.3);
}

test('a question hears its answer, shows the next one and is asked again from the cache', async () => {
  const told: string[] = [],
    first = await open(UIID.TipsUI, ['停战？', () => told.push('停'), () => told.push('战')]);
  await tap('cancel');
  // The answer opens the same screen again while it is still being handled. That poses a new
  // question and raises the count of those asked, so the first answer does not close the screen.
  const again = await open(UIID.TipsUI, [
    '再问？',
    () => uiManager.open(UIID.TipsUI, ['当真？', () => told.push('真')]),
  ]);
  expect(again).toBe(first);
  expect(words(again, 'text')).toBe('再问？');
  await tap('ok');
  expect(words(again, 'text')).toBe('当真？');
  await tap('ok');
  // 停 is missing because the first question was cancelled.
  expect(told).toEqual(['战', '真']);
  expect(uiManager.isOpenUI(UIID.TipsUI)).toBe(false);

  const other = await open(UIID.UITipsBase, {
    text: '召回？',
    btnTextL: '召回',
    btnTextR: '罢了',
    funcL: () => told.push('回'),
  });
  expect(['text', 'ok', 'cancel'].map(name => words(other, name))).toEqual(['召回？', '召回', '罢了']);
  await tap('ok');
  expect(told.at(-1)).toBe('回');
});

test('a warning asks no more when the player says so', async () => {
  // Without callback2 the box to ask no more is hidden, and without extraString so is the extra
  // text; both read as undefined.
  const told: string[] = [],
    callback1 = () => told.push('done'),
    bare = await open(UIID.UICommonWarningTip, { mainString: '熔炼？', callback1 });
  expect(['screenTitle', 'text', 'extra', 'cancel', 'ok', 'quiet'].map(name => words(bare, name))).toEqual([
    '提示',
    '熔炼？',
    undefined,
    '取消',
    '确认',
    undefined,
  ]);
  await tap('ok');
  // The first round leaves the box unticked and hears only callback1; the second ticks it and
  // hears callback2 before callback1.
  for (const quiet of [false, true]) {
    await open(UIID.UICommonWarningTip, {
      mainString: '熔炼？',
      callback1,
      callback2: () => told.push('quiet'),
    });
    if (quiet) await tap('quiet');
    await tap('ok');
  }
  expect(told).toEqual(['done', 'done', 'quiet', 'done']);
});

test('who has lost the server must decide; a message can be closed, and gives way', async () => {
  // Both ways out are replaced, so that the test counts calls instead of restarting or touching a
  // socket.
  const restart = vi.spyOn(device, 'restart').mockResolvedValue(true),
    reconnect = vi.fn();
  vi.spyOn(NetNode, 'GetSoket').mockReturnValue({ onClosed: reconnect } as never);
  const beside = () => {
    scene.touch('down', 0, 600);
    scene.touch('up', 0, 600);
  };

  const message = await open(UIID.UIHint, { id: HintType.Message, content: '贺新春', lab_1: '确定' });
  // Ended takes the place of the open message, and the message after it is dropped because the
  // hint no longer shows a Message.
  uiManager.open(UIID.UIHint, { id: HintType.Ended, content: '维护中', lab_1: '确定', lab_2: '重新登陆' });
  uiManager.open(UIID.UIHint, { id: HintType.Message, content: '迟到', lab_1: '确定' });
  // The close cross has no words of its own, so the text is read in its stead; false then comes
  // from the node being inactive. The second button is hidden despite its lab_2, since only Lost
  // offers a choice.
  expect(
    ['text', 'first', 'second', 'close'].map(
      name => message.node.find(name)!.active && words(message, name === 'close' ? 'text' : name),
    ),
  ).toEqual(['维护中', '确定', false, false]);
  // A touch beside the panel closes only a Message, so the notice that ends the game must still be
  // on top.
  beside();
  await pass(0.3);
  expect(uiManager.isTopUI(UIID.UIHint)).toBe(true);
  await tap('first');
  expect(restart).toHaveBeenCalledOnce();
  uiManager.closeAll();

  await open(UIID.UIHint, { id: HintType.Lost, content: '断线', lab_1: '退出', lab_2: '重连' });
  await tap('second');
  // Reconnecting closes the hint and calls onClosed once; the one restart is that of the tap
  // before.
  expect([reconnect.mock.calls.length, restart.mock.calls.length, uiManager.getUIlength()]).toEqual([
    1, 1, 0,
  ]);

  await open(UIID.UIHint, { id: HintType.Message, content: '贺新春', lab_1: '确定' });
  beside();
  await pass(0.3);
  expect(uiManager.getUIlength()).toBe(0);
});

test('a short wait runs what follows once, also when everything closes before', async () => {
  const begin = vi.fn(),
    wait = await open(UIID.UILoading, begin);
  // open has already let 0.15 seconds pass, so this reaches 1.5, where the bar is full but the
  // screen still open. The next 0.25 go past 1.7, where it closes and begin runs.
  await pass(1.35);
  expect([wait.node.below(Progress)!.progress, begin.mock.calls.length]).toEqual([1, 0]);
  await pass(0.25);
  expect([uiManager.getUIlength(), begin.mock.calls.length]).toEqual([0, 1]);
  await open(UIID.UILoading, begin);
  uiManager.closeAll();
  // Waits beyond the time at which the screen would have left by itself, to show that begin does
  // not run once more.
  await pass(2);
  expect(begin).toHaveBeenCalledTimes(2);
});

test('a pop-up grows from nothing and shrinks once, its shade only around the panel that rests', async () => {
  // Uses opened directly, because open would wait until the panel has grown and miss the scale of
  // 0.
  const { node, shade } = await opened(UIID.TipsUI, ['？']);
  expect([node.scale, shade!.active]).toEqual([0, false]);
  await pass(0.15);
  expect([node.scale, shade!.active]).toEqual([1, true]);
  const screen = uiManager.getTopUI()!;
  // Closing twice, and then closing everything while it shrinks, must leave nothing behind that
  // closes the question opened next.
  screen.close();
  screen.close();
  await pass(0.1);
  uiManager.closeAll();
  const next = await opened(UIID.TipsUI, ['？']);
  await pass(0.5);
  expect([next.node.scale, uiManager.isOpenUI(UIID.TipsUI)]).toEqual([1, true]);
});
