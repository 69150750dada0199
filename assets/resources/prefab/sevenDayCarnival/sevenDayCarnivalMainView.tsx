/*
 * Lays out a seven-day event page: a banner with score, countdown and reward boxes, a row of seven
 * day tabs, a second tab strip, and two lists that share one area. The tree gives structure and
 * starting state, while scripts attached through comp do the work at run time. Node names tie the
 * two together, and the sample uses the same names as keys, so a rename here has to be carried
 * through.
 */
import { comp, type Node, prefab } from '@engine';
import { Bar, Dot, Each, FULL, ListView, Page, Pic, Rich, Row, TabGroup, Tabs, Text, Timer } from '@kit';
import { CurrencyBar, Goods } from '@script/ui/widgets';
import { secToLeftFormat2 } from '@script/utils/durations';
import { DayTab } from '@script/view/sevenDayCarnival/DayTab';
import { ScoreBox } from '@script/view/sevenDayCarnival/ScoreBox';
import { sevenDayCarnivalMainView } from '@script/view/sevenDayCarnival/sevenDayCarnivalMainView';
import { PackRow } from '@script/view/shop/OfferCard';
import { ShopCard } from '@script/view/shop/ShopCard';
import sevenDayCarnivalItem, { sample as goal } from './sevenDayCarnivalItem';

/**
 * One numeral is used three times: for 一 the node is named 第一天, the plate shows 一 and the caption
 * reads 第一天. Lock and dot start inactive, so a tab looks open until they are switched on. grow={1}
 * gives the seven tabs equal shares of the row.
 */
const Day = (number: string) => (
  <node name={`第${number}天`} grow={1} h={112}>
    {comp(DayTab)}
    <Pic name="plate" frame="medal:red" w={74} h={74} x={0} top={0} />
    <Text kind="number" size={32} text={number} x={0} top={16} />
    <Pic name="lock" frame="gi:padlock/gold" w={32} h={32} right={10} top={44} active={false} />
    <Text name="caption" kind="light" size={20} text={`第${number}天`} x={0} bottom={4} />
    <Dot right={10} top={-2} active={false} />
  </node>
);
/**
 * The tick lies over the goods icon: the icon takes the top 72 units and the 40-unit tick starts
 * at 16, which leaves 16 above and below it. The score sits in the 32 units left under the icon.
 */
const Box = prefab('(box)', () => (
  <node w={76} h={104}>
    {comp(ScoreBox)}
    <Goods name="grid" size={72} x={0} top={0} isShowName={false} />
    <Pic name="done" frame="check:on" w={40} h={40} x={0} top={16} />
    <Text name="score" kind="number" size={19} x={0} bottom={0} />
  </node>
));
/**
 * Binds ShopCard into PackRow, because the goods list takes its cell as a prefab and passes no
 * card of its own.
 */
const Pack = prefab('(pack)', () => <PackRow card={ShopCard} />);

/**
 * The timer's format treats zero and below as ended, so a late tick shows 已结束 and not a negative
 * time. The two lists fill the same node and goods starts inactive; with both active they would
 * overlap. The bar and the boxes share the insets 36 and 70, so they span the same width.
 */
export default prefab('prefab/sevenDayCarnival/sevenDayCarnivalMainView', () => (
  <Page name="sevenDayCarnivalMainView" title="七日目标" help={false} gap={12} purse={<CurrencyBar />}>
    {comp(sevenDayCarnivalMainView)}
    <Pic name="bg" frame="vista:dusk:gold" h={330} clip>
      <Pic frame="rim" {...FULL} />
      <Pic frame="full:沈听澜?sex=woman&calling=general" w={167} h={290} right={48} top={-8} />
      <Text kind="title" size={56} text="七日同庆" left={32} top={16} />
      <Row name="until" left={32} top={96} frame="pill" pad={[4, 18]} gap={22} active={false}>
        <Rich name="actNum" size={21} light />
        <Timer
          name="endTimeLab"
          kind="light"
          size={21}
          format={seconds => (seconds > 0 ? `结束时间：${secToLeftFormat2(seconds)}` : '已结束')}
        />
      </Row>
      <Pic frame="row:dark" left={18} right={18} bottom={14} h={134} />
      <Bar name="actBar" look="gold" left={36} right={70} bottom={70} h={20} />
      <node name="boxes" left={36} right={70} bottom={22} h={104}>
        {comp(Each, { of: () => (<Box />) as Node })}
      </node>
    </Pic>
    <Row name="dayTab" gap={0} frame="row:dark" pad={[10, 8, 12, 8]}>
      {comp(TabGroup)}
      {[...'一二三四五六七'].map(Day)}
    </Row>
    <Tabs name="funTab" items={['福 利', '探 索', '进 阶', '特 惠']} />
    <node grow={1}>
      <ListView name="list" cell={sevenDayCarnivalItem} {...FULL} />
      <ListView name="goods" cell={Pack} empty="货架空空，改日再来" {...FULL} active={false} />
    </node>
  </Page>
));
/**
 * day > 2 leaves days 1 and 2 unlocked and locks 3 to 7.
 */
export const sample = {
  until: true,
  endTimeLab: 500_000,
  actNum: '当前积分：<color=#ffd985>18</color>',
  actBar: 0.33,
  boxes: [{ grid: { id: 70002, count: 2, isShowShade: true }, score: '5' }],
  dayTab: [1, 2, 3, 4, 5, 6, 7].map(day => ({ lock: day > 2 })),
  list: [goal, goal, goal],
};
