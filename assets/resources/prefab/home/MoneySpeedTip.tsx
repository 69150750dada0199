/*
 * Shows a short notice of the earning speed over the whole screen, with the ribbon overlapping the
 * letter by 12 units through a negative gap.
 */
import { prefab } from '@engine';
import { Column, FULL, Pic, Ribbon, Rich, Row } from '@kit';
import { UIShowTypes } from '@script/screens/UIView';
import { MoneySpeedTip } from '@script/view/home/MoneySpeedTip';

export default prefab('prefab/home/MoneySpeedTip', () => (
  <node name="MoneySpeedTip" {...FULL}>
    <MoneySpeedTip showType={UIShowTypes.UIFullScreen} />
    <Column x={0} y={250} gap={-12} align="center">
      <Ribbon text="赚钱速度" />
      <Row frame="letter" h={92} pad={[20, 40, 10, 30]} gap={14}>
        <Pic frame="icon:铜币" w={60} h={60} />
        <Rich name="timeLab" size={36} />
      </Row>
    </Column>
  </node>
));

/**
 * Despite its name timeLab holds speeds, with the gain in a second colour.
 */
export const sample = { timeLab: '<color=#d86100>1280</c><color=#00bf0d>+64</color>' };
