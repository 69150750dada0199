// Every sound and every piece of music that the game names, written down as notes.
import { play, type Note, type Score, type Voice } from './music/notation';
import { RECRUITMENT } from './music/recruitment';
import { BATTLE, MARCH, SECT } from './music/themes';
import { between, pick, randomOf } from './random';

const note = (voice: Voice, at: number, pitch: number, length: number, gain: number): Note => ({
  at,
  length,
  pitch,
  gain,
  voice,
});
const C = 72;

const EFFECTS: Record<string, Score> = {
  // wood on wood, like a piece set on a board
  'main/click/button': {
    length: 0.12,
    notes: [note('wood', 0, 86, 0.04, 0.6), note('pluck', 0, 91, 0.06, 0.14)],
  },
  open: {
    length: 0.4,
    notes: [
      note('noise', 0, 88, 0.09, 0.07),
      note('pluck', 0.01, C, 0.14, 0.24),
      note('pluck', 0.07, C + 7, 0.2, 0.28),
    ],
  },
  close: {
    length: 0.34,
    notes: [
      note('pluck', 0, C + 7, 0.1, 0.22),
      note('pluck', 0.06, C, 0.16, 0.2),
      note('noise', 0.05, 80, 0.08, 0.05),
    ],
  },
  // a page turns and lies down
  'main/switch/result_turn_card': {
    length: 0.3,
    notes: [
      note('noise', 0, 82, 0.07, 0.26),
      note('noise', 0.07, 92, 0.09, 0.34),
      note('wood', 0.17, 79, 0.03, 0.36),
    ],
  },
  'main/get/effect_dress_open_one': {
    length: 1.5,
    notes: [
      ...play("1 3 5 1' 3'", { voice: 'pluck', key: C, unit: 0.075, gain: 0.34, legato: 2 }),
      ...play("5 . 1' . 5' -", {
        voice: 'chime',
        key: C + 12,
        unit: 0.075,
        gain: 0.2,
        from: 0.15,
        legato: 3,
      }),
      note('bell', 0.38, C, 0.9, 0.3),
    ],
  },
  // hammers, and then the house stands there
  'main/build': {
    length: 2.4,
    notes: [
      ...[0.16, 0.46, 0.76].flatMap(at => [
        note('wood', at, 66, 0.07, 0.6),
        note('drum', at, 46, 0.16, 0.34),
      ]),
      note('noise', 1.2, 74, 0.3, 0.16),
      ...play("1 3 5 1' - -", { voice: 'pluck', key: C, unit: 0.08, gain: 0.3, from: 1.4, legato: 3 }),
      note('bell', 1.7, C, 0.7, 0.22),
    ],
  },
  // a hammer is swung, and rings on steel
  'main/get/forge': {
    length: 1.1,
    notes: [
      note('noise', 0.14, 70, 0.12, 0.14),
      note('wood', 0.28, 74, 0.06, 0.6),
      note('drum', 0.28, 48, 0.14, 0.4),
      note('chime', 0.28, 88, 0.5, 0.3),
      note('chime', 0.3, 95, 0.7, 0.16),
      ...play("5 1'", { voice: 'pluck', key: C, unit: 0.07, gain: 0.24, from: 0.42, legato: 3 }),
    ],
  },
  // somebody has become a little stronger
  'main/get/level': {
    length: 0.5,
    notes: [
      ...play("5 1' 3'", { voice: 'pluck', key: C, unit: 0.06, gain: 0.26, legato: 2 }),
      note('chime', 0.16, C + 19, 0.3, 0.16),
    ],
  },
  // coins fall into a purse
  'main/get/coins': {
    length: 0.9,
    notes: play("5' 1'' 6' 2'' 1'' 3'' 5''", { voice: 'chime', key: C, unit: 0.055, gain: 0.26, legato: 3 }),
  },
  'main/win/game_win': {
    length: 3.4,
    notes: [
      ...play('1 1 1 1 1 1 . 1 . . 1', { voice: 'drum', key: 43, unit: 0.09, gain: 0.6, beat: 5 }),
      ...play("5 - 1' - 2' 3' - - 5' - - - - - - -", { voice: 'flute', key: C, unit: 0.15, gain: 0.44 }),
      ...play("1 3 5 1' 3' 5' 1'' - - -", { voice: 'pluck', key: C - 12, unit: 0.15, gain: 0.3, legato: 2 }),
      note('bell', 1.2, C - 12, 1.8, 0.4),
      ...play("5' 3' 5' 1''", { voice: 'chime', key: C, unit: 0.16, gain: 0.16, from: 1.3, legato: 3 }),
    ],
  },
  'main/fail/game_failed': {
    length: 3,
    notes: [
      note('drum', 0, 38, 0.4, 0.6),
      ...play('6 - 5 - 3 - - 2 1 - 6, - - - - -', { voice: 'flute', key: C - 7, unit: 0.17, gain: 0.36 }),
      ...play('6, - - - - - 3, - - -', { voice: 'pluck', key: C - 19, unit: 0.17, gain: 0.32, legato: 1.5 }),
      note('drum', 1.55, 35, 0.6, 0.45),
    ],
  },
  // a blade through the air, and what it meets
  'main/battle/hit': {
    length: 0.4,
    notes: [
      note('noise', 0, 96, 0.05, 0.3),
      note('noise', 0.05, 78, 0.09, 0.4),
      note('drum', 0.06, 44, 0.16, 0.62),
      note('chime', 0.06, 91, 0.14, 0.12),
    ],
  },
  // breath is drawn, and an art let loose
  'main/battle/skill': {
    length: 1.1,
    notes: [
      note('noise', 0, 74, 0.25, 0.16),
      note('noise', 0.2, 88, 0.12, 0.26),
      ...play("1 2 3 5 6 1'", { voice: 'pluck', key: C, unit: 0.045, gain: 0.26, legato: 2 }),
      note('drum', 0.3, 41, 0.3, 0.6),
      note('bell', 0.3, C - 5, 0.7, 0.3),
    ],
  },
  ...RECRUITMENT,
  bgm_combat: BATTLE,
  'main/battle/outbgm_7': MARCH,
};

