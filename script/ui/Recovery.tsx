// When there will be more of a strength that comes back by itself: `ref(Recovery)`.
import { comp, Component, Countdown, type Node, ref } from '@engine';
import { Row, Text, Timer, type Place } from '@kit';
import { secToHMS } from '../utils/durations';

/** Hidden while there is as much as one can hold. */
export class Recovery extends Component {
  private time = ref(Countdown);
  /** runs when there is more */
  onEnd = () => {};

  onLoad() {
    this.time.format = secToHMS;
    this.time.onEnd = () => this.onEnd();
  }
  /** in epoch seconds; 0 where nothing comes back */
  set until(moment: number) {
    this.time.until = 1000 * moment;
    this.node.active = moment > 0;
  }
}

export const RecoveryTime = (props: Place) =>
  (
    <Row gap={2} active={false} {...props}>
      {comp(Recovery)}
      <Text kind="light" size={21} text="恢复时间：" />
      <Timer name="time" kind="number" size={21} />
    </Row>
  ) as Node;
