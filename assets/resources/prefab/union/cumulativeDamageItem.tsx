/*
 * One prize row, in which a claim button, a not-reached text and a taken stamp are alternatives
 * for the same prize.
 */
import { comp, prefab } from '@engine';
import { Btn, Column, ListRow, Stamp, Text } from '@kit';
import { GoodsRow } from '@script/ui/widgets';
import { cumulativeDamageItem } from '@script/view/union/cumulativeDamageItem';

export default prefab('prefab/union/cumulativeDamageItem', () => (
  <ListRow name="cumulativeDamageItem" h={158}>
    {comp(cumulativeDamageItem)}
    <Column gap={8} grow={1}>
      <Text name="zsh" kind="head" size={24} />
      <GoodsRow name="reward" size={80} gap={10} />
    </Column>
    <Btn name="lqBtn" text="领取" size="small" look="red" dot />
    <Text name="wdc" kind="small" size={22} text="未达成" />
    <Stamp name="ylq" text="已领取" />
  </ListRow>
));
/**
 * All three states are first set to false, then the computed key turns one on. It has to come
 * last, or the defaults would overwrite it: prize('400万', 'wdc') leaves only wdc true.
 */
export const prize = (score: string, state: 'lqBtn' | 'wdc' | 'ylq') => ({
  zsh: `总伤害${score}`,
  reward: [
    { id: 10006, count: 100 },
    { id: 10002, count: 20 },
  ],
  ...{ lqBtn: false, wdc: false, ylq: false },
  [state]: true,
});
export const sample = prize('190万', 'lqBtn');
