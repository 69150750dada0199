/*
 * Pairs two ranking questions, one for players and one for unions, with their replies, then
 * registers the four classes under CENTER. Both replies carry topType, as the questions do.
 */
import { AbstractData, question, TopData } from './Base/AbstractData';
import { BOOLEAN, BOOLEANS, INT, INTS, STRING, STRINGS } from './Base/fields';
import { register } from './Base/ProtocolMap';
import * as messages from './center';

export class CenterGetCenterTopListPro extends question<CenterGetCenterTopListOkPro>().of({ playerId: INT, topType: INT, topGroup: STRING }) {}
export class CenterGetCenterTopListOkPro extends TopData.of({ playerId: INT, topType: INT, topValue: STRINGS, reward: BOOLEAN, topTypes: INTS, rewards: BOOLEANS }) {}
export class CenterGetCenterConsortiaTopListPro extends question<CenterGetCenterConsortiaTopListOkPro>().of({ playerId: INT, consortiaId: INT, topType: INT, topGroup: STRING }) {}
/**
 * Extends AbstractData, not TopData, so it declares its rank lists and the single my values
 * itself.
 */
export class CenterGetCenterConsortiaTopListOkPro extends AbstractData.of({
  playerId: INT,
  topType: INT,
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
}) {}

// The module imports itself to pass its exports; this stays last because the classes must be
// initialised first.
register('CENTER', messages);
