/*
 * Lays out the manor building page: category tabs on top, a framed table of building tiers under
 * camp tabs and resource headings, and a paged list of building details at the bottom.
 * BasilikaManorView sits on the page root, while the parts that change carry names, and the sample
 * is keyed by those same names. The tiers come from BasilikaItem and the detail pages from
 * BasilikabuildDetails, whose samples are reused here.
 */
import { prefab } from '@engine';
import { Column, ColumnOf, ListView, Page, Pic, Row, moreOf, Scroll, Tabs, Text } from '@kit';
import { CurrencyBar } from '@script/ui/widgets';
import { COLUMN } from '@script/view/building/BasilikaItem';
import { BasilikaManorView } from '@script/view/building/BasilikaManorView';
import BasilikabuildDetails, { sample as details } from './BasilikabuildDetails';
import BasilikaItem, { later, sample as tier } from './BasilikaItem';

/**
 * HEAD is shared by the camp tabs and the resource row, so whichever of the two heads the table,
 * it takes the same height.
 */
const HEAD = 52,
  DETAILS = 672;

/**
 * One heading as wide as a table column. Four of them with no gap fill 4 * COLUMN, the width of
 * the camp tabs and the scroll; a gap or another width would push the headings off their columns.
 */
const Resource = ({ text, icon }: { text: string; icon: string }) => (
  <Row w={COLUMN} gap={6} spread="center">
    <Pic frame={icon} w={40} h={40} />
    <Text bold text={text} />
  </Row>
);

export default prefab('prefab/Basilika/BasilikaManorView', () => (
  <Page name="manor" title="城建" help={false} purse={<CurrencyBar />}>
    <BasilikaManorView />
    <Tabs name="tgTab" items={['经济类', '资源类', '封地']} />
    <Column frame="inset" grow={1} gap={4} pad={[8, 8, 10, 8]} align="center">
      <Tabs name="campTab" look="brush" items={['魏国', '蜀国', '吴国', '群雄']} h={HEAD} w={4 * COLUMN} />
      <Row name="resources" h={HEAD} gap={0}>
        <Resource text="石料" icon="icon:石料" />
        <Resource text="木材" icon="icon:木材" />
        <Resource text="粮食" icon="icon:粮食" />
        <Resource text="铁矿" icon="icon:铁矿" />
      </Row>
      <Text name="hint" kind="small" />
      <Scroll name="scroll" grow={1} w={4 * COLUMN} pad={[0, 0, 8, 0]}>
        <ColumnOf name="tiers" gap={0} of={BasilikaItem} />
      </Scroll>
      {moreOf('scroll')}
    </Column>
    <ListView name="detailslist" cell={BasilikabuildDetails} paged frame="" grow={0} h={DETAILS} />
  </Page>
));
/**
 * Shows the resource category: the camp tabs and the hint are false, and the resource row has no
 * entry because its texts and icons are fixed above.
 */
export const sample = {
  tgTab: 1,
  campTab: false,
  hint: false,
  tiers: [tier, later],
  detailslist: [details],
};
