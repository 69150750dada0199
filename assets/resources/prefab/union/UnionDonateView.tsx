/*
 * Lays out the donation page: progress with its four chests, three donation cards of the same
 * build, and the log. The log's cell and its example entries both come from UnionDonateItem, so
 * row layout and data keys change together there.
 */
import { prefab } from '@engine';
import { Card, ListView, Page, Rich, Row, Space } from '@kit';
import { TaskType } from '@script/names/enums';
import { BoxBar } from '@script/ui/ScoreBoxes';
import { CurrencyBar } from '@script/ui/widgets';
import { DonationCard } from '@script/view/union/Donation';
import { UnionDonateView } from '@script/view/union/UnionDonateView';
import UnionDonateItem, { gift } from './UnionDonateItem';

export default prefab('prefab/union/UnionDonateView', () => (
  <Page name="UnionDonateView" title="联盟捐献" frame="room:treasury" purse={<CurrencyBar />}>
    <UnionDonateView />
    <Card pad={[14, 20, 18, 20]} gap={4}>
      <Row>
        <Rich name="donationProgress" size={22} w={260} />
        <Space />
        <Rich name="numberOfDonations" size={22} w={200} align="right" />
      </Row>
      <BoxBar name="boxes" type={TaskType.Donation} count={4} />
    </Card>
    <Row name="kinds" gap={10}>
      <DonationCard name="coins" title="铜币捐献" art="icon:铜币" />
      <DonationCard name="jade" title="元宝捐献" art="heap:1" />
      <DonationCard name="treasure" title="土豪捐献" art="heap:5" />
    </Row>
    <ListView
      name="donationLog"
      cell={UnionDonateItem}
      gap={4}
      pad={6}
      empty="今日还无人捐献，主公不妨开个头"
    />
  </Page>
));
/**
 * exp fills both the experience and the contribution: card(50, 2, 10001, 5000, '4/5') gives +50,
 * +2, +50 and a cost of 5000 of id 10001.
 */
const card = (exp: number, progress: number, id: number, num: number, left: string) => ({
  exp: `+${exp}`,
  progress: `+${progress}`,
  contribute: `+${exp}`,
  cost: { id, num },
  frequency: `次数：${left}`,
});
/**
 * The score of 56 has passed the steps 20 and 50 but only the first is taken, so the second chest
 * is reached and still open. The treasure card stands at 0/1, so its button is off and the donated
 * mark on.
 */
export const sample = {
  donationProgress: '捐献进度：<color=#2f7d1f>56</color>',
  numberOfDonations: '捐献人数：<color=#2f7d1f>14</color>',
  boxes: { score: 56, steps: [20, 50, 80, 120], taken: [true, false, false, false] },
  coins: card(50, 2, 10001, 5000, '4/5'),
  jade: card(120, 5, 10002, 50, '3/3'),
  treasure: { ...card(500, 15, 10002, 200, '0/1'), donateBtn: false, donated: true },
  donationLog: [gift('沈清歌', '土豪捐献'), gift('裴无咎', '铜币捐献'), gift('柳如初', '元宝捐献')],
};
