/*
 * Plays the player against the engine's controls: buttons, toggles, lists, edit boxes, sliders and
 * countdowns. The tests put their nodes into a scene, mostly through on(), which lets one frame
 * pass. They then tap, touch or set values, and compare what the handlers wrote down. Changes by
 * code are set against those by the player, since several handlers hear only the latter.
 */
import {
  Button,
  clock,
  comp,
  Countdown,
  EditBox,
  faults,
  Label,
  List,
  Node,
  prefab,
  Progress,
  Scene,
  Slider,
  Sprite,
  Toggle,
  ToggleGroup,
  type Tap,
} from '@engine';
import { afterEach, expect, test, vi } from 'vitest';

// onAny is static and shared by all buttons, so one left behind would also run in the tests that
// follow.
afterEach(() => {
  Button.onAny = null;
});

const on = (...nodes: Node[]) => {
  const scene = new Scene();
  scene.root.add(...nodes);
  scene.tick(0.1);
  return scene;
};
const box = (name: string, p: object = {}) => new Node({ name, w: 80, h: 60, ...p });

test('the handlers of a button run in their order, whatever one of them does to the list', () => {
  const button = new Button(),
    scene = on(box('go').with(button)),
    said: string[] = [];
  const say =
    (word: string): Tap =>
    () =>
      void said.push(word);
  // say makes a new function on each call, so the one to be taken out must be kept for indexOf to
  // find it.
  const last = say('last');
  button.onTap = () => {
    said.push('usual');
    button.node.destroy();
    button.taps.splice(button.taps.indexOf(last), 1);
    throw new Error('a fault');
  };
  button.taps.unshift(say('first'));
  button.taps.push(last, say('guide'));
  Button.onAny = () => said.push('click');
  vi.spyOn(faults, 'report').mockImplementation(error => said.push((error as Error).message));
  scene.tap('go');
  // last is absent because act looks in taps again before it runs each handler; guide is there
  // because attempt catches the throw and hands it to faults.report.
  expect(said).toEqual(['click', 'first', 'usual', 'a fault', 'guide']);
});

test('a disabled button lets the tap pass, a gray one works', () => {
  const inner = comp(Button, { onTap: () => said.push('inner') }),
    outer = comp(Button, { onTap: () => said.push('outer') }),
    picture = new Sprite(),
    scene = on(box('row', { w: 300 }).with(outer).add(box('buy').with(picture, inner))),
    said: string[] = [];
  inner.gray = true;
  scene.tap('row/buy');
  // From here the button returns before touch.stop(), so the same tap goes on to row. While it was
  // merely gray it stopped the tap, and outer heard nothing.
  inner.enabled = false;
  scene.tap('row/buy');
  expect([said, picture.gray]).toEqual([['inner', 'outer'], true]);
});

test('a pressed button gives way and comes back, unless code has scaled it meanwhile', () => {
  const node = box('go', { scale: 0.5 }).with(comp(Button, { onTap: () => {} })),
    scene = on(node);
  scene.touch('down', 0, 0);
  expect(node.scale).toBeLessThan(0.5);
  scene.touch('up', 500, 0);
  expect(node.scale).toBe(0.5);
  scene.touch('down', 0, 0);
  node.scale = 0;
  scene.touch('up', 0, 0);
  expect(node.scale).toBe(0);
});

function tabs() {
  const toggles = ['a', 'b', 'c'].map(() => new Toggle()),
    group = new ToggleGroup(),
    marks = toggles.map(() => box('mark')),
    bar = box('bar', { w: 400 }).with(group);
  toggles.forEach((toggle, i) =>
    bar.add(
      box('abc'[i]!, { x: i * 100 - 100 })
        .with(toggle)
        .add(marks[i]!),
    ),
  );
  const heard: unknown[] = [];
  group.onChange = (index, toggle) => heard.push([index, toggles.indexOf(toggle)]);
  return { toggles, group, heard, marks, scene: on(bar) };
}
test('a group follows taps and single toggles, and keeps quiet when code sets its index', () => {
  const { toggles, group, heard, marks, scene } = tabs(),
    checked = () => toggles.map(toggle => toggle.checked);
  expect([group.value, checked()]).toEqual([-1, [false, false, false]]);
  group.value = 5;
  expect(group.value).toBe(-1);
  group.value = 1;
  expect([checked(), marks.map(mark => mark.active), heard]).toEqual([
    [false, true, false],
    [false, true, false],
    [],
  ]);
  scene.tap('c');
  scene.tap('c');
  expect([group.value, heard]).toEqual([
    2,
    [
      [2, 2],
      [2, 2],
    ],
  ]);
  toggles[0]!.checked = true;
  // Unlike a second tap, setting what is already set tells nobody: two entries from the taps and
  // one from here make 3.
  toggles[0]!.checked = true;
  expect([group.value, checked(), heard.length]).toEqual([0, [true, false, false], 3]);
  // A group that has a choice keeps it: the chosen toggle can't be switched off by itself.
  toggles[0]!.checked = false;
  expect(checked()).toEqual([true, false, false]);
});
test('a handler may set the group back', () => {
  const { group, scene } = tabs();
  group.value = 0;
  // Setting the index by code is silent; otherwise this handler would call itself without end.
  group.onChange = () => (group.value = 0);
  scene.tap('b');
  expect(group.value).toBe(0);
});
test('a toggle alone turns over; its handler hears taps, not code', () => {
  const heard: boolean[] = [],
    toggle = comp(Toggle, { onChange: checked => heard.push(checked) }),
    scene = on(box('sound').with(toggle));
  toggle.checked = true;
  scene.tap('sound');
  scene.tap('sound');
  expect(heard).toEqual([false, true]);
});
test('the toggles of a group may be rows of a list that come later', () => {
  const list = comp(List, { cell: prefab('row', () => box('row', { h: 50 }).with(new Toggle())), gap: 0 }),
    group = new ToggleGroup(),
    scene = on(box('list', { h: 100 }).with(list, group)),
    checked = () => list.cells.filter(([, cell]) => cell.get(Toggle)!.checked).map(([index]) => index);
  list.count = 20;
  // A list 100 high has room for two rows of 50, so row 12 has no cell yet. The group must keep
  // the index and apply it when the row appears.
  group.value = 12;
  expect(checked()).toEqual([]);
  list.scrollToIndex(11);
  expect(checked()).toEqual([12]);
  const [x, y] = list.cellAt(11)!.toScene(0, 0);
  scene.touch('down', x, y);
  scene.touch('up', x, y);
  expect([group.value, checked()]).toEqual([11, [11]]);
});

