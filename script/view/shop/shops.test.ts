// Shops as a player meets them, with the real server behind them.
import { rowsOf } from '@content/tables';
import { clock, List, type Node } from '@engine';
import { beforeEach, expect, test, vi } from 'vitest';
import { measures } from '../../../server/shops';
import { chart } from '../../../server/stars';
import { tower } from '../../../server/tower';
import { foundUnion } from '../../../server/unions';
import { joinGame, openScreen, screenOf, tap, textOf, toasts, until } from '../../../tools/local';
import { getReward } from '../../data/bag/goods';
import { player } from '../../data/player/PlayerInfoModel';
import { shop } from '../../data/shop/ShopModel';
import { MarketEnum, Checkbox } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { send } from '../../network/talk';
import { SystemShakeHandsPro } from '../../proto/system';
import { pass, withQuickFingers } from '../../screens/testing';
import { uiManager } from '../../screens/UIManager';
import { UpGodStageView } from '../upGodStage/UpGodStageView';

const JADE = 10002,
  CONTRIBUTION = 10006,
  HONOUR = 10012,
  PREMIUM_JADE = 10014,
  TOKEN = 70001,
  LUCKY_STONE = 70036,
  ZITHER = 72004;
let me: Awaited<ReturnType<typeof joinGame>>;
beforeEach(async () => {
  me = await joinGame();
  await me.own(JADE, 1000);
});

const goodsOf = (screen: Node) => screen.below(List)!,
  cell = (screen: Node, place: number) => goodsOf(screen).cellAt(place)!,
  owned = (...ids: number[]) => ids.map(id => me.player.owns(id)),
  closeRewards = () => uiManager.close(UIID.UIRewardTip);
/** the first counter of the immortals serves the members of unions */
function stageShop() {
  foundUnion({ name: `云台${me.player.id}`, sign: '云', icon: 1 }, me.player.id);
  return shopOf(UIID.UIUpGoldStage);
}
/** opens a shop and waits for its goods */
async function shopOf(uiId: UIID, type = 0) {
  const screen = await openScreen(uiId, { type });
  await until(() => goodsOf(screen)?.count);
  return screen;
}

test('a double tap buys once, also when the answer was quick', () =>
  withQuickFingers(async () => {
    const hub = await shopOf(UIID.UIbazaarView),
      tokens = me.player.owns(TOKEN),
      buy = () => tap(cell(hub, 0), 'buyBtn');
    await pass(0.5);
    buy();
    await pass(0.1);
    closeRewards();
    buy();
    await pass(0.2);
    expect(owned(JADE, TOKEN)).toEqual([980, tokens + 1]);
    await pass(1);
    buy();
    await pass(0.1);
    expect(owned(JADE, TOKEN)).toEqual([960, tokens + 2]);
  }));

test('on a line that stands still for a quarter of a minute he buys once', async () => {
  const hub = await shopOf(UIID.UIbazaarView),
    tokens = me.player.owns(TOKEN),
    arrive = me.waits();
  for (let taps = 0; taps < 15; taps++) {
    tap(cell(hub, 0), 'buyBtn');
    await pass(1);
  }
  arrive();
  await pass(0.2);
  expect(owned(JADE, TOKEN)).toEqual([980, tokens + 1]);
});

test('what the server refuses changes nothing, and locks nothing', async () => {
  const hub = await shopOf(UIID.UIbazaarView, 2);
  await pass(0.3);
  const pack = cell(hub, 0),
    price = Number(textOf(pack, 'buyBtn/price'));
  expect([textOf(pack, 'goodsName'), textOf(pack, 'limitText')]).toEqual(['新秀招贤礼包', '每日上限：1/1']);
  // he has spent it elsewhere, and this screen has not heard of it
  me.player.pay(JADE, 950);
  tap(pack, 'buyBtn');
  await pass(0.1);
  expect(toasts).toEqual(['仙玉不足']);
  expect([textOf(pack, 'limitText'), me.player.owns(JADE)]).toEqual(['每日上限：1/1', 50]);
  await me.given(JADE, 100);
  await pass(1);
  tap(pack, 'buyBtn');
  await pass(0.3);
  expect([textOf(cell(hub, 0), 'limitText'), me.player.owns(JADE)]).toEqual(['每日上限：0/1', 150 - price]);
  tap(cell(hub, 0), 'buyBtn');
  expect(toasts).toHaveLength(1);
});

test('a shop that is left open over midnight has its goods again', async () => {
  const hub = await shopOf(UIID.UIbazaarView, 2);
  await pass(0.3);
  tap(cell(hub, 0), 'buyBtn');
  await until(() => textOf(cell(hub, 0), 'limitText') === '每日上限：0/1');
  clock.set(clock.now() + 86_400_000);
  send(SystemShakeHandsPro, { code: 0 });
  await until(() => textOf(cell(hub, 0), 'limitText') === '每日上限：1/1');
});

