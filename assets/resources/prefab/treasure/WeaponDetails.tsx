/*
 * Shows one weapon in detail: a scene with its picture, name, grade, bonds, combat and stars, then
 * three training facts and a row of actions.
 */
import { prefab } from '@engine';
import { Btn, Column, FULL, Pic, Row, Scenery, Space, StarRow, Text, Window } from '@kit';
import { Rolling } from '@script/ui/RollingNumber';
import { TreasureFacts } from '@script/view/treasure/TreasureFacts';
import { TreasureBonds } from '@script/view/treasure/TreasureSkills';
import { WeaponDetails } from '@script/view/treasure/WeaponDetails';
import TreasureStand from './TreasureStand';

/**
 * text is the fixed caption and name goes on the value under it, so data for level replaces the
 * figure and leaves the caption alone.
 */
const Fact = ({ name, text }: { name: string; text: string }) => (
  <Column gap={4} align="center" grow={1}>
    <Text text={text} />
    <Text name={name} kind="head" size={27} />
  </Column>
);
/**
 * The stand fills the whole scene and therefore comes before the texts, which would otherwise lie
 * behind it. Space pushes combat and stars to opposite ends. The three buttons share ownSlot, so
 * they can be handled as one.
 */
export default prefab('prefab/treasure/WeaponDetails', () => (
  <Window name="WeaponDetails" title="神器详情" gap={18}>
    <WeaponDetails quickClose />
    <Scenery name="facts" view="night:bare" h={430}>
      <TreasureFacts />
      <TreasureStand name="stand" {...FULL} />
      <Column left={20} top={18} gap={10} align="start">
        <Text name="treasureName" kind="number" font="body" size={34} />
        <Pic name="grade" w={84} h={42} />
      </Column>
      <TreasureBonds right={20} top={18} />
      <Row left={24} right={24} bottom={14} gap={8}>
        <Pic frame="gi:crossed-swords/gold" w={34} h={34} />
        <Rolling name="combat" kind="number" size={28} color="gold" />
        <Space />
        <StarRow name="stars" size={34} />
      </Row>
    </Scenery>
    <Row frame="inset" pad={[14, 10]}>
      <Fact name="level" text="强化等级:" />
      <Fact name="gradeName" text="精炼品级：" />
      <Fact name="starName" text="铸灵星级:" />
    </Row>
    <Row name="ownSlot" spread="around">
      <Btn name="replaceBtn" text="更换" look="red" w={180} />
      <Btn name="trainBtn" text="培养" look="jade" w={180} />
      <Btn name="putOffBtn" text="卸下" look="wood" w={180} />
    </Row>
  </Window>
));
/**
 * stars and starName give the same fact twice, as a number for the star row and as text. The +4
 * appears in gradeName alone, not in the grade picture.
 */
export const sample = {
  stand: { weaponId: 60030 },
  treasureName: '赤霄剑',
  grade: 'label:精品:violet',
  skills: { weaponId: 60030, star: 3 },
  combat: 10670,
  stars: 3,
  level: 137,
  gradeName: '精品+4',
  starName: '三星',
};
