// Runs as a worker: computes the sounds that a clip needs.
import { toneOf, type Sound } from './tones';

onmessage = ({ data }: MessageEvent<[Sound, number][]>) => {
  const waves = data.map(([sound, pitch]) => toneOf(sound, pitch));
  postMessage(waves, { transfer: waves.map(wave => wave.buffer) });
};
