/*
 * Sets up the shared RankingWindow for children's total earnings, with rankingListItem as the
 * cell.
 */
import { prefab } from '@engine';
import { RankType } from '@script/names/enums';
import { RankingWindow } from '@script/view/pveCopy/TrialRanking';
import rankingListItem, { best, ranked } from '../rankingList/rankingListItem';

export default prefab('prefab/marriage/ChildrenRankView', () => (
  <RankingWindow kind={RankType.Children} after="/秒" head="子嗣总赚速" medals={2} cell={rankingListItem} />
));
/**
 * fightIcon: false comes after the spread so it overrides whatever ranked returns under that key.
 */
export const sample = {
  list: best(['18260/秒', '15040/秒', '12000/秒', '9800/秒', '9120/秒']),
  ownRow: { ...ranked(126, '云中客', 'LV.22', '87/秒'), fightIcon: false },
};
