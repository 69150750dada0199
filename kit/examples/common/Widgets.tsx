// The vocabulary at a glance.
import { prefab } from '@engine';
import {
  Avatar,
  Badge,
  Bar,
  Btn,
  Bubble,
  Card,
  Check,
  Column,
  CountEditor,
  Empty,
  Field,
  Grid,
  IconBtn,
  Inset,
  ItemCell,
  ListRow,
  ListView,
  Medal,
  Money,
  Page,
  Pic,
  Rich,
  Row,
  Section,
  SlideBar,
  Stamp,
  StarRow,
  StatRow,
  Switch,
  Tabs,
  Tag,
  Text,
  Timer,
  Tooltip,
} from '@kit';
import { who } from '../cast';

/**
 * The cell of the paged list near the end of the page. Its one text is called words, the key that
 * each entry of the sample carries.
 */
const Leaf = prefab('widgets/leaf', () => (
  <Row spread="center">
    <Text name="words" kind="head" />
  </Row>
));

/**
 * Nearly all widgets here get their values as properties; the paged list is filled from the
 * sample. The Rich text holds spaced-out tags and an unfinished one at its end, and its own words
 * say that broken tags do no harm, so tidying the markup would lose that case. The two bars of the
 * left inset stand at the same height in two notations: 0.72 as a share, and [36, 50] as an amount
 * and its total, also 72 percent. The timer's 3725 seconds are 1 hour, 2 minutes and 5 seconds.
 */
export default prefab('widgets', () => (
  <Page name="widgets" title="百宝图" gap={10}>
    <Grid cols={4} gap={8}>
      <Btn text="金" size="small" look="gold" />
      <Btn text="朱" size="small" look="red" dot />
      <Btn text="玉" size="small" look="jade" />
      <Btn text="木" size="small" look="wood" />
      <Btn text="灰" size="small" gray />
      <Btn price={128000} size="small" />
      <Btn text="升阶" icon="gi:feather/paper" size="small" look="jade" />
      <Btn text="字多便缩小" size="small" look="red" />
    </Grid>
    <Row>
      <Tabs items={['甲', '乙', '丙']} grow={1} />
      <Tabs look="brush" items={['甲', '乙', '丙']} grow={1} />
    </Row>
    <Tabs look="pill" items={['天', '地', '玄', '黄']} chosen={2} />
    <Card gap={6}>
      <Section text="文字" />
      <Text kind="small" text="此行稍长，便自行缩小一些，若仍放不下则以省略号收尾，不必数像素" />
      <Rich text="<color=#b3200f>朱</c><size=30><outline color=#3a2414 width=2><color=#ffe08a>描边大字</c></c></size> <i>斜体</i> <u>下划</u> <img src=gi:lotus/red width=30 height=30> <color = #356a24 >残缺标签也无妨< /c></c><col" />
      <Row spread="between">
        <Money coin="stone" count={128400} />
        <Timer seconds={3725} before="余 " />
        <StarRow count={3} />
        <Tag text="限时" />
        <Tag text="稀有" look="violet" />
        <Badge text={12} />
        <Badge text="99+" />
      </Row>
    </Card>
    <Row gap={14} align="stretch">
      <Inset grow={1} gap={12}>
        <StatRow icon="gi:broadsword/red" text="攻击" stat={8420} gain={360} />
        <StatRow text="经验" stat="72%" bar={0.72} look="blue" />
        <Bar value={[36, 50]} look="violet" />
      </Inset>
      <Inset grow={1} gap={0}>
        <Switch text="开关" checked />
        <Check text="勾选" />
        <SlideBar value={0.6} />
      </Inset>
    </Row>
    <Row spread="between">
      <CountEditor value={8} />
      <Field search hint="寻人" w={280} />
    </Row>
    <Row spread="between">
      <ItemCell item={{ name: '青锋剑', quality: 4, count: 3, dot: true }} />
      <ItemCell item={{ name: '蟠桃', quality: 2, taken: true }} />
      <ItemCell item={{ name: '火精', quality: 5, chosen: true }} />
      <Avatar person={{ who: who('谢流萤'), ring: 5, level: 66 }} />
      <Medal icon="gi:trophy/gold" look="red" />
      <IconBtn icon="gi:present/gold" text="礼盒" dot />
      <Stamp text="已领" />
    </Row>
    <Row gap={6}>
      <ListRow look="own" grow={1}>
        <Text text="自己" />
      </ListRow>
      <ListRow look="top" grow={1}>
        <Text text="置顶" />
      </ListRow>
      <ListRow look="done" grow={1}>
        <Text text="已毕" />
      </ListRow>
      <ListRow look="dark" grow={1}>
        <Text kind="light" text="深色" />
      </ListRow>
    </Row>
    <Row align="stretch" grow={1}>
      <ListView name="pages" cell={Leaf} paged grow={1} />
      <Pic frame="inset" grow={1}>
        <Empty text="空空如也" scale={0.62} x={0} y={0} />
      </Pic>
      <Column grow={1}>
        <Bubble text="话多长，泡就多大" />
        <Tooltip text="提示：<color=#ffe08a>攻击</c>加成一成" />
      </Column>
    </Row>
  </Page>
));
/**
 * The key matches the name of the list, and its two entries give two leaves to page through. Add
 * an entry for another page; the tree needs no change.
 */
export const sample = { pages: [{ words: '第一页' }, { words: '第二页' }] };
