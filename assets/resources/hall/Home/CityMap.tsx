/*
 * Builds the city as one large pannable land: sky, ten ground tiles, water, smoke, buildings,
 * treasury, landmarks, guards, clouds, reward spots and affairs, in that order from back to front.
 * Positions are written from the land's upper left corner with y growing downwards, and the at
 * helper turns them into offsets from the middle with y growing upwards. Anything that moves over
 * a distance is wrapped in a Range large enough for its whole path, because the land decides by
 * that box whether the child may sleep. Buildings, landmarks and sample looks are matched to their
 * ids and grounds purely by array position.
 */
import { CITY, GROUNDS, LAP, TOWN } from '@art/places/city-places';
import { Button, comp, prefab, type Child } from '@engine';
import { FULL, Panning, Pic, Row, Text } from '@kit';
import { ArchitectureID } from '@script/names/enums';
import { RedDot } from '@script/ui/RedDot';
import { Earnings } from '@script/view/building/EarningsView';
import { Affairs } from '@script/view/home/Affairs';
import { CityMap } from '@script/view/home/CityMap';
import { Harvest } from '@script/view/home/Harvest';
import { Landmark } from '@script/view/home/Landmark';
import { LANDMARKS } from '@script/view/home/landmarks';
import { Drift, Flock, Patrol, Waft } from '@script/view/home/life';
import { MineTimer } from '@script/view/home/MineTimer';
import { Treasury } from '@script/view/home/Treasury';
import CityBuilding, { type Ground } from '../../prefab/architecture/CityBuilding';
import ArmyItem from './ArmyItem';

/** what the hall's tabs cover */
const BAR = 106,
  /** how far the icons beneath the head hang over the land */
  ICONS = 180;
/** the ground of each building, from 101 on; the treasury has the one that is left */
const BUILDINGS = [0, 8, 16, 13, 17, 11, 14, 7, 10, 4, 3, 5, 6, 12, 9, 15, 2],
  TREASURY = GROUNDS[1];

/** where the army is rewarded: before the walls of the houses in the middle, since affairs wait in the streets */
const THANKED = [4, 5, 8, 11, 12].map(place => GROUNDS[place]!),
  WALL = 66;

/** places are told from the land's upper left corner */
const at = (x: number, y: number) => ({ x: x - CITY.w / 2, y: CITY.h / 2 - y });
/** a house that is no building of the city: its picture stands on the ground as theirs do */
const House = ({ x, y, w }: Ground, name: string, parts: Child, more: Child) => {
  // The ground point lies 212/246 of the way down the picture and in the middle of its width. For
  // a ground 200 wide, wide is 268 and high about 199.8, so the node's top is about 172.2 above y
  // and its left edge 134 left of x. The remaining 34/246 of the height hangs below the point.
  const wide = w * 1.34,
    high = wide * (246 / 330);
  return (
    <node name={name} w={wide} h={high} left={x - wide / 2} top={y - high * (212 / 246)}>
      {comp(Button)}
      {parts}
      {more}
    </node>
  );
};
/**
 * The negative bottom lets the sign hang 18 below the house it belongs to.
 */
const Plate = (texts: Child) => (
  <Row name="plate" frame="sign" x={0} bottom={-18} h={44} pad={[4, 20]} gap={8}>
    {texts}
  </Row>
);

/**
 * Each tile is larger than its step by LAP in both directions, so it reaches under its right and
 * lower neighbours and no seam opens between them when the land is scaled.
 */
const Tile = (column: number, row: number) => (
  <Pic
    frame={`city:day:${column}:${row}`}
    w={CITY.tile.w + LAP}
    h={CITY.tile.h + LAP}
    left={column * CITY.tile.w}
    top={row * CITY.tile.h}
  />
);
/**
 * The three birds form a wedge: they sit at (0, 0), (-44, 16) and (-88, -32), and shrink from 30
 * to 26 to 22 wide. Their parent has no size and carries the Flock, so they travel as one group.
 */