test('the price follows the number, which ends with the money and with the stock', async () => {
  const stage = await stageShop(),
    place = [...Array(goodsOf(stage).count).keys()].find(
      place => textOf(cell(stage, place), 'limitText') === '每日限购：5',
    )!,
    price = Number(textOf(cell(stage, place), 'buyBtn/price'));
  await me.own(CONTRIBUTION, 3 * price + 1);
  tap(cell(stage, place), 'buyBtn');
  const dialog = await screenOf(UIID.UIBuyItemTip);
  expect(textOf(dialog, 'limit')).toBe('每日限购：5/5');
  tap(dialog, 'amount/most');
  expect([textOf(dialog, 'amount/count'), textOf(dialog, 'price/num')]).toEqual(['3', `${3 * price}`]);
  tap(dialog, 'buy');
  await pass(0.1);
  closeRewards();
  // it still shrinks
  tap(dialog, 'buy');
  await pass(0.5);
  expect(uiManager.isOpenUI(UIID.UIBuyItemTip)).toBe(false);
  expect(me.player.owns(CONTRIBUTION)).toBe(1);
  expect(textOf(cell(stage, place), 'limitText')).toBe('每日限购：2');
});

test('who taps on after the last free refresh is asked before he pays, and only the first time', async () => {
  const stage = await stageShop(),
    refresh = async () => {
      tap(stage, 'refresh');
      await pass(0.4);
    };
  for (let taps = 0; taps < 3; taps++) await refresh();
  const question = await screenOf(UIID.TipsUI);
  expect([textOf(question, 'text'), ...owned(JADE)]).toEqual(['是否消耗20仙玉刷新商品?', 1000]);
  tap(question, 'ok');
  await pass(0.4);
  expect(owned(JADE)).toEqual([980]);
  await refresh();
  expect(owned(JADE)).toEqual([960]);
});
test('new goods come for free, and each tab shows its own', async () => {
  const stage = await stageShop();
  expect(textOf(stage, 'free')).toBe('剩余免费刷新次数：2');
  tap(stage, 'refresh');
  tap(stage, 'refresh');
  await pass(0.2);
  expect(textOf(stage, 'free')).toBe('剩余免费刷新次数：1');
  // the answer for the first tab may come after the second one was chosen
  await pass(1);
  tap(stage, 'refresh');
  tap(stage, '接引台');
  await pass(0.5);
  const list = goodsOf(stage);
  expect([list.count, textOf(cell(stage, 0), 'buyBtn/price')]).toEqual([14, '500']);
  expect(stage.find('refreshBar')!.active).toBe(false);
  // where the guide sends a new player
  expect(stage.get(UpGodStageView)!.buyCS === cell(stage, 0).find('buyBtn')).toBe(true);
});

test('missing jade is offered for premium jade, later without asking', async () => {
  await me.own(PREMIUM_JADE, 200);
  await me.own(JADE, 10);
  const hub = await shopOf(UIID.UIbazaarView),
    tokens = me.player.owns(TOKEN),
    buy = async () => {
      tap(cell(hub, 0), 'buyBtn');
      await pass(0.3);
    };
  await buy();
  let offer = await screenOf(UIID.UIDeficiencyView);
  expect(textOf(offer, 'exchange')).toBe('10兑换');
  // who thinks about the box and leaves is asked again
  for (const part of ['always', 'always', 'cancel']) {
    tap(offer, part);
    await pass(0.5);
  }
  await buy();
  offer = await screenOf(UIID.UIDeficiencyView);
  expect(owned(JADE, PREMIUM_JADE)).toEqual([10, 200]);
  tap(offer, 'exchange');
  tap(offer, 'exchange');
  await pass(0.5);
  expect(owned(JADE, PREMIUM_JADE, TOKEN)).toEqual([20, 190, tokens]);
  closeRewards();
  await pass(1);
  await buy();
  closeRewards();
  expect([...owned(JADE, TOKEN), player().isOn(Checkbox.isAutoExchange)]).toEqual([0, tokens + 1, true]);
  await pass(1);
  await buy();
  expect(owned(JADE, PREMIUM_JADE, TOKEN)).toEqual([20, 170, tokens + 1]);
});

test('a dialog goes when nothing is left to be done in it', async () => {
  const offer = await openScreen(UIID.UIDeficiencyView, { gap: 50 });
  await me.given(JADE, 20);
  expect(textOf(offer, 'exchange')).toBe('30兑换');
  await me.given(JADE, 30);
  await until(() => !uiManager.isOpenUI(UIID.UIDeficiencyView));

  // sold once, and never again
  const shopId = rowsOf('ShopConfig').find(({ type }) => type === MarketEnum.VIP)!.id,
    good = { shopId, reward: getReward(TOKEN, 1)!, canBuyTimes: 1 },
    dialog = await openScreen(UIID.UIBuyItemTip, good);
  expect(textOf(dialog, 'limit')).toBe('终生限购：1/1');
  // the answer is lost
  shop().buyRow(shopId);
  await pass(0.3);
  uiManager.getUI(UIID.UIBuyItemTip)!.ask!();
  await until(() => !uiManager.isOpenUI(UIID.UIBuyItemTip));
});

