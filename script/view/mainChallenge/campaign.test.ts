// The campaign as a player meets it, with the real server behind its map and its march.
import { rowsOf } from '@content/tables';
import { List, type Node, storage, Toggle } from '@engine';
import { beforeEach, expect, test } from 'vitest';
import { affairs } from '../../../server/affairs';
import { city } from '../../../server/building';
import { campaign as progress, nextOf } from '../../../server/campaign';
import { COINS, profile } from '../../../server/frame';
import { joinGame, openScreen, screenOf, tap, textOf, toasts, until } from '../../../tools/local';
import { buildings } from '../../data/building/BuildingModel';
import { campaign } from '../../data/mainChallenge/MainChallengeModel';
import { plots } from '../../data/plot/PlotModel';
import { HallUIID, PointChallengeType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { canvas } from '../../screens/canvas';
import { hall as hallOf } from '../../screens/hall';
import { pass } from '../../screens/testing';
import { uiManager } from '../../screens/UIManager';
import { ArchitectureView } from '../building/ArchitectureView';
import { WorldMap } from './WorldMap';

/**
 * Goods id that several tests count through me.given and player.owns. A settled choice brings 5 of
 * it, and rewarding the army uses up 100.
 */
const ESTEEM = 12007;
let me: Awaited<ReturnType<typeof joinGame>>, hall: Node;
// The views hang on one shared uiManager, so whatever the previous test left open is closed here.
// hall isn't renewed: only enterCampaign sets it, so a test that skips that call must not use
// march(), go() or isAtGate().
beforeEach(async () => {
  me = await joinGame();
  uiManager.closeAll();
});

/** enters the campaign after so many challenges, with its story told */
async function enterCampaign(cleared = 0, moves = 0) {
  // Writes straight into the server's record, before the hall opens and reads it. The position
  // must be in place before the next line, because nextOf gets nothing but the player and has to
  // answer for the new position.
  Object.assign(progress(me.player), { cleared, moves });
  progress(me.player).told = nextOf(me.player)!.point_id;
  hall = await openScreen(UIID.UIHall, HallUIID.GoldUnion);
  await until(() => hallOf()!.hallUIID === HallUIID.GoldUnion);
  await pass(0.5);
}
/**
 * Looks the node up anew on each call, so it can serve as the condition of until before the march
 * exists. state reads the server's record and not the screen, as [cleared, moves].
 */
const march = () => hall.find('ChallengeInstance'),
  state = () => {
    const { cleared, moves } = progress(me.player);
    return [cleared, moves];
  };
/**
 * until only proves that the march node is there; the further 0.8 seconds give it time to settle
 * before a button is tapped.
 */
async function beginMarch() {
  tap(hall, 'btn_youli');
  await until(march);
  await pass(0.8);
}
const isAtGate = () => march()!.find('siegeBtn')!.shown;
/**
 * Takes one step, or storms the city when the gate button is the one shown. The tests choose the
 * seconds: 0.1 or 0.4 to act while the step or its event is still fresh, 6 to let a whole siege
 * run out.
 */
async function go(seconds = 1.2) {
  tap(march()!, isAtGate() ? 'siegeBtn' : 'goBtn');
  await pass(seconds);
}

test('a march leads to a chest, and through the gate into the first fight', async () => {
  await enterCampaign();
  expect(textOf(hall, 'targetName')).toContain('1-1');
  await beginMarch();
  await go();
  const chest = await screenOf(UIID.UIChallengeAdventure);
  // The server counts the chest as cleared as soon as the step is made, before the player
  // confirms: cleared goes from 0 to 1 and moves stay at 0.
  expect(state()).toEqual([1, 0]);
  tap(chest, 'confirmBtn');
  await until(() => uiManager.isOpenUI(UIID.UIRewardTip));
  uiManager.close(UIID.UIRewardTip);
  await until(() => !uiManager.isOpenUI(UIID.UIChallengeAdventure));
  await pass(0.5);
  await go();
  await go();
  // Two steps raise moves from 0 to 2 while cleared stays 1. The siege then clears the challenge
  // and sets moves back, which gives [2, 0] below.
  expect([state(), isAtGate()]).toEqual([[1, 2], true]);
  await go();
  // The march node outlives the change to the fight and is merely inactive, so its active flag is
  // checked and not its absence.
  await until(() => uiManager.isOpenUI(UIID.UIFightAnimeView) && !march()!.active);
  expect(state()).toEqual([2, 0]);
});

test('a choice may be put off, and is settled from the list', async () => {
  // before the stranger of 1-2
  await enterCampaign(2, 2);
  await beginMarch();
  await go(0.4);
  tap(await screenOf(UIID.UIChallengeAdventure), 'later');
  await pass(0.6);
  // Putting the choice off doesn't hold up the march: [2, 2] has become [3, 0], and the 1 on the
  // button is the event still to be settled.
  expect([state(), textOf(march()!, 'eventNum')]).toEqual([[3, 0], '1']);
  tap(march()!, 'eventBtn');
  const list = await screenOf(UIID.UIChallengeEventView);
  expect(textOf(list, 'count')).toBe('未处理事件: 1/20');
  // Settling everything at once is answered with a notice here, so the event stays in the list.
  // The notice is closed before the row itself is used.
  tap(list, 'all');
  const refusal = await screenOf(UIID.UITipsBase);
  expect(textOf(refusal, 'text')).toContain('一键处理');
  uiManager.close(UIID.UITipsBase);
  await pass(0.3);
  tap(list.below(List)!.cellAt(0)!, 'dispose');
  const choice = await screenOf(UIID.UIChallengeAdventure);
  tap(choice, 'options/(btn)');
  await pass(0.5);
  expect(me.player.owns(ESTEEM)).toBe(5);
  expect(textOf(choice, 'lbDesc')).toContain('棋下到一半');
  uiManager.close(UIID.UIChallengeAdventure);
  expect(toasts.at(-1)).toBe('事件已全部处理!');
});

test('nobody is met behind a page that the player has opened during the step', async () => {
  await enterCampaign(2, 1);
  await beginMarch();
  // A tenth of a second leaves the step under way when the mail opens. Two seconds later there
  // must still be no adventure; it comes only once the mail is closed and another step is taken.
  await go(0.1);
  await openScreen(UIID.UIMail);
  await pass(2);
  expect(uiManager.isOpenUI(UIID.UIChallengeAdventure)).toBe(false);
  uiManager.close(UIID.UIMail);
  await pass(0.3);
  await go(0.1);
  await screenOf(UIID.UIChallengeAdventure);
});

test('a chest that the server keeps shut is not shown open', async () => {
  // Takes the chest from its table row and opens it without any march, so the server has no reason
  // to grant it. The view must then close by itself, with no reward after it.
  const { id } = rowsOf('PointChallengeConfig').find(({ type }) => type === PointChallengeType.TreasureBox)!;
  await openScreen(UIID.UIChallengeAdventure, { challengeId: id, isManual: true });
  await until(() => !uiManager.isOpenUI(UIID.UIChallengeAdventure));
  expect(uiManager.isOpenUI(UIID.UIRewardTip)).toBe(false);
});

test('a choice whose outcome was lost with the line is not asked again', async () => {
  await enterCampaign(2, 2);
  await beginMarch();
  await go(0.4);
  const choice = await screenOf(UIID.UIChallengeAdventure);
  // Set before the tap, so that it is the outcome of the choice that gets lost. After the
  // reconnect the view has to go away without help from the test, and the march must be ready for
  // the next step.
  me.hears(() => undefined);
  tap(choice, 'options/(btn)');
  await pass(0.3);
  await me.reconnect();
  await until(() => !uiManager.isOpenUI(UIID.UIChallengeAdventure));
  await until(() => textOf(march()!, 'goBtn') === '行军');
  expect(state()).toEqual([3, 0]);
});

test('the automatic march keeps adventures, storms the city, and stops when the funds are gone', async () => {
  await enterCampaign(2);
  await beginMarch();
  tap(march()!, 'tgAuto');
  // Only the switch is tapped, never the march button: the adventure takes cleared from 2 to 3 and
  // the siege from 3 to 4, with isAuto still on.
  await until(() => state()[0] === 3);
  await until(() => uiManager.isOpenUI(UIID.UIFightAnimeView) && !march()!.active);
  expect([state(), progress(me.player).isAuto]).toEqual([[4, 0], true]);
  uiManager.close(UIID.UIFightAnimeView);
  await pass(0.3);
  // Pays away the whole holding, so the next march can't be afforded. The switch must then go off
  // in the server's record as well as on the screen, and the position stays at [4, 0].
  me.player.pay(COINS, me.player.owns(COINS));
  await me.given(10002, 1);
  await beginMarch();
  await until(() => !progress(me.player).isAuto);
  await pass(0.3);
  expect([march()!.find('tgAuto')!.get(Toggle)!.checked, state()]).toEqual([false, [4, 0]]);
});

test('who is known well enough marches to the next siege at once', async () => {
  profile(me.player).vip = 2;
  await me.given(COINS, 10000);
  await enterCampaign(2);
  await beginMarch();
  tap(march()!, 'tgQuick');
  // With the quick switch on, one tap leads from [2, 0] to [3, 2]: the adventure is cleared and
  // kept as the 1 in the event count, and both moves to the next gate are made. The server is
  // there at once, while the screen needs three more seconds.
  await go(1);
  // the land still flies by
  expect([state(), textOf(march()!, 'goBtn')]).toEqual([[3, 2], '行军']);
  await pass(3);
  expect([isAtGate(), textOf(march()!, 'eventNum')]).toEqual([true, '1']);
  expect(march()!.find('purse')!.shown).toBe(false);
});

test('with both switches on it goes on into the fight, but not behind the back of who looks elsewhere', async () => {
  profile(me.player).vip = 2;
  await me.given(COINS, 10000);
  // Must be stored before the march opens. Storage outlasts the test, so the key is removed at the
  // end; otherwise later marches would start with the quick switch on.
  storage.set('isQuick', 'true');
  await enterCampaign(2);
  // The hall has already loaded its data by now, so the changed record is requested again before
  // the march begins.
  progress(me.player).isAuto = true;
  await campaign().requestChapterInfo();
  await beginMarch();
  await until(() => state()[0] === 3);
  await openScreen(UIID.UIMail);
  // Long enough for the siege to have started if nothing held it back. The position must stay at
  // [3, 2], and the fight follows without a tap once the mail is closed.
  await pass(8);
  expect(state()).toEqual([3, 2]);
  uiManager.close(UIID.UIMail);
  await until(() => uiManager.isOpenUI(UIID.UIFightAnimeView));
  storage.remove('isQuick');
});

test('whoever marches on without reading stands before the gate', async () => {
  await enterCampaign(1, 1);
  await beginMarch();
  // The place is taken once and touched as a point of the scene, so each touch goes to whatever
  // lies on top there, not necessarily to the march button. Nine touches must end at the gate
  // without storming it.
  const place = march()!.find('goBtn')!.toScene(0, 0);
  for (let taps = 0; taps < 9; taps++) {
    for (const type of ['down', 'up'] as const) canvas.scene!.touch(type, ...place);
    await pass(0.6);
  }
  expect([state(), isAtGate()]).toEqual([[1, 2], true]);
  await go(6);
  expect(state()).toEqual([2, 0]);
});

test('whose line breaks in the siege finds the way to the next city', async () => {
  await enterCampaign(1, 2);
  await beginMarch();
  // The server wins the siege, but the client doesn't learn of it. Only the reconnect can bring
  // the title to 1-2, and the next step must count from there, from [2, 0] to [2, 1].
  me.hears(() => undefined);
  await go(6);
  await me.reconnect();
  await until(() => textOf(march()!, 'title').startsWith('1-2'));
  expect([state(), textOf(march()!, 'goBtn')]).toEqual([[2, 0], '行军']);
  await go();
  expect(state()).toEqual([2, 1]);
});

test('each point that is won opens a box', async () => {
  await enterCampaign(13);
  expect(textOf(hall, 'lbTitle')).toContain('第二章');
  tap(hall, 'nodeLeft');
  // From the second chapter the arrow leads back to the first, where it disappears because no
  // chapter comes before.
  expect([textOf(hall, 'lbTitle'), hall.find('nodeLeft')!.active]).toEqual(['第一章 推开山门', false]);
  tap(hall, 'lyBox/4');
  await pass(0.3);
  expect(progress(me.player).boxes).toEqual([1005]);
  uiManager.close(UIID.UIRewardTip);
  await pass(0.3);
  // it is empty now, and shows what it held
  tap(hall, 'lyBox/4');
  await screenOf(UIID.UICommonRewardPreview);
  expect(progress(me.player).boxes).toEqual([1005]);
});

test('the army is rewarded for a hundred of its esteem, and the city opens its purse', async () => {
  await enterCampaign();
  // One short of the hundred, so the first attempt only brings a toast. One more makes 100, the
  // second attempt goes through, and nothing is left at the end.
  await me.given(ESTEEM, 99);
  const begin = async () => {
    tap(await openScreen(UIID.UIRewardArmyView), 'btn_start');
    await pass(0.5);
  };
  await begin();
  expect(toasts.at(-1)).toBe('繁荣值达到100可开展活动');
  await me.given(ESTEEM, 1);
  await begin();
  uiManager.close(UIID.UIRewardArmyView);
  const show = await screenOf(UIID.UIPrestigeArmyView);
  // he sees his city for the first time, and its story begins
  uiManager.close(await until(() => uiManager.getUI(UIID.UIPlotDialogue)));
  tap(show, 'btn_jump');
  expect(toasts.at(-1)).toContain('即可跳过动画');
  profile(me.player).vip = 2;
  await me.given(10002, 1);
  tap(show, 'btn_jump');
  await pass(0.5);
  // the first story of all comes ahead of the reward
  plots().end();
  await until(() => uiManager.isOpenUI(UIID.UIRewardTip));
  await pass(0.1);
  expect([me.player.owns(ESTEEM), uiManager.isOpenUI(UIID.UIPrestigeArmyView)]).toEqual([0, false]);
});

test('who waits at a fief is seen on each visit, and heard; one fief at a time unfolds its actions', async () => {
  const [KUAIJI, JIANYE, GIFT] = [1, 2, 2001];
  for (const fief of [KUAIJI, JIANYE]) city(me.player)[fief]!.level = 1;
  affairs(me.player).waiting = [{ id: GIFT, ends: 0 }];
  const rows = rowsOf('PointChallengeConfig'),
    eighth = rowsOf('PointsConfig').find(({ chapter_id }) => chapter_id === 8)!;
  // The last challenge that belongs to a point before the first one of chapter eight, so
  // everything up to that chapter counts as cleared.
  const cleared = rows.findLast(({ point_id }) => point_id < eighth.id)!.id;
  progress(me.player).cleared = cleared;
  await me.given(COINS, 1);
  await enterCampaign(cleared);
  buildings().getBuildingInfo([KUAIJI, JIANYE]);
  // A missing node and a hidden one both count as no sign.
  const sign = () => hall.find(`${GIFT}`)?.shown ?? false;
  await until(sign);
  // Stands for another visit: the sign must survive fresh chapter data and not vanish because it
  // was shown once.
  campaign().requestChapterInfo();
  await pass(0.3);
  expect(sign()).toBe(true);

  // press sends the tap to the node itself with a bare event that only has stop(), so it works
  // even where a city lies outside the visible part of the map.
  const map = hall.below(WorldMap)!,
    at = (fief: number) => map.cities.find(one => one.getBuildId() === fief)!.node,
    press = (node: Node) => node.emit('tap', { stop() {} } as never),
    open = () => [KUAIJI, JIANYE].map(fief => at(fief).below(ArchitectureView)!.IsOpen);
  await until(() => map.cities.length > 6);
  // Pressed one after the other, so that the second fief has to fold the first: [false, true]
  // below.
  for (const fief of [KUAIJI, JIANYE]) {
    press(at(fief));
    await pass(0.4);
  }
  expect(open()).toEqual([false, true]);

  press(hall.find(`${GIFT}`)!);
  tap(await screenOf(UIID.UIBuildingsEventView), 'confirmBtn');
  await until(() => !sign());
  expect(affairs(me.player).waiting).toEqual([]);
});
