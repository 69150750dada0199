/*
 * A card about one building: name, description and picture, followed by the panels for building
 * and upgrading. Both panels are placed in the card from the start, and BasilikabuildDetails sits
 * on the card's root.
 */
import { comp, prefab } from '@engine';
import { Card, Pic, Scenery, Text } from '@kit';
import { BasilikabuildDetails } from '@script/view/building/BasilikabuildDetails';
import BuildPanel from '../architecture/BuildPanel';
import UpgradePanel, { sample as step } from '../architecture/UpgradePanel';

export default prefab('prefab/Basilika/BasilikabuildDetails', () => (
  <Card gap={8} pad={[14, 44, 40, 44]}>
    {comp(BasilikabuildDetails)}
    <Text name="jzName" kind="head" align="center" />
    <Text name="jzTip" kind="small" size={20} align="center" wrap />
    <Scenery name="land" view="dawn:bare" h={300}>
      <Pic name="jzIcon" w={386} h={288} x={0} bottom={4} />
    </Scenery>
    <BuildPanel />
    <UpgradePanel />
  </Card>
));
/**
 * The upgrade panel's own sample is passed on as step, while construction is false. There is no
 * entry for jzIcon, since it lies inside land, which is false as well.
 */
export const sample = {
  jzName: '采石场',
  jzTip: '青石坚硬平整，城墙与地基的根本。',
  land: false,
  construction: false,
  step,
};
