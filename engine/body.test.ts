/*
 * Moves a fish past a whale and up to a wall, ticking the scene after each step, and records who
 * is told of whom.
 */
import { Body, comp, Node, Scene } from '@engine';
import { expect, test } from 'vitest';

test('moving bodies meet each other and the walls, once each time', () => {
  const scene = new Scene(),
    met: string[] = [];
  const body = (name: string, x: number) =>
    new Node({ name, x, w: 10, h: 10 }).with(
      comp(Body, { onMeet: other => met.push(`${name} ${other.name}`) }),
    );
  const fish = body('fish', 0),
    whale = body('whale', 50),
    wall = new Node({ name: '1', x: 100, w: 10, h: 500 }).with(comp(Body));
  scene.root.add(fish, whale, wall);
  // At 40 the edges just touch, which is no overlap; at 45 fish and whale are both told, at 48
  // neither is told again, and 95 reaches the wall.
  for (const x of [0, 40, 45, 48, 70, 95, 95]) {
    fish.x = x;
    scene.tick(0.1);
  }
  expect(met).toEqual(['fish whale', 'whale fish', 'fish 1']);
  fish.x = 50;
  whale.destroy();
  scene.tick(0.1);
  expect(met.length).toBe(3);
});
