/*
 * Lays out a chat page with channel tabs, a list of lines and an input footer. One cell prefab
 * carries three alternative rows, for others, oneself and notices, and each line of data fills one
 * of them and passes false for the other two. Small helpers build such lines for the sample, and a
 * tab change sends the list to its end.
 */
import { Component, escape, List, prefab, ref } from '@engine';
import {
  Avatar,
  Btn,
  Bubble,
  Column,
  Field,
  ListView,
  Page,
  Pic,
  Rich,
  Row,
  TabGroup,
  Tabs,
  Tag,
  Text,
} from '@kit';
import { who, type Name } from '../cast';

/**
 * The names who, title and said recur in several rows, so they are told apart by the row around
 * them; the data is nested the same way, as in theirs.said or mine.said. The 60 of padding keeps a
 * long bubble short of the opposite edge.
 */
const Line = prefab('chat/line', () => (
  <Column gap={0}>
    <Row name="theirs" align="start" gap={12} pad={[0, 60, 0, 0]}>
      <Avatar name="who" size={82} />
      <Column align="start" gap={3}>
        <Row gap={8}>
          <Text name="title" kind="small" />
          <Tag name="rank" look="gold" />
        </Row>
        <Bubble name="said" />
      </Column>
    </Row>
    <Row name="mine" align="start" gap={12} pad={[0, 0, 0, 60]} spread="end">
      <Column align="end" gap={3}>
        <Text name="title" kind="small" />
        <Bubble name="said" look="right" />
      </Column>
      <Avatar name="who" size={82} />
    </Row>
    <Row name="notice" frame="tag:gray" pad={[6, 18]} self="center">
      <Rich name="said" size={20} color="#fff3d2" />
    </Row>
  </Column>
));

class Chat extends Component {
  tabs = ref(TabGroup);
  lines = ref(List);
  onLoad() {
    // Infinity lies beyond any content height, so this asks for the newest line without measuring
    // the list.
    this.tabs.onChange = () => this.lines.scrollTo(Infinity);
  }
}
export default prefab('chat', () => (
  <Page
    name="chat"
    title="论道"
    help={false}
    coins={[]}
    footer={[
      <Pic name="emoji" frame="emoji:smile" w={62} h={62} />,
      <Field name="words" hint="与诸位道友说些什么" max={60} h={66} />,
      <Btn name="send" text="发送" look="red" size="small" h={64} />,
    ]}
  >
    <Chat />
    <Tabs name="tabs" look="pill" items={['天下', '宗门', '私语', '告示']} dots={[1, 2]} />
    <ListView name="lines" cell={Line} gap={16} pad={14} />
  </Page>
));

/**
 * The level comes from the first character of the name, so a speaker has the same level in each
 * line, from 30 to 69. 谢 has code 35874, and 35874 % 40 is 34, which gives 64. An empty rank turns
 * into false, the same value that the unused rows receive.
 */
const theirs = (title: Name, rank: string, said: string) => ({
  theirs: {
    who: { who: who(title), ring: 3, level: 30 + (title.charCodeAt(0) % 40) },
    title,
    rank: rank || false,
    said,
  },
  mine: false,
  notice: false,
});
const mine = (said: string) => ({
  theirs: false,
  notice: false,
  mine: { who: { who: who('云中鹤'), ring: 3, level: 35 }, title: '云中鹤', said },
});
/**
 * The name goes into the markup as it is, so pass a bare emoji name without spaces or angle
 * brackets.
 */
const face = (name: string) => `<img src=emoji:${name} width=34 height=34>`;
/**
 * A line with literal angle brackets goes through escape, or the face <(^_^)> would be read as a
 * tag. This escape is the engine's and hides the global function of that name; without the import
 * the global one would percent-encode the Chinese text.
 */
export const sample = {
  lines: [
    theirs('谢流萤', '宗主', '今晚戌时秘境开启，缺两位丹修，有意者来。'),
    theirs('陆沉舟', '', `算我一个！${face('laugh')}`),
    mine(`我也去，<color=#b3200f>九转金丹</c>刚出炉三枚 ${face('smile')}${face('love')}`),
    {
      theirs: false,
      mine: false,
      notice: { said: '恭贺 <color=#ffe08a>顾长风</c> 突破至 <color=#ffb59a>元婴期</c>' },
    },
    theirs(
      '闻人雪',
      '长老',
      `昨日那一战，我以<color=#2a67a8>太虚剑诀</c>第七式破了他的护体罡气，可惜后力不继，终究还是差了半招。${face('sweat')}下回定要备足回气丹。`,
    ),
    mine(escape('胜败常事，道友不必挂怀 <(^_^)>')),
    theirs('江暮白', '', `${face('cry')}${face('cry')}${face('angry')}`),
    theirs('苏小棠', '护法', '坊市新到一批灵兽蛋，速来！'),
  ],
};
