// Escorts of grain carts: players send them, raise their grade, and intercept those of others.
import { rowsOf, settings } from '@content/tables';
import { CCYID } from '@script/names/enums/goods';
import { redDotType } from '@script/names/enums/redDots';
import { MOST_INTERCEPTIONS } from '@script/names/enums/rules';
import { Tunable } from '@script/names/enums/tunables';
import { GradeRequest, EscortLog } from '@script/names/enums/wire';
import {
  PvpBeginPvpDefendPlaceOkPro,
  PvpBeginPvpDefendPlacePro,
  PvpGetPvpDefendOkPro,
  PvpGetPvpDefendPlaceListOkPro,
  PvpGetPvpDefendPlaceListPro,
  PvpGetPvpDefendPro,
  PvpGetPvpDefendRecordListOkPro,
  PvpGetPvpDefendRecordListPro,
  PvpReceivePvpDefendPlaceOkPro,
  PvpReceivePvpDefendPlacePro,
  PvpRobPlayerDefendOkPro,
  PvpRobPlayerDefendPro,
} from '@script/proto/pvp';
import { armyOf, armyOfLord } from './armies';
import { fight } from './battle';
import { type Cart, WAY, cartOf, road, stable, stop, stopsOf, travellers } from './escort-road';
import {
  type Player,
  atRollCall,
  between,
  deeds,
  deedsToday,
  everybody,
  now,
  on,
  part,
  pick,
  playerOf,
  profile,
  random,
  refuse,
  reply,
} from './frame';
import { gradeOf } from './grades';
import { lordWith } from './lords';
import { redDot } from './reddots';
import { nameOf, unionOf } from './unions';

/**
 * Grades count from 1, so the row of a grade is GRADES[grade - 1] and the number of rows is also
 * the highest grade. Adding a row to the table raises HIGHEST with it.
 */
const GRADES = rowsOf('DefendConfig'),
  HIGHEST = GRADES.length,
  /** how often a refreshed cart is a better one */
  LUCK = 0.5,
  numbersOf = (id: Tunable) => {
    // value3 is passed over: callers get value1, value2 and value4, in that order, and may take
    // fewer than three.
    const { value1, value2, value4 } = settings(id);
    return [value1, value2, value4].map(Number) as [number, number, number];
  },
  [ESCORTS, INTERCEPTIONS, BEST_CART] = numbersOf(Tunable.Escorts),
  [VIP, AT_ONCE] = numbersOf(Tunable.EscortHours);

interface Entry {
  type: EscortLog;
  /** the lord on the other side */
  other: number;
  /**
   * The grade of the cart at that moment, since the cart itself is gone once it is unloaded.
   */
  grade: number;
  /** whether the interception succeeded */
  won: boolean;
  /**
   * For an ambush this is when it fell due, not when somebody looked and it was fought out.
   */
  time: number;
}
const KEPT = 30,
  log = part('escortLog', () => ({ entries: [] as Entry[] })),
  today = part('interceptions', () => ({ made: 0 }), 'daily');
// Entries hold only the id of the other lord, and his name is looked up when the list is sent, so
// entries about lords who are gone have to go too.
atRollCall(isGone => {
  for (const player of everybody())
    log(player).entries = log(player).entries.filter(({ other }) => !isGone(other));
});
/**
 * Newest first: with 30 entries kept, the 31st pushes out the oldest. Callers must therefore note
 * events in the order in which they happened.
 */
function note(player: Player, entry: Entry) {
  log(player).entries = [entry, ...log(player).entries].slice(0, KEPT);
}
on(PvpGetPvpDefendRecordListPro, player => {
  // Ambushes that have fallen due are fought out first, so that they already stand in the log read
  // below.
  meetRaiders(player);
  const { entries } = log(player);
  return reply(PvpGetPvpDefendRecordListOkPro, {
    logTypes: entries.map(({ type }) => type),
    otherNames: entries.map(({ other }) => nameOf(other)),
    defends: entries.map(({ grade }) => grade),
    results: entries.map(({ won }) => won),
    createTimes: entries.map(({ time }) => time),
  });
});

