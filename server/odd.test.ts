/*
 * Sends the server's requests, apart from those whose names begin with AccountLogin, with values
 * at the edges of what a field can hold. A new account and a boosted one both go through them, and
 * the test fails if anything has been written to console.error by the end.
 */
import type { AbstractData } from '@script/proto/Base/AbstractData';
import { BOOLEAN, type Kind, STRING, STRINGS } from '@script/proto/Base/fields';
import { expect, it, vi } from 'vitest';
import { run } from '../tools/lab/server';
import { REQUESTS, enterGame } from './testing';

/**
 * Both lists need the same length, as one place picks from either.
 */
const NUMBERS = [0, 1, -1, 2 ** 31 - 1, -(2 ** 31)],
  TEXTS = ['', '1', 'x|y', '-1|1', '{}'];
/**
 * Place 1 gives the ordinary value: true, '1' or 1. Kinds below 0 are lists and get the value
 * twice.
 */
function valueOf(kind: Kind, place: number) {
  if (kind === BOOLEAN) return place % 2 > 0;
  if (kind === STRING) return TEXTS[place];
  if (kind === STRINGS) return [TEXTS[place], TEXTS[place]];
  return kind < 0 ? [NUMBERS[place], NUMBERS[place]] : NUMBERS[place];
}

it('answers whatever is asked with strange numbers and words, or refuses it', () => {
  const log = vi.spyOn(console, 'error').mockReturnValue(),
    requests = REQUESTS.filter(({ name }) => !name.startsWith('AccountLogin'));
  for (const account of ['新来的', '什么都有的']) {
    const me = enterGame(account);
    if (account.startsWith('什')) run(`boost(player('${account}'))`);
    for (const Request of requests)
      for (let place = 0; place < NUMBERS.length; place++)
        // one field, or with the last turn all of them, while the others are 1
        for (let odd = 0; odd <= Request.fields.length; odd++) {
          // With two fields, odd runs through 0, 1 and 2: the first field, the second, then both.
          // A request without fields is still sent once per place.
          const isOdd = (field: number) => odd === field || odd === Request.fields.length,
            fields = Request.fields.map(([name, kind], field) => [
              name,
              valueOf(kind, isOdd(field) ? place : 1),
            ]);
          me.send(Request as unknown as new () => AbstractData, Object.fromEntries(fields));
        }
  }
  expect(log.mock.calls).toEqual([]);
});
