// What the master of the sect wears: robes and armour for the official grades 1 to 60, from hemp to dragon silk.
import type { Attributes, Features, Sex } from './look';

type Dress = Pick<Features, 'cut' | 'pattern'> & {
  cloth: [string, string, string];
  man: string;
  woman: string;
};
/**
 * The pattern stands last so that a row may leave it out and get cloud.
 */
const dress = (
  cut: string,
  cloth: [string, string, string],
  man: string,
  woman: string,
  pattern = 'cloud',
): Dress => ({
  cut,
  cloth,
  man,
  woman,
  pattern,
});
/** [highest grade, quality of the light, dress] */
const RANKS: [number, number, Dress][] = [
  [3, 0, dress('wrapped', ['#c9b48a', '#8a6a42', '#ece0c6'], 'scarf', 'scarf')],
  [6, 1, dress('vest', ['#7d8a6a', '#4c4a38', '#e9dcc2'], 'square', 'bare', 'bamboo')],
  [12, 1, dress('round', ['#4c8a5a', '#f1dca0', '#dcebd2'], 'gauze', 'diadem', 'bamboo')],
  [18, 2, dress('round', ['#2f6f9a', '#f1dca0', '#cfe0ee'], 'gauze', 'diadem', 'wave')],
  [22, 3, dress('round', ['#a8342a', '#f3d08a', '#f4dcc8'], 'gauze', 'diadem')],
  [30, 3, dress('armour', ['#2d62a0', '#c3ced6', '#cfe0ee'], 'tassel', 'diadem')],
  [42, 4, dress('armour', ['#a5301f', '#f0cf86', '#4a1c1c'], 'feathers', 'feathers')],
  [49, 4, dress('open', ['#63408f', '#f1dca0', '#e6daf2'], 'coronet', 'diadem', 'lattice')],
  [56, 4, dress('open', ['#4a2a6c', '#f6dc94', '#8f2318'], 'lotus', 'phoenix')],
  [59, 5, dress('imperial', ['#8f2318', '#4a2a6c', '#f0cf86'], 'beads', 'phoenix')],
  [Infinity, 5, dress('imperial', ['#d9a435', '#8f2318', '#7c1d12'], 'beads', 'phoenix')],
];
export function dressOf(grade: number, sex: Sex = 'man'): Attributes {
  // The first row whose limit is not below the grade wins, so the rows must stay in rising order:
  // 19 passes 18 and stops at 22. The Infinity row catches whatever lies above 59, which is why
  // the result can be taken as found. Both headgears are split off here, so that worn holds just
  // cut, cloth and pattern.
  const [, quality, { man, woman, ...worn }] = RANKS.find(([highest]) => grade <= highest)!;
  // The weapon follows from the cut: grades 23 to 42 wear armour and carry a sword, the others a
  // fan. The array of cloth colours is the one in the table, not a copy, so it must not be
  // changed.
  return {
    calling: 'courtier',
    quality,
    features: {
      ...worn,
      headgear: sex === 'man' ? man : woman,
      weapon: worn.cut === 'armour' ? 'sword' : 'fan',
    },
  };
}
