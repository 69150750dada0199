// Who has topped up or spent the most while the activity runs. Only real players take part, and each place asks for
// an amount of its own. The prizes come by letter.
import { rowsOf } from '@content/tables';
import { ActId, RankType } from '@script/names/enums/activities';
import {
  ActivitiesGetRankActivityInfoOkPro,
  ActivitiesGetRankActivityInfoPro,
} from '@script/proto/activities';
import { activityTimes } from './activities';
import { centerRanking } from './center-rankings';
import {
  type Player,
  atMidnight,
  atRollCall,
  deeds,
  deedsToday,
  dropFrom,
  everybody,
  now,
  on,
  onBeat,
  onDay,
  onLeave,
  part,
  playerOf,
  reply,
  world,
} from './frame';
import { SERVER_ID, SERVER_NAME, lordOf } from './lords';
import { sendLetter } from './mail';

/**
 * Keeps one book of amounts per race, shared by all players in the world's state. Each note
 * compares a player's lifetime total with his baseline from before the race and writes the
 * difference. The first midnight after the end closes the book and sends the prizes, and the
 * ranking page reads the same book, open or closed.
 */
const RACES = [
  { type: RankType.recharge, activity: ActId.RechargeRank, deed: 'recharge', name: '充值排行' },
  { type: RankType.buy, activity: ActId.BuyRank, deed: 'spend', name: '消费排行' },
] as const;
type Race = (typeof RACES)[number];
/**
 * The order of the rows matters: the first is for first place, and the last is for those without a
 * place.
 */
const prizesOf = ({ type }: Race) => rowsOf('RankRewardConfig').filter(row => row.type === type);

interface Book {
  /**
   * Also tells one race from the next: a book or baseline with another start belongs to an earlier
   * one.
   */
  start: number;
  end: number;
  isClosed: boolean;
  /** by player */
  values: Record<number, number>;
}
const books = part('races', (): Record<number, Book> => ({})),
  /** what he had done before a race began */
  before = part('beforeRaces', (): Record<number, { start: number; done: number }> => ({}));

atRollCall(isGone => {
  for (const { values } of Object.values(books(world))) dropFrom(values, isGone);
});

/** the present race, or the last one */
function bookOf(player: Player, race: Race) {
  const { start, end } = activityTimes(player, race.activity),
    book = books(world)[race.type];
  // Outside the race's time the old book stays, or undefined if there was none. A new one replaces
  // it only once a race with another start is running.
  if (now() < start || now() >= end || book?.start === start) return book;
  return (books(world)[race.type] = { start, end, isClosed: false, values: {} });
}
function write(player: Player, { type, deed }: Race, { start, values }: Book) {
  const all = before(player),
    value = deeds(player)[deed] ?? 0;
  // Today's deeds count in full even if the first note comes late in the day. With a total of 900,
  // 100 of it from today, the baseline is 800; at 950 the amount is 150. Deeds of earlier days
  // can't be regained this way.
  if (all[type]?.start !== start) all[type] = { start, done: value - (deedsToday(player)[deed] ?? 0) };
  // Sets the amount instead of adding to it, so noting twice changes nothing. Who has done nothing
  // gets no entry.
  if (value > all[type]!.done) values[player.id] = value - all[type]!.done;
}
function note(player: Player) {
  for (const race of RACES) {
    const book = bookOf(player, race);
    // A closed book must stay as it was when the prizes went out.
    if (book && !book.isClosed) write(player, race, book);
  }
}
onDay(note);
onBeat(note);
onLeave(note);

/** Who has each place; an amount that is too small for it leaves it empty. The last prize is for all the others. */
function placesOf(race: Race, { values }: Book) {
  const waiting = Object.entries(values)
    .map(([id, value]) => ({ id: +id, value }))
    .sort((one, other) => other.value - one.value);
  return prizesOf(race)
    .slice(0, -1)
    .map(({ score }) => (waiting[0] && waiting[0].value >= score ? waiting.shift() : undefined));
}
function close(race: Race, book: Book) {
  // Brings every amount up to date before the places are given.
  for (const player of everybody()) write(player, race, book);
  const places = placesOf(race, book),
    prizes = prizesOf(race);
  book.isClosed = true;
  for (const [id, value] of Object.entries(book.values)) {
    const place = places.findIndex(holder => holder?.id === +id),
      prize = prizes.at(place)!,
      player = playerOf(+id);
    if (!player || value < prize.score) continue;
    sendLetter(player, {
      from: '司库',
      title: `${race.name}奖励`,
      text: place < 0 ? '榜单已经截止，谨奉上参与奖励。' : `榜单已经截止，恭喜掌门名列第${place + 1}。`,
      ids: prize.item_ids,
      nums: prize.item_nums,
    });
  }
}
atMidnight(() => {
  for (const race of RACES) {
    const book = books(world)[race.type];
    // Asks whether the end has passed, not whether it is today, so a later midnight still closes a
    // book left open.
    if (book && !book.isClosed && now() >= book.end) close(race, book);
  }
});

for (const race of RACES)
  centerRanking(race.type, player => {
    note(player);
    const book = bookOf(player, race),
      places = book ? placesOf(race, book) : [];
    // A place of 0 means none. Empty places stay in the entries with a value of 0, so that the
    // position in the list remains the place.
    return {
      place: places.findIndex(holder => holder?.id === player.id) + 1,
      value: book?.values[player.id] ?? 0,
      entries: places.map(holder => ({
        lord: holder && lordOf(playerOf(holder.id)!),
        value: holder?.value ?? 0,
      })),
    };
  });
on(ActivitiesGetRankActivityInfoPro, () =>
  reply(ActivitiesGetRankActivityInfoOkPro, { serverIds: [SERVER_ID], areaNames: [SERVER_NAME] }),
);
