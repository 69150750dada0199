// The pages that players open most are opened ahead, where nobody sees it: that only draws and asks, and nobody notices it.
import { sound, storage } from '@engine';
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
import { forget, noteOffer } from '@script/screens/presently';
import { pass } from '@script/screens/testing';
import { TipsMgr } from '@script/screens/TipsMgr';
import { uiManager } from '@script/screens/UIManager';
import { beforeAll, expect, test, vi } from 'vitest';
import { lookAtModels, watchModels } from './models';
import { begin, close, frames, me, open, restore, see, thrown } from './stage';

/** the player stands in his city, and has read all news and today's offer */
async function enter() {
  await restore();
  forget();
  noteOffer();
  await open(UIID.UIHall, undefined);
  await see(UIID.UIHall);
}
/** what is heard, said, and kept on the device */
let deeds: { mock: { calls: unknown[] } }[];
beforeAll(async () => {
  await begin();
  await enter();
  // toasts of the way in
  await pass(5);
  deeds = [
    ...(['playEffect', 'playMusic', 'stopEffects', 'stopMusic'] as const).map(name => vi.spyOn(sound, name)),
    vi.spyOn(TipsMgr, 'showTips'),
    vi.spyOn(storage, 'set'),
  ];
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
  deed: Request.latest,
  deeds: deeds.flatMap(({ mock }) => mock.calls),
  dots: Object.values(redDotType).filter(dot => RedDotControl.interest.isLit(Number(dot))),
  models: Object.fromEntries(lookAtModels()),
});
const isCalm = () => true,
  /** frames after which a rehearsal ends in any case */
  PATIENCE = 60;

async function expectNothing(rehearse: () => Promise<unknown>) {
  const open = async (onOpened = () => {}) => {
    let isOver: unknown;
    void rehearse().then(result => (isOver = result));
    await frames(2);
    onOpened();
    for (let count = 0; count < PATIENCE && isOver === undefined; count++) await frames(1);
    return isOver;
  };
  // once, so that everything is known of which the server tells
  expect(await open()).toBe(true);
  beginDeeds();
  const before = noticed(),
    answer = me.waits(),
    endWatch = watchModels();
  let written: string[] = [];
  const isOver = await open(() => {
    written = endWatch();
    answer();
  });
  expect(isOver).toBe(true);
  expect(written).toEqual([]);
  expect(noticed()).toEqual(before);
  expect(thrown.splice(0)).toEqual([]);
}

test('nothing is rehearsed while the player does anything but look at his city', async () => {
  await enter();
  const rehearsed = vi.spyOn(uiManager, 'rehearse').mockResolvedValue(true),
    turned = vi.spyOn(hall()!, 'rehearse').mockResolvedValue(true),
    counts = () => [turned, rehearsed].map(it => it.mock.calls.length);
  await open(UIID.UIMail, undefined);
  prepare([]);
  await pass(3);
  const scroll = () => canvas.scene!.touch('move', 0, 0);
  scroll();
  await close(UIID.UIMail);
  for (let moves = 0; moves < 5; moves++) {
    scroll();
    await pass(1);
  }
  expect(counts()).toEqual([0, 0]);
  await pass(20, 0.4);
  expect(counts()).toEqual([TABS.length, PAGES.length]);
  for (const spy of [rehearsed, turned]) spy.mockRestore();
});

test.each(TABS.map(tab => [HallUIID[tab], tab] as const))(
  'nobody notices that the tab %s is opened',
  (_, tab) => expectNothing(() => hall()!.rehearse(tab, isCalm)),
);
test.each(PAGES.map(page => [UIID[page], page] as const))('nobody notices that %s is opened', (_, page) =>
  expectNothing(() => uiManager.rehearse(page, isCalm)),
);
