import { comp, prefab } from '@engine';
import { Btn, Card, Column, Dot, FULL, NameSign, Pic, RoundBtn, Row, Scenery, Section, Space } from '@kit';
import { GoodsRow, Price } from '@script/ui/widgets';
import { Item_hua } from '@script/view/pay/Item_hua';
import { VipHead, vipHeadSample } from '@script/view/pay/VipHead';
import { vipViewUI } from '@script/view/pay/vipViewUI';

export default prefab('prefab/vip/vipViewUI', () => (
  <Column name="vipViewUI" {...FULL} gap={14}>
    {comp(vipViewUI)}
    <VipHead toTill />
    <Scenery view="dawn:jade" grow={1}>
      <node name="face" left={0} right={0} top={0} bottom={0}>
        {comp(Item_hua)}
        <Pic frame="fx:glow:gold" w={620} h={620} x={0} y={0} opacity={130} />
        <Pic name="picture" w={346} h={600} x={0} bottom={10} />
        <NameSign name="title" right={36} top={26} size={34} />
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
export const sample = {
  ...vipHeadSample,
  picture: 'full:沈听澜?sex=woman&calling=general&quality=4&camp=azure',
  title: '沈听澜',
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
