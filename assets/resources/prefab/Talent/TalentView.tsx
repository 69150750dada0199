/*
 * Sets TalentView, with its cache flag, on a page with a currency bar and a placeholder message,
 * which has a Space before and after it.
 */
import { prefab } from '@engine';
import { Empty, Page, Space } from '@kit';
import { CurrencyBar } from '@script/ui/widgets';
import { TalentView } from '@script/view/player/TalentView';

export default prefab('prefab/Talent/TalentView', () => (
  <Page name="TalentView" title="宗门天赋" purse={<CurrencyBar />}>
    <TalentView cache />
    <Space />
    <Empty icon="gi:lotus-flower/wood" text="宗门底蕴尚浅，天赋有待来日" />
    <Space />
  </Page>
));
export const sample = {};
