// One thing that is sold, on a card or in a row. What is sold, and what the button does, is up to the component.
import { Button, comp, type Ctor, Label, Node, ref, RichText } from '@engine';
import { BAD, Btn, Card, Face, ListRow, Column, Pic, Rich, Row, split, Stamp, Tag, Tagged, Text } from '@kit';
import type { Place } from '@kit';
import { TipsMgr } from '../../misc/TipsMgr';
import { ResKeeper } from '../../res/ResKeeper';
import { Goods, GoodsRow, GridItem, TsLayout } from '../../ui/widgets';
import { pictureOf, type Reward } from '../../utils/goods';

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
  private preSale = ref(Label, true);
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
    if (this.preSale) this.preSale.text = fullPrice > price ? `原价 ${fullPrice}` : '';
    this.showPrice(coin, price, isSold, !condition);
  }
  private showPrice(coin: number, price: number, isSold: boolean, isOpen: boolean) {
    const { node } = this.buyBtn,
      isFree = !price,
      gray = isSold || !isOpen;
    this.buyBtn.enabled = isOpen && (!isSold || !!this.soldOut);
    for (const part of ['coin', 'price']) node.find(part)!.active = !isFree;
    node.get(Face)!.value = {
      text: isFree ? '免费领取' : '',
      price,
      coin: isFree ? undefined : pictureOf(coin),
      gray,
      dot: isFree && !gray,
    };
  }
}

type Props = Place & { card: Ctor<OfferCard>; soldOut?: string };

/** a single good: `<GoodCard card={giftBagItem} />` */
export function GoodCard(props: Props): Node {
  const [place, { card, soldOut }] = split(props);
  return (
    <Card name="offer" gap={7} align="center" pad={[16, 10, 20, 10]} h={276} {...place}>
      {comp(card, { soldOut })}
      <Text name="goodsName" size={22} bold />
      <Goods name="gridItem" size={108} />
      <Rich name="limitText" size={19} align="center" color="#705839" w={190} />
      <Btn name="buyBtn" size="small" price={0} w={172} />
      <Pic name="lock" frame="gi:padlock/gold" w={60} h={60} x={0} y={34} active={false} />
      <Tag name="rebate" hang left={-3} top={44} active={false} />
      <Stamp name="ygm" text="售罄" x={0} y={34} />
    </Card>
  ) as Node;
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
        <Text name="preSale" kind="small" />
        <Btn name="buyBtn" size="small" price={0} w={170} />
        <Rich name="limitText" size={19} align="center" color="#705839" w={170} />
      </Column>
      <Pic name="lock" frame="gi:padlock/gold" w={60} h={60} x={40} y={0} active={false} />
      <Stamp name="ygm" text="售罄" x={40} y={0} />
    </ListRow>
  ) as Node;
}
