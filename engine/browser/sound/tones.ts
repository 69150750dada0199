// The instruments: one sound for each pitch, computed once and then played by many notes.
import type { Voice } from '../..';

export const RATE = 32_000,
  /** seconds that the room answers */
  ECHO = 1.6;
/** the room answers like an instrument; its pitch only tells the left ear from the right one */
export type Sound = Voice | 'room';
type Wave = Float32Array<ArrayBuffer>;
const frequencyOf = (pitch: number) => 440 * 2 ** ((pitch - 69) / 12),
  wave = (seconds: number) => new Float32Array(Math.ceil(seconds * RATE));

/** the same noise each time */
function noise(seed = 1) {
  let state = seed;
  return () => {
    state = (state * 1_103_515_245 + 12_345) & 0x7fffffff;
    return state / 0x40000000 - 1;
  };
}

/** A string of a zither: a short noise comes back after each period, and has lost some of its sharpness. */
function pluck(pitch: number): Wave {
  const out = wave(2.6),
    period = RATE / frequencyOf(pitch),
    // the mean of two neighbours comes half a sample late
    delay = period - 0.5,
    whole = Math.floor(delay),
    part = delay - whole,
    keep = 0.001 ** (period / RATE / Math.max(0.7, 4.4 - pitch / 28)),
    random = noise(pitch);
  let soft = 0,
    slow = 0;
  for (let i = 0; i < out.length; i++) {
    const near = out[i - whole] ?? 0,
      middle = out[i - whole - 1] ?? 0,
      far = out[i - whole - 2] ?? 0,
      back = near * (1 - part) + middle * part + middle * (1 - part) + far * part;
    if (i < period) {
      soft += (random() - soft) * 0.45;
      slow += (soft - slow) * 0.02;
    } else soft = slow = 0;
    out[i] = soft - slow + back * 0.5 * keep;
  }
  return out;
}

/** [times the pitch, how loud, seconds until it has died away] */
type Partial = readonly [ratio: number, gain: number, seconds: number];
const BELL: Partial[] = [
    [0.5, 0.34, 3.4],
    [1, 0.42, 2.8],
    [1.19, 0.2, 1.9],
    [1.5, 0.12, 1.5],
    [2, 0.26, 1.5],
    [2.66, 0.1, 0.8],
    [4.1, 0.05, 0.35],
  ],
  CHIME: Partial[] = [
    [1, 0.6, 1.5],
    [2.76, 0.24, 0.8],
    [5.4, 0.1, 0.35],
  ],
  WOOD: Partial[] = [
    [1, 0.7, 0.09],
    [2.3, 0.32, 0.05],
    [3.9, 0.14, 0.03],
  ];
function struck(pitch: number, partials: Partial[]): Wave {
  const out = wave(Math.max(...partials.map(([, , seconds]) => seconds))),
    base = frequencyOf(pitch);
  for (const [ratio, gain, seconds] of partials) {
    const angle = (2 * Math.PI * base * ratio) / RATE;
    if (angle > 2.8) continue;
    // a point that turns and sinks towards the middle
    const fall = 0.001 ** (1 / (seconds * RATE)),
      cos = Math.cos(angle) * fall,
      sin = Math.sin(angle) * fall;
    let x = gain,
      y = 0;
    for (let i = 0; i < out.length; i++) {
      out[i]! += y;
      [x, y] = [x * cos - y * sin, x * sin + y * cos];
    }
  }
  return out;
}

/** a skin that is loose at first: the tone falls */
function drum(pitch: number): Wave {
  const out = wave(0.9),
    base = frequencyOf(pitch),
    random = noise(7);
  let phase = 0,
    slap = 0;
  for (let i = 0; i < out.length; i++) {
    const second = i / RATE;
    phase += (2 * Math.PI * base * (1 + 0.9 * Math.exp(-second * 28))) / RATE;
    slap += (random() - slap) * 0.12;
    out[i] = Math.sin(phase) * Math.exp(-second * 7) * 0.9 + slap * Math.exp(-second * 60) * 0.9;
  }
  return out;
}

/** a bamboo flute: few overtones, some breath, and a slow trembling once the tone stands */
function flute(pitch: number): Wave {
  const out = wave(4.5),
    base = frequencyOf(pitch),
    cycle = new Float32Array(1025).map((_, i) => {
      const turn = (2 * Math.PI * i) / 1024;
      return (
        Math.sin(turn) * 0.72 +
        Math.sin(2 * turn) * 0.17 +
        Math.sin(3 * turn) * 0.1 +
        Math.sin(4 * turn) * 0.025
      );
    }),
    random = noise(3);
  let phase = 0,
    breath = 0,
    slow = 0,
    tremble = 0,
    blow = 0;
  for (let i = 0; i < out.length; i++) {
    if (i % 64 === 0) {
      const second = i / RATE;
      tremble = Math.sin(2 * Math.PI * 5.1 * second) * Math.min(1, Math.max(0, second - 0.25) * 2.2);
      blow = 0.05 + 0.1 * Math.exp(-second * 22);
    }
    phase = (phase + ((base * (1 + tremble * 0.0055)) / RATE) * 1024) % 1024;
    breath += (random() - breath) * 0.35;
    slow += (breath - slow) * 0.05;
    const at = Math.floor(phase),
      value = cycle[at]! + (cycle[at + 1]! - cycle[at]!) * (phase - at);
    out[i] = value * (1 + tremble * 0.07) + (breath - slow) * blow;
  }
  return out;
}

/** wind, paper, cloth: noise around the pitch */
function rustle(pitch: number): Wave {
  const out = wave(1.5),
    random = noise(11),
    spring = (2 * Math.PI * Math.min(6000, frequencyOf(pitch))) / RATE;
  let place = 0,
    speed = 0;
  for (let i = 0; i < out.length; i++) {
    speed += spring * (random() * 0.5 - place * spring - speed * 0.55);
    place += speed;
    out[i] = speed * 1.6;
  }
  return out;
}

/** noise that dies away and grows dull, as a hall of wood answers */
function room(ear: number): Wave {
  const out = wave(ECHO),
    random = noise(ear);
  let dull = 0;
  for (let i = 0; i < out.length; i++) {
    const part = i / out.length;
    dull += (random() - dull) * (0.5 - part * 0.4);
    out[i] = dull * (1 - part) ** 3;
  }
  return out;
}

/** how each sounds, and how many seconds it takes to begin */
const INSTRUMENTS: Record<Sound, [play: (pitch: number) => Wave, attack: number]> = {
  pluck: [pluck, 0.002],
  flute: [flute, 0.03],
  drum: [drum, 0.002],
  noise: [rustle, 0.01],
  bell: [pitch => struck(pitch, BELL), 0.006],
  chime: [pitch => struck(pitch, CHIME), 0.002],
  wood: [pitch => struck(pitch, WOOD), 0.001],
  room: [room, 0.01],
};

/** the sound of an instrument at a pitch, at full strength */
export function toneOf(sound: Sound, pitch: number): Wave {
  const [play, attack] = INSTRUMENTS[sound],
    out = play(pitch),
    rise = attack * RATE;
  let peak = 0;
  for (const value of out) if (Math.abs(value) > peak) peak = Math.abs(value);
  for (let i = 0; i < out.length; i++) out[i]! *= Math.min(1, i / rise) / peak;
  return out;
}
