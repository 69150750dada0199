import { ref } from '@engine';
import { TabGroup } from '@kit';
import type { UIID } from '../../misc/UIID';
import { PanelHost } from '../../ui/PanelHost';
import { UIView } from '../../ui/UIView';

const PANELS = ['prefab/marriage/BookClothes', 'prefab/marriage/Specify'];

/** A match for the current child: among those recommended, or in a family that the player names. */
export class ChildrenMarriage extends UIView {
  private tabs = ref(TabGroup);
  private container = ref(PanelHost);

  init() {
    this.tabs.onChange = () => this.draw();
  }
  onOpen(below: UIID | 0) {
    this.draw();
  }
  private draw() {
    void this.container.show(this.tabs.value, PANELS[this.tabs.value]!);
  }
}
