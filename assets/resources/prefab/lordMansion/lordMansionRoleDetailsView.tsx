/*
 * Lays out the dressing page: a preview scene on top, four tabs for the kinds of look, a grid of
 * looks, and a panel with the details of the chosen one. Cell draws each look in the grid and
 * Details the panel, and both use Worn for the in-use tag. The samples cover two states, a
 * portrait being previewed and a chat bubble being previewed.
 */
import { Button, comp, prefab } from '@engine';
import {
  Btn,
  Card,
  Column,
  Dot,
  ListView,
  Page,
  Pic,
  type Place,
  Row,
  Scenery,
  Tabs,
  Tag,
  Text,
  Timer,
} from '@kit';
import { DecorationItem } from '@script/view/lordMansion/DecorationItem';
import { DecorationPanel } from '@script/view/lordMansion/DecorationPanel';
import { lordMansionRoleDetailsView } from '@script/view/lordMansion/lordMansionRoleDetailsView';
import { MasterFigure } from '@script/view/player/Master';

/**
 * The place props let the tag be pinned inside a cell, with top 6, or left to flow in the column
 * of Details. Both uses share the node name cdai.
 */
const Worn = (place: Place) => <Tag name="cdai" look="jade" text="使用中" {...place} />;
/**
 * The grid cell is a prefab of its own so that ListView can repeat it. chosen reaches 6 beyond
 * each edge, making it 170 wide around the 158 cell; the grid gap of 16 leaves room for that.
 */
const Cell = prefab('lordMansion/decoration', () => (
  <Pic frame="cell:empty" w={158} h={158}>
    <Button />
    <DecorationItem />
    <Pic name="guang" frame="fx:glow:gold" w={150} h={150} opacity={120} />
    <Pic name="headIcon" w={116} h={116} y={10} />
    <Text name="title" kind="number" font="body" size={19} x={0} bottom={8} />
    <Worn top={6} />
    <Pic name="chosen" frame="chosen" left={-6} right={-6} top={-6} bottom={-6} />
    <Dot name="red_dian" right={-2} top={-2} />
  </Pic>
));

/**
 * Cost, remaining time, activate button and in-use tag share one narrow column, so the data must
 * switch off what does not apply: for a look not yet owned the sample sets rest and cdai to false.
 */
const Details = () => (
  <Card name="panel" gap={10}>
    <DecorationPanel />
    <Row gap={16} h={116}>
      <Column grow={1} gap={6}>
        <Text name="theName" kind="head" />
        <Text name="addition" wrap lineLimit={2} />
        <Text name="channel" kind="small" />
      </Column>
      <Column gap={4} align="center" w={200}>
        <Row name="cost" gap={6}>
          <Pic name="icon" w={40} h={40} />
          <Text name="num" kind="value" />
        </Row>
        <Timer name="rest" before="剩余" />
        <Btn name="activateButton" text="激活" look="red" />
        <Worn />
      </Column>
    </Row>
  </Card>
);

/**
 * Portrait, ring and bubble are all centred in one node. The ring is 228 against 186 for the
 * portrait, so it extends 21 past each side; the bubble would cover both, hence they are not on
 * together.
 */
export default prefab('prefab/lordMansion/lordMansionRoleDetailsView', () => (
  <Page name="lordMansionRoleDetailsView" title="换装" help={false}>
    {comp(lordMansionRoleDetailsView)}
    <Scenery view="dawn:bare" h={460}>
      <MasterFigure name="master" x={-210} top={16} bottom={10} />
      <node x={110} y={24} w={340} h={260}>
        <Pic name="headSprite" w={186} h={186} x={0} y={0} />
        <Pic name="frameSprite" w={228} h={228} x={0} y={0} />
        <Pic name="bubble" frame="bubble:left" w={330} h={150} x={0} y={0}>
          <Text text="山高水长，江湖再会。" size={24} x={0} y={0} />
        </Pic>
      </node>
      <Row frame="row:dark" x={110} bottom={14} pad={[8, 26, 12, 26]}>
        <Text name="lookName" kind="light" size={25} bold />
      </Row>
    </Scenery>
    <Tabs name="tabs" items={['头像', '头像框', '称号', '聊天气泡']} />
    <ListView name="looks" cell={Cell} cols={4} gap={16} pad={14} empty="尚无此类装扮" />
    <Details />
  </Page>
));

/**
 * marks is spread last, so it overrides the three false defaults: passing cdai true for 云中鹤 leaves
 * chosen and red_dian false.
 */
const cell = (title: string, headIcon: string, marks: object = {}) => ({
  title,
  headIcon,
  cdai: false,
  chosen: false,
  red_dian: false,
  ...marks,
});
export const sample = {
  master: [1, 20],
  headSprite: 'avatar:药谷医仙?sex=woman&calling=physician&quality=5',
  frameSprite: 'ring:4',
  bubble: false,
  lookName: '药谷医仙',
  looks: [
    cell('云中鹤', 'avatar:云中鹤?sex=man&calling=master&age=youth&beard=none', { cdai: true }),
    cell('花解语', 'avatar:花解语?sex=woman&calling=dancer&age=youth'),
    cell('药谷医仙', 'avatar:药谷医仙?sex=woman&calling=physician&quality=5', {
      chosen: true,
      red_dian: true,
    }),
    cell('边关老将', 'avatar:边关老将?sex=man&calling=general&age=elder'),
    cell('一代宗师', 'avatar:一代宗师?sex=man&calling=taoist&age=elder&beard=long'),
  ],
  theName: '药谷医仙',
  addition: '激活后全体弟子智力+60',
  channel: '集市与活动可得墨宝',
  rest: false,
  icon: 'icon:丹青墨宝',
  num: '4/3',
  activateButton: { text: '激活', dot: true },
  cdai: false,
};
/**
 * Swaps the preview to the bubble by overriding three keys; the rest, looks included, is shared
 * with sample.
 */
export const chatting = { ...sample, headSprite: false, frameSprite: false, bubble: true };
