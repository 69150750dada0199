// What the game says about sound: one track of music, and effects. A speaker makes it audible; without one, as in
// tests, everything is silent and ends at once.

export type Voice = 'pluck' | 'bell' | 'flute' | 'drum' | 'wood' | 'noise' | 'chime';

export interface Note {
  /** seconds from the start of the clip */
  at: number;
  /** seconds that it is held; it may ring on */
  length: number;
  /** as in MIDI: 60 is the middle C, 69 the A of 440 Hz; a half is a quarter tone */
  pitch: number;
  /** 0 to 1 */
  gain?: number;
  voice: Voice;
}

/** a clip, written down: the speaker plays it from these notes */
export interface Score {
  /** seconds; what still rings then fades over the end, or into the beginning of a loop */
  length: number;
  loop?: boolean;
  notes: Note[];
}

export type Channel = 'music' | 'effects';

export interface Speaker {
  /** starts a clip and tells how to stop it; `done` is called once it has ended or been stopped, and for a missing
   *  clip, but never inside this call */
  play(clip: string, channel: Channel, loop: boolean, done: () => void): () => void;
  setVolume(channel: Channel, volume: number): void;
}

const silence: Speaker = {
  play: (_clip, _channel, _loop, done) => {
    Promise.resolve().then(done);
    return () => {};
  },
  setVolume: () => {},
};

class Sound {
  #speaker = silence;
  #volumes = { music: 1, effects: 1 };
  #music = '';
  #stopMusic = () => {};
  #effects = new Set<() => void>();

  /** the clip that plays in the background, or '' */
  get music() {
    return this.#music;
  }
  /** asking for the music that plays already changes nothing */
  playMusic(clip: string, loop = true) {
    if (clip === this.#music) return;
    this.stopMusic();
    if (!clip) return;
    this.#music = clip;
    const stop = this.#speaker.play(clip, 'music', loop, () => {
      // a missing track stays the current one, or it would be looked for at every request
      if (!loop && this.#stopMusic === stop) this.#music = '';
    });
    this.#stopMusic = stop;
  }
  stopMusic() {
    this.#music = '';
    this.#stopMusic();
    this.#stopMusic = () => {};
  }

  /** `done` is called once, whether the effect was heard to its end, stopped or missing */
  playEffect(clip: string, done?: () => void) {
    const stop = this.#speaker.play(clip, 'effects', false, () => {
      this.#effects.delete(stop);
      done?.();
    });
    this.#effects.add(stop);
  }
  /** the music goes on */
  stopEffects() {
    for (const stop of [...this.#effects]) stop();
  }

  /** 0 to 1, also for what plays at the moment */
  get musicVolume() {
    return this.#volumes.music;
  }
  set musicVolume(volume: number) {
    this.#setVolume('music', volume);
  }
  get effectsVolume() {
    return this.#volumes.effects;
  }
  set effectsVolume(volume: number) {
    this.#setVolume('effects', volume);
  }
  #setVolume(channel: Channel, volume: number) {
    this.#volumes[channel] = Math.min(1, Math.max(0, volume || 0));
    this.#speaker.setVolume(channel, this.#volumes[channel]);
  }

  /** what was asked for before, starts here */
  set speaker(speaker: Speaker) {
    const music = this.#music;
    this.stopMusic();
    this.#speaker = speaker;
    speaker.setVolume('music', this.#volumes.music);
    speaker.setVolume('effects', this.#volumes.effects);
    this.playMusic(music);
  }
}

export const sound = new Sound();
