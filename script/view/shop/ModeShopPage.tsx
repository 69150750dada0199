import { comp, type Ctor, type Node, prefab } from '@engine';
import { ListView, Page, Row, Tabs, Text } from '@kit';
import type { MarketEnum } from '../../names/enums';
import { CurrencyBar } from '../../ui/widgets';
import { Keeper } from './Keeper';
import { ModeShop } from './ModeShop';
import { GoodCard, type OfferCard } from './OfferCard';

interface Props {
  shopType: MarketEnum;
  title: string;
  /** what is paid with here */
  coins: number[];
  keeper: { who: string; view: string; text: string };
  card: Ctor<OfferCard>;
  /** said when something is tapped that is sold out */
  soldOut?: string;
  /** pages of the shop */
  tabs?: string[];
  /** how far the player has come is shown, since that opens the goods */
  byProgress?: boolean;
}

/** The shop of one way to play: all of them look alike, and `ModeShop` runs them. */
export function ModeShopPage({ shopType, title, coins, keeper, card, soldOut, tabs, byProgress }: Props) {
  const Good = prefab('(good)', () => <GoodCard card={card} soldOut={soldOut} />);
  return (
    <Page name="modeShop" title={title} help={false} purse={<CurrencyBar ids={coins} />}>
      {comp(ModeShop, { shopType })}
      <Keeper {...keeper}>
        {byProgress && (
          <Row frame="pill" pad={[6, 24]} left={178} bottom={22}>
            <Text name="progress" kind="light" size={23} />
          </Row>
        )}
      </Keeper>
      {tabs && <Tabs name="tabs" look="pill" items={tabs} />}
      <ListView name="goods" cell={Good} cols={3} gap={12} pad={6} empty="货架空空，改日再来" />
    </Page>
  ) as Node;
}

const good = (goodsName: string, id: number, price: number, marks = {}) => ({
  goodsName,
  gridItem: { id, count: 10 },
  limitText: '每日上限：<color=#2f6f3a>3/5</c>',
  buyBtn: { price, coin: 'currency:token' },
  rebate: false,
  ygm: false,
  ...marks,
});
/** what the gallery puts on the shelves */
export const sampleGoods = [
  good('招贤令', 70001, 100),
  good('御兽丹', 70009, 120, { rebate: '7折' }),
  good('淬灵石', 70011, 400, {
    limitText: '<color=#b3200f>护送满10次可购买</c>',
    buyBtn: { price: 400, gray: true },
    lock: true,
  }),
  good('洗髓灵露', 70008, 150, { ygm: true, buyBtn: { price: 150, gray: true } }),
];
