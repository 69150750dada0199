// The great fish of the northern sea, and small fry. Both look to the right; the tail is a picture of its own, and swings.
import { disc, down, fill, line, oval, painted, place, shape, times } from '../drawing';
import { rule } from '../registry';

/**
 * This ink is handed to each shape as its last argument; leave it out and the outline no longer
 * matches the eye and mouth.
 */
const INK = '#1d2f3c';
interface Fish {
  /**
   * From back to belly; the darkest also draws the scale rows and the gill.
   */
  scales: [string, string, string];
  fins: [string, string];
  /**
   * Extra strokes painted beneath the body, or an empty string for none.
   */
  more: string;
}
/**
 * The keys must match the kinds in the pattern of the rule below, since a lookup is not checked.
 * The strokes of the great fish rise to y -8, and the shift by 14 where it is placed brings them
 * back into the frame.
 */
const FISH: Record<string, Fish> = {
  great: {
    scales: ['#8fdde0', '#2f86a4', '#18466c'],
    fins: ['#ffe9a8', '#e0983a'],
    more:
      line('M186,76Q208,92 190,116M182,80Q192,100 172,118', '#ffe9a8', 4) +
      line('M150,22Q158,2 180,4M138,18Q140,-2 158,-8', '#e0983a', 5),
  },
  small: { scales: ['#ffe0a0', '#f2934a', '#c04a2c'], fins: ['#fff4dc', '#f2b35a'], more: '' },
};
/**
 * Body and tail meet at y 66. In the whole fish the body is moved 68 to the right, so its end lies
 * at 88 and overlaps the root of the tail at 96 by 8.
 */
const BODY = 'M20,66C40,30 90,14 130,20C165,26 188,46 194,64C188,86 160,108 124,112C84,116 42,100 20,66Z',
  TAIL = 'M96,66C66,54 36,20 4,8C16,36 18,52 14,66C18,82 14,100 2,124C36,112 68,80 96,66Z';
const rows = times(4, row =>
  times(5, i => {
    // Odd rows shift by 9, about half a step of 19, so that the scales interlock.
    const x = 42 + i * 19 + (row % 2) * 9,
      y = 44 + row * 14;
    // Each arc opens with its own M, so the pieces can be strung together into one path.
    return `M${x},${y}q8,7 0,14`;
  }),
);
const body = ({ scales, fins, more }: Fish) =>
  more +
  shape('M66,30C82,-2 120,-6 142,22Q104,16 66,30Z', down(...fins), 3, INK) +
  shape(BODY, down(...scales), 3.5, INK) +
  fill(
    'M34,80C74,104 132,106 190,72C176,96 150,109 122,111C84,114 52,102 34,80Z',
    '#fff6df',
    'opacity=".85"',
  ) +
  line(rows, scales[2], 2, 'opacity=".45"') +
  line('M142,34Q128,62 142,92', scales[2], 3.5) +
  shape('M116,76C98,84 84,104 92,122C110,114 128,98 132,82Z', down(...fins), 3, INK) +
  disc(163, 56, 10.5, '#ffffff', `stroke="${INK}" stroke-width="2.5"`) +
  disc(165, 57, 6, INK) +
  disc(167, 54, 2.2, '#ffffff') +
  oval(152, 74, 8, 4.5, '#f4866a', 'opacity=".55"') +
  line('M192,70Q182,78 174,73', INK, 3);
const tail = ({ fins }: Fish) =>
  shape(TAIL, down(fins[0], fins[1]), 3, INK) +
  line('M84,66Q50,52 24,30M84,67H26M84,68Q50,84 24,104', fins[1], 3);

/** the whole fish, 280 wide */
export const wholeFish = (kind: string) =>
  painted(place(tail(FISH[kind]!), 0, 14) + place(body(FISH[kind]!), 68, 14));
/** fish:great:body, fish:small:tail */
rule(
  /^fish:(great|small):(body|tail)$/,
  ([, kind, part]) => ({
    w: part === 'body' ? 210 : 100,
    h: 150,
    svg: painted(place((part === 'body' ? body : tail)(FISH[kind!]!), 0, 14)),
  }),
  'fish:great:tail',
  'fish:great:body',
  'fish:small:tail',
  'fish:small:body',
);
