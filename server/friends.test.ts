import { ChatAddContactsOkPro, ChatAddContactsPro } from '@script/proto/chat';
import {
  FriendAddFriendOkPro,
  FriendAddFriendPro,
  FriendDeleteFriendOkPro,
  FriendDeleteFriendPro,
  FriendGetFriendListOkPro,
  FriendGetFriendListPro,
} from '@script/proto/friend';
import { TopGetPlayerInfoByTopOkPro, TopGetPlayerInfoByTopPro } from '@script/proto/top';
import { expect, it } from 'vitest';
import { enterGame, type Visitor } from './testing';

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
  ask(other, one);
  expect([friendsOf(one), friendsOf(other)]).toEqual([[other.player.id], [one.player.id]]);
  one.ask(FriendDeleteFriendPro, { friendId: [other.player.id] }, FriendDeleteFriendOkPro);
  expect([friendsOf(one), friendsOf(other)]).toEqual([[], []]);
});

it('keeps from a player what those say whom he has blocked', () => {
  const [one, other] = [enterGame(), enterGame()];
  one.ask(ChatAddContactsPro, { actType: 2, playerId: other.player.id }, ChatAddContactsOkPro);
  ask(other, one);
  expect(() => ask(one, other)).toThrow('黑名单');
  one.leave();
  const back = enterGame(one.account);
  back.ask(ChatAddContactsPro, { actType: 1, playerId: other.player.id }, ChatAddContactsOkPro);
  ask(back, other);
  expect(friendsOf(back)).toEqual([]);
});

it('tells of a player whom he leads', () => {
  const [one, other] = [enterGame(), enterGame()],
    { employeeInfoJson } = one.ask(
      TopGetPlayerInfoByTopPro,
      { playerId: other.player.id },
      TopGetPlayerInfoByTopOkPro,
    );
  expect(JSON.parse(employeeInfoJson)).toHaveLength(3);
});
