/*
 * Lays out the recruiting window, where the way of joining, the level and combat limits and the
 * public declaration are set and then saved. Line gives a setting its frame and caption, and Limit
 * puts a stepper inside it. The behaviour is left to the hiredManaged component.
 */
import { comp, prefab, type Child } from '@engine';
import { Btn, Column, Field, RoundBtn, Row, Space, Text, Window } from '@kit';
import { hiredManaged } from '@script/view/union/hiredManaged';

const Line = ({ text, children }: { text: string; children?: Child }) => (
  <Row frame="inset" h={76} pad={[0, 20]} gap={10}>
    <Text text={text} size={24} />
    <Space />
    {children}
  </Row>
);
/**
 * All three names come from the caller, because the window holds two steppers and their buttons
 * must be told apart, lowerLevel from lowerPower.
 */
const Limit = ({ name, lower, higher }: Record<'name' | 'lower' | 'higher', string>) => (
  <Row gap={10}>
    <RoundBtn name={lower} sign="minus" w={52} />
    <Text name={name} kind="value" size={24} w={150} align="center" />
    <RoundBtn name={higher} sign="plus" w={52} />
  </Row>
);

export default prefab('prefab/union/hiredManaged', () => (
  <Window name="hiredManaged" title="招募设置" w={640} gap={12}>
    {comp(hiredManaged)}
    <Line text="加入方式">
      <Text name="joiningMethod" kind="value" size={24} />
      <Btn name="method" text="更换" size="small" look="jade" w={110} />
    </Line>
    <Line text="等级限制">
      <Limit name="lvLimit" lower="lowerLevel" higher="higherLevel" />
    </Line>
    <Line text="战力限制">
      <Limit name="powerLimit" lower="lowerPower" higher="higherPower" />
    </Line>
    <Column frame="inset" pad={[16, 20, 20, 20]} gap={10}>
      <Row>
        <Text text="对外宣言" size={24} />
        <Space />
        <Text name="wordNum" kind="small" />
      </Row>
      <Field name="foreignDeclarationEdi" lines={2} h={90} max={25} />
    </Column>
    <Btn name="save" text="保存" look="red" self="center" />
  </Window>
));
/**
 * The counter includes punctuation: the declaration has 10 characters, shown against 25, which is
 * the max of the field and must change with it.
 */
export const sample = {
  joiningMethod: '审核招募',
  lvLimit: '12',
  powerLimit: '10000',
  wordNum: '10/25',
  foreignDeclarationEdi: '青云直上，与君同行。',
};
