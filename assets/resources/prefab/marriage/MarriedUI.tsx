/*
 * Lays out the panel of married children: a list of marriageItem cells and, in the footer, a
 * single-choice filter that orders them by earnings or by time.
 */
import { prefab } from '@engine';
import { Column, Filter, FULL, ListView, Row } from '@kit';
import { MarriedUI } from '@script/view/marriage/MarriedUI';
import marriageItem, { married } from './marriageItem';

export default prefab('prefab/marriage/MarriedUI', () => (
  <Column name="MarriedUI" gap={12} {...FULL}>
    <MarriedUI />
    <ListView name="list" cell={marriageItem} empty="此间尚无子嗣" />
    <Row frame="row:dark" pad={[12, 20, 16, 20]} spread="end">
      <Filter name="order" items={['按赚速', '按时间']} single up />
    </Row>
  </Column>
));
export const sample = { list: married };
