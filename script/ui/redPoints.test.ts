import { Node, Scene } from '@engine';
import { beforeEach, expect, test, vi } from 'vitest';
import { ConfigManager } from '../config/ConfigManager';
import { RedDotControl } from '../data/redDot/RedDotControl';
import { UtilIns } from '../given/UtilIns';
import { redDotType, RedPointCorner } from '../names/enums';

const { Mail, Friend } = redDotType,
  rows = [Mail, Friend].map(id => ({ id, red_tier: 1, red_dot_boss_id: 0, control_open: 1 })),
  dots = RedDotControl.interest;
vi.spyOn(ConfigManager, 'getConfig').mockReturnValue(rows);

let root: Node, button: Node;
beforeEach(() => {
  root = new Scene().root;
  root.add((button = new Node({ w: 100, h: 40, ax: 0 })));
});

test('a red point is made once, on the corner of its node', () => {
  const point = UtilIns.addRedPoint(button, true, RedPointCorner.LeftDown, { x: 5, y: 3 })!;
  expect([point.x, point.y]).toEqual([5, -17]);
  UtilIns.setRedPoint(button, false);
  expect([button.children, point.active]).toEqual([[point], false]);
});

test('a red dot follows the one that its name tells', () => {
  const dot = UtilIns.addRedDot(button, Mail, RedPointCorner.RightUp)!,
    shown = () => {
      root.scene!.tick(0);
      return dot.opacity > 0;
    };
  expect(UtilIns.addRedDot(button, Mail)).toBeUndefined();
  expect([dot.x, dot.y, shown()]).toEqual([100, 20, false]);
  dots.redOpew(Mail);
  expect(shown()).toBe(true);
  dot.name = `red_${Friend}`;
  dots.redOpew(Mail);
  expect(shown()).toBe(false);
  dots.redOpew(Friend);
  expect(shown()).toBe(true);
  dot.name = 'red_';
  dots.redClose(Mail);
  expect(shown()).toBe(false);
});
