// The contest across all servers, a week in each month: whoever fights earns points, and the places in the end bring
// three packs by letter. Players measure themselves against the neighbours.
import { rowsOf } from '@content/tables';
import { ActId, CENTER_PACKS, RankType } from '@script/names/enums/activities';
import { activityTimes, isRunning } from './activities';
import { centerRanking } from './center-rankings';
import { type Entry, listUntil } from './finals';
import { type Player, aside, atMidnight, everybody, now, onDay, part, sequence, sum } from './frame';
import { type Deeds, deedsBeforeToday, deedsSince } from './goals';
import { lordWith } from './lords';
import { sendLetter } from './mail';
import { neighbours } from './neighbours';
import { isFor } from './rankings';

/** points for each deed */
const WORTH: Deeds = { battle: 10, climb: 20, duel: 20, mine: 30, escort: 50 },
  SHOWN = 50,
  DAY = 86_400,
  PRIZES = rowsOf('RankRewardConfig').filter(({ type }) => CENTER_PACKS.includes(type));

const contest = part('conquest', () => ({
  start: 0,
  end: 0,
  /** what had been done before it began */
  before: {} as Deeds,
  /** its prizes have been sent */
  isOver: true,
}));
/** His part in the present contest, or in the last one that he has seen. */
function stateOf(player: Player) {
  const state = contest(player);
  if (!isRunning(player, ActId.ACTIVITY_103)) return state;
  const times = activityTimes(player, ActId.ACTIVITY_103);
  if (state.start !== times.start)
    Object.assign(state, { ...times, before: deedsBeforeToday(player), isOver: false });
  return state;
}
function pointsOf(player: Player) {
  const done = deedsSince(player, contest(player).before);
  return sum(Object.entries(WORTH), ([deed, worth]) => worth * (done[deed as keyof Deeds] ?? 0));
}

/** all who had points in the contest that began then, the best first */
function rivals(start: number, end: number): Entry[] {
  if (!start) return [];
  return listUntil('conquest', end, day => {
    const days = (Math.min(now(), end) - start) / DAY;
    return [
      ...neighbours(day).map(({ id, level }) => ({
        id,
        value: 10 * Math.floor(days * (6 + 0.8 * level) * (0.3 + sequence(id + start)())),
      })),
      ...everybody()
        .filter(player => contest(player).start === start)
        .map(player => ({ id: player.id, value: pointsOf(player) })),
    ]
      .filter(({ value }) => value > 0)
      .sort((one, other) => other.value - one.value);
  });
}
const placeIn = (list: Entry[], player: Player) => list.findIndex(({ id }) => id === player.id) + 1;

centerRanking(RankType.RankType_91, player => {
  const { start, end } = stateOf(player),
    list = rivals(start, end),
    place = placeIn(list, player);
  return {
    place: place || -1,
    value: list[place - 1]?.value ?? 0,
    entries: list.slice(0, SHOWN).map(({ id, value }) => ({ lord: lordWith(id), value })),
  };
});

function award(player: Player) {
  const state = contest(player);
  if (state.isOver || now() < state.end) return;
  state.isOver = true;
  const place = placeIn(rivals(state.start, state.end), player),
    prizes = PRIZES.filter(isFor(place)),
    letter = {
      from: '司库',
      title: '问鼎九州奖励',
      text: `九州争锋已经落幕，恭喜掌门名列第${place}。`,
      ids: prizes.map(({ item_ids }) => item_ids).join('|'),
      nums: prizes.map(({ item_nums }) => item_nums).join('|'),
    };
  if (prizes.length) sendLetter(player, letter, state.end);
}
atMidnight(() => {
  for (const player of everybody()) aside(() => award(player));
});
onDay(player => void stateOf(player));
