// Every clip that the game names can be played, and loops close without a gap.
import { expect, test } from 'vitest';
import { scoreOf } from './sounds';

// The names take different ways through `scoreOf`: entries of the table, a theme found by its
// folder after `audio/` is cut off, and spoken lines composed from the name.
test.each([
  'open',
  'close',
  'main/click/button',
  'main/get/effect_dress_open_one',
  'main/get/coins',
  'main/switch/result_turn_card',
  'main/win/game_win',
  'main/fail/game_failed',
  'main/battle/outbgm_7',
  'main/recruit/call',
  'main/recruit/omen',
  'main/recruit/great',
  'main/recruit/turn_10',
  'main/battle/hit',
  'main/battle/skill',
  'bgm_combat',
  'audio/main/bgm/theme',
  'mainHero/20101_1',
  'beauty/hy1001',
])('%s', name => {
  // A name without a score gives undefined, and taking it apart throws, which fails the case.
  const { length, loop, notes } = scoreOf(name)!;
  for (const { at, pitch, gain } of notes) {
    expect(at).toBeLessThan(length);
    expect(pitch).toBeGreaterThan(30);
    expect(pitch).toBeLessThan(110);
    expect(gain).toBeLessThanOrEqual(1);
  }
  // The sum of gains can rise only when a note begins, so looking at the starts is enough. For
  // `main/battle/hit` the peak is at 0.06, where 0.4, 0.62 and 0.12 make 1.14; the first noise has
  // ended by then.
  const loudest = Math.max(
    ...notes.map(({ at }) =>
      notes
        .filter(note => note.at <= at && note.at + note.length > at)
        .reduce((sum, note) => sum + note.gain, 0),
    ),
  );
  expect(loudest).toBeLessThan(1.8);
  // something sounds in the last bar of a loop, and its first note is not late
  if (loop)
    expect([notes.some(note => note.at > length - 4), Math.min(...notes.map(note => note.at))]).toEqual([
      true,
      0,
    ]);
});
test('a speaker keeps the voice, and says another thing with each line', () => {
  // The part before the underscore seeds the instrument, the number after it the melody.
  const [first, again, second] = ['20101_1', '20101_1', '20101_2'].map(line => scoreOf('mainHero/' + line)!);
  expect(again).toEqual(first);
  expect(second!.notes[0]!.voice).toBe(first!.notes[0]!.voice);
  expect(second).not.toEqual(first);
  expect(scoreOf('never/recorded')).toBeUndefined();
});
