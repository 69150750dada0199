/*
 * Shows a weapon in a window with its legend, two stats, its skills and a row of actions, followed
 * by a section for claiming an activation reward.
 */
import { Button, prefab } from '@engine';
import { Btn, Column, FULL, Pic, Row, RowOf, Scenery, Section, Text, Window } from '@kit';
import { Goods } from '@script/ui/widgets';
import { WaponDecompose } from '@script/view/treasure/WaponDecompose';
import TreasureStand from './TreasureStand';

/**
 * The Button sits on the picture itself, so the whole 84 by 84 icon takes the press; which picture
 * it shows comes from the data.
 */
const Skill = () => (
  <Pic w={84} h={84}>
    <Button />
  </Pic>
);
/**
 * deeds and award are named as whole blocks, so one name covers the buttons or the reward with its
 * heading. The three buttons take 510 of the 660 width, which leaves 150 for gaps and padding.
 */
export default prefab('prefab/treasure/WaponDecompose', () => (
  <Window name="WaponDecompose" title="法宝" w={660} gap={16}>
    <WaponDecompose quickClose />
    <Scenery view="night:bare" h={330}>
      <TreasureStand name="stand" {...FULL} />
    </Scenery>
    <Text name="treasureName" kind="head" size={34} self="center" />
    <Text name="legend" size={23} wrap align="center" />
    <Row frame="inset" spread="around" pad={[12, 20]}>
      <Text name="hp" size={24} />
      <Text name="attack" size={24} />
    </Row>
    <Column gap={8} align="center">
      <RowOf name="skills" gap={18} of={Skill} />
      <Text name="bond" size={21} />
    </Column>
    <Row name="deeds" spread="around">
      <Btn name="decomposeBtn" text="分解" look="wood" w={170} />
      <Btn name="forgeBtn" text="强化" look="red" w={170} />
      <Btn name="recastBtn" text="重铸" look="jade" w={170} />
    </Row>
    <Column name="award" gap={12}>
      <Section text="激活奖励" />
      <Row spread="center" gap={36}>
        <Goods name="reward" size={96} />
        <Btn name="claimBtn" text="领取奖励" look="red" />
      </Row>
    </Column>
  </Window>
));
/**
 * Two entries in skills give two icons.
 */
export const sample = {
  stand: { weaponId: 60030 },
  treasureName: '赤霄剑',
  legend: '赤云为鞘，长霄为锋，斩过真龙，也斩过天命。',
  hp: '统率：3086',
  attack: '武力：4423',
  skills: ['icon:剑', 'icon:剑气'],
  bond: '所有武将都可激活该技能',
  award: false,
};
