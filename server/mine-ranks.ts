// The week's ranks of the mines, by the ore that was brought home: of lords, and of unions, which get prizes for it.
import { rowsOf } from '@content/tables';
import {
  PvpGetPvpConsortiaTopListOkPro,
  PvpGetPvpConsortiaTopListPro,
  PvpGetPvpPlayerTopListOkPro,
  PvpGetPvpPlayerTopListPro,
} from '@script/proto/pvp';
import {
  atRollCall,
  dropFrom,
  midnight,
  on,
  part,
  playerOf,
  reply,
  sum,
  thisWeek,
  weekOf,
  world,
} from './frame';
import { cardOf, lordWith } from './lords';
import { sendLetter } from './mail';
import { isFor } from './rankings';
import { type Union, allUnions, leaderOf, membersOf, unionOf } from './unions';

/** less doesn't count */
const LEAST = 100_000,
  SHOWN = 50,
  /** RankRewardConfig types */
  LEADER = 6,
  MEMBER = 7,
  PRIZES = rowsOf('RankRewardConfig');

/**
 * Ore by lord id, for players and simulated lords alike. Week 0 means that no week has been opened
 * yet.
 */
const book = part('minedOre', () => ({ week: 0, of: {} as Record<number, number> }));
atRollCall(isGone => dropFrom(book(world).of, isGone));
/** The first ore of a week ends the last one. */
export function countOre(lord: number, ore: number, time: number) {
  // This must come before the ore is added: otherwise the first ore of a new week would count for
  // the old one and then be wiped with it.
  closeWeek(time);
  const { of } = book(world);
  of[lord] = (of[lord] ?? 0) + ore;
}
/** since Monday's midnight, until what happened before it has been reckoned */
export const isWeekOver = () => book(world).week > 0 && book(world).week < thisWeek();
/**
 * Calling it again within a week does nothing, and a time from an earlier week neither reopens
 * that week nor clears the book.
 */
export function closeWeek(time: number) {
  const week = weekOf(time),
    last = book(world);
  if (week <= last.week) return;
  // The ranks are read from the book, so prizes go out before the next line empties it. The very
  // first week has nothing before it to reward.
  if (last.week) rankedUnions().forEach(({ union }, place) => award(union, place + 1, week));
  Object.assign(last, { week, of: {} });
}
/**
 * Simulated members are passed over, as is a rank for which the table has no row.
 */
function award(union: Union, rank: number, week: number) {
  for (const id of membersOf(union)) {
    const player = playerOf(id),
      type = id === leaderOf(union) ? LEADER : MEMBER,
      prize = PRIZES.filter(row => row.type === type).find(isFor(rank));
    if (!player || !prize) continue;
    const letter = {
      from: '国家矿脉',
      title: '联盟采矿奖励',
      text: `上周${union.name}采得矿石无数，位列联盟第${rank}名。此为你应得的一份。`,
      ids: prize.item_ids,
      nums: prize.item_nums,
    };
    // The date hangs on the week's number alone, so it is the same however late in that week the
    // closing comes.
    sendLetter(player, letter, midnight(7 * week - 3));
  }
}

/**
 * Exactly 100,000 still counts. The filter makes a new array, so sorting leaves the caller's list
 * as it was.
 */
const ranked = <Entry extends { value: number }>(entries: Entry[]) =>
  entries.filter(({ value }) => value >= LEAST).sort((one, other) => other.value - one.value);
/**
 * Every id in the book must still belong to a lord; the roll call above drops those who are gone.
 */
const rankedLords = () =>
  ranked(Object.entries(book(world).of).map(([id, value]) => ({ lord: lordWith(+id)!, value })));
/**
 * Ore follows the lord, not the union he was in when he dug: whoever joins brings his week's sum
 * along. Two members with 60,000 and 50,000 make 110,000, which ranks their union though neither
 * ranks alone.
 */
function rankedUnions() {
  const { of } = book(world);
  return ranked(
    allUnions().map(union => ({
      union,
      value: sum(membersOf(union), id => of[id] ?? 0),
    })),
  );
}
const places = (list: unknown[]) => list.map((_, place) => place + 1);

on(PvpGetPvpConsortiaTopListPro, () => {
  const all = rankedUnions(),
    unions = all.map(({ union }) => union);
  return reply(PvpGetPvpConsortiaTopListOkPro, {
    ranks: places(all),
    consortiaIds: unions.map(({ id }) => id),
    consortiaNames: unions.map(({ name }) => name),
    consortiaLevels: unions.map(({ level }) => level),
    consortiaIconIds: unions.map(({ icon }) => icon),
    consortiaSigns: unions.map(({ sign }) => sign),
    values: all.map(({ value }) => value),
  });
});
// The player's rank is sought in the full list, so number 60 learns his place though 50 are shown.
// Below the least amount findIndex gives -1, hence rank 0, while his value is still told.
on(PvpGetPvpPlayerTopListPro, player => {
  const all = rankedLords(),
    shown = all.slice(0, SHOWN),
    unions = shown.map(({ lord }) => unionOf(lord.id));
  return reply(PvpGetPvpPlayerTopListOkPro, {
    ranks: places(shown),
    playerInfos: shown.map(({ lord }) => cardOf(lord)),
    consortiaIds: unions.map(union => union?.id ?? 0),
    consortiaNames: unions.map(union => union?.name ?? ''),
    values: shown.map(({ value }) => value),
    myRank: all.findIndex(({ lord }) => lord.id === player.id) + 1,
    myValue: book(world).of[player.id] ?? 0,
  });
});
