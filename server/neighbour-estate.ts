// What a simulated lord has, in the same records as a player's: whoever reckons with those reckons with both. He comes no
// further than a player of his grade could.
import { range } from '@content/economy';
import { functionOf } from '@content/functions';
import { masteryOf } from '@content/skills';
import { rowsOf } from '@content/tables';
import { type Disciple, FOUNDERS, newcomer, personOf, skillLevels } from './disciple';
import { Player, numbers, pick, sequence } from './frame';
import type { Lord } from './lords';

/** one of those whom he leads, and how eager he is, from 0 to 1 */
export interface Follower {
  id: number;
  zeal: number;
}
const MOUNTS = rowsOf('PetConfig'),
  TREASURES = rowsOf('WeaponConfig'),
  GRADES = rowsOf('PlayerLevelConfig'),
  /** by quality, what a disciple studies step by step */
  STUDIES = range(7, 0).map(quality =>
    rowsOf('EmployeeHeartConfig').filter(row => row.quality_level === quality),
  ),
  /** FunctionConfig rows: disciples ride and wear treasures from these levels on */
  [ridingFrom, wearingFrom] = [7, 70].map(id => functionOf(id).player_level) as [number, number],
  /** so many of the first ones ride and wear something */
  EQUIPPED = 9;

function trained({ id, zeal }: Follower, sect: number): Disciple {
  const fresh = newcomer(id),
    { max_star_level, max_heart_level, skills } = personOf(id),
    level = Math.max(fresh.level, Math.round(GRADES[sect - 1]!.emp_level * (0.8 + 0.2 * zeal))),
    open = STUDIES[fresh.quality]!.filter(study => study.level <= level).length,
    disciple = {
      ...fresh,
      defend: 1,
      level,
      star: Math.max(fresh.star, Math.min(max_star_level, Math.floor(sect / 3))),
      heart: Math.min(max_heart_level, open, Math.floor(sect / 2)),
    },
    levels = skillLevels(id, disciple),
    known = numbers(skills).filter((_, place) => levels[place]! >= 0);
  return { ...disciple, skills: Object.fromEntries(known.map(skill => [skill, masteryOf(sect)])) };
}

/** by an id of its own, something of about that quality for each who is equipped */
function gear(team: Disciple[], sect: number, chance: () => number) {
  const mounts: Record<number, object> = {},
    treasures: Record<number, object> = {};
  team.slice(0, EQUIPPED).forEach((disciple, place) => {
    const suits = (quality: number) => Math.abs(quality - disciple.quality) < 2,
      mount = pick(
        MOUNTS.filter(row => suits(row.quality_level)),
        chance,
      ),
      treasure = pick(
        TREASURES.filter(row => suits(row.aptitude)),
        chance,
      ),
      id = place + 1;
    if (sect >= ridingFrom) {
      mounts[id] = { kind: mount.id, level: Math.min(sect, mount.max_level), eaten: 0, parts: [0, 0, 0, 0] };
      Object.assign(disciple, { pet: id, petId: mount.id });
    }
    if (sect >= wearingFrom) {
      const level = Math.min(4 * sect, treasure.max_level);
      treasures[id] = { kind: treasure.id, level, grade: 1 + Math.floor(sect / 15), step: 0, star: 0 };
      disciple.weapons = [id];
    }
  });
  return { mounts, treasures };
}

export function estateOf(lord: Omit<Lord, 'power'>, followers: Follower[]) {
  const { id, level } = lord,
    team = followers.map(follower => trained(follower, level)),
    { mounts, treasures } = gear(team, level, sequence(id)),
    // the founders of his sect live there too
    disciples = Object.fromEntries(FOUNDERS.map(founder => [founder, newcomer(founder)]));
  team.forEach((disciple, place) => (disciples[followers[place]!.id] = disciple));
  const player = new Player(id, '', {
    profile: lord,
    disciples,
    mounts: { owned: mounts, last: EQUIPPED },
    treasures: { owned: treasures, last: EQUIPPED },
  });
  return Object.assign(player, { isKept: false });
}
