// The national mines: what players ask of them.
import { functionOf } from '@content/functions';
import { CCYID } from '@script/names/enums/goods';
import { redDotType } from '@script/names/enums/redDots';
import { MINE_ATTACK_PRICE, MINE_HOUR_PRICE, MOST_HELPERS } from '@script/names/enums/rules';
import { HelpOperation } from '@script/names/enums/wire';
import { FightSceneType, TiliType } from '@script/names/enums/world';
import {
  PvpAddPvpPlaceEndTimeOkPro,
  PvpAddPvpPlaceEndTimePro,
  PvpFinishPvpPlaceOkPro,
  PvpFinishPvpPlacePro,
  PvpGetPvpAreaInfoOkPro,
  PvpGetPvpAreaInfoPro,
  PvpGetPvpPlaceInfoOkPro,
  PvpGetPvpPlaceInfoPro,
  PvpGetPvpPlaceRecordListOkPro,
  PvpGetPvpPlaceRecordListPro,
  PvpGetPvpTeamListOkPro,
  PvpGetPvpTeamListPro,
  PvpHelpPvpPlaceOkPro,
  PvpHelpPvpPlacePro,
  PvpOccupyPvpPlaceOkPro,
  PvpOccupyPvpPlacePro,
} from '@script/proto/pvp';
import { type Man, armyOf, strengthOfMan } from './armies';
import { fight } from './battle';
import { type Player, now, on, refuse, reply, sum } from './frame';
import { type Lord, cardOf, lordOf, lordWith } from './lords';
import { conquer, isOpen, liveOn } from './mine-lords';
import { avenge, noteRaid, raids } from './mine-news';
import {
  areMates,
  areaOf,
  defendersOf,
  extend,
  extensionsLeft,
  helpOf,
  holdingOf,
  holdingsOf,
  incomeOf,
  moveOut,
  objection,
  oreOf,
  placesOf,
  rest,
  restOf,
  unionAdd,
} from './mine-places';
import { countOre } from './mine-ranks';
import { redDot } from './reddots';
import { stamina } from './stamina';
import { nameOf, unionOf } from './unions';

/**
 * Both amounts are multiples of the price of one attack, so a changed price keeps them at whole
 * numbers of attacks.
 */
const TEAM = 5,
  strength = stamina(TiliType.DragonStamina, 5 * MINE_ATTACK_PRICE, () => 10 * MINE_ATTACK_PRICE);

/** the second and the third team are there from a level, or a VIP level, on */
const FURTHER = [47, 48].map(functionOf),
  teamsOf = ({ level, vip }: Pick<Lord, 'level' | 'vip'>) =>
    1 + FURTHER.filter(row => level >= row.player_level || vip >= row.vip_level).length;
const { player_level: opensAt } = functionOf('UIDragonVentureView');
// The dot shows when an attack could be sent: with one team and one mine held, 1 < 1 fails and it
// stays off.
redDot(
  redDotType.NationalMine,
  player =>
    player.level >= opensAt &&
    isOpen() &&
    strength.left(player) >= MINE_ATTACK_PRICE &&
    holdingsOf(player.id).length < teamsOf(lordOf(player)),
);

/**
 * Teams are kept in the holdings, so busyOf gathers them from all mines held; a holding that is
 * gone frees its team without further bookkeeping.
 */
const busyOf = ({ id }: Player) => holdingsOf(id).flatMap(({ team }) => team),
  helpingOf = ({ id }: Player) => helpOf(id).map(man => man.id);
on(PvpGetPvpAreaInfoPro, (player, { area }) => {
  // In all handlers here liveOn runs before any holding is read, directly or through ownHolding,
  // so the answers rest on the state it leaves.
  liveOn();
  // The lists of the reply run in parallel, in the order of placeIds. A vacant place keeps its
  // entry, with lord 0, or the later ones would shift.
  const placeIds = placesOf(area),
    holders = placeIds.map(place => holdingOf(place)?.lord ?? 0),
    unions = holders.map(unionOf);
  if (!placeIds.length) refuse('没有这片矿区');
  return reply(PvpGetPvpAreaInfoOkPro, {
    placeIds,
    playerIds: holders,
    playerNames: holders.map(nameOf),
    consortiaNames: unions.map(union => union?.name ?? ''),
    consortiaIcon: unions.map(union => union?.icon ?? 0),
    consortiaSign: unions.map(union => union?.sign ?? ''),
    refreshTimes: placeIds.map(place => restOf(place)),
    consortiaAdd: unionAdd(player.id, area),
    employeeIds: busyOf(player),
    helpEmployeeIds: helpingOf(player),
    mobilityInfo: strength.info(player),
  });
});

