// The music of the game: a quiet theme for the sect, and one for the road and for battles. Both are pentatonic.
import { play, repeat, type Score } from './notation';

/** seconds of an eighth at 64 beats a minute: 16 bars make a minute */
const CALM = 60 / 64 / 2;
const F = 65;

const FLUTE = `
  5 - - 6 1' - - - | 6 - 5 - 3 - - - | 2 - 3 5 6 - 5 3 | 2 - - - - - . . |
  5 - - 6 1' - 2' - | 3' - 2' 1' 6 - - - | 5 - 6 1' 2' - 1' 6 | 5 - - - - - . . |
  3' - - 5' 3' - 2' - | 1' - 2' 3' 2' - - - | 6 - 1' 2' 3' 2' 1' - | 6 - 5 - 6 - - . |
  5 - - 6 1' - - - | 6 - 5 3 5 - - - | 2 - 3 5 3 - 2 - | 1 - - - - - . .`;
/** broken chords under the melody, named after their lowest step; the outer phrases leave more air */
const ONE = '1, 5, 1 3 5 3 1 5,',
  SIX = '6,, 3, 6, 1 3 1 6, 3,',
  TWO = '2, 6, 2 3 6 3 2 6,',
  FIVE = '5,, 2, 5, 2 5 2 5, 2,',
  THREE = '3, 6, 3 5 6 5 3 6,';
const AIRY = `
  1, . 5, 1 3 . 5, . | 6,, . 3, 6, 1 . 3, . | 2, . 6, 2 3 . 6, . | 5,, . 2, 5, 2 . 5 .`;
const ZITHER = [
  AIRY,
  [ONE, SIX, FIVE, ONE].join(' | '),
  [THREE, SIX, TWO, SIX].join(' | '),
  `1, . 5, 1 3 . 5, . | ${SIX} | ${FIVE} | 1, . 5, . 1 . . .`,
].join(' | ');
/** answers to the flute, where it rests or holds */
const ECHO = `
  . . . . . . . . | . . . . . 5' 6' 5' | . . . . . . . . | . . 5 6 1' 2' 3' - |
  . . . . . . . . | . . . . . 3' 5' 6' | . . . . . . . . | . . 1' 6 5 3 2 - |
  . . . . . . . . | . . . . . 6 1' 2' | . . . . . . . . | . . . . 3' 2' 1' 6 |
  . . . . . . . . | . . . . . 1' 2' 3' | . . . . . . . . | . . 5 6 1' 5' - -`;
const BELLS = repeat(`1 - - - - - - - | . . . . . . . . | . . . . . . . . | 5 - - - - - - -`, 4);

export const SECT: Score = {
  length: 16 * 8 * CALM,
  loop: true,
  notes: [
    ...play(FLUTE, { voice: 'flute', key: F, unit: CALM, gain: 0.29 }),
    ...play(ZITHER, { voice: 'pluck', key: F, unit: CALM, gain: 0.17, beat: 8 }),
    ...play(ECHO, { voice: 'pluck', key: F, unit: CALM, gain: 0.13, beat: 2 }),
    ...play(BELLS, { voice: 'bell', key: F - 12, unit: CALM, gain: 0.08 }),
  ],
};

/** seconds of a sixteenth at 126 beats a minute */
const BRISK = 60 / 126 / 4;
const G = 67;
const DIZI = `
  6 - - - 6 - 5 6 1' - - - 6 - - - | 5 - 6 - 3 - - - 5 - 3 2 3 - - - |
  6 - - - 6 - 5 6 1' - 2' - 3' - - - | 2' - 1' 2' 6 - - - - - - - . . . . |
  3' - - - 3' - 2' 3' 5' - - - 3' - - - | 2' - 3' - 1' - - - 2' - 1' 6 1' - - - |
  6 - 1' - 2' - 1' 2' 3' - 2' - 1' - 6 - | 5 - 3 5 6 - - - - - - - . . . .`;
const ANSWER = `
  . . . . . . . . . . . . . . . . | . . . . . . . . . . . . . . . . |
  3 - 5 - 6 - - - 5 - 6 - 1' - - - | 2' - - - 1' - 6 - 5 - - - 3 - - - |
  6, - 1 - 2 - 3 - 5 - - - 3 - 5 - | 6 - - - 5 - 3 - 2 - - - - - - - |
  3 - 5 - 6 - 1' - 2' - - - 3' - - - | 2' - 1' - 6 - 5 - 6 - - - - - . .`;
/** the lute keeps running: four bars, twice for the first melody and twice for the second */
const LUTE = `
  6, 3 6 3 6, 3 6 3 6, 3 6 3 5, 3 5 3 | 3, 5 3 5 3, 5 3 5 2, 5 2 5 3, 5 3 5 |
  6, 3 6 3 6, 3 6 3 1 5 1 5 2 6 2 6 | 5, 2 5 2 5, 2 5 2 6, 3 6 3 6, 3 6 3`;
const DRUMS = `
  1 . . . . . 1 . 1 . . . 1 . . . | 1 . . . . . 1 . 1 . . . 1 . 1 1 |
  1 . . . . . 1 . 1 . . . 1 . . . | 1 . . 1 . . 1 . 1 . 1 . 1 1 1 1`;
const CLAPPERS = '. . . . 1 . . . . . . . 1 . 1 .',
  GONG = '6, - - - - - - - - - - - - - - - | . . . . . . . . . . . . . . . .';

const SECOND_HALF = 8 * 16 * BRISK,
  lively = { unit: BRISK, legato: 0.9 };
const march = {
  length: 16 * 16 * BRISK,
  notes: [
    ...play(DIZI, { ...lively, voice: 'flute', key: G, gain: 0.27 }),
    ...play(ANSWER, { ...lively, voice: 'flute', key: G, gain: 0.26, from: SECOND_HALF }),
    ...play(repeat(LUTE, 4), { ...lively, voice: 'pluck', key: G - 12, gain: 0.15 }),
    ...play(repeat(DRUMS, 4), { ...lively, voice: 'drum', key: 41, gain: 0.38, beat: 8 }),
    ...play(repeat(CLAPPERS, 16), { ...lively, voice: 'wood', key: 84, gain: 0.09 }),
    ...play(repeat(GONG, 8), { ...lively, voice: 'bell', key: G - 12, gain: 0.06 }),
  ],
} satisfies Score;
export const MARCH: Score = { ...march, loop: true };
/** the same once, when swords are drawn */
export const BATTLE: Score = march;
