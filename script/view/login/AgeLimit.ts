import { ref, RichText } from '@engine';
import { legal } from '../../data/login/agreements';
import { UIView } from '../../screens/UIView';

/** For whom the game is meant. */
export class AgeLimit extends UIView {
  private text = ref(RichText);

  async init() {
    this.text.text = (await legal.texts()).AGE_RATING.text;
  }
}
