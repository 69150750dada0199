/*
 * Plays the paid screens through in a joined local game: a test opens a screen, taps nodes by
 * their names, settles the question that follows, and then compares the words shown, the goods
 * owned and the screens still open. `answer` settles a question and closes the news that comes
 * after it, `words` reads a node's texts without their markup, and `rowOf` scrolls a list until a
 * row shows a given text. `me` is made anew for each test, and levels and goods are set through it
 * before the screen under test opens. Where a result can be seen the tests wait with `until`;
 * elsewhere they let a fixed time pass.
 */
import { clock, Label, List, type Node, RichText } from '@engine';
import { beforeEach, expect, test } from 'vitest';
import { clock as serverClock } from '../../../server/frame';
import { joinGame, openScreen, screenOf, tap, textOf, toasts, until } from '../../../tools/local';
import { ConfigConst } from '../../config/GameConfig';
import { home } from '../../data/home/HomeModel';
import { chanceGiftBag } from '../../data/pay/ChanceGiftBagModel';
import { vipPay } from '../../data/pay/VipPayModel';
import { player } from '../../data/player/PlayerInfoModel';
import { RedDotControl } from '../../data/redDot/RedDotControl';
import { redDotType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { leaveEnded } from '../../screens/asking';
import { pass } from '../../screens/testing';
import { uiManager } from '../../screens/UIManager';

const JADE = 10002,
  PAY_TOKEN = 72301;

let me: Awaited<ReturnType<typeof joinGame>>;
beforeEach(async () => {
  ConfigConst.pay = true;
  home();
  me = await joinGame();
  // The last test compares the whole list of open screens with an empty one, so nothing that
  // joining brings up may stay.
  uiManager.close(UIID.UICornerPackView);
});

/** the answer to the question whether he wants to buy */
async function answer(button: 'ok' | 'cancel') {
  // The question is awaited here, so a caller may tap the button that raises it and call this at
  // once.
  const question = await screenOf(UIID.UITipsBase);
  tap(question, button);
  // The reward tip marks a purchase that went through. After a cancel none comes, and waiting for
  // it would be in vain.
  if (button === 'ok') await until(() => uiManager.isOpenUI(UIID.UIRewardTip));
  await pass(0.3);
  // Both are closed without asking whether they are open, as after a cancel; the pause lets the
  // one go before the next is closed.
  for (const news of [UIID.UIRewardTip, UIID.UIVipLVPromote]) {
    uiManager.close(news);
    await pass(0.5);
  }
}
/**
 * `<color=#705839>(2/3)</color>` comes out as `(2/3)`, so a comparison sees what the player reads.
 * Labels stand before rich texts in the result, whatever their order on the screen, so look for a
 * word in it and not at a place.
 */
const words = (node: Node) =>
    [...node.allBelow(Label), ...node.allBelow(RichText)].map(({ text }) => text.replace(/<[^>]*>/g, '')),
  rowOf = (screen: Node, text: string, list = 'list') => {
    const rows = screen.find(list)!.get(List)!,
      place = Array.from({ length: rows.count }, (_, i) => i).find(i => {
        // Scrolling comes before reading, so that `cellAt` has a cell to give for a row that was
        // out of view. The search ends at the first match and leaves the list there, which makes
        // the cell ready for a tap. The text must be in the list, or `place` stays undefined.
        rows.scrollToIndex(i);
        return words(rows.cellAt(i)!).some(word => word.includes(text));
      });
    return rows.cellAt(place!)!;
  };

test('jade is bought after the player has been told that nothing is charged', async () => {
  const hub = await openScreen(UIID.UIPayPrivilegeView, { type: 0 }),
    products = await until(() => hub.find('products'));
  // in front of it lies what he gets for his first top-up
  await screenOf(UIID.UIfirstTopUp);
  uiManager.close(UIID.UIfirstTopUp);
  await pass(0.5);
  // Taken before the cancelled question, so the check after it shows that asking alone costs and
  // gives nothing, and the 120 further down come from the second question.
  const before = me.player.owns(JADE);
  tap(products.get(List)!.cellAt(0)!, 'buy');
  await answer('cancel');
  expect(me.player.owns(JADE)).toBe(before);
  await pass(0.5);
  tap(products.get(List)!.cellAt(0)!, 'buy');
  expect(words((await screenOf(UIID.UITipsBase)) as Node).join()).toContain('不收取任何费用');
  await answer('ok');
  // One purchase shows in four places: 120 jade more, a toast, 6 on the recharge total, and the
  // hub's level, which this total lifts to VIP1.
  expect(me.player.owns(JADE)).toBe(before + 120);
  expect(toasts).toContain('充值成功');
  expect(player().realRechargeNum).toBe(6);
  expect(textOf(hub, 'level')).toBe('VIP1');
  // where money is taken, only a platform takes it
  ConfigConst.isFree = false;
  // The same tap as before must now raise no question. That something does not come cannot be
  // awaited, so a whole second is given for it to appear.
  tap(products.get(List)!.cellAt(0)!, 'buy');
  await pass(1);
  expect(uiManager.isOpenUI(UIID.UITipsBase)).toBe(false);
});

test('who has pay tokens may use them, and owes the rest', async () => {
  // Four tokens against a price of 30: the choice reads 4/30, and using them leaves 30 - 4 = 26 to
  // be asked about.
  await me.given(PAY_TOKEN, 4);
  const cards = await openScreen(UIID.UIMonthCard),
    month = cards.find('month')!;
  await pass(0.3);
  expect(words(month)).toContain('持续31天');
  tap(month, 'get');
  const choice = await screenOf(UIID.UITokenBuyView);
  expect(textOf(choice, 'count')).toBe('4/30');
  tap(choice, 'tokens');
  expect(words((await screenOf(UIID.UITipsBase)) as Node).join()).toContain('标价26元');
  await answer('ok');
  // The tokens are gone as well as the rest being settled, and the card goes from 持续31天 to 剩余31天
  // with something to claim.
  expect(me.player.owns(PAY_TOKEN)).toBe(0);
  expect(words(month)).toEqual(expect.arrayContaining(['剩余31天', '领取']));
  await pass(1);
  // The one button `get` first buys, then claims, and offers the renewal after the claim, so the
  // order of these taps matters.
  tap(month, 'get');
  await until(() => words(month).includes('30元 续费'));
});

test('the first top-up leads its gifts, and the hub leads to it until then', async () => {
  const hub = await openScreen(UIID.UIPayPrivilegeView, { type: 1 });
  await until(() => hub.find('vipViewUI'));
  // The tap waits for the VIP page to be there. Turning to this tab then brings up the first
  // top-up screen with no further tap.
  tap(hub, 'tabs/充值');
  const first = await screenOf(UIID.UIfirstTopUp);
  await pass(0.3);
  expect(textOf(first, 'heading')).toBe('首充10元');
  tap(first, 'pay');
  await answer('ok');
  // Paying makes the gift ready but does not hand it over: the disciple is looked for after this
  // second tap, which also turns the button to 已领取.
  tap(first, 'claim');
  await pass(0.5);
  expect(Object.keys(me.player.parts.disciples!)).toContain('20311');
  expect(textOf(first, 'claim')).toBe('已领取');
});

/** a page of gifts, the button that takes one, how the player turns on, and what names the page */
const TURNED: [open: () => Promise<Node>, take: string, turn: (screen: Node) => void, title: string][] = [
  [
    async () => {
      await me.given(JADE, 1000);
      const hub = await openScreen(UIID.UIPayPrivilegeView, { type: 1 });
      return until(() => hub.find('vipViewUI'));
    },
    'buy',
    panel => [1, 2, 3].forEach(() => tap(panel, 'right')),
    'gift',
  ],
  [
    async () => {
      const first = await openScreen(UIID.UIfirstTopUp);
      // The gift has to be paid for before `claim` can take it, so this belongs to opening the
      // page and not to the step under test.
      tap(first, 'pay');
      await answer('ok');
      return first;
    },
    'claim',
    first => tap(first, 'tiers/68 元'),
    'heading',
  ],
  [
    async () => {
      me.rise(5);
      const window = await openScreen(UIID.UIFunctionAwardView),
        list = window.find('list')!.get(List)!;
      // The last row needs a cell before it can be tapped. The page starts there, at `count - 1`,
      // and the turn goes to the row before it, at `count - 2`.
      list.scrollTo(Infinity);
      await pass(0.2);
      tap(list.cellAt(list.count - 1)!);
      return window;
    },
    'getBtn',
    window =>
      tap(
        window
          .find('list')!
          .get(List)!
          .cellAt(window.find('list')!.get(List)!.count - 2)!,
      ),
    'functionName',
  ],
];
test.each(TURNED)(
  'whoever turns on while a gift is on its way stays there: %#',
  async (open, take, turn, title) => {
    const screen = await open();
    await pass(0.5);
    // Holds the answers back until `arrive` is called, so the turn below happens while the gift is
    // still on its way.
    const arrive = me.waits(),
      before = textOf(screen, title);
    tap(screen, take);
    turn(screen);
    await pass(0.6);
    // Read after the turn and before the answer arrives; the late answer has to leave exactly this
    // title standing.
    const chosen = textOf(screen, title);
    arrive();
    await pass(1);
    // The `false` says that the turn did change the page. Without it, a turn that did nothing
    // would pass, since the title would then stay the same as well.
    expect([chosen === before, textOf(screen, title)]).toEqual([false, chosen]);
  },
);

/** a screen, the row and button that buy, and what the row says then */
const OFFERS: [name: string, open: () => Promise<Node>, row: string, after: string][] = [
  ['a fund', () => panelOf('28', 'growthFundNode'), '宗门等级达到5级', '领取'],
  ['a daily pack', () => panelOf('39', 'oneYuanGift'), '每日小礼', '已领取'],
  ['a weekly pack', () => panelOf('339', 'WeekGift'), '每周招贤礼包', '限购1次'],
];
async function panelOf(page: string, panel: string) {
  // The panel may come later than the window around it, so it is awaited by name. The pause after
  // it gives its rows time to fill before they are searched.
  const window = await openScreen(UIID.UIActivityMainView, page),
    found = await until(() => window.find(panel));
  await pass(0.4);
  return found;
}
test.each(OFFERS)('%s is bought in its list', async (_name, open, row, after) => {
  me.rise(6);
  await me.given(JADE, 1);
  home().JudgeFunctionIsOpen();
  const screen = await open();
  await pass(0.5);
  // A panel with a `buy` button of its own is bought there, and its rows are what it gives;
  // otherwise the row itself carries the button that buys.
  if (screen.find('buy')) tap(screen, 'buy');
  else tap(rowOf(screen, row), 'get');
  await answer('ok');
  await pass(0.5);
  // The row is looked up again, because the list may have been filled anew by the purchase and the
  // row may sit at another place.
  expect(words(rowOf(screen, row)).join()).toContain(after);
});

test('a pack for a day is offered once, and goes when it is bought', async () => {
  me.rise(3);
  await me.given(JADE, 1);
  const packs = await openScreen(UIID.UITimerGift);
  await pass(0.3);
  // With the screen open no new pack may be left to announce, or it would be offered a second
  // time.
  expect(chanceGiftBag().newPackId).toBe(0);
  tap(rowOf(packs, '初出茅庐'), 'get');
  await answer('ok');
  await pass(0.5);
  // `answer` does not close this screen, so it must have closed itself when the pack was bought.
  expect(uiManager.isOpenUI(UIID.UITimerGift)).toBe(false);
});

test('packs of the moment have a tab each, and close with the last that is bought', async () => {
  me.rise(10);
  await me.given(JADE, 1);
  const packs = await openScreen(UIID.UIChanceGiftBag),
    tabs = packs.find('tabs')!.get(List)!;
  await pass(0.3);
  expect(tabs.count).toBe(2);
  tap(tabs.cellAt(1)!);
  // The second pack is bought first and its name kept. Comparing it with the tab that remains
  // shows that the right pack went, where a count of 1 would not.
  const second = textOf(tabs.cellAt(1)!, 'lab_PackageName');
  tap(packs, 'buy');
  await answer('ok');
  await pass(0.5);
  expect(tabs.count).toBe(1);
  expect(textOf(tabs.cellAt(0)!, 'lab_PackageName')).not.toBe(second);
  tap(packs, 'buy');
  await answer('ok');
  await pass(0.5);
  // Nothing in the test closes the screen: the last purchase does, and it takes activity 157 out
  // of view too.
  expect(uiManager.isOpenUI(UIID.UIChanceGiftBag)).toBe(false);
  expect(home().ActivityOnOff.get(157)!.IsShow).toBe(false);
});

test('the gift of a new server calls who has paid for it, and leaves the city once it is taken', async () => {
  // Whether activity 146 is shown, and whether its red dot calls. Where no message for the dot
  // exists yet, the stand-by object makes it null instead of failing.
  const state = () => [
    home().ActivityOnOff.get(146)!.IsShow,
    (RedDotControl.interest.getRedMessage(redDotType.NewServerGiftReceive) || { vary: null }).vary,
  ];
  me.rise(3);
  await me.own(PAY_TOKEN, 30);
  home().JudgeFunctionIsOpen();
  // The order goes straight through the model and names all 30 tokens he owns, so no purchase
  // screen has a part in what is checked here.
  vipPay().getOrderNum(2, `${PAY_TOKEN}|30`);
  await pass(0.3);
  expect(state()).toEqual([true, true]);
  tap(await openScreen(UIID.UINewSeverGift), 'go');
  await pass(0.5);
  expect(state()).toEqual([false, false]);
});

test('the battle pass is raised with jade and opened for money', async () => {
  // Server and engine have a clock each. Both are set before the page opens, since with one of
  // them left behind the two sides would disagree about the time.
  serverClock.set('2030-05-04T12:00+08:00');
  clock.set('2030-05-04T12:00+08:00');
  me.rise(6);
  await me.own(JADE, 250);
  const pass107 = await openScreen(UIID.UIMarchingOrderView, '107');
  await pass(0.3);
  tap(pass107, 'buyLevels');
  const levels = await screenOf(UIID.UIBuyGradeView);
  tap(levels, 'count/plus');
  await pass(0.1);
  // One tap on plus makes two levels of it, so the count starts at 1; and +2 leading to level 2
  // shows that he begins at 0.
  expect(textOf(levels, 'line')).toBe('购买等级+2级，可提升至2级');
  tap(levels, 'buy');
  await pass(0.5);
  // Two levels cost 250 - 50 = 200 jade, which is 100 for each.
  expect([me.player.owns(JADE), textOf(pass107, 'level')]).toEqual([50, '2']);
  // A function, so that the cell is fetched anew after each step that may have filled the list
  // again.
  const second = () => pass107.find('rewards')!.get(List)!.cellAt(1)!;
  tap(second(), 'take');
  await pass(0.5);
  uiManager.close(UIID.UIRewardTip);
  // The free reward is taken now, and the same button stays for the premium one. Tapping it before
  // the premium track is bought must end in the toast and give nothing to close.
  expect(textOf(second(), 'take')).toBe('继续领取');
  await pass(0.5);
  tap(second(), 'take');
  expect(toasts).toContain('解锁至尊军令后，方可领取。');
  tap(pass107, 'buyPremium');
  tap(await screenOf(UIID.UIRapidMarchView), 'buy');
  await answer('ok');
  await pass(0.5);
  expect(second().find('premiumLock')!.active).toBe(false);
});
test('a premium track that is paid for is sold no more, also when the line broke at its delivery', async () => {
  serverClock.set('2030-05-04T12:00+08:00');
  clock.set('2030-05-04T12:00+08:00');
  me.rise(6);
  await me.own(PAY_TOKEN, 100);
  tap(await openScreen(UIID.UIMarchingOrderView, '107'), 'buyPremium');
  const offer = await screenOf(UIID.UIRapidMarchView);
  tap(offer, 'buy');
  const question = await screenOf(UIID.UITokenBuyView);
  // What the server sends goes unheard from here on, so the payment can be made there while this
  // side learns nothing of it.
  me.hears(() => undefined);
  tap(question, 'tokens');
  await pass(0.5);
  await me.reconnect();
  // The offer has stayed open all along. It can turn to 已购买 only by what is learned after the
  // reconnect, as the delivery itself was lost.
  await until(() => textOf(offer, 'buy') === '已购买');
});

test('a famous guest comes once, in his week', async () => {
  // The guest depends on the date, so both clocks are put into his week before his page opens.
  serverClock.set('2030-05-03T12:00+08:00');
  clock.set('2030-05-03T12:00+08:00');
  me.rise(7);
  await me.given(JADE, 1);
  const guest = await openScreen(UIID.UIEmperorView, '113');
  await pass(0.3);
  tap(guest, 'buy');
  await answer('ok');
  await pass(0.5);
  // 0/1 counts what is left and not what was bought: one for life, and none remaining.
  expect([textOf(guest, 'buy'), textOf(guest, 'limit')]).toEqual(['已购买', '终生限购:0/1']);
  expect(guest.find('left')!.active).toBe(false);
});

test('a purchase of which the page is over is not asked about any more', async () => {
  me.rise(6);
  const [, open, row] = OFFERS[1]!;
  tap(rowOf(await open(), row), 'get');
  await screenOf(UIID.UITipsBase);
  // The question lies above the activity page. Ending the page has to take the question along,
  // which is why the list of open screens must be quite empty and not just lack the page.
  leaveEnded(uiManager.getUI(UIID.UIActivityMainView)!);
  await pass(0.5);
  expect(uiManager.openScreens).toEqual([]);
});
