/*
 * Asks for confirmation before the tower's progress is reset, showing the price, the resets used
 * and the effect.
 */
import { comp, prefab } from '@engine';
import { Btn, Inset, Pic, Rich, Row, Text, Window } from '@kit';
import { FLOORS_OF_RESET } from '@script/names/enums/rules';
import { passBeheadingMoppingUp } from '@script/view/passBeheading/passBeheadingMoppingUp';

/**
 * The question is split around the coin picture, so the price string has to end with the amount.
 * The rule in brackets takes its number from FLOORS_OF_RESET, which keeps the text in line with
 * the constant.
 */
export default prefab('prefab/passBeheading/passBeheadingMoppingUp', () => (
  <Window name="passBeheadingMoppingUp" title="千层阁" w={660} gap={22}>
    {comp(passBeheadingMoppingUp, { quickClose: true })}
    <Inset pad={[28, 24]} gap={14} align="center">
      <Row gap={4} spread="center">
        <Rich name="price" size={23} />
        <Pic name="coin" w={40} h={40} />
        <Text size={23} text="，重置千层阁进度，确认吗？" />
      </Row>
      <Rich name="times" size={22} />
    </Inset>
    <Text kind="small" align="center" text={`(每次重置，将重置至当前挑战最高层数的前${FLOORS_OF_RESET}层)`} />
    <Row spread="center" gap={36}>
      <Btn name="ok" text="重置" look="red" />
      <Btn name="cancel" text="取消" look="wood" />
    </Row>
  </Window>
));
export const sample = {
  price: '<color=#FFFFFF>是否花费</c><color=#FF7800>20</c>',
  coin: 'currency:jade',
  times: '<color=#FFFFFF>重置次数（0/2）</c>',
};
