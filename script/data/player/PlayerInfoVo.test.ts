/*
 * Checks how the short JSON record of a player is read, including empty and truncated text.
 */
import { expect, test, vi } from 'vitest';
import { getPlayerInformation } from './PlayerInfoVo';

// Key `f` fills combat and `s1` serversId; consortiaName has no key here and keeps its default.
test('a player is read from his short record, an old or broken one as far as it goes', () => {
  const log = vi.spyOn(console, 'warn').mockReturnValue();
  expect(getPlayerInformation('{"id":100001,"a":"云中鹤","f":"9000","s1":3,"c":7}')).toMatchObject({
    id: 100001,
    name: '云中鹤',
    combat: '9000',
    serversId: 3,
    consortiaName: '',
  });
  expect([getPlayerInformation(''), getPlayerInformation('{"id":')]).toEqual([undefined, undefined]);
  expect(log).toHaveBeenCalledOnce();
});
