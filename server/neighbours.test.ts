/*
 * Builds the simulated lords through neighbours() under a clock that the tests set, and measures
 * them against what a player could reach. The first test goes into every estate and holds its
 * team, mounts and army to the content tables. The second takes one list as its yardstick and
 * compares later days with it place by place, which works because a lord's place in the list is
 * the number he is derived from. The days are counted from the server's opening, so the clock has
 * to be moved before a list is asked for.
 */
import { power, sectAfter } from '@content/economy';
import { SKILL_LEVELS } from '@content/skills';
import { powerOf } from '@content/strength';
import { rowsOf } from '@content/tables';
import { expect, it } from 'vitest';
import { armyOfLord } from './armies';
import { disciples, personOf, strengthOf } from './disciple';
import { clock, sum } from './frame';
import { mountCard } from './mounts';
import { neighbours } from './neighbours';
import './testing';

it('keeps simulated lords to the rules of players', () => {
  clock.set('2025-05-01T12:00+08:00');
  // Taking power and estate out of a lord runs their getters, so this loop really builds the
  // estates that are otherwise left until needed.
  for (const { id, level, power, estate } of neighbours()) {
    // Rows start at level 1, hence the step back by one. Followers get defend 1 in trained(); the
    // filter is there because founders live in the estate too and need not be among them.
    const { emp_num, emp_level } = rowsOf('PlayerLevelConfig')[level - 1]!,
      team = Object.entries(disciples(estate)).filter(([, { defend }]) => defend);
    expect(team.length).toBeLessThanOrEqual(emp_num);
    expect(power).toBe(sum(team, ([id]) => powerOf(strengthOf(estate, +id))));
    for (const [id, disciple] of team) {
      // The card may lack g, so it defaults to 0; undefined would turn the sum below into NaN.
      const { max_star_level, max_heart_level } = personOf(+id),
        { a: mounted, b: combat, c, d, e, g } = { g: 0, ...mountCard(estate, +id) } as Record<string, number>;
      expect(disciple.level).toBeLessThanOrEqual(emp_level);
      expect(disciple.star).toBeLessThanOrEqual(max_star_level);
      expect(disciple.heart).toBeLessThanOrEqual(max_heart_level);
      // Without skills the maximum is -Infinity, which passes.
      expect(Math.max(...Object.values(disciple.skills))).toBeLessThanOrEqual(SKILL_LEVELS);
      if (mounted) expect(+combat!).toBe(c! + d! + e! + g!);
    }
    expect(armyOfLord(id)!.generals[0]!.force).toBeGreaterThan(0);
  }
});

it('has the same lords every day, who grow as players do', () => {
  const first = neighbours();
  expect(new Set(first.map(lord => lord.name)).size).toBe(200);
  // beginners find company, and something to strive for
  expect(first.filter(({ level }) => level <= 5).length).toBeGreaterThan(30);
  expect(Math.max(...first.map(({ level }) => level))).toBeGreaterThan(25);

  // The clock is set anew on each turn, so the spans don't add up. 5000 days test the upper end,
  // where levels must stop at 60.
  for (const days of [1, 60, 5000]) {
    clock.set('2024-05-01T12:00+08:00');
    clock.pass(days * 86400);
    neighbours().forEach(({ id, name, sect, level, power: strength, team }, place) => {
      const before = first[place]!;
      expect([id, name, sect]).toEqual([before.id, before.name, before.sect]);
      expect(level).toBeGreaterThanOrEqual(before.level);
      expect(level).toBeLessThanOrEqual(60);
      expect(team.length).toBeGreaterThan(0);
      expect(strength / power(level)).toBeGreaterThan(0.2);
      expect(strength / power(level)).toBeLessThan(6);
    });
  }
  // whoever plays well has somebody ahead of him, and somebody at his heels
  for (const days of [7, 30, 60]) {
    clock.set('2024-05-01T12:00+08:00');
    clock.pass(days * 86400);
    // Positive for lords ahead of a player who has played as many days, negative for those behind.
    const lead = neighbours().map(({ level }) => level - sectAfter(days));
    expect([lead.some(more => more > 0 && more < 5), lead.some(more => more < 0 && more > -2)]).toEqual([
      true,
      true,
    ]);
    expect(lead.filter(more => more > 0).length).toBeLessThan(days < 30 ? 130 : 50);
  }
  // somebody has put the machine's clock back
  clock.set('2023-01-01T12:00+08:00');
  // This day lies before the opening, so daysOpen() gives 0 instead of a negative number, and the
  // lords are those of the first day again.
  expect(neighbours().map(({ power }) => power)).toEqual(first.map(({ power }) => power));
});
