// The steps of the arena, before which the game begins: it comes with the first screen, and so with little else.
import { atHour } from '../light';
import { CAMPS } from '../palette';
import { rule } from '../registry';
import { down, randomOf, ragged } from './brush';
import { COURT } from './court';
import { backdrop, flag, floor, PAGE } from './field';
import { cloud, withPlants } from './nature';
import { mist, paints } from './region';
import { building, step } from './yard-furniture';
import { ARENA_STEPS } from './yard-places';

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
