/*
 * Lets the user edit one text in a three-line field capped at 60, then confirm or cancel; unlike
 * the treasure windows, the script gets no quickClose.
 */
import { prefab } from '@engine';
import { Btn, Field, Row, Window } from '@kit';
import { InputBox } from '@script/view/union/InputBox';

export default prefab('prefab/union/InputBox', () => (
  <Window name="InputBox" title="修改" w={620} gap={24}>
    <InputBox />
    <Field name="wordEditBox" h={150} lines={3} max={60} />
    <Row spread="around">
      <Btn name="confirm" text="确定" look="red" />
      <Btn name="cancel" text="取消" look="wood" />
    </Row>
  </Window>
));
export const sample = { wordEditBox: '戌时议事，首领一关都别落下。新人先去捐献堂认个门。' };
