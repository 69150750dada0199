/*
 * Lays out the page of trials as a title bar with currencies over a list of PVECopyItem cells. The
 * list begins at 96, beneath the lower 8 of the bar, and its sample rows come from the cell's own
 * file.
 */
import { prefab } from '@engine';
import { Column, FULL, ListView, Pic, Row, Space, Text } from '@kit';
import { CurrencyBar } from '@script/ui/widgets';
import { PVECopyUI } from '@script/view/pveCopy/PVECopyUI';
import PVECopyItem, { ways } from '../prefab/pveCopy/PVECopyItem';

export default prefab('hall/PVECopyUI', () => (
  <node name="PVECopyUI" {...FULL}>
    <PVECopyUI />
    <Pic frame="page" {...FULL} />
    <Row name="titlebar" frame="titlebar" left={0} right={0} top={0} h={104} pad={[8, 16, 20, 30]}>
      <Text kind="title" text="历练" />
      <Space />
      <CurrencyBar />
    </Row>
    <Column left={0} right={0} top={96} bottom={132} pad={[16, 18, 14, 18]}>
      <ListView name="list" cell={PVECopyItem} gap={12} pad={4} />
    </Column>
  </node>
));
export const sample = { list: ways };
