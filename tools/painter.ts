// Draws the pictures of screens small, without their words, and tells what each of the words stands on. It runs in a
// page: the gallery's own, or an empty one of the tests, which gets only this function.

export interface Picture {
  svg: string;
  w: number;
  h: number;
}
/** in units from the screen's upper left corner */
export type Place = readonly [x: number, y: number, w: number, h: number];
export interface Stroke {
  /** its place among the pictures */
  picture: number;
  at: Place;
  clip: Place;
  alpha: number;
}
/** Words that come after so many strokes. What comes from `until` on may cover them. */
export interface Words {
  at: Place;
  after: number;
  until: number;
}
export interface Sheet {
  w: number;
  h: number;
  strokes: Stroke[];
  words: Words[];
}
/** how light the darkest and the lightest tenth of it are, and how much of it is covered later, all from 0 to 1 */
export type Ground = [dark: number, light: number, covered: number];

export async function groundsOf({
  pictures,
  sheets,
}: {
  pictures: Picture[];
  sheets: Sheet[];
}): Promise<Ground[][]> {
  /** pixels per unit */
  const SCALE = 0.25,
    /** of 255: a colour that differs by more has been painted over */
    CHANGE = 50,
    /** what lets more through is a veil, laid over what is closed or done */
    VEIL = 0.8,
    LIGHT = Array.from({ length: 256 }, (_, i) =>
      i < 11 ? i / 255 / 12.92 : ((i / 255 + 0.055) / 1.055) ** 2.4,
    );
  const penOf = (w: number, h: number) =>
    new OffscreenCanvas(Math.max(1, w * SCALE), Math.max(1, h * SCALE)).getContext('2d', {
      willReadFrequently: true,
    })!;
  async function drawn({ svg, w, h }: Picture) {
    const image = new Image(),
      pen = penOf(w, h);
    image.src = `data:image/svg+xml;charset=utf-8,${encodeURIComponent(svg)}`;
    await image.decode();
    pen.drawImage(image, 0, 0, pen.canvas.width, pen.canvas.height);
    return pen.canvas;
  }
  const small = (place: Place) => place.map(value => value * SCALE) as [number, number, number, number],
    pixelsOf = (pen: OffscreenCanvasRenderingContext2D, place: Place) => {
      const [x, y, w, h] = small(place);
      return pen.getImageData(Math.floor(x), Math.floor(y), Math.max(1, w), Math.max(1, h)).data;
    };
  function lightsOf(pixels: Uint8ClampedArray) {
    const lights: number[] = [];
    for (let i = 0; i < pixels.length; i += 4)
      lights.push(
        LIGHT[pixels[i]!]! * 0.2126 + LIGHT[pixels[i + 1]!]! * 0.7152 + LIGHT[pixels[i + 2]!]! * 0.0722,
      );
    return lights.sort((a, b) => a - b);
  }
  /** of the letter that is covered most */
  function changed(before: Uint8ClampedArray, after: Uint8ClampedArray, [, , w, h]: Place) {
    const wide = Math.max(1, Math.floor(w * SCALE)),
      high = before.length / 4 / wide,
      letter = Math.min(wide, Math.ceil(h * SCALE)),
      counts = Array.from({ length: Math.ceil(wide / letter) }, () => 0);
    for (let i = 0; i < before.length; i += 4)
      if ([0, 1, 2].some(part => Math.abs(before[i + part]! - after[i + part]!) > CHANGE))
        counts[Math.floor(((i / 4) % wide) / letter)]!++;
    return Math.max(...counts) / (letter * high);
  }

  const images = await Promise.all(pictures.map(drawn));
  return sheets.map(({ w, h, strokes, words }) => {
    const pen = penOf(w, h),
      /** as the ground of each of the words looked last */
      known: Uint8ClampedArray[] = [],
      grounds: Ground[] = [];
    function look(i: number) {
      const { at } = words[i]!,
        pixels = pixelsOf(pen, at);
      grounds[i]![2] = Math.max(grounds[i]![2], changed(known[i]!, pixels, at));
    }
    for (let step = 0; step <= strokes.length; step++) {
      const stroke = strokes[step];
      words.forEach(({ at, after, until }, i) => {
        if (after === step) {
          known[i] = pixelsOf(pen, at);
          const lights = lightsOf(known[i]!),
            tenth = Math.floor(lights.length / 10);
          grounds[i] = [lights[tenth]!, lights.at(-1 - tenth)!, 0];
        }
        if (until === step) look(i);
      });
      if (!stroke) continue;
      const veiled =
        stroke.alpha < VEIL
          ? [...words.keys()].filter(i => words[i]!.after <= step && words[i]!.until > step)
          : [];
      veiled.forEach(look);
      pen.save();
      pen.beginPath();
      pen.rect(...small(stroke.clip));
      pen.clip();
      pen.globalAlpha = stroke.alpha;
      pen.drawImage(images[stroke.picture]!, ...small(stroke.at));
      pen.restore();
      for (const i of veiled) known[i] = pixelsOf(pen, words[i]!.at);
    }
    return grounds;
  });
}
