/*
 * The window for limited-time gift bags: a strip of tabs, a banner with a countdown, and the
 * contents with a buy button. ChanceGiftBagViewUI sits in the window, and item_tog makes the tabs.
 * The named parts, such as left, desc, goods and buy, vary with the bag, while the banner's words
 * and the purchase limit are unnamed fixed text.
 */
import { prefab } from '@engine';
import { Btn, Card, ListView, Pic, Rich, Row, Scenery, Tag, Text, Timer, Window } from '@kit';
import { GoodsRow } from '@script/ui/widgets';
import { secToHMS2 } from '@script/utils/durations';
import { ChanceGiftBagViewUI } from '@script/view/pay/ChanceGiftBagViewUI';
import itemTog from './item_tog';

export default prefab('prefab/ChanceGiftBag/ChanceGiftBagViewUI', () => (
  <Window name="ChanceGiftBagViewUI" title="限时礼包" gap={16}>
    <ChanceGiftBagViewUI quickClose />
    <ListView name="tabs" cell={itemTog} axes="x" grow={0} h={100} gap={8} frame="strip" />
    <Scenery view="dusk:red" h={220}>
      <Text kind="title" size={60} text="超值" align="left" left={32} top={22} />
      <Tag text="价值800%" look="gold" left={34} top={108} />
      <Row left={32} bottom={24} frame="pill" pad={[4, 18]}>
        <Timer name="left" kind="light" size={21} before="礼包剩余时间：" format={secToHMS2} />
      </Row>
      <Pic frame="icon:礼包" w={170} h={170} right={36} top={24} />
    </Scenery>
    <Card gap={18} align="center">
      <Rich name="desc" size={24} align="center" />
      <GoodsRow name="goods" size={104} />
    </Card>
    <Btn name="buy" text="购买" look="gold" self="center" />
    <Text kind="small" text="限购1次" self="center" />
  </Window>
));
/**
 * Builds the data for one tab, keyed by the node names in item_tog. The choice shows only in the
 * ground picture: tab:on for the chosen tab, tab:off otherwise, which is also the default.
 */
const tab = (name: string, left: number, isChosen = false) => ({
  lab_PackageName: name,
  lab_time: left,
  ground: `tab:${isChosen ? 'on' : 'off'}`,
});
/**
 * The banner's left equals that of the chosen tab, 62000 seconds or 17 h 13 min 20 s, so both
 * countdowns agree. The buy text takes the place of the default one with a price.
 */
export const sample = {
  tabs: [tab('势如破竹', 62000, true), tab('初出茅庐', 30000)],
  left: 62000,
  desc: '连战连捷，一鼓作气，直取下城',
  goods: [
    { id: 10002, count: 120 },
    { id: 70001, count: 10 },
    { id: 10004, count: 50000 },
  ],
  buy: '￥12元',
};
