/*
 * Offers to pay with tokens in place of cash, with one button for each way and the token count
 * between the question and the rate.
 */
import { comp, prefab } from '@engine';
import { Btn, Inset, Pic, Row, Text, Window } from '@kit';
import { pictureOf } from '@script/data/bag/goods';
import { TokenBuyView } from '@script/view/pay/TokenBuyView';

/**
 * A goods id, used only to look up the picture beside the count.
 */
const PAY_TOKEN = 72301;
export default prefab('prefab/vipPay/TokenBuyView', () => (
  <Window name="TokenBuyView" title="提示" w={620} gap={24}>
    {comp(TokenBuyView, { quickClose: true })}
    <Inset gap={16} align="center" pad={[26, 20]}>
      <Text kind="head" size={27} text="是否使用代币购买" />
      <Row gap={14}>
        <Pic frame={pictureOf(PAY_TOKEN)} w={76} h={76} />
        <Text name="count" kind="value" size={30} />
      </Row>
      <Text kind="small" size={21} text="一枚代币可抵一元" />
    </Inset>
    <Row spread="center" gap={36}>
      <Btn name="cash" text="现金购买" look="wood" />
      <Btn name="tokens" text="确认" look="jade" />
    </Row>
  </Window>
));
/**
 * The count is one finished string, so whoever sets it has to join both numbers and the slash.
 */
export const sample = { count: '12/30' };
