/*
 * Shows the overlay for a rise in rank, with the master's figure above a card that lists what
 * changed, the rewards and the newly unlocked features. Values reach the rows by node name, and
 * the AdvancedView script is told to close quickly.
 */
import { prefab } from '@engine';
import { Card, ChangeRow, CloseHint, Column, FULL, Overlay, Ribbon, Row, Section } from '@kit';
import { GoodsRow } from '@script/ui/widgets';
import { AdvancedView } from '@script/view/player/AdvancedView';
import { MasterFigure } from '@script/view/player/Master';
import { Unlocks } from '@script/view/player/Unlocks';

/**
 * The ribbon hangs 40 above the card's top edge, and the card's top padding of 48 keeps the first
 * row clear of it. Both headings have empty text here, so they stay blank until data fills them.
 */
export default prefab('prefab/role/AdvancedView', () => (
  <Overlay name="AdvancedView" dark={234}>
    <AdvancedView quickClose isPlay={false} />
    <Column x={0} y={0} w={660} gap={18} align="center">
      <node w={400} h={580}>
        <node name="light" x={0} y={20} />
        <MasterFigure name="master" {...FULL} />
      </node>
      <Card self="stretch" gap={10} pad={[48, 36, 24, 36]}>
        <Ribbon name="lbGroupclass" text="" x={0} top={-40} />
        <Section name="lbGroupLevel" text="" />
        <ChangeRow name="tribute" text="每日俸禄收益:" />
        <ChangeRow name="discipleNum" text="武将上阵数量:" />
        <ChangeRow name="discipleLevel" text="武将等级上限:" />
        <ChangeRow name="cumulativeTime" text="封地收益时间上限:" />
        <Row spread="around" h={96}>
          <GoodsRow name="rewards" size={76} gap={8} />
          <Unlocks name="unlocks" />
        </Row>
      </Card>
      <CloseHint />
    </Column>
  </Overlay>
));
/**
 * Each change row takes a pair, old value first: tribute goes from 110 to 115, and discipleNum [7,
 * 7] is a value that did not change. The second number of master is the level also written in
 * lbGroupLevel, 13.
 */
export const sample = {
  master: [1, 13],
  lbGroupclass: '荣升督邮',
  lbGroupLevel: '宗门13级',
  tribute: ['110', '115'],
  discipleNum: [7, 7],
  discipleLevel: ['106', '114'],
  cumulativeTime: ['360分钟', '370分钟'],
  rewards: [
    { id: 10002, count: 170 },
    { id: 70004, count: 17 },
    { id: 70001, count: 3 },
  ],
  unlocks: [{ icon: 'fn_203', name: '前尘录' }],
};
