/*
 * Lays out the panel for a building's next upgrade step: the level change, its effect, a table of
 * demands, and the cost beside the upgrade button. The header takes its widths from the COLUMNS
 * exported by DemandNode, which also draws the rows, so a width should be changed there and not
 * here.
 */
import { comp, prefab } from '@engine';
import { Btn, ChangeRow, Column, ColumnOf, Cost, HeadRow, Row, Space } from '@kit';
import { UpgradePanel } from '@script/view/building/UpgradePanel';
import { Effect } from './BuildingHead';
import DemandNode, { COLUMNS } from './DemandNode';

/** What a building's next step takes and brings; its `data` is the building's id. */
export default prefab('prefab/architecture/UpgradePanel', () => (
  <Column name="step" gap={12}>
    {comp(UpgradePanel)}
    <ChangeRow name="levels" text="等级" />
    <Effect />
    <Column name="table" gap={4}>
      <HeadRow cells={[['类别'], ['需求', COLUMNS.need], ['当前拥有', COLUMNS.have], ['', COLUMNS.mark]]} />
      <ColumnOf name="demands" gap={4} of={DemandNode} />
    </Column>
    <Row h={82} gap={16}>
      <Space />
      <Cost name="cost" size={24} />
      <Btn name="lvUpBtn" text="升级" look="red" size="big" w={230} />
      <Space />
    </Row>
  </Column>
));
/**
 * The demands cover both outcomes: 2600 wood against 1200 is met, 860 stone against 1200 is not.
 * isMet is given outright beside the two display strings.
 */
export const sample = {
  levels: ['Lv12', 'Lv13'],
  result: '产量提升<color=#3CFF00>+60/秒</color>',
  demands: [
    { name: '君王殿', need: 'Lv.13', have: 'Lv.14', isMet: true },
    { name: '木材', need: '1200', have: '2600', isMet: true },
    { name: '石料', need: '1200', have: '860', isMet: false },
  ],
  cost: { art: 'icon:营造令', have: 6, need: 3 },
};
