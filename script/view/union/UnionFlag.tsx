// A union's flag: a cloth of one of four colours, and the character on it.
import { comp, Component, Label, ref, Sprite, type Node } from '@engine';
import { Pic, ready, split, Text, type Place } from '@kit';

export const FLAGS = ['flag:red', 'flag:blue', 'flag:jade', 'flag:violet'];

export class Flag extends Component {
  private word = ref(Label);
  /** the colour counts from 1 */
  set value({ icon, sign }: { icon: number; sign: string }) {
    this.node.get(Sprite)!.frame = FLAGS[icon - 1] ?? FLAGS[0]!;
    this.word.text = sign;
  }
}
/** `ref(Flag)` */
export function UnionFlag(props: Place & { size?: number }): Node {
  const [place, { size = 100 }] = split(props);
  return ready(
    <Pic name="flag" frame={FLAGS[0]!} w={size} h={size * 1.25} {...place}>
      <Text name="word" kind="title" size={size * 0.42} align="center" x={0} y={size * 0.085} />
      {comp(Flag)}
    </Pic>,
    Flag,
  );
}
