// Contests for the posts of the ladder, and what a post pays.
import { POST_SALARIES } from '@content/contests';
import { functionOf } from '@content/functions';
import { settings } from '@content/tables';
import { CCYID, MarketEnum } from '@script/names/enums/goods';
import { redDotType } from '@script/names/enums/redDots';
import { Tunable } from '@script/names/enums/tunables';
import { FightSceneType, TiliType } from '@script/names/enums/world';
import {
  ContendChallengeEnemyOkPro,
  ContendChallengeEnemyPro,
  ContendGetContendInfoOkPro,
  ContendGetContendInfoPro,
  ContendGetContendRecordListOkPro,
  ContendGetContendRecordListPro,
  ContendReceiveContendIncomeOkPro,
  ContendReceiveContendIncomePro,
  ContendRefreshEnemyListOkPro,
  ContendRefreshEnemyListPro,
} from '@script/proto/contend';
import { armyOf, armyOfLord } from './armies';
import { fight } from './battle';
import {
  type Player,
  atRollCall,
  everybody,
  growing,
  grown,
  now,
  on,
  part,
  pick,
  playerOf,
  refuse,
  regrow,
  reply,
} from './frame';
import { NOBODY, POSTS, holdersOf, overtake, rivalsOf, seatOf } from './ladder';
import { cardOf, lordWith } from './lords';
import { redDot } from './reddots';
import { measures } from './shops';
import { stamina } from './stamina';

const tries = stamina(TiliType.Arena, 10),
  stageOf = (player: Player) => seatOf(player.id).stage;
measures[MarketEnum.officialdomShop] = stageOf;

/** seconds after which a post pays no more until its salary has been collected */
const FULL = 60 * Number(settings(Tunable.SalaryMinutes).value1),
  MINUTE = 60,
  /** growth is reckoned in fractions */
  NEARLY = 1e-6,
  rateOf = (stage: number) => POST_SALARIES[stage - 1]! / 3600,
  salary = part('postSalary', () => growing(0, rateOf(1)));
function earned(player: Player) {
  const purse = salary(player),
    amount = grown(purse, purse.rate * FULL) + NEARLY;
  return { score: Math.floor(amount), remainTime: Math.floor(amount / purse.rate) };
}
/** What he has earned in one post stays his in the next. */
function changePost(player: Player) {
  const purse = salary(player);
  regrow(purse, purse.rate, purse.rate * FULL);
  purse.rate = rateOf(stageOf(player));
}
const { player_level: opensAt } = functionOf('UIofficialdomMainView');
redDot(redDotType.Officialdom, player => player.level >= opensAt && earned(player).remainTime >= FULL);

function infoOf(player: Player) {
  const seat = seatOf(player.id),
    [left, next, most] = tries.info(player);
  return {
    ...seat,
    income: POST_SALARIES[seat.stage - 1]! / MINUTE,
    ...earned(player),
    mobilityInfo: [left, next || -1, most],
  };
}
on(ContendGetContendInfoPro, player => {
  receiveRivals(player);
  return reply(ContendGetContendInfoOkPro, infoOf(player));
});
on(ContendReceiveContendIncomePro, player => {
  const { score, remainTime } = earned(player);
  if (remainTime < MINUTE) refuse('俸禄还未攒满一分钟，稍候再来领取。');
  Object.assign(salary(player), growing(0, rateOf(stageOf(player))));
  return reply(ContendReceiveContendIncomeOkPro, player.grant(CCYID.Honor, score));
});

interface Duel {
  id: number;
  /** the lord on the other side */
  other: number;
  isAttack: boolean;
  won: boolean;
  /** places gained, or lost below 0 */
  change: number;
}
const KEPT = 30,
  duels = part('duels', () => ({ last: 0, list: [] as Duel[], turn: turnNow() }));
atRollCall(isGone => {
  for (const player of everybody())
    duels(player).list = duels(player).list.filter(({ other }) => !isGone(other));
});
/** the latest one first */
function note(player: Player, duel: Omit<Duel, 'id'>) {
  const book = duels(player);
  book.list = [{ ...duel, id: ++book.last }, ...book.list].slice(0, KEPT);
}
on(ContendGetContendRecordListPro, player => {
  receiveRivals(player);
  const { list } = duels(player),
    sides = (isAttack: boolean) => list.map(duel => (duel.isAttack === isAttack ? player.id : duel.other));
  return reply(ContendGetContendRecordListOkPro, {
    recordIds: list.map(({ id }) => id),
    attackerIds: sides(true),
    beAttackerIds: sides(false),
    otherInfos: list.map(({ other }) => cardOf(lordWith(other)!)),
    results: list.map(({ won }) => won),
    ranks: list.map(({ change }) => change),
    status: list.map(() => 0),
  });
});

