// The city gate at the end of a march, in two pictures that lie over one another: whoever comes runs between them.
import { CAMP_ROOF, CAMPS, type Camp } from '../palette';
import { rule } from '../registry';
import { at, block, down, fill, line, oval, times } from './brush';
import { flag } from './field';
import { hallPicture } from './hall';
import { MARCH } from './march-sizes';

const WIDE = 420,
  /** the middle of the road */
  FOOT = 418;
/**
 * Courses are 22 high, and the upright joints, 52 apart, start at 34 or 10 in turn so that they do
 * not meet from one course to the next. The fill needs the gradient named wall, which the rule
 * defines.
 */
const stone = (x: number, y: number, w: number, h: number) =>
  block(x, y, w, h, 'url(#wall)', 'stroke="#5d4d3a" stroke-width="2.500"') +
  line(
    times(
      Math.floor(h / 22),
      i =>
        `M${x},${y + 22 * (i + 1)}h${w}` +
        times(Math.floor(w / 52), k => `M${x + k * 52 + (i % 2 ? 34 : 10)},${y + 22 * i}v22`),
    ),
    '#6d5f4a',
    1.4,
    'opacity=".4"',
  );
/**
 * Each merlon is 22 wide with a gap of 12. Just whole steps of 34 are filled: a wall of 360 gets
 * ten, the last ending at 332.
 */
const battlements = (x: number, y: number, w: number) =>
  times(Math.floor(w / 34), i =>
    block(x + 4 + i * 34, y - 20, 22, 22, '#cdbf9f', 'stroke="#5d4d3a" stroke-width="2"'),
  ) + line(`M${x},${y}h${w}`, '#efe3c4', 5);

const PARTS: Record<string, (camp: Camp) => string> = {
  // The hall comes after the wall and its battlements, so it stands over them. The dark opening
  // lies inside the pale frame and reaches from 106 to 222 across.
  behind: camp =>
    oval(240, FOOT + 14, 200, 12, '#20140c', 'opacity=".3"') +
    stone(60, 190, 360, 220) +
    battlements(60, 190, 360) +
    at(210, 176, 1.06, `<g transform="translate(-120,-226)">${hallPicture(CAMP_ROOF[camp], 2)}</g>`) +
    fill(`M96,${FOOT}V310Q98,244 164,242Q230,244 232,310V${FOOT}Z`, '#efe3c4') +
    fill(`M106,${FOOT}V312Q108,254 164,252Q220,254 222,312V${FOOT}Z`, 'url(#deep)') +
    flag(84, 190, 0.9, CAMPS[camp]) +
    flag(346, 190, 0.9, CAMPS[camp]),
  // This wall begins at 222, just where the opening behind it ends. Whoever is drawn between the
  // pictures therefore shows before the gate and disappears on going further right.
  before: () =>
    stone(222, 300, 200, 160) +
    battlements(222, 300, 200) +
    fill('M222,460V296Q206,292 200,276H232V460Z', '#efe3c4', 'stroke="#5d4d3a" stroke-width="2"') +
    [286, 356].map(x => at(x, 372, 1, lantern)).join(''),
};
/**
 * PARTS stands above this constant but reads it inside a function, which runs after it has been
 * set; a plain string there would fail on loading.
 */
const lantern =
  line('M0,-34V-16', '#3a1c10', 3) +
  oval(0, 0, 13, 16, '#e2432a', 'stroke="#7c1d12" stroke-width="2"') +
  oval(0, 0, 6, 15, '#ffb27a', 'opacity=".7"') +
  line('M0,17V30', '#f2a13c', 3);

// Both parts have the same size and the same gradients, so they fit when laid over one another at
// one place.
rule(/^rampart:(\w+):(behind|before)$/, ([, camp, part]) => ({
  w: WIDE,
  h: MARCH.h,
  svg:
    `<defs>${down('wall', '#d6c8a6', '#b3a382 1 .5', '#83745a')}${down('deep', '#1a0c08', '#4a2616')}</defs>` +
    PARTS[part!]!(camp as Camp),
}));
