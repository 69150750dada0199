/*
 * Draws one row of the mount chooser: the icon on the left, name, level, current user, strength
 * and attributes in the middle, and the action button on the right.
 */
import { prefab } from '@engine';
import { Btn, Column, ListRow, Row, RowOf, Text } from '@kit';
import { Goods } from '@script/ui/widgets';
import { PetReplaceItem } from '@script/view/pet/PetReplaceItem';

export default prefab('prefab/pet/PetReplaceItem', () => (
  <ListRow name="PetReplaceItem" h={140}>
    <PetReplaceItem />
    <Goods name="grid" size={104} isShowTip={false} />
    <Column grow={1} gap={6}>
      <Row gap={12}>
        <Text name="petName" kind="head" size={25} />
        <Text name="petLevel" kind="value" size={21} />
        <Text name="petCurUser" size={21} />
      </Row>
      <Text name="fightValue" size={21} />
      <RowOf name="stats" gap={14} of={() => <Text kind="small" size={20} />} />
    </Column>
    <Btn name="btnReplace" text="上阵" look="red" w={130} />
  </ListRow>
));
/**
 * No btnReplace key is given, so the sample leaves the label 上阵 from the markup; PetReplace sets
 * 跟随 on one of its rows.
 */
export const sample = {
  grid: { id: 50402, count: 0 },
  petName: '九尾灵狐',
  petLevel: 'Lv.12',
  fightValue: '战力：1986',
  stats: ['武力+120', '统率+1095', '速度+163'],
  petCurUser: '[沈听澜]',
};
