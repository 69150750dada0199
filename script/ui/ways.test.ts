/*
 * Joins a local game, opens screens over the hall and follows where their buttons lead, judged by
 * the names on the screen manager's stack. Both tests count on the hall being at the bottom, so
 * each begins by waiting for its group view.
 */
import { Button, type Touch } from '@engine';
import { beforeEach, expect, test, vi } from 'vitest';
import { joinGame, screenOf, tap, textOf, until } from '../../tools/local';
import { HallUIID } from '../misc/enums';
import { TipsMgr } from '../misc/TipsMgr';
import { UIID } from '../misc/UIID';
import { getReward } from '../utils/goods';
import { hall } from './hall';
import { uiManager } from './UIManager';

const toasts = vi.spyOn(TipsMgr, 'showTips');
const names = () => (uiManager as any).UIStack.map(({ uiId }: { uiId: UIID }) => UIID[uiId]);

beforeEach(async () => {
  await joinGame();
  uiManager.open(UIID.UIHall);
  await until(() => hall()?.hallUIID === HallUIID.Group);
  toasts.mockClear();
});

/**
 * Compares the whole stack in its order, so a screen that should have closed keeps this from
 * coming true.
 */
const stands = (...stack: string[]) => until(() => names().join() === stack.join());

test('from the tip of a good over the city the market opens, and the hall stays', async () => {
  const tip = await screenOf(UIID.UIUseItemTip, getReward(10001)),
    go = tip.allBelow(Button).filter(({ node }) => node.name === 'go');
  // The second `go` button is the one for the market; its handler is called directly, without a
  // tap on the scene.
  go[1]!.onTap!({} as Touch);
  await stands('UIHall', 'UIbazaarView');
});

test('who was sent to a building is led there from its next step', async () => {
  await screenOf(UIID.UIBasilika, {});
  const step = await screenOf(UIID.UIArchitectureUpView, { type: 101, isSent: true });
  expect(textOf(step, 'lvUpBtn')).toBe('前往');
  tap(step, 'lvUpBtn');
  await stands('UIHall');
});
