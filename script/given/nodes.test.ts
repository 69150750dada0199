/*
 * Runs the node helpers of `UtilIns` on real engine nodes and checks what they leave behind:
 * frames, gray flags, positions and the calls made to the screen manager. Each test gets a new
 * scene with one panel in it, while the mocked table is set once and serves them all. Logging and
 * the opening of screens are replaced by spies inside the tests that need them.
 */
import { comp, Label, Node, Scene, Sprite } from '@engine';
import { beforeEach, expect, test, vi } from 'vitest';
import { ConfigManager } from '../config/ConfigManager';
import { HallUIID, TaskJumpType } from '../names/enums';
import { UIID } from '../names/UIID';
import { uiManager } from '../screens/UIManager';
import { UtilIns } from './UtilIns';

const rows = [{ id: 10001, icon: 'coin' }];
// Whatever table is asked for through `getConfig`, this one row is the answer, so 10001 is known
// both as a thing and as a skill, and 7 as neither.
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
  // The panel has no sprite yet, so this call only logs; the same call two lines on finds one.
  UtilIns.setCCYIcon(panel, 10001);
  panel.use(sprite);
  UtilIns.setCCYIcon(panel, 10001);
  expect(sprite.frame).toMatch(/\/resources\/images\/icon\/item\/coin\.png$/);
  UtilIns.setSkillIcon(sprite, 10001);
  UtilIns.setWeaponArtist(sprite, 7);
  expect(sprite.frame).toMatch(/\/resources\/images\/icon\/skill\/coin\.png$/);
  expect(log.mock.calls.flat()).toEqual([
    expect.stringContaining('has no sprite component!'),
    '7 does not exsit!',
  ]);
});

test('a node turns gray alone or with all that is in it', () => {
  const [outer, inner] = [comp(Sprite), comp(Label)];
  panel.with(outer).add(new Node().with(inner));
  const looks = (gray: boolean, recursive: boolean) => {
    UtilIns.setGray(panel, gray, recursive);
    return [outer.gray, inner.gray];
  };
  // The calls run in this order on the same two components. The last one starts with both gray and
  // so shows that the recursive way also takes the gray back.
  expect([looks(true, false), looks(true, true), looks(false, true)]).toEqual([
    [true, false],
    [true, true],
    [false, false],
  ]);
  UtilIns.setGray(inner);
  expect(inner.gray).toBe(true);
});

test('the place of a node can be told in the space of another', () => {
  const far = new Node({ x: 10, y: 20, scale: 2 });
  scene.root.add(far);
  // The offset goes first, then the scale: (100 - 10) / 2 = 45 and (50 - 20) / 2 = 15.
  expect(UtilIns.getNodePosInTargetNode(panel, far)).toEqual({ x: 45, y: 15 });
});

test('a node that is shaken again and again comes to rest where it was', () => {
  const places = new Set<string>();
  for (let frame = 0; frame < 40; frame++) {
    // A new shake begins in each of the first 20 frames, before the last one is over; the other 20
    // frames let it run out. If a shake took the displaced spot for its resting place, the panel
    // would drift.
    if (frame < 20) UtilIns.shakeNode(panel);
    scene.tick(1 / 60);
    places.add(`${panel.x} ${panel.y}`);
    expect(Math.hypot(panel.x - 100, panel.y - 50)).toBeLessThanOrEqual(10.001);
  }
  expect(places.size).toBeGreaterThan(10);
  expect([panel.x, panel.y]).toEqual([100, 50]);
});

test('tasks lead to a tab of the hall, to a screen, or nowhere', () => {
  const open = vi.spyOn(uiManager, 'open').mockReturnValue(),
    hall = { turnTo: vi.fn(), interfaceIsCanOpenThe: () => true },
    getUI = vi.spyOn(uiManager, 'getUI').mockReturnValue(undefined);
  // No hall is there yet, so this jump must leave no trace in the calls compared below.
  UtilIns.getTaskJump(TaskJumpType.BaoGuo);
  getUI.mockReturnValue(hall as never);
  for (const type of [
    TaskJumpType.ZhuXian,
    TaskJumpType.YouJian,
    TaskJumpType.TianDiMiBo,
    TaskJumpType.XianMeng,
    99,
  ])
    UtilIns.getTaskJump(type);
  expect(hall.turnTo.mock.calls).toEqual([[HallUIID.GoldUnion, undefined]]);
  expect(open.mock.calls.map(([screen, args]) => [screen, args])).toEqual([
    [UIID.UIMail, undefined],
    [UIID.UIWelfare, 2],
  ]);
});
