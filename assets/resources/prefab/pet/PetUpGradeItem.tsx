/*
 * Draws one kind of mount in the upgrade list. Button on the root makes the tile tappable, while
 * examine is a button of its own at the bottom.
 */
import { Button, prefab } from '@engine';
import { Btn, Pic, Tag, Text } from '@kit';
import { MountCard } from '@script/view/pet/MountFace';
import { PetUpGradeItem } from '@script/view/pet/PetUpGradeItem';

/**
 * The chosen frame surrounds the face by 6 units: it runs from -2 to 182, the face from 4 to 176.
 */
export default prefab('prefab/pet/PetUpGradeItem', () => (
  <node name="PetUpGradeItem" h={250}>
    <PetUpGradeItem />
    <Button />
    <MountCard name="face" left={4} right={4} top={4} h={172} />
    <Pic name="chosen" frame="chosen" left={-2} right={-2} top={-2} h={184} />
    <Tag name="canBreed" text="可繁育" look="jade" left={12} top={42} />
    <Text name="owned" kind="number" size={18} left={14} top={14} />
    <Btn name="examine" text="查看" look="wood" size="small" w={130} h={56} bottom={4} />
  </node>
));
export const sample = { face: 50402, owned: '拥有：1', chosen: false, canBreed: false };
