/*
 * Offers two ways to spend time with the beauty whose id came on opening: paying jade, or using
 * one of the goods in PASTIMES from the list. The jade way goes from onBtnOk through heartPartner
 * to onDoted, which leaves her id and that of a child in the model, where SummonsUI finds them.
 * Both ways run initialize afterwards, so that price, jade and rows are up to date.
 */
import { Button, Label, List, ref } from '@engine';
import { getGood } from '../../data/bag/goods';
import { beauties } from '../../data/hongyan/HongYanModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { CCYID } from '../../names/enums';
import { UIID } from '../../names/UIID';
import type { PartnerHeartPartnerOkPro } from '../../proto/partner';
import { hasGood } from '../../screens/cost';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { PriceTag } from '../../ui/Price';
import { petBeautyItem } from './petBeautyItem';

/** pastimes for two: 清茶, 诗笺, 画舫游湖, 烟火盛会 */
const PASTIMES = [72020, 72021, 72022, 72023];

/** Time with a beauty, for jade or with something that she likes. */
export class PetBeautyView extends UIView {
  private jade = ref(Label);
  private places = ref(Label);
  private cost = ref(PriceTag);
  private list = ref(List);
  private ok = ref(Button);
  private id = 0;

  init() {
    // The id is handed over whenever a row is drawn, since init runs before onOpen has set it.
    this.list.onCell = (row, place) => {
      const item = row.get(petBeautyItem)!;
      item.data = PASTIMES[place]!;
      item.partnerId = this.id;
      item.onUsed = () => this.onUsed();
    };
    this.ok.onTap = () => this.onBtnOk();
  }
  onOpen(below: UIID | 0, { id }: { id: number }) {
    this.id = id;
    EventMgr.addEventListener(GameEvent.PARTNER_DATA_UPDATE, this.initialize, this);
    this.initialize();
  }
  showOwned() {
    this.initialize();
  }
  private get price() {
    // Worked out at each reading, so the tag and the check before paying both go by the model's
    // current cost. A missing cost counts as 0.
    return Number(beauties().getHeartCost(this.id) ?? 0);
  }
  private initialize() {
    this.cost.value = { id: CCYID.JADE, num: this.price };
    this.jade.value = getGood(CCYID.JADE);
    this.places.text = `剩余子嗣席位：${beauties().partnerData.childrenNum}`;
    this.list.count = PASTIMES.length;
  }

  private onBtnOk() {
    // Kept as a function because it either runs at once or goes to the tips screen along with the
    // question. If heartPartner returns nothing, onDoted isn't called.
    const dote = () => void beauties().heartPartner(this.id)?.answered(this.onDoted, this);
    // Jade comes first: a player who can't pay isn't asked whether he would go on without a free
    // place.
    if (!hasGood(CCYID.JADE, this.price)) return;
    if (beauties().partnerData.childrenNum > 0) dote();
    else uiManager.open(UIID.UIHongYanTipsUI, ['当前子嗣位不足，是否继续宠爱？', dote]);
  }
  private onDoted({ childrenId }: PartnerHeartPartnerOkPro) {
    const model = beauties();
    // The model must be filled before the screen opens, because SummonsUI takes the first id in
    // its onOpen and leaves if it finds no beauty.
    model.partnerIds = [this.id];
    // 0 means that no child came, and the empty list keeps SummonsUI from opening the baby's
    // screen when it closes. An id of 7 is stored as the text '7'.
    model.childrenIds = childrenId > 0 ? [`${childrenId}`] : [];
    this.initialize();
    uiManager.open(UIID.UISummonsUI);
  }
  private onUsed() {
    TipsMgr.showTips('使用成功');
    this.sound('main/get/effect_dress_open_one');
    this.initialize();
    beauties().getRedDotInit();
  }
}
