// Where pictures come from: the page's art by name, and files by address, PNG or SVG as the server says.

/** what the page hands over; this layer only needs to know how large a picture is and how to draw it */
export interface Art {
  svg: string | ((w: number, h: number) => string);
  /** without a size of its own it is drawn afresh for each node, so that corners never stretch */
  w?: number;
  h?: number;
  /** the most pixels per unit that it needs */
  scale?: number;
  /** Units at its sides, and at its foot if there it needs others, that keep their form: what lies between them may be
   *  stretched. It is drawn for a width and a height, or, where it is alike all along, as small as its sides allow. Some can
   *  only be stretched below a height. */
  stretch?: { x?: number; y?: number; foot?: number; w?: number; h?: number; below?: number };
}
export interface Gallery {
  /** brings the code that draws a name, unless it is there */
  load(name: string): Promise<unknown> | undefined;
  of(name: string): Art | undefined;
}
/** a picture that came as a file */
interface File {
  image: HTMLImageElement;
  w: number;
  h: number;
  scale?: number;
}
export type Picture = Art | File;
export type Size = Pick<Art, 'w' | 'h' | 'scale' | 'stretch'>;

const ADDRESS = /^(https?:|data:|blob:|\/)/,
  SVG = 'image/svg+xml',
  /** milliseconds in which a file has to come */
  PATIENCE = 30_000;

export class Pictures {
  /** those that are on their way */
  private files = new Map<string, Promise<Picture>>();
  /** of all that ever came: what was drawn from them may still be there */
  private sizes = new Map<string, Size>();
  constructor(private gallery: Gallery) {}

  /** what decides how a picture is drawn, if that is known */
  sizeOf(name: string): Size | undefined {
    if (ADDRESS.test(name)) return this.sizes.get(name);
    return this.gallery.load(name) ? undefined : this.gallery.of(name);
  }
  async load(name: string): Promise<Picture> {
    if (ADDRESS.test(name)) {
      // once, however many sizes of it are wanted at the same time
      const file = this.files.get(name) ?? this.fetch(name);
      this.files.set(name, file);
      return file;
    }
    await this.gallery.load(name);
    return this.gallery.of(name)!;
  }
  private async fetch(address: string) {
    try {
      const picture = await fetchFile(address),
        { w, h, scale } = picture;
      this.sizes.set(address, { w, h, scale });
      return picture;
    } finally {
      this.files.delete(address);
    }
  }
}

async function fetchFile(address: string): Promise<Picture> {
  const answer = await fetch(address, { signal: AbortSignal.timeout(PATIENCE) });
  if (!answer.ok) throw new Error(`${answer.status} ${answer.statusText}`);
  const drawn = answer.headers.get('content-type')?.startsWith(SVG),
    svg = drawn ? await answer.text() : '',
    [w, h] = sidesOf(svg);
  if (w && h) return { svg, w, h };
  const image = drawn ? await drawnFrom(svg) : await imageFrom(await answer.blob());
  return { image, w: image.naturalWidth, h: image.naturalHeight, scale: drawn ? undefined : 1 };
}
/** the size that a drawing names, if it can stand within another one */
function sidesOf(svg: string) {
  const [head = ''] = svg.match(/^<svg[^>]*>/) ?? [];
  return ['width', 'height'].map(side => Number(head.match(` ${side}="([\\d.]+)"`)?.[1]));
}
/** Safari's engine keeps what it has read of an address, but for those that end. */
async function imageFrom(blob: Blob) {
  const image = new Image(),
    loaded = new Promise((done, fail) => {
      image.onload = done;
      image.onerror = () => fail(new Error('it can not be read'));
    });
  image.src = URL.createObjectURL(blob);
  try {
    await loaded;
    // in a drawing there is nothing to decode: browsers would take a whole frame for it
    if (blob.type !== SVG) await image.decode();
  } finally {
    URL.revokeObjectURL(image.src);
  }
  return image;
}
export const drawnFrom = (svg: string) => imageFrom(new Blob([svg], { type: SVG }));
