// The vocabulary at a glance: texts, controls and marks. Things, people and lists are in Things.tsx.
import { prefab } from '@engine';
import {
  Bar,
  Btn,
  Card,
  Check,
  Cost,
  CountEditor,
  Field,
  Filter,
  Grid,
  IconBtn,
  Inset,
  ListRow,
  Medal,
  MilestoneBar,
  Money,
  Page,
  Pic,
  Power,
  QUALITY_LOOK,
  RankMark,
  Rich,
  Row,
  Section,
  SlideBar,
  Space,
  Stamp,
  StarRow,
  Switch,
  Tabs,
  Tag,
  Text,
  Timer,
} from '@kit';

/**
 * Some samples stand for an edge case, so their values matter. The first Cost is short (3200 of
 * 5000), the second covered (680 for 300). The Rich text has tags with stray spaces and ends in a
 * torn one; its own words say that broken tags do no harm, so tidying it would lose that case. The
 * first Filter keeps its default words; the second is `single`, so DropDown chooses place 0 and
 * shows that item on the button. Tags and list rows take their labels by index, so a look added
 * without a label would get undefined as its text.
 */
export default prefab('widgets', () => (
  <Page name="widgets" title="百宝图" gap={6}>
    <Grid cols={4} gap={8}>
      <Btn text="金" size="small" look="gold" />
      <Btn text="朱" size="small" look="red" dot />
      <Btn text="玉" size="small" look="jade" />
      <Btn text="木" size="small" look="wood" />
      <Btn text="灰" size="small" gray />
      <Btn price={128000} size="small" w={160} />
      <Btn text="升阶" icon="gi:feather/paper" size="small" look="jade" />
      <Btn text="字多便缩小" size="small" look="red" />
    </Grid>
    <Row>
      <Tabs items={['甲', '乙', '丙']} dots={[1]} grow={1} />
      <Tabs look="brush" items={['甲', '乙', '丙']} grow={1} />
    </Row>
    <Tabs look="pill" items={['天', '地', '玄', '黄']} chosen={2} />
    <Card gap={6}>
      <Section text="文字" />
      <Text kind="small" text="此行稍长，便自行缩小一些，若仍放不下则以省略号收尾，不必数像素" />
      <Rich text="<color=#b3200f>朱</c><size=30><outline color=#3a2414 width=2><color=#ffe08a>描边大字</c></c></size> <i>斜体</i> <u>下划</u> <img src=gi:lotus/red width=30 height=30> <color = #356a24 >残缺标签也无妨< /c></c><col" />
      <Row spread="between">
        <Text kind="head" text="题" />
        <Text text="文" />
        <Text kind="small" text="注" />
        <Text kind="value" text={128400} />
        <Timer seconds={3725} before="余 " />
        <Money coin="stone" count={128400} />
        <Power power={1284000} />
      </Row>
      <Row spread="between">
        <Cost cost={{ art: 'currency:gold', have: 3200, need: 5000 }} />
        <Cost cost={{ art: 'currency:premium-jade', have: 680, need: 300 }} />
        <StarRow count={3} />
      </Row>
      <Row spread="between">
        {QUALITY_LOOK.map((look, i) => (
          <Tag text={['凡品', '良品', '珍品', '极品', '神品', '仙品'][i]} look={look} />
        ))}
      </Row>
    </Card>
    <Row gap={14} align="stretch">
      <Inset grow={1} gap={14}>
        <Bar value={0.4} />
        <Bar value={[36, 50]} look="violet" h={26} />
        <Space />
        <Field hint="一行文字" grow={0} />
      </Inset>
      <Inset grow={1} gap={0}>
        <Switch text="开关" checked />
        <Check text="勾选" />
        <SlideBar value={0.6} />
      </Inset>
    </Row>
    <Row spread="between">
      <CountEditor value={8} />
      <Btn text="按住连点" look="jade" hold w={180} />
    </Row>
    <Row spread="between">
      <Filter items={['剑修', '丹修', '体修']} />
      <Filter items={['由高到低', '由低到高']} single w={158} />
      <Field search hint="寻人" w={250} />
    </Row>
    <Row spread="between">
      <RankMark place={1} />
      <RankMark place={2} />
      <RankMark place={12} />
      <Medal icon="gi:trophy/gold" look="red" />
      <IconBtn icon="gi:present/gold" text="礼盒" dot />
      <Stamp text="已领" />
      <Pic frame="emoji:smile" w={54} h={54} />
    </Row>
    <Row gap={6}>
      {(['plain', 'own', 'top', 'done', 'dark'] as const).map((look, i) => (
        <ListRow look={look} grow={1} spread="center">
          <Text
            kind={look === 'dark' ? 'light' : 'body'}
            text={['平常', '自己', '置顶', '已毕', '深色'][i]}
          />
        </ListRow>
      ))}
    </Row>
    <Card>
      <MilestoneBar steps={{ score: 65, steps: [20, 40, 60, 80, 100], taken: 2 }} />
    </Card>
  </Page>
));
/**
 * Empty, because the page is the only node with a name in the tree above and the parts get their
 * content as props. A part that should be filled from data needs a name there and an entry under
 * that name here, as `members` has in Things.tsx.
 */
export const sample = {};
