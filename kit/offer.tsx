// What is given and sold: rows of rewards, goods with their price.
import { Button, comp, Component, Label, Node, Progress, ref } from '@engine';
import { Btn, Face, type FaceData } from './button';
import { Each } from './each';
import { Cell, ItemCell, Items, type ItemData } from './item';
import { Bar, Stamp, Tag, Tagged, type TagLook } from './mark';
import { Column, ready, Row, type BoxProps } from './place';
import { Card, ListRow } from './surface';
import { Text } from './text';

/** how the button looks: still to do, to be taken, taken */
const STATES = {
  open: { text: '前往', look: 'jade', gray: false, dot: false },
  ready: { text: '领取', look: 'red', gray: false, dot: true },
  taken: { text: '已领取', look: 'wood', gray: true, dot: false },
} as const;
export interface RewardData {
  title: string;
  note?: string;
  /** done and wanted */
  done?: readonly [number, number];
  items: ItemData[];
  state: keyof typeof STATES;
  /** other words on the button, or another look */
  button?: FaceData;
}
export class Reward extends Component {
  title = ref(Label);
  note = ref(Label);
  done = ref(Progress);
  items = ref(Each);
  take = ref(Face);
  onTake: (() => void) | null = null;
  onLoad() {
    this.take.node.get(Button)!.onTap = () => this.onTake?.();
  }
  set value({ title, note = '', done, items, state, button }: RewardData) {
    this.title.text = title;
    this.note.text = note;
    this.done.node.active = !!done;
    if (done) this.done.value = done;
    this.items.value = items;
    this.take.value = { ...STATES[state], ...button };
  }
}
/** a row with what is to be done, what it brings, and a button: tasks, levels, ranks, packs */
export const RewardRow = (props: BoxProps & { reward?: RewardData; size?: number }): Node => {
  const { reward, size = 80, ...box } = props;
  return ready(
    <ListRow pad={[12, 18, 16, 20]} {...box}>
      <Column grow={1} gap={8}>
        <Row gap={10}>
          <Text name="title" kind="head" size={24} />
          <Text name="note" kind="small" grow={1} align="right" />
        </Row>
        <Bar name="done" h={20} />
        <Items name="items" size={size} gap={8} />
      </Column>
      <Btn name="take" size="small" />
      {comp(Reward)}
    </ListRow>,
    Reward,
    reward,
  );
};

export interface GoodsData {
  item: ItemData;
  /** how many may still be bought */
  limit?: string;
  price: number;
  /** the picture of the coin */
  coin?: string;
  /** a ribbon: a discount, or that it is new */
  tag?: string | { text: string; look: TagLook };
  sold?: boolean;
}
export class Ware extends Component {
  title = ref(Label);
  item = ref(Cell);
  limit = ref(Label);
  buy = ref(Face);
  tag = ref(Tagged);
  sold = ref(Node);
  onBuy: (() => void) | null = null;
  onLoad() {
    this.buy.node.get(Button)!.onTap = () => this.onBuy?.();
  }
  set value({ item, limit = '', price, coin, tag, sold = false }: GoodsData) {
    this.title.text = item.name;
    this.item.value = item;
    this.limit.text = limit;
    this.buy.value = { price, coin, gray: sold };
    this.tag.node.active = !!tag;
    if (tag) this.tag.value = tag;
    this.sold.active = sold;
  }
}
/** a card of a shop: the good, how many are left, and its price */
export const GoodsCard = (props: BoxProps & { goods?: GoodsData }): Node => {
  const { goods, ...box } = props;
  return ready(
    <Card gap={7} align="center" pad={[16, 8, 20, 8]} {...box}>
      <Text name="title" size={22} bold />
      <ItemCell name="item" size={108} />
      <Text name="limit" kind="small" />
      <Btn name="buy" size="small" price={0} w={172} />
      <Tag name="tag" hang left={-3} top={44} />
      <Stamp name="sold" text="售罄" x={0} y={34} />
      {comp(Ware)}
    </Card>,
    Ware,
    goods,
  );
};
