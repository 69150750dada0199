/*
 * Sets up the shared ModeShopPage for the union shop by its type, coins, keeper, goods card and
 * two tabs. Layout and example goods both come from there.
 */
import { prefab } from '@engine';
import { CCYID, MarketEnum } from '@script/names/enums';
import { goodsItem } from '@script/view/shop/goodsItem';
import { ModeShopPage, sampleGoods } from '@script/view/shop/ModeShopPage';

export default prefab('prefab/union/UnionShopView', () => (
  <ModeShopPage
    shopType={MarketEnum.UnionShop}
    title="联盟商店"
    coins={[CCYID.xmgx, CCYID.JADE]}
    keeper={{
      who: '柳三娘?sex=woman&calling=merchant',
      view: 'dawn:blue',
      text: '为联盟出的每一分力，账上都替你记着。',
    }}
    card={goodsItem}
    tabs={['联盟商店', '任务商店']}
  />
));
export const sample = { goods: sampleGoods };
