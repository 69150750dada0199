import { AbstractData, ItemData, question, request } from './Base/AbstractData';
import { BOOLEAN, BOOLEANS, BYTE, BYTES, INT, INTS, STRING, STRINGS } from './Base/fields';
import { register } from './Base/ProtocolMap';
import * as messages from './task';

export class TaskGetTaskListPro extends question<TaskGetTaskListOkPro>() {}
export class TaskGetTaskListOkPro extends AbstractData.of({
  taskId: INTS,
  taskType: BYTES,
  /** 1 under way, 2 done, 3 taken, 4 not open yet */
  taskStatus: INTS,
  nowNum: STRINGS,
  needNum: STRINGS,
  /** boxes taken, and the score that opens them: of the day, the week, and of all time */
  dailyBox: BOOLEANS,
  dailyScore: INT,
  weeklyBox: BOOLEANS,
  weeklyScore: INT,
  historyBox: INT,
  historyScore: INT,
}) {}
/** takes the reward of a task */
export class TaskCommitTaskPro extends request<TaskCommitTaskOkPro>().of({ taskId: INT }) {}
export class TaskCommitTaskOkPro extends ItemData.of({ taskId: INTS, taskTypes: BYTES, taskStatus: INTS, nowNum: STRINGS, needNum: STRINGS }) {}
/** pushed when a task moves on */
export class TaskStatusChangedPro extends AbstractData.of({ taskId: INT, taskStatus: INT, nowNum: STRING, needNum: STRING }) {}
/** takes a reward of any score: the group and its row, both from TaskRewardConfig */
export class TaskReceiveTaskScorePro extends request<TaskReceiveTaskScoreOkPro>().of({ receiveType: INT, sort: BYTE }) {}
export class TaskReceiveTaskScoreOkPro extends ItemData {}
/** pushed when tasks of an activity move on */
export class TaskContentChangedPro extends AbstractData.of({ activityId: INT, contentId: INTS, status: INTS, nowNum: STRINGS, needNum: STRINGS }) {}
export class TaskGetAffairTaskInfoPro extends question<TaskGetAffairTaskInfoOkPro>() {}
/** affairs in the city, on the map, and when the next one comes; times in epoch seconds */
export class TaskGetAffairTaskInfoOkPro extends AbstractData.of({
  affairIds: INTS,
  expireTimes: INTS,
  outAffairIds: INTS,
  outExpireTimes: INTS,
  nextTimes: INTS,
  dailyNums: INTS,
}) {}
/** affairValue: empty, the option 1 or 2, five disciples joined by "|", or 6 and a game's grade */
export class TaskCommitAffairTaskPro extends request<TaskCommitAffairTaskOkPro>().of({ affairId: INT, affairValue: STRING }) {}
export class TaskCommitAffairTaskOkPro extends ItemData.of({ affairResult: BOOLEAN }) {}

register('TASK', messages);
