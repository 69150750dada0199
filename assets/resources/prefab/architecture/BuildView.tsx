/*
 * Builds the window for a building not yet built, from the shared heading, a description and the
 * construction panel. The sample joins its own texts with those of the panel.
 */
import { prefab } from '@engine';
import { Text, Window } from '@kit';
import { BuildView } from '@script/view/building/BuildView';
import { BuildingHead } from './BuildingHead';
import BuildPanel, { sample as construction } from './BuildPanel';

export default prefab('prefab/architecture/BuildView', () => (
  <Window name="build" title="建造" gap={20}>
    <BuildView quickClose />
    <BuildingHead />
    <Text name="jzTip" wrap align="center" />
    <BuildPanel />
  </Window>
));
export const sample = {
  jzIcon: 'building:wharf:2',
  jzName: '码头',
  jzTip: '千帆竞发，南北货物在此换作真金白银。',
  ...construction,
};
