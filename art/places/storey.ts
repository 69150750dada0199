// A storey of the trial tower as its climbers see it, as wide as a page: a hall behind two door leaves, below an eave.
import {
  across,
  block,
  disc,
  down,
  fill,
  glow,
  GOLD,
  line,
  oval,
  painted,
  place,
  short,
  times,
} from '../drawing';
import { rule } from '../registry';

/**
 * The two leaves share the width evenly, 375 each, so a leaf and its mirror image close the hall
 * exactly.
 */
const WIDE = 750,
  HIGH = 226,
  LEAF = WIDE / 2,
  EAVE = 66,
  RED = down('#a8321c', '#7c1d12'),
  WOOD = down('#5a2417', '#3a140c');

const column = (x: number) =>
  block(x - 17, 0, 34, HIGH, across('#7c2010', '#d2553a', '#6a180b')) +
  block(x - 22, HIGH - 22, 44, 22, '#d8c8a4', 'stroke="#6b4a2a" stroke-width="2"');
const lantern = (x: number) =>
  oval(x, 64, 70, 70, glow('#ffc86a88', '#ffc86a00')) +
  line(`M${x},0V40`, '#3a1c10', 3) +
  oval(x, 62, 19, 23, '#e2432a', 'stroke="#7c1d12" stroke-width="2"') +
  oval(x, 62, 8, 22, '#ffb27a', 'opacity=".7"') +
  line(`M${x - 9},40h18M${x - 9},85h18M${x},85v22`, '#e2b966', 4);

/**
 * The 10 taken off leaves room for the margins: three panels with a pitch of about 121.7, starting
 * at 8, end at 365 of 375.
 */
const PANELS = 3,
  PANEL = (LEAF - 10) / PANELS;
/** light falls through its lattice; the board below is carved with a cloud */
const panel = () => {
  // The window is 110 high, five rows of 22, and `bars` is a quarter of its width. The brighter
  // pane is painted after the lattice and hides it over the middle two columns and middle three
  // rows, so `top`, `foot` and the steps of 22 have to change together.
  const w = PANEL - 8,
    [left, right, top, foot] = [15, w - 15, 22, 132],
    bars = (w - 30) / 4;
  return (
    block(0, 6, w, HIGH - 12, RED, 'stroke="#e2b966" stroke-width="2.5"') +
    block(left, top, right - left, foot - top, down('#ffe3a0', '#f0a24a', '#c8642e')) +
    line(
      times(3, i => `M${left + bars * (i + 1)},${top}V${foot}`) +
        times(4, i => `M${left},${top + 22 * (i + 1)}H${right}`),
      '#6a1d10',
      4,
    ) +
    block(
      left + bars,
      top + 22,
      2 * bars,
      66,
      down('#fff0c0', '#ffc46a'),
      'stroke="#6a1d10" stroke-width="4"',
    ) +
    block(left, top, right - left, foot - top, 'none', 'stroke="#e2b966" stroke-width="3"') +
    block(
      left,
      foot + 14,
      right - left,
      56,
      down('#8e2817', '#661509'),
      'stroke="#e2b966" stroke-width="2"',
    ) +
    line(
      `M${w / 2 - 26},${foot + 52}h52q12,-2 8,-12q-8,-10 -18,-2q-4,-16 -18,-12q-12,2 -12,14q-12,-8 -18,2q-2,9 6,10`,
      '#e2b966',
      3,
    )
  );
};

const PARTS: Record<string, { w: number; h: number; draw: () => string }> = {
  hall: {
    w: WIDE,
    h: HIGH,
    // Painted from back to front: wall, windows, floor, lanterns, columns. The floor lines are 70
    // apart at the wall and 120 apart at the front edge, fanning out from x 375 to give depth.
    draw: () =>
      block(0, 0, WIDE, HIGH, down('#4a1e12', '#8a4a26')) +
      times(9, i => {
        const x = 46 + i * 74;
        // The lattice is one path that goes down, up and down again, then right, left and right.
        // The steps of 15.5 and 32 cut the 62 by 128 window into four by four panes.
        return (
          block(x, 22, 62, 128, down('#ffd98a', '#d9853a')) +
          line(`M${x + 15.5},22v128m15.500,0v-128m15.500,0v128M${x},54h62m0,32h-62m0,32h62`, '#5a2417', 3)
        );
      }) +
      fill(`M0,${HIGH}V168H${WIDE}V${HIGH}Z`, down('#6e3a1e', '#3a1c10')) +
      line(`M0,168H${WIDE}`, '#e2b966', 3) +
      times(9, i => line(`M${375 + (i - 4) * 70},168L${375 + (i - 4) * 120},${HIGH}`, '#2a120a', 2)) +
      [150, 600].map(lantern).join('') +
      [18, WIDE - 18].map(column).join(''),
  },
  /** the left leaf; the right one is its mirror image */
  leaf: {
    w: LEAF,
    h: HIGH,
    // The knob and its ring come after the panels because they overlap the last one. They sit 27
    // from the right edge, where the mirrored leaf meets this one.
    draw: () =>
      block(0, 0, LEAF, HIGH, WOOD) +
      times(PANELS, i => place(panel(), 8 + i * PANEL, 0)) +
      disc(LEAF - 27, 128, 19, GOLD, 'stroke="#5a2a10" stroke-width="2"') +
      `<circle cx="${LEAF - 27}" cy="148" r="16" fill="none" stroke="#f0cf86" stroke-width="5"/>`,
  },
  eave: {
    w: WIDE,
    h: EAVE,
    // The lower edge sags from 46 at the ends to 59 in the middle, half the way to its control
    // point at 72. The tile lines follow with a parabola of their own, from 45 to 56: index 18.25
    // is x 375, and 18.75 steps of 20 reach either end. Their tips thus end under the gold line, 7
    // wide, which must be drawn last.
    draw: () =>
      fill(`M0,0H${WIDE}V46Q${LEAF},${EAVE + 6} 0,46Z`, down('#5fae9f', '#2f7a76', '#17474a')) +
      line(
        times(38, i => `M${10 + i * 20},0V${short(45 + 11 * (1 - ((i - 18.25) / 18.75) ** 2))}`),
        '#17474a',
        2.4,
      ) +
      line(`M0,46Q${LEAF},${EAVE + 6} ${WIDE},46`, '#e6c06c', 7),
  },
};
/** storey:hall, storey:leaf, storey:eave */
rule(
  /^storey:(hall|leaf|eave)$/,
  ([, part]) => {
    // The pattern admits just the keys of `PARTS`, so the lookup finds a part each time; a new
    // part needs its name in both places.
    const { w, h, draw } = PARTS[part!]!;
    return { w, h, svg: painted(draw()) };
  },
  'storey:hall',
  'storey:leaf',
  'storey:eave',
);
