// Recruitment as a player meets it, with the real server behind it.
import { EditBox, Label, type Node, RichText, Toggle } from '@engine';
import { beforeEach, expect, test } from 'vitest';
import { seed } from '../../../server/frame';
import { joinGame, openScreen, screenOf, tap, textOf, toasts, until } from '../../../tools/local';
import { ConfigConst } from '../../config/GameConfig';
import { getReward } from '../../data/bag/goods';
import { employeeLottery, type Prize } from '../../data/employeeLottery/EmployeeLotteryModel';
import { RedDotControl } from '../../data/redDot/RedDotControl';
import { treasures } from '../../data/treasure/TreasureModel';
import { HallUIID, RecruitProps, redDotType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { receive } from '../../network/talk';
import { AccountRoleActorLoginOkPro } from '../../proto/account';
import { hall as hallOf } from '../../screens/hall';
import { pass, withQuickFingers } from '../../screens/testing';
import { uiManager } from '../../screens/UIManager';
import { GridItem } from '../../ui/GridItem';
import { askForTheRest } from '../home/roleLogin';
import { AwardItem } from './AwardItem';
import type { Result } from './LotteryAwardView';

/**
 * The two tokens serve as ids of goods too, so own and owned take them like coins or jade. SWORD
 * and PURSE are later told of as 霜星剑 and 乾坤袋.
 */
const { normal, high } = RecruitProps,
  COINS = 10001,
  JADE = 10002,
  SWORD = 60015,
  PURSE = 80202;
/**
 * Renewed before each test, so no test sees the player or the screen of another.
 */
let me: Awaited<ReturnType<typeof joinGame>>, hall: Node;

beforeEach(async () => {
  // Seeded before the player joins, so that what chance decides afterwards starts from the same
  // point in each run.
  seed(1);
  // a player begins with a new page
  me = await joinGame();
  uiManager.closeAll();
  hall = await openScreen(UIID.UIEmployeeLotteryView);
});

/**
 * Sets what the player holds and does not add to it: after [high, 6] and then [high, 7] he has 7.
 */
const own = async (...amounts: [id: number, num: number][]) => {
    for (const [id, num] of amounts) await me.own(id, num);
  },
  owned = (...ids: number[]) => ids.map(id => me.player.owns(id)),
  isOpen = (id: UIID) => uiManager.isOpenUI(id),
  result = () => uiManager.getUI(UIID.UILotteryAwardView)!.node,
  isDone = () => result().find('buttons')!.active;
/** taps on until everything is shown, and counts who has presented himself */
async function lookAt() {
  // The window opens only with the answer to the draw, so result() and isDone() would fail before
  // this.
  await until(() => uiManager.getUI(UIID.UILotteryAwardView));
  for (let newcomers = 0; ; await pass(0.2)) {
    // Looked for before isDone, so that somebody who is still up when the buttons appear is
    // counted and sent away as well.
    const newcomer = uiManager.getUI(UIID.UIGetNewDisciple);
    if (newcomer) {
      newcomers++;
      newcomer.leave();
    } else if (isDone()) return newcomers;
  }
}

test('a free draw takes no token, and the next one is counted down', async () => {
  // With no token at all, the draw that follows can only be the free one.
  await own([normal, 0]);
  expect(hall.find('normalRecruit/free')!.active).toBe(true);
  tap(hall, 'normalRecruit/oneBtn');
  await lookAt();
  expect([textOf(result(), 'againBtn'), textOf(result(), 'rewardNum')]).toEqual(['再招1次', '0/1']);
  tap(result(), 'inToBagBtn');
  await pass(1);
  expect(hall.find('normalRecruit/free')!.active).toBe(false);
  // The hour may be 07 or 08, since the countdown begins near eight hours and a second has passed.
  expect(textOf(hall, 'normalRecruit/promise')).toMatch(/^0[78]:\d\d:\d\d后免费$/);
  // there is none to buy either: he is told where tokens come from
  tap(hall, 'normalRecruit/oneBtn');
  await pass(0.2);
  expect(isOpen(UIID.UIUseItemTip)).toBe(true);
});

test('the famous present themselves between the cards, who may also be hurried', async () => {
  // Enough for two tens: the first is watched in full, the second is hurried.
  await own([high, 20]);
  tap(hall, 'highRecruit/tenBtn');
  expect(await lookAt()).toBeGreaterThan(1);
  expect(owned(high)).toEqual([10]);
  tap(result(), 'againBtn');
  await pass(0.4);
  expect(isDone()).toBe(false);
  // Tapped while cards are still being turned. Fewer than two may come now, which leaves room for
  // one who was already on his way.
  tap(result(), 'heading');
  expect(await lookAt()).toBeLessThan(2);
  expect(owned(high)).toEqual([0]);
  tap(result(), 'inToBagBtn');
  await pass(0.5);
  // the cards have told everything
  expect([isOpen(UIID.UIGetNewDisciple), isOpen(UIID.UIRewardTip)]).toEqual([false, false]);
});

test.each(['againBtn', 'inToBagBtn'])('who has hurried the cards sees what he has won: %s', name =>
  withQuickFingers(async () => {
    // One ten leaves 30; a further draw by mistake would show as 20.
    await own([high, 40]);
    tap(hall, 'highRecruit/tenBtn');
    await pass(1);
    tap(result(), 'skip');
    await until(isDone);
    // Taps right after the end and 0.45 later must do nothing, as they may still be meant for the
    // cards. The third, about 1.4 after the end, counts: againBtn draws down to 20, inToBagBtn
    // closes the window.
    for (let taps = 0; taps < 2; taps++) {
      tap(result(), name);
      await pass(0.45);
    }
    expect([owned(high), isOpen(UIID.UILotteryAwardView)]).toEqual([[30], true]);
    await pass(0.5);
    tap(result(), name);
    await pass(0.5);
    expect([owned(high), isOpen(UIID.UILotteryAwardView)]).toEqual(
      name === 'againBtn' ? [[20], true] : [[30], false],
    );
  }),
);

test('who leaves in the middle of a draw is told elsewhere what it has brought, and nothing twice', async () => {
  ConfigConst.isGuide = false;
  uiManager.closeAll();
  await openScreen(UIID.UIHall, HallUIID.Group);
  await until(() => hallOf()!.hallUIID === HallUIID.Group);
  await screenOf(UIID.UICornerPackView);
  // Waited for and then closed, lest it open by itself in the middle of what follows.
  uiManager.close(UIID.UICornerPackView);
  // the city has entered the game once more
  treasures().requestTreasureList();
  hall = await openScreen(UIID.UIEmployeeLotteryView);
  await own([high, 10]);
  // the server tells of them with the draw
  me.player.grant([SWORD, PURSE], [1, 1]);
  tap(hall, 'highRecruit/tenBtn');
  // Once the first newcomer is up, the draw is under way and cards are still unturned.
  await until(() => isOpen(UIID.UIGetNewDisciple));
  // Reads the view's own fields: the groups from turned onwards are the cards not yet seen, and
  // their names must be told elsewhere.
  const { groups, turned } = uiManager.getUI(UIID.UILotteryAwardView) as unknown as {
      groups: Prize[][];
      turned: number;
    },
    unseen = groups.slice(turned).map(([prize]) => prize!.base.name);
  // Sword and purse came with the draw but have to wait while its window is open.
  expect([UIID.UINewWeaponView, UIID.UIFastUserItemView].map(isOpen)).toEqual([false, false]);
  uiManager.closeToUI(UIID.UIHall, undefined, false);

  // Names in the order in which they are told. A screen is looked at many times while it is up, so
  // a name equal to the last is not noted again.
  const told: string[] = [],
    tell = (screen: UIID, name: string) => {
      const node = uiManager.getUI(screen)?.node,
        words = node?.shown && textOf(node, name);
      if (words && told.at(-1) !== words) told.push(words);
      if (words) tap(node);
    };
  // Finished when the unseen and the two gifts have been told: six unseen make eight names.
  const look = () => {
    tell(UIID.UIGetNewDisciple, 'generalsName');
    tell(UIID.UINewWeaponView, 'treasureName');
    tell(UIID.UIFastUserItemView, 'boxName');
    return told.length >= unseen.length + 2;
  };
  await until(look);
  // One more look a second later catches whatever would be told a second time.
  await pass(1);
  look();
  // Makes sure that the draw was left early enough; with hardly anybody unseen the comparison
  // below would prove little.
  expect(unseen.length).toBeGreaterThan(4);
  // splice takes the unseen out of told, sorted because their order does not matter. What remains
  // must be exactly the sword and then the purse.
  expect(told.splice(0, unseen.length).sort()).toEqual(unseen.sort());
  expect(told).toEqual(['霜星剑', '乾坤袋']);
});

test('who has left before the answer comes sees all the same what he has drawn', async () => {
  await own([normal, 10]);
  tap(hall, 'normalRecruit/tenBtn');
  // Closed right after the tap, without a pause in which the answer could arrive.
  uiManager.close(UIID.UIEmployeeLotteryView);
  const rewards = await screenOf(UIID.UIRewardTip);
  expect(rewards.allBelow(GridItem).filter(({ node }) => node.shown)).toHaveLength(11);
});

test('missing tokens are bought for their price, and the draw follows if he likes that', async () => {
  // Seven of ten tokens: three are missing, which at 100 jade each makes the 300 in the dialog.
  await own([high, 7], [JADE, 600]);
  tap(hall, 'highRecruit/tenBtn');
  const dialog = await screenOf(UIID.UIBuyLotteryView),
    number = () => dialog.find('buyNum')!.get(EditBox)!;
  expect([number().text, textOf(dialog, 'price_num')]).toEqual(['3', '300（拥有仙玉：600）']);
  // What is typed and what becomes of it: 0 and letters turn into 1, and 99 is cut to the 20 that
  // can be had. The last 3 restores the right number for the purchase.
  for (const [typed, shown] of [
    ['0', '1'],
    ['x', '1'],
    ['99', '20'],
    ['3', '3'],
  ] as const) {
    number().enter(typed);
    expect(number().text).toBe(shown);
  }
  tap(dialog, 'autoBuy');
  tap(dialog, 'ok');
  await lookAt();
  expect(owned(high, JADE)).toEqual([0, 300]);

  // he has allowed it: 300 are too few for ten more
  await own([high, 6]);
  // Four are missing and cost 400, so drawWith stops at the jade: a tip opens, and neither tokens
  // nor jade are touched.
  tap(result(), 'againBtn');
  await pass(0.3);
  expect([isOpen(UIID.UITipsBase), owned(high, JADE)]).toEqual([true, [6, 300]]);
  uiManager.close(UIID.UITipsBase);
  // Now three are missing for exactly the 300 he has, so buying and drawing go through without a
  // question.
  await own([high, 7]);
  tap(result(), 'againBtn');
  // The buttons of the former draw are still there, and lookAt would take them for the end of the
  // new one.
  await until(() => !isDone());
  await lookAt();
  expect(owned(high, JADE)).toEqual([0, 0]);
});

test('tokens that are bought in the hall need no window', async () => {
  await own([high, 8], [JADE, 600]);
  tap(hall, 'highRecruit/tenBtn');
  tap(await screenOf(UIID.UIBuyLotteryView), 'ok');
  await pass(0.5);
  // Two tokens for 200 jade. Neither is autoBuy on nor the result window open, so the purchase is
  // not followed by a draw and all ten remain.
  expect([owned(high, JADE), isOpen(UIID.UIRewardTip)]).toEqual([[10, 400], false]);
});

test('a purchase draws nothing by itself', async () => {
  // Switched on so that a draw would follow if purchases as such could set one off.
  employeeLottery().setAutoBuy(true);
  await own([high, 10], [JADE, 3000]);
  tap(hall, 'highRecruit/tenBtn');
  await lookAt();
  tap(result(), 'inToBagBtn');
  await pass(0.5);
  // Bought through the model directly, without the handler in drawWith that goes on to draw.
  employeeLottery().onBuySingleItem(high, 10);
  await pass(0.5);
  expect(owned(high, JADE)).toEqual([10, 2000]);
});

test('when the tokens of the day are sold out nothing more is bought without asking', async () => {
  await own([high, 0], [JADE, 9000]);
  // Takes the whole supply of the day, 20 tokens for 2000 jade, which leaves 7000.
  employeeLottery().onBuySingleItem(high, 20);
  await pass(0.3);
  uiManager.close(UIID.UIRewardTip);
  // The bought tokens are taken away again: he lacks one, while the supply of the day stays used
  // up.
  await own([high, 0]);
  employeeLottery().onGetEmployeeLottery();
  await pass(1.2);
  tap(hall, 'highRecruit/oneBtn');
  const dialog = await screenOf(UIID.UIBuyLotteryView);
  tap(dialog, 'autoBuy');
  expect(employeeLottery().getAutoBuy()).toBe(true);
  tap(dialog, 'ok');
  await pass(0.3);
  // The refusal is told in a toast and switches autoBuy off again; the dialog stays open and no
  // jade is spent.
  expect([toasts, employeeLottery().getAutoBuy()]).toEqual([['今日可购买的招募令已达上限。'], false]);
  expect([owned(high, JADE), isOpen(UIID.UIBuyLotteryView)]).toEqual([[0, 7000], true]);
});

test('who buys without asking is asked once fewer tokens are left than he lacks', async () => {
  employeeLottery().setAutoBuy(true);
  await own([high, 0], [JADE, 9000]);
  // 17 of 20 are bought, so three are left while ten are missing, and drawWith asks although
  // autoBuy is on.
  employeeLottery().onBuySingleItem(high, 17);
  await pass(0.3);
  uiManager.close(UIID.UIRewardTip);
  await own([high, 0]);
  employeeLottery().onGetEmployeeLottery();
  await pass(1.2);
  tap(hall, 'highRecruit/tenBtn');
  const dialog = await screenOf(UIID.UIBuyLotteryView);
  expect([textOf(dialog, 'limit'), dialog.find('autoBuy')!.get(Toggle)!.checked]).toEqual([
    '今日还可购买3个',
    true,
  ]);
  tap(dialog, 'ok');
  await pass(0.5);
  // With three tokens he still lacks seven, so missing() keeps the draw from following, and he
  // keeps them without a toast.
  expect([owned(high), toasts]).toEqual([[3], []]);
});

test('many draws are made in whole tens', async () => {
  const isLit = () => RedDotControl.interest.getRedMessage(redDotType.TenRecruitment) as { vary: boolean };
  // One short of ten: the red dot stays dark, and the button tells what is missing and opens no
  // dialog for many draws.
  await own([normal, 9]);
  expect(isLit().vary).toBe(false);
  tap(hall, 'normalRecruit/autoBtn');
  expect(textOf(await screenOf(UIID.UIUseItemTip), 'good/line')).toBe('已拥有：9　还差：1');
  uiManager.close(UIID.UIUseItemTip);
  // 1234 tokens hold 123 whole tens, hence 1230, but one go takes no more than 990, and another
  // tap on more changes nothing.
  await own([normal, 1234]);
  expect(isLit().vary).toBe(true);
  tap(hall, 'normalRecruit/autoBtn');
  const big = await screenOf(UIID.UIAutoLotteryView);
  for (const button of ['most', 'more']) {
    tap(big, button);
    expect(textOf(big, 'buyNum')).toBe('990/1230');
  }
  uiManager.close(UIID.UIAutoLotteryView);

  await own([normal, 25]);
  tap(hall, 'normalRecruit/autoBtn');
  const dialog = await screenOf(UIID.UIAutoLotteryView),
    shown = ['less', 'more', 'more'].map(button => (tap(dialog, button), textOf(dialog, 'buyNum')));
  // Of 25 tokens two tens can be used: less goes down to 10, more back to 20 and no further.
  expect(shown).toEqual(['10/20', '20/20', '20/20']);
  tap(dialog, 'ok');
  await lookAt();
  expect([owned(normal), textOf(result(), 'againBtn')]).toEqual([[5], '再招20次']);
});

test('a wish is chosen, and fulfilled when its points are there', async () => {
  const wish = async () => {
    tap(hall, 'wishNode');
    return screenOf(UIID.UILotteryWishView);
  };
  await own([high, 150]);
  let screen = await wish();
  // Nothing is chosen yet, so this tap chooses the first wish and the button changes to 兑换.
  tap(screen, 'btn_ok');
  await pass(0.4);
  expect([textOf(screen, 'btn_ok'), textOf(screen, 'bar_wish')]).toEqual(['兑换', '0/150']);
  // With 0 of 150 points the button is disabled, so the tap must pass without even a toast.
  tap(screen, 'btn_ok');
  await pass(0.3);
  expect(toasts).toEqual([]);
  uiManager.close(UIID.UILotteryWishView);

  // Spends the 150 tokens in one request to the model, which brings the points that the wish
  // costs.
  employeeLottery().onLotteryEmployeeHigh(150);
  await until(() => uiManager.getUI(UIID.UILotteryAwardView));
  tap(result(), 'skip');
  tap(result(), 'skip');
  await lookAt();
  tap(result(), 'inToBagBtn');
  await pass(0.5);
  screen = await wish();
  tap(screen, 'btn_ok');
  await pass(1);
  // Fulfilling the wish has used up its points.
  expect([textOf(screen, 'bar_wish'), textOf(screen, 'lb_frequency')]).toEqual([
    '0/150',
    '本月可获得祈愿次数：1',
  ]);
  // Which of the two opens depends on whether the draws had already brought him.
  expect(isOpen(UIID.UIRewardTip) || isOpen(UIID.UIGetNewDisciple)).toBe(true);
});

test('whoever taps while the cards are turned finds none on its face, also without the ceremony', async () => {
  await own([normal, 10]);
  tap(hall, 'normalRecruit/skip');
  tap(hall, 'normalRecruit/tenBtn');
  await until(() => uiManager.getUI(UIID.UILotteryAwardView));
  // Twenty taps 0.05 apart fall into the first second, while cards are being turned.
  for (let times = 0; times < 20; times++) {
    tap(result());
    await pass(0.05);
  }
  await lookAt();
  await pass(0.5);
  // A card that still shows its back after the end would be one that a tap had interrupted.
  expect(
    result()
      .allBelow(AwardItem)
      .filter(card => card.node.shown && card.node.find('back')!.shown),
  ).toEqual([]);
});

test('the preview shows everybody once, the rarest first', async () => {
  tap(hall, 'highRecruit/previewBtn');
  // Rows after the first of a kind have an empty title, so only labels with text are taken, and a
  // title told twice would show up in the list.
  const preview = await screenOf(UIID.UIGeneralPrizeView),
    texts = (name: string) =>
      preview.allBelow(Label).filter(({ node, text }) => node.name === name && node.shown && text);
  expect(texts('kind').map(({ text }) => text)).toEqual(['帝将', '名将', '良将', '勇将']);
});

test('coins are told in a line, and what does not fill ten cards is shown too', async () => {
  // Opens the window with made-up prizes and without a draw, so that each mixture can be tried on
  // its own.
  const show = (rewards: Prize[]) => {
      const args: Result = {
        rewards,
        itemId: high,
        consume: 150,
        recruitNum: 1,
        isPlay: true,
        again() {},
      };
      return openScreen(UIID.UILotteryAwardView, args);
    },
    coins = getReward(COINS, 2000)!,
    person = getReward(20110, 1)!,
    shown = (node: Node) => [
      node.find('table')!.active,
      node.find('coin')!.active && node.find('coin')!.get(RichText)!.text,
      node.find('lyReward')!.children.filter(({ active }) => active).length,
    ];
  // Coins alone lie on the table like a card. Beside persons, three lots of 2000 become one line
  // of 6000 and two cards remain. Thirteen persons use neither the table nor the line.
  for (const [rewards, expected] of [
    [[coins], [true, false, 0]],
    [
      [coins, person, coins, coins, person],
      [true, '召唤成功，额外铜币6000，并获得', 2],
    ],
    [Array(13).fill(person), [false, false, 0]],
  ] as const) {
    // The copy turns the readonly tuples of as const into the plain array that show takes.
    const node = await show([...rewards]);
    expect(shown(node)).toEqual(expected);
    await lookAt();
    uiManager.close(UIID.UILotteryAwardView);
  }
});

test('of two quick draws only the first is made', async () => {
  await own([high, 10], [normal, 10]);
  // Both taps come before any answer, so the second meets a draw still under way; the ten normal
  // tokens must stay.
  tap(hall, 'highRecruit/tenBtn');
  tap(hall, 'normalRecruit/tenBtn');
  await lookAt();
  expect([owned(high, normal), textOf(result(), 'rewardNum')]).toEqual([[0, 10], '0/10']);
});

test('who was won is shown, though the line broke before the answer came', async () => {
  receive(AccountRoleActorLoginOkPro, askForTheRest);
  await own([high, 1]);
  // From here on the messages to the player are dropped, so the draw happens on the server while
  // its answer is lost.
  me.hears(() => undefined);
  tap(hall, 'highRecruit/oneBtn');
  await me.reconnect();
  // The prize shown after the reconnection is held against the server's own record of disciples,
  // not against what the client believes.
  const [prize] = (await screenOf(UIID.UIRewardTip)).allBelow(GridItem);
  expect(me.player.parts.disciples).toHaveProperty(`${prize!.data!.base.id}`);
});
