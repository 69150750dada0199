import { expect, it } from 'vitest';
import { Goals } from './goals';
import { triedInVain } from './hand';
import { lifeOf } from './life';

it('lets a player who comes twice on his first day find his way, and leaves most for later', () => {
  const goals = new Goals(),
    [day] = [...lifeOf('twice', 1, goals)];
  expect(day!.level).toBeGreaterThanOrEqual(8);
  expect(day!.level).toBeLessThanOrEqual(12);
  expect(day!.open).toBeLessThan(9);
  expect(day!.scarce).not.toBe('');
  // what the first page of the carnival asks for is done on its day, and not before
  expect(Object.values(goals.reached.七日目标1日!)).toContain(1);
  expect(Object.values(goals.reached.七日目标1日!)).not.toContain(2);
  // a request that can't succeed would make him a worse player than those for whom the world is made
  expect(triedInVain().filter(request => /^(Building|Task|Points)/.test(request))).toEqual([]);
});
