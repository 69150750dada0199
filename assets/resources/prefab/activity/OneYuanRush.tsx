/*
 * Builds a window that sells one instant bundle above a list of task rewards. The upper row holds
 * the goods received at once, the full price and the buy button; the list below repeats OfferRow
 * for each task. Sample data follows the same split: atOnce and full feed the upper row, list
 * feeds the cells.
 */
import { comp, prefab } from '@engine';
import { Btn, Column, ListView, Pic, Row, Space, Text, Timer, Window } from '@kit';
import { GoodsRow } from '@script/ui/widgets';
import { secToHMS } from '@script/utils/durations';
import { OneYuanRush } from '@script/view/pay/OneYuanRush';
import OfferRow from '../vipPay/OfferRow';

export default prefab('prefab/activity/OneYuanRush', () => (
  <Window name="OneYuanRush" title="一元抢购" h={1080}>
    {comp(OneYuanRush, { quickClose: true })}
    <Pic frame="banner:铜币:red" h={170}>
      <Text kind="title" size={52} text="一元开五礼" left={34} top={20} />
      <Row left={32} bottom={24} frame="pill" pad={[4, 18]}>
        <Timer name="left" kind="light" size={21} before="活动倒计时：" format={secToHMS} />
      </Row>
    </Pic>
    <Row gap={16} pad={[0, 8]}>
      <Text kind="head" size={24} text="购买即得" />
      <GoodsRow name="atOnce" size={80} isShowName={false} />
      <Space />
      <Column gap={4} align="center">
        <Text name="full" kind="small" size={20} />
        <Btn name="buy" text="1元抢购" />
      </Column>
    </Row>
    <ListView name="list" cell={OfferRow} />
  </Window>
));
/**
 * Makes one OfferRow entry; only title, amount and button face vary, while the item id stays
 * 70002.
 */
const gift = (title: string, count: number, get: object) => ({
  title,
  note: false,
  goods: [{ id: 70002, count }],
  get,
  done: false,
});
/**
 * One object shared by four rows below, so changing it in place would alter all four.
 */
const open = { text: '未完成', look: 'red', gray: true };
export const sample = {
  left: 186000,
  atOnce: [
    { id: 70002, count: 2 },
    { id: 70001, count: 5 },
  ],
  full: '原价:30元',
  list: [
    gift('累计登录1天', 1, { text: '领取', look: 'red' }),
    gift('征战通关2-5', 2, open),
    gift('宗门等级达到5级', 3, open),
    gift('招募弟子20次', 4, open),
    gift('千层阁登至5层', 5, open),
  ],
};
