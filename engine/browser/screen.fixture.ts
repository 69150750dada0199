// One scene with a field for each thing that the screen can draw. The test asks for colours at points of a field.
import { comp, Graphics, Hole, Label, node, RichText, Sprite, type Child, type Node } from '..';
import { openPage } from './page';
import type { Art } from './pictures';

/** names are colours; 'halves' is red on the left and blue on the right, 'framed' is blue with a red frame that never stretches */
const special: Record<string, Art> = {
    halves: { w: 10, h: 10, svg: '<path fill="#f00" d="M0 0h5v10H0z"/><path fill="#00f" d="M5 0h5v10H5z"/>' },
    framed: {
      stretch: { x: 10, y: 10 },
      // The blue starts 10 units in from each side: at 100 by 100 it runs from 10 to 90. A width
      // or height of 20 would leave none.
      svg: (w, h) =>
        `<path fill="#f00" d="M0 0h${w}v${h}H0z"/><path fill="#00f" d="M10 10H${w - 10}V${h - 10}H10z"/>`,
    },
    plate: { w: 77, h: 40, svg: '<path fill="#f00" d="M0 0h77v40H0z"/>' },
  },
  art = {
    // Undefined tells Pictures that nothing has to be awaited, so sizeOf goes straight on to `of`.
    load: () => undefined,
    of: (name: string) =>
      special[name] ?? { svg: (w: number, h: number) => `<rect width="${w}" height="${h}" fill="${name}"/>` },
  };
const SIDE = 100,
  picture = (frame: string, props: Partial<Sprite> = {}) => comp(Sprite, { frame, ...props }),
  box = (props: object, ...kids: Child[]) => node('box', { w: SIDE, h: SIDE, x: 0, y: 0, ...props }, ...kids);

function drawn() {
  const graphics = comp(Graphics, { fillColor: '#ff0000', lineColor: '0000ff', lineWidth: 10 }),
    field = box({}, graphics);
  graphics.move(-40, -40);
  graphics.line(40, -40);
  graphics.line(40, 40);
  graphics.close();
  graphics.fill();
  graphics.move(-40, 0);
  graphics.line(-40, 40);
  graphics.stroke();
  return field;
}
function layer() {
  const gap = box({ name: 'gap', x: 20, w: 30, h: 30 }),
    hole = comp(Hole),
    field = box({}, gap, box({}, picture('red')), hole);
  // The gap is 30 wide around x 20, so the red is missing from 5 to 35 and, in height, from -15 to
  // 15.
  hole.around = gap;
  return field;
}
const fields: Record<string, () => Node> = {
  // White takes on the tint unchanged. The capitals and the trailing blank belong to the case:
  // plain red is expected all the same.
  tint: () => box({}, picture('white', { color: '#FF0000 ' })),
  sheer: () => box({}, picture('white', { color: '#ff000080' })),
  gray: () => box({}, picture('red', { gray: true })),
  clip: () => box({ w: 50, h: 50, clip: true }, box({}, picture('red'))),
  hole: layer,
  // 0.3 of 100 units shows from -50 to -20, so the test looks at -25 and at -15.
  left: () => box({}, picture('red', { fill: 0.3 })),
  right: () => box({}, picture('red', { fill: 0.3, way: 'right' })),
  top: () => box({}, picture('red', { fill: 0.3, way: 'top' })),
  bottom: () => box({}, picture('red', { fill: 0.3, way: 'bottom' })),
  ring: () => box({}, picture('red', { fill: 0.25, way: 'ring' })),
  mirrored: () => box({ sx: -1 }, picture('halves')),
  turned: () => box({ angle: 90 }, picture('halves')),
  // The opacity is on the parent of the node with the picture, so it has to reach down to it.
  faded: () => box({ opacity: 128 }, box({}, picture('red'))),
  above: () => box({}, box({ z: 1 }, picture('red')), box({}, picture('blue'))),
  drawn,
  // The text is nothing but wide blanks, which linesOf keeps only because they are underlined.
  underline: () =>
    box({}, box({ h: 40 }, comp(Label, { text: '　　　', size: 30, underline: true, color: 'red' }))),
  image: () => box({}, comp(RichText, { text: '<img src=red width=100 height=100>' })),
  address: () => box({}, picture('/red.svg')),
  // Has no colours in the test's table: single tests swap its frame.
  changing: () => box({}, picture('red')),
  reduced: () => box({ w: 48, h: 25 }, picture('plate')),
  framed: () => box({}, picture('framed')),
  shorter: () => box({ h: 60 }, picture('framed', { fill: 0.3 })),
  // Without a width and height the node takes the picture's own, here 10 by 10.
  natural: () => node('natural', { x: 0, y: 0 }, picture('halves')),
};

/** opens them all, four in a row, on black */
export async function open(renderer: 'webgl' | 'canvas') {
  const page = await openPage(document.querySelector('canvas')!, art, { renderer }),
    { root } = page.scene,
    names = Object.keys(fields);
  root.add(node('ground', { w: 750, h: 1334 }, picture('black')));
  names.forEach((name, i) => {
    // Five stand in a row, 130 apart, which leaves 30 between them. The eighth, with `i` 7, is in
    // the middle column of the second row: x 0, y 370.
    const place = { name, w: SIDE, h: SIDE, x: ((i % 5) - 2) * 130, y: 500 - Math.floor(i / 5) * 130 };
    root.add(node(name, place, fields[name]!()));
  });
  return page;
}
