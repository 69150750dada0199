import { prefab } from '@engine';
import { Btn, Page, Row, Space } from '@kit';
import { CurrencyBar } from '@script/ui/widgets';
import { MarketView } from '@script/view/market/MarketView';

export default prefab('prefab/market/Market', () => (
  <Page name="market" title="坊市" help={false} frame="yard:market" purse={<CurrencyBar />}>
    <MarketView cache />
    <Space />
    <Row spread="center" gap={30} pad={[0, 0, 30, 0]}>
      <Btn name="bazaar" text="逛集市" look="red" size="big" />
      <Btn name="stageShop" text="登升仙台" look="jade" size="big" />
    </Row>
  </Page>
));
export const sample = {};
