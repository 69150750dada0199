// The army is rewarded with the esteem that it has won, and the grateful city earns more for a while.
import { range } from '@content/economy';
import { rowsOf } from '@content/tables';
import { CCYID } from '@script/names/enums/goods';
import { ARMY_REWARD_PRICE } from '@script/names/enums/rules';
import {
  PointsBeginPrestigeOkPro,
  PointsBeginPrestigePro,
  PointsSendPrestigeOkPro,
  PointsSendPrestigePro,
} from '@script/proto/points';
import { COINS, between, draw, on, profile, reply, sum } from './frame';

/** how many thank the player */
const GUESTS = 8,
  TIERS = rowsOf('MarketingRevenueConfig'),
  /** chances of the tiers, from the poorest on */
  CHANCES = [30, 45, 20, 5];

on(PointsSendPrestigePro, player =>
  reply(PointsSendPrestigeOkPro, { prestigeNum: player.owns(CCYID.Prestige) }),
);
on(PointsBeginPrestigePro, player => {
  player.pay(CCYID.Prestige, ARMY_REWARD_PRICE);
  const open = TIERS.filter(({ vip_level }) => profile(player).vip >= vip_level),
    { rate } = open[draw(CHANCES.slice(0, open.length))]!,
    // always above what the tier promises
    share = (rate * Math.max(1, player.figure('income')) * 1.02) / GUESTS,
    incomes = range(GUESTS).map(() => Math.ceil((share * between(100, 130)) / 100));
  player.grant(COINS, sum(incomes));
  return reply(PointsBeginPrestigeOkPro, { prestigeIncomes: incomes.map(String) });
});
