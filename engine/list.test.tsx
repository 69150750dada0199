/*
 * Tests lists and scroll views through a real scene, with touches and ticks made by hand. Most
 * tests build a 200 × 200 view with list(), then scroll, drag or set the count and read back which
 * rows are active, where they lie and what the callbacks heard. Since setting the count draws at
 * once, callbacks that matter for the first drawing are set before it. Expected numbers follow
 * from row size plus gap, usually 40 + 10.
 */
import { comp, Label, List, Node, prefab, Scene, ScrollView, tween, type Point } from '@engine';
import { expect, test } from 'vitest';

const open = (node: Node) => {
  const scene = new Scene();
  scene.root.add(node);
  scene.tick(0);
  return scene;
};
/**
 * Small steps let timers and tweens pass through their intermediate states. Rounding in the sum
 * can add one more step, so don't wait for an exact limit.
 */
const run = (scene: Scene, seconds: number) => {
  for (let time = 0; time < seconds; time += 0.02) scene.tick(0.02);
};
const Row = prefab('row', () => new Node({ w: 180, h: 40 }).with(new Label()));
/** a view of 200 × 200 on rows of 40 */
function list(count: number, props: Parameters<typeof comp<List>>[1] = {}) {
  // The props come last and so override the defaults.
  const part = comp(List, { cell: Row, gap: 10, pad: 0, ...props }),
    scene = open(new Node({ name: 'list', w: 200, h: 200 }).with(part)),
    drawn: number[] = [];
  part.onCell = (cell, index) => {
    drawn.push(index);
    cell.get(Label)!.text = String(index);
  };
  part.count = count;
  return {
    list: part,
    scene,
    drawn,
    // Spare rows remain children of the content but are inactive, so they must be filtered out.
    texts: () => part.content.children.filter(row => row.active).map(textOf),
  };
}
const textOf = (row: Node) => row.get(Label)!.text;
/** the upper edge of a row below that of the view */
const topOf = (part: List, index: number) => {
  const row = part.cellAt(index)!;
  // The view is 200 high around the scene's origin, so its upper edge lies at y = 100. A row whose
  // top is at 50 gives 50.
  return Math.round(100 - row.toScene(0, row.inner.top)[1]);
};

test('setting the count draws the rows in view at once, again with the same count, and keeps the place', () => {
  const { list: part, drawn, texts } = list(100);
  // Row 3 begins at 150, and row 4 at 200, just outside.
  expect(drawn).toEqual([0, 1, 2, 3]);
  part.scrollTo(520);
  // At 520 the view reaches to 720: row 10 (500 to 540) still shows its end, and row 14 begins at
  // 700.
  expect(texts()).toEqual(['10', '11', '12', '13', '14']);
  drawn.length = 0;
  part.count = 100;
  expect([drawn, part.offset.y]).toEqual([[10, 11, 12, 13, 14], 520]);
  part.count = 3;
  // Three rows take 140, less than the view, so the old offset of 520 falls back to 0.
  expect([texts(), part.offset.y]).toEqual([['0', '1', '2'], 0]);
});
test('rows come back drawn anew, and stand in the order of the list', () => {
  const { list: part, drawn, texts } = list(100);
  part.scrollTo(1000);
  part.scrollTo(30);
  expect([drawn.filter(index => !index).length, texts()]).toEqual([2, ['0', '1', '2', '3', '4']]);
  expect([part.cellAt(2)?.active, part.cellAt(20)]).toEqual([true, undefined]);
  // Rows that left the view serve again, so the number of nodes depends on the view and not on the
  // 100 entries.
  expect(part.content.children.length).toBeLessThan(8);
});
test('an index is reached right after the count was set, and the end is the end', () => {
  const { list: part } = list(50);
  part.scrollToIndex(20);
  expect(topOf(part, 20)).toBe(0);
  part.scrollTo(Infinity);
  // The last row is 40 high and ends at the lower edge: 200 − 40 = 160.
  expect([topOf(part, 49), part.offset.y]).toEqual([160, part.largest.y]);
});

test('rows may differ in height and change it; the rows below follow', () => {
  const { list: part, scene } = list(0);
  part.onCell = (cell, index) => {
    cell.h = index % 2 ? 80 : 40;
  };
  part.count = 30;
  // Heights alternate between 40 and 80, so the tops are 0, 40 + 10 = 50, 50 + 80 + 10 = 140 and
  // 140 + 40 + 10 = 190.
  expect([0, 1, 2, 3].map(index => topOf(part, index))).toEqual([0, 50, 140, 190]);
  tween(part.cellAt(0)!).to(0.2, { h: 90 }).start();
  run(scene, 0.4);
  // Row 0 is now 90 high. Row 3 would begin at 240, out of view, and has no cell to ask for.
  expect([0, 1, 2].map(index => topOf(part, index))).toEqual([0, 100, 190]);
});
test('in a chat the newest line is reached although no line was measured, and going up nothing jumps', () => {
  const { list: part } = list(0);
  part.onCell = (cell, index) => {
    cell.h = 40 + (index % 5) * 30;
  };
  part.count = 200;
  part.scrollTo(Infinity);
  // Index 199 is 40 + 4 × 30 = 160 high. Lines never shown count as long as the first, 40, so the
  // end has to be found again once the real heights are known.
  expect(topOf(part, 199)).toBe(200 - 160);
  const before = topOf(part, 199);
  part.scrollTo(part.offset.y - 30);
  expect(topOf(part, 199)).toBe(before + 30);
});

