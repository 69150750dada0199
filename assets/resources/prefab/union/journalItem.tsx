/*
 * One line of the union journal: the date in a fixed width of 92, then the event, whose text
 * brings its own hour and colours.
 */
import { prefab } from '@engine';
import { Rich, Row, Text } from '@kit';

export default prefab('prefab/union/journalItem', () => (
  <Row name="journalItem" h={38} gap={14} pad={[0, 10]}>
    <Text name="MD" kind="value" size={20} w={92} />
    <Rich name="str" size={21} color="#4d3824" grow={1} />
  </Row>
));
export const sample = { MD: '5月6日', str: '11:30　<color=#399400>裴无咎</color>加入联盟' };
