// Disciples for tests: the game hears of them as from the server.
import type { FakeServer } from '../../network/FakeServer';
import { EmployeeGetEmployeeInfoOkPro } from '../../proto/employee';
import type { DiscipleDataInfo } from './EmployeeVO';

/** as he comes to the sect */
export const FRESH: DiscipleDataInfo = {
  ...{ id: 1, employeeId: 20101, defend: 0, buildingId: 0, combat: '100', exp: '0' },
  ...{ attack: 1, intelligences: 1, hp: 1, magic: 1, speed: 1 },
  ...{ level: 1, qualityLevel: 1, star: 0, upgradeLevel: 0, upgradeFail: 0, heartLevel: 0, heartFail: 0 },
  ...{ skillIds: '', skillLevels: '', pet: 0, petId: 0, weapons: '0', weaponIds: '' },
  ...{ relationIds: '', relationLevels: '' },
};
/**
 * Turns records into columns, one array for each field: { star: 2 } and { id: 2 } give star [2, 0]
 * and id [1, 2]. Records that name no id all get 1.
 */
export function tellDisciples(server: FakeServer, ...records: Partial<DiscipleDataInfo>[]) {
  // The keys of FRESH decide which columns are sent; a 0 or '' in a record stays, since just null
  // and undefined fall back.
  const fields = Object.keys(FRESH) as (keyof DiscipleDataInfo)[],
    column = (field: keyof DiscipleDataInfo) => records.map(record => record[field] ?? FRESH[field]);
  server.say(EmployeeGetEmployeeInfoOkPro, Object.fromEntries(fields.map(field => [field, column(field)])));
}
