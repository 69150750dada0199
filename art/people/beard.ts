// Beards and moustaches; each leaves the mouth free, so that a face keeps its expression.
import { Brush, both, darker, group, lighter, line, path, shape } from './drawing';
import type { Outline } from './face';
import type { Look } from './look';

/** most faces are clean shaven; elders choose from the fifth on */
export const BEARDS = [
  'none',
  'none',
  'none',
  'none',
  'stubble',
  'moustache',
  'goatee',
  'droop',
  'three',
  'full',
  'long',
  'tiger',
];

/**
 * Draws the beard that `look.beard` names, around a middle at x 0, with y growing downwards.
 * Everything hangs on `mouthY`, `chinY` and the cheek, so it follows the shape of the face.
 */
export function beard(brush: Brush, look: Look, { cheek: c, chinY }: Outline, mouthY: number) {
  const hair = look.hair,
    edge = darker(hair, 0.4),
    fill = brush.lit(hair, 0.3),
    shine = lighter(hair, 0.3),
    lip = mouthY - 4.5;
  // One half of a moustache, drawn from x 0.8 outwards. `far` is how far out its tip lies and
  // `drop` how much it hangs: with 24 the tip is 28 below the lip line, with 0 only 4.
  const whisker = (drop: number, far = 14) =>
    both(
      shape(
        path`M0.8,${lip + 0.6} C5,${lip - 3.6} ${far - 3},${lip - 1} ${far},${lip + 4 + drop}` +
          path` C${far - 4},${lip + 2.6 + drop * 0.4} 5,${lip + 3} 0.8,${lip + 2.6}Z`,
        fill,
        edge,
        0.6,
      ),
    );
  /** hair along the jaw, from ear to ear; `foot` is its lower edge, the cheeks stay free */
  const jaw = (foot: string) =>
    shape(
      path`M${-c - 0.5},6 C${-c},${chinY * 0.7} ` +
        foot +
        path` ${c},${chinY * 0.7} ${c + 0.5},6 C${c - 2},20 ${c - 6},26 22,${mouthY - 2}` +
        path` C17,${mouthY - 5} 12,${mouthY - 3} 9,${mouthY + 2} Q6,${mouthY + 6.5} 0,${mouthY + 6.5}` +
        path` Q-6,${mouthY + 6.5} -9,${mouthY + 2} C-12,${mouthY - 3} -17,${mouthY - 5} -22,${mouthY - 2}` +
        path` C${-c + 6},26 ${-c + 2},20 ${-c - 0.5},6Z`,
      fill,
      edge,
      0.9,
    );
  // `length` is a height in the drawing, not a distance: the strands end at 0.9 to 0.94 of it,
  // which keeps them inside a beard whose foot lies there.
  const strands = (length: number) =>
    line(
      path`M-13,${chinY - 2} Q-11,${length * 0.8} -5,${length * 0.9} M13,${chinY - 2} Q11,${length * 0.8}` +
        path` 5,${length * 0.9} M0,${mouthY + 9} Q-2,${length * 0.7} 0,${length * 0.94}`,
      shine,
      1,
      'opacity=".55"',
    );
  // Functions, so that only the chosen beard is drawn. A name added to BEARDS needs an entry here,
  // or the call at the end throws.
  const kinds: Record<string, () => string> = {
    none: () => '',
    moustache: () => whisker(0, 12),
    droop: () => whisker(24, 15),
    // Three rows, 4 apart, follow the jaw. Dashes of length 0 show as dots only with round or
    // square line caps.
    stubble: () =>
      line(
        [3, 7, 11]
          .map(
            up =>
              path`M${-c + 5 + up * 0.4},${18 - up} Q${-c + 11},${chinY - up - 4} 0,${chinY - up + 1}` +
              path` Q${c - 11},${chinY - up - 4} ${c - 5 - up * 0.4},${18 - up}`,
          )
          .join('') + path`M-9,${lip - 1} Q0,${lip - 3} 9,${lip - 1}`,
        darker(hair, 0.2),
        1.1,
        'stroke-dasharray="0 3.6" opacity=".5"',
      ),
    goatee: () =>
      whisker(1, 11) +
      shape(
        path`M-6,${mouthY + 7} Q0,${mouthY + 10} 6,${mouthY + 7} C8,${chinY + 4} 4,${chinY + 12} 1,${chinY + 17}` +
          path` C-4,${chinY + 11} -8,${chinY + 4} -6,${mouthY + 7}Z`,
        fill,
        edge,
        0.7,
      ),
    three: () =>
      whisker(30, 16) +
      shape(
        path`M-7,${mouthY + 7} Q0,${mouthY + 10} 7,${mouthY + 7} C10,${chinY + 18} 3,${chinY + 34} 2,${chinY + 52}` +
          path` C-4,${chinY + 36} -9,${chinY + 18} -7,${mouthY + 7}Z`,
        fill,
        edge,
        0.7,
      ) +
      line(path`M0,${mouthY + 11} Q3,${chinY + 20} 1,${chinY + 42}`, shine, 0.9, 'opacity=".6"'),
    // The foot continues a curve that `jaw` has begun: it starts with a second control point and
    // ends with C and a first one, to which `jaw` adds the rest. Other endings break the outline.
    full: () =>
      jaw(path`-20,${chinY + 13} 0,${chinY + 13} C20,${chinY + 13}`) + strands(chinY + 13) + whisker(2, 14),
    long: () =>
      jaw(
        path`-26,${chinY + 24} -15,${chinY + 42} Q-9,${chinY + 56} 2,${chinY + 62} Q6,${chinY + 50}` +
          path` 14,${chinY + 40} C26,${chinY + 22}`,
      ) +
      strands(chinY + 54) +
      whisker(10, 16),
    // Straight pieces between the curves make the ragged tufts, their tips at `chinY` + 18.
    tiger: () =>
      jaw(
        path`-34,${chinY + 2} -30,${chinY + 8} L-25,${chinY + 4} L-20,${chinY + 14} L-12,${chinY + 9} L-6,${chinY + 18}` +
          path` L0,${chinY + 11} L6,${chinY + 18} L12,${chinY + 9} L20,${chinY + 14} L25,${chinY + 4} L30,${chinY + 8}` +
          path` C34,${chinY + 2}`,
      ) + whisker(4, 15),
  };
  // A turned head takes the beard along, 3 to the side for a turn of 1.
  return group(path`translate(${look.turn * 3},0)`, kinds[look.beard]!());
}
