// What a beauty says. `ref(Lines)`
import { comp, Component, ref, type Node } from '@engine';
import { Column, Rich, Typewriter, type BoxProps } from '@kit';

/** letters a second */
const SPEED = 10;

/** One of her lines, letter by letter, and another one each time. */
export class Lines extends Component {
  private said = ref(Typewriter);
  private next = 0;

  onLoad() {
    this.said.speed = SPEED;
  }
  say(content: string, onEnd: (() => void) | null = null) {
    const lines = content.split('|');
    if (this.next >= lines.length) this.next = 0;
    this.said.onEnd = onEnd;
    this.said.value = lines[this.next++]!;
  }
  clear() {
    this.said.value = '';
  }
  /** a whole line at once */
  set value(line: string) {
    this.say(line);
    this.said.finish();
  }
}

export const Speech = (props: BoxProps) =>
  (
    <Column name="(speech)" frame="bubble:left" pad={[16, 20, 20, 30]} w={280} {...props}>
      {comp(Lines)}
      {Rich({ name: 'said', size: 24, color: '#3a2414', h: 72 }).with(comp(Typewriter))}
    </Column>
  ) as Node;
