import { AbstractData, BeginFighting, ItemData, question, request, step } from './Base/AbstractData';
import { BOOLEAN, BOOLEANS, BYTE, INT, INTS, STRING, STRINGS } from './Base/fields';
import { register } from './Base/ProtocolMap';
import * as messages from './consortia';

/** The flag is a colour and a sign of one character. */
export class ConsortiaCreateConsortiaPro extends request<ConsortiaCreateConsortiaOkPro>().of({ consortiaName: STRING, iconId: INT, sign: STRING }) {}
export class ConsortiaCreateConsortiaOkPro extends AbstractData.of({ consortiaId: INT }) {}
export class ConsortiaGetConsortiaListPro extends question<ConsortiaGetConsortiaListOkPro>().of({ content: STRING }) {}
export class ConsortiaGetConsortiaListOkPro extends AbstractData.of({
  consortiaId: INTS,
  consortiaName: STRINGS,
  consortiaHeadName: STRINGS,
  consortiaSign: STRINGS,
  consortiaIcon: INTS,
  declaration: STRINGS,
  consortiaLevel: INTS,
  consortiaCurCount: INTS,
  consortiaMaxCount: INTS,
  consortiaCombat: STRINGS,
  /** whom they admit; autoAllow 1: at once */
  approvalStatus: INTS,
  autoAllow: INTS,
  allowLevel: INTS,
  allowCombat: STRINGS,
  nextJoinTime: INT,
}) {}
export class ConsortiaApplyJoinConsortiaPro extends request<ConsortiaApplyJoinConsortiaOkPro>().of({ consortiaId: INT }) {}
/** autoJoin: already a member */
export class ConsortiaApplyJoinConsortiaOkPro extends AbstractData.of({ autoJoin: BOOLEAN }) {}
/** the player leaves, or removes another member */
export class ConsortiaExitConsortiaPro extends request<ConsortiaExitConsortiaOkPro>().of({ playerId: INT }) {}
/** myself: the player is out of the union */
export class ConsortiaExitConsortiaOkPro extends AbstractData.of({ myself: BOOLEAN }) {}
export class ConsortiaGetMemberListPro extends question<ConsortiaGetMemberListOkPro>() {}
/** position 1 leads, 2 is deputy, 4 a member; playerOffTime -1: online */
export class ConsortiaGetMemberListOkPro extends AbstractData.of({ playerInfo: STRINGS, position: INTS, playerOffTime: INTS, funTotal: STRINGS }) {}
/** who wants to join */
export class ConsortiaGetApprovalMemberListPro extends question<ConsortiaGetApprovalMemberListOkPro>() {}
export class ConsortiaGetApprovalMemberListOkPro extends AbstractData.of({ playerInfoJson: STRINGS, playerOffTime: INTS }) {}
export class ConsortiaAllowMemberPro extends request<ConsortiaAllowMemberOkPro>().of({ playerId: INTS }) {}
export class ConsortiaAllowMemberOkPro extends AbstractData.of({ removePlayerId: INTS, tipMessage: STRING }) {}
export class ConsortiaRejectMemberPro extends request<ConsortiaRejectMemberOkPro>().of({ playerId: INTS }) {}
export class ConsortiaRejectMemberOkPro extends AbstractData.of({ playerId: INTS }) {}
/** newPosition 1 hands over the lead, 2 makes a deputy */
export class ConsortiaChangeMemberPositionPro extends request<ConsortiaChangeMemberPositionOkPro>().of({ playerId: INT, newPosition: INT }) {}
export class ConsortiaChangeMemberPositionOkPro extends AbstractData {}
export class ConsortiaGetConsortiaInfoPro extends question<ConsortiaGetConsortiaInfoOkPro>() {}
export class ConsortiaGetConsortiaInfoOkPro extends AbstractData.of({
  consortiaId: INT,
  consortiaName: STRING,
  consortiaSign: STRING,
  consortiaIcon: INT,
  consortiaHeadName: STRING,
  consortiaLevel: INT,
  consortiaCombat: STRING,
  consortiaExp: STRING,
  todayExp: INT,
  consortiaCurCount: INT,
  consortiaMaxCount: INT,
  consortiaNotice: STRING,
  consortiaQQ: STRING,
  consortiaWX: STRING,
  /** the player's own */
  position: BYTE,
  declaration: STRING,
  autoAllow: INT,
  allowLevel: INT,
  allowCombat: STRING,
  applyCount: INT,
}) {}
export class ConsortiaRenameConsortiaPro extends request<ConsortiaRenameConsortiaOkPro>().of({ iconId: INT, consortiaName: STRING, sign: STRING }) {}
export class ConsortiaRenameConsortiaOkPro extends AbstractData.of({ newConsortiaName: STRING }) {}
export class ConsortiaUpdateAuditSettingPro extends request<ConsortiaUpdateAuditSettingOkPro>().of({
  declaration: STRING,
  autoAllow: BYTE,
  allowLevel: INT,
  allowCombat: STRING,
}) {}
export class ConsortiaUpdateAuditSettingOkPro extends AbstractData {}
export class ConsortiaGetConsortiaLogListPro extends question<ConsortiaGetConsortiaLogListOkPro>().of({ logType: BYTE }) {}
/** param joins what belongs to the entry by "|"; what that is depends on logId */
export class ConsortiaGetConsortiaLogListOkPro extends AbstractData.of({ logId: INTS, paramCount: INTS, param: STRINGS, logTime: INTS }) {}
/** bossId -1 asks for the present one */
export class ConsortiaGetCallBossListPro extends question<ConsortiaGetCallBossListOkPro>().of({ bossId: INT }) {}
export class ConsortiaGetCallBossListOkPro extends AbstractData.of({
  bossIds: INTS,
  /** whom to fight now; -1 when all are beaten */
  curBossId: INT,
  /** whom the next fields describe */
  bossId: INT,
  bossHp: STRING,
  playerRank: INTS,
  playerJsonInfo: STRINGS,
  topValue: INTS,
  /** goes left */
  fightNum: INT,
  hurtRecord: STRING,
  /** rewards taken: for bosses beaten, and for damage done */
  bossKills: BOOLEANS,
  bossHurts: BOOLEANS,
}) {}
export class ConsortiaDonateConsortiaInfoPro extends question<ConsortiaDonateConsortiaInfoOkPro>() {}
export class ConsortiaDonateConsortiaInfoOkPro extends AbstractData.of({
  /** donations of today and seconds to wait, for each of the three kinds */
  num: INTS,
  cd: INTS,
  receiveStatus: BOOLEANS,
  todayExp: INT,
  todayProgress: INT,
  donateNum: INT,
  /** kind and donor joined by "|" */
  param: STRINGS,
  logTime: INTS,
}) {}
export class ConsortiaDonateConsortiaMoneyPro extends request<ConsortiaDonateConsortiaMoneyOkPro>().of({ donateType: INT }) {}
export class ConsortiaDonateConsortiaMoneyOkPro extends ItemData {}
export class ConsortiaChangeConsortiaSettingPro extends request<ConsortiaChangeConsortiaSettingOkPro>().of({ notice: STRING, qq: STRING, wx: STRING }) {}
export class ConsortiaChangeConsortiaSettingOkPro extends AbstractData {}
/** pushed when the union's experience changes: the first amount */
export class ConsortiaUpdateConsortiaInfoPro extends AbstractData.of({ coinItemId: INTS, coinItemNum: STRINGS, consortiaLevel: INT, todayExp: INT }) {}
export class ConsortiaBeginBossFightPro extends request<ConsortiaBeginBossFightOkPro>().of({ bossId: INT }) {}
export class ConsortiaBeginBossFightOkPro extends BeginFighting.of({ hurtNum: STRING }) {}
export class ConsortiaGetConsortiaSkillInfoPro extends question<ConsortiaGetConsortiaSkillInfoOkPro>() {}
export class ConsortiaGetConsortiaSkillInfoOkPro extends AbstractData.of({ skillId: INTS, skillLevel: INTS }) {}
export class ConsortiaUpConsortiaSkillLevelPro extends step<ConsortiaUpConsortiaSkillLevelOkPro>().of({ consortiaSkillId: INT }) {}
export class ConsortiaUpConsortiaSkillLevelOkPro extends AbstractData {}

register('CONSORTIA', messages);
