/*
 * Lays out the window of incoming marriage requests: a list of chosechildrenItem cells, with a
 * check box to refuse requests and a reject-all button at opposite ends below.
 */
import { prefab } from '@engine';
import { Btn, Check, ListView, Row, Space, Window } from '@kit';
import { ChoseChildrenView } from '@script/view/marriage/ChoseChildrenView';
import chosechildrenItem, { suits } from './chosechildrenItem';

export default prefab('prefab/marriage/ChoseChildrenView', () => (
  <Window name="ChoseChildrenView" title="选择子嗣" h={1020}>
    <ChoseChildrenView quickClose />
    <ListView name="list" cell={chosechildrenItem} empty="主公，现在暂时还没有联姻请求。" />
    <Row>
      <Check name="refuses" text="拒绝接收请求" />
      <Space />
      <Btn name="rejectAll" text="一键拒绝" look="wood" />
    </Row>
  </Window>
));
export const sample = { list: suits };
