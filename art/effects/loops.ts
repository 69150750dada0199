// What goes on as long as it is looked at: living figures, carts, magic circles, clouds, lights on buttons.
import { PART_NAMES, PARTS, type Part } from '../people/parts';
import { between, range } from '../places/brush';
import type { Key, Layer } from './effect';
import { flash, fire, layer, thing, type Make } from './layers';

/** how the parts of a person move: around `pivot`, a share of their height; the rest follows from the breath */
const SWAY: Record<Part, { pivot: number; keys: (length: number) => Key[] }> = {
  light: {
    pivot: 0.5,
    // The last pose repeats the first, here an alpha of 0.85, so that the loop closes without a
    // jump. Both later times are shares of `t`, so another length merely stretches the movement.
    keys: t => [
      [0, { alpha: 0.85 }],
      [t / 2, { alpha: 1 }, 'sineInOut'],
      [t, { alpha: 0.85 }, 'sineInOut'],
    ],
  },
  cloth: {
    pivot: 0.72,
    keys: t => [
      [0, { angle: -0.9 }],
      [t * 0.3, { angle: 0.5, sx: 1.018 }, 'sineInOut'],
      [t * 0.62, { angle: 1.1, sx: 0.994 }, 'sineInOut'],
      [t, { angle: -0.9, sx: 1 }, 'sineInOut'],
    ],
  },
  hair: {
    pivot: 0.8,
    keys: t => [
      [0, { angle: 0.7 }],
      [t * 0.5, { angle: -1, y: 1.6 }, 'sineInOut'],
      [t, { angle: 0.7, y: 0 }, 'sineInOut'],
    ],
  },
  body: {
    pivot: 0.03,
    // The pivot lies close to the feet, so the stretch goes upwards: a point 450 above it rises by
    // 450 * 0.0045, about 2. The head moves up by 2 at the same moment, half way through the
    // breath, and so stays on the neck; change the two together.
    keys: t => [
      [0, {}],
      [t * 0.5, { sx: 0.997, sy: 1.0045 }, 'sineInOut'],
      [t, { scale: 1 }, 'sineInOut'],
    ],
  },
  head: {
    pivot: 0.12,
    keys: t => [
      [0, { angle: 0 }],
      [t * 0.5, { y: 2, angle: 0.7 }, 'sineInOut'],
      [t, { y: 0, angle: 0 }, 'sineInOut'],
    ],
  },
  lids: {
    pivot: 0.5,
    // One blink in each round. With a `t` of 4 the lids show from 2.48 s to 2.61 s and are gone
    // 0.01 s later, so they vanish at once and do not fade. The 1.6 keeps them near the height of
    // the head, which is then on its way down from 2 to 0.
    keys: t => [
      [t * 0.62, { y: 1.6 }],
      [t * 0.62 + 0.13, { alpha: 1 }],
      [t * 0.62 + 0.14, { alpha: 0 }],
    ],
  },
};
/** a standing person who breathes and blinks, whose hair and clothes stir; `picture` names the picture of a part */
export function living(picture: (part: Part) => string): Layer[] {
  // These seconds have to equal the duration that animations.ts gives to a figure, also 4. With a
  // shorter duration there the breath would be cut off before it returns to its first pose.
  const length = 4;
  return PART_NAMES.map(part => {
    // Heights count upwards here, so the lower edge of a part lies at -top - h, and its pivot a
    // share of h above that. With a top of -100, a height of 200 and a pivot of 0.03, `y` is 100 -
    // 194 = -94, which is 6 above the lower edge at -100.
    const [, top, w, h] = PARTS[part],
      { pivot, keys } = SWAY[part],
      y = -top - h * (1 - pivot);
    // The y of a pose is an offset from the resting height of the part, and a missing one counts
    // as 0. Every key thus carries a full height, even the empty first pose of the body.
    return {
      art: picture(part),
      w,
      h,
      ay: pivot,
      keys: keys(length).map(([at, pose, how]): Key => [at, { ...pose, y: y + (pose.y ?? 0) }, how]),
    };
  });
}

