// Friends, with the real server behind the screen.
import { EditBox, List, type Node } from '@engine';
import { beforeEach, expect, test } from 'vitest';
import { clock } from '../../../server/frame';
import { circle } from '../../../server/friends';
import { neighbours } from '../../../server/neighbours';
import { joinGame, openScreen, screenOf, tap, textOf, toasts, until } from '../../../tools/local';
import { friends } from '../../data/friend/FriendModel';
import { RedDotControl } from '../../data/redDot/RedDotControl';
import { redDotType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { canvas } from '../../screens/canvas';
import { pass } from '../../screens/testing';
import { uiManager } from '../../screens/UIManager';

/**
 * Joined anew before each test, so friends and requests that one test writes to the server's side
 * of this player don't reach the next.
 */
let me: Awaited<ReturnType<typeof joinGame>>;
beforeEach(async () => {
  me = await joinGame();
});
const listOf = (page: Node) => page.find('list')!.get(List)!,
  isLit = (type: redDotType) => {
    // A type without a dot gives undefined, which is neither true nor false for `toBe`: the tests
    // below also demand that the dot exists.
    const dot = RedDotControl.interest.getRedMessage(type);
    return dot && dot.vary;
  };

test('strangers are found and asked, applicants accepted, until all are friends', async () => {
  const screen = await openScreen(UIID.UIFriend),
    [mine, strangers, applicants] = ['friends', 'strangers', 'applicants'].map(name => screen.find(name)!);
  tap(screen, 'goSearchFriend');
  await until(() => listOf(strangers!).count);
  // a first handful; more on demand
  expect(listOf(strangers!).count).toBe(5);
  await pass(1);
  tap(screen, 'refresh');
  await pass(0.3);
  expect(listOf(strangers!).count).toBe(8);

  // The id is kept for the end of the test, where this neighbour has to be among the friends.
  const { name, id } = neighbours()[11]!;
  strangers!.find('search')!.get(EditBox)!.type(name);
  tap(screen, 'searchBtn');
  await pass(0.3);
  const found = listOf(strangers!).cellAt(0)!;
  expect([listOf(strangers!).count, textOf(found, 'playerName')]).toEqual([1, name]);
  tap(found, 'add');
  await pass(0.3);
  // `toasts` is compared whole, so a second message, or one raised earlier in the test, fails here
  // too.
  expect([textOf(found, 'relation'), toasts]).toEqual(['已申请', ['已递上名帖，静候佳音']]);

  tap(screen, '申请列表');
  await until(() => listOf(applicants!).count);
  expect(isLit(redDotType.FriendRequest)).toBe(true);
  tap(listOf(applicants!).cellAt(0)!, 'accept');
  await pass(0.5);
  expect([listOf(applicants!).count, isLit(redDotType.FriendRequest)]).toEqual([0, false]);

  // This moves the server's clock, not the screen's time as `pass` does. By then the neighbour
  // asked above has accepted, which makes two friends with the applicant.
  clock.pass(300);
  tap(screen, '我的好友');
  await until(() => listOf(mine!).count === 2);
  expect([friends().PlayerIsOnTheFriendlist(id), textOf(mine!, 'friendNum')]).toEqual([true, '2/50']);
});

test('whoever had asked first is a friend at once', async () => {
  const { name, id } = neighbours()[12]!,
    screen = await openScreen(UIID.UIFriend, { type: 1 }),
    strangers = screen.find('strangers')!;
  // Written straight into the server's state, and before the tap on `add`: that tap then ends in
  // friendship, not in a request as in the test above.
  circle(me.player).asking = [id];
  strangers.find('search')!.get(EditBox)!.type(name);
  tap(screen, 'searchBtn');
  await until(() => listOf(strangers).count === 1);
  const found = listOf(strangers).cellAt(0)!;
  tap(found, 'add');
  await until(() => textOf(found, 'relation') === '已经是好友');
});

test('gifts are taken first, then given; a blocked friend moves to the other list', async () => {
  // 34 - 20 = 14 friends, hence 14/20 gifts sent further down and 13 rows after one is blocked.
  const ids = neighbours()
    .slice(20, 34)
    .map(({ id }) => id);
  circle(me.player).friends.push(...ids);
  const screen = await openScreen(UIID.UIFriend),
    page = screen.find('friends')!;
  await until(() => listOf(page).count);
  expect(textOf(page, 'oneKey')).toBe('一键领取');
  // One button does both jobs, and its label tells which is next: the second tap has to wait until
  // the label has changed, or it would not test giving.
  tap(page, 'oneKey');
  await until(() => textOf(page, 'oneKey') === '一键赠送');
  uiManager.close(UIID.UIRewardTip);
  await until(() => !uiManager.isOpenUI(UIID.UIRewardTip));
  expect(isLit(redDotType.CanReceive)).toBe(false);
  tap(page, 'oneKey');
  await until(() => textOf(page, 'sendNum') === '14/20');
  expect(textOf(listOf(page).cellAt(0)!, 'gift')).toBe('已赠');

  // The name is read before the block, because afterwards the first row no longer stands for this
  // friend.
  const friend = listOf(page).cellAt(0)!,
    name = textOf(friend, 'playerName');
  tap(friend, 'block');
  tap(await screenOf(UIID.TipsUI), 'ok');
  await until(() => listOf(page).count === 13);
  tap(screen, '黑名单');
  const blocked = screen.find('blocked')!;
  await until(() => listOf(blocked).count);
  expect([textOf(listOf(blocked).cellAt(0)!, 'playerName'), textOf(blocked, 'blockedNum')]).toEqual([
    name,
    '黑名单1/ 50',
  ]);
});

test('whoever goes on tapping loses one friend and not three; the next one is reached by tapping on him', async () => {
  circle(me.player).friends.push(
    ...neighbours()
      .map(({ id }) => id)
      .slice(20, 26),
  );
  const list = listOf((await openScreen(UIID.UIFriend)).find('friends')!);
  await until(() => list.count);
  // Points of the scene, measured once before anything is removed: later taps hit the same spot
  // whatever row has moved there, as a finger would.
  const places = [0, 1].map(row => list.cellAt(row)!.find('remove')!.toScene(0, 0)),
    tapOn = async (place: (typeof places)[number]) => {
      for (const type of ['down', 'up'] as const) canvas.scene!.touch(type, ...place);
      await pass(0.4);
    };
  // Of 26 - 20 = 6 friends three taps on one spot may take only one, which leaves 5; the tap on
  // the second spot then leaves 4.
  for (let taps = 0; taps < 3; taps++) await tapOn(places[0]!);
  expect(list.count).toBe(5);
  await tapOn(places[1]!);
  expect(list.count).toBe(4);
});
