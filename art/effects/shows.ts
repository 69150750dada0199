// Short shows that belong to one place of the game: curtains, envelopes, summonings, a house that rises.
import { between, range } from '../places/brush';
import type { Layer } from './effect';
import { burst, flash, layer, lettering, ring, thing, type Make } from './layers';

/** a summoning: lights fall into the circle, and as many rise again as are called */
const summoning =
  (count: number): Make =>
  (_, random) => [
    1.45,
    560,
    [
      layer(
        'fx:circle:gold',
        460,
        [0, { scale: 0.5, alpha: 0, angle: 0 }],
        [0.4, { scale: 1, alpha: 1, angle: 90 }],
        [1.1, { angle: 200 }],
        [1.4, { scale: 1.3, alpha: 0 }],
      ),
      ...range(6).map(i =>
        layer(
          'fx:comet:gold',
          100,
          [
            i * 0.03,
            { x: Math.cos(i * 1.05) * 260, y: Math.sin(i * 1.05) * 260, angle: i * 60 + 180, alpha: 0 },
          ],
          [i * 0.03 + 0.1, { alpha: 1 }],
          [0.46, { x: 0, y: 0, scale: 0.5 }, 'quadIn'],
          [0.5, { alpha: 0 }],
        ),
      ),
      flash('white', 420, 0.44, 0.5),
      layer(
        'fx:rays:gold',
        540,
        [0.46, { scale: 0.2, alpha: 0 }],
        [0.66, { scale: 1, alpha: 1 }],
        [1.4, { angle: 40, alpha: 0 }],
      ),
      ...range(count).map((i): Layer => {
        // Places count from the middle: ten run from -4.5 to 4.5 in steps of 1, and a single one
        // stands at 0.
        const side = count > 1 ? i - (count - 1) / 2 : 0;
        // Of ten, the outermost end at x 315 and y 228, the inner two at x 35 and y 292, so the
        // lights form an arch, each leaning outwards. They start at 0.5, when the fallen comets
        // have gone. The fade is spaced by 0.025 and not 0.03, which lets the tenth end at 1.425;
        // with 0.03 it would end at 1.47, later than the 1.45 seconds of the show.
        return layer(
          'fx:comet:orange',
          96,
          [0.5 + i * 0.03, { angle: 90 - side * 14, scale: 0.5, alpha: 0 }],
          [0.6 + i * 0.03, { alpha: 1 }],
          [1.05 + i * 0.03, { x: side * 70, y: 300 - Math.abs(side) * 16, scale: 1 }],
          [1.2 + i * 0.025, { alpha: 0 }],
        );
      }),
      ...burst(random, 8, ['fx:spark:gold', 'fx:petal:white'], 34, 230, 0.5, 0.9),
    ],
  ];

/**
 * Each maker gives the seconds of its show, a size and the layers. The keys written out here end
 * within those seconds, so whoever moves a key later has to look at the first number too. Where a
 * show has lettering, an empty text gives way to the words written here. In pairs made from `[1,
 * -1]` the side is a factor of x and sx, so the second layer is the mirror image of the first.
 */
