import { AbstractData, BeginFighting, ItemData, question, request } from './Base/AbstractData';
import { BOOLEANS, INT, INTS, STRING, STRINGS } from './Base/fields';
import { register } from './Base/ProtocolMap';
import * as messages from './contend';

export class ContendGetContendInfoPro extends question<ContendGetContendInfoOkPro>() {}
/** rank -1: not ranked yet. income a minute; score is the pay stored so far, remainTime its seconds */
export class ContendGetContendInfoOkPro extends AbstractData.of({ stage: INT, rank: INT, income: INT, score: INT, remainTime: INT, mobilityInfo: INTS }) {}
export class ContendGetContendRecordListPro extends question<ContendGetContendRecordListOkPro>() {}
/** ranks: places gained, or lost below 0 */
export class ContendGetContendRecordListOkPro extends AbstractData.of({
  recordIds: INTS,
  attackerIds: INTS,
  beAttackerIds: INTS,
  otherInfos: STRINGS,
  results: BOOLEANS,
  ranks: INTS,
  status: INTS,
}) {}
export class ContendRefreshEnemyListPro extends question<ContendRefreshEnemyListOkPro>().of({ stage: INT }) {}
/** The holders of a stage, the first with his general's picture; an empty text is left out. */
export class ContendRefreshEnemyListOkPro extends AbstractData.of({ stage: INT, topPlayerInfo: STRING, employeeId: INT, enemyInfos: STRINGS, ranks: INTS, incomes: INTS }) {}
export class ContendChallengeEnemyPro extends request<ContendChallengeEnemyOkPro>().of({ stage: INT, rank: INT }) {}
export class ContendChallengeEnemyOkPro extends BeginFighting.of({ upRank: INT }) {}
/** collects the pay */
export class ContendReceiveContendIncomePro extends request<ContendReceiveContendIncomeOkPro>() {}
export class ContendReceiveContendIncomeOkPro extends ItemData {}

register('CONTEND', messages);
