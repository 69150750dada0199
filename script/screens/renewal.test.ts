/*
 * Takes one page through a whole renewal with the device's answers stubbed: a check that finds
 * nothing new, one that starts the wait, a busy player, a fresh touch, a refused restart and a
 * second one that succeeds.
 */
import { clock, device } from '@engine';
import { expect, test, vi } from 'vitest';
import { loginSDK } from '../config/LoginSDK';
import { HallUIID } from '../names/enums';
import { canvas } from './canvas';
import { checkBuild } from './renewal';
import { emptyScene, pass } from './testing';
import { TipsMgr } from './TipsMgr';
import { uiManager } from './UIManager';

test('an old page begins anew when its player looks at his city and touches nothing', async () => {
  emptyScene();
  vi.spyOn(uiManager, 'getUI').mockReturnValue({ hallUIID: HallUIID.Group } as never);
  clock.set(0);
  loginSDK.memid = '1|甲';
  const city = vi.spyOn(uiManager, 'checkTopUI').mockReturnValue(false),
    tips = vi.spyOn(TipsMgr, 'showTips').mockReturnValue(),
    restart = vi.spyOn(device, 'restart').mockResolvedValue(true),
    isOutdated = vi.spyOn(device, 'isOutdated').mockResolvedValue(false);
  await checkBuild();
  isOutdated.mockResolvedValue(true);
  await checkBuild();
  await pass(10);
  expect(restart).not.toHaveBeenCalled();

  city.mockReturnValue(true);
  canvas.scene!.touch('move', 0, 0);
  await pass(2);
  expect(tips).toHaveBeenCalledOnce();
  // the server is away for a moment
  restart.mockResolvedValueOnce(false);
  // These seconds hold the rest of the 3000 ms without a touch, the toast, the restart that is
  // refused, and the next one a second later.
  await pass(6);
  expect(restart.mock.calls).toEqual([['1|甲'], ['1|甲']]);
  expect(tips.mock.calls.at(-1)).toEqual(['游戏有内容待载入，正在刷新']);
});
