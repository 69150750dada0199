// Films a page: the frames that the browser really showed, and what stood on them.
//   const film = await openFilm(browser, page);
//   await film.start();
//   …                                                  // opens something, and waits until it stands there
//   const { whole, half } = await film.stop(opened, stands);
/** pixels of a frame on the film; frames are compared by cells of so many */
const WIDTH = 195,
  CELL = 6;

export async function openFilm(browser, page) {
  const session = await page.context().newCDPSession(page),
    lab = await (await browser.newContext()).newPage();
  let reel = [];
  session.on('Page.screencastFrame', ({ data, metadata, sessionId }) => {
    reel.push({ data, time: metadata.timestamp * 1000 });
    session.send('Page.screencastFrameAck', { sessionId }).catch(() => {});
  });
  return {
    /** from here on */
    async start() {
      reel = [];
      const { width, height } = page.viewportSize();
      await session.send('Page.startScreencast', {
        format: 'jpeg',
        quality: 80,
        maxWidth: WIDTH,
        maxHeight: Math.round((WIDTH * height) / width),
      });
    },
    /** The film of a page that was opened at a moment and stands since another: milliseconds until it was whole, and how
     *  many frames, for how long, showed neither what was there before nor the whole page. */
    async stop(opened, stands) {
      await session.send('Page.stopScreencast');
      const films = reel.filter(({ data }) => data);
      return { ...(await lab.evaluate(develop, [films, opened, stands, CELL])), films };
    },
  };
}

/** Runs in a page of its own. What moves by itself, before or after, tells nothing. */
async function develop([reel, opened, stands, CELL]) {
  /** of 255; and the share of cells that may differ: a tab that is lit at once makes no page */
  const CHANGE = 14,
    FEW = 0.02;
  async function cellsOf({ data }) {
    const bytes = Uint8Array.from(atob(data), sign => sign.charCodeAt(0)),
      image = await createImageBitmap(new Blob([bytes], { type: 'image/jpeg' })),
      [w, h] = [Math.ceil(image.width / CELL), Math.ceil(image.height / CELL)],
      pen = new OffscreenCanvas(w, h).getContext('2d', { willReadFrequently: true });
    pen.imageSmoothingQuality = 'high';
    pen.drawImage(image, 0, 0, w, h);
    return { w, h, pixels: pen.getImageData(0, 0, w, h).data };
  }
  const frames = [];
  for (const frame of reel) frames.push({ time: frame.time, ...(await cellsOf(frame)) });
  const before = frames.filter(({ time }) => time < opened),
    after = frames.filter(({ time }) => time >= opened),
    last = after.filter(({ time }) => time >= stands),
    end = last.length ? last : after.slice(-1);
  if (!before.length || !after.length) return { whole: NaN, half: 0, halfTime: 0, frames: after.length };
  const { w, h } = before[0];
  /** whether a frame looks like all of some others, wherever those agree */
  function like(frame, others) {
    let differ = 0,
      counted = 0;
    for (let cell = 0; cell < w * h; cell++) {
      let off = false,
        moves = false;
      for (let part = 0; part < 3; part++) {
        const at = cell * 4 + part,
          values = others.map(({ pixels }) => pixels[at]),
          [least, most] = [Math.min(...values), Math.max(...values)];
        moves ||= most - least > CHANGE;
        off ||= frame.pixels[at] < least - CHANGE || frame.pixels[at] > most + CHANGE;
      }
      if (moves) continue;
      counted++;
      if (off) differ++;
    }
    frame.off = differ;
    return differ <= counted * FEW;
  }
  const looks = after.map(frame => (like(frame, end) ? 'whole' : like(frame, before) ? 'before' : 'half')),
    first = looks.findLastIndex(look => look !== 'whole') + 1,
    halves = looks.flatMap((look, i) => (look === 'half' ? [i] : []));
  return {
    whole: Math.round((after[first] ?? after.at(-1)).time - opened),
    half: halves.length,
    halfTime: Math.round(
      halves.reduce((sum, i) => sum + ((after[i + 1]?.time ?? after[i].time) - after[i].time), 0),
    ),
    frames: after.length,
    looks: looks
      .map((look, i) => look[0] + after[i].off + '@' + Math.round(after[i].time - opened))
      .join(' '),
  };
}
