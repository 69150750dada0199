// A golden egg on its cushion, whole or broken open; 200 x 250, and its foot in the middle below.
import { INK, disc, fill, glow, line, oval, painted, place, shape, slant, down, times } from '../drawing';
import { rule } from '../registry';

/**
 * CRACK begins with L, not M, so it is a piece of a path and needs a starting point before it. It
 * runs from right to left.
 */
const EDGE = 5,
  SHELL = slant('#fffbd6', '#ffd65a', '#e09a1e', '#9a5410'),
  ENGRAVED = 'opacity=".55"',
  /** where it breaks */
  CRACK = 'L148,116 L128,134 L108,112 L88,136 L66,114 L46,132 L25,120';

/**
 * Painted before the egg, whose foot at y 216 then covers the middle of the cushion and seems to
 * sink into it.
 */
const cushion =
  oval(100, 232, 88, 14, INK, 'opacity=".35"') +
  shape(
    'M18,210 Q100,176 182,210 Q190,232 168,236 Q100,248 32,236 Q10,232 18,210Z',
    down('#e0503a', '#7e1710'),
    EDGE,
  ) +
  line('M24,220 Q100,246 176,220', '#f2c65e', 5) +
  [16, 184].map(x => disc(x, 222, 8, '#f2c65e', `stroke="${INK}" stroke-width="3"`)).join('');
/**
 * Drawn about its own middle, so that size and turn leave it where x and y put it.
 */
const curl = (x: number, y: number, size: number, turn = 0) =>
  place(
    line(
      'M-30,10 Q-30,-12 -10,-12 Q8,-12 6,2 Q4,12 -6,8 M6,2 Q12,-16 28,-8 Q38,0 28,10 Q18,14 18,4',
      '#a35c10',
      4,
      ENGRAVED,
    ),
    x,
    y,
    size,
    turn,
  );
const light =
  fill('M52,70 Q62,34 92,22 Q70,52 66,92 Q50,92 52,70Z', '#fff', 'opacity=".75"') +
  oval(60, 112, 6, 10, '#fff', 'opacity=".6"');

const whole =
  shape(
    'M100,6 C148,6 180,80 180,134 C180,186 146,216 100,216 C54,216 20,186 20,134 C20,80 52,6 100,6Z',
    SHELL,
    EDGE,
  ) +
  curl(104, 92, 1.1) +
  curl(80, 150, 1.2, -8) +
  curl(140, 152, 0.9, 12) +
  line('M24,118 Q100,140 176,118 M21,132 Q100,154 179,132', '#a35c10', 3, ENGRAVED) +
  light;
/**
 * Built from back to front: glow, dark hollow, bright inside, and then the front of the shell,
 * whose jagged edge hides the lower part of both ovals. The outline starts at 180,118, follows
 * CRACK to 25,120 and returns round the foot. Three chips lie at x 30, 100 and 170, each turned 70
 * degrees further.
 */
const broken =
  disc(100, 118, 96, glow('#fffbe0ff', '#ffe07aaa', '#ffb93000')) +
  oval(100, 124, 74, 22, '#7a3c0a') +
  oval(100, 128, 58, 14, '#fff3b0') +
  shape(`M180,118 ${CRACK} C18,182 54,216 100,216 C146,216 182,184 180,118Z`, SHELL, EDGE) +
  curl(84, 168, 1.1, -6) +
  curl(140, 170, 0.8, 12) +
  times(3, i =>
    place(shape('M-12,8 L-4,-10 L12,-4 L8,10Z', SHELL, 3), 30 + i * 70, 222 + (i % 2) * 8, 1, i * 70),
  );
/** a piece of the shell */
const shard = shape('M8,52 L20,10 L38,22 L56,8 L60,44 Q36,62 8,52Z', SHELL, 4);

// Both states share the frame, the cushion and the foot of the shell at y 216, so one can replace
// the other without a jump.
rule(
  /^egg:(whole|broken)$/,
  ([, state]) => ({
    w: 200,
    h: 250,
    svg: painted(cushion + (state === 'whole' ? whole : broken)),
  }),
  'egg:whole',
  'egg:broken',
);
rule(/^egg:shard$/, () => ({ w: 68, h: 68, svg: painted(shard) }));
