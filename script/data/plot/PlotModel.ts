import { ConfigHelper } from '../../config/ConfigHelper';
import type { PlotAlternativeConfig, PlotDialogueConfig } from '../../config/rows';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { UIID } from '../../names/UIID';
import { uiManager } from '../../screens/UIManager';
import { modelOf } from '../modelOf';

enum PlotType {
  Dialogue = 1,
  Choice,
  Minigame,
}

/** A step of a story, as its screens read it. */
export class PlotVo {
  plotId = 0;
  plotType = 0;
  plotData?: PlotDialogueConfig | PlotAlternativeConfig;
  nextId: number[] = [];
}

/** Plays stories over whatever screen is open, one step after the other. */
export class PlotModel {
  /** from the start of a story until its last words */
  plotOpen = false;
  private step = new PlotVo();

  constructor() {
    EventMgr.addEventListener(GameEvent.UIPANEL_CLOSE, (_, screen) => this.onClosed(screen), this);
  }
  /** Nobody has come to speak, over a bad line, or he was sent away. The story isn't told to its end then. */
  private onClosed(screen: UIID) {
    const isBroken = screen === UIID.UIPlotDialogue && this.step.plotType === PlotType.Dialogue;
    if (!isBroken || !this.plotOpen) return;
    this.stop();
    EventMgr.raiseEvent(GameEvent.GUIDE_CHECK);
  }

  /** the present step; always the same record */
  getPlotData() {
    return this.step;
  }
  setPlotData(plotId: number) {
    const row = ConfigHelper.getPlotConfig(plotId),
      plotData = row && rowOf(row.type, row.showId),
      nextId = row?.nextId ? `${row.nextId}`.split('|').map(Number) : [];
    Object.assign(this.step, { plotId, plotType: row?.type, plotData, nextId });
    if (plotData) return this.show(row!.type);
    // games belong to the city; a story goes on without them, as it does where a step is missing
    if (row?.type !== PlotType.Minigame) console.warn(`no plot ${plotId}`);
    this.goOn();
  }
  private show(type: PlotType) {
    const talk = uiManager.getUI(UIID.UIPlotDialogue);
    this.plotOpen = true;
    if (type === PlotType.Choice) uiManager.open(UIID.UIPlotAlternative);
    else if (talk) talk.onOpenAgain();
    else uiManager.open(UIID.UIPlotDialogue);
  }

  /** to the next step, which may hang on the player's answer, or to the end */
  goOn(answer = 0) {
    const next = this.step.nextId[answer];
    if (next) this.setPlotData(next);
    else this.end();
  }
  /** the last words, or the player has heard enough */
  end() {
    if (!this.plotOpen) return;
    this.stop();
    EventMgr.raiseEvent(GameEvent.PLOT_FINISH);
    EventMgr.raiseEvent(GameEvent.GUIDE_CHECK);
    // unless another story has begun at that word
    if (!this.plotOpen) uiManager.close(UIID.UIPlotDialogue);
  }
  /** Nothing is asked any more, also if the question is still on its way. */
  private stop() {
    this.plotOpen = false;
    uiManager.close(UIID.UIPlotAlternative);
  }
}
function rowOf(type: PlotType, id: number) {
  if (type === PlotType.Dialogue) return ConfigHelper.getPlotDialogueConfig(id);
  if (type === PlotType.Choice) return ConfigHelper.getPlotAlternativeConfig(id);
}

export const plots = modelOf(PlotModel);