const combatOf = (lord: number, team: number[]) => `${sum(team, id => strengthOfMan({ lord, id }).power)}`,
  helperText = (man: Man) => {
    const { quality, power } = strengthOfMan(man);
    return [man.lord, nameOf(man.lord), man.id, quality, power].join('|');
  };
on(PvpGetPvpPlaceInfoPro, (player, { placeId }) => {
  liveOn();
  // A vacant place gets the same shape of reply: the empty default gives lord 0, no team and no
  // helpers. oreOf needs a real holding, hence the test before it.
  const holding = holdingOf(placeId),
    { lord = 0, team = [], helpers = [] } = holding ?? {},
    union = unionOf(lord);
  return reply(PvpGetPvpPlaceInfoOkPro, {
    placeId,
    playerId: lord,
    playerName: nameOf(lord),
    consortiaId: union?.id ?? 0,
    consortiaName: union?.name ?? '',
    employeeIds: team,
    helperInfos: helpers.map(helperText),
    income: incomeOf(placeId),
    receiveNow: holding ? oreOf(holding) : 0,
    consortiaAdd: unionAdd(player.id, areaOf(placeId)),
    combat: combatOf(lord, team),
  });
});

/**
 * A disciple can be in one place at a time, in a mine's team or as a helper. Occupying and helping
 * both ask this before they change anything.
 */
function mayBeSent(player: Player, ids: number[]) {
  if (ids.some(id => busyOf(player).includes(id))) refuse('武将已被派遣');
  if (ids.some(id => helpingOf(player).includes(id))) refuse('武将正在协战中');
}
on(PvpOccupyPvpPlacePro, (player, { placeId, employeeIds }) => {
  liveOn();
  // The holder is undefined for a vacant place, which skips the check on mates and the news. The
  // Set drops repeated ids: [7, 7, 8] is a team of two, so the limit counts heads.
  const holder = holdingOf(placeId)?.lord,
    team = [...new Set(employeeIds)];
  if (!isOpen()) refuse('国家矿场尚未开放抢夺');
  if (holder === player.id) refuse('此矿场已在你手中');
  if (holder && areMates(player.id, holder)) refuse('不可抢夺盟友的矿场');
  if (restOf(placeId)) refuse('此处激战方歇，守军休整完毕后方可再战');
  if (holdingsOf(player.id).length >= teamsOf(lordOf(player))) refuse('矿队均已派出');
  if (!team.length || team.length > TEAM) refuse('请派遣一至五名武将');
  mayBeSent(player, team);
  // Strength is spent after the checks above, so an attack they refuse costs nothing, and before
  // the fight, so a lost one is paid too.
  strength.spend(player, MINE_ATTACK_PRICE);
  const { won, record } = fight(armyOf(player, team), defendersOf(placeId), FightSceneType.NationalMine);
  // Won or lost, the place now rests, and restOf refuses further attacks until that is over.
  rest(placeId);
  player.did('mine');
  if (holder) avenge(player, holder);
  // A repelled attack on a held mine leaves its holder a record without loot; for a vacant place
  // there is nobody to tell.
  if (won) conquer(placeId, player.id, team);
  else if (holder) noteRaid(holder, { place: placeId, by: player.id, loot: 0, isLost: false, time: now() });
  return reply(PvpOccupyPvpPlaceOkPro, { ...record, result: won, fightSign: true });
});

/**
 * A vacant place and one in other hands get the same refusal, as neither has the player as lord.
 * Callers get the holding back and need no second lookup.
 */
