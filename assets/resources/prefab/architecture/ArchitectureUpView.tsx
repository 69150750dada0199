/*
 * Builds the upgrade window by joining the shared building heading with the upgrade panel. The
 * output label is passed as a child of the heading and so lies on its scenery.
 */
import { prefab } from '@engine';
import { Row, Text, Window } from '@kit';
import { ArchitectureUpView } from '@script/view/building/ArchitectureUpView';
import { BuildingHead } from './BuildingHead';
import UpgradePanel, { sample as step } from './UpgradePanel';

export default prefab('prefab/architecture/ArchitectureUpView', () => (
  <Window name="upgrade" title="建筑升级">
    <ArchitectureUpView quickClose />
    <BuildingHead>
      <Row frame="pill" h={42} pad={[2, 18]} right={14} bottom={14}>
        <Text name="output" kind="number" size={22} />
      </Row>
    </BuildingHead>
    <UpgradePanel />
  </Window>
));
/**
 * The panel's own sample is spread in, so its nodes are filled without repeating the values here.
 */
export const sample = {
  jzIcon: 'building:workshop:2',
  jzName: '工坊',
  output: '产量:128/秒',
  ...step,
};
