/*
 * Lays out the window for renaming a union, with FlagFields for name, sign and icon and a confirm
 * button whose price of 0 gives way to the data, 50 in the sample.
 */
import { comp, prefab } from '@engine';
import { Btn, Window } from '@kit';
import { FlagFields } from '@script/view/union/FlagForm';
import { modifyName } from '@script/view/union/modifyName';

export default prefab('prefab/union/modifyName', () => (
  <Window name="modifyName" title="修改名称" gap={26}>
    {comp(modifyName)}
    <FlagFields />
    <Btn name="confirm" text="确认" look="red" price={0} self="center" w={240} />
  </Window>
));
export const sample = { flagForm: { name: '凌霄盟', sign: '凌', icon: 2 }, confirm: { price: 50 } };
