// Mounts as a player meets them, with the real server behind the screens.
import { List, type Node } from '@engine';
import { DropDown } from '@kit';
import { beforeEach, expect, test } from 'vitest';
import { discipleOf } from '../../../server/disciple';
import { seed } from '../../../server/frame';
import { mountOf, mounts } from '../../../server/mounts';
import { joinGame, openScreen, screenOf, tap, textOf, toasts, until } from '../../../tools/local';
import { ConfigHelper } from '../../config/ConfigHelper';
import { getReward } from '../../data/bag/goods';
import { disciples } from '../../data/disciple/DiscipleModel';
import { guides } from '../../data/guide/GuideModel';
import { pets } from '../../data/pet/PetModel';
import { shop } from '../../data/shop/ShopModel';
import { GuideBtnEnums, MarketEnum } from '../../names/enums';
import { UIID } from '../../names/UIID';
import type { TradeGetItemListOkPro } from '../../proto/trade';
import { forget } from '../../screens/presently';
import { pass, withQuickFingers } from '../../screens/testing';
import { uiManager } from '../../screens/UIManager';

/** founders of the sect; kinds of mounts: 黄骠马 is bred into 白龙驹 */
const [DU, ZHU] = [20209, 20211],
  YELLOW_HORSE = 50101,
  WHITE_HORSE = 50201,
  RED_HORSE = 50401,
  DRAGON_HORSE = 50501,
  COINS = 10001,
  SOULS = 10008,
  DEW = 70008,
  FEED = 70009;
/**
 * Set anew before each test. The helpers below read it when they are called, so they work only
 * inside a test.
 */
let me: Awaited<ReturnType<typeof joinGame>>;
/**
 * The keys of owned are the mounts' ids as text, hence Number. Whole-number keys are listed in
 * ascending order, so the highest ids come last.
 */
const idsOf = (kind: number) =>
  Object.entries(mounts(me.player).owned).flatMap(([id, one]) => (one.kind === kind ? Number(id) : []));

beforeEach(async () => {
  // The seed is set before joining, so that the start of the game already runs under it.
  seed(1);
  me = await joinGame();
  me.rise(12);
  await me.given([COINS, FEED], [1e8, 1000]);
});
/**
 * Gives mounts, clears what the gift has put on the screen, and returns the last num ids of that
 * kind. It needs num to be at least 1: slice(-0) would return all of them.
 */
async function given(kind: number, num = 1) {
  await me.given(kind, num);
  forget(kind);
  uiManager.closeAll();
  return idsOf(kind).slice(-num);
}
/** the row of a list where these words stand */
function rowOf(screen: Node, list: string, name: string, words: string) {
  // A cell is a pair with its row in second place. If no row has these words, the destructuring
  // throws and the test ends here.
  const [, row] = screen
    .find(list)!
    .get(List)!
    .cells.find(([, row]) => textOf(row, name) === words)!;
  return row;
}
/**
 * Waits for the screen to go, as closing may hang on an answer from the server.
 */
const closed = (screen: UIID) => until(() => !uiManager.isOpenUI(screen));

