/*
 * Presents one new treasure at a time: present fills in stand, name and legend, then lets the
 * stand spring up, the words fade in and a burst of light play. The kind it is given must have a
 * weapon config.
 */
import { Label, Node, ref, tween } from '@engine';
import { effect, play } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { getColor } from '../../utils/names';
import { Newcomers } from '../common/Newcomers';
import { TreasureStand } from './TreasureStand';

/** in seconds */
const ARRIVAL = 0.4,
  WORDS = 0.5;

/** Presents new treasures, one after the other. */
export class NewWeaponView extends Newcomers {
  private light = ref(Node);
  private stand = ref(TreasureStand);
  private words = ref(Node);
  private treasureName = ref(Label);
  private legend = ref(Label);

  init() {
    super.init();
    // Started once here, while present adds a burst for each treasure.
    play(this.light, effect('gift-light')).scale = 3.2;
  }
  protected present(kind: number) {
    const { name, aptitude, description } = ConfigHelper.getWeaponConfig(kind)!,
      { words, stand } = this;
    this.stand.value = { weaponId: kind };
    this.treasureName.text = name;
    this.treasureName.accent = getColor(aptitude);
    this.legend.text = description;
    this.sound('main/get/effect_dress_open_one');
    // Scale and opacity are set back first, because the treasure before left them at 1 and 255 and
    // the tweens would have nothing to cover.
    stand.node.scale = 0.2;
    words.opacity = 0;
    tween(stand.node).to(ARRIVAL, { scale: 1 }, 'backOut').start();
    // The words wait until the stand has arrived: they fade in from 0.4 to 0.9 seconds.
    tween(words).wait(ARRIVAL).to(WORDS, { opacity: 255 }).start();
    play(this.light, effect('gift-burst')).scale = 1.8;
  }
}
