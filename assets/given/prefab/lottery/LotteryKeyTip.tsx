/*
 * Asks whether to spend currency on the missing lottery keys, with a checkbox to silence the
 * question for this login.
 */
import { prefab } from '@engine';
import { Btn, Check, Column, Row, Text, Window } from '@kit';
import { LotteryKeyTip } from '@script/given/view/LotteryKeyTip';
import { Price } from '@script/ui/Price';

export default prefab('prefab/lottery/LotteryKeyTip', () => (
  <Window name="LotteryKeyTip" title="提示" w={600} gap={20}>
    <LotteryKeyTip quickClose />
    <Column frame="inset" pad={[24, 26]} gap={14} align="center">
      <Text kind="head" text="所需秘宝钥匙不足" />
      <Price name="lbSpend" text="是否花费" size={25} />
      <Text name="lbNum" size={24} />
    </Column>
    <Check name="noTip" text="本次登录不再提示" self="center" />
    <Row spread="center" gap={36}>
      <Btn name="ok" text="确定" look="jade" />
      <Btn name="cancel" text="取消" look="wood" />
    </Row>
  </Window>
));
/**
 * Both lines describe one purchase, 2 keys for 220, or 110 a key, so they have to be updated
 * together.
 */
export const sample = { lbNum: '购买2个秘宝钥匙补齐？', lbSpend: { id: 10002, num: 220 } };
