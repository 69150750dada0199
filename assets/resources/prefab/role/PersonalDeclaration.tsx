/*
 * Lets the player edit a motto and choose a portrait or a portrait frame from a grid. The card
 * below the grid shows the current choice with its description, remaining time, cost and a button
 * to activate it. The grid cells and the card use some of the same node names, so the level at
 * which a name is looked up matters.
 */
import { Button, prefab } from '@engine';
import {
  Btn,
  Card,
  Column,
  Dot,
  Field,
  ListView,
  Pic,
  Rich,
  Row,
  Tabs,
  Tag,
  Text,
  Timer,
  Window,
} from '@kit';
import { HeadItem } from '@script/view/player/HeadItem';
import { PersonalDeclarationView } from '@script/view/player/PersonalDeclarationView';

/**
 * The chosen frame reaches 6 past the cell on each side, so two neighbours in the grid's gap of 14
 * would still be 2 apart.
 */
const Cell = prefab('role/head', () => (
  <Pic frame="cell:empty" w={146} h={146}>
    <Button />
    <HeadItem />
    <Pic name="headIcon" w={98} h={98} />
    <Pic name="headFrame" w={120} h={120} />
    <Tag name="labName" look="jade" text="-使用中-" bottom={2} />
    <Pic name="frame" frame="chosen" left={-6} right={-6} top={-6} bottom={-6} />
    <Dot name="redIcon" right={-2} top={-2} />
  </Pic>
));

/**
 * Four cells of 146 with gaps of 14 and padding of 10 take 4 * 146 + 3 * 14 + 2 * 10 = 646 of the
 * window's 716. The names headIcon and headFrame in the card also occur in each cell.
 */
export default prefab('prefab/role/PersonalDeclaration', () => (
  <Window name="PersonalDeclaration" title="个性宣言" w={716} h={1080} gap={14}>
    <PersonalDeclarationView quickClose />
    <Row gap={12} align="end">
      <Field name="edBox" max={40} lines={2} />
      <Btn name="changeBtn" text="修改" size="small" look="jade" />
    </Row>
    <Tabs name="tabs" items={['头像', '头像框']} />
    <ListView name="listHead" cell={Cell} cols={4} gap={14} pad={10} />
    <Card>
      <Row gap={20} h={150}>
        <node w={140} h={140}>
          <Pic name="headIcon" w={114} h={114} x={0} y={0} />
          <Pic name="headFrame" w={140} h={140} x={0} y={0} />
        </node>
        <Column grow={1} gap={4}>
          <Text name="headFrameName" bold />
          <Rich name="headFrameDetails" size={20} />
          <Timer name="lab_time" />
        </Column>
        <Column gap={4} align="center" w={146}>
          <Row name="vessel" gap={6}>
            <Pic name="renameCardIcon" w={38} h={38} />
            <Text name="unlockTime" kind="value" />
          </Row>
          <Btn name="activateBtn" text="激活" size="small" look="red" />
        </Column>
      </Row>
    </Card>
  </Window>
));
/**
 * Spreading more last lets a caller override the defaults, under which a cell has no tag, no
 * chosen frame and no red dot.
 */
const head = (headIcon: string, more: object = {}) => ({
  headIcon,
  headFrame: 'ring:1',
  labName: false,
  frame: false,
  redIcon: false,
  ...more,
});
/**
 * The top-level headIcon repeats the first list entry, the one marked as in use and chosen, so the
 * card and the grid agree. The other two entries show a plain cell and one with a red dot.
 */
export const sample = {
  edBox: '愿以手中剑，护此间人。',
  listHead: [
    head('avatar:云中鹤?sex=man&calling=master&age=youth&beard=none', { labName: true, frame: true }),
    head('avatar:花解语?sex=woman&calling=dancer&age=youth'),
    head('avatar:药谷医仙?sex=woman&calling=physician&quality=5', { redIcon: true }),
  ],
  headIcon: 'avatar:云中鹤?sex=man&calling=master&age=youth&beard=none',
  headFrame: 'ring:1',
  headFrameName: '朴实无华，自有风骨',
  headFrameDetails: '',
  lab_time: false,
  renameCardIcon: 'icon:丹青墨宝',
  unlockTime: '4/3',
};
