// The story of the sect in four paintings, for the opening: 750 × 1334, `pillar` wider, so that it can drift.
import { painted, place } from '../drawing';
import { rule } from '../registry';
import { buildingRuin } from '../things/buildings';
import { seal } from '../things/treasure-artefacts';
import {
  at,
  between,
  block,
  down,
  fill,
  line,
  oval,
  radial,
  randomOf,
  smooth,
  times,
  type Random,
} from './brush';
import { stairs } from './built';
import { hallPicture } from './hall';
import { birds, cloud, peak, plant, withPlants } from './nature';

const HIGH = 1334;
/**
 * `far` and `near` are read by index and need three colours each, from summit to foot. `sky` is
 * passed on whole and may have more or fewer. `sun` colours the halo alone; the disc gets its
 * colour where `sun()` is called.
 */
interface Air {
  sky: string[];
  sun: string;
  far: string[];
  near: string[];
  mist: string;
}
const AIR: Record<string, Air> = {
  dawn: {
    sky: ['#6d8fa8', '#e8b98a', '#fbe6b8'],
    sun: '#fff0c4',
    far: ['#a8bcb8', '#cfc6a4', '#f3dfb0'],
    near: ['#35707a', '#6a9a80', '#d8c48a'],
    mist: '#fdf0d0',
  },
  dusk: {
    sky: ['#3c2348', '#a8483c', '#f2a45c'],
    sun: '#ffe0a0',
    far: ['#7c4a62', '#b87660', '#eeb27c'],
    near: ['#33263e', '#64404a', '#b87458'],
    mist: '#f4b880',
  },
  night: {
    sky: ['#0d1a33', '#27456c', '#7f9cae'],
    sun: '#f6f3dc',
    far: ['#3a5c7c', '#6a8ea0', '#a8c0c0'],
    near: ['#12283e', '#2a5266', '#7a9ca2'],
    mist: '#c4d8da',
  },
};
/**
 * The names of these gradients are the same for each painting, and only the `Air` passed in
 * changes their colours. So `mist`, `sun` and the shapes filled with `url(#near)` depend on the
 * painting having included this markup. A stop reads colour, opacity, offset. Both mountain
 * gradients end at opacity 0, so that the feet of the peaks dissolve instead of ending in a hard
 * edge.
 */
const paints = ({ sky, sun, far, near, mist }: Air) =>
  '<defs>' +
  down('sky', ...sky) +
  down('far', far[0]!, `${far[1]} 1 .45`, `${far[2]} .8 .8`, `${far[2]} 0`) +
  down('near', near[0]!, `${near[1]} 1 .45`, `${near[2]} .9 .8`, `${near[2]} 0`) +
  down('mist', `${mist} 0`, `${mist} 1 .55`, `${mist} 0`) +
  radial('halo', `${sun} .85`, `${sun} .3 .4`, `${sun} 0`) +
  '</defs>';
/**
 * Transparent at its upper and lower edge and thickest at 55% of its height: `mist(640, 300)` is
 * densest at y 805. A painting wider than 750 has to pass its own width.
 */
const mist = (y: number, h: number, w = 750, opacity = 0.9) =>
  block(0, y, w, h, 'url(#mist)', `opacity="${opacity}"`);
const sun = (x: number, y: number, size: number, colour: string) =>
  oval(x, y, size * 4, size * 4, 'url(#halo)') + oval(x, y, size, size, colour);
/**
 * Each peak keeps to its own slot, so chance can neither bunch them up nor leave a wide hole. With
 * six across 750 a slot is 125, and the third peak stands between 262.5 and 362.5. `random` also
 * goes on to `peak`, so a changed `count` shifts all that is drawn from it later in the painting.
 */
const range = (
  random: Random,
  count: number,
  w: number,
  base: number,
  low: number,
  high: number,
  paint: string,
) =>
  times(count, i =>
    peak(
      (w * (i + 0.1 + random() * 0.8)) / count,
      base,
      (w / count) * between(random, 1.4, 2),
      between(random, low, high),
      paint,
      random,
    ),
  );

