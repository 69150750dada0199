import { Button, ref } from '@engine';
import { UIID } from '../../names/UIID';
import { leadTo } from '../../screens/DetectionOpen';
import { UIView } from '../../screens/UIView';

/** The street of the merchants, with a door to each house. */
export class MarketView extends UIView {
  private bazaar = ref(Button);
  private stageShop = ref(Button);

  init() {
    this.bazaar.onTap = () => leadTo(UIID.UIbazaarView);
    this.stageShop.onTap = () => leadTo(UIID.UIUpGoldStage);
  }
}
