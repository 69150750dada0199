import { Component, Sprite, type Child, type Node } from '@engine';
import { Pic, Row, sealed, split, type Place } from '@kit';

/** pictures of a star, from empty to three times full */
const STEPS = ['common_xj_4', 'common_xj_1', 'common_xj_2', 'common_xj_3'];

/** A disciple has up to fifteen stars on five places: when all are full, the next colour begins on them. */
export class StarSteps extends Component {
  set value(count: number) {
    const { children } = this.node,
      full = Math.floor(count / children.length),
      rest = count % children.length;
    children.forEach((star, place) => {
      const step = Math.min(STEPS.length - 1, full + Number(place < rest));
      star.get(Sprite)!.frame = 'Common/' + STEPS[step];
    });
  }
}

/** `ref(StarSteps)` */
export function DiscipleStars(props: Place & { size?: number }): Node {
  const [place, { size = 24 }] = split(props);
  return sealed(
    <Row name="generalsStar" gap={0} {...place}>
      <StarSteps />
      {Array.from({ length: 5 }, () => (
        <Pic w={size} h={size} />
      ))}
    </Row>,
  );
}
/** what stands at his feet: stars, and the label with his strength */
export const Prowess = ({ children }: { children: Child }) => (
  <Row frame="row:dark" x={0} bottom={0} pad={[8, 26, 12, 26]} gap={14}>
    <DiscipleStars size={34} />
    <Pic frame="gi:crossed-swords/gold" w={36} h={36} />
    {children}
  </Row>
);
