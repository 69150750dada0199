import { storage } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { redDotType, Stage, School, Life } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { receive, send } from '../../network/talk';
import { AccountGetAllRedPointsOkPro, AccountRedPointPushPro } from '../../proto/account';
import {
  PartnerAgreeChildrenMarryPro,
  PartnerApplyChildrenMarryPro,
  PartnerCancelChildrenMarryPro,
  PartnerGetChildrenApplyListPro,
  PartnerGetChildrenDetailPro,
  PartnerGetChildrenInfoOkPro,
  PartnerGetChildrenInfoPro,
  PartnerGetPlayerChildrenListPro,
  PartnerGetRecommendChildrenListPro,
  PartnerGrowChildrenPro,
  PartnerNameChildrenPro,
  PartnerRejectChildrenMarryPro,
  PartnerSelectChildrenLifePro,
  PartnerUseChildrenItemPro,
} from '../../proto/partner';
import { PurchasePayReceiveOkPro } from '../../proto/purchase';
import { leadTo } from '../../screens/ways';
import { recordAt } from '../../utils/columns';
import { modelOf } from '../modelOf';
import { player } from '../player/PlayerInfoModel';
import { RedDotControl } from '../redDot/RedDotControl';
import { type ChildrenInfo, ChildrenVO, type ChildRef } from './ChildrenVO';
import { slotList } from './slots';

/** on the device: 1 when the player wants to hear of no proposals */
const REFUSES = 'ChoseChildrenMessage';

/** All children of the player. The server tells of them at the login, and of each change in them, unasked. */
export class OffspringModel {
  allChildrenMap = new Map<number, ChildrenVO>();
  /** by their beds */
  allunderageChildren: (ChildrenVO | undefined)[] = [];
  /** these and the following in the order of their birth */
  alladultdChildren: ChildrenVO[] = [];
  marriedChildren: ChildrenVO[] = [];
  unmarriedChildren: ChildrenVO[] = [];
  /** single for life */
  diealoneChildren: ChildrenVO[] = [];
  /** coins a second of all adults */
  countIncome = 0;
  /** who is on show in the nursery: what children use from the bag is his */
  curChildrenData?: ChildrenVO;
  /** the player has the lifelong card, which lets a child take many lessons at once */
  advCard = false;

  constructor() {
    receive(PartnerGetChildrenInfoOkPro, this.setData, this);
    // it may have been the lifelong card
    receive(PurchasePayReceiveOkPro, () => this.onGetChildrenInfo(Stage.Underage), this);
    receive(AccountGetAllRedPointsOkPro, this.hushProposals, this);
    receive(AccountRedPointPushPro, this.hushProposals, this);
  }
  /** Who wants to hear of no proposals isn't called to them: the server doesn't know. */
  private hushProposals() {
    if (this.getChoseChildrenMessage()) RedDotControl.interest.redClose(redDotType.Marriage);
  }

  setData(news: PartnerGetChildrenInfoOkPro) {
    this.advCard = news.advCard;
    news.ids.forEach((id, place) => {
      const info = infoAt(news, place),
        known = this.allChildrenMap.get(id),
        config = ConfigHelper.getChildrenConfig(info.childrenId);
      if (known) Object.assign(known.data, info);
      else if (config) this.allChildrenMap.set(id, new ChildrenVO(config, info));
    });
    this.setChildrenList();
    this.setAdultdChildrenList();
  }
  private setChildrenList() {
    this.allunderageChildren = slotList().map(() => undefined);
    for (const child of this.allChildrenMap.values())
      if (child.data.stage === Stage.Underage) this.allunderageChildren[child.data.mobilityIndex] = child;
    RedDotControl.interest.opeRedDot(redDotType.Offspring, this.allunderageChildren.some(isWaiting));
    EventMgr.raiseEvent(GameEvent.CHILDREN_DATA_UPDATE);
  }
  private setAdultdChildrenList() {
    const adults = [...this.allChildrenMap.values()]
      .filter(({ data }) => data.stage === Stage.Adult)
      .sort((one, other) => one.data.id - other.data.id);
    this.alladultdChildren = adults;
    this.marriedChildren = adults.filter(({ data }) => data.otherId > 0);
    this.unmarriedChildren = adults.filter(({ data }) => data.otherId === 0);
    this.diealoneChildren = adults.filter(({ data }) => data.otherId < 0);
    this.countIncome = adults.reduce((sum, { data }) => sum + (data.baseIncome || data.income), 0);
    EventMgr.raiseEvent(GameEvent.ADULTD_DATA_UPDATE);
  }

