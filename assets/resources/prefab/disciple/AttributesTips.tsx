/*
 * Shows a short attribute message on a dark strip, anchored at its left edge so longer text
 * extends rightwards.
 */
import { prefab } from '@engine';
import { Row, Text } from '@kit';

export default prefab('prefab/disciple/AttributesTips', () => (
  <Row name="attributesTips" frame="row:dark" ax={0} pad={[10, 34, 14, 22]}>
    <Text name="said" kind="light" size={24} color="#a9ecbd" />
  </Row>
));
export const sample = { said: '攻击 +3600' };
