// The land of the whole campaign, in six pieces: green in the south, golden, dusty, and frozen in the far north. It
// lies between the sky and a river.
import { artOf, rule } from '../registry';
import {
  at,
  between,
  block,
  down,
  fill,
  fine,
  line,
  oval,
  randomOf,
  smooth,
  times,
  type Point,
  type Random,
} from './brush';
import { CHAPTER, REALM } from './chapter-places';
import './chapter';

const PIECE = CHAPTER.h / REALM.pieces,
  FOOT = CHAPTER.h + REALM.river;

/** colours that lie over the land, from the far north to the south; half of each region passes into the next */
const REGIONS = [
    '#8fa4d8 .62 0',
    '#8fa4d8 .62 .17',
    '#d08a4a .58 .33',
    '#d08a4a .5 .42',
    '#e0b040 .42 .58',
    '#e0b040 .36 .66',
    '#9dbb78 0 .8',
  ],
  FROST = ['#ffffff .42 0', '#ffffff .34 .16', '#ffffff 0 .3'];
const tints = (top: number, high: number) => {
  const whole = (id: string, stops: string[]) =>
    down(id, ...stops).replace('x2="0" y2="1"', `gradientUnits="userSpaceOnUse" x2="0" y2="${CHAPTER.h}"`);
  return (
    `<defs>${whole('region', REGIONS)}${whole('frost', FROST)}</defs>` +
    block(0, top, CHAPTER.w, high, 'url(#region)', 'style="mix-blend-mode:color"') +
    block(0, top, CHAPTER.w, high, 'url(#frost)', 'style="mix-blend-mode:soft-light"')
  );
};

const boat = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    size,
    oval(0, 8, 46, 6, '#1f5a5e', 'opacity=".35"') +
      fill('M2,-4V-62Q34,-40 30,-6Z', '#f6e8c4', 'stroke="#8a5a30" stroke-width="2"') +
      line('M6,-18L30,-20M6,-32L28,-36M5,-46L20,-48M2,-64V0', '#a9794a', 2) +
      fill('M-42,-6Q0,4 46,-8L34,8Q0,14 -32,8Z', '#7a3a20', 'stroke="#3a1a10" stroke-width="2"'),
  );
/** the water begins below the first city */
function river(random: Random) {
  const shore = (y: number): Point[] =>
    Array.from({ length: 13 }, (_, i) => [i * 64 - 10, y + between(random, -9, 9) + Math.sin(i * 0.9) * 12]);
  const bank = (y: number, colour: string) => fill(`${smooth(shore(y))}V${FOOT}H-10Z`, colour);
  return (
    bank(CHAPTER.h - 34, '#f3e6bd') +
    bank(CHAPTER.h - 24, '#62a9a0') +
    bank(CHAPTER.h + 10, '#4f9894') +
    bank(CHAPTER.h + 70, '#3f8a8a') +
    line(
      times(34, () => {
        const x = between(random, 10, 700);
        return `M${x.toFixed()},${between(random, CHAPTER.h, FOOT).toFixed()}q12,-6 24,0t24,0`;
      }),
      '#c9e6da',
      2,
      'opacity=".6"',
    ) +
    boat(150, CHAPTER.h + 62, 0.8) +
    boat(610, CHAPTER.h + 34, 0.62)
  );
}

/** snowy peaks at the end of the world */
const sky = (random: Random) =>
  `<defs>${down('heaven', '#4f6290', '#8fa4cc', '#dfe6f4 1 .86', '#f3f5fb')}</defs>` +
  block(0, -REALM.sky, CHAPTER.w, REALM.sky + 40, 'url(#heaven)') +
  // the peaks of the land, drawn once more
  times(11, i =>
    at(
      i * 76 - 10 + random() * 20,
      34,
      `${fine(between(random, 1, 1.5))},${fine(between(random, 0.5, 1.25))}`,
      `<use href="#${i % 3 ? 'far' : 'near'}Peak${i % 3}"/>`,
    ),
  ) +
  block(0, -REALM.sky, CHAPTER.w, REALM.sky + 40, '#8fa4d8', 'opacity=".55" style="mix-blend-mode:color"') +
  `<defs>${down('haze', '#eef2fa 0', '#eef2fa 1 .8', '#eef2fa 0')}</defs>` +
  block(0, -70, CHAPTER.w, 150, 'url(#haze)');

rule(/^realm:([0-5])$/, match => {
  const piece = Number(match[1]),
    land = artOf(`chapter:1:${piece}:6`)!,
    top = piece * PIECE,
    above = piece ? 0 : REALM.sky,
    below = piece === REALM.pieces - 1 ? REALM.river : 0;
  return {
    w: CHAPTER.w,
    h: above + PIECE + below,
    scale: land.scale,
    svg: () =>
      `<g transform="translate(0,${above})">${(land.svg as () => string)()}</g>` +
      `<g transform="translate(0,${above - top})">${tints(top, PIECE)}` +
      `${above ? sky(randomOf('north')) : ''}${below ? river(randomOf('river')) : ''}</g>`,
  };
});
