/*
 * Lays out one level of the marching order: a medal with the level, the free reward, the premium
 * rewards and a take button. The free side holds a single Goods, the premium side a GoodsRow that
 * takes a list.
 */
import { comp, prefab } from '@engine';
import { Btn, ListRow, Pic, Row, Text } from '@kit';
import { Goods, GoodsRow } from '@script/ui/widgets';
import { militaryOrderItem } from '@script/view/pay/militaryOrderItem';

/**
 * Hangs 8 units over the top right corner of its parent, with z 5 to lie above the goods. The name
 * is passed in so that the free and premium locks can be switched separately.
 */
const Padlock = ({ name }: { name: string }) => (
  <Pic name={name} frame="gi:padlock/gold" w={36} h={36} right={-8} top={-8} z={5} />
);
export default prefab('prefab/marchingOrder/militaryOrderItem', () => (
  <ListRow h={132} pad={[10, 16, 14, 14]} gap={16}>
    {comp(militaryOrderItem)}
    <Pic name="badge" frame="medal:red" w={82} h={82}>
      <Text name="level" kind="number" size={24} />
    </Pic>
    <Row name="freeGround" frame="row:own" w={100} h={100} spread="center">
      <Goods name="free" size={84} isShowName={false} />
      <Padlock name="freeLock" />
    </Row>
    <Row name="premiumGround" frame="row:top" h={104} pad={[6, 14]} grow={1}>
      <GoodsRow name="premium" size={84} gap={12} isShowName={false} />
      <Padlock name="premiumLock" />
    </Row>
    <Btn name="take" text="领取" size="small" look="red" />
  </ListRow>
));
export const sample = {
  level: '3级',
  free: { id: 10002, count: 20 },
  premium: [
    { id: 10002, count: 36 },
    { id: 70001, count: 6 },
  ],
  freeLock: false,
};
