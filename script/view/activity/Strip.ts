import { Button, Component, Node, ref } from '@engine';
import { activityBtn } from './activityBtn';

/** Buttons in a line that the player can fold away, all but the most important ones. */
export class Strip extends Component {
  /** functions that stay when it is folded; without any, its first button stays */
  staying: number[] = [];
  /** the arrow's angle while the line is open */
  angle = 0;
  shrink = ref(Button);
  private isOpen = true;

  onLoad() {
    this.shrink.onTap = () => {
      this.isOpen = !this.isOpen;
      this.refresh();
    };
    this.refresh();
  }
  refresh() {
    const buttons = this.node.ordered.flatMap(node => (node.valid && node.get(activityBtn)) || []),
      stays = (button: activityBtn, place: number) =>
        this.staying.length ? this.staying.includes(button.funId) : !place;
    buttons.forEach((button, place) => (button.node.active = this.isOpen || stays(button, place)));
    this.shrink.node.active = buttons.length > 1;
    this.arrow.angle = this.angle + (this.isOpen ? 0 : 180);
  }
  private get arrow(): Node {
    return this.shrink.node.children[0]!;
  }
}
