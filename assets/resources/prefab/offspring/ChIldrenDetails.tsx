/*
 * Shows a small bubble with a child's mother, quality and income over a full-size node that
 * carries a Button, so a press beside the bubble is caught too.
 */
import { comp, Button, prefab } from '@engine';
import { FULL, Rich, Text, Tooltip } from '@kit';
import { UIShowTypes } from '@script/screens/UIView';
import { ChIldrenDetails } from '@script/view/offspring/ChIldrenDetails';

export default prefab('prefab/offspring/ChIldrenDetails', () => (
  <node name="ChIldrenDetails" {...FULL}>
    {comp(Button)}
    <ChIldrenDetails showType={UIShowTypes.UIAddition} isPlay={false} />
    <Tooltip name="bubble" x={0} y={0} ay={0} w={280}>
      <Text name="mother" kind="light" />
      <Text name="quality" kind="light" />
      <Rich name="income" light size={22} />
    </Tooltip>
  </node>
));
/**
 * The bubble's texts have no fixed captions, so each string includes its own label.
 */
export const sample = {
  mother: '母亲：苏玉容',
  quality: '品质：机灵',
  income: "<color=#FFFFFF>赚速：</color><img src='icon:铜币' /><color=#AEDE29>186/秒</color>",
};
