// Friends, and players whom one does not want to hear. A simulated lord accepts every friend; players answer themselves.
import {
  ChatAddContactsOkPro,
  ChatAddContactsPro,
  ChatGetContactsListOkPro,
  ChatGetContactsListPro,
} from '@script/proto/chat';
import {
  FriendAddFriendOkPro,
  FriendAddFriendPro,
  FriendDeleteFriendOkPro,
  FriendDeleteFriendPro,
  FriendGetFriendListOkPro,
  FriendGetFriendListPro,
} from '@script/proto/friend';
import { type Player, now, on, part, playerOf, profile, refuse, reply } from './frame';
import { cardOf, lordWith } from './lords';

const MOST_FRIENDS = 50,
  MOST_BLOCKED = 50,
  ONLINE = -1,
  BLOCK = 2;

const circle = part('friends', () => ({
  friends: [] as number[],
  /** players who asked for friendship and wait for an answer */
  asking: [] as number[],
  blocked: [] as number[],
}));
export const blockedBy = (player: Player) => circle(player).blocked;

const without = (list: number[], id: number) => list.filter(other => other !== id),
  cards = (ids: number[]) =>
    ids.flatMap(id => {
      const lord = lordWith(id);
      return lord ? [cardOf(lord)] : [];
    }),
  isHere = (id: number) => !!playerOf(id)?.client,
  /** when a lord was last seen; the simulated ones come by all the time */
  seen = (id: number) => {
    const player = playerOf(id);
    return player ? profile(player).seen : now() - 60 * (id % 100);
  };

on(FriendGetFriendListPro, player => {
  const { friends } = circle(player);
  return reply(FriendGetFriendListOkPro, {
    friendCount: friends.length,
    maxFriendCount: MOST_FRIENDS,
    playerInfoJson: cards(friends),
    sendGiftStatus: friends.map(() => 0),
    online: friends.map(isHere),
    offTimes: friends.map(seen),
  });
});

function befriend(player: Player, id: number) {
  const mine = circle(player);
  if (id === player.id) refuse('您不能加自己为好友');
  if (!lordWith(id)) refuse('查无此人');
  if (mine.friends.includes(id)) refuse('你们已经是好友');
  if (mine.blocked.includes(id)) refuse('对方在你的黑名单中');
  if (mine.friends.length >= MOST_FRIENDS) refuse('好友已满');
  const other = playerOf(id);
  if (other && !mine.asking.includes(id)) {
    const { asking, blocked } = circle(other);
    if (!asking.includes(player.id) && !blocked.includes(player.id)) asking.push(player.id);
    return '已递上名帖，静候佳音';
  }
  mine.asking = without(mine.asking, id);
  mine.friends.push(id);
  if (other && circle(other).friends.length >= MOST_FRIENDS) refuse('对方好友已满');
  if (other) circle(other).friends.push(player.id);
  return '从此便是同道中人';
}
on(FriendAddFriendPro, (player, { playerId }) => {
  const said = [...new Set(playerId)].map(id => befriend(player, id));
  return reply(FriendAddFriendOkPro, { playerId, message: said.at(-1) ?? refuse('查无此人') });
});
on(FriendDeleteFriendPro, (player, { friendId }) => {
  for (const id of friendId) {
    circle(player).friends = without(circle(player).friends, id);
    const other = playerOf(id);
    if (other) circle(other).friends = without(circle(other).friends, player.id);
  }
  return reply(FriendDeleteFriendOkPro);
});

on(ChatGetContactsListPro, player => {
  const { blocked } = circle(player);
  return reply(ChatGetContactsListOkPro, {
    playerInfos: cards(blocked),
    offTimes: blocked.map(id => (isHere(id) ? ONLINE : seen(id))),
  });
});
on(ChatAddContactsPro, (player, { actType, playerId }) => {
  const mine = circle(player);
  mine.blocked = without(mine.blocked, playerId);
  if (actType === BLOCK) {
    if (playerId === player.id || !lordWith(playerId)) refuse('查无此人');
    if (mine.blocked.length >= MOST_BLOCKED) refuse('黑名单已满');
    mine.blocked.push(playerId);
    mine.friends = without(mine.friends, playerId);
  }
  return reply(ChatAddContactsOkPro, { actType, playerId });
});
