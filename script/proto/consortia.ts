import { AbstractData, BeginFighting, ItemData, TopData, question, request } from './Base/AbstractData';
import { BOOLEAN, BOOLEANS, BYTE, BYTES, INT, INTS, STRING, STRINGS } from './Base/fields';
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
export class ConsortiaModifyNoticePro extends request<ConsortiaModifyNoticeOkPro>().of({ modifyType: BYTE, modifyContent: STRING }) {}
export class ConsortiaModifyNoticeOkPro extends AbstractData {}
export class ConsortiaSendJoinConsortiaStatusPro extends AbstractData.of({
  status: BOOLEAN,
  consortiaId: INT,
  chatRoomId: INT,
  consortiaName: STRING,
  consortiaPosition: INT,
  consortiaCurCount: INT,
  consortiaMaxCount: INT,
}) {}
export class ConsortiaCancelJoinConsortiaPro extends request<ConsortiaCancelJoinConsortiaOkPro>().of({ consortiaId: INT }) {}
export class ConsortiaCancelJoinConsortiaOkPro extends AbstractData {}
export class ConsortiaGetConsortiaDetailPro extends question<ConsortiaGetConsortiaDetailOkPro>().of({ consortiaId: INT }) {}
export class ConsortiaGetConsortiaDetailOkPro extends AbstractData.of({
  consortiaId: INT,
  consortiaName: STRING,
  consortiaHeadName: STRING,
  consortiaLevel: INT,
  consortiaCombat: STRING,
  consortiaCurCount: INT,
  consortiaMaxCount: INT,
  fund: STRING,
}) {}
export class ConsortiaRenameConsortiaPro extends request<ConsortiaRenameConsortiaOkPro>().of({ iconId: INT, consortiaName: STRING, sign: STRING }) {}
export class ConsortiaRenameConsortiaOkPro extends AbstractData.of({ newConsortiaName: STRING }) {}
export class ConsortiaSendBroadcastPro extends request<ConsortiaSendBroadcastOkPro>() {}
export class ConsortiaSendBroadcastOkPro extends AbstractData.of({ coolTime: INT, broadFreeCount: INT }) {}
export class ConsortiaUpdateAuditSettingPro extends request<ConsortiaUpdateAuditSettingOkPro>().of({
  declaration: STRING,
  autoAllow: BYTE,
  allowLevel: INT,
  allowCombat: STRING,
}) {}
export class ConsortiaUpdateAuditSettingOkPro extends AbstractData {}
export class ConsortiaReceiveBossRewardPro extends request<ConsortiaReceiveBossRewardOkPro>().of({ bossId: BYTE }) {}
export class ConsortiaReceiveBossRewardOkPro extends ItemData {}
export class ConsortiaGetRecommendConsortiaInfoPro extends question<ConsortiaGetRecommendConsortiaInfoOkPro>() {}
export class ConsortiaGetRecommendConsortiaInfoOkPro extends AbstractData.of({ consortiaId: INT, consortiaName: STRING }) {}
export class ConsortiaJoinRecommendConsortiaPro extends request<ConsortiaJoinRecommendConsortiaOkPro>().of({ consortiaId: INT }) {}
export class ConsortiaJoinRecommendConsortiaOkPro extends AbstractData {}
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
export class ConsortiaCallBossPro extends request<ConsortiaCallBossOkPro>().of({ bossId: BYTE, reset: BOOLEAN }) {}
export class ConsortiaCallBossOkPro extends AbstractData.of({ bossId: BYTE, fans: INT, status: BYTE, second: INT, resetTime: BYTE }) {}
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
export class ConsortiaUpgradeConsortiaPro extends request<ConsortiaUpgradeConsortiaOkPro>() {}
export class ConsortiaUpgradeConsortiaOkPro extends AbstractData.of({ consortiaLevel: INT, consortiaExp: STRING }) {}
export class ConsortiaChangeConsortiaSettingPro extends request<ConsortiaChangeConsortiaSettingOkPro>().of({ notice: STRING, qq: STRING, wx: STRING }) {}
export class ConsortiaChangeConsortiaSettingOkPro extends AbstractData {}
/** pushed when the union's experience changes: the first amount */
export class ConsortiaUpdateConsortiaInfoPro extends AbstractData.of({ coinItemId: INTS, coinItemNum: STRINGS, consortiaLevel: INT, todayExp: INT }) {}
export class ConsortiaUpdateConsortiaLevelOkPro extends AbstractData.of({ level: INT }) {}
export class ConsortiaBeginBossFightPro extends request<ConsortiaBeginBossFightOkPro>().of({ bossId: INT }) {}
export class ConsortiaBeginBossFightOkPro extends BeginFighting.of({ hurtNum: STRING }) {}
export class ConsortiaGetBossFightEmployeeIdsPro extends question<ConsortiaGetBossFightEmployeeIdsOkPro>() {}
export class ConsortiaGetBossFightEmployeeIdsOkPro extends AbstractData.of({ employeeIds: INTS }) {}
export class ConsortiaResetBossFightEmployeePro extends request<ConsortiaResetBossFightEmployeeOkPro>() {}
export class ConsortiaResetBossFightEmployeeOkPro extends AbstractData {}
export class ConsortiaGetBossTopListPro extends question<ConsortiaGetBossTopListOkPro>().of({ bossId: BYTE }) {}
export class ConsortiaGetBossTopListOkPro extends TopData.of({ topValue: INTS, consortiaRanks: INTS, consortiaNames: STRINGS, consortiaValues: INTS }) {}
export class ConsortiaGetChatRecordPro extends question<ConsortiaGetChatRecordOkPro>() {}
export class ConsortiaGetChatRecordOkPro extends AbstractData.of({
  logId: INTS,
  paramCount: INTS,
  param: STRINGS,
  logTime: INTS,
  curPage: INT,
  totalPage: INT,
  pageSize: INT,
  fund: STRING,
}) {}
export class ConsortiaInvitePro extends request<ConsortiaInviteOkPro>().of({ playerId: INT }) {}
export class ConsortiaInviteOkPro extends AbstractData {}
export class ConsortiaInviteCancelPro extends request<ConsortiaInviteCancelOkPro>().of({ cid: INT }) {}
export class ConsortiaInviteCancelOkPro extends AbstractData {}
export class ConsortiaConsortiaCardPro extends request<ConsortiaConsortiaCardOkPro>().of({ cid: INT }) {}
export class ConsortiaConsortiaCardOkPro extends AbstractData.of({
  cid: INT,
  iconId: INT,
  level: INT,
  name: STRING,
  headName: STRING,
  memberNum: INT,
  maxNum: INT,
  isIn: BOOLEAN,
}) {}
export class ConsortiaGetConsortiaSkillInfoPro extends question<ConsortiaGetConsortiaSkillInfoOkPro>() {}
export class ConsortiaGetConsortiaSkillInfoOkPro extends AbstractData.of({ skillId: INTS, skillLevel: INTS }) {}
export class ConsortiaUpConsortiaSkillLevelPro extends request<ConsortiaUpConsortiaSkillLevelOkPro>().of({ consortiaSkillId: INT }) {}
export class ConsortiaUpConsortiaSkillLevelOkPro extends AbstractData {}

