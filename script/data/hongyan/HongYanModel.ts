import { timers } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { ConfigManager } from '../../config/ConfigManager';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { redDotType, Tunable } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { receive, send } from '../../network/talk';
import {
  PartnerAddPartnerPro,
  PartnerChangePartnerDecorationPro,
  PartnerChangePartnerPositionPro,
  PartnerCommitPartnerEventPro,
  PartnerGetPartnerInfoOkPro,
  PartnerGetPartnerInfoPro,
  PartnerHeartPartnerPro,
  PartnerSendPartnerGiftPro,
  PartnerUpPartnerRelationPro,
  PartnerUsePartnerItemPro,
} from '../../proto/partner';
import { PlayerUpdatePlayerInfoPro } from '../../proto/player';
import { presently } from '../../screens/presently';
import { uiManager } from '../../screens/UIManager';
import { recordAt } from '../../utils/columns';
import { getGood } from '../bag/goods';
import { modelOf } from '../modelOf';
import { player } from '../player/PlayerInfoModel';
import { plots } from '../plot/PlotModel';
import { RedDotControl } from '../redDot/RedDotControl';
import { type MetPartner, type PartnerInfo, PartnerVO } from './PartnerVO';

/** seconds from the news of beauties to the redrawing of their screens: the reply that follows is in by then */
const PAUSE = 0.3,
  /** PlayPreviewConfig row: from its level on the player meets his first beauty */
  PREVIEW = 2;

/** All beauties of the game. The server tells of those whom the player has met, and of each change in them, unasked. */
export class HongYanModel {
  /** by their id, in the order of the table; empty until the server has told of them */
  allPartnerMap = new Map<number, PartnerVO>();
  /** what has changed in each when something changed last: intimacy, charm and experience joined by "|" */
  attributesMap = new Map<number, string>();
  /** the dearest first */
  alreadyOwnedPartner: MetPartner[] = [];
  alreadyNoPartner: PartnerVO[] = [];
  /** the last news, with the energy for summons and the free places for children */
  partnerData = new PartnerGetPartnerInfoOkPro();

  /** whose page the player looks at: what names nobody is for her */
  partnerId = 0;
  /** whom the last summons has brought, and the children born with it, until their screen has shown them */
  partnerIds: number[] = [];
  childrenIds: string[] = [];
  /** a summons is under way, from its request until its results are closed */
  isSummons = false;
  /** it spends all energy at once */
  isFast = false;

  constructor() {
    receive(PartnerGetPartnerInfoOkPro, this.setData, this);
    receive(PlayerUpdatePlayerInfoPro, this.askOnce, this);
    for (const event of [GameEvent.ADDITION_PARTNER, GameEvent.EMPLOY_DATA_UPDATE])
      EventMgr.addEventListener(event, this.getAdditionRed, this);
    EventMgr.addEventListener(
      GameEvent.ADDITION_PARTNER,
      () => this.allPartnerMap.size && this.getRedDotInit(),
      this,
    );
    EventMgr.addEventListener(GameEvent.PLOT_FINISH, this.onOpenChose, this);
  }
  private askOnce() {
    if (!this.allPartnerMap.size) this.getPartnerInfo([]);
  }

  get itemIds() {
    return ConfigHelper.getDispersionConfig(Tunable.BeautyGifts)!.value1.split('|');
  }

  setData(news: PartnerGetPartnerInfoOkPro) {
    const isFirst = !this.allPartnerMap.size;
    this.partnerData = news;
    if (isFirst)
      for (const row of ConfigManager.getConfig('PartnerConfig')!)
        this.allPartnerMap.set(row.id, new PartnerVO(row));
    for (const [id, partner] of this.allPartnerMap) {
      const place = news.partnerId.indexOf(id);
      if (place < 0) continue;
      const isNew = !partner.data;
      this.update(partner, infoAt(news, place));
      if (isNew && !isFirst) presently(UIID.UIGetNewPartner, id);
    }
    this.setPartnerList();
    timers.once(() => EventMgr.raiseEvent(GameEvent.PARTNER_DATA_UPDATE), PAUSE);
    this.onOpenChose();
    this.getRedDotInit();
  }
  private update(partner: PartnerVO, info: PartnerInfo) {
    const { data } = partner,
      changes = (['intimacy', 'charm', 'exp'] as const).map(name => info[name] - (data?.[name] ?? 0));
    // who only asks again changes nothing, and a result may still wait to be shown
    if (changes.some(Boolean)) this.attributesMap.set(info.partnerId, changes.join('|'));
    partner.lockState = 1;
    if (data) Object.assign(data, info);
    else partner.data = info;
  }
  private setPartnerList() {
    const all = [...this.allPartnerMap.values()];
    this.alreadyOwnedPartner = all
      .filter((partner): partner is MetPartner => !!partner.data)
      .sort((one, other) => other.data.intimacy - one.data.intimacy);
    this.alreadyNoPartner = all.filter(({ data }) => !data);
    this.getAdditionRed();
  }