test('a mount is trained, and what it has eaten comes back', async () => {
  // The feed is counted before the first level is paid for; this is the amount that must be back
  // after the rebirth.
  const [id] = (await given(WHITE_HORSE)) as [number],
    screen = await openScreen(UIID.UIPetUp, { petId: id, generalsId: 0 }),
    before = me.player.owns(FEED);
  expect([textOf(screen, 'petName'), textOf(screen, 'level')]).toEqual(['白龙驹', '等級：1/100']);
  expect(screen.find('riding')!.active).toBe(false);
  // The value promised at level 1 has to be the starting value once level 2 is reached.
  const foretold = textOf(screen.find('hp')!, 'to');
  tap(screen, 'levelUpBtn');
  await pass(0.6);
  expect([mountOf(me.player, id).level, textOf(screen.find('hp')!, 'from')]).toEqual([2, foretold]);
  // however quick the taps, each of them counts
  await withQuickFingers(async () => {
    // No time passes between these taps. From level 2, three of them must lead to level 5.
    for (let taps = 0; taps < 3; taps++) tap(screen, 'levelUpBtn');
    await pass(0.6);
  });
  expect(mountOf(me.player, id).level).toBe(5);

  // he sees at once what he has found while another page lay in front
  const left = me.player.owns(FEED);
  // With a single feed left the next level can't be paid, so the tap opens a tip. The other left -
  // 1 arrive while that tip is in front, which makes left again, and the page must show them as
  // soon as the tip is closed.
  me.player.pay(FEED, left);
  await me.given(FEED, 1);
  tap(screen, 'levelUpBtn');
  await screenOf(UIID.UIUseItemTip);
  await me.given(FEED, left - 1);
  uiManager.close(UIID.UIUseItemTip);
  expect(textOf(screen.find('consume')!, 'have')).toBe(`${left}`);

  tap(screen, 'rebornBtn');
  tap(await screenOf(UIID.UIPetReborn), 'sureBtn');
  await closed(UIID.UIPetReborn);
  // All four levels are undone: what was paid from level 1 to 5 comes back, and the feed stands
  // where it began.
  expect([mountOf(me.player, id).level, me.player.owns(FEED)]).toEqual([1, before]);
  uiManager.close(UIID.UIRewardTip);
  await pass(0.5);
  // The mount is at level 1 again and has nothing to give back, so this tap brings only a toast.
  tap(screen, 'rebornBtn');
  expect(toasts.at(-1)).toBe('未培养的坐骑不重塑');
});

test('a disciple gets a mount, which another one can take over', async () => {
  await given(RED_HORSE);
  // A function and not a value, since the strength is read once before and once after the mount is
  // given.
  const power = () => Number(disciples().discipleMap.get(DU)!.data!.combat),
    plain = power(),
    choose = async (disciple: number) =>
      tap(rowOf(await openScreen(UIID.UIPetReplace, [disciple]), 'list', 'petName', '赤焰驹'), 'btnReplace');
  await choose(DU);
  await closed(UIID.UIPetReplace);
  // petId is the kind of the mount here, while pet, which is read further down, is the id of the
  // single animal.
  expect([discipleOf(me.player, DU).petId, power() > plain]).toEqual([RED_HORSE, true]);

  // The same horse already follows the first disciple, so this choice has to be confirmed before
  // anything changes.
  await choose(ZHU);
  const question = await screenOf(UIID.UICommonWarningTip);
  expect(textOf(question, 'text')).toBe('该坐骑已追随杜青峰，是否继续追随竹小满?');
  tap(question, 'ok');
  await closed(UIID.UIPetReplace);
  // The mount moves and is not doubled: the first disciple is left with 0.
  expect([DU, ZHU].map(one => discipleOf(me.player, one).petId)).toEqual([0, RED_HORSE]);

  // The screen wants the id of the single mount under the name petId, so pet is passed and not the
  // disciple's petId.
  const { pet } = discipleOf(me.player, ZHU),
    screen = await openScreen(UIID.UIPetUp, { petId: pet, generalsId: ZHU });
  expect(textOf(screen, 'empName')).toBe('竹小满');
  tap(screen, 'rebornBtn');
  expect(toasts.at(-1)).toBe('上阵坐骑不可重塑');
  await pass(0.5);
  tap(screen, 'dischargeBtn');
  await pass(0.3);
  expect([discipleOf(me.player, ZHU).pet, textOf(screen, 'empName')]).toEqual([0, '无']);
});