/** somebody in a robe, seen from behind; the feet stand on (0, 0), 130 high */
function disciple(robe: string, sash: string, more = '') {
  // `more` goes in after the robe and sash but before the hair, so that a sword slung over the
  // back passes beneath the hair.
  return (
    oval(0, 0, 30, 6, '#1a1410', 'opacity=".35"') +
    fill(
      'M-12,-92C-24,-84 -26,-60 -28,-2Q0,6 28,-2C26,-60 24,-84 12,-92Z',
      robe,
      'stroke="#1f1512" stroke-width="2"',
    ) +
    line('M-10,-84Q-16,-40 -16,-4M10,-84Q16,-40 16,-4M0,-50V-2', '#1f1512', 1.4, 'opacity=".4"') +
    line('M-18,-58Q0,-52 18,-58', sash, 6) +
    fill('M4,-56L12,-20L2,-24Z', sash) +
    more +
    fill('M-10,-96C-14,-122 14,-122 10,-96Q8,-66 5,-60L0,-68L-5,-60Q-8,-66 -10,-96Z', '#1b1416') +
    oval(0, -121, 6, 5.5, '#1b1416') +
    line('M-10,-118H10', '#e2b966', 2)
  );
}
/**
 * Drawn in the coordinates of `disciple`, feet at (0, 0), and meant to be passed as its `more`; it
 * then scales and moves with the figure.
 */
const sword =
  line('M-24,-104L22,-46', '#2a1a14', 8) +
  line('M-22,-102L20,-48', '#8a97a4', 3.4) +
  line('M-30,-94L-16,-108', '#e2b966', 4) +
  line('M-24,-104L-32,-114', '#a3281a', 6);

/**
 * Each painting is markup joined from back to front, so the order of the terms decides what covers
 * what. It is also the order in which `random` is used: moving a term that draws from it changes
 * the look of the others.
 */
