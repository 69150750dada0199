import { prefab } from '@engine';
import { ListView, Row, Text, Window } from '@kit';
import { RankType } from '@script/misc/enums';
import { TrialRanking } from '@script/view/pveCopy/TrialRanking';
import rankingListItem, { ranked } from '../rankingList/rankingListItem';

export default prefab('prefab/passBeheading/passBeheadingRankingView', () => (
  <Window name="passBeheadingRankingView" title="排行榜" h={1060}>
    <TrialRanking kind={RankType.passBeheading} before="最高层数" after="层" quickClose />
    <Row frame="row:dark" h={64} pad={[8, 24, 12, 24]}>
      <Text kind="light" size={23} text="我的层数：" />
      <Text name="own" kind="number" color="gold" size={24} />
    </Row>
    <ListView name="list" cell={rankingListItem} gap={6} pad={6} empty="启禀主公，当前暂时无人上榜哟。" />
  </Window>
));
const climber = (place: number, name: string, level: number, floors: number, isWoman = false) => ({
  ...ranked(place, name, `LV.${level}`, `最高层数${floors}层`, isWoman),
  fightIcon: false,
});
export const sample = {
  own: '最高层数6层',
  list: [
    climber(1, '顾长风', 41, 86),
    climber(2, '沈清歌', 39, 81, true),
    climber(3, '独孤照夜', 38, 77),
    climber(4, '裴无咎', 36, 70),
    climber(5, '柳如初', 35, 68, true),
  ],
};
