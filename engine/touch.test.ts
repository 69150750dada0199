/*
 * Sends touches to a scene and compares, as one string, which nodes heard what and in which order.
 * hear() notes events under the node's name, and heard() returns the notes and empties them. Nodes
 * reach half their size to each side of their place, so one of SIZE at 0 covers -50 to 50.
 */
import { Hole, Node, type NodeEvents, Scene, type Touch } from '@engine';
import { expect, test } from 'vitest';

const SIZE = { w: 100, h: 100 };
/**
 * Listening to 'down' or 'tap' also makes a node one that a touch can hit; the capture events
 * alone don't. 'capture-move' is left out, so tests that need it ask for it.
 */
const EVENTS: (keyof NodeEvents)[] = ['down', 'move', 'up', 'cancel', 'tap', 'capture-down', 'capture-up'];

function open(...nodes: Node[]) {
  const scene = new Scene(),
    said: string[] = [];
  scene.root.add(...nodes);
  const hear = (node: Node, names = EVENTS) => {
    for (const name of names) node.on(name, () => said.push(`${node.name} ${name}`));
  };
  const heard = () => said.splice(0).join(', ');
  return { scene, hear, heard };
}

test('a touch comes down from the root, rises from the node first touched, and ends in a tap', () => {
  const row = new Node({ name: 'row', ...SIZE }),
    button = new Node({ name: 'button', w: 20, h: 20 }),
    { scene, hear, heard } = open(row.add(button));
  hear(row);
  hear(button, ['down', 'tap', 'capture-up']);
  // Keeps 'down' from the row only. Each event is a new Touch, so the later 'up' and 'tap' still
  // rise to it.
  button.on('down', (touch: Touch) => touch.stop());
  scene.touch('down', 0, 0);
  expect(heard()).toBe('row capture-down, button down');
  scene.touch('up', 5, 0);
  expect(heard()).toBe('row capture-up, button capture-up, row up, button tap, row tap');
});

test('the node first touched hears the whole touch, wherever it goes', () => {
  const piece = new Node({ name: 'piece', ...SIZE }),
    slot = new Node({ name: 'slot', x: 200, ...SIZE }),
    { scene, hear, heard } = open(piece, slot);
  hear(piece);
  hear(slot);
  scene.touch('down', 0, 0);
  // The nodes that hear a touch are fixed when it comes down, so the slot hears nothing although
  // it is now the parent.
  slot.add(piece);
  scene.touch('move', 200, 0);
  // The piece now reaches from 150 to 250, so 400 lies beside it and it hears a cancel instead of
  // 'up' and 'tap'. That ends the touch, and the move after it reaches nobody.
  scene.touch('up', 400, 0);
  scene.touch('move', 0, 0);
  expect(heard()).toBe('piece capture-down, piece down, piece move, piece capture-up, piece cancel');
});

test('a scroll takes the touch from the control', () => {
  const list = new Node({ name: 'list', ...SIZE }),
    button = new Node({ name: 'button', ...SIZE }),
    { scene, hear, heard } = open(list.add(button));
  hear(list, ['capture-move', 'capture-up']);
  hear(button);
  scene.touch('down', 0, 0);
  // Added after hear(), so the list's note comes before the button's cancel. Capturing goes on
  // after a cancel, hence both 'capture-up' but no 'up' or 'tap'.
  list.once('capture-move', () => scene.cancel());
  scene.touch('move', 0, 20);
  scene.touch('up', 0, 20);
  expect(heard()).toBe(
    'button capture-down, button down, list capture-move, button cancel, list capture-up, button capture-up',
  );
});

test('a touch that is stopped on its way down never reaches the control', () => {
  const button = new Node({ name: 'button', ...SIZE }),
    { scene, hear, heard } = open(button);
  hear(button);
  // Stops the first touch only: its 'up' is still captured, but brings neither 'up' nor 'tap'. The
  // second round shows that the next touch starts afresh.
  scene.root.once('capture-down', (touch: Touch) => touch.stop());
  for (let i = 0; i < 2; i++) {
    scene.touch('down', 0, 0);
    scene.touch('up', 0, 0);
  }
  expect(heard()).toBe(
    'button capture-up, button capture-down, button down, button capture-up, button up, button tap',
  );
});

test('a blocker covers what lies beneath; its ancestors still hear', () => {
  const below = new Node({ name: 'below', ...SIZE }),
    layer = new Node({ name: 'layer', ...SIZE }),
    blocker = new Node({ name: 'blocker', ...SIZE }).on('swallow', () => {}),
    { scene, hear, heard } = open(below, layer.add(blocker));
  hear(below, ['tap']);
  hear(layer, ['tap']);
  scene.root.on('capture-down', (touch: Touch) => expect(touch.target).toBe(blocker));
  scene.touch('down', 0, 0);
  scene.touch('up', 0, 0);
  expect(heard()).toBe('layer tap');
});

test('what is clipped away is not touched, what is transparent is', () => {
  const view = new Node({ name: 'view', ...SIZE, clip: true }),
    row = new Node({ name: 'row', y: 60, ...SIZE, opacity: 0 }),
    { scene, hear, heard } = open(view.add(row));
  hear(row, ['down']);
  // The row reaches from 10 to 110, but its clipping parent ends at 50: 70 is cut off, 30 is not.
  scene.touch('down', 0, 70);
  scene.touch('up', 0, 70);
  expect(heard()).toBe('');
  scene.touch('down', 0, 30);
  expect(heard()).toBe('row down');
});

test('a guide leaves a hole over a node, which follows it', () => {
  const target = new Node({ name: 'target', w: 50, h: 50 }),
    guide = new Node({ name: 'guide', w: 750, h: 1334 }),
    { scene, hear, heard } = open(new Node({ scale: 2 }).add(target), guide),
    hole = guide.use(new Hole());
  hear(target, ['tap']);
  hear(guide, ['tap']);
  const tap = (x: number) => {
    scene.touch('down', x, 0);
    scene.touch('up', x, 0);
    return heard();
  };
  expect(tap(0)).toBe('guide tap');
  hole.around = target;
  expect([tap(49), tap(51)]).toEqual(['target tap', 'guide tap']);
  // Under a parent scaled by 2 the target now covers 150 to 250 in the scene.
  target.x = 100;
  scene.tick(0.1);
  expect([tap(49), tap(200)]).toEqual(['guide tap', 'target tap']);
  hole.enabled = false;
  expect(tap(200)).toBe('guide tap');
});