/** where its feet stand, below the middle of the picture */
const FOOT = -97;
/** a small figure on its way or in a fight */
const walker =
  (art: string, poses: string): Make =>
  () => {
    // The length of one round in seconds, 1.8 for standing. The keys of the attack below are fixed
    // times that end at 0.5, so that number has to change together with them.
    const step = poses === 'run' ? 0.44 : poses === 'attack' ? 0.5 : 1.8;
    // Running bounces twice in a round of 0.44 s, up by 11 at 0.11 and at 0.33. Standing and
    // running end in the pose they began with; the attack starts drawn back at x -10 and ends at
    // 0, so it would jump if it were repeated.
    const keys: Record<string, Key[]> = {
      idle: [
        [0, { y: FOOT }],
        [step / 2, { sy: 1.02, sx: 0.99 }, 'sineInOut'],
        [step, { scale: 1 }, 'sineInOut'],
      ],
      run: [
        [0, { y: FOOT, angle: 1 }],
        [step / 4, { y: FOOT + 11, angle: -2 }],
        [step / 2, { y: FOOT, angle: 1 }, 'quadIn'],
        [(step * 3) / 4, { y: FOOT + 11, angle: -2 }],
        [step, { y: FOOT, angle: 1 }, 'quadIn'],
      ],
      attack: [
        [0, { x: -10, y: FOOT, angle: 6 }],
        [0.12, { x: 22, angle: -5 }, 'quadIn'],
        [0.24, { x: 16 }],
        [0.5, { x: 0, angle: 0 }],
      ],
    };
    return [step, 260, [{ ...thing(art, 260, 220, ...keys[poses]!), ay: 0.06 }], poses !== 'attack'];
  };
const commander = (pose: string) =>
  walker(`${pose}:行军统帅?sex=man&calling=general&camp=crimson&quality=4&beard=none`, pose);

/** an escort's cart; the better ones shine in the colour of their grade */
const cart =
  (grade: number, tone?: string): Make =>
  () => [
    0.6,
    400,
    [
      ...(tone
        ? [
            layer(
              `fx:glow:${tone}`,
              400,
              [0, { y: 20, sy: 0.62, alpha: 0.5 }],
              [0.3, { alpha: 0.8 }, 'sineInOut'],
              [0.6, { alpha: 0.5 }, 'sineInOut'],
            ),
          ]
        : []),
      thing(
        `cart:${grade}`,
        380,
        262,
        [0, { y: 0, angle: 0.4 }],
        [0.15, { y: 4, angle: -0.5 }, 'sineInOut'],
        [0.3, { y: 0, angle: 0.4 }, 'sineInOut'],
        [0.45, { y: 3, angle: -0.3 }, 'sineInOut'],
        [0.6, { y: 0, angle: 0.4 }, 'sineInOut'],
      ),
      ...range(3).map(i =>
        layer(
          'fx:puff:paper',
          60,
          [i * 0.1, { x: -110 + i * 70, y: -112, scale: 0.3, alpha: 0.5 }],
          [0.5 + i * 0.03, { x: -180 + i * 70, y: -96, scale: 0.9, alpha: 0 }],
        ),
      ),
    ],
    true,
  ];
/**
 * The ring is gone at 1.3 s and the round lasts 1.6 s, which leaves a pause before the next ring.
 * For a size of 360 the ring is 324 wide and grows from about 227 to 340, so it stays within the
 * effect.
 */
const halo =
  (tone: string, size: number): Make =>
  () => [
    1.6,
    size,
    [
      layer(
        `fx:glow:${tone}`,
        size,
        [0, { scale: 0.9, alpha: 0.55 }],
        [0.8, { scale: 1.06, alpha: 1 }, 'sineInOut'],
        [1.6, { scale: 0.9, alpha: 0.55 }, 'sineInOut'],
      ),
      layer(`fx:ring:${tone}`, size * 0.9, [0, { scale: 0.7, alpha: 0.9 }], [1.3, { scale: 1.05, alpha: 0 }]),
    ],
    true,
  ];
