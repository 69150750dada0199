// The ladder of posts: everybody who stands on it, the highest first, and to which post each place belongs.
import { POST_SEATS } from '@content/contests';
import { rowsOf } from '@content/tables';
import { RankType } from '@script/names/enums/activities';
import {
  aside,
  atMidnight,
  atRollCall,
  everybody,
  part,
  playerOf,
  sum,
  thisWeek,
  today,
  world,
} from './frame';
import { sendLetter } from './mail';
import { neighbourOf, neighbours } from './neighbours';
import { isFor, ranks } from './rankings';

export interface Seat {
  /** a ContendConfig id, 1 for the lowest post */
  stage: number;
  /** 1 for the first who holds it; NOBODY for whoever has not won a place yet */
  rank: number;
}
export const NOBODY = -1;
export const POSTS = rowsOf('ContendConfig');
const PRIZES = rowsOf('ContendRankConfig');

const ladder = part('ladder', () => ({
  order: [...neighbours()].sort((one, other) => other.power - one.power).map(({ id }) => id),
  day: today(),
  week: thisWeek(),
}));
atRollCall(isGone => {
  const state = ladder(world);
  state.order = state.order.filter(id => !isGone(id));
});
/** The ladder as it stands now: what nights and Mondays have changed comes first. */
function order() {
  const state = ladder(world);
  if (state.week !== thisWeek()) {
    state.week = thisWeek();
    aside(endSeason);
  }
  if (state.day !== today()) {
    state.day = today();
    aside(() => settleNeighbours(state.order));
  }
  return state.order;
}
/** Over night a simulated lord passes those of his kind whom he has outgrown. Nobody passes a player unfought. */
function settleNeighbours(order: number[]) {
  for (let place = order.length - 1; place > 0; place--) {
    const [above, below] = [neighbourOf(order[place - 1]!), neighbourOf(order[place]!)];
    if (above && below && below.power > above.power) swap(order, place - 1, place);
  }
}
function swap(order: number[], one: number, other: number) {
  [order[one], order[other]] = [order[other]!, order[one]!];
}

/** the place in the whole ladder, from 0, at which a post begins */
const topOf = (stage: number) => sum(POST_SEATS.slice(stage));
function seatAt(place: number): Seat {
  const { id: stage } = POSTS.find(({ id }) => topOf(id) <= place)!;
  return { stage, rank: place - topOf(stage) + 1 };
}
export function seatOf(id: number): Seat {
  const place = order().indexOf(id);
  return place < 0 ? { stage: 1, rank: NOBODY } : seatAt(place);
}
/** ids of those who hold a post, by rank */
export const holdersOf = (stage: number) =>
  order().slice(topOf(stage), topOf(stage) + POST_SEATS[stage - 1]!);

/**
 * Who beats somebody above him takes his place and leaves him his own; a newcomer moves everybody below down by one.
 * The places that he has gained are returned.
 */
export function overtake(winner: number, loser: number) {
  const all = order(),
    from = all.indexOf(winner),
    to = all.indexOf(loser);
  if (from < 0) {
    all.splice(to, 0, winner);
    return all.length - 1 - to;
  }
  if (from < to) return 0;
  swap(all, from, to);
  return from - to;
}

function endSeason() {
  for (const player of everybody()) {
    const { stage, rank } = seatOf(player.id),
      prize = PRIZES.filter(row => row.stage === stage).find(isFor(rank));
    if (!prize) continue;
    sendLetter(player, {
      from: '封侯台',
      title: '赛季奖励',
      text: `本季封侯台已落幕，你以${POSTS[stage - 1]!.name}第${rank}名收官。特备薄礼，以彰战功，来季再会。`,
      ids: prize.item_ids,
      nums: prize.item_nums,
    });
  }
}
atMidnight(() => void order());

const height = ({ id }: { id: number }) => {
  const place = order().indexOf(id);
  return place < 0 ? 0 : order().length - place;
};
ranks(RankType.Arena, {
  player: height,
  neighbour: height,
  title: place => POSTS[seatAt(place - 1).stage - 1]!.name,
});

/** simulated lords right below a player, who might try him */
export function rivalsOf(id: number, count: number) {
  const place = order().indexOf(id);
  return place < 0
    ? []
    : order()
        .slice(place + 1, place + 1 + count)
        .filter(rival => !playerOf(rival));
}
