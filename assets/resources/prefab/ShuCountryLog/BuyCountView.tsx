/*
 * Wraps the purchase question in the standard dialog, whose text stays blank in the layout and is
 * filled from data.
 */
import { prefab } from '@engine';
import { Dialog } from '@kit';
import { BuyCountView } from '@script/view/shop/BuyCountView';

export default prefab('prefab/ShuCountryLog/BuyCountView', () => (
  <Dialog name="buyCount" text="">
    <BuyCountView quickClose />
  </Dialog>
));
/**
 * Cost, daily count and VIP hint are one rich string, broken into lines by its tags.
 */
export const sample = {
  text:
    '是否消耗<color=#2f6f3a>50仙玉</c>购买一个青梅酒？<br/>今日购买次数：<color=#2f6f3a>1/3</c><br/>' +
    '<color=#b06a10>提升VIP</c>至4级可增加购买次数',
};
