// The rankings: everybody on this server in order, by what each list compares, and worship once a day for each list.
import { functionOf } from '@content/functions';
import { rowsOf } from '@content/tables';
import { unionRoom } from '@content/unions';
import { RankType } from '@script/names/enums/activities';
import { redDotType } from '@script/names/enums/redDots';
import {
  TopGetConsortiaTopListOkPro,
  TopGetConsortiaTopListPro,
  TopGetTopListOkPro,
  TopGetTopListPro,
  TopRewardTopListOkPro,
  TopRewardTopListPro,
} from '@script/proto/top';
import { disciples } from './disciple';
import { type Entry, listUntil } from './finals';
import { type Player, everybody, idsIn, now, on, part, refuse, reply, sum, today } from './frame';
import { SERVER_ID, SERVER_NAME, cardOf, lordWith } from './lords';
import { ridingPower } from './mounts';
import { type Neighbour, neighbours } from './neighbours';
import { redDot } from './reddots';
import { treasureCard } from './treasure';
import { powerOfUnion } from './union-members';
import { allUnions, leaderOf, membersOf } from './unions';

const SHOWN = 50,
  NOWHERE = -1,
  WORSHIPPED: RankType[] = [
    RankType.Fight,
    RankType.MainPace,
    RankType.Level,
    RankType.Output,
    RankType.Consortia,
    RankType.SpiritAnimal,
    RankType.Equip,
    RankType.Arena,
  ];

interface Ranking {
  /** what counts, of a player and of a neighbour; with 0 one is not on the list */
  player: (player: Player) => number;
  neighbour: (neighbour: Neighbour) => number;
  /** what the list shows in place of that number */
  title?: (place: number) => string;
  /** the midnight at which it ends, if it does, for each player his own */
  end?: (player: Player) => number;
}
const rankings = new Map<RankType, Ranking>();
/** A list of this kind can be asked for from now on. */
export const ranks = (type: RankType, ranking: Ranking) => void rankings.set(type, ranking);

const strengthOfTreasures = (player: Player) =>
  sum(idsIn(disciples(player)), id => Number(treasureCard(player, id)[0]?.b ?? 0));
ranks(RankType.Fight, { player: one => one.figure('power'), neighbour: one => one.power });
ranks(RankType.MainPace, { player: one => one.figure('point'), neighbour: one => one.point });
ranks(RankType.Level, { player: one => one.level, neighbour: one => one.level });
ranks(RankType.Output, { player: one => Math.floor(one.figure('income')), neighbour: one => one.income });
ranks(RankType.SpiritAnimal, { player: ridingPower, neighbour: one => ridingPower(one.estate) });
ranks(RankType.Equip, { player: strengthOfTreasures, neighbour: one => strengthOfTreasures(one.estate) });

/** the list of a kind; one that is shown in two places can be told of again under another kind */
export const rankingOf = (type: RankType) => rankings.get(type) ?? refuse('没有这份榜单');

/** among prizes, those for that place */
export const isFor =
  (place: number) =>
  ({ begin, end }: { begin: number; end: number }) =>
    begin <= place && place <= end;

const highestFirst = (one: { value: number }, other: { value: number }) => other.value - one.value;
/** everybody who has a place, the best first */
export function standings(type: RankType, day = today()): Entry[] {
  const { player, neighbour } = rankingOf(type);
  return [
    ...neighbours(day).map(one => ({ id: one.id, value: neighbour(one) })),
    ...everybody().map(one => ({ id: one.id, value: player(one) })),
  ]
    .filter(({ value }) => value > 0)
    .sort(highestFirst);
}
/** the list that this player sees, where he stands on it, from 1 on or NOWHERE, and with what */
export function standingOf(player: Player, type: RankType) {
  const end = rankingOf(type).end?.(player) ?? Infinity,
    entries = listUntil(`${type}`, end, day => standings(type, day)),
    own = entries.findIndex(({ id }) => id === player.id);
  return { entries, place: own < 0 ? NOWHERE : own + 1, value: entries[own]?.value ?? 0 };
}

/** what he has reached on it, or had when it ended */
export function valueOf(player: Player, type: RankType) {
  const { player: count, end } = rankingOf(type);
  return end && now() >= end(player) ? standingOf(player, type).value : count(player);
}

const worship = part('worship', () => ({ lists: [] as RankType[] }), 'daily'),
  worshipOf = (player: Player, type: RankType) => {
    const { lists } = worship(player);
    return {
      reward: lists.includes(type),
      topTypes: WORSHIPPED,
      rewards: WORSHIPPED.map(other => lists.includes(other)),
    };
  };
const { player_level: opensAt } = functionOf('UIrankingListMainView');
redDot(
  redDotType.RankingList,
  player => player.level >= opensAt && worship(player).lists.length < WORSHIPPED.length,
);

on(TopGetTopListPro, (player, { topType }) => {
  const { title } = rankingOf(topType),
    { entries, place, value } = standingOf(player, topType),
    shown = entries.slice(0, SHOWN);
  return reply(TopGetTopListOkPro, {
    myRank: place,
    myValue: `${value}`,
    playerRank: shown.map((_, place) => place + 1),
    playerJsonInfo: shown.map(({ id }) => cardOf(lordWith(id)!)),
    topType,
    topValue: shown.map(({ value }, place) => title?.(place + 1) ?? `${value}`),
    ...worshipOf(player, topType),
  });
});

const unions = () =>
    allUnions()
      .map(union => ({ union, head: lordWith(leaderOf(union))!, value: powerOfUnion(union) }))
      .sort(highestFirst),
  /** the compact text in which lists name a union */
  cardOfUnion = ({ union, head, value }: ReturnType<typeof unions>[number]) =>
    JSON.stringify({
      id: union.id,
      a: union.name,
      b: SERVER_NAME,
      c: head.name,
      d: union.level,
      e: membersOf(union).length,
      f: unionRoom(union.level),
      g: `${value}`,
      h: union.declaration,
      s1: SERVER_ID,
      s2: SERVER_ID,
    });

on(TopGetConsortiaTopListPro, player => {
  const all = unions(),
    own = all.findIndex(({ union }) => player.id in union.members),
    mine = all[own];
  return reply(TopGetConsortiaTopListOkPro, {
    consortiaId: all.map(({ union }) => union.id),
    consortiaHeadJson: all.map(({ head }) => cardOf(head)),
    consortiaInfoJsons: all.map(cardOfUnion),
    consortiaCombat: all.map(({ value }) => `${value}`),
    rank: all.map((_, place) => place + 1),
    myRank: own < 0 ? NOWHERE : own + 1,
    myConsortiaHeadJson: mine ? cardOf(mine.head) : '',
    myConsortiaInfoJson: mine ? cardOfUnion(mine) : '',
    myConsortiaCombat: `${mine?.value ?? 0}`,
    ...worshipOf(player, RankType.Consortia),
  });
});

on(TopRewardTopListPro, (player, { topType }) => {
  const { lists } = worship(player),
    row = rowsOf('RankTypeConfig').find(({ id }) => id === topType);
  if (!row || !WORSHIPPED.includes(topType)) return refuse('没有这份榜单');
  if (lists.includes(topType)) refuse('已膜拜');
  lists.push(topType);
  player.did('worship');
  return reply(TopRewardTopListOkPro, player.grant(row.item_id, row.item_num));
});
