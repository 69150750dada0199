// The lucky draw: jade for more jade. Each draw costs more and may bring more; money opens the last ones.
import { LUCKY_SHARES } from '@content/draws';
import { rowsOf } from '@content/tables';
import { ActId } from '@script/names/enums/activities';
import { CCYID } from '@script/names/enums/goods';
import {
  ActivitiesGetLuckyTemplateInfoOkPro,
  ActivitiesGetLuckyTemplateInfoPro,
  ActivitiesReceiveLuckyTemplateOkPro,
  ActivitiesReceiveLuckyTemplatePro,
} from '@script/proto/activities';
import { festival, isRunning } from './activities';
import { type Player, deeds, deedsToday, draw, on, random, refuse, reply } from './frame';
import { rumours } from './luck';
import { onPurchase } from './purchase';

const DRAWS = rowsOf('LuckRewardConfig'),
  chances = LUCKY_SHARES.map(([chance]) => chance);

const paid = (player: Player) => deeds(player).recharge ?? 0,
  luck = festival('lucky', ActId.luckyLottery, player => ({
    draws: 0,
    /** yuan that had been paid before the festival */
    before: paid(player) - (deedsToday(player).recharge ?? 0),
  })),
  winners = rumours('luckyNews', chance => amount(DRAWS[Math.floor(chance() * 5)]!, chance));

/** the price comes back, and something with it */
function amount({ cost, max_diamond }: (typeof DRAWS)[number], chance = random) {
  const [, from, to] = LUCKY_SHARES[draw(chances, chance)]!;
  return cost + Math.round(((max_diamond - cost) * (from + (to - from) * chance())) / 100);
}

// a day's payments count, even if he has not looked in before
onPurchase(player => void (isRunning(player, ActId.luckyLottery) && luck(player)));
on(ActivitiesGetLuckyTemplateInfoPro, player =>
  reply(ActivitiesGetLuckyTemplateInfoOkPro, {
    rechargeNum: paid(player) - luck(player).before,
    num: luck(player).draws,
    history: winners.list(),
  }),
);
on(ActivitiesReceiveLuckyTemplatePro, player => {
  const mine = luck(player),
    row = DRAWS[mine.draws];
  if (!row || paid(player) - mine.before < row.recharge) return refuse('次数不足');
  player.pay(CCYID.JADE, row.cost);
  mine.draws++;
  const won = amount(row);
  winners.tell(player.name, won);
  return reply(ActivitiesReceiveLuckyTemplateOkPro, player.grant(CCYID.JADE, won));
});
