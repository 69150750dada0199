/*
 * Declares the messages for buying partner gifts, upgrading, raising stars, rewards and showing a
 * partner. Requests name their reply class, and PartnerSendPartnerRewardPro has none tied to it.
 */
import { AbstractData, ItemData, request } from '../Base/AbstractData';
import { BOOLEAN, INT } from '../Base/fields';
import { register } from '../Base/ProtocolMap';
import * as messages from './partner';

export class PartnerBuyPartnerGiftPro extends request<PartnerBuyPartnerGiftOkPro>().of({ itemId: INT, itemNum: INT }) {}
export class PartnerBuyPartnerGiftOkPro extends ItemData.of({ giftBuyNum: INT }) {}
export class PartnerUpgradePartnerPro extends request<PartnerUpgradePartnerOkPro>().of({ partnerId: INT }) {}
export class PartnerUpgradePartnerOkPro extends AbstractData.of({ partnerId: INT }) {}
export class PartnerUpStarPartnerPro extends request<PartnerUpStarPartnerOkPro>().of({ partnerId: INT }) {}
/**
 * Unlike the upgrade reply, this one does not repeat partnerId, so the caller must remember which
 * partner it asked for.
 */
export class PartnerUpStarPartnerOkPro extends AbstractData {}
export class PartnerSendPartnerRewardPro extends AbstractData.of({ receive: BOOLEAN }) {}

// The server knows no ids for these: they never travel.
export class PartnerShowPartnerPro extends request<PartnerShowPartnerOkPro>().of({ decorationId: INT }) {}
export class PartnerShowPartnerOkPro extends AbstractData {}

register('PARTNER', messages);