function ownHolding(player: Player, place: number) {
  liveOn();
  const holding = holdingOf(place);
  return holding?.lord === player.id ? holding : refuse('此矿场已不在你手中');
}
on(PvpFinishPvpPlacePro, (player, { placeId }) => {
  // This must come before moveOut, which is given just the place and not who asks.
  ownHolding(player, placeId);
  const ore = moveOut(placeId);
  countOre(player.id, ore, now());
  return reply(PvpFinishPvpPlaceOkPro, ore ? player.grant(CCYID.Dragon, ore) : {});
});
on(PvpAddPvpPlaceEndTimePro, (player, { placeId }) => {
  const holding = ownHolding(player, placeId);
  if (!extensionsLeft(holding)) refuse('此矿场不可再延长');
  // pay throws when the player owns too little, so it stands before extend: nothing is extended
  // unpaid.
  player.pay(CCYID.JADE, MINE_HOUR_PRICE);
  extend(holding);
  return reply(PvpAddPvpPlaceEndTimeOkPro);
});

const FREE = 0,
  LOCKED = -1;
on(PvpGetPvpTeamListPro, (_, { playerId }) => {
  liveOn();
  // Three slots are enough for everyone, since teamsOf gives one team and at most two more.
  const lord = lordWith(playerId) ?? refuse('查无此人'),
    teams = [0, 1, 2].map(slot => holdingsOf(playerId)[slot]),
    of = (tell: (holding: NonNullable<(typeof teams)[number]>) => number) =>
      teams.map(team => (team ? tell(team) : 0)),
    help = helpOf(playerId),
    slots = Array.from({ length: MOST_HELPERS }, (_, slot) => help[slot]);
  // Slots without a mine are filled up so that the lists keep their length. Somebody with two
  // teams and one mine at place 12 gets placeIds [12, 0, -1]: held, free, locked.
  return reply(PvpGetPvpTeamListOkPro, {
    playerId,
    placeIds: teams.map((team, slot) => team?.place ?? (slot < teamsOf(lord) ? FREE : LOCKED)),
    employeeIds: teams.map(team => team?.team.join('|') ?? ''),
    combats: teams.map(team => combatOf(playerId, team?.team ?? [])),
    incomes: of(({ place }) => incomeOf(place)),
    receiveNow: of(oreOf),
    takeTimes: of(({ since }) => since),
    endTimes: of(({ end }) => end),
    addTimeNums: of(extensionsLeft),
    helpPlaces: slots.map(man => man?.place ?? 0),
    helpEmployeeIds: slots.map(man => man?.id ?? 0),
  });
});

on(PvpGetPvpPlaceRecordListPro, player => {
  liveOn();
  const { list } = raids(player);
  return reply(PvpGetPvpPlaceRecordListOkPro, {
    placeIds: list.map(({ place }) => place),
    playerInfo: list.map(({ by }) => cardOf(lordWith(by)!)),
    takeNums: list.map(({ loot }) => loot),
    results: list.map(({ isLost }) => isLost),
    status: list.map(({ isAvenged }) => Number(isAvenged)),
    createTimes: list.map(({ time }) => time),
  });
});

on(PvpHelpPvpPlacePro, (player, { operation, placeId, employeeId }) => {
  liveOn();
  const holding = holdingOf(placeId) ?? refuse('此处已无人占领'),
    man = { lord: player.id, id: employeeId };
  // Any operation but Send calls a helper back.
  if (operation === HelpOperation.Send) {
    if (holding.lord === player.id || !areMates(player.id, holding.lord)) refuse('只能协战盟友的矿场');
    if (helpOf(player.id).length >= MOST_HELPERS) refuse('协战武将已达上限');
    mayBeSent(player, [employeeId]);
    // who is unknown to the player can't be sent
    strengthOfMan(man);
    const cause = objection(holding, man);
    if (cause) refuse(cause);
    holding.helpers.push(man);
  } else {
    // The owner may send away any helper, others just their own men; a man is known by lord and id
    // together.
    const isOwner = holding.lord === player.id,
      place = holding.helpers.findIndex(
        ({ lord, id }) => id === employeeId && (isOwner || lord === player.id),
      );
    // This has to stand before the splice: with -1 it would remove the last helper instead of
    // none.
    if (place < 0) refuse('此处没有这名协战武将');
    holding.helpers.splice(place, 1);
  }
  return reply(PvpHelpPvpPlaceOkPro, { helpInfos: holding.helpers.map(helperText) });
});
