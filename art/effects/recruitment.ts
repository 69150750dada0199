// The ceremony of recruitment: a pack of cards is called, its light tells how much to hope for, and each card turns.
import { range } from '../places/brush';
import type { Key, Layer } from './effect';
import { burst, flash, layer, ring, thing, type Make } from './layers';

/** the colours of the qualities from 1 on; hope climbs through them from the third */
const TONES = ['white', 'jade', 'blue', 'violet', 'orange', 'red'],
  CLIMB = 2,
  /** seconds at which the light takes its first colour, and from one colour to the next */
  FIRST = 0.62,
  STEP = 0.34,
  /** the cards burst out */
  BURST = 1.95,
  CALL = 2.25;

/** the pack trembles more and more */
const tremble = (x: number, lean: number): Key[] =>
  range(9).map((i): Key => {
    // Grows from 1 at 0.8 seconds to 6.6 at 1.8. Its sign changes from key to key, and shift and
    // tilt share it, so the pack swings to one side as a whole.
    const force = 1 + i * 0.7;
    return [
      0.8 + i * 0.125,
      { x: x + (i % 2 ? force : -force), angle: lean + (i % 2 ? force : -force), scale: 1 + i * 0.02 },
      'linear',
    ];
  });
/**
 * It comes up from below with half a turn, lands at 0.56 and trembles from 0.8 to 1.8. The keys
 * stand in order of time, so BURST has to stay later than that last tremble.
 */
const pack = (x: number, lean: number): Layer =>
  thing(
    'fx:cardback',
    200,
    280,
    [0.08, { x, y: -900, scale: 0.5, angle: 180 + lean }],
    [0.56, { y: 0, scale: 1, angle: lean }, 'backOut'],
    ...tremble(x, lean),
    [BURST, { scale: 1.3, angle: lean, alpha: 1 }, 'quadIn'],
    [BURST + 0.06, { alpha: 0 }],
  );

/** the light of a call whose best card has this quality */
const omen =
  (quality: number): Make =>
  () => {
    // Qualities 1 to 3 show their own tone alone, while 5 climbs through blue, violet and orange.
    // Without the `min`, quality 1 would slice from 2 to 1 and have no light at all.
    const tones = TONES.slice(Math.min(CLIMB, quality - 1), quality),
      last = tones.length - 1;
    return [
      CALL,
      1400,
      tones.flatMap((tone, i): Layer[] => {
        // A tone holds until the next one begins, the last until BURST. Quality 6 has four, from
        // 0.62, 0.96, 1.30 and 1.64; a fifth would begin at 1.98, after the burst.
        const from = FIRST + i * STEP,
          to = i === last ? BURST : from + STEP;
        // A tone takes 0.24 seconds to fade while the next rises in 0.14, so the light does not go
        // out between them. The last glow is gone at 2.19, just before CALL.
        return [
          layer(
            `fx:glow:${tone}`,
            1300,
            [from, { scale: 0.35, alpha: 0 }],
            [from + 0.14, { scale: 0.8 + i * 0.1, alpha: 1 }],
            [to, { scale: 0.9 + i * 0.12 }, 'linear'],
            [to + 0.24, { scale: 1.4, alpha: 0 }],
          ),
          layer(
            `fx:rays:${tone}`,
            1100,
            [from, { scale: 0.3, alpha: 0, angle: i * 12 }],
            [from + 0.2, { scale: 0.9 + i * 0.1, alpha: 0.9 }],
            [to, { angle: i * 12 + 14 }, 'linear'],
            [to + 0.2, { alpha: 0 }],
          ),
          ring(tone, 900 + i * 120, from, 0.5),
        ];
      }),
    ];
  };

/** a card has turned; w and h are its own */
const turned =
  (quality: number): Make =>
  ({ w, h }, random) => {
    // Quality has to be 1 to 6; beyond that there is no tone, and the picture names below would
    // end in "undefined".
    const tone = TONES[quality - 1]!,
      isGreat = quality > 4;
    // A great card needs 1.1 seconds because its rays fade until then. Sizes are shares of w and
    // h, so the show grows with the card, and sparks go from 2 to 12 with the quality.
    return [
      isGreat ? 1.1 : 0.7,
      w * 2.4,
      [
        flash(tone, w * (isGreat ? 2.6 : 1.7), 0, 0.5),
        ...(isGreat
          ? [
              layer(
                `fx:rays:${tone}`,
                w * 2.8,
                [0, { scale: 0.2, alpha: 0 }],
                [0.18, { scale: 1, alpha: 1 }],
                [1.1, { angle: 40, alpha: 0 }, 'linear'],
              ),
              ring('white', w * 2.2, 0.02, 0.45),
            ]
          : []),
        thing(
          `fx:border:${tone}`,
          w * 1.2,
          h * 1.2,
          [0, { scale: 0.94, alpha: 1 }],
          [0.45, { scale: 1.22, alpha: 0 }],
        ),
        ...burst(
          random,
          quality * 2,
          [`fx:spark:${tone}`, 'fx:spark:white'],
          w * 0.2,
          w * (isGreat ? 1.1 : 0.8),
          0.03,
          isGreat ? 0.95 : 0.6,
        ),
      ],
    ];
  };

/**
 * The omens run as long as card-call and hold their last tone until the same BURST, so the two fit
 * over each other.
 */
export const RECRUITMENT: Record<string, Make> = {
  'card-call': (_, random) => [
    CALL,
    1400,
    [
      layer(
        'fx:circle:gold',
        640,
        [0, { scale: 0.4, alpha: 0, angle: 0 }],
        [0.4, { scale: 1, alpha: 0.95, angle: 60 }],
        [BURST, { angle: 190 }, 'linear'],
        [CALL, { scale: 1.6, alpha: 0, angle: 210 }],
      ),
      ...range(8).map(i => {
        // An eighth of the circle for each comet; the added 0.3 turns them all by about 17
        // degrees, off the level and the upright.
        const way = (i * Math.PI) / 4 + 0.3,
          from = { x: Math.cos(way) * 620, y: Math.sin(way) * 620 };
        // Half a turn added to its direction makes a comet face the middle. The last one is gone
        // at 0.74, before the packs begin to tremble.
        return layer(
          'fx:comet:gold',
          130,
          [i * 0.04, { ...from, angle: (way * 180) / Math.PI + 180, alpha: 0 }],
          [i * 0.04 + 0.1, { alpha: 1 }],
          [i * 0.04 + 0.42, { x: 0, y: 0, scale: 0.5 }, 'quadIn'],
          [i * 0.04 + 0.46, { alpha: 0 }],
        );
      }),
      pack(-16, 5),
      pack(14, -4),
      pack(0, 0),
      flash('white', 1500, BURST - 0.06, 0.34),
      ...burst(random, 12, ['fx:spark:gold', 'fx:petal:red', 'fx:petal:white'], 46, 520, BURST, 0.3),
    ],
  ],
  ...Object.fromEntries(
    range(TONES.length).flatMap(i => [
      [`omen-${i + 1}`, omen(i + 1)],
      [`turned-${i + 1}`, turned(i + 1)],
    ]),
  ),
};
