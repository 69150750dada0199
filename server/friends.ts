// Friends, and players whom one does not want to hear. Simulated lords answer a request after a while, and ask for
// friendship themselves now and then; players answer when they are here.
import { redDotType } from '@script/names/enums/redDots';
import { MOST_BLOCKED } from '@script/names/enums/rules';
import { Contact } from '@script/names/enums/wire';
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
  FriendGetFriendRecommendListOkPro,
  FriendGetFriendRecommendListPro,
  FriendGetFriendStatusOkPro,
  FriendGetInviteListOkPro,
  FriendGetInviteListPro,
  FriendRejectFriendOkPro,
  FriendRejectFriendPro,
  FriendSearchFriendOkPro,
  FriendSearchFriendPro,
} from '@script/proto/friend';
import {
  type Player,
  atRollCall,
  dropFrom,
  everybody,
  mirror,
  now,
  on,
  onEnter,
  part,
  pick,
  playerOf,
  random,
  refuse,
  reply,
  sequence,
} from './frame';
import { type Lord, awaySince, cardOf, isHere, lordWith, lords } from './lords';
import { neighbours } from './neighbours';
import { redDot } from './reddots';

export const MOST_FRIENDS = 50;
/**
 * MOST_ASKING holds back the simulated lords who ask on entering; requests between players don't
 * look at it.
 */
const MOST_ASKING = 10,
  RECOMMENDED = 8,
  /** seconds after which a simulated lord answers, the next one a little later; and after which another one asks */
  THINKING = 45,
  PAUSE = 6 * 3600;

/**
 * Between two players friendship stands in both lists, and a request stands in asked on one side
 * and, unless blocked, in asking on the other. Whatever changes one side has to change the other.
 * In asked, 0 marks a player, who answers himself.
 */
export const circle = part('friends', () => ({
  friends: [] as number[],
  /** players who asked for friendship and wait for an answer */
  asking: [] as number[],
  /** whom the player has asked, and when a simulated one will answer */
  asked: {} as Record<number, number>,
  blocked: [] as number[],
  turn: 0,
}));
// Ids of those who are gone must leave every list, or they would go on filling places that count
// towards the limits.
atRollCall(isGone => {
  for (const mine of everybody().map(circle)) {
    for (const list of ['friends', 'asking', 'blocked'] as const)
      mine[list] = mine[list].filter(id => !isGone(id));
    dropFrom(mine.asked, isGone);
  }
});
export const blockedBy = (player: Player) => circle(player).blocked;

/**
 * Gives a new list and leaves the old one as it was, so the result has to be assigned.
 */
const without = (list: number[], id: number) => list.filter(other => other !== id),
  cards = (ids: number[]) =>
    ids.flatMap(id => {
      // An id without a lord is left out instead of failing the whole reply.
      const lord = lordWith(id);
      return lord ? [cardOf(lord)] : [];
    });
/** Simulated lords whose time has come have made up their minds. */
const answering = (player: Player) =>
  Object.entries(circle(player).asked).flatMap(([id, due]) => (due && due <= now() ? [+id] : []));
/**
 * Reading the list is what makes due answers count: no timer runs for them. The result is the kept
 * list itself, not a copy.
 */
export function friendsOf(player: Player) {
  const mine = circle(player);
  for (const id of answering(player)) {
    // The request is used up even when the list is full and the lord can't be added.
    delete mine.asked[id];
    if (mine.friends.length < MOST_FRIENDS && !mine.friends.includes(id)) mine.friends.push(id);
  }
  return mine.friends;
}
mirror(
  player => {
    const { friends, asking } = circle(player);
    // Includes the due answers, since time alone changes them: once a lord's moment has passed,
    // this value differs from the last one told and the client gets news. They are just read here,
    // and friendsOf moves them.
    return { friends, answering: answering(player), asking };
  },
  (_, changed: string[], isEntering) =>
    isEntering
      ? []
      : reply(FriendGetFriendStatusOkPro, {
          newFriend: changed.some(part => part !== 'asking'),
          newInvite: changed.includes('asking'),
        }),
);

/**
 * An open request in either direction already makes someone no stranger, so he is neither
 * recommended nor sent to ask.
 */
