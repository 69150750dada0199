// The configuration tables, one by one and as one archive. Their folder is named after what they say.
import { createHash } from 'node:crypto';
import { documentOf, tableNames } from '@content/tables';
import { strToU8, zipSync } from 'fflate';
import { Content, FOREVER } from './content';

const ARCHIVE = 'tables.zip',
  files = new Map<string, Content>();
let folder = '';

function prepare() {
  const texts = tableNames.map(name => [`${name}.json`, JSON.stringify(documentOf(name))] as const);
  for (const [name, text] of texts) files.set(name, new Content('application/json', text, FOREVER));
  const archive = zipSync(Object.fromEntries(texts.map(([name, text]) => [name, strToU8(text)])));
  files.set(ARCHIVE, new Content('application/zip', archive, FOREVER));
  folder = createHash('sha1').update(texts.join()).digest('hex').slice(0, 8) + '/';
}
/** where the game finds the tables, in the words of its configuration */
export function tablePlaces() {
  if (!folder) prepare();
  return { oss: folder, version: ARCHIVE, testOss: ARCHIVE };
}
/** /tables/<folder>/ShopItemConfig.json and /<folder>/tables.zip */
export function tableAt(path: string) {
  const [, name] = path.match(/^\/(?:tables\/)?(?:[\da-f]{8}\/)?(\w+\.(?:json|zip))$/) ?? [];
  if (!name) return;
  if (!folder) prepare();
  return files.get(name);
}
