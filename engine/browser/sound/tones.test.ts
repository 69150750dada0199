/*
 * Measures computed waves: pitch is the shift at which a wave best matches itself, and playability
 * shows in its samples.
 */
import { expect, test } from 'vitest';
import { RATE, toneOf } from './tones';

/** the pitch that a wave repeats itself with, as in MIDI */
function pitchOf(wave: Float32Array, near: number) {
  const from = RATE * 0.3,
    period = RATE / (440 * 2 ** ((near - 69) / 12)),
    likeness = (shift: number) => {
      let sum = 0;
      for (let i = from; i < from + 6000; i++) {
        const whole = Math.floor(shift),
          later = wave[i + whole]! + (wave[i + whole + 1]! - wave[i + whole]!) * (shift - whole);
        // Negated, so a perfect repeat scores 0 and anything else less.
        sum -= (wave[i]! - later) ** 2;
      }
      return sum;
    };
  let best = period;
  // Searches only about a semitone either way, so a wrong octave isn't recognised as such.
  for (let shift = period * 0.94; shift < period * 1.06; shift += period / 2000)
    if (likeness(shift) > likeness(best)) best = shift;
  return 69 + 12 * Math.log2(RATE / best / 440);
}

test.each(['pluck', 'flute'] as const)('a %s is in tune, high and low', voice => {
  // Precision 0.5 tolerates 10 ** -0.5 / 2, about 0.16 semitones.
  for (const pitch of [48, 60.5, 72, 84])
    expect(pitchOf(toneOf(voice, pitch), pitch)).toBeCloseTo(pitch, 0.5);
});
test('every instrument can play high and low, and begins from silence', () => {
  for (const voice of ['pluck', 'bell', 'flute', 'drum', 'wood', 'noise', 'chime'] as const)
    for (const pitch of [36, 60, 84, 105]) {
      const wave = toneOf(voice, pitch);
      // Without abs a first sample of -0 would fail against 0.
      expect([voice, pitch, wave.some(Number.isNaN), Math.abs(wave[0]!)]).toEqual([voice, pitch, false, 0]);
    }
});
