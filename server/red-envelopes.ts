// Red envelopes for the levels that the sect reaches.
import { redDotType } from '@script/names/enums/redDots';
import {
  ActivityGetActivityRedPackOkPro,
  ActivityGetActivityRedPackPro,
  ActivityReceiveActivityRedPackOkPro,
  ActivityReceiveActivityRedPackPro,
} from '@script/proto/activity';
import { contentsOf } from './activities';
import { on, part, refuse, reply, takeOnce } from './frame';
import { redDot } from './reddots';

/** the activity of the envelopes */
const ENVELOPES = contentsOf(13),
  opened = part('redEnvelopes', () => ({ received: [] as number[] }));

// One open envelope is enough to light the dot, and a taken one no longer counts, so the dot goes
// out of reach only when no envelope is both earned and untaken.
redDot(redDotType.RedDot_1117, player =>
  ENVELOPES.some(
    ({ id, condition_num }) => player.level >= +condition_num && !opened(player).received.includes(id),
  ),
);

// Both lists follow the order of the same rows, so a flag belongs to the id at the same place.
on(ActivityGetActivityRedPackPro, player =>
  reply(ActivityGetActivityRedPackOkPro, {
    contentIds: ENVELOPES.map(({ id }) => id),
    receives: ENVELOPES.map(({ id }) => opened(player).received.includes(id)),
  }),
);
on(ActivityReceiveActivityRedPackPro, (player, { contentId }) => {
  // The id comes from the client. One that isn't in the table is refused here, before anything is
  // noted in `received`.
  const row = ENVELOPES.find(({ id }) => id === contentId) ?? refuse('没有这个红包');
  takeOnce(opened(player).received, contentId);
  if (player.level < +row.condition_num) refuse('宗门等级不足');
  return reply(ActivityReceiveActivityRedPackOkPro, player.grant(row.reward_item_ids, row.reward_item_num));
});
