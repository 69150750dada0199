/*
 * Shows a short question in a Dialog driven by the shared TipsBaseUI component, with quickClose
 * on.
 */
import { prefab } from '@engine';
import { Dialog } from '@kit';
import { TipsBaseUI } from '@script/view/common/TipsBaseUI';

export default prefab('prefab/hongyan/HongYanTipsUI', () => (
  <Dialog name="HongYanTipsUI" text="">
    <TipsBaseUI quickClose />
  </Dialog>
));
export const sample = { text: '是否册封红颜为司乐' };
