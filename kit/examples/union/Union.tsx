/*
 * Lays out the hall of a union: footer buttons, a banner with level and growth, a notice and the
 * list of members. Union only holds the List. Member is the cell of a row, and its elements are
 * named after the keys who and merit in the sample.
 */
import { Component, List, prefab, ref } from '@engine';
import {
  Bar,
  Btn,
  Column,
  IconBtn,
  Inset,
  ListRow,
  ListView,
  Page,
  Person,
  Pic,
  Rich,
  Row,
  Scenery,
  Section,
  Space,
  Text,
} from '@kit';
import { who } from '../cast';

const Member = prefab('union/member', () => (
  <ListRow pad={[9, 16, 13, 14]}>
    <Person name="who" />
    <Column gap={0} align="end">
      <Text kind="small" text="本周贡献" />
      <Text name="merit" kind="value" size={24} />
    </Column>
    <Btn name="visit" text="拜访" size="small" look="jade" w={104} />
  </ListRow>
));

class Union extends Component {
  /**
   * ListView puts the List on the inner node of this name; the box around it is called
   * members-box.
   */
  members = ref(List);
}
/**
 * The footer is mapped from plain strings, hence the cast of look: a misspelt look passes the type
 * check. The dot goes by position, i > 2, so 供奉 and 宗门战 have it until the rows are reordered.
 */
export default prefab('union', () => (
  <Page
    name="union"
    title="宗门大殿"
    coins={['merit', 'jade']}
    footer={[
      ['议事', 'gi:talk/paper', 'wood'],
      ['宗门坊', 'gi:shop/gold', 'jade'],
      ['秘境', 'gi:cave-entrance/paper', 'wood'],
      ['供奉', 'gi:chalice-drops/gold', 'red'],
      ['宗门战', 'gi:crossed-swords/paper', 'red'],
    ].map(([text, icon, look], i) => (
      <IconBtn icon={icon!} text={text} look={look as 'red'} w={72} dot={i > 2} />
    ))}
  >
    <Union />
    <Scenery view="dawn:gold" h={372}>
      <Pic frame="plaque" w={300} h={78} x={0} top={14}>
        <Text name="union" kind="title" size={40} />
      </Pic>
      <Row frame="row:dark" left={12} right={12} bottom={10} pad={[10, 20, 14, 20]} gap={16}>
        <Pic frame="gi:vertical-banner/red" w={64} h={64} />
        <Column grow={1} gap={4}>
          <Row>
            <Text name="level" kind="light" bold />
            <Space />
            <Text name="count" kind="light" size={20} />
          </Row>
          <Bar name="growth" look="gold" h={24} />
        </Column>
        <Btn name="manage" text="执掌" size="small" look="gold" w={110} />
      </Row>
    </Scenery>
    <Inset>
      <Row gap={12}>
        <Pic frame="gi:scroll-quill/wood" w={44} h={44} />
        <Rich name="notice" grow={1} />
      </Row>
    </Inset>
    <Section text="同门道友">
      <Text name="online" kind="small" />
    </Section>
    <ListView name="members" cell={Member} gap={6} />
  </Page>
));

/**
 * Picked by position with Math.min(4, i), so 长老 stands twice, for the second and third member, and
 * everyone from the fifth on gets the last entry.
 */
const RANKS = [
  { text: '宗主', look: 'red' },
  { text: '长老', look: 'violet' },
  { text: '长老', look: 'violet' },
  { text: '护法', look: 'blue' },
  { text: '弟子', look: 'gray' },
];
/**
 * Members are computed from their index: i = 5 gives ring 5 - 4 = 1, level 82 - 25 = 57 and merit
 * 8600 - 4650 = 3950.
 */
export const sample = {
  union: '青云宗',
  level: '九级宗门',
  count: '道友 46/50',
  growth: [128600, 200000],
  online: '在线 18 人',
  notice: '本周末<color=#b3200f>宗门战</c>对阵<color=#2a67a8>万剑阁</c>，请诸位备足丹药，戌时前入阵。',
  members: (['谢流萤', '陆沉舟', '闻人雪', '楚云深', '宋晚照', '江暮白', '苏小棠'] as const).map(
    (name, i) => ({
      who: {
        who: who(name),
        ring: 5 - Math.min(4, i),
        level: 82 - i * 5,
        name,
        tag: RANKS[Math.min(4, i)],
        note: `${i < 4 ? '在线' : i + ' 时辰前'}　战力 ${980 - i * 73}万`,
      },
      merit: 8600 - i * 930,
    }),
  ),
};
