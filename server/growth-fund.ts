// The fund that is bought once for jade, and pays for each level that the sect reaches.
import { rowsOf } from '@content/tables';
import { ActId } from '@script/misc/enums/activities';
import {
  ActivitiesBuyActivitiesOkPro,
  ActivitiesBuyActivitiesPro,
  ActivitiesGetLevelGrowInfoOkPro,
  ActivitiesGetLevelGrowInfoPro,
} from '@script/proto/activities';
import { deeds, on, part, profile, refuse, reply } from './frame';
import { onBox } from './tasks';

const JADE = 10002,
  LEVELS = 5,
  PRICE = 1000,
  VIP = 8,
  STEPS = rowsOf('TaskRewardConfig').filter(({ type }) => type === LEVELS),
  fund = part('growthFund', () => ({ isBought: false, received: [] as number[] }));

on(ActivitiesGetLevelGrowInfoPro, player => {
  const { isBought, received } = fund(player);
  return reply(ActivitiesGetLevelGrowInfoOkPro, {
    loginDay: deeds(player).login ?? 0,
    climbNum: player.figure('floor'),
    levelBuy: isBought,
    levelReceiveBox: STEPS.map(({ sort }) => received.includes(sort)),
  });
});
on(ActivitiesBuyActivitiesPro, (player, { activitiesId }) => {
  if (activitiesId !== ActId.growthFund) refuse('没有这项活动');
  if (fund(player).isBought) refuse('已购买');
  if (profile(player).vip < VIP) refuse('VIP等级不足');
  player.pay(JADE, PRICE);
  fund(player).isBought = true;
  return reply(ActivitiesBuyActivitiesOkPro);
});
onBox(LEVELS, (player, { sort, score }) => {
  const { isBought, received } = fund(player);
  if (!isBought) refuse('请先投喂');
  if (received.includes(sort)) refuse('已领取');
  if (player.level < score) refuse('等级不足');
  received.push(sort);
});
