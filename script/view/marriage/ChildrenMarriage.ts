import { ref } from '@engine';
import { TabGroup } from '@kit';
import type { ChildrenVO } from '../../data/offspring/ChildrenVO';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { PanelHost } from '../../ui/PanelHost';

const PANELS = ['prefab/marriage/BookClothes', 'prefab/marriage/Specify'];

/** A match for a child of the player: among those recommended, or in a family that the player names. */
export class ChildrenMarriage extends UIView {
  private tabs = ref(TabGroup);
  private container = ref(PanelHost);
  private child!: ChildrenVO;

  init() {
    this.tabs.onChange = () => this.draw();
  }
  onOpen(_below: UIID | 0, { child }: { child: ChildrenVO }) {
    this.child = child;
    this.draw();
  }
  private draw() {
    void this.container.show(this.tabs.value, PANELS[this.tabs.value]!, this.child);
  }
}