test('three horses become a better one', async () => {
  await given(YELLOW_HORSE, 5);
  const hall = await openScreen(UIID.UIMountView, { type: 2 });
  expect([textOf(hall, 'targetName'), textOf(hall.find('count')!, 'label')]).toEqual(['白龙驹', '2']);
  // Two could be bred at once; one is taken off, so that a second evolution is left for later in
  // this test.
  tap(hall.find('count')!, 'minus');
  tap(hall, 'evolution');
  await pass(0.3);
  expect([idsOf(YELLOW_HORSE).length, idsOf(WHITE_HORSE).length]).toEqual([3, 1]);
  // The client's own list must agree with the server, which was asked just before.
  expect(
    pets()
      .getAllPetList()
      .filter(({ petId }) => petId === YELLOW_HORSE),
  ).toHaveLength(3);
  // Three yellow horses still suffice for one more. After the next evolution they no longer do,
  // and this turns false.
  expect(pets().isSynthesis()).toBe(true);
  await screenOf(UIID.UIRewardTip);
  uiManager.close(UIID.UIRewardTip);
  await pass(0.5);
  tap(hall, 'evolution');
  await pass(0.3);
  uiManager.close(UIID.UIRewardTip);
  await pass(0.5);
  expect([idsOf(WHITE_HORSE).length, pets().isSynthesis()]).toEqual([2, false]);
  // Nothing is left to breed, so the number to evolve is not accepted and a toast says so.
  tap(hall, 'evolution');
  expect(toasts.at(-1)).toBe('请选择进阶数量!');
});

test('mounts that are not needed are let go, precious ones after a question', async () => {
  const [trained] = (await given(WHITE_HORSE, 2)) as [number];
  // Written straight into the server's record, which spares the test the feeding. A trained mount
  // must survive the release below.
  mountOf(me.player, trained).level = 2;
  await given(DRAGON_HORSE);
  const hall = await openScreen(UIID.UIMountView),
    room = hall.find('PetRoomView')!,
    rows = () => room.find('list')!.get(List)!.count,
    all = rows();
  // The first tap only begins the choosing. The trained mount is not offered, hence one row less.
  tap(room, 'releaseBtn');
  expect(rows()).toBe(all - 1);
  // Nothing is ticked yet, so the second tap releases nobody and asks for a choice.
  tap(room, 'releaseBtn');
  expect(toasts.at(-1)).toBe('请选择要放生的坐骑!');
  tap(room, 'checkbox');
  // three of the first quality, one of the second, one of the fifth
  expect(textOf(room, 'gain')).toBe('830');
  // all are those on show
  const filter = room.find('filtrateBtn')!.get(DropDown)!,
    choose = (option: Node) => {
      tap(room, 'filtrateBtn');
      tap(option);
    };
  choose(guides().getMainBtn(GuideBtnEnums.releaseFilterDown)!);
  // The filter narrows what is ticked as well as what is shown: 30 of the 830 souls remain, and
  // the other 800 belong to mounts that it hides.
  expect([textOf(room, 'filtrateBtn'), textOf(room, 'gain')]).toEqual(['精品以下', '30']);
  // The first option shows all qualities again, and the gain returns to 830.
  choose(filter.options.node.children[0]!);
  expect(textOf(room, 'gain')).toBe('830');
  tap(room, 'releaseBtn');
  tap(await screenOf(UIID.UICommonWarningTip), 'ok');
  // The rows go only when the server has answered, so the test waits for the empty list before it
  // counts.
  await until(() => rows() === 0);
  // The souls received equal the gain that was shown, and the trained mount is the only one left.
  expect([
    me.player.owns(SOULS),
    pets()
      .getAllPetList()
      .map(({ id }) => id),
  ]).toEqual([830, [trained]]);
});

test('a part is washed until it is good enough', async () => {
  const [id] = (await given(DRAGON_HORSE)) as [number],
    locked = await openScreen(UIID.UIPetUp, { petId: id, generalsId: 0 });
  tap(locked, '洗炼');
  expect(toasts.at(-1)).toBe('坐骑等级达到20级解锁');
  // The level is raised on the server while the screen stays open; the same tab that was refused
  // must now open.
  mountOf(me.player, id).level = 20;
  await me.given(DEW, 5000);
  tap(locked, '洗炼');
  await pass(0.1);
  // Two taps in a row pay for one washing only: 5000 - 100 = 4900. The second comes before the
  // first is answered.
  tap(locked, 'baptizeBtn');
  tap(locked, 'baptizeBtn');
  await pass(0.3);
  expect([mountOf(me.player, id).parts[0]! > 0, me.player.owns(DEW)]).toEqual([true, 4900]);

  const petVo = pets().getAllPetMap().get(id)!,
    view = await openScreen(UIID.UIVoluntarilyView, { petVo, index: 1, quality: 4 });
  await until(() => toasts.at(-1) === '洗炼完成!');
  // The log has one row for each washing, so 7 rows would mean 700 dew paid out of 4900.
  const { parts } = mountOf(me.player, id),
    washings = view.find('log')!.get(List)!.count;
  expect([parts[1]! >= 16, me.player.owns(DEW)]).toEqual([true, 4900 - 100 * washings]);
});