test('several cells stand in a line', () => {
  const { list: part, texts } = list(10, {
    cols: 3,
    cell: prefab('c', () => new Node({ w: 50, h: 50 }).with(new Label())),
  });
  // Ten cells in threes make four lines; the last begins at 3 × 60 = 180, still in view.
  expect(texts().length).toBe(10);
  const [first, second, fourth] = [0, 1, 3].map(index => part.cellAt(index)!);
  expect([
    second!.x > first!.x,
    second!.y === first!.y,
    fourth!.x === first!.x,
    first!.y - fourth!.y,
  ]).toEqual([true, true, true, 60]);
});
test('a tap selects a row, draws it and the former one again, and tells of it; code only draws', () => {
  const { list: part, scene, drawn } = list(10),
    heard: number[] = [];
  part.onSelect = index => heard.push(index);
  part.selectedId = 1;
  drawn.length = 0;
  const [x, y] = part.cellAt(2)!.toScene(0, 0);
  scene.touch('down', x, y);
  scene.touch('up', x, y);
  // Only the tap is heard, not the selection set by code. Both rows are drawn: 1 loses the mark, 2
  // gets it.
  expect([part.selectedId, heard, drawn]).toEqual([2, [2], [1, 2]]);
});
test('rows that leave or change their order keep their places while the finger goes on among them', () => {
  const { list: part, scene, texts } = list(0, { pad: 0 }),
    tap = (x: number, y: number) => {
      scene.touch('down', x, y);
      scene.touch('up', x, y);
      scene.tick(0.02);
    };
  let people = ['an', 'bo', 'cui'];
  const show = (...now: string[]) => {
    // The names must change before the count is set, because that asks idOf and draws at once.
    people = now;
    part.count = now.length;
  };
  part.idOf = index => people[index];
  part.onCell = (row, index) => (row.get(Label)!.text = people[index]!);
  part.onSelect = index => show(...people.filter((_, other) => other !== index));
  show('an', 'bo', 'cui');
  // The first tap removes 'an' and leaves a gap at the top. The second hits that gap, so 'bo' must
  // not slide under the finger and be removed as well.
  for (const y of [80, 80]) tap(0, y);
  expect([texts(), part.count, topOf(part, 0)]).toEqual([['bo', 'cui'], 2, 50]);
  show('dai', 'cui', 'bo');
  // Places are still an (gap), bo, cui, and dai joins last: index 0 stands at place 3, so at 150.
  expect([0, 1, 2].map(index => topOf(part, index))).toEqual([150, 100, 50]);
  run(scene, 0.6);
  // Touching a row starts the rest of 1.15 seconds again.
  scene.touch('down', 0, 30);
  run(scene, 0.9);
  // in the gap he only waits for the next one
  tap(0, 80);
  expect(topOf(part, 0)).toBe(150);
  // Together 0.9 + 0.02 + 0.4 seconds have passed since the row was touched. Had the tap into the
  // gap restarted the wait, the rows would still be apart.
  run(scene, 0.4);
  expect(texts()).toEqual(['dai', 'cui', 'bo']);
  expect(topOf(part, 0)).toBe(0);

  // under a window nothing moves: he couldn't see it
  tap(0, 80);
  const cover = new Node({ w: 300, h: 300 }).on('swallow', () => {});
  scene.root.add(cover);
  run(scene, 3);
  // Three seconds exceed the rest, but close() sees the cover over the middle of the list and only
  // waits again.
  expect(topOf(part, 0)).toBe(50);
  cover.destroy();
  // The id of 'dai' is still remembered, so it returns to its old place instead of standing last.
  show('dai', 'cui', 'bo');
  run(scene, 1.3);

  // what he does elsewhere has its effect at once
  tap(0, 80);
  expect(topOf(part, 0)).toBe(50);
  // y = 200 lies above the view, so the touch counts as something else on the page and closes the
  // gap without waiting.
  tap(0, 200);
  expect(topOf(part, 0)).toBe(0);
  show('bo', 'cui');
  expect(texts()).toEqual(['bo', 'cui']);
});
test('an endless row goes on in both directions', () => {
  const { list: part, texts } = list(6, {
    axes: 'x',
    endless: true,
    cell: prefab('c', () => new Node({ w: 90, h: 50 }).with(new Label())),
  });
  for (const [offset, shown] of [
    [0, ['0', '1']],
    [550, ['5', '0', '1']],
    [-100, ['5', '0']],
    [60150, ['1', '2', '3']],
  ] as const) {
    part.scrollTo(offset);
    expect(texts()).toEqual(shown);
  }
});

