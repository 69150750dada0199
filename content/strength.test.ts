/*
 * Checks the balance of the game by computing combat power from the real tables. Disciples go
 * through attributesOf and mounts through mountStats, and powerOf turns either into one number.
 * That number is compared with the power the economy expects of a sect level, with that of other
 * disciples, or with the figures printed in an offer. A change to growth, stars, hearts or the
 * tables can therefore fail here.
 */
import { expect, test } from 'vitest';
import { HEARTS, LEVELS, STARS } from './disciple-growth';
import { power } from './economy';
import { mountKind, mountStats } from './mount-strength';
import { attributesOf, powerOf } from './strength';
import { rowsOf } from './tables';

/** the best disciples that a sect of a level is likely to have, trained as far as it goes */
function strengthAt(sect: number): number {
  // Row sect - 1 is taken for the level, so the rows must run from level 1 without gaps. Quality
  // is 3 at level 8, 4 at 15 and 5 from 20 on.
  const { emp_num, emp_level } = rowsOf('PlayerLevelConfig')[sect - 1]!,
    quality = Math.min(5, 2 + Math.round(sect / 8)),
    team = rowsOf('EmployeeConfig')
      .filter(row => row.quality_level <= quality)
      .sort((a, b) => b.quality_level - a.quality_level)
      .slice(0, emp_num);
  const trained = team.map(row =>
    attributesOf({
      id: row.id,
      level: emp_level,
      quality: row.quality_level,
      star: Math.min(STARS, Math.floor(sect / 4)),
      heart: Math.min(HEARTS[row.quality_level - 1]!, sect),
    }),
  );
  return trained.reduce((sum, attributes) => sum + powerOf(attributes), 0);
}
test.each([3, 8, 15, 25, 40, 60])('a well-trained team of sect level %i can meet its enemies', sect => {
  const ratio = strengthAt(sect) / power(sect);
  expect(ratio).toBeGreaterThan(0.7);
  expect(ratio).toBeLessThan(1.8);
});

test('who is raised to a quality is about as able as those who were born to it, at any level', () => {
  const powerAt = (id: number, level: number, quality: number) =>
      powerOf(attributesOf({ id, level, quality, star: 0, heart: 0 })),
    average = (numbers: number[]) => numbers.reduce((sum, number) => sum + number) / numbers.length,
    bornTo = (quality: number) => rowsOf('EmployeeConfig').filter(row => row.quality_level === quality);
  for (const quality of [2, 4, 6])
    for (const level of [1, 100]) {
      const raised = bornTo(quality - 1).map(({ id }) => powerAt(id, level, quality)),
        born = bornTo(quality).map(({ id }) => powerAt(id, level, quality));
      // One decimal place allows the ratio to be off by less than 0.05.
      expect(average(raised) / average(born)).toBeCloseTo(1, 1);
    }
});

test('whoever is sold is as strong at the highest level as his offer says', () => {
  const { value2, value3 } = rowsOf('DispersionConfig').find(({ id }) => id === 43)!,
    [general, mount, emperor] = value2.split('|').map(Number) as [number, number, number],
    { max_level } = mountKind(mount),
    grown = [general, emperor].map(id => {
      const quality = rowsOf('EmployeeConfig').find(row => row.id === id)!.quality_level;
      return powerOf(attributesOf({ id, level: LEVELS, quality, star: 0, heart: 0 }));
    });
  // The mount goes between general and emperor, the order in which value2 names them and value3
  // lists their powers.
  grown.splice(1, 0, powerOf(mountStats({ kind: mount, level: max_level, parts: [0] })));
  expect(value3.split('|').map(Number).slice(0, 3)).toEqual(grown);
});
