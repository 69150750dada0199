/*
 * Lays out the marriage page: three tabs above a Panels container that has no content here, framed
 * by a page with a currency bar.
 */
import { prefab } from '@engine';
import { Page, Tabs } from '@kit';
import { CurrencyBar, Panels } from '@script/ui/widgets';
import { MarriageView } from '@script/view/marriage/MarriageView';

export default prefab('prefab/marriage/MarriageView', () => (
  <Page name="MarriageView" title="喜堂" frame="room:bridal" purse={<CurrencyBar />}>
    <MarriageView />
    <Tabs name="tabs" items={['未婚子嗣', '已婚子嗣', '孤寡一生']} />
    <Panels name="container" />
  </Page>
));
export const sample = { container: {} };
