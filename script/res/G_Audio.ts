import { sound, storage } from '@engine';

const MUSIC_OFF = 'audio_music',
  EFFECTS_OFF = 'audio_effect';

/** Music and effects by their names, as far as the player wants to hear them. */
class AudioPlayer {
  private musicOff = false;
  private effectsOff = false;
  /** asked for last, perhaps while music was off */
  private music?: [name: string, loop: boolean];

  /** reads the player's two switches */
  init() {
    this.musicOff = storage.get(MUSIC_OFF) === 'true';
    this.effectsOff = storage.get(EFFECTS_OFF) === 'true';
  }
  /** keeps them for the next time */
  save() {
    storage.set(MUSIC_OFF, String(this.musicOff));
    storage.set(EFFECTS_OFF, String(this.effectsOff));
  }

  playMusic(name: string, loop = true) {
    if (!name) return;
    this.music = [name, loop];
    if (!this.musicOff) sound.playMusic('audio/' + name, loop);
  }
  stopMusic() {
    sound.stopMusic();
  }
  /** `done` is called when it has ended */
  playEffect(name: string, done?: () => void) {
    if (name && !this.effectsOff) sound.playEffect('audio/' + name, done);
  }
  /** stops all effects */
  setPause() {
    sound.stopEffects();
  }

  /** Switches music off, or on again with what was asked for last. */
  setMusic(off: boolean) {
    this.musicOff = off;
    if (off) this.stopMusic();
    else if (this.music) this.playMusic(...this.music);
  }
  getMusic() {
    return this.musicOff;
  }
  setEffect(off: boolean) {
    this.effectsOff = off;
  }
  getEffect() {
    return this.effectsOff;
  }

  getMusicVolume() {
    return sound.musicVolume;
  }
  setMusicVolume(volume: number) {
    sound.musicVolume = volume;
  }
  getEffectsVolume() {
    return sound.effectsVolume;
  }
  setEffectsVolume(volume: number) {
    sound.effectsVolume = volume;
  }
}

export const G_Audio = { audio: new AudioPlayer() };
