// The market as a player meets it, with the real server behind it.
import { clock, List, Slider } from '@engine';
import { beforeEach, expect, test } from 'vitest';
import { joinGame, openScreen, screenOf, tap, textOf, toasts, until } from '../../../tools/local';
import { bazaar } from '../../data/bazaar/BazaarModel';
import { buildings } from '../../data/building/BuildingModel';
import { RedDotControl } from '../../data/redDot/RedDotControl';
import { redDotType, GoodId } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { receive, send } from '../../network/talk';
import { SystemShakeHandsPro } from '../../proto/system';
import { TradeGetItemListOkPro } from '../../proto/trade';
import { pass } from '../../screens/testing';
import { uiManager } from '../../screens/UIManager';
import { BazaarTab } from './BazaarView';

/**
 * Ids of goods, as the player's stock is set and read with them.
 */
const JADE = 10002,
  WOOD = 10017,
  IRON = 10018,
  ORDERS = 70031;
let me: Awaited<ReturnType<typeof joinGame>>;
// A new player joins before each test, so stocks and daily limits left by one test don't reach the
// next. The 100 jade are what the purchase below is counted against.
beforeEach(async () => {
  me = await joinGame();
  await me.own(JADE, 100);
});

/** the market with a page that has its content */
async function pageOf(type: BazaarTab, name: string) {
  // The page is looked for again and again until it exists; the pause after it gives its data time
  // to arrive.
  const hub = await openScreen(UIID.UIbazaarView, { type }),
    page = await until(() => hub.find(name));
  await pass(0.2);
  return page;
}

test('materials change at the rate of the market, as far as the warehouse has room', async () => {
  await me.own(WOOD, 1000);
  await me.own(IRON, 0);
  const page = await pageOf(BazaarTab.Exchange, 'exchange'),
    slider = page.find('Slider')!.get(Slider)!,
    slide = (part: number) => {
      // Sets the value and then calls the handler itself, so the page gets both as it would from a
      // drag.
      slider.value = part;
      slider.onChange!(part, slider);
    },
    amounts = () => [
      textOf(page, 'tradeVolume'),
      textOf(page, 'tradeResources/use'),
      textOf(page, 'targetResources/use'),
    ];
  // At 60% the trade gives 60 iron for 100 wood. Nothing is chosen yet, hence 0 of 1000.
  expect([textOf(page, 'tradeProportion'), amounts()[0]]).toEqual(['贸易比例 100%：60.0%', '0/1000']);
  // Half of 1000 wood is 500, and 500 at 60% brings 300 iron.
  slide(0.5);
  expect(amounts()).toEqual(['500/1000', '消耗：-500', '获得：+300']);
  // When the stock grows, the chosen amount stays and the slider gives way: 500 of 2000 is 0.25.
  await me.own(WOOD, 2000);
  expect([amounts()[0], slider.value]).toEqual(['500/2000', 0.25]);
  await me.own(WOOD, 1000);
  // Two quick taps must make one trade. A second one would leave 0 wood and 600 iron instead of
  // 500 and 300.
  tap(page, 'confirmButton');
  tap(page, 'confirmButton');
  await pass(0.3);
  expect([WOOD, IRON].map(id => me.player.owns(id))).toEqual([500, 300]);
  expect(amounts()).toEqual(['0/500', '消耗：-0', '获得：+0']);
  uiManager.close(UIID.UIRewardTip);
  // After the trade the slider is back at nothing, so confirming again only brings the hint to
  // choose an amount.
  tap(page, 'confirmButton');
  expect(toasts).toEqual(['请拖动选择贸易数量']);

  const room = buildings().capacityOf(IRON);
  await me.own(IRON, room - 100);
  await me.own(WOOD, 1000);
  // With room for 100 iron the limit is 100 / 0.6 = 166.67, rounded up to 167. Rounding down to
  // 166 would yield 99.6 and not quite fill the warehouse.
  expect(bazaar().mostFor(WOOD, IRON)).toBe(167);
  // A full warehouse leaves nothing to trade, however much wood there is.
  await me.own(IRON, room);
  expect(bazaar().mostFor(WOOD, IRON)).toBe(0);

  // the same material on both sides could only be a loss
  tap(page.find('targetResources/choices')!.children[0]!, 'frame');
  // The slider is pulled to its end, so the refusal comes from the equal materials and not from a
  // missing amount. The wood is still 1000 afterwards.
  slide(1);
  tap(page, 'confirmButton');
  expect(toasts.at(-1)).toBe('请选择两种不同的资源');
  await pass(0.1);
  expect(me.player.owns(WOOD)).toBe(1000);
});

