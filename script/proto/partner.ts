import { AbstractData, ItemData } from './Base/AbstractData';
import { register } from './Base/ProtocolMap';
import { BOOLEAN, BYTE, BYTES, INT, INTS, STRING, STRINGS } from './Base/fields';
import * as messages from './partner';

export class PartnerGetPartnerInfoPro extends AbstractData.of({ partnerId: INTS }) {}
export class PartnerGetPartnerInfoOkPro extends AbstractData.of({
  partnerId: INTS,
  intimacy: INTS,
  charm: INTS,
  exp: INTS,
  relations: STRINGS,
  relationLevels: STRINGS,
  positions: INTS,
  wear: INTS,
  decorations: STRINGS,
  children: INTS,
  heartNums: INTS,
  eventNum: INT,
  childrenNum: INT,
}) {}
export class PartnerAddPartnerPro extends AbstractData.of({ partnerId: INT }) {}
export class PartnerAddPartnerOkPro extends AbstractData {}
export class PartnerSendPartnerGiftPro extends AbstractData.of({ partnerId: INT, itemId: INT, num: INT }) {}
export class PartnerSendPartnerGiftOkPro extends AbstractData {}
export class PartnerCommitPartnerEventPro extends AbstractData.of({ eventNum: INT }) {}
export class PartnerCommitPartnerEventOkPro extends AbstractData.of({ partnerIds: INTS, childrenIds: STRINGS }) {}
export class PartnerUsePartnerItemPro extends AbstractData.of({ partnerId: INT, itemId: INT }) {}
export class PartnerUsePartnerItemOkPro extends AbstractData {}
export class PartnerBuyPartnerGiftPro extends AbstractData.of({ itemId: INT, itemNum: INT }) {}
export class PartnerBuyPartnerGiftOkPro extends ItemData.of({ giftBuyNum: INT }) {}
export class PartnerUpgradePartnerPro extends AbstractData.of({ partnerId: INT }) {}
export class PartnerUpgradePartnerOkPro extends AbstractData.of({ partnerId: INT }) {}
export class PartnerUpStarPartnerPro extends AbstractData.of({ partnerId: INT }) {}
export class PartnerUpStarPartnerOkPro extends AbstractData {}
export class PartnerChangePartnerDecorationPro extends AbstractData.of({ partnerId: INT, decorationId: INT }) {}
export class PartnerChangePartnerDecorationOkPro extends AbstractData {}
export class PartnerHeartPartnerPro extends AbstractData.of({ partnerId: INT }) {}
export class PartnerHeartPartnerOkPro extends AbstractData.of({ addIntimacy: INT, addExp: INT, childrenId: INT }) {}
export class PartnerChangePartnerPositionPro extends AbstractData.of({ partnerId: INT, position: INT }) {}
export class PartnerChangePartnerPositionOkPro extends AbstractData.of({ partnerId: INT, position: INT }) {}
export class PartnerUpPartnerRelationPro extends AbstractData.of({ partnerId: INT, relationId: INT }) {}
export class PartnerUpPartnerRelationOkPro extends AbstractData {}
export class PartnerGetChildrenInfoPro extends AbstractData.of({ stage: BYTE }) {}
export class PartnerGetChildrenInfoOkPro extends AbstractData.of({
  ids: INTS,
  childrenIds: INTS,
  partnerIds: INTS,
  stages: BYTES,
  names: STRINGS,
  exp: INTS,
  baseIncomes: INTS,
  incomes: INTS,
  learns: INTS,
  mobilityIndex: INTS,
  mobilityInfos: STRINGS,
  otherIds: INTS,
  otherNames: STRINGS,
  otherChildrenIds: INTS,
  marryTimes: INTS,
  applyTimes: INTS,
  advCard: BOOLEAN,
}) {}
export class PartnerNameChildrenPro extends AbstractData.of({ id: INT, childrenId: INT, name: STRING, learn: INT }) {}
export class PartnerNameChildrenOkPro extends AbstractData {}
export class PartnerGrowChildrenPro extends AbstractData.of({ id: INT, childrenId: INT, learnNum: INT }) {}
export class PartnerGrowChildrenOkPro extends ItemData {}
export class PartnerSelectChildrenLifePro extends AbstractData.of({ id: INT, childrenId: INT, life: INT }) {}
export class PartnerSelectChildrenLifeOkPro extends ItemData {}
export class PartnerGetRecommendChildrenListPro extends AbstractData.of({ refresh: BOOLEAN, sex: BYTE }) {}
export class PartnerGetRecommendChildrenListOkPro extends AbstractData.of({
  refreshNum: INT,
  ids: INTS,
  childrenIds: INTS,
  names: STRINGS,
  incomes: INTS,
  playerIds: INTS,
  playerNames: STRINGS,
}) {}
export class PartnerGetPlayerChildrenListPro extends AbstractData.of({ playerId: INT }) {}
export class PartnerGetPlayerChildrenListOkPro extends AbstractData.of({ ids: INTS, childrenIds: INTS, names: STRINGS, incomes: INTS, playerIds: INTS, playerNames: STRINGS }) {}
export class PartnerApplyChildrenMarryPro extends AbstractData.of({ id: INT, childrenId: INT, otherId: INT, oid: INT, otherChildrenId: INT }) {}
export class PartnerApplyChildrenMarryOkPro extends AbstractData.of({ partnerId: INT }) {}
export class PartnerCancelChildrenMarryPro extends AbstractData.of({ id: INT, childrenId: INT }) {}
export class PartnerCancelChildrenMarryOkPro extends AbstractData {}
export class PartnerAgreeChildrenMarryPro extends AbstractData.of({ applyId: INT }) {}
export class PartnerAgreeChildrenMarryOkPro extends ItemData {}
export class PartnerRejectChildrenMarryPro extends AbstractData.of({ applyIds: INTS }) {}
export class PartnerRejectChildrenMarryOkPro extends AbstractData {}
export class PartnerGetChildrenApplyListPro extends AbstractData {}
export class PartnerGetChildrenApplyListOkPro extends AbstractData.of({
  applyIds: INTS,
  ids: INTS,
  childrenIds: INTS,
  playerIds: INTS,
  playerNames: STRINGS,
  otherChildrenIds: INTS,
  otherChildrenNames: STRINGS,
  otherIncomes: INTS,
}) {}
export class PartnerUseChildrenItemPro extends AbstractData.of({ id: INT, childrenId: INT, itemId: INT, itemNum: INT }) {}
export class PartnerUseChildrenItemOkPro extends AbstractData {}
export class PartnerGetChildrenDetailPro extends AbstractData.of({ playerId: INT, id: INT, childrenId: INT }) {}
export class PartnerGetChildrenDetailOkPro extends AbstractData.of({ playerId: INT, id: INT, childrenId: INT, partnerId: INT, baseIncome: INT, income: INT }) {}
export class PartnerSendPartnerRewardPro extends AbstractData.of({ receive: BOOLEAN }) {}

// The server knows no ids for these: they never travel.
export class PartnerShowPartnerPro extends AbstractData.of({ decorationId: INT }) {}
export class PartnerShowPartnerOkPro extends AbstractData {}

register('PARTNER', messages);
