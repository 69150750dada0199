// What hangs or lies across a screen: side tabs, ribbons, the heading of a table, the ground of a story.
import { LACQUER, TONES } from '../palette';
import { rule } from '../registry';
import { box, grad, GOLD, NONE, path, surface } from './parts';

/** a broad ribbon whose ends are folded back */
rule(/^streamer:(\w+)$/, ([, tone]) => ({
  svg: (w, h) => {
    const k = LACQUER[tone!]!,
      fold = h * 0.55,
      foot = h - 4,
      end = (x: number, flip: number) =>
        `<g transform="translate(${x},0) scale(${flip},1)">${path(
          `M0,${h * 0.2} H${fold * 1.5} V${foot} H0 L${fold * 0.45},${(h * 0.2 + foot) / 2}Z`,
          `fill="${k[2]}" stroke="#f6e2ae" stroke-width="1.4"`,
        )}${path(`M${fold},${h * 0.8} H${fold * 1.5} V${foot}Z`, 'fill="#24100a"')}</g>`;
    return `<defs>${GOLD}${grad('f', k)}</defs>${end(1, 1)}${end(w - 1, -1)}
  ${box(fold, 2, w - 2 * fold, h * 0.78, 3, 'fill="url(#f)" stroke="url(#gold)" stroke-width="2.4"')}
  ${path(`M${fold + 8},${h * 0.13} H${w - fold - 8} M${fold + 8},${h * 0.69} H${w - fold - 8}`, 'stroke="#fff0c8" stroke-width="1.2" opacity=".5"')}`;
  },
}));

/** the heading of a table */
surface(
  'strip',
  (w, h) => `<defs>${grad('f', ['#6b4630', '#4a2d1d'])}</defs>
  ${box(1, 1, w - 2, h - 2, 8, 'fill="url(#f)" stroke="#c99a50" stroke-width="1.4"')}`,
  { x: 12 },
);

/** where persons of a story speak, across the foot of the screen */
surface(
  'story',
  (w, h) => `<defs>${GOLD}${grad('f', ['#3a2015', '#24110a'])}</defs>
  <rect y="4" width="${w}" height="${h - 4}" fill="url(#f)" opacity=".94"/>
  <rect y="2" width="${w}" height="4" fill="url(#gold)"/>
  <rect y="11" width="${w}" height="1.3" fill="#e2b966" opacity=".55"/>
  ${path(`M${w / 2 - 60},4 L${w / 2},16 L${w / 2 + 60},4`, `${NONE} stroke="#e2b966" stroke-width="1.6" opacity=".7"`)}`,
);

/** a small wedge that points to the right; turned, it says that something opens or goes on */
rule(/^caret:(\w+)$/, ([, tone]) => ({
  w: 32,
  h: 32,
  svg:
    `<defs>${grad('f', TONES[tone!]!)}</defs>` +
    path(
      'M9,4 L26,16 L9,28 L13,16Z',
      'fill="url(#f)" stroke="#24110a" stroke-width="2.4" stroke-linejoin="round"',
    ),
}));