/** clouds that lie over land still closed and drift a little, until they part for good */
const clouds =
  (seed: number, open = false): Make =>
  (_, random) => [
    open ? 3 : 6,
    760,
    range(9).map(i => {
      // Nine clouds lie in three rows of three, each moved a little by chance so that the grid
      // does not show. Number 5 gets column 2 and row 1, which is around x 220 and y 0.
      const x = ((i % 3) - 1) * 220 + between(random, -30, 30),
        y = (Math.floor(i / 3) - 1) * 100 + between(random, -20, 20),
        size = between(random, 380, 500),
        side = i % 2 ? 1 : -1,
        late = open ? between(random, 0, 0.5) : 0;
      // Parting clouds first draw back by 20, then fly 620 to their own side. The latest start is
      // 0.5, so the last key falls on 3 at most, the whole duration. Closed clouds come back to
      // exactly x and y at 6, where the next round begins.
      const way: Key[] = open
        ? [
            [0.3 + late, { x: x - side * 20 }, 'sineInOut'],
            [2.5 + late, { x: x + side * 620, scale: 1.2, alpha: 0 }, 'quadIn'],
          ]
        : [
            [3, { x: x + side * 16, y: y + 5 }, 'sineInOut'],
            [6, { x, y }, 'sineInOut'],
          ];
      // The seed only shifts which places get the drawn cloud instead of a puff: 0, 4 and 8 for
      // seed 0, 3 and 7 for seed 1, 2 and 6 for seed 2.
      return thing((i + seed) % 4 ? 'fx:puff:white' : 'fx:cloud:white', size, size, [0, { x, y }], ...way);
    }),
    !open,
  ];

/** its tail swings, and the body follows */
const fish =
  (kind: string): Make =>
  () => [
    0.9,
    300,
    [
      {
        ...thing(
          `fish:${kind}:tail`,
          100,
          150,
          [0, { x: -78, sx: 1 }],
          [0.3, { sx: 0.55 }, 'sineInOut'],
          [0.6, { sx: 1.1 }, 'sineInOut'],
          [0.9, { sx: 1 }, 'sineInOut'],
        ),
        ax: 1,
      },
      thing(
        `fish:${kind}:body`,
        210,
        150,
        [0, { y: 0, angle: 0 }],
        [0.3, { y: 3, angle: 2.5 }, 'sineInOut'],
        [0.6, { y: -2, angle: -2.5 }, 'sineInOut'],
        [0.9, { y: 0, angle: 0 }, 'sineInOut'],
      ),
    ],
    true,
  ];

/**
 * Carts are named from 1 but their pictures count from 0, so `cart-3` draws `cart:2` with a blue
 * glow. The first has an empty tone and therefore no glow.
 */
