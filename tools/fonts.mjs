// Cuts the game's fonts down to the characters that the sources use: npm run fonts
import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import subset from 'subset-font';

const files = ['assets', 'script', 'content', 'kit', 'engine'].filter(existsSync).flatMap(room =>
  readdirSync(room, { recursive: true })
    .filter(file => /\.tsx?$/.test(file) && !file.includes('fonts'))
    .map(file => readFileSync(`${room}/${file}`, 'utf8')),
);
const ascii = Array.from({ length: 95 }, (_, i) => String.fromCharCode(32 + i)).join('');
const charactersOf = text =>
  [...new Set(text.match(/[·\u2010-\u2030\u3000-\u9fff\uff00-\uffef−]/g))].sort().join('');
const all = charactersOf(files.join('')),
  // titles are written with title="…" or kind="title"; everything else would make the brush font too large
  titles = charactersOf(
    files
      .flatMap(
        text => text.match(/title[=:]\s*["'][^"']*["']|.*kind="title".*|.*'title'.*|\/\/ titles: .*/g) ?? [],
      )
      .join(''),
  );

async function cut(name, source, characters) {
  const font = await subset(readFileSync('node_modules/@fontsource/' + source), characters + ascii, {
    targetFormat: 'woff2',
  });
  writeFileSync(`engine/browser/fonts/${name}.woff2`, font);
  console.log(name, characters.length, 'characters,', Math.round(font.length / 1024), 'KB');
}
await cut('body', 'lxgw-wenkai/files/lxgw-wenkai-latin-500-normal.woff2', all);
await cut('bold', 'lxgw-wenkai/files/lxgw-wenkai-latin-700-normal.woff2', all);
await cut('title', 'ma-shan-zheng/files/ma-shan-zheng-chinese-simplified-400-normal.woff2', titles);
writeFileSync(
  'engine/browser/fonts/core.ts',
  `// Written by tools/fonts.mjs.\nexport const CORE = ${JSON.stringify(all + ascii)};\n`,
);
