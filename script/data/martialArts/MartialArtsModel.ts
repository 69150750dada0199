import { clock, storage } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { ArchitectureID, MOST_TRAINEES } from '../../names/enums';
import { send } from '../../network/talk';
import {
  BuildingBeginBuildingTrainPro,
  type BuildingGetBuildingTrainInfoOkPro,
  BuildingGetBuildingTrainInfoPro,
} from '../../proto/building';
import { buildings } from '../building/BuildingModel';
import { disciples } from '../disciple/DiscipleModel';
import type { OwnedDisciple } from '../disciple/EmployeeVO';
import { numbersIn } from '../disciple/lists';
import { modelOf } from '../modelOf';
import { player } from '../player/PlayerInfoModel';

/** what a skill for the drill ground has in `effect_ids` */
const DRILLING = '41',
  /** asks for the end of a training */
  STOP = -1;

/** What the disciples have brought home from a training that ended while nobody watched, or just now. */
export interface Report {
  employeeIds: number[];
  /** learned by each of them */
  exp: number;
}

/** Who trains on the drill ground, under whom, for how long, and what that costs and brings. */
export class MartialArtsModel {
  /** talismans, and how many a day brings */
  trainNum: [held: number, daily: number] = [0, 0];
  /** the period that is going on, counted from 1; 0 while nobody trains */
  period = 0;
  /** when it ends, in milliseconds since 1970 */
  until = 0;
  /** chosen for the next training, or those of the present one */
  periods = 1;
  /** what a period teaches all trainees together */
  private trainExp = 0;
  employeeIds: number[] = [];

  /** what the server told last */
  MartialArtsInfo?: BuildingGetBuildingTrainInfoOkPro;

  /** When a screen opens the player chooses anew. From then on no news touch his choice, until somebody trains. */
  setSaveList(isKept: boolean) {
    if (!isKept && !this.isTraining) this.choose();
  }
  private choose(periods = 1, employeeIds: number[] = []) {
    Object.assign(this, { periods, employeeIds });
  }
  getMartialArtsOk(info: BuildingGetBuildingTrainInfoOkPro) {
    const { trainNum, nowNum, employeeIds, trainExp } = info,
      [period = 0, periods = 0, left = 0] = nowNum;
    this.MartialArtsInfo = info;
    this.trainNum = [trainNum[0] ?? 0, trainNum[1] ?? 0];
    this.trainExp = trainExp;
    const { isTraining } = this;
    this.period = Math.max(0, period);
    this.until = clock.now() + 1000 * left;
    if (this.isTraining) {
      this.choose(
        periods || 1,
        employeeIds.filter(id => id > 0),
      );
      this.note({ employeeIds: this.employeeIds, exp: this.getTrainExp() });
    } else if (isTraining) this.choose();
  }
  get isTraining() {
    return this.period > 0;
  }

  getBuildingVo() {
    return buildings().getBuildingVo(ArchitectureID.Martialart);
  }
  // the trainer
  getTrainerId() {
    return buildings().seatsOf(ArchitectureID.Martialart)[0] ?? 0;
  }
  get trainer() {
    return disciples().discipleMap.get(this.getTrainerId());
  }
  /** in percent */
  getBonusValue() {
    return Number(this.getBuildingVo()?.DasicsData.employeeAdditions || 0) / 10;
  }
  /** his craft, if he knows how to drill */
  getTrainerSkill() {
    const skills = numbersIn(this.trainer?.config.skills ?? '').map(id => ConfigHelper.getSkillConfig(id));
    return skills.find(skill => skill?.type === 1 && skill.effect_ids === DRILLING)?.name ?? '';
  }

  // the trainees
  getGeneralsList() {
    return this.employeeIds
      .map(id => disciples().discipleMap.get(id))
      .filter((disciple): disciple is OwnedDisciple => !!disciple?.data);
  }
  updateBuildingEmployee(id: number) {
    if (!this.employeeIds.includes(id) && this.employeeIds.length < MOST_TRAINEES) this.employeeIds.push(id);
    this.updateEmployeeList();
  }
  goDownEmployee(id: number) {
    this.onDeleteEmployee(id);
    this.updateEmployeeList();
  }
  updateEmployeeList() {
    EventMgr.raiseEvent(GameEvent.GENERALS_MARTIAL_UPDATE);
  }
  onDeleteEmployee(id: number) {
    this.employeeIds = this.employeeIds.filter(other => other !== id);
  }
  /** who could join them, the strongest first; who holds an office can't, and stands last */
  get candidates() {
    const taken = [...this.employeeIds, this.trainer?.config.id],
      isBusy = ({ data }: OwnedDisciple) => Number(data.buildingId > 0);
    return disciples()
      .alreadyOwnedDisciple.filter(({ config }) => !taken.includes(config.id))
      .sort(
        (one, other) => isBusy(one) - isBusy(other) || Number(other.data.combat) - Number(one.data.combat),
      );
  }

  /** what each trainee learns in all periods; 0 while there is none */
  getTrainExp() {
    const { length } = this.employeeIds;
    return length ? Math.floor((this.trainExp / length) * this.periods) : 0;
  }
  /** in coins, for one period */
  getTrainCostNum() {
    const grade = ConfigHelper.getPlayerLevelConfig(player().playerInfo.playerLevel);
    return Math.trunc(grade?.build_train_cost_num ?? 0);
  }

  onGetMartialArtsList() {
    return send(BuildingGetBuildingTrainInfoPro);
  }
  onStart() {
    return this.train(this.periods);
  }
  /** The time is up: the server ends the training when it hears of that. */
  onTimeUp() {
    return this.train(STOP);
  }
  /** ends it before its time */
  onStop() {
    storage.remove(this.reportKey);
    return this.onTimeUp();
  }
  private train(trainNum: number) {
    return send(BuildingBeginBuildingTrainPro, { trainNum, employeeIds: this.employeeIds });
  }

  /** The present training is kept in mind on the device: when it is over, the player hears of it. */
  private note(report: Report) {
    storage.set(this.reportKey, JSON.stringify(report));
  }
  /** once for each training that has ended */
  takeReport(): Report | undefined {
    const text = storage.get(this.reportKey);
    if (this.isTraining || !text) return;
    storage.remove(this.reportKey);
    return JSON.parse(text);
  }
  private get reportKey() {
    return player().playerInfo.playerId + 'Drill';
  }
}

export const martialArts = modelOf(MartialArtsModel);
