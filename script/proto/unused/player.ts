/*
 * Declares the messages about the player: pack items, promotion, time boxes, phone binding,
 * effects, map status, guides and opened functions. Requests and questions carry their input and
 * name a reply class, many of which build on ItemData to bring items back. Other classes extend
 * AbstractData or SingleItemData directly and have no reply type, so their handlers cannot count
 * on a preceding request. All exports go to register at the end.
 */
import { AbstractData, ItemData, question, request, SingleItemData } from '../Base/AbstractData';
import { BOOLEAN, BYTE, BYTES, INT, INTS, STRING, STRINGS } from '../Base/fields';
import { register } from '../Base/ProtocolMap';
import * as messages from './player';

export class PlayerGetPackListPro extends question<PlayerGetPackListOkPro>().of({ playerId: INT }) {}
/** playerItemId travels twice, here and in the base */
export class PlayerGetPackListOkPro extends ItemData.of({ playerItemId: INTS, buyTime: INTS, itemExp: INTS }) {}
export class PlayerSaleItemPro extends request<PlayerSaleItemOkPro>().of({ playerItemId: INT, itemId: INT, saleNum: INT }) {}
export class PlayerSaleItemOkPro extends AbstractData.of({ saleId: INT, saleNum: INT }) {}
export class PlayerGetPlayerItemNumPro extends question<PlayerGetPlayerItemNumOkPro>().of({ itemId: INTS, itemType: BYTES, itemSubType: BYTES }) {}
/**
 * itemNum holds strings, so convert before adding: '2' + '3' gives '23', not 5.
 */
export class PlayerGetPlayerItemNumOkPro extends AbstractData.of({ itemId: INTS, itemNum: STRINGS }) {}
export class PlayerFragmentsComposePro extends request<PlayerFragmentsComposeOkPro>().of({ playerItemId: INT, itemId: INT, composeNum: INT }) {}
export class PlayerFragmentsComposeOkPro extends ItemData {}
/**
 * No request here names this class as its reply, despite the OkPro ending, so it has to be handled
 * independently of any call.
 */
export class PlayerSendItemOkPro extends ItemData {}
export class PlayerGetPlayerPromotePro extends question<PlayerGetPlayerPromoteOkPro>() {}
/**
 * playerCombats is a single STRING despite its plural name; receive is the list.
 */
export class PlayerGetPlayerPromoteOkPro extends AbstractData.of({ playerCombats: STRING, maxPlayerCombats: STRING, receive: INTS }) {}
export class PlayerReceivePlayerPromotePro extends request<PlayerReceivePlayerPromoteOkPro>().of({ stageId: INT }) {}
export class PlayerReceivePlayerPromoteOkPro extends ItemData {}
export class PlayerAddTimeBoxPro extends request<PlayerAddTimeBoxOkPro>().of({ playerShopItemId: INT, shopItemId: INT, index: INT }) {}
export class PlayerAddTimeBoxOkPro extends AbstractData.of({ timeBoxTime: INT }) {}
export class PlayerReceiveTimeBoxPro extends request<PlayerReceiveTimeBoxOkPro>().of({ index: INT }) {}
/**
 * Use the value in timeBoxIndex, not the position in the list, to find a box: with timeBoxIndex 2,
 * 0 the first entry describes box 2. hourglassNum is one value for the whole reply.
 */
export class PlayerReceiveTimeBoxOkPro extends ItemData.of({
  hourglassNum: INT,
  timeBoxIndex: INTS,
  timeBoxType: INTS,
  timeBoxQuality: INTS,
  timeBoxOpenLevel: INTS,
  timeBoxItemName: STRINGS,
  timeBoxTime: INTS,
}) {}
export class PlayerPreviewDropContentPro extends question<PlayerPreviewDropContentOkPro>().of({ dropId: INT }) {}
export class PlayerPreviewDropContentOkPro extends ItemData {}
export class PlayerFunctionOpenPro extends AbstractData.of({ ids: INTS }) {}
export class PlayerNumEffectValuePro extends AbstractData.of({ effectId: INTS, effectValue: INTS }) {}

// The server knows no ids for these: they never travel.
export class PlayerChangePlayerInfoPro extends request<PlayerChangePlayerInfoOkPro>().of({ changeType: BYTE, profession: BYTE, headId: BYTE, profile: STRING }) {}
export class PlayerChangePlayerInfoOkPro extends AbstractData {}
export class PlayerGetPlayerDefendInfoPro extends question<PlayerGetPlayerDefendInfoOkPro>().of({ playerId: INT, isRobot: BOOLEAN }) {}
/**
 * playerShipId and shipId are separate ids for the same row, so a lookup has to use the matching
 * one.
 */
export class PlayerGetPlayerDefendInfoOkPro extends AbstractData.of({ playerShipId: INTS, shipId: INTS, shipLevel: INTS, shipRank: INTS }) {}
export class PlayerPhoneBindPro extends request<PlayerPhoneBindOkPro>().of({ code: STRING }) {}
/**
 * result is an INT, not a flag, so do not compare it strictly with true.
 */
