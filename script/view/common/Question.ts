import { Button, ref, RichText } from '@engine';
import { Face } from '@kit';
import { UIView } from '../../screens/UIView';

export type Action = (() => void) | null;

/** Asks something and closes when an answer has done its work. */
export abstract class Question extends UIView {
  protected text = ref(RichText);
  protected ok = ref(Button);
  protected cancel = ref(Button);
  private asked = 0;

  onOpenAgain(question?: unknown) {
    this.onOpen(0, question);
  }

  protected pose(text: string, confirm?: Action, cancel?: Action) {
    this.asked++;
    this.text.text = text;
    this.ok.onTap = () => this.answer(confirm);
    this.cancel.onTap = () => this.answer(cancel);
  }
  protected label(ok: string, cancel = '') {
    this.ok.node.get(Face)!.value = ok;
    this.cancel.node.get(Face)!.value = cancel;
    this.cancel.node.active = !!cancel;
  }
  private answer(action?: Action) {
    const { asked } = this;
    action?.call(this);
    // an answer may lead to the next question
    if (asked === this.asked) this.leave();
  }
}
