/*
 * Assembles the home screen: the city map with a head bar, two columns of doors, a task row, a
 * chat row and the bottom tabs around it. The City component listens to the map and remembers the
 * kind of the hall last tapped. The sample feeds both the overlays and the map, whose value is an
 * hour and a list of halls, and a second sample shows the same city by night.
 */
import { Button, comp, Component, prefab, ref, refs } from '@engine';
import { Avatar, Bar, Column, Dot, FULL, IconBtn, Money, Pic, Rich, Row, Tag, Text } from '@kit';
import { who } from '../cast';
import Map, { CityMap, type HallData } from './CityMap';

/**
 * The order is the order on screen, and Tab draws the first entry as the current one. The const
 * assertion keeps the pairs as tuples, so text and icon are both known to be present when they are
 * destructured.
 */
const TABS = [
  ['主城', 'gi:pagoda'],
  ['弟子', 'gi:meditation'],
  ['征战', 'gi:crossed-swords'],
  ['行囊', 'gi:knapsack'],
  ['宗盟', 'gi:tower-flag'],
] as const;

class City extends Component {
  map = ref(CityMap);
  tabs = refs(Button);
  /**
   * Empty until a hall is tapped, then the kind of the latest one, such as 'library'.
   */
  opened = '';
  onLoad() {
    // The map looks onHall up at the moment of the tap, so it makes no difference whether this
    // runs before or after the map receives its halls.
    this.map.onHall = kind => {
      this.opened = kind;
    };
  }
}
/**
 * The two Money entries carry no name here; the sample addresses them by the paths head/stone and
 * head/jade, which end in the coin.
 */
const Head = () => (
  <Pic name="head" frame="topbar" left={0} right={0} top={0} h={164}>
    <Avatar name="who" size={108} left={20} top={14} />
    <Column left={146} top={14} w={230} gap={5}>
      <Row gap={8}>
        <Text name="player" kind="light" size={26} bold />
        <Tag name="rank" look="gold" />
      </Row>
      <Row gap={6}>
        <Pic frame="gi:crossed-swords/gold" w={30} h={30} />
        <Text name="power" kind="number" size={24} color="gold" />
      </Row>
      <Bar name="growth" h={20} look="gold" />
    </Column>
    <Row right={14} top={20} gap={8}>
      <Money coin="stone" bar />
      <Money coin="jade" bar />
    </Row>
  </Pic>
);
/**
 * The dot is optional, so an entry may have three or four parts, and a missing one reaches IconBtn
 * as undefined.
 */
type Door = [text: string, icon: string, look: 'gold' | 'red' | 'jade' | 'wood', dot?: boolean];
/**
 * Pass either left or right to choose the edge the column hangs from. The top of 178 leaves a gap
 * of 14 under the head, which is 164 high.
 */
const Doors = (p: { name: string; left?: number; right?: number; doors: Door[] }) => (
  <Column name={p.name} gap={6} left={p.left} right={p.right} top={178}>
    {p.doors.map(([text, icon, look, dot]) => (
      <IconBtn text={text} icon={icon} look={look} dot={dot} w={76} />
    ))}
  </Column>
);
/**
 * Index 0 is the current tab: a red medal 102 wide and raised to 26, with a gold icon, against a
 * wooden one 84 wide at 14 with a paper icon. So 'gi:pagoda' becomes 'gi:pagoda/gold' and
 * 'gi:meditation' becomes 'gi:meditation/paper'. The choice is made while the tree is built and
 * does not follow later taps.
 */
const Tab = (text: string, icon: string, i: number) => (
  <node name={text} grow={1} h={128}>
    {comp(Button)}
    <Pic frame={i ? 'medal:wood' : 'medal:red'} w={i ? 84 : 102} h={i ? 84 : 102} y={i ? 14 : 26}>
      <Pic frame={`${icon}/${i ? 'paper' : 'gold'}`} w={i ? 54 : 68} h={i ? 54 : 68} y={1} />
    </Pic>
    <Text kind="number" font="body" size={24} color={i ? '#ecd9b0' : 'gold'} text={text} y={-44} />
    <Dot right={22} top={i ? 6 : -6} active={i === 1 || i === 2} />
  </node>
);

