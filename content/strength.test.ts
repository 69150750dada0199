import { expect, test } from 'vitest';
import { HEARTS, STARS } from './disciple-growth';
import { power } from './economy';
import { attributesOf, powerOf } from './strength';
import { rowsOf } from './tables';

/** the best disciples that a sect of a level is likely to have, trained as far as it goes */
function strengthAt(sect: number): number {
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
