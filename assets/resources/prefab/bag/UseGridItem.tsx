/*
 * Lays out the window for using several of one item, where a slider between minus and plus buttons
 * sets the amount shown above it.
 */
import { prefab } from '@engine';
import { Btn, RoundBtn, Row, SlideBar, Text, Window } from '@kit';
import { Intro } from '@script/ui/widgets';
import { UseGridItem } from '@script/view/bag/UseGridItem';

export default prefab('prefab/bag/UseGridItem', () => (
  <Window name="useMany" title="道具" w={640} gap={22}>
    <UseGridItem quickClose />
    <Intro name="good" isShowCount={false} />
    <Text name="useCount" kind="head" size={26} self="center" />
    <Row gap={12}>
      <RoundBtn name="minus" sign="minus" hold />
      <SlideBar name="Slider" grow={1} />
      <RoundBtn name="plus" sign="plus" hold />
    </Row>
    <Btn name="useBtn" text="使用" look="red" size="big" self="center" />
  </Window>
));
/**
 * The slider takes a fraction, not a count: 12 of 36 is about 0.33.
 */
export const sample = { good: { id: 71003 }, useCount: '数量：12/36', Slider: 0.33 };
