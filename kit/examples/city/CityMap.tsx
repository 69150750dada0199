/*
 * Draws the home city as a large land that can be panned and zoomed, with buildings on fixed
 * plots, a distant sky and drifting clouds. Setting the value hands each plot its hall data, wires
 * the taps to the two callbacks and then switches the pictures to the given hour. Scrolling shifts
 * the sky and rescales the name plates. The owner assigns the callbacks, and each may stay null.
 */
import { Button, comp, Component, Label, prefab, ref, refs, Sprite, tween, type Node } from '@engine';
import { FULL, Panning, Pic, Row, Text } from '@kit';
import { CITY, GROUNDS } from '@art/places/city-places';

export type Hour = 'day' | 'dusk' | 'night';
export interface HallData {
  /** the art's name of the building */
  kind: string;
  title: string;
  /** 1 to 3, or a building site */
  stage: number | 'site';
  /**
   * Needed for stages 1 to 3, where the plate prints it; a building site shows a fixed text
   * instead.
   */
  level?: number;
  /** what waits to be collected: the name of a currency */
  income?: string;
}
/** building pictures are 330 × 246 and stand on y = 212 */
const PICTURE = { w: 330, h: 246, foot: 212 };

class Hall extends Component {
  picture = ref(Sprite);
  title = ref(Label);
  level = ref(Label);
  bubble = ref(Button);
  coin = ref(Sprite);
  set value({ kind, title, stage, level, income }: HallData) {
    // Written without any time of day, for example 'building:alchemy:2'; CityMap adds the suffix
    // afterwards.
    this.picture.frame = `building:${kind}:${stage}`;
    this.title.text = title;
    this.level.text = stage === 'site' ? '建造中' : `${level} 级`;
    // A missing or empty income hides the bubble and leaves the old coin picture in place, unseen.
    this.bubble.node.active = !!income;
    if (income) this.coin.frame = 'currency:' + income;
  }
}
const HallAt = ({ x, y, w }: (typeof GROUNDS)[number]) => {
  // Makes the building 1.34 times as wide as its plot and sets its foot on the plot's y. A plot
  // 200 wide gives k = 268 / 330, about 0.812, so the picture is 268 by 200, starting 134 left of
  // x and 172 above y.
  const k = (w * 1.34) / PICTURE.w;
  return (
    <node
      name="hall"
      w={PICTURE.w * k}
      h={PICTURE.h * k}
      left={x - (PICTURE.w * k) / 2}
      top={y - PICTURE.foot * k}
    >
      {comp(Button)}
      {comp(Hall)}
      <Pic name="picture" {...FULL} />
      <Row name="plate" frame="sign" x={0} bottom={-18} h={44} pad={[4, 20]} gap={8}>
        <Text name="title" kind="light" size={22} />
        <Text name="level" kind="number" font="body" size={19} color="#ffd985" />
      </Row>
      <Pic name="bubble" frame="bubble:income" w={84} h={92} x={w * 0.24} top={-10}>
        {comp(Button)}
        <Pic name="coin" w={54} h={54} y={8} />
      </Pic>
    </node>
  );
};

/** the home city; its value is { hour, halls } */
export class CityMap extends Component {
  map = ref(Panning);
  halls = refs(Hall);
  onHall: ((kind: string) => void) | null = null;
  onIncome: ((kind: string) => void) | null = null;
  private sky!: Node;

  onLoad() {
    // Found before the scroll listener is attached, because follow reads it.
    this.sky = this.node.find('sky')!;
    this.map.node.on('scroll', this.follow, this);
    this.map.look(0, 400, 0.86);
    this.drift();
  }
  set value({ hour, halls }: { hour: Hour; halls: HallData[] }) {
    // Walks the plots, not the data, so every plot needs an entry and surplus entries are ignored.
    // Setting the value again replaces the tap handlers instead of adding to them.
    this.halls.forEach((hall, i) => {
      const data = halls[i]!;
      hall.value = data;
      hall.node.get(Button)!.onTap = () => this.onHall?.(data.kind);
      hall.bubble.onTap = () => this.onIncome?.(data.kind);
    });
    // Must follow the loop, since each hall has just been given a picture name without the hour.
    this.light(this.node, hour);
  }
  /** every picture of the map has its twins for dusk and night */
  private light(node: Node, hour: Hour) {
    const sprite = node.get(Sprite);
    if (sprite?.frame.startsWith('city:'))
      sprite.frame = sprite.frame.replace(/:(day|dusk|night)/, ':' + hour);
    else if (sprite && /^(building|cloud)/.test(sprite.frame))
      sprite.frame = sprite.frame.split('@')[0] + (hour === 'day' ? '' : '@' + hour);
    for (const kid of node.children) this.light(kid, hour);
  }
  /** the sky lies far behind the land; name plates keep their size */
  private follow() {
    const { middle, zoom, content } = this.map,
      top = (content.h - this.node.h / zoom) / 2;
    // With the view at the upper edge of the land, top equals middle.y and the sky sits flush with
    // that edge. Moving the view down by 100 takes the sky along by 40, so it appears to pass at
    // 60 percent of the land's speed.
    this.sky.y = content.h / 2 - this.sky.h / 2 - (top - middle.y) * 0.4;
    // Dividing by the zoom cancels it, up to a limit of 1.3. At 0.86 the plate is scaled by 1.16;
    // at 0.61 it would need 1.64 but stays at 1.3 and so looks smaller.
    for (const hall of this.halls) hall.node.find('plate')!.scale = Math.min(1.3, 1 / zoom);
  }
  private drift() {
    // Both targets are worked out from the starting x while the chain is built, so a cloud returns
    // to the same spot each round and does not creep away.
    for (const cloud of this.node.find('clouds')!.children)
      tween(cloud)
        .to(24, { x: cloud.x + 140 }, 'sineInOut')
        .to(24, { x: cloud.x }, 'sineInOut')
        .forever();
  }
}
/**
 * The name starts with the day version, which light later rewrites; keep the hour between colons
 * or its pattern will miss it.
 */
const Tile = (p: { column: number; row: number }) => (
  <Pic
    frame={`city:day:${p.column}:${p.row}`}
    w={CITY.tile.w}
    h={CITY.tile.h}
    left={p.column * CITY.tile.w}
    top={p.row * CITY.tile.h}
  />
);
const Clouds = () => (
  <node name="clouds">
    {[
      [-420, 560],
      [380, 210],
      [-300, -160],
      [460, -520],
    ].map(([x, y], i) => (
      <Pic frame="cloud" w={330 + i * 30} h={110 + i * 10} x={x} y={y} opacity={178} />
    ))}
  </node>
);

/**
 * The halls node is as large as the content, so the plot coordinates count from the corner of the
 * land.
 */
export default prefab('city/map', () => (
  <node name="map" {...FULL}>
    <CityMap />
    <Panning least={0.61} most={1.5} />
    <node name="content" w={CITY.w} h={CITY.h} x={0} y={0}>
      <Pic name="sky" frame="city:day:sky" w={1500} h={900} x={0} y={0} />
      {[0, 1, 2, 3, 4].flatMap(row => [0, 1].map(column => <Tile column={column} row={row} />))}
      <Clouds />
      <node name="halls" w={CITY.w} h={CITY.h}>
        {GROUNDS.map(HallAt)}
      </node>
    </node>
  </node>
));
