// How far the wish has come: an arch of light over who is wished for.
import { Button, comp, Label, Node, ref, Sprite } from '@engine';
import { Pic, split, Text, type Place } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { AppConst } from '../../names/AppConst';
import type { TradeGetEmployeeLotteryInfoOkPro } from '../../proto/trade';
import { ResKeeper } from '../../res/ResKeeper';

/** points of a wish before one is chosen */
const USUAL = 150;

/**
 * Setting data redraws the whole gauge; the nodes behind the fields are built by Wish, under the
 * same names.
 */
export class WishGauge extends ResKeeper {
  private add = ref(Node);
  private icon = ref(Sprite);
  private points = ref(Label);
  private kssj_jdt = ref(Sprite);

  set data({ highScore, wishId }: Pick<TradeGetEmployeeLotteryInfoOkPro, 'highScore' | 'wishId'>) {
    // An id without a row counts as no wish: the plus takes the place of the icon, and the points
    // are measured against USUAL, as in 30/150.
    const wish = ConfigHelper.getLotteryWishConfig(wishId),
      cost = wish?.cost ?? USUAL;
    this.add.active = !wish;
    this.icon.node.active = !!wish;
    if (wish) this.setSprite(AppConst.empIcon + wish.item_id, this.icon);
    // The fill is a share of the full circle: 75 points of 150 give 0.25, which is half of the
    // arch.
    this.kssj_jdt.way = 'ring';
    this.points.text = `${highScore}/${cost}`;
    // half a round is the whole arch
    this.kssj_jdt.fill = (highScore / cost) * 0.5;
  }
}

/**
 * The button sits on the outer node, so a tap anywhere on the gauge counts. The dark ring comes
 * before kssj_jdt to lie beneath the light as its track.
 */
export function Wish(props: Place) {
  const [place] = split(props);
  return (
    <node w={150} h={180} {...place}>
      {comp(Button)}
      <WishGauge />
      <Pic frame="medal:wood" w={112} h={112} top={14} />
      <Pic name="icon" w={92} h={92} top={24} />
      <Pic name="add" frame="round:plus" w={64} h={64} top={38} />
      <Pic frame="ring:0" color={0x6a5240} w={150} h={150} top={-5} />
      <Pic name="kssj_jdt" frame="fx:ring:orange" w={142} h={142} top={-1} angle={90} />
      <Pic frame="tag:red" w={120} h={32} bottom={30}>
        <Text kind="number" font="body" size={21} text="祈愿" />
      </Pic>
      <Text name="points" kind="number" size={22} bottom={0} />
    </node>
  );
}
