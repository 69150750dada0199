/*
 * Lays out the page for appointing officers: two tabs stand above a list drawn with AppointItem
 * cells. The message for an empty list is set on the list itself.
 */
import { prefab } from '@engine';
import { Btn, ListView, Page, Space, Tabs } from '@kit';
import { CurrencyBar } from '@script/ui/widgets';
import { GeneralsAppointView } from '@script/view/building/GeneralsAppointView';
import AppointItem, { sample as office } from './AppointItem';

export default prefab('prefab/architecture/GeneralsAppointView', () => (
  <Page
    name="offices"
    title="官员委任"
    frame="room:palace"
    purse={<CurrencyBar />}
    // beside the button that leads here
    footer={[<Space />, <Btn name="appointBtn" text="一键委任" look="red" />]}
  >
    <GeneralsAppointView />
    <Tabs name="tgTab" items={['政务官', '太守']} />
    <ListView name="appointList" cell={AppointItem} frame="" empty="尚无官职可委任" />
  </Page>
));
/**
 * One office object fills all three rows, so a change to it in AppointItem shows in each of them.
 */
export const sample = { appointList: [office, office, office] };
