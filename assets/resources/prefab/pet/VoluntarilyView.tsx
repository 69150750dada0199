/*
 * Builds the window for automatic washing: the material and the expected result on top, a log of
 * attempts, a state line and a stop button. Line is the cell of the log, and the sample entries
 * follow its shape.
 */
import { prefab } from '@engine';
import { Btn, ListView, Rich, Row, Space, Text, Window } from '@kit';
import { Goods } from '@script/ui/widgets';
import { VoluntarilyView } from '@script/view/pet/VoluntarilyView';

/**
 * The list takes a prefab as its cell, so even this single line is one. Its node name, line, is
 * the field a log entry must carry.
 */
const Line = prefab('prefab/pet/washLine', () => (
  <Row h={34}>
    <Rich name="line" size={20} color="#f3e6c8" />
  </Row>
));

export default prefab('prefab/pet/VoluntarilyView', () => (
  <Window name="VoluntarilyView" title="自动洗炼" h={980} gap={14}>
    <VoluntarilyView quickClose />
    <Row frame="inset" pad={[10, 18]} gap={16}>
      <Goods name="item" size={84} isShowCount={false} isShowName={false} />
      <Text name="have" kind="value" size={26} />
      <Space />
      <Text text="本次锻造预期：" />
      <Text name="expectation" kind="head" size={25} />
    </Row>
    <ListView name="log" cell={Line} frame="row:dark" gap={4} pad={16} />
    <Text name="state" self="center" size={22} />
    <Btn name="stopBtn" text="停止洗炼" look="red" w={230} self="center" />
  </Window>
));
/**
 * Colours just the amount and the result; attempt 2 shows 100 in green and 优良13 in blue.
 */
const line = (n: number, color: string, result: string) =>
  `第${n}次: 消耗洗炼道具 <color=#AEDE29>100</c> 改造出 <color=${color}>${result}</c>`;
/**
 * Inside the map callback, line is the finished string and hides the helper of that name.
 */
export const sample = {
  item: { id: 70008, count: 1 },
  have: 2300,
  expectation: '完美及以上',
  state: '自动洗炼中···',
  log: [line(1, '#aede29', '尚可7'), line(2, '#5294ff', '优良13'), line(3, '#d84cff', '精良18')].map(
    line => ({ line }),
  ),
};
