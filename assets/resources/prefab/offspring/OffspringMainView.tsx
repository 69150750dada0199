/*
 * Lays out the nursery page: a strip of beds on top, a stage with the selected child in the
 * middle, and a panel for study, vitality and teaching below. OffspringView is attached inside the
 * page, and the strip draws its cells with babyItem. The stage holds both the child's figure and a
 * placeholder for having no children, so the data decides which of them appears. The data exports
 * show a child in training, a child ready for adulthood and a nursery without children.
 */
import { Button, comp, prefab } from '@engine';
import {
  Bar,
  Btn,
  Bubble,
  Card,
  Check,
  Column,
  Empty,
  IconBtn,
  ListView,
  NameSign,
  Page,
  Pic,
  Rich,
  RoundBtn,
  Row,
  RowOf,
  Space,
  Tag,
  Text,
  Timer,
} from '@kit';
import { CCYID } from '@script/names/enums';
import { CurrencyBar } from '@script/ui/widgets';
import { OffspringView } from '@script/view/offspring/OffspringView';
import babyItem, { bed, closed } from './babyItem';

/**
 * The growth bar and the star marks share the same width, height and x, which lines the stars up
 * along the bar; resize both together.
 */
export default prefab('prefab/offspring/OffspringMainView', () => (
  <Page
    name="OffspringMainView"
    title="育英堂"
    frame="room:library"
    purse={<CurrencyBar ids={[CCYID.DIAMONDS, CCYID.XIUWEI]} />}
  >
    <OffspringView />
    <ListView name="beds" cell={babyItem} axes="x" h={120} grow={0} gap={8} pad={6} />
    <node name="stage" grow={1}>
      <Empty name="nobody" icon="gi:bed/gold" text="膝下尚无年幼的孩子" x={0} y={0}>
        <Btn name="visit" text="看望红颜" look="red" />
      </Empty>
      <node name="figure" w={460} h={700} x={0} bottom={-30}>
        {comp(Button)}
        <Pic name="half" w={540} h={702} x={0} bottom={0} />
      </node>
      <Column name="sign" left={0} top={10} gap={12} align="center">
        <NameSign name="childName" />
        <Tag name="quality" />
        <RoundBtn name="naming" sign="plus" w={50} />
      </Column>
      <Bubble name="said" look="right" left={84} top={6} />
      <IconBtn name="detail" icon="gi:open-book/gold" text="详情" look="jade" right={0} top={10} />
    </node>
    <Column name="life" gap={12}>
      <Card gap={14} pad={[20, 26, 22, 26]}>
        <Row gap={8}>
          <Pic frame="gi:growth/jade" w={34} h={34} />
          <Text text="学业" size={23} />
          <Text name="learned" kind="value" size={23} />
          <Space />
          <Pic frame="icon:铜币" w={32} h={32} />
          <Text text="赚速" size={23} />
          <Text name="income" kind="value" size={25} />
        </Row>
        <node h={34}>
          <Bar name="growth" look="jade" w={630} h={26} x={0} />
          <RowOf name="marks" of={() => <Pic frame="star:gold" w={24} h={24} y={0} />} w={630} h={26} x={0} />
        </node>
        <Row gap={10}>
          <Pic frame="gi:candle-flame/gold" w={34} h={34} />
          <Text name="vitality" size={23} />
          <RoundBtn sign="plus" w={40} />
          <Timer name="recovery" after="后回复1活力" size={20} />
          <Space />
          <Check name="oneKey" text="一键培养" />
        </Row>
      </Card>
      <Row frame="row:dark" pad={[14, 24, 18, 24]} gap={20} spread="center">
        <Rich name="cost" size={26} light w={150} />
        <Btn name="teach" text="培养" look="jade" size="big" hold />
        <Btn name="adult" text="成年" look="red" size="big" />
      </Row>
    </Column>
  </Page>
));
const HALF = '/resources/images/children/half/';
/**
 * Seven beds: two taken, one free and four locked. growth repeats learned as a fraction, 520 /
 * 1000 = 0.52, so the two have to change together. nobody is false because the placeholder shares
 * the stage with the figure.
 */
export const sample = {
  beds: [
    bed('zn_302_child', '', true),
    bed('zn_101_toddler', '未赐名'),
    bed(),
    closed,
    closed,
    closed,
    closed,
  ],
  nobody: false,
  half: `${HALF}zn_302_child.png`,
  said: '写完就能去放纸鸢吗？',
  childName: '云知微',
  naming: false,
  quality: { text: '机灵', look: 'blue' },
  income: '86/秒',
  learned: '520 /1000',
  growth: 0.52,
  vitality: '活力14/20',
  recovery: 1100,
  cost: '<img src="icon:铜币" /> 96',
  adult: false,
};
/**
 * Overrides what changes at full study: 1000 of 1000 fills the bar, and the adult button takes the
 * place of teach, with the cost and one-key training switched off as well. The remaining keys,
 * beds included, carry over from sample.
 */
export const grown = {
  ...sample,
  half: `${HALF}zn_302.png`,
  said: '孩儿长大了，想去看看江湖。',
  learned: '1000 /1000',
  growth: 1,
  teach: false,
  adult: true,
  oneKey: false,
  cost: false,
};
/**
 * Does not spread sample, so nobody is not switched off and the placeholder stays. The bubble and
 * the detail button are siblings of sign rather than its children, which is why said and detail
 * need their own false.
 */
export const empty = {
  beds: [bed(), bed(), closed, closed, closed, closed, closed],
  figure: false,
  life: false,
  sign: false,
  detail: false,
  said: false,
};
