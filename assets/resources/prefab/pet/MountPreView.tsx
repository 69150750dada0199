/*
 * Builds the mount preview window: a scene with the mount between two arrow buttons, then its name
 * and strength, a description and a two-column grid of attributes. The MountPreView component sits
 * inside the window next to the nodes it shares the tree with. Every key of the sample is the name
 * of a node in the markup, so renaming a node means renaming its key as well.
 */
import { prefab } from '@engine';
import { Column, GridOf, Pic, RoundBtn, Row, Scenery, Section, Text, Window } from '@kit';
import { MountPreView } from '@script/view/pet/MountPreView';
import { Mount } from '@script/view/pet/MountStand';

export default prefab('prefab/pet/MountPreView', () => (
  <Window name="MountPreView" title="坐骑预览" w={680} gap={14}>
    <MountPreView quickClose />
    <Scenery view="dawn" h={440}>
      <Mount name="stand" size={400} x={0} bottom={16} />
      <Column left={20} top={18}>
        <Pic name="petQuality" w={84} h={42} />
      </Column>
      <RoundBtn name="leftBtn" sign="left" left={14} y={0} />
      <RoundBtn name="rightBtn" sign="right" right={14} y={0} />
    </Scenery>
    <Row spread="center" gap={16}>
      <Text name="petName" kind="head" size={32} />
      <Pic frame="gi:crossed-swords/wood" w={32} h={32} />
      <Text name="fightValue" kind="value" size={27} />
    </Row>
    <Text name="description" size={22} wrap align="center" />
    <Section text="基础属性" />
    <GridOf name="stats" frame="inset" pad={[14, 40]} cols={2} gap={10} of={() => <Text size={23} />} />
  </Window>
));
/**
 * The five stats are finished strings, label included; in two columns they make rows of 2, 2 and
 * 1.
 */
export const sample = {
  stand: 50501,
  petName: '碧海龙马',
  petQuality: 'label:传说:gold',
  fightValue: 160,
  description: '生于东海浪尖，踏水如踏平川。',
  stats: ['武力：160', '统率：800', '智力：50', '政治：40', '速度：123'],
};
