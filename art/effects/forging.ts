// Blows of the hammer, on a treasure or on a golden egg, and a fire that purifies.
import { between, range } from '../places/brush';
import type { Key, Layer } from './effect';
import { burst, flash, layer, ring, thing, type Make } from './layers';

/** it swings around the end of its handle, and strikes the middle */
const hammer: Layer = {
  ...thing(
    'fx:hammer',
    150,
    240,
    [0, { x: 190, y: -74, angle: 4, alpha: 0 }],
    [0.08, { alpha: 1 }],
    [0.16, { angle: -16 }],
    [0.28, { angle: 72 }, 'quadIn'],
    [0.34, { angle: 62 }],
    [0.42, { angle: 70 }, 'quadIn'],
    [0.62, { x: 230, angle: 10 }],
    [0.74, { alpha: 0 }],
  ),
  ay: 0,
};

/** a second blow, after which it is put away */
const again = (keys: Layer['keys']): Key[] => [
  [0.64, { angle: -20 }],
  ...keys.slice(3).map(([time, pose, how]): Key => [time + 0.52, pose, how]),
];

export const FORGING: Record<string, Make> = {
  forge: (_, random) => [
    1.1,
    460,
    [
      flash('white', 300, 0.27, 0.3),
      ring('gold', 420, 0.28, 0.42),
      ...burst(random, 16, ['fx:spark:gold', 'fx:spark:orange', 'fx:shard:orange'], 36, 260, 0.28, 0.8, 130),
      hammer,
    ],
  ],
  /** a golden egg, as large as its picture, trembles under the first blow and bursts under the second */
  'egg-smash': (_, random) => [
    1.6,
    620,
    [
      thing(
        'egg:whole',
        200,
        250,
        [0, { x: 0, y: 0, scale: 1 }],
        [0.28, {}],
        [0.32, { sx: 1.08, sy: 0.9, angle: -4 }],
        [0.42, { sx: 1, sy: 1, angle: 5 }],
        [0.5, { angle: -4 }],
        [0.58, { angle: 3 }],
        [0.66, { angle: 0 }],
        [0.82, { alpha: 1 }],
        [0.84, { alpha: 0 }],
      ),
      thing(
        'egg:broken',
        200,
        250,
        [0.82, { alpha: 0 }],
        [0.84, { alpha: 1, scale: 1.06 }],
        [1, { scale: 1 }],
        [1.6, {}],
      ),
      layer(
        'fx:rays:gold',
        600,
        [0.82, { scale: 0.2, alpha: 0 }],
        [1, { scale: 1, alpha: 1 }],
        [1.6, { angle: 50, alpha: 0 }, 'linear'],
      ),
      ...burst(random, 6, ['fx:spark:gold'], 26, 130, 0.3, 0.4),
      flash('white', 460, 0.8, 0.4),
      ring('gold', 560, 0.82, 0.5),
      ...burst(random, 9, ['egg:shard'], 52, 250, 0.84, 0.72, 150),
      ...burst(random, 16, ['fx:spark:gold', 'fx:spark:white', 'fx:spark:orange'], 40, 290, 0.84, 0.76, 60),
      { ...hammer, keys: [...hammer.keys.slice(0, -2), ...again(hammer.keys)] },
    ],
  ],
  /** flames close around it, and leave it brighter than before */
  refine: (_, random) => [
    1.2,
    460,
    [
      layer(
        'fx:circle:orange',
        400,
        [0, { scale: 1.2, alpha: 0, angle: -60 }],
        [0.4, { scale: 0.9, alpha: 1, angle: 0 }],
        [0.9, { scale: 0.6, alpha: 0, angle: 60 }],
      ),
      ...range(8).map(i => {
        const angle = (i * Math.PI) / 4,
          [x, y] = [Math.cos(angle) * 190, Math.sin(angle) * 190];
        return layer(
          'fx:flame:orange',
          between(random, 90, 120),
          [i * 0.02, { x, y, scale: 0.3, alpha: 0 }],
          [0.2 + i * 0.02, { scale: 1, alpha: 1 }],
          [0.56, { x: 0, y: 0, scale: 0.6 }, 'quadIn'],
          [0.62, { alpha: 0 }],
        );
      }),
      flash('gold', 380, 0.54, 0.5),
      ring('orange', 420, 0.56, 0.4),
      ...burst(random, 10, ['fx:spark:gold', 'fx:spark:white'], 34, 230, 0.58, 0.6),
    ],
  ],
};
