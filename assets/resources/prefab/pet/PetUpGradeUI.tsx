/*
 * Arranges the upgrade panel: quality tabs, a four-column list of mount kinds, and a stage where
 * three source mounts on the left lead to a larger target on the right. The card underneath names
 * the needed mounts, coins and extra goods, next to a count editor and the upgrade button.
 */
import { prefab } from '@engine';
import { Btn, Card, Column, Cost, CountEditor, FULL, ListView, Pic, Row, Tabs, Text } from '@kit';
import { Mount } from '@script/view/pet/MountStand';
import { PetUpGradeUI } from '@script/view/pet/PetUpGradeUI';
import PetUpGradeItem, { sample as kind } from './PetUpGradeItem';

/**
 * The name given here becomes the name of the inner text, not of the strip, and the sample fills
 * it under that key. Its place pins the strip to one side.
 */
const plate = (name: string, place: { left?: number; right?: number }) => (
  <Row frame="row:dark" bottom={0} w={210} h={44} spread="center" {...place}>
    <Text name={name} kind="light" />
  </Row>
);

/**
 * The herd's mounts have no names, so they can be told apart only by order. Each stands 52 further
 * left and 84 lower than the one before while growing from 190 to 205 to 220, which gives the
 * group depth.
 */
export default prefab('prefab/pet/PetUpGradeUI', () => (
  <Column name="PetUpGradeUI" gap={12} {...FULL}>
    <PetUpGradeUI />
    <Tabs name="qualities" look="pill" items={['良品', '精品', '珍品', '传说', '绝世']} />
    <ListView name="list" cell={PetUpGradeItem} cols={4} gap={6} pad={4} h={270} grow={0} />
    <Column name="stage" grow={1} gap={12}>
      <node grow={1}>
        <node name="herd" left={0} bottom={0} w={340} h={400}>
          <Mount size={190} left={104} bottom={206} />
          <Mount size={205} left={52} bottom={122} />
          <Mount size={220} left={0} bottom={38} />
        </node>
        {plate('materialName', { left: 16 })}
        <Pic frame="caret:gold" w={56} h={56} x={-44} bottom={120} />
        <Mount name="target" size={400} right={-14} bottom={30} />
        {plate('targetName', { right: 70 })}
      </node>
      <Card gap={12} pad={[14, 20, 20, 20]}>
        <Text size={21} text="消耗3匹相同的坐骑可进化更高等级的坐骑" self="center" />
        <Column frame="inset" pad={[8, 16]} gap={2} align="center">
          <Text text="材料需求：" />
          <Row spread="around" self="stretch" gap={4}>
            <Cost name="materials" size={24} />
            <Cost name="coins" />
            <Cost name="extra" />
          </Row>
        </Column>
        <Row spread="between">
          <CountEditor name="count" />
          <Btn name="evolution" text="进阶" look="red" w={190} />
        </Row>
      </Card>
    </Column>
  </Column>
));
/**
 * The herd lists one id for each unnamed mount, in the same order. The second list entry keeps the
 * base face 50402, the same id as the target, and is therefore the chosen one. With 4 mounts in
 * hand and 3 needed, one upgrade is covered; a second would take 6.
 */
export const sample = {
  qualities: 2,
  list: [
    { ...kind, face: 50401 },
    { ...kind, owned: '拥有：2', canBreed: true, chosen: true },
    { ...kind, face: 50403, owned: '拥有：0' },
    { ...kind, face: 50404, owned: '拥有：0' },
  ],
  target: 50402,
  targetName: '九尾灵狐',
  herd: [50302, 50302, 50302],
  materialName: '白尾灵鹿×3',
  materials: { art: 'mount:deer:head:2', have: 4, need: 3 },
  coins: { art: 'currency:spirit-stone', have: 1284000, need: 500000 },
  extra: { art: 'good:御兽丹:3', have: 320, need: 150 },
  count: 1,
};
