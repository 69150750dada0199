import { node, tween, type Node } from '@engine';
import { Row, Text } from '@kit';

/** in seconds: a jump, and from one character to the next */
const JUMP = 0.4,
  NEXT = 0.2,
  HEIGHT = 25;

/** a line of single characters that `jumpInTurn` can move */
export const JumpingWords = ({ name, text }: { name: string; text: string }) => (
  <Row name={name} gap={4}>
    {[...text].map(sign =>
      node(
        'sign',
        { w: sign === '.' ? 12 : 36, h: 44 },
        Text({ kind: 'light', text: sign, size: 32, x: 0, y: 0 }),
      ),
    )}
  </Row>
);
/** The characters of a line jump one after the other, like a wave that runs along it, again and again. */
export function jumpInTurn({ children }: Node) {
  children.forEach((place, i) =>
    tween(place.children[0]!)
      .wait(NEXT * i)
      .jump(JUMP, { x: 0, y: 0 }, HEIGHT)
      .wait(NEXT * (children.length - i))
      .forever(),
  );
}
