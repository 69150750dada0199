// What the steps of the guide ask by name. A check follows the tap: without it the player goes on alone.
import { ConfigHelper } from '../../config/ConfigHelper';
import { bag } from '../../data/bag/BagModel';
import { buildings } from '../../data/building/BuildingModel';
import { disciples } from '../../data/disciple/DiscipleModel';
import { canTrain } from '../../data/disciple/hints';
import { BOX, campaign } from '../../data/mainChallenge/MainChallengeModel';
import { hasSalary, isPromotable, promotionGoals, shareOf } from '../../data/player/grades';
import { player } from '../../data/player/PlayerInfoModel';
import { tasks } from '../../data/task/TaskModel';
import { ArchitectureID, PointChallengeType, TaskStatus, GoodId } from '../../names/enums';
import { PlayerConst } from '../../names/PlayerConst';
import { UIID } from '../../names/UIID';
import { messageOf } from '../../network/talk';
import { PetUpPetLevelOkPro } from '../../proto/pet';
import { hasGood } from '../../screens/cost';
import { uiManager } from '../../screens/UIManager';
import type { RecruitLaborView } from '../building/RecruitLaborView';

/** what a draw of ten takes */
const TOKEN = 70002,
  TEN = 10;

/** whether the next event of the campaign is no fight that the army has already reached */
function isOnTheWay() {
  const { challengeId, moveNum } = campaign(),
    next = ConfigHelper.getPointChallengeConfig(
      ConfigHelper.getPointChallengeConfig(challengeId)?.next_id ?? 1,
    );
  return next?.type !== PointChallengeType.Combat || moveNum < next.move_nums;
}
function canHire() {
  const view = uiManager.getUI(UIID.UIRecruitLaborView) as RecruitLaborView | undefined;
  return !!view && hasGood(GoodId.Grain, Number(view.consume.text));
}
/** the strongest of the line-up, at whom the hand points */
function canTrainFirst() {
  const [first] = disciples().discipleUpList;
  return !!first?.data && canTrain(first);
}
const never = () => false;

export const CHECKS: Record<string, () => boolean> = {
  check3: () => bag().getPropNum(TOKEN) >= TEN,
  check4: () => !uiManager.isOpenUI(UIID.UIDiscipleInfo),
  check14: never,
  check19: isOnTheWay,
  check38: canHire,
  check48: never,
  check59: () => hasGood(PlayerConst.petUpLevelItemId, messageOf(PetUpPetLevelOkPro).costNum),
  check72: () => disciples().discipleUpList.length > 0,
  checkFalse: never,
};
export const isCompleted = () => tasks().guided.taskStatus === TaskStatus.Completed;
/** steps that have been done before are passed over */
export const SKIPS: Record<string, (argument: number) => boolean> = {
  skipFunc38: workers =>
    (buildings().getBuildingVo(ArchitectureID.Gongfang)?.MineVo.workerNum ?? -1) >= workers,
  isLineUpFull: () => !disciples().redDotData.shangZhen,
  isBuilt: building => buildings().hasBuilt(building),
  isBoxTaken: box => campaign().chapterMap.get(1)?.boxInfo[box - 1] === BOX.taken,
  isPaid: () => !hasSalary(),
  isDone: isCompleted,
  // what can't be paid yet waits, and so does the hand: meanwhile the player does as he likes
  earnsEnough: building => shareOf(promotionGoals().income) >= 1 || !buildings().isUpLevel(building),
  isStrong: power => Number(player().playerInfo.combat) >= power || !canTrainFirst(),
  isRaised: building => isCompleted() || !buildings().isUpLevel(building),
  isPromoted: () => isCompleted() || !isPromotable(),
};
