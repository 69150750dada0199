// Goods of the sect's daily life, each drawn for itself: orders, presents, papers and what activities are paid with.
// In a square of 100 and in any tone of the goods table, like the other painted goods.
import { INK, block, disc, down, fill, glow, line, oval, place, shape, slant, times } from '../drawing';
import { coin, sign, tablet } from './currency';

/**
 * Read by position as light, middle and dark. The type promises no length, hence the exclamation
 * marks at each index; a list shorter than three would put undefined into the markup.
 */
type Tone = readonly string[];
/**
 * The same outline comes in two forms: EDGE is the number that shape takes, and rim is the ready
 * attribute text for disc, oval and block. METAL is a plain list of shades, whereas GILT is
 * already a finished fill.
 */
const EDGE = 4.5,
  rim = `stroke="${INK}" stroke-width="${EDGE}"`,
  GILT = slant('#fff6cf', '#f0bf55', '#a2621a'),
  METAL = ['#fff3b0', '#f2b935', '#a3641a'];
/**
 * The points lie about 10 from the centre, so size is roughly the radius in the picture. What is
 * passed in more is scaled along with the star: a stroke of 2 at size 21 comes out 4.2 wide.
 */
const star = (x: number, y: number, size: number, colour: string, more = '') =>
  place(
    fill(
      'M0,-10 L2.6,-3.2 L10,-3 L4.2,1.4 L6.2,8.6 L0,4.4 L-6.2,8.6 L-4.2,1.4 L-10,-3 L-2.6,-3.2Z',
      colour,
      more,
    ),
    x,
    y,
    size / 10,
  );
/**
 * Four points with sides curved inwards, drawn 10 out from the centre, so size is half the width.
 */
const spark = (x: number, y: number, size: number, colour = '#fffbe0') =>
  place(
    fill('M0,-10 Q1.5,-1.5 10,0 Q1.5,1.5 0,10 Q-1.5,1.5 -10,0 Q-1.5,-1.5 0,-10Z', colour),
    x,
    y,
    size / 10,
  );
/**
 * One petal is drawn above the centre and turned five times by 72 degrees. The petals take the
 * second shade and their edges the third, so callers that build a list by hand must still put
 * something in first place. Petals reach 11 units out, hence a size of 17 gives a radius of nearly
 * 19.
 */
const blossom = (x: number, y: number, size: number, tone: Tone) =>
  place(
    times(5, i =>
      place(oval(0, -5.6, 4, 5.4, tone[1]!, `stroke="${tone[2]}" stroke-width=".8"`), 0, 0, 1, i * 72),
    ) + disc(0, 0, 2.6, '#ffe39a'),
    x,
    y,
    size / 10,
  );
/**
 * Two digits of opacity are glued to the colours, so the first two shades must be written with six
 * hex digits; a short form such as #fff would become an invalid colour. Callers put the halo first
 * in their sum, because it would otherwise veil the drawing.
 */
const halo = (tone: Tone, y = 50) => disc(50, y, 48, glow(tone[0] + 'dd', tone[1] + '66', tone[1] + '00'));
/**
 * The sheet has its upper right corner cut off, and the small white triangle fills the cut as the
 * turned flap. The paper list is spread into the gradient, so its order sets the shading.
 */
const folded = (paper: readonly string[], seal: string) =>
  shape('M20,12 H74 L82,20 V90 H20Z', slant(...paper), EDGE) +
  fill('M74,12 V20 H82Z', '#fff', `stroke="${INK}" stroke-width="2.6"`) +
  line('M30,16 V86', seal, 3, 'opacity=".6"');
/**
 * Drawn round its own centre, so that one drawing serves at several sizes. The neck overlaps the
 * top of the bag, and the cord is painted after both to hide the seam between them.
 */
