/*
 * Shows the city materials that the player owns and the supplies on sale today. ask starts a
 * round: the stock appears at once, the supplies after the reply, and a purchase begins the round
 * again.
 */
import { Button, List, ref } from '@engine';
import { SwitchManager } from '../../config/SwitchManager';
import { getGood } from '../../data/bag/goods';
import { bazaar, MATERIALS } from '../../data/bazaar/BazaarModel';
import { UIID } from '../../names/UIID';
import { ResKeeper } from '../../res/ResKeeper';
import { leadTo } from '../../screens/ways';
import { TsLayout } from '../../ui/widgets';
import { bazaarGoods } from './bazaarGoods';

/** What the market sells for the city today. */
export class BuyView extends ResKeeper {
  private materials = ref(TsLayout);
  private supplies = ref(List);
  private vip = ref(Button);

  onLoad() {
    // Without payment the parent of the button is hidden, and the button with it.
    this.vip.node.parent!.active = SwitchManager.isPay;
    this.vip.onTap = () => leadTo(UIID.UIPayPrivilegeView, { type: 0 });
  }
  onEnable() {}

  ask() {
    this.showOwned();
    bazaar().onGetBuildingExchangeInfo()?.answered(this.initialize, this);
  }
  showOwned() {
    this.materials.data = MATERIALS.map(id => ({ id, num: getGood(id) }));
  }
  private initialize() {
    // Read from the model once the request is answered, not from the reply itself.
    const { supplies } = bazaar();
    this.supplies.onCell = (card, index) => {
      const goods = card.get(bazaarGoods)!;
      goods.data = supplies[index]!;
      goods.onBought = () => this.ask();
    };
    this.supplies.count = supplies.length;
  }
}
