// The national mines, with the real server behind them.
import { clock, List, type Node } from '@engine';
import { beforeEach, expect, test, vi } from 'vitest';
import { disciples as kept } from '../../../server/disciple';
import { conquer } from '../../../server/mine-lords';
import { holdingOf, moveIn } from '../../../server/mine-places';
import { countOre } from '../../../server/mine-ranks';
import { neighbours } from '../../../server/neighbours';
import { foundUnion, join, unionOf } from '../../../server/unions';
import { joinGame, openScreen, screenOf, tap, textOf, toasts, until } from '../../../tools/local';
import { mines } from '../../data/dragonVenture/DragonVentureModel';
import { player } from '../../data/player/PlayerInfoModel';
import { RedDotControl } from '../../data/redDot/RedDotControl';
import { redDotType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { pass } from '../../screens/testing';
import { uiManager } from '../../screens/UIManager';
import { DragonVentureLoot } from './DragonVentureLoot';

/**
 * The place behind the first cell of area 1, which is the cell that placeOf taps by default.
 */
const PLACE = 101;
let me: Awaited<ReturnType<typeof joinGame>>;
beforeEach(async () => {
  me = await joinGame('2031-05-07T12:00+08:00');
  // High enough for the mines, yet low enough that the third team is still locked; the first test
  // reads that text.
  me.rise(16);
  // The first test has to win its fight to go on, so the generals are made strong.
  for (const disciple of Object.values(kept(me.player)))
    Object.assign(disciple, { level: 400, star: 10, quality: 6, heart: 20 });
  mines().DragonSelectedId = 1;
});
/**
 * The zone is in minutes, 480, to match the +08:00 of the time below; otherwise the result could
 * depend on the zone of the machine.
 */
function setTime(time: string) {
  vi.spyOn(clock, 'zone').mockReturnValue(8 * 60);
  clock.set(`2031-05-07T${time}+08:00`);
}
const openMap = async () => {
    const map = await openScreen(UIID.UIDragonVentureView);
    // The cap is written when the area's answer is shown, so waiting for it means the cells are
    // filled too.
    await until(() => textOf(map, 'lbNumCap') === '/50');
    return map;
  },
  cellsOf = (map: Node) => map.find('mountainsDetailsItem')!.children,
  placeOf = async (map: Node, place = 0) => {
    // The item merely sends a request for the place, so the popup has to be waited for.
    tap(cellsOf(map)[place]!);
    return screenOf(UIID.UIDragonVentureLoot);
  },
  shown = (screen: Node, names: string) => names.split(' ').map(name => screen.find(name)!.shown),
  rowsOf = (screen: Node, name: string) => screen.find(name)!.get(List)!,
  myTeam = () => Object.keys(kept(me.player)).map(Number);

// One long story in which the steps build on each other: refused twice, then a fight won, an hour
// bought, and the place given up for its ore.
test('a team takes a free place, holds it longer for jade, and leaves it with its ore', async () => {
  setTime('11:30');
  RedDotControl.interest.redOpew(redDotType.NationalMine);
  const map = await openMap();
  // nothing can be taken now
  expect(RedDotControl.interest.isLit(redDotType.NationalMine)).toBe(false);
  // The clock may run on between setting and reading, so a few seconds under the half hour pass as
  // well.
  expect(textOf(map, 'openState') + textOf(map, 'openTime')).toMatch(/^距下次开放抢夺00:(30|29)/);
  // The neighbour moves in after the map was drawn, so the name in the popup has to come from the
  // answer to the tap.
  moveIn(PLACE, neighbours()[0]!.id, [neighbours()[0]!.team[0]!]);
  let popup = await placeOf(map);
  expect([textOf(popup, 'playerName'), textOf(popup, 'lootConsume')]).toEqual([
    neighbours()[0]!.name,
    '消耗体力：10',
  ]);
  // The same button refuses for two reasons. At 11:30 the hours are checked first, although the
  // team is empty as well; at 12:00 the empty team is the one reason left.
  tap(popup, 'lootBtn');
  setTime('12:00');
  tap(popup, 'lootBtn');
  expect(toasts).toEqual(['国家矿场下次将于00小时29分开放抢夺', '请最少派遣一名武将!']);

  tap(popup, 'dispatchBtn');
  tap(popup, 'lootBtn');
  // The fight opens by itself once the server has answered; it is closed here to get back to the
  // map.
  await until(() => uiManager.getUI(UIID.UIFightAnimeView));
  uiManager.close(UIID.UIFightAnimeView);
  await until(() => textOf(cellsOf(map)[0]!, 'lbName') === me.player.name);
  // The place burns because it has just been fought over, and it has no flag because the player is
  // in no union.
  expect(shown(cellsOf(map)[0]!, 'anim_fire node_flag')).toEqual([true, false]);
  // The full 50 less the 10 that the popup named as the cost.
  expect(textOf(map, 'lbOwnNum')).toBe('40');

  // Enough for one extension: 100 are spent on it below and 50 remain.
  await me.own(10002, 150);
  tap(map, 'teamBtn');
  const teams = await screenOf(UIID.UIOwnContingent),
    row = (place: number) => rowsOf(teams, 'ownContingent').cellAt(place)!;
  await until(() => rowsOf(teams, 'ownContingent').count);
  // A fresh hold lasts twelve hours, of which a moment has already passed, hence 11:59.
  expect([textOf(teams, 'lbEarnings'), textOf(row(0), 'lbTime').slice(0, 5)]).toEqual(['120/分钟', '11:59']);
  expect([textOf(row(2), 'unlockCondition'), shown(row(1), 'node_noOccupyHint')]).toEqual([
    '等级26级或VIP6级解锁',
    [true],
  ]);
  // The button adds an hour to the time that is left, so 11:59 turns into 12:59.
  tap(row(0), 'operationBtn');
  await until(() => textOf(row(0), 'lbTime').startsWith('12:59'));
  expect([textOf(row(0), 'currentCount'), me.player.owns(10002)]).toEqual(['3', 50]);

  tap(row(0), 'goBtn');
  popup = await screenOf(UIID.UIDragonVentureLoot);
  // At an own place the player can finish but not rob, and there is no rival to show.
  expect(shown(popup, 'finishBtn lootBtn rivalDiscipleVss')).toEqual([true, false, false]);
  setTime('12:10');
  tap(popup, 'finishBtn');
  tap(await screenOf(UIID.UICommonWarningTip), 'ok');
  await until(() => me.player.owns(10013));
  // Ten minutes at 120 a minute make 1200. Seconds that pass during the test may add a little, so
  // this is a lower bound.
  expect(me.player.owns(10013)).toBeGreaterThanOrEqual(1200);
});

// Covers a change of holder on the server while the popup is open, and an answer that comes after
// it has been closed.
test('a place that is looked at follows what happens to it, and stays closed once it is left', async () => {
  const map = await openMap(),
    [lord] = neighbours();
  moveIn(PLACE, lord!.id, [lord!.team[0]!]);
  const popup = await placeOf(map),
    look = () => popup.get(DragonVentureLoot)!.ask();
  tap(popup, 'dispatchBtn');
  // Filling the team changes nothing about the place: it is still the neighbour's and can be
  // robbed.
  expect(shown(popup, 'finishBtn lootBtn')).toEqual([false, true]);
  // This happens on the server alone; the popup learns of it when look asks again.
  conquer(PLACE, me.player.id, myTeam().slice(0, 3));
  look();
  await until(() => popup.find('finishBtn')!.shown);
  // The list held five slots for the team before. Heads that are no longer needed may remain as
  // inactive children, so the active ones are counted.
  expect(popup.find('listOwnDisciple')!.children.filter(({ active }) => active)).toHaveLength(3);
  // The request is still on its way when the popup closes; its late answer must not bring the
  // popup back.
  look();
  uiManager.close(UIID.UIDragonVentureLoot);
  await pass(1);
  expect(uiManager.isOpenUI(UIID.UIDragonVentureLoot)).toBe(false);
});

test('whoever lost a place reads about it, and finds the robber', async () => {
  const robber = neighbours().find(lord => !unionOf(lord.id))!;
  const map = await openMap();
  // a player far away reads the game's own time
  vi.spyOn(clock, 'zone').mockReturnValue(-5 * 60);
  moveIn(PLACE, me.player.id, myTeam(), 5000);
  conquer(PLACE, robber.id, [robber.team[0]!]);
  // Opened beneath the log so that the end of the test can check that the jump to a place removes
  // it.
  uiManager.open(UIID.UIOwnContingent);
  await screenOf(UIID.UIOwnContingent);
  const log = await openScreen(UIID.UIDragonBattlelog),
    list = rowsOf(log, 'listBattlelog');
  await until(() => list.count);
  // The place was given 5000 ore, and the robber took a fifth of it.
  expect(textOf(list.cellAt(0)!, 'details')).toBe(`${robber.name}抢占了您的矿场，并抢走了1000点矿石。`);
  // Noon in the game would be 23:00 of the day before at five hours behind UTC, so these texts
  // show that the player's own zone is not used. The parts of the time are not padded.
  expect(['timeYear', 'timeSecond'].map(name => textOf(list.cellAt(0)!, name))).toEqual([
    '2031/05/07',
    '12:0:0',
  ]);
  tap(list.cellAt(0)!, 'revengeBtn');
  const revenge = await screenOf(UIID.UIRevengeView),
    team = revenge.find('teams')!.children[0]!;
  // Both the generals and their combat are filled from the reply, so the button is tapped once
  // they are there.
  await until(() => team.find('battleDisciple')!.shown && textOf(team, 'lbAtk').startsWith('战力：'));
  tap(team, 'operationBtn');
  const popup = await screenOf(UIID.UIDragonVentureLoot);
  expect([textOf(popup, 'playerName'), shown(popup, 'lootBtn')]).toEqual([robber.name, [true]]);
  // The way from the log to the robber's place closes the team list but leaves the map standing.
  expect(uiManager.getUI(UIID.UIOwnContingent)).toBeFalsy();
  expect(map.valid).toBe(true);
});

test('a general helps at the place of an ally, and is called back from the player’s own list', async () => {
  const map = await openMap(),
    ally = neighbours().find(lord => !unionOf(lord.id))!;
  // The union is made directly on the server, so the client's copy of the player has to be given
  // its id by hand; without it the place would count as an enemy's.
  foundUnion({ name: '同舟会', sign: '舟', icon: 1 }, me.player.id);
  join(unionOf(me.player.id)!, ally.id);
  player().playerInfo.consortiaId = unionOf(me.player.id)!.id;
  // Generals whose ids the player also has are left out, so the helper picked later cannot share
  // an id with a holder.
  moveIn(PLACE, ally.id, ally.team.filter(id => !myTeam().includes(id)).slice(0, 2));
  const popup = await placeOf(map);
  // An ally's place offers the helpers but no robbing, and hides the panel for a team of one's
  // own.
  expect([textOf(popup, 'lab_wj'), shown(popup, 'btn_ofWar lootBtn ownDiscipleVss')]).toEqual([
    '盟友武将',
    [true, false, false],
  ]);
  tap(popup, 'btn_ofWar');
  const helpers = await screenOf(UIID.UIAssistZenWarrior),
    slot = () => helpers.find('listRivalDisciple')!.children[0]!;
  tap(slot(), 'img_kuang');
  const picker = await screenOf(UIID.UIChallengeSendDiziList);
  tap(rowsOf(picker, 'discipleList').cellAt(0)!);
  await until(() => textOf(slot(), 'lab_name') === me.player.name);
  // The picker has to be gone from the top before the screen beneath it is closed.
  await until(() => uiManager.isTopUI(UIID.UIAssistZenWarrior));
  uiManager.close(UIID.UIAssistZenWarrior);
  expect(holdingOf(PLACE)!.helpers).toHaveLength(1);
  // Nothing here asks for the place again, so the popup has to pick up the new helper by itself.
  await until(() => textOf(popup, 'lab_assistZenWarrior') === '协战武将：1/5');
  uiManager.close(UIID.UIDragonVentureLoot);
  await pass(1);

  tap(map, 'teamBtn');
  const teams = await screenOf(UIID.UIOwnContingent);
  await until(() => textOf(teams, 'lab_ofWar') === '协战他人：1/5');
  tap(teams, 'helpBtn');
  const own = await screenOf(UIID.UIAssistZenWarrior),
    first = own.find('listRivalDisciple')!.children[0]!;
  // Calling a general back needs a confirmation; the slot is emptied after that.
  tap(first, 'btn_qx');
  tap(await screenOf(UIID.UITipsBase), 'ok');
  await until(() => textOf(first, 'lab_name') === '');
  // only an ally of whoever holds a place can send somebody there
  expect([holdingOf(PLACE)!.helpers, first.find('node_jia')!.active]).toEqual([[], false]);
});

test('the week’s ranks show unions, their prizes and lords, and where the player stands', async () => {
  // Enough ore to bring the player into the list of persons, while the list of unions stays
  // without him.
  countOre(me.player.id, 1e9, serverTime());
  const screen = await openScreen(UIID.UIDragonRankAwark),
    own = screen.find('ownRow')!,
    turn = (tab: number) => tap(screen.find('tgTab')!.children[tab]!);
  // 7 May 2031 is a Wednesday, and the week runs from Monday the 5th to Sunday the 11th.
  expect(textOf(screen, 'lab_time')).toBe('本期活动时间：2031.5.5-2031.5.11');
  expect([textOf(own, 'mark'), shown(own, 'node_notOnTheList')]).toEqual(['我的联盟', [true]]);
  turn(2);
  await until(() => own.find('node_personage')!.shown);
  expect([textOf(own, 'lab_name'), textOf(own, 'lab_leagueName1'), textOf(own, 'lbScores')]).toEqual([
    me.player.name,
    '联盟：未加入联盟',
    '1000000000',
  ]);
  turn(1);
  const prizes = rowsOf(screen, 'listCopySociatyRan');
  // The own row has no meaning among the prizes and is hidden there. The fourth row is for a range
  // of ranks, so it shows both ends.
  expect([own.shown, textOf(prizes.cellAt(3)!, 'lbRank')]).toEqual([false, '4-10']);
});
/**
 * In seconds, hence the division. It stands below the test that uses it, which works because the
 * test runs after the module has loaded.
 */
const serverTime = () => Date.parse('2031-05-07T12:00+08:00') / 1000;
