/*
 * Configures the shared ModeShopPage as the 魏国商店, with its shop type, currency, keeper and
 * sold-out text; the goods are drawn with UpGodStageItem cards.
 */
import { prefab } from '@engine';
import { CCYID, MarketEnum } from '@script/names/enums';
import { ModeShopPage, sampleGoods } from '@script/view/shop/ModeShopPage';
import { UpGodStageItem } from '@script/view/upGodStage/UpGodStageItem';

export default prefab('prefab/Weiguozi/WeiGuoZiShopView', () => (
  <ModeShopPage
    shopType={MarketEnum.WeiguozhiShop}
    title="魏国商店"
    coins={[CCYID.JADE]}
    keeper={{ who: '魏掌柜?sex=man&calling=merchant', view: 'night:gold', text: '本店商品每个只能限购一次!' }}
    card={UpGodStageItem}
    soldOut="商品已经卖完了!"
    byProgress
  />
));
/**
 * `progress` holds the star total as a finished line of text, label included.
 */
export const sample = { progress: '累计星数：20', goods: sampleGoods };
