/*
 * Draws one cell of the function preview grid: an icon over a glow, a caption, a state line and a
 * red dot.
 */
import { comp, prefab } from '@engine';
import { Dot, GOOD, Pic, Text } from '@kit';
import { FunctionAwardItem } from '@script/view/preview/FunctionAwardItem';

/**
 * The texts already and without share the same spot at the bottom, so just one of them may be
 * shown at a time.
 */
export default prefab('prefab/FunctionOpen/FunctionAwardItem', () => (
  <node h={148}>
    {comp(FunctionAwardItem)}
    <Pic name="selected" frame="fx:glow:gold" w={148} h={148} x={0} top={-18} />
    <Pic name="functionIcon" w={88} h={88} x={0} top={8} />
    <Text name="caption" size={21} bold x={0} top={92} />
    <Text name="already" size={19} color={GOOD} text="已开启" x={0} bottom={2} />
    <Text name="without" kind="small" size={19} x={0} bottom={2} />
    <Dot name="red" right={22} top={4} />
  </node>
));
/**
 * An opened function: already is on and without is off.
 */
export const sample = {
  functionIcon: 'crest:坐骑:wood',
  caption: '坐骑',
  already: true,
  without: false,
  red: false,
  selected: false,
};
