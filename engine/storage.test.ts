/*
 * A map stands in for the device, and fake timers decide when the waiting writes reach it.
 */
import { expect, test, vi } from 'vitest';
import { storage, type Device } from './storage';

test('texts reach the device a moment later, and a device that refuses them stops nobody', () => {
  vi.useFakeTimers();
  const kept = new Map([['old', 'here before']]),
    device: Device = {
      getItem: key => kept.get(key) ?? null,
      setItem: (key, text) => {
        if (text.length > 9) throw new Error('full');
        kept.set(key, text);
      },
      removeItem: key => kept.delete(key),
      clear: () => kept.clear(),
    };
  storage.device = device;
  expect([storage.get('old'), storage.get('nothing')]).toEqual(['here before', undefined]);
  storage.set('name', '甲');
  storage.set('name', '乙');
  storage.set('long', 'more than fits');
  storage.remove('old');
  // The device still holds only the old text, because the new texts and the removal wait for the
  // timer.
  expect(kept.size).toBe(1);
  vi.runAllTimers();
  // The long text was refused, yet it did not keep the removal after it from being carried out.
  expect([...kept]).toEqual([['name', '乙']]);
  expect([storage.get('name'), storage.get('long'), storage.get('old')]).toEqual([
    '乙',
    'more than fits',
    undefined,
  ]);
});
