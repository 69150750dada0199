import type { EmployeeConfig } from '../../config/rows';
import type { AbstractData } from '../../proto/Base/AbstractData';
import type { EmployeeGetEmployeeInfoOkPro } from '../../proto/employee';

type Lists = Omit<EmployeeGetEmployeeInfoOkPro, keyof AbstractData>;
/** What the server knows of a disciple: one place of the lists that it sends. Lists are texts joined by "|". */
export type DiscipleDataInfo = { [Field in keyof Lists]: Lists[Field][number] };

/** Where a disciple stands with the player. Lists of those who are not owned begin with the lowest state. */
export enum LockState {
  /** there are pieces enough to call him */
  Recruitable,
  Owned,
  SomePieces,
  NoPieces,
  InLineUp,
  /** a place in the line-up that is free, and the one that a later level opens */
  FreeSlot,
  NextSlot,
}

/** A disciple of the game, whether or not the player owns him. */
export class EmployeeVO {
  lockState = LockState.NoPieces;
  /** Only of those who are owned. It stays the same record, whatever changes in it. */
  data?: DiscipleDataInfo;

  constructor(readonly config: EmployeeConfig) {}

  // what he has become, or as he would come to the sect
  get quality() {
    return this.data?.qualityLevel ?? this.config.quality_level;
  }
  get level() {
    return this.data?.level ?? this.config.level;
  }
  get star() {
    return this.data?.star ?? this.config.star;
  }
}
export type OwnedDisciple = EmployeeVO & { data: DiscipleDataInfo };

/** A place of the line-up where nobody stands. */
export interface Slot {
  lockState: LockState.FreeSlot | LockState.NextSlot;
  config?: undefined;
  data?: undefined;
}
