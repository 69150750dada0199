/*
 * Shows a message with one or two buttons and a cross, which the component knows by the name
 * close.
 */
import { prefab } from '@engine';
import { Btn, Inset, Row, Text, Window } from '@kit';
import { Hint } from '@script/view/common/Hint';

export default prefab('prefabDir/common/Hint', () => (
  <Window name="hint" title="提示" w={600} gap={24}>
    <Hint quickClose cross="close" />
    <Inset pad={[24, 26]}>
      <Text name="text" size={25} align="center" wrap />
    </Inset>
    <Row spread="center" gap={36}>
      <Btn name="first" text="确定" />
      <Btn name="second" text="重连" look="jade" />
    </Row>
  </Window>
));
/**
 * The second button is not mentioned, so it keeps the label and look from the tree.
 */
export const sample = {
  text: '断线重连失败，请稍后再试',
  first: { text: '退出', look: 'wood' },
  close: false,
};
/**
 * The form with a single button: false takes the place of the second one's values.
 */
export const closed = {
  text: '服务器正在维护中，具体维护时间及更新内容可留意更新公告',
  first: { text: '确定', look: 'jade' },
  second: false,
  close: false,
};
