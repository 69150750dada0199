/*
 * Shows a drug's name and how much of it was eaten, as a finished string like 3/10; the growing
 * name pushes that string right.
 */
import { comp, prefab } from '@engine';
import { Row, Text } from '@kit';
import { EatDrugNumItem } from '@script/given/view/EatDrugNumItem';

export default prefab('prefab/disciple/EatDrugNumItem', () => (
  <Row name="eaten-drug" frame="row:plain" w={300} pad={[10, 20, 14, 20]}>
    {comp(EatDrugNumItem)}
    <Text name="drugName" grow={1} />
    <Text name="eaten" kind="value" />
  </Row>
));
export const sample = { drugName: '培元丹：', eaten: '3/10' };
