/*
 * Builds the page of a ranked event: a scene with the dates, three gift packs and a reward preview
 * button, then the ranking list under its headings. The player's own standing is kept in the page
 * footer, apart from the list, so it can be shown whatever rows the list holds. List rows come
 * from the shared rankingListItem.
 */
import { comp, prefab } from '@engine';
import { Btn, Column, HeadRow, IconBtn, ListView, Page, Pic, RankMark, Row, Scenery, Text } from '@kit';
import { PlayerHead } from '@script/ui/widgets';
import { EmperorattackView } from '@script/view/competition/EmperorattackView';
import rankingListItem, { ranked } from '../rankingList/rankingListItem';

/**
 * The rank mark and the 暂未上榜 text occupy the same 96 by 64 node. Both start inactive, and just one
 * should be turned on, or they would overlap.
 */
const Own = () => (
  <Row grow={1} frame="row:own" h={92} pad={[4, 26, 8, 16]} gap={18}>
    <node w={96} h={64}>
      <RankMark name="place" x={0} active={false} />
      <Text name="lb_not" size={22} text="暂未上榜" x={0} y={0} active={false} />
    </node>
    <PlayerHead name="lp_player" size={72} />
    <Text name="lb_name" kind="head" size={25} grow={1} />
    <Text name="lb_integral" kind="value" size={27} />
  </Row>
);
/**
 * The three buttons in `packs` have no names, so they can be told apart only by their order:
 * beauty, general, mount. Keep that order when adding or moving one.
 */
export default prefab('prefab/activity/EmperorattackView', () => (
  <Page name="EmperorattackView" title="问鼎九州" gap={12} footer={<Own />}>
    {comp(EmperorattackView)}
    <Scenery view="night:gold" h={360}>
      <Pic frame="full:姬长庚?sex=man&calling=emperor&quality=5" w={190} h={330} right={46} bottom={4} />
      <Column left={32} top={22} gap={12} align="start">
        <Text kind="title" size={58} text="九州争锋" />
        <Row frame="pill" pad={[4, 18]}>
          <Text name="lb_time" kind="light" size={20} />
        </Row>
      </Column>
      <Row name="packs" left={40} bottom={26} gap={46}>
        <IconBtn icon="gi:rose/gold" text="红颜大礼包" look="red" w={84} />
        <IconBtn icon="gi:crown/gold" text="帝将大礼包" look="gold" w={84} />
        <IconBtn icon="gi:horse-head/gold" text="神骑大礼包" look="jade" w={84} />
      </Row>
      <Btn name="btn_preview" text="奖励预览" look="wood" size="small" right={26} bottom={24} />
    </Scenery>
    <HeadRow cells={[['排名', 80], ['玩家信息'], ['积分', 120]]} />
    <ListView name="lt_rank" cell={rankingListItem} gap={6} empty="群雄尚未出手" />
  </Page>
));
/**
 * Place 26 lies well beyond the four listed rows, which shows the footer working by itself. The
 * score text includes its label, since `lb_integral` is a single text node.
 */
export const sample = {
  lb_time: '2024年5月20日-2024年5月27日',
  lt_rank: [
    ranked(1, '顾长风', '刺史', '2840'),
    ranked(2, '沈清歌', '刺史', '2610', true),
    ranked(3, '裴无咎', '太守', '2300'),
    ranked(4, '上官问天', '县令', '1990'),
  ],
  place: 26,
  lp_player: { headId: 1001, headFrameId: 2001 },
  lb_name: '云中鹤',
  lb_integral: '积分1500',
};
