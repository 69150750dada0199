/*
 * Lays out the market's page for buying resources: the stocks held at the top, a reminder about
 * the free daily supply, the goods in three columns, and a button for raising the daily limit.
 */
import { prefab, type Node } from '@engine';
import { Btn, Column, FULL, ListView, Row, Space, Text } from '@kit';
import { Price, TsLayout } from '@script/ui/widgets';
import { bazaarGoods } from '@script/view/bazaar/bazaarGoods';
import { BuyView } from '@script/view/bazaar/BuyView';
import { GoodCard } from '@script/view/shop/OfferCard';

/**
 * A cell prefab of its own, needed because the list takes a prefab for its cells; it wraps the
 * shared GoodCard with bazaarGoods as the card's component.
 */
const Card = prefab('prefab/bazaar/bazaarGoods', () => <GoodCard card={bazaarGoods} />);

export default prefab('prefab/bazaar/BuyView', () => (
  <Column name="supplies-page" {...FULL} gap={12}>
    <BuyView />
    <Row name="materials" frame="inset" h={64} pad={[8, 20]} spread="between">
      <TsLayout of={() => (<Price />) as Node} />
    </Row>
    <Row frame="strip" h={46} spread="center">
      <Text kind="light" size={21} text="主公，每天可免费领取一次 资源补给，每日0点刷新哦~" />
    </Row>
    <ListView name="supplies" cell={Card} cols={3} gap={12} pad={6} />
    <Row pad={[0, 10]}>
      <Text text="可以增加每日购买资源次数" />
      <Space />
      <Btn name="vip" text="提升" size="small" look="jade" />
    </Row>
  </Column>
));
/**
 * Builds the data of one goods card; the limit text and the currency are the same for all of them.
 */
const card = (goodsName: string, id: number, count: number, price: number) => ({
  goodsName,
  gridItem: { id, count },
  limitText: '每日限购：3',
  buyBtn: { price, coin: 'currency:token' },
  ygm: false,
});
/**
 * The stocks rise by position, 2600, 33600, 64600 and 95600, which tries numbers of different
 * lengths. Five cards leave the second row of three unfinished.
 */
export const sample = {
  materials: [10017, 10018, 10019, 10020].map((id, place) => ({ id, num: 2600 + 31000 * place })),
  supplies: [
    card('采办令', 70031, 2, 10),
    card('粮食', 10020, 250, 10),
    card('木材', 10017, 250, 10),
    card('石料', 10019, 250, 15),
    card('铁矿', 10018, 250, 15),
  ],
};
