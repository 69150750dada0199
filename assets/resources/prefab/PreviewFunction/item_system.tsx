/*
 * Draws one rung of the rank ladder. On the left is a medal with its number and a piece of the
 * vertical progress bar; on the right is a card with the function's picture, its conditions, the
 * reward and the claim button.
 */
import { comp, prefab } from '@engine';
import { Bar, Btn, Column, ListRow, Pic, Row, Text } from '@kit';
import { GoodsRow } from '@script/ui/widgets';
import { item_system } from '@script/view/preview/item_system';

/**
 * Row height, from which the bar's length and position and the card's height are derived, so
 * changing it here keeps them in proportion.
 */
const HIGH = 250;

/**
 * The bar is a horizontal one turned by 90 degrees, so its w is its height on screen. It is 250 +
 * 8 = 258 long and centred at 4 - 125 = -121, so it runs from 8 on one side of this medal's centre
 * to -250 on the other, exactly the centre of the neighbouring row. The medal follows the bar in
 * the tree so that it covers the joint.
 */
export default prefab('prefab/PreviewFunction/item_system', () => (
  <Row h={HIGH} gap={8} align="center">
    {comp(item_system)}
    <node w={76} h={HIGH}>
      <Bar name="way" look="gold" w={HIGH + 8} h={16} angle={-90} x={0} y={4 - HIGH / 2} />
      <Pic frame="medal:wood" w={64} h={64} x={0} y={0}>
        <Text name="rung" kind="number" size={26} />
      </Pic>
      <Pic name="sp_cartoon" frame="marker:on" w={50} h={50} x={0} y={0} z={1} />
    </node>
    <ListRow grow={1} h={HIGH - 12} pad={[14, 16, 20, 14]}>
      <Pic name="img_icon" w={104} h={186} />
      <Column grow={1} gap={5} align="start">
        <Text name="lab_system" kind="head" size={27} />
        <Text name="lab_describe" kind="small" size={20} wrap={430} lineLimit={1} />
        <Text name="lab_unlockCondition" size={19} />
        <Text name="lab_AtPresent" size={19} />
        <Row self="stretch" gap={10}>
          <GoodsRow name="Ts_lay" size={72} gap={10} isShowName={false} />
          <node grow={1} />
          <Btn name="btn_get" text="领取" size="small" w={130} />
        </Row>
      </Column>
    </ListRow>
  </Row>
));
/**
 * A rung partly travelled, with a reward ready to claim. The preview page spreads this object and
 * overrides single fields, so a key added here shows up in its rows too.
 */
export const sample = {
  rung: '6',
  way: 0.6,
  sp_cartoon: false,
  img_icon: 'banner:坐骑:blue',
  lab_system: '坐骑',
  lab_describe: '为弟子选一匹良驹，出阵更添威势。',
  lab_unlockCondition: '解锁条件：郡掾（6级）解锁',
  lab_AtPresent: '当前县令（10）',
  Ts_lay: [
    { id: 70009, count: 50 },
    { id: 10002, count: 50 },
  ],
  btn_get: { text: '领取', look: 'red', dot: true },
};
