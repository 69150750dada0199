// The built page. Only files that lie in its folder when the server starts are ever handed out, and none that are hidden.
import { readdirSync, readFileSync, statSync } from 'node:fs';
import { extname } from 'node:path';
import { Content, FOREVER } from './content';

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript',
  '.css': 'text/css',
  '.json': 'application/json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.woff2': 'font/woff2',
  '.mp3': 'audio/mpeg',
  '.ogg': 'audio/ogg',
};
/** the builder names a file after what it says */
const HASHED = /-[\w-]{8}\.\w+$/;

export function pageIn(folder: string) {
  const paths = (readdirSync(folder, { recursive: true }) as string[])
      .filter(path => statSync(`${folder}/${path}`).isFile())
      .map(path => path.replaceAll('\\', '/'))
      .filter(path => !/(^|\/)\./.test(path)),
    known = new Set(paths),
    files = new Map<string, Content>();
  return (address: string) => {
    const path = address.slice(1) || 'index.html';
    if (!known.has(path)) return;
    const file =
      files.get(path) ??
      new Content(
        TYPES[extname(path)] ?? 'application/octet-stream',
        readFileSync(`${folder}/${path}`),
        HASHED.test(path) ? FOREVER : 0,
      );
    files.set(path, file);
    return file;
  };
}
