/*
 * Lays out the age notice as a window whose inset takes the spare height, so a long text scrolls
 * while the window stays 720 high.
 */
import { prefab } from '@engine';
import { Inset, Rich, Scroll, Window } from '@kit';
import { AgeLimit } from '@script/view/login/AgeLimit';

export default prefab('prefab/AgeLimit', () => (
  <Window name="age" title="适龄提示" h={720}>
    <AgeLimit quickClose />
    <Inset grow={1} pad={[6, 8]}>
      <Scroll grow={1} pad={[16, 18]}>
        <Rich name="text" size={23} leading={1.6} />
      </Scroll>
    </Inset>
  </Window>
));
export const sample = { text: '1. 本游戏适合年满<color=#C8502A>16周岁</color>及以上的用户使用。' };
