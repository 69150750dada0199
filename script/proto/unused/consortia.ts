/*
 * Declares the messages about a consortia: notice, joining, boss, shop, resources, small tasks,
 * assists and invitations. A class built with request or question names its reply class as the
 * type argument, and of() adds the fields it carries. Classes that extend AbstractData, ItemData
 * or TopData directly are replies, or messages with no reply type tied to them. The module imports
 * its own namespace as messages and hands it to register in its last statement, so loading the
 * module is what registers the classes.
 */
import { AbstractData, ItemData, question, request, TopData } from '../Base/AbstractData';
import { BOOLEAN, BYTE, BYTES, INT, INTS, STRING, STRINGS } from '../Base/fields';
import { register } from '../Base/ProtocolMap';
import * as messages from './consortia';

/**
 * The reply class may be declared further down because it is used here as a type alone, which is
 * erased before the classes are evaluated. It gets a call of its own since TypeScript cannot take
 * one type argument explicitly and infer others in the same call; of() then infers the field
 * shape.
 */
export class ConsortiaModifyNoticePro extends request<ConsortiaModifyNoticeOkPro>().of({ modifyType: BYTE, modifyContent: STRING }) {}
/**
 * Declares no fields, so a caller that shows the new notice has to keep the modifyContent it sent.
 */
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
/**
 * consortiaCombat and fund are STRING while the counts are INT. Convert them before comparing: as
 * strings, '900' sorts above '1000'.
 */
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
export class ConsortiaSendBroadcastPro extends request<ConsortiaSendBroadcastOkPro>() {}
export class ConsortiaSendBroadcastOkPro extends AbstractData.of({ coolTime: INT, broadFreeCount: INT }) {}
export class ConsortiaReceiveBossRewardPro extends request<ConsortiaReceiveBossRewardOkPro>().of({ bossId: BYTE }) {}
/**
 * Adds nothing to ItemData, so what was rewarded has to be read through the base class.
 */
export class ConsortiaReceiveBossRewardOkPro extends ItemData {}
export class ConsortiaGetRecommendConsortiaInfoPro extends question<ConsortiaGetRecommendConsortiaInfoOkPro>() {}
export class ConsortiaGetRecommendConsortiaInfoOkPro extends AbstractData.of({ consortiaId: INT, consortiaName: STRING }) {}
export class ConsortiaJoinRecommendConsortiaPro extends request<ConsortiaJoinRecommendConsortiaOkPro>().of({ consortiaId: INT }) {}
export class ConsortiaJoinRecommendConsortiaOkPro extends AbstractData {}
export class ConsortiaCallBossPro extends request<ConsortiaCallBossOkPro>().of({ bossId: BYTE, reset: BOOLEAN }) {}
/**
 * Repeats bossId from the request, so a reply can be matched to its boss without remembering the
 * call.
 */
export class ConsortiaCallBossOkPro extends AbstractData.of({ bossId: BYTE, fans: INT, status: BYTE, second: INT, resetTime: BYTE }) {}
export class ConsortiaUpgradeConsortiaPro extends request<ConsortiaUpgradeConsortiaOkPro>() {}
export class ConsortiaUpgradeConsortiaOkPro extends AbstractData.of({ consortiaLevel: INT, consortiaExp: STRING }) {}
/**
 * No request here names this class as its reply, despite the OkPro ending. The field is level,
 * where ConsortiaUpgradeConsortiaOkPro has consortiaLevel, so one handler cannot read both by the
 * same name.
 */
