import { storage } from '@engine';
import { chat } from '@script/data/chat/ChitchatModel';
import { beauties } from '@script/data/hongyan/HongYanModel';
import { martialArts } from '@script/data/martialArts/MartialArtsModel';
import { RedDotControl } from '@script/data/redDot/RedDotControl';
import { HallUIID, redDotParentType, redDotType } from '@script/names/enums';
import { UIID } from '@script/names/UIID';
import { Request } from '@script/network/Request';
import { PAGES, prepare, TABS } from '@script/screens/ahead';
import { canvas } from '@script/screens/canvas';
import { hall } from '@script/screens/hall';
import { pass } from '@script/screens/testing';
import { uiManager } from '@script/screens/UIManager';
import { beforeAll, expect, test, vi } from 'vitest';
import { lookAtModels } from './models';
import { begin, close, me, open, stand, thrown } from './stage';

beforeAll(async () => {
  await begin();
  await open(UIID.UIHall, undefined);
  // toasts of the way in
  await pass(5);
});

/** what the player has begun, and what waits for him */
function beginDeeds() {
  const [beauty] = beauties().allPartnerMap.keys();
  Object.assign(beauties(), { partnerIds: [beauty], isSummons: true });
  Object.assign(martialArts(), { periods: 3, employeeIds: [20001] });
  chat().isOpen = false;
  RedDotControl.interest.redOpew(redDotParentType.Bag);
}
/** whatever the player, or his browser, could notice */
const noticed = () => ({
  screens: uiManager.openScreens.map(({ UIid }) => UIID[UIid]),
  shown: canvas.children.length,
  deed: Request.latest,
  dots: Object.values(redDotType).filter(dot => RedDotControl.interest.isLit(Number(dot))),
  models: Object.fromEntries(lookAtModels()),
});
const isCalm = () => true,
  /** seconds after which a rehearsal ends in any case */
  PATIENCE = 11;

test.each([
  ...TABS.map(tab => [HallUIID[tab], () => hall()!.rehearse(tab, isCalm)] as const),
  ...PAGES.map(page => [UIID[page], () => uiManager.rehearse(page, isCalm)] as const),
])('nobody notices that %s is rehearsed', async (_, rehearse) => {
  const kept = vi.spyOn(storage, 'set'),
    open = async () => {
      const rehearsal = rehearse();
      await pass(PATIENCE, 0.2);
      expect(await rehearsal).toBe(true);
    };
  // once, so that everything is known of which the server tells
  await open();
  for (const isAnswered of [false, true]) {
    beginDeeds();
    const before = noticed(),
      arrive = isAnswered ? undefined : me.waits();
    await open();
    expect(noticed()).toEqual(before);
    arrive?.();
    await stand();
  }
  expect(kept.mock.calls).toEqual([]);
  expect(thrown).toEqual([]);
});

test('nothing is rehearsed while the player looks at anything but his city', async () => {
  vi.stubGlobal('document', { hidden: false });
  const rehearsed = vi.spyOn(uiManager, 'rehearse').mockResolvedValue(true),
    turned = vi.spyOn(hall()!, 'rehearse').mockResolvedValue(true);
  await open(UIID.UIMail, undefined);
  void prepare([]);
  await pass(3);
  expect([rehearsed, turned].map(it => it.mock.calls.length)).toEqual([0, 0]);
  await close(UIID.UIMail);
  await pass(20);
  expect(rehearsed.mock.calls.length).toBeGreaterThan(PAGES.length);
});