test('a good part whose answer was lost is not washed away', async () => {
  const [id] = (await given(DRAGON_HORSE)) as [number];
  mountOf(me.player, id).level = 20;
  await me.given(DEW, 5000);
  const petVo = pets().getAllPetMap().get(id)!,
    view = await openScreen(UIID.UIVoluntarilyView, { petVo, index: 1, quality: 6 });
  // From here on the player hears nothing, so the answer to a washing under way is lost.
  me.hears(() => undefined);
  await pass(0.6);
  // The good score is put on the server alone; the client can learn of it only by connecting
  // again.
  mountOf(me.player, id).parts[1] = 30;
  await me.reconnect();
  await pass(0.5);
  // Counted after the reconnection, because washings before it may have been paid for. From here
  // no more dew may go.
  const dew = me.player.owns(DEW);
  tap(view, 'stopBtn');
  await pass(2);
  expect([me.player.owns(DEW), toasts.at(-1)]).toEqual([dew, '洗炼完成!']);
});

test('the market sells mounts for the souls of others, and gets new ones', async () => {
  await me.own(SOULS, 10000);
  let stock: Pick<TradeGetItemListOkPro, 'shopId' | 'shopItemId'> | undefined;
  // The stock is asked for directly, to learn a kind that is on sale. The answer is copied into
  // stock, and until hands it over once it is there.
  shop()
    .onGetItemList(MarketEnum.HorseBazaar, false)!
    .answered(list => (stock = { ...list }));
  const { shopId, shopItemId } = await until(() => stock),
    kind = Number(shopItemId[0]);
  // Two are owned beforehand, so that the prompt has a number to show that is not zero.
  await given(kind, 2);
  const prompt = await openScreen(UIID.UIBuyItemTip, {
    shopId: shopId[0]!,
    reward: getReward(kind, 1)!,
    canBuyTimes: 5,
  });
  expect(textOf(prompt, 'good/line')).toBe(`拥有：${idsOf(kind).length}`);
  uiManager.closeAll();

  const market = (await openScreen(UIID.UIMountView, { type: 1 })).find('PetBazaarView')!;
  expect(textOf(market, 'refreshes')).toBe('剩余免费刷新次数: 2');
  // Looks for goods that can be bought just once. The row is kept, because its limit is read again
  // after the purchase.
  const [, single] = market
      .find('goods')!
      .get(List)!
      .cells.find(([, row]) => textOf(row, 'limit').endsWith('1/1'))!,
    before = Object.keys(mounts(me.player).owned).length;
  tap(single, 'buyBtn');
  await pass(0.3);
  expect(Object.keys(mounts(me.player).owned)).toHaveLength(before + 1);
  expect(textOf(single, 'limit')).toBe('限购：0/1');
  forget();
  uiManager.close(UIID.UIRewardTip);
  uiManager.close(UIID.UIGetNewPet);
  // How many refreshes may be paid with items comes from the table for VIP level 1, so the test
  // holds when that number changes.
  const { item_refresh_shop5: paid } = ConfigHelper.getVipLevelConfig(1)!;
  // Two refreshes are free. The first leaves one; after the second the label turns to those paid
  // with items, none of which is used yet.
  for (const left of ['剩余免费刷新次数: 1', `剩余道具刷新次数: ${paid}/${paid}`]) {
    await pass(1);
    tap(market, 'refresh');
    await pass(0.3);
    expect(textOf(market, 'refreshes')).toBe(left);
  }
  // The free ones are gone, so a third refresh has to ask before it takes an item.
  tap(market, 'refresh');
  expect(textOf(await screenOf(UIID.TipsUI), 'text')).toContain('刷新商品');
});
