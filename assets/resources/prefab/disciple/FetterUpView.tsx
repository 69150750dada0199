/*
 * Shows the window for a bond between disciples: its members in a scene, the story of the chosen
 * member, the bonus at each star, and the price of the next upgrade. FetterUpView drives it.
 * Members and bonus steps are built from templates, Member through TsLayout and Gain through
 * GridOf, so their number follows the data.
 */
import { Button, comp, prefab } from '@engine';
import { Btn, Column, Cost, GridOf, Inset, Pic, Row, Scenery, Space, StarRow, Text, Window } from '@kit';
import { TsLayout } from '@script/ui/TsLayout';
import { FetterUpView } from '@script/view/disciple/FetterUpView';
import { GeneralsHead } from '@script/view/disciple/heads';

/**
 * The chosen frame is 166 wide around a head of 146 and sits 10 higher, which leaves an even
 * margin of 10 on every side. It sticks out 4 past the cell at left and right, within the gap of
 * 22 between members.
 */
const Member = () => (
  <node w={158} h={182}>
    <Button />
    <Pic name="chosen" frame="chosen" w={166} h={166} x={0} top={-8} />
    <GeneralsHead size={146} x={0} top={2} />
  </node>
);
/**
 * The row picture is the highlight behind a step. It is declared first so that the texts lie on
 * top, and it reaches 2 units past the row above and below.
 */
const Gain = () => (
  <Row h={36} pad={[0, 8]} gap={8}>
    <Pic name="row" frame="row:own" left={0} right={0} top={-2} bottom={-2} />
    <Text name="step" kind="small" w={48} />
    <Text name="gain" kind="value" size={20} />
  </Row>
);

/**
 * In the bottom row the column grows and pushes the button to the right edge. The Space there has
 * grow 0, so it adds a fixed 4 units and doesn't compete for the free width.
 */
export default prefab('prefab/disciple/FetterUpView', () => (
  <Window name="fetterUp" title="羁绊">
    <FetterUpView quickClose />
    <Scenery view="dusk:bare" h={236}>
      <Row name="members" gap={22} wrap spread="center" x={0} y={-2}>
        {comp(TsLayout, { of: Member })}
      </Row>
      <node name="light" x={0} y={0} />
    </Scenery>
    <Inset gap={4} pad={[12, 18, 16, 18]}>
      <Row h={44}>
        <Text name="storyOf" kind="head" size={24} grow={1} />
        <Btn name="findBtn" text="寻访" look="jade" size="small" h={46} w={110} reach={8} />
      </Row>
      <Text name="story" wrap />
    </Inset>
    <Column gap={10}>
      <Row gap={12}>
        <Text name="battleAdd" kind="head" size={23} grow={1} />
        <StarRow name="fetterStar" size={28} />
      </Row>
      <GridOf name="starAdd" cols={3} gap={8} of={Gain} />
    </Column>
    <Row h={76} gap={14} pad={[6, 0, 0, 0]}>
      <Column gap={4} grow={1} align="start">
        <Text name="tip" size={21} />
        <Row gap={4}>
          <Text text="消耗:" size={21} />
          <Cost name="consume" />
        </Row>
      </Column>
      <Space grow={0} w={4} />
      <Btn name="upgradeBtn" text="升级" look="red" size="big" w={220} />
    </Row>
  </Window>
));
const member = (employeeId: number, chosen: boolean) => ({
  chosen,
  generalsHead: { employeeId, qualityLevel: 5, star: 7 },
});
/**
 * The step 激活 holds place 0, so a step's place equals its star count: fetterStar 2 goes with the
 * highlight at place === 2. Gains run from 1% at place 0 to 6% at place 5. Changing fetterStar
 * means changing that comparison too.
 */
export const sample = {
  screenTitle: '云岭双璧',
  members: [member(20201, true), member(20202, false)],
  storyOf: '沈听澜',
  story: '云岭剑阁首徒，少时枕江而眠，枪势便有了潮水的脾气。“潮来，枪便来了。”',
  findBtn: false,
  battleAdd: '同时上阵，武力+8%',
  fetterStar: 2,
  starAdd: ['激活', '1星', '2星', '3星', '4星', '5星'].map((step, place) => ({
    step,
    gain: `武力+${place + 1}%`,
    row: place === 2,
  })),
  tip: '所有武将不小于3星时可升级缘分',
  consume: { art: 'currency:jade', have: 3260, need: 200 },
};
