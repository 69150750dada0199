import { AbstractData, ItemData, question, request, TopData } from './Base/AbstractData';
import { BOOLEAN, BOOLEANS, INT, INTS, STRING, STRINGS } from './Base/fields';
import { register } from './Base/ProtocolMap';
import * as messages from './top';

/** the kind of list, see RankType */
export class TopGetTopListPro extends question<TopGetTopListOkPro>().of({ topType: INT }) {}
/** reward: worshipped today, in this list and in those of topTypes */
export class TopGetTopListOkPro extends TopData.of({ topType: INT, topValue: STRINGS, reward: BOOLEAN, topTypes: INTS, rewards: BOOLEANS }) {}
/** worships a list, once a day */
export class TopRewardTopListPro extends request<TopRewardTopListOkPro>().of({ topType: INT }) {}
export class TopRewardTopListOkPro extends ItemData {}
export class TopGetConsortiaTopListPro extends question<TopGetConsortiaTopListOkPro>() {}
/** Unions in order, with the records of their leaders, then the player's own. */
export class TopGetConsortiaTopListOkPro extends AbstractData.of({
  consortiaId: INTS,
  consortiaHeadJson: STRINGS,
  consortiaInfoJsons: STRINGS,
  consortiaCombat: STRINGS,
  rank: INTS,
  myRank: INT,
  myConsortiaHeadJson: STRING,
  myConsortiaInfoJson: STRING,
  myConsortiaCombat: STRING,
  reward: BOOLEAN,
  topTypes: INTS,
  rewards: BOOLEANS,
  headFarmStatus: BOOLEANS,
  headFarmPet: BOOLEANS,
}) {}
/** s1 and s2 are the player's server, before and after a merger */
export class TopGetPlayerInfoByTopPro extends question<TopGetPlayerInfoByTopOkPro>().of({ playerId: INT, s1: INT, s2: INT }) {}
/** employeeInfoJson is the line-up */
export class TopGetPlayerInfoByTopOkPro extends AbstractData.of({ playerInfoJson: STRING, message: STRING, areaName: STRING, employeeInfoJson: STRING, partnerInfoJson: STRING }) {}
/** serverId is that after a merger */
export class TopGetPlayerAllEmployeeInfoPro extends question<TopGetPlayerAllEmployeeInfoOkPro>().of({ playerId: INT, serverId: INT }) {}
/** JSON lists side by side: disciples, their mounts, their treasures */
export class TopGetPlayerAllEmployeeInfoOkPro extends AbstractData.of({ employeeInfoJsonList: STRING, petInfoJsonList: STRING, weaponInfoJsonList: STRING }) {}

register('TOP', messages);
