/*
 * Checks the helpers for icons, positions and shaking against a small scene that is built anew for
 * every test. The rows of the config are mocked once for the whole module, so each icon lookup
 * here meets the same single row, and what cannot be drawn is judged by what goes to the console.
 */
import { comp, Node, Scene, Sprite } from '@engine';
import { beforeEach, expect, test, vi } from 'vitest';
import { ConfigManager } from '../common/ConfigManager';
import { getNodePosInTargetNode, setCCYIcon, setSkillIcon, setWeaponArtist, shakeNode } from './nodes';

const rows = [{ id: 10001, icon: 'coin' }];
// Whatever table is asked for, id 10001 has the icon coin and other ids have no row.
vi.spyOn(ConfigManager, 'getConfig').mockReturnValue(rows as never);

let scene: Scene, panel: Node;
beforeEach(() => {
  scene = new Scene();
  panel = new Node({ x: 100, y: 50, w: 200, h: 80, ax: 0, ay: 0 });
  scene.root.add(panel);
});

test('icons come from the row of their thing; what has none stays as it is', () => {
  const log = vi.spyOn(console, 'log').mockReturnValue(),
    sprite = comp(Sprite);
  setCCYIcon(panel, 10001);
  panel.use(sprite);
  setCCYIcon(panel, 10001);
  expect(sprite.frame).toMatch(/\/resources\/images\/icon\/item\/coin\.png$/);
  setSkillIcon(sprite, 10001);
  // No row has id 7, so the sprite must keep the skill picture set just before.
  setWeaponArtist(sprite, 7);
  expect(sprite.frame).toMatch(/\/resources\/images\/icon\/skill\/coin\.png$/);
  expect(log.mock.calls.flat()).toEqual([
    expect.stringContaining('has no sprite component!'),
    '7 does not exsit!',
  ]);
});

test('the place of a node can be told in the space of another', () => {
  const far = new Node({ x: 10, y: 20, scale: 2 });
  scene.root.add(far);
  // The offset is divided by the scale of the target: (100 - 10) / 2 = 45 and (50 - 20) / 2 = 15.
  expect(getNodePosInTargetNode(panel, far)).toEqual({ x: 45, y: 15 });
});

test('a node that is shaken again and again comes to rest where it was', () => {
  const places = new Set<string>();
  for (let frame = 0; frame < 40; frame++) {
    // Shaking starts again in each of the first 20 frames; the other 20 let the last shake run
    // out. A shake that took the displaced spot for its rest would drift from 100, 50.
    if (frame < 20) shakeNode(panel);
    scene.tick(1 / 60);
    places.add(`${panel.x} ${panel.y}`);
    expect(Math.hypot(panel.x - 100, panel.y - 50)).toBeLessThanOrEqual(10.001);
  }
  expect(places.size).toBeGreaterThan(10);
  expect([panel.x, panel.y]).toEqual([100, 50]);
});