  /** Who has met nobody yet chooses his first beauty, once his sect is known well enough. */
  onOpenChose() {
    const { player_level } = ConfigHelper.getPlayPreviewConfig(PREVIEW)!;
    if (!this.allPartnerMap.size || this.alreadyOwnedPartner.length || plots().plotOpen) return;
    if (player().playerInfo.playerLevel < player_level) return;
    // their own page would be empty without her
    if (uiManager.isOpenUI(UIID.UIHongYanMainView)) uiManager.present(UIID.UIChoseHongYan);
    else presently(UIID.UIChoseHongYan);
  }

  /** lights the red dot of gifts while the player has one */
  getRedDotInit() {
    const hasGift = this.itemIds.some(id => getGood(id) > 0);
    RedDotControl.interest.opeRedDot(redDotType.HongYanReward, hasGift);
    return hasGift;
  }
  /** and that of bonds */
  getAdditionRed() {
    const canRaise = this.alreadyOwnedPartner.some(({ config }) => this.onAdditionRed(config.id));
    RedDotControl.interest.opeRedDot(redDotType.HongYanAddition, canRaise);
  }
  onAdditionRed(id: number) {
    return !!this.allPartnerMap.get(id)?.bonds.some(({ canRaise }) => canRaise);
  }

  /** who holds a title */
  getPartnerPosList(title: number) {
    return this.alreadyOwnedPartner.filter(({ data }) => data.position === title);
  }
  getDecorationList(partnerId: number) {
    return ConfigManager.getConfig('PartnerDecorationConfig')!.filter(({ belong }) => belong === partnerId);
  }
  /** Jade for doting on her once more: the more often it was done, the dearer. */
  getHeartCost(partnerId = this.partnerId) {
    const { config, data } = this.allPartnerMap.get(partnerId) as MetPartner,
      costs = config.heart_cost.split('|'),
      steps = config.heart_count.split('|').map(Number);
    if (data.heartNum > steps[2]!) return costs[3];
    return costs[steps.findIndex(step => step !== -1 && step >= data.heartNum)];
  }

  /** an empty list asks for all */
  getPartnerInfo(partnerId: number[]) {
    return send(PartnerGetPartnerInfoPro, { partnerId });
  }
  /** 1 summons one beauty, -1 as many as there is energy */
  commitPartner(eventNum: number) {
    return send(PartnerCommitPartnerEventPro, { eventNum })
      ?.answered(({ partnerIds, childrenIds }) => {
        this.partnerIds = [...partnerIds];
        this.childrenIds = childrenIds.filter(Boolean);
      })
      .failed(this.endSummons, this);
  }
  /** nobody is on her way any more */
  endSummons() {
    Object.assign(this, { isSummons: false, isFast: false, partnerIds: [], childrenIds: [] });
  }
  partnerSendPartnerGift(partnerId: number, itemId: number) {
    return send(PartnerSendPartnerGiftPro, { partnerId, itemId, num: 1 });
  }
  upPartnerRelation(relationId: number, partnerId = this.partnerId) {
    return send(PartnerUpPartnerRelationPro, { partnerId, relationId });
  }
  heartPartner(partnerId = this.partnerId) {
    return send(PartnerHeartPartnerPro, { partnerId });
  }
  changePartnerPosition(partnerId: number, position: number) {
    return send(PartnerChangePartnerPositionPro, { partnerId, position });
  }
  changePartnerDecoration(partnerId: number, decorationId: number) {
    return send(PartnerChangePartnerDecorationPro, { partnerId, decorationId });
  }
  onUsePartnerItem(itemId: number, partnerId = this.partnerId) {
    return send(PartnerUsePartnerItemPro, { partnerId, itemId });
  }
  onAddPartner(partnerId: number) {
    return send(PartnerAddPartnerPro, { partnerId });
  }
}

const infoAt = (news: PartnerGetPartnerInfoOkPro, place: number): PartnerInfo =>
  recordAt(
    news,
    place,
    'partnerId intimacy charm exp relation relationLevel position wear decoration children heartNum',
  );

export const beauties = modelOf(HongYanModel);
