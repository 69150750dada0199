/*
 * Lays out the overlay that closes a battle. One tree holds the parts for several outcomes: a
 * ranking change, goods won, hints for getting stronger after a loss, and the buttons for a next
 * level or floor. The parts for the other outcomes have to be hidden, since they all stand in the
 * same bottom column and would otherwise appear together. BattleResultView is mounted at the root
 * above them.
 */
import { prefab } from '@engine';
import {
  Btn,
  Card,
  CloseHint,
  Column,
  Overlay,
  Pic,
  Rich,
  Row,
  Scroll,
  Section,
  Space,
  StatRow,
  Text,
} from '@kit';
import { TsLayout } from '@script/ui/TsLayout';
import { GoodsRow } from '@script/ui/widgets';
import { BattleResultView } from '@script/view/battle/BattleResultView';
import Jump from '../Common/InterfaceJumpNew';

/**
 * Called as a function and not used as a tag, since it takes positional arguments. Without a text
 * the line starts empty, which is how the promote and decline lines begin; the unchanged line has
 * fixed words.
 */
const Line = (name: string, color: string, text = '') => (
  <Text name={name} kind="number" font="body" size={34} color={color} text={text} />
);

/**
 * The column is anchored to the bottom, so its content grows upwards when parts are shown. The
 * countdown has a fixed width of 66 and right alignment, which keeps the button beside it still
 * while the digits change.
 */
export default prefab('prefab/battle/BattleResult', () => (
  <Overlay name="BattleResult" dark={196}>
    <BattleResultView isPlay={false} quickClose />
    <node name="banner" x={0} top={230} />
    <Column left={20} right={20} bottom={24} gap={14} align="center">
      <Pic name="best" w={302} h={524} />
      {Line('rankingPromote', '#8ff0a0')}
      {Line('rankingUnchanged', '#f6e6c2', '排名不变')}
      {Line('rankingDecline', '#ff8a6a')}
      <Rich name="buckleBlood" size={32} light />
      <Card name="panel" gap={12} self="stretch">
        <Column name="first" gap={8}>
          <Row gap={14}>
            <Text name="bestName" kind="head" />
            <Text kind="small" text="此战首功" />
          </Row>
          <StatRow name="harm" icon="gi:broadsword/red" text="输出" bar={0} look="red" />
        </Column>
        <Column name="nodeWin" gap={10}>
          <Section name="node_getGoods" text="获得物品" />
          <Scroll name="view" h={140}>
            <GoodsRow name="list" wrap spread="center" align="start" gap={14} size={104} named />
          </Scroll>
        </Column>
        <Column name="nodeLose" gap={10}>
          <Section text="提升实力" />
          <Column name="jumps" gap={8}>
            <TsLayout of={() => <Jump />} />
          </Column>
        </Column>
        <Row gap={14}>
          <Btn name="details" text="战斗详情" look="wood" w={170} />
          <Space />
          <Btn name="ok" text="确定" look="jade" w={150} />
          <Row name="theNextLevel" gap={12}>
            <Text name="countDown" kind="head" size={24} w={66} align="right" />
            <Btn name="nextLevel" text="下一关" look="red" w={180} />
          </Row>
        </Row>
        <Column name="passBeheadingNode" align="center" gap={8}>
          <Text name="passBeheadingTime" kind="body" />
          <Btn name="nextFloor" text="挑战下一层" look="red" size="big" />
        </Column>
      </Card>
      <Rich name="conditions" size={24} light />
      <CloseHint name="closePrompt" />
    </Column>
  </Overlay>
));
/**
 * Shows a victory: nodeLose, passBeheadingNode and rankingUnchanged are set to false because each
 * has fixed content of its own.
 */
export const sample = {
  best: 'full:沈听澜?sex=woman&calling=general&quality=4',
  bestName: '沈听澜',
  harm: { text: '输出', stat: 128600, bar: 0.7 },
  rankingUnchanged: false,
  nodeLose: false,
  passBeheadingNode: false,
  countDown: '4秒后',
  list: [
    { id: 10001, count: 12800 },
    { id: 10003, count: 20 },
    { id: 10004, count: 360 },
  ],
};
