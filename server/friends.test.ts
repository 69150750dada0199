/*
 * Plays friendship, blocking, gifts, searches and the words of players through the requests a
 * client would send, and checks the replies. Each test brings in its own visitors with enterGame,
 * and the steps within a test build on one another. Where requests would be too slow a way to a
 * state, a test writes into the player's parts directly. Waiting times and new days are reached by
 * moving the clock.
 */
import { ChatAddContactsOkPro, ChatAddContactsPro } from '@script/proto/chat';
import {
  FriendAddFriendOkPro,
  FriendAddFriendPro,
  FriendDeleteFriendOkPro,
  FriendDeleteFriendPro,
  FriendGetFriendListOkPro,
  FriendGetFriendListPro,
  FriendGetFriendRecommendListOkPro,
  FriendGetFriendRecommendListPro,
  FriendGetInviteListOkPro,
  FriendGetInviteListPro,
  FriendReceiveGiftOkPro,
  FriendReceiveGiftPro,
  FriendSearchFriendOkPro,
  FriendSearchFriendPro,
  FriendSendGiftOkPro,
  FriendSendGiftPro,
} from '@script/proto/friend';
import { TopGetPlayerInfoByTopOkPro, TopGetPlayerInfoByTopPro } from '@script/proto/top';
import { expect, it } from 'vitest';
import { clock, profile } from './frame';
import { MOST_FRIENDS, circle } from './friends';
import { neighbourOf, neighbours } from './neighbours';
import { declarationOf } from './player';
import { enterGame, type Visitor } from './testing';
import { allUnions, leaderOf, membersOf } from './unions';

/**
 * The same request asks and accepts: sent one way it asks, and sent back by the other player it
 * seals the friendship. Reading the list also lets in simulated lords whose time has come.
 */
const ask = (one: Visitor, other: Visitor) =>
    one.ask(FriendAddFriendPro, { playerId: [other.player.id] }, FriendAddFriendOkPro),
  friendsOf = (one: Visitor) =>
    one
      .ask(FriendGetFriendListPro, {}, FriendGetFriendListOkPro)
      .playerInfoJson.map(text => JSON.parse(text).id);

it('makes friends of two players who both want it, and parts them when one does not', () => {
  const [one, other] = [enterGame(), enterGame()];
  ask(one, other);
  expect([friendsOf(one), friendsOf(other)]).toEqual([[], []]);
  // The first request waits in the other's list, so this one accepts it and writes both lists.
  ask(other, one);
  expect([friendsOf(one), friendsOf(other)]).toEqual([[other.player.id], [one.player.id]]);
  // One side's wish is enough to take the friendship out of both lists.
  one.ask(FriendDeleteFriendPro, { friendId: [other.player.id] }, FriendDeleteFriendOkPro);
  expect([friendsOf(one), friendsOf(other)]).toEqual([[], []]);
});

it('keeps from a player what those say whom he has blocked', () => {
  const [one, other] = [enterGame(), enterGame()];
  // An actType of 2 blocks, and 1 further down lifts the block.
  one.ask(ChatAddContactsPro, { actType: 2, playerId: other.player.id }, ChatAddContactsOkPro);
  // Goes through without a refusal, but doesn't reach the list of the one who blocks.
  ask(other, one);
  expect(() => ask(one, other)).toThrow('黑名单');
  // Leaving and coming back under the same account shows that the block outlasts the visit.
  one.leave();
  const back = enterGame(one.account);
  back.ask(ChatAddContactsPro, { actType: 1, playerId: other.player.id }, ChatAddContactsOkPro);
  // If the request made during the block had been kept for later, this would accept it and make
  // them friends at once. The empty list below shows that it was not.
  ask(back, other);
  expect(friendsOf(back)).toEqual([]);
  ask(other, back);
  expect(friendsOf(back)).toEqual([other.player.id]);
  // Blocking a friend also ends the friendship on his side.
  back.ask(ChatAddContactsPro, { actType: 2, playerId: other.player.id }, ChatAddContactsOkPro);
  expect(friendsOf(other)).toEqual([]);
});

it('accepts all who ask at once, but for those who have no room for another friend', () => {
  const [me, popular, lonely] = [enterGame(), enterGame(), enterGame()];
  ask(popular, me);
  ask(lonely, me);
  // Fills the list up to the limit directly, after the request was made, so that accepting it is
  // what fails.
  circle(popular.player).friends = neighbours()
    .slice(0, MOST_FRIENDS)
    .map(({ id }) => id);
  // A request for one player is refused with its cause, while the one for two below passes over
  // whoever can't be accepted.
  expect(() => ask(me, popular)).toThrow('对方好友已满');
  const playerId = [popular.player.id, lonely.player.id];
  expect(me.ask(FriendAddFriendPro, { playerId }, FriendAddFriendOkPro).playerId).toEqual([lonely.player.id]);
  expect(friendsOf(me)).toEqual([lonely.player.id]);
});

it('takes his own request back with whomever he blocks', () => {
  const [one, other] = [enterGame(), enterGame()];
  ask(one, other);
  one.ask(ChatAddContactsPro, { actType: 2, playerId: other.player.id }, ChatAddContactsOkPro);
  // Looks for the one id instead of expecting an empty list, as a simulated lord may have asked
  // when the player entered.
  const { playerInfoJson } = other.ask(FriendGetInviteListPro, {}, FriendGetInviteListOkPro);
  expect(playerInfoJson.map(text => JSON.parse(text).id)).not.toContain(one.player.id);
  // Would make them friends if the request taken back were still waiting here.
  ask(other, one);
  expect([friendsOf(one), friendsOf(other)]).toEqual([[], []]);
});

