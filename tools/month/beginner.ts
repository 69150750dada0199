// Who does what the strip of the main line says, and beyond that only what a window names when something is missing.
import { rowsById, rowsOf } from '@content/tables';
import { taskGoals } from '@content/tasks';
import { GoodId } from '@script/names/enums/goods';
import { TaskStatus } from '@script/names/enums/tasks';
import { ArchitectureID } from '@script/names/enums/world';
import {
  BuildingActiveMineBuildingPro,
  BuildingAutoUpdateBuildingEmployeePro,
  BuildingBuyExchangeCoinPro,
  BuildingRecruitWorkerPro,
  BuildingUpgradeBuildingPro,
} from '@script/proto/building';
import { EmployeeUpEmployeeLevelPro } from '@script/proto/employee';
import { PlayerReceivePlayerLevelPro, PlayerUpgradePlayerLevelPro } from '@script/proto/player';
import { TaskCommitTaskPro } from '@script/proto/task';
import { TradeBuyItemPro, TradeLotteryEmployeeHighPro } from '@script/proto/trade';
import { city } from '../../server/building';
import { gradeOf } from '../../server/grades';
import { mainTask } from '../../server/tasks';
import { attend } from './chores';
import { STEPS, gather, MATERIALS } from './city';
import { fightElsewhere, march } from './fights';
import { Hand } from './hand';
import { lineUp, spendCoins, strengthen, train } from './people';

const TASKS = rowsById('TaskConfig'),
  BUILDINGS = rowsById('BuildingConfig'),
  MOUNT_MARKET = 4,
  MOUNTS = rowsOf('ShopConfig').filter(({ type }) => type === MOUNT_MARKET),
  { Basilika: HALL, Mingju: HOUSES } = ArchitectureID,
  /** what the guide has shown him to raise when he earns too little */
  WORKS = [102, 103, 104],
  /** seconds of a few taps and a look at what has come of them, of a fight, and until he looks again */
  TAP = 6,
  FIGHT = 25,
  WAIT = 30,
  /** minutes after which he gives up */
  PATIENCE = 60;

class Beginner {
  private readonly hand = new Hand('beginner');
  private readonly player = this.hand.player;
  minutes = 0;

  private stay(seconds: number) {
    this.hand.stay(seconds);
    this.minutes += seconds / 60;
  }
  private readonly levelOf = (id: number) => city(this.player)[id]!.level;
  private readonly stepOf = (id: number) => STEPS.get(`${id} ${this.levelOf(id)}`)!;
  private affords(id: number) {
    const { resource_ids, resource_nums, item_ids, item_nums } = this.stepOf(id);
    return this.hand.affords(`${resource_ids}|${item_ids}`, `${resource_nums}|${item_nums}`);
  }
  /** by what the fields have ready, and what the market sells for a little jade */
  private supply(id: number) {
    gather(this.hand);
    for (const itemId of [GoodId.FieldOrder, ...MATERIALS])
      while (!this.affords(id) && this.hand.does(BuildingBuyExchangeCoinPro, { itemId, buyNum: 1 }))
        this.stay(TAP / 2);
  }

  /** the first step of a building, or the next, or what that asks for */
  private build(id: number): boolean {
    const isHall = id === HALL,
      { open_level } = BUILDINGS.get(id)!;
    if (!this.levelOf(id))
      return open_level > this.levelOf(HALL)
        ? this.build(HALL)
        : this.hand.does(BuildingActiveMineBuildingPro, { buildingId: id });
    if (this.stepOf(id).player_level > (isHall ? this.player.level : this.levelOf(HALL)))
      return isHall ? this.rise() : this.build(HALL);
    if (!this.affords(id)) this.supply(id);
    return this.hand.does(BuildingUpgradeBuildingPro, { buildingId: id });
  }
  private hire(buildingId: number) {
    if (!this.levelOf(buildingId)) return this.build(buildingId);
    gather(this.hand);
    return this.hand.does(BuildingRecruitWorkerPro, { buildingId, inviteNum: 1 }) || this.build(HOUSES);
  }
  private rise(): boolean {
    this.hand.does(PlayerReceivePlayerLevelPro);
    if (this.hand.does(PlayerUpgradePlayerLevelPro)) return true;
    if (this.player.figure('income') >= gradeOf(this.player).income) return false;
    const isOpen = (id: number) => this.levelOf(id) && this.stepOf(id).player_level <= this.levelOf(HALL),
      works = WORKS.filter(isOpen).sort((one, other) => this.levelOf(one) - this.levelOf(other));
    return (
      works.some(id => this.build(id)) ||
      (this.stepOf(HALL).player_level <= this.player.level && this.build(HALL))
    );
  }
  private teach() {
    const lessons = lineUp(this.hand).map(employeeId =>
      this.hand.repeats(EmployeeUpEmployeeLevelPro, { employeeId, level: 1 }),
    );
    return lessons.some(Boolean);
  }
  private fight() {
    train(this.hand);
    this.stay(FIGHT);
    return march(this.hand, 1) > 0;
  }
  private buyMount() {
    return MOUNTS.some(({ id: shopId, type: shopType, shop_item_id: itemId, shop_item_num: itemNum }) =>
      this.hand.does(TradeBuyItemPro, { shopType, shopId, itemId, itemNum, buyCount: 1 }),
    );
  }
  /** how he goes about it; for whatever is not here he sees to his people, and fights where he may */
  private readonly ways: Record<string, (of: number) => boolean> = {
    building: id => this.build(id),
    workers: id => this.hire(id),
    level: () => this.rise(),
    salary: () => this.hand.does(PlayerReceivePlayerLevelPro),
    highRecruit: () => this.hand.does(TradeLotteryEmployeeHighPro, { lotteryNum: 10 }),
    train: () => this.teach(),
    discipleLevel: () => this.teach(),
    points: () => this.fight(),
    mounts: () => this.buyMount(),
    officials: buildId =>
      [0, 1].some(auto =>
        this.hand.does(BuildingAutoUpdateBuildingEmployeePro, { auto, buildId: buildId || WORKS[0]! }),
      ),
    affair: () => (attend(this.hand), true),
    drill: () => (attend(this.hand), true),
  };
  private readonly tend = () => {
    train(this.hand);
    strengthen(this.hand);
    spendCoins(this.hand);
    this.stay(FIGHT);
    fightElsewhere(this.hand);
    return true;
  };

  /** a look at the strip, and what it asks for */
  private go() {
    const { taskId, taskStatus } = mainTask(this.player),
      { kind, of } = taskGoals.get(taskId)!,
      // of a chapter whose steps are all done
      chapter = taskId - (taskId % 100);
    this.stay(TAP);
    if (taskStatus === TaskStatus.Ongoing) {
      if (!(this.ways[kind] ?? this.tend)(of)) this.stay(WAIT);
    } else
      this.hand.does(TaskCommitTaskPro, { taskId: taskStatus === TaskStatus.Received ? chapter : taskId });
  }
  /** how long each step takes him, up to that one */
  *errands(last: number) {
    for (let { taskId } = mainTask(this.player); taskId < last; taskId = mainTask(this.player).taskId) {
      const before = this.minutes;
      while (mainTask(this.player).taskId === taskId && this.minutes < before + PATIENCE) this.go();
      const minutes = this.minutes - before;
      yield { task: `${taskId} ${TASKS.get(taskId)!.task_desc}`, minutes };
      if (minutes >= PATIENCE) return;
    }
  }
}
export const errandsUntil = (last: number) => new Beginner().errands(last);
