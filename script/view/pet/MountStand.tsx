// A mount as it stands there, breathing. `ref(MountStand)`, whose `value` is the kind.
import { comp, type Node, ref, Sprite, tween } from '@engine';
import { Pic, ready, split, type Place } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { AppConst } from '../../names/AppConst';
import { ResKeeper } from '../../res/ResKeeper';

/** in seconds */
const BREATH = 1.6,
  /** of its height that a breath adds */
  DEPTH = 1.012;

export class MountStand extends ResKeeper {
  private whole = ref(Sprite);

  start() {
    tween(this.whole.node)
      .to(BREATH, { sy: DEPTH }, 'sineInOut')
      .to(BREATH, { sy: 1 }, 'sineInOut')
      .forever();
  }
  set value(kind: number) {
    const { icon } = ConfigHelper.getPetConfig(kind)!;
    this.setSprite(AppConst.petWhole + icon, this.whole);
  }
}

export function Mount(props: Place & { size: number }): Node {
  const [place, { size }] = split(props);
  return ready(
    <node name="(mount)" w={size} h={size} {...place}>
      {comp(MountStand)}
      <Pic name="whole" w={size} h={size} ay={0} bottom={0} />
    </node>,
    MountStand,
  );
}
