// The pictures that the game asks for by path, drawn when they are first wanted.
import { load, of } from '@art/names';
import { pictureAt } from '@content/pictures';
import { Content, HOUR } from './content';

const NAMESPACES = 'xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink"',
  /** for art that fits itself to any size */
  SIDE = 256;
const drawn = new Map<string, Promise<Content>>();

async function draw(name: string) {
  await load(name);
  const { svg, w = SIDE, h = SIDE } = of(name),
    body = typeof svg === 'string' ? svg : svg(w, h),
    picture = `<svg ${NAMESPACES} width="${w}" height="${h}" viewBox="0 0 ${w} ${h}">${body}</svg>`;
  return new Content('image/svg+xml', picture, HOUR);
}
/** /resources/images/icon/item/10001.png, although it is no PNG; /resources/images/map/map1/hall_1@night.png. Portraits may
 *  stand before the ground of another quality, 0 to 5. */
export function pictureFor(path: string, ground?: string | null) {
  const [, place] = path.match(/^\/resources\/([^@]+(@dusk|@night)?)\.png$/) ?? [],
    plain = place && pictureAt(place),
    isPortrait = /^(head|half):/.test(plain ?? '') && /^[0-5]$/.test(ground ?? ''),
    name = isPortrait ? `${plain}&ground=${ground}` : plain;
  if (!name) return;
  if (!drawn.has(name)) drawn.set(name, draw(name));
  return drawn.get(name);
}