const Sky = () => (
  <node name="heaven" w={1500} h={900} x={0} top={0}>
    <Pic name="sky" frame="city:day:sky" w={1500} h={900} x={0} y={0} />
    <node name="birds" x={-820} y={150} w={0} h={0}>
      <Flock dx={1700} seconds={38} />
      {[0, 1, 2].map(i => (
        <Pic frame="city:bird" w={30 - 4 * i} h={12 - i} x={-44 * i} y={(i % 2 ? 1 : -1) * 16 * i} />
      ))}
    </node>
  </node>
);
/** The place in which something moves: the land lets both sleep while it is out of view. */
const Range = (x: number, y: number, w: number, h: number, child: Child) => (
  <node w={w} h={h} {...at(x, y)}>
    {child}
  </node>
);
/** the waterfall glitters, the river moves, boats ride on it */
const Water = () => [
  Range(
    750,
    825,
    60,
    280,
    [0, 1, 2, 3].map(i => (
      <Pic frame="fx:streak:white" w={90} h={9} angle={90} x={-18 + 12 * i} y={95} opacity={200}>
        <Waft dy={-190} seconds={1.3} late={0.33 * i} />
      </Pic>
    )),
  ),
  [90, 330, 560, 980, 1180, 1400].map((x, i) => (
    <Pic frame="fx:streak:white" w={110} h={8} {...at(x, 1402 + 16 * (i % 3))} opacity={170}>
      <Waft dx={46} seconds={3.2} late={0.7 * i} />
    </Pic>
  )),
  [
    [190, 1412, 300, 34],
    [1010, 1436, 330, 44],
  ].map(([x, y, way, seconds], i) =>
    Range(
      x! + way! / 2,
      y!,
      way! + 100,
      50,
      <node name="boat" x={-way! / 2} y={0} w={0} h={0}>
        <Drift dx={way!} seconds={seconds!} />
        <Pic frame="city:boat" w={94 - 14 * i} h={40 - 6 * i}>
          <Drift dy={4} seconds={1.4} />
        </Pic>
      </node>,
    ),
  ),
];
/**
 * Three puffs share one path, and their delays of 0, 1.5 and 3 seconds split the 4.5 seconds into
 * equal thirds, which keeps the column of smoke even.
 */
const Smoke = (x: number, y: number) =>
  [0, 1, 2].map(i => (
    <Pic frame="fx:puff:paper" w={34} h={34} {...at(x, y)} scale={0.5} opacity={130}>
      <Waft dx={26} dy={84} seconds={4.5} late={1.5 * i} grows={2.6} />
    </Pic>
  ));
const SOLDIER = { w: 78, h: 66 };
/**
 * Takes the way in land coordinates and makes a box that just holds the soldier at every point of
 * it.
 */
const Guard = (name: string, way: [number, number][]) => {
  // The soldier is anchored at his feet, so his height is added only above the topmost point. For
  // the first guard x runs from 750 to 1230 and y from 1530 to 1730, so top is 1464, foot 1730 and
  // the middle (990, 1597). An empty way would give infinite bounds.
  const [xs, ys] = [way.map(([x]) => x), way.map(([, y]) => y)],
    [left, right] = [Math.min(...xs), Math.max(...xs)],
    [top, foot] = [Math.min(...ys) - SOLDIER.h, Math.max(...ys)],
    [x, y] = [(left + right) / 2, (top + foot) / 2];
  // The way is told again from the middle of the box, with y turned upwards: the first guard's
  // point (750, 1530) becomes (-240, 67). The box is 558 by 266, half a soldier wider on either
  // side than the points themselves.
  return Range(
    x,
    y,
    right - left + SOLDIER.w,
    foot - top,
    <node name="soldier" w={0} h={0}>
      <Patrol way={way.map(([toX, toY]) => [toX - x, y - toY] as const)} />
      <Pic frame={`run:${name}?sex=man&calling=soldier&camp=crimson&quality=1`} {...SOLDIER} ay={0} />
    </node>,
  );
};
/**
 * The range is always 150 wider than its cloud, which equals the distance drifted. The first cloud
 * has its box centred at 330 + 75 = 405 and starts 75 left of that, so it sets out from 330; a
 * negative way starts at the right and drifts left.
 */
const Clouds = () =>
  (
    [
      [330, 815, 150],
      [1130, 1165, -150],
      [450, 1535, 150],
      [1210, 1895, -150],
    ] as const
  ).map(([x, y, way], i) =>
    Range(
      x + way / 2,
      y,
      480 + i * 30,
      110 + i * 10,
      <Pic frame="cloud" w={330 + i * 30} h={110 + i * 10} x={-way / 2} y={0} opacity={150}>
        <Drift dx={way} seconds={26 + 3 * i} />
      </Pic>,
    ),
  );

