/*
 * Lays out the battle statistics window, with the enemy's section above the player's. Both come
 * from one helper, and their captions take their widths from the same COLUMNS that StatisticsItem
 * uses for its cells.
 */
import { type Node, prefab } from '@engine';
import { Btn, ListView, Pic, Row, Text, Window } from '@kit';
import { BattleStatisticsView } from '@script/view/battle/BattleStatisticsView';
import { COLUMNS } from '@script/view/battle/StatisticsItem';
import StatisticsItem, { sample as general } from './result/item/StatisticsItem';

/**
 * The side prefix makes the node names unique, for example enemyName and playerName. It returns an
 * array, so the three parts become direct children of the window. The enemy's call passes a button
 * for its heading; the player's leaves that place empty.
 */
const Side = (side: string, text: string, button?: unknown) => [
  <Row gap={12}>
    <Pic name={`${side}VictorySign`} w={56} h={56} />
    <Text kind="head" text={text} />
    <Text name={`${side}Name`} grow={1} />
    {button as Node}
  </Row>,
  <Row frame="strip" h={40} pad={[0, 18]} gap={4}>
    {COLUMNS.map(([caption, w]) => (
      <Text kind="light" size={19} text={caption} w={w} align="center" />
    ))}
  </Row>,
  <ListView name={`${side}ListStatistics`} cell={StatisticsItem} gap={6} />,
];

export default prefab('prefab/battle/BattleStatistics', () => (
  <Window name="BattleStatistics" title="战斗统计" w={730} h={1250} gap={8}>
    <BattleStatisticsView quickClose />
    {Side('enemy', '敌方', <Btn name="details" text="战报" look="wood" size="small" />)}
    {Side('player', '我方')}
  </Window>
));
export const sample = {
  enemyVictorySign: 'Battle/zdxq_sb',
  enemyName: '黑山君',
  enemyListStatistics: [general, general],
  playerVictorySign: 'Battle/zdxq_sl',
  playerName: '云中鹤',
  playerListStatistics: [general, general, general],
};
