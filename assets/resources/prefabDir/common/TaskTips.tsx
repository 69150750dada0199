/*
 * Shows progress on a task as a short passing note: a check mark, the kind of task and the goal.
 * The outer node keeps a fixed 560 by 40, while the framed row inside is given no width.
 */
import { prefab } from '@engine';
import { Pic, Rich, Row, Text } from '@kit';
import { Passing } from '@script/view/common/Passing';

export default prefab('prefabDir/common/TaskTips', () => (
  <node name="taskTips" w={560} h={40}>
    <Passing />
    <Row name="note" frame="pill:solid" h={40} pad={[2, 24, 2, 16]} gap={10} x={0} y={0}>
      <Pic frame="gi:check-mark/jade" w={26} h={26} />
      <Text name="title" kind="light" size={22} color="#ffd98a" />
      <Rich name="rt" size={22} light />
    </Row>
  </node>
));
export const sample = { title: '日常任务', rt: '招募弟子三次 <color=#8fe0a8>3/3</color>' };
