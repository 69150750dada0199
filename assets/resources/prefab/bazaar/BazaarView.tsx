/*
 * Lays out the market page: five tabs above one container that holds the panel in view.
 */
import { prefab } from '@engine';
import { Page, Tabs } from '@kit';
import { CurrencyBar, Panels } from '@script/ui/widgets';
import { BazaarView } from '@script/view/bazaar/BazaarView';

export default prefab('prefab/bazaar/BazaarView', () => (
  <Page name="bazaar" title="集市" purse={<CurrencyBar name="ccyPart" />}>
    <BazaarView />
    <Tabs name="tgTab" items={['元宝商铺', '马市', '特惠礼包', '资源兑换', '资源购买']} />
    <Panels name="contentNode" />
  </Page>
));
/**
 * Empty, since the tabs and the title carry their own text.
 */
export const sample = {};
