/*
 * Sets up the stable page, with three tabs over a node that holds the room, the market and the
 * upgrade panel. Labels and panels pair up by position, so both must keep the same order.
 */
import { prefab } from '@engine';
import { Page, Tabs } from '@kit';
import { CurrencyBar } from '@script/ui/widgets';
import { MountView } from '@script/view/pet/MountView';
import PetBazaarView from './PetBazaarView';
import PetRoomView, { sample as room } from './PetRoomView';
import PetUpGradeUI, { sample as breed } from './PetUpGradeUI';

export default prefab('prefab/pet/MountView', () => (
  <Page name="MountView" title="御兽苑" frame="room:stable" purse={<CurrencyBar name="ccyPart" />}>
    <MountView />
    <Tabs name="tgTab" items={['坐骑', '马市', '进阶']} panels="panels" />
    <node name="panels" grow={1}>
      <PetRoomView />
      <PetBazaarView />
      <PetUpGradeUI />
    </node>
  </Page>
));
export const sample = { PetRoomView: room };
/**
 * Tabs count from zero: 2 is the third label, 进阶, which goes with the third panel, PetUpGradeUI.
 */
export const breeding = { tgTab: 2, PetUpGradeUI: breed };
