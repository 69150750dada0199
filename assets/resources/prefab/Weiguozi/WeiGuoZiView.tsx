/*
 * Builds the chapter map page: a chapter title between two arrows, a row of camp bonuses, a
 * scrolling map of stages, and a stamina bar above the footer buttons. PLACES gives each stage its
 * spot on a map SKY high, and SectionCityItem draws it. Stage nodes start inactive, so they stay
 * hidden until something turns them on.
 */
import { comp, Graphics, prefab } from '@engine';
import { Btn, IconBtn, Page, Pic, Rich, RoundBtn, Row, Scroll, Space, Text } from '@kit';
import { RecoveryTime } from '@script/ui/Recovery';
import { CurrencyBar } from '@script/ui/widgets';
import { WeiGuoZiView } from '@script/view/Weiguozi/WeiGuoZiView';
import SectionCityItem, { stage } from './SectionCityItem';

/** the first stage at the foot */
const SKY = 1180,
  PLACES = [
    [-190, -455],
    [150, -330],
    [-130, -130],
    [200, 40],
    [-170, 210],
    [90, 430],
  ] as const;

/**
 * Space takes up the slack between the icons on the left and the two wide buttons on the right.
 */
const Footer = () => (
  <Row grow={1} gap={14}>
    <IconBtn name="rankBtn" icon="gi:trophy/gold" text="排行榜" />
    <IconBtn name="shopBtn" icon="gi:shop/gold" text="商店" look="jade" />
    <IconBtn name="stageShopBtn" icon="gi:heaven-gate/gold" text="升仙台" look="jade" />
    <Space />
    <Btn name="sweepBtn" text="扫荡" look="jade" w={180} />
    <Btn name="attackBtn" text="讨伐" look="red" w={180} />
  </Row>
);
/**
 * Holds two separate counts: mobility with its add button and recovery time, and, past the Space,
 * the stars earned. The `ready` dot starts inactive.
 */
const Stamina = () => (
  <Row frame="row:dark" h={62} pad={[6, 18, 10, 20]} gap={10}>
    <Pic frame="gi:lightning-trio/gold" w={32} h={32} />
    <Text name="mobility" kind="number" size={24} />
    <Pic name="ready" frame="dot" w={18} h={18} active={false} />
    <RoundBtn name="addBtn" sign="plus" w={42} />
    <RecoveryTime name="recovery" />
    <Space />
    <Pic frame="star:gold" w={32} h={32} />
    <Text name="starNum" kind="number" color="gold" size={24} />
  </Row>
);

/**
 * Array.from walks the string by character, so it makes four Rich lines, and the letters
 * themselves go unused. In the map, `sky` with its Graphics precedes `cells`, so what is drawn
 * there lies under the buildings. Positions count from the middle: the lowest stage is at -455 and
 * half its height is 118, so it ends at -573, inside the -590 that half of SKY allows. Moving a
 * stage further out calls for a larger SKY.
 */
export default prefab('prefab/Weiguozi/WeiGuoZiView', () => (
  <Page
    name="WeiGuoZiView"
    title="星图秘境"
    frame="heavens"
    gap={10}
    purse={<CurrencyBar />}
    footer={<Footer />}
  >
    <WeiGuoZiView />
    <node h={74}>
      <RoundBtn name="leftBtn" sign="left" w={58} left={0} y={0} />
      <Row frame="streamer:violet" w={420} h={74} x={0} y={0} spread="center" pad={[0, 50, 12, 50]}>
        <Text name="chapterName" kind="title" size={36} />
      </Row>
      <RoundBtn name="rightBtn" sign="right" w={58} right={0} y={0} />
    </node>
    <Row frame="row:dark" h={58} pad={[6, 18, 10, 18]} gap={12}>
      <Text kind="light" size={20} text="阵营加成：" />
      <Space />
      <Row name="effects" gap={12}>
        {Array.from('魏蜀吴群', () => (
          <Rich size={20} light />
        ))}
      </Row>
    </Row>
    <Scroll name="map" grow={1}>
      <node h={SKY}>
        <node name="sky" x={0} y={0}>
          {comp(Graphics)}
        </node>
        <node name="cells" x={0} y={0}>
          {PLACES.map(([x, y]) => (
            <SectionCityItem x={x} y={y} active={false} />
          ))}
        </node>
      </node>
    </Scroll>
    <Stamina />
  </Page>
));
/**
 * Six `cells` match the six PLACES in order, so stage 4, the chosen one, stands at [200, 40].
 * Their stars, 3 + 3 + 2 + 2 + 1 + 0, add up to the 11 in `starNum`.
 */
export const sample = {
  chapterName: '青龙之章',
  starNum: '11',
  effects: [
    '魏: 战力<color=#6BDB26>20%</color>',
    '蜀: 战力<color=#6BDB26>10%</color>',
    '吴: 战力<color=#FF5370>0%</color>',
    '群: 战力<color=#FF5370>-10%</color>',
  ],
  mobility: '8/10',
  recovery: true,
  time: 1391,
  cells: [
    stage(1, '青龙星门', 3),
    stage(2, '青龙流火台', 3),
    stage(3, '青龙浮光桥', 2),
    stage(4, '青龙无声殿', 2, true),
    stage(5, '青龙双月湖', 1),
    stage(6, '青龙星核', 0),
  ],
};
