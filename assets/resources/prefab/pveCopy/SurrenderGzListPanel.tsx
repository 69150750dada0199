/*
 * Builds the follow list window: a strip with the token count, a plus button and the recovery
 * timer, then the rows and a button to give to everyone. Rows are drawn by SurrenderGzListItem and
 * their data by its friend helper.
 */
import { prefab } from '@engine';
import { Btn, ListView, Pic, RoundBtn, Row, Space, Text, Window } from '@kit';
import { RecoveryTime } from '@script/ui/Recovery';
import { SurrenderGzListPanel } from '@script/view/surrender/SurrenderGzListPanel';
import SurrenderGzListItem, { friend } from './SurrenderGzListItem';

export default prefab('prefab/pveCopy/SurrenderGzListPanel', () => (
  <Window name="SurrenderGzListPanel" title="关注列表" h={980}>
    <SurrenderGzListPanel quickClose />
    <Row frame="row:dark" h={64} pad={[6, 20, 10, 20]} gap={8}>
      <Pic frame="icon:访贤令" w={38} h={38} />
      <Text name="label_num" kind="number" size={24} />
      <RoundBtn name="btn_power" sign="plus" w={42} />
      <Space />
      <RecoveryTime name="node_powerTimer" />
    </Row>
    <ListView name="sr_list" cell={SurrenderGzListItem} gap={6} pad={6} empty="尚无牵挂之人" />
    <Btn name="btn_giveAll" text="一键赠送" look="red" size="big" self="center" />
  </Window>
));
/**
 * The rows differ in level and so in limit: 江小渔 at level 2 reads 2/6 with ring:2.
 */
export const sample = {
  label_num: '8/10',
  node_powerTimer: true,
  time: 754,
  sr_list: [
    friend(20203, '白芷', 4, 3, '巴蜀地区'),
    friend(20308, '江小渔', 3, 2, '江南地区'),
    friend(20102, '叶知秋', 5, 4, '中原地区'),
  ],
};
