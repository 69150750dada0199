/*
 * A notice of a change in battle power, shown as a dark strip above the middle of the screen. The
 * root spans the full area, and PowerChange is given the full-screen show type to match.
 */
import { prefab } from '@engine';
import { FULL, Pic, Row, Text } from '@kit';
import { UIShowTypes } from '@script/screens/UIView';
import { PowerChange } from '@script/view/player/PowerChange';

export default prefab('prefab/Common/PowerChange', () => (
  <node name="PowerChange" {...FULL}>
    <PowerChange showType={UIShowTypes.UIFullScreen} />
    <Row frame="row:dark" x={0} y={170} h={84} pad={[10, 44, 14, 36]} gap={14}>
      <Pic frame="gi:crossed-swords/gold" w={52} h={52} />
      <Text kind="light" size={28} text="战力" />
      <Text name="word" kind="number" size={38} />
    </Row>
  </node>
));
/**
 * The sign is part of the text, as the layout adds none.
 */
export const sample = { word: '+1234' };