test('an edit box tells of each change of the player, and not of those by code', () => {
  const heard: string[] = [],
    label = new Label(),
    edit = comp(EditBox, { max: 4, hint: '道号', label: 'words' });
  on(
    prefab('name', () =>
      box('name')
        .with(edit)
        .add(new Node({ name: 'words' }).with(label)),
    )(),
  );
  expect(label.text).toBe('道号');
  edit.onChange = text => {
    heard.push(text);
    edit.text = text + '!';
  };
  edit.onDone = text => heard.push('done ' + text);
  edit.text = '云';
  edit.type('云鹤');
  // max counts UTF-16 units: this text has 1 + 1 + 2 + 2 = 6, and the first 4 end just after the
  // first 𠮷. The handler then adds '!', which code may do beyond max, so onDone gets 5 units.
  edit.enter('云中𠮷𠮷');
  expect(heard).toEqual(['云鹤', '云中𠮷', 'done 云中𠮷!']);
});

test('shares stay between 0 and 1, and what is no number is 0', () => {
  const fill = new Sprite(),
    text = new Label(),
    bar = prefab('bar', () =>
      box('bar')
        .add(new Node({ name: 'fill' }).with(fill), new Node({ name: 'text' }).with(text))
        .with(new Progress()),
    )(),
    progress = bar.get(Progress)!;
  // who has been told nothing says nothing
  expect(bar.veiled).toBe(true);
  const shown = [0.4, 3, -1, NaN].map(value => {
    progress.value = value;
    return fill.fill;
  });
  progress.value = [30, 120000];
  expect([shown, text.text, bar.veiled]).toEqual([[0.4, 1, 0, 0], '30/12万', false]);
});
test('a slider passes itself on each move of the finger', () => {
  const slider = new Slider(),
    heard: number[] = [],
    scene = on(
      prefab('slider', () =>
        box('slider', { w: 236 })
          .add(box('knob', { w: 50 }).with(new Sprite()))
          .with(slider),
      )(),
    );
  // Value and self.value agree only if the slider stores the share before it calls the handler.
  slider.onChange = (value, self) => heard.push(value, self.value);
  slider.value = 0.2;
  scene.touch('down', 50, 0);
  scene.touch('move', 900, 0);
  expect(heard).toEqual([0.75, 0.75, 1, 1]);
});

test('a countdown goes by its deadline, and asks for another one until it has it', () => {
  clock.set('2024-05-01T12:00Z');
  const label = new Label(),
    time = comp(Countdown, { before: '余 ' }),
    scene = on(new Node().with(label, time));
  let ends = 0;
  time.onEnd = () => ends++;
  expect(label.text).toBe('');
  // This sets until to 0, and next() then puts onEnd off by a fifth of the time since 1970, which
  // is years.
  time.value = 0;
  time.until = clock.now() + 3_725_000;
  const first = label.text;
  clock.set(clock.now() + 3_720_000); // the page slept
  scene.tick(0.2);
  const second = label.text;
  // Six seconds pass the deadline by little more than one, so onEnd has run once and waits 3
  // seconds before the next call.
  for (let i = 0; i < 60; i++) scene.tick(0.1);
  expect([first, second, label.text, ends]).toEqual(['余 01:02:05', '余 00:05', '余 00:00', 1]);
  const pass = (seconds: number) => {
    for (let i = 0; i < seconds; i++) scene.tick(1);
    return ends;
  };
  expect(pass(3)).toBe(2);
  // the answer may be the same
  time.until = clock.now() - 500;
  // A deadline half a second old gives max(3000, 0.2 * 500) = 3000 ms: two seconds are too short,
  // four are enough.
  expect([pass(2), pass(2)]).toEqual([2, 3]);
  time.value = 0;
  expect(pass(9)).toBe(3);
  time.until = clock.now() - 3_600_000;
  expect(pass(9)).toBe(3);
  // a server may be behind by minutes, and is not asked every moment for as long
  time.until = clock.now() - 180_000;
  // A fifth of 180 seconds is 36: not yet reached after 35, but within the next 10.
  expect([pass(35), pass(10)]).toEqual([3, 4]);
  // who was told of it in time sleeps over it
  time.until = clock.now() + 10_000;
  // due was fixed at the deadline while that still lay ahead, so the first look after the sleep
  // runs onEnd.
  clock.set(clock.now() + 3 * 3_600_000);
  expect(pass(1)).toBe(5);
});
