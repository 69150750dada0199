/*
 * Lays out the marching order page: a banner with level, experience and two purchase buttons, then
 * tabs over a shared body. The body has two columns, one for rewards and one for tasks, and the
 * second starts inactive. Three tabs serve these two columns, since the daily and weekly tabs are
 * both about tasks. Reward rows are militaryOrderItem cells, task rows are OfferRow cells.
 */
import { comp, prefab } from '@engine';
import { Bar, Btn, Column, ListView, Page, Pic, Row, Scenery, Space, Tabs, Text } from '@kit';
import { CurrencyBar } from '@script/ui/widgets';
import { MarchingOrderView } from '@script/view/pay/MarchingOrderView';
import OfferRow from '../vipPay/OfferRow';
import militaryOrderItem, { sample as level } from './militaryOrderItem';

/**
 * rewardPage and taskPage both have grow 1, so they would split the height if both were active.
 * Keep one inactive at a time.
 */
export default prefab('prefab/marchingOrder/MarchingOrderView', () => (
  <Page name="MarchingOrderView" title="急行军令" help={false} purse={<CurrencyBar />}>
    {comp(MarchingOrderView)}
    <Scenery view="dusk" h={236}>
      <Row left={30} right={30} top={20} bottom={20} gap={22}>
        <Pic frame="medal:red" w={150} h={150}>
          <Text name="level" kind="number" size={60} color="gold" x={0} y={14} />
          <Text kind="light" size={18} text="军令等级" x={0} y={-30} />
        </Pic>
        <Column grow={1} gap={14}>
          <Row frame="pill" self="start" pad={[4, 18]}>
            <Text name="end" kind="light" size={21} />
          </Row>
          <Bar name="exp" look="gold" h={30} />
          <Row gap={16}>
            <Btn name="buyLevels" text="购买等级" size="small" look="jade" />
            <Space />
            <Btn name="buyPremium" text="至尊军令" look="red" />
          </Row>
        </Column>
      </Row>
    </Scenery>
    <Tabs name="tabs" look="pill" items={['奖励', '日常', '周常']} />
    <Column name="rewardPage" grow={1} gap={10}>
      <Row h={58} pad={[0, 10]}>
        <Text kind="head" size={22} text="普通奖励" w={210} align="right" />
        <Text name="premiumHead" kind="head" size={22} text="至尊奖励" grow={1} align="center" />
        <Btn name="takeAll" text="一键领取" size="small" look="red" />
      </Row>
      <ListView name="rewards" cell={militaryOrderItem} />
    </Column>
    <Column name="taskPage" grow={1} gap={10} active={false}>
      <ListView name="tasks" cell={OfferRow} />
      <Text name="hint" kind="small" size={20} self="center" />
    </Column>
  </Page>
));
/**
 * Spreading level first lets the later keys replace its level text and freeLock. Step 2 reads 继续领取
 * without a dot, step 3 reads 领取 with a dot, and step 4 is locked and gray.
 */
export const sample = {
  level: '0',
  end: '活动结束日期：2024/06/01',
  exp: [150, 200],
  tabs: 0,
  rewards: [1, 2, 3, 4, 5, 6, 7].map(step => ({
    ...level,
    level: `${step}级`,
    freeLock: step > 3,
    take: { text: step < 3 ? '继续领取' : '领取', gray: step > 3, dot: step === 3 },
  })),
};
