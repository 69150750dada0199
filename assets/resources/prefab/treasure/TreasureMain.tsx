/*
 * Builds the weapon screen in layers: a painted room, a page holding the stage and the training
 * card, then an empty notice and a title picture on top. The stage shows the weapon, and the tabs
 * beneath it switch three training parts inside one card. TreasureFacts sits under a node called
 * facts, as in WeaponDetails, and several names below it recur there, so rename them in both.
 */
import { comp, List, prefab } from '@engine';
import {
  Card,
  Column,
  Empty,
  FULL,
  IconBtn,
  NameSign,
  Page,
  Painting,
  Pic,
  RoundBtn,
  Row,
  StarRow,
  Tabs,
  Text,
} from '@kit';
import { Rolling } from '@script/ui/RollingNumber';
import { CurrencyBar } from '@script/ui/widgets';
import { TreasureFacts } from '@script/view/treasure/TreasureFacts';
import { TreasureMain } from '@script/view/treasure/TreasureMain';
import { TreasureBonds } from '@script/view/treasure/TreasureSkills';
import TreasureIntensify, { sample as forging } from './parts/TreasureIntensify';
import TreasureStarUpPart from './parts/TreasureStarUpPart';
import TreasureStrengthPart from './parts/TreasureStrengthPart';
import TreasureStand from './TreasureStand';

/**
 * Order matters here: the altar comes before the stands and the texts and arrows after them, so
 * the weapon stands on the altar and the arrows stay on top. Insets of -22 make the paged list 44
 * wider than the stage. In the bottom row the left and right groups both grow, which keeps the
 * stars in the middle.
 */
const Stage = () => (
  <node name="facts" grow={1}>
    <TreasureFacts />
    <Pic frame="altar" w={440} h={138} x={0} bottom={66} />
    <node name="stands" left={-22} right={-22} top={0} bottom={90}>
      {comp(List, { cell: TreasureStand, paged: true, axes: 'x' })}
    </node>
    <node name="lvUpAnim" x={0} y={40} />
    <Column left={0} top={8} gap={8} align="center">
      <NameSign name="treasureName" size={40} />
      <Text name="forgeLevel" kind="number" size={30} />
      <Pic name="grade" w={84} h={42} />
    </Column>
    <Column right={0} top={8} gap={10} align="center">
      <TreasureBonds />
      <IconBtn name="bookBtn" icon="gi:spell-book/gold" text="图鉴" look="red" />
    </Column>
    <RoundBtn name="leftBtn" sign="left" w={58} left={0} bottom={110} />
    <RoundBtn name="rightBtn" sign="right" w={58} right={0} bottom={110} />
    <Column frame="row:dark" left={0} right={0} bottom={0} pad={[10, 22, 14, 22]} gap={4}>
      <Row>
        <Row gap={6} grow={1}>
          <Pic frame="gi:crossed-swords/gold" w={32} h={32} />
          <Rolling name="combat" kind="number" size={27} color="gold" />
        </Row>
        <StarRow name="stars" size={34} />
        <Row gap={0} grow={1} spread="end">
          <Text kind="light" text="佩戴者：" />
          <Text name="wearer" kind="light" underline />
        </Row>
      </Row>
      <Text name="legend" kind="light" size={21} self="center" />
    </Column>
  </node>
);
/**
 * Tabs match the children of parts by position: 强化 is TreasureIntensify, 精炼 is
 * TreasureStrengthPart and 铸灵 is TreasureStarUpPart. The card is fixed at 446, so a part has to
 * fit that height, while the stage takes the rest.
 */
export default prefab('prefab/treasure/TreasureMain', () => (
  <node name="TreasureMain" {...FULL} w={750} h={1334}>
    <TreasureMain />
    <Painting frame="room:treasury" />
    <Page name="page" title="" help={false} frame="" purse={<CurrencyBar />}>
      <Column name="content" grow={1} gap={14}>
        <Stage />
        <Tabs name="tabs" items={['强化', '精炼', '铸灵']} panels="parts" />
        <Card h={446}>
          <Column name="parts" grow={1}>
            <TreasureIntensify />
            <TreasureStrengthPart />
            <TreasureStarUpPart />
          </Column>
        </Card>
      </Column>
    </Page>
    <Empty
      name="empty"
      icon="gi:locked-chest/gold"
      text="藏珍阁中尚无神器，征战途中常有神器出世"
      x={0}
      y={0}
    />
    <Pic name="titleSprite" w={110} h={56} left={92} top={22} />
  </node>
));
/**
 * Most keys lie flat however deep their node is. The part's data is nested under its own name,
 * since a name such as finished occurs in all three parts.
 */
export const sample = {
  titleSprite: 'word:强化',
  empty: false,
  stands: [{ weaponId: 60030 }],
  treasureName: '赤霄剑',
  forgeLevel: '+137',
  grade: 'label:精品:violet',
  skills: { weaponId: 60030, star: 3 },
  combat: 10670,
  stars: 3,
  wearer: '沈听澜',
  legend: '赤云为鞘，长霄为锋，斩过真龙，也斩过天命。',
  TreasureIntensify: forging,
};
