/*
 * Builds the VIP gift page: the VIP head, a scene with figures to page through sideways, and a
 * card with the gift, its two prices and the buy button. The scene grows to take the height that
 * the head and the card leave. The page component hangs on the outer column, while the list has
 * its own node within the scene.
 */
import { comp, List, prefab } from '@engine';
import { Btn, Card, Column, Dot, FULL, RoundBtn, Row, Scenery, Section, Space } from '@kit';
import { GoodsRow, Price } from '@script/ui/widgets';
import { VipHead, vipHeadSample } from '@script/view/pay/VipHead';
import { vipViewUI } from '@script/view/pay/vipViewUI';
import Item_hua, { sample as somebody } from './Item_hua';

export default prefab('prefab/vip/vipViewUI', () => (
  <Column name="vipViewUI" {...FULL} gap={14}>
    {comp(vipViewUI)}
    <VipHead toTill />
    <Scenery view="dawn:jade" grow={1}>
      <node name="faces" {...FULL}>
        {comp(List, { cell: Item_hua, paged: true, axes: 'x', lockX: true })}
      </node>
      <RoundBtn sign="left" left={18} w={64} />
      <RoundBtn sign="right" right={18} w={64} />
      <Dot name="leftDot" left={62} y={34} />
      <Dot name="rightDot" right={14} y={34} />
    </Scenery>
    <Card gap={16}>
      <Section name="gift" text="VIP专享礼包" />
      <GoodsRow name="goods" size={104} named spread="center" gap={30} />
      <Row gap={14}>
        <Column gap={4} align="start">
          <Price name="full" text="原价：" size={20} />
          <Price name="price" text="现价：" size={26} />
        </Column>
        <Space />
        <Btn name="buy" text="购买" look="red" />
      </Row>
    </Card>
  </Column>
));
/**
 * Head values are spread in first, then those of the page. The list gets one entry, in the shape
 * of the cell's own sample. Both prices are pairs of goods id and number, here 3840 before and
 * 1020 now in the same currency, 10002.
 */
export const sample = {
  ...vipHeadSample,
  faces: [somebody],
  goods: [
    { id: 70002, count: 10 },
    { id: 70001, count: 30 },
    { id: 70006, count: 6 },
  ],
  gift: 'VIP4专享礼包',
  full: { id: 10002, num: 3840 },
  price: { id: 10002, num: 1020 },
  leftDot: false,
};
