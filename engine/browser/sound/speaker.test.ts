/*
 * Runs the speaker in a real browser page and checks the order of what happens there. Spies on
 * audio sources and the callbacks of effects write to one list, `heard`, in the page. Each step
 * waits for its entry before the next begins, so the final list has a fixed order.
 */
import { afterAll, expect, test } from 'vitest';
import { openBrowser, openEmpty, serveSources } from '../../../tools/browser.mjs';

const browser = await openBrowser(),
  server = await serveSources();
afterAll(() => Promise.all([browser.close(), server.close()]));

test('music waits for the first touch; each effect ends once, heard, stopped or missing', async () => {
  const page = await openEmpty(browser, server),
    heard = () => page.evaluate('heard') as Promise<string[]>,
    until = (entry: string) =>
      page.waitForFunction(entry => (globalThis as any).heard.includes(entry), entry);
  // Mixing starts and stops sources too, but in an offline context; the check for `AudioContext`
  // keeps those out of the list.
  await page.evaluate(`(async () => {
    const { start, stop } = AudioBufferSourceNode.prototype,
      spy = (name, method) => function (...args) {
        if (this.context instanceof AudioContext) heard.push(name + (this.loop ? ' music' : ' effect'));
        method.apply(this, args);
      };
    Object.assign(AudioBufferSourceNode.prototype, { start: spy('start', start), stop: spy('stop', stop) });
    const { listen } = await import('/engine/browser/sound/speaker.ts'),
      { sound } = await import('/engine/index.ts'),
      notes = [{ at: 0, length: 0.05, pitch: 60, voice: 'wood' }],
      lengths = { theme: 1, tick: 0.1, speech: 9 };
    Object.assign(window, { heard: [], sound });
    listen(clip => lengths[clip] && { length: lengths[clip], notes, loop: clip === 'theme' });
    sound.playMusic('theme');
    sound.playEffect('tick', () => heard.push('too early'));
  })()`);
  // Without a touch there is no context yet, so the effect ends at once and silently, while the
  // music waits.
  await until('too early');
  expect(await heard()).toEqual(['too early']);

  await page.mouse.click(5, 5);
  await until('start music');
  await page.evaluate(`sound.playEffect('tick', () => heard.push('ticked'))`);
  await until('ticked');
  // `gone` has no length, hence no score: the failure is caught and the callback still runs.
  await page.evaluate(`sound.playEffect('gone', () => heard.push('missing'))`);
  await until('missing');
  await page.evaluate(`sound.playEffect('speech', () => heard.push('silenced'))`);
  // `tick` left the first such entry, so the second one shows that `speech`, 9 seconds long, is
  // playing and can be stopped.
  await page.waitForFunction(`heard.filter(entry => entry === 'start effect').length === 2`);
  await page.evaluate('sound.stopEffects()');
  await until('silenced');
  expect(await heard()).toEqual([
    'too early',
    'start music',
    'start effect',
    'ticked',
    'missing',
    'start effect',
    'stop effect',
    'silenced',
  ]);
});
