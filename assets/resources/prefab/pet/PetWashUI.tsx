/*
 * Arranges the washing panel: four pieces of gear in a row, then the total bonus with the harmony
 * button, and at the foot a filter, the cost and the wash button. PetUpView shows it under its
 * second tab. The four pieces carry no names, so their data is matched to them by position.
 */
import { Button, prefab } from '@engine';
import { Bar, Btn, Column, Cost, Filter, FULL, Pic, Row, Space, Text } from '@kit';
import { PetWashUI } from '@script/view/pet/PetWashUI';
import { WashedPart } from '@script/view/pet/WashedPart';

/**
 * WashedPart and Button sit on the column itself, so the piece is tappable as a whole. Names such
 * as frame, rank and score repeat in all four pieces and must be looked up within one piece, not
 * across the panel.
 */
const Part = ({ text, icon }: { text: string; icon: string }) => (
  <Column w={150} gap={6} align="center">
    <WashedPart />
    <Button />
    <Text text={text} size={22} />
    <Pic name="frame" frame="cell:0" w={118} h={118}>
      <Pic frame={icon} w={76} h={76} />
      <Pic name="chosen" frame="chosen" left={-9} right={-9} top={-9} bottom={-9} />
    </Pic>
    <Bar name="progress" look="gold" w={124} h={16} />
    <Row gap={8} h={30}>
      <Text name="rank" kind="head" size={21} />
      <Text name="score" kind="value" size={21} />
    </Row>
  </Column>
);
export default prefab('prefab/pet/PetWashUI', () => (
  <Column name="PetWashUI" grow={1} gap={12}>
    <PetWashUI />
    <Row name="parts" frame="inset" pad={[14, 10]} spread="around">
      <Part text="蹄甲" icon="gi:horseshoe/paper" />
      <Part text="马鞍" icon="gi:saddle/paper" />
      <Part text="头甲" icon="gi:horse-head/paper" />
      <Part text="绶佩" icon="gi:ribbon-medal/paper" />
    </Row>
    <Row h={62} spread="center" gap={20}>
      <Text name="addition" kind="head" size={25} />
      <Pic name="harmonyBtn" w={62} h={62}>
        <Button />
        <Pic name="harmonyIcon" {...FULL} />
      </Pic>
    </Row>
    <Space />
    <Row spread="around" align="end">
      <Filter name="filtrateBtn" single up w={210} />
      <Column gap={6} align="center">
        <Cost name="consume" size={23} />
        <Btn name="baptizeBtn" text="洗炼" look="red" w={230} />
      </Column>
    </Row>
  </Column>
));
/**
 * A score of 30 counts as a full bar, so 18 gives 0.6. The chosen mark is tied to the score 23,
 * which means that giving two pieces 23 would mark both.
 */
const part = (quality: number, rank: string, score: number) => ({
  frame: `cell:${quality}`,
  chosen: score === 23,
  rank,
  score: `${score}分`,
  progress: score / 30,
});
/**
 * Follows the order of the pieces above: 蹄甲 23, 马鞍 18, 头甲 29, 绶佩 16.
 */
export const sample = {
  parts: [part(4, '完美', 23), part(3, '精良', 18), part(5, '无双', 29), part(3, '精良', 16)],
  addition: '属性加成+60.2%',
  harmonyIcon: 'crest:坐骑:violet',
  consume: { art: 'good:洗髓灵露:4', have: 2600, need: 100 },
};