/** how often simulated lords lie in wait for a cart at each of two places */
const AMBUSH = 0.6,
  /** those who dare are not much stronger than its owner, and as strong as possible */
  DARING = 1.2,
  RAIDERS = 8,
  layAmbushes = () =>
    [0, 1]
      .filter(() => random() < AMBUSH)
      .map(half => now() + between((half * WAY) / 2 + 30, ((half + 1) * WAY) / 2 - 30));
/** what has befallen his cart since somebody last looked */
function meetRaiders(player: Player) {
  // Ambushes are only times, laid when the cart sets out. Nothing happens at those times
  // themselves: the fights are made up for here, so whoever reads or changes a cart or its log has
  // to call this first.
  const state = stable(player),
    { cart } = state,
    due = state.ambushes.filter(time => time <= now());
  if (!due.length) return;
  // An owner with a power of 1000 meets raiders below 1200. Taking the last eight yields the
  // strongest only as long as travellers() lists lords by rising power.
  const most = DARING * player.figure('power'),
    raiders = travellers()
      .filter(({ power }) => power < most)
      .slice(-RAIDERS);
  // Due ambushes are struck off before the next check, so they lapse for good even if there is no
  // cart or nobody dares.
  state.ambushes = state.ambushes.filter(time => time > now());
  if (!cart || !raiders.length) return;
  // The room left is worked out once, before the first stop. A cart already stopped as often as
  // allowed gives slice(0, 0), and nobody fights.
  for (const time of due.slice(0, MOST_INTERCEPTIONS - stopsOf(cart))) {
    // The raider's army comes first, so won means that the raider has won.
    const { id: other } = pick(raiders),
      { won } = fight(armyOfLord(other)!, armyOfLord(player.id)!);
    stop(cart);
    // Called only for what it takes off the cart; a simulated raider is granted nothing.
    if (won) plunder(cart);
    note(player, { type: EscortLog.Intercepted, other, grade: cart.grade, won, time });
  }
}

/** Whoever wins carries off a share of the load. What the best carts lose is replaced. */
const LOOT = 0.2;
function plunder(cart: Cart) {
  // A load of 100|7 yields loot of 20|2, as shares are rounded up, and leaves 80|5. The next
  // raider takes his fifth of that remainder. A cart of the highest grade yields the same loot but
  // keeps 100|7.
  const load = cart.nums.split('|').map(Number),
    loot = load.map(num => Math.ceil(LOOT * num));
  if (cart.grade < HIGHEST) cart.nums = load.map((num, i) => num - loot[i]!).join('|');
  return loot.join('|');
}

/**
 * A cart that has arrived stays in the stable until it is unloaded. This only looks, so the red
 * dot can ask without changing anything.
 */
const arrived = (player: Player) => {
  const { cart } = stable(player);
  return cart && cart.end <= now() ? cart : undefined;
};
redDot(redDotType.Escort, player => !!arrived(player));
/** A cart that has arrived brings its reward as soon as its owner looks. */
function comeHome(player: Player) {
  // Raiders come before the unloading, or the owner would be paid for goods lost on the way. The
  // result holds one reply or none, so that callers can spread it into theirs.
  meetRaiders(player);
  const cart = arrived(player);
  return cart ? [unload(player, cart)] : [];
}
function unload(player: Player, { ids, nums }: Cart) {
  // The stable is emptied as the load is granted, so a cart pays once.
  stable(player).cart = null;
  return reply(PvpReceivePvpDefendPlaceOkPro, player.grant(ids, nums));
}

on(PvpGetPvpDefendPlaceListPro, player => {
  // Loads and stops of all players' carts are brought up to date before they are listed.
  for (const other of everybody()) meetRaiders(other);
  // The player's own cart comes home before road() is asked. The sort then puts a cart of his
  // still under way first and leaves the others in their order.
  const home = comeHome(player),
    isOwn = ({ lord }: Cart) => Number(lord === player.id),
    carts = road().sort((one, other) => isOwn(other) - isOwn(one)),
    owners = carts.map(({ lord }) => lordWith(lord)!);
  const list = reply(PvpGetPvpDefendPlaceListOkPro, {
    playerIds: owners.map(({ id }) => id),
    playerNames: owners.map(({ name }) => name),
    consortiaNames: owners.map(({ id }) => unionOf(id)?.name ?? ''),
    combats: owners.map(({ power }) => `${power}`),
    itemIds: carts.map(({ ids }) => ids),
    itemNums: carts.map(({ nums }) => nums),
    defends: carts.map(({ grade }) => grade),
    robNums: carts.map(stopsOf),
    endTimes: carts.map(({ end }) => end),
    defendNum: deedsToday(player).escort ?? 0,
    robNum: today(player).made,
    allDefendNum: deeds(player).escort ?? 0,
  });
  return [...home, list];
});

