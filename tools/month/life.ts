// The life of a player of some kind on a server of his own, day by day.
import { clock, seed } from '../../server/frame';
import { claim, doChores, relax } from './chores';
import { keepCity } from './city';
import { dine, leaveTable, serveUnion } from './company';
import { Diary } from './diary';
import { escort, fightElsewhere, march } from './fights';
import { collect, takeLetters } from './gifts';
import { Goals } from './goals';
import { Hand } from './hand';
import { pay } from './payments';
import { spendCoins, strengthen, train } from './people';

interface Kind {
  /** hours at which he comes, by the day */
  hours: (day: number) => number[];
  /** sieges that he loses in a visit before he gives up */
  patience: number;
  pays?: boolean;
}
const twice = (day: number) => (day > 1 ? [8, 20.5] : [10, 20.5]),
  KINDS: Record<string, Kind> = {
    twice: { hours: twice, patience: 2 },
    busy: { hours: day => (day > 1 ? [8, 12.5, 16, 19.5, 22] : [10, 11.5, 13, 18, 22]), patience: 4 },
    seldom: { hours: day => (day % 2 ? [20.5] : []), patience: 2 },
    paying: { hours: twice, patience: 2, pays: true },
  };
const START = Date.parse('2027-01-04T00:00+08:00') / 1000,
  DAY = 86_400,
  /** seconds that a visit takes */
  STAY = 1200;

/** all that there is to do, again and again until nothing more comes of it */
function visit(hand: Hand, kind: Kind, day: number, isFirst: boolean) {
  let wins = 0,
    steps = 0;
  if (kind.pays) pay(hand, day);
  doChores(hand);
  for (let round = 0; round < 8; round++) {
    claim(hand);
    const built = keepCity(hand),
      taught = train(hand),
      won = march(hand, kind.patience);
    steps += built;
    wins += won;
    if (!round) {
      strengthen(hand);
      fightElsewhere(hand);
    }
    if (!built && !taught && !won) break;
  }
  relax(hand);
  dine(hand, isFirst);
  hand.stay(STAY);
  leaveTable(hand);
  escort(hand);
  serveUnion(hand);
  takeLetters(hand);
  collect(hand);
  hand.missed.clear();
  spendCoins(hand);
  keepCity(hand);
  train(hand);
  march(hand, 1);
  claim(hand);
  collect(hand);
  return { wins, steps };
}

/** what his diary says of each day on which he came; `goals` hears how far he came with those of activities */
export function* lifeOf(name: string, days: number, goals = new Goals(), account = 'month') {
  const kind = KINDS[name]!,
    diary = new Diary();
  seed(1);
  for (let day = 1; day <= days; day++) {
    const sum = { wins: 0, steps: 0 },
      spent = diary.begin();
    let last: Hand | undefined;
    for (const hour of kind.hours(day)) {
      last?.leave();
      clock.set(START + (day - 1) * DAY + hour * 3600);
      const hand = new Hand(account, spent);
      goals.look(hand);
      const { wins, steps } = visit(hand, kind, day, !last);
      goals.look(hand);
      sum.wins += wins;
      sum.steps += steps;
      last = hand;
    }
    if (!last) continue;
    const page = diary.note(last, day, sum);
    last.leave();
    yield page;
  }
}
