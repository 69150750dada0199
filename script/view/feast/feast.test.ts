// A feast as a player meets it, with the real server behind the screens.
import { Button, clock, List, type Node, Skeleton } from '@engine';
import { beforeEach, expect, test, vi } from 'vitest';
import * as server from '../../../server/frame';
import { enterGame } from '../../../server/testing';
import { joinGame, openScreen, screenOf, tap, textOf, toasts, until } from '../../../tools/local';
import { feasts } from '../../data/activity/FeastModel';
import { home } from '../../data/home/HomeModel';
import { UIID } from '../../names/UIID';
import {
  GvgPartyGetListOkPro,
  GvgPartyGetListPro,
  GvgPartyJoinOkPro,
  GvgPartyJoinPro,
  GvgPartySendRedOkPro,
  GvgPartySendRedPro,
} from '../../proto/gvg';
import { pass } from '../../screens/testing';
import { uiManager } from '../../screens/UIManager';
import { givenAt } from './given';

/**
 * Ids of the goods that the tests count: the first pays for feasts and gifts, the second comes out
 * of gifts and envelopes.
 */
const [JADE, TOKENS] = [10002, 10009];
let me: Awaited<ReturnType<typeof joinGame>>;
/**
 * press calls the handler itself, so it works whatever state the button is in; tap from the tools
 * is used where the test goes through the node.
 */
const lastToast = () => toasts.at(-1),
  press = (node: Node, name: string) => node.find(name)!.get(Button)!.onTap!(undefined as never),
  /** both clocks move on */
  wait = async (seconds: number) => {
    // Server and client keep separate clocks. Both have to move by the same amount, the client's
    // in milliseconds, or the two would disagree about when a feast ends. The short pass
    // afterwards lets timers that run once a second notice the new time.
    server.clock.pass(seconds);
    clock.set(clock.now() + 1000 * seconds);
    await pass(1.1);
  };

beforeEach(async () => {
  me = await joinGame();
  vi.spyOn(clock, 'zone').mockReturnValue(8 * 60);
  // Half past seven is inside the hours of 19:00 to 22:00, and leaves room for a feast of 1800
  // seconds and another after it. The zone is fixed at 8 hours so that the result doesn't depend
  // on the machine.
  clock.set('2030-05-01T19:30+08:00');
  me.rise(20);
  await me.own(JADE, 5000);
  uiManager.closeAll();
});

/**
 * Opens a feast through the screens, as a player would. Kinds count from 1, so kind 1 presses the
 * button of children[0]. It returns the hall only once label_party has text, since the screen can
 * be open before its data has come.
 */
async function host(kind: number) {
  feasts().goToParty();
  const entry = await screenOf(UIID.UIFeastView);
  press(entry.find('layout_list')!.children[kind - 1]!, 'btn_juban');
  const hall = await screenOf(UIID.UIFeastMainView);
  await until(() => textOf(hall, 'label_party'));
  return hall;
}

test('feasts are held in the evening, by whoever can pay for them', async () => {
  const entry = await openScreen(UIID.UIFeastView),
    hold = () => press(entry.find('layout_list')!.children[2]!, 'btn_juban');
  expect(textOf(entry, 'label_fuyanCount')).toBe('剩余次数：3/3');
  // One short of 800: the third kind of feast must be refused for want of jade, with a dialog and
  // not a toast.
  await me.own(JADE, 799);
  hold();
  expect(textOf(await screenOf(UIID.UITipsBase), 'text')).toContain('仙玉不足');
  uiManager.close(UIID.UITipsBase);
  // A minute after closing time. Holding a feast and visiting one are both refused, and the exact
  // comparison also proves that nothing else has raised a toast in this test.
  clock.set('2030-05-01T22:01+08:00');
  hold();
  press(entry, 'btn_fuyan');
  expect(toasts).toEqual(Array(2).fill('开启宴会时间为每天19:00-22:00'));
  expect(uiManager.isOpenUI(UIID.UIGoPartyPanel)).toBe(false);
});