on(PvpGetPvpDefendPro, (player, { operation }) => {
  const next = stable(player);
  // An operation of 0 asks for the grade without paying, which is allowed at the highest grade
  // too.
  if (operation && next.grade === HIGHEST) refuse('当前已是最高品质马车了');
  if (operation === GradeRequest.Refresh) {
    // The price depends on the present grade and is paid before the dice fall: a failed refresh
    // costs as much, but never lowers the grade.
    player.pay(CCYID.JADE, GRADES[next.grade - 1]!.refresh_num);
    if (random() < LUCK) next.grade++;
  } else if (operation === GradeRequest.Highest) {
    player.pay(CCYID.JADE, BEST_CART);
    next.grade = HIGHEST;
  }
  return reply(PvpGetPvpDefendOkPro, { defend: next.grade });
});

on(PvpBeginPvpDefendPlacePro, player => {
  // An arrived cart is unloaded first, otherwise it would block the next one.
  const home = comeHome(player),
    state = stable(player),
    { grade } = state;
  if (state.cart) refuse('粮车尚在途中');
  if ((deedsToday(player).escort ?? 0) >= ESCORTS) refuse('今日护送次数已用完，请明日再来');
  // somebody has to guard it
  armyOfLord(player.id);
  player.pay(CCYID.DIAMONDS, gradeOf(player).defend_cost_num);
  // The new cart takes the grade read above, while the stable falls back to 1 for the one after.
  // Each half of WAY has at most one ambush, at least 30 seconds from either end of that half, so
  // the times are in rising order.
  Object.assign(state, { grade: 1, cart: cartOf(player, grade), ambushes: layAmbushes() });
  note(player, { type: EscortLog.Start, other: 0, grade, won: true, time: now() });
  player.did('escort');
  return [...home, reply(PvpBeginPvpDefendPlaceOkPro)];
});
on(PvpReceivePvpDefendPlacePro, player => {
  // An arrived cart is free; only one still under way needs the VIP level and jade.
  const [home] = comeHome(player);
  if (home) return home;
  const cart = stable(player).cart ?? refuse('没有在途的粮车');
  if (profile(player).vip < VIP) refuse(`达到vip${VIP}后即可快速完成`);
  player.pay(CCYID.JADE, AT_ONCE);
  return unload(player, cart);
});

on(PvpRobPlayerDefendPro, (player, { playerId }) => {
  // There is no victim when the cart belongs to a simulated lord: then no ambushes are settled and
  // no entry is written for him.
  const cart = road().find(({ lord }) => lord === playerId) ?? refuse('粮车已平安抵达'),
    victim = playerOf(playerId);
  if (victim === player) refuse('您不可拦截自己的镖车');
  // Ambushes come before the count of stops, as they may use up the last one.
  if (victim) meetRaiders(victim);
  if (stopsOf(cart) >= MOST_INTERCEPTIONS) refuse('已达到拦截最大数');
  if (today(player).made >= INTERCEPTIONS) refuse('今日拦截次数已用完');
  // Both the attempt and the stop count before the fight, whoever wins it.
  today(player).made++;
  stop(cart);
  const { won, record } = fight(armyOf(player), armyOfLord(playerId)!),
    entry = { grade: cart.grade, won, time: now() };
  note(player, { ...entry, type: EscortLog.Intercept, other: playerId });
  if (victim) note(victim, { ...entry, type: EscortLog.Intercepted, other: player.id });
  // plunder lightens the cart and returns the loot to be granted. After a defeat, spreading false
  // adds nothing to the reply.
  return reply(PvpRobPlayerDefendOkPro, { ...record, ...(won && player.grant(cart.ids, plunder(cart))) });
});
