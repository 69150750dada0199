// Things: item cells, and lines that tell a value.
import { amount, Button, comp, Component, Label, Node, ref, Sprite, type Child } from '@engine';
import { QUALITY } from '../art/palette';
import { Bar, Dot, type BarLook } from './mark';
import { Column, Pic, ready, Row, split, type Place } from './place';
import { Text } from './text';

export const qualityColor = (quality: number) => QUALITY[quality]![0];
export interface ItemData {
  /** the picture follows from the name, as in 回气丹 */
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
  set value({ name, quality = 0, count = 1, art = `good:${name}:${quality}`, ...marks }: ItemData) {
    this.frame.frame = art;
    this.frame.gray = !!marks.taken;
    this.count.text = count > 1 ? amount(count) : '';
    if (this.title) {
      this.title.text = name;
      this.title.color = qualityColor(quality);
    }
    this.chosen.node.active = !!marks.chosen;
    this.dot.node.active = !!marks.dot;
    this.taken.node.active = !!marks.taken;
  }
}
/** an item on its quality; `named` adds the name below */
export function ItemCell(props: Place & { size?: number; named?: boolean; item?: ItemData }): Node {
  const [place, { size = 104, named, item }] = split(props);
  const k = size / 112;
  return ready(
    <Column name="(item)" w={named ? size + 8 : size} gap={4} align="center" {...place}>
      <Pic name="frame" frame="cell:0" w={size} h={size}>
        {comp(Button)}
        <Text
          name="count"
          kind="number"
          size={Math.max(16, 20 * k)}
          align="right"
          right={9 * k}
          bottom={6 * k}
        />
        <Pic name="chosen" frame="chosen" w={124 * k} h={124 * k} active={false} />
        <Pic name="taken" frame="check:on" w={46 * k} h={46 * k} active={false} />
        <Dot right={-5} top={-5} active={false} />
      </Pic>
      {named && <Text name="title" size={Math.max(18, 20 * k)} />}
      {comp(Cell)}
    </Column>,
    Cell,
    item,
  );
}

/** icon, word, value, and what it will gain; with a bar below when `bar` is given */
export function StatRow(
  props: Place & {
    icon?: string;
    text: string;
    stat?: string | number;
    gain?: number;
    bar?: number;
    look?: BarLook;
  },
): Node {
  const [place, { icon, text, stat = '', gain, bar, look }] = split(props);
  const line = (
    <Row gap={8}>
      <Text text={text} />
      <Text name="value" kind="value" text={stat} grow={1} align="right" />
      {gain !== undefined && <Text name="gain" kind="value" color="#2f6f3a" text={'+' + amount(gain)} />}
    </Row>
  ) as Node;
  return (
    <Row name="(stat)" gap={10} {...place}>
      {icon && <Pic frame={icon} w={40} h={40} />}
      {bar === undefined ? (
        Object.assign(line, { grow: 1 })
      ) : (
        <Column grow={1} gap={2}>
          {line}
          <Bar h={14} value={bar} look={look} />
        </Column>
      )}
    </Row>
  ) as Node;
}
/** shown where a list has nothing */
export const Empty = (props: Place & { text: string; icon?: string; children?: Child }) => {
  const [place, { text, icon = 'gi:tumbleweed/paper', children }] = split(props);
  return (
    <Column name="(empty)" align="center" gap={12} {...place}>
      <Pic frame={icon} w={120} h={120} opacity={190} />
      <Text kind="small" size={22} text={text} />
      {children}
    </Column>
  ) as Node;
};