export const SHOWS: Record<string, Make> = {
  /** curtains of silk open to both sides */
  curtain: () => [
    1.3,
    760,
    [1, -1].map(side => ({
      ...thing(
        'fx:drape',
        400,
        1334,
        [0, { x: side * 190, sx: side }],
        [0.14, { x: side * 178 }],
        [0.95, { x: side * 420, sx: side * 0.34 }, 'quadIn'],
        [1.3, { x: side * 560, sx: side * 0.24, alpha: 0 }],
      ),
    })),
  ],
  /** red envelopes rain over the whole screen, long enough to catch and open several */
  'envelope-rain': (_, random) => [
    9,
    1334,
    range(45).map(i => {
      // Six begin in each second, the last at 7.33. A fall takes 1.5 seconds at most, so the rain
      // is over by 8.83, inside its 9 seconds. More pieces or a slower beat need a longer show.
      const x = between(random, -340, 340),
        from = i / 6,
        size = between(random, 54, 92);
      // Every fourth piece from the first on is a coin, 12 of the 45. With a size of 80 an
      // envelope is 80 by 108 and a coin 48 by 48. They start at 760 and end at -760, well outside
      // 667, which is half of the 1334 of the page, so that even the largest envelope neither
      // appears nor vanishes in sight.
      return thing(
        i % 4 ? 'fx:envelope' : 'fx:coin:gold',
        i % 4 ? size : size * 0.6,
        i % 4 ? size * 1.35 : size * 0.6,
        [from, { x, y: 760, angle: between(random, -40, 40) }],
        [
          from + between(random, 1.1, 1.5),
          { x: x + between(random, -60, 60), y: -760, angle: between(random, -160, 160) },
          'quadIn',
        ],
      );
    }),
  ],
  'gift-burst': (_, random) => [
    1,
    300,
    [
      flash('gold', 280, 0, 0.6),
      ring('white', 240, 0.02, 0.4),
      ...burst(random, 12, ['fx:coin:gold', 'fx:spark:gold', 'fx:shard:jade'], 36, 150, 0.04, 0.9, 80),
    ],
  ],
  'envelope-empty': () => [
    1.1,
    300,
    [
      thing(
        'fx:envelope',
        150,
        203,
        [0, { scale: 0.2, alpha: 0 }],
        [0.22, { scale: 1.04, alpha: 1 }, 'backOut'],
        [0.4, { angle: -6 }],
        [0.54, { angle: 6 }],
        [0.68, { angle: 0, y: -6 }],
        [1.1, { y: 0 }],
      ),
      {
        ...thing(
          'fx:flap',
          150,
          82,
          [0, { scale: 0.2, y: 100, alpha: 0 }],
          [0.22, { scale: 1.04, alpha: 1 }, 'backOut'],
          [0.46, { sy: -0.7 }, 'quadIn'],
          [1.1, {}],
        ),
        ay: 1,
      },
      ...range(3).map(i =>
        layer(
          'fx:smoke:paper',
          60,
          [0.5, { x: i * 34 - 34, y: 96, scale: 0.4, alpha: 0.8 }],
          [1.05, { y: 150, scale: 1.1, alpha: 0 }],
        ),
      ),
    ],
  ],
  /** the end of a fight that knows no loser */
  settled: ({ text }, random) => [
    1.3,
    640,
    [
      thing('fx:streak:red', 760, 420, [0, { sx: 0 }], [0.2, { sx: 1 }]),
      thing('fx:banner', 560, 154, [0, { sx: 0.06, alpha: 0 }], [0.26, { sx: 1, alpha: 1 }, 'backOut']),
      flash('gold', 360, 0.3, 0.5),
      lettering(
        text || '战斗结束',
        112,
        'gold',
        [0.22, { scale: 2.2, alpha: 0 }],
        [0.4, { scale: 0.95, alpha: 1 }, 'quadIn'],
        [0.52, { scale: 1 }],
      ),
      ...burst(random, 9, ['fx:spark:gold', 'fx:petal:red'], 32, 280, 0.36, 0.9, 70),
    ],
  ],
  'summon-one': summoning(1),
  'summon-ten': summoning(10),
  /** a new house: dust, hammers, then light from below */
  building: ({ text }, random) => [
    1.45,
    360,
    [
      ...[1, -1].map(side =>
        layer(
          'gi:flat-hammer/steel',
          92,
          [0, { x: side * 74, y: 40, sx: side, angle: side * 46 }],
          [0.16, { angle: side * -14, y: 16 }, 'quadIn'],
          [0.3, { angle: side * 46, y: 40 }],
          [0.46, { angle: side * -14, y: 16 }, 'quadIn'],
          [0.6, { angle: side * 30, alpha: 0 }],
        ),
      ),
      ...range(7).map(i =>
        layer(
          'fx:puff:paper',
          130,
          [0.12 + (i % 2) * 0.28, { x: i * 22 - 66, y: -60, scale: 0.3, alpha: 0.9 }],
          [0.75 + i * 0.04, { x: i * 56 - 168, y: -30 + (i % 3) * 20, scale: 1.1, alpha: 0 }],
        ),
      ),
      thing(
        'fx:column:gold',
        300,
        300,
        [0.52, { sx: 0.3, sy: 0.1, y: -40, alpha: 0 }],
        [0.7, { scale: 1, y: 40, alpha: 0.9 }, 'backOut'],
        [1.3, { sx: 0.7, alpha: 0 }],
      ),
      lettering(
        text || '落成',
        92,
        'gold',
        [0.56, { y: 60, scale: 2, alpha: 0 }],
        [0.72, { y: 44, scale: 0.95, alpha: 1 }, 'quadIn'],
        [0.84, { scale: 1 }],
        [1.2, {}],
        [1.42, { y: 80, alpha: 0 }],
      ),
      ...burst(random, 7, ['fx:spark:gold'], 30, 170, 0.58, 0.7),
    ],
  ],
  // The words drop in from double size, dip to 0.95 and settle at 0.34. The key at 0.95 seconds
  // names no change: it holds them still until then, and without it they would begin to rise and
  // fade as soon as they had settled.
  recruited: ({ text }, random) => [
    1.2,
    320,
    [
      layer(
        'fx:glow:gold',
        300,
        [0, { scale: 0.3, alpha: 0 }],
        [0.2, { scale: 1, alpha: 0.9 }],
        [1.1, { alpha: 0 }],
      ),
      ...burst(random, 9, ['fx:petal:red', 'fx:spark:gold'], 30, 160, 0.1, 0.9, 40),
      lettering(
        text || '招募成功',
        84,
        'gold',
        [0.06, { scale: 2, alpha: 0 }],
        [0.22, { scale: 0.95, alpha: 1 }, 'quadIn'],
        [0.34, { scale: 1 }],
        [0.95, {}],
        [1.18, { y: 40, alpha: 0 }],
      ),
    ],
  ],
  /** flames sweep up over the whole page and leave it clear */
  'fire-sweep': (_, random) => [
    1.5,
    1334,
    [
      thing(
        'fx:glow:orange',
        1500,
        1500,
        [0, { y: -900, alpha: 0 }],
        [0.5, { y: -100, alpha: 1 }],
        [1.1, { y: 700, alpha: 0.6 }, 'linear'],
        [1.5, { y: 1200, alpha: 0 }],
      ),
      ...range(14).map(i => {
        // Fourteen flames stand 58 apart from -377 to 377, the full width of a page of 750. Each
        // is at least 300 in size, so neighbours overlap and no gap opens between them.
        const x = i * 58 - 377,
          late = between(random, 0, 0.2),
          size = between(random, 300, 460);
        // `late` is added to all three keys, so a flame that starts later keeps its pace and is
        // done by 1.4 at the latest. The largest, 460, starts with its tip at -670, just below the
        // page. Stretched by 1.4 it reaches 322 down from y 1000, which leaves its foot at 678,
        // just above the page.
        return layer(
          i % 3 ? 'fx:flame:orange' : 'fx:flame:red',
          size,
          [late, { x, y: -900 }],
          [0.6 + late, { y: between(random, -160, 40), sx: 1.1 }, 'sineInOut'],
          [1.2 + late, { y: 1000, sy: 1.4, alpha: 0.4 }, 'quadIn'],
        );
      }),
    ],
  ],
  /** the story of the founding: one painting after the other, each drifting slowly */
  story: () => {
    // `side` is 1 or -1 and turns the drift round, from 10 on one side to 14 on the other. The
    // scale hides the edges: at 1.04 a painting of 750 has 15 to spare on each side, at 1.12 it
    // has 45, more than the shift in both cases.
    const painting = (name: string, from: number, to: number, side: number): Layer =>
      thing(
        `scene:${name}`,
        750,
        1334,
        [from, { alpha: 0, scale: 1.04, x: side * 10 }],
        [from + 0.7, { alpha: 1 }, 'sineInOut'],
        [to, { scale: 1.12, x: side * -14 }, 'linear'],
      );
    // Each painting begins 0.8 seconds before the one before it ends and is fully there after 0.7:
    // the second at 3.7 while the first lasts until 3.8, the third at 6.7 against 6.8. Shorter
    // overlaps would let the ground show through. This is the one show here that returns a fourth
    // value.
    return [
      14,
      1334,
      [painting('ruin', 0, 3.8, 1), painting('swordsman', 3, 6.8, -1), painting('gathering', 6, 14, 1)],
      true,
    ];
  },
  /** a house was touched */
  nudge: () => [
    0.45,
    240,
    [
      {
        w: 0,
        h: 0,
        keys: [
          [0, { scale: 1 }],
          [0.08, { sx: 1.05, sy: 0.93 }],
          [0.2, { sx: 0.98, sy: 1.04 }],
          [0.34, { scale: 1 }, 'sineInOut'],
        ],
      },
      ring('gold', 220, 0.02, 0.4),
    ],
  ],
  // The first layer has no picture and no size, only movement: from 0.7 wide and 0.2 high it
  // springs up to 1.1, sinks to 0.95 and comes to rest. Its last key has to be scale 1, or the
  // shape would stay bent.
  unlock: (_, random) => [
    1,
    320,
    [
      {
        w: 0,
        h: 0,
        keys: [
          [0, { sx: 0.7, sy: 0.2 }],
          [0.2, { sx: 0.96, sy: 1.1 }],
          [0.34, { sx: 1.04, sy: 0.95 }, 'sineInOut'],
          [0.5, { scale: 1 }, 'sineInOut'],
        ],
      },
      flash('gold', 300, 0.05, 0.6),
      ...burst(random, 9, ['fx:spark:gold', 'fx:petal:pink'], 30, 150, 0.1, 0.85, 30),
    ],
  ],
};