/** how many above him a player can challenge at a time, and how many below him he can sweep */
const ABOVE = 6,
  BELOW = 2,
  /** how many he sees of a post that he has left behind */
  SHOWN = 10;
/** the ranks of a post that a player sees, and whether he may fight for it */
function reachOf(player: Player, stage: number) {
  const seat = seatOf(player.id),
    places = holdersOf(stage).map((_, place) => place + 1),
    isNext = seat.rank !== NOBODY && seat.rank <= POSTS[seat.stage - 1]!.promote;
  if (stage < seat.stage) return { ranks: places.slice(0, SHOWN), isOpen: false };
  const isOpen = stage === seat.stage || (stage === seat.stage + 1 && isNext),
    own = stage === seat.stage && seat.rank !== NOBODY ? seat.rank : places.length + 1;
  return { ranks: places.slice(Math.max(0, own - ABOVE - 1), own + BELOW), isOpen };
}

/** whom each player saw last at which rank of a post: nobody else is fought in his stead */
const seen = new WeakMap<Player, { stage: number; holders: Map<number, number> }>();
function hasChanged(player: Player, stage: number, rank: number, holder: number) {
  const last = seen.get(player);
  return last?.stage === stage && (last.holders.get(rank) ?? holder) !== holder;
}

on(ContendRefreshEnemyListPro, (player, { stage }) => {
  if (!POSTS[stage - 1]) refuse('没有这个官爵');
  const holders = holdersOf(stage),
    { ranks } = reachOf(player, stage),
    [top] = holders as [number];
  seen.set(player, { stage, holders: new Map(ranks.map(rank => [rank, holders[rank - 1]!])) });
  return reply(ContendRefreshEnemyListOkPro, {
    stage,
    topPlayerInfo: cardOf(lordWith(top)!),
    employeeId: armyOfLord(top)!.generals[0]!.id,
    enemyInfos: ranks.map(rank => cardOf(lordWith(holders[rank - 1]!)!)),
    ranks,
    incomes: ranks.map(() => POST_SALARIES[stage - 1]! / MINUTE),
  });
});

const spoils = (stage: number) => 20 + 10 * stage;
on(ContendChallengeEnemyPro, (player, { stage, rank }) => {
  const seat = seatOf(player.id),
    { ranks, isOpen } = reachOf(player, stage),
    rival = holdersOf(stage)[rank - 1];
  if (!isOpen) refuse('此官爵尚不可挑战');
  if (!rival || rival === player.id || !ranks.includes(rank) || hasChanged(player, stage, rank, rival))
    refuse('名次已有变动，请重新挑选对手');
  tries.spend(player, 1);
  player.did('duel');
  const prize = () => player.grant(CCYID.Honor, spoils(stage));
  if (stage === seat.stage && seat.rank !== NOBODY && rank > seat.rank)
    return reply(ContendChallengeEnemyOkPro, {
      fightScene: FightSceneType.None,
      playerWinSign: true,
      ...prize(),
    });
  const { won, record } = fight(armyOf(player), armyOfLord(rival)!),
    upRank = won ? overtake(player.id, rival) : 0;
  settle(player, rival, true, won, upRank);
  if (won) player.did('arena');
  return reply(ContendChallengeEnemyOkPro, { ...record, upRank, ...(won && prize()) });
});
/** Both sides remember a fight, are paid by the posts that it left them, and hear at once how they stand. */
function settle(player: Player, rival: number, isAttack: boolean, won: boolean, change: number) {
  const other = playerOf(rival);
  note(player, { other: rival, isAttack, won, change });
  if (other) note(other, { other: player.id, isAttack: !isAttack, won: !won, change: -change });
  for (const side of other ? [player, other] : [player]) {
    changePost(side);
    side.push(ContendGetContendInfoOkPro, infoOf(side));
  }
}

/** a simulated lord tries the player every so many seconds; only so many did while he was away */
const PAUSE = 4 * 3600,
  WAITING = 3,
  NEIGHBOURS = 5;
function turnNow() {
  return Math.floor(now() / PAUSE);
}
function receiveRivals(player: Player) {
  const turns = Math.min(WAITING, turnNow() - duels(player).turn);
  duels(player).turn = turnNow();
  for (let turn = 0; turn < turns; turn++) {
    const rivals = rivalsOf(player.id, NEIGHBOURS);
    if (!rivals.length) return;
    const rival = pick(rivals),
      { won } = fight(armyOfLord(rival)!, armyOfLord(player.id)!);
    settle(player, rival, false, !won, won ? -overtake(rival, player.id) : 0);
  }
}
