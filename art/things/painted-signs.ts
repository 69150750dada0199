// Signs for the doors of the game: festivals, gifts, offices and pastimes. In a square of 100, like the painted goods.
import {
  INK,
  across,
  block,
  disc,
  down,
  fill,
  glow,
  line,
  oval,
  place,
  shape,
  slant,
  times,
} from '../drawing';

/**
 * Draws the door signs as strings of SVG, joined from back to front, so a part written later
 * covers those before it. A caller picks a drawing from SIGNS by name and hands it a tone: three
 * colours, read by position, which the first, second and third stops of a lacquered surface take
 * in that order. Parts that keep their colour in any tone, such as gold, ink and cream, are
 * written out or shared as constants. No drawing changes shared state, so the order of calls
 * doesn't matter.
 */
type Tone = readonly string[];
/**
 * EDGE is the outline width handed to shape as a number; rim is the same outline spelled as
 * attributes, for disc and oval, so both kinds of part get matching edges. GILT is made once at
 * load and stays gold whatever the tone.
 */
const EDGE = 4.5,
  rim = `stroke="${INK}" stroke-width="${EDGE}"`,
  GILT = slant('#fff6cf', '#f0bf55', '#a2621a');
/**
 * Reads three entries by index; the `!` only quiets the type check, so a tone with fewer colours
 * would pass undefined on to slant.
 */
const lacquer = (tone: Tone) => slant(tone[0]!, tone[1]!, tone[2]!);
/**
 * A roof centred on x 50, with its tips at height y and its flat ridge 17 above. For eaves(60, 42)
 * the tips lie at x 8 and 92, and the ridge runs at y 43 from about 32 to 68. The lower edge aims
 * at y + 7 and so sags by half of that, 3.5.
 */
const eaves = (y: number, half: number, tone: Tone) =>
  shape(
    `M${50 - half},${y} Q${50 - half * 0.5},${y - 4} ${50 - half * 0.42},${y - 17} H${50 + half * 0.42} Q${50 + half * 0.5},${y - 4} ${50 + half},${y} Q50,${y + 7} ${50 - half},${y}Z`,
    lacquer(tone),
    4,
  );

/**
 * Looked up by name; a name that isn't here gives undefined, not a default sign.
 */
