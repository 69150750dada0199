/*
 * Builds the campaign screen, where a column of marchers crosses a painted landscape towards a
 * city gate. Land holds the scenery and, through Road, the people and effects; Head shows the
 * progress and its stops, Panel the costs, strengths and buttons, and Events the encounters. FOOT
 * and PANEL are shared measures that stack these parts from the bottom up, so a change to either
 * moves several of them. Many nodes start without a picture or text and are filled by name.
 */
import { comp, prefab, Skeleton } from '@engine';
import {
  Bar,
  Btn,
  Check,
  Column,
  FULL,
  IconBtn,
  Inset,
  Pic,
  Rich,
  RoundBtn,
  Row,
  RowOf,
  Space,
  Text,
} from '@kit';
import { Feature } from '@script/names/enums';
import { CurrencyBar, GoodsRow } from '@script/ui/widgets';
import { AutoMarch } from '@script/view/mainChallenge/AutoMarch';
import { ChallengeInstance } from '@script/view/mainChallenge/ChallengeInstance';
import { CityGate } from '@script/view/mainChallenge/CityGate';
import { CommanderTalk } from '@script/view/mainChallenge/CommanderTalk';
import { Landscape } from '@script/view/mainChallenge/Landscape';
import { Column as Marchers } from '@script/view/mainChallenge/Marchers';
import { MarchProgress } from '@script/view/mainChallenge/MarchProgress';
import { MarchReport } from '@script/view/mainChallenge/MarchReport';
import { Roadside } from '@script/view/mainChallenge/Roadside';
import { EsteemRing } from '@script/view/rewardarmy/item/rewardArmyItem';
import { TaskStrip } from '@script/view/task/TaskStrip';

/** above the tabs of the hall, and the panel with all that is pressed */
const FOOT = 102,
  PANEL = 392,
  /** a layer of the land as it is painted */
  LAYER = { w: 1440, h: 480 };

/**
 * The two pictures are centred at 720 and 2160 and are 1441 wide on a 1440 step, so they overlap
 * by one unit and no seam shows between them. Together they make a strip 2880 long.
 */
const Layer = (name: string) => (
  <node name={name}>
    {[0, 1].map(i => (
      <Pic w={LAYER.w + 1} h={LAYER.h} x={(i + 0.5) * LAYER.w} />
    ))}
  </node>
);
/**
 * The skeleton is attached without any data, so the animation has to be set on the named node at
 * run time.
 */
const Effect = ({ name, y = 0, scale = 1 }: { name: string; y?: number; scale?: number }) => (
  <node name={name} y={y} scale={scale}>
    {comp(Skeleton)}
  </node>
);
/**
 * Width is fixed and height is not, so longer words make the bubble taller. With 22 of padding on
 * both sides, 286 units remain for the text.
 */
const Talk = () => (
  <node name="talk" x={40} y={242}>
    <CommanderTalk />
    <Row name="bubble" frame="bubble:left" w={330} pad={[14, 22, 22, 22]} ay={0}>
      <Rich name="words" size={21} grow={1} />
    </Row>
  </node>
);
/**
 * Each pair is a soldier's place on the ground. The picture is raised by 54, and z is the negated
 * y, so whoever stands lower is drawn nearer: the third soldier, at y -14, gets z 14, while the
 * second, at 30, gets -30.
 */
const Front = () => (
  <node name="front">
    <node name="defenders">
      {[
        [-62, 26],
        [48, 30],
        [-98, -14],
      ].map(([x, y], i) => (
        <Pic
          frame={`idle:soldier-${i}?sex=man&calling=soldier&camp=iron&left=1`}
          w={150}
          h={127}
          x={x}
          y={y! + 54}
          z={-y!}
        />
      ))}
      <Pic name="leader" w={212} h={180} x={-20} y={72} />
    </node>
    <Effect name="fire" y={150} />
    <Bar name="health" look="red" w={170} h={18} x={-30} y={220} />
  </node>
);
/**
 * Marchers is the Column of its own module, renamed on import because Column here means the kit's
 * layout. The fireball comes last, so it flies over the defenders and the marchers.
 */