const purse = (tone: Tone, x: number, y: number, size: number) =>
  place(
    shape(
      'M-16,-14 C-44,10 -36,42 -12,42 H12 C36,42 44,10 16,-14 Q0,-6 -16,-14Z',
      slant(tone[0]!, tone[1]!, tone[2]!),
      EDGE,
    ) +
      shape(
        'M-18,-16 L-26,-34 Q-12,-28 -7,-37 Q0,-28 7,-37 Q12,-28 26,-34 L18,-16 Q0,-8 -18,-16Z',
        down(tone[0]!, tone[1]!),
        EDGE,
      ) +
      line('M-18,-15 Q0,-6 18,-15', '#ffe39a', 5) +
      disc(0, 14, 13, GILT, `stroke="${INK}" stroke-width="3"`) +
      block(-4, 10, 8, 8, '#7c3f1c'),
    x,
    y,
    size,
  );
/**
 * A coin lying flat, hence wider than high. It is not passed through place, so x and y are the
 * centre in the coordinates of the whole picture, and the hole is offset by half its own size.
 */
const fallenCoin = (x: number, y: number) =>
  oval(x, y, 11, 7, GILT, `stroke="${INK}" stroke-width="3"`) + block(x - 3, y - 2, 6, 4, '#7c3f1c');

/**
 * Each entry turns a tone into bare markup for a square of 100, without a frame or svg element;
 * that is left to the caller. Within an entry the order of the sum is the order of painting, so
 * moving a part changes what covers what. Fixed colours mark the parts that stay the same in any
 * tone.
 */
