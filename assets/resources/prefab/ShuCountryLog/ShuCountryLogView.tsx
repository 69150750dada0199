/*
 * Builds the page on which the player picks a general and lives through that person's life. A
 * counter bar stays on top, and beneath it two full-size columns share one space: Chooser for
 * picking a person and Career for the life in progress. Data shows one column and hides the other,
 * and also changes the counter's icon and number to suit. Rows come from two other layouts,
 * generalsItem for the paged selection and eventItem for the events. The samples sample and living
 * stand for the two states.
 */
import { Button, comp, prefab } from '@engine';
import {
  Btn,
  Card,
  Column,
  FULL,
  IconBtn,
  ListView,
  NameSign,
  Page,
  Pic,
  Rim,
  Rich,
  RoundBtn,
  Row,
  Scroll,
  Section,
  Space,
  Text,
} from '@kit';
import { RecoveryTime } from '@script/ui/Recovery';
import { CurrencyBar, GoodsRow, Price, TsLayout } from '@script/ui/widgets';
import { Traits } from '@script/view/shuCountryLog/LifeTraits';
import { ShuCountryLogView } from '@script/view/shuCountryLog/ShuCountryLogView';
import eventItem, { sample as year } from './eventItem';
import generalsItem, { sample as person } from './generalsItem';

/** plum wine, or while a life is lived the pages that it brings */
const Counter = () => (
  <Row frame="row:dark" h={62} pad={[6, 18, 10, 18]} gap={10}>
    <Pic name="frequencyIcon" w={42} h={42} />
    <Text name="frequency" kind="number" size={24} />
    <RoundBtn name="replenish" sign="plus" w={42} />
    <Space />
    <RecoveryTime name="recover" />
  </Row>
);

/**
 * The evaluate row and the "no" text are alternatives: the first needs a score and title from an
 * earlier life, the second says there is none. Show one of them, never both. The list is paged,
 * with no gap or padding, so that one person fills the view and the card below describes that
 * person.
 */
const Chooser = () => (
  <Column name="choseNode" {...FULL} gap={12}>
    <ListView name="select" cell={generalsItem} paged frame="" gap={0} pad={0} />
    <Card gap={10}>
      <Text name="biography" size={23} wrap />
      <Row name="evaluate" gap={10}>
        <Text kind="small" size={21} text="后世评价：" />
        <Pic name="score" w={46} h={46} />
        <Text name="titles" kind="head" size={25} />
      </Row>
      <Text name="no" kind="small" size={21} text="后世评价：暂无" />
      <Rich name="condition" size={21} color="#4d3824" />
      <Section text="此生所得" />
      <GoodsRow name="lyReward" size={84} spread="center" gap={14} />
    </Card>
    <Row h={104} spread="around">
      <IconBtn name="review" icon="gi:scroll-unfurled/gold" text="人生历程" />
      <Btn name="sweep" text="扫荡" look="jade" />
      <Btn name="startNode" text="入梦" look="red" size="big" />
    </Row>
  </Column>
);

/**
 * One buff slot. The button component makes the whole pill respond to a tap, not just the icon.
 * Slots have no name, so they are told apart by their position in lbBuff.
 */
const Buff = () => (
  <Pic frame="pill" w={62} h={62}>
    {comp(Button)}
    <Pic frame="icon:花" w={46} h={46} />
  </Pic>
);
/**
 * Three buff slots are laid out in advance, starting at 166 to clear the portrait, which ends at
 * 26 + 124 = 150. TsLayout gets a function rather than a finished node, so it can make an event
 * row when it needs one. The scroll area is inset by 32 at top and bottom, leaving room for the
 * page buttons that overhang the letter by 20. Both buttons use the same right-pointing sign,
 * turned by 90 and -90 to point up and down.
 */
const Career = () => (
  <Column name="career" {...FULL} gap={12}>
    <Pic name="scene" h={206}>
      <Rim />
      <Pic name="generalsQuality" w={124} h={124} left={26} bottom={18}>
        <Pic name="generalsIcon" w={100} h={100} x={0} y={0} />
      </Pic>
      <NameSign name="lifeName" size={28} right={26} top={10} />
      <Row name="lbBuff" gap={8} left={166} bottom={20}>
        <Buff />
        <Buff />
        <Buff />
      </Row>
    </Pic>
    <Row frame="row:dark" pad={[10, 18, 16, 18]}>
      <Traits name="propertys" light grow={1} />
    </Row>
    <Pic frame="letter" grow={1}>
      <Scroll name="eventList" left={10} right={10} top={32} bottom={32} pad={[0, 24]}>
        <Column name="events" gap={16}>
          <TsLayout of={() => eventItem()} />
        </Column>
      </Scroll>
      <RoundBtn name="prePage" sign="right" w={52} angle={90} x={0} top={-20} />
      <RoundBtn name="nextPage" sign="right" w={52} angle={-90} x={0} bottom={-20} />
    </Pic>
    <Row h={96} gap={16}>
      <Btn name="endEarly" text="提前结束" look="wood" />
      <Space />
      <Row frame="row:plain" h={58} pad={[0, 18, 4, 18]}>
        <Price name="coin" />
      </Row>
      <Btn name="nextAge" text="下一年" look="red" size="big" w={240} />
    </Row>
  </Column>
);

/**
 * Chooser and Career are both stretched over the growing node, so they would cover each other if
 * shown together.
 */
export default prefab('prefab/ShuCountryLog/ShuCountryLogView', () => (
  <Page
    name="ShuCountryLogView"
    title="前尘录"
    frame="room:library@night"
    gap={12}
    purse={<CurrencyBar name="currencies" />}
  >
    <ShuCountryLogView />
    <Counter />
    <node grow={1}>
      <Chooser />
      <Career />
    </node>
  </Page>
));

/**
 * The choosing state: career is off, recover is on and the counter reads as a fraction. Since a
 * score and title are given, "no" is false.
 */
export const sample = {
  frequencyIcon: 'icon:青梅酒',
  frequency: '3/5',
  recover: true,
  time: 5400,
  career: false,
  select: [person],
  biography: '守关四十年，未放一骑入塞。江湖人说，雁回关有两道城墙，一道是石头，一道姓秦。',
  score: 'seal:S:red',
  titles: '雁回铁壁',
  no: false,
  condition: '实力推荐：2200',
  lyReward: [
    { id: 10001, count: 9600 },
    { id: 10003, count: 1000 },
    { id: 10007, count: 2 },
  ],
};
/**
 * Takes time out of the shared data, because the recovery display it belongs to is off while a
 * life is lived. The underscore name marks the removed value as not used.
 */
const { time: _time, ...both } = sample;
/**
 * The living state, laid over the choosing one, so the order of the spread matters: choseNode
 * false and career true must come after it. The values left over from choosing belong to nodes
 * inside the hidden column. Icon and number now count pages instead of wine, hence a plain "36"
 * and no maximum. The events mix a literal entry with the sample of eventItem, and both have the
 * same two fields.
 */
export const living = {
  ...both,
  frequencyIcon: 'icon:悟道残卷',
  frequency: '36',
  recover: false,
  choseNode: false,
  career: true,
  scene: 'wall:desert:azure:whole@70',
  generalsIcon: 'head:秦远山?calling=general&sex=man&age=elder&quality=3',
  generalsQuality: 'Common/kuang4',
  lifeName: '秦远山',
  propertys: [86, 74, 40, 55, 120],
  events: [
    { age: '【公元168年】零岁', content: '你出生在雁回关下的烽火台里，第一声啼哭惊起了满关的大雁。' },
    year,
  ],
  coin: { id: 10001, num: 520 },
};
