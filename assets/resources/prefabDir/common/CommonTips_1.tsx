/*
 * Asks a question in the common Dialog, whose text starts empty and is set through TipsBaseUI.
 */
import { prefab } from '@engine';
import { Dialog } from '@kit';
import { TipsBaseUI } from '@script/view/common/TipsBaseUI';

export default prefab('prefabDir/common/CommonTips_1', () => (
  <Dialog name="question" text="">
    <TipsBaseUI quickClose cache />
  </Dialog>
));
export const sample = { text: '扣除的铜币<color=#b42a1c>不会返还</color>，是否确认终止练兵？' };
