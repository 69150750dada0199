import { prefab } from '@engine';
import { Card, Page, Row, Section } from '@kit';
import { CurrencyBar, Goods, GoodsRow } from '@script/ui/widgets';

/** The game's own widgets at a glance. */
export default prefab('prefab/Common/Widgets', () => (
  <Page name="widgets" title="百宝图" purse={<CurrencyBar ids={[10001, 10002]} />}>
    <Card>
      <Section text="物品" />
      <Row spread="between" align="start">
        <Goods name="plain" named />
        <Goods name="enough" named />
        <Goods name="short" named />
        <Goods name="treasure" named />
        <Goods name="box" named />
      </Row>
      <GoodsRow name="rewards" />
      <GoodsRow name="more" size={112} />
    </Card>
  </Page>
));
export const sample = {
  plain: [10001, 128400],
  enough: [10002, 60, 60],
  short: [70001, 3, 5],
  rewards: [
    [10001, 300],
    [10002, 5],
    [70001, 1],
    [12006, 40],
    [12001, 1],
  ],
};
