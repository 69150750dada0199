/*
 * Lays out a row of three places for trainees, all made of the same parts. A place holds a choose
 * button for when it is free, and a figure, a name plate and a remove button for when it is taken.
 * Each place carries its own Trainee, and the row as a whole carries MartialItemList.
 */
import { Button, prefab, Skeleton } from '@engine';
import { Column, Pic, RoundBtn, Row, Text } from '@kit';
import { DiscipleStars } from '@script/view/disciple/DiscipleStars';
import { MartialItemList } from '@script/view/martialArts/MartialItemList';
import { Trainee } from '@script/view/martialArts/Trainee';

/** a drum, on which one may stand */
const Place = ({ name }: { name: string }) => (
  <node name={name} w={228} h={500}>
    <Trainee />
    <Pic frame="podium:2" w={200} h={116} x={0} bottom={44} />
    <node name="chooseBtn" left={0} right={0} bottom={40} h={280}>
      <Button />
      <Pic frame="round:plus" w={88} h={88} y={24} />
      <Text kind="number" font="body" size={24} text="选择弟子" y={-92} />
    </node>
    <node name="figure" x={0} y={84} scale={0.6}>
      <Skeleton />
    </node>
    <node name="moment" x={0} y={90} />
    <Column
      name="plate"
      frame="row:dark"
      left={14}
      right={14}
      bottom={6}
      pad={[6, 10, 11, 10]}
      gap={2}
      align="center"
    >
      <Row gap={8}>
        <Text name="generalsName" kind="light" bold size={21} />
        <Text name="generalsLevel" kind="number" size={18} />
      </Row>
      <DiscipleStars size={20} />
    </Column>
    <RoundBtn name="goDownBtn" sign="minus" w={50} right={4} bottom={116} />
  </node>
);

/**
 * Three places of 228 and two gaps of 10 take 704 across; a fourth place would bring that to 942.
 */
export default prefab('prefab/martialArts/MartialItemList', () => (
  <Row name="trainees" gap={10} spread="center">
    <MartialItemList />
    <Place name="left" />
    <Place name="middle" />
    <Place name="right" />
  </Row>
));
/**
 * Data for a taken place: the choose button is off, and the id picks the figure, so 20201 gives
 * discipleEffect/act_20201.
 */
const trainee = (id: number, generalsName: string, generalsLevel: string, generalsStar: number) => ({
  chooseBtn: false,
  figure: `discipleEffect/act_${id}`,
  generalsName,
  generalsLevel,
  generalsStar,
});
/**
 * The right place shows the free case: its figure, plate and remove button are off, and chooseBtn
 * is not mentioned, so it stays as laid out.
 */
export const sample = {
  left: trainee(20201, '沈听澜', '45级', 7),
  middle: trainee(20101, '顾长风', '38级', 4),
  right: { figure: false, plate: false, goDownBtn: false },
};
