import { Button, List, ref, RichText } from '@engine';
import { UIView } from '../../screens/UIView';
import { TsLayout } from '../../ui/TsLayout';

/** A screen to begin others from: one of each control, and what it tells. */
export class UITest extends UIView {
  private text = ref(RichText);
  private first = ref(Button);
  private second = ref(Button);
  private list = ref(List);
  private layout = ref(TsLayout);

  onLoad() {
    this.text.onLink = link => console.log('link', link);
    this.first.onTap = () => console.log('first');
    this.second.onTap = () => console.log('second');
    this.list.onCell = (_, index) => console.log('list', index);
    this.layout.renderEvent = (_, entry, index) => console.log('layout', index, entry);
  }
}
