// Buildings in which a town works, trades, stores and lives; in three stages, like those of the sect.
import { across, block, disc, down, fill, glow, line, oval, place, shape, slant, times } from '../drawing';
import { WOOD, blossom, box, fence, flag, hall, pine, smoke } from './building-kit';
import { lions, prop } from './props';

/**
 * Draws the town's buildings as strings of SVG, one function for each kind, which takes the stage
 * of growth and returns the whole picture. The small makers above TOWN draw parts around their own
 * origin and leave place to move, scale or turn them; halls, props and trees come from the kit.
 * Each building joins its parts from back to front, so the order of the terms decides what hides
 * what. As the stage rises, sizes grow, better roofs replace thatch or gray, and further parts are
 * added.
 */
const form = (path: string, colour: string, width = 1.8) => shape(path, colour, width, WOOD);
/**
 * The outline of form written as attributes, for discs and ovals, which take no width of their
 * own; keep the two widths equal.
 */
const edged = `stroke="${WOOD}" stroke-width="1.800"`;
const GOLD = slant('#fff3b0', '#f2b935', '#a3641a');

/**
 * The rims are unfilled rings: dark 10 wide, then wood 6 wide over it, which leaves an edge of 2
 * inside and out. Spokes stand at 10, 55, 100 and so on to 325 degrees; the extra 10 keeps them
 * from standing straight up or level. Water comes first and foam last, so the wheel seems to dip
 * into it.
 */
const waterwheel = (x: number, y: number, size: number) =>
  place(
    oval(0, 34, 46, 8, '#7fc0d0', edged) +
      disc(0, 0, 33, 'none', `stroke="${WOOD}" stroke-width="10"`) +
      disc(0, 0, 33, 'none', 'stroke="#b5743e" stroke-width="6"') +
      disc(0, 0, 20, 'none', 'stroke="#b5743e" stroke-width="3"') +
      times(8, i =>
        place(line('M0,0V-34', '#8a5632', 3.4) + box(-7, -40, 14, 8, '#c98a52'), 0, 0, 1, i * 45 + 10),
      ) +
      disc(0, 0, 5, '#e8b95a', edged) +
      line('M-30,30q8,-8 16,0M4,32q8,-8 16,0', '#fff', 2.4),
    x,
    y,
    size,
  );
/**
 * The inner ring and the square hole are shares of the radius: at 15 the hole is 7.8 wide and
 * starts 3.9 before the centre, so it stays in the middle. The line widths don't grow with the
 * coin.
 */
const coin = (x: number, y: number, radius: number) =>
  disc(x, y, radius, GOLD, edged) +
  disc(x, y, radius * 0.74, 'none', 'stroke="#a3641a" stroke-width="1.500"') +
  block(x - radius * 0.26, y - radius * 0.26, radius * 0.52, radius * 0.52, '#5a2c12');
/**
 * Coins are laid from the bottom up, 4.4 apart but 8 high, so each one covers part of the one
 * below and leaves its front edge in sight. Five coins put the top centre 19.6 above y. A count of
 * 0 draws none.
 */
const stack = (x: number, y: number, count: number) =>
  place(
    times(count, i => oval(0, -2 - i * 4.4, 9, 4, GOLD, `stroke="${WOOD}" stroke-width="1.400"`)),
    x,
    y,
  );
/**
 * The hull comes after mast and sails because it hides the foot of the mast, which reaches down to
 * -4 while the deck is at -10. The origin lies near the waterline, so scaling keeps the boat
 * afloat at y.
 */
const sail = (x: number, y: number, size: number, cloth: string) =>
  place(
    line('M0,-4V-74', WOOD, 4) +
      form('M3,-72Q34,-62 40,-14L3,-18Z', cloth) +
      line('M3,-58L31,-50M3,-44L37,-38M3,-30L39,-26', '#8a5632', 1.8) +
      form('M-3,-64Q-20,-50 -22,-18L-3,-20Z', cloth) +
      form('M-38,-10H46Q40,10 22,10H-18Q-34,8 -38,-10Z', down('#b5743e', '#6a3c20')) +
      line('M-30,-2H38', '#e8c67a', 2.2),
    x,
    y,
    size,
  );
/** a climbing kiln: arched chambers, one above the other */
const kiln = (x: number, y: number, chambers: number) =>
  place(
    times(chambers, i => {
      // Each chamber starts 30 further right and 10 higher than the last but is 36 wide, so it
      // laps 6 over its neighbour and leaves no gap. With three chambers the left edges are 0, 30
      // and 60, and the last one ends at 96.
      const left = i * 30,
        top = -i * 10;
      // The glow must follow the dark mouth, or the mouth would cover the fire.
      return (
        form(
          `M${left},${top + 6}V${top - 18}C${left + 2},${top - 40} ${left + 34},${top - 40} ${left + 36},${top - 18}V${top + 6}Z`,
          down('#d89a6a', '#9a5a34'),
        ) +
        line(
          `M${left + 4},${top - 14}H${left + 32}M${left + 4},${top - 4}H${left + 32}`,
          '#7a4426',
          1.3,
          'opacity=".6"',
        ) +
        fill(
          `M${left + 11},${top + 6}V${top - 6}Q${left + 18},${top - 16} ${left + 25},${top - 6}V${top + 6}Z`,
          '#2a120a',
        ) +
        disc(left + 18, top, 10, glow('#ffd06acc', '#ff8a3c66', '#ff8a3c00'))
      );
    }),
    x,
    y,
  );
