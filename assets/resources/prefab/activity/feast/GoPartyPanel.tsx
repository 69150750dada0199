/*
 * Lists tonight's open feasts under a line with the visits left. Rows are GoPartyItem cells, and a
 * text stands in when the list is empty.
 */
import { prefab } from '@engine';
import { ListView, Text, Window } from '@kit';
import { GoPartyPanel } from '@script/view/feast/GoPartyPanel';
import GoPartyItem, { feast } from './GoPartyItem';

export default prefab('prefab/activity/feast/GoPartyPanel', () => (
  <Window name="GoPartyPanel" title="今夜宴席" h={1010}>
    <GoPartyPanel quickClose />
    <Text name="label_count" kind="head" size={24} align="center" />
    <ListView name="list_party" cell={GoPartyItem} empty="今夜尚无人设宴" />
  </Window>
));
/**
 * The full feast, 10/10, overrides btn_goParty after the spread to show 人数已满.
 */
export const sample = {
  label_count: '剩余次数：2/3',
  list_party: [
    feast('顾长风', '国公宴', '23/50', 743, 754),
    feast('沈清歌', '县公宴', '7/10', 362, 1105),
    feast('裴无咎', '郡公宴', '13/20', 504, 1330),
    { ...feast('柳如初', '县公宴', '10/10', 98, 1520), btn_goParty: '人数已满' },
  ],
};
