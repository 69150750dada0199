// What a colour means for the letters of a text. Code and tables name plain colours, as #00ff00 for what is enough: on
// paper that is a dark green, on dark wood a light one.
import { QUALITY } from './palette';

/** letters darker than this stand on something light */
const PAPER = 0.25,
  /** browns and creams are no orange, and grays have no hue at all */
  EARTH = { from: 15, to: 62, chroma: 0.35 },
  GRAY = 0.12,
  /** what is gray and not black is out of use, on dark grounds too */
  BLACK = 0.05,
  DULL = '#b3aca2',
  /** the degrees at which each hue ends, with the quality that wears it: the ring of colours begins in the midst of red */
  HUES = [
    [20, 5],
    [68, 4],
    [168, 1],
    [258, 2],
    [335, 3],
    [360, 5],
  ] as const;

/** `own` is the colour of the text around it, which tells what it stands on, unless an outline does */
export function inkOf(colour: string, own: string, outline = ''): string {
  const parts = partsOf(colour);
  if (!parts || colour === SHINE) return colour;
  const onPaper = outline ? lightOf(outline) > PAPER : lightOf(own) < PAPER,
    { hue, chroma } = hueOf(...parts),
    isEarth = hue > EARTH.from && hue < EARTH.to && chroma < EARTH.chroma;
  if (isEarth || chroma < GRAY) {
    if (lightOf(colour) < PAPER === onPaper) return colour;
    return onPaper || isEarth || lightOf(colour) < BLACK ? own : DULL;
  }
  const [, quality] = HUES.find(([end]) => hue < end)!;
  return QUALITY[quality][onPaper ? 0 : 1];
}
/** degrees on the ring of colours, and how much colour there is from 0 to 1 */
function hueOf(red: number, green: number, blue: number) {
  const most = Math.max(red, green, blue),
    chroma = most - Math.min(red, green, blue),
    turn =
      most === red
        ? (green - blue) / chroma
        : most === green
          ? 2 + (blue - red) / chroma
          : 4 + (red - green) / chroma;
  return { hue: ((turn || 0) * 60 + 360) % 360, chroma };
}

/** letters of gold are for dark surfaces only */
const SHINE = 'gold',
  NAMES: Record<string, string> = { [SHINE]: '#f3d28a', white: '#ffffff', black: '#000000', red: '#ff0000' };
/** red, green and blue from 0 to 1 */
function partsOf(colour: string) {
  const hex = NAMES[colour] ?? colour,
    digits = /^#[\da-f]{3}$/i.test(hex) ? hex.replace(/[^#]/g, '$&$&') : hex;
  if (!/^#[\da-f]{6}/i.test(digits)) return;
  return [1, 3, 5].map(i => Number.parseInt(digits.slice(i, i + 2), 16) / 255) as [number, number, number];
}
/** how light a colour looks, from 0 to 1 */
export const lightOf = (colour: string) =>
  (partsOf(colour) ?? [0, 0, 0])
    .map(part => (part <= 0.03928 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4))
    .reduce((total, part, i) => total + part * [0.2126, 0.7152, 0.0722][i]!, 0);
