// What waits for him each day: tasks, the work of the hall, lives of old, and what the shops sell for tokens.
import { rowsById, rowsOf } from '@content/tables';
import { CCYID, RecruitProps } from '@script/names/enums/goods';
import { TaskStatus, TaskType } from '@script/names/enums/tasks';
import { ArchitectureID } from '@script/names/enums/world';
import { BuildingBeginBuildingTrainPro, BuildingClickBuildingVaultPro } from '@script/proto/building';
import { PlayerReceivePlayerLevelPro, PlayerUpgradePlayerLevelPro } from '@script/proto/player';
import {
  PointsBeginCharacterPro,
  PointsBeginPrestigePro,
  PointsChallengeCharacterPro,
  PointsFinishCharacterPro,
  PointsGetCharacterListOkPro,
  PointsGetCharacterListPro,
} from '@script/proto/points';
import {
  TaskCommitAffairTaskPro,
  TaskCommitTaskPro,
  TaskGetAffairTaskInfoPro,
  TaskGetTaskListOkPro,
  TaskGetTaskListPro,
} from '@script/proto/task';
import { TradeBuyItemPro } from '@script/proto/trade';
import { affairs } from '../../server/affairs';
import { seatsOf } from '../../server/building';
import { COINS, numbers } from '../../server/frame';
import { harvest } from './city';
import { greet, serveUnion } from './company';
import { love } from './family';
import { takeGifts } from './gifts';
import type { Hand } from './hand';
import { bargains } from './offers';
import { SAVINGS, ennoble, lineUp } from './people';

const TASKS = rowsById('TaskConfig'),
  /** for tokens that serve nothing else; the dearest first */
  SHELVES = rowsOf('ShopConfig')
    .filter(({ coin_item_id }) => ![COINS, CCYID.JADE].includes(coin_item_id))
    .sort((one, other) => other.price_num - one.price_num),
  /** packs that bring disciples for little jade */
  RECRUITS = bargains.filter(({ shop_item_id }) =>
    numbers(shop_item_id).some(id => id === RecruitProps.normal || id === RecruitProps.high),
  ),
  EVENTS = rowsById('CharacterEventConfig'),
  LIVES = rowsOf('CharacterConfig').map(({ id }) => id),
  DRILL_GROUND = ArchitectureID.Martialart,
  LAST_FIGHT = -1;

const taskList = (hand: Hand) => hand.hears(TaskGetTaskListPro, {}, TaskGetTaskListOkPro)!;
/** takes what tasks and their boxes hold, and rises as far as he may */
export function claim(hand: Hand) {
  for (let done = true; done;) {
    const { taskId, taskStatus } = taskList(hand),
      ready = taskId.filter((_, place) => taskStatus[place] === TaskStatus.Completed);
    done = ready.filter(id => hand.does(TaskCommitTaskPro, { taskId: id })).length > 0;
    while (hand.does(PlayerUpgradePlayerLevelPro)) done = hand.does(PlayerReceivePlayerLevelPro);
  }
}
/** steps of the main line and work of the day that he could not finish, though they are open to him */
export function unfinished(hand: Hand, type: TaskType) {
  const { taskId, taskStatus, taskType } = taskList(hand);
  return taskId
    .filter((_, place) => taskType[place] === type && taskStatus[place] === TaskStatus.Ongoing)
    .map(id => TASKS.get(id)!.task_desc);
}

/** affairs of the city, and the drill ground */
export function attend(hand: Hand) {
  const { player } = hand,
    team = lineUp(hand);
  hand.does(TaskGetAffairTaskInfoPro);
  for (const { id: affairId } of affairs(player).waiting)
    hand.does(TaskCommitAffairTaskPro, {
      affairId,
      affairValue: [601, 602].includes(affairId) ? '1|0' : team.join('|'),
    });
  const pupils = team.filter(id => !seatsOf(player, DRILL_GROUND).includes(id)).slice(0, 3);
  for (const trainNum of [3, 2, 1])
    hand.does(BuildingBeginBuildingTrainPro, { trainNum, employeeIds: pupils });
}
/** lives of old, year by year */
function live(hand: Hand) {
  for (const characterId of LIVES.toReversed())
    if (hand.repeats(PointsChallengeCharacterPro, { characterId, challengeType: 2, sweepNum: 1 })) return;
  for (const characterId of LIVES) {
    hand.does(PointsChallengeCharacterPro, { characterId, challengeType: 1 });
    for (;;) {
      const { nextEvent = 0 } = hand.hears(PointsGetCharacterListPro, {}, PointsGetCharacterListOkPro) ?? {},
        options = EVENTS.get(nextEvent)?.options.split('|') ?? [];
      if (!options.some(option => hand.does(PointsBeginCharacterPro, { option: +option }))) break;
    }
    hand.does(PointsBeginCharacterPro, { option: LAST_FIGHT });
    hand.does(PointsFinishCharacterPro);
  }
}
/** tokens go as far as they last; of his jade he keeps some */
function shop(hand: Hand) {
  for (const offer of [...SHELVES, ...RECRUITS]) {
    const { id, type, shop_item_id, shop_item_num, coin_item_id, price_num } = offer,
      rest = coin_item_id === CCYID.JADE ? SAVINGS : 0,
      request = { shopType: type, shopId: id, itemId: shop_item_id, itemNum: shop_item_num, buyCount: 1 };
    for (let times = 0; times < 20 && hand.player.owns(coin_item_id) >= rest + price_num; times++)
      if (!hand.does(TradeBuyItemPro, request)) break;
  }
}

export function doChores(hand: Hand) {
  harvest(hand);
  takeGifts(hand);
  hand.repeats(BuildingClickBuildingVaultPro);
  hand.repeats(PointsBeginPrestigePro);
  attend(hand);
  serveUnion(hand);
  greet(hand);
  ennoble(hand);
  shop(hand);
}
/** what he has time for when his city and his army are cared for */
export function relax(hand: Hand) {
  if (hand.player.level >= 9) love(hand);
  if (hand.player.level >= 13) live(hand);
}
