/*
 * Plays the server with `FakeServer` and reads the answers back through models fetched by id,
 * which shows that the added members can be reached that way. The tests share one server and one
 * player, so the level set in the second is still there in the third.
 */
import { expect, test, vi } from 'vitest';
import '../../tools/tables';
import { player } from '../data/player/PlayerInfoModel';
import { TaskType } from '../names/enums';
import { FakeServer } from '../network/FakeServer';
import { messageOf } from '../network/talk';
import { PlayerGetPlayPreviewInfoOkPro } from '../proto/player';
import { TaskGetTaskListOkPro } from '../proto/task';
import { TradeGetGodLotteryInfoOkPro, TradeGodLotteryItemsPro } from '../proto/trade';
import { uiManager } from '../screens/UIManager';
import { ModelEnum } from './ConfigModel';
import { ModelMgr } from './ModelMgr';

/**
 * `Given` is only asserted by the caller; a member that is missing on the model shows up when the
 * test runs, not when it is compiled.
 */
const server = new FakeServer(),
  model = <Given>(id: ModelEnum) => ModelMgr.getModel(id) as Given;

test('the vault is drawn from by its pool, and only by who can pay', () => {
  vi.spyOn(uiManager, 'open').mockReturnValue();
  const vault = model<{
    getLuckDrawData(): TradeGetGodLotteryInfoOkPro | undefined;
    LuckDrawCard(pool: number, count: number, paysJade: boolean): void;
  }>(ModelEnum.ActivityTemplateModel);
  expect(vault.getLuckDrawData()).toBeUndefined();
  server.say(TradeGetGodLotteryInfoOkPro, { godLotteryPoolId: 1, lotteryNum: 7 });
  expect(vault.getLuckDrawData()?.lotteryNum).toBe(7);
  // he has jade, but no keys
  vault.LuckDrawCard(1, 10, false);
  // The refused draw sent no message, so the number is still 0.
  expect(messageOf(TradeGodLotteryItemsPro).num).toBe(0);
  vault.LuckDrawCard(1, 10, true);
  expect(messageOf(TradeGodLotteryItemsPro)).toMatchObject({ lotteryId: 1, num: 10, diamond: 1 });
});

test('where the player stands among the levels that open something', () => {
  const previews = model<{ ShowLocation(): number; DisplayItemPosition(): number }>(
    ModelEnum.PreviewFunctionModel,
  );
  server.say(PlayerGetPlayPreviewInfoOkPro, { playIds: [1, 2, 3], receives: [true, false, false] });
  expect(previews.ShowLocation()).toBe(1);
  player().playerInfo.playerLevel = 999;
  // Level 999 lies above all three levels, so no range holds it and the last place, 2, is the
  // answer.
  expect(previews.DisplayItemPosition()).toBe(2);
});

test('what the scores of tasks have reached, kind by kind', () => {
  server.say(TaskGetTaskListOkPro, {
    ...{ taskId: [], taskType: [TaskType.Day], dailyBox: [true, false], dailyScore: 40 },
    ...{ historyBox: 3, historyScore: 120 },
  });
  // `historyBox` goes in as a number, and the model answers with the length of its list of taken
  // boxes, which must come to the same 3.
  expect(model(ModelEnum.TaskModel)).toMatchObject({
    DailyAddUp: { dailyScore: 40, dailyBox: [true, false] },
    historyBox: 3,
    historyScore: 120,
  });
});
