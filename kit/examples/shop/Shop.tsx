/*
 * Lays out a shop page whose list of goods returns to its top when a tab is tapped. Shop joins the
 * TabGroup to the List, and Goods supplies the cells, which take the entries of sample.goods as
 * their values.
 */
import { Component, List, prefab, ref } from '@engine';
import {
  Btn,
  Bubble,
  FULL,
  GoodsCard,
  ListView,
  Page,
  Pic,
  portrait,
  Row,
  Scenery,
  Space,
  TabGroup,
  Tabs,
  Text,
  Timer,
} from '@kit';
import { who } from '../cast';

/**
 * Built without goods, since the list makes the cells and hands over their data afterwards.
 */
const Goods = prefab('shop/goods', () => <GoodsCard />);

class Shop extends Component {
  tabs = ref(TabGroup);
  goods = ref(List);
  onLoad() {
    // The tab's index is ignored: no rows are exchanged here.
    this.tabs.onChange = () => this.goods.scrollTo(0);
  }
}
export default prefab('shop', () => (
  <Page name="shop" title="聚宝楼" coins={['gold', 'jade']}>
    <Shop />
    <Scenery view="dawn:teal" h={250}>
      <Pic frame={portrait('half', who('金掌柜'), 3)} w={162} h={216} left={20} bottom={16}>
        <Pic frame="rim:3" {...FULL} />
      </Pic>
      <Bubble name="talk" left={196} top={24} w={440} />
    </Scenery>
    <Tabs name="tabs" look="pill" items={['今日珍货', '丹药', '法宝', '兑换']} />
    <Row>
      <Pic frame="gi:hourglass/wood" w={40} h={40} />
      <Timer name="timer" size={22} before="距下次进货 " />
      <Space />
      <Text name="free" kind="small" />
      <Btn name="refresh" size="small" text="刷新" look="jade" />
    </Row>
    <ListView name="goods" cell={Goods} cols={3} gap={12} frame="inset" pad={6} />
  </Page>
));

/**
 * Without a tag the ribbon is hidden, and left = 0 marks the ware as sold: 紫电戒 gives 限购 0/5 and
 * sold = true.
 */
const goods = (name: string, quality: number, count: number, price: number, left: number, tag?: string) => ({
  item: { name, quality, count },
  limit: `限购 ${left}/5`,
  price,
  tag,
  sold: !left,
});
export const sample = {
  talk: '道友来得正好，昨夜新到一批<color=#b3200f>九转金丹</c>，去晚可就没了。',
  timer: 9732,
  free: '免费 1 次',
  goods: [
    goods('九转金丹', 5, 1, 980, 2, '七折'),
    goods('玄铁重剑', 4, 1, 1280, 1),
    goods('回气丹', 2, 20, 120, 5, '五折'),
    goods('紫电戒', 3, 1, 660, 0),
    goods('太虚残卷', 3, 4, 320, 4),
    goods('千年灵芝', 4, 2, 540, 3),
    goods('流云袍', 3, 1, 720, 1, '新到'),
    goods('灵石匣', 2, 5000, 200, 0),
    goods('桃木符', 1, 10, 60, 5),
    goods('玉葫芦', 4, 1, 880, 1),
    goods('火精', 3, 6, 260, 5),
    goods('雪莲', 3, 9, 330, 5),
  ],
};
