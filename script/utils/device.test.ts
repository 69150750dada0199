/*
 * Tests what the device keeps and plays: the game's music and effects, stored texts with their
 * defaults, and sounds named by a table. A fake speaker notes in `playing` what is heard, and its
 * stop function takes the entry out again and reports the end. The switches of `G_Audio` say what
 * is off: `true` means silence.
 */
import { sound, storage, type Speaker } from '@engine';
import { beforeEach, expect, test, vi } from 'vitest';
import { _init_audio, get_audio, play_audio, reverse_music_switch, stop_audio } from '../given/audio';
import { G_Audio } from '../res/G_Audio';
import { get_local, initLocal, set_local } from './local';

const { audio } = G_Audio;
/** what is heard now, and effects with their ends */
let playing: string[] = [];
const speaker: Speaker = {
  play(clip, channel, _loop, done) {
    playing.push(`${channel}: ${clip}`);
    return () => {
      playing.splice(playing.indexOf(`${channel}: ${clip}`), 1);
      done();
    };
  },
  setVolume: vi.fn(),
};
// Storage is cleared before `init`, which reads the saved switches from it. The music is stopped
// because the engine's `sound` is shared by all tests.
beforeEach(() => {
  storage.clear();
  sound.stopMusic();
  playing = [];
  sound.speaker = speaker;
  audio.init();
});

test('music that was asked for while it was off begins when it is switched on', () => {
  storage.set('audio_music', 'true');
  audio.init();
  audio.playMusic('main/bgm/theme');
  expect([playing, audio.getMusic()]).toEqual([[], true]);
  audio.setMusic(false);
  // Asking again for the theme that already plays must not start it twice.
  audio.playMusic('main/bgm/theme');
  expect(playing).toEqual(['music: audio/main/bgm/theme']);
  audio.setMusic(true);
  expect(playing).toEqual([]);
});

test('effects can be stopped or switched off without the music', () => {
  const ended = vi.fn();
  audio.playMusic('main/bgm/theme');
  audio.playEffect('open', ended);
  audio.playEffect('');
  expect(playing).toHaveLength(2);
  // Ends the running effect, whose callback is then called, and leaves the music on.
  audio.setPause();
  audio.setEffect(true);
  audio.playEffect('close');
  expect(playing).toEqual(['music: audio/main/bgm/theme']);
  expect(ended).toHaveBeenCalledOnce();
});

test('switches are forgotten unless they are saved', () => {
  audio.setEffect(true);
  // `init` reads the stored switches again, so a change without `save` is lost.
  audio.init();
  expect(audio.getEffect()).toBe(false);
  audio.setEffect(true);
  audio.save();
  audio.init();
  expect([audio.getEffect(), audio.getMusic()]).toEqual([true, false]);
});

test('a key has its text, the default of who asks first, or that of the table', () => {
  initLocal({ volume: 3 });
  expect([get_local('memid'), get_local('volume')]).toEqual([undefined, '3']);
  // The first caller's default is remembered, so the second call gets `guest` without naming one.
  expect([get_local('memid', 'guest'), get_local('memid')]).toEqual(['guest', 'guest']);
  set_local('memid', '1|name');
  expect([get_local('memid', 'guest'), storage.get('memid')]).toEqual(['1|name', '1|name']);
  // Setting undefined removes the text and the remembered default too; with no entry in the table
  // nothing is left.
  set_local('memid', undefined);
  expect(get_local('memid')).toBeUndefined();
  // Storage is asked first on every call, so a text written past `set_local` is found as well.
  storage.set('memid', 'written elsewhere');
  expect(get_local('memid')).toBe('written elsewhere');
});

test('sounds from a table follow switches of their own', async () => {
  initLocal({}, true);
  _init_audio({ '###theme': 'bgm', gong: 'gong', lost: '' });
  await play_audio('###theme');
  expect(sound.music).toBe('bgm');
  // Neither this sound nor stopping a gong that was not playing may disturb the music.
  await play_audio('lost');
  await stop_audio('gong');
  expect(sound.music).toBe('bgm');
  reverse_music_switch();
  // With the switch reversed, asking for the theme no longer starts it.
  await play_audio('###theme');
  expect(sound.music).toBe('');
  await expect(get_audio('nothing')).rejects.toThrow('nothing');
});
