/*
 * Stacks the VIP head above a list of welfare offers, whose rows are built from the WelfareItem
 * prefab.
 */
import { comp, prefab } from '@engine';
import { Column, FULL, ListView } from '@kit';
import { VipHead, vipHeadSample } from '@script/view/pay/VipHead';
import { vipWelfare } from '@script/view/pay/VipWelfare';
import WelfareItem, { sample as offer } from './WelfareItem';

export default prefab('prefab/vip/VipWelfare', () => (
  <Column name="VipWelfare" {...FULL} gap={14}>
    {comp(vipWelfare)}
    <VipHead />
    <ListView name="list" cell={WelfareItem} />
  </Column>
));
/**
 * Each row starts from the sample of the cell and overrides what differs, so the spread has to
 * come first. The second row turns the button off and sets the done text; the others keep done as
 * false from the cell's sample and show a button.
 */
export const sample = {
  ...vipHeadSample,
  list: [
    { ...offer, title: 'VIP3每日福利', note: false, get: { text: '领取', look: 'red', dot: true } },
    {
      ...offer,
      title: 'VIP3折扣礼包',
      note: '原价:270\n现价:80仙玉',
      get: false,
      done: '已购买',
    },
    {
      ...offer,
      title: 'VIP4每日福利',
      note: '再充值70元\n即可领取更高额\n专属福利！',
      get: { text: '充值', look: 'jade' },
    },
    {
      ...offer,
      title: 'VIP4折扣礼包',
      note: '再充值70元\n即可购买更高额\n特惠商品！',
      get: { text: '充值', look: 'jade' },
    },
  ],
};
