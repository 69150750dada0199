/*
 * Configures the shared RankingWindow for the star ranking, with its own caption and unit; rows
 * come from the common rankingListItem.
 */
import { prefab } from '@engine';
import { RankType } from '@script/names/enums';
import { RankingWindow } from '@script/view/pveCopy/TrialRanking';
import rankingListItem, { best } from '../rankingList/rankingListItem';

export default prefab('prefab/Weiguozi/WeiGuoZiRankView', () => (
  <RankingWindow kind={RankType.Weiguozhi} caption="我的星数:" after="星" cell={rankingListItem} />
));
/**
 * `best` receives the scores already ordered from highest to lowest.
 */
export const sample = { own: '11星', list: best(['132星', '126星', '120星', '108星', '105星']) };
