// The grown children of this server who may be married: those of other players, and of the simulated lords.
import { GIFT_CHANCES, earningShare } from '@content/children';
import { earning, range } from '@content/economy';
import { rowsOf } from '@content/tables';
import { Life } from '@script/names/enums/wire';
import { type Player, draw, everybody, part, pick, playerOf, sequence, sum, world } from './frame';
import { childName } from './names';
import { type Neighbour, neighbourOf, neighbours } from './neighbours';
import { type Child, type Match, childrenOf, incomeOf, kindOf } from './nursery';

const FIRST_AT = 18,
  /** sect levels from one child of a simulated lord to the next, and how many he has at most */
  NEXT_AFTER = 4,
  MOST = 9,
  BEAUTIES = rowsOf('PartnerConfig');

/** the children of simulated lords who have married into players' families */
const wedded = part('wedded', () => ({ ids: [] as number[] }));
export const isWedded = ({ id }: Match) => wedded(world).ids.includes(id);
/** A simulated lord's child looks for nobody any more. */
export const leaveHome = ({ id, lord }: Match) => void (neighbourOf(lord) && wedded(world).ids.push(id));

export const sexOf = (kind: number) => kindOf(kind).sex;

function childrenOfNeighbour({ id: lord, name: lordName, level }: Neighbour): (Match & { mother: number })[] {
  const count = Math.min(MOST, Math.ceil((level - FIRST_AT) / NEXT_AFTER));
  return range(Math.max(0, count)).map(number => {
    const id = 10 * lord + number,
      chance = sequence(id),
      quality = 1 + draw(GIFT_CHANCES, chance),
      sex = chance() < 0.5 ? 1 : 2;
    return {
      id,
      kind: 100 * quality + sex,
      name: childName(lordName, sex, chance),
      income: Math.floor((earning(level) * earningShare(quality) * (0.5 + 0.5 * chance())) / 100),
      lord,
      lordName,
      mother: pick(BEAUTIES, chance).id,
    };
  });
}
export const matchOf = (player: Player, id: number, child: Child): Match => ({
  id,
  kind: child.kind,
  name: child.name,
  income: incomeOf(player, child),
  lord: player.id,
  lordName: player.name,
});
export const seeksMatch = ({ life, spouse }: Child) => life === Life.Marriage && !spouse;

/** those of one lord who look for somebody */
export function matchesOf(lord: number): Match[] {
  const player = playerOf(lord),
    neighbour = neighbourOf(lord);
  if (neighbour) return childrenOfNeighbour(neighbour).filter(match => !isWedded(match));
  return player
    ? childrenOf(player).flatMap(({ id, child }) => (seeksMatch(child) ? matchOf(player, id, child) : []))
    : [];
}
export const matchesAmong = (lords: { id: number }[], sex: number) =>
  lords.flatMap(({ id }) => matchesOf(id)).filter(({ kind }) => sexOf(kind) === sex);
export const allMatches = (sex: number, except: Player) =>
  matchesAmong([...neighbours(), ...everybody().filter(player => player !== except)], sex);

/** what one hears of any child; where its own id is unknown, as with somebody's in-laws, its kind tells */
export function storyOf(lord: number, id: number, kind: number) {
  const player = playerOf(lord),
    neighbour = neighbourOf(lord),
    known = player
      ? childrenOf(player).map(own => ({ ...matchOf(player, own.id, own.child), mother: own.child.mother }))
      : neighbour
        ? childrenOfNeighbour(neighbour)
        : [];
  return known.find(child => child.id === id) ?? known.find(child => child.kind === kind);
}
export const earningsOfChildren = (neighbour: Neighbour) =>
  sum(childrenOfNeighbour(neighbour), ({ income }) => income);
