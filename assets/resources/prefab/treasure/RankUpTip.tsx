/*
 * Shows the outcome of a breakthrough on a dark overlay: the weapon, its old and new grade, the
 * rank change and the growth of its stats.
 */
import { prefab } from '@engine';
import { Card, ChangeRow, CloseHint, Column, Overlay, Pic, Ribbon, Row } from '@kit';
import { RankUpSuccessTip } from '@script/view/treasure/RankUpSuccessTip';
import { StatGrowthGrid } from '@script/view/treasure/StatGrowth';
import TreasureStand from './TreasureStand';

/**
 * light has no picture in the tree and stands before panel, so what is put there lies behind the
 * weapon.
 */
export default prefab('prefab/treasure/RankUpTip', () => (
  <Overlay name="RankUpTip" dark={205}>
    <RankUpSuccessTip quickClose isPlay={false} />
    <node name="light" x={0} y={170} />
    <Column name="panel" x={0} y={0} w={660} gap={20} align="center">
      <Ribbon text="突破成功" />
      <TreasureStand name="stand" w={430} h={430} />
      <Card self="stretch" gap={16} pad={[20, 20, 24, 20]}>
        <Row name="grades" spread="center" gap={20}>
          <Pic name="grade" w={112} h={56} />
          <Pic frame="caret:gold" w={40} h={40} />
          <Pic name="nextGrade" w={112} h={56} />
        </Row>
        <ChangeRow name="rank" text="注灵阶段：" />
        <StatGrowthGrid />
      </Card>
      <CloseHint kind="number" font="body" size={22} />
    </Column>
  </Overlay>
));
/**
 * The case where the grade itself changes, 精品 to 绝品, so rank is false. now and next carry the same
 * four stats; hp goes from 3086 to 3132, a gain of 46.
 */
export const sample = {
  stand: { weaponId: 60030 },
  rank: false,
  grade: 'label:精品:violet',
  nextGrade: 'label:绝品:gold',
  growth: {
    of: 1,
    now: { hp: 3086, attack: 4423, intelligence: 3161, speed: 2716 },
    next: { hp: 3132, attack: 4461, intelligence: 3199, speed: 2735 },
  },
};
