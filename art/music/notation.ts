// Music in numbered notation: 1 to 7 are the steps of the scale, ' an octave up, , one down; each sign takes one
// unit of time, - holds the note before it, . is a rest, and | only helps the eye.

export type Voice = 'pluck' | 'bell' | 'flute' | 'drum' | 'wood' | 'noise' | 'chime';
/** seconds from the start, seconds held, the pitch as in MIDI (60 is the middle C), and how loud, from 0 to 1 */
export interface Note {
  at: number;
  length: number;
  pitch: number;
  gain: number;
  voice: Voice;
}
/** a clip, written down; what rings on at its end belongs to the next round of a loop */
export interface Score {
  /** seconds */
  length: number;
  loop?: boolean;
  notes: Note[];
}

const STEPS = [0, 2, 4, 5, 7, 9, 11];
export interface Part {
  voice: Voice;
  /** pitch of step 1 */
  key: number;
  /** seconds of one sign */
  unit: number;
  gain: number;
  /** seconds before the first sign */
  from?: number;
  /** signs from one strong beat to the next; the others are a little softer */
  beat?: number;
  /** how much of its time a note sounds */
  legato?: number;
}
export function play(
  text: string,
  { voice, key, unit, gain, from = 0, beat = 4, legato = 0.95 }: Part,
): Note[] {
  const notes: Note[] = [];
  text
    .split(/[\s|]+/)
    .filter(Boolean)
    .forEach((sign, i) => {
      const last = notes.at(-1);
      if (sign === '-' && last) last.length += unit * legato;
      if (!/^[1-7]/.test(sign)) return;
      const octaves = sign.split("'").length - sign.split(',').length;
      notes.push({
        at: from + i * unit,
        length: unit * legato,
        pitch: key + STEPS[+sign[0]! - 1]! + 12 * octaves,
        gain: i % beat ? gain * 0.82 : gain,
        voice,
      });
    });
  return notes;
}
/** the same bars again and again */
export const repeat = (bars: string, times: number) => Array.from({ length: times }, () => bars).join(' | ');
