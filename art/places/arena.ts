// The steps of the arena, before which the game begins: it comes with the first screen, and so with little else.
import { atHour } from '../light';
import { CAMPS } from '../palette';
import { rule } from '../registry';
import { block, down, line, randomOf, ragged } from './brush';
import { lamp, stairs } from './built';
import { COURT } from './court';
import { backdrop, flag, floor, PAGE } from './field';
import { building } from './hall';
import { cloud, withPlants } from './nature';
import { mist, paints } from './region';
import { ARENA_STEPS } from './yard-places';

/**
 * Each further step is 6 higher than the one before: 62 for the first, 80 for the fourth. The
 * front goes 60 deeper still, and the slab on top juts out 8 on either side.
 */
const step = (i: number) => {
  const { x, y, w } = ARENA_STEPS[i]!,
    high = 62 + i * 6;
  return (
    block(x - w / 2, y, w, high + 60, 'url(#stone)') +
    block(x - w / 2 - 8, y - 14, w + 16, 18, '#efe6d0', 'stroke="#8c7b61" stroke-width="2"') +
    line(`M${x - w / 2},${y + 14}h${w}`, '#e0b45e', 3, 'stroke-dasharray="14 9"') +
    [-1, 1]
      .map(k => cloud(x + k * (w / 4 + 26), y + high * 0.62, w / 1300, 0.5, '#efe6d0', '#8c7b61'))
      .join('') +
    stairs(x, y + 2, 76, high + 24) +
    [-1, 1].map(k => lamp(x + k * (w / 2 - 14), y - 12, 0.8)).join('')
  );
};
/**
 * Painted from back to front, so the steps hide the foot of the hall. Backdrop and floor draw from
 * one random source in turn; swapping them would change both. The crimson flag stands on the left,
 * the gold one on the right.
 */
const draw = (random: () => number) =>
  backdrop(COURT, random, 470) +
  floor(COURT, random, 490) +
  mist(360, 300, 720) +
  building('gold:2', 360, 400, 300) +
  ARENA_STEPS.map((_, i) => step(i)).join('') +
  [60, 600].map((x, i) => flag(x, 560, 1.2, CAMPS[i ? 'gold' : 'crimson'])).join('') +
  cloud(40, 800, 1, 0.9) +
  cloud(690, 770, 0.9, 0.9);

rule(
  /^arena$/,
  () => ({
    ...PAGE,
    scale: 1,
    // The gradient named stone has to be defined here, since step() fills its blocks with it.
    svg: () =>
      atHour(
        paints(COURT) +
          ragged() +
          `<defs>${down('stone', '#d8cbae', '#a39478')}</defs>` +
          withPlants(draw(randomOf('yard:arena'))),
        'day',
      ),
  }),
  'arena',
);
