/*
 * Draws a bed cell whose stacked pictures cover the free, occupied and locked states, and supplies
 * the data for those states.
 */
import { Button, comp, prefab } from '@engine';
import { FULL, Pic, Text } from '@kit';
import { babyItem } from '@script/view/offspring/babyItem';

export default prefab('prefab/offspring/babyItem', () => (
  <Pic name="babyItem" frame="cell:empty" w={96} h={96}>
    {comp(Button)}
    {comp(babyItem)}
    <Pic name="idle" frame="gi:bed/wood" w={54} h={54} opacity={170} />
    <Pic name="icon" left={5} right={5} top={5} bottom={5} />
    <Pic name="lock" frame="gi:padlock/wood" w={44} h={44} />
    <Pic name="plate" frame="pill" left={4} right={4} bottom={4} h={26}>
      <Text name="caption" kind="number" font="body" size={18} />
    </Pic>
    <Pic name="chosen" frame="chosen" {...FULL} />
  </Pic>
));
/**
 * The icon and the idle bed exclude each other, and the plate appears with a non-empty caption.
 * bed() therefore gives a free bed, and bed('zn_302_child', '', true) a selected child without a
 * plate.
 */
export const bed = (icon?: string, caption = '', chosen = false) => ({
  icon: icon ? `/resources/images/children/icon/${icon}.png` : '',
  idle: !icon,
  lock: false,
  caption,
  plate: !!caption,
  chosen,
});
/**
 * Starts from a free bed and swaps the idle picture for the padlock. Lists repeat this one object,
 * so changing it in place would change all the entries that use it.
 */
export const closed = { ...bed(), idle: false, lock: true };
export const sample = bed('zn_302_child', '未赐名', true);
