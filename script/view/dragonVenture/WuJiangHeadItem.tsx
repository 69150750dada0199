// The head of a general at a mine: of a player, or of the garrison.
import { Button, comp, Label, Node, ref, Sprite } from '@engine';
import { Pic, sealed, split, Text, type Place } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { AppConst } from '../../names/AppConst';
import { ResKeeper } from '../../res/ResKeeper';
import { getGeneralsForce } from '../../utils/names';

/**
 * Ids from 20000 to 29999 are looked up among the players' generals, others among those of the
 * garrison: 29999 is the first kind, 30000 the second. The result is undefined when the table that
 * was asked has no such id.
 */
function lookOf(id: number) {
  const isDisciple = id >= 20_000 && id < 30_000,
    disciple = isDisciple ? ConfigHelper.getEmployeeConfig(id) : undefined,
    enemy = isDisciple ? undefined : ConfigHelper.getNpcEmployeeConfig(id);
  if (disciple)
    return { type: disciple.type, quality: disciple.quality_level, picture: AppConst.empIcon + id };
  // The picture of a garrison general comes from his icon field, that of a player's general from
  // the id itself.
  return enemy && { type: enemy.type, quality: enemy.quality, picture: AppConst.npcempIcon + enemy.icon };
}

/** `ref(WuJiangHeadItem)`: its value is the general's id, or 0 for a place to which somebody may be sent. */
export class WuJiangHeadItem extends ResKeeper {
  private spQualityBg = ref(Sprite);
  private spIcon = ref(Sprite);
  private lab_Type = ref(Label);
  private spAdd = ref(Node);

  set value(id: number) {
    const look = lookOf(id);
    this.spAdd.active = !look;
    this.spIcon.node.active = !!look;
    this.lab_Type.node.parent!.active = !!look;
    // Without a general the name is the bare "kuang"; with quality 5 it is "kuang5".
    this.setCommonSprite(this.spQualityBg, 'kuang' + (look?.quality ?? ''));
    // The old picture and type may stay as they are, since their nodes have just been hidden.
    if (!look) return;
    this.lab_Type.text = getGeneralsForce(look.type);
    this.setSprite(look.picture, this.spIcon);
  }
}
/**
 * The names of the pictures and of the text are those of the fields in WuJiangHeadItem, so a field
 * and its node must be renamed together.
 */
export function GeneralHead(props: Place & { size?: number }): Node {
  const [place, { size = 108 }] = split(props);
  return sealed(
    <node name="generalHead" w={size} h={size} {...place}>
      {comp(Button)}
      {comp(WuJiangHeadItem)}
      <Pic name="spQualityBg" frame="cell:empty" w={size} h={size} />
      <Pic name="spIcon" w={size - 10} h={size - 10} />
      <Pic name="spAdd" frame="round:plus" w={size * 0.44} h={size * 0.44} />
      <Pic frame="tag:red" w={34} h={32} left={-4} top={-4}>
        <Text name="lab_Type" kind="number" font="body" size={19} />
      </Pic>
    </node>,
  );
}
