// From the game's picture paths to the names of our art: images/disciple/empIcon/20201 is a head of 沈听澜.
import { DISCIPLES } from './disciple-list';

const people = new Map(DISCIPLES.map(person => [`${person.id}`, person]));
const portrait = (kind: string) => (id: string) => {
  const person = people.get(id);
  return person && `${kind}:${person.name}?${person.look}&quality=${person.quality - 1}`;
};

const FOLDERS: Record<string, (picture: string) => string | undefined> = {
  'images/disciple/empIcon': portrait('head'),
  'images/disciple/empHalf': portrait('half'),
  'images/disciple/empWhole': portrait('full'),
};
/** the name of the art that stands at a path without its ending, such as images/icon/item/10001 */
export function pictureAt(path: string): string | undefined {
  const end = path.lastIndexOf('/');
  return FOLDERS[path.slice(0, end)]?.(path.slice(end + 1));
}
