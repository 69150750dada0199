/*
 * Sets up the shared shop page for the mine shop, choosing its shop type, currencies, keeper and
 * goods card.
 */
import { prefab } from '@engine';
import { CCYID, MarketEnum } from '@script/names/enums';
import { ModeShopPage, sampleGoods } from '@script/view/shop/ModeShopPage';
import { UpGodStageItem } from '@script/view/upGodStage/UpGodStageItem';

/**
 * Layout and behaviour come from ModeShopPage; the values here are what sets this shop apart.
 */
export default prefab('prefab/dragonVenture/DragonShopView', () => (
  <ModeShopPage
    shopType={MarketEnum.MineFieldShop}
    title="矿场商店"
    coins={[CCYID.Dragon, CCYID.JADE]}
    keeper={{
      who: '石老矿?sex=man&calling=servant&age=elder&beard=long',
      view: 'dusk:thatch',
      text: '刚出矿的原石？好成色！拿奇物与你换。',
    }}
    card={UpGodStageItem}
  />
));
export const sample = { goods: sampleGoods };
