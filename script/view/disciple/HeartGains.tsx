// What heart methods add to a disciple: `ref(HeartGains)`.
import { comp, Component, type Node } from '@engine';
import { Each, GOOD, GridOf, Pic, Row, split, Text, type Place } from '@kit';
import type { Gains } from '../../data/disciple/hearts';
import { currencyConvert } from '../../utils/format';

/**
 * The first word of an entry is also the key into Gains, and the order here is the order on
 * screen.
 */
const KINDS = [
  ['attack', '武力', 'gi:broadsword/red'],
  ['intelligence', '智力', 'gi:scroll-unfurled/violet'],
  ['magic', '政治', 'gi:imperial-crown/gold'],
  ['hp', '统率', 'gi:rally-the-troops/jade'],
] as const;

export class HeartGains extends Component {
  /** also what does not grow */
  all = false;

  /**
   * Gains of attack 5, intelligence 0, magic 3 and hp 0 yield two entries, attack and magic; with
   * all set there are four. The flag is read here, so it has to be set before the value.
   */
  set value(gains: Gains) {
    this.node.get(Each)!.value = KINDS.filter(([name]) => this.all || gains[name] > 0).map(
      ([name, text, icon]) => ({
        icon,
        text,
        gain: '+' + currencyConvert(gains[name]),
      }),
    );
  }
}

/**
 * The names icon, text and gain are the keys of the entries made in HeartGains.
 */
const Gain = () =>
  (
    <Row gap={8}>
      <Pic name="icon" w={36} h={36} />
      <Text name="text" />
      <Text name="gain" kind="value" size={24} color={GOOD} grow={1} />
    </Row>
  ) as Node;

export function HeartGainsTable(props: Place & { all?: boolean; cols?: number }): Node {
  const [place, { all = false, cols = 2 }] = split(props);
  return GridOf({ name: 'gains', gap: 12, cols, of: Gain, ...place }).with(comp(HeartGains, { all }));
}
