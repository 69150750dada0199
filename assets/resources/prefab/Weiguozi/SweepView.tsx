/*
 * Lays out the sweep window: the stage reached and its rewards in an inset, then the sweeps left,
 * an editor for how many to spend, and the two buttons.
 */
import { prefab } from '@engine';
import { Btn, Column, CountEditor, Fact, Row, Text, Window } from '@kit';
import { GoodsRow } from '@script/ui/widgets';
import { SweepView } from '@script/view/Weiguozi/SweepView';

export default prefab('prefab/Weiguozi/SweepView', () => (
  <Window name="SweepView" title="扫荡" gap={22}>
    <SweepView quickClose />
    <Column frame="inset" pad={[20, 20, 24, 20]} gap={16}>
      <Text name="stage" kind="head" align="center" />
      <GoodsRow name="rewards" size={104} spread="center" gap={18} named />
      <Text kind="small" align="center" text="关卡进度越高，扫荡奖励越多" />
    </Column>
    <Fact text="剩余扫荡次数:" name="left" self="center" />
    <CountEditor name="amount" least self="center" />
    <Row spread="center" gap={36}>
      <Btn name="ok" text="扫荡" look="red" />
      <Btn name="cancel" text="取消" look="wood" />
    </Row>
  </Window>
));
/**
 * The rewards are those of the stage window's sample times the amount: 3, 5 and 16000 by 8 give
 * 24, 40 and 128000. `left` is text for a label, while `amount` is a number for the editor.
 */
export const sample = {
  stage: '当前所处关卡: 青龙无声殿',
  rewards: [
    { id: 10012, count: 24 },
    { id: 10011, count: 40 },
    { id: 10004, count: 128000 },
  ],
  left: '8',
  amount: 8,
};
