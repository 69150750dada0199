/*
 * Wraps the script in a warning dialog; title and message come as data, with colour markup inside
 * the message.
 */
import { prefab } from '@engine';
import { Dialog } from '@kit';
import { DecomposeTipView } from '@script/view/treasure/DecomposeTipView';

export default prefab('prefab/treasure/DecomposeTipView', () => (
  <Dialog name="DecomposeTipView" kind="warning" text="">
    <DecomposeTipView quickClose />
  </Dialog>
));
export const sample = {
  screenTitle: '神器分解',
  text: '当前为<color=#7b3fb0>精品</color>的武器，是否确定要分解',
};
