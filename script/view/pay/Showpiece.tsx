// Who or what a pack is about, at half length: a disciple with his camp, or a mount. `ref(Showpiece)`
import { Button, comp, Label, type Node, ref, Sprite } from '@engine';
import { FULL, Pic, split, Text, type Place } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { Reward } from '../../data/bag/goods';
import { AppConst } from '../../names/AppConst';
import { ItemType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { ResKeeper } from '../../res/ResKeeper';
import { leadTo } from '../../screens/ways';
import { getGeneralsForce, getPetColorType } from '../../utils/names';

/**
 * Check this before handing over a reward: Showpiece treats whatever is not a disciple as a mount.
 */
export const isShowpiece = ({ base }: Reward) => [ItemType.Disciple, ItemType.Pet].includes(base.type);

/**
 * One set of sprites serves both kinds. The setter picks the pictures by type and hides the mark
 * that belongs to the other kind.
 */
export class Showpiece extends ResKeeper {
  private half = ref(Sprite);
  private rim = ref(Sprite);
  private camp = ref(Sprite);
  private campName = ref(Label);
  private quality = ref(Sprite);
  private goodName = ref(Label);

  /**
   * The id is a disciple's or a mount's, depending on type, and the picture's path is simply the
   * folder with the id behind it.
   */
  set value({ base: { id, name, type, quality_type } }: Reward) {
    const isDisciple = type === ItemType.Disciple,
      force = ConfigHelper.getEmployeeConfig(id)?.type ?? 0;
    this.setSprite((isDisciple ? AppConst.empHalf : AppConst.petHalf) + id, this.half);
    this.setCommonSprite(this.rim, `bgKuang${quality_type}`);
    this.camp.node.active = isDisciple;
    this.quality.node.active = !isDisciple;
    if (isDisciple) this.setCommonSprite(this.camp, `wj_zy_red${quality_type}`);
    else this.setCommonSprite(this.quality, getPetColorType(quality_type), 'Mount');
    // A mount is looked up among the disciples as well and falls back to force 0 if no row has its
    // id. That text does not show, since campName lies inside camp, which is hidden for mounts.
    this.campName.text = getGeneralsForce(force);
    this.goodName.text = name;
    // The two screens expect the id under different keys.
    this.node.get(Button)!.onTap = () =>
      isDisciple
        ? leadTo(UIID.UINotHave, { generalsId: id })
        : leadTo(UIID.UIMountPreView, { mountId: id, isShow: true });
  }
}

export function ShowpieceCard(props: Place): Node {
  // Only the placing goes to the node; the children carry the names of Showpiece's fields.
  const [place] = split(props);
  return (
    <node {...place}>
      {comp(Button)}
      {comp(Showpiece)}
      <Pic name="half" left={4} right={4} top={4} bottom={4} />
      <Pic name="rim" {...FULL} />
      <Pic name="camp" w={38} h={38} left={6} top={6}>
        <Text name="campName" kind="number" font="body" size={21} y={1} />
      </Pic>
      <Pic name="quality" w={62} h={30} left={6} top={6} />
      <Text name="goodName" kind="number" font="body" size={23} bottom={12} x={0} />
    </node>
  );
}
