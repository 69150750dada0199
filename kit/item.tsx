// Things: item cells, rewards, costs, and lines that tell a value.
import { amount, Button, comp, Component, Label, Node, ref, Sprite, width, type Tap } from '@engine';
import { QUALITY } from '../art/palette';
import { Bar, Dot, type BarLook } from './mark';
import { Column, Pic, ready, Row, split, type Place } from './place';
import { BAD, GOOD, Text } from './text';

export const qualityColor = (quality: number) => QUALITY[quality]![0];
export interface ItemData {
  /** the picture follows from the name, as in 回气丹; '' is an empty place */
  name: string;
  quality?: number;
  count?: number;
  /** another picture, as treasure-icon:dawn-bell */
  art?: string;
  chosen?: boolean;
  dot?: boolean;
  taken?: boolean;
}
export class Cell extends Component {
  frame = ref(Sprite);
  count = ref(Label);
  title = ref(Label, true);
  chosen = ref(Sprite);
  dot = ref(Sprite);
  taken = ref(Sprite);
  set value({ name, quality = 0, count = 1, art, ...marks }: ItemData) {
    this.frame.frame = art ?? (name ? `good:${name}:${quality}` : 'cell:empty');
    this.frame.gray = !!marks.taken;
    this.tell(count > 1 ? count : 0);
    if (this.title) {
      this.title.text = name;
      this.title.accent = qualityColor(quality);
    }
    this.chosen.node.active = !!marks.chosen;
    this.dot.node.active = !!marks.dot;
    this.taken.node.active = !!marks.taken;
  }
  /** how many there are, without tenths where the cell is too small for them */
  tell(count: number) {
    const text = count ? amount(count) : '',
      { size, font, node } = this.count,
      isLong = width(text, size, font) > this.frame.node.w - (node.align?.right ?? 0);
    this.count.text = isLong ? text.replace(/\.\d/, '') : text;
  }
}
/** an item on its quality; `named` adds the name below */
export function ItemCell(
  props: Place & {
    size?: number;
    named?: boolean;
    /** the name stands on a dark surface */
    light?: boolean;
    item?: ItemData;
    onTap?: Tap;
  },
): Node {
  const [place, { size = 104, named, light, item, onTap }] = split(props);
  const k = size / 112;
  return ready(
    <Column name="(item)" w={named ? size + 8 : size} gap={4} align="center" {...place}>
      <Pic name="frame" frame="cell:0" w={size} h={size}>
        {comp(Button, { onTap })}
        <Text
          name="count"
          kind="number"
          size={Math.max(18, 20 * k)}
          align="right"
          right={9 * k}
          bottom={6 * k}
        />
        <Pic name="chosen" frame="chosen" w={124 * k} h={124 * k} active={false} />
        <Pic name="taken" frame="check:on" w={46 * k} h={46 * k} active={false} />
        <Dot right={-5} top={-5} active={false} />
      </Pic>
      {named && <Text name="title" kind={light ? 'light' : 'body'} size={Math.max(18, 20 * k)} />}
      {comp(Cell)}
    </Column>,
    Cell,
    item,
  );
}
export interface CostData {
  /** picture of what is paid, as currency:gold */
  art?: string;
  have: number;
  need: number;
}
/** owned and needed */
export class CostLine extends Component {
  icon = ref(Sprite);
  have = ref(Label);
  need = ref(Label);
  set value({ art, have, need }: CostData) {
    if (art) this.icon.frame = art;
    this.have.text = amount(have);
    this.have.accent = have < need ? BAD : GOOD;
    this.need.text = '/' + amount(need);
  }
}
/** the picture of a good or currency, how much there is, in red if that is too little, and how much it takes */
export function Cost(props: Place & { art?: string; size?: number; cost?: CostData }): Node {
  const [place, { art, size = 22, cost }] = split(props);
  return ready(
    <Row name="(cost)" gap={0} {...place}>
      {comp(CostLine)}
      <Pic name="icon" frame={art} w={size * 1.6} h={size * 1.6} />
      <Text name="have" kind="value" size={size} />
      <Text name="need" kind="value" size={size} />
    </Row>,
    CostLine,
    cost,
  );
}

export interface StatData {
  stat: string | number;
  /** what it will gain */
  gain?: number;
  /** a share from 0 to 1 */
  bar?: number;
  text?: string;
}
/** the value of a quality of someone or something */
export class Stat extends Component {
  text = ref(Label);
  stat = ref(Label);
  gain = ref(Label);
  bar = ref(Node, true);
  set value(v: string | number | StatData) {
    const { text, stat, gain, bar } = typeof v === 'object' ? v : ({ stat: v } as StatData);
    if (text !== undefined) this.text.text = text;
    this.stat.value = stat;
    this.gain.text = gain === undefined ? '' : (gain < 0 ? '' : '+') + amount(gain);
    this.gain.accent = gain! < 0 ? BAD : GOOD;
    this.gain.node.active = gain !== undefined;
    if (this.bar && bar !== undefined) this.bar.find('fill')!.get(Sprite)!.fill = bar;
  }
}
/** icon, word, value, and what it will gain; with a bar below when `bar` is given */
export function StatRow(
  props: Place & {
    icon?: string;
    text?: string;
    stat?: string | number;
    gain?: number;
    bar?: number;
    look?: BarLook;
    /** on dark surfaces */
    light?: boolean;
  },
): Node {
  const [place, { icon, text = '', stat = '', gain, bar, look, light }] = split(props);
  const line = (
    <Row gap={8} grow={bar === undefined ? 1 : 0}>
      <Text name="text" kind={light ? 'light' : 'body'} text={text} />
      <Text name="stat" kind={light ? 'number' : 'value'} grow={1} align="right" />
      <Text name="gain" kind={light ? 'number' : 'value'} />
    </Row>
  ) as Node;
  return ready(
    <Row name="(stat)" gap={10} {...place}>
      {icon && <Pic frame={icon} w={40} h={40} />}
      {bar === undefined ? (
        line
      ) : (
        <Column grow={1} gap={2}>
          {line}
          <Bar name="bar" h={14} value={bar} look={look} />
        </Column>
      )}
      {comp(Stat)}
    </Row>,
    Stat,
    { stat, gain },
  );
}

/** the value now, an arrow, and the value to come */
export class Change extends Component {
  from = ref(Label);
  to = ref(Label);
  set value([from, to]: readonly [string | number, string | number]) {
    this.from.value = from;
    this.to.value = to;
  }
}
export function ChangeRow(
  props: Place & { icon?: string; text: string; change?: readonly [string | number, string | number] },
): Node {
  const [place, { icon, text, change }] = split(props);
  return ready(
    <Row name="(change)" gap={10} {...place}>
      {comp(Change)}
      {icon && <Pic frame={icon} w={40} h={40} />}
      <Text text={text} grow={1} />
      <Text name="from" kind="value" w={120} align="right" />
      <Pic frame="caret:jade" w={22} h={22} />
      <Text name="to" kind="value" color={GOOD} w={120} align="left" />
    </Row>,
    Change,
    change,
  );
}
