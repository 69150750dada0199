// What a treasure gives now, and after the next step: `ref(StatGrowth)`.
import { Component, Label, ref, refs, type Node } from '@engine';
import { GOOD, Grid, Pic, Row, sealed, split, Text, type Place } from '@kit';
import { STATS, type Stats } from '../../data/treasure/growth';
import { Rolling, RollingNumber } from '../../ui/RollingNumber';
import { currencyConvert } from '../../utils/format';

class Line extends Component {
  now = ref(RollingNumber);
  next = ref(Label);
}
interface Growth {
  /** the treasure: only its own numbers run from one value to the next */
  of: number;
  now: Stats;
  /** missing when there is nothing more to reach */
  next?: Stats;
}
export class StatGrowth extends Component {
  lines = refs(Line);
  private shown = 0;

  set value({ of, now, next }: Growth) {
    STATS.forEach(([name], place) => {
      const line = this.lines[place]!;
      line.now.format = currencyConvert;
      if (of === this.shown) line.now.growTo(now[name]);
      else line.now.value = now[name];
      line.next.text = next ? currencyConvert(next[name]) : '已满级';
    });
    this.shown = of;
  }
}

export function StatGrowthGrid(props: Place): Node {
  const [place] = split(props);
  return sealed(
    <Grid name="growth" frame="inset" pad={[14, 12]} cols={2} gap={12} {...place}>
      <StatGrowth lines="growth" />
      {STATS.map(([, text, icon]) => (
        <Row gap={4}>
          <Line />
          <Pic frame={icon} w={30} h={30} />
          <Text text={`${text}：`} w={66} />
          <Rolling name="now" kind="value" size={23} grow={1} align="right" ax={1} />
          <Pic frame="caret:jade" w={16} h={16} />
          <Text name="next" kind="value" size={23} color={GOOD} w={80} />
        </Row>
      ))}
    </Grid>,
  );
}
