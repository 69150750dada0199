// What a treasure has won by washing, and what the last wash would change: `ref(WashedStat)`.
import { Component, Label, Node, ref, Sprite } from '@engine';
import { BAD, Bar, GOOD, Pic, Progress, Row, sealed, split, Text, type Place } from '@kit';

interface Washed {
  now: number;
  most: number;
  change: number;
  /** the change is neither kept nor given up */
  isWaiting: boolean;
}
export class WashedStat extends Component {
  private filled = ref(Progress);
  private amount = ref(Label);
  private arrow = ref(Sprite);
  private change = ref(Label);

  set value({ now, most, change, isWaiting }: Washed) {
    const isFull = now >= most;
    // The bar counts the change in: with now 40, most 50 and change 20 the share would be 1.2, so
    // it is cut to 1. A negative change shortens the bar.
    this.filled.value = Math.min(1, (now + change) / most);
    this.amount.text = `${now}/${most}`;
    this.arrow.node.active = isWaiting && change !== 0;
    this.arrow.frame = change > 0 ? 'arrow:up' : 'arrow:down';
    // A full stat shows this label even while no wash is waiting, since it then carries the word
    // for full instead of a change.
    this.change.node.active = isWaiting || isFull;
    // A minus comes with the number itself, a plus has to be added: 4 gives (+4), -3 gives (-3)
    // and 0 gives (0).
    this.change.text = isFull ? '（已满）' : `(${change > 0 ? '+' : ''}${change})`;
    this.change.accent = isFull || change >= 0 ? GOOD : BAD;
  }
}

export function WashedLine(props: Place & { text: string }): Node {
  const [place, { text }] = split(props);
  return sealed(
    <Row gap={10} {...place}>
      <WashedStat />
      <Text text={text} w={72} />
      <Bar name="filled" look="jade" grow={1} h={26} />
      <Text name="amount" kind="value" size={22} w={130} />
      <Pic name="arrow" frame="arrow:up" w={24} h={24} />
      <Text name="change" kind="value" size={22} w={96} />
    </Row>,
  );
}
