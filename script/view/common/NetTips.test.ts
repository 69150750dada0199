/*
 * Checks how NetTips handles the waiting screen and the hint as the connection fails and returns.
 * A hint that the connection is lost must vanish by itself, while a message from the server must
 * stay.
 */
import { assets } from '@engine';
import { beforeEach, expect, it } from 'vitest';
import { HintType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { NetNode } from '../../network/NetNode';
import { emptyScene, opened, pass } from '../../screens/testing';
import { UICF } from '../../screens/UICF';
import { uiManager } from '../../screens/UIManager';
import { NetTips } from './NetTips';

const tips = new NetTips(),
  isTold = () => uiManager.isOpenUI(UIID.UIHint);
beforeEach(() => void emptyScene());

it('takes back that the connection is lost when the server returns by itself', async () => {
  // reconnectionFailure opens the hint only while this is set; otherwise it just closes the
  // waiting screen.
  NetNode.isReconnection = true;
  await assets.loadAll([UIID.UIAwait, UIID.UIHint].map(id => UICF[id]!.prefab));
  tips.reconnectTips(true);
  await pass(1);
  expect(tips.IsAwait).toBe(true);
  tips.reconnectionFailure();
  await pass(1);
  expect([tips.IsAwait, isTold()]).toEqual([false, true]);
  tips.reconnectTips(false);
  await pass(1);
  expect(isTold()).toBe(false);
});

it('leaves what the server has to say', async () => {
  await opened(UIID.UIHint, { id: HintType.Message, content: '今晚有灯会', lab_1: '确定' });
  // closeAwait closes a hint only if its id is Lost, and this one is a Message.
  tips.reconnectTips(false);
  await pass(1);
  expect(isTold()).toBe(true);
});
