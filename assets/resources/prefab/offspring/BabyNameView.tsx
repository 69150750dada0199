/*
 * Lets the player type or roll a name for a child and pick one of three schools before confirming.
 */
import { comp, prefab, ToggleGroup } from '@engine';
import { Btn, Check, Column, Field, IconBtn, Pic, Rich, Row, Section, Text, Window } from '@kit';
import { BabyNameView } from '@script/view/offspring/BabyNameView';

/**
 * The name prop is just the check's caption; no node receives it as a name. The rich text on the
 * right starts out empty.
 */
const School = ({ name }: { name: string }) => (
  <Pic frame="row:plain" h={78}>
    <Check text={name} left={18} right={18} h={70} />
    <Rich size={21} right={26} w={340} align="right" />
  </Pic>
);
/**
 * ToggleGroup sits on the schools column so that it governs the checks below it; a School moved
 * out of the column would leave the group.
 */
export default prefab('prefab/offspring/BabyNameView', () => (
  <Window name="BabyNameView" title="赐名" w={640}>
    <BabyNameView quickClose />
    <Row gap={12}>
      <Text text="姓名：" kind="head" size={26} />
      <Field name="words" hint="请输入名字" max={6} />
      <IconBtn name="dice" icon="gi:rolling-dices/gold" look="jade" w={62} />
    </Row>
    <Section text="授学" />
    <Column name="schools" gap={8}>
      {comp(ToggleGroup)}
      <School name="自学" />
      <School name="私塾" />
      <School name="官学" />
    </Column>
    <Btn name="ok" text="确定" look="red" self="center" />
  </Window>
));
export const sample = { words: '云知微' };
