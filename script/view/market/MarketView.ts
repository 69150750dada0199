import { Button, ref } from '@engine';
import { UIID } from '../../misc/UIID';
import { uiManager } from '../../ui/UIManager';
import { UIView } from '../../ui/UIView';

/** The street of the merchants, with a door to each house. */
export class MarketView extends UIView {
  private bazaar = ref(Button);
  private stageShop = ref(Button);

  init() {
    this.bazaar.onTap = () => uiManager.open(UIID.UIbazaarView);
    this.stageShop.onTap = () => uiManager.open(UIID.UIUpGoldStage);
  }
}
