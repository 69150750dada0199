// One thing that is sold, on a card or in a row. What is sold, and what the button does, is up to the component.
import { Button, comp, type Ctor, Label, Node, ref, RichText } from '@engine';
import {
  BAD,
  Btn,
  Card,
  Face,
  ListRow,
  Column,
  Pic,
  Rich,
  Row,
  Space,
  split,
  Stamp,
  Tag,
  Tagged,
  Text,
} from '@kit';
import type { Place } from '@kit';
import { pictureOf, type Reward } from '../../data/bag/goods';
import { ResKeeper } from '../../res/ResKeeper';
import { TipsMgr } from '../../screens/TipsMgr';
import { Goods, GoodsRow, GridItem, TsLayout } from '../../ui/widgets';

interface Offer {
  name: string;
  goods: Reward[];
  /** how often it may still be bought */
  limit: string;
  isSold: boolean;
  /** what opens it, while it is closed */
  condition?: string;
  /** the good that is paid with, how much of it, and how much it was before the discount */
  coin: number;
  price: number;
  fullPrice?: number;
}

export abstract class OfferCard extends ResKeeper {
  /** said when it is tapped although it is sold out; without it the button rests */
  soldOut = '';
  private goodsName = ref(Label);
  private gridItem = ref(GridItem, true);
  private TsL = ref(TsLayout, true);
  private limitText = ref(RichText);
  private preSale = ref(Label);
  protected buyBtn = ref(Button);
  private ygm = ref(Node);
  private lock = ref(Node);
  private rebate = ref(Tagged);

  onLoad() {
    this.buyBtn.onTap = () => (this.ygm.active ? TipsMgr.showTips(this.soldOut) : this.onBuyBtn());
  }
  protected abstract onBuyBtn(): void;

  protected show({ name, goods, limit, isSold, condition, coin, price, fullPrice = price }: Offer) {
    if (this.gridItem) {
      this.gridItem.lbExtraName = this.goodsName;
      this.gridItem.data = goods[0]!;
    }
    if (this.TsL) this.TsL.data = goods;
    this.goodsName.text = name;
    this.limitText.text = condition ? `<color=${BAD}>${condition}</c>` : limit;
    this.ygm.active = isSold;
    this.lock.active = !!condition;
    this.rebate.node.active = fullPrice > price;
    this.rebate.value = `${Math.ceil((100 * price) / fullPrice) / 10}折`;
    this.preSale.node.parent!.active = fullPrice > price;
    this.preSale.text = `原价：${fullPrice}`;
    this.showPrice(coin, price, isSold, !condition);
  }
  private showPrice(coin: number, price: number, isSold: boolean, isOpen: boolean) {
    const { node } = this.buyBtn,
      isFree = !price,
      gray = isSold || !isOpen;
    this.buyBtn.enabled = isOpen && (!isSold || !!this.soldOut);
    for (const part of ['coin', 'price']) node.find(part)!.active = !isFree;
    node.get(Face)!.value = {
      text: !isFree ? '' : isSold ? '已售罄' : '免费购买',
      price,
      coin: isFree ? undefined : pictureOf(coin),
      gray,
      dot: isFree && !gray,
    };
  }
}

/** what it cost before, struck through */
const FullPrice = () => (
  <Row active={false}>
    <Text name="preSale" kind="small" size={18} />
    <Pic frame="bar:wood" left={-4} right={-4} y={0} h={2} />
  </Row>
);
type Props = Place & { card: Ctor<OfferCard>; soldOut?: string };

/** a single good: `<GoodCard card={giftBagItem} />` */
export function GoodCard(props: Props): Node {
  const [place, { card, soldOut }] = split(props);
  return (
    <Card name="offer" gap={7} align="center" pad={[14, 10, 18, 10]} h={316} {...place}>
      {comp(card, { soldOut })}
      <Text name="goodsName" size={22} bold />
      <Goods name="gridItem" size={108} />
      <Rich name="limitText" size={19} align="center" color="#705839" w={190} />
      <Space />
      <FullPrice />
      <Btn name="buyBtn" size="small" price={0} w={172} />
      <Pic name="lock" frame="gi:padlock/gold" w={60} h={60} x={0} y={34} active={false} />
      <Tag name="rebate" hang left={-3} top={44} active={false} />
      <Stamp name="ygm" text="售罄" x={0} y={34} />
    </Card>
  );
}
/** several goods in one pack */
export function PackRow(props: Props): Node {
  const [place, { card }] = split(props);
  return (
    <ListRow name="pack" {...place}>
      {comp(card)}
      <Column grow={1} gap={8}>
        <Row gap={12}>
          <Text name="goodsName" kind="head" size={25} />
          <Tag name="rebate" active={false} />
        </Row>
        <GoodsRow name="TsL" size={92} gap={10} />
      </Column>
      <Column align="center" gap={6} w={170}>
        <FullPrice />
        <Btn name="buyBtn" size="small" price={0} w={170} />
        <Rich name="limitText" size={19} align="center" color="#705839" w={170} />
      </Column>
      <Pic name="lock" frame="gi:padlock/gold" w={60} h={60} x={40} y={0} active={false} />
      <Stamp name="ygm" text="售罄" x={40} y={0} />
    </ListRow>
  );
}
