/*
 * Draws a pressable portrait cell, where an 84-unit head inside the 96-unit frame leaves a rim of
 * 6.
 */
import { Button, comp, prefab } from '@engine';
import { Pic } from '@kit';
import { FettersItem } from '@script/given/view/FettersItem';

export default prefab('prefab/disciple/FettersItem', () => (
  <Pic name="member" frame="cell:empty" w={96} h={96}>
    {comp(Button)}
    {comp(FettersItem)}
    <Pic name="head" w={84} h={84} />
  </Pic>
));
export const sample = { head: 'head:20101' };