test('supplies are bought one by one, and a full warehouse warns first', async () => {
  const room = buildings().capacityOf(WOOD),
    isLit = () => RedDotControl.interest.getRedMessage(redDotType.MarketFree);
  // Leaves room for 10 wood, less than the supply brings, so that buying it has to ask first.
  await me.own(WOOD, room - 10);
  const page = await pageOf(BazaarTab.Buy, 'supplies-page'),
    list = page.below(List)!,
    cardOf = (name: string) => list.cells.find(([, card]) => textOf(card, 'goodsName') === name)![1],
    orders = me.player.owns(ORDERS);
  // The red dot is lit while the free orders are still to be had, and goes out once they are used
  // up.
  expect(isLit()).toMatchObject({ vary: true });
  // Unlike the trade above, here both taps count: two orders arrive and the daily limit falls to
  // 0.
  tap(cardOf('采办令'), 'buyBtn');
  tap(cardOf('采办令'), 'buyBtn');
  await pass(0.5);
  uiManager.close(UIID.UIRewardTip);
  expect([me.player.owns(ORDERS), textOf(cardOf('采办令'), 'limitText')]).toEqual([
    orders + 2,
    '每日限购：0',
  ]);
  expect(isLit()).toMatchObject({ vary: false });

  tap(cardOf('木材'), 'buyBtn');
  const warning = await screenOf(UIID.UITipsBase);
  // While the warning is open nothing has been paid. The jade is still 100, which also shows that
  // the orders cost none.
  expect(me.player.owns(JADE)).toBe(100);
  tap(warning, 'ok');
  await pass(0.2);
  // After the consent 10 jade are gone and the wood lies above the warehouse's capacity, so the
  // surplus is kept.
  expect([me.player.owns(JADE), me.player.owns(WOOD) > room]).toEqual([90, true]);

  // who has too little jade is led to more
  uiManager.close(UIID.UIRewardTip);
  // 5 jade don't pay for the stone, so the tap opens the shortage screen with its offer to
  // exchange premium jade.
  await me.own(JADE, 5);
  await me.own(GoodId.PremiumJade, 50);
  tap(cardOf('石料'), 'buyBtn');
  expect(textOf(await screenOf(UIID.UIDeficiencyView), 'exchange')).toBe('10兑换');
});

test('who looks at the supplies at midnight sees those of the new day', async () => {
  // One minute before midnight at UTC+8. The purchase that follows uses up the day's limit of 1.
  clock.set('2030-04-24T23:59+08:00');
  const page = await pageOf(BazaarTab.Buy, 'supplies-page'),
    limit = () => textOf(page.below(List)!.cellAt(0)!, 'limitText');
  tap(page.below(List)!.cellAt(0)!, 'buyBtn');
  await pass(0.5);
  expect(limit()).toBe('每日限购：0');
  clock.set('2030-04-25T00:01+08:00');
  // The page is neither closed nor opened again. After this exchange with the server it has to
  // show the new day's limit by itself.
  send(SystemShakeHandsPro, { code: 0 });
  await pass(0.5);
  expect(limit()).toBe('每日限购：1');
});

test('a page hears the server only while its tab is shown', async () => {
  // Counts a page only if it is active and its list has cells, so waiting on it also waits for the
  // content.
  const hub = await openScreen(UIID.UIbazaarView),
    lists: number[] = [],
    pages = () => hub.find('contentNode')!.children.filter(page => page.active && page.below(List)?.count);
  receive(TradeGetItemListOkPro, ({ shopId }) => lists.push(shopId[0]!), lists);
  await until(() => pages().length);
  tap(hub, '特惠礼包');
  await until(() => pages()[0]?.name === 'bargainShop');
  expect(pages()).toHaveLength(1);
  // Forgets the answers that came while the tabs were loading; from here on each entry stems from
  // the purchase or the second tap on the tab.
  lists.length = 0;
  tap(pages()[0]!.below(List)!.cellAt(1)!, 'buyBtn');
  await pass(0.5);
  // A single answer for shop 1101. If the page of the first tab were still listening and asking,
  // its shop would turn up here as well.
  expect(lists).toEqual([1101]);
  uiManager.close(UIID.UIRewardTip);
  await pass(1);
  tap(hub, '特惠礼包');
  await pass(0.1);
  // asked once more after the purchase, and when the tab was chosen again
  expect(lists).toEqual([1101, 1101, 1101]);
});
