import { Button, Component, Label, Node, ref } from '@engine';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';

/** One of the endings that the name of a sect may have. */
export class MameItem extends Component {
  private frame = ref(Node);
  private labName = ref(Label);
  private index = 0;

  onLoad() {
    this.node.get(Button)!.onTap = () => this.onSelected();
  }
  set data({ text, index, selected }: { text: string; index: number; selected: number }) {
    this.index = index;
    this.labName.text = text;
    this.frame.active = index === selected;
  }
  onSelected() {
    EventMgr.raiseEvent(GameEvent.SELECTED_TAIL_NAME, this.index);
  }
}
