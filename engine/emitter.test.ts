/*
 * Checks on one Emitter how handlers that come, go or lose their owner change what is heard.
 */
import { Emitter } from '@engine';
import { expect, test } from 'vitest';

test('handlers run at once in their order, and may come and go meanwhile', () => {
  const channel = new Emitter(),
    said: string[] = [],
    owner = { name: 'owner', valid: true };
  const say = (name: string) => (...values: unknown[]) => void said.push([name, ...values].join(' ')); // prettier-ignore
  const last = say('last'),
    late = say('late');
  function own(this: typeof owner) {
    said.push(this.name);
    // last is skipped in this very emit, since off marks its entry as gone; late joins a new list
    // and waits for the next emit.
    channel.off('news', last).on('news', late);
  }
  channel.once('news', say('once')).on('news', own, owner).on('news', own, owner).on('news', last);
  channel.emit('news', 1, 'b', null, 4);
  expect(said.splice(0)).toEqual(['once 1 b  4', 'owner']);
  owner.valid = false;
  channel.emit('news', 2);
  expect(said.splice(0)).toEqual(['late 2']);
  channel.offAll(of => of === undefined);
  expect(channel.listens('news')).toBe(false);
});
