/*
 * Builds the page where a grain truck is picked before an escort: the remaining count on top, the
 * list of trucks in the middle, and the paid actions with the start button below. GrainTruckView
 * is attached to the page, while the rows come from grainTruckItem, whose truck helper also fills
 * the sample.
 */
import { comp, prefab } from '@engine';
import { Btn, Column, Fact, ListView, Page, Pic, Row, Space, Text } from '@kit';
import { CCYID } from '@script/names/enums';
import { CurrencyBar } from '@script/ui/widgets';
import { GrainTruckView } from '@script/view/dart/GrainTruckView';
import grainTruckItem, { truck } from './grainTruckItem';

/**
 * Both button and price are node names, not a handler or an amount. The figure is written later
 * into the text node called price, as the sample does with refresh: '20', so the names must stay
 * unique on the page.
 */
const Paid = ({ button, text, price }: { button: string; text: string; price: string }) => (
  <Column gap={2} align="center">
    <Row gap={4} h={30}>
      <Pic frame="currency:jade" w={30} h={30} />
      <Text name={price} kind="number" size={22} />
    </Row>
    <Btn name={button} text={text} look="jade" />
  </Column>
);

/**
 * The start column is written out by hand because Paid fixes a jade icon and a jade button, while
 * starting shows a 消耗 label, a copper icon and a red button.
 */
export default prefab('prefab/dart/GrainTruckView', () => (
  <Page
    name="GrainTruckView"
    title="护送"
    frame="yard:training"
    purse={<CurrencyBar ids={[CCYID.DIAMONDS, CCYID.JADE]} />}
  >
    {comp(GrainTruckView)}
    <Row frame="card" h={78} pad={[8, 26, 14, 28]} gap={4}>
      <Fact text="护送次数：" name="escort" />
      <Space />
      <Text kind="small" text="护送" />
      <Text size={20} bold color="#b4560e" text="至尊军粮" />
      <Text kind="small" text="被拦截无损失" />
    </Row>
    <ListView name="grainTruckList" cell={grainTruckItem} gap={8} pad={6} />
    <Row frame="row:dark" h={146} pad={[8, 20, 16, 20]} spread="between">
      <Paid button="refreshBtn" text="刷新品质" price="refresh" />
      <Paid button="oneKeyBtn" text="一键至尊" price="oneKey" />
      <Column gap={2} align="center">
        <Row gap={4} h={30}>
          <Text kind="light" text="消耗:" />
          <Pic frame="icon:铜币" w={30} h={30} />
          <Text name="coinLab" kind="number" size={22} />
        </Row>
        <Btn name="start" text="开始护送" look="red" />
      </Column>
    </Row>
  </Page>
));
/**
 * Grades 1 to 5 give one row per quality, and the comparison marks grade 4 alone as chosen.
 */
export const sample = {
  escort: '2/3',
  grainTruckList: [1, 2, 3, 4, 5].map(grade => truck(grade, grade === 4)),
  refresh: '20',
  oneKey: '100',
  coinLab: '8.4万',
};
