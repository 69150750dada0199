/*
 * Plays whole fights from hand-written steps and checks what the screens show at given moments. A
 * test builds its record with fightOf, starts it with play, moves the time on with pass and then
 * reads labels through told and troops. These read the shared field, which play sets, so play has
 * to come first. Waiting times are counted in beats of the usual combat speed, with small margins
 * around the moment that is checked. Later tests cover skipping, speed, the introduction and
 * fights that end before they are shown.
 */
import { assets, type Node, skeletons } from '@engine';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import '../../../tools/tables';
import { tap, textOf, until } from '../../../tools/local';
import { ConfigHelper } from '../../config/ConfigHelper';
import { battle } from '../../data/battle/BattleModel';
import {
  FIRST,
  FOE,
  FOLLOWER,
  LEADER,
  left,
  ME,
  recordOf,
  SECOND,
  type Step,
} from '../../data/battle/testing';
import { player } from '../../data/player/PlayerInfoModel';
import { FightSceneType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { BeginFighting } from '../../proto/Base/AbstractData';
import { emptyScene, pass } from '../../screens/testing';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';

const SKILL = 2003,
  fightOf = (steps: Step[], fields?: Partial<BeginFighting>) => recordOf(BeginFighting, steps, fields);
/**
 * One beat is 0.6 s, the usual combatSpeed, so the entry of the generals takes 5.6 beats or 3.36
 * s.
 */
const toasts: string[] = [],
  seconds = (beats: number) => 0.6 * beats,
  ENTRY = seconds(5.6);
let field: Node;

beforeEach(() => {
  vi.spyOn(TipsMgr, 'showTips').mockImplementation(text => void toasts.push(text));
  // Whatever animation is looked up, it lasts half a second and has no layers.
  vi.spyOn(skeletons, 'find').mockReturnValue({ duration: 0.5, layers: [] });
  emptyScene();
  // Level and VIP are set back here because the cases about skipping change them on the same
  // player.
  Object.assign(player().playerInfo, { playerId: ME, playerLevel: 1, playerVipLevel: 0 });
});
afterEach(() => {
  toasts.length = 0;
});

/** the fight from its first moment, after both sides have faced each other */
async function play(record: BeginFighting) {
  battle().goBattle(record);
  field = await until(() => uiManager.getUI(UIID.UIFighting)?.node);
}
const isOver = () => uiManager.isOpenUI(UIID.UIBattleResult),
  told = (name: string) => textOf(field, name),
  troops = (side: string) => told(`${side}/commandBar/text`);

test('one general after the other takes the field, until one side has nobody left', async () => {
  // The second step is a skill that fells the leader and also leaves the follower with 30. Both
  // steps of kind 3 name the side whose general has fallen.
  const record = fightOf([
    [2, '', [left(FIRST, 60), left(LEADER, 40)].join('_')],
    [1, `${ME}|${FIRST}|${SKILL}`, [left(LEADER, 0), left(FOLLOWER, 30)].join('_')],
    [3, `${FOE}`],
    [2, '', left(FOLLOWER, 0)],
    [3, `${FOE}`],
  ]);
  await play(record);
  await pass(ENTRY + 0.3);
  expect([troops('own'), troops('enemy')]).toEqual(['60', '40']);
  // The first step takes 1.2 beats and the skill 3.1. The leader is at 0 by now, but still counts
  // among the two until his fall has been played.
  await pass(seconds(1.2 + 3.1) - 0.1);
  expect([troops('enemy'), told('enemy/battleNum')]).toEqual(['0', '上阵武将：2/2']);
  // who waited behind him was hit as well
  await pass(seconds(3.8) + 0.2);
  // The follower enters with 30 and not with full troops, and the count drops to one of two.
  expect([troops('enemy'), told('enemy/battleNum')]).toEqual(['30', '上阵武将：1/2']);
  await pass(ENTRY + seconds(1.2));
  expect(isOver()).toBe(false);
  await pass(seconds(3.8) + 0.2);
  // The follower's loss is also written back into the record: his third field reads 0.
  expect([isOver(), record.otherFighterStates[1]]).toEqual([true, `${FOLLOWER}|50|0|100|2|3|1`]);
});

test('when both fall at once, both are followed and the fight goes on once', async () => {
  // One step of kind 3 names both sides. The three steps after it leave 70, 20 and 10, so the
  // number on show tells how far the fight has come.
  const record = fightOf([
    [2, '', [left(FIRST, 0), left(LEADER, 0)].join('_')],
    [3, `${ME}|${FOE}`],
    [2, '', left(SECOND, 70)],
    [2, '', left(SECOND, 20)],
    [2, '', left(SECOND, 10)],
  ]);
  await play(record);
  await pass(ENTRY + seconds(1.2 + 3.8) + ENTRY + 0.4);
  // Had the fight been continued once for each of the fallen, a later step would have run by now
  // and the troops would read less than 70.
  expect([troops('own'), told('own/battleNum'), told('enemy/battleNum')]).toEqual([
    '70',
    '上阵武将：1/2',
    '上阵武将：1/2',
  ]);
});

// The number is how many beats pass between the entry and the end: 0 where no step has anything to
// show, 1.2 where one blow is played first.
test.each<[string, Step[], number]>([
  ['there is no step', [[0, '']], 0],
  [
    'nobody is touched',
    [
      [1, `${ME}|1|1`],
      [2, ''],
      [2, ''],
    ],
    0,
  ],
  [
    'only unknown steps are left',
    [
      [9, ''],
      [4, 'x'],
    ],
    0,
  ],
  [
    'nobody is named who fell',
    [
      [3, ''],
      [0, ''],
    ],
    0,
  ],
  ['the steps end', [[2, '', left(LEADER, 50)]], 1.2],
])('the fight is over when %s', async (_, steps, beats) => {
  await play(fightOf(steps));
  // The end must fall within 0.4 s. For 1.2 beats, or 0.72 s, the fight still runs at 0.52 s after
  // the entry and is over at 0.92 s.
  await pass(ENTRY + seconds(beats) - 0.2);
  expect(isOver()).toBe(false);
  await pass(0.4);
  expect(isOver()).toBe(true);
});

// In the main line either VIP 1 or level 5 is enough, as the mocked config below sets the limits;
// scene 2 asks for neither.
test.each([
  [FightSceneType.MainLine, 0, 4, false],
  [FightSceneType.MainLine, 1, 1, true],
  [FightSceneType.MainLine, 0, 5, true],
  [2, 0, 1, true],
])('in scene %i with VIP %i at level %i skipping is allowed: %s', async (fightScene, vip, level, allowed) => {
  vi.spyOn(ConfigHelper, 'getDispersionConfig').mockReturnValue({ value1: '1', value2: '5' } as never);
  Object.assign(player().playerInfo, { playerLevel: level, playerVipLevel: vip });
  await play(fightOf([[2, '', left(LEADER, 50)]], { fightScene }));
  tap(field, 'skip');
  await pass(0.1);
  // A refused skip leaves the fight running and gives one message; an allowed one gives none.
  expect([isOver(), toasts.length]).toEqual([allowed, allowed ? 0 : 1]);
});

test('twice as fast, but the next fight begins at the usual speed', async () => {
  const record = fightOf([[2, '', left(LEADER, 50)]]);
  await play(record);
  await pass(0.1);
  tap(field, 'speedToggle');
  // The toggle halves the beat from 0.6 to 0.3 s, and opening the next fight puts it back.
  expect(battle().combatSpeed).toBe(0.3);
  uiManager.close(UIID.UIFighting);
  await play(record);
  expect(battle().combatSpeed).toBe(0.6);
});

test('the game keeps quiet while a fight is shown, and hears once that it is over', async () => {
  const done: boolean[] = [];
  await play(fightOf([[0, '']]));
  battle().whenOver(hasWon => done.push(hasWon), {});
  tap(field, 'skip');
  await pass(1);
  // The skip brings up the result, but the listener hears nothing and the hold stays until that
  // screen is confirmed.
  expect([done, uiManager.isHeld]).toEqual([[], true]);
  tap(uiManager.getUI(UIID.UIBattleResult)!.node, 'ok');
  await pass(0.5);
  expect([done, uiManager.isHeld, uiManager.isOpenUI(UIID.UIFighting)]).toEqual([[true], false, false]);
});

test('a fight that is broken off before it begins leaves nothing waiting', async () => {
  battle().goBattle(fightOf([[0, '']]));
  await pass(0.3);
  uiManager.close(UIID.UIFightAnimeView);
  expect(battle().isBattle).toBe(false);
  // Long enough for the introduction to have led on to the fight, had it not been closed.
  await pass(3);
  expect(uiManager.isOpenUI(UIID.UIFighting)).toBe(false);
});

test('an army is introduced by its arms, a player by his grade', async () => {
  const names = async (id: number) => {
    emptyScene();
    // Both calls differ in the id alone, so the id decides which of the two is shown.
    const otherInfoJson = JSON.stringify({ id, a: '黑山君', e: 3, f: '600' });
    battle().goBattle(fightOf([[0, '']], { otherInfoJson }));
    await pass(0.1);
    return textOf(uiManager.getUI(UIID.UIFightAnimeView)!.node, 'enemyLevelName');
  };
  // One of the four signs for arms is enough; which of them is left open.
  expect(await names(FOE)).toMatch(/^[骑盾弓枪]$/);
  expect(await names(ME + 1)).toBe('亭长');
});

test('whose line breaks while the armies meet reads how the fight ended', async () => {
  // The assets fail to load, so the fight cannot be shown and its outcome has to arrive as a
  // message.
  vi.spyOn(assets, 'loadAll').mockRejectedValue(new Error('offline'));
  const finished = vi.fn();
  battle().goBattle(fightOf([], { playerWinSign: true }));
  // Registered right after goBattle without waiting, hence before the failed loading is dealt
  // with.
  battle().whenOver(finished, {});
  await until(() => toasts.length);
  expect([toasts, finished.mock.calls, battle().isBattle]).toEqual([['此战得胜'], [[true]], false]);
  expect(uiManager.isOpenUI(UIID.UIFightAnimeView)).toBe(false);
});