test('a host greets his guests, takes their gifts, and is led out when the feast is over', async () => {
  const hall = await host(1),
    guest = enterGame();
  // The host counts as a participant, so his empty hall shows 1/10 and the first guest makes it
  // 2/10.
  expect([textOf(hall, 'label_ownerName'), textOf(hall, 'label_joinNum')]).toEqual([
    me.player.name,
    '参与人数：1/10',
  ]);
  // The guest is a second session on the same server; he gets level and jade directly, as only his
  // arrival matters here.
  server.profile(guest.player).level = 20;
  guest.given(JADE, 1000);
  guest.ask(GvgPartyJoinPro, { playerId: me.player.id, partyGift: 1 }, GvgPartyJoinOkPro);
  await until(() => textOf(hall, 'label_joinNum') === '参与人数：2/10');
  expect(textOf(hall, 'node_zhuo1/people1')).toBe(guest.player.name);

  press(hall, 'btn_gift');
  const gifts = await screenOf(UIID.UIPartyGetGiftPanel);
  // The screen opens before the gifts arrive, so the test waits for a row before it notes the
  // tokens and taps.
  await until(() => gifts.find('list_gitf')!.get(List)!.count);
  const tokens = me.player.owns(TOKENS);
  tap(gifts, 'btn_getAll');
  // The button disappears when no entry is left to take, which shows that the new data has come
  // back; only then are the tokens compared.
  await until(() => !gifts.find('btn_getAll')!.active);
  expect(me.player.owns(TOKENS)).toBe(tokens + 50);

  // The feast lasts 1800 seconds, so at 20:00 the host is led out. The hall and the gift panel on
  // top of it must both be closed.
  await wait(1800);
  expect(lastToast()).toBe('宴会已结束');
  await screenOf(UIID.UIFeastView);
  expect([UIID.UIFeastMainView, UIID.UIPartyGetGiftPanel].filter(id => uiManager.isOpenUI(id))).toEqual([]);
  // the next feast doesn't end with what is known of the last one
  await host(1);
  await pass(1.1);
  expect(uiManager.isOpenUI(UIID.UIFeastMainView)).toBe(true);
});

test('envelopes that rain are caught one after the other, until the rain is over', async () => {
  const hall = await host(1),
    guest = enterGame(),
    rain = hall.find('sk_red')!;
  // Tags in the name and in the message show whether rich text takes what players write as markup.
  Object.assign(server.profile(guest.player), { level: 20, name: '<b>沈' });
  guest.given(JADE, 1000);
  guest.ask(GvgPartyJoinPro, { playerId: me.player.id, partyGift: 1 }, GvgPartyJoinOkPro);
  for (const message of ['<b>干杯</b>', '再来'])
    guest.ask(GvgPartySendRedPro, { redId: 1, message }, GvgPartySendRedOkPro);
  await until(() => rain.active && textOf(hall, 'rt_message').includes('干杯'));
  // Two quick taps, as from an impatient player; the test goes on with a single envelope panel.
  tap(rain);
  tap(rain);
  // The tokens are noted before the envelope is opened, so that the gain can be compared with the
  // number it shows.
  const envelope = await screenOf(UIID.UIPartyRedPanel),
    tokens = me.player.owns(TOKENS);
  expect(textOf(envelope, 'rt_content')).toContain('&lt;b>沈');
  // A tap beside the button must not close an envelope that is still unopened.
  envelope.emit('tap', { x: 0, y: 0 } as never);
  await pass(0.5);
  expect(uiManager.isOpenUI(UIID.UIPartyRedPanel)).toBe(true);
  press(envelope, 'btn_open');
  await until(() => envelope.find('node_icon')!.active);
  expect(me.player.owns(TOKENS)).toBe(tokens + Number(textOf(envelope, 'lb_num')));
  uiManager.close(UIID.UIPartyRedPanel);
  // The end of the animation is called by hand. After it the rain is over, and a tap must not
  // bring up another envelope.
  rain.get(Skeleton)!.onComplete!();
  tap(rain);
  await pass(0.5);
  expect(uiManager.isOpenUI(UIID.UIPartyRedPanel)).toBe(false);

  // whoever is about to send one sees what others send meanwhile
  const choice = await openScreen(UIID.UIPartyAddFunPanel);
  // Two envelopes have been sent so far; the third raises the count on a screen that is already
  // open.
  expect(textOf(choice, 'count')).toContain('2/20');
  guest.ask(GvgPartySendRedPro, { redId: 1, message: '满饮' }, GvgPartySendRedOkPro);
  await until(() => textOf(choice, 'count').includes('3/20'));
});

