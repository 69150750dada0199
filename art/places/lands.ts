// The map of the visits: a land of rivers and roads, and on it four regions like models on a table.
import { CAMPS } from '../palette';
import { rule } from '../registry';
import {
  at,
  between,
  block,
  fill,
  line,
  oval,
  ragged,
  randomOf,
  range,
  short,
  smooth,
  times,
  type Point,
  type Random,
} from './brush';
import { arch, boat, cottage, paths } from './built';
import { backdrop, edges, flag, floor, PAGE } from './field';
import { building } from './hall';
import { LANDS, MAP } from './land-places';
import { birds, cloud, peak, plant, withPlants } from './nature';
import { paints, REGIONS, type Region } from './region';

/** a felt tent, 90 wide */
const tent = (x: number, y: number, size: number, band: string) =>
  at(
    x,
    y,
    size,
    oval(0, 1, 50, 8, '#3a2414', 'opacity=".25"') +
      fill('M-42,0V-30H42V0Q0,8 -42,0Z', '#f3ead2', 'stroke="#6a4a2a" stroke-width="2"') +
      fill(
        'M-46,-28Q-34,-58 0,-64Q34,-58 46,-28Q0,-20 -46,-28Z',
        '#fffaf0',
        'stroke="#6a4a2a" stroke-width="2"',
      ) +
      line('M-44,-30Q0,-22 44,-30', band, 6) +
      line('M-20,-57Q-26,-40 -27,-27M20,-57Q26,-40 27,-27', band, 2.4) +
      fill('M-9,2V-21H9V2Z', band, 'stroke="#4a2c1a" stroke-width="2"') +
      oval(0, -63, 9, 3.6, '#6a4a2a'),
  );
/**
 * The wall is centred on x, with its gate in the middle. A merlon stands every 14 for as many
 * whole times as fit: a width of 262 gives 18.
 */
const wall = (x: number, y: number, w: number) =>
  at(
    x,
    y,
    1,
    block(-w / 2, -30, w, 32, '#cbbd9f', 'stroke="#6d5f4a" stroke-width="2"') +
      times(Math.floor(w / 14), i => block(i * 14 - w / 2 + 2, -38, 8, 9, '#dccfae')) +
      line(`M${short(-w / 2)},-20h${short(w)}M${short(-w / 2)},-9h${short(w)}`, '#9a8a6c', 1.3) +
      fill('M-17,2V-16Q-16,-30 0,-30Q16,-30 17,-16V2Z', '#4a1c10', 'stroke="#efe3c4" stroke-width="3"'),
  );

