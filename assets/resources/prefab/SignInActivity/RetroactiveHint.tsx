/*
 * Lays out the make-up sign-in dialog: three lines of text in an inset, then a row with two
 * buttons. RetroactiveHint is attached to the window itself with quickClose set.
 */
import { comp, prefab } from '@engine';
import { Btn, Inset, Row, Text, Window } from '@kit';
import { RetroactiveHint } from '@script/view/welfare/RetroactiveHint';

export default prefab('prefab/SignInActivity/RetroactiveHint', () => (
  <Window name="RetroactiveHint" title="补签" w={600} gap={24}>
    {comp(RetroactiveHint, { quickClose: true })}
    <Inset gap={10} align="center" pad={[26, 20]}>
      <Text name="question" kind="head" />
      <Text name="lab_num" />
      <Text name="VIPlevel" kind="small" />
    </Inset>
    <Row spread="center" gap={36}>
      <Btn name="raise" text="提升VIP" look="gold" />
      <Btn name="confirm" text="补签" look="jade" />
    </Row>
  </Window>
));
/**
 * Here `raise` is false where the other entries carry text, which leaves 补签 as the one button
 * offered. The count reads as one of two make-ups used.
 */
export const sample = {
  question: '补签第6天，领取当日奖励？',
  lab_num: '本轮已补签1/2次',
  VIPlevel: 'VIP2每轮可补签3次',
  raise: false,
};
