/*
 * Fills the greeting for one beauty: her picture, name and description, with a burst of light and
 * her voice. The base class Newcomers is extended, not replaced: init and onOpen run its versions
 * first and then add to them.
 */
import { Label, Node, ref, Sprite, tween } from '@engine';
import { effect, play } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { AppConst } from '../../names/AppConst';
import { UILayer } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import { Newcomers } from '../common/Newcomers';

const ARRIVAL = 0.45;

/** Greets the beauties whom the player has just met, one after the other. */
export class GetNewPartner extends Newcomers {
  private light = ref(Node);
  private half = ref(Sprite);
  private title = ref(Label);
  private description = ref(Label);

  init() {
    super.init();
    play(this.light, effect('gift-light')).scale = 3.4;
  }
  onOpen(below: UIID | 0, id: number) {
    super.onOpen(below, id);
    this.node.z = UILayer.Tips - 1;
  }
  protected present(id: number) {
    const { name, description, gift_voice } = ConfigHelper.getPartnerConfig(id)!;
    this.setSprite(`${AppConst.partnerHalf}${id}`, this.half);
    this.title.text = name;
    this.description.text = description;
    // The last greeting left the picture at scale 1, so it has to be made small again or the next
    // beauty would not grow. 'backOut' carries it slightly past 1 before it settles.
    this.half.node.scale = 0.3;
    tween(this.half.node).to(ARRIVAL, { scale: 1 }, 'backOut').start();
    play(this.light, effect('gift-burst')).scale = 1.8;
    this.sound(`beauty/${gift_voice}`);
  }
}
