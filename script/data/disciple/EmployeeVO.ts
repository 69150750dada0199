import type { EmployeeConfig } from '../../config/rows';
import type { AbstractData } from '../../proto/Base/AbstractData';
import type { EmployeeGetEmployeeInfoOkPro } from '../../proto/employee';

type Lists = Omit<EmployeeGetEmployeeInfoOkPro, keyof AbstractData>;
/** What the server knows of a disciple: one place of the lists that it sends. Lists are texts joined by "|". */
export type DiscipleDataInfo = { [Field in keyof Lists]: Lists[Field][number] };

/** A disciple of the game, whether or not the player owns him. */
export class EmployeeVO {
  /** only of those who are owned */
  data?: DiscipleDataInfo;

  constructor(readonly config: EmployeeConfig) {}
}
