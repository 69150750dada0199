// Stories: a person speaks across the foot of the screen, letter by letter.
import { Button, Component, comp, Label, Node, ref, RichText, Sprite, tween } from '@engine';
import { portrait } from './person';
import { Pic, ready, Row, split, type Place } from './place';
import { Rich, Text } from './text';

/** Writes the rich text of its node letter by letter. */
export class Typewriter extends Component {
  /** letters a second */
  speed = 32;
  onEnd: (() => void) | null = null;
  private whole = '';
  private written = 0;

  get value() {
    return this.whole;
  }
  set value(text: string) {
    this.whole = text;
    this.written = 0;
    this.write(0);
  }
  get done() {
    return this.written >= this.whole.length;
  }
  finish() {
    if (!this.done) this.write(Infinity);
  }
  update(seconds: number) {
    if (!this.done) this.write(this.speed * seconds);
  }
  /** tags take no time */
  private write(more: number) {
    this.written += more;
    const tag = this.whole.lastIndexOf('<', this.written),
      end = this.whole.indexOf('>', tag);
    if (tag >= 0 && end >= this.written) this.written = end + 1;
    this.node.get(RichText)!.text = this.whole.slice(0, this.written);
    if (more && this.done) this.onEnd?.();
  }
}

export interface LineData {
  /** the person's picture, as 沈听澜?calling=general; '' tells the story without one */
  who: string;
  name?: string;
  text: string;
  /** stands at the right */
  right?: boolean;
}
/** what is being said; a tap finishes the line, the next one asks for more */
export class Story extends Component {
  figure = ref(Sprite);
  title = ref(Label);
  words = ref(Typewriter);
  more = ref(Node);
  onNext: (() => void) | null = null;

  onLoad() {
    this.node.get(Button)!.onTap = () => this.goOn();
    this.words.onEnd = () => (this.more.active = true);
    const { y } = this.more;
    tween(this.more)
      .to(0.5, { y: y - 8 }, 'sineInOut')
      .to(0.5, { y }, 'sineInOut')
      .forever();
  }
  goOn() {
    if (this.words.done) this.onNext?.();
    else this.words.finish();
  }
  set value({ who, name = who.split('?')[0]!, text, right = false }: LineData) {
    const side = right ? 1 : -1,
      plate = this.title.node.parent!;
    this.figure.frame = who && portrait('half', who.includes('/') ? who : withoutGround(who));
    this.figure.node.x = side * 210;
    this.figure.node.sx = -side;
    plate.x = side * 210;
    plate.active = !!name;
    this.title.text = name;
    this.more.active = false;
    this.words.value = text;
  }
}
const withoutGround = (who: string) => who + (who.includes('?') ? '&' : '?') + 'bare=1';

/** the box of a dialogue, at the foot of its parent */
export function StoryBox(props: Place & { line?: LineData }): Node {
  const [place, { line }] = split(props);
  return ready(
    <node name="(story)" left={0} right={0} bottom={0} h={560} {...place}>
      {comp(Button)}
      <Pic name="figure" w={330} h={440} x={-210} bottom={212} />
      <Pic frame="story" left={0} right={0} bottom={0} h={236} />
      <Row name="plate" frame="streamer:red" x={-210} bottom={202} h={60} pad={[0, 52, 12, 52]}>
        <Text name="title" kind="light" size={27} bold />
      </Row>
      {Rich({ name: 'words', size: 26, color: '#f6e6c2', left: 46, right: 46, top: 370, leading: 1.5 }).with(
        comp(Typewriter),
      )}
      <Pic name="more" frame="caret:gold" w={30} h={30} angle={-90} right={36} bottom={22} />
      {comp(Story)}
    </node>,
    Story,
    line,
  );
}
