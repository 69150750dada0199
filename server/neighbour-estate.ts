// What a simulated lord has, in the same records as a player's: whoever reckons with those reckons with both. He comes no
// further than a player of his grade could.
import { range } from '@content/economy';
import { functionOf } from '@content/functions';
import { masteryOf } from '@content/skills';
import { rowsOf } from '@content/tables';
import { type Disciple, FOUNDERS, newcomer, personOf, skillLevels } from './disciple';
import { Player, byIds, numbers, pick, sequence } from './frame';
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
  SUITS = rowsOf('WeaponRelationConfig').map(({ id }) => id),
  /** by how many levels of the sect it has one more of them */
  COLLECTING = 6,
  /** and the quality of its mounts rises by one */
  BREEDING = 13;

function trained({ id, zeal }: Follower, sect: number): Disciple {
  const fresh = newcomer(id),
    { max_star_level, max_heart_level, skills } = personOf(id),
    level = Math.max(fresh.level, Math.round(GRADES[sect - 1]!.emp_level * (0.8 + 0.2 * zeal))),
    open = STUDIES[fresh.quality]!.filter(study => study.level <= level).length,
    disciple = {
      ...fresh,
      defend: 1,
      level,
      star: Math.max(fresh.star, Math.min(max_star_level, Math.floor(2 * Math.sqrt(sect)))),
      heart: Math.min(max_heart_level, open, Math.floor(sect / 2)),
    },
    levels = skillLevels(id, disciple),
    known = numbers(skills).filter((_, place) => levels[place]! >= 0);
  return { ...disciple, skills: byIds(known.map(skill => [skill, masteryOf(sect)])) };
}

/** by an id of its own, a mount such as the sect has by now, and a treasure that suits the disciple */
function gear(team: Disciple[], sect: number, chance: () => number) {
  const mounts: Record<number, object> = {},
    treasures: Record<number, object> = {};
  team.forEach((disciple, place) => {
    const mount = pick(
        MOUNTS.filter(row => Math.abs(row.quality_level - 1 - sect / BREEDING) < 1),
        chance,
      ),
      treasure = pick(
        TREASURES.filter(row => Math.abs(row.aptitude - disciple.quality) < 2),
        chance,
      ),
      id = place + 1;
    if (sect >= ridingFrom) {
      mounts[id] = { kind: mount.id, level: Math.ceil(0.6 * sect), eaten: 0, parts: [0, 0, 0, 0] };
      Object.assign(disciple, { pet: id, petId: mount.id });
    }
    if (sect >= wearingFrom) {
      const level = Math.min(5 * sect, treasure.max_level),
        grade = Math.min(treasure.max_upgrade, 1 + Math.floor(sect / 10));
      treasures[id] = { kind: treasure.id, level, grade, step: 0, star: 0 };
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
    mounts: { owned: mounts, last: team.length },
    treasures: { owned: treasures, last: team.length, suits: SUITS.slice(0, level / COLLECTING) },
  });
  return Object.assign(player, { isKept: false });
}