test('each movement passes setContentPosition and is told, by hand or by code', () => {
  const places: Point[] = [],
    ways: Point[] = [];
  class Watched extends ScrollView {
    override axes = 'xy' as const;
    override setContentPosition(place: Point) {
      places.push(place);
      super.setContentPosition(place);
    }
  }
  const view = new Watched(),
    scene = open(
      new Node({ w: 200, h: 200 }).add(new Node({ name: 'content', w: 600, h: 1000, x: 0, y: 0 })).with(view),
    );
  view.onScroll = way => ways.push(way);
  // The content is centred, so the offset is half of what can scroll: (600 − 200) / 2 and (1000 −
  // 200) / 2.
  expect([view.offset, view.largest]).toEqual([
    { x: 200, y: 400 },
    { x: 400, y: 800 },
  ]);
  view.scrollTo({ x: 300 });
  view.scrollTo({ x: 0, y: 800 });
  scene.touch('down', 0, 0);
  scene.touch('move', -20, 30);
  // An axis left out keeps its place. In the drag x follows the finger fully, while y already
  // stands at its largest, 800, and gives only 10 for 30.
  expect(ways).toEqual([
    { x: 100, y: 0 },
    { x: -300, y: 400 },
    { x: 20, y: 10 },
  ]);
  expect(places.length).toBe(3);
});
test('a view scrolls in some seconds, and while its content is scaled', () => {
  const content = new Node({ name: 'content', h: 1000, x: 0, y: 0 }),
    view = new ScrollView(),
    scene = open(new Node({ w: 200, h: 200 }).add(content).with(view));
  content.scale = 2;
  // The scaled height counts: 2 × 1000 − 200.
  expect(view.largest.y).toBe(1800);
  view.scrollTo(0);
  view.scrollTo(900, 0.5);
  run(scene, 0.2);
  expect(view.offset.y).toBeGreaterThan(100);
  expect(view.offset.y).toBeLessThan(900);
  run(scene, 0.4);
  expect(view.offset.y).toBeCloseTo(900);
  view.scrollTo(0, 1);
  run(scene, 0.1);
  view.stop();
  const { y } = view.offset;
  run(scene, 0.2);
  expect(view.offset.y).toBe(y);
});
test('a locked view keeps still under the finger, and lets go of the touch', () => {
  const { list: part, scene } = list(50);
  part.lockY = true;
  const drag = () => {
    scene.touch('down', 0, 0);
    scene.touch('move', 0, 50);
    scene.touch('up', 0, 50);
    return part.offset.y;
  };
  expect(drag()).toBe(0);
  part.lockY = false;
  expect(drag()).toBe(50);
});
test('of views inside one another each follows its own direction', () => {
  const { list: inner } = list(50),
    pages = Object.assign(new ScrollView(), { axes: 'x', paged: true }),
    content = new Node({ name: 'content', w: 400, h: 200, x: 100, y: 0 }).add(inner.node),
    scene = open(new Node({ w: 200, h: 200 }).add(content).with(pages));
  // Puts the list on the first of two pages, as the content is 400 wide and its left edge meets
  // that of the view.
  inner.node.x = -100;
  scene.tick(0);
  const drag = (dx: number, dy: number) => {
    scene.touch('down', 0, 0);
    for (let i = 1; i <= 5; i++) {
      scene.touch('move', (dx * i) / 5, (dy * i) / 5);
      scene.tick(0.02);
    }
    scene.touch('up', dx, dy);
    run(scene, 0.5);
  };
  drag(-8, 90);
  expect([inner.offset.y > 80, pages.page]).toEqual([true, 0]);
  const { y } = inner.offset;
  drag(-120, 30);
  // The sideways drag turns the page and leaves the inner list exactly where it was.
  expect([inner.offset.y, pages.page]).toEqual([y, 1]);
});

test('each turn to another page is told once, by swipe or by code', () => {
  const { list: part, scene } = list(5, { paged: true, axes: 'x' }),
    heard: number[] = [];
  part.onTurn = page => heard.push(page);
  part.turn(0);
  part.turn(2);
  part.turn(3, 0.2);
  // Turning to the present page is not told. During an animated turn page already gives the
  // target, but onTurn waits for the arrival.
  expect([heard, part.page]).toEqual([[2], 3]);
  run(scene, 0.3);
  part.turn(3, 0.2);
  run(scene, 0.3);
  scene.touch('down', 0, 0);
  scene.touch('move', -120, 0);
  scene.touch('up', -120, 0);
  run(scene, 0.4);
  // Turning to 3 again adds nothing; the swipe adds 4, which lies at 4 × 200.
  expect([heard, part.page, part.offset.x]).toEqual([[2, 3, 4], 4, 800]);
  scene.zoom(1.1, 0, 0);
  run(scene, 0.4);
  expect([part.page, part.offset.x]).toEqual([3, 600]);
});
