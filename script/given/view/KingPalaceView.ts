import { UIID } from '../../names/UIID';
import { opens } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';

const KING_HALL = 101;

/** The King hall as a hall of its offices. */
export class KingPalaceView extends UIView {
  init() {
    this.taps({ appoint: opens(UIID.UIGeneralsAppointView, { architectureId: KING_HALL }) });
  }
}
