/*
 * Declares the question for the partner top list and its answer, which adds five fields to
 * TopData, and registers both.
 */
import { question, TopData } from '../Base/AbstractData';
import { BOOLEAN, BOOLEANS, INTS, STRINGS } from '../Base/fields';
import { register } from '../Base/ProtocolMap';
import * as messages from './top';

export class TopGetPartnerTopListPro extends question<TopGetPartnerTopListOkPro>() {}
export class TopGetPartnerTopListOkPro extends TopData.of({ topValue: STRINGS, partnerInfoJsons: STRINGS, reward: BOOLEAN, topTypes: INTS, rewards: BOOLEANS }) {}

register('TOP', messages);
