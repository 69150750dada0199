/*
 * Pins down when the steps of components run and what ends with them. Most tests build a small
 * tree, change it, tick the scene by hand and compare what was heard. Loading, enabling and
 * disabling happen inside the call that changes the tree; start and the updates wait for a tick,
 * and destroy steps for its end.
 */
import { Component, events, faults, Node, Scene, timers, tween } from '@engine';
import { expect, test, vi } from 'vitest';

/** writes down its steps */
function teller(said: string[], name: string, order = 0) {
  const say = (step: string) => () => void said.push(`${name} ${step}`);
  return new (class extends Component {
    /**
     * Each call of teller makes a class of its own, so this static order belongs to one part
     * alone.
     */
    static override order = order;
    override onLoad = say('load');
    override onEnable = say('enable');
    override start = say('start');
    override update = say('update');
    override lateUpdate = say('late');
    override onDisable = say('disable');
    override onDestroy = say('destroy');
  })();
}

test('a part of the tree loads as a whole, then is enabled, inside the call that shows it', () => {
  const said: string[] = [],
    scene = new Scene(),
    parent = new Node().with(teller(said, 'parent')),
    first = new Node().with(teller(said, 'first', -4999)),
    hidden = new Node({ active: false }).with(teller(said, 'hidden'));
  parent.add(first, hidden);
  expect(said).toEqual([]);
  const heard = () => said.splice(0).join(', ');
  scene.root.add(parent);
  // The order −4999 sorts first ahead of its parent. Both load before either is enabled, because
  // settle() goes through all parts twice.
  expect(heard()).toBe('first load, parent load, first enable, parent enable');
  scene.tick(0.1);
  expect(heard()).toBe('first start, parent start, first update, parent update, first late, parent late');
  hidden.active = true;
  parent.active = false;
  // Parts of equal order keep their tree order, so parent comes before hidden.
  expect(heard()).toBe('hidden load, hidden enable, first disable, parent disable, hidden disable');
  scene.tick(0.1);
  parent.active = true;
  // The tick while hidden added nothing, and nobody loads twice.
  expect(heard()).toBe('first enable, parent enable, hidden enable');
  scene.root.add(first);
  parent.insert(first, 0);
  // Moving between two visible parents in one scene changes neither scene nor visibility, so no
  // step runs.
  expect(heard()).toBe('');
  parent.remove();
  expect(heard()).toBe('first disable, parent disable, hidden disable');
  expect([first.active, first.shown]).toEqual([true, false]);
  scene.root.add(parent);
  parent.destroy();
  expect(heard()).toContain('hidden disable');
  // Destroying disables at once, but the node remains a child until the frame ends.
  expect(scene.root.children).toContain(parent);
  scene.tick(0.1);
  // Here the order numbers don't count: finish() goes through the tree, children before their
  // parent.
  expect(heard()).toBe('first destroy, hidden destroy, parent destroy');
  expect([scene.root.children.length, first.valid]).toEqual([0, false]);
});

test('what another part hides while it loads is never enabled', () => {
  const said: string[] = [],
    closed = new Node().with(teller(said, 'closed')),
    screen = new Node();
  screen.with(
    new (class extends Component {
      override onLoad() {
        closed.active = false;
      }
    })(),
  );
  // The screen's onLoad runs while closed still waits in the same list, so load() finds it hidden
  // and passes over it.
  new Scene().root.add(screen.add(closed));
  expect(said).toEqual([]);
});

test('destruction ends all that a node has going, also hidden and with a destroy step of its own', () => {
  const scene = new Scene(),
    late = vi.fn(),
    node = new Node(),
    part = node.use(
      new (class extends Component {
        /**
         * Timers end although this overrides the destroy step, since finishPart() calls
         * unschedule() itself.
         */
        override onDestroy() {}
      })(),
    );
  scene.root.add(node);
  part.schedule(late, 0.1);
  tween(node).wait(0.1).call(late).start();
  node.on('resize', late);
  events.on('foreground', late, part);
  node.active = false;
  node.destroy();
  scene.tick(0.1);
  expect(events.listens('foreground')).toBe(false);
  // A finished node may be added again, but valid stays false, so it never becomes visible.
  scene.root.add(node);
  node.active = true;
  part.schedule(late, 0.1);
  node.w = 5;
  scene.tick(0.2);
  events.emit('foreground');
  expect(late).not.toHaveBeenCalled();
  // a panel may still have been loading
  const panel = new Node();
  node.add(panel);
  expect(panel.valid).toBe(false);
});

test('a component ends alone, in its own callback, and another takes its place', () => {
  class Blink extends Component {
    left = 1;
    override update() {
      // Counts 1, then 0: the first update only lowers it, the second destroys.
      if (!this.left--) this.destroy();
    }
  }
  const scene = new Scene(),
    node = new Node().with(new Blink());
  scene.root.add(node);
  scene.tick(0.1);
  expect(node.get(Blink)!.left).toBe(0);
  scene.tick(0.1);
  expect(node.get(Blink)).toBeUndefined();
  node.use(new Blink());
  scene.tick(0.1);
  expect([node.get(Blink)!.left, node.components.length]).toEqual([0, 1]);
});

test('a step that throws is reported and stops nothing else', () => {
  const faulty = new (class extends Component {
      fail = () => {
        throw new Error('no data');
      };
      override onLoad = this.fail;
      override start = this.fail;
      override update = this.fail;
    })(),
    said: string[] = [],
    scene = new Scene();
  vi.spyOn(faults, 'report').mockImplementation(error => said.push((error as Error).message));
  const moved = new Node();
  scene.root.add(new Node().with(faulty, teller(said, 'next')), moved);
  faulty.once(faulty.fail, 0.1);
  tween(moved).to(0.1, { x: 5 }).start();
  scene.root.on('resize', faulty.fail).on('resize', () => said.push('heard'));
  scene.root.h = 1000;
  scene.tick(0.1);
  // The five are load, start, update, the timer and the resize listener.
  expect(said.filter(text => text === 'no data')).toHaveLength(5);
  expect(said).toEqual(expect.arrayContaining(['next update', 'heard']));
  expect(moved.x).toBe(5);
});

test('a component without a node has timers, and so has everybody else', () => {
  const scene = new Scene(),
    model = new (class extends Component {
      ticks = 0;
      override update = () => expect.unreachable();
    })(),
    plain = vi.fn();
  model.schedule(() => model.ticks++, 0.5);
  timers.once(plain, 1);
  // Ten steps of 0.1 add up to slightly less than 1 in floating point, yet the timer of one second
  // must have fired.
  for (let i = 0; i < 10; i++) scene.tick(0.1);
  expect([model.ticks, plain.mock.calls.length]).toEqual([2, 1]);
  model.unschedule();
  scene.tick(1);
  expect(model.ticks).toBe(2);
});
