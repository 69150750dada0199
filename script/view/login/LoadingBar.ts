import { Component, Label, Node, Progress, ref } from '@engine';

/** seconds without any progress until the player is told that it goes on */
const PATIENCE = 5;

/** How much has loaded. It never goes back while it is shown. */
export class LoadingBar extends Component {
  private pb = ref(Progress);
  private numLab = ref(Label);
  private slow = ref(Node);
  private shown = 0;

  begin() {
    this.node.active = true;
    this.shown = 0;
    this.advance(0);
  }
  end() {
    this.node.active = false;
  }
  /** in per cent, from one share of the bar to the next */
  advance(percent: number) {
    this.shown = Math.max(this.shown, Math.floor(percent));
    this.pb.progress = this.shown / 100;
    this.numLab.text = `${this.shown}%`;
    this.slow.active = false;
    this.once(this.tellSlow, PATIENCE);
  }
  private tellSlow = () => void (this.slow.active = true);
}
