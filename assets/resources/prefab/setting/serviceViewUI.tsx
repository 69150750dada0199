/*
 * Builds the feedback window, with one large text field and a submit button.
 */
import { prefab } from '@engine';
import { Btn, Field, Window } from '@kit';
import { UIService } from '@script/view/setting/UIService';

/**
 * The field takes up to 200 characters in eight lines, and grow={0} keeps it from stretching.
 */
export default prefab('prefab/setting/serviceViewUI', () => (
  <Window name="service" title="意见反馈" w={640} gap={24}>
    <UIService />
    <Field name="editBox" hint="请输入你的问题" max={200} lines={8} grow={0} />
    <Btn name="can" text="提交" look="red" self="center" />
  </Window>
));
/**
 * Fills the field with a complaint, replacing the hint.
 */
export const sample = { editBox: '昨夜子时登录后，弟子的头像显示不出来。' };
