// What players wait for: growth, finds, victory. Each draws breath, strikes with weight, and is over within 1.5 s.
import { between, range } from '../places/brush';
import type { Key, Layer } from './effect';
import { burst, flash, layer, lettering, ring, thing, type Make } from './layers';

/** words that fall into their place, give way a little, and then float off or stay */
const slam = (text: string, high: number, tone: string, at: number, y: number, leave?: number): Layer =>
  lettering(
    text,
    high,
    tone,
    [at, { y: y + 34, scale: 2.3, alpha: 0 }],
    [at + 0.16, { y, scale: 0.94, alpha: 1 }, 'quadIn'],
    [at + 0.22, { sx: 1.07, sy: 0.9 }],
    [at + 0.34, { scale: 1 }, 'backOut'],
    ...(leave
      ? ([
          [leave, {}],
          [leave + 0.22, { y: y + 40, alpha: 0 }, 'quadIn'],
        ] as Key[])
      : []),
  );
/** a pillar of light that shoots up from the ground and grows thin again */
const pillar = (tone: string, wide: number, high: number, at: number): Layer => ({
  ...thing(
    `fx:column:${tone}`,
    wide,
    high,
    [at, { y: -high / 2, sx: 0.12, sy: 0.05, alpha: 0.9 }],
    [at + 0.14, { sx: 0.7, sy: 1.1, alpha: 1 }, 'quadIn'],
    [at + 0.24, { sx: 1, sy: 1 }],
    [at + 0.55, { sx: 0.7, alpha: 0.85 }],
    [at + 0.85, { sx: 0.04, alpha: 0 }, 'quadIn'],
  ),
  ay: 0,
});
/** a ring on the ground: drawn in at first, then thrown out */
const ground = (tone: string, wide: number, at: number, y: number): Layer =>
  layer(
    `fx:ring:${tone}`,
    wide,
    [0, { y, sx: 1.1, sy: 0.32, alpha: 0 }],
    [at, { sx: 0.22, sy: 0.06, alpha: 1 }, 'quadIn'],
    [at + 0.42, { sx: 1.12, sy: 0.33, alpha: 0.9 }],
    [at + 0.62, { sx: 1.2, sy: 0.35, alpha: 0 }],
  );
/**
 * Light that spreads within 0.2 s of `at`, then turns on slowly while it fades until `end`. So
 * `end` has to be later than `at` + 0.2, and no later than the effect itself: in `star-up` the
 * rays are full at 0.42 and gone at 1, and the effect ends at 1.1. A victory and an opened chest
 * write their rays out by themselves, because theirs are still lit at the end.
 */
const rays = (tone: string, size: number, at: number, end: number, y = 0): Layer =>
  layer(
    `fx:rays:${tone}`,
    size,
    [at, { y, scale: 0.15, alpha: 0 }],
    [at + 0.2, { scale: 1, alpha: 1, angle: 14 }],
    [end, { scale: 1.04, angle: 50, alpha: 0 }, 'linear'],
  );

/** a victory with so many of its three stars */
const triumph =
  (stars: number): Make =>
  ({ text }, random) => [
    1.5,
    640,
    [
      layer(
        'fx:rays:gold',
        680,
        [0.14, { scale: 0.2, alpha: 0 }],
        [0.4, { scale: 1, alpha: 0.95 }],
        [1.5, { angle: 34, alpha: 0.7 }, 'linear'],
      ),
      ...[1, -1].map(side =>
        thing(
          'fx:wing',
          230,
          177,
          [0.2, { x: side * -130, y: 30, sx: 0, sy: 0.4 }],
          [0.48, { x: side * -234, y: 62, sx: side, sy: 1 }, 'backOut'],
          [0.95, { angle: side * 4 }, 'sineInOut'],
          [1.5, { angle: 0 }, 'sineInOut'],
        ),
      ),
      thing(
        'fx:banner',
        560,
        154,
        [0, { sx: 0.06, sy: 0.7, alpha: 0 }],
        [0.24, { sx: 1.05, sy: 0.96, alpha: 1 }, 'backOut'],
        [0.4, { scale: 1 }],
        [0.44, { sx: 1.04, sy: 0.9 }],
        [0.56, { scale: 1 }, 'backOut'],
      ),
      flash('gold', 460, 0.36, 0.5),
      slam(text || '大捷', 118, 'gold', 0.26, 4),
      ...range(3).map(i =>
        layer(
          i < stars ? 'fx:star:gold' : 'fx:star:ink',
          i === 1 ? 104 : 78,
          [0.5 + i * 0.13, { x: i * 110 - 110, y: i === 1 ? 134 : 112, scale: 2.8, alpha: 0, angle: -50 }],
          [0.68 + i * 0.13, { scale: 0.92, alpha: 1, angle: 0 }, 'quadIn'],
          [0.78 + i * 0.13, { scale: 1 }, 'backOut'],
        ),
      ),
      ...burst(random, 12, ['fx:petal:red', 'fx:spark:gold', 'fx:petal:white'], 34, 300, 0.42, 1.05, 120),
    ],
  ];