const Road = () => (
  <node name="road">
    <Front />
    <node name="roadside">
      <Roadside />
      <Pic name="purse" frame="light:gold" w={130} h={130} y={46}>
        <Pic frame="icon:锦囊" w={78} h={78} />
      </Pic>
      <Effect name="chest" y={70} scale={0.5} />
      <Pic name="stranger" w={200} h={170} y={72} />
      <Effect name="burst" y={60} />
    </node>
    <Marchers />
    <Talk />
    <Effect name="fireball" y={110} />
  </node>
);
/**
 * The bottom edge lies at 102 + 392 - 10 = 484, ten units below the panel's top, so the panel
 * covers the joint. clip cuts off the layers, which are wider than the screen. Road stands between
 * the two pictures of the gate, behind and before, so that people pass through it; keep that
 * order. The warning is present but fully transparent at first.
 */
const Land = () => (
  <node name="land" left={0} right={0} top={0} bottom={FOOT + PANEL - 10} clip>
    <Landscape />
    <CityGate />
    <node name="layers">{['far', 'middle', 'near'].map(Layer)}</node>
    <Pic name="behind" w={420} h={480} y={0} />
    <Road />
    <Pic name="before" w={420} h={480} y={0} />
    <node name="warning" x={0} y={74} opacity={0}>
      <Pic frame="streamer:red" w={520} h={92} />
      <Text kind="title" size={46} text="敌军当前" y={6} />
    </node>
  </node>
);

/** each stands at the end of its part of the way */
const Stop = () => (
  <node grow={1} h={70}>
    <Pic name="mark" w={26} h={26} right={-13} y={0} />
    <Pic name="kind" w={54} h={54} right={-27} y={-38} />
  </node>
);
/**
 * The bar and the row of stops share their left and right edges, and the row has no gap, so equal
 * cells put four stops at 25, 50, 75 and 100% of the bar. Any gap would shift them away from the
 * true positions.
 */
const Head = () => (
  <Column left={14} right={14} top={14} gap={12}>
    <Row>
      <RoundBtn name="backBtn" sign="back" w={66} />
      <Space />
      <CurrencyBar ids={[10004, 10001]} />
    </Row>
    <Column name="progress" frame="row:dark" h={132} pad={[10, 40, 14, 40]} gap={8}>
      <MarchProgress />
      <Text name="title" kind="light" bold size={24} align="center" />
      <node h={24}>
        <Bar name="bar" look="gold" left={0} right={0} h={18} y={0} />
        <RowOf name="stops" left={0} right={0} y={0} gap={0} of={Stop} />
      </node>
    </Column>
    <TaskStrip self="start" here={Feature.Campaign} />
  </Column>
);

/**
 * The card reaches 6 units past the screen on both sides. siegeBtn and atGate start inactive
 * beside goBtn, since the row serves both the march and the siege.
 */
const Panel = () => (
  <Column
    name="panel"
    frame="card"
    left={-6}
    right={-6}
    bottom={FOOT}
    h={PANEL}
    pad={[24, 28, 36, 28]}
    gap={14}
  >
    <MarchReport />
    <Column gap={6}>
      <Row gap={8}>
        <Text size={22} text="军费：" />
        <Pic name="coin" w={34} h={34} />
        <Text name="cost" kind="value" />
        <Text name="lasts" kind="small" />
        <Space />
        <Text name="rate" kind="small" />
      </Row>
      <Row gap={8}>
        <Text name="combat" size={22} />
        <Space />
        <Text name="enemy" size={22} bold />
      </Row>
    </Column>
    <Inset h={104} pad={[8, 20, 8, 20]}>
      <Row>
        <Column gap={2}>
          <Text name="prizeName" size={22} bold />
          <Text kind="small" text="可启宝箱" />
        </Column>
        <Space />
        <GoodsRow name="prize" size={82} />
      </Row>
    </Inset>
    <Row name="auto" gap={20}>
      <AutoMarch />
      <Column gap={0} w={180} h={112}>
        <Check name="tgAuto" text="自动行军" />
        <Check name="tgQuick" text="一键行军" />
      </Column>
      <Btn name="siegeBtn" text="攻城" look="red" size="big" w={200} active={false} />
      <Space />
      <Btn name="goBtn" text="行军" look="red" size="big" />
      <Pic name="atGate" frame="streamer:wood" w={272} h={70} active={false}>
        <Text kind="title" size={32} text="兵临城下" y={4} />
      </Pic>
    </Row>
  </Column>
);
/**
 * Sits 14 units above the panel. The hint arrow is 50 high and placed 52 above the node's top,
 * which leaves a gap of 2; it starts inactive.
 */
