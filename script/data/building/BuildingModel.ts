import { clock, timers } from '@engine';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { ArchitectureID, CCYID, GoodId } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { receive, send } from '../../network/talk';
import {
  BuildingActiveMineBuildingOkPro,
  BuildingActiveMineBuildingPro,
  BuildingAutoUpdateBuildingEmployeePro,
  BuildingGetBuildingEmployeeAdditionPro,
  BuildingGetBuildingInfoOkPro,
  BuildingGetBuildingInfoPro,
  BuildingGetMineInfoOkPro,
  BuildingGetMineInfoPro,
  BuildingReceiveMineIncomeOkPro,
  BuildingReceiveMineIncomePro,
  BuildingRecruitWorkerPro,
  BuildingUpdateBuildingEmployeePro,
  BuildingUpgradeBuildingPro,
} from '../../proto/building';
import { PlayerUpdatePlayerInfoPro, PlayerUseItemPro } from '../../proto/player';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';
import { recordAt } from '../../utils/columns';
import { ccy } from '../bag/CCYModel';
import { getGood, isItemEnough } from '../bag/goods';
import { modelOf } from '../modelOf';
import { player } from '../player/PlayerInfoModel';
import { BuildingVo } from './BuildingVo';

/** seconds between two looks at what waits in the buildings */
const POLL = 50;

/** whether a threshold is a point of the campaign, and not a level of the King hall */
export const isPoint = (threshold: number) => threshold >= 1000;

/** The city's buildings and the fiefs, as the server reports them, and what may be done with them. */
export class BuildingModel {
  _buildings = new Map<number, BuildingVo>();
  /** what the player has just had built, until the map has shown it */
  _curBuildId = 0;
  // the treasury: coins of one tap, and taps left
  guoKugoldNum = 0;
  guoKuClickNum = 0;
  /** until when the coins are counted that come by themselves, in milliseconds */
  #counted = clock.now();

  constructor() {
    receive(BuildingGetBuildingInfoOkPro, this.initBuildings, this);
    receive(BuildingGetMineInfoOkPro, this.initMineInfo, this);
    receive(BuildingActiveMineBuildingOkPro, this.onBuilt, this);
    receive(BuildingReceiveMineIncomeOkPro, this.onCollected, this);
    timers.schedule(() => this.onPoll(), POLL);
    receive(PlayerUpdatePlayerInfoPro, this.countAnew, this);
    this.countAnew();
  }

  getBuildingVo(id: number) {
    return this._buildings.get(id);
  }
  /** 0 for a building that nobody has heard of */
  levelOf(id: number) {
    return this.getBuildingVo(id)?.DasicsData.buildingLevel ?? 0;
  }
  hasBuilt(id: number) {
    return !!this.getBuildingVo(id)?.DasicsData.status;
  }
  /** whether a building may show, or be built: `show_level` and `open_level` */
  isReached(threshold: number) {
    if (isPoint(threshold)) return player().playerInfo.pointId >= threshold;
    return this._buildings.has(ArchitectureID.Basilika) && this.levelOf(ArchitectureID.Basilika) >= threshold;
  }
  /** not built yet, but it could be */
  isBuild(id: number) {
    const building = this.getBuildingVo(id)?.DasicsData;
    if (!building || building.status) return false;
    const { open_level } = building.buidingConfig;
    return open_level > 0 && this.isReached(open_level);
  }
  /** the level that a building's next step is measured by */
  gateOf(id: number) {
    return id === ArchitectureID.Basilika
      ? player().playerInfo.playerLevel
      : this.levelOf(ArchitectureID.Basilika);
  }
  isUpLevel(id: number) {
    const building = this.getBuildingVo(id)?.DasicsData,
      step = building?.levelConfig;
    if (!step || building.buildingLevel >= building.buidingConfig.max_level) return false;
    return (
      isItemEnough(step.resource_ids, step.resource_nums) &&
      this.gateOf(id) >= step.player_level &&
      getGood(step.item_ids) >= step.item_nums
    );
  }
  /** disciples by seat; 0 is a free one, and seats that are still closed are left out */
  seatsOf(id: number) {
    const { employeeIds } = this.getBuildingVo(id)?.DasicsData ?? {};
    return employeeIds ? employeeIds.split('|').map(Number) : [];
  }
  gethasFreeSeatNum(id: number) {
    return this.seatsOf(id).filter(disciple => !disciple).length;
  }
  isMineHasFreeSeat(id: number) {
    return this.gethasFreeSeatNum(id) > 0;
  }
  /** whether a building is the drill ground, and disciples train there now */
  isTraining(id: number) {
    return id === ArchitectureID.Martialart && Number(this.getBuildingVo(id)?.DasicsData.extraValues) > 0;
  }

  /** how much of a material the warehouse holds; coins need none */
  capacityOf(good: number) {
    const place = [GoodId.Grain, GoodId.Wood, GoodId.Stone, GoodId.Iron].indexOf(good),
      capacities = this.getBuildingVo(ArchitectureID.Changku)?.DasicsData.extraValues.split('|');
    return place < 0 || !capacities?.[place] ? Infinity : Number(capacities[place]);
  }

