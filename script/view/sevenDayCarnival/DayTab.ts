import { Label, Node, ref, Sprite, Toggle } from '@engine';

/** One of the seven days, closed until it has come. */
export class DayTab extends Toggle {
  private plate = ref(Sprite);
  private caption = ref(Label);
  private lock = ref(Node);

  set isLocked(isLocked: boolean) {
    this.lock.active = this.plate.gray = isLocked;
  }
  _updateCheckMark() {
    this.plate.frame = this.checked ? 'medal:red' : 'medal:wood';
    this.caption.color = this.checked ? '#ffe9b0' : '#ecd9b0';
    this.caption.bold = this.checked;
  }
}
