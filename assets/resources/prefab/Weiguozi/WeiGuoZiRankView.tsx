import { prefab } from '@engine';
import { ListView, Row, Text, Window } from '@kit';
import { RankType } from '@script/misc/enums';
import { TrialRanking } from '@script/view/pveCopy/TrialRanking';
import rankingListItem, { ranked } from '../rankingList/rankingListItem';

export default prefab('prefab/Weiguozi/WeiGuoZiRankView', () => (
  <Window name="WeiGuoZiRankView" title="排行榜" h={1060}>
    <TrialRanking kind={RankType.Weiguozhi} after="星" quickClose />
    <Row frame="row:dark" h={64} pad={[8, 24, 12, 24]}>
      <Text kind="light" size={23} text="我的星数:" />
      <Text name="own" kind="number" color="gold" size={24} />
    </Row>
    <ListView name="list" cell={rankingListItem} gap={6} pad={6} empty="启禀主公，当前暂时无人上榜哟。" />
  </Window>
));
const gazer = (place: number, name: string, level: number, stars: number, isWoman = false) => ({
  ...ranked(place, name, `LV.${level}`, `${stars}星`, isWoman),
  fightIcon: false,
});
export const sample = {
  own: '11星',
  list: [
    gazer(1, '顾长风', 41, 132),
    gazer(2, '沈清歌', 39, 126, true),
    gazer(3, '独孤照夜', 38, 120),
    gazer(4, '裴无咎', 36, 108),
    gazer(5, '柳如初', 35, 105, true),
  ],
};
