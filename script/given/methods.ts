// Methods that others are promised and the game does without. Who takes a model by its id finds them.
import type { Sprite } from '@engine';
import { ConfigHelper } from '../config/ConfigHelper';
import { BagModel } from '../data/bag/BagModel';
import { CCYModel } from '../data/bag/CCYModel';
import { getGood } from '../data/bag/goods';
import { BazaarModel, MATERIALS } from '../data/bazaar/BazaarModel';
import { BasilikaModel } from '../data/building/BasilikaModel';
import { BuildingModel, buildings } from '../data/building/BuildingModel';
import { ChitchatModel } from '../data/chat/ChitchatModel';
import { SociatyModel } from '../data/consortia/SociatyModel';
import { DiscipleModel, disciples } from '../data/disciple/DiscipleModel';
import { EmployeeLotteryModel } from '../data/employeeLottery/EmployeeLotteryModel';
import { FriendModel } from '../data/friend/FriendModel';
import { activityTimes } from '../data/home/activityTimes';
import { HomeModel } from '../data/home/HomeModel';
import { exhausted } from '../data/home/switches';
import type { ChildRef, ChildrenVO } from '../data/offspring/ChildrenVO';
import { infoAt, OffspringModel } from '../data/offspring/OffspringModel';
import { slotList } from '../data/offspring/slots';
import { PetModel } from '../data/pet/PetModel';
import { player, PlayerInfoModel } from '../data/player/PlayerInfoModel';
import { getPlayerInformation, PlayerInfoVo } from '../data/player/PlayerInfoVo';
import { previews } from '../data/preview/PreviewFunctionModel';
import { type Fighter, RankModel } from '../data/rank/RankModel';
import { tasks } from '../data/task/TaskModel';
import { TreasureModel } from '../data/treasure/TreasureModel';
import { HallUIID, MOST_BLOCKED, type RankType, TaskType } from '../names/enums';
import { UIID } from '../names/UIID';
import { send, messageOf } from '../network/talk';
import { type BuildingGetBuildingKingInfoOkPro } from '../proto/building';
import { CenterGetCenterConsortiaTopListPro } from '../proto/center';
import { type ConsortiaGetConsortiaListOkPro } from '../proto/consortia';
import { PartnerGetChildrenInfoOkPro } from '../proto/partner';
import { PetGetPetInfoPro } from '../proto/pet';
import { BuildingGetFarmListOkPro } from '../proto/unused/building';
import {
  ConsortiaCancelJoinConsortiaPro,
  ConsortiaModifyNoticePro,
  ConsortiaGetConsortiaDetailPro,
} from '../proto/unused/consortia';
import { ResKeeper } from '../res/ResKeeper';
import { hasGood } from '../screens/cost';
import { hall } from '../screens/hall';
import { leadTo } from '../screens/ways';
import { MedicineFieldStatus } from './enums';
import { promise } from './promise';
import { resLoader } from './resLoader';

promise(BagModel, {
  /** the bag is the tab of the hall that is shown */
  get isBagUI() {
    return hall()?.hallUIID === HallUIID.Bag;
  },
});

promise(BazaarModel, {
  /** what his politics add */
  getAttributeAddition() {
    return (ConfigHelper.getEmployeeConfig(this.getTradeOfficerId())?.magic ?? 0) / 100;
  },
  /** how much of each material the city can hold */
  getInventoryCeiling() {
    return new Map(MATERIALS.map(id => [id, buildings().capacityOf(id)]));
  },
});

promise(BuildingModel, {
  get curBuildId() {
    return this._curBuildId;
  },
  set curBuildId(id: number) {
    this._curBuildId = id;
  },
  /** the same without the materials, and by the level of the sect */
  isMineCanExpand(id: number) {
    const building = this.getBuildingVo(id)?.DasicsData,
      step = building?.levelConfig;
    if (!step || building.buildingLevel >= building.buidingConfig.max_level) return false;
    return getGood(step.item_ids) >= step.item_nums && player().playerInfo.playerLevel >= step.player_level;
  },
  /** percent that the first skills of its officials add */
  getTotalAddByBuildingId(id: number) {
    return this.seatsOf(id).reduce((sum, disciple) => {
      const { skillIds = '', skillLevels = '' } = disciples().discipleMap.get(disciple)?.data ?? {},
        skill = ConfigHelper.getSkillConfig(parseInt(skillIds)),
        level = parseInt(skillLevels);
      return skill ? sum + (Number(skill.effect_nums) + skill.level_adds * level) / 10 : sum;
    }, 0);
  },
  isMedicineFieldCanFarm(index: number) {
    const { id, status } = messageOf(BuildingGetFarmListOkPro);
    return !!id[index] && status[index] === MedicineFieldStatus.Matured;
  },
});

