// A storey of the trial tower as its climbers see it, as wide as a page: a hall behind two door leaves, below an eave.
import { across, block, disc, down, fill, glow, GOLD, line, oval, painted, short, times } from '../drawing';
import { rule } from '../registry';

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

const PARTS: Record<string, { w: number; h: number; draw: () => string }> = {
  hall: {
    w: WIDE,
    h: HIGH,
    draw: () =>
      block(0, 0, WIDE, HIGH, down('#4a1e12', '#8a4a26')) +
      times(9, i => {
        const x = 46 + i * 74;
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
    draw: () =>
      block(0, 0, LEAF, HIGH, WOOD) +
      block(6, 6, LEAF - 9, HIGH - 12, RED, 'stroke="#e2b966" stroke-width="3"') +
      times(5, row =>
        times(8, i => disc(40 + i * 40, 33 + row * 40, 8, GOLD, 'stroke="#5a2a10" stroke-width="1.5"')),
      ) +
      disc(LEAF - 27, HIGH / 2, 19, GOLD, 'stroke="#5a2a10" stroke-width="2"') +
      `<circle cx="${LEAF - 27}" cy="${HIGH / 2 + 20}" r="16" fill="none" stroke="#f0cf86" stroke-width="5"/>`,
  },
  eave: {
    w: WIDE,
    h: EAVE,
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
    const { w, h, draw } = PARTS[part!]!;
    return { w, h, svg: painted(draw()) };
  },
  'storey:hall',
  'storey:leaf',
  'storey:eave',
);
