import { ConfigHelper } from '../../config/ConfigHelper';
import { UIID } from '../../misc/UIID';
import { uiManager } from '../../ui/UIManager';

const TOO_POOR = 30;

/** The player has too little jade: he may go where it is sold. */
export function offerJade() {
  const { text, lbyes, lbno } = ConfigHelper.getstringConfig(TOO_POOR)!;
  uiManager.open(UIID.UITipsBase, {
    text,
    btnTextL: lbyes,
    btnTextR: lbno,
    funcL: () => uiManager.open(UIID.UIPayPrivilegeView, { type: 0 }),
  });
}
