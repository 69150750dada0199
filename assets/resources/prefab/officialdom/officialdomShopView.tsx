/*
 * Configures the shared ModeShopPage as the honour shop: shop type, coins, keeper and tab captions
 * go in as props, and goodsItem is handed over as the card for the goods.
 */
import { prefab } from '@engine';
import { CCYID, MarketEnum } from '@script/names/enums';
import { goodsItem } from '@script/view/shop/goodsItem';
import { ModeShopPage, sampleGoods } from '@script/view/shop/ModeShopPage';

export default prefab('prefab/officialdom/officialdomShopView', () => (
  <ModeShopPage
    shopType={MarketEnum.officialdomShop}
    title="荣誉商店"
    coins={[CCYID.Honor, CCYID.JADE]}
    keeper={{
      who: '周主簿?sex=man&calling=strategist&age=elder',
      view: 'dawn:red',
      text: '官场上赢来的名声，在此处样样换得。',
    }}
    card={goodsItem}
    tabs={['荣誉商店', '奖励商店']}
  />
));
export const sample = { goods: sampleGoods };
