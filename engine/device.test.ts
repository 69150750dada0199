/*
 * Checks how much of the scene is seen: a window 375 wide has scale 0.5, so its 800 show 1600.
 */
import { device, type Fit } from '@engine';
import { expect, test } from 'vitest';

test.each<[Fit, number, number, number, number]>([
  ['width', 375, 800, 750, 1600],
  ['height', 1334, 667, 2668, 1334],
  ['both', 1334, 667, 750, 1334],
])('fits by %s', (fit, w, h, visibleW, visibleH) => {
  Object.assign(device, { fit, frame: { w, h } });
  expect(device.visible).toEqual({ w: visibleW, h: visibleH });
});