/** what stands on each, the farthest first; its ground reaches from 20 to 340, and its front edge lies at 250 */
const SIGHTS: Record<string, { land: Region; sights: (random: Random) => string }> = {
  borders: {
    land: REGIONS.desert!,
    // The peaks and plants share one random source, so a new one in the middle of the list also
    // changes the shapes of those behind it in the list.
    sights: random =>
      peak(95, 190, 150, 120, 'near', random) +
      peak(235, 186, 190, 150, 'near', random) +
      peak(160, 194, 130, 80, 'far', random) +
      plant('poplar', 52, 208, 0.75, random) +
      plant('poplar', 306, 206, 0.85, random) +
      tent(120, 222, 0.72, '#b8402a') +
      tent(236, 218, 0.62, '#2f6f8a') +
      flag(178, 214, 0.62, CAMPS.crimson) +
      tent(180, 248, 0.95, '#c98a2c') +
      plant('redrock', 292, 244, 0.45, random),
  },
  rivers: {
    land: REGIONS.plain!,
    // The dark water goes first and the light water inside it, then the bridge and the boats,
    // which would otherwise be painted over.
    sights: random =>
      peak(110, 180, 140, 66, 'far', random) +
      peak(250, 180, 150, 80, 'far', random) +
      at(92, 204, 0.74, cottage(['#33444e', '#5d7480'])) +
      at(262, 202, 0.8, cottage(['#33444e', '#5d7480'])) +
      plant('blossom', 46, 212, 0.8, random) +
      plant('willow', 304, 210, 0.72, random) +
      fill('M30,218Q90,202 180,210T330,210Q324,236 250,240Q180,248 100,240Q44,236 30,218Z', '#4a9a98') +
      fill('M56,220Q110,210 180,216T304,214Q284,232 200,234T56,220Z', '#8fcbbb') +
      arch(180, 216, 112) +
      boat(92, 226, 0.5) +
      boat(272, 222, 0.44) +
      line('M126,232h24M200,236h30M236,218h18', '#ffffff', 2.4, 'opacity=".8"'),
  },
  valleys: {
    land: REGIONS.bamboo!,
    // The low peak at 262,224 comes after the tower on purpose of order: it covers the tower's
    // foot, so that the tower seems to rise from behind the hill.
    sights: random =>
      peak(74, 200, 120, 150, 'far', random) +
      peak(284, 200, 130, 170, 'far', random) +
      peak(180, 204, 170, 190, 'near', random) +
      peak(116, 212, 110, 96, 'near', random) +
      building('teal:2:tower', 238, 206, 92) +
      peak(262, 224, 120, 50, 'near', random) +
      cloud(96, 146, 0.5, 0.92) +
      cloud(262, 120, 0.42, 0.92) +
      [42, 72, 300, 322].map((x, i) => plant('bamboo', x, 222 + (i % 2) * 8, 0.85, random)).join('') +
      at(150, 244, 0.62, cottage(['#5a4426', '#b08a4c'])) +
      plant('pine', 206, 246, 0.66, random),
  },
  plains: {
    land: REGIONS.plain!,
    // The halls stand at 214 and the wall reaches from 212 to 244, so it must come after them to
    // hide their feet. The flags and pines follow and stand before it.
    sights: random =>
      peak(70, 186, 130, 70, 'far', random) +
      peak(290, 186, 140, 76, 'far', random) +
      building('red:1', 92, 214, 104) +
      building('red:1', 268, 214, 104) +
      building('gold:2', 180, 214, 176) +
      wall(180, 242, 262) +
      flag(66, 208, 0.5, CAMPS.gold) +
      flag(280, 208, 0.5, CAMPS.gold) +
      plant('pine', 46, 236, 0.62, random) +
      plant('pine', 314, 236, 0.62, random),
  },
};
/** land:borders, land:rivers, land:valleys, land:plains */
rule(/^land:(borders|rivers|valleys|plains)$/, match => ({
  w: LANDS.w,
  h: LANDS.h,
  svg: () => {
    // The pattern lets through just the four names that SIGHTS holds, so the lookup cannot fail.
    // The seed is the whole name, so land:rivers and home:rivers start from different seeds.
    const { land, sights } = SIGHTS[match[1]!]!,
      random = randomOf(match[0]),
      shore = smooth(
        range(14).map((i): Point => {
          const turn = (i / 14) * 6.283,
            far = between(random, 0.94, 1.04);
          // An uneven oval around 180,214: without the unevenness it would reach from 18 to 342
          // across and from 158 to 270 down. The first point lies between 332.28 and 348.48, still
          // inside the width of 360.
          return [180 + 162 * far * Math.cos(turn), 214 + 56 * far * Math.sin(turn)];
        }),
        true,
      );
    // One outline, painted four times from the lowest to the top one at 20, 13, 7 and 0, gives the
    // slab its shadow and its thick edge. It is worked out once beforehand, as new random points
    // for each layer would not lie over one another.
    return (
      paints(land) +
      withPlants(
        fill(shore, '#2c1d12', 'opacity=".28" transform="translate(0,20)"') +
          fill(shore, land.near[0]!, 'transform="translate(0,13)"') +
          fill(shore, land.ground[2]!, 'transform="translate(0,7)"') +
          fill(shore, land.ground[1]!, `stroke="${land.ground[0]}" stroke-width="4"`) +
          oval(180, 206, 130, 32, land.ground[0]!, 'opacity=".55"') +
          sights(random),
      )
    );
  },
}));
/** home:borders and so on: how a guest sees a region who has come to its people */
rule(/^home:(borders|rivers|valleys|plains)$/, match => {
  const { land, sights } = SIGHTS[match[1]!]!;
  return {
    ...PAGE,
    scale: 1,
    // The sights are those of the small model at twice the size and 70 lower: their middle at 180
    // comes to 360, and their front edge at 250 comes to 570. The edges go on last, before
    // everything else.
    svg: () => {
      const random = randomOf(match[0]);
      return (
        paints(land) +
        ragged() +
        withPlants(
          backdrop(land, random, 430) +
            floor(land, random, 450) +
            at(0, 70, 2, sights(random)) +
            edges(land, random, 480),
        )
      );
    },
  };
});

