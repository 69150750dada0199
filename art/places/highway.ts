// The highway of the grain carts: three roads through the fields, beneath a sky of any height.
import { ROOFS } from '../palette';
import { rule } from '../registry';
import { paintedProp as thing } from '../things/props';
import { at, between, block, fill, line, oval, randomOf, short, times, type Random } from './brush';
import { cottage, lamp, pond } from './built';
import { hallPicture } from './hall';
import { HIGHWAY } from './highway-sizes';
import { cloud, peak, plant, withPlants } from './nature';
import { mist, paints, REGIONS } from './region';

const LAND = REGIONS.plain!,
  { foot, lane } = HIGHWAY,
  /** of the roads, the farthest first */
  WIDTHS = [46, 54, 62];

/**
 * Each bend is 150 long and comes back to y, so the edge covers any width: at 750, five bends lead
 * from -10 to 740 and the last stroke to 760. The control points stay within 5 of y, which keeps
 * the curve within 2.5 of it.
 */
function edge(y: number, w: number, random: Random) {
  const bends = Math.ceil(w / 150);
  return `M-10,${short(y)}` + times(bends, () => `q38,${short(between(random, -5, 5))} 75,0t75,0`) + 'h20';
}
function road(middle: number, wide: number, w: number, random: Random) {
  const top = middle - wide / 2;
  // Each call of edge() draws new bends, so the lines do not follow the fill exactly but stay
  // within 5 of its edge. The ruts lie at 0.36 and 0.7 of the width, 22.32 and 43.4 below the top
  // of a road 62 wide.
  return (
    fill(`${edge(top, w, random)}V${middle + wide / 2}H-10Z`, LAND.road[1]!) +
    line(edge(top, w, random), LAND.road[0]!, 2.5, 'opacity=".7"') +
    line(edge(top + wide, w, random), LAND.road[0]!, 3.5, 'opacity=".8"') +
    times(2, rut =>
      line(edge(top + wide * (0.36 + 0.34 * rut), w, random), LAND.road[2]!, 4, 'opacity=".6"'),
    ) +
    line(
      times(22, () => `M${short(random() * w)},${short(top + wide * between(random, 0.1, 0.9))}h14`),
      LAND.road[2]!,
      2.4,
    )
  );
}
/**
 * The copy made by toReversed() matters: reverse() would turn the shared colours in ROOFS around
 * for everyone, and back again at the next house.
 */
const house = (roof: string, x: number, y: number, size: number) =>
  at(x, y, size, cottage(ROOFS[roof]!.toReversed()));
/** who lives beside each of the fields, the farthest first; from the middle of the road before it */
const NEIGHBOURS: ((x: number, y: number, random: Random) => string)[] = [
  (x, y, random) =>
    house('gray', x - 150, y + 58, 0.8) +
    house('thatch', x - 84, y + 70, 0.9) +
    plant('blossom', x - 32, y + 70, 0.6, random) +
    thing('hay', x - 200, y + 72, 0.9),
  (x, y, random) =>
    pond(x + 130, y + 62, 190) +
    at(x - 60, y - 28, 0.5, hallPicture('teal', 1)) +
    lamp(x + 14, y + 86, 0.9) +
    lamp(x - 20, y + 86, 0.9) +
    plant('willow', x + 240, y + 60, 0.85, random),
  (x, y) =>
    thing('scarecrow', x - 170, y + 78, 1.5) +
    thing('hay', x - 110, y + 84, 1.4) +
    thing('stall', x + 130, y + 84, 1.6) +
    thing('jars', x + 196, y + 86, 1.3) +
    house('green', x + 20, y + 74, 1.1),
];
function field(top: number, w: number, random: Random) {
  const [low, , blossom] = LAND.plants;
  return (
    times(5, i => {
      // One patch falls in each fifth of the width, so they spread without crowding: at 750, the
      // third lies between 300 and 450.
      const x = ((i + random()) * w) / 5;
      return `<g transform="translate(${short(x)},${short(top + between(random, 46, 100))})">${LAND.detail(random, 0.9)}</g>`;
    }) +
    plant(low!, between(random, 0, 40), top + 92, 0.85, random) +
    plant(blossom!, w - between(random, 0, 50), top + 84, 0.8, random) +
    plant(LAND.stone, between(random, 0.2, 0.8) * w, top + 60, 0.6, random)
  );
}

function highway(w: number, h: number) {
  // One random source serves the whole picture, so an extra draw anywhere shifts all that comes
  // after it. The horizon lies 6 above the farthest lane: a page 1334 high puts it at 504, and one
  // lower than 830 would push it off the top.
  const random = randomOf('highway'),
    horizon = h - foot - 3 * lane - 6,
    hills = (count: number, base: number, low: number, high: number, paint: string) =>
      times(count, i =>
        peak(
          ((i + random()) * w) / count,
          base,
          between(random, 210, 320),
          between(random, low, high),
          paint,
          random,
        ),
      );
  // The ground covers the feet of the hills, which reach 10 and 30 below the horizon. The roads
  // come after all the fields, so that no plant or house lies over them.
  return (
    paints(LAND) +
    withPlants(
      block(0, 0, w, horizon + 60, 'url(#sky)') +
        oval(w * 0.28, horizon - 190, 170, 170, 'url(#sun)') +
        oval(w * 0.28, horizon - 190, 36, 36, LAND.sun, 'opacity=".9"') +
        cloud(w * 0.66, horizon * 0.45, 0.7, 0.75, LAND.mist, LAND.near[2]!) +
        cloud(w * 0.1, horizon * 0.66, 0.55, 0.75, LAND.mist, LAND.near[2]!) +
        hills(7, horizon + 10, 90, 190, 'far') +
        mist(horizon - 110, 130, w, 0.8) +
        hills(5, horizon + 30, 40, 110, 'near') +
        block(0, horizon, w, h - horizon, 'url(#ground)') +
        times(11, i =>
          plant(
            LAND.plants[i % 3]!,
            ((i + random()) * w) / 11,
            horizon + between(random, 8, 26),
            0.6,
            random,
          ),
        ) +
        times(3, i => {
          // The upper edge of the lane: 510, 746 and 982 on a page 1334 high. The roads count with
          // 2 - i instead, since they are measured from the lower edge: the first has its middle
          // at 746 - 44 = 702.
          const top = h - foot - (3 - i) * lane;
          // The neighbours follow their own field and come before the next one, so nearer things
          // cover farther ones.
          return field(top, w, random) + NEIGHBOURS[i]!(w / 2, top, random);
        }) +
        WIDTHS.map((wide, i) => road(h - foot - (2 - i) * lane - HIGHWAY.road, wide, w, random)).join(''),
    )
  );
}
rule(/^highway$/, () => ({ svg: highway }), 'highway#750x1334');
