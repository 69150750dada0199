/*
 * Checks when and in what order that which is handed to presently appears on the screen. The real
 * uiManager opens simple screens made here, which note each opening in the shared list seen, and
 * news that joins an open screen is noted there as 'more'. Each test hands over its news, lets
 * time pass, closes what is in front and reads what has come. Many checks empty the list as they
 * read it, so that the next one finds just what is new.
 */
import { Asset, assets, clock, comp, Node, prefab, timers } from '@engine';
import { beforeEach, expect, test, vi } from 'vitest';
import { GameEvent } from '../events/EventConst';
import { EventMgr } from '../events/EventMgr';
import { HallUIID } from '../names/enums';
import { UIID } from '../names/UIID';
import { PlayerSendOffTimeIncomePro } from '../proto/player';
import { forget, isAnyDue, presently } from './presently';
import { emptyScene, pass } from './testing';
import { NOTES, uiManager } from './UIManager';
import { UIShowTypes, UIView } from './UIView';

const {
    UIGuideFrame,
    UIHall,
    UIMarket,
    UIRewardTip,
    UIGetNewDisciple,
    UINewWeaponView,
    UIActivityPreview,
    UITimerGift,
  } = UIID,
  { UILotteryAwardView: DRAW, UIOffTimeIncomeView: INCOME } = UIID,
  COINS = { reward: [] },
  MORE = { reward: [] },
  AWAY = { data: new PlayerSendOffTimeIncomePro() },
  PAGES = [UIHall, UIMarket, DRAW];

/** what has been shown, in order */
let seen: unknown[][] = [];
/**
 * Stands for all screens. Pages leave no trace in seen, which thus holds windows and notes alone.
 */
class Screen extends UIView {
  hallUIID = HallUIID.Group;
  onOpen(_below: UIID | 0, args?: unknown) {
    // A draw keeps everything else waiting until it is left or its holds is set to false.
    this.holds = this.UIid === DRAW;
    if (!PAGES.includes(this.UIid as UIID)) seen.push([this.UIid, args]);
  }
  onOpenAgain(args?: unknown) {
    seen.push(['more', args]);
  }
}
/**
 * Pages, notes and windows differ by their show type alone.
 */
const typeOf = (id: UIID) =>
    PAGES.includes(id)
      ? UIShowTypes.UISingle
      : (NOTES as readonly UIID[]).includes(id)
        ? UIShowTypes.UIFullScreen
        : UIShowTypes.UIAddition,
  prefabOf = (id: UIID) =>
    prefab('screen', () =>
      new Node({ w: 750, h: 1334 }).with(comp(Screen, { showType: typeOf(id), isPlay: false })),
    );

beforeEach(async () => {
  emptyScene();
  vi.spyOn(assets, 'load').mockImplementation(
    async path => new Asset(path, prefabOf(UIID[path as keyof typeof UIID])) as never,
  );
  // Object.values of a numeric enum also gives the names, which are skipped. The name of a screen
  // serves as the path of its prefab, and the load above turns it back into the number.
  for (const id of Object.values(UIID))
    if (typeof id === 'number') uiManager.setUIConf(id, { prefab: UIID[id] } as never);
  await open(UIHall);
  // What an earlier test has left must not be counted.
  seen = [];
});
const open = async (...screens: UIID[]) => {
    for (const screen of screens) uiManager.open(screen);
    await pass(0);
  },
  close = async () => {
    uiManager.close();
    await pass(0.6);
  };

test('news come one after the other wherever the player is, what else is his when he looks at his city', async () => {
  const guide = vi.fn();
  EventMgr.addEventListener(GameEvent.GUIDE_CHECK, guide, timers);
  await open(UIMarket);
  presently(INCOME, AWAY);
  presently(UINewWeaponView, 60015);
  // The repeated 20201 is shown once: one opening and one 'more' are all that follows.
  for (const id of [20201, 20202, 20201]) presently(UIGetNewDisciple, id);
  expect(isAnyDue()).toBe(true);
  await pass(0.6);
  expect(seen.splice(0)).toEqual([
    [UIGetNewDisciple, 20201],
    ['more', 20202],
  ]);
  await close();
  // The weapon comes while the player is still in the market; the income, though handed over
  // first, does not.
  expect(seen.splice(0)).toEqual([[UINewWeaponView, 60015]]);
  await close();
  // the guide may call him home, where the rest comes
  expect([seen, isAnyDue()]).toEqual([[], false]);
  // This closes the market itself. With the city in sight the income comes, and the guide is
  // called only after that is closed too.
  await close();
  expect([seen.splice(0), guide.mock.calls.length]).toEqual([[[INCOME, AWAY]], 0]);
  await close();
  expect([seen, isAnyDue(), guide.mock.calls.length]).toEqual([[], false, 1]);
});

