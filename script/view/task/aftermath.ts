import { ConfigHelper } from '../../config/ConfigHelper';
import type { TaskConfig } from '../../config/rows';
import { SwitchManager } from '../../config/SwitchManager';
import { plots } from '../../data/plot/PlotModel';
import { Tunable } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { goPayView } from '../../screens/cost';
import { noteOffer, presently } from '../../screens/presently';
import { uiManager } from '../../screens/UIManager';

/** its story waits until the first top-up screen has been shown */
const afterTopUp = () => Number(ConfigHelper.getDispersionConfig(Tunable.AfterTopUp)?.value1);

/** the story that follows a claimed step or chapter */
export function tellStoryAfter({ id, plot_id }: TaskConfig) {
  if (!plot_id) return;
  if (id !== afterTopUp() || !SwitchManager.isPay) return plots().setPlotData(plot_id);
  goPayView();
  noteOffer();
  if (uiManager.isOpenUI(UIID.UIfirstTopUp)) presently(UIID.UIPlotDialogue, plot_id);
}
