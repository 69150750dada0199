// Eyes and brows, drawn for the right side of the face and mirrored for the left: the inner corner lies at -x.
import { Brush, darker, disc, lighter, line, mix, path, shape } from './drawing';
import type { Look } from './look';

/**
 * Neither eye() nor brow() reads this mark: they draw whatever kind the look names, for a man or a
 * woman.
 */
type Only = { only?: 'man' | 'woman' };
interface Eye extends Only {
  /**
   * Half the width, since the corners lie at -wide and wide: 12 gives an eye 24 across.
   */
  wide: number;
  /** how far the lids open above and below */
  up: number;
  low: number;
  /** how much higher the outer corner lies than the inner one */
  tilt: number;
}
/**
 * The zeros of smiling are no lid heights to draw by: eye() hands that kind to closed(), which
 * reads nothing but its width.
 */
export const EYES = {
  phoenix: { wide: 12, up: 8.6, low: 4.4, tilt: 4.4 },
  almond: { wide: 11.4, up: 10, low: 5.4, tilt: 2 },
  round: { wide: 10.4, up: 11.8, low: 6.6, tilt: 0.6 },
  narrow: { wide: 12, up: 7, low: 3.6, tilt: 2.4 },
  gentle: { wide: 11.2, up: 10, low: 5.4, tilt: -1.4 },
  smiling: { wide: 10.6, up: 0, low: 0, tilt: 0 },
  fierce: { wide: 12, up: 8, low: 4.8, tilt: 5, only: 'man' },
  tiger: { wide: 11.4, up: 9.6, low: 5.8, tilt: 3.2, only: 'man' },
} satisfies Record<string, Eye>;

interface Brow extends Only {
  /** heights of the inner end, the arch and the outer end; higher is smaller */
  inner: number;
  arch: number;
  outer: number;
  thick: number;
}
/**
 * Since y points down, sword climbs 7.4 from its inner end at 1.4 to its outer end at -6, while
 * worried falls from -2.6 to 1.
 */
export const BROWS = {
  willow: { inner: 0, arch: -4.6, outer: -1, thick: 2.4 },
  straight: { inner: -0.5, arch: -2.4, outer: -1.4, thick: 3 },
  sword: { inner: 1.4, arch: -2.8, outer: -6, thick: 3.8 },
  worried: { inner: -2.6, arch: -4, outer: 1, thick: 2.6 },
  moth: { inner: -1.4, arch: -5, outer: -2.4, thick: 3.6, only: 'woman' },
  bushy: { inner: 0.6, arch: -4, outer: -2.4, thick: 5.2, only: 'man' },
  frown: { inner: 3, arch: -1.6, outer: -5, thick: 4.4, only: 'man' },
  tuft: { inner: 0.4, arch: -4.4, outer: -8, thick: 4.4, only: 'man' },
} satisfies Record<string, Brow>;

const INK = '#22120e';
/**
 * The curve of the upper lid from the inner to the outer corner, without its M, so that the caller
 * can begin a path with it and carry on from the outer corner. For a man's phoenix eye it runs
 * from -12,2.4 to 12,-4.4.
 */
const lid = ({ wide: w, up, tilt }: Eye, raise = 0) =>
  path`${-w},${2.4 - raise * 0.2} C${-w * 0.62},${-up * 0.9 - raise} ${w * 0.3},${-up * 1.12 - tilt * 0.5 - raise}` +
  path` ${w},${-tilt - raise * 0.3}`;

/**
 * The control point at -8.5 lies above both ends, so the line bows upwards like a laughing eye. A
 * soft face gets a heavier line and two lashes at the outer corner.
 */
function closed({ wide: w }: Eye, soft: boolean) {
  return (
    line(path`M${-w},2.5 Q0,-8.5 ${w},1.5`, INK, soft ? 3.4 : 2.8) +
    (soft ? line(path`M${w - 1.5},0 l4.5,-3 M${w - 4.5},-2.5 l3.6,-4`, INK, 1.4) : '')
  );
}
/** dark above, where the lid throws its shadow, and clear below */
function iris(brush: Brush, look: Look, radius: number, y: number) {
  const colour = look.iris;
  return (
    disc(0.4, y, radius, radius * 1.14, brush.blend([darker(colour, 0.75), colour, lighter(colour, 0.5)])) +
    disc(0.4, y - radius * 0.06, radius * 0.46, radius * 0.56, '#160b09') +
    disc(0.4, y + radius * 0.68, radius * 0.5, radius * 0.26, lighter(colour, 0.75), 'opacity=".5"')
  );
}
/**
 * Shared by eye() and eyelid(): the lid adds 1.2 to it, and so reaches beyond the painted line
 * that it has to hide.
 */
const thickness = (look: Look) => (look.young || look.sex === 'woman' ? 3 : 2.1);
/**
 * Youth does not count here, unlike in thickness(): a boy has the thick line of 3 but the short
 * flick of 2.2.
 */
