/*
 * Plays the drill ground through its real screen and models against a fake server. beforeEach
 * builds a fresh scene with five disciples and no trainer, tell supplies the state of the
 * training, and asked reads and empties what the client has sent. The tests cover who stays
 * chosen, the red dot, how the end of a training is reported, and the report of what was learned.
 */
import { Label, skeletons } from '@engine';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import '../../../tools/tables';
import { forget } from '../../../tools/fresh';
import { ccy } from '../../data/bag/CCYModel';
import { buildings } from '../../data/building/BuildingModel';
import { disciples } from '../../data/disciple/DiscipleModel';
import { tellDisciples } from '../../data/disciple/testing';
import { martialArts } from '../../data/martialArts/MartialArtsModel';
import { player } from '../../data/player/PlayerInfoModel';
import { CCYID } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { FakeServer } from '../../network/FakeServer';
import {
  BuildingBeginBuildingTrainOkPro,
  type BuildingBeginBuildingTrainPro,
  BuildingGetBuildingInfoOkPro,
  BuildingGetBuildingTrainInfoOkPro,
} from '../../proto/building';
import { emptyScene, opened, pass } from '../../screens/testing';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';

/**
 * The building id that appoint announces, and the ids of five disciples, one more than the tests
 * try to add.
 */
const GROUND = 117,
  [GU, YE, QIN, WEN, PEI] = [20101, 20102, 20103, 20105, 20107] as const;
let server: FakeServer, scene: ReturnType<typeof emptyScene>;
/**
 * Shared by the tests and filled by the mocked showTips, so afterEach empties it in place.
 */
const toasts: string[] = [],
  trainees = () =>
    martialArts()
      .getGeneralsList()
      .map(({ config }) => config.id),
  /** answers what the open screen asks */
  tell = (nowNum: number[], employeeIds: number[] = []) => {
    // The question sent by ask is cut off again, so that asked later shows only what the client
    // sent by itself. In nowNum stand the current period, the number of periods and the seconds
    // left; [0, 0, -1] is an idle ground.
    const { length } = server.heard;
    uiManager.getUI(UIID.UIMartialArtsView)!.ask!();
    server.heard.length = length;
    server.say(BuildingGetBuildingTrainInfoOkPro, { trainNum: [6, 6], nowNum, employeeIds, trainExp: 1000 });
  },
  /** requests since the last look: what they ask, and how many periods a training is to have */
  asked = () =>
    server.heard
      .splice(0)
      .map(message => (message as BuildingBeginBuildingTrainPro).trainNum ?? message.ClsName),
  INFO = 'BuildingGetBuildingTrainInfoPro';
const wait = (seconds: number) => pass(seconds, 0.25);
beforeEach(() => {
  vi.spyOn(TipsMgr, 'showTips').mockImplementation(text => void toasts.push(text));
  vi.spyOn(skeletons, 'find').mockReturnValue({ duration: 1, layers: [] });
  forget();
  scene = emptyScene();
  server = new FakeServer();
  // The results are not used: the calls bring the models into being before the server speaks.
  disciples();
  buildings();
  player().playerInfo.playerLevel = 6;
  // Enough money that the price does not stop a start.
  ccy().initCCY([CCYID.DIAMONDS], [1e9]);
  tellDisciples(server, ...[GU, YE, QIN, WEN, PEI].map(employeeId => ({ employeeId })));
  // 0 leaves the trainer's seat empty. appoint is declared further down, which works because this
  // callback runs after the module has loaded.
  appoint(0);
});
afterEach(() => {
  toasts.length = 0;
});
const appoint = (trainer: number) =>
  server.say(BuildingGetBuildingInfoOkPro, {
    buildingId: [GROUND],
    buildingLevel: [1],
    status: [1],
    employeeIds: [`${trainer}`],
    extraValues: ['0'],
    employeeAdditions: ['125'],
  });

test('who was chosen stays through later news, but for the trainer', async () => {
  await opened(UIID.UIMartialArtsView);
  tell([0, 0, -1]);
  scene.tap('startTrain');
  expect(toasts).toEqual(['请选择练兵的武将!']);
  // Four are offered and three fit, so WEN is left out.
  for (const id of [GU, YE, QIN, WEN]) martialArts().updateBuildingEmployee(id);
  expect(trainees()).toEqual([GU, YE, QIN]);
  // YE becomes the trainer while he is chosen, and has to leave the trainees.
  appoint(YE);
  tell([0, 0, -1]);
  expect(trainees()).toEqual([GU, QIN]);
  expect(scene.root.find('addition')!.get(Label)!.text).toBe('+12.5%');
  martialArts().periods = 2;
  // The figure fits 1000 experience shared by two trainees over two periods: 500 each, twice.
  expect(martialArts().getTrainExp()).toBe(1000);
  // Empties the record, so that the start is the sole request compared below.
  asked();
  scene.tap('startTrain');
  expect(server.heard).toMatchObject([{ trainNum: 2, employeeIds: [GU, QIN] }]);
  uiManager.close(UIID.UIMartialArtsView);
  await opened(UIID.UIMartialArtsView);
  // Closing and opening again drops the unsent choice: no trainees, and one period.
  tell([0, 0, -1]);
  expect([trainees(), martialArts().periods]).toEqual([[], 1]);
});

test('the empty seat of the trainer calls nobody while the others train', async () => {
  await opened(UIID.UIMartialArtsView);
  const isLit = () => scene.root.find('redNode')!.active;
  tell([0, 0, -1]);
  expect(isLit()).toBe(true);
  // The seat is still empty, but now GU is training.
  tell([1, 1, 100], [GU]);
  expect(isLit()).toBe(false);
});

test('the end of a training is reported once: as such, or as a question if there were several periods', async () => {
  await opened(UIID.UIMartialArtsView);
  asked();
  tell([1, 1, 2], [GU]);
  await wait(4);
  // A training of one period is ended by a request with trainNum -1, and the state is asked for
  // once that is answered.
  expect(asked()).toEqual([-1]);
  server.say(BuildingBeginBuildingTrainOkPro);
  expect(asked()).toEqual([INFO]);
  // With two periods the client skips that request and goes straight to the question.
  tell([1, 2, 2], [GU]);
  await wait(4);
  expect(asked()).toEqual([INFO]);
  // a server that has not ended it yet is not asked without pause
  tell([1, 2, 0], [GU]);
  // With 0 seconds left, two seconds pass in silence, and the single question follows within the
  // next two.
  await wait(2);
  expect(asked()).toEqual([]);
  await wait(2);
  expect(asked()).toEqual([INFO]);
});

test('a player who was away learns once what his disciples learned; who gave up does not', async () => {
  await opened(UIID.UIMartialArtsView);
  tell([2, 3, 100], [GU, YE]);
  uiManager.close(UIID.UIMartialArtsView);
  await opened(UIID.UIMartialArtsView);
  const isTold = () => scene.root.find('homecoming')!.active;
  expect(isTold()).toBe(false);
  // The ground was busy before the screen was closed and is idle now, which makes a report due.
  tell([0, 0, -1]);
  expect(isTold()).toBe(true);
  // Gives the number time to climb to its end: 1500 fits 1000 shared by two over three periods.
  await pass(1);
  expect(scene.root.find('returned/exp')!.get(Label)!.text).toBe('经验 +1500');
  scene.tap('homecoming');
  tell([0, 0, -1]);
  expect(isTold()).toBe(false);
  tell([1, 1, 100], [GU]);
  // Giving up clears the way to an idle ground without a report.
  martialArts().onStop();
  tell([0, 0, -1]);
  expect(isTold()).toBe(false);
});
