// The mines live on while nobody looks: simulated lords take places from each other and from players, leave them again and
// help those of their union; whose time is up goes home. All of it is reckoned when somebody asks.
import { functionOf } from '@content/functions';
import { rowsOf, settings } from '@content/tables';
import { Tunable } from '@script/names/enums/tunables';
import { alliedArmy, strengthOfMan } from './armies';
import { fight } from './battle';
import {
  aside,
  atMidnight,
  catchUp,
  minuteOfDay,
  minutesOf,
  now,
  onBeat,
  pick,
  playerOf,
  sequence,
  sum,
  world,
} from './frame';
import { bringOre, noteRaid } from './mine-news';
import {
  areMates,
  defendersOf,
  extend,
  holdingOf,
  holdings,
  lootOf,
  mines,
  moveIn,
  moveOut,
  objection,
  placesOf,
  rest,
  restOf,
} from './mine-places';
import { closeWeek, isWeekOver } from './mine-ranks';
import { type Neighbour, neighbourOf, neighbours } from './neighbours';

const DAY = 86_400,
  HOURS = settings(Tunable.MineHours),
  WINDOWS = [HOURS.value1, HOURS.value2, HOURS.value3].map(minutesOf);
/** places can be taken at some hours of the day only */
export function isOpen(time = now()) {
  const minute = minuteOfDay(time);
  return WINDOWS.some(([start, end]) => start <= minute && minute < end);
}

/** A place changes hands: the winner gets a part of the ore, and the loser takes the rest home. */
export function conquer(place: number, lord: number, team: number[], time = now()) {
  const loser = holdingOf(place)?.lord,
    ore = loser ? moveOut(place, time) : 0,
    loot = lootOf(ore);
  if (loser) {
    noteRaid(loser, { place, by: lord, loot, isLost: true, time });
    bringOre(loser, place, ore - loot, time, lord);
  }
  moveIn(place, lord, team, loot, time);
}

const AREAS = rowsOf('DragonMapConfig').map(({ id }) => id),
  TURN = 900,
  /** a new server has some days behind it, and of a long pause only the last ones count */
  PAST = 3 * DAY;
/** brings the mines up to now */
export function liveOn() {
  catchUp(mines(world), TURN, live, PAST);
  aside(() => goHome(now()));
}
// who comes back finds his ore, or hears who has taken it
onBeat(({ level }) => void (level >= OPENS_AT && liveOn()));
// whoever is in a union when the week ends has a part in its prize
atMidnight(() => void (isWeekOver() && liveOn()));
function live(time: number) {
  const chance = sequence((7907 * time) / TURN);
  goHome(time);
  if (isOpen(time)) for (const area of AREAS) stir(area, time, chance);
}
function goHome(time: number) {
  const done = holdings().filter(({ end }) => end <= time);
  for (const { place, lord, end } of done) bringOre(lord, place, moveOut(place, end), end);
  closeWeek(time);
}

const TEAM = 5,
  OPENS_AT = functionOf('UIDragonVentureView').player_level,
  /** how often a lord who is there leaves, and one of his union comes to help */
  LEAVES = 0.2,
  HELPS = 0.4;
/** the area that suits a lord */
const homeOf = ({ level }: Neighbour) => Math.max(1, Math.min(AREAS.length, Math.floor((level - 2) / 10)));

/** somebody does something at one place of an area */
function stir(area: number, time: number, chance: () => number) {
  const place = pick(placesOf(area), chance),
    holding = holdingOf(place);
  if (holding && chance() < HELPS) return comeToHelp(place, chance);
  if (holding && neighbourOf(holding.lord) && chance() < LEAVES)
    return bringOre(holding.lord, place, moveOut(place, time), time);
  const busy = holdings().map(({ lord }) => lord),
    raiders = neighbours().filter(
      lord =>
        lord.level >= OPENS_AT &&
        homeOf(lord) === area &&
        !busy.includes(lord.id) &&
        !(holding && areMates(lord.id, holding.lord)),
    );
  if (raiders.length && !restOf(place, time)) raid(place, pick(raiders, chance), time, chance);
}
function comeToHelp(place: number, chance: () => number) {
  const holding = holdingOf(place)!,
    mates = neighbours().filter(({ id }) => id !== holding.lord && areMates(id, holding.lord));
  if (!mates.length) return;
  const { id: lord, team } = pick(mates, chance),
    man = team.map(id => ({ lord, id })).find(one => !objection(holding, one));
  if (man) holding.helpers.push(man);
}

const powerOf = (lord: number, team: number[]) => sum(team, id => strengthOfMan({ lord, id }).power);
function raid(place: number, raider: Neighbour, time: number, chance: () => number) {
  const { id: lord } = raider,
    team = strongestOf(raider),
    holding = holdingOf(place);
  rest(place, time);
  const hasWon = () => {
    if (!holding) return true;
    // only what a player can read about is fought out
    if (playerOf(holding.lord))
      return fight(
        alliedArmy(
          raider,
          team.map(id => ({ lord, id })),
        ),
        defendersOf(place),
      ).won;
    return powerOf(lord, team) * (0.7 + 0.6 * chance()) > powerOf(holding.lord, holding.team);
  };
  if (hasWon()) {
    conquer(place, lord, team, time);
    for (let hours = Math.floor(chance() * 5); hours > 0; hours--) extend(holdingOf(place)!);
  } else noteRaid(holding!.lord, { place, by: lord, loot: 0, isLost: false, time });
}
function strongestOf({ id: lord, team }: Neighbour) {
  const power = new Map(team.map(id => [id, strengthOfMan({ lord, id }).power]));
  return [...power.keys()].sort((one, other) => power.get(other)! - power.get(one)!).slice(0, TEAM);
}
