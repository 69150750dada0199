// What a disciple's training makes of him: the same rows that the screens show as gains, summed up.
import { growth } from './disciple-growth';
import { rowsById, rowsOf } from './tables';

interface Training {
  id: number;
  level: number;
  quality: number;
  star: number;
  heart: number;
}
const ATTRIBUTES = ['attack', 'intelligence', 'magic', 'hp'] as const;
export type Attributes = Record<(typeof ATTRIBUTES)[number], number>;

const disciples = rowsById('EmployeeConfig'),
  steps = rowsOf('EmployeeQualityConfig'),
  stars = totals(rowsOf('EmployeeStarConfig')),
  hearts = totals(rowsOf('EmployeeHeartConfig'));

/** by quality and step, what all steps from 0 up to that one give */
function totals(rows: (Attributes & { quality_level: number })[]) {
  const sums: Attributes[][] = [];
  for (const row of rows) {
    const reached = (sums[row.quality_level] ??= []),
      before = reached.at(-1);
    reached.push(attributes(name => (before?.[name] ?? 0) + row[name]));
  }
  return sums;
}
function attributes(valueOf: (name: keyof Attributes) => number) {
  return Object.fromEntries(ATTRIBUTES.map(name => [name, valueOf(name)])) as Attributes;
}

export function attributesOf({ id, level, quality, star, heart }: Training): Attributes {
  const disciple = disciples.get(id)!;
  // whoever is raised to a quality grows like those who were born to it
  const refined = steps.filter(
    row =>
      row.type === disciple.property_type && row.quality >= disciple.quality_level && row.quality < quality,
  );
  const grown = growth(level);
  return attributes(
    name =>
      Math.round((disciple[name] + refined.reduce((sum, row) => sum + row[name], 0)) * grown) +
      stars[quality]![star]![name] +
      hearts[quality]![heart]![name],
  );
}
/** what everybody calls combat power */
export const powerOf = (attributes: Attributes) =>
  ATTRIBUTES.reduce((sum, name) => sum + attributes[name], 0);
