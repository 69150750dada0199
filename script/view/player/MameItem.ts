import { Component, Label, Node, ref } from '@engine';

/** One of the endings that the name of a sect may have. */
export class MameItem extends Component {
  private frame = ref(Node);
  private labName = ref(Label);

  set data({ text, index, selected }: { text: string; index: number; selected: number }) {
    this.labName.text = text;
    this.frame.active = index === selected;
  }
}
