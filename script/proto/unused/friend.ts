/*
 * Declares the messages for looking up nearby players, complaining about a player, deleting an
 * invite, and comparing with or inspecting a friend. Questions name the reply that brings the data
 * back; the replies of the two requests carry no fields. The register call at the end hands the
 * exports over under FRIEND.
 */
import { AbstractData, ItemData, question, request } from '../Base/AbstractData';
import { BOOLEAN, BOOLEANS, BYTES, INT, INTS, STRING, STRINGS } from '../Base/fields';
import { register } from '../Base/ProtocolMap';
import * as messages from './friend';

/**
 * playerId is a list despite its singular name. The reply has a playerId list as well, so match
 * rows by id instead of relying on the order asked.
 */
export class FriendGetNearbyPlayerListPro extends question<FriendGetNearbyPlayerListOkPro>().of({ playerId: INTS }) {}
export class FriendGetNearbyPlayerListOkPro extends AbstractData.of({
  playerId: INTS,
  sex: INTS,
  realSex: INTS,
  headIconUrl: STRINGS,
  name: STRINGS,
  level: INTS,
  vipLevel: INTS,
  combat: INTS,
  isFriend: BOOLEANS,
}) {}
export class FriendGetNearbyPlayerInfoPro extends question<FriendGetNearbyPlayerInfoOkPro>().of({ playerId: INT }) {}
/**
 * combat is a STRING here but INTS in the list reply, so values from the two need converting
 * before they are compared.
 */
export class FriendGetNearbyPlayerInfoOkPro extends AbstractData.of({
  playerId: INT,
  roleId: INT,
  realSex: INT,
  headIconUrl: STRING,
  name: STRING,
  level: INT,
  vipLevel: INT,
  combat: STRING,
  province: STRING,
  city: STRING,
  age: INT,
  remark: STRING,
  headId: INT,
}) {}
export class FriendComplaintPlayerPro extends request<FriendComplaintPlayerOkPro>().of({ playerId: INT }) {}
export class FriendComplaintPlayerOkPro extends AbstractData {}
export class FriendDeleteFriendInvitePro extends request<FriendDeleteFriendInviteOkPro>().of({ playerId: INT }) {}
export class FriendDeleteFriendInviteOkPro extends AbstractData {}

// The server knows no ids for these: they never travel.
export class FriendContrastFriendPro extends question<FriendContrastFriendOkPro>().of({ friendId: INT, isRobot: BOOLEAN, areaId: INT }) {}
/**
 * Pairs each mine field with an other field of the same ending: mineCombatSkill 120 against
 * otherCombatSkill 90 is a lead of 30. The two totals are STRING and the parts INT, so convert a
 * total before doing arithmetic with it.
 */
export class FriendContrastFriendOkPro extends AbstractData.of({
  mineCombat: STRING,
  mineCombatEqipment: INT,
  mineCombatSkill: INT,
  mineCombatEmbed: INT,
  mineCombatTechnology: INT,
  mineCombatTitle: INT,
  mineCombatFashion: INT,
  mineCombatWind: INT,
  mineCombatJewelry: INT,
  mineCombatMilitary: INT,
  otherCombat: STRING,
  otherCombatEqipment: INT,
  otherCombatSkill: INT,
  otherCombatEmbed: INT,
  otherCombatTechnology: INT,
  otherCombatTitle: INT,
  otherCombatFashion: INT,
  otherCombatWind: INT,
  otherCombatJewelry: INT,
  otherCombatMilitary: INT,
  mineCombatSoul: INT,
  otherCombatSoul: INT,
  mineCombatLight: INT,
  otherCombatLight: INT,
  mineCombatPokedex: INT,
  otherCombatPokedex: INT,
}) {}
export class FriendGetFriendInfoPro extends question<FriendGetFriendInfoOkPro>().of({ friendId: INT, isRobot: BOOLEAN, areaId: INT }) {}
/**
 * isInused is INTS while isFriend and isRobot are BOOLEAN, so a strict comparison of its entries
 * with true never matches. The item, soul and bodyEmbed lists describe different things and may
 * differ in length; the player fields are single values.
 */
export class FriendGetFriendInfoOkPro extends ItemData.of({
  playerItemId: INTS,
  isInused: INTS,
  soulBodyType: INTS,
  soulEmbedPartType: INTS,
  soulEmbedSoulId: INTS,
  bodyType: INTS,
  bodyEmbedCount: INTS,
  bodyEmbedItemIds: INTS,
  bodyEmbedItemNames: STRINGS,
  bodyEmbedItemIcon: STRINGS,
  bodyEmbedItemQuality: INTS,
  bodyEmbedOtherInfo: BYTES,
  specialAttribute: STRINGS,
  playerId: INT,
  playerName: STRING,
  playerLevel: INT,
  playerProfession: INT,
  playerHeadUrl: STRING,
  playerHeadId: INT,
  playerVipLevel: INT,
  playerGuildName: STRING,
  attack: INT,
  defense: INT,
  hp: INT,
  playerCombat: STRING,
  isFriend: BOOLEAN,
  isRobot: BOOLEAN,
  playerAnimationIndexCode: STRINGS,
  isCrossFriend: BOOLEAN,
  nearbyTipMessages: STRING,
  militaryTitle: STRING,
  upMilitaryCombat: INT,
}) {}

register('FRIEND', messages);