/**
 * Each entry gives its seconds, its size and its layers, and leaves out the fourth value, with
 * which the loops ask to be repeated. Words given by the caller replace the default ones; an empty
 * text counts as none. Where `slam` gets a time to leave, the words are gone 0.22 s after it,
 * which has to fit into the duration: in `level-up` they land at 0.4, leave at 1.1 and are gone at
 * 1.32, just before the end at 1.35. Shortening such an effect means moving that time as well.
 */
export const MOMENTS: Record<string, Make> = {
  'level-up': ({ text }, random) => [
    1.35,
    360,
    [
      ground('gold', 280, 0.14, -140),
      pillar('gold', 220, 350, 0.12),
      flash('gold', 230, 0.16, 0.4),
      ...range(3).map(i =>
        layer(
          'fx:chevron:gold',
          96 - i * 12,
          [0.22 + i * 0.09, { y: -96, scale: 0.6, alpha: 0 }],
          [0.36 + i * 0.09, { y: -34, scale: 1, alpha: 0.95 }],
          [0.74 + i * 0.09, { y: 74, scale: 0.9, alpha: 0 }, 'quadIn'],
        ),
      ),
      ...range(7).map(i =>
        layer(
          i % 3 ? 'fx:spark:gold' : 'fx:petal:pink',
          between(random, 20, 34),
          [0.2 + i * 0.05, { x: i * 30 - 90, y: -130, alpha: 0 }],
          [0.42 + i * 0.05, { y: between(random, -30, 10), alpha: 1, angle: 60 }],
          [0.86 + i * 0.05, { y: between(random, 110, 160), alpha: 0, angle: 200 }, 'quadIn'],
        ),
      ),
      slam(text || '升级', 84, 'gold', 0.24, 96, 1.1),
    ],
  ],
  /** arts and skills: strokes of light gather, and a seal opens */
  'skill-up': ({ text }, random) => [
    1.25,
    340,
    [
      ...range(6).map(i => {
        // Six directions 60 degrees apart, from 20 to 320. Poses take degrees while Math.cos and
        // Math.sin want radians, hence the conversion for `dx` and `dy` only. For the first stroke
        // they are about 0.94 and 0.34, so it starts at x 160 and y 58 and ends close to the
        // middle, at x 13 and y 5.
        const angle = i * 60 + 20,
          [dx, dy] = [Math.cos((angle * Math.PI) / 180), Math.sin((angle * Math.PI) / 180)];
        // The strokes start 170 from the middle, which is half the size of the effect, and `angle`
        // + 180 turns each of them to face the way it flies. None has a delay of its own, so all
        // arrive together at 0.26. The flash and the seal start at 0.24 and the rays at 0.26,
        // which makes the seal seem to spring from the meeting of the strokes; moving the arrival
        // means moving those times too. By 0.32 the strokes are gone and no longer cover the seal.
        return thing(
          'fx:comet:violet',
          110,
          110,
          [0, { x: dx * 170, y: dy * 170, angle: angle + 180, alpha: 0 }],
          [0.1, { alpha: 1 }],
          [0.26, { x: dx * 14, y: dy * 14, scale: 0.6 }, 'quadIn'],
          [0.32, { alpha: 0 }],
        );
      }),
      rays('violet', 330, 0.26, 1.15),
      layer(
        'fx:circle:violet',
        230,
        [0.24, { scale: 0.1, alpha: 0, angle: -70 }],
        [0.46, { scale: 1, alpha: 1, angle: 0 }, 'backOut'],
        [0.95, { angle: 24 }, 'linear'],
        [1.15, { scale: 1.25, alpha: 0, angle: 40 }],
      ),
      flash('white', 200, 0.24, 0.34),
      ...burst(random, 8, ['fx:spark:violet', 'fx:spark:white'], 30, 150, 0.28, 0.7),
      slam(text || '精进', 80, 'violet', 0.34, 0, 1),
    ],
  ],
  'star-up': (_, random) => [
    1.1,
    290,
    [
      layer(
        'fx:star:gold',
        118,
        [0, { y: 60, scale: 2.8, alpha: 0, angle: -110 }],
        [0.22, { y: 0, scale: 0.94, alpha: 1, angle: 0 }, 'quadIn'],
        [0.28, { sx: 1.16, sy: 0.82 }],
        [0.42, { scale: 1 }, 'backOut'],
        [0.9, { scale: 1.03 }],
        [1.1, { scale: 1.3, alpha: 0 }, 'quadIn'],
      ),
      rays('gold', 290, 0.22, 1),
      ring('white', 250, 0.22, 0.36),
      flash('gold', 190, 0.2, 0.36),
      ...burst(random, 9, ['fx:spark:gold', 'fx:star:orange'], 32, 135, 0.23, 0.7, 26),
    ],
  ],
  /** the frame of a card bursts into the colour of its new quality; w and h are those of the card */
  'quality-up': ({ w, h, text }, random) => [
    1.4,
    Math.max(w, h) * 1.7,
    [
      thing(
        'fx:border:white',
        w * 1.2,
        h * 1.2,
        [0, { scale: 1.4, alpha: 0 }],
        [0.2, { scale: 0.98, alpha: 1 }, 'quadIn'],
        [0.5, { scale: 1.12, alpha: 0 }],
      ),
      rays('orange', w * 1.9, 0.18, 1.3),
      thing(
        'fx:border:orange',
        w * 1.2,
        h * 1.2,
        [0.18, { scale: 0.94, alpha: 0 }],
        [0.28, { alpha: 1, scale: 1.04 }],
        [0.42, { scale: 1 }],
        [1.1, { alpha: 1 }],
        [1.38, { scale: 1.06, alpha: 0 }],
      ),
      flash('white', w * 1.5, 0.17, 0.3),
      thing(
        'fx:shine:white',
        w,
        h * 1.1,
        [0.4, { x: -w * 0.5, alpha: 0 }],
        [0.5, { x: -w * 0.3, alpha: 0.9 }, 'linear'],
        [0.75, { x: w * 0.3, alpha: 0.9 }, 'linear'],
        [0.85, { x: w * 0.5, alpha: 0 }, 'linear'],
      ),
      ...burst(random, 10, ['fx:petal:red', 'fx:spark:gold'], 30, w * 0.95, 0.2, 0.9, 60),
      slam(text || '晋品', 88, 'orange', 0.3, -h * 0.42, 1.14),
    ],
  ],
  /** a disciple joins: a lotus opens in the light where the person will stand */
  newcomer: ({ text }, random) => [
    1.45,
    520,
    [
      ground('gold', 360, 0.16, -190),
      pillar('gold', 330, 470, 0.14),
      ...range(7).map(i => {
        // Counts the petals from the middle one, -3 to 3, so that left and right mirror each
        // other. The sign gives the direction in which a petal leans: -3 turns to 72 degrees and 3
        // to -72, while 0 stays upright. The distance without the sign gives the delay and the
        // colour: the middle petal is open at 0.46 and the outermost at 0.55, and the petals 0, 2
        // and -2 are pink, the other four white.
        const side = i - 3;
        // The anchor near the lower end makes every petal turn around its base. All bases lie at y
        // -200, so the petals spread like a fan from one point; turned around their middles they
        // would merely cross each other. `ay` has to come after the spread, or a value from the
        // layer would win. The petals go on opening slowly, the outermost from 72 to 81 and then
        // 93 degrees, until they fade at 1.3.
        return {
          ...layer(
            Math.abs(side) % 2 ? 'fx:petal:white' : 'fx:petal:pink',
            130,
            [0.2, { y: -200, angle: 0, sx: 0.3, sy: 0.2, alpha: 0 }],
            [0.46 + Math.abs(side) * 0.03, { angle: side * -24, sx: 0.9, sy: 1, alpha: 1 }, 'backOut'],
            [1, { angle: side * -27 }],
            [1.3, { angle: side * -31, sy: 0.7, alpha: 0 }, 'quadIn'],
          ),
          ay: 0.1,
        };
      }),
      rays('gold', 500, 0.2, 1.4),
      ...burst(random, 9, ['fx:petal:pink', 'fx:spark:gold', 'fx:petal:white'], 32, 230, 0.3, 1, 50),
      slam(text || '入我门来', 96, 'gold', 0.36, 170, 1.2),
    ],
  ],
  // Lid and chest are two pictures that have to move as one until the lid flies off, so both shake
  // at 0.1, 0.2 and 0.3 in the same direction and crouch at 0.38. The chest is 119 high: squashed
  // to 0.84 it would lift off the ground, so its middle sinks from -50 to -58, which keeps the
  // lower edge near -109. The flash starts with the crouch, the rays and the coins at 0.42, while
  // the lid is on its way up. Nothing fades the chest at the end, so it is left standing open.
  chest: (_, random) => [
    1.4,
    340,
    [
      layer(
        'fx:rays:gold',
        400,
        [0.42, { y: 20, scale: 0.2, alpha: 0 }],
        [0.62, { scale: 1, alpha: 1, angle: 12 }],
        [1.4, { angle: 40, alpha: 0.6 }, 'linear'],
      ),
      thing(
        'fx:lid',
        190,
        87,
        [0, { y: 36 }],
        [0.1, { angle: -6, y: 43 }],
        [0.2, { angle: 5, y: 38 }],
        [0.3, { angle: -4, y: 42 }],
        [0.38, { angle: 0, y: 24 }, 'quadIn'],
        [0.58, { y: 122, angle: -18, x: -16 }, 'backOut'],
        [0.8, { y: 114 }, 'sineInOut'],
      ),
      flash('gold', 250, 0.38, 0.9),
      thing(
        'fx:chest',
        190,
        119,
        [0, { y: -50 }],
        [0.1, { angle: -4 }],
        [0.2, { angle: 4 }],
        [0.3, { angle: -3 }],
        [0.38, { angle: 0, sx: 1.08, sy: 0.84, y: -58 }, 'quadIn'],
        [0.5, { sx: 0.97, sy: 1.06, y: -48 }],
        [0.62, { scale: 1, y: -50 }],
      ),
      ...burst(
        random,
        11,
        ['fx:coin:gold', 'fx:spark:gold', 'fx:shard:jade', 'fx:shard:violet'],
        38,
        165,
        0.42,
        0.95,
        80,
        20,
      ),
    ],
  ],
  /** goods were won: a cord of light unrolls under its heading */
  reward: ({ text }, random) => [
    1.2,
    620,
    [
      rays('gold', 560, 0.12, 1.2),
      thing(
        'fx:streak:gold',
        660,
        190,
        [0, { sx: 0, alpha: 0 }],
        [0.18, { sx: 1.05, alpha: 1 }, 'quadIn'],
        [0.9, { sx: 1 }],
        [1.2, { sx: 1.1, alpha: 0 }],
      ),
      flash('gold', 260, 0.14, 0.4),
      ...burst(random, 10, ['fx:petal:red', 'fx:coin:gold', 'fx:spark:gold'], 32, 240, 0.18, 0.9, 70),
      slam(text || '恭喜获得', 104, 'gold', 0.12, 6),
    ],
  ],
  victory: triumph(3),
  'victory-2': triumph(2),
  'victory-1': triumph(1),
  // The counterpart of `triumph`, with the same length, the same size and a banner of the same
  // measures. The broken banner drops from 320, the upper edge of the effect, hits at 0.3, springs
  // back by 14 and lies still at 0.5. Then banner and words sink to the same -3 degrees and arrive
  // together at 1.3; change one and the words no longer lie along the cloth. Scraps start 0.05 s
  // apart from x -250 to 240 and fall, the last one gone at 1.45. Darkness, banner and words have
  // no key that takes them away.
  defeat: ({ text }, random) => [
    1.5,
    640,
    [
      layer('fx:glow:ink', 700, [0, { alpha: 0 }], [0.4, { alpha: 0.8 }]),
      thing(
        'fx:broken',
        560,
        154,
        [0, { y: 320, angle: 7 }],
        [0.3, { y: 0, angle: -2 }, 'quadIn'],
        [0.38, { y: 14, sy: 0.94 }],
        [0.5, { y: 0, sy: 1, angle: 0 }],
        [1.3, { angle: -3 }, 'sineInOut'],
      ),
      lettering(
        text || '惜败',
        116,
        'steel',
        [0.34, { alpha: 0, y: 24 }],
        [0.7, { alpha: 1, y: 2 }],
        [1.3, { angle: -3 }, 'sineInOut'],
      ),
      ...range(8).map(i =>
        layer(
          i % 2 ? 'fx:petal:ink' : 'fx:shard:ink',
          26,
          [0.3 + i * 0.05, { x: i * 70 - 250, y: 80, alpha: 0 }],
          [0.42 + i * 0.05, { y: 60, alpha: 0.9 }],
          [1.1 + i * 0.05, { y: -170, angle: between(random, 120, 260), alpha: 0 }, 'quadIn'],
        ),
      ),
    ],
  ],
};
