// Sounds from a table of names and clips, one at a time. A name that begins with "###" is music.
import { sound } from '@engine';
import { EventMgr } from '../events/EventMgr';
import { get_local, set_local } from '../utils/local';

export enum AudioState {
  Prepare,
  Ok,
  Error,
}
export enum AudioKind {
  Music,
  Sound,
}
export const EVENT_MUSIC_SWITCH_OPEN = 'audio/music-switch-open';

/** where the player's two switches are kept */
const SWITCHES = { [AudioKind.Music]: 'audio/music-switch', [AudioKind.Sound]: 'audio/sound-switch' };
const defaults = { [AudioKind.Music]: true, [AudioKind.Sound]: true };
const entries = new Map<string, { state: AudioState; kind: AudioKind; clip: string }>();

export function _init_audio(clips: Record<string, string> = {}, isMusicOn = true, isSoundOn = true) {
  Object.assign(defaults, { [AudioKind.Music]: isMusicOn, [AudioKind.Sound]: isSoundOn });
  // Names of an earlier table go, and each entry starts again at Prepare.
  entries.clear();
  for (const [name, clip] of Object.entries(clips)) {
    const kind = name.startsWith('###') ? AudioKind.Music : AudioKind.Sound;
    entries.set(name, { state: AudioState.Prepare, kind, clip });
  }
}

/**
 * The switch is compared as text: an answer other than exactly 'true' counts as off.
 */
const isOn = (kind: AudioKind) => get_local(SWITCHES[kind], defaults[kind]) === 'true';
export const get_music_switch = () => isOn(AudioKind.Music);
export const get_sound_switch = () => isOn(AudioKind.Sound);
/**
 * Turning it off silences effects as well as music. Turning it on plays nothing here: the event
 * leaves it to listeners to start the music.
 */
export function reverse_music_switch() {
  set_local(SWITCHES[AudioKind.Music], !get_music_switch());
  if (get_music_switch()) EventMgr.raiseEvent(EVENT_MUSIC_SWITCH_OPEN);
  else stopAll();
}
export function reverse_sound_switch() {
  set_local(SWITCHES[AudioKind.Sound], !get_sound_switch());
}

function stopAll() {
  sound.stopMusic();
  sound.stopEffects();
}

/** An entry without a clip cannot be played. */
export async function pre_audio(name: string) {
  const entry = entries.get(name);
  if (!entry) throw new Error(`no sound ${name}`);
  // Settled at the first call; later calls leave Ok or Error as it is.
  if (entry.state === AudioState.Prepare) entry.state = entry.clip ? AudioState.Ok : AudioState.Error;
}
/**
 * An unknown name rejects here through pre_audio, and so in play_audio and stop_audio too.
 */
export async function get_audio(name: string) {
  await pre_audio(name);
  return entries.get(name)!;
}
export async function play_audio(name: string) {
  const { state, kind, clip } = await get_audio(name);
  // Comes before stopAll, so a name that is switched off or has no clip leaves alone what is
  // playing.
  if (state === AudioState.Error || !isOn(kind)) return;
  stopAll();
  if (kind === AudioKind.Music) sound.playMusic(clip);
  else sound.playEffect(clip);
}
export async function stop_audio(name: string) {
  const { kind, clip } = await get_audio(name);
  // Effects stop whatever their name. Music stops only if this clip is the one playing: stopping
  // "###a" leaves the other clip of "###b" on.
  if (kind === AudioKind.Sound) sound.stopEffects();
  else if (sound.music === clip) sound.stopMusic();
}
