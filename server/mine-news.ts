// What players hear of their mines while they are away: letters with their ore, and who has attacked them.
import { CCYID } from '@script/names/enums/goods';
import { type Player, atRollCall, everybody, now, part, playerOf } from './frame';
import { sendLetter } from './mail';
import { areaOf, placeOf } from './mine-places';
import { countOre } from './mine-ranks';
import { nameOf } from './unions';

interface Raid {
  place: number;
  by: number;
  /** ore that he carried off */
  loot: number;
  isLost: boolean;
  isAvenged: boolean;
  time: number;
}
const KEPT = 30;
/** attacks on a player's places, the latest first */
export const raids = part('mineRaids', () => ({ list: [] as Raid[] }));
atRollCall(isGone => {
  for (const player of everybody()) raids(player).list = raids(player).list.filter(({ by }) => !isGone(by));
});
export function noteRaid(lord: number, raid: Omit<Raid, 'isAvenged'>) {
  const player = playerOf(lord);
  if (player) raids(player).list = [{ ...raid, isAvenged: false }, ...raids(player).list].slice(0, KEPT);
}
/** He has struck back. */
export function avenge(player: Player, foe: number) {
  for (const raid of raids(player).list) if (raid.by === foe) raid.isAvenged = true;
}

/** A lord's ore is brought home, to a player by letter. */
export function bringOre(lord: number, place: number, ore: number, time = now(), robber = 0) {
  const player = playerOf(lord);
  countOre(lord, ore, time);
  if (!player || !ore) return;
  const mine = `矿区${areaOf(place)}的${placeOf(place).level}级矿场`,
    text = robber
      ? `${mine}被${nameOf(robber)}夺去，弟子们护着余下的矿石平安归来。`
      : `${mine}占领期满，弟子们满载而归。`;
  sendLetter(
    player,
    {
      from: '国家矿脉',
      title: robber ? '矿场失守' : '矿场收益',
      text,
      ids: `${CCYID.Dragon}`,
      nums: `${ore}`,
    },
    time,
  );
}
