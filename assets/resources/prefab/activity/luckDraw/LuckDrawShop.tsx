/*
 * Builds the exchange shop of the lucky draw: what the player owns, a refresh countdown, tabs and
 * a grid three cards wide. The card is a small prefab registered under its own path and handed to
 * the list as its cell.
 */
import { prefab } from '@engine';
import { ListView, Row, Space, Tabs, Timer, Window } from '@kit';
import { Price } from '@script/ui/widgets';
import { secToMS } from '@script/utils/durations';
import { LuckDrawShop } from '@script/view/shop/LuckDrawShop';
import { LuckDrawShopListItem } from '@script/view/shop/LuckDrawShopListItem';
import { GoodCard } from '@script/view/shop/OfferCard';

const Card = prefab('prefab/activity/luckDraw/LuckDrawShopListItem', () => (
  <GoodCard card={LuckDrawShopListItem} />
));

export default prefab('prefab/activity/luckDraw/LuckDrawShop', () => (
  <Window name="luckShop" title="兑换商店" h={1080}>
    <LuckDrawShop quickClose cache />
    <Row>
      <Price name="owned" text="拥有幸运石：" />
      <Space />
      <Timer name="renewal" size={21} before="自动刷新时间：" format={secToMS} active={false} />
    </Row>
    <Tabs name="tabs" items={['名将', '坐骑', '红颜']} />
    <ListView name="goods" cell={Card} cols={3} gap={10} pad={4} empty="此处暂无可换之物" />
  </Window>
));
/**
 * The marks are spread last and replace whole values, without merging. The buyBtn passed for the
 * sold out card therefore drops the coin of the default, and a caller who wants to keep it must
 * name it again.
 */
const card = (goodsName: string, id: number, price: number, marks = {}) => ({
  goodsName,
  gridItem: { id, count: 1 },
  limitText: '还可兑换：2',
  buyBtn: { price, coin: 'currency:token' },
  rebate: false,
  ygm: false,
  ...marks,
});
/**
 * The renewal of 3725 seconds is 62 minutes and 5 seconds.
 */
export const sample = {
  owned: { id: 70036, num: 128 },
  renewal: 3725,
  goods: [
    card('云太虚', 20101, 80),
    card('姜沧月', 20102, 80),
    card('顾长风', 20103, 30),
    card('沈听澜', 20104, 30),
    card('名将自选匣', 80301, 35, {
      ygm: true,
      limitText: '还可兑换：0',
      buyBtn: { price: 35, gray: true },
    }),
  ],
};
