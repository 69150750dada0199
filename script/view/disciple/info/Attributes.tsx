// What a disciple is able to do: five numbers that run to their new values.
import { Component, ref, type Node } from '@engine';
import { Grid, Pic, Row, sealed, split, Text, type Place } from '@kit';
import type { DiscipleDataInfo } from '../../../data/disciple/EmployeeVO';
import { Rolling, RollingNumber } from '../../../ui/RollingNumber';

/** in the order in which gains are told */
export const ATTRIBUTES = [
  ['attack', '武力', 'gi:broadsword/red'],
  ['intelligences', '智力', 'gi:scroll-unfurled/violet'],
  ['hp', '统率', 'gi:rally-the-troops/jade'],
  ['magic', '政治', 'gi:imperial-crown/gold'],
  ['speed', '速度', 'gi:wingfoot/blue'],
] as const;
type Format = RollingNumber['format'];
/**
 * Just the five numbers, so a caller can pass something smaller than a whole record.
 */
export type Strength = Pick<DiscipleDataInfo, (typeof ATTRIBUTES)[number][0]>;

/**
 * Field names must equal the first entries of ATTRIBUTES, since both loops reach the counters by
 * this[name]; a sixth attribute needs a field here as well as a row there.
 */
export class Attributes extends Component {
  private attack = ref(RollingNumber);
  private intelligences = ref(RollingNumber);
  private hp = ref(RollingNumber);
  private magic = ref(RollingNumber);
  private speed = ref(RollingNumber);

  /**
   * For showing somebody afresh; growTo hands the numbers to the counters' own growTo instead.
   */
  set value(strength: Strength) {
    for (const [name] of ATTRIBUTES) this[name].value = strength[name];
  }
  /** the same disciple has become stronger */
  growTo(strength: Strength) {
    for (const [name] of ATTRIBUTES) this[name].growTo(strength[name]);
  }
}

/**
 * The key from the table becomes the node's name, the same word as the field in Attributes. The
 * number takes the rest of the row and is aligned right.
 */
const Attribute = ([name, text, icon]: (typeof ATTRIBUTES)[number], format?: Format) => (
  <Row gap={6}>
    <Pic frame={icon} w={34} h={34} />
    <Text text={text} />
    <Rolling name={name} kind="value" size={23} grow={1} align="right" ax={1} format={format} />
  </Row>
);
/** `ref(Attributes)` */
export function AttributeGrid(props: Place & { format?: Format }): Node {
  const [place, { format }] = split(props);
  return sealed(
    <Grid name="attributes" cols={3} gap={16} {...place}>
      <Attributes />
      {ATTRIBUTES.map(attribute => Attribute(attribute, format))}
    </Grid>,
  );
}
