import { Label, Node, ref, Sprite, tween } from '@engine';
import { effect, play } from '@kit';
import type { PetVo } from '../../data/pet/PetVo';
import { AppConst } from '../../misc/AppConst';
import { UILayer } from '../../misc/enums';
import type { UIID } from '../../misc/UIID';
import { UIView } from '../../ui/UIView';
import { G_Audio } from '../../utils/G_Audio';
import { getColor, getPetColorType } from '../../utils/names';
import { MountStand } from './MountStand';

/** in seconds */
const ARRIVAL = 0.45,
  WORDS = 0.5;

/** Presents new mounts, one after the other. */
export class GetNewPetUI extends UIView {
  private light = ref(Node);
  private stand = ref(MountStand);
  private words = ref(Node);
  private petName = ref(Label);
  private petQuality = ref(Sprite);
  private description = ref(Label);

  init() {
    this.node.on('tap', this.next, this);
    play(this.light, effect('gift-light')).scale = 3.2;
  }
  onOpen(below: UIID | 0) {
    this.node.z = UILayer.Tips;
    this.next();
  }
  private next() {
    const mount = AppConst.awaitShowPet.shift();
    if (mount) this.present(mount);
    else this.leave();
  }
  private present({ petId, petConfig, base }: PetVo) {
    const { words } = this,
      { node } = this.stand;
    this.stand.value = petId;
    this.petName.text = petConfig.name;
    this.petName.accent = getColor(base.quality_type);
    this.setCommonSprite(this.petQuality, getPetColorType(base.quality_type), 'Mount');
    this.description.text = petConfig.description;
    G_Audio.audio.playEffect('main/get/effect_dress_open_one');
    node.scale = 0.3;
    words.opacity = 0;
    tween(node).to(ARRIVAL, { scale: 1 }, 'backOut').start();
    tween(words).wait(ARRIVAL).to(WORDS, { opacity: 255 }).start();
    play(this.light, effect('gift-burst')).scale = 1.8;
  }
}
