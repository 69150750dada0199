// The list of friends, and the small gifts that they make each other once a day.
import { gift } from '@content/goods';
import { redDotType } from '@script/names/enums/redDots';
import {
  FriendGetFriendListOkPro,
  FriendGetFriendListPro,
  FriendReceiveGiftOkPro,
  FriendReceiveGiftPro,
  FriendSendGiftOkPro,
  FriendSendGiftPro,
} from '@script/proto/friend';
import {
  type Player,
  atRollCall,
  dropFrom,
  everybody,
  on,
  onBeat,
  part,
  playerOf,
  refuse,
  reply,
  sequence,
  today,
} from './frame';
import { MOST_FRIENDS, circle, friendsOf } from './friends';
import { awaySince, cardOf, isHere, lordWith } from './lords';
import { neighbourOf } from './neighbours';
import { redDot } from './reddots';

const GIFT = gift('仙玉 2'),
  MOST_A_DAY = 20,
  /** of the simulated friends so many make a gift on a day */
  GENEROUS = 0.4;

/**
 * The client gets these as the numbers 0, 1 and 2 in sendGiftStatus, so their order must stay.
 */
enum Gift {
  CanSend,
  Waits,
  Sent,
}
/**
 * What counts for one day stands apart from the parcels, which must outlast the night until they
 * are taken.
 */
const gifts = part(
    'friendGifts',
    () => ({
      sentTo: [] as number[],
      takenFrom: [] as number[],
      /** simulated friends who have thought of him today, or not */
      decided: [] as number[],
      /** older servers forgot over night who had made one */
      from: [] as number[],
    }),
    'daily',
  ),
  /** how many of each friend wait until they are taken */
  parcels = part('friendParcels', (): Record<number, number> => ({})),
  bring = (player: Player, from: number) => void (parcels(player)[from] = (parcels(player)[from] ?? 0) + 1);
atRollCall(isGone => {
  for (const player of everybody()) {
    // Emptying the old list while walking what was cut out turns each note into a parcel just
    // once, even if this runs again.
    for (const id of gifts(player).from.splice(0))
      if (!gifts(player).takenFrom.includes(id)) bring(player, id);
    dropFrom(parcels(player), isGone);
  }
});
/** Each simulated friend makes up his mind once a day, and sends nothing while his last gift waits. */
function hearFriends(player: Player) {
  const { decided } = gifts(player);
  for (const id of circle(player).friends) {
    if (!neighbourOf(id) || decided.includes(id)) continue;
    // Noted before the draw, so that a no is final for the day as well.
    decided.push(id);
    // The seed is made of day and friend, so the same pair gives the same draw. A draw of 0.39
    // brings a gift, 0.4 does not.
    if (!parcels(player)[id] && sequence(today() * 7 + id)() < GENEROUS) bring(player, id);
  }
}
onBeat(hearFriends);

function giftOf(player: Player, id: number) {
  const { sentTo, takenFrom } = gifts(player);
  // A waiting gift hides whether he has sent one himself. Once 20 are taken today, parcels stay
  // put but no longer show as waiting.
  if (parcels(player)[id] && takenFrom.length < MOST_A_DAY) return Gift.Waits;
  return sentTo.includes(id) ? Gift.Sent : Gift.CanSend;
}
/**
 * Goes through present friends, so the parcel of someone who is no longer a friend can't be taken
 * unless they become friends again.
 */
const waiting = (player: Player) => circle(player).friends.filter(id => giftOf(player, id) === Gift.Waits);
redDot(redDotType.CanReceive, player => waiting(player).length > 0);

on(FriendGetFriendListPro, player => {
  // Comes before hearFriends, because it lets in simulated lords whose answer is due, and these
  // may then bring a gift at once.
  const friends = friendsOf(player),
    { sentTo, takenFrom } = gifts(player);
  hearFriends(player);
  return reply(FriendGetFriendListOkPro, {
    friendCount: friends.length,
    maxFriendCount: MOST_FRIENDS,
    playerInfoJson: friends.map(id => cardOf(lordWith(id)!)),
    sendGiftStatus: friends.map(id => giftOf(player, id)),
    online: friends.map(isHere),
    offTimes: friends.map(awaySince),
    receiveNum: takenFrom.length,
    maxReceiveNum: MOST_A_DAY,
    sendNum: sentTo.length,
    maxSendNum: MOST_A_DAY,
  });
});

on(FriendSendGiftPro, (player, { friendId }) => {
  // Filtering his own friends drops strangers and repeated ids from the request. With 18 sent and
  // 5 open, the first 2 in the order of his list get one.
  const { sentTo } = gifts(player),
    free = MOST_A_DAY - sentTo.length,
    open = circle(player).friends.filter(id => friendId.includes(id) && !sentTo.includes(id));
  if (!circle(player).friends.length) refuse('还没有好友，先去结交几位吧');
  if (free < 1) refuse('今日赠礼次数已用完');
  if (!open.length) refuse('今日已为好友备过礼了');
  for (const id of open.slice(0, free)) {
    sentTo.push(id);
    const other = playerOf(id);
    if (other) bring(other, player.id);
  }
  return reply(FriendSendGiftOkPro);
});
on(FriendReceiveGiftPro, (player, { friendId }) => {
  // Takes one parcel from each friend, even where several wait. The cut is needed because giftOf
  // checks the limit for each friend alone: with 18 taken and 5 waiting, 2 are left.
  const { takenFrom } = gifts(player),
    taken = waiting(player)
      .filter(id => friendId.includes(id))
      .slice(0, MOST_A_DAY - takenFrom.length);
  if (!taken.length) refuse('没有可领取的礼物');
  takenFrom.push(...taken);
  // Can't fall below zero, since each id taken had a parcel waiting. The states in the reply are
  // worked out after this, so a friend with a second parcel still shows as waiting.
  for (const id of taken) parcels(player)[id]!--;
  return reply(FriendReceiveGiftOkPro, {
    ...player.grant(GIFT.ids, GIFT.nums, taken.length),
    receiveMaxNum: takenFrom.length,
    receivePlayerIds: taken,
    sendGiftStatus: taken.map(id => giftOf(player, id)),
  });
});
