/*
 * Shows a multiplier: the number is set, the sign after it is fixed, so 2 reads 2倍.
 */
import { prefab } from '@engine';
import { Row, Text } from '@kit';

export default prefab('prefabDir/common/CritTips', () => (
  <Row name="critTips" gap={4}>
    <Text name="times" kind="title" size={60} text="" />
    <Text kind="title" size={44} text="倍" />
  </Row>
));
export const sample = { times: '2' };
