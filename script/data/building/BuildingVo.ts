import { ConfigHelper } from '../../config/ConfigHelper';
import { CCYID } from '../../names/enums';
import { currencyConvert } from '../../utils/format';

/** What a building is at the moment. */
export class DasicsData {
  buildingLevel = 0;
  /** disciples in the open seats, joined by "|"; 0 is a free one */
  employeeIds = '';
  /** 1 once it is built */
  status = 0;
  /** values joined by "|"; what they say depends on the building */
  extraValues = '';
  /** what each seat adds to the output, in thousandths, joined by "|" */
  employeeAdditions = '';

  constructor(readonly buildingId: number) {}

  get buidingConfig() {
    return ConfigHelper.getBuildingConfig(this.buildingId)!;
  }
  /** the step from the present level to the next one */
  get levelConfig() {
    return ConfigHelper.getBuildingLevelConfig(this.buildingId, this.buildingLevel);
  }
}

/** What a building earns. */
export class MineVo {
  buildingId = 0;
  /** output a second */
  income = '';
  workerNum = 0;
  employeeSkill = 0;
  employeeIncome = '';
  /** what waits to be collected */
  receiveNow = '';
  receiveTime = 0;
  /** of the whole city, the same in every record */
  incomeAll = '';
  luckDateNum = 0;
}

export class BuildingVo {
  DasicsData: DasicsData;
  MineVo = new MineVo();

  constructor(id: number) {
    this.DasicsData = new DasicsData(id);
  }
  /** coins are counted by the second, materials by the minute */
  get output() {
    const isCoin = this.DasicsData.buidingConfig.coin_id === CCYID.DIAMONDS,
      income = Number(this.MineVo.income),
      written = (amount: number) => currencyConvert(Math.round(10 * amount) / 10);
    return isCoin ? `${written(income)}/秒` : `${written(60 * income)}/分钟`;
  }
}
