/*
 * Sets up the banquet shop by handing its goods type, currencies, keeper and card to the shared
 * shop page. The layout itself comes from that page, so changes here touch this shop alone.
 */
import { prefab } from '@engine';
import { CCYID, MarketEnum } from '@script/names/enums';
import { ModeShopPage, sampleGoods } from '@script/view/shop/ModeShopPage';
import { PartyShopListItem } from '@script/view/shop/PartyShopListItem';

export default prefab('prefab/activity/feast/PartyShopPanel', () => (
  <ModeShopPage
    shopType={MarketEnum.feast}
    title="宴会商店"
    coins={[CCYID.PARTY, CCYID.JADE]}
    keeper={{
      who: '花满席?sex=woman&calling=dancer',
      view: 'dusk:rose',
      text: '宴席散了，情意还在。带份薄礼回去吧。',
    }}
    card={PartyShopListItem}
    soldOut="购买次数不足"
  />
));
export const sample = { goods: sampleGoods };
