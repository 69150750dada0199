/*
 * Builds the damage ranking window of the banquet: a heading, a scrolling list of players and,
 * beneath it, the viewer's own standing. That last row sits outside the list, so it stays in view
 * however far the list is scrolled.
 */
import { Button, comp, prefab } from '@engine';
import { HeadRow, ListRow, ListView, Pic, RankMark, Text, Window } from '@kit';
import { PartyFightRank } from '@script/view/feast/PartyFightRank';
import PartyFightListItem, { standing } from './PartyFightListItem';

export default prefab('prefab/activity/feast/PartyFightRank', () => (
  <Window name="PartyFightRank" title="比武战绩排行" h={1010} gap={10}>
    <PartyFightRank quickClose />
    <HeadRow cells={[['排行', 90], ['玩家'], ['伤害', 120], ['奖励', 84]]} />
    <ListView name="list_rank" cell={PartyFightListItem} empty="尚无人与嘉宾比武" />
    <ListRow look="own" h={104}>
      <Text kind="head" size={22} text="我的排名" />
      <RankMark name="item_rank" w={90} />
      <Text kind="head" size={22} text="我的伤害" />
      <Text name="lb_dam" kind="value" size={24} grow={1} />
      <Text kind="head" size={22} text="我的奖励" />
      <Pic name="btn_box" frame="chest:3" w={66} h={66}>
        {comp(Button)}
      </Pic>
    </ListRow>
  </Window>
));
/**
 * The own row repeats the third entry: rank 3 and damage 33913 belong to the same player, so both
 * places must be changed together.
 */
export const sample = {
  list_rank: [
    standing(1, '顾长风', '547119'),
    standing(2, '沈清歌', '122329'),
    standing(3, '裴无咎', '33913'),
    standing(4, '柳如初', '28080'),
  ],
  item_rank: 3,
  lb_dam: '33913',
};