const PAINTINGS: Record<string, (random: Random) => string> = {
  /** the pillar of heaven has broken, and the land lies in pieces */
  pillar: random => {
    // This width has to agree with the 1000 that the rule below gives for `pillar`. The others are
    // 750 wide.
    const w = 1000,
      rock = (x: number, y: number, k: number) =>
        at(
          x,
          y,
          k,
          fill(
            'M-60,0L-44,-30L30,-38L64,-8L40,26L4,70L-30,34Z',
            'url(#near)',
            'stroke="#f2d79a" stroke-width="1.500"',
          ) + fill('M-44,-30L30,-38L20,-26L-30,-18Z', '#8fb56a'),
        );
    // The shaft ends at about y 410 to 470 and the broken piece above it reaches down to 388,
    // which leaves sky between them. The shaft's flat foot at 1180 is veiled by the second mist,
    // densest at 1145, so that mist must come after it. The halls follow later still and stand
    // clear in front.
    return (
      paints(AIR.dawn!) +
      block(0, 0, w, HIGH, 'url(#sky)') +
      sun(640, 380, 64, '#ffe9b0') +
      range(random, 7, w, 900, 160, 340, 'far') +
      mist(640, 300, w) +
      fill(
        'M400,1180L430,860L412,760L446,600L430,470L470,420L498,452L520,410L552,470L540,600L572,740L556,880L600,1180Z',
        'url(#near)',
        'stroke="#f2d79a" stroke-width="2"',
      ) +
      line(
        'M470,440L486,560L464,660L490,800L470,940M524,430L510,540L534,700L516,860',
        '#173a3c',
        4,
        'opacity=".3"',
      ) +
      line('M498,452L486,520L506,580L492,640', '#ffe39a', 5, 'opacity=".9"') +
      fill(
        'M446,330L500,250L560,320L548,372L520,354L496,388L470,360Z',
        'url(#near)',
        'stroke="#f2d79a" stroke-width="2"',
      ) +
      rock(380, 330, 0.7) +
      rock(628, 250, 0.55) +
      rock(330, 480, 0.42) +
      rock(676, 440, 0.62) +
      cloud(300, 560, 1.1, 0.9) +
      cloud(700, 600, 1.3, 0.95) +
      range(random, 6, w, 1260, 120, 260, 'near') +
      mist(980, 300, w) +
      [140, 420, 800]
        .map((x, i) =>
          at(
            x,
            1150 + (i % 2) * 40,
            0.62,
            `<g transform="translate(-120,-226)">${hallPicture(['gray', 'blue', 'red'][i]!, 2)}</g>`,
          ),
        )
        .join('') +
      plant('pine', 40, 1300, 2.1, random) +
      plant('pine', 960, 1310, 2.3, random) +
      cloud(240, 1310, 1.6, 1) +
      cloud(620, 1330, 1.9, 1) +
      birds(250, 250)
    );
  },
  /** an old hall in the last light, moss on its steps */
  ruin: random =>
    paints(AIR.dusk!) +
    block(0, 0, 750, HIGH, 'url(#sky)') +
    sun(470, 470, 110, '#ffcf7c') +
    range(random, 5, 750, 820, 160, 330, 'far') +
    mist(560, 300) +
    range(random, 4, 750, 900, 60, 190, 'near') +
    fill('M0,900Q200,846 375,860Q560,846 750,904V1334H0Z', '#4a3a3a') +
    place(buildingRuin('great-hall', 3).svg, -66, 390, 2.7) +
    at(375, 962, 1, stairs(0, 0, 250, 330)) +
    times(26, () => {
      // The moss stays within 113 of x 375, where the stairs are placed, and so keeps off the
      // ground beside them.
      const x = between(random, 262, 488),
        y = between(random, 980, 1280);
      return oval(x, y, between(random, 8, 26), between(random, 3, 6), '#6a8a4c', 'opacity=".75"');
    }) +
    times(16, i => {
      // Tufts alternate between left and right and keep at least 150 from the middle, so none
      // grows on the line of the stairs: x is 25 to 225 or 525 to 725.
      const side = i % 2 ? 1 : -1,
        x = 375 + side * between(random, 150, 350),
        y = between(random, 960, 1290);
      // Each `M` goes back to the same root, from which three blades spread.
      return line(`M${x},${y}q-6,-18 -12,-28M${x},${y}q2,-20 0,-34M${x},${y}q8,-16 14,-26`, '#7d8a52', 3);
    }) +
    plant('deadwood', 74, 1010, 2.6, random) +
    plant('deadwood', 700, 1060, 2.9, random) +
    plant('rock', 130, 1270, 1.7, random) +
    plant('rock', 660, 1300, 1.4, random) +
    birds(180, 300),
  /** one is left, with a sword and the seal of the master */
  swordsman: random =>
    paints(AIR.night!) +
    block(0, 0, 750, HIGH, 'url(#sky)') +
    times(60, () =>
      oval(
        random() * 750,
        random() * 560,
        between(random, 0.8, 2.2),
        between(random, 0.8, 2.2),
        '#f6f3dc',
        'opacity=".8"',
      ),
    ) +
    sun(300, 360, 96, '#fbf6dc') +
    range(random, 6, 750, 900, 150, 380, 'far') +
    mist(640, 330) +
    cloud(150, 800, 1.3, 0.85, '#dfe9e6', '#8aa6ac') +
    cloud(560, 760, 1.6, 0.9, '#dfe9e6', '#8aa6ac') +
    range(random, 3, 750, 1080, 60, 180, 'near') +
    mist(860, 240) +
    // so high that all of him is seen above what the player writes
    at(
      0,
      -190,
      1,
      fill(
        smooth([
          [-20, 1180],
          [150, 1120],
          [330, 1070],
          [470, 1062],
          [560, 1086],
          [600, 1140],
          [560, 1230],
          [520, 1360],
          [500, 1560],
        ]) + 'H-20Z',
        '#1c2f3a',
      ) +
        line(
          smooth([
            [-20, 1180],
            [150, 1120],
            [330, 1070],
            [470, 1062],
            [560, 1086],
          ]),
          '#8fb0b0',
          4,
        ) +
        plant('pine', 92, 1150, 3.2, random) +
        oval(286, 1030, 90, 90, 'url(#halo)') +
        fill('M244,1092L254,1050H318L328,1092Z', '#5f7480', 'stroke="#16242c" stroke-width="2.500"') +
        place(
          seal({
            body: ['#eafff2', '#6ccaa0', '#1f7058'],
            metal: ['#fff3b8', '#f0b840', '#9c5e18'],
            quality: 4,
            variant: 0,
          }),
          286,
          1006,
          0.3,
        ) +
        at(
          450,
          1070,
          2.1,
          fill(
            'M18,-78C52,-74 84,-52 108,-50C96,-34 60,-20 20,-16Z',
            '#8f2a20',
            'stroke="#2a0f0c" stroke-width="2"',
          ) + disciple('#dfe6ea', '#a3281a', sword),
        ),
    ),
  /** disciples come up the steps at dawn */
  gathering: random => {
    // Row 0 is the farthest. Distance from the middle, height on the page and size grow together:
    // row 0 stands 168 out at y 960 with size 0.86, row 4 stands 296 out at y 1288 with size 1.62.
    // The rows must be painted in rising order, so that nearer people cover those behind.
    const rows = [0, 1, 2, 3, 4];
    // The two people of a row wear different robes, as their colour indexes differ by one, but the
    // same sash. A sword is worn where `row + side` is divisible by 3: on the right in row 2, on
    // the left in rows 1 and 4. The figure in the middle is painted after the rows and the petals
    // last, over everybody.
    return (
      paints(AIR.dawn!) +
      block(0, 0, 750, HIGH, 'url(#sky)') +
      sun(375, 430, 90, '#fff2c8') +
      times(12, i =>
        place(fill('M0,0L-26,-620L26,-620Z', '#fff6d8', 'opacity=".2"'), 375, 430, 1, i * 30 + 8),
      ) +
      range(random, 6, 750, 860, 190, 360, 'far') +
      mist(600, 300) +
      range(random, 4, 750, 930, 80, 200, 'near') +
      cloud(90, 640, 1.2, 0.9) +
      cloud(650, 600, 1.3, 0.9) +
      at(375, 870, 2, `<g transform="translate(-120,-226)">${hallPicture('gold', 3)}</g>`) +
      fill('M0,880Q375,830 750,880V1334H0Z', '#8aa870') +
      at(375, 880, 1, stairs(0, 0, 260, 450)) +
      plant('blossom', 66, 960, 2.3, random) +
      plant('blossom', 690, 960, 2.4, random) +
      rows
        .map(row =>
          [1, -1]
            .map(side =>
              at(
                375 + side * (168 + row * 32),
                960 + row * 82,
                0.86 + row * 0.19,
                disciple(
                  ['#f2ecdf', '#b9d2d8', '#e9dcc2'][(row + (side > 0 ? 1 : 0)) % 3]!,
                  row % 2 ? '#2f6468' : '#a3281a',
                  (row + side) % 3 ? '' : sword,
                ),
              ),
            )
            .join(''),
        )
        .join('') +
      at(375, 1290, 2, disciple('#a5301f', '#f0cf86', sword)) +
      times(22, () =>
        place(
          fill('M0,-7C6,-4 6,4 0,7C-5,4 -5,-4 0,-7Z', '#f3a6ac'),
          random() * 750,
          random() * 1300,
          between(random, 0.8, 1.6),
          random() * 360,
        ),
      )
    );
  },
};
// `name` is the whole match, such as `scene:ruin`, and seeds the random numbers, so each painting
// has a sequence of its own; `painting` is just `ruin` and picks the function.
rule(
  /^scene:(\w+)$/,
  ([name, painting]) => ({
    w: painting === 'pillar' ? 1000 : 750,
    h: HIGH,
    scale: 1,
    // `withPlants` takes the finished markup, so it has to wrap the painting from outside, once
    // all its `plant` calls have been made.
    svg: () => painted(withPlants(PAINTINGS[painting!]!(randomOf(name!)))),
  }),
  'scene:pillar',
  'scene:ruin',
  'scene:swordsman',
  'scene:gathering',
);
