// The night sky as a chart: rings and spokes of an astrolabe among the stars, over dark mountains. Any size.
import { disc, down, fill, glow, line, oval, painted, place, smooth, times } from '../drawing';
import { randomOf } from '../random';
import { rule } from '../registry';

/**
 * The spokes are drawn at a third of this number, eight lines turned by a fixed 45 degrees each,
 * so a change here needs a change of that angle too.
 */
const RINGS = [170, 290, 410, 540],
  SPOKES = 24;
/**
 * Each ring has 72 ticks, three to a spoke; every third is 14 long and the others 7.
 */
const ring = (radius: number) =>
  `<circle r="${radius}" fill="none" stroke="#e6c98a" stroke-width="2" opacity=".26"/>` +
  times(SPOKES * 3, i => {
    // Cosine and sine of the same angle give the direction of the tick: for i = 18 it is a quarter
    // turn, about 0,1.
    const [x, y] = [Math.cos, Math.sin].map(turn => turn((i * Math.PI * 2) / SPOKES / 3)) as [number, number],
      long = radius + (i % 3 ? 7 : 14);
    return line(`M${x * radius},${y * radius}L${x * long},${y * long}`, '#e6c98a', 2, 'opacity=".3"');
  });

rule(/^heavens$/, () => ({
  scale: 1,
  svg: (w, h) => {
    // The third power keeps most stars small: a draw of 0.5 gives a radius of 1.1, and none
    // reaches 3.2.
    const random = randomOf('heavens'),
      star = () =>
        disc(
          random() * w,
          random() * h * 0.94,
          0.8 + 2.4 * random() ** 3,
          '#fff4d8',
          `opacity="${0.3 + 0.7 * random()}"`,
        ),
      peaks = (base: number, rise: number, colour: string) => {
        // Even points lie on the base line and odd ones rise by half to one and a half times the
        // rise: with 60 and 120, the tops stand 120 to 240 above the lower edge.
        const points = Array.from(
          { length: 11 },
          (_, i) => [(i / 10) * w, h - base - (i % 2) * rise * (0.5 + random())] as const,
        );
        return fill(`${smooth(points)}V${h}H0Z`, colour);
      };
    return painted(
      `<rect width="${w}" height="${h}" fill="${down('#0a0f2c', '#16245a', '#3d3f86', '#6a5a9c')}"/>` +
        place(
          oval(0, 0, w * 0.85, 150, glow('#b9b4ff55', '#7a86e822', '#7a86e800')),
          w / 2,
          h * 0.42,
          1,
          -32,
        ) +
        place(
          RINGS.map(ring).join('') +
            times(SPOKES / 3, i =>
              line('M170,0H540', '#e6c98a', 1.5, `opacity=".14" transform="rotate(${i * 45})"`),
            ),
          w / 2,
          h * 0.5,
        ) +
        times(190, star) +
        peaks(60, 120, '#232a5c') +
        peaks(10, 90, '#141a3f'),
    );
  },
}));
