/*
 * Lists the disciples as cards in three columns, with tabs for the schools, buttons for order and
 * filter, and totals in the footer. Each list entry fills one card prefab through the names
 * figure, school and power. A change of tab takes the list back to its start; choosing which
 * entries to show is not done here.
 */
import { Component, List, prefab, ref } from '@engine';
import { Btn, Column, Figure, ListView, Page, Row, Space, TabGroup, Tabs, Text } from '@kit';
import { who } from '../cast';

const Card = prefab('disciples/card', () => (
  <Column align="center" gap={4}>
    <Figure name="figure" w={216} />
    <Row gap={4}>
      <Text name="school" kind="small" />
      <Text name="power" kind="value" />
    </Row>
  </Column>
));

class Disciples extends Component {
  school = ref(TabGroup);
  list = ref(List);
  onLoad() {
    // Without this a short school opened after scrolling far down could begin at the old offset.
    this.school.onChange = () => this.list.scrollTo(0);
  }
}
/**
 * Three cards of 216 with two gaps of 8 take 664 of the width, so a wider card or a fourth column
 * has to be checked against the page.
 */
export default prefab('disciples', () => (
  <Page
    name="disciples"
    title="门下弟子"
    coins={['stone', 'token']}
    footer={[
      <Column gap={0} grow={1}>
        <Text name="count" kind="light" bold size={25} />
        <Text name="sum" kind="light" size={20} color="#e8c67a" />
      </Column>,
      <Btn name="team" text="布阵" look="jade" w={170} />,
      <Btn name="recruit" text="招收弟子" look="red" w={200} dot />,
    ]}
  >
    <Disciples />
    <Tabs name="school" look="pill" items={['全部', '剑修', '丹修', '体修', '音修']} />
    <Row>
      <Text kind="small" text="按战力由高到低" />
      <Space />
      <Btn name="order" text="排序" size="small" look="wood" w={110} />
      <Btn name="filter" text="筛选" size="small" look="wood" w={110} />
    </Row>
    <ListView name="list" cell={Card} cols={3} gap={8} pad={6} empty="尚无此类弟子" />
  </Page>
));

const WHO = [
    '沈听澜',
    '谢流萤',
    '陆沉舟',
    '叶知秋',
    '闻人雪',
    '楚云深',
    '宋晚照',
    '江暮白',
    '苏小棠',
    '裴无咎',
    '白芷',
    '秦远山',
  ] as const,
  SCHOOLS = ['剑修', '丹修', '体修', '音修'];
/**
 * Quality and stars drop by one every two entries and stop at 1: entries 0 and 1 get 5, entries 8
 * and 9 get 1, and the last two would get 0 without the limit. Power falls from 324000 to 85300,
 * in keeping with the caption that promises strongest first.
 */
export const sample = {
  count: '弟子 38/60',
  sum: '阵中战力 128.4万',
  list: WHO.map((name, i) => ({
    figure: {
      who: who(name),
      quality: Math.max(1, 5 - (i >> 1)),
      level: 60 - i * 3,
      stars: Math.max(1, 5 - (i >> 1)),
      dot: i === 1 || i === 4,
    },
    school: SCHOOLS[i % 4],
    power: 324000 - i * 21700,
  })),
};
