// What players say to the operator, and the gift codes that he gives out.
import { GIFT_CODES } from '@content/gift-codes';
import {
  AdminReactionMessageOkPro,
  AdminReactionMessagePro,
  AdminReceiveActiveCodeOkPro,
  AdminReceiveActiveCodePro,
} from '@script/proto/admin';
import { on, part, refuse, reply, takeOnce } from './frame';

const redeemed = part('gift-codes', () => ({ codes: [] as string[] }));

on(AdminReceiveActiveCodePro, (player, { activeCode }) => {
  // the trimmed text is also what is noted, so added spaces do not make a used code new
  const code = activeCode.trim();
  // own keys alone count, or 'constructor' would be found on the prototype
  if (!Object.hasOwn(GIFT_CODES, code)) refuse('礼包码无效');
  // stands before the grant, so a repeated code throws before any goods are given
  takeOnce(redeemed(player).codes, code, '此礼包码已经领取过');
  const { ids, nums } = GIFT_CODES[code]!;
  return reply(AdminReceiveActiveCodeOkPro, player.grant(ids, nums));
});

on(AdminReactionMessagePro, (player, { message }) => {
  // as JSON a message with line breaks stays on one line of the log
  console.log('feedback:', player.id, JSON.stringify(message));
  return reply(AdminReactionMessageOkPro, { message });
});
