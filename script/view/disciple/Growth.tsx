// What a step makes of a disciple: his attributes before and after it, side by side.
import { Component, Label, ref, refs, type Node } from '@engine';
import { Column, GOOD, Pic, Row, sealed, split, Text, type Place } from '@kit';
import type { DiscipleDataInfo } from '../../data/disciple/EmployeeVO';
import { Rolling, RollingNumber } from '../../ui/RollingNumber';
import { ATTRIBUTES } from './info/Attributes';

/** his speed stays as it is, whatever he learns */
const GROWING = ATTRIBUTES.flatMap(([name, text, icon]) => (name === 'speed' ? [] : [{ name, text, icon }]));

class Line extends Component {
  before = ref(Label);
  after = ref(RollingNumber);
}
export class Growth extends Component {
  private lines = refs(Line);

  show(before: DiscipleDataInfo, after: DiscipleDataInfo) {
    GROWING.forEach(({ name }, place) => {
      const line = this.lines[place]!;
      line.before.text = String(before[name]);
      line.after.value = after[name];
    });
  }
  /** the player sees how the numbers grow */
  growTo(after: DiscipleDataInfo) {
    GROWING.forEach(({ name }, place) => this.lines[place]!.after.growTo(after[name]));
  }
}

/** `ref(Growth)` */
export function GrowthTable(props: Place): Node {
  const [place] = split(props);
  return sealed(
    <Column name="growth" gap={6} {...place}>
      <Growth />
      <Column name="lines" gap={6}>
        {GROWING.map(({ text, icon }) => (
          <Row gap={10}>
            <Line />
            <Pic frame={icon} w={36} h={36} />
            <Text text={text} grow={1} />
            <Text name="before" kind="value" size={23} w={130} align="right" />
            <Pic frame="caret:jade" w={24} h={24} />
            <Rolling name="after" kind="value" size={23} color={GOOD} w={130} />
          </Row>
        ))}
      </Column>
    </Column>,
  );
}