  /** what may be collected in these buildings */
  waitingIn(ids: number[]) {
    return ids
      .filter(id => this.hasBuilt(id))
      .reduce((sum, id) => sum + Math.max(0, Number(this.getBuildingVo(id)!.MineVo.receiveNow)), 0);
  }

  onUpgradeBuilding(buildingId: number) {
    return send(BuildingUpgradeBuildingPro, { buildingId })?.answered(({ buildingLevel }) => {
      this.getBuildingInfo([buildingId]);
      uiManager.open(UIID.UIUpgradeSucceedView, { architectureId: buildingId, upLevel: buildingLevel });
    });
  }
  /** disciple 0 frees the seat */
  updateBuildingEmployee(buildingId: number, employeeId: number, index: number) {
    return send(BuildingUpdateBuildingEmployeePro, { buildingId, employeeId, index });
  }
  /** of all buildings, if none is given */
  getBuildingInfo(buildingId: number[] = []) {
    return send(BuildingGetBuildingInfoPro, { buildingId });
  }
  onGetMineInfo(buildId: number[] = []) {
    return send(BuildingGetMineInfoPro, { buildId });
  }
  onReceiveMineIncome(buildIds: number[]) {
    return send(BuildingReceiveMineIncomePro, { buildIds });
  }
  onActiveMineBuilding(buildingId: number) {
    this._curBuildId = buildingId;
    return send(BuildingActiveMineBuildingPro, { buildingId });
  }
  onRecruitWorker(buildingId: number, inviteNum: number) {
    return send(BuildingRecruitWorkerPro, { buildingId, inviteNum });
  }
  onGetBuildingEmployeeAddition(buildId: number) {
    return send(BuildingGetBuildingEmployeeAdditionPro, { buildId });
  }
  onAutoUpdateBuildingEmployee(auto: number, buildId: number) {
    return send(BuildingAutoUpdateBuildingEmployeePro, { auto, buildId });
  }
  onUseItem(itemId: number, useNum: number) {
    return send(PlayerUseItemPro, { playerItemId: 0, itemId, useNum });
  }

  private recordOf(id: number) {
    const record = this._buildings.get(id) ?? new BuildingVo(id);
    this._buildings.set(id, record);
    return record;
  }
  private initBuildings(info: BuildingGetBuildingInfoOkPro) {
    // of a building that is listed twice the first entry holds
    for (let i = info.buildingId.length - 1; i >= 0; i--)
      Object.assign(
        this.recordOf(info.buildingId[i]!).DasicsData,
        recordAt(info, i, 'buildingLevel employeeIds extraValues status employeeAdditions'),
      );
    this.readTreasury();
    EventMgr.raiseEvent(GameEvent.BUILDING_INFO_UPDATE);
  }
  private readTreasury() {
    const treasury = this.getBuildingVo(ArchitectureID.Treasury);
    if (!treasury?.DasicsData.extraValues) return;
    const [coins, taps] = treasury.DasicsData.extraValues.split('|').map(Number);
    this.guoKugoldNum = coins!;
    this.guoKuClickNum = taps!;
    treasury.MineVo.income = `${coins}`;
  }
  private initMineInfo(info: BuildingGetMineInfoOkPro) {
    const { incomeAll, luckDateNum } = info;
    for (let i = info.buildingId.length - 1; i >= 0; i--)
      Object.assign(this.recordOf(info.buildingId[i]!).MineVo, {
        ...recordAt(
          info,
          i,
          'buildingId income workerNum employeeSkill employeeIncome receiveNow receiveTime',
        ),
        incomeAll,
        luckDateNum,
      });
    EventMgr.raiseEvent(GameEvent.MINEINFO_INFO_UPDATE);
  }
  private onBuilt() {
    TipsMgr.showTips('建造成功!');
    // the map may have heard of it already
    if (this._curBuildId) this.getBuildingInfo([this._curBuildId]);
  }

  /** what is collected flies into the purse, and needs no other announcement */
  private onCollected(reply: BuildingReceiveMineIncomeOkPro) {
    reply.isShowDrug = true;
  }

  private onPoll() {
    if (player().playerInfo.playerId) this.onGetMineInfo();
  }
  /** the server has just told how many coins there are */
  private countAnew() {
    this.#counted = clock.now();
    timers.schedule(this.onAutoIncome, 1);
  }
  /** Coins grow by the second. A page that has slept, or whose frames come slowly, makes up for it. */
  private onAutoIncome = () => {
    const seconds = Math.round((clock.now() - this.#counted) / 1000),
      { mineIncome } = player();
    // somebody has turned back the device's clock
    if (seconds < 0) return this.countAnew();
    this.#counted += 1000 * seconds;
    if (mineIncome && seconds)
      ccy().initCCY([CCYID.DIAMONDS], [(ccy().getCCY(CCYID.DIAMONDS) ?? 0) + mineIncome * seconds]);
  };
}

export const buildings = modelOf(BuildingModel);
