/*
 * Plays whole scenes with beauties against the local server: tests join a game, change what the
 * server keeps for the player, then tap through the real screens and read labels, toasts and model
 * state. The server's record and the client's model are two separate things, reached as
 * kept(player) and beauties(). A change to the record is followed by given or getPartnerInfo,
 * after which the client is expected to know of it. Time moves through pass and until, so the
 * order of waits and taps matters.
 */
import { Button, List } from '@engine';
import { beforeEach, expect, test, vi } from 'vitest';
import { beauties as kept, meet } from '../../../server/beauty';
import { growing, profile } from '../../../server/frame';
import { joinGame, openScreen, screenOf, tap, textOf, toasts, until } from '../../../tools/local';
import { beauties } from '../../data/hongyan/HongYanModel';
import type { MetPartner } from '../../data/hongyan/PartnerVO';
import { RedDotControl } from '../../data/redDot/RedDotControl';
import { redDotType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { canvas } from '../../screens/canvas';
import { pass, withQuickFingers } from '../../screens/testing';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';

/**
 * SU and HUA are keys of the server's record and of the client's map alike; JADE and FLOWER are
 * goods that given hands out.
 */
const SU = 1001,
  HUA = 1002,
  JADE = 10002,
  FLOWER = 72001,
  /** PlayPreviewConfig id */
  BEAUTIES = 2;
/**
 * Records the gain messages in place of showing them, so that a test can read their texts. The
 * resolved promise lets code that awaits a message go on.
 */
const gain = vi.spyOn(TipsMgr, 'showPartnerTips').mockResolvedValue();
// a player begins with a new page
beforeEach(() => beauties().allPartnerMap.clear());
/**
 * The cast in known hides an undefined: it gives a beauty only once the client's map holds her.
 */
const closed = (screen: UIID) => until(() => !uiManager.isOpenUI(screen)),
  known = (id: number) => beauties().allPartnerMap.get(id) as MetPartner;

// The main view opens beneath the story, while the choice must stay shut until the story is
// skipped.
test('whoever goes to meet her at once hears first who has come', async () => {
  const { rise } = await joinGame();
  rise(9);
  tap(await openScreen(UIID.UIOpenFunctionView, { configId: BEAUTIES }), 'look');
  const story = await screenOf(UIID.UIPlotDialogue);
  await pass(1);
  expect([UIID.UIHongYanMainView, UIID.UIChoseHongYan].map(id => uiManager.isOpenUI(id))).toEqual([
    true,
    false,
  ]);
  expect(uiManager.isTopUI(UIID.UIPlotDialogue)).toBe(true);
  tap(story, 'skip');
  await screenOf(UIID.UIChoseHongYan);
  await closed(UIID.UIPlotDialogue);
});

// The same spot on the screen is tapped all through the story, and that spot is where the button
// for choosing will appear. A hasty tap must not pick a beauty unseen.
test('whoever taps on through the story sees whom he may choose', () =>
  withQuickFingers(async () => {
    const { rise } = await joinGame();
    rise(9);
    beauties().getPartnerInfo([]);
    await pass(0.2);
    // The chooser is opened once just to measure where its button lies, and then everything is
    // closed again.
    const place = (await openScreen(UIID.UIChoseHongYan)).find('choose')!.toScene(0, 0);
    uiManager.closeAll();
    const news = await openScreen(UIID.UIOpenFunctionView, { configId: BEAUTIES });
    await pass(0.5);
    tap(news, 'look');
    await screenOf(UIID.UIPlotDialogue);
    // The end is tested before each tap. With 60 taps of 0.35 seconds the loop gives up after 21
    // seconds of play, so a chooser that doesn't come fails the expectation below and doesn't hang
    // the test.
    const tapOn = async (isOver: () => boolean, most = 60) => {
      for (let taps = 0; taps < most && !isOver(); taps++) {
        canvas.scene!.touch('down', ...place);
        canvas.scene!.touch('up', ...place);
        await pass(0.35);
      }
    };
    await tapOn(() => uiManager.isTopUI(UIID.UIChoseHongYan));
    // Two more taps land on the button right after the chooser has come to the top; it must still
    // be there, with nobody owned.
    await tapOn(() => false, 2);
    expect([uiManager.isTopUI(UIID.UIChoseHongYan), beauties().alreadyOwnedPartner]).toEqual([true, []]);
  }));

// One long scene in which each part needs the one before: the first choice gives SU, the summons
// needs somebody to summon, and her page needs her in the map. The goods are counted out for it:
// two flowers for two gifts, and jade for the pastime.
test('the first beauty is chosen, and friendship with her grows', async () => {
  const { player, given, rise } = await joinGame();
  rise(9);
  await given([FLOWER, JADE], [2, 100]);

  // the first meeting
  beauties().getPartnerInfo([]);
  await pass(0.2);
  const meeting = await openScreen(UIID.UIChoseHongYan);
  tap(meeting, 'left');
  tap(meeting, 'right');
  // Going left and then right must end on the second beauty; the next tap on the left returns to
  // SU, who is then chosen.
  expect(textOf(meeting, 'intro')).toBe('听得懂花开的舞者');
  tap(meeting, 'left');
  tap(meeting, 'choose');
  const greeting = await screenOf(UIID.UIGetNewPartner);
  expect(textOf(greeting, 'title')).toBe('苏玉容');
  uiManager.getUI(UIID.UIGetNewPartner)!.close();
  await closed(UIID.UIGetNewPartner);

  // a summons, and the next one when its result is closed
  const hall = await openScreen(UIID.UIHongYanMainView);
  await until(() => hall.find('randomCommit'));
  await pass(0.5);
  expect(textOf(hall, 'energy')).toBe('10/10');
  tap(hall, 'commitPartner');
  expect(toasts.at(-1)).toBe('VIP3解锁一键传唤');
  tap(hall, 'randomCommit');
  // The second tap comes before any time has passed. The energy read further down falls from 10/10
  // to 9/10, so the pair may cost one point only.
  tap(hall, 'randomCommit');
  const result = await screenOf(UIID.UISummonsUI);
  await pass(6);
  // The first number is cut out of each text, since the test fixes the kinds of gain and their
  // order but not the amounts.
  expect(gain.mock.calls.map(([text]) => text.replace(/\d+/, ''))).toEqual([
    '亲密度+',
    '魅力值+',
    '红颜经验+',
  ]);
  tap(result, 'back');
  await closed(UIID.UISummonsUI);
  expect([textOf(hall, 'energy'), beauties().isSummons]).toEqual(['9/10', false]);

  // her page: a gift, and some time together
  const page = await openScreen(UIID.UISummonsView, { data: known(SU) }),
    { intimacy } = kept(player)[SU]!;
  tap(page, 'reward');
  const gifts = await screenOf(UIID.UIRewardBeautyView);
  tap(gifts, 'btn');
  await pass(0.5);
  expect(textOf(gifts, 'intimacy')).toBe(`亲密度：${intimacy + 5}`);
  expect(textOf(gifts, 'amount')).toBe('数量：1');
  await pass(1);
  // This gives the last of the two flowers, so the red dot for gifts must go out. The third tap
  // finds none left and opens the tip that says one is lacking.
  tap(gifts, 'btn');
  await pass(0.5);
  expect(RedDotControl.interest.getRedMessage(redDotType.HongYanReward)).toMatchObject({ vary: false });
  tap(gifts, 'btn');
  expect(textOf(await screenOf(UIID.UIUseItemTip), 'good/line')).toBe('还差：1');
  uiManager.close(UIID.UIUseItemTip);
  uiManager.getUI(UIID.UIRewardBeautyView)!.leave();
  await pass(0.2);

  tap(page, 'dote');
  const pastime = await screenOf(UIID.UIPetBeautyView),
    jade = player.owns(JADE);
  expect(textOf(pastime, 'places')).toBe('剩余子嗣席位：1');
  tap(pastime, 'ok');
  await screenOf(UIID.UISummonsUI);
  expect(player.owns(JADE)).toBe(jade - 40);
});

// The chooser is already open when the server records the meeting. It must close by itself, and
// opening it once more must end with it closed too.
test('whoever has met a beauty is not asked for the first one', async () => {
  const { player, given } = await joinGame();
  await openScreen(UIID.UIChoseHongYan);
  meet(player, HUA);
  await given(JADE, 1);
  await closed(UIID.UIChoseHongYan);
  uiManager.open(UIID.UIChoseHongYan);
  await closed(UIID.UIChoseHongYan);
});

test('everybody is summoned at once, and those who are worthy hold titles', async () => {
  const { player, given, rise } = await joinGame();
  for (const id of [SU, HUA]) meet(player, id);
  // Only HUA is raised to 500 in both values, and she is the one for whom a title is asked below.
  Object.assign(kept(player)[HUA]!, { intimacy: 500, charm: 500 });
  rise(9);
  profile(player).vip = 3;
  await given(JADE, 1);
  const greeting = await screenOf(UIID.UIGetNewPartner),
    greeted = [textOf(greeting, 'title')];
  // A tap on the picture leads to the next newcomer, and after the last one it closes the
  // greeting.
  tap(greeting, 'half');
  greeted.push(textOf(greeting, 'title'));
  tap(greeting, 'half');
  expect(greeted).toEqual(['苏玉容', '花解语']);
  await closed(UIID.UIGetNewPartner);
  const hall = await openScreen(UIID.UIHongYanMainView);
  await until(() => hall.find('commitPartner'));
  await pass(0.5);
  tap(hall, 'commitPartner');
  const guests = await screenOf(UIID.UIFastSummonsUI);
  expect(guests.find('frame')!.h).toBe(348);
  uiManager.getUI(UIID.UIFastSummonsUI)!.close();
  await closed(UIID.UIFastSummonsUI);
  // The summons for everybody spends the whole energy in one go, unlike the single one, which
  // takes a point.
  expect(textOf(hall, 'energy')).toBe('0/16');

  const choice = await openScreen(UIID.UICanonizationRankView, { partner: known(HUA) });
  expect(textOf(choice, 'title')).toBe('掌灯(0/6)');
  tap(choice, 'canonizationRankItem');
  const question = await screenOf(UIID.UIHongYanTipsUI);
  expect(textOf(question, 'text')).toBe('是否册封红颜为掌灯');
  tap(question, 'ok');
  await closed(UIID.UICanonizationRankView);
  expect(toasts.at(-1)).toBe('册封成功');
  expect(
    beauties()
      .getPartnerPosList(6)
      .map(({ config }) => config.id),
  ).toEqual([HUA]);
});

// One point of energy is left, and the summons for everybody uses it. Fresh partner data is then
// asked for while the result is on show, and must not bring up the single summons screen as well.
test('who comes for the last point of energy is presented once', async () => {
  const { player, rise } = await joinGame();
  meet(player, SU);
  player.parts.beautyEnergy = growing(1, 0);
  rise(9);
  profile(player).vip = 3;
  beauties().getPartnerInfo([]);
  await pass(0.5);
  const hall = await openScreen(UIID.UIHongYanMainView);
  await until(() => hall.find('commitPartner'));
  await pass(0.5);
  tap(hall, 'commitPartner');
  await screenOf(UIID.UIFastSummonsUI);
  beauties().getPartnerInfo([]);
  await pass(3);
  expect(uiManager.isOpenUI(UIID.UISummonsUI)).toBe(false);
});

test('a good friend wears the dress that was tailored for her', async () => {
  const { player, given } = await joinGame();
  meet(player, SU);
  // The dress goes into the server's record before given, so that it is there when the client
  // first learns of her.
  kept(player)[SU]!.skins.push(10012);
  await given(JADE, 1);
  await screenOf(UIID.UIGetNewPartner);
  uiManager.getUI(UIID.UIGetNewPartner)!.leave();
  const partner = known(SU),
    wardrobe = await openScreen(UIID.UIPartnerSkinView, { data: partner }),
    seen = () => [textOf(wardrobe, 'skinName'), wardrobe.find('use')!.get(Button)!.enabled];
  expect(seen()).toEqual(['素衣', false]);
  tap(wardrobe.below(List)!.cellAt(1)!);
  expect(seen()).toEqual(['霓裳羽衣', true]);
  tap(wardrobe, 'use');
  await pass(0.5);
  expect([partner.half, ...seen()]).toEqual(['1001_2', '霓裳羽衣', false]);
});

test('a bond asks to be raised once somebody is there whom it strengthens', async () => {
  // The message is fetched once and compared twice, so the test counts on the object being updated
  // in place.
  const { player, given } = await joinGame(),
    bonds = RedDotControl.interest.getRedMessage(redDotType.HongYanAddition);
  meet(player, SU);
  Object.assign(kept(player)[SU]!, { intimacy: 900, exp: 9000 });
  await given(JADE, 1);
  expect(bonds).toMatchObject({ vary: false });
  // High intimacy and experience alone left the dot out; it lights once the first of those listed
  // in act_emp has joined the player.
  await given(known(SU).config.act_emp.split('|')[0]!, 1);
  await pass(0.5);
  expect(bonds).toMatchObject({ vary: true });
});
