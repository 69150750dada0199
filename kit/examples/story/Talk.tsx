/*
 * Plays a queue of lines through the story box: setting value shows the first, each onNext takes
 * the following one, and when none is left the node is destroyed.
 */
import { Component, prefab, ref } from '@engine';
import { FULL, Pic, RoundBtn, Row, Story, StoryBox, Text, type LineData } from '@kit';
import { who } from '../cast';

export class Talk extends Component {
  talk = ref(Story);
  private lines: LineData[] = [];
  onLoad() {
    this.talk.onNext = () => this.next();
  }
  set value(lines: LineData[]) {
    // Copied because next() shifts lines off, which would empty the caller's array. An empty array
    // destroys the node at once.
    this.lines = [...lines];
    this.next();
  }
  private next() {
    const line = this.lines.shift();
    if (line) this.talk.value = line;
    else this.node.destroy();
  }
}
export default prefab('story/talk', () => (
  <node name="story" w={750} h={1334}>
    <Pic frame="field:bamboo" {...FULL} />
    <Talk />
    <StoryBox name="talk" />
    <Row name="skip" right={20} top={24} gap={6}>
      <Text kind="number" font="body" size={22} text="跳过" />
      <RoundBtn sign="right" w={56} />
    </Row>
  </node>
));
// shot talk +2600 ms
export const sample = {
  talk: {
    who: who('谢流萤'),
    text: '前面便是<color=#ffd985>青石关</color>。守将黑山君不是易与之辈，掌门可想好了？',
  },
};
