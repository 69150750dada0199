// From the game's picture paths to the names of our art: images/disciple/empIcon/20201 is a head of 沈听澜.
import { DISCIPLES, discipleChip, type Person } from './disciple-list';
import { CURRENCIES, THINGS } from './good-list';
import { MOUNTS, type Mount } from './mount-list';
import { PACKS } from './pack-list';
import { SKILL_PICTURES } from './skills';
import { TREASURES, treasureChip } from './treasure-list';

const portrait = (kind: string, { name, look, quality }: Person) =>
  `${kind}:${name}?${look}&quality=${quality - 1}`;
const ridden = (part: string, { art, quality }: Mount) => `mount:${art}:${part}:${quality - 1}`;

/** the pictures of a folder: their names without ending, and the art that is drawn there */
type Folder = Map<string, string>;
const folder = (...pictures: [name: string | number, art: string][]): Folder =>
  new Map(pictures.map(([name, art]) => [`${name}`, art]));
const people = (kind: string) =>
  folder(...DISCIPLES.map((one): [number, string] => [one.id, portrait(kind, one)]));
const mounts = (part: string) =>
  folder(...MOUNTS.map((one): [number, string] => [one.id, ridden(part, one)]));

const FOLDERS: Record<string, Folder> = {
  'images/icon/item': folder(
    ...[...CURRENCIES, ...THINGS].map(([id, name]): [number, string] => [id, `icon:${name}`]),
    ...PACKS.map(({ id, name, quality }): [string, string] => [
      id,
      id.startsWith('8') ? `chest:${+quality - 1}` : `icon:${name}`,
    ]),
    ...DISCIPLES.flatMap((one): [number, string][] => [
      [one.id, portrait('head', one)],
      [discipleChip(one.id), portrait('avatar', one)],
    ]),
    ...MOUNTS.map((one): [number, string] => [one.id, ridden('head', one)]),
    ...TREASURES.flatMap(({ id, art }): [number, string][] => [
      [id, `treasure:${art}`],
      [treasureChip(id), `treasure-piece:${art}`],
    ]),
  ),
  'images/icon/skill': SKILL_PICTURES,
  'images/disciple/empIcon': people('head'),
  'images/disciple/empHalf': people('half'),
  'images/disciple/empWhole': people('full'),
  'images/mount/mountIcon': mounts('head'),
  'images/mount/mountHalf': mounts('half'),
  'images/mount/mountWhole': mounts('whole'),
  'images/weapon': folder(...TREASURES.map(({ id, art }): [number, string] => [id, `treasure:${art}`])),
};
/** the name of the art that stands at a path without its ending, such as images/icon/item/10001 */
export function pictureAt(path: string): string | undefined {
  const end = path.lastIndexOf('/');
  return FOLDERS[path.slice(0, end)]?.get(path.slice(end + 1));
}
/** all pictures of a folder */
export const picturesIn = (name: string) => [...FOLDERS[name]!.values()];
