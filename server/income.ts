// Coins that the sect earns while its master is away. He collects them when he comes back.
import { HOURS_AWAY } from '@script/names/enums/rules';
import {
  PlayerReceiveOffTimeIncomeOkPro,
  PlayerReceiveOffTimeIncomePro,
  PlayerSendOffTimeIncomePro,
} from '@script/proto/player';
import { COINS, coins, mirror, now, on, onEnter, onLeave, part, refuse, regrow, reply } from './frame';

const LONGEST = HOURS_AWAY * 3600,
  /** who is back so soon has lost his connection: his coins simply went on growing */
  SHORT = 60;
const away = part('away', () => ({
  /** how long he was away in all */
  whole: 0,
  /** and for how long of that the coins have come */
  seconds: 0,
  coins: 0,
}));

onLeave(player => regrow(coins(player)));
onEnter(player => {
  const stock = coins(player),
    waiting = away(player),
    seconds = now() - stock.since;
  if (seconds < SHORT) return;
  const counted = Math.min(seconds, LONGEST - waiting.seconds);
  waiting.whole += seconds;
  waiting.seconds += counted;
  waiting.coins += Math.floor(counted * stock.rate);
  stock.since = now();
});
mirror(away, (player, _, isEntering) => {
  const { whole, coins } = away(player);
  return isEntering && coins
    ? reply(PlayerSendOffTimeIncomePro, { offTime: whole, receiveNow: `${coins}` })
    : [];
});

on(PlayerReceiveOffTimeIncomePro, player => {
  const waiting = away(player),
    earned = waiting.coins;
  if (!earned) refuse('没有可领取的收益');
  Object.assign(waiting, { whole: 0, seconds: 0, coins: 0 });
  return reply(PlayerReceiveOffTimeIncomeOkPro, player.grant(COINS, earned));
});