test('something is offered when the guide is over, once a day', async () => {
  const lead = () => uiManager.open(UIGuideFrame);
  EventMgr.addEventListener(GameEvent.GUIDE_CHECK, lead, timers);
  presently(UIActivityPreview);
  presently(UITimerGift);
  await pass(2);
  // The offers wait behind the guide but don't count as due, or the guide would wait for them in
  // turn.
  expect([seen.splice(0), isAnyDue()]).toEqual([[[UIGuideFrame, undefined]], false]);
  EventMgr.removeEventListener(GameEvent.GUIDE_CHECK, lead, timers);
  await close();
  // One of the two offers is enough for the day, so the preview stays away.
  expect(seen.splice(0)).toEqual([[UITimerGift, undefined]]);
  // what an offer brings is seen in front of it
  presently(UIRewardTip, COINS);
  await pass(0.6);
  uiManager.closeToUI(UIHall, undefined, false);
  presently(UIActivityPreview);
  await pass(2);
  // The preview was asked for again and still doesn't come on the same day.
  expect(seen.splice(0)).toEqual([[UIRewardTip, COINS]]);
  // but for what comes only once
  presently(UITimerGift);
  await pass(0.6);
  expect(seen.splice(0)).toEqual([[UITimerGift, undefined]]);
  await close();
  // One day in milliseconds.
  clock.set(clock.now() + 86_400_000);
  presently(UIActivityPreview);
  await pass(0.6);
  expect(seen).toEqual([[UIActivityPreview, undefined]]);
});

test.each<[string, () => void]>([
  ['is closed', () => uiManager.close(DRAW)],
  ['leaves by itself', () => uiManager.getUI(DRAW)!.leave()],
  ['is left for another page', () => uiManager.open(UIMarket)],
  ['is left for the hall', () => uiManager.closeToUI(UIHall, undefined, false)],
  ['ends with all others', () => uiManager.closeAll()],
  ['has shown everything', () => (uiManager.getUI(DRAW)!.holds = false)],
])('what a draw brings waits until it %s, and comes once', async (_, leave) => {
  // the server tells of it before it answers
  presently(UIGetNewDisciple, 20201);
  presently(UIGetNewDisciple, 20202);
  await open(DRAW);
  presently(UIRewardTip, COINS);
  await pass(1);
  // A whole second passes without news, since the draw still holds.
  expect(seen).toEqual([]);
  // a card has shown her already
  expect([20202, 20202].map(forget)).toEqual([true, false]);
  leave();
  await pass(0.6);
  // The rewards come before the disciple, although she was announced first.
  expect(seen).toEqual([[UIRewardTip, COINS]]);
  await close();
  await close();
  // 20202 was forgotten and doesn't come. The second close would bring out anything that was still
  // waiting or came twice.
  expect(seen.slice(1)).toEqual([[UIGetNewDisciple, 20201]]);
});

test('what waits for the city to be whole is due: the guide does not begin before it', async () => {
  // The hall is in front but not ready. Unlike in the market, where waiting income isn't due, here
  // it is.
  uiManager.getUI(UIHall)!.holds = true;
  presently(INCOME, AWAY);
  await pass(0.5);
  expect([seen.length, isAnyDue()]).toEqual([0, true]);
});

test('rewards are shown at once, and those that follow join them', async () => {
  presently(UIRewardTip, COINS);
  // No time passes, whereas other news is given 0.6 seconds.
  await pass(0);
  expect(seen).toEqual([[UIRewardTip, COINS]]);
  presently(UIRewardTip, MORE);
  // COINS and MORE have equal contents, so only toBe can tell that the second object has arrived.
  expect(seen[1]![1]).toBe(MORE);
});

test('notes of a change are seen one at a time, and never together with a window', async () => {
  const { UIPowerChange: POWER, UIMoneySpeedTip: SPEED } = UIID,
    faster = (from: number) => ({ lastNumber: from, curNumber: from + 10 });
  presently(SPEED, faster(100));
  // Two equal changes are both shown, unlike a disciple who is announced twice.
  for (const change of [7, 7]) presently(POWER, change);
  await open(UIRewardTip);
  await pass(1);
  expect(seen.splice(0)).toEqual([[UIRewardTip, undefined]]);
  expect(isAnyDue()).toBe(true);
  await close();
  expect(seen.splice(0)).toEqual([
    [POWER, 7],
    ['more', 7],
  ]);
  // the guide goes on meanwhile, and a window that opens over it has the note come again
  expect([isAnyDue(), uiManager.checkTopUI(UIHall)]).toEqual([false, true]);
  await open(UIRewardTip);
  await pass(0.6);
  expect(uiManager.isOpenUI(POWER)).toBe(false);
  await close();
  // Index 0 is the reward window, which stays in the list; after it the note comes again with both
  // of its changes.
  expect(seen.splice(1)).toEqual([
    [POWER, 7],
    ['more', 7],
  ]);
  // The speed note was handed over first, yet has waited until the other one is closed.
  uiManager.close(POWER);
  await pass(0.6);
  expect(seen.splice(1)).toEqual([[SPEED, faster(100)]]);
  await close();
});
