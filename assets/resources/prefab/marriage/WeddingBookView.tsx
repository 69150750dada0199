/*
 * Lays out the window shown for a concluded marriage: two child portraits on either side of a red
 * 喜, lines for income, family and date, then a row of gifts. The named nodes are left blank here
 * and their names return as the keys of the sample. The empty `light` node comes before the
 * portraits, so whatever is put in it is drawn behind them.
 */
import { prefab } from '@engine';
import { CloseHint, Column, Pic, Rim, Rich, Row, Section, Text, Window } from '@kit';
import { GoodsRow } from '@script/ui/widgets';
import { ChildHead } from '@script/view/marriage/ChildHead';
import { WeddingBookView } from '@script/view/marriage/WeddingBookView';

export default prefab('prefab/marriage/WeddingBookView', () => (
  <Window name="WeddingBookView" title="联姻成功" w={660}>
    <WeddingBookView quickClose />
    <Pic frame="room:bridal@310" h={300}>
      <Rim />
      <node name="light" x={0} y={0} />
      <Row gap={34} x={0} y={6} h={180}>
        <ChildHead name="own" size={150} named />
        <Pic frame="word:喜:red" w={90} h={90} />
        <ChildHead name="other" size={150} named />
      </Row>
    </Pic>
    <Column gap={8} align="center">
      <Rich name="income" size={26} w={420} align="center" />
      <Text name="family" size={23} />
      <Text name="date" kind="small" size={21} />
    </Column>
    <Section text="贺礼" />
    <GoodsRow name="rewards" spread="center" gap={14} />
    <CloseHint kind="small" align="center" />
  </Window>
));
/**
 * Both heads are declared `named`, so each gets a name besides its childrenId. The income string
 * brings its own icon markup because it goes to a Rich node.
 */
export const sample = {
  own: { childrenId: 302, name: '云知微' },
  other: { childrenId: 401, name: '顾景行' },
  income: "联姻赚速：<img src='icon:铜币' /> 279/秒",
  family: '世交：顾长风',
  date: '2024/05/08',
  rewards: [{ id: 10002, count: 80 }],
};
