/*
 * Builds the screen for choosing a first companion, with one large portrait between two arrows, a
 * line about her, her speech, and a row of candidates. The same portrait id joins the parts: the
 * sample's large face is 1002, and it is the candidate without selected set to false.
 */
import { prefab } from '@engine';
import { Btn, Column, Overlay, Painting, Ribbon, RoundBtn, Row, RowOf, Text } from '@kit';
import { ChoseHongYan } from '@script/view/hongyan/ChoseHongYan';
import { Speech } from '@script/view/hongyan/Speech';
import BeautyItem from './item/beautyItem';
import choseItem from './item/choseItem';

/**
 * The portrait leaves (700 - 440) / 2 = 130 on both sides, and an arrow takes 20 + 72 = 92 of it.
 */
export default prefab('prefab/hongyan/ChoseHongYan', () => (
  <Overlay name="ChoseHongYan" dark={255}>
    <ChoseHongYan isPlay={false} />
    <Painting frame="yard:garden" />
    <Column w={700} x={0} y={0} gap={20} align="center">
      <Ribbon text="初遇红颜" w={440} />
      <node w={700} h={580}>
        <BeautyItem name="face" w={440} h={572} x={0} y={0} />
        <RoundBtn sign="left" w={72} left={20} y={0} />
        <RoundBtn sign="right" w={72} right={20} y={0} />
      </node>
      <Row frame="pill" pad={[8, 30]}>
        <Text name="intro" kind="light" size={24} />
      </Row>
      <Speech name="lines" w={460} />
      <RowOf name="candidates" gap={20} of={choseItem} />
      <Btn name="choose" text="选择" look="red" size="big" />
    </Column>
  </Overlay>
));
export const sample = {
  face: 1002,
  intro: '听得懂花开的舞者',
  lines: '你猜这朵花方才说了什么？',
  candidates: [{ face: 1001, selected: false }, { face: 1002 }, { face: 1003, selected: false }],
};
