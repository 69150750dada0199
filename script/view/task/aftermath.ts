import { ConfigHelper } from '../../config/ConfigHelper';
import type { TaskConfig } from '../../config/rows';
import { SwitchManager } from '../../config/SwitchManager';
import { plots } from '../../data/plot/PlotModel';
import type { TaskModel } from '../../data/task/TaskModel';
import { Tunable } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { goPayView, isFirstTopUp } from '../../screens/cost';
import { noteOffer, presently } from '../../screens/presently';

/** its story waits until the first top-up screen has been shown */
const afterTopUp = () => Number(ConfigHelper.getDispersionConfig(Tunable.AfterTopUp)?.value1);

/** The story that follows a claimed step or chapter. One of them waits until the player has his reward, and has seen the first
 *  top-up screen. */
export function tellStoryAfter({ id, plot_id }: TaskConfig, claim: ReturnType<TaskModel['commitTask']>) {
  if (!plot_id) return;
  if (id !== afterTopUp() || !SwitchManager.isPay) return plots().setPlotData(plot_id);
  noteOffer();
  if (!isFirstTopUp()) return goPayView();
  claim?.answered(() => {
    presently(UIID.UIfirstTopUp);
    presently(UIID.UIPlotDialogue, plot_id);
  });
}
