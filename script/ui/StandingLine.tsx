// A line of a short ranking, beside what it is about.
import { comp, Component, type Ctor, Label, type Node, ref } from '@engine';
import { Row, Text } from '@kit';
import type { Standing } from '../data/rank/standings';

const COLOURS = ['#FFCC00', '#F600FF', '#17E0C3'];

export class StandingLine extends Component {
  private rank = ref(Label);
  private theName = ref(Label);
  private score = ref(Label);

  show({ rank, who, value }: Standing) {
    this.rank.text = `${rank}.`;
    this.rank.accent = COLOURS[rank - 1] ?? '';
    this.theName.text = who.name;
    this.score.text = `${value}`;
  }
}
export const StandingRow = ({ of = StandingLine, size = 20 }: { of?: Ctor<StandingLine>; size?: number }) =>
  (
    <Row h={1.8 * size} pad={[0, 10]} gap={6}>
      {comp(of)}
      <Text name="rank" kind="number" size={size} w={1.7 * size} />
      <Text name="theName" kind="light" size={size} grow={1} />
      <Text name="score" kind="number" size={size} />
    </Row>
  ) as Node;
/** what the gallery shows: `rank: '1.'` and so on */
export const standing = (place: number, theName: string, score: number) => ({
  rank: `${place}.`,
  theName,
  score: `${score}`,
});