/**
 * A building's id is Basilika + i, so the order of BUILDINGS must follow the enum: entry 1 holds
 * 8, and the building after Basilika stands on GROUNDS[8]. Landmarks pair with TOWN by index in
 * the same manner, so reordering either list moves houses. Only the landmark named nationalMine
 * gets the opening timer. Reward spots are raised by WALL, since a smaller y lies higher on the
 * land.
 */
export default prefab('hall/Home/CityMap', () => (
  <node name="land" {...FULL} bottom={BAR}>
    <Panning least={0.6} most={1.6} headroom={ICONS} />
    <CityMap />
    <Harvest />
    <node name="content" w={CITY.w} h={CITY.h} x={0} y={0}>
      <Sky />
      {[0, 1, 2, 3, 4].flatMap(row => [Tile(0, row), Tile(1, row)])}
      {Water()}
      {[Smoke(1172, 1330), Smoke(236, 1770), Smoke(1395, 1700), Smoke(420, 2235), Smoke(1120, 2230)]}
      {BUILDINGS.map((ground, i) => (
        <CityBuilding
          name={`building_${ArchitectureID.Basilika + i}`}
          ground={GROUNDS[ground]}
          training={ArchitectureID.Basilika + i === ArchitectureID.Martialart}
        />
      ))}
      {House(TREASURY, 'guoKuNode', <Treasury earnings="EarningsView" />, [
        <Pic name="house" frame="building:treasury:3" {...FULL} />,
        Plate([
          <Text kind="light" size={22} text="国库" />,
          <Text name="taps" kind="number" size={19} color="#ffd985" />,
        ]),
        <Earnings templateType={ArchitectureID.Treasury} x={56} y={46} />,
      ])}
      {LANDMARKS.map(({ name, redDot, ...landmark }, i) =>
        House(TOWN[i]!, name, <Landmark {...landmark} />, [
          <Pic name="picture" {...FULL} />,
          Plate([
            <Text name="words" kind="light" size={22} />,
            redDot && (
              <Pic name={`red_${redDot}`} frame="Common/red_dian" w={26} h={26} right={-4} top={-8}>
                <RedDot />
              </Pic>
            ),
          ]),
          name === 'nationalMine' && (
            <node name="opening" x={0} y={70} w={160} h={60}>
              <MineTimer />
              <node name="anim_fire" x={0} y={-66} w={0} h={0} />
              <Row frame="pill" h={34} pad={[2, 14]} x={0} y={16}>
                <Text name="lab_disparkTime" kind="number" size={18} />
              </Row>
            </node>
          ),
        ]),
      )}
      {Guard('城卫甲', [
        [750, 1530],
        [750, 1730],
        [900, 1600],
        [1080, 1690],
        [1230, 1690],
      ])}
      {Guard('城卫乙', [
        [750, 2300],
        [640, 2345],
        [500, 2430],
        [330, 2450],
      ])}
      {Guard('城卫丙', [
        [420, 1280],
        [600, 1290],
        [900, 1290],
        [1080, 1280],
      ])}
      {Clouds()}
      {THANKED.map(({ x, y }) => (
        <ArmyItem {...at(x, y - WALL)} />
      ))}
      <node name="eventVss" w={0} h={0}>
        <Affairs />
      </node>
    </node>
  </node>
));
/**
 * Seventeen looks in the same order as BUILDINGS; the repeated entries are separate buildings of
 * one kind, such as the two farms at 5 and 6.
 */
const LOOKS = [
  ['great-hall', '君王殿'],
  ['workshop', '工坊'],
  ['mint', '铸币厂'],
  ['wharf', '码头'],
  ['pottery', '陶坊'],
  ['farm', '农田'],
  ['farm', '农田'],
  ['lumber', '伐木场'],
  ['lumber', '伐木场'],
  ['quarry', '采石场'],
  ['quarry', '采石场'],
  ['mine', '铁矿场'],
  ['mine', '铁矿场'],
  ['house', '民居'],
  ['warehouse', '仓库'],
  ['market', '集市'],
  ['drill-ground', '演武场'],
];
/**
 * Keys are the names of nodes within the building cell, and false switches off the marks for a
 * locked or waiting building.
 */
const building = ([art, name]: string[]) => ({
  jzIcon: `building:${art}:2`,
  jzName: `${name} Lv12`,
  beforeIcon: false,
  isUnlock: false,
  redDot: false,
});
/**
 * Produces the same building_ names as the layout, so each look reaches its own cell.
 */
export const sample = Object.fromEntries(
  LOOKS.map((look, i) => [`building_${ArchitectureID.Basilika + i}`, building(look)]),
);
