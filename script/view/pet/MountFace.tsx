// A mount on its card: the half picture in the frame of its quality, and its name. `ref(MountFace)`
import { comp, Label, type Node, ref, Sprite } from '@engine';
import { FULL, Pic, ready, split, Text, type Place } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { pictureOf } from '../../data/bag/goods';
import { AppConst } from '../../names/AppConst';
import { pictureAt } from '../../res/pictures';
import { ResKeeper } from '../../res/ResKeeper';

export class MountFace extends ResKeeper {
  private ground = ref(Sprite);
  private half = ref(Sprite);
  private rim = ref(Sprite);
  private title = ref(Label);

  /** the good that it is; the market may also sell others */
  set value(id: number) {
    const { name, quality_type } = ConfigHelper.getShopItemConfig(id)!,
      isMount = !!ConfigHelper.getPetConfig(id);
    this.half.frame = isMount ? pictureAt(AppConst.petHalf + id) : pictureOf(id);
    this.setCommonSprite(this.ground, `kuang${quality_type}`);
    this.setCommonSprite(this.rim, `bgKuang${quality_type}`);
    this.title.text = name;
  }
}

export function MountCard(props: Place): Node {
  const [place] = split(props);
  return ready(
    <node name="(mount)" {...place}>
      {comp(MountFace)}
      <Pic name="ground" {...FULL} />
      <Pic name="half" left={5} right={5} top={5} bottom={5} />
      <Pic name="rim" {...FULL} />
      <Text name="title" kind="number" font="body" size={24} bottom={10} />
    </node>,
    MountFace,
  );
}
