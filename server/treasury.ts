// The treasury: each tap brings coins, so many times a day.
import { TREASURY_TAPS, treasuryTap } from '@content/economy';
import { ArchitectureID } from '@script/names/enums/world';
import { BuildingClickBuildingVaultOkPro, BuildingClickBuildingVaultPro } from '@script/proto/building';
import { COINS, type Player, between, on, part, random, refuse, reply } from './frame';

/**
 * taps counts down what is left today; being 'daily', the part starts again from the full number
 * on the next day.
 */
const treasury = part('treasury', () => ({ taps: TREASURY_TAPS }), 'daily');

const coinsOfTap = (player: Player) => treasuryTap(player.figure('building', ArchitectureID.Basilika));
export const treasuryOf = (player: Player) => ({ coins: coinsOfTap(player), taps: treasury(player).taps });

on(BuildingClickBuildingVaultPro, player => {
  const today = treasury(player);
  // refuse throws, so it has to stand before the decrement: a refused tap leaves the count at 0.
  if (!today.taps) refuse('领取次数不足');
  today.taps--;
  // One tap in ten is multiplied; goldNum goes out unmultiplied, so 100 at rate 3 brings 300.
  const goldNum = coinsOfTap(player),
    rate = random() < 0.1 ? between(2, 5) : 1;
  player.grant(COINS, goldNum, rate);
  player.did('treasury');
  return reply(BuildingClickBuildingVaultOkPro, { clickNum: today.taps, goldNum, rate });
});
