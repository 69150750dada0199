// Takes the outlines of written words from the title font: node art/words/cut.mjs, after new words.
import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import fontverter from 'fontverter';
import * as harfbuzz from 'harfbuzzjs';

/**
 * Collects the letters that the sources use in pictures, takes each one's glyph from the title
 * font, and writes them as short SVG paths to outlines.ts, from which words.ts draws. A glyph goes
 * through contoursOf, which makes polygons, then simplified, which thins them, then shortened,
 * which writes them as relative steps. Paths are relative, so it must run from the root of the
 * project.
 */
const FONT = 'node_modules/@fontsource/ma-shan-zheng/files/ma-shan-zheng-chinese-simplified-400-normal.woff2',
  /** steps in the height of a letter: fine enough for titles, and short in the file */
  STEPS = 160,
  TOLERANCE = 0.55,
  SOURCES = ['art', 'content', 'kit', 'assets', 'script'];

/**
 * Works line by line: a word is found only if its line also holds one of these marks, and words.ts
 * draws letters without an outline in plain serif. Comments and whatever follows `name: ` are cut
 * off first.
 */
const written = SOURCES.filter(existsSync)
  .flatMap(room => readdirSync(room, { recursive: true }).map(file => `${room}/${file}`))
  .filter(file => /(?<!outlines|test)\.tsx?$/.test(file))
  .flatMap(file => readFileSync(file, 'utf8').split('\n'))
  .filter(line => /\b(word|label|seal|chop):|lettering|slam|text \|\||effect\(/.test(line))
  .map(line => line.replace(/\/\/.*|name: .*/, ''))
  .join('');
/**
 * Sorted, so the written file keeps its order from run to run.
 */
const letters = [...new Set(written.match(/[\u4e00-\u9fffSABCVIP]/g))].sort();

const ttf = await fontverter.convert(readFileSync(FONT), 'truetype'),
  font = new harfbuzz.Font(new harfbuzz.Face(new harfbuzz.Blob(ttf), 0));
/**
 * After shaping, codepoint holds the number of the glyph in the font, no longer the character.
 */
function outline(letter) {
  const buffer = new harfbuzz.Buffer();
  buffer.addText(letter);
  buffer.guessSegmentProperties();
  harfbuzz.shape(font, buffer);
  return shortened(font.glyphToPath(buffer.getGlyphInfos()[0].codepoint));
}
/** contours as polygons: the brush's edge is rough, so curves would only make the file larger */
function contoursOf(path) {
  const contours = [];
  let from = [0, 0];
  for (const [, command, values] of path.matchAll(/([MLQ])([^MLQCZ]*)/g)) {
    // Odd places are heights, turned over because SVG counts downwards: 500,380 becomes 80,80. M
    // and L have one point, so x and y fall back to it; Q has a control point first.
    const [x1, y1, x = x1, y = y1] = (values.match(/-?[\d.]+/g) ?? []).map(
      (value, i) => ((i % 2 ? 880 - value : +value) * STEPS) / 1000,
    );
    if (command === 'M') contours.push([]);
    for (const t of command === 'Q' ? [0.25, 0.5, 0.75, 1] : [1]) {
      const curve =
        command === 'Q' ? (a, b, c) => a * (1 - t) ** 2 + 2 * b * t * (1 - t) + c * t * t : (a, b, c) => c;
      contours.at(-1).push([curve(from[0], x1, x), curve(from[1], y1, y)]);
    }
    from = [x, y];
  }
  return contours;
}
/** leaves out the points that lie within the tolerance of a straight line */
function simplified(points) {
  // A closed contour starts and ends at the same point, so there is no line to measure from; the
  // distance to that point serves instead.
  const [a, b] = [points[0], points.at(-1)],
    long = Math.hypot(b[0] - a[0], b[1] - a[1]);
  let far = 0,
    middle = 0;
  points.forEach(([x, y], i) => {
    const off = long
      ? Math.abs((b[0] - a[0]) * (a[1] - y) - (a[0] - x) * (b[1] - a[1])) / long
      : Math.hypot(x - a[0], y - a[1]);
    if (off > far) [far, middle] = [off, i];
  });
  if (far <= TOLERANCE) return [a, b];
  // The farthest point ends one half and starts the other, so one copy is dropped.
  return [...simplified(points.slice(0, middle + 1)).slice(0, -1), ...simplified(points.slice(middle))];
}
/** in whole steps, each point counted from the last */
function shortened(path) {
  return contoursOf(path)
    .map(contour => {
      // Counts from the rounded position, so rounding errors don't add up along the contour.
      let [x, y] = [0, 0];
      const steps = simplified([...contour, contour[0]])
        .slice(0, -1)
        .map(point => point.map(Math.round))
        .map(([px, py]) => {
          const step = [px - x, py - y];
          [x, y] = [px, py];
          return step;
        })
        .filter(([dx, dy], i) => !i || dx || dy);
      // Arrays print with commas: M10,20l3,0,-2,5z is then shortened to M10 20l3 0-2 5z.
      return `M${steps[0]}l${steps.slice(1)}z`;
    })
    .join('')
    .replaceAll(',-', '-')
    .replaceAll(',', ' ');
}

const outlines = Object.fromEntries(letters.map(letter => [letter, outline(letter)]));
writeFileSync(
  'art/words/outlines.ts',
  `// Written by cut.mjs: the letters of pictures with words, in a square of STEPS.\n` +
    `export const STEPS = ${STEPS};\n` +
    `export const OUTLINES: Record<string, string> = ${JSON.stringify(outlines, null, 2)};\n`,
);
console.log(letters.length, 'letters,', Math.round(JSON.stringify(outlines).length / 1024), 'KB');