/**
 * The lower bars are stacked by hand. The bottom bar ends at 132, the chat row spans 138 to 182
 * and the task row begins at 186, so a change in one height means moving the rows above it.
 */
export default prefab('city', () => (
  <node name="city" w={750} h={1334}>
    <City />
    <Map />
    <Head />
    <Doors
      name="left"
      left={8}
      doors={[
        ['签到', 'gi:calendar/paper', 'jade', true],
        ['庆典', 'gi:lotus/red', 'gold', true],
        ['明月令', 'gi:moon/gold', 'wood'],
      ]}
    />
    <Doors
      name="right"
      right={8}
      doors={[
        ['书信', 'gi:envelope/paper', 'jade', true],
        ['天榜', 'gi:trophy/gold', 'wood'],
        ['坊市', 'gi:shop/gold', 'red'],
        ['竞技', 'gi:sword-clash/paper', 'wood', true],
      ]}
    />
    <Row name="task" frame="row:dark" left={12} bottom={186} h={72} pad={[6, 20, 10, 14]} gap={10}>
      {comp(Button)}
      <Pic frame="gi:scroll-unfurled/gold" w={48} h={48} />
      <Text name="taskTitle" kind="light" size={22} />
      <Text name="taskDone" kind="number" size={20} color="#a8e0a0" />
    </Row>
    <Row name="chat" frame="pill" left={12} right={12} bottom={138} h={44} reach={6} pad={[2, 18]} gap={8}>
      {comp(Button)}
      <Tag look="jade" text="天下" />
      <Rich name="said" size={20} color="#f6e6c2" grow={1} />
    </Row>
    <Pic name="bottom" frame="bottombar" left={0} right={0} bottom={0} h={132}>
      <Row name="tabs" {...FULL} gap={0} pad={[0, 14]}>
        {TABS.map(([text, icon], i) => Tab(text, icon, i))}
      </Row>
    </Pic>
  </node>
));

/**
 * Leave level out for a building site and income out where nothing waits to be collected; the map
 * then shows no income bubble.
 */
const hall = (
  kind: string,
  title: string,
  stage: HallData['stage'],
  level?: number,
  income?: string,
): HallData => ({
  kind,
  title,
  stage,
  level,
  income,
});
/**
 * The order matters: the map gives entry i to building plot i, so moving an entry moves that
 * building to another place. There must be at least as many entries as plots.
 */
const halls = [
  hall('great-hall', '凌霄殿', 3, 12),
  hall('library', '藏经阁', 3, 11),
  hall('watchtower', '观星台', 2, 8),
  hall('alchemy', '炼丹房', 2, 9, 'experience'),
  hall('drill-ground', '演武场', 3, 10),
  hall('treasury', '聚宝楼', 3, 10, 'spirit-stone'),
  hall('bridal', '红颜阁', 2, 7),
  hall('smithy', '铸剑坊', 2, 8, 'iron'),
  hall('recruit-camp', '招贤馆', 3, 9),
  hall('nursery', '育英堂', 'site'),
  hall('farm', '灵田', 3, 11, 'grain'),
  hall('stables', '御兽苑', 2, 6),
  hall('inn', '醉仙居', 3, 9),
  hall('lumber', '伐木场', 2, 7, 'wood'),
  hall('quarry', '采石场', 2, 7),
  hall('market', '坊市', 3, 10),
  hall('mine', '灵矿', 3, 8),
  hall('gate', '山门', 3, 12),
];
/**
 * The growth pair is the current amount and the full one, here 6820 of 10000 or about 68 percent.
 */
export const sample = {
  map: { hour: 'day', halls },
  who: { who: who('云中鹤'), ring: 4, level: 35 },
  player: '云中鹤',
  rank: '元婴',
  power: 1284000,
  growth: [6820, 10000],
  'head/stone': 128400,
  'head/jade': 3260,
  taskTitle: '主线　招收三名弟子',
  taskDone: '2/3',
  said: '<color=#ffd985>谢流萤</c>：今晚戌时秘境开启，尚缺两位丹修',
};
/**
 * Shares the halls array with the day sample, so neither may change it in place. The map derives
 * the night pictures from the hour.
 */
export const night = { ...sample, map: { hour: 'night', halls } };
