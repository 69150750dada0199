// Takes the outlines of written words from the title font: node art/words/cut.mjs, after new words in the files below.
import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import fontverter from 'fontverter';
import * as harfbuzz from 'harfbuzzjs';

const FONT = 'node_modules/@fontsource/ma-shan-zheng/files/ma-shan-zheng-chinese-simplified-400-normal.woff2',
  /** steps in the height of a letter: fine enough for titles, and short in the file */
  STEPS = 160,
  SOURCES = ['art', 'art/effects', 'content'];

const written = SOURCES.filter(existsSync)
  .flatMap(folder => readdirSync(folder).map(file => `${folder}/${file}`))
  .filter(file => /(bundle.*|pictures.*|samples|moments|battle|shows)\.ts$/.test(file))
  .flatMap(file => readFileSync(file, 'utf8').split('\n'))
  .filter(line => /\b(word|label|seal|chop):|lettering|slam|text \|\|/.test(line))
  .join('');
const letters = [...new Set(written.match(/[\u4e00-\u9fffSABCVIP]/g))].sort();

const ttf = await fontverter.convert(readFileSync(FONT), 'truetype'),
  font = new harfbuzz.Font(new harfbuzz.Face(new harfbuzz.Blob(ttf), 0));
function outline(letter) {
  const buffer = new harfbuzz.Buffer();
  buffer.addText(letter);
  buffer.guessSegmentProperties();
  harfbuzz.shape(font, buffer);
  return shortened(font.glyphToPath(buffer.getGlyphInfos()[0].codepoint));
}
/** the same outline in whole steps, each point counted from the last, y downwards */
function shortened(path) {
  let x = 0,
    y = 0,
    short = '',
    last = '';
  for (const [, command, values] of path.matchAll(/([MLQCZ])([^MLQCZ]*)/g)) {
    const numbers = (values.match(/-?[\d.]+/g) ?? []).map((value, i) =>
      Math.round(((i % 2 ? 880 - value : +value) * STEPS) / 1000),
    );
    const steps = numbers.map((value, i) => value - (i % 2 ? y : x));
    if (command === 'L' && steps.every(step => !step)) continue;
    // a command that repeats need not be written again
    short += command === 'M' ? `M${numbers}` : (command === last ? ',' : command.toLowerCase()) + steps;
    last = command;
    if (numbers.length) [x, y] = numbers.slice(-2);
  }
  return short.replaceAll(',-', '-').replaceAll(',', ' ');
}

const outlines = Object.fromEntries(letters.map(letter => [letter, outline(letter)]));
writeFileSync(
  'art/words/outlines.ts',
  `// Written by cut.mjs: the letters of pictures with words, in a square of STEPS.\n` +
    `export const STEPS = ${STEPS};\n` +
    `export const OUTLINES: Record<string, string> = ${JSON.stringify(outlines, null, 2)};\n`,
);
console.log(letters.length, 'letters,', Math.round(JSON.stringify(outlines).length / 1024), 'KB');
