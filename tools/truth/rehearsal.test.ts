// Opening a screen only draws and asks: wherever that happens, nobody notices it before he looks at it.
import { sound, storage } from '@engine';
import { chat } from '@script/data/chat/ChitchatModel';
import { beauties } from '@script/data/hongyan/HongYanModel';
import { martialArts } from '@script/data/martialArts/MartialArtsModel';
import { RedDotControl } from '@script/data/redDot/RedDotControl';
import { HallUIID, redDotParentType, redDotType } from '@script/names/enums';
import { UIID } from '@script/names/UIID';
import { Request } from '@script/network/Request';
import { PAGES, prepare } from '@script/screens/ahead';
import { isPanel } from '@script/screens/DetectionOpen';
import { refusalOfScreen } from '@script/screens/gate';
import { hall } from '@script/screens/hall';
import { forget } from '@script/screens/presently';
import { pass } from '@script/screens/testing';
import { TipsMgr } from '@script/screens/TipsMgr';
import { UICF } from '@script/screens/UICF';
import { uiManager } from '@script/screens/UIManager';
import { beforeAll, expect, test, vi } from 'vitest';
import { argsOf, BEFORE } from './args';
import { screensOf } from './known';
import { lookAtModels, watchModels } from './models';
import { begin, close, frames, functionOf, me, open, restore, thrown } from './stage';

/** the player stands in his city, and has read all news */
async function enter(before?: () => void) {
  await restore(before);
  forget();
  await open(UIID.UIHall, undefined);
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
const TABS = [HallUIID.Disciple, HallUIID.GoldUnion, HallUIID.Copy, HallUIID.Bag],
  isCalm = () => true,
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

test('nothing is rehearsed while the player looks at anything but his city', async () => {
  const rehearsed = vi.spyOn(uiManager, 'rehearse').mockResolvedValue(true),
    drawn = vi.spyOn(uiManager, 'sketch').mockResolvedValue(true),
    turned = vi.spyOn(hall()!, 'rehearse').mockResolvedValue(true);
  await enter();
  await open(UIID.UIMail, undefined);
  void prepare([]);
  await pass(3);
  expect([rehearsed, drawn, turned].map(it => it.mock.calls.length)).toEqual([0, 0, 0]);
  await close(UIID.UIMail);
  await pass(200, 0.4);
  expect(rehearsed.mock.calls.length).toBeGreaterThan(PAGES.length);
  expect(drawn.mock.calls.length).toBeGreaterThan(100);
  for (const spy of [rehearsed, drawn, turned]) spy.mockRestore();
});

test.each(TABS.map(tab => [HallUIID[tab], tab] as const))(
  'nobody notices that the tab %s is opened',
  (_, tab) => expectNothing(() => hall()!.rehearse(tab, isCalm)),
);

/** of these the server says whenever it is asked that there is none at the moment */
const OVER = ['UIGetEggsPanel', 'UIFeastMainView', 'UIPartyFightPanel'],
  screens = screensOf().filter(name => name !== 'UIHall' && !OVER.includes(name));
/** player and server are no longer as they were in the beginning */
let isChanged = false;
test.each(screens)('nobody notices that %s is opened', async name => {
  if (BEFORE[name] || isChanged) {
    await enter(BEFORE[name]);
    isChanged = !!BEFORE[name];
  }
  const id = UIID[name] as UIID.UIMail,
    args = (await argsOf(id)) as undefined;
  await expectNothing(() => uiManager.rehearse(id, isCalm, args, functionOf(id, args)));
});

test('nobody notices that all screens are sketched', async () => {
  await enter();
  async function sketchAll() {
    for (const id of Object.keys(UICF).map(Number)) {
      if (id <= UIID.UIHall || isPanel(id) || refusalOfScreen(id) !== undefined) continue;
      let isOver: boolean | undefined;
      void uiManager.sketch(id, isCalm).then(result => (isOver = result));
      for (let count = 0; count < PATIENCE && isOver === undefined; count++) await frames(1);
      expect([UIID[id], isOver, thrown.splice(0)]).toEqual([UIID[id], true, []]);
    }
  }
  // some models come with the code of their screens
  await sketchAll();
  beginDeeds();
  const before = noticed();
  await sketchAll();
  expect(noticed()).toEqual(before);
});
