import { ref } from '@engine';
import { TabGroup } from '@kit';
import { offspring } from '../../data/offspring/OffspringModel';
import { RuleExplain, Stage } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { PanelHost } from '../../ui/PanelHost';

/** by tab: the panel, and which children it shows, as their marriage state says */
const TABS = [
  { panel: 0, type: 0 },
  { panel: 1, type: 1 },
  { panel: 1, type: -1 },
] as const;
const PANELS = ['prefab/marriage/UnmarriedUI', 'prefab/marriage/MarriedUI'];

/** The marriage hall: the player's grown children, unmarried, married, and single for life. */
export class MarriageView extends UIView {
  rules = RuleExplain.Illustration_33;
  private tabs = ref(TabGroup);
  private container = ref(PanelHost);

  init() {
    this.tabs.onChange = () => this.draw();
  }
  onOpen(below: UIID | 0, args?: { type?: number }) {
    this.tabs.value = args?.type ?? 0;
    this.draw();
  }
  ask() {
    offspring().onGetChildrenInfo(Stage.Adult);
  }
  private draw() {
    const { panel, type } = TABS[this.tabs.value]!;
    void this.container.show(panel, PANELS[panel]!, type);
  }
}
