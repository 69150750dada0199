/*
 * A sample page for the main widgets: items in their various states, reward rows, a count editor,
 * currency counters and player portraits. Most of the content comes from the sample, keyed by node
 * name. What plain data does not give, a running timer and the limits of the counter, is set by
 * Examples in start.
 */
import { Component, prefab, ref } from '@engine';
import { Card, Page, Row, Section } from '@kit';
import {
  CommonCountEditor,
  CurrencyBar,
  CurrencyCounter,
  Goods,
  GoodsCount,
  GoodsRow,
  GridItem,
  PlayerHead,
} from '@script/ui/widgets';

/**
 * The fields share their names with two nodes of the page, timed and amount.
 */
class Examples extends Component {
  private timed = ref(GridItem);
  /**
   * The node of this name is a GoodsCount, from which the CommonCountEditor is taken.
   */
  private amount = ref(CommonCountEditor);
  start() {
    // 3725 seconds is 1 h 2 min 5 s, so hours, minutes and seconds all have something to show.
    this.timed.setTimer(3725);
    // Sets up the counter with 1 and 40, which is why amount has no entry in the sample.
    this.amount.drugSetData(1, 40);
  }
}

/** The game's own widgets at a glance. */
export default prefab('prefab/Common/Widgets', () => (
  <Page name="widgets" title="百宝图" purse={<CurrencyBar />}>
    <Examples />
    <Card gap={12}>
      <Section text="物品" />
      <Row spread="between" align="start">
        <Goods name="plain" named />
        <Goods name="enough" named />
        <Goods name="short" named />
        <Goods name="treasure" named />
        <Goods name="box" named />
        <Goods name="timed" named />
      </Row>
      <Row spread="between" align="start">
        <Goods name="chosen" isShowSelected />
        <Goods name="shaded" isShowShade />
        <Goods name="dotted" isShowRedDout />
        <Goods name="chip" />
        <Goods name="vip" />
        <Goods name="empty" />
      </Row>
      <GoodsRow name="rewards" />
      <GoodsRow name="small" size={72} gap={6} />
    </Card>
    <Card gap={12}>
      <Section text="数目" />
      <GoodsCount name="amount" self="center" />
      <Row spread="between">
        <CurrencyCounter id={10001} />
        <CurrencyCounter id={70001} />
      </Row>
    </Card>
    <Card gap={12}>
      <Section text="道友" />
      <Row spread="around" h={120}>
        <PlayerHead name="novice" />
        <PlayerHead name="master" />
        <PlayerHead name="friend" size={72} />
        <PlayerHead name="nobody" />
      </Row>
    </Card>
  </Page>
));
/**
 * Each entry shows one state of a widget. enough has 60 of the 60 needed and short 3 of 5, so both
 * sides of the comparison are seen, the equal case included. extraPercent is given once below and
 * once above 100. The nodes empty and nobody are left out on purpose of the data, to show an item
 * and a portrait with nothing in them. Entries without a count, such as dotted, show an item given
 * by its id alone.
 */
export const sample = {
  plain: { id: 10001, count: 128400 },
  enough: { id: 10002, count: 60, needcount: 60 },
  short: { id: 70001, count: 3, needcount: 5 },
  treasure: { id: 60004, star: 4, level: 12, upgrade: 4 },
  box: { id: 80201, count: 3 },
  timed: { id: 80401, count: 2 },
  chosen: { id: 10004, count: 200 },
  shaded: { id: 10006, count: 30 },
  dotted: { id: 20101 },
  chip: { id: 36004, count: 12 },
  vip: { id: 80013 },
  rewards: [
    { id: 10001, count: 300, extraPercent: 20 },
    { id: 10002, count: 5, extraPercent: 120 },
    { id: 12006, count: 40 },
    { id: 30101, count: 20 },
    { id: 50201 },
    { id: 80306 },
  ],
  small: [
    { id: 60004, star: 5, level: 88, upgrade: 6 },
    { id: 80013 },
    { id: 30101, count: 20 },
    { id: 10001, count: 3, needcount: 20 },
    { id: 80304, count: 12 },
  ],
  novice: { headId: 1001, headFrameId: 2001, vipLevel: 6 },
  master: { headId: 1006, headFrameId: 2006, vipLevel: 9 },
  friend: { headId: 1002, headFrameId: 2004, vipLevel: 1 },
};