test('single goods and further goes are bought once, and the buyer is told what he lacks', async () => {
  const bought = vi.fn(),
    open = vi.spyOn(uiManager, 'open'),
    countDate = { itemNum: 50, nowCount: 1, maxCount: 3 };
  uiManager.open(UIID.UIBuyCountView);
  // without a question it leaves at once
  await until(() => !uiManager.isOpenUI(UIID.UIBuyCountView));
  const question = await openScreen(UIID.UIBuyCountView, {
    countDate,
    typeStr: '仙玉',
    grade: 4,
    callFunc: bought,
  });
  expect(textOf(question, 'text')).toContain('是否消耗50仙玉购买');
  tap(question, 'ok');
  tap(question, 'ok');
  expect(bought).toHaveBeenCalledTimes(1);
  await pass(0.5);
  // at the highest VIP level nothing is promised
  const last = await openScreen(UIID.UIBuyCountView, {
    countDate,
    typeStr: '仙玉',
    grade: 0,
    callFunc: bought,
  });
  expect(textOf(last, 'text')).not.toContain('VIP');
  uiManager.closeAll();

  await me.own(PREMIUM_JADE, 30);
  await me.own(JADE, 50);
  open.mockClear();
  for (const moneyPrice of [80, 79]) {
    const dialog = await openScreen(UIID.UIBuySingleItemTip, { itemId: 12001, moneyId: JADE, moneyPrice });
    tap(dialog, 'buy');
    uiManager.closeAll();
  }
  const screens = open.mock.calls.map(([screen]) => screen);
  expect(screens.filter(screen => screen !== UIID.UIBuySingleItemTip)).toEqual([
    UIID.UIPayPrivilegeView,
    UIID.UIConversionView,
  ]);
  open.mockRestore();

  const dialog = await openScreen(UIID.UIBuySingleItemTip, {
    itemId: JADE,
    moneyId: PREMIUM_JADE,
    moneyPrice: 1,
    limit: 20,
    fun: bought,
  });
  tap(dialog, 'amount/most');
  tap(dialog, 'buy');
  await pass(0.5);
  expect([...owned(JADE, PREMIUM_JADE), bought.mock.calls.length]).toEqual([70, 10, 2]);
});

test('what a mode shop has sold out sinks to its end, and says so', async () => {
  const escorts = await shopOf(UIID.UIEscortShopView),
    last = goodsOf(escorts).count - 1,
    names = () => [0, last].map(place => textOf(cell(escorts, place), 'goodsName')),
    buy = async (place: number) => {
      tap(cell(escorts, place), 'buyBtn');
      await pass(1);
      closeRewards();
    };
  expect([textOf(escorts, 'progress'), textOf(cell(escorts, 2), 'limitText')]).toEqual([
    '累计护送数：0',
    '护送满10次可购买',
  ]);
  const price = Number(textOf(cell(escorts, 0), 'buyBtn/price'));
  await buy(0);
  expect(names()).toEqual(['银征收令', '御兽丹']);
  toasts.length = 0;
  await buy(last);
  expect([toasts, owned(JADE)]).toEqual([['购买次数不足'], [1000 - price]]);
});

test('whoever buys several for lucky stones finds them at the same place', async () => {
  await me.own(LUCKY_STONE, 20);
  const stones = await shopOf(UIID.UILuckLotteryShop);
  tap(stones, '红颜');
  for (let times = 0; times < 4; times++) {
    tap(cell(stones, 0), 'buyBtn');
    await pass(0.5);
    closeRewards();
    await pass(1.5);
  }
  expect(owned(LUCKY_STONE, ZITHER)).toEqual([0, 4]);
});

test('a mode shop tells how far the player has come, wherever he comes from', async () => {
  chart(me.player)[30001] = [1, 1, 0];
  tower(me.player).floors = 3;
  const told = async (shop: UIID) => {
    const screen = await shopOf(shop);
    return textOf(screen, 'progress');
  };
  expect([await told(UIID.UIWeiGuoZiShopView), await told(UIID.UIPassBeheadingShopView)]).toEqual([
    '累计星数：2',
    '当前最高层数3层',
  ]);
});

test('a page of a mode shop stays chosen while the player buys several at once', async () => {
  measures[MarketEnum.officialdomShop] = () => 3;
  await me.own(HONOUR, 2000);
  const ladder = await shopOf(UIID.UIofficialdomShopView);
  tap(ladder, '奖励商店');
  await pass(0.3);
  expect([0, 1].map(place => textOf(cell(ladder, place), 'limitText'))).toEqual([
    '每日上限：2/2',
    '官爵达到第四阶可购买',
  ]);
  tap(cell(ladder, 0), 'buyBtn');
  const dialog = await screenOf(UIID.UIUnionShopBuyView);
  tap(dialog, 'amount/plus');
  tap(dialog, 'buy');
  await pass(0.7);
  expect([textOf(cell(ladder, 0), 'limitText'), ...owned(HONOUR)]).toEqual(['每日上限：0/2', 400]);
});
