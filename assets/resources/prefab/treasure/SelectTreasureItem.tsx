/*
 * Lays out one row of the weapon picker: icon, name with a worn tag, stats, wearer and a button.
 */
import { prefab } from '@engine';
import { Btn, Column, GridOf, ListRow, Row, Tag, Text } from '@kit';
import { Goods } from '@script/ui/widgets';
import { SelectTreasureItem } from '@script/view/treasure/SelectTreasureItem';

/**
 * The callback makes one unnamed Text per stat, so the grid matches data by position: four strings
 * fill two rows of two, left to right.
 */
export default prefab('prefab/treasure/SelectTreasureItem', () => (
  <ListRow name="SelectTreasureItem" h={140}>
    <SelectTreasureItem />
    <Goods name="good" size={104} isShowTip={false} />
    <Column grow={1} gap={6}>
      <Row gap={10}>
        <Text name="treasureName" kind="head" size={26} />
        <Tag name="worn" look="gold" text="已穿戴" />
      </Row>
      <GridOf name="stats" cols={2} gap={2} of={() => <Text size={20} />} />
      <Text name="wearer" kind="small" />
    </Column>
    <Btn name="wearBtn" text="更换" look="red" w={140} />
  </ListRow>
));
export const sample = {
  good: { id: 60030, count: 1 },
  treasureName: '赤霄剑',
  stats: ['统率：1280', '武力：2240', '智力：1440', '速度：1440'],
  wearer: '【已被沈听澜装备】',
};
