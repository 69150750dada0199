/*
 * Draws a selectable general card: half figure, fight value, and a shade with a label for a busy
 * general.
 */
import { prefab } from '@engine';
import { Pic, Text } from '@kit';
import { HalfFigure } from '@script/view/disciple/HalfCard';
import { SelectDiziItem } from '@script/view/disciple/SelectDiziItem';

/**
 * The busy shade comes last to lie over the figure, inset 8 a side: 184 by 246.
 */
export default prefab('prefab/disciple/SelectDiziItem', () => (
  <node name="SelectDiziItem" w={200} h={262}>
    <SelectDiziItem />
    <HalfFigure />
    <Text name="fight" kind="number" size={19} color="gold" bottom={14} />
    <Pic name="busy" frame="shade" opacity={190} left={8} right={8} top={8} bottom={8}>
      <Text name="lbBusy" kind="light" bold size={24} />
    </Pic>
  </node>
));
export const sample = { figure: 20201, fight: '战力86500', busy: false };
