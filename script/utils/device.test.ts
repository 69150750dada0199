import { sound, storage, type Speaker } from '@engine';
import { beforeEach, expect, test, vi } from 'vitest';
import { G_Audio } from './G_Audio';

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
  audio.setPause();
  audio.setEffect(true);
  audio.playEffect('close');
  expect(playing).toEqual(['music: audio/main/bgm/theme']);
  expect(ended).toHaveBeenCalledOnce();
});

test('switches are forgotten unless they are saved', () => {
  audio.setEffect(true);
  audio.init();
  expect(audio.getEffect()).toBe(false);
  audio.setEffect(true);
  audio.save();
  audio.init();
  expect([audio.getEffect(), audio.getMusic()]).toEqual([true, false]);
});
