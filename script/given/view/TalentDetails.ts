import { Label, ref, RichText, Sprite } from '@engine';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';

/** A talent's picture, its name, and what it does. */
export class TalentDetails extends UIView {
  private spIcon = ref(Sprite);
  private lbName = ref(Label);
  private result = ref(RichText);

  onOpen(below: UIID | 0, [picture, name, text]: [picture: string, name: string | number, text: string]) {
    this.spIcon.frame = picture;
    this.lbName.text = String(name);
    this.result.text = text;
  }
}
