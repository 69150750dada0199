/*
 * Checks plain and awaited calls first with no shell, then against a stub that answers 'quick'
 * inside the call itself and leaves the others until the test answers them.
 */
import { expect, test, vi } from 'vitest';
import { call, call_async, is_ios, is_native } from './native';

test('an app answers at once or later, each call for itself; a page has none', async () => {
  expect([call('share'), is_native()]).toEqual([undefined, false]);

  const asked: { call_id: string; name: string }[] = [];
  vi.stubGlobal('nativeShell', {
    os: 'ios',
    call(_class: string, method: string, text: string) {
      const values = JSON.parse(text);
      if (method === 'quick') NativeCallback(values.call_id, 'already');
      else asked.push(values);
      return 'taken';
    },
  });
  expect([call('share'), is_ios()]).toEqual(['taken', true]);
  // The plain 'share' call was recorded too, without a call_id, so it must go before the slow
  // calls are collected.
  asked.length = 0;

  expect(await call_async('quick')).toBe('already');
  const answers = Promise.all([call_async('slow', { name: 'a' }), call_async('slow', { name: 'b' })]);
  // Answering in reverse order shows that answers are matched by call_id, not by order of arrival.
  for (const { call_id, name } of asked.reverse()) NativeCallback(call_id, name);
  expect(await answers).toEqual(['a', 'b']);
});
