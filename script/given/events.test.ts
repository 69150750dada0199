/*
 * Checks with a fake server that messages and model calls lead to the events and red points that
 * others rely on. One mock listens to a fixed set of events for the whole run and is emptied
 * whenever it is read. Tests ask for the models concerned, let the server speak, then compare
 * events, messages sent back or flags.
 */
import { expect, test, vi } from 'vitest';
import '../../tools/tables';
import { ConfigManager } from '../config/ConfigManager';
import { battle } from '../data/battle/BattleModel';
import { treasures } from '../data/treasure/TreasureModel';
import { EventMgr } from '../events/EventMgr';
import { FakeServer } from '../network/FakeServer';
import { ActivitiesGetTimePackListOkPro } from '../proto/activities';
import { BuildingGetBuildingInfoOkPro } from '../proto/building';
import { GvgPartyGetListOkPro, GvgPartyOpenOkPro } from '../proto/gvg';
import { PlayerRecordPlayerGuideOkPro } from '../proto/player';
import { PointsGetChapterListOkPro } from '../proto/points';
import { TopGetPlayerAllEmployeeInfoOkPro } from '../proto/top';
import { TradeGetGodLotteryInfoOkPro } from '../proto/trade';
import { WeaponGetWeaponInfoOkPro, WeaponSelfWeaponOkPro, WeaponUpWeaponLevelOkPro } from '../proto/weapon';
import { ModelEnum } from './ConfigModel';
import { GameEvent } from './EventConst';
import { ModelMgr } from './ModelMgr';
import { RedPointConst, RedPointMgr } from './RedPointMgr';

/**
 * heard() empties the mock while reading it, so it gives just the events since the last reading;
 * what one test leaves unread would turn up in the next. An event without a value becomes its bare
 * name, one with a value a pair.
 */
const server = new FakeServer(),
  raised = vi.fn(),
  heard = () =>
    raised.mock.calls.splice(0).map(([name, value]) => (value === undefined ? name : [name, value]));
for (const event of [
  GameEvent.REFRESH_UI,
  GameEvent.TREASURE_INIT,
  GameEvent.WEAPON_BATCH,
  GameEvent.SHOW_LEVELUP,
  GameEvent.Basilika_INFO_UPDATE,
  GameEvent.PLAYER_LINEUP_DATA,
  GameEvent.FIGHT_FINISH,
  RedPointConst.MAIN_CHALLENGE_BOX,
])
  EventMgr.addEventListener(event, raised);

test('others hear of what the server tells by the events that they know', () => {
  const { id, aptitude } = ConfigManager.getConfig('WeaponConfig')![0]!;
  for (const model of [ModelEnum.TreasureModel, ModelEnum.Building]) ModelMgr.getModel(model);
  server.say(GvgPartyGetListOkPro);
  server.say(GvgPartyOpenOkPro);
  server.say(ActivitiesGetTimePackListOkPro, { newPack: true });
  server.say(TradeGetGodLotteryInfoOkPro);
  // Four messages but three refreshes: the time pack list with newPack true adds none.
  expect(heard()).toEqual(Array(3).fill('REFRESH_UI'));
  server.say(BuildingGetBuildingInfoOkPro);
  expect(heard()).toEqual(['Basilika_INFO_UPDATE']);

  // Said twice, yet TREASURE_INIT is expected once, as it follows only the first TREASURE_UPDATE.
  for (let times = 0; times < 2; times++) server.say(WeaponGetWeaponInfoOkPro, { ids: [7], weaponIds: [id] });
  server.say(WeaponUpWeaponLevelOkPro);
  expect(heard()).toEqual(['TREASURE_INIT', 'SHOW_LEVELUP']);
  // The preview round raises nothing; the other gives the aptitude of the row whose id was sent.
  for (const isPreview of [true, false]) {
    treasures().requestDecomposeTreasure(isPreview, [7], [id]);
    server.say(WeaponSelfWeaponOkPro);
  }
  expect(heard()).toEqual([['WEAPON_BATCH', aptitude]]);
  server.say(TopGetPlayerAllEmployeeInfoOkPro);
  battle().finish(true);
  expect(heard()).toEqual(['PLAYER_LINEUP_DATA', ['FIGHT_FINISH', true]]);
});

test('others may ask for the first guide, until the server has told of it', () => {
  ModelMgr.getModel(ModelEnum.GuideModel);
  // Clears what the server has heard, so the count covers only what this one event sends.
  const ask = () => {
    server.heard = [];
    EventMgr.raiseEvent(GameEvent.GUIDE_CHECK_ONCE);
    return server.heard.length;
  };
  expect(ask()).toBe(1);
  server.say(PlayerRecordPlayerGuideOkPro);
  expect(ask()).toBe(0);
});

test('the red points of the campaign follow its boxes', () => {
  const tell = (awards: string) =>
      server.say(PointsGetChapterListOkPro, { chapterIds: [1], awards: [awards], percents: [40] }),
    points = () =>
      [RedPointConst.MAIN_CHALLENGE, 'MAIN_CHALLENGE_BOX1001', 'MAIN_CHALLENGE_BOX1002'].map(name =>
        RedPointMgr.getRedPointFlagByName(name),
      );
  ModelMgr.getModel(ModelEnum.MainChallengeModel);
  // The first two places are those of boxes 1001 and 1002: 1 lights a point, 2 puts it out.
  // MAIN_CHALLENGE stays lit until both are out.
  tell('1|1|0|0|0');
  expect(points()).toEqual([true, true, true]);
  tell('2|1|0|0|0');
  expect(points()).toEqual([true, false, true]);
  tell('2|2|0|0|0');
  expect(points()).toEqual([false, false, false]);
  // Two boxes change at the first message and one at each of the next two: 2 + 1 + 1 = 4. Setting
  // a flag to the value it has tells nobody.
  expect(heard()).toEqual(Array(4).fill('MAIN_CHALLENGE_BOX'));
});
