// What a new player sees before the hall: the story of the founding, and the naming.
import { clock, EditBox, Label, RichText, type Scene } from '@engine';
import { beforeEach, expect, test, vi } from 'vitest';
import { forget } from '../../../tools/fresh';
import { ConfigHelper } from '../../config/ConfigHelper';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { UIID } from '../../names/UIID';
import { FakeServer } from '../../network/FakeServer';
import { Request } from '../../network/Request';
import { messageOf } from '../../network/talk';
import {
  AccountCreateRoleActorOkPro,
  AccountGetRandomNameOkPro,
  AccountGetRandomNamePro,
  AccountLoginOkPro,
} from '../../proto/account';
import { emptyScene, opened, pass, withQuickFingers } from '../../screens/testing';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';

/**
 * A bar separates the lines of the story in 75 and the captions in 76. The first line has exactly
 * ten characters and the others one each; the times in the first test are counted from these
 * lengths.
 */
const TEXTS: Record<number, string> = {
    75: ['十个字的一行正好如此', '二', '三', '四', '五', '六'].join('|'),
    76: '残阳|师父|宗门',
    77: '请留下名号',
    78: '执掌山门',
  },
  toast = vi.spyOn(TipsMgr, 'showTips').mockReturnValue(),
  showHall = vi.fn();
vi.spyOn(ConfigHelper, 'getstringConfig').mockImplementation(id => ({ text: TEXTS[Number(id)]! }) as never);
vi.spyOn(ConfigHelper, 'getDispersionConfig').mockReturnValue({
  name: '山门',
  value1: '孩子',
  value2: '如何称呼？',
} as never);
// Two tests expect exactly one call, so the calls of this mock have to be cleared between tests.
EventMgr.addEventListener(GameEvent.SHOW_HALL, showHall);

let scene: Scene, server: FakeServer;
beforeEach(() => {
  clock.set('2027-01-01');
  server = new FakeServer();
  forget();
  scene = emptyScene();
});
const isSeen = (name: string) => !!scene.root.find(name)?.shown,
  isNaming = () => uiManager.isOpenUI(UIID.UICreateRole);

test('the story is typed, then told in captions, and the hall shows before the last fire', async () => {
  const screen = await opened(UIID.UICutscenes),
    lines = () => screen.node.find('labNode')!.children.map(line => line.get(Label)!.text);
  // After two seconds the first line is there but still empty: typing is only about to begin.
  await pass(2);
  expect(lines()[0]).toBe('');
  // A step takes 0.15 seconds and the first one shows no character yet, so six steps give five
  // characters.
  await pass(0.15 * 6);
  expect(lines()[0]).toBe('十个字的一');
  // 11 steps for the first line and 2 for each of the others, then it fades
  await pass(0.15 * (5 + 10) + 2);
  // The typed lines keep their text after their part of the screen is hidden, so the last one can
  // still be read here.
  expect([lines()[5], isSeen('first'), isSeen('second')]).toEqual(['六', false, true]);
  // Nearly 16 seconds after the opening the last caption stands and the hall has not been asked
  // for. The next 0.4 seconds bring the event, while the naming waits until the story has closed.
  await pass(8.8);
  expect([showHall.mock.calls.length, screen.node.find('caption')!.get(Label)!.text]).toEqual([0, '宗门']);
  await pass(0.4);
  expect([showHall.mock.calls.length, isNaming()]).toEqual([1, false]);
  await pass(2);
  expect([uiManager.isOpenUI(UIID.UICutscenes), isNaming()]).toEqual([false, true]);
});

test('the story can be skipped after four seconds', async () => {
  await opened(UIID.UICutscenes);
  // 3.8 seconds are just too early for the button, and 0.3 more are enough.
  await pass(3.8);
  expect(isSeen('stop')).toBe(false);
  await pass(0.3);
  scene.tap('stop');
  await pass(1);
  // Skipping must still raise SHOW_HALL, once, and lead to the naming as the full story does.
  expect([showHall.mock.calls.length, isNaming()]).toEqual([1, true]);
});

test('who taps through the words at the gate names himself all the same', () =>
  withQuickFingers(async () => {
    const screen = await opened(UIID.UICreateRole),
      place = screen.node.find('begin')!.toScene(0, 0);
    // The name is there before the taps, so a tap that reached the button too early would have
    // something to send.
    server.say(AccountGetRandomNameOkPro, { name: '沈听澜' });
    // Taps go on where the button will be. The first round that finds node_1 gone leaves one more,
    // so at least one tap falls on the new page.
    for (let more = 2; more;) {
      scene.touch('down', ...place);
      scene.touch('up', ...place);
      await pass(0.35);
      if (!isSeen('node_1')) more--;
    }
    // Only the request for a name has gone out: the quick taps created no role. A second later the
    // same button works.
    expect(server.heard).toHaveLength(1);
    await pass(1);
    scene.tap('begin');
    expect(server.heard).toHaveLength(2);
  }));

test('after a few words at the gate the player names himself', async () => {
  const screen = await opened(UIID.UICreateRole),
    words = () => screen.node.find('talk/words')!.get(RichText)!.text,
    box = screen.node.find('nameEdBox')!.get(EditBox)!,
    said = ['山门', '孩子', '如何称呼？'].map(() => {
      // Read before the tap, which already moves on to the next words. The third tap ends the talk
      // and brings node_2.
      const line = words();
      scene.tap('talk');
      return line;
    });
  expect(said).toEqual(['山门', '孩子', '如何称呼？']);
  expect([isSeen('node_1'), isSeen('node_2')]).toEqual([false, true]);

  // The box is still empty, so this tap gives a toast and sends nothing.
  scene.tap('begin');
  expect(toast).toHaveBeenCalledWith('请输入角色名称！');
  server.say(AccountGetRandomNameOkPro, { name: '沈听澜' });
  // With the request's sex changed, the second proposal does not replace the name in the box.
  messageOf(AccountGetRandomNamePro).sex = 0;
  server.say(AccountGetRandomNameOkPro, { name: '听雨阁' });
  expect(box.text).toBe('沈听澜');
  scene.tap('begin');
  // Matching an array also compares its length: the tap with the empty box must not have left a
  // third message.
  expect(server.heard).toMatchObject([
    { ClsName: 'AccountGetRandomNamePro', sex: 1 },
    { ClsName: 'AccountCreateRoleActorPro', playerName: '沈听澜', groupName: '', roleId: 1 },
  ]);
  server.say(AccountCreateRoleActorOkPro, { playerId: [100_001], playerName: ['沈听澜'] });
  expect(isNaming()).toBe(false);
});

test('a name whose proposal was lost with the line is proposed when it is back', async () => {
  await opened(UIID.UICreateRole);
  await pass(2);
  // The first request ends without an answer. The login that follows stands for the line coming
  // back, and must make the screen ask again.
  Request.endAll();
  server.say(AccountLoginOkPro);
  expect(server.heard.map(({ ClsName }) => ClsName)).toEqual(Array(2).fill('AccountGetRandomNamePro'));
});
