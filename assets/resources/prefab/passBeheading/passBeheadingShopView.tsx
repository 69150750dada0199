/*
 * Configures ModeShopPage as the tower's shop, with ShopCard for the goods, jade as the coin and
 * byProgress switched on.
 */
import { prefab } from '@engine';
import { CCYID, MarketEnum } from '@script/names/enums';
import { ModeShopPage, sampleGoods } from '@script/view/shop/ModeShopPage';
import { ShopCard } from '@script/view/shop/ShopCard';

export default prefab('prefab/passBeheading/passBeheadingShopView', () => (
  <ModeShopPage
    shopType={MarketEnum.passBeheadingShop}
    title="斩将商店"
    coins={[CCYID.JADE]}
    keeper={{
      who: '燕守阁?sex=woman&calling=general',
      view: 'night:blue',
      text: '本店商品每个只能限购一次!',
    }}
    card={ShopCard}
    soldOut="购买次数不足"
    byProgress
  />
));
/**
 * Besides the goods, the data carries a progress line with the highest floor reached.
 */
export const sample = { progress: '当前最高层数24层', goods: sampleGoods };
