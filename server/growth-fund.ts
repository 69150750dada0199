// The funds: each is bought once, and pays at every step that the sect has reached.
import { ActId } from '@script/names/enums/activities';
import { CCYID } from '@script/names/enums/goods';
import { redDotType } from '@script/names/enums/redDots';
import { GROWTH_FUND_PRICE, GROWTH_FUND_VIP } from '@script/names/enums/rules';
import {
  ActivitiesBuyActivitiesOkPro,
  ActivitiesBuyActivitiesPro,
  ActivitiesGetLevelGrowInfoOkPro,
  ActivitiesGetLevelGrowInfoPro,
} from '@script/proto/activities';
import { boxesOf, onBox } from './boxes';
import { type Player, deeds, on, part, profile, refuse, reply, takeOnce } from './frame';
import { offer, once } from './purchase';
import { redDot } from './reddots';

/**
 * The numbers are more than labels: they pick the boxes of a fund and are kept in the player's
 * state, so changing one would cut buyers off from what they bought.
 */
enum Fund {
  Level = 5,
  Login = 19,
  Points = 20,
  Floors = 22,
}
/**
 * All that tells the funds apart: the product that sells it, its red dot, and the figure that is
 * held against the score of each step.
 */
const FUNDS: { fund: Fund; rechargeId: number; dot: redDotType; progress: (player: Player) => number }[] = [
  { fund: Fund.Level, rechargeId: 41, dot: redDotType.GradeFund, progress: player => player.level },
  {
    fund: Fund.Login,
    rechargeId: 37,
    dot: redDotType.LoginFund,
    progress: player => deeds(player).login ?? 0,
  },
  {
    fund: Fund.Points,
    rechargeId: 38,
    dot: redDotType.ExpeditionFund,
    progress: player => player.figure('point'),
  },
  {
    fund: Fund.Floors,
    rechargeId: 40,
    dot: redDotType.ChoppingFund,
    progress: player => player.figure('floor'),
  },
];
/**
 * receivedOf creates the list when it is missing, because a claim has to write into it. flagsOf
 * only looks, so that showing a fund changes nothing, and gives one flag for each box in the order
 * of boxesOf.
 */
const funds = part('growthFunds', () => ({
    bought: [] as Fund[],
    received: {} as { [Kind in Fund]?: number[] },
  })),
  isBought = (player: Player, fund: Fund) => funds(player).bought.includes(fund),
  receivedOf = (player: Player, fund: Fund) => (funds(player).received[fund] ??= []),
  flagsOf = (player: Player, fund: Fund) =>
    boxesOf(fund).map(({ sort }) => !!funds(player).received[fund]?.includes(sort));

for (const { fund, rechargeId, dot, progress } of FUNDS) {
  offer([rechargeId], {
    check(player, product) {
      // The fund itself is asked as well as the product, since the fund of levels may have been
      // paid in jade, without any sale of the product.
      if (isBought(player, fund)) refuse('已购买');
      once(player, product);
    },
    sold: player => void funds(player).bought.push(fund),
  });
  // Flags and boxes share their order, so the index i finds the flag of each step. The dot is lit
  // while a step is reached and not yet taken.
  const isReady = (player: Player) => {
    const taken = flagsOf(player, fund);
    return (
      isBought(player, fund) && boxesOf(fund).some(({ score }, i) => !taken[i] && progress(player) >= score)
    );
  };
  redDot(dot, isReady);
  onBox(fund, (player, { sort, score }) => {
    if (!isBought(player, fund)) refuse('未购买');
    takeOnce(receivedOf(player, fund), sort);
    // A score that is just met is enough, as it is for the red dot: at level 10 a step of 10 can
    // be taken.
    if (progress(player) < score) refuse('未达到领取条件');
  });
}

on(ActivitiesGetLevelGrowInfoPro, player =>
  reply(ActivitiesGetLevelGrowInfoOkPro, {
    loginDay: deeds(player).login ?? 0,
    climbNum: player.figure('floor'),
    levelBuy: isBought(player, Fund.Level),
    levelReceiveBox: flagsOf(player, Fund.Level),
    loginBuy: isBought(player, Fund.Login),
    loginReceiveBox: flagsOf(player, Fund.Login),
    pointBuy: isBought(player, Fund.Points),
    pointReceiveBox: flagsOf(player, Fund.Points),
    climbBuy: isBought(player, Fund.Floors),
    climbReceiveBox: flagsOf(player, Fund.Floors),
  }),
);
/** the fund of levels can be paid in jade as well */
on(ActivitiesBuyActivitiesPro, (player, { activitiesId }) => {
  if (activitiesId !== ActId.growthFund) refuse('没有这项活动');
  if (isBought(player, Fund.Level)) refuse('已购买');
  if (profile(player).vip < GROWTH_FUND_VIP) refuse('VIP等级不足');
  player.pay(CCYID.JADE, GROWTH_FUND_PRICE);
  // The same list that a sale writes to, so the product is refused from now on, and steps already
  // reached can be taken at once.
  funds(player).bought.push(Fund.Level);
  return reply(ActivitiesBuyActivitiesOkPro);
});