const isStranger = (player: Player, id: number) => {
  const { friends, asking, asked, blocked } = circle(player);
  return (
    id !== player.id &&
    !friends.includes(id) &&
    !asking.includes(id) &&
    !(id in asked) &&
    !blocked.includes(id)
  );
};
// a neighbour wants to know him
onEnter(player => {
  // One neighbour for each stretch of six hours, however often the player enters. At second
  // 1,000,000 the turn is 46, and 47 begins at 1,015,200. The seeded chance picks the same
  // neighbour throughout a stretch.
  const mine = circle(player),
    turn = Math.floor(now() / PAUSE),
    chance = sequence(player.id + turn);
  // With ten waiting, the turn is not noted, so a neighbour may still come in this stretch once
  // there is room.
  if (turn === mine.turn || mine.asking.length >= MOST_ASKING) return;
  // Noted before the pick is checked: if he turns out to be no stranger, nobody comes until the
  // next turn.
  mine.turn = turn;
  const { id } = pick(neighbours(), chance);
  if (isStranger(player, id)) mine.asking.push(id);
});
redDot(redDotType.FriendRequest, player => circle(player).asking.length > 0);

/** why he can't become a friend; nothing if he can */
function obstacle(player: Player, id: number) {
  const { friends, blocked, asking } = circle(player),
    other = playerOf(id);
  if (id === player.id) return '您不能加自己为好友';
  if (!lordWith(id)) return '查无此人';
  if (friends.includes(id)) return '你们已经是好友';
  if (blocked.includes(id)) return '对方在你的黑名单中';
  if (friends.length >= MOST_FRIENDS) return '好友已满';
  // The other's room matters when accepting, for just then does his list grow as well. A mere
  // request may go to someone whose list is full.
  if (asking.includes(id) && other && circle(other).friends.length >= MOST_FRIENDS) return '对方好友已满';
}
/** Accepts who has asked, else asks him. */
function befriend(player: Player, id: number) {
  // Expects that obstacle found nothing, as it checks neither limits nor blocks of its own player.
  const mine = circle(player),
    other = playerOf(id),
    theirs = other && circle(other);
  if (!mine.asking.includes(id)) {
    // An earlier request keeps its moment, so asking again doesn't restart the wait. With a random
    // of 0.5 a simulated lord answers after 90 seconds; the range is 45 to 135.
    mine.asked[id] ??= other ? 0 : now() + Math.round(THINKING * (1 + 2 * random()));
    // Someone who has blocked the player is not told, yet the asker gets the same answer as ever.
    if (theirs && !theirs.asking.includes(player.id) && !theirs.blocked.includes(player.id))
      theirs.asking.push(player.id);
    return '已递上名帖，静候佳音';
  }
  mine.asking = without(mine.asking, id);
  delete mine.asked[id];
  mine.friends.push(id);
  // Simulated lords keep no list of their own, so for them the player's side is enough.
  if (theirs) {
    theirs.friends.push(player.id);
    delete theirs.asked[player.id];
  }
  return '从此便是同道中人';
}
on(FriendAddFriendPro, (player, { playerId }) => {
  // Without repeats, the same id sent twice still counts as one wish and is refused with its
  // cause.
  const wanted = [...new Set(playerId)],
    said: string[] = [],
    done = wanted.filter(id => {
      // Checked just before each is accepted, so those accepted earlier in the request count: with
      // 48 friends and five waiting requests, two are accepted and three passed over.
      const cause = obstacle(player, id);
      if (cause && wanted.length === 1) refuse(cause);
      if (!cause) said.push(befriend(player, id));
      return !cause;
    });
  // Shows the words for the last one who succeeded, and refuses when nobody did.
  return reply(FriendAddFriendOkPro, { playerId: done, message: said.at(-1) ?? refuse('没有可结交的人') });
});
/** neither counts the other among his friends any more */
function separate(player: Player, id: number) {
  const other = playerOf(id);
  circle(player).friends = without(circle(player).friends, id);
  if (other) circle(other).friends = without(circle(other).friends, player.id);
}
/** those who have asked for his friendship may ask again */
function turnDown(player: Player, ids: number[]) {
  circle(player).asking = circle(player).asking.filter(id => !ids.includes(id));
  // Clears the other side's note too, or the one turned down would go on seeing his request as
  // open.
  for (const other of ids.map(playerOf)) if (other) delete circle(other).asked[player.id];
}
/** he no longer asks for the other one's friendship */
function withdraw(player: Player, id: number) {
  // The counterpart of turnDown: there the one asked ends the request, here the one who asked.
  const other = playerOf(id);
  delete circle(player).asked[id];
  if (other) circle(other).asking = without(circle(other).asking, player.id);
}
on(FriendDeleteFriendPro, (player, { friendId }) => {
  for (const id of friendId) separate(player, id);
  return reply(FriendDeleteFriendOkPro);
});
on(FriendGetInviteListPro, player => {
  const { asking } = circle(player);
  return reply(FriendGetInviteListOkPro, {
    friendCount: friendsOf(player).length,
    maxFriendCount: MOST_FRIENDS,
    playerInfoJson: cards(asking),
    inviteTimes: asking.map(() => 0),
  });
});
on(FriendRejectFriendPro, (player, { playerId }) => {
  turnDown(player, playerId);
  return reply(FriendRejectFriendOkPro);
});