export class PlayerPhoneBindOkPro extends ItemData.of({ result: INT }) {}
export class PlayerPhoneVerifyPro extends request<PlayerPhoneVerifyOkPro>().of({ phone: STRING }) {}
/**
 * nextTime and finishTime are strings here, while finishTime in PlayerSpeedUpOkPro is an INT.
 */
export class PlayerPhoneVerifyOkPro extends AbstractData.of({ phone: STRING, code: STRING, nextTime: STRING, finishTime: STRING }) {}
/**
 * Not the reply of PlayerPhoneVerifyPro, which names PlayerPhoneVerifyOkPro; the similar names are
 * easy to mix up.
 */
export class PlayerVerifyPhoneInfoOkPro extends AbstractData {}
export class PlayerSearchPlayerPro extends AbstractData.of({ playerId: INT, playerName: STRING }) {}
export class PlayerSharePro extends request<PlayerShareOkPro>().of({ playerId: INT, resId: INT }) {}
export class PlayerShareOkPro extends AbstractData.of({ shareNum: INT }) {}
/**
 * data is a bare list of numbers without names, so sender and receiver must agree on what each
 * position holds for a given syncDataType.
 */
export class PlayerSyncDataToClientPro extends AbstractData.of({ syncDataType: BYTE, data: INTS }) {}
export class PlayerSyncVipExpirePro extends AbstractData {}
/**
 * An entry is split over two lists, key[0] going with value[0], so add to both together. Values
 * are strings, so numbers and objects must be turned into text first.
 */
export class PlayerUpdateClientJsonPro extends request<PlayerUpdateClientJsonOkPro>().of({ key: STRINGS, value: STRINGS }) {}
export class PlayerUpdateClientJsonOkPro extends AbstractData {}
export class PlayerUpgradeMilitaryPro extends request<PlayerUpgradeMilitaryOkPro>().of({ military: INT }) {}
export class PlayerUpgradeMilitaryOkPro extends AbstractData {}
export class PlayerCardInfoPro extends question<PlayerCardInfoOkPro>().of({ playerId: INT }) {}
export class PlayerCardInfoOkPro extends AbstractData.of({ playerId: INT, name: STRING, roleId: INT, friendState: BYTE, employeeNum: INT, isInvite: BOOLEAN, guide: BOOLEAN }) {}
/**
 * Declares its item lists itself and does not extend ItemData, so code that accepts ItemData by
 * instanceof will not pick it up.
 */
export class PlayerSendDropCellVoPro extends AbstractData.of({
  itemId: INTS,
  itemNum: INTS,
  itemStats: INTS,
  newItemId: INTS,
  newItemNum: INTS,
  newItemType: INTS,
  expEmployee: INT,
}) {}
export class PlayerSendEffectListPro extends AbstractData.of({ effectType: BYTES, numberValue: INTS, percentValue: INTS, viceClass: STRINGS }) {}
/**
 * Built on SingleItemData with scalar fields, so one message describes one item and a change to
 * several items needs several messages.
 */
export class PlayerSendPlayerItemInfoPro extends SingleItemData.of({ playerItemId: INT, itemNum: INT, act: BYTE }) {}
export class PlayerSendPlayerResOutputPro extends AbstractData.of({ resOutPut: INTS }) {}
export class PlayerSpeedUpPro extends request<PlayerSpeedUpOkPro>().of({ speedUpType: BYTE, finishNow: BOOLEAN, freeFinish: BOOLEAN, itemId: INT, itemNum: INT, targetId: INT }) {}
export class PlayerSpeedUpOkPro extends AbstractData.of({ finishTime: INT }) {}
export class PlayerSyncBuffTimeOutPro extends AbstractData.of({ buffType: BYTE }) {}
export class PlayerUseOptionItemPro extends request<PlayerUseOptionItemOkPro>().of({ itemId: INT, useNum: INT, chooseIds: INTS }) {}
export class PlayerUseOptionItemOkPro extends ItemData {}
export class PlayerFuncOpendPro extends AbstractData.of({ funcOpends: INTS, openTime: STRINGS, endTime: STRINGS, roseNum: INT }) {}
export class PlayerNewFuncOpenPro extends AbstractData.of({ newFuncs: INTS }) {}
export class PlayerGetMapStatusListPro extends question<PlayerGetMapStatusListOkPro>() {}
export class PlayerGetMapStatusListOkPro extends AbstractData.of({ mapIds: INTS, mapStatus: INTS, enterStatus: INTS, time: STRINGS }) {}
/**
 * The string 'isGet' repeats the name of the boolean field below it, so renaming the field means
 * changing both.
 */
export class PlayerGetOffAwardPro extends request<PlayerGetOffAwardOkPro>('isGet').of({ isGet: BOOLEAN, awardIndex: INT }) {}
export class PlayerGetOffAwardOkPro extends ItemData {}
export class PlayerTriggerGuidePro extends request<PlayerTriggerGuideOkPro>().of({ guideId: INT, step: INT, isLastStep: BOOLEAN, idfa: STRING, channel: INT }) {}
export class PlayerTriggerGuideOkPro extends AbstractData {}

// Runs after the declarations above so that the namespace is complete when register receives it.
register('PLAYER', messages);
