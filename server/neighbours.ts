// The other lords of this server, so that a lonely player is not alone: for rankings, friends, chat, unions and fights.
// Each is a function of his number and of the days since the server opened, and is never kept.
import { campaignPoint } from '@content/cities';
import { SECT_LEVELS, earning, neat, sectAfter } from '@content/economy';
import { rowsOf } from '@content/tables';
import { FOUNDING_UNIONS } from '@content/unions';
import { type Player, part, pick, sequence, today, world } from './frame';
import type { Lord } from './lords';
import { personName, sectName } from './names';
import { type Follower, estateOf } from './neighbour-estate';

export interface Neighbour extends Lord {
  /** what he has, as if he were a player */
  estate: Player;
  /** his disciples, the most gifted first */
  team: number[];
  /** coins a second */
  income: number;
  declaration: string;
  /** place of the union to which he belonged when the server opened; -1 for none */
  firstUnion: number;
}
const COUNT = 200,
  FIRST_ID = 100_001,
  /** days by which the first lords were here before the server's opening */
  AHEAD = 14,
  /** Days for which everybody comes; half of them stay for more than twice as many, and some for months. Later they only
   *  look in now and then, which brings them on by this share. */
  FAITHFUL = 3.5,
  RESTING = 0.1,
  /** what a step of quality counts against his liking for somebody */
  ABILITY = 0.25,
  POINTS = 180;
const WORDS =
  '人在江湖，身不由己。|愿以手中剑，护此间人。|广结善缘，不问出身。|今日栽树，明日乘凉。|胜败乃兵家常事。|闲时煮茶，忙时练兵。|山高路远，后会有期。|莫欺少年穷。'.split(
    '|',
  );
const DISCIPLES = rowsOf('EmployeeConfig'),
  GRADES = rowsOf('PlayerLevelConfig'),
  /** titles of a week belong to those who win them */
  LOOKS = rowsOf('DecorationConfig').filter(({ duration }) => duration < 0);

const opening = part('opening', () => ({ day: today() }));
/** since the server opened, for the first time on this machine, whose clock may have been put back since */
const daysOpen = (day = today()) => Math.max(0, day - opening(world).day);

/** as many disciples as he may lead: always the same ones first, and rather the able ones */
function teamAt(level: number, chance: () => number): Follower[] {
  const { emp_num } = GRADES[level - 1]!,
    favourites = DISCIPLES.map(({ id, quality_level }) => ({
      ...{ id, quality_level },
      ...{ favour: chance() + ABILITY * quality_level, zeal: chance() },
    })).sort((one, other) => other.favour - one.favour);
  return favourites
    .filter(row => row.quality_level <= 4 + level / 20)
    .slice(0, emp_num)
    .sort((one, other) => other.quality_level - one.quality_level);
}

/** no two lords share a name */
const PEOPLE = new Map<string, number>();
for (const chance = sequence(COUNT); PEOPLE.size < COUNT;) {
  const figure = chance() < 0.55 ? 1 : 2;
  PEOPLE.set(personName(figure, chance), figure);
}
const NAMES = [...PEOPLE];

/** He grows as players do: some are more eager than others, most of them for a while. */
function levelOf(ahead: number, zeal: number, faith: number, days: number) {
  const eager = Math.min(days, FAITHFUL / faith ** 1.3),
    played = ahead + eager + RESTING * (days - eager);
  return Math.max(1, Math.min(SECT_LEVELS, Math.floor(zeal * sectAfter(played))));
}
function neighbourAt(number: number, days: number): Neighbour {
  // the same lord every day: what he is comes before what he has
  const chance = sequence(number),
    [name, figure] = NAMES[number]!,
    sect = sectName(chance),
    level = levelOf(AHEAD * chance() ** 4, 0.485 + 0.615 * chance(), sequence(-number)(), days),
    vip = Math.floor(10 * chance() ** 3),
    firstUnion = chance() < 0.8 ? number % FOUNDING_UNIONS.length : -1,
    wears = (kind: number) =>
      pick(
        // portraits of men and women take turns
        LOOKS.filter(look => look.type === kind && (kind > 1 || look.id % 2 === figure! % 2)),
        chance,
      ).id,
    [head, frame, title] = [1, 2, 3].map(wears) as [number, number, number],
    team = teamAt(level, chance),
    id = FIRST_ID + number,
    point = campaignPoint(1, Math.min(POINTS, Math.round(3.3 * level) - 3)),
    lord = { id, name, sect, figure: figure!, level, vip, head, frame, title, point };
  let estate: Player | undefined, power: number | undefined;
  return {
    ...lord,
    // most lords are only heard of
    get estate() {
      return (estate ??= estateOf(lord, team));
    },
    // the arts of unions have their part in it, and those are founded by lords
    get power() {
      return (power ??= this.estate.figure('power'));
    },
    firstUnion,
    // children and beauties add to it in time
    income: neat(earning(level) * (0.55 + (level / 36) ** 3) * (0.75 + 0.5 * chance())),
    declaration: pick(WORDS, chance),
    team: team.map(({ id }) => id),
  };
}

let known: { days: number; lords: Neighbour[] }[] = [];
/** all of them as they are today, or as they were on another day */
export function neighbours(day?: number) {
  const days = daysOpen(day);
  let found = known.find(one => one.days === days);
  if (!found) {
    found = { days, lords: Array.from({ length: COUNT }, (_, number) => neighbourAt(number, days)) };
    known = [found, ...known].slice(0, 2);
  }
  return found.lords;
}
export const neighbourOf = (id: number): Neighbour | undefined => neighbours()[id - FIRST_ID];
