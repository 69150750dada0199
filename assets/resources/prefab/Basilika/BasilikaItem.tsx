/*
 * Builds one tier of the great hall's tree: four building slots side by side at the bottom, with
 * room of height WAY above them where a Graphics node can draw the connecting lines. The slot
 * sizes come from the same module as the BasilikaItem script, so layout and script share one
 * measure.
 */
import { Button, comp, Graphics, prefab } from '@engine';
import { Dot, FULL, Pic, Row, Text } from '@kit';
import { BasilikaItem, COLUMN, SLOT, WAY } from '@script/view/building/BasilikaItem';
import { ManorSlot } from '@script/view/building/ManorSlot';

/**
 * Columns 0 to 3 stand at -1.5, -0.5, 0.5 and 1.5 times COLUMN, which centres the four; each card
 * is 12 narrower than its column to leave a gap.
 */
const Slot = (column: number) => (
  <Pic frame="card" w={COLUMN - 12} h={SLOT} x={(column - 1.5) * COLUMN} bottom={0}>
    {comp(Button)}
    {comp(ManorSlot)}
    <Pic name="icon" w={142} h={106} top={-6} />
    <node name="mask" left={6} right={6} top={6} bottom={9}>
      <Pic frame="shade" opacity={70} {...FULL} />
      <Pic name="kjz" frame="Home/kjz" w={56} h={56} x={0} y={18} />
      <Pic name="wj_suo" frame="gi:padlock/gold" w={50} h={50} x={0} y={18} />
    </node>
    <Row frame="pill" h={34} x={0} bottom={8} pad={[2, 12]} gap={6}>
      <Text name="title" kind="light" size={18} />
      <Text name="level" kind="number" size={18} color="#ffd985" />
    </Row>
    <Pic name="chosen" frame="chosen" left={-6} right={-6} top={-6} bottom={-3} />
    <Dot name="red_dian" right={-4} top={-4} />
  </Pic>
);

export default prefab('prefab/Basilika/BasilikaItem', () => (
  <node name="tier" w={4 * COLUMN} h={SLOT + WAY}>
    {comp(BasilikaItem)}
    <node name="lines" x={0} y={0} w={0} h={0}>
      {comp(Graphics, { lineColor: '#8a6a42', lineWidth: 5 })}
    </node>
    <node name="builds" {...FULL}>
      {[0, 1, 2, 3].map(Slot)}
    </node>
  </node>
));
const FIELDS = [
  ['quarry', '采石场'],
  ['lumber', '伐木场'],
  ['farm', '农田'],
  ['mine', '铁矿场'],
] as const;
/**
 * A missing or zero level shows 0/60 and keeps the mask on. tier(12, 8, 9) opens three slots,
 * masks the fourth and marks the first as chosen; tier() masks all four and chooses none.
 */
const tier = (...levels: number[]) => ({
  builds: FIELDS.map(([art, title], column) => ({
    icon: `building:${art}:2`,
    title,
    level: `${levels[column] ?? 0}/60`,
    mask: !levels[column],
    kjz: false,
    chosen: column === 0 && levels.length > 0,
    red_dian: false,
  })),
});
export const sample = tier(12, 8, 9);
export const later = tier();