/**
 * River and stream begin or end at -20 and 770, beyond the map's width of 750, so that their ends
 * are not seen. The stream stops at 380,770, between the river's points 300,700 and 420,830, where
 * it runs into it.
 */
const LAND = REGIONS.plain!,
  RIVER: Point[] = [
    [-20, 560],
    [130, 640],
    [300, 700],
    [420, 830],
    [560, 1010],
    [640, 1180],
    [770, 1290],
  ],
  STREAM: Point[] = [
    [770, 330],
    [600, 400],
    [470, 520],
    [400, 640],
    [380, 770],
  ];
/**
 * Three strokes along one way, the widest first so that each leaves a rim of the one below: for
 * the river a bank of 72, water of 58 and a light middle of 32.48.
 */
const water = (way: Point[], width: number) =>
  line(smooth(way), '#e9dcae', width + 14, 'opacity=".8"') +
  line(smooth(way), '#3f8a8a', width) +
  line(smooth(way), '#8fc9b8', width * 0.56);
rule(/^lands$/, () => ({
  ...MAP,
  scale: 1.2,
  svg: () => {
    // A spot is free if it is clear of every region, either by more than 200 sideways or by more
    // than 170 up or down, counted from 40 below the region's middle. Around borders this keeps x
    // up to 390 empty wherever y lies between 330 and 670.
    const random = randomOf('lands'),
      centres = Object.values(LANDS.places),
      isFree = (x: number, y: number) =>
        centres.every(place => Math.abs(place.x - x) > 200 || Math.abs(place.y + 40 - y) > 170);
    // Wild plants, hills and fields are made here one after another and put together in another
    // order below. Moving these calls into the result would change the order of the random draws,
    // and with it the whole map.
    const wild = times(90, () => {
      const x = between(random, -10, MAP.w + 10),
        y = between(random, 150, MAP.h);
      // A spot that is taken yields nothing and is not tried again, so 90 is the most plants there
      // can be.
      return isFree(x, y)
        ? plant(LAND.plants[Math.floor(random() * 3)]!, x, y, between(random, 0.4, 0.7), random)
        : '';
    });
    // Hills go down both sides in turn, odd ones left and even ones right, from y 190 to 1590. The
    // spot is tested 30 above the foot, nearer to the body of the hill.
    const hills = times(26, i => {
      const x = i % 2 ? between(random, -20, 110) : between(random, 640, 770),
        y = 190 + i * 56;
      return isFree(x, y - 30)
        ? peak(x, y, between(random, 130, 190), between(random, 60, 130), i % 3 ? 'near' : 'far', random)
        : '';
    });
    const fields = times(40, i => {
      const x = between(random, 60, 690),
        y = between(random, 180, MAP.h - 40);
      if (!isFree(x, y)) return '';
      // Every fourth try is a cottage and the rest are patches of field, so at most ten cottages
      // appear.
      return i % 4 ? at(x, y, 1, LAND.detail(random, 0.62)) : at(x, y, 0.46, cottage(['#33444e', '#8a4a34']));
    });
    // The road comes after the water and so crosses over it; the boats come later still. The
    // clouds go down both edges in turn, their middles within 40 of x 10 or 740, and veil the
    // sides of the map.
    return (
      paints(LAND) +
      withPlants(
        block(0, 0, MAP.w, MAP.h, LAND.ground[1]!) +
          times(7, i => oval(random() * MAP.w, 160 + i * 230, 300, 110, LAND.ground[0]!, 'opacity=".5"')) +
          water(RIVER, 58) +
          water(STREAM, 34) +
          paths([smoothRoad()], 20, LAND.road) +
          hills +
          fields +
          wild +
          boat(470, 900, 0.55) +
          boat(180, 664, 0.5) +
          times(16, i =>
            cloud((i % 2 ? 10 : 740) + random() * 80 - 40, 60 + i * 105, between(random, 0.6, 1.1), 0.9),
          ) +
          birds(380, 250) +
          birds(330, 1130),
      )
    );
  },
}));
/** from region to region, in the order in which they open */
function smoothRoad(): Point[] {
  const { borders, rivers, valleys, plains } = LANDS.places;
  // The road passes 70 below the middle of each region: 190,530, then 560,750, then 190,980 and at
  // last 560,1200.
  return [borders, plains, valleys, rivers].map(({ x, y }): Point => [x, y + 70]);
}
