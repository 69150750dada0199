/*
 * Shows the screen after a won battle: a banner, petals, a portrait, and a card with the battle
 * figures and loot. When the component starts, it plays two effects on empty nodes it finds by
 * name, and a tap on the ok button removes the whole screen. The keys of the sample match the node
 * names in the tree, so a renamed node needs its key renamed too.
 */
import { Button, Component, prefab, ref } from '@engine';
import {
  Btn,
  Card,
  Column,
  effect,
  FULL,
  Items,
  Pic,
  play,
  portrait,
  Row,
  Section,
  Space,
  StatRow,
  Text,
} from '@kit';
import { who } from '../cast';

class Result extends Component {
  ok = ref(Button);
  onLoad() {
    this.ok.onTap = () => this.node.remove();
  }
  start() {
    // The overrides come after the spread, so they win over whatever loop and duration effect()
    // returned. The banner runs once instead of repeating.
    play(this.node.find('banner')!, { ...effect('victory', { text: '大捷' }), loop: false, duration: 1e6 });
    // The scale goes on the object play returns, so the petals grow by 1.7 while the sky node
    // keeps its own scale.
    play(this.node.find('sky')!, effect('petals')).scale = 1.7;
  }
}
export default prefab('campaign/result', () => (
  <node name="result" w={750} h={1334}>
    <Result />
    <Pic frame="shade" opacity={184} {...FULL} />
    <node name="sky" x={0} y={200} />
    <Pic name="best" w={330} h={573} x={0} y={140} />
    <node name="banner" x={0} y={470} />
    <Column left={24} right={24} bottom={40} gap={18} align="center">
      <Card gap={12} self="stretch">
        <Row gap={16}>
          <Text name="bestName" kind="head" />
          <Text kind="small" text="此战首功" />
          <Space />
          <Text name="time" kind="small" />
        </Row>
        <StatRow icon="gi:broadsword/red" text="输出" stat="128.6万" bar={0.92} look="red" />
        <Section text="战利" />
        <Items name="loot" spread="center" gap={14} size={104} named />
      </Card>
      <Row spread="center" gap={40} self="stretch">
        <Btn name="again" text="回看" look="wood" />
        <Btn name="ok" text="继续前行" look="red" size="big" w={250} />
      </Row>
    </Column>
  </node>
));
// shot banner +900 ms
export const sample = {
  best: portrait('full', who('沈听澜'), 5),
  bestName: '沈听澜',
  time: '历时 1 分 46 秒',
  loot: [
    { name: '玄铁', quality: 3, count: 40 },
    { name: '招募令', quality: 4 },
    { name: '灵石', quality: 2, count: 12800 },
    { name: '剑诀', quality: 4 },
    { name: '仙丹', quality: 5, count: 2 },
  ],
};
