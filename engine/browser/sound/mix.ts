// From a score to a clip that can be played: the notes are mixed in a room, off the main thread.
import type { Note, Score, Voice } from '../..';
import { ECHO, RATE, type Sound } from './tones';

/** [what is heard at once, what comes back from the room, left to right] */
const PLACES: Record<Voice, [dry: number, room: number, side: number]> = {
    pluck: [0.8, 0.26, -0.25],
    flute: [0.62, 0.34, 0.2],
    bell: [0.55, 0.4, 0],
    chime: [0.5, 0.32, 0.35],
    drum: [0.95, 0.14, 0],
    wood: [0.7, 0.12, -0.1],
    noise: [0.8, 0.1, 0],
  },
  /** seconds that a note needs to end */
  RELEASE = 0.14,
  /** milliseconds of work without a break */
  PORTION = 8;

type Waves = Float32Array<ArrayBuffer>[];
let workshop: Worker | undefined;
const waiting: ((waves: Waves) => void)[] = [];
/** the sounds of instruments, made off the main thread; answers come in the order of the orders */
function order(sounds: [Sound, number][]): Promise<Waves> {
  workshop ??= new Worker(new URL('./workshop.ts', import.meta.url), { type: 'module' });
  workshop.onmessage = ({ data }) => waiting.shift()!(data);
  workshop.postMessage(sounds);
  return new Promise(done => waiting.push(done));
}
function bufferOf(...channels: Waves) {
  const [{ length }] = channels as [Waves[0]],
    buffer = new AudioBuffer({ numberOfChannels: channels.length, length, sampleRate: RATE });
  channels.forEach((wave, channel) => buffer.copyToChannel(wave, channel));
  return buffer;
}
let room: Promise<AudioBuffer> | undefined;
const makeRoom = async () =>
  bufferOf(
    ...(await order([
      ['room', 1],
      ['room', 2],
    ])),
  );
/** each sound is made once for a clip */
async function instruments({ notes }: Score) {
  const wanted = new Map(notes.map(({ voice, pitch }) => [voice + pitch, [voice, pitch] as [Voice, number]])),
    waves = await order([...wanted.values()]),
    buffers = new Map([...wanted.keys()].map((key, i) => [key, bufferOf(waves[i]!)]));
  return ({ voice, pitch }: Note) => buffers.get(voice + pitch)!;
}

/** leaves quiet sounds as they are and bends what would be too loud */
const soft = new Float32Array(1025).map((_, i) => Math.tanh((i / 512 - 1) * 1.15) / 0.9);

export async function mix(score: Score): Promise<AudioBuffer> {
  const context = new OfflineAudioContext(2, Math.ceil((score.length + ECHO) * RATE), RATE),
    echo = context.createConvolver(),
    limiter = context.createWaveShaper(),
    out = context.createGain(),
    tone = await instruments(score);
  echo.buffer = await (room ??= makeRoom());
  limiter.curve = soft;
  out.gain.value = 2;
  echo.connect(out);
  out.connect(limiter).connect(context.destination);
  let begun = performance.now();
  for (const note of score.notes) {
    if (performance.now() - begun > PORTION) {
      await new Promise(next => setTimeout(next, 0));
      begun = performance.now();
    }
    play(context, tone(note), note, out, echo);
  }
  return close(await context.startRendering(), score);
}
function play(
  context: BaseAudioContext,
  tone: AudioBuffer,
  { voice, at, length, gain = 0.5 }: Note,
  out: AudioNode,
  echo: AudioNode,
) {
  const source = context.createBufferSource(),
    loudness = context.createGain(),
    place = context.createStereoPanner(),
    answer = context.createGain(),
    [dry, wet, side] = PLACES[voice];
  source.buffer = tone;
  loudness.gain.setValueAtTime(gain * dry, at);
  loudness.gain.setTargetAtTime(0, at + length, RELEASE / 3);
  answer.gain.value = wet / dry;
  place.pan.value = side;
  source.connect(loudness).connect(place).connect(out);
  loudness.connect(answer).connect(echo);
  source.start(at);
  source.stop(at + length + RELEASE * 2);
}

/** What rings on at the end belongs to the beginning of a loop; another clip fades out. */
function close(clip: AudioBuffer, { length, loop }: Score): AudioBuffer {
  if (!loop) return clip;
  const frames = Math.round(length * RATE),
    round = new AudioBuffer({ numberOfChannels: 2, length: frames, sampleRate: RATE });
  for (const channel of [0, 1]) {
    const all = clip.getChannelData(channel),
      data = all.slice(0, frames);
    for (let i = frames; i < all.length; i++) data[i % frames]! += all[i]!;
    round.copyToChannel(data, channel);
  }
  return round;
}
