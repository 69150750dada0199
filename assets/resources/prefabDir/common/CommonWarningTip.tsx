/*
 * Warns before a step that costs something, adding a smaller remark and a check box to the common
 * Dialog.
 */
import { prefab } from '@engine';
import { Check, Dialog, Rich } from '@kit';
import { CommonWarningTip } from '@script/view/common/CommonWarningTip';

export default prefab('prefabDir/common/CommonWarningTip', () => (
  <Dialog name="warning" kind="warning" text="">
    <CommonWarningTip quickClose />
    <Rich name="extra" size={21} color="#705839" self="center" />
    <Check name="quiet" text="本次登录不再提示" self="center" />
  </Dialog>
));
/**
 * Only extra and quiet name nodes added here; the other keys go with Dialog.
 */
export const sample = {
  screenTitle: '提示',
  text: '当前洗炼有提升战斗力，确认忽略本次注灵吗？',
  extra: '选择忽略则不返还所消耗道具',
  ok: '忽略',
  quiet: false,
};
