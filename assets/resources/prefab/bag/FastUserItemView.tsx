/*
 * Lays out a small panel near the bottom of the screen that offers a newly gained item for
 * immediate use, with a bar named time under it and a close button.
 */
import { Button, prefab } from '@engine';
import { Bar, Btn, Card, Column, FULL, Pic, Row, Text } from '@kit';
import { UIShowTypes } from '@script/screens/UIView';
import { Goods } from '@script/ui/widgets';
import { FastUserItemView } from '@script/view/bag/FastUserItemView';

/**
 * The negative offsets push the 54-wide cross 16 past the right edge and 18 above the top edge of
 * the panel, so the panel must not clip its children.
 */
export default prefab('prefab/bag/FastUserItemView', () => (
  <node name="newBox" {...FULL}>
    <FastUserItemView showType={UIShowTypes.UIFullScreen} />
    <Card name="panel" left={18} right={18} bottom={146} h={206} gap={16} pad={[24, 28, 28, 28]}>
      <Row gap={18}>
        <Goods name="gridItem" size={112} isShowTip={false} />
        <Column grow={1} gap={4}>
          <Text kind="small" text="新得宝物" />
          <Text name="boxName" kind="head" />
        </Column>
        <Btn name="use" text="使用" look="red" w={160} />
      </Row>
      <Bar name="time" look="gold" h={14} />
      <Pic name="cross" frame="close" w={54} h={54} right={-16} top={-18} reach={4}>
        <Button />
      </Pic>
    </Card>
  </node>
));
export const sample = { gridItem: { id: 80201, count: 3 }, boxName: '百宝囊', time: 0.7 };
