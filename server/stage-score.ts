// The march adds to a score. Whoever has enough of it gets a treasure, once.
import { gift } from '@content/goods';
import { settings } from '@content/tables';
import { GoodId } from '@script/names/enums/goods';
import { Tunable } from '@script/names/enums/tunables';
import { GiftKind } from '@script/names/enums/wire';
import { ActivitiesStageRewardOkPro, ActivitiesStageRewardPro } from '@script/proto/activities';
import { on, part, refuse, reply } from './frame';
import { onReward } from './rewards';

/**
 * Table values are turned into a number once, when the module loads, so the comparison below is
 * numeric. A score equal to the target is enough.
 */
const TARGET = Number(settings(Tunable.StageGoal).value1),
  TREASURE = gift('仙玉 3000');
/**
 * One flag per player, with no date beside it: once set, nothing here clears it.
 */
const stages = part('stages', () => ({ isReceived: false }));

on(ActivitiesStageRewardPro, player =>
  reply(ActivitiesStageRewardOkPro, {
    score: player.owns(GoodId.StageScore),
    receive: stages(player).isReceived,
  }),
);
onReward(GiftKind.Stages, player => {
  if (stages(player).isReceived) refuse('已领取');
  if (player.owns(GoodId.StageScore) < TARGET) refuse('积分不足');
  // The score is checked but not spent, so this flag alone keeps the treasure from being given
  // twice.
  stages(player).isReceived = true;
  return player.grant(TREASURE.ids, TREASURE.nums);
});
