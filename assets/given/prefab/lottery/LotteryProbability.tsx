/*
 * Shows the prize odds as a single block of rich text in a window.
 */
import { prefab } from '@engine';
import { CloseHint, Column, Rich, Window } from '@kit';
import { LotteryProbability } from '@script/given/view/LotteryProbability';

export default prefab('prefab/lottery/LotteryProbability', () => (
  <Window name="LotteryProbability" title="奖品概率" gap={18}>
    <LotteryProbability quickClose />
    <Column frame="inset" pad={[24, 28]}>
      <Rich name="text" size={23} leading={1.6} />
    </Column>
    <CloseHint kind="small" self="center" />
  </Window>
));
/**
 * Line breaks are br tags inside the one string, so adding a prize tier needs no new node.
 */
export const sample = {
  text: '首位珍品：<color=#b42a1c>2%</color><br>第二、第三位珍品：各5%<br>第四至第六位奖品：各10%',
};
