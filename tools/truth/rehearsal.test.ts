import { storage } from '@engine';
import { UIID } from '@script/names/UIID';
import { Request } from '@script/network/Request';
import { PAGES } from '@script/screens/ahead';
import { canvas } from '@script/screens/canvas';
import { pass } from '@script/screens/testing';
import { uiManager } from '@script/screens/UIManager';
import { beforeAll, expect, test, vi } from 'vitest';
import { begin, stand, thrown } from './stage';

beforeAll(async () => {
  await begin();
  // toasts of the way in
  await pass(5);
});

/** whatever the player, or his browser, could notice */
const noticed = () => ({
  screens: uiManager.openScreens.map(({ UIid }) => UIID[UIid]),
  shown: canvas.children.length,
  deed: Request.latest,
});

test.each(PAGES.map(page => [UIID[page], page] as const))(
  'nobody notices that %s is rehearsed',
  async (_, page) => {
    const kept = vi.spyOn(storage, 'set'),
      before = noticed(),
      rehearsal = uiManager.rehearse(page);
    await stand();
    await stand();
    expect(await rehearsal).toBe(true);
    expect(noticed()).toEqual(before);
    expect(kept.mock.calls).toEqual([]);
    expect(thrown).toEqual([]);
  },
);
