// What a disciple's training makes of him: the same rows that the screens show as gains, summed up.
import { growth } from './disciple-growth';
import { rowsOf } from './tables';

export interface Training {
  id: number;
  level: number;
  quality: number;
  star: number;
  heart: number;
}
const ATTRIBUTES = ['attack', 'intelligence', 'magic', 'hp'] as const;
export type Attributes = Record<(typeof ATTRIBUTES)[number], number>;

const disciples = new Map(rowsOf('EmployeeConfig').map(row => [row.id, row])),
  steps = rowsOf('EmployeeQualityConfig'),
  stars = rowsOf('EmployeeStarConfig'),
  hearts = rowsOf('EmployeeHeartConfig');

export function attributesOf({ id, level, quality, star, heart }: Training): Attributes {
  const disciple = disciples.get(id)!;
  // whoever is raised to a quality grows like those who were born to it
  const refined = steps.filter(
    row =>
      row.type === disciple.property_type && row.quality >= disciple.quality_level && row.quality < quality,
  );
  const gains = [
    ...stars.filter(row => row.quality_level === quality && row.star <= star),
    ...hearts.filter(row => row.quality_level === quality && row.heart_level <= heart),
  ];
  const sumOf = (rows: Attributes[], name: keyof Attributes) => rows.reduce((sum, row) => sum + row[name], 0);
  return Object.fromEntries(
    ATTRIBUTES.map(name => [
      name,
      Math.round((disciple[name] + sumOf(refined, name)) * growth(level)) + sumOf(gains, name),
    ]),
  ) as Attributes;
}
/** what everybody calls combat power */
export const powerOf = (attributes: Attributes) =>
  ATTRIBUTES.reduce((sum, name) => sum + attributes[name], 0);
