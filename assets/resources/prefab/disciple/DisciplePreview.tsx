/*
 * Shows a disciple for viewing: the animated figure over a camp painting, mount and artifact at
 * the right, and a card below with level, attributes and skills. DisciplePreview sits on the root,
 * beside the painting and the page, so it has both under it. The figure block is the prefab of
 * DiscipleInfoItem under the name discipleGrid, and its sample is reused with one change.
 */
import { Button, prefab } from '@engine';
import { Card, Column, FULL, Page, Painting, Pic, Section, Text } from '@kit';
import { CurrencyBar, Goods } from '@script/ui/widgets';
import { DisciplePreview } from '@script/view/disciple/DisciplePreview';
import { Prowess } from '@script/view/disciple/DiscipleStars';
import { AttributeGrid } from '@script/view/disciple/info/Attributes';
import { Skills } from '@script/view/disciple/info/panels';
import DiscipleInfoItem, { sample as figure } from './DiscipleInfoItem';

/**
 * The 坐骑 caption has no name and stays fixed, while 神器 is a starting text in a named node that the
 * sample replaces with the weapon's name. The mount's icon hides its count, and petLeve is drawn
 * over its lower right corner.
 */
const Gear = () => (
  <Column right={0} top={14} gap={6} align="center">
    <Pic name="petReplaceBtn" frame="cell:empty" w={100} h={100}>
      <Button />
      <Goods name="petReplaceGrid" size={100} x={0} y={0} isShowCount={false} />
      <Text name="petLeve" kind="number" size={20} right={8} bottom={6} />
    </Pic>
    <Text kind="number" font="body" size={21} text="坐骑" />
    <Pic name="treasureBtn" frame="cell:empty" w={100} h={100}>
      <Button />
      <Goods name="treasureGrid" size={100} x={0} y={0} />
    </Pic>
    <Text name="lab_wqName" kind="number" font="body" size={21} text="神器" />
  </Column>
);

/**
 * The page frame is left empty so that the painting behind it stays visible. The offsets of -22
 * widen the figure by 44 in all, past the page's side padding.
 */
export default prefab('prefab/disciple/DisciplePreview', () => (
  <node name="DisciplePreview" {...FULL} w={750} h={1334}>
    <DisciplePreview />
    <Painting name="campBg" frame="GameBg/bj_wei" />
    <Page name="page" title="弟子" help={false} frame="" purse={<CurrencyBar />}>
      <node grow={1}>
        <DiscipleInfoItem name="discipleGrid" left={-22} right={-22} top={0} bottom={0} />
        <Gear />
        <Prowess>
          <Text name="fightValue" kind="number" size={30} color="gold" />
        </Prowess>
      </node>
      <Card gap={16}>
        <Text name="generalsLevel" kind="head" size={28} self="center" />
        <AttributeGrid />
        <Section text="技能" />
        <Skills />
      </Card>
    </Page>
  </node>
));
/**
 * audio comes after the spread of figure, so false wins over anything that sample may hold.
 * AttributeGrid data spells the key intelligences, whereas the heart tables use intelligence; the
 * two records can't be swapped.
 */
export const sample = {
  campBg: 'GameBg/bj_shu',
  discipleGrid: { ...figure, audio: false },
  petReplaceGrid: { id: 50201 },
  petLeve: '+12',
  treasureGrid: { id: 60004, star: 3, level: 40 },
  lab_wqName: '青锋剑',
  generalsStar: 7,
  fightValue: '86500',
  generalsLevel: '筑基三层',
  attributes: { attack: 1268, intelligences: 763, hp: 1200, magic: 562, speed: 107 },
  lySkill: [
    [1002, 3],
    [2024, 6],
    [3014, 2],
  ],
};
