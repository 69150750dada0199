/*
 * Lays out the page for contesting one post: its holder's portrait with post and name, a dark row
 * with the tries left and a time, then the list of those who can be challenged. The list cells are
 * arenaChallengeItem rows, and an empty list has a text of its own.
 */
import { comp, prefab } from '@engine';
import { Column, ListView, Page, Pic, Rich, RoundBtn, Row, Space, Text } from '@kit';
import { CCYID } from '@script/names/enums';
import { CurrencyBar } from '@script/ui/widgets';
import { arenaChallengeView } from '@script/view/officialdom/arenaChallengeView';
import arenaChallengeItem, { holder } from './arenaChallengeItem';

/**
 * The portrait is 492 high in a clip of 410, the 400 of its parent and 10 above, so its lowest 82
 * are cut away. The streamer and the name follow it and are drawn over that cut edge.
 */
export default prefab('prefab/officialdom/arenaChallengeView', () => (
  <Page
    name="arenaChallengeView"
    title="官爵之争"
    frame="room:palace"
    purse={<CurrencyBar ids={[CCYID.Honor, CCYID.JADE]} />}
  >
    {comp(arenaChallengeView)}
    <node h={400}>
      <node left={0} right={0} top={-10} bottom={0} clip>
        <Pic name="headFrame" w={284} h={492} x={0} top={0} />
      </node>
      <Column x={0} bottom={0} gap={0} align="center">
        <Pic frame="streamer:red" w={420} h={74}>
          <Text name="postName" kind="title" size={38} y={8} />
        </Pic>
        <Row frame="pill" pad={[5, 26]} gap={8}>
          <Pic frame="gi:crown/gold" w={28} h={28} />
          <Text name="theName" kind="number" font="body" size={24} />
        </Row>
      </Column>
    </node>
    <Row frame="row:dark" h={62} pad={[6, 18, 10, 22]} gap={12}>
      <Rich name="remainingTimes" light size={22} />
      <RoundBtn name="buyBtn" sign="plus" w={42} />
      <Space />
      <Text name="time" kind="number" size={22} />
    </Row>
    <ListView name="challengeList" cell={arenaChallengeItem} gap={6} pad={6} empty="此爵虚位以待" />
  </Page>
));
/**
 * The rows cover the cases of a cell: ranks 7 to 9 with the default 挑战, rank 10 as the player's
 * own, where the button text can be empty because its column is off, and rank 11 with 扫荡 and so a
 * jade button.
 */
export const sample = {
  postName: '县侯',
  headFrame: 'full:沈听澜?sex=woman&calling=general&quality=4',
  theName: '顾长风',
  remainingTimes: '<color=#F0E8E3>今日剩余次数：</c><color=#21E52A>8/10</color>',
  time: '00:42:18',
  challengeList: [
    holder(7, '裴无咎', 386240),
    holder(8, '柳如初', 371800),
    holder(9, '上官问天', 369020),
    holder(10, '青衫客', 352100, '', true),
    holder(11, '独孤照夜', 340260, '扫荡'),
  ],
};
