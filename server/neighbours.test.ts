import { power } from '@content/economy';
import { expect, it } from 'vitest';
import { clock } from './frame';
import { neighbours } from './neighbours';

it('has the same lords every day, who grow slowly', () => {
  clock.set('2024-05-01T12:00+08:00');
  const first = neighbours();
  expect(new Set(first.map(lord => lord.name)).size).toBe(200);
  // beginners find company, and something to strive for
  expect(first.filter(({ level }) => level <= 5).length).toBeGreaterThan(30);
  expect(Math.max(...first.map(({ level }) => level))).toBeGreaterThan(25);

  for (const days of [1, 60, 5000]) {
    clock.set('2024-05-01T12:00+08:00');
    clock.pass(days * 86400);
    neighbours().forEach(({ id, name, sect, level, power: strength, team }, place) => {
      const before = first[place]!;
      expect([id, name, sect]).toEqual([before.id, before.name, before.sect]);
      expect(level).toBeGreaterThanOrEqual(before.level);
      expect(level).toBeLessThanOrEqual(60);
      if (days === 1) expect(level - before.level).toBeLessThanOrEqual(1);
      expect(team.length).toBeGreaterThan(0);
      expect(strength / power(level)).toBeGreaterThan(0.2);
      expect(strength / power(level)).toBeLessThan(6);
    });
  }
  // somebody has put the machine's clock back
  clock.set('2023-01-01T12:00+08:00');
  expect(neighbours()).toEqual(first);
});
