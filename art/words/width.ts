/** how wide letters of a size are in a row: Latin ones take about half the room */
export const widthOf = (text: string, size: number) =>
  [...text].reduce((wide, letter) => wide + advance(letter) * size, 0);
export const advance = (letter: string) => (letter > '~' ? 0.94 : 0.56);

/** a title is this high, and as wide as its words ask for */
export const TITLE = 112;
export const titleWidth = (text: string) => Math.round(widthOf(text, 92) + 26);
