// Under water: light falls from above on corals and weeds.
import { rule } from '../registry';
import { wholeFish } from '../things/fish';
import {
  at,
  between,
  block,
  down,
  fill,
  fine,
  line,
  oval,
  radial,
  randomOf,
  range,
  short,
  times,
  type Random,
} from './brush';

const CORALS = [
  ['#e0687a', '#f7a8a0'],
  ['#f0a050', '#ffd08a'],
  ['#a86ac0', '#d8a4e0'],
] as const;
const coral = (x: number, y: number, size: number, [dark, light]: readonly [string, string]) =>
  at(
    x,
    y,
    fine(size),
    line(
      'M0,0V-60M0,-24Q-26,-30 -30,-66M0,-36Q24,-42 28,-78M-18,-40Q-34,-46 -44,-42M16,-52Q34,-54 42,-46',
      dark,
      13,
    ) + line('M-2,0V-58M-2,-26Q-26,-32 -31,-64M0,-38Q22,-44 26,-76', light, 4),
  );
/**
 * The second half of the stem, `t`, mirrors the bend of the first, so the weed is S-shaped and its
 * tip stands straight above its root. A sway of 20 swings it 10 to one side and then 10 to the
 * other.
 */
function weed(x: number, y: number, high: number, random: Random) {
  const sway = between(random, -26, 26);
  return line(
    `M${short(x)},${short(y)}q${short(sway)},${short(-high / 4)} 0,${short(-high / 2)}t0,${short(-high / 2)}`,
    random() < 0.5 ? '#2f8a6e' : '#55ab78',
    between(random, 8, 15),
    'opacity=".9"',
  );
}
/**
 * Each hump is a sixth of `w` wide, so the seventh runs past the right edge and the ground has no
 * gap there. A curve rises only half as far as its control point: 10 to 70 gives humps of 5 to 35.
 */
const reef = (w: number, top: number, h: number, colour: string, random: Random) =>
  fill(
    `M-10,${short(h)}V${short(top)}` +
      range(7)
        .map(
          i =>
            `Q${short(((i + 0.5) * w) / 6)},${short(top - between(random, 10, 70))} ${short(((i + 1) * w) / 6)},${short(top)}`,
        )
        .join('') +
      `V${short(h)}Z`,
    colour,
  );

function sea(w: number, h: number) {
  // All parts draw from this one sequence in painting order, so one more draw early on moves
  // everything painted after it. `k` shrinks plants and ground in pictures lower than 900: at 450
  // it is 0.5, and it stays 1 above 900.
  const random = randomOf('sea'),
    k = Math.min(1, h / 900);
  return (
    `<defs>${down('deep', '#8fdcd4', '#3fa3b4 1 .28', '#1f6a92 1 .65', '#123f6a')}` +
    `${down('ray', '#ffffff .5', '#ffffff 0')}${radial('shine', '#fffbe0 .9', '#fffbe0 0')}</defs>` +
    block(0, 0, w, h, 'url(#deep)') +
    oval(w * 0.6, 0, w * 0.6, h * 0.22, 'url(#shine)') +
    times(6, i => {
      // A ray leans left and doubles in width on its way down. With `w` 720 the first spans 72 to
      // 115 at the surface and -115 to -29 at its foot.
      const x = w * (0.1 + i * 0.17);
      return fill(
        `M${short(x)},0h${short(w * 0.06)}L${short(x - w * 0.14)},${short(h * 0.75)}h${short(-w * 0.12)}Z`,
        'url(#ray)',
        'opacity=".35"',
      );
    }) +
    reef(w, h - 150 * k, h, '#1b5a80', random) +
    times(9, () => weed(random() * w, h - 60 * k, between(random, 120, 260) * k, random)) +
    reef(w, h - 66 * k, h, '#d8c08a', random) +
    times(7, i =>
      coral(
        (w * (i + random())) / 7,
        h - between(random, 10, 50) * k,
        between(random, 0.7, 1.3) * k,
        CORALS[i % 3]!,
      ),
    ) +
    times(26, () => {
      const size = between(random, 3, 11);
      return oval(random() * w, random() * h * 0.85, size, size, '#ffffff', 'opacity=".3"');
    })
  );
}
/** sea, and sea:great with the great fish in it */
rule(
  /^sea(:great)?$/,
  ([, fish]) => ({
    scale: 1,
    svg: (w, h) => sea(w, h) + (fish ? at(w / 2 - 140, h / 2 - 85, 1, wholeFish('great')) : ''),
  }),
  'sea#720x1280',
);
