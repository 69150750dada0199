/*
 * Lays out a shop page with a keeper, two tabs, a bar for refreshing the goods and a grid of
 * offers three across. It defines two prefabs, the exported page and the card that serves as cell
 * of the grid. The example data covers offers at full price, discounted, sold out and locked.
 */
import { prefab } from '@engine';
import { Btn, Column, Cost, ListView, Page, Pic, Row, Tabs, Text, Timer } from '@kit';
import { CurrencyBar } from '@script/ui/widgets';
import { Keeper } from '@script/view/shop/Keeper';
import { GoodCard } from '@script/view/shop/OfferCard';
import { RefreshBar } from '@script/view/upGodStage/RefreshBar';
import { UpGodStageItem } from '@script/view/upGodStage/UpGodStageItem';
import { UpGodStageView } from '@script/view/upGodStage/UpGodStageView';

/**
 * Not exported, as the grid below is its one user here; the layout comes from GoodCard.
 */
const Card = prefab('prefab/upGodStage/UpGodStageItem', () => <GoodCard card={UpGodStageItem} />);

export default prefab('prefab/upGodStage/UpGodStage', () => (
  <Page name="stageShop" title="升仙台" help={false} purse={<CurrencyBar name="ccyPart" />}>
    <UpGodStageView cache />
    <Keeper
      who="云真子?sex=man&calling=monk&age=elder"
      view="dawn:teal"
      text="凡尘功绩，皆可换仙家机缘。道友，随意看看。"
    />
    <Tabs name="tabs" look="pill" items={['升仙大会', '接引台']} />
    <Row name="refreshBar">
      <RefreshBar />
      <Pic frame="gi:hourglass/wood" w={40} h={40} />
      <Column grow={1} gap={0}>
        <Text name="daily" kind="small" size={21} text="每日0点刷新" />
        <Timer name="renewal" size={21} before="下次自动刷新时间：" />
        <Text name="free" kind="small" />
      </Column>
      <Cost name="cost" />
      <Btn name="refresh" size="small" text="刷新" look="jade" w={160} />
    </Row>
    <ListView name="goods" cell={Card} cols={3} gap={12} pad={6} />
  </Page>
));

/**
 * marks is spread last, so it overrides the defaults, and buyBtn is replaced as a whole, not
 * merged: with SOLD or LOCKED the price argument no longer counts and no coin is given.
 */
const card = (goodsName: string, id: number, count: number, price: number, marks = {}) => ({
  goodsName,
  gridItem: { id, count },
  limitText: '每日限购：5',
  buyBtn: { price, coin: 'currency:token' },
  rebate: false,
  ygm: false,
  ...marks,
});
const SOLD = { limitText: '每日限购：0', ygm: true, buyBtn: { price: 100, gray: true } },
  LOCKED = {
    limitText: '<color=#b3200f>联盟达到4级可购买</c>',
    buyBtn: { price: 400, gray: true },
    lock: true,
  };
/**
 * A state with free refreshes left: the button reads 免费刷新, and the countdown and the cost are
 * false.
 */
export const sample = {
  renewal: false,
  free: '剩余免费刷新次数：2',
  cost: false,
  refresh: '免费刷新',
  goods: [
    card('招贤令', 70001, 1, 100),
    card('营造令', 70004, 5, 100, SOLD),
    card('御兽丹', 70009, 20, 150),
    card('金征收令', 70007, 1, 1500, { rebate: '8折' }),
    card('洗髓灵露', 70008, 20, 400, LOCKED),
    card('淬灵石', 70011, 20, 400, LOCKED),
  ],
};
