/*
 * Configures the common ModeShopPage for the Dart market: title, jade purse, shopkeeper, card type
 * and sold-out message are passed in as props, and byProgress goes with the progress line in the
 * sample.
 */
import { prefab } from '@engine';
import { CCYID, MarketEnum } from '@script/names/enums';
import { ModeShopPage, sampleGoods } from '@script/view/shop/ModeShopPage';
import { ShopCard } from '@script/view/shop/ShopCard';

export default prefab('prefab/dart/EscortShopView', () => (
  <ModeShopPage
    shopType={MarketEnum.Dart}
    title="护送商店"
    coins={[CCYID.JADE]}
    keeper={{ who: '赵镖头?sex=man&calling=cavalry', view: 'dusk:red', text: '本店商品每个只能限购一次!' }}
    card={ShopCard}
    soldOut="购买次数不足"
    byProgress
  />
));
export const sample = { progress: '累计护送数：12', goods: sampleGoods };
