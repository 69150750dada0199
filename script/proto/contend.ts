import { AbstractData, BeginFighting, ItemData } from './Base/AbstractData';
import { register } from './Base/ProtocolMap';
import { BOOLEANS, INT, INTS, STRING, STRINGS } from './Base/fields';
import * as messages from './contend';

export class ContendGetContendInfoPro extends AbstractData {}
export class ContendGetContendInfoOkPro extends AbstractData.of({ stage: INT, rank: INT, income: INT, score: INT, remainTime: INT, mobilityInfo: INTS }) {}
export class ContendGetContendRecordListPro extends AbstractData {}
export class ContendGetContendRecordListOkPro extends AbstractData.of({
  recordIds: INTS,
  attackerIds: INTS,
  beAttackerIds: INTS,
  otherInfos: STRINGS,
  results: BOOLEANS,
  ranks: INTS,
  status: INTS,
}) {}
export class ContendRefreshEnemyListPro extends AbstractData.of({ stage: INT }) {}
export class ContendRefreshEnemyListOkPro extends AbstractData.of({ stage: INT, topPlayerInfo: STRING, employeeId: INT, enemyInfos: STRINGS, ranks: INTS, incomes: INTS }) {}
export class ContendChallengeEnemyPro extends AbstractData.of({ stage: INT, rank: INT }) {}
export class ContendChallengeEnemyOkPro extends BeginFighting.of({ upRank: INT }) {}
export class ContendReceiveContendIncomePro extends AbstractData {}
export class ContendReceiveContendIncomeOkPro extends ItemData {}

register('CONTEND', messages);
