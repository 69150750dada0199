/*
 * Lists the goods in the model's itemIds as gifts for one beauty, below her intimacy and charm.
 * initialize looks her up by id each time and runs on opening, on news of the beauties and from
 * showOwned, so the figures follow what a gift has changed.
 */
import { Label, List, ref } from '@engine';
import { guides } from '../../data/guide/GuideModel';
import { beauties } from '../../data/hongyan/HongYanModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { GuideBtnEnums } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { rewardBeautyItem } from './rewardBeautyItem';

/** Gifts for a beauty: some bring her closer, others make her shine. */
export class RewardBeautyView extends UIView {
  private intimacy = ref(Label);
  private charm = ref(Label);
  private list = ref(List);
  private id = 0;

  init() {
    this.list.onCell = (row, place) => {
      const item = row.get(rewardBeautyItem)!;
      item.partnerId = this.id;
      item.data = Number(beauties().itemIds[place]);
      // The guide is given the button of the first row, and only here, since a row's item can be
      // reached when it is drawn.
      if (!place) guides().rgMainBtn(GuideBtnEnums.useReward, item.btn);
    };
  }
  onOpen(below: UIID | 0, { id }: { id: number }) {
    this.id = id;
    EventMgr.addEventListener(GameEvent.PARTNER_DATA_UPDATE, this.initialize, this);
    this.initialize();
  }
  showOwned() {
    this.initialize();
  }
  private initialize() {
    const { intimacy, charm } = beauties().allPartnerMap.get(this.id)!;
    this.intimacy.text = `亲密度：${intimacy}`;
    this.charm.text = `魅力值：${charm}`;
    this.list.count = beauties().itemIds.length;
    // The red dots are worked out again along with the list, as a gift used here may have changed
    // what they should show.
    beauties().getRedDotInit();
  }
}
