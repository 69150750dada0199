import { Button, Label, ref } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { activityTemplate } from '../../data/activity/ActivityTemplateModel';
import { getRewards } from '../../data/bag/goods';
import { playCoinFlyAnim } from '../../effect/Coin_fly_to_wallet';
import { GiftKind, HallUIID, Phrase, Tunable } from '../../names/enums';
import { UIID } from '../../names/UIID';
import type { ItemData } from '../../proto/Base/AbstractData';
import { phrase } from '../../screens/phrases';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { TsLayout } from '../../ui/widgets';

/** icons that fly from each cell, and how far they spread */
const ICONS = 10,
  SPREAD = 65;

/** The gift that greets a new master. It stays until he takes it. */
export class CornerPackView extends UIView {
  private words = ref(Label);
  private goods = ref(TsLayout);
  private take = ref(Button);

  init() {
    const { value1, value2 } = ConfigHelper.getDispersionConfig(Tunable.Dowry)!;
    this.goods.data = getRewards(value1, value2);
    this.words.text = phrase(Phrase.WelcomeGift);
    // if it can't be taken now it will be offered again, unless its goods have come already
    this.take.onTap = () =>
      activityTemplate().receiveItem(GiftKind.Welcome)?.answered(this.onTaken, this).failed(this.close, this);
    this.ways = [this.take];
  }
  private onTaken(reply: ItemData) {
    // the goods themselves show what has come
    reply.isShowDrug = true;
    const bag = uiManager.getUI(UIID.UIHall)?.node.find('lyBottom')?.children[HallUIID.Bag];
    if (bag)
      this.goods.data.forEach(({ base }, i) =>
        playCoinFlyAnim(ICONS, base.icon, this.goods.getItemNode(i)!, bag, SPREAD),
      );
    this.close();
  }
}
