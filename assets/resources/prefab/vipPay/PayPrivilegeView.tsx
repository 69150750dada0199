import { comp, prefab } from '@engine';
import { Page, Tabs } from '@kit';
import { CurrencyBar, Panels } from '@script/ui/widgets';
import { PayPrivilegeView } from '@script/view/pay/PayPrivilegeView';

export default prefab('prefab/vipPay/PayPrivilegeView', () => (
  <Page name="PayPrivilegeView" title="充值" help={false} purse={<CurrencyBar />}>
    {comp(PayPrivilegeView)}
    <Tabs name="tabs" look="pill" items={['充值', 'VIP特权', 'VIP福利']} />
    <Panels name="panels" />
  </Page>
));
/** the panel of the chosen tab comes from its own prefab */
export const sample = { tabs: 1 };
