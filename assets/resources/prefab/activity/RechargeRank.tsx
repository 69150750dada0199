/*
 * Draws a full page for a recharge ranking: a scenery header with the rules and countdown, a strip
 * with the player's own rank and amount, then the ranked list and a closing note. Each list cell
 * is the RechargeRankListItem prefab, whose own sample is imported as the base for the rows here.
 * The cell's field names therefore have to stay in step with both files.
 */
import { comp, prefab } from '@engine';
import { Btn, Column, ListView, Page, Pic, Row, Scenery, Space, Text, Timer } from '@kit';
import { CurrencyBar } from '@script/ui/widgets';
import { msToTimeStr1 } from '@script/utils/durations';
import { RechargeRank } from '@script/view/pay/RechargeRank';
import RechargeRankListItem, { sample as row } from './RechargeRankListItem';

export default prefab('prefab/activity/RechargeRank', () => (
  <Page name="RechargeRank" title="充值排行" help={false} purse={<CurrencyBar />}>
    {comp(RechargeRank)}
    <Scenery view="dusk:gold" h={236}>
      <Pic frame="shade" opacity={170} left={14} right={14} top={14} bottom={14} />
      <Column left={32} top={26} bottom={26} w={420} gap={14} align="start">
        <Text name="about" kind="light" size={22} wrap={410} />
        <Space />
        <Timer
          name="left"
          kind="light"
          size={22}
          color="#a8f0a0"
          before="活动倒计时："
          format={seconds => msToTimeStr1(seconds * 1000)}
        />
      </Column>
      <Pic frame="crest:元宝:gold" w={150} h={150} right={60} top={16} />
      <Btn name="servers" text="参赛分区" size="small" look="wood" right={66} bottom={20} />
    </Scenery>
    <Row frame="strip" h={56} pad={[0, 26]} spread="between">
      <Text name="myRank" kind="light" size={23} />
      <Text name="myValue" kind="light" size={23} />
    </Row>
    <ListView name="list" cell={RechargeRankListItem} />
    <Text name="note" size={19} self="center" />
  </Page>
));
/**
 * Rows are spread from the cell's sample first, then place and amount override it; holder and
 * goods stay shared. Index 2 gives place 3 with 3500, and equal amounts, such as the two of 2000,
 * still get separate places 6 and 7.
 */
export const sample = {
  about: '活动期间，按累计充值金额排名，名列前茅者可得绝世奖励。',
  left: 186000,
  myRank: '我的排名：未上榜',
  myValue: '我的充值金额:30元',
  note: '榜单截止后，奖励以书信送达。充值金额达到要求方可占据相应名次。',
  list: [5000, 4000, 3500, 3000, 2500, 2000, 2000].map((amount, i) => ({
    ...row,
    place: i + 1,
    amount: `累计充值${amount}元`,
  })),
};
