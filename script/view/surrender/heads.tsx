// A general's head, with his name and how far his favour has come: `ref(HeadItem2)`.
import { bind, Label, Node, ref, Sprite } from '@engine';
import { Pic, split, Text, type Place } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { AppConst } from '../../names/AppConst';
import { ResKeeper } from '../../res/ResKeeper';

/** by quality; the lowest and the highest have none */
const FRAMES: Record<number, string> = {
  2: 'wjzx_green',
  3: 'wjzx_blue',
  4: 'wjzx_purple',
  5: 'wjzx_orange',
};

/**
 * Fills face, ring and name for one general. The nodes behind its fields are laid out by
 * GeneralFace below, whose names match the fields, so the two have to change together.
 */
export class HeadItem2 extends ResKeeper {
  private face = ref(Sprite);
  private ring = ref(Sprite);
  private plate = ref(Node);
  private headName = ref(Label);

  setInfo(id: number, level: number, quality: number, isLevelHidden = false) {
    const row = ConfigHelper.getEmployeeConfig(id),
      frame = FRAMES[quality];
    // An unknown id changes nothing: the head keeps what it showed before.
    if (!row) return;
    this.headName.text = `${row.name} ${isLevelHidden ? '' : `LV.${level}`}`;
    this.setSprite(AppConst.headIcon + id, this.face);
    // Switched both ways, as a head may be filled again: quality 3 shows the blue ring, and a
    // later 1 or 0 hides it.
    this.ring.node.active = !!frame;
    if (frame) this.setSprite(AppConst.headFrameIcon + frame, this.ring);
  }
  /**
   * Lasts beyond the next setInfo, which writes the name but never shows the plate again.
   */
  hidenName() {
    this.plate.active = false;
  }
  /**
   * Tints the face alone; ring and plate keep their colours.
   */
  set color(color: string) {
    this.face.color = color;
  }
}

/**
 * All measures follow from size: the usual 96 gives a node of 126 by 122, with the 30 extra in
 * width taken up by the name plate, and a face of about 81 inside the ring of 96.
 */
export function GeneralFace(props: Place & { size?: number }): Node {
  const [place, { size = 96 }] = split(props);
  return bind(
    <node name="(general)" w={size + 30} h={size + 26} {...place}>
      <HeadItem2 />
      <Pic name="face" w={size * 0.84} h={size * 0.84} x={0} top={size * 0.08} />
      <Pic name="ring" w={size} h={size} x={0} top={0} />
      <Pic name="plate" frame="pill" w={size + 30} h={28} x={0} bottom={0}>
        <Text name="headName" kind="number" font="body" size={18} align="center" x={0} w={size + 18} y={0} />
      </Pic>
    </node>,
  ) as Node;
}
