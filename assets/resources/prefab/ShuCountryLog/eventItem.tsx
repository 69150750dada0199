/*
 * Draws one entry of the life story, a coloured age line above rich text.
 */
import { prefab } from '@engine';
import { Column, Rich, Text } from '@kit';
import { SgzEventItem } from '@script/view/shuCountryLog/SgzEventItem';

/**
 * The text has the same fixed width as its column, so long entries wrap and grow downwards.
 */
export default prefab('prefab/ShuCountryLog/eventItem', () => (
  <Column name="eventItem" w={630} gap={2}>
    <SgzEventItem />
    <Text name="age" kind="head" size={21} color="#8a5a2a" />
    <Rich name="content" size={22} w={630} />
  </Column>
));
/**
 * Story, chosen answer and result are one string, separated by breaks and colours.
 */
export const sample = {
  age: '【公元183年】十五岁',
  content:
    '[第一次上城]父亲把长枪交给你，枪比人还高。关外烟尘滚滚，鸣沙狼主第一次来了。<br/>' +
    '<color=#8a3a1c>站在父亲身前</color><br/><color=#2f6f3a>你腿抖了一整夜，却没有退过半步。</color>',
};
