/*
 * Shows the rules of a feature as one rich text that scrolls in a window of fixed height, with a
 * hint for closing below.
 */
import { prefab } from '@engine';
import { CloseHint, Inset, Rich, Scroll, Window } from '@kit';
import { CommonRuleExplain } from '@script/view/common/CommonRuleExplain';

export default prefab('prefabDir/common/CommonRuleExplain', () => (
  <Window name="rules" title="规则说明" h={700}>
    <CommonRuleExplain quickClose />
    <Inset grow={1} pad={[6, 8]}>
      <Scroll grow={1} pad={[16, 18]}>
        <Rich name="text" size={23} leading={1.6} />
      </Scroll>
    </Inset>
    <CloseHint kind="small" self="center" />
  </Window>
));
/**
 * The rules share one string: br tags part the four of them, and colour tags mark their numbers.
 */
export const sample = {
  text: '<color=#b42a1c>一、</color>每日辰时开启，酉时结束，期间可随时入阁。<br><color=#b42a1c>二、</color>每登一层，皆有奖励；首次登临另有厚赏。<br><color=#b42a1c>三、</color>败北不消耗次数，重整旗鼓即可再战。<br><color=#b42a1c>四、</color>排行每小时更新一次，次日子时以邮件发放排行奖励。',
};
