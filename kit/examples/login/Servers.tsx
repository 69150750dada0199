/*
 * Opens a window for choosing a server, with the player's own character on top, tabs for groups of
 * servers, a two-column list and a legend of the states. Each list entry pairs a title with a
 * state that holds the text and look of its tag. A group change scrolls the list to its top, and
 * the close node removes the window.
 */
import { Component, List, prefab, ref } from '@engine';
import {
  Avatar,
  Btn,
  Column,
  ListRow,
  ListView,
  Row,
  Section,
  TabGroup,
  Tabs,
  Tag,
  Text,
  Window,
} from '@kit';
import { who } from '../cast';

const Server = prefab('login/server', () => (
  <ListRow h={76} gap={10}>
    <Tag name="state" />
    <Text name="title" size={23} bold grow={1} />
  </ListRow>
));
class Servers extends Component {
  groups = ref(TabGroup);
  list = ref(List);
  onLoad() {
    this.groups.onChange = () => this.list.scrollTo(0);
    // No node called close is written in this tree, so Window has to provide it. If it were
    // missing, this line would throw.
    this.node.find('close')!.on('tap', () => this.node.remove());
  }
}
/**
 * The legend pairs looks and texts by index, so both arrays must keep one order and agree with the
 * states below.
 */
export default prefab('login/servers', () => (
  <Window name="servers" title="择区" h={1080}>
    <Servers />
    <Section text="我的角色" />
    <ListRow look="own">
      <Avatar name="who" size={84} />
      <Column grow={1} gap={2}>
        <Text name="player" kind="head" size={24} />
        <Text name="place" kind="small" />
      </Column>
      <Btn name="enter" text="进入" look="red" size="small" />
    </ListRow>
    <Tabs name="groups" items={['推荐', '甲子区', '乙丑区', '丙寅区']} />
    <ListView name="list" cell={Server} cols={2} gap={8} />
    <Row spread="center" gap={26}>
      {(['jade', 'gold', 'red', 'gray'] as const).map((look, i) => (
        <Tag look={look} text={['新开', '流畅', '火爆', '维护'][i]} />
      ))}
    </Row>
  </Window>
));

/**
 * The first state is kept for the first server; the sample picks from the other five for the rest.
 */
const STATES = [
  { text: '新开', look: 'jade' },
  { text: '流畅', look: 'gold' },
  { text: '火爆', look: 'red' },
  { text: '火爆', look: 'red' },
  { text: '流畅', look: 'gold' },
  { text: '维护', look: 'gray' },
];
const NAMES = '凌霄 听雨 落霞 青云 望月 归鸿 白鹿 流云 赤水 天门 太华 沧海 玉衡 天枢 开阳 摇光'.split(' ');
/**
 * For i above 0 the index is 1 + (i * 3) % 5, which runs 4, 2, 5, 3, 1 and repeats, staying within
 * the six states. Titles count down from 16 to 1, so a seventeenth name would be numbered 0.
 */
export const sample = {
  who: { who: who('云中鹤'), ring: 4, level: 35 },
  player: '云中鹤',
  place: '甲子七区　凌霄　元婴三层',
  list: NAMES.map((name, i) => ({ title: `${16 - i}区　${name}`, state: STATES[i ? 1 + ((i * 3) % 5) : 0] })),
};