// The server knows no ids for these: they never travel.
export class ConsortiaGetConsortiaShopItemListPro extends question<ConsortiaGetConsortiaShopItemListOkPro>() {}
export class ConsortiaGetConsortiaShopItemListOkPro extends AbstractData.of({ donate: INT, id: INTS, itemId: INTS, itemNum: INTS, salePrice: INTS, buymNum: INTS }) {}
export class ConsortiaBuyConsortiaShopItemPro extends request<ConsortiaBuyConsortiaShopItemOkPro>().of({ id: INT, itemNum: INT }) {}
export class ConsortiaBuyConsortiaShopItemOkPro extends AbstractData.of({ donate: INT, id: INT, itemNum: INT, buyItemNum: INT }) {}
export class ConsortiaInputShopItemPro extends request<ConsortiaInputShopItemOkPro>().of({ itemId: INT, itemNum: INT }) {}
export class ConsortiaInputShopItemOkPro extends AbstractData.of({ fund: STRING }) {}
export class ConsortiaGetInputRecordPro extends question<ConsortiaGetInputRecordOkPro>() {}
export class ConsortiaGetInputRecordOkPro extends AbstractData.of({ playerId: INTS, playerName: STRINGS, itemId: INTS, itemNum: INTS, recordTime: INTS }) {}
export class ConsortiaGetResInfoPro extends question<ConsortiaGetResInfoOkPro>().of({ consortiaId: INT }) {}
export class ConsortiaGetResInfoOkPro extends ItemData.of({
  receiveStatus: BYTE,
  resItemId: INTS,
  resItemNum: INTS,
  resOutput: INTS,
  playerRank: INTS,
  playerId: INTS,
  playerName: STRINGS,
  playerDonate: INTS,
  playerRewardNum: INTS,
  holdFortIds: INTS,
}) {}
export class ConsortiaReceiveResRewardPro extends request<ConsortiaReceiveResRewardOkPro>() {}
export class ConsortiaReceiveResRewardOkPro extends ItemData {}
export class ConsortiaAskHelpTaskPro extends AbstractData.of({
  litterTaskNum: INT,
  playerIdForHelp: INT,
  itemid: INT,
  itemName: STRING,
  time: STRING,
  playerNameForHelp: STRING,
  sex: INT,
  itemNum: INT,
  coinNum: INT,
  coinItemId: INT,
  headId: INT,
  vip: INT,
}) {}
export class ConsortiaAskHelpTaskLittlePro extends request<ConsortiaAskHelpTaskLittleOkPro>().of({ litterTaskNum: INT }) {}
export class ConsortiaAskHelpTaskLittleOkPro extends AbstractData {}
export class ConsortiaHelpTaskLittlePro extends request<ConsortiaHelpTaskLittleOkPro>().of({ playerIdForHelp: INT, litterTaskNum: INT }) {}
export class ConsortiaHelpTaskLittleOkPro extends AbstractData.of({ itemId: INT, itemNum: INT }) {}
export class ConsortiaCompleteTaskLittlePro extends request<ConsortiaCompleteTaskLittleOkPro>().of({ litterTaskNum: INT }) {}
export class ConsortiaCompleteTaskLittleOkPro extends ItemData.of({
  litterTaskNum: INT,
  newItemId: INTS,
  newItemNum: INTS,
  newItemType: INTS,
  itemStats: INTS,
  exp: INT,
  level: INT,
}) {}
export class ConsortiaCompleteTaskByHelpPro extends ItemData.of({ litterTaskNum: INT }) {}
export class ConsortiaGetAssistInfoPro extends question<ConsortiaGetAssistInfoOkPro>() {}
export class ConsortiaGetAssistInfoOkPro extends AbstractData.of({
  assistId: INTS,
  playerId: INTS,
  playerName: STRINGS,
  playerProfession: BYTES,
  playerHeadId: INTS,
  upgradeType: BYTES,
  upgradeTargetId: INTS,
  upgradeTargetLevel: INTS,
  speedupTime: INTS,
  assistTimes: INTS,
  assistMaxTimes: INT,
}) {}
export class ConsortiaAssistPro extends request<ConsortiaAssistOkPro>().of({ assistId: INT }) {}
export class ConsortiaAssistOkPro extends AbstractData {}
export class ConsortiaAddTargetPro extends request<ConsortiaAddTargetOkPro>().of({ targetType: BYTE, name: STRING, cid: INT, time: STRING, planeNum: INT }) {}
export class ConsortiaAddTargetOkPro extends AbstractData {}
export class ConsortiaGetConsortiaEffectPro extends question<ConsortiaGetConsortiaEffectOkPro>().of({ consortiaId: INT }) {}
export class ConsortiaGetConsortiaEffectOkPro extends AbstractData.of({ effectIds: INTS }) {}

register('CONSORTIA', messages);
