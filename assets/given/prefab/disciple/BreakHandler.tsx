/*
 * Builds the popup that announces a breakthrough, listing the realm and three attributes with
 * their old and new values over a darkened screen.
 */
import { prefab } from '@engine';
import { Card, ChangeRow, CloseHint, Overlay, Ribbon } from '@kit';
import { BreakHandler } from '@script/given/view/BreakHandler';

export default prefab('prefab/disciple/BreakHandler', () => (
  <Overlay name="broken" dark={190}>
    <BreakHandler quickClose isPlay={false} />
    <Card w={560} x={0} y={-60} pad={[56, 40, 34, 40]} gap={12}>
      <Ribbon text="突破成功" x={0} top={-34} />
      <ChangeRow name="realm" text="境界" />
      <ChangeRow name="attack" text="武力" icon="gi:broadsword/red" />
      <ChangeRow name="hp" text="统率" icon="gi:rally-the-troops/jade" />
      <ChangeRow name="magic" text="政治" icon="gi:imperial-crown/gold" />
    </Card>
    <node name="light" x={0} y={260} />
    <CloseHint x={0} y={-280} />
  </Overlay>
));
/**
 * Pairs run old to new, so attack goes from 254 to 276, a gain of 22. The hp row is labelled
 * command, not health.
 */
export const sample = {
  realm: ['炼气九层', '炼气十层'],
  attack: [254, 276],
  hp: [224, 250],
  magic: [158, 173],
};
