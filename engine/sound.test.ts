/*
 * A speaker that writes down what it is told shows which calls reach it and in which order.
 */
import { expect, test } from 'vitest';
import { sound, type Speaker } from './sound';

test('one music at a time; the one that plays is not started again', () => {
  const said: string[] = [],
    speaker: Speaker = {
      play: (clip, channel) => {
        said.push(`${channel} ${clip}`);
        return () => said.push(`stop ${clip}`);
      },
      setVolume: (channel, volume) => said.push(`${channel} at ${volume}`),
    };
  sound.playMusic('theme');
  sound.musicVolume = 0.2;
  // The theme and the volume of 0.2 were asked for before this speaker came, so it hears both
  // volumes first and then the theme.
  sound.speaker = speaker;
  sound.playMusic('theme');
  sound.playEffect('click');
  sound.playMusic('march');
  sound.stopEffects();
  sound.effectsVolume = 7;
  sound.stopMusic();
  sound.playMusic('march');
  expect(said).toEqual([
    'music at 0.2',
    'effects at 1',
    'music theme',
    'effects click',
    'stop theme',
    'music march',
    'stop click',
    'effects at 1',
    'stop march',
    'music march',
  ]);
});