  /** whether the player wants to hear of no proposals */
  getChoseChildrenMessage() {
    return Number(storage.get(REFUSES) ?? 0);
  }
  setChoseChildrenMessage(refuses: number) {
    storage.set(REFUSES, `${refuses}`);
  }

  onGetChildrenInfo(stage: Stage) {
    return send(PartnerGetChildrenInfoPro, { stage });
  }
  onNameChildren(child: ChildrenVO, name: string, learn: School) {
    return send(PartnerNameChildrenPro, { ...named(child), name, learn });
  }
  onGrowChildren(child: ChildrenVO, learnNum: number) {
    return send(PartnerGrowChildrenPro, { ...named(child), learnNum });
  }
  onSelectChildrenLife(child: ChildrenVO, life: Life) {
    return send(PartnerSelectChildrenLifePro, { ...named(child), life })?.answered(() =>
      this.leaveNursery(child),
    );
  }
  /** A server may tell of adults only when it is asked for them. */
  private leaveNursery({ data: { id, stage } }: ChildrenVO) {
    if (stage !== Stage.Underage) return;
    this.allChildrenMap.delete(id);
    this.setChildrenList();
  }
  /** candidates for a child; `refresh` draws others */
  onGetRecommendChildrenList({ config }: ChildrenVO, refresh: boolean) {
    return send(PartnerGetRecommendChildrenListPro, { refresh, sex: config.sex === 1 ? 2 : 1 });
  }
  onGetPlayerChildrenList(playerId: number) {
    return send(PartnerGetPlayerChildrenListPro, { playerId });
  }
  /** proposes a child to another one */
  onApplyChildrenMarry(child: ChildrenVO, { playerId, id, childrenId }: ChildRef) {
    return send(PartnerApplyChildrenMarryPro, {
      ...named(child),
      otherId: playerId,
      oid: id,
      otherChildrenId: childrenId,
    });
  }
  onCancelChildrenMarry(child: ChildrenVO) {
    return send(PartnerCancelChildrenMarryPro, named(child))?.answered(() => {
      child.data.applyTime = 0;
      this.setAdultdChildrenList();
    });
  }
  onAgreeChildrenMarry(applyId: number) {
    return send(PartnerAgreeChildrenMarryPro, { applyId });
  }
  onRejectChildrenMarry(applyIds: number[]) {
    return send(PartnerRejectChildrenMarryPro, { applyIds });
  }
  onGetChildrenApplyList() {
    return send(PartnerGetChildrenApplyListPro);
  }
  /** Something good for the child on show. While none grows up there, the way leads to the nursery. */
  onUseChildrenItem(itemId: number, itemNum: number) {
    const child = this.curChildrenData;
    if (!child || child.isGrown || !this.allunderageChildren.includes(child))
      return leadTo(UIID.UIOffspringMainView);
    return send(PartnerUseChildrenItemPro, { ...named(child), itemId, itemNum });
  }
  onGetChildrenDetail({ playerId, id, childrenId }: ChildRef) {
    return send(PartnerGetChildrenDetailPro, { playerId, id, childrenId });
  }
}
const named = ({ data: { id, childrenId } }: ChildrenVO) => ({ id, childrenId });
/** it has no name yet, has to choose its life, or is rested and could learn */
const isWaiting = (child?: ChildrenVO) =>
  !!child && (!child.data.name || child.isGrown || child.vitality.ready >= child.vitality.most);

export const infoAt = (news: PartnerGetChildrenInfoOkPro, place: number): ChildrenInfo =>
  recordAt(
    news,
    place,
    'id childrenId partnerId stage name exp baseIncome income learn mobilityIndex mobilityInfo otherId otherName otherChildrenId marryTime applyTime',
  );

export const offspring = modelOf(OffspringModel);
/** a child of the player, as lists and head cells name it */
export const refOf = ({ data: { id, childrenId, name } }: ChildrenVO): ChildRef => ({
  id,
  childrenId,
  name,
  playerId: player().playerInfo.playerId,
});