const Events = () => (
  <node name="events" right={20} bottom={FOOT + PANEL + 14} w={90} h={110}>
    <IconBtn name="eventBtn" text="奇遇" icon="gi:scroll-unfurled/gold" w={78} look="jade" x={0} y={0} />
    <Pic frame="badge" w={36} h={36} right={0} top={0}>
      <Text name="eventNum" kind="number" size={20} outline="" />
    </Pic>
    <Pic name="hint" frame="caret:gold" w={50} h={50} x={0} top={-52} active={false} />
  </node>
);

/**
 * gate holds the name of the land node, so the two must be renamed together. The esteem ring
 * starts 130 from the right, past the events node, which ends at 110.
 */
export default prefab('hall/ChallengeInstance', () => (
  <node name="ChallengeInstance" {...FULL}>
    <ChallengeInstance gate="land" />
    <Pic frame="shade" {...FULL} />
    <Land />
    <Head />
    <Panel />
    <Events />
    <EsteemRing name="esteem" right={130} bottom={FOOT + PANEL + 16} />
  </node>
));
/**
 * Only the mark depends on isReached; the kind picture is the same before and after. stop(2, true)
 * gives zx_27 and event_2.
 */
const stop = (kind: number, isReached = false) => ({
  mark: `MainChallenge/${isReached ? 'zx_27' : 'zx_26'}`,
  kind: `MainChallenge/event_${kind}`,
});
/**
 * layers lists far, middle and near in the order Land creates them, with the same picture twice
 * for the two halves of a layer. bar is a fraction: 0.4 lies past the first stop at 0.25 and short
 * of the second at 0.5, which is why only the first stop is reached.
 */
export const sample = {
  layers: ['far', 'middle', 'near'].map(layer => Array(2).fill(`march:bamboo:${layer}`)),
  behind: 'rampart:azure:behind',
  before: 'rampart:azure:before',
  health: 1,
  leader: 'idle:守将?sex=man&calling=general&camp=azure&left=1',
  marchers: [
    '沈听澜?sex=woman&quality=4',
    '季疏影?sex=man&calling=archer&quality=3',
    ...['甲', '乙', '丙'].map(name => `${name}?sex=man&calling=soldier&camp=crimson`),
  ].map(who => [`idle:${who}`]),
  roadside: false,
  title: '青竹渡　云岭城',
  taskRt: '征战通关1-3<color=#ffffff>(0/1)</color>',
  bar: 0.4,
  stops: [stop(2, true), stop(3), stop(4), stop(1)],
  prizeName: '攻克 青竹渡',
  prize: [
    { id: 10002, count: 20 },
    { id: 70001, count: 2 },
  ],
  coin: 'icon:铜币',
  cost: '1280',
  lasts: '尚可行67步　每秒+128',
  rate: '军费损耗：100%',
  combat: '当前战力：8.65万',
  enemy: '守军战力：7.92万',
  eventNum: '3',
};
/**
 * The same screen at the city gate. The overrides follow the spread so that they win: the siege
 * button and the banner replace the march button.
 */
export const siege = { ...sample, tgQuick: false, siegeBtn: true, goBtn: false, atGate: true };
