/*
 * Declares five requests and one question of the TASK group with their answers. Two answers bring
 * a result, a flag or the level; the other four are empty, so that they come is all they tell.
 */
import { AbstractData, question, request } from '../Base/AbstractData';
import { BOOLEAN, INT } from '../Base/fields';
import { register } from '../Base/ProtocolMap';
import * as messages from './task';

export class TaskTargetTaskPro extends request<TaskTargetTaskOkPro>().of({ taskId: INT }) {}
/**
 * Success is a field of the Ok answer, so its arrival alone doesn't prove that the task went
 * through: read the flag.
 */
export class TaskTargetTaskOkPro extends AbstractData.of({ success: BOOLEAN }) {}
export class TaskUpTaskLevelPro extends request<TaskUpTaskLevelOkPro>() {}
export class TaskUpTaskLevelOkPro extends AbstractData.of({ level: INT }) {}

// The server knows no ids for these: they never travel.
export class TaskFinishSandTaskPro extends request<TaskFinishSandTaskOkPro>() {}
export class TaskFinishSandTaskOkPro extends AbstractData {}
export class TaskGetPointsStatusPro extends question<TaskGetPointsStatusOkPro>() {}
export class TaskGetPointsStatusOkPro extends AbstractData {}
export class TaskReceiveTaskLivelyBoxPro extends request<TaskReceiveTaskLivelyBoxOkPro>() {}
export class TaskReceiveTaskLivelyBoxOkPro extends AbstractData {}
export class TaskReceiveTaskPro extends request<TaskReceiveTaskOkPro>() {}
export class TaskReceiveTaskOkPro extends AbstractData {}

register('TASK', messages);