export const SIGNS: Record<string, (tone: Tone) => string> = {
  // Built from the ground up: the upper storey reaches down to y 45 and the lower ridge lies at
  // 43, so the storey must come after the lower eaves to cover that seam. The upper eaves then
  // hide the storey's top in the same way.
  palace: tone =>
    shape('M8,94 L14,82 H86 L92,94Z', down('#f4ead2', '#b8a888'), 4) +
    block(20, 58, 60, 25, '#8f2a1c', `stroke="${INK}" stroke-width="3.500"`) +
    [28, 44, 60].map(x => block(x, 64, 12, 18, '#ffd98a')).join('') +
    eaves(60, 42, tone) +
    block(34, 30, 32, 15, '#8f2a1c', `stroke="${INK}" stroke-width="3.500"`) +
    eaves(33, 30, tone) +
    disc(50, 11, 5, '#ffe39a', `stroke="${INK}" stroke-width="3"`),
  // The halo adds two hex digits of opacity to the tone's colours, so these must be written as
  // #rrggbb; a short or named colour would break here. 77 is a bit under half, 00 fades out fully.
  // The crescent is two arcs between the same points: radius 40 the long way round, then radius 32
  // back.
  moon: tone =>
    disc(50, 50, 46, glow(tone[0] + 'ee', tone[1] + '77', tone[1] + '00')) +
    shape('M64,12 A40,40 0 1 0 88,66 A32,32 0 0 1 64,12Z', lacquer(tone), EDGE) +
    fill('M78,22 l3,8 l8,1 l-6,6 l2,8 l-7,-4 l-7,4 l2,-8 l-6,-6 l8,-1Z', '#fffbe0') +
    line('M26,66 q4,-12 16,-10 q6,-10 16,-2 q10,-2 10,8', '#fffbe8', 4, 'opacity=".8"'),
  // The end boards come after the glass and cover its open rims at y 14 and 86. Each post is drawn
  // twice, ink 7 wide and then wood 3 wide, which leaves an edge of 2 on either side; the wood
  // also stops 2 short at both ends. Change both lines together.
  hourglass: tone =>
    shape(
      'M24,14 C24,40 46,42 46,50 C46,58 24,60 24,86 H76 C76,60 54,58 54,50 C54,42 76,40 76,14Z',
      across('#ffffff', '#cfe6ee', '#8fb4c4'),
      EDGE,
    ) +
    fill('M31,28 H69 C66,38 54,42 50,48 C46,42 34,38 31,28Z', tone[1]!) +
    fill('M30,84 C34,68 44,66 50,60 C56,66 66,68 70,84Z', tone[1]!) +
    line('M50,48 V64', tone[1]!, 3) +
    shape('M14,6 H86 V16 H14Z M14,84 H86 V94 H14Z', down('#c98a52', '#7a4524'), 4) +
    line('M18,16 V84 M82,16 V84', INK, 7) +
    line('M18,18 V82 M82,18 V82', '#b5743e', 3),
  'gift-box': tone =>
    shape('M14,46 H86 V92 H14Z', lacquer(tone), EDGE) +
    shape('M8,32 H92 V50 H8Z', down(tone[0]!, tone[1]!), EDGE) +
    shape('M42,32 H58 V92 H42Z', GILT, 3) +
    shape(
      'M50,32 C26,34 16,18 26,10 C38,4 48,18 50,32Z M50,32 C74,34 84,18 74,10 C62,4 52,18 50,32Z',
      GILT,
      EDGE,
    ) +
    disc(50, 30, 7, '#fff3c4', `stroke="${INK}" stroke-width="3"`),
  // The shadow comes first, so the shell, whose foot is at y 92, hides most of it. The shine is
  // turned about its own centre, 34 28; if the oval moves, the numbers in rotate must move with
  // it, or it swings away.
  egg: tone =>
    oval(50, 90, 34, 6, INK, 'opacity=".3"') +
    shape(
      'M50,6 C74,6 88,40 86,60 C84,82 68,92 50,92 C32,92 16,82 14,60 C12,40 26,6 50,6Z',
      lacquer(tone),
      EDGE,
    ) +
    line('M16,52 L30,42 L42,56 L56,40 L70,56 L84,46', '#a3281a', 5) +
    oval(34, 28, 6, 11, '#fff', 'opacity=".8" transform="rotate(24 34 28)"'),
  // A wedge reaches 13 to either side at a height of 32, about 22 degrees each way, so eight of
  // them at steps of 45 close the circle. Their even number lets the two colours alternate all the
  // way round. The studs are turned by a further 22.5 degrees and so sit over the joints, on the
  // gilt rim outside the wedges. The pointer comes last, to lie over the rim.
  wheel: tone =>
    disc(50, 52, 42, GILT, rim) +
    times(8, i =>
      place(
        fill(
          'M0,0 L-13,-32 A34,34 0 0 1 13,-32Z',
          i % 2 ? '#fff3d0' : tone[1]!,
          `stroke="${INK}" stroke-width="1.600"`,
        ),
        50,
        52,
        1,
        i * 45,
      ),
    ) +
    times(8, i => place(disc(0, -38, 2.6, '#fffbe0'), 50, 52, 1, i * 45 + 22.5)) +
    disc(50, 52, 9, '#c9301c', `stroke="${INK}" stroke-width="3"`) +
    shape('M40,2 H60 L50,24Z', '#e2432a', 4),
  'red-envelope': tone =>
    place(
      shape('M-28,-42 H28 V42 H-28Z', lacquer(tone), EDGE) +
        shape('M-28,-42 H28 V-20 Q0,2 -28,-20Z', down(tone[1]!, tone[2]!), EDGE) +
        disc(0, -10, 12, GILT, `stroke="${INK}" stroke-width="3"`) +
        block(-4, -14, 8, 8, '#7c2010') +
        line('M-14,24 q5,-10 14,-8 q9,-4 14,4', '#ffe39a', 3.4),
      50,
      50,
      1,
      9,
    ),
  // Nine rays fan over half a circle: i * 22.5 - 90 runs from -90 to 90, and the fifth stands
  // upright. They start 38 from the centre, 6 outside the disc. The sea is drawn after the sun,
  // since it has to hide its lower half.
  sunrise: tone =>
    times(9, i => place(shape('M-5,-38 L0,-54 L5,-38Z', tone[1]!, 2.6), 50, 62, 1, i * 22.5 - 90)) +
    disc(50, 62, 32, glow('#fffbe0', tone[1]!, tone[2]!), rim) +
    shape('M2,66 Q20,54 36,64 Q52,54 68,64 Q84,56 98,66 V92 H2Z', down('#8fd0e8', '#2f7aa0'), EDGE) +
    line('M14,78 q9,-7 18,0 M44,80 q9,-7 18,0 M72,76 q7,-6 14,0', '#fff', 3.4),
  'official-hat': tone =>
    oval(15, 62, 15, 6, tone[2]!, rim) +
    oval(85, 62, 15, 6, tone[2]!, rim) +
    shape(
      'M24,74 C20,48 26,44 32,42 C32,12 68,12 68,42 C74,44 80,48 76,74 Q50,60 24,74Z',
      lacquer(tone),
      EDGE,
    ) +
    line('M32,44 Q50,54 68,44', '#fff', 3, 'opacity=".4"') +
    shape('M22,72 Q50,58 78,72 V82 Q50,68 22,82Z', GILT, 4) +
    disc(50, 56, 8, glow('#fff', '#5fd0a8', '#1f7058'), `stroke="${INK}" stroke-width="3"`),
  'war-drum': tone =>
    line('M18,96 L34,60 M82,96 L66,60', INK, 11) +
    line('M18,96 L34,60 M82,96 L66,60', '#b5743e', 5) +
    shape('M14,34 Q4,56 14,76 Q50,92 86,76 Q96,56 86,34Z', lacquer(tone), EDGE) +
    oval(50, 34, 36, 13, down('#fffbe8', '#e6d0a0'), rim) +
    times(7, i =>
      disc(
        17 + i * 11,
        52 + Math.sin((i / 6) * 3.14) * 8,
        3.4,
        '#ffe39a',
        `stroke="${INK}" stroke-width="1.600"`,
      ),
    ) +
    line('M30,6 L48,30 M76,4 L58,30', INK, 8) +
    line('M30,6 L48,30 M76,4 L58,30', '#e8c690', 3.6),
  'treasure-bowl': tone =>
    disc(50, 40, 40, glow('#fff3b0dd', '#ffd45e66', '#ffd45e00')) +
    [
      [32, 40],
      [50, 32],
      [68, 40],
      [42, 46],
      [60, 46],
    ]
      .map(
        ([x, y]) =>
          disc(x!, y!, 12, GILT, `stroke="${INK}" stroke-width="3"`) +
          block(x! - 3.5, y! - 3.5, 7, 7, '#7c3f1c'),
      )
      .join('') +
    shape('M8,46 H92 C90,76 74,88 50,88 C26,88 10,76 8,46Z', lacquer(tone), EDGE) +
    line('M16,58 Q50,72 84,58', '#fff3c4', 3.4, 'opacity=".8"') +
    shape('M34,86 H66 L72,96 H28Z', down(tone[1]!, tone[2]!), 4),
  'silk-ball': tone =>
    line('M50,20 C40,6 60,2 50,-4', '#ffe39a', 4) +
    line('M36,78 L30,98 M50,82 V100 M64,78 L70,98', tone[1]!, 6) +
    disc(50, 50, 34, lacquer(tone), rim) +
    times(6, i =>
      place(oval(0, -19, 9, 12, tone[0]!, `stroke="${tone[2]}" stroke-width="2.600"`), 50, 50, 1, i * 60),
    ) +
    disc(50, 50, 8, GILT, `stroke="${INK}" stroke-width="3"`),
  // The pen is drawn upright with the top of its nib at 0,0, then turned by 28 degrees and moved
  // to 62,66 as one piece, so its parts can be changed without any slanted coordinates. The tone
  // colours only its shaft.
  quill: tone =>
    shape('M10,14 H74 V92 H10Z', down('#fffdf2', '#ecd9b0'), EDGE) +
    line('M22,30 H60 M22,44 H60 M22,58 H50', '#a8743c', 4) +
    place(
      line('M0,0 V-50', INK, 12) +
        line('M0,-4 V-50', tone[1]!, 6) +
        shape('M-6,0 H6 C7,12 3,18 0,28 C-3,18 -7,12 -6,0Z', down('#fff6e0', '#3a2c34'), 3),
      62,
      66,
      1,
      28,
    ) +
    line('M22,74 l6,7 l12,-14', '#3f8a4a', 6),
};
