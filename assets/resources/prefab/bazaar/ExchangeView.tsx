/*
 * Lays out the page for trading one resource for another. At the top is the trade officer or an
 * invitation to appoint one, then the trade rate and market level, the two resources side by side,
 * and a slider for the amount with its confirm button. ExchangeView sits on the whole page, while
 * TradeOfficer and the two TradeSide components sit on their own parts.
 */
import { prefab } from '@engine';
import { Btn, Card, Column, FULL, Pic, Rim, Rich, Row, Scenery, SlideBar, Space, Tag, Text } from '@kit';
import { Goods, GoodsRow } from '@script/ui/widgets';
import { ExchangeView } from '@script/view/bazaar/ExchangeView';
import { TradeOfficer } from '@script/view/bazaar/TradeOfficer';
import { TradeSide } from '@script/view/bazaar/TradeSide';

/**
 * Used for both the resource given and the one received, so the inner names are the same in both.
 * The outer name tells them apart, which is why the sample nests these values under tradeResources
 * and targetResources.
 */
const Side = ({ name, title }: { name: string; title: string }) => (
  <Card name={name} grow={1} pad={[16, 8, 20, 8]} gap={10} align="center">
    <TradeSide />
    <Text kind="head" size={24} text={title} />
    <Goods name="good" size={112} named isShowTip={false} />
    <Text name="has" kind="small" size={21} />
    <Rich name="use" size={22} align="center" w={300} />
    <GoodsRow name="choices" size={68} gap={10} isShowName={false} isShowEff={false} />
  </Card>
);
/**
 * holder and vacant fill the same scenery and would overlap, so one must be hidden whenever the
 * other shows. The first holds the officer's portrait and bonuses, the second the button for
 * choosing a general.
 */
const Officer = () => (
  <Scenery name="officer" view="dawn:teal" grow={1}>
    <TradeOfficer />
    <node name="holder" {...FULL}>
      <Pic name="bust" w={174} h={232} left={26} bottom={20}>
        <Rim />
      </Pic>
      <Card left={222} right={20} bottom={20} h={232} gap={6}>
        <Row gap={8}>
          <Text name="fullName" kind="head" />
          <Tag name="camp" look="red" />
          <Tag name="arms" look="blue" />
          <Tag name="type" look="gold" />
        </Row>
        <Text name="zzsxLabel" />
        <Text name="jnjcLabel" />
        <Rich name="sxjcRichText" size={22} />
        <Btn name="exchangeBtn" text="委任变更" size="small" look="jade" self="end" />
      </Card>
    </node>
    <Card name="vacant" x={0} y={0} w={440} align="center" gap={12}>
      <Text kind="head" text="贸易官虚位以待" />
      <Rich
        text="委任加成（受<color=#2f6f3a>政治</c>影响）提升资源贸易的比例"
        size={21}
        align="center"
        w={390}
      />
      <Btn name="addBtn" text="点击选择武将" look="jade" w={240} />
    </Card>
  </Scenery>
);

/**
 * The arrow sits in a fixed 30 by 30 box, so moving it does not shift the row. Its picture points
 * up and is turned by 180 degrees to point down.
 */
export default prefab('prefab/bazaar/ExchangeView', () => (
  <Column name="exchange" {...FULL} gap={14}>
    <ExchangeView />
    <Officer />
    <Row frame="strip" h={48} pad={[0, 20]}>
      <Text name="tradeProportion" kind="light" />
      <Space />
      <Text name="marketlevel" kind="light" />
    </Row>
    <Row gap={14}>
      <Side name="tradeResources" title="待贸易资源" />
      <Side name="targetResources" title="目标资源" />
    </Row>
    <Card gap={6}>
      <Row>
        <Text kind="small" size={21} text="拖动选择贸易数量" />
        <node w={30} h={30}>
          <Pic name="effectNode" frame="arrow:up" w={28} h={28} y={-6} angle={180} />
        </node>
        <Space />
        <Text name="tradeVolume" kind="value" />
      </Row>
      <SlideBar name="Slider" />
      <Btn name="confirmButton" text="确认" look="red" self="center" />
    </Card>
  </Column>
));
/**
 * Both sides offer the same four resources; their counts grow by position, giving 120, 3120, 6120
 * and 9120.
 */
const side = (id: number, has: string, use: string) => ({
  good: { id, count: 0 },
  has,
  use,
  choices: [10017, 10018, 10019, 10020].map((material, place) => ({
    id: material,
    count: 3000 * place + 120,
  })),
});
/**
 * The figures belong together: giving 500 at a rate of 64.2% returns 321, and 500 of the 1000
 * owned is the amount on the slider's label.
 */
export const sample = {
  vacant: false,
  bust: 'half:沈听澜?sex=woman&calling=general&quality=4',
  fullName: '沈听澜',
  camp: '蜀',
  arms: '骑',
  type: '名将',
  zzsxLabel: '政治属性： 209',
  jnjcLabel: '技能加成：长袖善舞',
  sxjcRichText: '属性加成：贸易比例 <color=#2f6f3a>+4.2%</c>',
  tradeProportion: '贸易比例 100%：64.2%',
  marketlevel: '集市等级 3级',
  tradeResources: side(10017, '拥有：1000', '消耗：<color=#b3200f>-500</c>'),
  targetResources: side(10018, '拥有：240', '获得：<color=#2f6f3a>+321</c>'),
  tradeVolume: '500/1000',
};
/**
 * The state without an officer: it swaps the two flags and keeps the rest, including the officer's
 * details, which lie inside the hidden holder.
 */
export const free = { ...sample, holder: false, vacant: true };
