// The places of the national mines: who holds each, who helps him, and what has been dug up there.
import { mineIncome } from '@content/contests';
import { rowsById } from '@content/tables';
import { MINE_EXTENSIONS } from '@script/names/enums/rules';
import { type Army, type Man, alliedArmy, npcArmy } from './armies';
import { atRollCall, dropFrom, idsIn, now, part, refuse, world } from './frame';
import { lordWith } from './lords';
import { onMove, unionOf } from './unions';

interface Holding {
  lord: number;
  /** ids of his disciples there */
  team: number[];
  /** disciples of others of his union */
  helpers: Man[];
  /** ore that lay there at a moment, and what comes each second */
  ore: number;
  rate: number;
  since: number;
  end: number;
  /** hours that were bought */
  extended: number;
}
const HOUR = 3600,
  TERM = 12 * HOUR,
  /** after a fight the defenders of a place are left alone for so long */
  REST = 300,
  /** share of the ore that falls to whoever takes the place */
  LOOT = 0.2,
  HELPERS = 5,
  /** tenths of a percent for each further place of the union in an area */
  MATE = 50,
  MOST = 300;

const ROWS = rowsById('DragonPlaceConfig');
export const placeOf = (id: number) => ROWS.get(id) ?? refuse('没有这处矿场');
export const areaOf = (place: number) => Math.floor(place / 100);
export const placesOf = (area: number) => [...ROWS.keys()].filter(id => areaOf(id) === area);
export const incomeOf = (place: number) => mineIncome(placeOf(place).level);

export const mines = part('mines', () => ({
  held: {} as Record<number, Holding>,
  /** until when the defenders of a place recover */
  rests: {} as Record<number, number>,
  /** up to when the lords have been at work */
  since: 0,
}));
export const holdingOf = (place: number): Holding | undefined => mines(world).held[place];
export const holdings = () =>
  Object.entries(mines(world).held).map(([place, holding]) => ({ place: +place, ...holding }));
export const holdingsOf = (lord: number) => holdings().filter(one => one.lord === lord && one.end > now());
/** where disciples of a lord help others */
export const helpOf = (lord: number) =>
  holdings().flatMap(({ place, helpers }) =>
    helpers.filter(man => man.lord === lord).map(({ id }) => ({ place, id })),
  );
/** seconds for which the defenders of a place still recover */
export const restOf = (place: number, time = now()) => Math.max(0, (mines(world).rests[place] ?? 0) - time);
export const rest = (place: number, time = now()) => void (mines(world).rests[place] = time + REST);

export const areMates = (one: number, other: number) => {
  const union = unionOf(one);
  return !!union && other in union.members;
};
/** tenths of a percent that a lord's union adds to what he digs up in an area */
export function unionAdd(lord: number, area: number) {
  const mates = placesOf(area).filter(place => {
    const holder = holdingOf(place)?.lord;
    return holder && holder !== lord && areMates(lord, holder);
  });
  return Math.min(MOST, MATE * mates.length);
}

export const oreOf = ({ ore, rate, since, end }: Holding, time = now()) =>
  Math.floor(ore + rate * Math.max(0, Math.min(time, end) - since));
/** who comes or goes changes what the others of his union dig up from then on */
function reckon(area: number, time: number) {
  for (const place of placesOf(area)) {
    const holding = holdingOf(place);
    if (!holding) continue;
    const rate = incomeOf(place) * (1 + unionAdd(holding.lord, area) / 1000),
      since = Math.max(holding.since, Math.min(time, holding.end));
    Object.assign(holding, { ore: oreOf(holding, time), rate, since });
  }
}
/** Only allies help each other, and each of them digs up more beside the others. */
function settle() {
  const { held, since } = mines(world);
  for (const holding of Object.values(held))
    holding.helpers = holding.helpers.filter(({ lord }) => areMates(lord, holding.lord));
  for (const area of new Set(idsIn(held).map(areaOf))) reckon(area, since);
}
onMove(settle);
atRollCall(isGone => {
  dropFrom(mines(world).held, place => isGone(holdingOf(place)!.lord));
  settle();
});
/** Somebody moves in, and finds a part of what the last holder has dug up. */
export function moveIn(place: number, lord: number, team: number[], ore = 0, time = now()) {
  mines(world).held[place] = {
    ...{ lord, team, helpers: [], ore, rate: 0 },
    ...{ since: time, end: time + TERM, extended: 0 },
  };
  reckon(areaOf(place), time);
}
/** The holder leaves; how much ore there was is returned. */
export function moveOut(place: number, time = now()) {
  const ore = oreOf(holdingOf(place)!, time);
  delete mines(world).held[place];
  reckon(areaOf(place), time);
  return ore;
}
export const lootOf = (ore: number) => Math.floor(LOOT * ore);

export const extensionsLeft = ({ extended }: Holding) => MINE_EXTENSIONS - extended;
export function extend(holding: Holding) {
  holding.extended++;
  holding.end += HOUR;
}

/** the holder's team, and those who help him */
export function defendersOf(place: number): Army {
  const holding = holdingOf(place);
  if (!holding) return npcArmy(placeOf(place).npc_id);
  const { lord, team, helpers } = holding;
  return alliedArmy(lordWith(lord)!, [...team.map(id => ({ lord, id })), ...helpers]);
}
/** Why somebody can't help there. On a battlefield each face is seen once. */
export function objection({ team, helpers }: Holding, { lord, id }: Man) {
  if (helpers.length >= HELPERS) return '此处协战武将已满';
  if (helpers.some(man => man.lord === lord)) return '你已有武将在此协战';
  if (team.includes(id) || helpers.some(man => man.id === id)) return '此处已有这名武将';
}
