// Plays what the game asks for. Browsers are silent until the first touch: music waits for it, effects don't.
import { missing, sound, type Channel, type Score, type Speaker } from '../..';
import { mix } from './mix';

/** the notes of a clip, if there are any */
export type Notes = (clip: string) => Score | undefined | Promise<Score | undefined>;

/** Not every browser lets sound begin with the first of them, and iPhones tell of no clicks on a canvas. */
const GESTURES = ['pointerup', 'touchend', 'click', 'keydown'],
  /** short clips that stay ready */
  KEPT = 24,
  /** seconds in which the volume changes */
  GLIDE = 0.06;

export class WebSpeaker implements Speaker {
  private context?: AudioContext;
  private channels?: Record<Channel, GainNode>;
  private volumes = { music: 1, effects: 1 };
  private clips = new Map<string, Promise<AudioBuffer>>();
  private touched: Promise<void>;

  constructor(private notes: Notes) {
    this.touched = new Promise(touch => {
      const wake = () => {
        // a call or another app may have silenced it since
        void (this.context ??= this.open()).resume();
        touch();
      };
      for (const gesture of GESTURES) addEventListener(gesture, wake);
    });
    document.addEventListener('visibilitychange', () =>
      document.hidden ? this.context?.suspend() : this.context?.resume(),
    );
  }

  play(clip: string, channel: Channel, loop: boolean, done: () => void) {
    let stopped = false,
      source: AudioBufferSourceNode | undefined;
    const ended = this.begin(clip, channel, loop, begun => {
      if (!stopped) (source = begun).start();
      return !stopped;
    });
    ended.catch(error => missing(`sound '${clip}': ${error}`)).then(done);
    return () => {
      stopped = true;
      source?.stop();
    };
  }
  setVolume(channel: Channel, volume: number) {
    this.volumes[channel] = volume;
    this.channels?.[channel].gain.setTargetAtTime(volume, this.context!.currentTime, GLIDE / 3);
  }

  private open() {
    const context = new AudioContext({ latencyHint: 'interactive' }),
      channel = (volume: number) => {
        const gain = context.createGain();
        gain.gain.value = volume;
        gain.connect(context.destination);
        return gain;
      };
    this.channels = { music: channel(this.volumes.music), effects: channel(this.volumes.effects) };
    return context;
  }
  /** until the clip has ended; `start` may say that nobody wants it any more */
  private async begin(
    clip: string,
    channel: Channel,
    loop: boolean,
    start: (source: AudioBufferSourceNode) => boolean,
  ) {
    if (channel === 'effects' && !this.context) return;
    const buffer = await this.clipOf(clip, channel);
    await this.touched;
    const source = this.context!.createBufferSource();
    source.buffer = buffer;
    source.loop = loop;
    source.connect(this.channels![channel]);
    if (start(source)) await new Promise(end => (source.onended = end));
  }
  private clipOf(clip: string, channel: Channel) {
    const known = this.clips.get(clip),
      made = known ?? this.make(clip);
    // the last used stands last; music is long, and kept while it plays
    this.clips.delete(clip);
    if (channel === 'effects') this.clips.set(clip, made);
    if (this.clips.size > KEPT) this.clips.delete(this.clips.keys().next().value!);
    return made;
  }
  private async make(clip: string) {
    const score = await this.notes(clip);
    if (!score) throw new Error('nobody has written it');
    return mix(score);
  }
}

export const listen = (notes: Notes) => void (sound.speaker = new WebSpeaker(notes));
