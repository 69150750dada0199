// The player's record: all of it at the role login, and what changes later.
import { CCYID, GoodId } from '@script/names/enums/goods';
import { Checkbox } from '@script/names/enums/player';
import { NameType } from '@script/names/enums/wire';
import {
  PlayerGetPlayerInfoOkPro,
  PlayerGetPlayerInfoPro,
  PlayerRenameOkPro,
  PlayerRenamePro,
  PlayerUpdatePlayerInfoPro,
  PlayerUpdatePlayerMessageOkPro,
  PlayerUpdatePlayerMessagePro,
  PlayerUpdateStateOkPro,
  PlayerUpdateStatePro,
} from '@script/proto/player';
import {
  COINS,
  CURRENCIES,
  type Player,
  bag,
  coins,
  deeds,
  figure,
  mirror,
  on,
  part,
  playerOf,
  profile,
  purse,
  refuse,
  regrow,
  reply,
} from './frame';
import { blockedBy } from './friends';
import { salaryStatus } from './grades';
import { wornBy } from './looks';
import { cardOf, lordWith, namesTaken } from './lords';
import { isPersonName, isSectName, written } from './names';
import { neighbourOf } from './neighbours';
import { mainTask } from './tasks';

/**
 * Gathers a player's data into the full record, pushes an update when something followed has
 * changed, and handles names, declarations and options. The handlers write into the profile or the
 * options. A rename needs no push of its own, because the profile is among the things that mirror
 * follows. Options are split over a lasting part and a daily one, and statesOf joins them.
 */
const options = part('options', () => ({ states: [] as number[], declaration: '' })),
  /** of those that the player makes for one day */
  optionsOfToday = part('optionsOfToday', () => ({ states: [] as number[] }), 'daily'),
  isForToday = (state: number) => state === Checkbox.isAutoExchange;
/**
 * Lasting options come first, then today's. A daily state found in the lasting list is skipped, or
 * it would outlive its day.
 */
const statesOf = (player: Player) => [
  ...options(player).states.filter(state => !isForToday(state)),
  ...optionsOfToday(player).states,
];

figure('income', player => player.figure('cityIncome') + player.figure('childrenIncome'));

/**
 * Returns the trimmed name, which is the one to store. Trimming comes before both checks, so
 * spaces around a name that is taken do not make it a new one.
 */
export function checkName(wanted: string) {
  const name = wanted.trim();
  if (!isPersonName(name)) refuse('名字须为1至6个字，不含符号');
  if (namesTaken().has(name)) refuse('此名已有人使用');
  return name;
}

/**
 * Amounts travel as strings, and coinItemNum keeps the order of CURRENCIES.
 */
const moneyOf = (player: Player) => ({
  moneyId: COINS,
  moneyGold: `${player.owns(COINS)}`,
  coinItemId: CURRENCIES,
  coinItemNum: CURRENCIES.map(id => `${player.owns(id)}`),
});

export function recordOf(player: Player) {
  // The four item lists below are all mapped from this one array, so index i means the same bag
  // entry in each. The keys of the bag come out as strings and are turned back into numbers.
  const { name, sect, figure, level, vip } = profile(player),
    entries = Object.entries(bag(player));
  return {
    playerId: player.id,
    playerName: name,
    groupName: sect,
    status: salaryStatus(player),
    combat: `${player.figure('power')}`,
    roleId: figure,
    playerSex: figure,
    playerLevel: level,
    playerExp: `${player.owns(GoodId.Fame)}`,
    ...wornBy(player),
    playerIsVip: vip > 0,
    playerVipLevel: vip,
    consortiaId: player.figure('union'),
    ...moneyOf(player),
    playerItemIds: entries.map(([entry]) => +entry),
    itemIds: entries.map(([, item]) => item.id),
    itemNums: entries.map(([, item]) => item.num),
    extraJsons: entries.map(([, item]) => item.extra),
    ...mainTask(player),
    blackList: blockedBy(player),
    states: statesOf(player),
    pointId: player.figure('point'),
  };
}

/** Everything that the client's record follows. Coins that come by themselves change none of it. */
function followed(player: Player) {
  const income = player.figure('income');
  // The coins are regrown only when the rate differs. They are part of what is followed, so
  // touching them at each look could itself count as a change. This is also where a new income
  // reaches the rate at which coins come in.
  if (coins(player).rate !== income) regrow(coins(player), income);
  return {
    profile: profile(player),
    purse: purse(player),
    coins: coins(player),
    recharged: deeds(player).recharge,
    figures: (['power', 'childrenIncome', 'union', 'point'] as const).map(name => player.figure(name)),
  };
}
// Both income figures can hold fractions and are rounded down for the client, while the coins go
// on growing at the exact rate.
mirror(followed, player => {
  const { level, vip } = profile(player);
  return reply(PlayerUpdatePlayerInfoPro, {
    exp: `${player.owns(GoodId.Fame)}`,
    level,
    combat: `${player.figure('power')}`,
    consortiaId: player.figure('union'),
    ...moneyOf(player),
    vipLevel: vip,
    pointId: player.figure('point'),
    mineIncome: Math.floor(player.figure('cityIncome')),
    childrenIncome: Math.floor(player.figure('childrenIncome')),
    prestigeNum: player.owns(CCYID.Prestige),
    rechargeNum: deeds(player).recharge ?? 0,
    realRechargeNum: deeds(player).recharge ?? 0,
  });
});

/** what a lord says of himself */
export function declarationOf(id: number) {
  // An id that is not a player's must be a neighbour's, so callers have to rule out unknown ids
  // first, as the handler below does through lordWith.
  const player = playerOf(id);
  return player ? options(player).declaration : neighbourOf(id)!.declaration;
}
on(PlayerGetPlayerInfoPro, (_, { playerId }) => {
  const lord = lordWith(playerId) ?? refuse('查无此人');
  return reply(PlayerGetPlayerInfoOkPro, {
    playerInfoJson: cardOf(lord),
    message: declarationOf(playerId),
    currPointsId: lord.point,
  });
});

on(PlayerUpdatePlayerMessagePro, (player, { message: typed }) => {
  const message = written(typed, 2);
  // The limits apply to the text that written returns, not to what was typed.
  if (!message || message.length > 25) refuse('宣言须为1至25个字');
  options(player).declaration = message;
  return reply(PlayerUpdatePlayerMessageOkPro, { newMessage: message });
});

// Each branch checks the name, takes the card and only then stores the name. A bad name therefore
// costs no card, and a missing card leaves the old name in place.
on(PlayerRenamePro, (player, { nameType, newName: typed }) => {
  const newName = nameType === NameType.Player ? checkName(typed) : typed.trim();
  if (nameType === NameType.Player) {
    player.pay(GoodId.NameCard, 1);
    profile(player).name = newName;
  } else {
    if (!isSectName(newName)) refuse('宗门名称有误');
    player.pay(GoodId.SectCard, 1);
    profile(player).sect = newName;
  }
  return reply(PlayerRenameOkPro, { nameType, newName });
});

on(PlayerUpdateStatePro, (player, { stateId, change }) => {
  const kept = isForToday(stateId) ? optionsOfToday(player) : options(player);
  // Removing the state first serves both directions: switching off is done here, and switching on
  // twice still leaves one entry. With [5, 7], choosing 5 again gives [7, 5].
  kept.states = kept.states.filter(state => state !== stateId);
  if (change) kept.states.push(stateId);
  return reply(PlayerUpdateStateOkPro, { states: statesOf(player) });
});
