/*
 * Fills the screen to present a newly gained disciple: painting, animated figure, name with
 * badges, and a panel of combat value, quote, attributes and skills. GetNewDisciple is attached at
 * the root with UIAddition as its show type and isPlay off. The nodes rays and anim are empty here
 * and mark layers, one behind the figure and one before it.
 */
import { prefab, Skeleton } from '@engine';
import { Column, FULL, Painting, Pic, Row, Skip, Text } from '@kit';
import { UIShowTypes } from '@script/screens/UIView';
import { currencyConvert } from '@script/utils/format';
import { GetNewDisciple } from '@script/view/disciple/GetNewDisciple';
import { AttributeGrid } from '@script/view/disciple/info/Attributes';
import { Skills } from '@script/view/disciple/info/panels';

/**
 * Sibling order is the drawing order: painting, rays, figure, anim, then texts, with the skip
 * button last so that it stays on top and reachable. The info column is fixed to the bottom
 * without a height, so a longer quote or skill list makes it grow upwards. currencyConvert is
 * handed over as a function for the grid to apply, not called here.
 */
export default prefab('prefab/disciple/GetNewDisciple', () => (
  <node name="GetNewDisciple" {...FULL} w={750} h={1334}>
    <GetNewDisciple showType={UIShowTypes.UIAddition} isPlay={false} />
    <Painting name="generalsBg" frame="GameBg/bj_wei" />
    <node name="rays" x={0} />
    <node name="generalsEffect" x={0} y={115}>
      <Skeleton />
    </node>
    <node name="anim" x={0} y={60} />
    <Column name="nameVss" x={0} top={36} gap={6} align="center">
      <Text name="generalsName" kind="title" size={92} />
      <Row gap={14}>
        <Pic name="generalsForce" w={58} h={58} />
        <Pic name="generalsQuality" w={100} h={46} />
        <Pic name="generalsCorps" w={58} h={58} />
      </Row>
    </Column>
    <Column name="info" left={24} right={24} bottom={26} gap={12}>
      <Row self="center" frame="row:dark" pad={[8, 30, 12, 30]} gap={8}>
        <Pic frame="gi:crossed-swords/gold" w={34} h={34} />
        <Text name="fightValue" kind="number" size={30} color="gold" />
      </Row>
      <Column frame="card" pad={[18, 22, 22, 22]} gap={16}>
        <Text name="lbWords" kind="head" size={27} self="center" />
        <AttributeGrid format={currencyConvert} />
        <Skills />
      </Column>
      <Text name="lbNext" kind="number" font="body" size={22} self="center" />
    </Column>
    <Skip right={24} top={28} />
  </node>
));
/**
 * The painting named in generalsBg replaces the bj_wei default. Skills hold just an id, without
 * the second number that DisciplePreview's sample adds.
 */
export const sample = {
  generalsBg: 'GameBg/bj_shu',
  generalsEffect: 'discipleEffect/act_20201',
  generalsName: '沈听澜',
  generalsQuality: 'Disciple/wjhd_mj',
  generalsForce: 'Disciple/wjhd_shug',
  generalsCorps: 'Common/gun',
  fightValue: '1268',
  lbWords: '“潮来，枪便来了。”',
  attributes: { attack: 268, intelligences: 163, hp: 200, magic: 162, speed: 107 },
  lySkill: [[1002], [2024], [3014], [2204]],
  lbNext: '点击屏幕，迎下一位',
};
