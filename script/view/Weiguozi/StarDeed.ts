import { Component, Label, ref, Sprite } from '@engine';

/** One of the three things that earn a star. */
export class StarDeed extends Component {
  private sign = ref(Sprite);
  private deed = ref(Label);

  show(deed: string, isDone: boolean) {
    this.deed.text = deed;
    this.sign.gray = !isDone;
  }
}