const flicked = (look: Look) => (look.sex === 'woman' ? 4.6 : 2.2);
/** the eye as this face opens it */
function opened(look: Look): Eye {
  const kind: Eye = EYES[look.eyes];
  // Youth goes before sex. The upper lid opens to at least 11, so phoenix rises from 8.6 to 11
  // while round keeps its 11.8, and the tilt of phoenix sinks from 4.4 to 1.32.
  if (look.young) return { ...kind, up: Math.max(11, kind.up), low: 6.4, tilt: kind.tilt * 0.3 };
  // A man gets the row of the table itself and not a copy, so callers must not write to the
  // result.
  return look.sex === 'woman' ? { ...kind, up: kind.up + 0.8, low: kind.low + 0.4 } : kind;
}
export function eye(brush: Brush, look: Look) {
  const soft = look.young || look.sex === 'woman';
  // This has to come before opened(), which would lift the zero of a young face to 11 and so open
  // the smiling eye.
  if (look.eyes === 'smiling') return closed(EYES.smiling, soft);
  // The iris grows with the opening up to a cap. A man's narrow eye opens 10.6 in all, which gives
  // 5.912; a round one would give 9.968 and is held at 6.4. The middle moves towards the side that
  // opens wider and up with the tilt: -1.54 for that narrow eye.
  const wake = opened(look),
    { wide: w, up, low, tilt } = wake,
    radius = Math.min(soft ? 7.6 : 6.4, (up + low) * 0.52 + 0.4),
    y = (low - up) * 0.34 - tilt * 0.16;
  // lid() ends at the outer corner, and the lower edge leads from there back to -w,2.4, where
  // lid() began; change that point in both places or the outline gets a step. The same outline is
  // both the white and the clip.
  const white = path`M` + lid(wake) + path` C${w * 0.62},${low} ${-w * 0.4},${low + 1.4} ${-w},2.4Z`;
  const thick = thickness(look),
    flick = flicked(look);
  // What comes later covers what came before. Iris and lid shadow are cut to the white, the two
  // glints follow outside the clip, and the dark lid then hides the upper edge. The crease needs
  // an opening above 8: a man's phoenix eye at 8.6 has one, his fierce eye at exactly 8 has none.
  return (
    shape(white, '#fffaf4') +
    `<g clip-path="${brush.clip(white)}">` +
    iris(brush, look, radius, y) +
    line(path`M` + lid(wake), '#6a4638', 5, 'opacity=".28"') +
    '</g>' +
    disc(-radius * 0.32, y - radius * 0.44, radius * 0.34, radius * 0.4, '#fff') +
    disc(radius * 0.5, y + radius * 0.5, radius * 0.16, radius * 0.18, '#fff', 'opacity=".9"') +
    shape(
      path`M` +
        lid(wake) +
        path` Q${w + flick * 0.5},${-tilt - 0.4} ${w + flick},${-tilt - flick * 0.8}` +
        path` C${w * 0.56},${-up * 1.12 - tilt * 0.6 - thick} ${-w * 0.5},${-up * 0.96 - thick} ${-w},2.4Z`,
      INK,
    ) +
    (soft && !look.young ? line(path`M${w - 1.6},${-tilt - 3.4} l3.6,-3.4`, INK, 1.2) : '') +
    line(path`M${w * 0.1},${low + 0.7} Q${w * 0.6},${low * 0.8} ${w},${-tilt + 1.2}`, '#8a5442', 0.9) +
    (up > 8
      ? line(
          path`M${-w * 0.5},${-up - thick - 0.6} Q${w * 0.3},${-up - thick - 3.4} ${w},${-tilt - 6}`,
          '#c08a72',
          0.8,
        )
      : '')
  );
}

/** lies over an open eye and closes it */
export function eyelid(look: Look) {
  const { wide: w, up, low, tilt } = opened(look),
    thick = thickness(look) + 1.2,
    flick = flicked(look) + 1;
  // The patch takes its measures from the same opened() as the eye but goes a little further on
  // each side: for a man's phoenix eye its outer tip lies at 15.2,-6.96 against 14.2,-6.16 in
  // eye(). The lash line is drawn last, along the lower edge.
  return (
    shape(
      path`M${-w - 1},2.4 C${-w * 0.62},${-up - thick} ${w * 0.3},${-up * 1.12 - tilt * 0.5 - thick}` +
        path` ${w + flick},${-tilt - flick * 0.8} L${w + 1},${-tilt + 2} C${w * 0.62},${low + 1.6} ${-w * 0.4},${low + 2.4}` +
        path` ${-w - 1},2.4Z`,
      mix(look.skin, '#d08a68', 0.16),
    ) + line(path`M${-w},2.6 Q${w * 0.1},${low + 2.4} ${w + 1},${1 - tilt * 0.6}`, INK, thick * 0.8)
  );
}

export function brow(look: Look) {
  // Youth again goes before sex. A woman's brow keeps 0.62 of the heights and is at most 2.7
  // thick: moth would come to 2.88 and is cut to 2.7, willow stays at 1.92. The long tail is for
  // old men.
  const { inner, arch, outer, thick } = BROWS[look.brows] as Brow,
    old = look.age === 'elder',
    soft = look.young ? 0.4 : look.sex === 'woman' ? 0.62 : 1,
    t = look.young ? 2.2 : look.sex === 'woman' ? Math.min(2.7, thick * 0.8) : thick * 0.9,
    from = inner * soft,
    to = outer * soft,
    tail = old && look.sex === 'man' ? path`Q20,${to + 4} 17,${to + 15} Q14,${to + 6} 11,${to + 3}` : '';
  // The upper edge runs outwards to x 15 and the lower edge back to the start. The tail fits
  // between them because the way back begins wherever the pen stands, so an empty tail leaves the
  // outline whole.
  return shape(
    path`M-11,${from + t * 0.5} C-9,${from - t * 0.4} -2,${arch * soft - 1.6} 4,${arch * soft - 1.4}` +
      path` Q10,${(arch * soft + to) / 2 - 1} 15,${to}` +
      tail +
      path` Q8,${(arch * soft + to) / 2 + t * 0.7} 2,${arch * soft + t * 0.8} C-4,${arch * soft + t} -8,${from + t * 0.9}` +
      path` -11,${from + t * 0.5}Z`,
    old ? mix(look.hair, '#a8a096', 0.3) : mix(look.hair, '#2a1812', 0.35),
  );
}
