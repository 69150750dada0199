import { ConfigManager } from '../../common/ConfigManager';
import { EventMgr } from '../../common/EventMgr';
import { modelOf } from '../../common/ModelMgr';
import { ModelEnum } from '../../misc/ConfigModel';
import { GameEvent } from '../../misc/EventConst';
import { receive } from '../../network/talk';
import { EmployeeGetEmployeeInfoOkPro } from '../../proto/employee';
import { type DiscipleDataInfo, EmployeeVO } from './EmployeeVO';

const FIELDS = EmployeeGetEmployeeInfoOkPro.fields.map(([name]) => name as keyof DiscipleDataInfo);

/** Every disciple of the game, with the records of those whom the player owns. */
export class DiscipleModel {
  /** by EmployeeConfig id */
  discipleMap = new Map<number, EmployeeVO>();

  constructor() {
    receive(EmployeeGetEmployeeInfoOkPro, this.setData, this);
  }
  get alreadyOwnedDisciple() {
    return [...this.discipleMap.values()].filter(({ data }) => data);
  }
  /** how many are free for a seat in a building */
  getIsBattleGenerals() {
    return this.alreadyOwnedDisciple.filter(({ data }) => !data!.buildingId).length;
  }

  private setData(info: EmployeeGetEmployeeInfoOkPro) {
    if (!this.discipleMap.size)
      for (const row of ConfigManager.getConfig('EmployeeConfig')!)
        this.discipleMap.set(row.id, new EmployeeVO(row));
    info.employeeId.forEach((id, place) => {
      const disciple = this.discipleMap.get(id),
        record = Object.fromEntries(FIELDS.map(field => [field, info[field][place]]));
      if (disciple) disciple.data = Object.assign(disciple.data ?? {}, record) as DiscipleDataInfo;
    });
    EventMgr.raiseEvent(GameEvent.EMPLOY_DATA_UPDATE);
  }
}

export const disciples = modelOf(ModelEnum.DiscipleModel, DiscipleModel);
