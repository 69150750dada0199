// Says which words of a screen are hard to read: by their size, and against what is really painted behind them.
import type { Node, Scene } from '@engine';
import { lightOf } from '../art/ink';
import { unveiled } from './hidden';
import { Album, sheetOf, type Written } from './painted';
import { groundsOf, type Ground } from './painter';
import { where } from './seen';

/** units of a letter that is 9 pixels high on a short phone */
const LEAST = 18,
  /** the least contrast of large letters, and of small ones */
  LARGE = 2.4,
  SMALL = 3.2,
  /** so much of a letter may lie behind something else */
  HIDDEN = 0.15;

/** of the screen that this page shows, and of what these prefabs on it hide */
export async function unreadable(scene: Scene, prefabs: readonly Node[] = []) {
  const album = new Album(),
    views = [sheetOf(scene, album)];
  for (const prefab of prefabs)
    for (const texts of unveiled(scene, prefab)) views.push(sheetOf(scene, album, texts));
  const grounds = await groundsOf({ pictures: album.pictures, sheets: views.map(({ sheet }) => sheet) });
  return [...new Set(views.flatMap(({ written }, i) => faultsOf(written, grounds[i]!)))];
}
export function faultsOf(words: readonly Written[], grounds: readonly Ground[]) {
  return words.flatMap((word, i) => {
    const [dark, light, covered] = grounds[i]!,
      contrast = contrastOf(word, dark, light),
      least = word.size >= 24 ? LARGE : SMALL,
      said = `${where(word.node)}: '${word.run.text.slice(0, 12)}'`;
    return [
      word.size < LEAST - 0.1 && `${said} is written too small: ${word.size.toFixed(1)}`,
      contrast < least && `${said} has a contrast of only ${contrast.toFixed(1)}`,
      covered > HIDDEN && `${said} lies behind something`,
    ].filter(fault => fault !== false);
  });
}
/** against the outline, or the part of the ground that is most like the letters */
function contrastOf({ run: { color, outline }, opacity }: Written, dark: number, light: number) {
  const own = lightOf(color),
    grounds = outline ? [lightOf(outline)] : [dark, light],
    between = !outline && own > dark && own < light;
  return between ? 1 : Math.min(...grounds.map(ground => ratio(ground, blended(own, ground, opacity))));
}
/** screens mix colours as they are stored, not as they shine */
const GAMMA = 2.2,
  blended = (own: number, ground: number, opacity: number) =>
    (own ** (1 / GAMMA) * opacity + ground ** (1 / GAMMA) * (1 - opacity)) ** GAMMA;
const ratio = (a: number, b: number) => (Math.max(a, b) + 0.05) / (Math.min(a, b) + 0.05);
