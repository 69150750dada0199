import { AbstractData, ItemData } from './Base/AbstractData';
import { register } from './Base/ProtocolMap';
import { BOOLEAN, BOOLEANS, BYTE, BYTES, INT, INTS, STRING, STRINGS } from './Base/fields';
import * as messages from './task';

export class TaskGetTaskListPro extends AbstractData {}
export class TaskGetTaskListOkPro extends AbstractData.of({
  taskId: INTS,
  taskType: BYTES,
  taskStatus: INTS,
  nowNum: STRINGS,
  needNum: STRINGS,
  dailyBox: BOOLEANS,
  dailyScore: INT,
  weeklyBox: BOOLEANS,
  weeklyScore: INT,
  historyBox: INT,
  historyScore: INT,
}) {}
export class TaskCommitTaskPro extends AbstractData.of({ taskId: INT }) {}
export class TaskCommitTaskOkPro extends ItemData.of({ taskId: INTS, taskTypes: BYTES, taskStatus: INTS, nowNum: STRINGS, needNum: STRINGS }) {}
export class TaskStatusChangedPro extends AbstractData.of({ taskId: INT, taskStatus: INT, nowNum: STRING, needNum: STRING }) {}
export class TaskReceiveTaskScorePro extends AbstractData.of({ receiveType: INT, sort: BYTE }) {}
export class TaskReceiveTaskScoreOkPro extends ItemData {}
export class TaskContentChangedPro extends AbstractData.of({ activityId: INT, contentId: INTS, status: INTS, nowNum: STRINGS, needNum: STRINGS }) {}
export class TaskTargetTaskPro extends AbstractData.of({ taskId: INT }) {}
export class TaskTargetTaskOkPro extends AbstractData.of({ success: BOOLEAN }) {}
export class TaskUpTaskLevelPro extends AbstractData {}
export class TaskUpTaskLevelOkPro extends AbstractData.of({ level: INT }) {}
export class TaskGetAffairTaskInfoPro extends AbstractData {}
export class TaskGetAffairTaskInfoOkPro extends AbstractData.of({
  affairIds: INTS,
  expireTimes: INTS,
  outAffairIds: INTS,
  outExpireTimes: INTS,
  nextTimes: INTS,
  dailyNums: INTS,
}) {}
export class TaskCommitAffairTaskPro extends AbstractData.of({ affairId: INT, affairValue: STRING }) {}
export class TaskCommitAffairTaskOkPro extends ItemData.of({ affairResult: BOOLEAN }) {}

register('TASK', messages);
