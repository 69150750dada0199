/*
 * Plays one long story by taps on the screens: a birth, a naming, lessons, coming of age,
 * proposals, a wedding and the ranking. Results are read from the screens, from the client's
 * models and from the server's own records. Each step builds on the state the former one left, so
 * the steps cannot be reordered or run alone.
 */
import { List, Sprite } from '@engine';
import { beforeEach, expect, test, vi } from 'vitest';
import { beauties as kept, meet } from '../../../server/beauty';
import { childOf, childrenOf } from '../../../server/nursery';
import { joinGame, openScreen, screenOf, tap, textOf, toasts, until } from '../../../tools/local';
import { beauties } from '../../data/hongyan/HongYanModel';
import { offspring } from '../../data/offspring/OffspringModel';
import { RedDotControl } from '../../data/redDot/RedDotControl';
import { redDotType, Life } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { pass } from '../../screens/testing';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';
import { UNNAMED } from './sayings';

const SU = 1001,
  COINS = 10001,
  JADE = 10002,
  CANDY = 70034;
// Replaced by a stub that resolves at once, so the story does not wait for these tips.
vi.spyOn(TipsMgr, 'showPartnerTips').mockResolvedValue();
// a player begins with a new page
beforeEach(() => {
  // The models are shared by the whole module, so their maps would carry over into a following
  // test.
  beauties().allPartnerMap.clear();
  offspring().allChildrenMap.clear();
});
const closed = (screen: UIID) => until(() => !uiManager.isOpenUI(screen)),
  isCalling = () => {
    const dot = RedDotControl.interest.getRedMessage(redDotType.Offspring);
    return dot && dot.vary;
  };