export const GIFTS: Record<string, (tone: Tone) => string> = {
  /** a tablet of command, the sign in the colour of its metal */
  order: ([light, middle, dark]) => tablet([middle!, dark!], light!, sign('#fffbe8')),
  // The ribbon comes last and covers the foot of the ring, where the two rows of leaves leave a
  // gap.
  laurel: tone =>
    disc(50, 48, 34, 'none', `stroke="${INK}" stroke-width="5"`) +
    times(14, i => {
      // The angle is counted from the bottom of the ring. Seven leaves climb the left side from 28
      // to 160 degrees and seven the right with the sign reversed, which leaves openings below and
      // above.
      const turn = i < 7 ? 28 + i * 22 : -28 - (i - 7) * 22;
      // Sine and cosine need radians, while place takes degrees, so the angle is converted for the
      // position alone. Leaf 0 lands at about 34,78 and leaf 7 at 66,78. The extra 68 degrees
      // tilts the leaves along the ring, mirrored from side to side.
      return place(
        shape('M0,6 Q-9,-6 0,-20 Q9,-6 0,6Z', i % 2 ? tone[0]! : tone[1]!, 3),
        50 - Math.sin((turn * Math.PI) / 180) * 34,
        48 + Math.cos((turn * Math.PI) / 180) * 34,
        1,
        turn + (i < 7 ? -68 : 68),
      );
    }) +
    star(50, 49, 21, tone[1]!, `stroke="${INK}" stroke-width="2"`) +
    shape('M38,78 L28,96 L50,88 L72,96 L62,78 Q50,84 38,78Z', down('#e2583a', '#8f2014'), EDGE),
  'beast-soul': tone =>
    halo(tone) +
    shape(
      'M50,6 C58,22 84,34 82,62 C80,84 66,94 50,94 C34,94 20,84 18,62 C17,48 26,42 28,30 C36,34 38,38 40,44 C46,34 50,22 50,6Z',
      slant(tone[0]!, tone[1]!, tone[2]!),
      EDGE,
    ) +
    oval(50, 72, 15, 12, '#fffaf0') +
    [
      [31, 58],
      [43, 48],
      [57, 48],
      [69, 58],
    ]
      .map(([x, y]) => oval(x!, y!, 6, 8, '#fffaf0'))
      .join(''),
  // Each wisp is stroked twice along the same path, dark at 11 and light at 6, which leaves a dark
  // edge of 2.5. A change to one path must be made in its twin too. The lower wisp is finished
  // after the upper, so it passes in front.
  aura: tone =>
    halo(tone) +
    line(
      'M18,74 C10,52 30,46 40,54 C52,64 40,76 34,68 M24,40 C36,16 66,18 74,38 C80,56 60,62 56,50',
      tone[2]!,
      11,
    ) +
    line(
      'M18,74 C10,52 30,46 40,54 C52,64 40,76 34,68 M24,40 C36,16 66,18 74,38 C80,56 60,62 56,50',
      tone[0]!,
      6,
    ) +
    line('M52,84 C70,90 90,78 84,62', tone[2]!, 11) +
    line('M52,84 C70,90 90,78 84,62', tone[0]!, 6) +
    spark(80, 22, 12),
  // Only the shield follows the tone; both stars keep their colours. The small star sits one unit
  // higher than the large one.
  score: tone =>
    shape(
      'M50,4 L90,20 V52 C90,76 70,90 50,97 C30,90 10,76 10,52 V20Z',
      slant(tone[0]!, tone[1]!, tone[2]!),
      EDGE,
    ) +
    line('M50,14 L81,26 V52 C81,70 66,81 50,87 C34,81 19,70 19,52 V26Z', '#fff6d0', 2.6, 'opacity=".8"') +
    star(50, 50, 27, '#c9301c', `stroke="${INK}" stroke-width="1.6"`) +
    star(50, 49, 13, '#ffd98a'),
  'army-banner': tone =>
    line('M24,6 V96', INK, 11) +
    line('M24,6 V96', '#d9a35c', 5.4) +
    disc(24, 8, 6, GILT, `stroke="${INK}" stroke-width="3"`) +
    shape(
      'M28,16 C46,8 62,24 90,16 L80,38 L90,62 C62,70 46,54 28,62Z',
      slant(tone[0]!, tone[1]!, tone[2]!),
      EDGE,
    ) +
    star(56, 40, 15, '#ffe9a8', `stroke="${tone[2]}" stroke-width="1"`),
  'pay-token': tone =>
    coin(METAL, slant(tone[0]!, tone[1]!, tone[2]!)) +
    line('M38,34 L50,48 L62,34 M50,48 V70 M38,50 H62 M38,59 H62', '#fffbe8', 6),
  'torn-page': tone =>
    shape(
      'M22,10 L70,6 L76,18 L84,22 L80,38 L86,52 L78,66 L82,84 L64,94 L52,88 L30,94 Z',
      slant('#fffdf0', '#f2deb0', '#c39a58'),
      EDGE,
    ) +
    disc(52, 44, 17, tone[0]!, `stroke="${tone[2]}" stroke-width="3"`) +
    fill('M52,27 A17,17 0 0 1 52,61 A8.5,8.5 0 0 1 52,44 A8.5,8.5 0 0 0 52,27Z', tone[2]!) +
    disc(52, 35.5, 3, tone[2]!) +
    disc(52, 52.5, 3, tone[0]!) +
    line('M36,72 H68 M38,80 H58', '#a8743c', 3, 'opacity=".7"'),
  'straw-hat': tone =>
    line('M20,96 L82,40', INK, 11) +
    line('M20,96 L82,40', '#b98250', 5.4) +
    line('M30,62 Q40,92 62,64', '#a3281a', 4) +
    shape('M4,62 Q34,22 50,8 Q66,22 96,62 Q50,78 4,62Z', slant(tone[0]!, tone[1]!, tone[2]!), EDGE) +
    line('M50,10 L28,67 M50,10 L50,72 M50,10 L72,67 M26,42 Q50,52 74,42', tone[2]!, 2.6, 'opacity=".8"'),
  // The tone colours the roof alone. The posts and the two round bales come before the body, which
  // hides their lower ends from y 54 down. The wheels are mapped from their centres, so hub and
  // spokes move together when an x is changed.
  wagon: tone =>
    shape('M10,30 Q50,-6 90,30 L84,40 Q50,18 16,40Z', slant(tone[0]!, tone[1]!, tone[2]!), EDGE) +
    line('M20,38 V60 M80,38 V60', INK, 8) +
    line('M20,38 V60 M80,38 V60', '#b98250', 3.4) +
    disc(40, 48, 13, slant('#fbe8c0', '#c99a5c'), rim) +
    disc(61, 48, 13, slant('#fbe8c0', '#c99a5c'), rim) +
    shape('M6,54 H94 L88,74 H12Z', down('#c98a52', '#7a4524'), EDGE) +
    [28, 72]
      .map(
        x =>
          disc(x, 80, 15, '#e0b45e', rim) +
          disc(x, 80, 5, INK) +
          line(`M${x},68 V92 M${x - 12},80 H${x + 12}`, INK, 3),
      )
      .join(''),
  // The cord is drawn first so that its ends vanish behind the neck of the bag. The blossom takes
  // its edge from the dark shade, which ties it to the cloth.
  sachet: tone =>
    line('M50,20 C38,2 62,2 50,20', '#d0402a', 5) +
    shape(
      'M50,16 C66,16 62,28 76,34 C92,44 82,74 50,78 C18,74 8,44 24,34 C38,28 34,16 50,16Z',
      slant(tone[0]!, tone[1]!, tone[2]!),
      EDGE,
    ) +
    blossom(50, 48, 17, ['#fff', '#fff0f0', tone[2]!]) +
    line('M42,78 V94 M50,79 V98 M58,78 V94', '#d0402a', 4.4),
  // The two loops are mirror images about x 50, so a point moved in one needs its partner at 100
  // minus x. The bloom is painted over the inner ends of loops and tails: its eight petals reach
  // 28 out from 50,38, down to y 66 where the tails begin at 44.
  silk: tone =>
    shape('M2,18 C16,44 32,42 44,34 L40,26 C28,30 18,24 12,10Z', slant(tone[0]!, tone[1]!, tone[2]!), EDGE) +
    shape('M98,18 C84,44 68,42 56,34 L60,26 C72,30 82,24 88,10Z', slant(tone[0]!, tone[1]!, tone[2]!), EDGE) +
    shape('M40,44 L26,94 L38,88 L46,96 L52,52 L56,96 L64,88 L76,94 L60,44Z', down(tone[1]!, tone[2]!), EDGE) +
    times(8, i => place(oval(0, -16, 9, 12, slant(tone[0]!, tone[1]!, tone[2]!), rim), 50, 38, 1, i * 45)) +
    disc(50, 38, 9, glow('#fff0d8', tone[1]!, tone[2]!), `stroke="${INK}" stroke-width="2.6"`),
  // Has its own glow in place of halo, with a whiter heart, but the same need for six-digit
  // shades. The drop runs from white to the middle shade and leaves the dark one out, which keeps
  // it clear.
  dew: tone =>
    disc(50, 46, 44, glow('#ffffffcc', tone[0] + '66', tone[1] + '00')) +
    shape(
      'M50,6 C66,34 78,46 78,64 C78,82 66,92 50,92 C34,92 22,82 22,64 C22,46 34,34 50,6Z',
      slant('#ffffff', tone[0]!, tone[1]!),
      EDGE,
    ) +
    line('M34,64 Q34,80 48,82', '#fff', 6, 'opacity=".9"') +
    spark(60, 50, 10, '#fff'),
  'beast-pill': tone =>
    disc(50, 50, 36, glow(tone[0]!, tone[1]!, tone[2]!), rim) +
    oval(50, 62, 11, 9, '#fff2d0') +
    [
      [34, 50],
      [44, 42],
      [56, 42],
      [66, 50],
    ]
      .map(([x, y]) => oval(x!, y!, 4.6, 6, '#fff2d0'))
      .join('') +
    oval(34, 30, 8, 5, '#fff', 'opacity=".85" transform="rotate(-32 34 30)"'),
  'quench-stone': tone =>
    halo(tone) +
    shape('M30,20 L62,12 L88,38 L80,76 L46,92 L14,66Z', slant(tone[0]!, tone[1]!, tone[2]!), EDGE) +
    fill('M30,20 L62,12 L52,40 L22,48Z', '#fff', 'opacity=".55"') +
    fill('M52,40 L88,38 L80,76 L56,64Z', INK, 'opacity=".22"') +
    line('M22,46 L52,40 L62,14 M52,40 L57,66 L80,76 M57,66 L46,90', '#fff', 2.4, 'opacity=".7"') +
    spark(40, 30, 10),
  'secret-key': tone =>
    halo(tone) +
    line('M50,46 V90 M50,72 H66 M50,86 H62', INK, 17) +
    line('M50,46 V90 M50,72 H66 M50,86 H62', tone[1]!, 9) +
    shape(
      'M50,4 C72,4 80,20 74,34 C68,46 58,46 50,52 C42,46 32,46 26,34 C20,20 28,4 50,4Z',
      slant(tone[0]!, tone[1]!, tone[2]!),
      EDGE,
    ) +
    disc(50, 27, 11, glow('#fff', '#f0604a', '#a3201a'), rim),
  'name-card': tone =>
    folded([tone[0]!, tone[1]!, tone[2]!], '#fff6d0') +
    block(42, 26, 26, 46, '#fffbee', `stroke="${INK}" stroke-width="2.6"`) +
    line('M48,36 H62 M55,30 V66 M48,48 H62 M48,58 L62,64', INK, 3.4),
  // Both twisted ends share one path. They stop at x 30 and 70, inside the round of radius 27 that
  // follows, so their inner edges are covered.
  candy: tone =>
    shape(
      'M30,36 L8,22 L12,44 L4,58 L28,62Z M70,36 L92,22 L88,44 L96,58 L72,62Z',
      down(tone[0]!, tone[1]!),
      EDGE,
    ) +
    disc(50, 50, 27, glow('#fffaf0', tone[1]!, tone[2]!), rim) +
    line('M34,62 C36,40 52,34 66,38 M44,70 C48,54 58,48 72,50', '#fffaf0', 5, 'opacity=".85"'),
  'silk-flower': tone =>
    times(7, i =>
      place(oval(0, -25, 13, 19, slant(tone[0]!, tone[1]!, tone[2]!), rim), 50, 50, 1, i * 51.4),
    ) +
    times(5, i =>
      place(oval(0, -12, 8, 11, tone[0]!, `stroke="${tone[2]}" stroke-width="2.4"`), 50, 50, 1, i * 72 + 20),
    ) +
    disc(50, 50, 7, GILT, `stroke="${INK}" stroke-width="2.6"`),
  'twin-jade': tone =>
    line('M50,18 C40,4 60,0 50,-4', '#d0402a', 5) +
    disc(50, 52, 36, slant(tone[0]!, tone[1]!, tone[2]!), rim) +
    line('M50,16 C68,30 32,44 50,56 C66,68 38,78 50,88', INK, 4) +
    disc(38, 42, 5, '#3a2416') +
    disc(62, 62, 5, '#3a2416') +
    line('M24,44 Q30,28 44,24', '#fff', 5, 'opacity=".8"'),
  // The open box is stacked from the outside in, each oval smaller and a little higher, which
  // gives the look of depth. The blossom is placed inside the group of the lid, at its centre, so
  // it tilts by the same 24 degrees.
  rouge: tone =>
    oval(50, 66, 40, 24, slant('#fff2c4', '#e2b966', '#a8742c'), rim) +
    oval(50, 60, 34, 19, '#8f2414', `stroke="${INK}" stroke-width="2.6"`) +
    oval(50, 58, 29, 15, glow(tone[0]!, tone[1]!, tone[2]!)) +
    place(
      oval(0, 0, 32, 20, slant('#fff6d8', '#e9c06a', '#a8742c'), rim) +
        blossom(0, 0, 16, ['#fff', '#f3a6ac', '#b3371f']),
      60,
      26,
      1,
      -24,
    ),
  'feather-dress': tone =>
    line('M18,22 H82', INK, 9) +
    line('M18,22 H82', '#d9a35c', 4.4) +
    shape(
      'M36,18 H64 L90,34 L84,56 L68,46 L80,94 Q50,84 20,94 L32,46 L16,56 L10,34Z',
      slant(tone[0]!, tone[1]!, tone[2]!),
      EDGE,
    ) +
    fill('M40,18 L50,40 L60,18Z', '#fffaf0', `stroke="${INK}" stroke-width="2.6"`) +
    line('M32,50 Q50,58 68,50', '#ffe39a', 7) +
    line('M38,62 L32,86 M50,62 V84 M62,62 L68,86', '#fff', 2.6, 'opacity=".6"'),
  // The thread is a curve of its own and is not computed from the pearls. Its lowest point is
  // about y 63.5 and theirs is 64, so both have to be altered together or the pearls leave the
  // thread.
  pearls: tone =>
    line('M16,14 C20,80 80,80 84,14', '#c9a465', 3) +
    times(11, i => {
      // Runs from 0 to 1 along the necklace. The height is a parabola: pearl 0 hangs at 16,14,
      // pearl 2 at about 30,46, and the middle one at 50,64.
      const t = i / 10,
        x = 16 + 68 * t,
        y = 14 + 50 * (1 - (2 * t - 1) ** 2);
      // The middle pearl gets radius 0, which SVG does not paint at all, stroke included. Its
      // place is taken by the large pearl drawn afterwards.
      return disc(
        x,
        y,
        i === 5 ? 0 : 6.5,
        glow('#ffffff', '#f3ece0', '#b9a890'),
        `stroke="${INK}" stroke-width="2.6"`,
      );
    }) +
    disc(50, 74, 15, glow('#ffffff', tone[1]!, tone[2]!), rim) +
    oval(45, 68, 4.6, 3.4, '#fff'),
  // The oval of tea is exactly as wide as the mouth of the cup, from 18 to 82 at y 38, and is
  // painted after the cup so that it covers the straight upper edge.
  teacup: tone =>
    line('M38,26 q-8,-8 0,-16 q7,-7 1,-13 M58,26 q-8,-8 0,-16 q7,-7 1,-13', '#fffaf0', 4.4, 'opacity=".85"') +
    oval(50, 86, 40, 9, down('#fffdf4', '#a9bfc4'), rim) +
    shape('M18,38 H82 C82,66 70,82 50,82 C30,82 18,66 18,38Z', slant('#ffffff', tone[0]!, tone[1]!), EDGE) +
    oval(50, 38, 32, 8, '#a7b457', rim) +
    blossom(50, 62, 11, ['#fff', tone[1]!, tone[2]!]),
  // Sheet, writing and twig are drawn upright round 0,0 and then tilted together by 8 degrees. The
  // dashes break three plain strokes into marks that look like columns of characters.
  poem: tone =>
    place(
      shape('M-28,-42 H28 V42 H-28Z', slant('#fffdf4', tone[0]!, '#eccdb0'), EDGE) +
        line('M18,-32 V20 M6,-32 V30 M-6,-32 V10', '#5a3a28', 4, 'stroke-dasharray="5 5.500"') +
        line('M-24,38 C-14,24 -12,16 -20,4', '#5a3a28', 3) +
        blossom(-17, 12, 9, ['#fff', '#f3a6ac', '#b3371f']) +
        blossom(-8, 28, 8, ['#fff', '#f3a6ac', '#b3371f']),
      50,
      50,
      1,
      8,
    ),
  'pleasure-boat': tone =>
    disc(76, 22, 13, '#fff6cf') +
    shape('M24,40 Q50,20 76,40 L82,46 H18Z', slant(tone[0]!, tone[1]!, tone[2]!), EDGE) +
    block(26, 46, 48, 20, '#ffe9a8', `stroke="${INK}" stroke-width="3"`) +
    line('M38,46 V66 M50,46 V66 M62,46 V66', '#8f3420', 4) +
    shape(
      'M4,62 C24,72 76,72 96,60 C92,82 80,88 66,88 H32 C18,88 8,80 4,62Z',
      down('#c98a52', '#7a4524'),
      EDGE,
    ) +
    line('M6,94 q10,-7 20,0 q10,7 20,0 q10,-7 20,0 q10,7 20,0', '#8fd0e8', 5),
  // Twelve rays stand 30 degrees apart, with colours changing from one to the next; an even number
  // is needed for the change to close the circle. The balls end 42.6 from the centre at y 44,
  // which just keeps the topmost inside the square.
  firework: tone =>
    halo(tone, 42) +
    times(12, i =>
      place(
        line('M0,-14 V-32', i % 2 ? tone[0]! : tone[1]!, 5) +
          disc(0, -39, 3.6, i % 2 ? '#fffbe0' : '#ffcf5e'),
        50,
        44,
        1,
        i * 30,
      ),
    ) +
    spark(50, 44, 13) +
    line('M50,62 Q48,80 54,96', '#ffcf5e', 3.4, 'stroke-dasharray="2 7"'),
  'open-letter': tone =>
    shape('M8,40 L50,10 L92,40 V90 H8Z', down(tone[1]!, tone[2]!), EDGE) +
    shape('M20,22 H80 V66 L50,84 L20,66Z', '#fffbee', 3.4) +
    line('M30,32 H70 M30,42 H70 M30,52 H58', '#a8743c', 3.4) +
    shape('M8,42 L42,66 L8,90Z M92,42 L58,66 L92,90Z', slant(tone[0]!, tone[1]!), 3.4) +
    shape('M8,92 L50,58 L92,92Z', slant(tone[0]!, tone[1]!, tone[2]!), EDGE),
  'scented-letter': tone =>
    shape('M8,26 H92 V82 H8Z', slant('#fffaf4', tone[0]!, tone[1]!), EDGE) +
    line('M10,28 L50,60 L90,28', INK, 3.4) +
    disc(50, 58, 13, glow('#ff9a7a', '#d0402a', '#8a1d10'), `stroke="${INK}" stroke-width="3"`) +
    blossom(50, 58, 9, ['#fff', '#ffe0d0', '#a3281a']),
  // The call reaches the helper above and not this entry, since a property name does not hide a
  // constant.
  purse: tone => purse(tone, 50, 52, 1.05),
  // The rear purse has fixed brown shades, so the pair stays distinct unless the tone is close to
  // them. It is painted first and partly covered by the front one, and the coins come last to lie
  // before both.
  purses: tone =>
    purse(['#f2d8a0', '#b98644', '#6a4220'], 72, 60, 0.7) +
    purse(tone, 40, 54, 0.95) +
    fallenCoin(78, 86) +
    fallenCoin(60, 92),
  'jade-box': tone =>
    shape('M10,46 H90 V86 Q90,92 84,92 H16 Q10,92 10,86Z', down('#9a5a34', '#5c2d18'), EDGE) +
    disc(50, 36, 24, slant(tone[0]!, tone[1]!, tone[2]!), rim) +
    disc(50, 36, 8, '#3a2416') +
    shape('M8,44 H92 V56 H8Z', GILT, EDGE) +
    block(42, 54, 16, 20, GILT, `rx="3" stroke="${INK}" stroke-width="3"`) +
    line('M20,66 V84 M80,66 V84', '#f0bf55', 4),
  'ink-brush': tone =>
    shape('M12,70 H70 V92 H12Z', down('#5a5668', '#24212e'), EDGE) +
    oval(41, 72, 24, 6, '#0f0d16') +
    place(
      line('M0,0 V-56', INK, 13) +
        line('M0,-4 V-56', tone[1]!, 7) +
        line('M0,-14 V-22', '#f0bf55', 7) +
        shape('M-7,0 H7 C8,14 3,20 0,30 C-3,20 -8,14 -7,0Z', down('#fff6e0', '#3a2c34'), 3),
      60,
      44,
      1,
      34,
    ),
  'lucky-stone': tone =>
    halo(tone) +
    shape(
      'M50,8 C78,8 94,32 88,60 C84,82 66,92 50,92 C34,92 16,82 12,60 C6,32 22,8 50,8Z',
      slant(tone[0]!, tone[1]!, tone[2]!),
      EDGE,
    ) +
    times(4, i =>
      place(
        fill('M0,-2 C-16,-8 -14,-26 -4,-25 Q0,-24 0,-20 Q0,-24 4,-25 C14,-26 16,-8 0,-2Z', '#fffbe0'),
        50,
        50,
        1,
        i * 90 + 45,
      ),
    ) +
    line('M24,44 Q28,24 44,20', '#fff', 5, 'opacity=".75"'),
  'gold-hammer': tone =>
    place(
      line('M0,-10 V52', INK, 15) +
        line('M0,-6 V50', '#a3341f', 8) +
        line('M0,30 V50', '#f0bf55', 8) +
        shape('M-34,-34 H34 Q40,-20 34,-6 H-34 Q-40,-20 -34,-34Z', down(tone[0]!, tone[1]!, tone[2]!), EDGE) +
        line('M-24,-34 V-6 M24,-34 V-6', tone[2]!, 4) +
        star(0, -20, 10, '#c9301c'),
      46,
      46,
      1,
      32,
    ) + spark(20, 76, 12),
};
