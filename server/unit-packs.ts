// Famous guests, each for a week of the month with what he needs, once for every player.
import { rowsOf, settings } from '@content/tables';
import { ActId, ActSubType } from '@script/names/enums/activities';
import { Tunable } from '@script/names/enums/tunables';
import {
  ActivityGetActivityEmployeePackOkPro,
  ActivityGetActivityEmployeePackPro,
} from '@script/proto/activity';
import { checkRunning } from './activities';
import { meet } from './beauty';
import { on, reply } from './frame';
import { offer, once, timesBought } from './purchase';

/**
 * Products belong to an activity through config_id. GUESTS holds two lists split by bars that
 * match by place: the position of the BuyPartner id in value1 picks the beauty's id from value2,
 * so both lists must keep the same order.
 */
const ACTIVITIES = rowsOf('ActivitiesConfig').filter(row => row.sub_type === ActSubType.ACT_TYPE_SUB_1001),
  PRODUCTS = rowsOf('RechargeConfig').filter(row => ACTIVITIES.some(({ id }) => id === row.config_id)),
  /** the guest of each activity. Disciples and mounts are goods of their packs. */
  GUESTS = settings(Tunable.UnitPacks),
  BEAUTY = Number(GUESTS.value2.split('|')[GUESTS.value1.split('|').indexOf(`${ActId.BuyPartner}`)]),
  ALL = -1;

offer(
  PRODUCTS.map(({ id }) => id),
  {
    // Both conditions hold before a sale: the guest's activity is running for this player, and he
    // has not bought the pack yet.
    check(player, product) {
      checkRunning(player, product.config_id);
      once(player, product);
    },
    sold(player, { config_id }) {
      if (config_id === ActId.BuyPartner) meet(player, BEAUTY);
    },
  },
);
// An activityId of -1 asks for the packs of every guest. The three arrays match by index, and
// restNums is 1 before the purchase and 0 after it.
on(ActivityGetActivityEmployeePackPro, (player, { activityId }) => {
  const packs = PRODUCTS.filter(({ config_id }) => activityId === ALL || config_id === activityId);
  return reply(ActivityGetActivityEmployeePackOkPro, {
    activityIds: packs.map(({ config_id }) => config_id),
    rechargeIds: packs.map(({ id }) => id),
    restNums: packs.map(({ id }) => 1 - timesBought(player, id)),
  });
});
