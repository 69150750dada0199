// What waits for him each day: gifts, tasks and boxes, his beauties and his union, and what the shops sell for tokens.
import { rowsOf } from '@content/tables';
import { CCYID } from '@script/names/enums/goods';
import { TaskStatus, TaskType } from '@script/names/enums/tasks';
import { ArchitectureID } from '@script/names/enums/world';
import {
  ActivitiesReceiveDailyTimeRewardPro,
  ActivitiesReceiveItemPro,
  ActivitiesReceiveSevenLoginPro,
  ActivitiesSignPro,
} from '@script/proto/activities';
import { BuildingBeginBuildingTrainPro, BuildingClickBuildingVaultPro } from '@script/proto/building';
import { ConsortiaApplyJoinConsortiaPro, ConsortiaDonateConsortiaMoneyPro } from '@script/proto/consortia';
import { MailGetMailListPro, MailReceiveMailItemPro } from '@script/proto/mail';
import {
  PartnerAddPartnerPro,
  PartnerCommitPartnerEventPro,
  PartnerGetPartnerInfoPro,
  PartnerGrowChildrenPro,
  PartnerHeartPartnerPro,
  PartnerNameChildrenPro,
  PartnerSelectChildrenLifePro,
  PartnerSendPartnerGiftPro,
} from '@script/proto/partner';
import {
  PlayerReceiveOffTimeIncomePro,
  PlayerReceivePlayPreviewPro,
  PlayerReceivePlayerLevelPro,
  PlayerReceivePlayerLevelRewardPro,
  PlayerUpgradePlayerLevelPro,
} from '@script/proto/player';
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
  TaskReceiveTaskScorePro,
} from '@script/proto/task';
import { TopRewardTopListPro } from '@script/proto/top';
import { TradeBuyItemPro } from '@script/proto/trade';
import { affairs } from '../../server/affairs';
import { beauties } from '../../server/beauty';
import { seatsOf } from '../../server/building';
import { COINS, bag, idsIn } from '../../server/frame';
import { nursery } from '../../server/nursery';
import { unionOf } from '../../server/unions';
import { harvest } from './city';
import type { Hand } from './hand';
import { lineUp } from './people';

/** of tasks, the union, the tower, signing in and the carnivals; those of funds are sold */
const FREE_BOXES = [1, 2, 3, 4, 6, 10, 14, 16, 17, 18],
  TASKS = new Map(rowsOf('TaskConfig').map(row => [row.id, row])),
  BOXES = rowsOf('TaskRewardConfig').filter(({ type }) => FREE_BOXES.includes(type)),
  /** for tokens that serve nothing else; the dearest first */
  SHELVES = rowsOf('ShopConfig')
    .filter(({ coin_item_id }) => ![COINS, CCYID.JADE].includes(coin_item_id))
    .sort((one, other) => other.price_num - one.price_num),
  EVENTS = new Map(rowsOf('CharacterEventConfig').map(row => [row.id, row])),
  LIVES = rowsOf('CharacterConfig').map(({ id }) => id),
  DRILL_GROUND = ArchitectureID.Martialart,
  LAST_FIGHT = -1,
  /** letters */
  ALL = 0;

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
/** those for scores of all kinds */
export function openBoxes(hand: Hand) {
  for (const { type: receiveType, sort } of BOXES) hand.does(TaskReceiveTaskScorePro, { receiveType, sort });
}
/** steps of the main line and work of the day that he could not finish, though they are open to him */
export function unfinished(hand: Hand, type: TaskType) {
  const { taskId, taskStatus, taskType } = taskList(hand);
  return taskId
    .filter((_, place) => taskType[place] === type && taskStatus[place] === TaskStatus.Ongoing)
    .map(id => TASKS.get(id)!.task_desc);
}

function takeGifts(hand: Hand) {
  hand.does(PlayerReceiveOffTimeIncomePro);
  hand.does(PlayerReceivePlayerLevelPro);
  for (let day = 1; day < 32; day++) if (hand.does(ActivitiesSignPro, { signType: 1, day })) break;
  for (let day = 1; day < 9; day++) hand.does(ActivitiesReceiveSevenLoginPro, { day });
  for (const stage of [1, 2, 3]) hand.does(ActivitiesReceiveDailyTimeRewardPro, { stage });
  for (let receiveType = 1; receiveType < 8; receiveType++)
    hand.repeats(ActivitiesReceiveItemPro, { receiveType }, 20);
  for (const { level } of rowsOf('LevelRewardConfig'))
    hand.does(PlayerReceivePlayerLevelRewardPro, { level });
  for (const { id } of rowsOf('PlayPreviewConfig')) hand.does(PlayerReceivePlayPreviewPro, { playId: id });
  hand.does(MailGetMailListPro);
  hand.does(MailReceiveMailItemPro, { mailId: ALL });
  hand.repeats(BuildingClickBuildingVaultPro);
  hand.repeats(PointsBeginPrestigePro);
  for (const { id } of rowsOf('RankTypeConfig')) hand.does(TopRewardTopListPro, { topType: id });
}
function attend(hand: Hand) {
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
  for (let consortiaId = 1; consortiaId < 12 && !unionOf(player.id); consortiaId++)
    hand.does(ConsortiaApplyJoinConsortiaPro, { consortiaId });
  for (const donateType of [1, 2]) hand.does(ConsortiaDonateConsortiaMoneyPro, { donateType });
}
/** his beauties and his children */
function love(hand: Hand) {
  const { player } = hand;
  for (const { id } of rowsOf('PartnerConfig'))
    if (!idsIn(beauties(player)).length) hand.does(PartnerAddPartnerPro, { partnerId: id });
  hand.does(PartnerGetPartnerInfoPro, { partnerId: [] });
  hand.repeats(PartnerCommitPartnerEventPro, { eventNum: 1 });
  const [first] = idsIn(beauties(player));
  if (!first) return;
  hand.does(PartnerHeartPartnerPro, { partnerId: first });
  for (const { id, num } of Object.values(bag(player)))
    if (id > 72000 && id < 72033) hand.does(PartnerSendPartnerGiftPro, { partnerId: first, itemId: id, num });
  for (const id of idsIn(nursery(player).all)) {
    for (const learn of [3, 2, 1]) hand.does(PartnerNameChildrenPro, { id, name: '小满', learn });
    hand.does(PartnerGrowChildrenPro, { id, learnNum: 100 });
    hand.does(PartnerSelectChildrenLifePro, { id, life: 1 });
  }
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
function shop(hand: Hand) {
  for (const { id, type, shop_item_id, shop_item_num, coin_item_id, price_num } of SHELVES)
    if (hand.player.owns(coin_item_id) >= price_num)
      hand.repeats(
        TradeBuyItemPro,
        { shopType: type, shopId: id, itemId: shop_item_id, itemNum: shop_item_num, buyCount: 1 },
        20,
      );
}

export function doChores(hand: Hand) {
  harvest(hand);
  takeGifts(hand);
  attend(hand);
  if (hand.player.level >= 9) love(hand);
  if (hand.player.level >= 13) live(hand);
  shop(hand);
}
