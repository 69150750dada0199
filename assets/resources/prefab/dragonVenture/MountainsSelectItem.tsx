/*
 * Draws one entry of the area picker: a head picture, a quality label and the area's name, with a
 * frame for the selected one.
 */
import { Button, comp, prefab } from '@engine';
import { Column, FULL, Pic, Text } from '@kit';
import { MountainsSelectItem } from '@script/view/dragonVenture/MountainsSelectItem';

export default prefab('prefab/dragonVenture/MountainsSelectItem', () => (
  <node name="MountainsSelectItem" w={136} h={74}>
    {comp(Button)}
    <MountainsSelectItem />
    <Pic name="imgSelected" frame="chosen" {...FULL} />
    <Pic name="imgHead" w={56} h={56} left={8} y={0} />
    <Column gap={0} left={66} y={0} w={64} align="center">
      <Pic name="img_quality" w={60} h={30} />
      <Text name="lbName" kind="light" size={20} />
    </Column>
  </node>
));
/**
 * Position sets the area number, so reordering would pair grades with other areas.
 */
const GRADES = ['kc_dj', 'kc_pt', 'kc_zj', 'kc_gj', 'kc_jp'];
/**
 * Index 1 is selected, which is 矿区2 with kc_area2 and kc_pt.
 */
export const areas = GRADES.map((grade, i) => ({
  imgSelected: i === 1,
  imgHead: `Pve/dragonVenture/kc_area${i + 1}`,
  img_quality: `Pve/dragonVenture/${grade}`,
  lbName: `矿区${i + 1}`,
}));
export const sample = areas[1];
