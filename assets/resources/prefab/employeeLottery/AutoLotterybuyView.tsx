/*
 * Lays out the window for choosing how many recruitments to run in a row, with the amount between
 * a minus ten and a plus ten button and a shortcut to the maximum. The script class is
 * AutoLotteryView, while the prefab and window are called AutoLotterybuyView.
 */
import { prefab } from '@engine';
import { Btn, Pic, Row, Text, Window } from '@kit';
import { Intro } from '@script/ui/widgets';
import { AutoLotteryView } from '@script/view/employeeLottery/AutoLotteryView';

export default prefab('prefab/employeeLottery/AutoLotterybuyView', () => (
  <Window name="AutoLotterybuyView" title="连续招募" w={640} gap={20}>
    <AutoLotteryView quickClose />
    <Intro name="good" isShowCount={false} />
    <Row spread="center" gap={12}>
      <Btn name="less" text="-10" look="wood" size="small" w={96} hold />
      <Pic frame="input" w={170} h={58}>
        <Text name="buyNum" kind="value" size={28} />
      </Pic>
      <Btn name="more" text="+10" look="wood" size="small" w={96} hold />
      <Btn name="most" text="最大" look="wood" size="small" w={96} />
    </Row>
    <Text name="hint" kind="small" size={20} wrap align="center" />
    <Btn name="ok" text="确认招募" look="red" size="big" self="center" />
  </Window>
));
/**
 * The slash in 'good/line' addresses a line inside the good widget. The amount moves in tens, as
 * the hint says, so 10/20 is one step below the top.
 */
export const sample = {
  good: { id: 70002 },
  'good/line': '当前拥有25',
  buyNum: '10/20',
  hint: '连续招募仅可选择十连招募的倍数，每次十连必得武将',
};
