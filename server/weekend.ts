// A gift on Saturday, Sunday and Monday for those who come.
import { ActId } from '@script/names/enums/activities';
import { redDotType } from '@script/names/enums/redDots';
import { GiftKind } from '@script/names/enums/wire';
import {
  ActivitiesGetWeeklyRewardInfoOkPro,
  ActivitiesGetWeeklyRewardInfoPro,
} from '@script/proto/activities';
import { contentsOf } from './activities';
import { on, part, refuse, reply, today } from './frame';
import { redDot } from './reddots';
import { onReward } from './rewards';

const GIFTS = contentsOf(ActId.loginWeekend),
  taken = part('weekend', () => ({ isReceived: false }), 'daily');

/** 1970 began with a Thursday; the gifts begin with Saturday's */
const giftOfToday = () => GIFTS[(today() + 5) % 7];

// Saturday, 3 January 1970, is day 2, and (2 + 5) % 7 is 0; Monday gives 2. Tuesday to Friday give
// 3 to 6, beyond the gifts, so no dot shows.
redDot(redDotType.LoginWeekend, player => !!giftOfToday() && !taken(player).isReceived);

// Tells only whether today's gift was taken: it is false on a day without a gift too.
on(ActivitiesGetWeeklyRewardInfoPro, player =>
  reply(ActivitiesGetWeeklyRewardInfoOkPro, { receive: taken(player).isReceived }),
);
onReward(GiftKind.Weekend, player => {
  // refuse throws, so below this line there is a gift.
  const gift = giftOfToday() ?? refuse('活动未开启');
  if (taken(player).isReceived) refuse('已领取');
  taken(player).isReceived = true;
  return player.grant(gift.reward_item_ids, gift.reward_item_num);
});