promise(BasilikaModel, {
  onGetBuildingKingInfoOk(info: BuildingGetBuildingKingInfoOkPro) {
    this.basilkaDate = info;
  },
  // each answer renews the list, and the sums are taken whenever they are read
  setMineAdditionList() {
    return this.mineAdditionList;
  },
  countIndustryOutput() {
    return this.industryOutput;
  },
  countManorOutput() {
    return this.manorOutput;
  },
});

promise(SociatyModel, {
  onModifyNotice(modifyType: number, modifyContent: string) {
    return send(ConsortiaModifyNoticePro, { modifyType, modifyContent });
  },
  /** takes his application back */
  onCancelJoinConsortia(consortiaId: number) {
    return send(ConsortiaCancelJoinConsortiaPro, { consortiaId });
  },
  onGetConsortiaDetail(consortiaId: number) {
    return send(ConsortiaGetConsortiaDetailPro, { consortiaId });
  },
  /** puts the unions of one list behind those of another */
  copy(target: ConsortiaGetConsortiaListOkPro, source: ConsortiaGetConsortiaListOkPro) {
    const columns = target as unknown as Record<string, unknown[]>;
    for (const [name, column] of Object.entries(source))
      if (Array.isArray(column)) columns[name]!.push(...column);
    if (source.consortiaId.length) target.nextJoinTime = source.nextJoinTime;
  },
  /** takes a chest of the day's donations */
  ReceiveAward(sort: number) {
    return tasks().receiveTask(TaskType.Donation, sort);
  },
});

promise(HomeModel, {
  /** the function of an activity */
  OnOrOffActivityById(actId: number) {
    const ids = [...this.ActivityOnOff].filter(([, entry]) => entry.actId === actId).map(([id]) => id);
    return ids.length ? Math.min(...ids) : undefined;
  },
  /** whether the player may use a function */
  GetFunctionISStatus(id: number) {
    const row = ConfigHelper.getFunctionConfig(id),
      entry = this.FunctionOnOff.get(id);
    if (row && row.activity_id > -1) return !!this.ActivityOnOff.get(id)?.IsUnlock;
    return !!entry?.IsShow && entry.IsUnlock;
  },
  /** closes a function for the rest of the run, from the next evaluation on */
  AddArrCloActivity(id: number) {
    exhausted.add(id);
  },
  getObjActivity() {
    return activityTimes;
  },
  onReceivePlayPreview(playId: number) {
    previews().ReceivePlayPreview(playId);
  },
  onGetPlayPreviewInfo() {
    previews().GetPlayPreviewInfo();
  },
});

const {
  onGetRecommendChildrenList,
  onApplyChildrenMarry,
  onCancelChildrenMarry,
  onAgreeChildrenMarry,
  onRejectChildrenMarry,
} = OffspringModel.prototype;
promise(OffspringModel, {
  getUnderageNum() {
    return this.allunderageChildren.filter(Boolean).length;
  },
  /** what opens each bed of the nursery */
  get slotList() {
    return slotList();
  },
  /** the proposals that were answered last */
  applyIds: [] as number[],
  onAgreeChildrenMarry(id: number) {
    this.applyIds = [id];
    return onAgreeChildrenMarry.call(this, id);
  },
  onRejectChildrenMarry(ids: number[]) {
    this.applyIds = ids;
    return onRejectChildrenMarry.call(this, ids);
  },
  /** names one child of any player */
  setChildrenData(id: number, childrenId: number, playerId: number, name: string): ChildRef {
    return { id, childrenId, playerId, name };
  },
  // an answer about some children leaves the others as they are
  setUnderageData: OffspringModel.prototype.setData,
  setadultdData: OffspringModel.prototype.setData,
  /** takes what the last answer says of a child at that place */
  setDisInfo({ data }: ChildrenVO, place: number) {
    Object.assign(data, infoAt(messageOf(PartnerGetChildrenInfoOkPro), place));
  },
  // others speak of the child on show, and name children by their numbers
  onGetRecommendChildrenList(child: ChildrenVO | boolean, refresh?: boolean) {
    return typeof child === 'boolean'
      ? onGetRecommendChildrenList.call(this, this.curChildrenData!, child)
      : onGetRecommendChildrenList.call(this, child, !!refresh);
  },
  onApplyChildrenMarry(child: ChildrenVO | number, other: ChildRef | number, childrenId = 0) {
    return typeof child === 'number'
      ? onApplyChildrenMarry.call(this, this.curChildrenData!, {
          ...{ playerId: child, id: other as number },
          ...{ childrenId, name: '' },
        })
      : onApplyChildrenMarry.call(this, child, other as ChildRef);
  },
  onCancelChildrenMarry(child: ChildrenVO | number) {
    return onCancelChildrenMarry.call(
      this,
      typeof child === 'number' ? this.allChildrenMap.get(child)! : child,
    );
  },
});

