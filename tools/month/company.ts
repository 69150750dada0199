// What he does with others: the work of his union, and feasts.
import {
  ConsortiaApplyJoinConsortiaPro,
  ConsortiaBeginBossFightPro,
  ConsortiaDonateConsortiaMoneyPro,
  ConsortiaGetCallBossListOkPro,
  ConsortiaGetCallBossListPro,
  ConsortiaUpConsortiaSkillLevelPro,
} from '@script/proto/consortia';
import {
  FriendAddFriendPro,
  FriendGetFriendListPro,
  FriendGetFriendRecommendListOkPro,
  FriendGetFriendRecommendListPro,
  FriendGetInviteListPro,
  FriendReceiveGiftPro,
  FriendSendGiftPro,
} from '@script/proto/friend';
import {
  GvgPartyBeginPro,
  GvgPartyBoxPro,
  GvgPartyFightPro,
  GvgPartyGetListPro,
  GvgPartyJoinPro,
  GvgPartyReceiveAllPro,
  GvgPartyRedReceivePro,
} from '@script/proto/gvg';
import { feasts, moodOf, tableOf } from '../../server/feasts';
import { idsIn } from '../../server/frame';
import { circle, friendsOf } from '../../server/friends';
import { artOf, unionOf } from '../../server/unions';
import type { Hand } from './hand';

const UNIONS = 12,
  FRIENDS = 20,
  CURRENT = -1,
  /** of feasts, and of gifts */
  CHEAPEST = 1,
  BOXES = [1, 2, 3];

/** He gives coins and jade, strikes at the boss, and studies the cheapest art: the shop gets the rest of his merit. */
export function serveUnion(hand: Hand) {
  const { player } = hand;
  for (let consortiaId = 1; consortiaId < UNIONS && !unionOf(player.id); consortiaId++)
    hand.does(ConsortiaApplyJoinConsortiaPro, { consortiaId });
  const union = unionOf(player.id);
  if (!union) return;
  for (const donateType of [1, 2]) hand.does(ConsortiaDonateConsortiaMoneyPro, { donateType });
  for (;;) {
    const { curBossId: bossId = 0 } =
      hand.hears(ConsortiaGetCallBossListPro, { bossId: CURRENT }, ConsortiaGetCallBossListOkPro) ?? {};
    if (!hand.does(ConsortiaBeginBossFightPro, { bossId })) break;
  }
  const [cheapest] = idsIn(union.arts).sort(
    (one, other) => artOf(union, one).row.level_cost - artOf(union, other).row.level_cost,
  );
  if (cheapest) hand.does(ConsortiaUpConsortiaSkillLevelPro, { consortiaSkillId: cheapest });
}

/** those who ask for his friendship, and those who have come about as far */
export function greet(hand: Hand) {
  const { player } = hand;
  hand.does(FriendGetInviteListPro);
  hand.does(FriendAddFriendPro, { playerId: circle(player).asking });
  const near = hand.hears(
    FriendGetFriendRecommendListPro,
    {},
    FriendGetFriendRecommendListOkPro,
  )?.playerInfoJson;
  if (friendsOf(player).length < FRIENDS)
    hand.does(FriendAddFriendPro, { playerId: near?.map(card => JSON.parse(card).id) });
  hand.does(FriendGetFriendListPro);
  hand.does(FriendSendGiftPro, { friendId: friendsOf(player) });
  hand.does(FriendReceiveGiftPro, { friendId: friendsOf(player) });
}

/** Once a day he opens his own doors; otherwise he goes where it is merriest. */
export function dine(hand: Hand, isHost: boolean) {
  if (tableOf(hand.player)) return;
  if (isHost && hand.does(GvgPartyBeginPro, { partyId: CHEAPEST })) return;
  hand.does(GvgPartyGetListPro);
  const merriest = feasts().toSorted((one, other) => moodOf(other) - moodOf(one));
  merriest.some(({ host }) => hand.does(GvgPartyJoinPro, { playerId: host, partyGift: CHEAPEST }));
}
/** what the feast has brought while he was there */
export function leaveTable(hand: Hand) {
  const feast = tableOf(hand.player);
  if (!feast) return;
  hand.does(GvgPartyFightPro);
  for (const { index } of feast.envelopes) hand.does(GvgPartyRedReceivePro, { index });
  if (feast.host === hand.player.id) hand.does(GvgPartyReceiveAllPro);
  for (const sort of BOXES) hand.does(GvgPartyBoxPro, { sort });
}
