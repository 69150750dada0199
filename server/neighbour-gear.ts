// What the disciples of simulated lords ride and wear. The best ones of each are well equipped.
import type { Training } from '@content/strength';
import { rowsOf } from '@content/tables';
import { pick, sequence } from './frame';

const MOUNTS = rowsOf('PetConfig'),
  TREASURES = rowsOf('WeaponConfig'),
  EQUIPPED = 4,
  /** what a disciple's gear is worth, by his level */
  RIDING = 60,
  WEARING = 90;

/** the compact records by which others read of a mount and a treasure; none from a place on */
export function gearOf({ id, level, quality, star }: Training, place: number) {
  if (place >= EQUIPPED) return { mount: { id: 0 }, treasure: [] };
  const chance = sequence(id),
    mount = pick(
      MOUNTS.filter(row => Math.abs(row.quality_level - quality) < 2),
      chance,
    ),
    treasure = pick(
      TREASURES.filter(row => Math.abs(row.aptitude - quality) < 2),
      chance,
    );
  return {
    mount: { id: mount.id, a: Math.min(level, mount.max_level), b: level * RIDING },
    treasure: [
      { id: treasure.id, a: level, b: level * WEARING, e: Math.min(5, star), f: Math.ceil(quality / 2) },
    ],
  };
}
