import * as messages from './activity';
import { AbstractData, ItemData, question, request } from './Base/AbstractData';
import { BOOLEANS, BYTE, INT, INTS, STRING } from './Base/fields';
import { register } from './Base/ProtocolMap';

/** activityId -1 asks for all */
export class ActivityGetActivityEmployeePackPro extends question<ActivityGetActivityEmployeePackOkPro>().of({ activityId: INT }) {}
/** what each activity sells, and how often still */
export class ActivityGetActivityEmployeePackOkPro extends AbstractData.of({ activityIds: INTS, rechargeIds: INTS, restNums: INTS }) {}
export class ActivityGetActivityRedPackPro extends question<ActivityGetActivityRedPackOkPro>() {}
/** the red envelopes, taken or not */
export class ActivityGetActivityRedPackOkPro extends AbstractData.of({ contentIds: INTS, receives: BOOLEANS }) {}
export class ActivityReceiveActivityRedPackPro extends request<ActivityReceiveActivityRedPackOkPro>().of({ contentId: INT }) {}
export class ActivityReceiveActivityRedPackOkPro extends ItemData {}
/** a reward of a rank competition */
export class ActivityReceiveRankTaskScorePro extends request<ActivityReceiveRankTaskScoreOkPro>().of({ activityId: INT, sort: BYTE }) {}
export class ActivityReceiveRankTaskScoreOkPro extends ItemData {}
export class ActivityGetRankTaskScorePro extends question<ActivityGetRankTaskScoreOkPro>().of({ activityId: INT }) {}
/** the player's value in the competition, and the rewards taken */
export class ActivityGetRankTaskScoreOkPro extends AbstractData.of({ activityId: INT, myValue: STRING, receives: BOOLEANS }) {}

register('ACTIVITY', messages);
