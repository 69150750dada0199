/*
 * Lays out the panel of unmarried grown children: the list, a summary card with count and total
 * earnings, and three buttons leading onward. The empty state is an Empty child of the list, not
 * an empty text, because it also holds a button.
 */
import { prefab } from '@engine';
import { Btn, Column, Empty, FULL, ListView, Rich, Row, Text } from '@kit';
import { UnmarriedUI } from '@script/view/marriage/UnmarriedUI';
import marriageItem, { unmarried } from './marriageItem';

export default prefab('prefab/marriage/UnmarriedUI', () => (
  <Column name="UnmarriedUI" gap={12} {...FULL}>
    <UnmarriedUI />
    <ListView name="list" cell={marriageItem}>
      <Empty name="nobody" icon="gi:linked-rings/gold" text="当前还没有未婚成年子嗣" x={0} y={0}>
        <Btn name="raise" text="请前往我的子嗣进行培养" look="jade" size="big" w={400} />
      </Empty>
    </ListView>
    <Column name="summary" frame="card" pad={[16, 26, 20, 26]} gap={8}>
      <Text name="count" size={23} />
      <Rich name="total" size={23} />
    </Column>
    <Row frame="row:dark" pad={[14, 20, 18, 20]} spread="around">
      <Btn name="rank" text="排行榜" look="gold" />
      <Btn name="requests" text="提亲请求" look="red" />
      <Btn name="details" text="子嗣详情" look="jade" />
    </Row>
  </Column>
));
/**
 * nobody is false because list has rows. total needs the Rich node, as its text embeds an icon
 * tag.
 */
export const sample = {
  list: unmarried,
  nobody: false,
  count: '成年子嗣人数：6',
  total: "成年子嗣总赚速：<img src='icon:铜币' /> 1260/秒",
};
