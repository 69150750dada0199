/*
 * Builds the window that previews an upgrade: the building's head, then a list with one
 * BuildingUpdateItem for each effect. The levels before and after sit in a pill handed to the head
 * as its child and pinned to its lower right.
 */
import { prefab } from '@engine';
import { ColumnOf, Pic, Row, Text, Window } from '@kit';
import { BuildingUpdateUI } from '@script/given/view/BuildingUpdateUI';
import { BuildingHead } from '../../../resources/prefab/architecture/BuildingHead';
import BuildingUpdateItem from './BuildingUpdateItem';

export default prefab('prefab/building/BuildingUpdateUI', () => (
  <Window name="preview" title="升级预览">
    <BuildingUpdateUI quickClose />
    <BuildingHead>
      <Row frame="pill" h={42} pad={[2, 18]} gap={10} right={14} bottom={14}>
        <Text name="levelLab" kind="number" size={22} />
        <Pic frame="caret:gold" w={20} h={20} />
        <Text name="levelUpLab" kind="number" size={22} />
      </Row>
    </BuildingHead>
    <ColumnOf name="list" gap={4} of={BuildingUpdateItem} />
  </Window>
));
/**
 * levelLab, levelUpLab and list match nodes named above; jzIcon and jzName have none in this
 * layout.
 */
export const sample = {
  jzIcon: 'building:workshop:2',
  jzName: '工坊',
  levelLab: 'Lv12',
  levelUpLab: 'Lv13',
  list: [
    { effectStr: '需求等级', nums: '12', nextEffect: '13' },
    { effectStr: '木材', nums: '1200', nextEffect: '1500' },
    { effectStr: '石料', nums: '860', nextEffect: '1100' },
  ],
};