/**
 * The third roof colour also draws the ribs, so it should stand out against the first two. The
 * middle rib ends at -34, just where the curved lower edge passes x 0: a quarter of -40 twice,
 * plus half of -28. If the roof's curve changes, that end must change too.
 */
const granary = (x: number, y: number, size: number, roof: readonly [string, string, string]) =>
  place(
    form('M-24,0L-21,-44H21L24,0Q0,8 -24,0Z', across('#fbe8c0', '#e0bd84', '#a87c44')) +
      line('M-22,-14Q0,-8 22,-14M-22,-30Q0,-24 22,-30', '#8a5632', 2) +
      form('M-33,-40Q-10,-56 0,-78Q10,-56 33,-40Q0,-28 -33,-40Z', slant(...roof)) +
      line('M0,-74L-14,-38M0,-74L14,-38M0,-74V-34', roof[2], 1.6, 'opacity=".7"') +
      box(-7, -16, 14, 16, '#7c4d2b'),
    x,
    y,
    size,
  );
/**
 * `as const` makes these tuples of exactly three colours; as plain arrays of strings they wouldn't
 * fit granary's roof.
 */
const THATCH = ['#f8dc98', '#d3a656', '#8a5f2c'] as const,
  SLATE = ['#b4c0c6', '#6a7880', '#333c44'] as const;
/**
 * x is the middle between the poles and y the ground at their feet; the poles stand 22 to either
 * side.
 */
const laundry = (x: number, y: number) =>
  place(
    line('M-22,0V-28M22,0V-28M-22,-26Q0,-20 22,-26', WOOD, 2.4) +
      form('M-15,-23h10v14h-10Z', '#d0604a', 1.2) +
      form('M-2,-22h9v16h-9Z', '#f4ead2', 1.2) +
      form('M10,-23h8v12h-8Z', '#5f9ab8', 1.2),
    x,
    y,
  );

/**
 * The stage must be 1, 2 or 3: many sizes are read from lists at s - 1, and the `!` doesn't check,
 * so 0 or 4 would put undefined into the drawing. Parts that a stage lacks give '' rather than
 * false, which would be joined in as a word.
 */
