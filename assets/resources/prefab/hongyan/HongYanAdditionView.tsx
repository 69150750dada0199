/*
 * Lays out the bonus window of one beauty: her portrait beside a row of related friends, above a
 * list of bonds. RowOf repeats Friend for the friends row, and the list repeats
 * partnerAdditionItem, whose own sample supplies the first row here.
 */
import { Button, prefab } from '@engine';
import { Column, ListView, Pic, Rim, Row, RowOf, Text, Window } from '@kit';
import { HongYanAdditionView } from '@script/view/hongyan/HongYanAdditionView';
import BeautyItem from './item/beautyItem';
import partnerAdditionItem, { sample as bond } from './item/partnerAdditionItem';

/** a disciple, or a camp */
const Friend = () => (
  <Column gap={4} align="center" w={120}>
    <Button />
    <Pic name="icon" w={92} h={92}>
      <Rim />
    </Pic>
    <Text name="name" size={21} />
  </Column>
);
export default prefab('prefab/hongyan/HongYanAdditionView', () => (
  <Window name="HongYanAdditionView" title="红颜加成" h={960}>
    <HongYanAdditionView quickClose />
    <Row gap={24}>
      <BeautyItem name="face" w={172} h={224} />
      <Column grow={1} gap={10} frame="inset" pad={[16, 14, 14, 14]} align="center">
        <Text name="heading" kind="head" size={25} />
        <RowOf name="friends" gap={20} of={Friend} />
      </Column>
    </Row>
    <ListView name="list" cell={partnerAdditionItem} />
  </Window>
));
/**
 * The last list row is a bond not yet unlocked: next and upgrade are false, since there is no
 * level to raise, and cost carries the unlock condition (intimacy of at least 1500) in place of a
 * price.
 */
export const sample = {
  face: 1001,
  heading: '势力名臣',
  friends: [
    { icon: 'head:苏小棠?sex=woman&age=youth', name: '苏小棠' },
    { icon: 'head:叶知秋', name: '叶知秋' },
  ],
  list: [
    bond,
    {
      ...bond,
      title: '以茶会友（Lv.1）',
      effect: '当前效果：统率加成+2%',
      next: '升级效果：统率加成+4%',
      cost: '升级所需：240 红颜经验',
    },
    {
      title: '灯下论书',
      effect: '解锁效果：智力加成+2%',
      next: false,
      cost: '解锁条件：亲密度≥1500',
      upgrade: false,
    },
  ],
};
