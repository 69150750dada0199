import { ref, RichText, Sprite } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { AppConst } from '../../names/AppConst';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';

/** What lasts for the rest of a life. */
export class BuffDetailView extends UIView {
  private icon = ref(Sprite);
  private dec = ref(RichText);

  onOpen(below: UIID | 0, [id]: number[]) {
    const { icon, dec } = ConfigHelper.getBuffConfig(id!)!;
    this.setSprite(AppConst.buffIcon + icon, this.icon);
    this.dec.text = dec;
  }
}
