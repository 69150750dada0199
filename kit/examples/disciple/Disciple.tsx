/*
 * Lays out the page of one disciple: the figure with name, ranks and equipment on top, then tabs
 * over three panels, and a card with the main skills and two buttons. The panels are built by
 * separate functions and placed in one column that the tabs refer to by name. Most of the changing
 * content comes from the sample through node names, while the four attribute figures are written
 * into the tree.
 */
import { Component, ref } from '@engine';
import { prefab } from '@engine';
import {
  Bar,
  Btn,
  Card,
  Column,
  Face,
  Grid,
  IconBtn,
  ItemCell,
  Items,
  NameSign,
  Page,
  Pic,
  portrait,
  Power,
  Row,
  Section,
  Space,
  StarRow,
  StatRow,
  Tabs,
  Tag,
  Text,
} from '@kit';
import { who } from '../cast';

/**
 * The fields bear the names of the two buttons at the foot of the card and refer to their Face, so
 * rename both sides together.
 */
class Disciple extends Component {
  train = ref(Face);
  rise = ref(Face);
}
/**
 * The growth bar is the one part of this panel that the sample fills.
 */
const Stats = () => (
  <Column gap={12}>
    <Grid cols={2} gap={14}>
      <StatRow icon="gi:broadsword/red" text="攻击" stat="8,420" gain={360} />
      <StatRow icon="gi:checked-shield/blue" text="防御" stat="5,166" gain={214} />
      <StatRow icon="gi:hearts/red" text="气血" stat="92,400" gain={4100} />
      <StatRow icon="gi:feather/jade" text="身法" stat="1,380" gain={52} />
    </Grid>
    <Row frame="inset" pad={[12, 16]} gap={14}>
      <Text text="修炼" bold size={23} />
      <Bar name="growth" h={26} grow={1} />
    </Row>
  </Column>
);
const Skills = () => (
  <Column>
    <Items name="skills" spread="between" size={112} named />
  </Column>
);
/**
 * The four columns repeat the names face and bond, so they are told apart by position: entry i of
 * the sample's bonds belongs to column i. A fifth bond would need a fifth column.
 */
const Bonds = () => (
  <Row name="bonds" spread="between">
    {[0, 1, 2, 3].map(() => (
      <Column align="center" gap={4}>
        <Pic name="face" w={112} h={112} />
        <Text name="bond" size={20} />
      </Column>
    ))}
  </Row>
);

/**
 * The tabs name the column called panels, whose children stand in the same order as the tab texts:
 * attributes, skills, bonds. A new tab needs its panel at the same position. The figure is 695
 * high in a node of 640, so it reaches past the node's bounds.
 */
export default prefab('disciple', () => (
  <Page name="disciple" title="弟子" frame="yard:training" coins={['stone', 'jade']}>
    <Disciple />
    <node h={640}>
      <Pic name="figure" w={400} h={695} x={-20} y={0} />
      <NameSign name="title" size={36} left={0} top={24} />
      <Column left={0} top={300} gap={10} align="start">
        <Tag name="calling" look="red" />
        <Tag name="realm" look="violet" />
      </Column>
      <Column right={0} top={16} gap={12} align="center">
        <ItemCell name="treasure" size={108} />
        <ItemCell name="mount" size={108} />
        <ItemCell name="robe" size={108} />
        <IconBtn icon="gi:kimono/red" text="换装" look="gold" />
      </Column>
      <Row frame="row:dark" x={-20} bottom={0} pad={[8, 24, 12, 24]} gap={14}>
        <StarRow name="stars" size={32} />
        <Power name="power" size={28} light />
      </Row>
    </node>
    <Tabs name="tabs" items={['属性', '功法', '羁绊']} panels="panels" />
    <Card grow={1} pad={[20, 22]}>
      <Column name="panels">
        <Stats />
        <Skills />
        <Bonds />
      </Column>
      <Section text="本命功法" />
      <Items name="main" spread="between" size={96} />
      <Space />
      <Row spread="around">
        <Btn name="train" text="入定修炼" look="jade" w={250} />
        <Btn name="rise" text="突破境界" look="red" w={250} dot />
      </Row>
    </Card>
  </Page>
));

/**
 * The quality falls with the index, giving 5, 4, 3 and 2. A sixth name would already reach 0.
 */
const skills = ['太虚剑气', '流云心法', '护体罡气', '惊雷掌'].map((name, i) => ({ name, quality: 5 - i }));
/**
 * The main list reuses the very objects of skills and adds a fifth, so a change to one of those
 * objects shows in both lists. The names under bonds are const because who() is called with known
 * names elsewhere, and a plain string array would lose them.
 */
export const sample = {
  figure: portrait('full', who('沈听澜'), 4),
  title: '沈听澜',
  calling: '武将',
  realm: '元婴三层',
  treasure: { name: '赤霄', quality: 5, art: 'treasure-icon:crimson-sky' },
  mount: { name: '踏雪', quality: 3, art: 'good:坐骑:3' },
  robe: { name: '流云袍', quality: 4 },
  stars: 4,
  power: 486200,
  growth: [6800, 10000],
  skills,
  main: [...skills, { name: '烈焰掌', quality: 2 }],
  bonds: (['云中鹤', '谢流萤', '陆沉舟', '闻人雪'] as const).map(name => ({
    face: portrait('head', who(name), 3),
    bond: name,
  })),
};