it('lets simulated lords think for a while, and come by themselves', () => {
  const me = enterGame(),
    { playerInfoJson, status } = me.ask(
      FriendGetFriendRecommendListPro,
      { refresh: true },
      FriendGetFriendRecommendListOkPro,
    ),
    ids = playerInfoJson.map(text => JSON.parse(text).id);
  // Eight different lords, each with status 2, neither friend nor asked.
  expect([new Set(ids).size, new Set(status)]).toEqual([8, new Set([2])]);
  // His own id is passed over without spoiling the request for the others.
  me.ask(FriendAddFriendPro, { playerId: [...ids, me.player.id] }, FriendAddFriendOkPro);
  expect(friendsOf(me)).toEqual([]);
  const { friendStatus } = me.ask(FriendSearchFriendPro, { friendId: ids[0] }, FriendSearchFriendOkPro);
  // 0 means asked and not yet answered.
  expect(friendStatus).toBe(0);
  // Longer than the longest wait: 45 seconds times a factor below 3 stays within 135.
  clock.pass(300);
  // the others are players, who have to answer themselves
  const decided = ids.filter(id => neighbourOf(id));
  expect(friendsOf(me).sort()).toEqual(decided.sort());

  // The neighbour who asked on entering. Those who ask are not recommended, so accepting him adds
  // one to the friends counted above.
  const [asker] = me.ask(FriendGetInviteListPro, {}, FriendGetInviteListOkPro).playerInfoJson;
  me.ask(FriendAddFriendPro, { playerId: [JSON.parse(asker!).id] }, FriendAddFriendOkPro);
  expect(friendsOf(me)).toHaveLength(decided.length + 1);
});

it('carries one gift a day from friend to friend, where it waits until it is taken', () => {
  const [one, other] = [enterGame(), enterGame()],
    stateOf = (me: Visitor) => me.ask(FriendGetFriendListPro, {}, FriendGetFriendListOkPro).sendGiftStatus,
    give = () => one.ask(FriendSendGiftPro, { friendId: [other.player.id] }, FriendSendGiftOkPro),
    take = () => other.ask(FriendReceiveGiftPro, { friendId: [one.player.id] }, FriendReceiveGiftOkPro);
  ask(one, other);
  ask(other, one);
  expect(take).toThrow('没有可领取');
  give();
  // Sent for the giver, waiting for the receiver.
  expect([stateOf(one), stateOf(other)]).toEqual([[2], [1]]);
  expect(give).toThrow('已为好友备过礼');
  expect(take()).toMatchObject({ itemNum: ['2'], receiveMaxNum: 1, sendGiftStatus: [0] });
  expect(take).toThrow('没有可领取');
  // Giving works again on each new day, and the receiver leaves both gifts lying.
  for (const evening of ['2024-05-02T21:00+08:00', '2024-05-03T21:00+08:00']) {
    clock.set(evening);
    give();
  }
  clock.set('2024-05-04T09:00+08:00');
  expect([stateOf(one), stateOf(other)]).toEqual([[0], [1]]);
  // Two were waiting, so after the first is taken the state is still 1, and 0 after the second.
  expect(take().sendGiftStatus).toEqual([1]);
  expect(take()).toMatchObject({ receiveMaxNum: 2, sendGiftStatus: [0] });
  expect(take).toThrow('没有可领取');
});

it('finds a player by his id, and by his name even if it is a number', () => {
  const [me, other] = [enterGame(), enterGame()],
    find = (key: { friendId?: number; friendName?: string }) =>
      JSON.parse(me.ask(FriendSearchFriendPro, key, FriendSearchFriendOkPro).playerInfoJson).id;
  profile(other.player).name = '888888';
  // No one has 888888 as his id, so the first search falls back to the name. The second shows that
  // spaces around a name don't matter.
  expect([{ friendId: 888888 }, { friendName: ' 888888 ' }, { friendId: other.player.id }].map(find)).toEqual(
    Array(3).fill(other.player.id),
  );
  expect(() => find({ friendName: '无名氏' })).toThrow('查无此人');
});

it('tells of a player whom he leads', () => {
  const [one, other] = [enterGame(), enterGame()],
    { employeeInfoJson } = one.ask(
      TopGetPlayerInfoByTopPro,
      { playerId: other.player.id },
      TopGetPlayerInfoByTopOkPro,
    );
  // A player who has just entered has two to show.
  expect(JSON.parse(employeeInfoJson)).toHaveLength(2);
});

it('hears from the leader of a union what it says, and from others what they say', () => {
  const me = enterGame(),
    union = allUnions()[0]!,
    leader = leaderOf(union),
    wordsOf = (playerId: number) =>
      me.ask(TopGetPlayerInfoByTopPro, { playerId }, TopGetPlayerInfoByTopOkPro).message;
  // Goes through the whole union, so the leader's case and that of the others are both met.
  for (const member of membersOf(union))
    expect(wordsOf(member)).toBe(member === leader ? union.declaration : declarationOf(member));
});
