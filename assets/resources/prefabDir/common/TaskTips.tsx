import { prefab } from '@engine';
import { Column, Pic, Rich, Row, Text } from '@kit';

export default prefab('prefabDir/common/TaskTips', () => (
  <Row name="taskTips" frame="row:dark" w={600} ay={1} pad={[16, 26, 20, 22]} gap={18}>
    <Pic frame="medal:jade" w={72} h={72}>
      <Pic frame="gi:check-mark/paper" w={40} h={40} y={1} />
    </Pic>
    <Column grow={1} gap={2}>
      <Text name="title" kind="light" color="#ffd98a" />
      <Rich name="rt" size={22} light />
    </Column>
  </Row>
));
export const sample = { title: '日常任务', rt: '招募弟子三次 <color=#8fe0a8>3/3</color>' };
