/*
 * Builds the part of a window that shows the condition for a new building, the progress towards it
 * and the buttons to build or to go where the condition is met.
 */
import { comp, prefab } from '@engine';
import { Btn, Column, Pic, Row, Text } from '@kit';
import { BuildPanel } from '@script/view/building/BuildPanel';

/** What opens a building that is not there yet; its `data` is the building's id. */
export default prefab('prefab/architecture/BuildPanel', () => (
  <Column name="construction" gap={16}>
    {comp(BuildPanel)}
    <Row frame="row:dark" pad={[14, 24, 20, 24]} gap={12} spread="center">
      <Text name="jzCondition" kind="light" bold />
      <Text name="jindu" kind="number" size={22} color="#ffd985" />
      <Pic name="accomplish" frame="check:on" w={40} h={40} />
    </Row>
    <Row spread="center" h={82}>
      <Btn name="buildBtn" text="建造" look="red" size="big" />
      <Btn name="goBtn" text="前往" look="gold" size="big" />
    </Row>
  </Column>
));
/**
 * Progress is 3 of 5, so the check mark and the build button are off and the button to go there
 * remains.
 */
export const sample = {
  jzCondition: '君王殿升级到5级解锁!',
  jindu: '3/5',
  accomplish: false,
  buildBtn: false,
};
