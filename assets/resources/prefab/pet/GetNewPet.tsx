/*
 * Announces a new mount on a dark overlay, with its quality, name and description under the figure
 * and a closing hint in place of buttons.
 */
import { prefab } from '@engine';
import { CloseHint, Column, Overlay, Pic, Ribbon, Text } from '@kit';
import { GetNewPetUI } from '@script/view/pet/GetNewPetUI';
import { Mount } from '@script/view/pet/MountStand';

/**
 * light is declared before the mount at the same centre, so it stays behind the figure.
 */
export default prefab('prefab/pet/GetNewPet', () => (
  <Overlay name="GetNewPet" dark={225}>
    <GetNewPetUI isPlay={false} />
    <node name="light" x={0} y={90} />
    <Ribbon text="获得坐骑" x={0} y={440} w={420} />
    <Mount name="stand" size={600} x={0} y={90} />
    <Column name="words" x={0} y={-350} w={640} gap={14} align="center">
      <Pic name="petQuality" w={100} h={50} />
      <Text name="petName" kind="title" size={52} />
      <Text name="description" kind="light" size={25} wrap align="center" />
      <CloseHint size={21} />
    </Column>
  </Overlay>
));
/**
 * stand takes the mount's number, not a picture path.
 */
export const sample = {
  stand: 50602,
  petName: '九天彩凤',
  petQuality: 'label:绝世:red',
  description: '浴火百回，羽色一回比一回更亮。',
};