export class ConsortiaUpdateConsortiaLevelOkPro extends AbstractData.of({ level: INT }) {}
export class ConsortiaGetBossFightEmployeeIdsPro extends question<ConsortiaGetBossFightEmployeeIdsOkPro>() {}
export class ConsortiaGetBossFightEmployeeIdsOkPro extends AbstractData.of({ employeeIds: INTS }) {}
export class ConsortiaResetBossFightEmployeePro extends request<ConsortiaResetBossFightEmployeeOkPro>() {}
export class ConsortiaResetBossFightEmployeeOkPro extends AbstractData {}
export class ConsortiaGetBossTopListPro extends question<ConsortiaGetBossTopListOkPro>().of({ bossId: BYTE }) {}
export class ConsortiaGetBossTopListOkPro extends TopData.of({ topValue: INTS, consortiaRanks: INTS, consortiaNames: STRINGS, consortiaValues: INTS }) {}
export class ConsortiaGetChatRecordPro extends question<ConsortiaGetChatRecordOkPro>() {}
/**
 * param is one flat list for all records, and paramCount tells how many entries belong to each:
 * with counts 2 and 1, the first record takes param[0] and param[1], the second param[2]. The
 * question has no fields, so it cannot choose a page; curPage and totalPage are what the sender
 * reports.
 */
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
/**
 * Takes a cid, whereas ConsortiaInvitePro takes a playerId, so the value used to invite cannot be
 * reused to cancel.
 */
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

// The server knows no ids for these: they never travel.
export class ConsortiaGetConsortiaShopItemListPro extends question<ConsortiaGetConsortiaShopItemListOkPro>() {}
/**
 * donate is a single value, the rest are lists to be read at the same index. Keep id and itemId
 * apart: ConsortiaBuyConsortiaShopItemPro wants the id.
 */
export class ConsortiaGetConsortiaShopItemListOkPro extends AbstractData.of({ donate: INT, id: INTS, itemId: INTS, itemNum: INTS, salePrice: INTS, buymNum: INTS }) {}
export class ConsortiaBuyConsortiaShopItemPro extends request<ConsortiaBuyConsortiaShopItemOkPro>().of({ id: INT, itemNum: INT }) {}
export class ConsortiaBuyConsortiaShopItemOkPro extends AbstractData.of({ donate: INT, id: INT, itemNum: INT, buyItemNum: INT }) {}
export class ConsortiaInputShopItemPro extends request<ConsortiaInputShopItemOkPro>().of({ itemId: INT, itemNum: INT }) {}
export class ConsortiaInputShopItemOkPro extends AbstractData.of({ fund: STRING }) {}
export class ConsortiaGetInputRecordPro extends question<ConsortiaGetInputRecordOkPro>() {}
export class ConsortiaGetInputRecordOkPro extends AbstractData.of({ playerId: INTS, playerName: STRINGS, itemId: INTS, itemNum: INTS, recordTime: INTS }) {}
export class ConsortiaGetResInfoPro extends question<ConsortiaGetResInfoOkPro>().of({ consortiaId: INT }) {}
/**
 * Holds groups of lists that need not be equally long: the resItem lists, the player lists and
 * holdFortIds. Loop over each group by its own length.
 */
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
/**
 * The key is itemid in lower case, unlike itemId elsewhere, and property names are case-sensitive.
 */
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
/**
 * Adds playerIdForHelp, since litterTaskNum alone does not tell whose task is meant; the ask and
 * complete requests leave it out.
 */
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
/**
 * assistMaxTimes is one limit for the whole reply, while assistTimes has a value per entry: an
 * entry at 3 under a limit of 5 has 2 left.
 */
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
/**
 * time is a STRING here, unlike the numeric logTime and recordTime lists.
 */
export class ConsortiaAddTargetPro extends request<ConsortiaAddTargetOkPro>().of({ targetType: BYTE, name: STRING, cid: INT, time: STRING, planeNum: INT }) {}
export class ConsortiaAddTargetOkPro extends AbstractData {}
export class ConsortiaGetConsortiaEffectPro extends question<ConsortiaGetConsortiaEffectOkPro>().of({ consortiaId: INT }) {}
export class ConsortiaGetConsortiaEffectOkPro extends AbstractData.of({ effectIds: INTS }) {}

// Has to stay last: a class is not initialised in the namespace until its declaration has run. Any
// new export is handed over too, so keep helpers that are not messages unexported.
register('CONSORTIA', messages);
