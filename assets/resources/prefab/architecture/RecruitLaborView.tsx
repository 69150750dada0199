/*
 * Builds the window for recruiting labourers into a building. The upper panel shows the present
 * count and the free population with the change a recruitment would bring, then the effect before
 * and after it. Below come the amount controls, the food cost and the confirm button.
 * RecruitLaborView is mounted inside the window whose nodes carry the names it can work with.
 */
import { Button, comp, EditBox, prefab, Skeleton } from '@engine';
import { BAD, Btn, Column, GOOD, Pic, RoundBtn, Row, Space, Text, Window } from '@kit';
import { RecruitLaborView } from '@script/view/building/RecruitLaborView';
import { BuildingHead } from './BuildingHead';

/**
 * The recruitAnim node has zero size and sits at the centre of BuildingHead, so the animation
 * takes no room in the layout. The rows of counts use a gap of 0 because their separate texts must
 * read as one figure.
 */
export default prefab('prefab/architecture/RecruitLaborView', () => (
  <Window name="recruit" title="招募劳工">
    <RecruitLaborView quickClose />
    <BuildingHead>
      <node name="recruitAnim" x={0} y={0} w={0} h={0}>
        {comp(Skeleton)}
      </node>
    </BuildingHead>
    <Column frame="inset" pad={[16, 24]} gap={10}>
      <Row gap={0}>
        <Text text="劳工数量：" />
        <Space />
        <Text name="currentNum" kind="value" size={24} />
        <Text name="addNum" kind="value" color={GOOD} />
        <Text name="numCeiling" kind="value" />
      </Row>
      <Row gap={0}>
        <Text text="空闲人口：" />
        <Space />
        <Text name="leisurePerson" kind="value" size={24} />
        <Text name="reduceLeisure" kind="value" color={BAD} />
      </Row>
      <Row gap={12}>
        <Text name="promoteAgo" kind="small" size={20} />
        <Space />
        <Pic frame="caret:jade" w={22} h={22} />
        <Space />
        <Text name="promoteNow" size={21} bold color={GOOD} />
      </Row>
    </Column>
    <Row gap={12} spread="center">
      <Text text="招募数量:" />
      <RoundBtn sign="minus" hold />
      <Pic name="inputBox" frame="input" w={130} h={58}>
        {comp(EditBox, { max: 4, numeric: true })}
        <Text name="label" kind="value" size={27} />
      </Pic>
      <RoundBtn sign="plus" hold />
      <Pic name="most" frame="button:wood" w={88} h={58}>
        {comp(Button)}
        <Text kind="button" size={22} text="最大" y={3} />
      </Pic>
    </Row>
    <Row gap={6} spread="center">
      <Pic frame="icon:粮食" w={40} h={40} />
      <Text text="消耗粮食：" />
      <Text name="consume" kind="value" size={24} />
    </Row>
    <Btn name="recruitBtn" text="招募" look="red" size="big" self="center" />
  </Window>
));
/**
 * The values agree with each other: recruiting 2 turns the count into "3（+2）/12" and the free
 * population into "28（-2）". The brackets and the slash belong to the strings, since the layout
 * adds none. jzIcon and jzName are for BuildingHead.
 */
export const sample = {
  jzIcon: 'building:farm:2',
  jzName: '农田',
  currentNum: '3',
  addNum: '（+2）',
  numCeiling: '/12',
  leisurePerson: '28',
  reduceLeisure: '（-2）',
  promoteAgo: '资源产量提升3%',
  promoteNow: '资源产量提升5%',
  inputBox: '2',
  consume: '450',
};