test('a child is born, named, taught, and finds a match', async () => {
  const me = await joinGame(),
    { player, given } = me;
  // Level 20 is enough for the private school but below the 22 that the public one asks for, which
  // the refusal further down relies on.
  me.rise(20);
  meet(player, SU);
  kept(player)[SU]!.intimacy = 100;
  await given([JADE, COINS, CANDY], [1000, 1e8, 10]);
  await screenOf(UIID.UIGetNewPartner);
  uiManager.getUI(UIID.UIGetNewPartner)!.leave();

  // the empty nursery has sent him there
  uiManager.open(UIID.UIOffspringMainView);
  tap(await screenOf(UIID.TipsUI), 'ok');
  await screenOf(UIID.UIHongYanMainView);
  tap(await openScreen(UIID.UIPetBeautyView, { id: SU }), 'ok');
  await screenOf(UIID.UISummonsUI);
  uiManager.getUI(UIID.UISummonsUI)!.leave();
  const birth = await screenOf(UIID.UIGetNewBaby);
  // The birth still covers the nursery, so the naming screen has to wait until it is confirmed.
  expect(uiManager.isOpenUI(UIID.UIBabyNameView)).toBe(false);
  tap(birth, 'ok');
  const naming = await screenOf(UIID.UIBabyNameView),
    nursery = await screenOf(UIID.UIOffspringMainView),
    { id } = childrenOf(player)[0]!,
    child = () => childOf(player, id);
  // A rolled name has taken the place of the prompt.
  expect(textOf(naming, 'words')).not.toBe('请输入名字');
  // The first row, the free school, is skipped.
  const [, privately, publicly] = naming.find('schools')!.children;
  tap(publicly!);
  expect(toasts.at(-1)).toBe('宗门达到22级后，可入官学。');
  // The refused tap changed nothing, so this choice is the one sent, and the server should hold
  // school 2.
  tap(privately!);
  tap(naming, 'ok');
  await closed(UIID.UIBabyNameView);
  await pass(0.3);
  expect([child().school, textOf(nursery, 'childName')]).toEqual([2, child().name]);
  expect(textOf(nursery, 'said')).not.toBe(UNNAMED);

  for (let lesson = 1; lesson <= 3; lesson++) {
    // The second lesson goes through the figure, so both ways of teaching are tried. Three lessons
    // bring the vitality from 20 to 17 and the experience to 45.
    tap(nursery, lesson === 2 ? 'figure' : 'teach');
    await pass(0.1);
  }
  await pass(1);
  expect([textOf(nursery, 'vitality'), textOf(nursery, 'learned').split(' ')[0]]).toEqual([
    '活力17/20',
    '45',
  ]);
  expect(toasts.at(-1)).toMatch(/^武将经验/);
  expect(isCalling()).toBe(false);

  // all at once is for those who have the lifelong card, and only as far as the coins go
  tap(nursery, 'oneKey');
  const offer = await screenOf(UIID.TipsUI);
  expect(textOf(offer, 'text')).toContain('终身卡');
  uiManager.getUI(UIID.TipsUI)!.leave();
  offspring().advCard = true;
  // Coins for two and a half lessons: rounded down that makes 2, so the vitality falls from 17 to
  // 15 and half the price of a lesson remains.
  await me.own(COINS, 2.5 * offspring().curChildrenData!.cost);
  offspring().advCard = true;
  tap(nursery, 'oneKey');
  tap(nursery, 'teach');
  await pass(0.2);
  expect(textOf(nursery, 'vitality')).toBe('活力15/20');
  // Half the price does not pay for a lesson, so this tap leads to the screen for a missing item.
  tap(nursery, 'teach');
  await screenOf(UIID.UIUseItemTip);
  uiManager.getUI(UIID.UIUseItemTip)!.leave();

  // Now vitality is what is lacking, while coins are plentiful. As he owns candy, the tap opens
  // the screen for using it, and one use fills the vitality to 20.
  child().vitality.amount = 0;
  await given(COINS, 1e8);
  tap(nursery, 'teach');
  const candy = await screenOf(UIID.UIUseGridItem);
  tap(candy, 'useBtn');
  await pass(0.5);
  expect(textOf(nursery, 'vitality')).toBe('活力20/20');
  expect(isCalling()).toBe(true);

  // grown, it goes to the marriage hall
  child().exp = 2000;
  await given(COINS, 1);
  tap(nursery, 'adult');
  tap(await screenOf(UIID.UIAdultChooseView), 'marry');
  await screenOf(UIID.UIRewardTip);
  uiManager.getUI(UIID.UIRewardTip)!.leave();
  const hall = await screenOf(UIID.UIMarriageView);
  await until(() => hall.find('marriageItem'));
  await pass(0.3);
  // The choice has reached the server, and no bed in the nursery holds a child any more.
  expect([child().life, offspring().allunderageChildren.some(Boolean)]).toEqual([Life.Marriage, false]);
  tap(hall, 'propose');
  const search = await screenOf(UIID.UIChildrenMarriage);
  await until(() => search.find('childrenItem'));
  await pass(0.3);
  tap(search.find('childrenItem')!, 'marry');
  await closed(UIID.UIChildrenMarriage);
  await pass(0.3);
  // A proposal is now pending; cancelling it brings back the button for proposing.
  expect(hall.find('pending')!.shown).toBe(true);
  tap(hall, 'cancel');
  await pass(0.3);
  expect([hall.find('pending')!.shown, hall.find('propose')!.shown]).toEqual([false, true]);

  // somebody else has asked already
  tap(hall, 'requests');
  const requests = await screenOf(UIID.UIChoseChildrenView);
  await pass(0.3);
  // Of the two requests one is rejected and the other accepted, so the count goes from 2 to 1 to
  // 0.
  expect(requests.below(List)!.count).toBe(2);
  tap(requests, 'reject');
  await pass(0.5);
  expect(requests.below(List)!.count).toBe(1);
  tap(requests, 'agree');
  const book = await screenOf(UIID.WeddingBookView);
  expect(textOf(book, 'family')).toBe(`世交：${child().spouse!.lordName}`);
  expect(requests.below(List)!.count).toBe(0);
  expect(offspring().marriedChildren.map(({ data }) => data.id)).toEqual([id]);

  // his place is told
  const ranking = await openScreen(UIID.UIChildrenRankView);
  // The rows come with an answer, so the count has to rise above 0 before they are read.
  await until(() => ranking.below(List)!.count);
  expect(Number(textOf(ranking, 'ownRow/place'))).toBeGreaterThan(0);
  // The player's own row has to agree with the total the model works out.
  expect(textOf(ranking, 'ownRow/score')).toBe(`${offspring().countIncome}/秒`);
  // two places have a medal
  const medals = ranking.below(List)!.cells.map(([, row]) => !!row.find('place/medal')!.get(Sprite)!.frame);
  expect(medals.slice(0, 4)).toEqual([true, true, false, false]);
});
