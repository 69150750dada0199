// What a node shows, by the pixel, in both renderers.
import type { Browser, Page } from 'playwright-core';
import { afterAll, beforeAll, describe, expect, test } from 'vitest';
import { openBrowser, openEmpty, serveSources } from '../../tools/browser.mjs';

/**
 * BLACK is the ground that the fixture lays under all fields, so it marks points where a field
 * must leave nothing. Points are taken in the outer, named node: a turn or a mirroring of the box
 * inside doesn't move them.
 */
const RED = [255, 0, 0],
  BLUE = [0, 0, 255],
  BLACK = [0, 0, 0],
  GRAY = [43, 43, 43],
  /** colours at points from a field's middle, y upwards */
  FIELDS: Record<string, [x: number, y: number, colour: number[]][]> = {
    tint: [[0, 0, RED]],
    sheer: [[0, 0, [128, 0, 0]]],
    gray: [[0, 0, GRAY]],
    clip: [
      [20, 20, RED],
      [30, 30, BLACK],
    ],
    hole: [
      [0, 0, RED],
      [20, 0, BLACK],
      [40, 0, RED],
      [20, 20, RED],
    ],
    left: [
      [-25, 0, RED],
      [-15, 0, BLACK],
    ],
    right: [
      [15, 0, BLACK],
      [25, 0, RED],
    ],
    top: [
      [0, 25, RED],
      [0, 15, BLACK],
    ],
    bottom: [
      [0, -15, BLACK],
      [0, -25, RED],
    ],
    ring: [
      [20, 20, RED],
      [20, -20, BLACK],
      [-20, 20, BLACK],
    ],
    mirrored: [
      [-25, 0, BLUE],
      [25, 0, RED],
    ],
    turned: [
      [0, 25, BLUE],
      [0, -25, RED],
    ],
    faded: [[0, 0, [128, 0, 0]]],
    above: [[0, 0, RED]],
    drawn: [
      [20, -20, RED],
      [-20, 20, BLACK],
      [-40, 20, BLUE],
    ],
    underline: [
      [0, -15, RED],
      [0, 0, BLACK],
    ],
    image: [[0, 0, RED]],
    address: [[0, 0, RED]],
    reduced: [[0, 0, RED]],
    framed: [
      [-45, 45, RED],
      [-35, 35, BLUE],
      [35, -35, BLUE],
      [45, 0, RED],
    ],
    shorter: [
      [-45, 0, RED],
      [-25, 25, RED],
      [-25, 0, BLUE],
      [-15, 0, BLACK],
    ],
    natural: [
      [-3, 3, RED],
      [3, 3, BLUE],
      [0, 8, BLACK],
    ],
  };

let browser: Browser, server: Awaited<ReturnType<typeof serveSources>>;
beforeAll(async () => {
  [browser, server] = await Promise.all([openBrowser(), serveSources()]);
});
// Either may be undefined here if beforeAll failed.
afterAll(() => Promise.all([browser?.close(), server?.close()]));

/**
 * The namespace is needed where a browser reads this as an image. Since width and height are plain
 * numbers in the head, fetchFile hands it on as a drawing of 9 by 9 and not as an image.
 */
