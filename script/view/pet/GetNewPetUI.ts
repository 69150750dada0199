/*
 * Fills the stand and the texts for one mount and plays its arrival. `init` sets a light once that
 * stays behind all of them, while `present` runs for a mount and starts from the same small,
 * wordless state.
 */
import { Label, Node, ref, Sprite, tween } from '@engine';
import { effect, play } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { getColor, getPetColorType } from '../../utils/names';
import { Newcomers } from '../common/Newcomers';
import { MountStand } from './MountStand';

/** in seconds */
const ARRIVAL = 0.45,
  WORDS = 0.5;

/** Presents new mounts, one after the other. */
export class GetNewPetUI extends Newcomers {
  private light = ref(Node);
  private stand = ref(MountStand);
  private words = ref(Node);
  private petName = ref(Label);
  private petQuality = ref(Sprite);
  private description = ref(Label);

  init() {
    super.init();
    play(this.light, effect('gift-light')).scale = 3.2;
  }
  protected present(kind: number) {
    // The one id is looked up in two tables: name and description come from the mount's row, the
    // quality from the good's.
    const { words } = this,
      { node } = this.stand,
      { name, description } = ConfigHelper.getPetConfig(kind)!,
      { quality_type: quality } = ConfigHelper.getShopItemConfig(kind)!;
    this.stand.value = kind;
    this.petName.text = name;
    this.petName.accent = getColor(quality);
    this.setCommonSprite(this.petQuality, getPetColorType(quality), 'Mount');
    this.description.text = description;
    this.sound('main/get/effect_dress_open_one');
    // The nodes serve for the next mount as well and would still be full-sized and visible from
    // the last, so both are set back before the tweens start.
    node.scale = 0.3;
    words.opacity = 0;
    tween(node).to(ARRIVAL, { scale: 1 }, 'backOut').start();
    // The words wait until the mount has grown, and are fully there after 0.45 + 0.5 = 0.95
    // seconds.
    tween(words).wait(ARRIVAL).to(WORDS, { opacity: 255 }).start();
    play(this.light, effect('gift-burst')).scale = 1.8;
  }
}