promise(ChitchatModel, {
  setShareWorldItemId(id: number) {
    this.shareWorldItemId = id;
  },
  setShareSociatyItemId(id: number) {
    this.shareSociatyItemId = id;
  },
});

/** who stands at each place of a list; of unions their leaders */
const placesOf = (places: number[] = [], records: string[] = []) =>
  new Map(places.map((place, i) => [place, getPlayerInformation(records[i]!)]));
promise(RankModel, {
  get rankMap() {
    return placesOf(this.rankData?.playerRank, this.rankData?.playerJsonInfo);
  },
  get allianceRankMap() {
    return placesOf(this.allianceRankData?.rank, this.allianceRankData?.consortiaHeadJson);
  },
  get centerRankMap() {
    return placesOf(this.centerRankData?.playerRank, this.centerRankData?.playerJsonInfo);
  },
  get centerAllianceRankMap() {
    return placesOf(this.centerAllianceRankData?.rank, this.centerAllianceRankData?.consortiaHeadJson);
  },
  get rankTaskDatas() {
    return this.getRankTaskData();
  },
  get arr_employeeInfo() {
    return this.arr_allPlayerInformation.map((fighter: Fighter) => fighter.employeeInfo);
  },
  get arr_petInfo() {
    return this.arr_allPlayerInformation.map((fighter: Fighter) => fighter.petInfo);
  },
  get arr_weaponInfo() {
    return this.arr_allPlayerInformation.map((fighter: Fighter) => fighter.weaponInfo);
  },
  GetCenterConsortiaTopList(playerId: number, consortiaId: number, topType: RankType, topGroup = ' ') {
    return send(CenterGetCenterConsortiaTopListPro, { playerId, consortiaId, topType, topGroup });
  },
});

promise(DiscipleModel, {
  isShowUpTips: true,
  isShowNotTips: true,
  // whatever has changed, all is found out anew
  setLockState: DiscipleModel.prototype.setLineUpList,
  spiritAnimalJudge: DiscipleModel.prototype.redDotInit,
  Treasure: DiscipleModel.prototype.redDotInit,
  DiscipleRedDotOn_Off: DiscipleModel.prototype.redDotInit,
});

promise(PetModel, {
  /** asks for the records of some mounts, or with empty lists of all */
  setPetInfo(ids: number[], petIds: number[]) {
    this.isInit = false;
    send(PetGetPetInfoPro, { ids, petIds });
  },
});

promise(TreasureModel, {
  /** the oldest first */
  getArrTreasures() {
    return [...this.treasures.values()].sort((one, other) => one.id - other.id);
  },
  /** the place of a treasure in that order; the first for one that is gone */
  getTreasureIndex(id: number) {
    return Math.max(0, [...this.treasures.keys()].indexOf(id));
  },
  getTreasureIdByIndex(place: number) {
    return [...this.treasures.keys()][place];
  },
  getTreasureSuitMap() {
    return this.suits;
  },
});

promise(ResKeeper, {
  load(...request: Parameters<typeof resLoader.load>) {
    resLoader.load(...request);
  },
  /** every build has the same pictures */
  setLocalSprite(path: string, sprite: Sprite, keep = false) {
    this.setSprite(path, sprite, keep);
  },
});

// without its sprite or figure a setter only tells which picture was meant
for (const [name, part, picture] of [
  ['setCommonSprite', 0, 1],
  ['setSprite', 1, 0],
  ['setSkeleton', 1, 0],
  ['setCommonSkeleton', 1, 0],
] as const) {
  const set: (...given: any[]) => void = ResKeeper.prototype[name];
  ResKeeper.prototype[name] = function (...given: unknown[]) {
    if (given[part]) set.apply(this, given);
    else console.error(given[picture]);
  };
}

promise(PlayerInfoVo, {
  getPlayerInformation,
  /** becomes the player of whom the text tells */
  setData(text: string) {
    Object.assign(this, getPlayerInformation(text));
  },
});

promise(FriendModel, { _blacklistMaxNum: MOST_BLOCKED });

promise(CCYModel, {
  /** Whether there is that much of a currency. If not, the player is told, and led to where there is more. */
  checkCCYNum(id: number, need: number) {
    return hasGood(id, need);
  },
});

promise(PlayerInfoModel, {
  /** leads to where jade is sold */
  InterfaceJump() {
    leadTo(UIID.UIPayPrivilegeView, { type: 0 });
  },
});

promise(HomeModel, {
  refreshNewServerGift() {
    this.JudgeFunctionIsOpen();
  },
  refreshTimerGift() {
    this.JudgeFunctionIsOpen();
  },
  refreshUnlimitedRes() {
    this.JudgeFunctionIsOpen();
  },
});

promise(EmployeeLotteryModel, {
  isSkipAnim(value: boolean, pool: number) {
    this.setSkipAnim(value, pool);
  },
  isAutoBuy(value: boolean) {
    this.setAutoBuy(value);
  },
});
