// What is heard while heroes are called: the drums quicken, each card sounds higher than the one before, and a gong
// greets the great ones.
import { play, type Note, type Score } from './notation';

const KEY = 72,
  /** steps of the scale that the cards climb */
  SCALE = [0, 2, 4, 7, 9, 12, 14, 16, 19, 21];
/** strokes that follow each other faster and louder */
const roll = (from: number, to: number, count: number): Note[] =>
  Array.from({ length: count }, (_, i) => ({
    at: from + (to - from) * (1 - (1 - i / count) ** 1.7),
    length: 0.05,
    pitch: 45,
    gain: 0.16 + (0.4 * i) / count,
    voice: 'drum',
  }));

/** the card at a place from 1 on is turned */
const turn = (place: number): Score => {
  const pitch = KEY + SCALE[(place - 1) % SCALE.length]!;
  return {
    length: 0.5,
    notes: [
      { at: 0, length: 0.06, pitch: 84, gain: 0.22, voice: 'noise' },
      { at: 0.06, length: 0.05, pitch: 80, gain: 0.3, voice: 'wood' },
      { at: 0.08, length: 0.36, pitch, gain: 0.34, voice: 'pluck' },
    ],
  };
};

export const RECRUITMENT: Record<string, Score> = {
  'main/recruit/call': {
    length: 2.9,
    notes: [
      ...roll(0.5, 1.9, 13),
      ...play("1 2 3 5 6 1' 2' 3'", { voice: 'pluck', key: KEY, unit: 0.17, gain: 0.26, from: 0.55 }),
      { at: 1.95, length: 0.8, pitch: KEY, gain: 0.42, voice: 'bell' },
      { at: 1.95, length: 0.3, pitch: 41, gain: 0.5, voice: 'drum' },
    ],
  },
  /** a card glows and trembles before it turns */
  'main/recruit/omen': {
    length: 0.9,
    notes: [
      ...roll(0, 0.7, 8),
      ...play('5 6 5 6 5 6 5 6', { voice: 'chime', key: KEY, unit: 0.085, gain: 0.14 }),
    ],
  },
  'main/recruit/great': {
    length: 1.6,
    notes: [
      { at: 0, length: 0.4, pitch: 38, gain: 0.5, voice: 'drum' },
      { at: 0, length: 1.3, pitch: KEY - 12, gain: 0.4, voice: 'bell' },
      ...play("1 3 5 1' 3' 5'", { voice: 'pluck', key: KEY, unit: 0.07, gain: 0.28, from: 0.05, legato: 2 }),
    ],
  },
  ...Object.fromEntries(SCALE.map((_, i) => [`main/recruit/turn_${i + 1}`, turn(i + 1)])),
};
