// Cuts the game's fonts to the characters that its texts use, in slices of which a page loads what it shows.
import { createHash } from 'node:crypto';
import {
  existsSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  writeFileSync,
} from 'node:fs';
import subset from 'subset-font';
import { root } from './install.mjs';

const ROOMS = ['kit', 'script', 'assets', 'engine', 'server', 'content'],
  /** the texts of the very first screen, and of those that follow, have slices of their own */
  FIRST = [
    /^(assets|script).*LoginUI|UILogin/,
    /^kit\/\w+\.tsx|^script\/common\/|^script\/\w+\/login\/(?!agree)|^assets.*(Loading|Server|Notice)|^content\/notices/,
    // the home city with its functions, and the talk of other lords
    /^assets.*\/(Home|Hall)\b|^script\/view\/(home|hall)\/|^content\/functions|^server\/(names|chat)\./,
  ],
  /** where titles stand: only these are written with the brush from the start */
  TITLES = /\btitle[=:]\s*["'`].*|.*(kind="title"|<Ribbon).*/g,
  SLICE = 240,
  KEPT = 3,
  between = (from, to) => Array.from({ length: to - from + 1 }, (_, i) => String.fromCharCode(from + i)),
  ASCII = between(0x20, 0x7e),
  /** what players may write besides: letters, signs, kana, Chinese characters */
  WRITTEN = [
    [0xa1, 0x24f],
    [0x370, 0x45f],
    [0x2010, 0x2bff],
    [0x3000, 0x33ff],
    [0x4e00, 0x9fff],
    [0xff01, 0xffee],
  ].flatMap(([from, to]) => between(from, to)),
  cuts = root + 'node_modules/.fonts/',
  source = name => readFileSync(`${root}node_modules/@fontsource/${name}-normal.woff2`),
  FONTS = [
    { family: 'Game Body', weight: 400, file: 'lxgw-wenkai/files/lxgw-wenkai-latin-500', signs: 'text' },
    { family: 'Game Body', weight: 700, file: 'lxgw-wenkai/files/lxgw-wenkai-latin-700', signs: 'text' },
    {
      family: 'Game Title',
      weight: 400,
      file: 'ma-shan-zheng/files/ma-shan-zheng-chinese-simplified-400',
      signs: 'title',
    },
    {
      family: 'Game Number',
      weight: 700,
      file: 'noto-serif-sc/files/noto-serif-sc-latin-700',
      signs: 'latin',
    },
  ];

const signsOf = text => text.match(/[\u0080-\ud7ff\ue000-\uffff]/g) ?? [];
/** each set without what the earlier ones hold */
function distinct(sets) {
  const known = new Set();
  return sets.map(set => {
    const fresh = [...set].filter(sign => !known.has(sign));
    fresh.forEach(sign => known.add(sign));
    return fresh;
  });
}
/** Characters in slices: those of the first screens, then the others, the most common first. Of the title font the
 *  first slices are small and hold what stands in titles. */
function slicesOf() {
  const files = ROOMS.filter(room => existsSync(root + room))
      .flatMap(room => readdirSync(root + room, { recursive: true }).map(file => `${room}/${file}`))
      .filter(file => /(?<!\.test)\.tsx?$/.test(file)),
    uses = new Map(),
    first = FIRST.map(() => new Set()),
    firstTitles = FIRST.map(() => new Set()),
    titles = new Set();
  for (const file of files) {
    const text = readFileSync(root + file, 'utf8'),
      signs = new Set(signsOf(text)),
      inTitles = signsOf(text.match(TITLES)?.join('') ?? '');
    for (const sign of signs) uses.set(sign, (uses.get(sign) ?? 0) + 1);
    for (const sign of inTitles) titles.add(sign);
    for (const [i, screens] of FIRST.entries()) {
      if (!screens.test(file)) continue;
      for (const sign of signs) first[i].add(sign);
      for (const sign of inTitles) firstTitles[i].add(sign);
    }
  }
  // equal ones in the order of their codes: the slices must not hang on the order of files
  const all = [...uses].sort(([a, many], [b, more]) => more - many || (a < b ? -1 : 1)).map(([sign]) => sign),
    part = (signs, size) =>
      Array.from({ length: Math.ceil(signs.length / size) }, (_, i) => signs.slice(i * size, (i + 1) * size)),
    slices = (...sets) => {
      const [login, ...others] = distinct(sets).filter(signs => signs.length);
      return [[...ASCII, ...login], ...others].map(slice => slice.sort().join(''));
    };
  return {
    text: slices(
      ...first,
      ...part(
        all.filter(sign => !first.some(signs => signs.has(sign))),
        SLICE,
      ),
    ),
    title: slices(
      ...firstTitles,
      ...part(
        all.filter(sign => titles.has(sign) && !firstTitles.some(signs => signs.has(sign))),
        SLICE / 4,
      ),
      ...part(
        all.filter(sign => !titles.has(sign)),
        SLICE,
      ),
    ),
    latin: [ASCII.join('')],
    rare: part(
      WRITTEN.filter(sign => !uses.has(sign)),
      SLICE,
    ).map(slice => slice.join('')),
  };
}

/** the rules by which a page finds the slices; the older format is cut much faster */
async function cutFont({ family, weight, file }, slices, folder, format = 'woff2') {
  const rules = [],
    // the sources are large: the slices are cut from what is left of them
    all = await subset(source(file), slices.join(''), { targetFormat: 'sfnt' });
  for (const [i, slice] of slices.entries()) {
    const name = `${family.toLowerCase().replace(' ', '-')}-${weight}-${i}.${format}`;
    writeFileSync(folder + name, await subset(all, slice, { targetFormat: format }));
    rules.push(
      `@font-face { font-family: '${family}'; font-weight: ${weight}; src: url(./${name}) format('${format}'); ` +
        `unicode-range: ${rangeOf(slice)}; }`,
    );
  }
  return rules.join('\n');
}
async function cut(slices, folder) {
  const common = [],
    rare = [];
  for (const font of FONTS) {
    common.push(await cutFont(font, slices[font.signs], folder));
    if (font.signs === 'text') rare.push(await cutFont(font, slices.rare, folder, 'woff'));
  }
  writeFileSync(folder + 'fonts.css', common.join('\n'));
  writeFileSync(folder + 'rare.css', rare.join('\n'));
  writeFileSync(
    folder + 'index.js',
    `import './fonts.css';\nexport const CHARACTERS = ${JSON.stringify(slices.text.join(''))};\n`,
  );
}
function rangeOf(slice) {
  const codes = [...slice].map(sign => sign.codePointAt(0)),
    ranges = [];
  for (const code of codes) {
    const last = ranges.at(-1);
    if (last && code === last[1] + 1) last[1] = code;
    else ranges.push([code, code]);
  }
  const hex = code => code.toString(16);
  return ranges.map(([from, to]) => `U+${hex(from)}${to > from ? '-' + hex(to) : ''}`).join(',');
}

/** The folder of the cut fonts. A build takes fonts that have all characters; while people write texts, older ones do:
 *  what they lack is among the rare characters. */
export async function cutFonts({ exact }) {
  mkdirSync(cuts, { recursive: true });
  const age = name => statSync(cuts + name).mtimeMs,
    ready = readdirSync(cuts)
      .filter(name => name.startsWith('fonts'))
      .sort((a, b) => age(b) - age(a));
  if (!exact && ready.length) return cuts + ready[0];
  const slices = slicesOf(),
    version = createHash('sha256')
      .update(readFileSync(new URL(import.meta.url)))
      .digest('hex')
      .slice(0, 8),
    isWhole = name => {
      const signs = new Set(readFileSync(`${cuts}${name}/index.js`, 'utf8'));
      return slices.text.every(slice => [...slice].every(sign => signs.has(sign)));
    },
    found = ready.find(name => name.startsWith('fonts-' + version) && isWhole(name));
  if (found) return cuts + found;
  const folder = mkdtempSync(cuts + 'new-'),
    done = `${cuts}fonts-${version}-${folder.slice(-6)}`;
  await cut(slices, folder + '/');
  renameSync(folder, done);
  for (const old of ready.slice(KEPT)) rmSync(cuts + old, { recursive: true, force: true });
  return done;
}
