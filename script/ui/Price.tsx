// What something costs.
import { Component, comp, Label, type Node, ref, Sprite } from '@engine';
import { Pic, ready, Row, split, Text, type Place } from '@kit';
import { pictureOf } from '../data/bag/goods';

interface Amount {
  /** the good that is paid with */
  id: number;
  num: number;
}
export class PriceTag extends Component {
  private coin = ref(Sprite);
  private num = ref(Label);
  set value({ id, num }: Amount) {
    this.coin.frame = pictureOf(id);
    this.num.value = num;
  }
}

/** words, the picture of a currency, and how much of it: `ref(PriceTag)` */
export function Price(props: Place & { text?: string; size?: number }): Node {
  const [place, { text, size = 24 }] = split(props);
  return ready(
    <Row name="(price)" gap={6} {...place}>
      {comp(PriceTag)}
      {text && <Text text={text} size={size} />}
      <Pic name="coin" w={size * 1.5} h={size * 1.5} />
      <Text name="num" kind="value" size={size} />
    </Row>,
    PriceTag,
  );
}
