import { Button, Label, Node, ref, tween } from '@engine';
import { effect, play } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { AppConst } from '../../misc/AppConst';
import { UILayer } from '../../misc/enums';
import { UIID } from '../../misc/UIID';
import { uiManager } from '../../ui/UIManager';
import { UIView } from '../../ui/UIView';
import { G_Audio } from '../../utils/G_Audio';
import { getColor } from '../../utils/names';
import { TreasureStand } from './TreasureStand';

/** in seconds */
const ARRIVAL = 0.4,
  WORDS = 0.5;

/** Presents new treasures, one after the other. */
export class NewWeaponView extends UIView {
  private light = ref(Node);
  private stand = ref(TreasureStand);
  private words = ref(Node);
  private treasureName = ref(Label);
  private legend = ref(Label);
  private skip = ref(Button);

  init() {
    this.node.on('tap', this.next, this);
    this.skip.onTap = () => this.skipAll();
    play(this.light, effect('gift-light')).scale = 3.2;
  }
  onOpen(below: UIID | 0) {
    this.node.z = UILayer.Tips;
    // a draw shows its own results
    if (uiManager.isOpenUI(UIID.UIEmployeeLotteryView)) AppConst.awaitShowWeapon.length = 0;
    this.next();
  }
  private next() {
    const kind = AppConst.awaitShowWeapon.shift();
    if (kind) this.present(kind);
    else this.leave();
  }
  private skipAll() {
    AppConst.awaitShowWeapon.length = 0;
    this.leave();
  }
  private present(kind: number) {
    const { name, aptitude, description } = ConfigHelper.getWeaponConfig(kind)!,
      { words, stand } = this;
    this.stand.value = { weaponId: kind };
    this.treasureName.text = name;
    this.treasureName.accent = getColor(aptitude);
    this.legend.text = description;
    this.skip.node.active = AppConst.awaitShowWeapon.length > 0;
    G_Audio.audio.playEffect('main/get/effect_dress_open_one');
    stand.node.scale = 0.2;
    words.opacity = 0;
    tween(stand.node).to(ARRIVAL, { scale: 1 }, 'backOut').start();
    tween(words).wait(ARRIVAL).to(WORDS, { opacity: 255 }).start();
    play(this.light, effect('gift-burst')).scale = 1.8;
  }
}
