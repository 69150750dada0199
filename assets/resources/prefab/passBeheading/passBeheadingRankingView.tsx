/*
 * Configures the shared RankingWindow for the tower: ranking kind, caption and row cell, plus the
 * words placed around a value, so 86 reads 最高层数86层.
 */
import { prefab } from '@engine';
import { RankType } from '@script/names/enums';
import { RankingWindow } from '@script/view/pveCopy/TrialRanking';
import rankingListItem, { best } from '../rankingList/rankingListItem';

export default prefab('prefab/passBeheading/passBeheadingRankingView', () => (
  <RankingWindow
    kind={RankType.passBeheading}
    caption="我的层数："
    before="最高层数"
    after="层"
    cell={rankingListItem}
  />
));
export const sample = {
  own: '最高层数6层',
  list: best([86, 81, 77, 70, 68].map(floors => `最高层数${floors}层`)),
};
