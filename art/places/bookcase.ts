// A case for books of any size: what stands on its boards gives way to the books.
import { rule } from '../registry';
import { paintedProp as thing } from '../things/props';
import { across, block, down, line, times } from './brush';

/** from one board to the next, and from the upper edge to what stands on the first */
const BOARD = 222,
  FIRST = 222,
  /** the books' columns: what stands behind one is hidden */
  COLUMN = 104,
  LAST = 58,
  THINGS: (readonly [name: string, column: number, scale: number])[][] = [
    [
      ['burner', 0, 2.3],
      ['scroll', 1, 2.1],
      ['jar', 2, 2],
      ['books', 3, 2.2],
    ],
    [
      ['lion', 0, 2.1],
      ['books', 1, 2.4],
      ['gourd', 2, 2.2],
      ['scroll', 3, 2],
    ],
  ];

function bookcase(w: number, h: number) {
  const rows = Math.max(1, Math.round(h / BOARD));
  return (
    `<defs>${down('back', '#2a140c', '#4a2716')}${across('side', '#7a4528', '#4a2614')}</defs>` +
    block(0, 0, w, h, '#3a1c10', 'rx="12"') +
    block(10, 10, w - 20, h - 20, 'url(#back)') +
    line(
      times(Math.floor(w / 58), i => `M${10 + (i + 1) * 58},10V${h - 10}`),
      '#1f0e08',
      2,
      'opacity=".5"',
    ) +
    times(rows, row => {
      const foot = Math.min(h - 14, FIRST + row * BOARD);
      return (
        THINGS[row % THINGS.length]!.filter(([, column]) => column < w / COLUMN - 2)
          .map(([name, column, scale]) => thing(name, w - LAST - column * COLUMN, foot, scale))
          .join('') +
        block(8, foot, w - 16, 12, '#8a5632') +
        block(8, foot + 10, w - 16, 5, '#2a140c', 'opacity=".6"')
      );
    }) +
    block(0, 0, 12, h, 'url(#side)', 'rx="6"') +
    block(w - 12, 0, 12, h, 'url(#side)', 'rx="6"') +
    block(0, 0, w, 12, '#8a5632', 'rx="6"') +
    block(5, 5, w - 10, h - 10, 'none', 'rx="9" stroke="#e0b45e" stroke-width="2.5" opacity=".7"')
  );
}
rule(/^bookcase$/, () => ({ svg: bookcase }), 'bookcase#636x456');