export const LOOPS: Record<string, Make> = {
  idle: commander('idle'),
  run: commander('run'),
  attack: commander('attack'),
  ...Object.fromEntries(
    range(5).map(i => [`cart-${i + 1}`, cart(i, ['', 'jade', 'blue', 'violet', 'orange'][i])]),
  ),
  halo: halo('gold', 220),
  ...Object.fromEntries(['jade', 'blue', 'violet', 'orange'].map(tone => [`halo-${tone}`, halo(tone, 360)])),
  'clouds-part': clouds(0, true),
  'clouds-2': clouds(0),
  'clouds-3': clouds(1),
  'clouds-4': clouds(2),
  /** the circle in which disciples are called */
  circle: () => [
    8,
    560,
    [
      layer(
        'fx:glow:violet',
        560,
        [0, { alpha: 0.5 }],
        [4, { alpha: 0.9 }, 'sineInOut'],
        [8, { alpha: 0.5 }, 'sineInOut'],
      ),
      layer('fx:circle:gold', 500, [0, { angle: 0 }], [8, { angle: 360 }, 'linear']),
      layer('fx:circle:violet', 300, [0, { angle: 0 }], [8, { angle: -360 }, 'linear']),
    ],
    true,
  ],
  'chest-shut': () => [
    1.8,
    300,
    [
      layer(
        'fx:glow:gold',
        280,
        [0, { alpha: 0.4 }],
        [0.9, { alpha: 0.9 }, 'sineInOut'],
        [1.8, { alpha: 0.4 }, 'sineInOut'],
      ),
      thing(
        'fx:chest',
        190,
        119,
        [0, { y: -50 }],
        [1.3, {}],
        [1.4, { angle: -3 }],
        [1.5, { angle: 3 }],
        [1.6, { angle: -2 }],
        [1.7, { angle: 0 }],
      ),
      thing(
        'fx:lid',
        190,
        87,
        [0, { y: 30 }],
        [1.3, {}],
        [1.4, { angle: -4, y: 36 }],
        [1.5, { angle: 3, y: 32 }],
        [1.6, { angle: -2, y: 34 }],
        [1.7, { angle: 0, y: 30 }],
      ),
    ],
    true,
  ],
  /** work in a mine: firelight, sparks from the picks, smoke */
  mine: () => [
    1.6,
    240,
    [
      layer(
        'fx:glow:orange',
        150,
        [0, { y: -30, alpha: 0.5 }],
        [0.7, { alpha: 0.95 }, 'sineInOut'],
        [1.6, { alpha: 0.5 }, 'sineInOut'],
      ),
      ...range(5).map(i =>
        layer(
          'fx:spark:gold',
          16,
          [0.1 + (i % 2) * 0.8, { x: 0, y: -40, scale: 0.4, alpha: 1 }],
          [0.45 + (i % 2) * 0.8, { x: i * 24 - 48, y: -16 + (i % 3) * 12, scale: 1 }],
          [0.7 + (i % 2) * 0.8, { x: i * 30 - 60, y: -56, alpha: 0 }, 'quadIn'],
        ),
      ),
      ...range(2).map(i =>
        layer(
          'fx:smoke:steel',
          60,
          [i * 0.5, { x: 30 - i * 50, y: 20, scale: 0.5, alpha: 0.5 }],
          [1.1 + i * 0.45, { y: 96, scale: 1.2, alpha: 0 }, 'linear'],
        ),
      ),
    ],
    true,
  ],
  /** the city is ablaze; on its own, without the gate */
  blaze: () => [
    0.8,
    340,
    [
      layer(
        'fx:glow:red',
        380,
        [0, { alpha: 0.6 }],
        [0.4, { alpha: 0.9 }, 'sineInOut'],
        [0.8, { alpha: 0.6 }, 'sineInOut'],
      ),
      fire(-96, -60, 130, 0),
      fire(-30, -80, 170, 0.05),
      fire(50, -70, 150, 0.08),
      fire(112, -60, 110, 0.02),
    ],
    true,
  ],
  /** swords that cross over the button of the attack */
  siege: () => [
    1.4,
    170,
    [
      layer('fx:glow:red', 180, [0, { alpha: 0.5 }], [0.3, { alpha: 1 }], [1.4, { alpha: 0.5 }]),
      layer(
        'gi:crossed-swords/gold',
        110,
        [0, { scale: 0.94 }],
        [0.2, { scale: 1.1 }, 'backOut'],
        [0.7, { scale: 1 }],
        [1.4, { scale: 0.94 }, 'sineInOut'],
      ),
      flash('white', 110, 0.14, 0.3),
    ],
    true,
  ],
  'gift-light': () => [
    2.4,
    300,
    [
      layer('fx:rays:gold', 300, [0, { angle: 0, alpha: 0.8 }], [2.4, { angle: 25.7, alpha: 0.8 }, 'linear']),
      ...range(4).map(i =>
        layer(
          'fx:spark:gold',
          30,
          [i * 0.55, { x: [-70, 64, -30, 84][i], y: [60, 74, -66, -30][i], scale: 0 }],
          [i * 0.55 + 0.25, { scale: 1, angle: 45 }],
          [i * 0.55 + 0.6, { scale: 0, angle: 90 }],
        ),
      ),
    ],
    true,
  ],
  'fish-small': fish('small'),
  'fish-great': fish('great'),
  soldiers: (_, random) => [
    1.2,
    360,
    range(5).map((i): Layer => {
      // The five stand at -124, -62, 0, 62 and 124. `late` moves the top of each breath to between
      // 0.5 and 0.7 s, so they do not breathe as one, yet all are back at rest at 1.2.
      const x = i * 62 - 124,
        late = between(random, 0, 0.2);
      return {
        ...thing(
          `idle:兵卒-${i}?sex=man&calling=soldier&camp=crimson`,
          156,
          132,
          [0, { x, y: (i % 2) * 16, sy: 1 }],
          [0.5 + late, { sy: 1.03 }, 'sineInOut'],
          [1.2, { sy: 1 }, 'sineInOut'],
        ),
        ay: 0,
      };
    }),
    true,
  ],
};
