/*
 * Lays out the panel of open marriage matches: a list of childrenItem cells over a dark footer
 * with a rule, the refreshes left and a refresh button.
 */
import { prefab } from '@engine';
import { Btn, Column, FULL, ListView, Row, Text } from '@kit';
import { BookClothes } from '@script/view/marriage/BookClothes';
import childrenItem, { matches } from './childrenItem';

export default prefab('prefab/marriage/BookClothes', () => (
  <Column name="BookClothes" gap={12} {...FULL}>
    <BookClothes />
    <ListView name="list" cell={childrenItem} empty="暂无门当户对的人家" />
    <Row frame="row:dark" pad={[12, 20, 16, 20]} gap={12}>
      <Text kind="light" size={19} text="*获得联姻对象的赚速不超过自身赚速的50%" wrap grow={1} />
      <Text name="left" kind="number" color="gold" size={24} />
      <Btn name="refresh" text="刷新" look="jade" size="small" />
    </Row>
  </Column>
));
/**
 * matches comes from the cell's own module, so the rows keep the shape childrenItem expects.
 */
export const sample = { list: matches, left: '9/10' };
