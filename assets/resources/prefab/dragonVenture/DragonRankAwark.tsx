/*
 * Lays out the mining rankings: tabs, an activity period, column heads, two lists and the player's
 * own row fixed at the foot. The ranking list and the own row use the same item, so both take data
 * made by union.
 */
import { prefab } from '@engine';
import { HeadRow, ListView, Page, Tabs, Text } from '@kit';
import { DragonRankAwark } from '@script/view/dragonVenture/DragonRankAwark';
import DragonRankItem, { union } from './DragonRankItem';
import SociatyRankAward from './SociatyRankAward';

/**
 * The lists share the body of the page, so one should be hidden while the other shows. ownRow is
 * 112 high to match DragonRankItem.
 */
export default prefab('prefab/dragonVenture/DragonRankAwark', () => (
  <Page name="DragonRankAwark" title="采矿排行" help={false} gap={10}>
    <DragonRankAwark />
    <Tabs name="tgTab" look="brush" items={['联盟排名', '联盟排名奖励', '个人排名']} />
    <Text name="lab_time" kind="small" size={21} align="center" />
    <HeadRow
      cells={[
        ['', 90, 'lab_1'],
        ['', 0, 'lab_2'],
        ['', 190, 'lab_3'],
      ]}
    />
    <ListView name="listCopyPersonRan" cell={DragonRankItem} gap={6} empty="本周尚无人上榜" />
    <ListView name="listCopySociatyRan" cell={SociatyRankAward} gap={6} />
    <node name="ownRow" h={112}>
      <DragonRankItem name="dragonRankItem" left={0} right={0} top={0} />
    </node>
  </Page>
));
/**
 * The own row repeats sixth place from the list, with a mark added.
 */
export const sample = {
  lab_time: '本期活动时间：2024.4.29-2024.5.5',
  lab_1: '联盟排名',
  lab_2: '联盟信息',
  lab_3: '开采矿石',
  listCopyPersonRan: [
    union(1, '赤焰盟', 2449791),
    union(2, '沧海盟', 1721988),
    union(3, '青云盟', 1556685),
    union(4, '归一盟', 1510983),
    union(5, '天下会', 1382070),
    union(6, '听雨楼', 1145124),
  ],
  'listCopySociatyRan-box': false,
  dragonRankItem: union(6, '听雨楼', 1145124, '我的联盟'),
};
