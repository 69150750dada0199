/*
 * Arranges the levelling panel: a level heading, four attribute rows, and at the foot the riding
 * buttons beside the cost and the upgrade button. It brings no window of its own, since PetUpView
 * places it as the first panel under its tabs and reuses the sample.
 */
import { prefab } from '@engine';
import { Btn, ChangeRow, Column, Cost, Row, Section, Space } from '@kit';
import { PetLevelUI } from '@script/view/pet/PetLevelUI';

/**
 * 下阵 and 更换 share the riding row, so switching that one node covers both and leaves the cost and
 * upgrade button alone.
 */
export default prefab('prefab/pet/PetLevelUI', () => (
  <Column name="PetLevelUI" grow={1} gap={12}>
    <PetLevelUI />
    <Section name="level" text="" />
    <Column frame="inset" pad={[14, 26]} gap={8}>
      <ChangeRow name="hp" icon="gi:rally-the-troops/jade" text="统率：" />
      <ChangeRow name="intelligence" icon="gi:scroll-unfurled/violet" text="智力：" />
      <ChangeRow name="speed" icon="gi:wingfoot/gold" text="速度：" />
      <ChangeRow name="politics" icon="gi:imperial-crown/gold" text="政治：" />
    </Column>
    <Space />
    <Row spread="center" gap={26} align="end">
      <Row name="riding" gap={26}>
        <Btn name="dischargeBtn" text="下阵" look="wood" w={170} />
        <Btn name="changeBtn" text="更换" look="jade" w={170} />
      </Row>
      <Column gap={6} align="center">
        <Cost name="consume" size={23} />
        <Btn name="levelUpBtn" text="升级" look="red" w={230} hold />
      </Column>
    </Row>
  </Column>
));
/**
 * Each pair puts the lower figure first: hp runs from 3915 to 3996, a gain of 81.
 */
export const sample = {
  level: '等級：36/100',
  hp: [3915, 3996],
  intelligence: [2448, 2516],
  speed: [377, 384],
  politics: [1944, 1998],
  consume: { art: 'good:御兽丹:3', have: 1280, need: 130 },
};
