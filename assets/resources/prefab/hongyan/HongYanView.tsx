/*
 * Frames the beauties page: a currency bar in the purse slot, three tabs, and the Panels container
 * below them. HongyanMainView is mounted on the page itself, beside both.
 */
import { prefab } from '@engine';
import { Page, Tabs } from '@kit';
import { CurrencyBar, Panels } from '@script/ui/widgets';
import { HongyanMainView } from '@script/view/hongyan/HongyanMainView';

export default prefab('prefab/hongyan/HongYanView', () => (
  <Page name="HongYanView" title="红颜" frame="yard:garden" purse={<CurrencyBar />}>
    <HongyanMainView />
    <Tabs name="tgTab" items={['定情', '陌路', '位分']} />
    <Panels name="container" />
  </Page>
));
export const sample = { container: {} };
