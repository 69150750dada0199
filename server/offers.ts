// What is offered for money. This server takes none, so nobody has bought anything, and what has to be bought is not open.
import { rowsOf } from '@content/tables';
import {
  ActivitiesGetFirstRechargeInfoOkPro,
  ActivitiesGetFirstRechargeInfoPro,
  ActivitiesGetOpenRechargeInfoOkPro,
  ActivitiesGetOpenRechargeInfoPro,
  ActivitiesGetTimePackListOkPro,
  ActivitiesGetTimePackListPro,
  ActivitiesGetUnlimitedOkPro,
  ActivitiesGetUnlimitedPro,
} from '@script/proto/activities';
import {
  ActivityGetActivityEmployeePackOkPro,
  ActivityGetActivityEmployeePackPro,
} from '@script/proto/activity';
import { dayOf, on, profile, reply, today } from './frame';

const FIRST_TIER = 4,
  tiers = rowsOf('RechargeConfig').filter(({ type }) => type === FIRST_TIER);

on(ActivitiesGetFirstRechargeInfoPro, () =>
  reply(ActivitiesGetFirstRechargeInfoOkPro, {
    rechargeIds: tiers.map(({ id }) => id),
    rechargeSigns: tiers.map(() => false),
    // three days, none of them ready to be claimed
    fistRewards: tiers.map(() => '0|0|0'),
  }),
);
on(ActivitiesGetOpenRechargeInfoPro, player =>
  reply(ActivitiesGetOpenRechargeInfoOkPro, { openDay: 1 + today() - dayOf(profile(player).created) }),
);
on(ActivitiesGetTimePackListPro, () => reply(ActivitiesGetTimePackListOkPro));
on(ActivitiesGetUnlimitedPro, () => reply(ActivitiesGetUnlimitedOkPro));
on(ActivityGetActivityEmployeePackPro, () => reply(ActivityGetActivityEmployeePackOkPro));
