/*
 * A window for buying stamina: a row to set the count, the cost, the remaining purchases and two
 * closing buttons. BuyPhysicalStrength sits in the window beside the named parts.
 */
import { prefab } from '@engine';
import { Btn, Pic, Rich, RoundBtn, Row, Text, Window } from '@kit';
import { BuyPhysicalStrength } from '@script/view/common/BuyPhysicalStrength';

/**
 * The count starts at the text 1 and can be changed by one step with the round buttons or taken to
 * either end with least and most. The coin has no picture here, so the currency is left to the
 * data.
 */
export default prefab('prefab/Common/BuyPhysicalStrength', () => (
  <Window name="BuyPhysicalStrength" title="购买体力" w={640} gap={24}>
    <BuyPhysicalStrength />
    <Row spread="center" gap={10}>
      <Btn name="least" text="最小" look="wood" size="small" w={96} />
      <RoundBtn sign="minus" />
      <Pic frame="input" w={110} h={56}>
        <Text name="count" kind="value" size={26} text="1" />
      </Pic>
      <RoundBtn sign="plus" />
      <Btn name="most" text="最大" look="wood" size="small" w={96} />
    </Row>
    <Row spread="center" gap={10}>
      <Text text="花费" />
      <Pic name="coin" w={46} h={46} />
      <Text name="price" kind="value" size={30} />
    </Row>
    <Rich name="remainder" size={24} self="center" />
    <Row spread="center" gap={36}>
      <Btn name="ok" text="确定" look="jade" />
      <Btn name="cancel" text="取消" look="wood" />
    </Row>
  </Window>
));
/**
 * The remainder is in three coloured pieces so that the number 5 stands out from the words around
 * it, which is why that line is a Rich. There is no entry for count, which keeps its 1.
 */
export const sample = {
  coin: 'currency:jade',
  price: '20',
  remainder: '<color=#CEC19D>今日可购买</c><color=#00FF18>5</color><color=#CEC19D>次</c>',
};