export const TOWN: Record<string, (stage: number) => string> = {
  // The wheel moves out from -70 to -92 as the hall grows from 44 to 60, so it stays at the hall's
  // side. From stage 2 a rack further out takes the place of the crate at 66, and the crate goes
  // to the front.
  workshop: s =>
    (s > 2
      ? hall(74, -6, 32, { roof: 'teal', bays: 3, wall: 'timber' }) + smoke(74, -60, 0.6, '#d8d0c4')
      : '') +
    hall(0, -4, [44, 54, 60][s - 1]!, {
      roof: s === 1 ? 'thatch' : 'teal',
      wall: 'timber',
      storeys: s > 1 ? 2 : 1,
      slim: 0.68,
    }) +
    waterwheel([-70, -84, -92][s - 1]!, -28, [0.7, 0.85, 1][s - 1]!) +
    prop('anvil', 40, 10, 0.9) +
    prop(s > 1 ? 'rack' : 'crate', s > 1 ? 82 : 66, 10, 0.8) +
    (s > 1 ? prop('crate', 4, 12, 0.8) : ''),
  // The chimney is 96 tall at each stage while its top rises, so at stage 3 it ends 30 above the
  // ground; it has to come before the hall, which stands in front of its foot. The smoke starts at
  // 41, the middle of a box 22 wide at 30, and 2 above its top, so the two lists of heights go
  // together.
  mint: s =>
    box(30, [-96, -116, -126][s - 1]!, 22, 96, down('#c9a08a', '#7a4a3a')) +
    smoke(41, [-98, -118, -128][s - 1]!, 0.9, '#d8d0c4') +
    (s > 2 ? hall(-80, -4, 30, { roof: 'red', bays: 3, wall: 'stone' }) : '') +
    hall(0, 0, [48, 58, 64][s - 1]!, {
      roof: s === 1 ? 'gray' : 'red',
      wall: 'stone',
      storeys: s > 1 ? 2 : 1,
      slim: 0.66,
    }) +
    coin(0, [-62, -98, -106][s - 1]!, 9 + s * 2) +
    prop('forge', 62, 8, 0.85 + s * 0.06) +
    stack(-46, 12, 3 + s) +
    stack(-28, 16, 2 + s * 2) +
    stack(-64, 16, 2 + s) +
    (s > 1 ? stack(96, 14, 5) + stack(-96, 12, 4) : ''),
  // The far boat is drawn before the hall and the pier, the near one after them, which puts one
  // behind and one in front. The posts come before the deck, so that its boards cover their heads.
  // The near boat grows by 0.12 a stage, from 0.92 to 1.16.
  wharf: s =>
    oval(24, 12, 104 + s * 12, 26, glow('#8fd0dc', '#5fa8bcee', '#3f86a000')) +
    line('M-30,22q10,-6 20,0M50,26q10,-6 20,0M92,14q10,-6 20,0', '#fff', 2.2) +
    (s > 1 ? sail(98, 6, 0.78, '#f0d6a0') : '') +
    hall(-52, -16, [34, 42, 46][s - 1]!, {
      roof: s === 1 ? 'thatch' : 'blue',
      wall: 'timber',
      storeys: s > 2 ? 2 : 1,
      bays: 3,
    }) +
    line('M-20,20V-4M14,22V-2M48,22V-2', WOOD, 6) +
    form('M-96,-10H62L72,4H-104Z', down('#d8a468', '#a5683a')) +
    line('M-70,-10L-74,4M-44,-10L-46,4M-18,-10V4M8,-10L10,4M34,-10L38,4', '#6a3f21', 1.4) +
    sail(32, 14, 0.8 + s * 0.12, '#fff3dc') +
    prop('crate', -18, 2, 0.8) +
    prop('jars', -86, 4, 0.7) +
    (s > 2 ? prop('crate', -2, 2, 0.66) + flag(-106, 0, 78, ['#bfe6ff', '#3f86c8', '#1e4578']) : ''),
  // The kiln has one chamber more than the stage, two to four. Each chamber lifts its top by 10,
  // and the smoke rises by the same 10 a stage.
  pottery: s =>
    pine(-104, -10, 0.8) +
    smoke(54 + s * 12, -66 - s * 10, 0.8, '#e4dccc') +
    kiln(10, 4, s + 1) +
    hall(-46, 0, [34, 42, 48][s - 1]!, {
      roof: s === 1 ? 'thatch' : 'green',
      wall: 'plaster',
      storeys: s > 2 ? 2 : 1,
      bays: 3,
    }) +
    prop('jars', -18, 14, 0.95) +
    prop('jars', 30, 18, 0.8) +
    (s > 1 ? prop('jars', -82, 14, 0.8) + prop('jar', 70, 16, 1) : '') +
    (s > 2 ? prop('jars', 98, 14, 0.9) + prop('stall', -112, 8, 0.8) : ''),
  // From stage 2 a thatched hall stands in front at 50, so the main hall steps back from 0 to -10
  // and the hay leaves 60 for the far left. The laundry moves in from -62 to -34, as a side hall
  // now stands at -60.
  house: s =>
    blossom(100, -6, 0.8 + s * 0.08) +
    (s > 1 ? hall(-60, -18, 30, { roof: 'gray', wall: 'plaster', bays: 3, storeys: s > 2 ? 2 : 1 }) : '') +
    (s > 2 ? hall(70, -20, 30, { roof: 'teal', wall: 'plaster', bays: 3 }) : '') +
    hall(6, s > 1 ? -10 : 0, 34 + s * 2, { roof: s === 1 ? 'thatch' : 'gray', wall: 'plaster', bays: 3 }) +
    (s > 1 ? hall(50, 6, 24, { roof: 'thatch', wall: 'timber', bays: 3 }) : '') +
    laundry(s > 1 ? -34 : -62, 12) +
    prop('hay', s > 1 ? -98 : 60, 8, 0.7) +
    fence(-112, -66, 12) +
    (s > 2 ? prop('jars', 92, 12, 0.6) : ''),
  // One granary stands behind the hall and one before it, hence their places in the sum. Slate
  // comes only at stage 3; the second granary exists from stage 2 and so has thatch for one stage.
  // The third crate is drawn after the two at 40 and 58, and higher, to lie on top of them.
  warehouse: s =>
    (s > 1 ? granary(82, -6, 0.92, s > 2 ? SLATE : THATCH) : '') +
    hall(-8, 0, [44, 56, 64][s - 1]!, {
      roof: s === 1 ? 'thatch' : 'gray',
      wall: s > 2 ? 'stone' : 'timber',
      storeys: s > 2 ? 2 : 1,
      tall: 1.1,
      slim: 0.72,
      bays: 3,
    }) +
    granary([-74, -88, -96][s - 1]!, 2, 0.8 + s * 0.06, s > 2 ? SLATE : THATCH) +
    prop('crate', 40, 10, 1) +
    prop('crate', 58, 12, 0.8) +
    (s > 1 ? prop('crate', 46, -6, 0.8) + prop('logs', -34, 14, 0.8) : '') +
    (s > 2 ? lions(26, 14, 0.7) + granary(120, 4, 0.7, SLATE) : ''),
};
