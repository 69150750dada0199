import { prefab } from '@engine';
import { RankType } from '@script/misc/enums';
import { RankingWindow } from '@script/view/pveCopy/TrialRanking';
import rankingListItem, { best } from '../rankingList/rankingListItem';

export default prefab('prefab/marriage/ChildrenRankView', () => (
  <RankingWindow kind={RankType.Children} caption="子嗣总赚速：" after="/秒" cell={rankingListItem} />
));
export const sample = { own: '1260/秒', list: best(['1.8万/秒', '1.5万/秒', '1.2万/秒', '9800/秒']) };
