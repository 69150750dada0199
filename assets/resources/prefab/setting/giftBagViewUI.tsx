/*
 * Builds a small window for typing a gift code and claiming its reward.
 */
import { comp, prefab } from '@engine';
import { Btn, Field, Text, Window } from '@kit';
import { UIGiftBag } from '@script/view/setting/UIGiftBag';

/**
 * The UIGiftBag script is attached with comp and gets quickClose as a prop object.
 */
export default prefab('prefab/setting/giftBagViewUI', () => (
  <Window name="giftBag" title="礼包码" w={600} gap={24}>
    {comp(UIGiftBag, { quickClose: true })}
    <Field name="editBox" hint="请输入礼包码" max={32} h={72} />
    <Text kind="small" size={21} text="每种礼包码奖励只能领取一次" self="center" />
    <Btn name="get" text="领取" look="red" size="big" self="center" />
  </Window>
));
/**
 * Empty, so the field shows its hint.
 */
export const sample = {};
