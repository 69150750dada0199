// The tower of a thousand floors: fought floor by floor, and after a reset the last ten are swept at once.
import { rowsOf } from '@content/tables';
import { RankType } from '@script/names/enums/activities';
import { CCYID } from '@script/names/enums/goods';
import { redDotType } from '@script/names/enums/redDots';
import { FLOORS_OF_RESET } from '@script/names/enums/rules';
import { TaskType } from '@script/names/enums/tasks';
import { FightSceneType, TiliType } from '@script/names/enums/world';
import {
  PointsBeginClimbTowerOkPro,
  PointsBeginClimbTowerPro,
  PointsGetClimbTowerInfoOkPro,
  PointsGetClimbTowerInfoPro,
  PointsResetClimbTowerOkPro,
  PointsResetClimbTowerPro,
} from '@script/proto/points';
import { armyOf, npcArmy } from './armies';
import { fight } from './battle';
import { scoreBoxes } from './boxes';
import { buy, sells, tierPrice } from './counts';
import { type Player, figure, numbers, on, part, refuse, reply } from './frame';
import { cardOf, lordWith } from './lords';
import type { Neighbour } from './neighbours';
import { ranks, standings } from './rankings';
import { redDot } from './reddots';

/**
 * The rows stay in table order, so a count of floors passed is also the index of the next one:
 * after 3 floors, FLOORS[3] is the fourth.
 */
const FLOOR = 2,
  FLOORS = rowsOf('PointsConfig').filter(({ type }) => type === FLOOR),
  RESETS_A_DAY = 2;

export const tower = part('tower', () => ({ floors: 0, isSweeping: false, claimed: [] as number[] }));
const floorsOf = (player: Player) => tower(player).floors,
  /** as high as a lord's strength carries him */
  floorsOfNeighbour = ({ power }: Neighbour) => FLOORS.filter(({ combat }) => combat <= power).length;
figure('floor', floorsOf);
ranks(RankType.passBeheading, { player: floorsOf, neighbour: floorsOfNeighbour });

const rewards = scoreBoxes(TaskType.passBeheading, {
  taken: player => tower(player).claimed,
  score: floorsOf,
  cause: '条件未达成',
});
redDot(redDotType.PassTheTestReward, rewards.isReady);

on(PointsGetClimbTowerInfoPro, player => {
  const { floors, isSweeping } = tower(player),
    [best] = standings(RankType.passBeheading);
  // The floor told is the last one passed. With none passed the index is -1, which finds no row
  // and becomes 0.
  return reply(PointsGetClimbTowerInfoOkPro, {
    towerId: FLOORS[floors - 1]?.id ?? 0,
    receives: rewards.flags(player),
    topInfoJson: best ? cardOf(lordWith(best.id)!) : '',
    topValue: best?.value ?? 0,
    sweep: isSweeping,
  });
});

on(PointsBeginClimbTowerPro, (player, { towerId }) => {
  // After a reset the client must name the floor where the sweep begins. With ten floors to a
  // reset and 25 passed, that is FLOORS[15], otherwise FLOORS[25].
  const state = tower(player),
    next = FLOORS[state.isSweeping ? lowest(player) : state.floors];
  if (!next) refuse('已登临绝顶');
  if (next.id !== towerId) refuse('请先闯过下面的楼层');
  if (state.isSweeping) return sweep(player);
  // The attempt counts before the fight, so a lost one counts too.
  player.did('climb');
  const { won, record } = fight(armyOf(player), npcArmy(next.npc_id));
  // The count moves only on a victory. The grant below still uses the row chosen before it, so it
  // pays for the floor just beaten.
  if (won) state.floors++;
  return reply(PointsBeginClimbTowerOkPro, {
    ...record,
    ...(won && player.grant(next.first_item_ids, next.first_item_nums)),
  });
});
/** where a reset leads */
const lowest = (player: Player) => Math.max(0, floorsOf(player) - FLOORS_OF_RESET);
/**
 * The slice runs from the lowest floor to the last one passed: 25 passed give indexes 15 to 24,
 * and 4 passed give all 4. The count of floors stays as it is, and the goods are the ordinary
 * ones, not those of a first victory.
 */
function sweep(player: Player) {
  const floors = FLOORS.slice(lowest(player), floorsOf(player));
  // Clearing the flag makes the next climb a fight again, at the floor after the highest.
  tower(player).isSweeping = false;
  // whoever stands at the top has no other way to climb
  player.did('climb', floors.length);
  return reply(PointsBeginClimbTowerOkPro, {
    fightScene: FightSceneType.None,
    ...player.grant(
      floors.flatMap(({ item_ids }) => numbers(item_ids)),
      floors.flatMap(({ item_nums }) => numbers(item_nums)),
    ),
  });
}

sells(TiliType.TowerReset, {
  coin: CCYID.JADE,
  price: tierPrice(TiliType.TowerReset),
  most: () => RESETS_A_DAY,
  add(player) {
    const state = tower(player);
    // One reset allows one sweep, so a second must wait until the first is used. With no floor
    // passed there would be nothing to sweep.
    if (state.isSweeping || !state.floors) refuse('此刻无需重置');
    // A reset grants nothing by itself and lowers no count. It only turns the next climb into a
    // sweep.
    state.isSweeping = true;
  },
});
on(PointsResetClimbTowerPro, player => {
  buy(player, TiliType.TowerReset, 1);
  return reply(PointsResetClimbTowerOkPro);
});
