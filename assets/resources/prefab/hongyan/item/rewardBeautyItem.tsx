/*
 * Draws one gift with its name, amount held, effect and use button. Item is a capitalised alias
 * because JSX reads a lowercase tag as a built-in element. isShowCount is off since the amount
 * text already gives the number.
 */
import { prefab } from '@engine';
import { Btn, Column, GOOD, ListRow, Row, Space, Text } from '@kit';
import { Goods } from '@script/ui/widgets';
import { rewardBeautyItem as Item } from '@script/view/hongyan/rewardBeautyItem';

export default prefab('prefab/hongyan/item/rewardBeautyItem', () => (
  <ListRow name="rewardBeautyItem" h={120} pad={[8, 14, 12, 14]}>
    <Item />
    <Goods name="good" size={92} isShowCount={false} />
    <Column grow={1} gap={6}>
      <Row>
        <Text name="title" kind="head" size={24} />
        <Space />
        <Text name="amount" kind="small" />
      </Row>
      <Text name="effect" size={21} color={GOOD} />
    </Column>
    <Btn name="btn" text="使用" look="red" size="small" />
  </ListRow>
));
export const sample = { good: { id: 72001 }, title: '绢花', amount: '数量：12', effect: '赏赐后亲密度+5' };