test('an invitation leads to the choice of a gift, and a gift to the feast', async () => {
  // Another session asks for the feasts that are being held and takes the first; the player's own
  // screens aren't involved in finding the id.
  const { playerInfoJson } = enterGame().ask(GvgPartyGetListPro, {}, GvgPartyGetListOkPro),
    { id, a: name } = JSON.parse(playerInfoJson[0]!);
  // Shown but not unlocked is still refused: the invitation ends in a toast until IsUnlock is true
  // as well.
  home().FunctionOnOff.set(154, { IsShow: true, IsUnlock: false });
  feasts().goPartyByChat(id);
  expect(lastToast()).toBe('功能未开启');
  home().FunctionOnOff.set(154, { IsShow: true, IsUnlock: true });
  feasts().goPartyByChat(id);
  const gifts = (await screenOf(UIID.UIPartyGiftPanel)).find('layout_party')!;
  // 59 jade is too little for the second gift but enough for the first, so one amount tests both
  // the refusal and the way in.
  await me.own(JADE, 59);
  press(gifts.children[1]!, 'btn_go');
  expect(textOf(await screenOf(UIID.UITipsBase), 'text')).toContain('仙玉不足');
  uiManager.close(UIID.UITipsBase);
  press(gifts.children[0]!, 'btn_go');
  const hall = await screenOf(UIID.UIFeastMainView);
  await until(() => textOf(hall, 'label_ownerName') === name);
  // Gifts and invitations belong to the host, so a guest finds neither button active.
  expect(['btn_gift', 'btn_invite'].filter(button => hall.find(button)!.active)).toEqual([]);
  // Joining has used up one of the three times of the day, hence 2 of 3.
  expect(feasts().getParyStatus()).toMatchObject({ partyNowId: id, todayTimes: [2, 3] });
  // who is a guest there already brings no second gift
  uiManager.closeAll();
  feasts().goPartyByChat(id);
  await screenOf(UIID.UIFeastMainView);
  expect(uiManager.isOpenUI(UIID.UIPartyGiftPanel)).toBe(false);
});

test('a host who follows an invitation stays at his own feast', async () => {
  const { playerInfoJson } = enterGame().ask(GvgPartyGetListPro, {}, GvgPartyGetListOkPro);
  await host(1);
  // While his own feast lasts, the entry screen gives way to his hall.
  uiManager.open(UIID.UIFeastView);
  await until(() => !uiManager.isOpenUI(UIID.UIFeastView) && uiManager.isTopUI(UIID.UIFeastMainView));
  feasts().goPartyByChat(JSON.parse(playerInfoJson[0]!).id);
  const gifts = (await screenOf(UIID.UIPartyGiftPanel)).find('layout_party')!;
  press(gifts.children[0]!, 'btn_go');
  // The server's refusal has to close the choice of gifts and leave the hall open.
  await until(() => lastToast() === '您正在设宴，不可离席');
  expect([UIID.UIFeastMainView, UIID.UIPartyGiftPanel].map(id => uiManager.isOpenUI(id))).toEqual([
    true,
    false,
  ]);
});

test('who pays for a feast comes to it, though the line breaks before he hears of it', async () => {
  const entry = await openScreen(UIID.UIFeastView),
    lose = async (deed: () => void) => {
      // The answer to the deed is dropped, so the client learns of its success only by connecting
      // again. That must lead to the hall, with no other screen left open.
      me.hears(() => undefined);
      deed();
      await pass(0.5);
      await me.reconnect();
      await screenOf(UIID.UIFeastMainView);
    };
  await lose(() => press(entry.find('layout_list')!.children[0]!, 'btn_juban'));
  expect([feasts().getParyStatus().partyNowId, uiManager.openScreens.length]).toEqual([me.player.id, 1]);

  // His own feast has to end first, since a host can't leave to join another.
  await wait(1800);
  const { playerInfoJson } = enterGame().ask(GvgPartyGetListPro, {}, GvgPartyGetListOkPro),
    { id } = JSON.parse(playerInfoJson[0]!);
  await screenOf(UIID.UIFeastView);
  feasts().goParty(id);
  const gifts = (await screenOf(UIID.UIPartyGiftPanel)).find('layout_party')!;
  await lose(() => press(gifts.children[0]!, 'btn_go'));
  expect([feasts().getParyStatus().partyNowId, uiManager.openScreens.length]).toEqual([id, 1]);
});

test('what was given stands in the order of time, and gifts before envelopes', () => {
  const given = givenAt({
    ...{
      playerId: [1, 2],
      giftId: [1, 1],
      giftReceive: [false, true],
      giftTime: [30, 10],
      giftMessage: ['c', 'a'],
    },
    ...{ redIndex: [1, 2], redNow: [0, 3], redMax: [5, 5], redReceive: [true, false], redTime: [10, 40] },
    redMessage: ['b', 'd'],
  } as never);
  // At time 10 a gift and an envelope tie, and the gift comes first: a at 10, b at 10, c at 30, d
  // at 40. This rests on sort being stable and on the gifts standing before the envelopes.
  expect(given.map(({ text }) => text).join('')).toBe('abcd');
});
