/*
 * Lays out the training ground from top to bottom: the trainer's seat, the places for trainees,
 * and a card that holds both the settings and the running session. Settings and Progress stand for
 * two phases in that one card, so one is to be off while the other is on. The homecoming layer,
 * with the generals who have returned, lies over the whole page. Blank nodes are matched to data
 * by name, so a name changed here must change in the sample as well.
 */
import { Button, comp, prefab, type Node } from '@engine';
import {
  Bar,
  Btn,
  Card,
  CloseHint,
  Column,
  Dot,
  FULL,
  Page,
  Pic,
  Ribbon,
  Rich,
  Row,
  RowOf,
  Space,
  Tabs,
  Tag,
  Text,
  Timer,
} from '@kit';
import { Price } from '@script/ui/Price';
import { Rolling } from '@script/ui/RollingNumber';
import { CurrencyBar } from '@script/ui/widgets';
import { formatSecond } from '@script/utils/durations';
import { GeneralsHead } from '@script/view/disciple/heads';
import { Homecoming } from '@script/view/martialArts/Homecoming';
import { MartialArtsView } from '@script/view/martialArts/MartialArtsView';
import MartialItemList, { sample as trainees } from './MartialItemList';

/**
 * The whistle and the portrait share one cell of 109 by 142. The portrait comes later and fills
 * the cell less 5 on each side, 99 by 132, so it would cover the whistle; the sample turns
 * `trainer` off when it gives trainerIcon a picture. The dot is last of all and hangs 8 past the
 * corner.
 */
const TrainerSeat = () => (
  <Row frame="row:dark" h={176} pad={[12, 22, 18, 18]} gap={20}>
    <Pic name="seat" frame="cell:empty" w={109} h={142}>
      {comp(Button)}
      <Pic name="trainer" frame="gi:whistle/gold" w={76} h={76} />
      <Pic name="trainerIcon" left={5} right={5} top={5} bottom={5} />
      <Dot name="redNode" right={-8} top={-8} />
    </Pic>
    <Column grow={1} gap={8} align="start">
      <Row gap={10}>
        <Tag look="gold" text="练兵使" />
        <Text name="discipleNmae" kind="light" bold size={26} />
      </Row>
      <Text name="attributes" kind="light" size={21} />
      <Row gap={8}>
        <Tag look="jade" text="专长" />
        <Text name="skill" kind="light" size={21} />
      </Row>
    </Column>
    <Column gap={8} align="center">
      <Row gap={6}>
        <Text kind="light" size={21} text="练兵所得" />
        <Text name="addition" kind="number" size={26} color="#a9ecbd" />
      </Row>
      <Btn name="changeTrainer" text="委任变更" look="wood" size="small" w={150} />
    </Column>
  </Row>
);
/**
 * The limit of three sessions in a row is written twice, in the small caption and as the three
 * tabs, and both must change together. The values for time and trainNum bring their own labels, as
 * in 次数：6/6, while the label of coin is given to Price here.
 */
const Settings = () => (
  <Column name="setNode" gap={14}>
    <Row gap={16}>
      <Column gap={2} align="start">
        <Text kind="head" size={24} text="练兵次数" />
        <Text kind="small" size={18} text="（最多可连续练兵3次）" />
      </Column>
      <Tabs name="frequency" look="pill" items={['1次', '2次', '3次']} grow={1} />
    </Row>
    <Row gap={12}>
      <Text name="time" size={23} grow={1} />
      <Price name="coin" text="练兵消耗" size={23} />
    </Row>
    <Row h={84} gap={12}>
      <Column gap={2} align="start">
        <Row gap={8}>
          <Text name="trainNum" kind="head" size={23} />
          <Pic name="buyBtn" frame="plus" w={40} h={40} reach={12}>
            <Button />
          </Pic>
        </Row>
        <Text kind="small" size={18} text="(0:00重置免费次数)" />
      </Column>
      <Space />
      <Btn name="startTrain" text="开始练兵" look="red" size="big" />
    </Row>
  </Column>
);
/**
 * The counterpart of Settings while a session runs. Its caption 练兵次数 is fixed, so curTarinNum
 * needs no label in its value, unlike trainNum above.
 */
const Progress = () => (
  <Column name="trainingNode" gap={14}>
    <Row gap={10}>
      <Text kind="head" size={24} text="练兵次数" />
      <Text name="curTarinNum" kind="value" size={25} />
      <Space />
      <Text size={22} text="单次耗时" />
      <Timer name="consumTtime" kind="value" size={27} format={formatSecond} />
    </Row>
    <Row>
      <Bar name="progress" look="gold" h={26} grow={1} />
    </Row>
    <Btn name="stopTrain" text="停止练兵" look="wood" size="big" self="center" />
  </Column>
);
/**
 * One returned general as a column of head, level and experience. RowOf is handed this function
 * itself, not a built node; the cast to Node matters to the type checker alone and does nothing at
 * run time.
 */
const Returned = () =>
  (
    <Column gap={6} align="center">
      <GeneralsHead size={148} />
      <Text name="level" kind="light" size={22} />
      <Rolling name="exp" text="" kind="number" size={22} color="#a9ecbd" />
    </Column>
  ) as Node;

/**
 * The homecoming layer stands last with z 5 and fills the page, so it covers the rest, and its
 * Button spans that same area. Inside it the shade comes first, or it would darken the light, the
 * ribbon and the generals. The row of trainees is placed here under the name layoutrVss, not under
 * the `trainees` of its own prefab.
 */
export default prefab('prefab/martialArts/MartialArtsView', () => (
  <Page name="martialArts" title="演武场" frame="yard:training" purse={<CurrencyBar />}>
    <MartialArtsView />
    <TrainerSeat />
    <Space />
    <MartialItemList name="layoutrVss" />
    <Card pad={[20, 28, 24, 28]} gap={14}>
      <Rich name="experience" size={23} />
      <Settings />
      <Progress />
    </Card>
    <node name="homecoming" {...FULL} z={5}>
      <Button />
      <Homecoming />
      <Pic frame="shade" opacity={200} {...FULL} />
      <node name="light" x={0} y={60} />
      <Column x={0} y={40} gap={34} align="center">
        <Ribbon text="练兵归来" look="gold" />
        <RowOf name="returned" gap={26} of={Returned} />
        <CloseHint />
      </Column>
    </node>
  </Page>
));
/**
 * Shows the settings phase with a trainer appointed: trainingNode and homecoming are off.
 * layoutrVss takes over the sample of the nested prefab, so the two stay in step.
 */
export const sample = {
  trainer: false,
  redNode: false,
  trainerIcon: 'half:江暮白?sex=man&calling=master&quality=4',
  discipleNmae: '江暮白',
  attributes: '政治：562',
  skill: '百战教头',
  addition: '+12.5%',
  layoutrVss: trainees,
  experience: '单个武将获得经验：<color=#2f6f3a><b>1125</b></color>',
  frequency: 0,
  time: '时间：01:00:00',
  coin: { id: 10002, num: 50 },
  trainNum: '次数：6/6',
  trainingNode: false,
  homecoming: false,
};
