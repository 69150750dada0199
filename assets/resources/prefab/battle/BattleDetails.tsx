/*
 * Lays out the scrolling window that tells a fight line by line.
 */
import { prefab } from '@engine';
import { ColumnOf, Scroll, Window } from '@kit';
import { BattleDetailsView } from '@script/view/battle/BattleDetailsView';
import Line from './result/item/RichText';

export default prefab('prefab/battle/BattleDetails', () => (
  <Window name="BattleDetails" title="详情" h={1000}>
    <BattleDetailsView quickClose />
    <Scroll frame="inset" pad={[20, 22]}>
      <ColumnOf name="lines" gap={12} of={() => <Line />} />
    </Scroll>
  </Window>
));
/**
 * Thirty lines at size 23 with gaps of 12 need at least 1038, more than the window's 1000, so the
 * list has to scroll.
 */
export const sample = {
  lines: Array(30).fill(
    '第一回合：<color=#00ff00>清风明月</color>使出落英剑法，伤敌三千二百，敌将退避三舍，阵脚大乱',
  ),
};
