import { modelOf } from '../../common/ModelMgr';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { PlotAlternativeConfig, PlotDialogueConfig, PlotMinigameConfig } from '../../config/rows';
import { ModelEnum } from '../../misc/ConfigModel';
import { UIID } from '../../misc/UIID';
import { uiManager } from '../../ui/UIManager';

enum PlotType {
  Dialogue = 1,
  Choice,
  Minigame,
}

/** A step of a story, as its screens read it. */
export class PlotVo {
  plotId = 0;
  plotType = 0;
  plotData?: PlotDialogueConfig | PlotAlternativeConfig | PlotMinigameConfig;
  isNext = false;
  nextId: number[] = [];
}

/** Plays stories over whatever screen is open, one step after the other. */
export class PlotModel {
  /** from the start of a story until its last words */
  plotOpen = false;
  private step = new PlotVo();

  /** the present step; always the same record */
  getPlotData() {
    return this.step;
  }
  setPlotData(plotId: number) {
    const row = ConfigHelper.getPlotConfig(plotId);
    if (!row) return console.warn(`no plot ${plotId}`);
    const { type: plotType, showId, nextId } = row;
    Object.assign(this.step, {
      plotId,
      plotType,
      plotData: rowOf(plotType, showId),
      isNext: !!nextId,
      nextId: nextId ? nextId.split('|').map(Number) : [],
    });
    this.plotOpen = true;
    this.show(plotType);
  }
  private show(type: PlotType) {
    const dialogue = uiManager.getUI(UIID.UIPlotDialogue);
    if (type === PlotType.Dialogue && dialogue) dialogue.onOpen(0);
    else if (type === PlotType.Dialogue) uiManager.open(UIID.UIPlotDialogue);
    if (type !== PlotType.Choice) return;
    if (dialogue) uiManager.close(UIID.UIPlotDialogue);
    uiManager.open(UIID.UIPlotAlternative);
  }
}
function rowOf(type: PlotType, id: number) {
  if (type === PlotType.Dialogue) return ConfigHelper.getPlotDialogueConfig(id);
  if (type === PlotType.Choice) return ConfigHelper.getPlotAlternativeConfig(id);
  return ConfigHelper.getPlotMinigameConfig(id);
}

export const plots = modelOf(ModelEnum.PlotModel, PlotModel);