/**
 * Somebody speaks: a phrase that rises and falls like words. Who speaks decides the instrument and its height, the
 * line decides the words; a name ends in the number of the line, as in gcf_2.
 */
function voice(name: string): Score {
  const [, who, line] = name.match(/^(.*?)_?(\d*)$/)!,
    speaker = randomOf('voice of ' + who),
    words = randomOf(`${who} says ${line}`),
    instrument = pick(speaker, ['flute', 'flute', 'pluck', 'flute'] as const),
    home = Math.round(between(speaker, 57, 76)),
    pace = between(speaker, 0.1, 0.15);
  const melody = [0, 2, 4, 7, 9],
    count = 4 + Math.floor(words() * 3),
    notes: Note[] = [];
  let at = 0,
    step = Math.floor(words() * 3);
  for (let i = 0; i < count; i++) {
    const last = i === count - 1,
      length = last ? pace * 2.6 : pace * (words() < 0.25 ? 1.7 : 1);
    notes.push(note(instrument, at, home + melody[step]!, length * 0.9, 0.4 - i * 0.02));
    at += length;
    step = Math.max(0, Math.min(4, step + pick(words, [-2, -1, 1, 1, 2])));
  }
  return { length: at + 0.4, notes };
}

/** the notes of a sound or of music, with or without the folder audio/; nothing for names that are silent */
export function scoreOf(name: string): Score | undefined {
  const clip = name.replace(/^audio\//, '');
  if (EFFECTS[clip]) return EFFECTS[clip];
  if (clip.startsWith('main/bgm/')) return SECT;
  const spoken = clip.match(/^(?:mainHero|beauty)\/(.+)$/)?.[1];
  return spoken ? voice(spoken) : undefined;
}
