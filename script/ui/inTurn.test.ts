import { timers } from '@engine';
import { expect, test, vi } from 'vitest';
import { EventMgr } from '../common/EventMgr';
import { HallUIID } from '../misc/enums';
import { GameEvent } from '../misc/EventConst';
import { UIID } from '../misc/UIID';
import { isAnyInTurn, openInTurn } from './inTurn';
import { emptyScene } from './testing';
import { uiManager } from './UIManager';

test('what a login brings opens one after the other, at home and before the guide', () => {
  const scene = emptyScene(),
    hall = { hallUIID: HallUIID.Copy },
    opened: UIID[] = [],
    guide = vi.fn();
  let top = UIID.UIHall;
  vi.spyOn(uiManager, 'getUI').mockReturnValue(hall as never);
  vi.spyOn(uiManager, 'isTopUI').mockImplementation(screen => screen === top);
  vi.spyOn(uiManager, 'open').mockImplementation(screen => void opened.push((top = screen)));
  EventMgr.addEventListener(GameEvent.GUIDE_CHECK, guide, timers);

  for (const screen of [UIID.UITimerGift, UIID.UIActivityPreview, UIID.UICornerPackView] as const)
    openInTurn(screen);
  scene.tick(1);
  expect(opened).toEqual([]); // he is not at home
  hall.hallUIID = HallUIID.Group;
  for (let look = 0; look < 3; look++) scene.tick(1);
  expect(opened).toEqual([UIID.UICornerPackView]);
  for (let closed = 0; closed < 3; closed++) {
    expect([isAnyInTurn(), guide.mock.calls.length]).toEqual([true, 0]);
    top = UIID.UIHall;
    scene.tick(1);
  }
  expect(opened).toEqual([UIID.UICornerPackView, UIID.UIActivityPreview, UIID.UITimerGift]);
  expect([isAnyInTurn(), guide.mock.calls.length]).toEqual([false, 1]);
});
