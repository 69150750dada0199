import { prefab } from '@engine';
import { Empty, Page, Tabs } from '@kit';
import { CurrencyBar } from '@script/ui/widgets';
import { BazaarView } from '@script/view/bazaar/BazaarView';

export default prefab('prefab/bazaar/BazaarView', () => (
  <Page name="bazaar" title="集市" purse={<CurrencyBar name="ccyPart" />}>
    <BazaarView />
    <Tabs name="tgTab" items={['元宝商铺', '马市', '特惠礼包', '资源兑换', '资源购买']} />
    <node name="contentNode" grow={1}>
      <Empty name="closed" icon="gi:stable/wood" text="此处尚在修葺，敬请期待" x={0} y={0} active={false} />
    </node>
  </Page>
));
