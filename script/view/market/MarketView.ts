import { Button, ref } from '@engine';
import { UIID } from '../../misc/UIID';
import { leadTo } from '../../ui/DetectionOpen';
import { UIView } from '../../ui/UIView';

/** The street of the merchants, with a door to each house. */
export class MarketView extends UIView {
  private bazaar = ref(Button);
  private stageShop = ref(Button);

  init() {
    this.bazaar.onTap = () => leadTo(UIID.UIbazaarView);
    this.stageShop.onTap = () => leadTo(UIID.UIUpGoldStage);
  }
}
