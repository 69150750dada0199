import { expect, it } from 'vitest';
import { lifeOf } from './life';

it('lets a player who comes twice on his first day find his way, and leaves most for later', () => {
  const [day] = [...lifeOf('twice', 1)];
  expect(day!.level).toBeGreaterThanOrEqual(8);
  expect(day!.level).toBeLessThanOrEqual(12);
  expect(day!.open).toBeLessThan(9);
  expect(day!.scarce).not.toBe('');
});
