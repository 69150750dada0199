import { AbstractData, ItemData, note, question, request, step } from './Base/AbstractData';
import { BOOLEAN, BOOLEANS, BYTE, INT, INTS, STRING, STRINGS } from './Base/fields';
import { register } from './Base/ProtocolMap';
import * as messages from './player';

export class PlayerGetPlayerInfoPro extends question<PlayerGetPlayerInfoOkPro>().of({ playerId: INT, isRobot: BOOLEAN }) {}
/** message is the player's declaration */
export class PlayerGetPlayerInfoOkPro extends AbstractData.of({ playerInfoJson: STRING, message: STRING, currPointsId: INT }) {}
/** nameType 1 the player, 2 the sect */
export class PlayerRenamePro extends request<PlayerRenameOkPro>().of({ nameType: INT, newName: STRING }) {}
export class PlayerRenameOkPro extends AbstractData.of({ nameType: INT, newName: STRING }) {}
/** playerItemId 0 leaves the choice of the bag entry to the server */
export class PlayerUseItemPro extends request<PlayerUseItemOkPro>().of({ playerItemId: INT, itemId: INT, useNum: INT }) {}
export class PlayerUseItemOkPro extends ItemData.of({ realUseNum: INT, effectMsg: STRING, effectValue: INT, effectType: INT, timeOut: INT }) {}
export class PlayerGetPlayerDecorationPro extends question<PlayerGetPlayerDecorationOkPro>() {}
/** using: head, frame, title, bubble. An expireTimes of 0 says that the decoration is not owned */
export class PlayerGetPlayerDecorationOkPro extends AbstractData.of({ using: INTS, decorations: INTS, expireTimes: INTS, condition: BOOLEANS }) {}
/** switches an option, see Checkbox */
export class PlayerUpdateStatePro extends note<PlayerUpdateStateOkPro>().of({ stateId: BYTE, change: BOOLEAN }) {}
export class PlayerUpdateStateOkPro extends AbstractData.of({ states: INTS }) {}
export class PlayerUpdateVipInfoPro extends AbstractData.of({ oldVipLevel: INT, vipLevel: INT, vipExp: INT }) {}
/** pushed whenever one of these values changes, and always complete */
export class PlayerUpdatePlayerInfoPro extends AbstractData.of({
  exp: STRING,
  level: INT,
  combat: STRING,
  consortiaId: INT,
  defendEmployeeIds: INTS,
  moneyId: INT,
  moneyGold: STRING,
  coinItemId: INTS,
  coinItemNum: STRINGS,
  vipLevel: INT,
  vipExp: INT,
  rechargeNum: INT,
  pointId: INT,
  /** spirit stones a second, without the children's share */
  mineIncome: INT,
  childrenIncome: INT,
  /** 0 or less: has never paid */
  realRechargeNum: INT,
  gmLevel: INT,
  prestigeNum: INT,
  privileges: INTS,
}) {}
/** opens choice boxes: how many go to each option, and the options' goods, both joined by "|" */
export class PlayerSelectItemPro extends request<PlayerSelectItemOkPro>().of({ itemId: INT, selectNum: STRING, selectItem: STRING }) {}
export class PlayerSelectItemOkPro extends ItemData {}
export class PlayerVipExpFirstLoginPro extends request<PlayerVipExpFirstLoginOkPro>() {}
export class PlayerVipExpFirstLoginOkPro extends ItemData {}
/** level is the present one */
export class PlayerUpgradePlayerLevelPro extends request<PlayerUpgradePlayerLevelOkPro>().of({ level: INT }) {}
export class PlayerUpgradePlayerLevelOkPro extends ItemData.of({ newLevel: INT }) {}
/** a new declaration */
export class PlayerUpdatePlayerMessagePro extends request<PlayerUpdatePlayerMessageOkPro>().of({ message: STRING }) {}
export class PlayerUpdatePlayerMessageOkPro extends AbstractData.of({ newMessage: STRING }) {}
/** today's reward of the sect level */
export class PlayerReceivePlayerLevelPro extends request<PlayerReceivePlayerLevelOkPro>() {}
export class PlayerReceivePlayerLevelOkPro extends ItemData.of({ status: INT }) {}
/** a guide is done or has passed its checkpoint; 0 after each role login */
export class PlayerRecordPlayerGuidePro extends note<PlayerRecordPlayerGuideOkPro>().of({ guideId: INT }) {}
export class PlayerRecordPlayerGuideOkPro extends AbstractData.of({ guideId: INT }) {}
export class PlayerGetPlayPreviewInfoPro extends question<PlayerGetPlayPreviewInfoOkPro>() {}
/** every preview in the order of its table, and whether its reward is taken */
export class PlayerGetPlayPreviewInfoOkPro extends AbstractData.of({ playIds: INTS, receives: BOOLEANS }) {}
export class PlayerReceivePlayPreviewPro extends request<PlayerReceivePlayPreviewOkPro>().of({ playId: INT }) {}
export class PlayerReceivePlayPreviewOkPro extends ItemData {}
export class PlayerGetPlayerLevelRewardListPro extends question<PlayerGetPlayerLevelRewardListOkPro>() {}
export class PlayerGetPlayerLevelRewardListOkPro extends AbstractData.of({
  monthlyCard: BOOLEAN,
  /** the packs, each with its taken rewards: ordinary, and for the month card */
  levels: INTS,
  receive1: BOOLEANS,
  receive2: BOOLEANS,
  /** when the pack's offers end, in epoch seconds */
  endTimes: INTS,
  /** offers already bought, joined by "|" */
  shopIds: STRINGS,
}) {}
export class PlayerReceivePlayerLevelRewardPro extends request<PlayerReceivePlayerLevelRewardOkPro>().of({ level: INT }) {}
export class PlayerReceivePlayerLevelRewardOkPro extends ItemData {}
/** seconds away, and the income earned meanwhile */
export class PlayerSendOffTimeIncomePro extends AbstractData.of({ offTime: INT, receiveNow: STRING }) {}
export class PlayerReceiveOffTimeIncomePro extends request<PlayerReceiveOffTimeIncomeOkPro>() {}
export class PlayerReceiveOffTimeIncomeOkPro extends ItemData {}
/** Bag entries that changed. Counts are totals; 0 removes the entry. The states are JSON. */
export class PlayerUpdateItemInfoPro extends AbstractData.of({ playerItemIds: INTS, itemIds: INTS, itemNums: INTS, extraJsons: STRINGS }) {}
/** activeType 1 activates a decoration, 2 puts it on */
export class PlayerChangeIconPro extends request<PlayerChangeIconOkPro>().of({ activeType: INT, iconId: INT }) {}
export class PlayerChangeIconOkPro extends AbstractData {}
export class PlayerGetBattlePassPro extends question<PlayerGetBattlePassOkPro>().of({ activityId: INT }) {}
export class PlayerGetBattlePassOkPro extends AbstractData.of({
  activityId: INT,
  level: INT,
  /** experience within the level */
  score: INT,
  /** 0 until the premium track is bought */
  target: INT,
  /** taken rewards from level 1 on, ordinary and premium */
  receive1: BOOLEANS,
  receive2: BOOLEANS,
  /** the tasks; a status is 1 under way, 2 done, 3 taken */
  contentId: INTS,
  status: INTS,
  now: STRINGS,
  need: STRINGS,
}) {}
/** level -1 takes all rewards that are due */
export class PlayerReceiveBattlePassPro extends request<PlayerReceiveBattlePassOkPro>().of({ activityId: INT, level: INT }) {}
export class PlayerReceiveBattlePassOkPro extends ItemData {}
export class PlayerGetPlayerGeniusInfoPro extends question<PlayerGetPlayerGeniusInfoOkPro>() {}
export class PlayerGetPlayerGeniusInfoOkPro extends AbstractData.of({ currGeniusId: INTS, currGeniusLevel: INTS, geniusNum: INT }) {}
export class PlayerUpPlayerGeniusLevelPro extends step<PlayerUpPlayerGeniusLevelOkPro>().of({ geniusId: STRINGS, upLevel: STRINGS }) {}
export class PlayerUpPlayerGeniusLevelOkPro extends AbstractData {}
export class PlayerResetPlayerGeniusPro extends request<PlayerResetPlayerGeniusOkPro>() {}
export class PlayerResetPlayerGeniusOkPro extends AbstractData {}
/** level is the number of levels to buy */
export class PlayerBuyBattlePassLevelPro extends request<PlayerBuyBattlePassLevelOkPro>().of({ activityId: INT, level: INT }) {}
export class PlayerBuyBattlePassLevelOkPro extends AbstractData {}
/** welcomes a new role with a gift */
export class PlayerSendCreateRoleGiftPro extends AbstractData {}

register('PLAYER', messages);
