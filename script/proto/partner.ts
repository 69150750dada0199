import { AbstractData, ItemData, question, request, step } from './Base/AbstractData';
import { BOOLEAN, BYTE, BYTES, INT, INTS, STRING, STRINGS } from './Base/fields';
import { register } from './Base/ProtocolMap';
import * as messages from './partner';

/** an empty list asks for all beauties */
export class PartnerGetPartnerInfoPro extends question<PartnerGetPartnerInfoOkPro>().of({ partnerId: INTS }) {}
/** Records of the beauties in lists side by side; bonds, their levels and the skins are joined by "|". */
export class PartnerGetPartnerInfoOkPro extends AbstractData.of({
  partnerId: INTS,
  intimacy: INTS,
  charm: INTS,
  exp: INTS,
  relations: STRINGS,
  relationLevels: STRINGS,
  positions: INTS,
  /** the skin she wears, or 0 */
  wear: INTS,
  decorations: STRINGS,
  children: INTS,
  /** how often she was doted on, which sets the price */
  heartNums: INTS,
  /** the player's energy for summons, and free places for children */
  eventNum: INT,
  childrenNum: INT,
}) {}
/** the first beauty, whom the player chooses */
export class PartnerAddPartnerPro extends request<PartnerAddPartnerOkPro>().of({ partnerId: INT }) {}
export class PartnerAddPartnerOkPro extends AbstractData {}
export class PartnerSendPartnerGiftPro extends step<PartnerSendPartnerGiftOkPro>().of({ partnerId: INT, itemId: INT, num: INT }) {}
export class PartnerSendPartnerGiftOkPro extends AbstractData {}
/** 1 for one summon, -1 to use up the energy */
export class PartnerCommitPartnerEventPro extends request<PartnerCommitPartnerEventOkPro>().of({ eventNum: INT }) {}
/** whom the player met, and the children that were born; an empty text is none */
export class PartnerCommitPartnerEventOkPro extends AbstractData.of({ partnerIds: INTS, childrenIds: STRINGS }) {}
export class PartnerUsePartnerItemPro extends step<PartnerUsePartnerItemOkPro>().of({ partnerId: INT, itemId: INT }) {}
export class PartnerUsePartnerItemOkPro extends AbstractData {}
export class PartnerChangePartnerDecorationPro extends request<PartnerChangePartnerDecorationOkPro>().of({ partnerId: INT, decorationId: INT }) {}
export class PartnerChangePartnerDecorationOkPro extends AbstractData {}
/** dotes on a beauty */
export class PartnerHeartPartnerPro extends request<PartnerHeartPartnerOkPro>().of({ partnerId: INT }) {}
/** childrenId above 0: a child is born */
export class PartnerHeartPartnerOkPro extends AbstractData.of({ addIntimacy: INT, addExp: INT, childrenId: INT }) {}
export class PartnerChangePartnerPositionPro extends request<PartnerChangePartnerPositionOkPro>().of({ partnerId: INT, position: INT }) {}
export class PartnerChangePartnerPositionOkPro extends AbstractData.of({ partnerId: INT, position: INT }) {}
export class PartnerUpPartnerRelationPro extends request<PartnerUpPartnerRelationOkPro>().of({ partnerId: INT, relationId: INT }) {}
export class PartnerUpPartnerRelationOkPro extends AbstractData {}
/** 1 the growing ones, 2 the adults */
export class PartnerGetChildrenInfoPro extends question<PartnerGetChildrenInfoOkPro>().of({ stage: BYTE }) {}
/** Records of children in lists side by side, each with the stage that it has reached. */
export class PartnerGetChildrenInfoOkPro extends AbstractData.of({
  /** the child's own id, and its kind */
  ids: INTS,
  childrenIds: INTS,
  partnerIds: INTS,
  stages: BYTES,
  /** empty until it is named */
  names: STRINGS,
  exp: INTS,
  baseIncomes: INTS,
  incomes: INTS,
  /** schooling: 1 free, 2 private, 3 public */
  learns: INTS,
  mobilityIndex: INTS,
  /** vitality, next recovery and cap joined by "|" */
  mobilityInfos: STRINGS,
  /** the family it married into; 0 not married, below 0 stays single */
  otherIds: INTS,
  otherNames: STRINGS,
  otherChildrenIds: INTS,
  marryTimes: INTS,
  /** when its proposal lapses, or 0 */
  applyTimes: INTS,
  /** the player has the lifelong card */
  advCard: BOOLEAN,
}) {}
export class PartnerNameChildrenPro extends request<PartnerNameChildrenOkPro>().of({ id: INT, childrenId: INT, name: STRING, learn: INT }) {}
export class PartnerNameChildrenOkPro extends AbstractData {}
/** learnNum is the number of steps */
export class PartnerGrowChildrenPro extends step<PartnerGrowChildrenOkPro>().of({ id: INT, childrenId: INT, learnNum: INT }) {}
export class PartnerGrowChildrenOkPro extends ItemData {}
/** 1 stays single, 2 seeks marriage */
export class PartnerSelectChildrenLifePro extends request<PartnerSelectChildrenLifeOkPro>().of({ id: INT, childrenId: INT, life: INT }) {}
export class PartnerSelectChildrenLifeOkPro extends ItemData {}
/** refresh draws others */
export class PartnerGetRecommendChildrenListPro extends request<PartnerGetRecommendChildrenListOkPro>('refresh').of({ refresh: BOOLEAN, sex: BYTE }) {}
export class PartnerGetRecommendChildrenListOkPro extends AbstractData.of({
  refreshNum: INT,
  ids: INTS,
  childrenIds: INTS,
  names: STRINGS,
  incomes: INTS,
  playerIds: INTS,
  playerNames: STRINGS,
}) {}
export class PartnerGetPlayerChildrenListPro extends question<PartnerGetPlayerChildrenListOkPro>().of({ playerId: INT }) {}
export class PartnerGetPlayerChildrenListOkPro extends AbstractData.of({ ids: INTS, childrenIds: INTS, names: STRINGS, incomes: INTS, playerIds: INTS, playerNames: STRINGS }) {}
/** proposes the child id to the child oid of the player otherId */
export class PartnerApplyChildrenMarryPro extends request<PartnerApplyChildrenMarryOkPro>().of({ id: INT, childrenId: INT, otherId: INT, oid: INT, otherChildrenId: INT }) {}
export class PartnerApplyChildrenMarryOkPro extends AbstractData.of({ partnerId: INT }) {}
export class PartnerCancelChildrenMarryPro extends request<PartnerCancelChildrenMarryOkPro>().of({ id: INT, childrenId: INT }) {}
export class PartnerCancelChildrenMarryOkPro extends AbstractData {}
export class PartnerAgreeChildrenMarryPro extends request<PartnerAgreeChildrenMarryOkPro>().of({ applyId: INT }) {}
export class PartnerAgreeChildrenMarryOkPro extends ItemData {}
export class PartnerRejectChildrenMarryPro extends request<PartnerRejectChildrenMarryOkPro>().of({ applyIds: INTS }) {}
export class PartnerRejectChildrenMarryOkPro extends AbstractData {}
export class PartnerGetChildrenApplyListPro extends question<PartnerGetChildrenApplyListOkPro>() {}
/** proposals received: the own child, then who asks for it */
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
export class PartnerUseChildrenItemPro extends request<PartnerUseChildrenItemOkPro>().of({ id: INT, childrenId: INT, itemId: INT, itemNum: INT }) {}
export class PartnerUseChildrenItemOkPro extends AbstractData {}
export class PartnerGetChildrenDetailPro extends question<PartnerGetChildrenDetailOkPro>().of({ playerId: INT, id: INT, childrenId: INT }) {}
export class PartnerGetChildrenDetailOkPro extends AbstractData.of({ playerId: INT, id: INT, childrenId: INT, partnerId: INT, baseIncome: INT, income: INT }) {}

register('PARTNER', messages);
