/*
 * Opens three small screens on an empty scene and checks what they show and when they close. Two
 * are left by a tap on a button; the third counts by itself and then goes. All the tests share one
 * scene, made once, and each ends by checking that its screen is closed.
 */
import type { Scene } from '@engine';
import { beforeAll, expect, test, vi } from 'vitest';
import '../../../tools/tables';
import { HallUIID } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { FakeServer } from '../../network/FakeServer';
import { Request } from '../../network/Request';
import { emptyScene, opened, pass } from '../../screens/testing';
import { uiManager } from '../../screens/UIManager';
import type { MoneySpeedTip } from './MoneySpeedTip';
import type { OffTimeIncomeView } from './OffTimeIncomeView';

let scene: Scene;
beforeAll(() => void (scene = emptyScene()));
const textsOf = (screen: OffTimeIncomeView | MoneySpeedTip, ...names: string[]) =>
  names.map(
    name => (screen.node.find(name)!.components.find(part => 'text' in part) as { text: string }).text,
  );

test('what was earned while the player was away is claimed by the only button', async () => {
  const server = new FakeServer(),
    data = { offTime: 90_061, receiveNow: '250000' },
    screen = await opened<OffTimeIncomeView>(UIID.UIOffTimeIncomeView, { data });
  // 90061 seconds are 86400 + 3600 + 60 + 1, one of each unit.
  expect(textsOf(screen, 'timeLab', 'receiveNow')).toEqual(['已经1天1小时1分钟1秒没有见到主公啦！', '25万']);
  // A touch away from the button must not close the screen, or the income would go unclaimed.
  scene.touch('down', 0, 640);
  scene.touch('up', 0, 640);
  await pass(0.5);
  expect(uiManager.isOpenUI(UIID.UIOffTimeIncomeView)).toBe(true);
  scene.tap('confirm');
  await pass(0.5);
  expect(server.heard.map(({ ClsName }) => ClsName)).toEqual(['PlayerReceiveOffTimeIncomePro']);
  expect(uiManager.isOpenUI(UIID.UIOffTimeIncomeView)).toBe(false);
});

test('the gift that greets a new master never holds him, though the answer was lost that he has it', async () => {
  new FakeServer();
  await opened(UIID.UICornerPackView);
  await pass(0.2);
  scene.tap('take');
  // Ends the waiting request without an answer; the screen must close all the same.
  Request.endAll();
  await pass(0.5);
  expect(uiManager.isOpenUI(UIID.UICornerPackView)).toBe(false);
});

test('a higher income is counted up, where there is a city', async () => {
  await opened(UIID.UIMoneySpeedTip, { lastNumber: 100, curNumber: 160 });
  expect(uiManager.isOpenUI(UIID.UIMoneySpeedTip)).toBe(false);

  // Bound before the spy takes its place, since every id but UIHall still goes to the real one.
  const getUI = uiManager.getUI.bind(uiManager),
    hall = { panelNodes: new Map([[HallUIID.Group, {}]]) };
  vi.spyOn(uiManager, 'getUI').mockImplementation(id => (id === UIID.UIHall ? (hall as never) : getUI(id)));
  const screen = await opened<MoneySpeedTip>(UIID.UIMoneySpeedTip, { lastNumber: 100, curNumber: 160 });
  // The count starts at +1 and reaches 160 - 100 = 60 within 3.2 seconds; the screen is gone 1.2
  // seconds later.
  expect(textsOf(screen, 'timeLab')).toEqual(['<color=#d86100>100</c><color=#00bf0d>+1</color>']);
  await pass(3.2);
  expect(textsOf(screen, 'timeLab')[0]).toContain('+60');
  await pass(1.2);
  expect(uiManager.isOpenUI(UIID.UIMoneySpeedTip)).toBe(false);
});
