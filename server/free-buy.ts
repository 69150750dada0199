// Packs whose price comes back by letter after some days.
import { rowsOf } from '@content/tables';
import { ActId } from '@script/names/enums/activities';
import { CCYID } from '@script/names/enums/goods';
import {
  ActivitiesBuyFreeBuyOkPro,
  ActivitiesBuyFreeBuyPro,
  ActivitiesGetFreeBuyInfoOkPro,
  ActivitiesGetFreeBuyInfoPro,
} from '@script/proto/activities';
import { activityTimes, checkRunning } from './activities';
import { on, onDay, part, refuse, reply, today } from './frame';
import { sendLetter } from './mail';

const PACKS = rowsOf('FreeBuyConfig');
/** by pack: the day on which its price comes back; 0 once it has */
const bought = part('freeBuy', (): Record<number, number> => ({}));

on(ActivitiesGetFreeBuyInfoPro, player =>
  reply(ActivitiesGetFreeBuyInfoOkPro, {
    buyFlag: PACKS.map(({ id }) => id in bought(player)),
    endTime: activityTimes(player, ActId.ZeroDollarsBuy).end,
  }),
);
on(ActivitiesBuyFreeBuyPro, (player, { freeBuyId }) => {
  const pack = PACKS.find(({ id }) => id === freeBuyId) ?? refuse('没有这件商品');
  checkRunning(player, ActId.ZeroDollarsBuy);
  // Asks whether an entry exists, not whether it is truthy, so a pack already paid back, whose day
  // is 0, still counts as bought.
  if (pack.id in bought(player)) refuse('已购买');
  player.pay(CCYID.JADE, pack.cost_item_num);
  // Noted after the payment, so a refused payment leaves no day behind. Bought on day 100 with a
  // return_day of 7, the pack falls due on day 107.
  bought(player)[pack.id] = today() + pack.return_day;
  return reply(ActivitiesBuyFreeBuyOkPro, player.grant(pack.item_id, pack.item_num));
});
onDay(player => {
  for (const { id, name, return_num } of PACKS) {
    const day = bought(player)[id];
    // Skips packs without an entry and those set to 0. Comparing by order still pays a pack due on
    // day 107 when this first runs on day 110.
    if (!day || day > today()) continue;
    bought(player)[id] = 0;
    sendLetter(player, {
      from: '司库',
      title: `${name}返还`,
      text: `掌门当日购下的「${name}」已满期限，${return_num}仙玉如数奉还，请查收。`,
      ids: `${CCYID.JADE}`,
      nums: `${return_num}`,
    });
  }
});