/**
 * These numbers go to the client as friendStatus and status.
 */
const FRIEND = 1,
  ASKED = 0,
  NEITHER = 2;
function relation(player: Player, id: number) {
  // Comes first because friendsOf settles due answers: a lord whose wait is over counts as a
  // friend here and not as asked.
  if (friendsOf(player).includes(id)) return FRIEND;
  return id in circle(player).asked ? ASKED : NEITHER;
}
on(FriendSearchFriendPro, (player, { friendId, friendName }) => {
  // a name may be a number too
  const sought = friendId ? `${friendId}` : friendName.trim(),
    found = lordWith(friendId) ?? lords().find(({ name }) => name === sought) ?? refuse('查无此人'),
    { id } = found;
  return reply(FriendSearchFriendOkPro, {
    playerInfoJson: cardOf(found),
    offTime: awaySince(id),
    online: isHere(id),
    friendStatus: relation(player, id),
  });
});
/** strangers who have come about as far */
on(FriendGetFriendRecommendListPro, player => {
  // Takes the 32 nearest in level and draws 8 of them. Each gets its random number before the
  // sorting, so that comparisons stay consistent.
  const distance = ({ level }: Lord) => Math.abs(level - player.level),
    near = lords()
      .filter(({ id }) => isStranger(player, id))
      .sort((one, other) => distance(one) - distance(other))
      .slice(0, 4 * RECOMMENDED)
      .map(lord => ({ lord, chance: random() }))
      .sort((one, other) => one.chance - other.chance)
      .slice(0, RECOMMENDED)
      .map(({ lord }) => lord);
  return reply(FriendGetFriendRecommendListOkPro, {
    playerInfoJson: near.map(cardOf),
    offTimes: near.map(({ id }) => awaySince(id)),
    online: near.map(({ id }) => isHere(id)),
    status: near.map(() => NEITHER),
  });
});

on(ChatGetContactsListPro, player => {
  const { blocked } = circle(player);
  return reply(ChatGetContactsListOkPro, {
    playerInfos: cards(blocked),
    offTimes: blocked.map(awaySince),
  });
});
on(ChatAddContactsPro, (player, { actType, playerId }) => {
  const mine = circle(player);
  // Done for blocking too, so nobody stands in the list twice, and blocking someone again works
  // even when the list is full.
  mine.blocked = without(mine.blocked, playerId);
  // whoever has asked in vain while he was blocked may ask again
  turnDown(player, [playerId]);
  if (actType === Contact.Block) {
    if (playerId === player.id) refuse('您不能拉黑自己');
    if (!lordWith(playerId)) refuse('查无此人');
    if (mine.blocked.length >= MOST_BLOCKED) refuse('黑名单已满');
    mine.blocked.push(playerId);
    // Both steps are needed: the first ends a friendship, the second takes back his own request,
    // which the blocked player could otherwise still accept.
    separate(player, playerId);
    withdraw(player, playerId);
  }
  return reply(ChatAddContactsOkPro, { actType, playerId });
});
