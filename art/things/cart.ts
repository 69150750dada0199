// What the escort guards, and what is bought in heaps.
import { INK, block, disc, down, line, oval, painted, place, shape, slant, times } from '../drawing';
import { QUALITY } from '../palette';
import { rule } from '../registry';
import { chest } from './chest';
import { CURRENCIES } from './currency';
import { mountDrawing } from './mount';

/**
 * Indexed by grade, so the order matters, and a further grade needs a further horse here.
 */
const HORSES = ['yellow-horse', 'white-horse', 'black-horse', 'red-horse', 'qilin'];
/**
 * Built round 0,0 so that the eight spokes, 45 degrees apart, turn about the hub. The ring is
 * drawn twice, ink 12 wide and then wood 6 wide, which leaves an ink edge of 3 on both sides.
 */
const wheel = (x: number, y: number, size: number) =>
  place(
    disc(0, 0, 34, 'none', `stroke="${INK}" stroke-width="12"`) +
      disc(0, 0, 34, 'none', 'stroke="#a5683a" stroke-width="6"') +
      times(8, i => place(line('M0,0V-32', '#a5683a', 5), 0, 0, 1, i * 45)) +
      disc(0, 0, 9, '#e0b45e', `stroke="${INK}" stroke-width="3"`),
    x,
    y,
    size,
  );
const sack = (x: number, y: number) =>
  place(
    shape(
      'M-20,14 C-26,-8 -14,-18 -6,-20 L-10,-30 H10 L6,-20 C14,-18 26,-8 20,14Z',
      slant('#fbe8c0', '#dcb87c', '#a87c44'),
      3.4,
    ) + line('M-8,-20 H8', '#c0392a', 4),
    x,
    y,
  );
/** grades 0 to 4: from sacks on a plain cart to a canopy in the colours of its quality */
function cart(grade: number) {
  // The fourth shade serves as the middle one, so the names do not run in order of brightness. The
  // seven beads follow the arch of the roof: the first hangs at 58,98, the fourth at about 128,82,
  // the last at 198,98 again.
  const [, light, dark, middle] = QUALITY[grade]!,
    roof =
      grade < 1
        ? ''
        : line('M60,150V74M196,150V74', '#6a3f21', 8) +
          shape('M34,82 Q128,14 222,82 L206,96 Q128,70 50,96Z', slant(light, middle, dark), 4) +
          times(7, i =>
            disc(
              58 + i * 23.4,
              98 - Math.sin((i / 6) * 3.14) * 16,
              4.5,
              '#ffe39a',
              `stroke="${INK}" stroke-width="1.500"`,
            ),
          );
  // Later parts cover earlier ones: the shafts cross the horse, and the body of the cart hides the
  // feet of the posts and the bottom of the load. Grades 3 and 4 carry a chest in place of three
  // sacks.
  return (
    oval(190, 246, 180, 12, '#1c2a1c', 'opacity=".3"') +
    place(mountDrawing(HORSES[grade]!, grade), 190, 66, 0.5) +
    line('M190,178 L318,172', INK, 11) +
    line('M190,178 L318,172', '#a5683a', 5.4) +
    (grade > 2 ? place(chest(grade).svg, 74, 82, 0.62) : sack(96, 146) + sack(138, 146) + sack(118, 124)) +
    roof +
    shape('M30,146 H222 L210,188 H42Z', down('#c98a52', '#7a4524'), 4) +
    line('M36,160 H216', grade > 1 ? light : '#5a3018', 4) +
    block(112, 160, 30, 18, grade ? middle : '#a5683a', `rx="4" stroke="${INK}" stroke-width="3"`) +
    wheel(72, 210, 0.95) +
    wheel(182, 210, 0.95)
  );
}
rule(/^cart:([0-4])$/, ([, grade]) => ({ w: 380, h: 262, svg: painted(cart(+grade!)) }));

/** jade for sale, from a single piece to a chest that spills over */
const HEAPS: readonly (readonly number[])[] = [[1], [1, 2], [2, 3], [2, 3, 4], [4], [5], [5, 6], [4, 5, 6]];
function heap(size: number) {
  // Each entry of HEAPS lists its rows from the top down. From size 4 on the jade lies in a chest,
  // so the count may drop: size 3 has nine pieces, size 4 has four.
  const rows = HEAPS[size]!,
    full = size > 3,
    piece = CURRENCIES.jade!();
  const pieces = rows.flatMap((count, row) =>
    Array.from({ length: count }, (_, i) => {
      // Centres a row on x 80 and stacks upwards from the lowest row. Three loose pieces start at
      // 26, 62 and 98; the three rows of size 3 stand at 36, 60 and 84.
      const x = 80 + (i - count / 2) * (full ? 25 : 36),
        y = 84 - (rows.length - 1 - row) * (full ? 14 : 24);
      return place(piece, x, y + (full ? 14 : 0), full ? 0.32 : 0.42);
    }),
  );
  // Sizes 5 to 7 share chest grade 5 and differ just in their pieces, which are painted after the
  // chest to lie on top of it.
  return (
    oval(80, 128, 66, 9, '#2a160d', 'opacity=".3"') +
    (full ? place(chest(Math.min(5, size), true).svg, 17, 2, 0.78) : '') +
    pieces.join('')
  );
}
rule(/^heap:([0-7])$/, ([, size]) => ({ w: 160, h: 140, svg: painted(heap(+size!)) }));