const svg = (colour: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="9" height="9"><path fill="${colour}" d="M0 0h9v9H0z"/></svg>`;

async function open(renderer: string): Promise<Page> {
  const page = await openEmpty(browser, server);
  // Has to stand before the fixture opens, since the field `address` asks for this file as soon as
  // it is looked at.
  await page.route('**/red.svg', route => route.fulfill({ contentType: 'image/svg+xml', body: svg('red') }));
  await page.evaluate(`import('/engine/browser/screen.fixture.ts')
    .then(fixture => fixture.open('${renderer}'))
    .then(page => Object.assign(window, { page }))`);
  await settled(page);
  return page;
}
/**
 * Two frames pass before the first look, so that a change made just before the call has been
 * noticed and its pictures asked for; otherwise the old state could pass for settled. One more
 * frame follows at the end. There is no time limit in here: what never settles runs into the
 * test's own.
 */
const settled = (page: Page) =>
  page.evaluate(`new Promise(done => {
    const look = () => page.complete && page.screen.settled ? requestAnimationFrame(done) : requestAnimationFrame(look);
    requestAnimationFrame(() => requestAnimationFrame(look));
  })`);
type Point = [field: string, x: number, y: number];
async function colours(page: Page, points: Point[]): Promise<number[][]> {
  // The screenshot shows what is really on the screen, whichever renderer drew it. It goes back
  // into the page because a canvas there can decode it. The scene's origin is the middle, 375 and
  // 667, with y upwards: the middle of `tint`, at -260 and 500, is read at pixel 115, 167.
  const shot = (await page.screenshot()).toString('base64');
  return page.evaluate(`(async () => {
    const image = new Image(),
      pen = new OffscreenCanvas(750, 1334).getContext('2d');
    image.src = 'data:image/png;base64,${shot}';
    await image.decode();
    pen.drawImage(image, 0, 0);
    return ${JSON.stringify(points)}.map(([name, x, y]) => {
      const [toX, toY] = page.scene.root.find(name).toScene(x, y);
      return [...pen.getImageData(375 + toX, 667 - toY, 1, 1).data].slice(0, 3);
    });
  })()`);
}

/** the fields that don't look as they should */
async function misdrawn(page: Page) {
  // `points` and the flattened FIELDS below run in the same order, so one index joins a point, the
  // colour seen and the colour wanted. Each part may be off by less than 6: for 128, 133 passes
  // and 134 doesn't.
  const points = Object.entries(FIELDS).flatMap(([name, at]) => at.map(([x, y]) => [name, x, y] as Point)),
    seen = await colours(page, points),
    near = (a: number[], b: number[]) => a.every((part, i) => Math.abs(part - b[i]!) < 6);
  return Object.values(FIELDS)
    .flat()
    .flatMap(([, , wanted], i) =>
      near(seen[i]!, wanted) ? [] : [`${points[i]}: ${seen[i]}, not ${wanted}`],
    );
}

// Opens a page of its own, as its second half leaves that page without a graphics card.
test('a graphics card that was lost comes back with all that stood there', async () => {
  const page = await open('webgl');
  await page.evaluate(`new Promise(done => {
    const { screen, canvas } = page,
      { gl } = screen.renderer,
      card = gl.getExtension('WEBGL_lose_context');
    canvas.addEventListener('webglcontextlost', () => setTimeout(() => card.restoreContext(), 100));
    canvas.addEventListener('webglcontextrestored', done);
    card.loseContext();
  })`);
  // The screen's own listener for the restored card was added first, so by now it has marked
  // everything to be drawn anew; what remains is to wait for the pictures.
  await settled(page);
  expect(await misdrawn(page)).toEqual([]);

  // now it is gone for good
  await page.evaluate(`(async () => {
    const { device } = await import('/engine/index.ts'),
      { scene, screen, canvas } = page;
    device.restart = () => (window.isRestarted = true);
    await new Promise(done => {
      canvas.addEventListener('webglcontextlost', done);
      screen.renderer.gl.getExtension('WEBGL_lose_context').loseContext();
    });
    for (let second = 0; second < 15; second++) scene.tick(1);
  })()`);
  await page.waitForFunction('isRestarted');
});

// Each renderer has one page that its tests share in this order, and they leave their changes
// behind. The check of all fields must therefore come first, before others swap frames, move nodes
// or remove them.
describe.each(['webgl', 'canvas'])('with %s', renderer => {
  let page: Page;
  beforeAll(async () => {
    page = await open(renderer);
  });

  test('every kind of thing is drawn where and how it should be', async () => {
    expect(await misdrawn(page)).toEqual([]);
  });

  test('what may be stretched is painted once for nodes of many sizes', async () => {
    const keys = await page.evaluate(
      `['framed', 'shorter'].map(name => page.scene.root.find(name + '/box').view.picture.key)`,
    );
    // The nodes are 100 by 100 and 100 by 60; one key for both means that they share a single
    // painted picture.
    expect(new Set(keys as string[]).size).toBe(1);
  });

  test('a picture stays until the latest one is there', async () => {
    let send = () => {};
    // A promise runs its function at once, so `send` is the real one before the route can need it.
    const late = new Promise<void>(done => (send = done));
    await page.route('**/late.svg', async route => {
      await late;
      await route.fulfill({ contentType: 'image/svg+xml', body: svg('lime') });
    });
    const show = (name: string) =>
      page.evaluate(`page.scene.root.find('changing/box').components[0].frame = '${name}'`);
    await show('red');
    await settled(page);
    await show('/gone.png');
    await settled(page);
    // The file that can't be had must not clear the field: red stays.
    expect(await colours(page, [['changing', 0, 0]])).toEqual([RED]);
    await show('/late.svg');
    // Blue is wanted before the late file is let go, so its answer comes when nobody wants it any
    // more and must not replace blue.
    await show('blue');
    send();
    await settled(page);
    expect(await colours(page, [['changing', 0, 0]])).toEqual([BLUE]);
  });

  test('pictures by address are all there, and at once when they come back', async () => {
    let requests = 0;
    await page.route('**/many/*', route => {
      requests++;
      return route.fulfill({ contentType: 'image/svg+xml', body: svg('lime') });
    });
    // Gives the number of copies that show their own file. A destroyed node can still be asked for
    // its picture because the screen drops views only in its next frame, and this code runs
    // through in one go.
    const seen = async () => {
      await page.evaluate(`{
        const first = page.scene.root.find('changing');
        window.many = Array.from({ length: 90 }, () => first.copy());
        many.forEach((field, i) => (field.find('box').components[0].frame = '/many/' + i));
        page.scene.root.add(...many);
      }`);
      await settled(page);
      return page.evaluate(`many.filter(field => {
        field.destroy();
        return field.find('box').view.picture.key.startsWith('/many/');
      }).length`);
    };
    // The parts of the array are worked out from left to right, so `requests` is read after both
    // rounds. Still 90 means that the second round fetched nothing.
    expect([await seen(), await seen(), requests]).toEqual([90, 90, 90]);
  });

  test('a picture that was lost is asked for again, and one that had to make room comes back', async () => {
    let isBack = false;
    await page.route('**/lost.svg', route =>
      isBack ? route.fulfill({ contentType: 'image/svg+xml', body: svg('lime') }) : route.abort(),
    );
    const show = async (name: string) => {
        await page.evaluate(`page.scene.root.find('changing/box').components[0].frame = '${name}'`);
        await settled(page);
      },
      colour = async () => (await colours(page, [['changing', 0, 0]]))[0];
    await show('blue');
    await show('/lost.svg');
    expect(await colour()).toEqual(BLUE);
    isBack = true;
    // `settled` was already true while the file failed, so it can't tell when a new attempt has
    // succeeded; the key of the shown picture can.
    await page.waitForFunction(`page.scene.root.find('changing/box').view.picture.key.startsWith('/lost')`);
    expect(await colour()).toEqual([0, 255, 0]);
    // Throws out all stored pictures, so blue has to be made again although it was shown before.
    await page.evaluate(`page.screen.textures.shelf.clear()`);
    await show('blue');
    expect(await colour()).toEqual(BLUE);
  });

  test('what is veiled gets its pictures, and is seen when the veil falls', async () => {
    const veil = (on: boolean) => page.evaluate(`page.scene.root.find('changing').veiled = ${on}`);
    await veil(true);
    await page.evaluate(`page.scene.root.find('changing/box').components[0].frame = 'red'`);
    await settled(page);
    expect(await colours(page, [['changing', 0, 0]])).toEqual([BLACK]);
    // Black on the screen, yet nothing is owed: the pictures below a veil are fetched before it
    // falls.
    expect(await page.evaluate(`page.scene.isDrawn(page.scene.root.find('changing'))`)).toBe(true);
    await veil(false);
    await settled(page);
    expect(await colours(page, [['changing', 0, 0]])).toEqual([RED]);
  });

  // The first frame() call makes the box vanish, the second meets the new picture while it is
  // transparent and only remembers the node. When the opacity returns, the screen must wake it and
  // draw blue. Without those calls all changes would arrive together and this path would not be
  // taken.
  test('what hides is gone from the screen; what comes back has changed meanwhile', async () => {
    await page.evaluate(`{
      const { root } = page.scene;
      root.find('clip').active = false;
      root.find('clip').add(root.find('tint/box'));
      root.find('top').remove();
      root.find('left').opacity = 0;
      const hidden = root.find('right/box');
      hidden.opacity = 0;
      page.screen.frame();
      hidden.components[0].frame = 'blue';
      page.screen.frame();
      hidden.opacity = 255;
    }`);
    await settled(page);
    const where: Point[] = [
      ['tint', 0, 0],
      ['clip', 0, 0],
      ['left', -25, 0],
      ['right', 25, 0],
    ];
    // `tint` has lost its box to `clip`, which is inactive, so both are empty.
    expect(await colours(page, where)).toEqual([BLACK, BLACK, BLACK, BLUE]);
  });

  test('a camera sees one node alone, from the bottom row upwards', async () => {
    const { w, h, bytes } = (await page.evaluate(`(async () => {
      const { camera } = await import('/engine/index.ts'),
        node = page.scene.root.find('turned'),
        { w, h, pixels } = camera.take(node, node.boxIn());
      return { w, h, bytes: [...pixels] };
    })()`)) as { w: number; h: number; bytes: number[] };
    expect([w, h]).toEqual([100, 100]);
    // Turned by 90 degrees, the red half lies at the bottom and the blue one on top. Red in the
    // first four bytes and blue in the last four thus prove that rows run upwards.
    expect(bytes.slice(0, 4)).toEqual([...RED, 255]);
    expect(bytes.slice(-4)).toEqual([...BLUE, 255]);
    // Taking the picture must leave the node in its place on the screen.
    expect(await colours(page, [['turned', 0, 25]])).toEqual([BLUE]);
  });
});
