import { ArchitectureID } from '../../names/enums';
import { receive, send } from '../../network/talk';
import {
  BuildingGetBuildingKingInfoOkPro,
  BuildingGetBuildingKingInfoPro,
  BuildingGetMineAdditionInfoOkPro,
  BuildingGetMineAdditionInfoPro,
} from '../../proto/building';
import { TaskCommitAffairTaskPro, TaskGetAffairTaskInfoPro } from '../../proto/task';
import { modelOf } from '../modelOf';

/** What a building makes, and by what. */
export interface MineAddition {
  buildId: number;
  /** by itself, by workers, by disciples in office, by the King hall, and by others */
  additions: string[];
  countOutput: number;
}
const between = (first: number, last: number) => (id: number) => id >= first && id <= last;
const isIndustry = between(ArchitectureID.Gongfang, ArchitectureID.Ceram),
  isFief = between(ArchitectureID.Kuaiji, ArchitectureID.Niaochao);

/** The King hall, from which the whole city is run. */
export class BasilikaModel {
  /** what the King hall told last */
  basilkaDate?: BuildingGetBuildingKingInfoOkPro;
  mineAdditionList: MineAddition[] = [];

  constructor() {
    receive(BuildingGetBuildingKingInfoOkPro, info => (this.basilkaDate = info), this);
    receive(BuildingGetMineAdditionInfoOkPro, this.onGetMineAdditionInfoOk, this);
  }

  ontGetBuildingKingInfo() {
    return send(BuildingGetBuildingKingInfoPro);
  }
  /** of industry and fiefs, if no buildings are named */
  ontGetMineAdditionInfo(buildIds: number[] = []) {
    return send(BuildingGetMineAdditionInfoPro, { buildIds });
  }
  private onGetMineAdditionInfoOk({ buildIds, additions }: BuildingGetMineAdditionInfoOkPro) {
    this.mineAdditionList = buildIds.map((buildId, place) => {
      const parts = (additions[place] ?? '').split('|'),
        countOutput = parts.reduce((sum, part) => sum + (Math.trunc(Number(part)) || 0), 0);
      return { buildId, additions: parts, countOutput };
    });
  }
  getBuildMineAddition(id: number) {
    return this.mineAdditionList.findLast(({ buildId }) => buildId === id);
  }
  get industryOutput() {
    return this.outputOf(isIndustry);
  }
  get manorOutput() {
    return this.outputOf(isFief);
  }
  private outputOf(isWanted: (id: number) => boolean) {
    return this.mineAdditionList
      .filter(({ buildId }) => isWanted(buildId))
      .reduce((sum, { countOutput }) => sum + countOutput, 0);
  }

  /** affairs that wait for a decision, in the city and outside */
  onGetAffairTaskInfo() {
    return send(TaskGetAffairTaskInfoPro);
  }
  /** The value is empty, the option 1 or 2, five disciples joined by "|", or "6|" and the grade of a game. */
  onCommitAffairTask(affairId: number, affairValue: string) {
    return send(TaskCommitAffairTaskPro, { affairId, affairValue });
  }
}

export const basilika = modelOf(BasilikaModel);
