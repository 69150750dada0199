// What only a real page can show: fingers, writing, and the size of the window.
import type { Browser, Page } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { openBrowser, openEmpty, serveSources } from '../../tools/browser.mjs';

/**
 * Shared by the tests, because starting them is slow; each test opens a page of its own.
 */
let browser: Browser, server: Awaited<ReturnType<typeof serveSources>>;
beforeAll(async () => {
  [browser, server] = await Promise.all([openBrowser(), serveSources()]);
});
// Either one is still undefined if the start has failed.
afterAll(() => Promise.all([browser?.close(), server?.close()]));

/** runs code in the page, where `engine` and `page` are at hand and `heard` keeps what happened */
async function open(code: string, viewport?: { width: number; height: number }) {
  // Without a viewport of its own a test has one pixel for a unit and the middle of the game at
  // (375, 667). Heights count upwards in the scene, so a node at y 300 is clicked at 667 - 300 =
  // 367.
  const page = await openEmpty(browser, server, viewport);
  // The code is pasted into an async function, where it can also use Node, comp, Label, EditBox
  // and root by name. evaluate waits for that function, so the scene is ready when open() returns.
  await page.evaluate(`(async () => {
    const engine = await import('/engine/index.ts'),
      { openPage } = await import('/engine/browser/page.ts'),
      art = { load: () => undefined, of: () => ({ svg: '' }) };
    Object.assign(window, { engine, heard: [], page: await openPage(document.querySelector('canvas'), art) });
    const { Node, comp, Label, EditBox } = engine, { root } = page.scene;
    ${code}
  })()`);
  return page;
}
/**
 * Reading empties the list, so each expectation sees what has happened since the one before.
 */
const heard = (page: Page) => page.evaluate('heard.splice(0)') as Promise<string[]>;

test('an input method writes whole words, and only Enter or a tap elsewhere ends the writing', async () => {
  const page = await open(`
      const field = (y, props) => {
        const box = comp(EditBox, { max: 5, label: 'label', ...props,
          onChange: text => heard.push('now ' + text), onDone: text => heard.push('done ' + text) });
        root.add(engine.node('field', { w: 300, h: 80, x: 0, y }, box, engine.node('label', {}, comp(Label))));
        engine.bind(root);
      };
      field(300, {});
      field(0, { lines: 3, max: 0 });
      field(-300, { secret: true });
    `),
    keys = await page.context().newCDPSession(page);
  await page.mouse.click(375, 367);
  // The word is still being composed: the input event comes, but the field holds it back from the
  // box.
  await keys.send('Input.imeSetComposition', { text: 'ni hao', selectionStart: 6, selectionEnd: 6 });
  expect(await heard(page)).toEqual([]);
  // This commits the word, and the end of the composition passes it to the box in one piece.
  await keys.send('Input.insertText', { text: '你好' });
  expect(await heard(page)).toEqual(['now 你好']);
  // in Safari the key that ended the word follows it
  await keys.send('Input.dispatchKeyEvent', { type: 'rawKeyDown', key: 'Enter', windowsVirtualKeyCode: 229 });
  // Code 229 marks a key that the input method has used, so this Enter must not end the writing.
  expect(await heard(page)).toEqual([]);
  await page.keyboard.press('Enter');
  expect(await heard(page)).toEqual(['done 你好']);

  // This field has three lines, so Enter adds a line break instead of ending, and the tap in the
  // corner finishes it.
  await page.mouse.click(375, 667);
  await page.keyboard.type('a');
  await page.keyboard.press('Enter');
  await page.keyboard.type('b');
  await page.mouse.click(20, 20);
  expect(await heard(page)).toEqual(['now a', 'now a\n', 'now a\nb', 'done a\nb']);

  // The default limit of 5 holds here: of 'geheimnis' the input takes 'gehei', and the label shows
  // five dots in its place.
  await page.mouse.click(375, 967);
  await page.keyboard.type('geheimnis');
  expect(await page.locator('.field').getAttribute('type')).toBe('password');
  await page.keyboard.press('Enter');
  expect((await heard(page)).at(-1)).toBe('done gehei');
  expect(await page.evaluate(`page.scene.root.children[2].find('label').get(engine.Label).text`)).toBe(
    '●●●●●',
  );

  // Hiding the node of an open field has to take the input out of the page as well.
  await page.mouse.click(375, 367);
  await page.evaluate('page.scene.root.children[0].active = false');
  expect(await page.locator('.field').count()).toBe(0);

  // a window opens in front of what is being written
  await page.mouse.click(375, 667);
  // The second field still holds its two lines, so the sign is added to them.
  await page.keyboard.type('!');
  // Half a second passes first, to show that the field stays open as long as nothing covers it.
  await page.evaluate('new Promise(done => engine.timers.once(done, 0.5))');
  expect(await page.locator('.field').count()).toBe(1);
  // The new node covers the whole game and swallows touches. The field must close by itself then,
  // and still hand over what was written.
  await page.evaluate(`page.scene.root.add(new engine.Node({ w: 750, h: 1334 }).on('swallow', () => {}))`);
  await page.locator('.field').waitFor({ state: 'detached' });
  expect((await heard(page)).at(-1)).toBe('done a\nb!');
});

test('where words go off one after the other, Enter sends them', async () => {
  const page = await open(`
    const box = comp(EditBox, { label: 'label', onSend() { heard.push(box.text); box.text = ''; } });
    root.add(engine.node('field', { w: 300, h: 80, x: 0, y: 0 }, box, engine.node('label', {}, comp(Label))));
    engine.bind(root);
  `);
  // One click is enough for both words: Enter sends without closing the input, so the second word
  // is typed into the same field.
  await page.mouse.click(375, 667);
  for (const words of ['one', 'two']) {
    await page.keyboard.type(words);
    await page.keyboard.press('Enter');
  }
  // onSend empties box.text, and the input takes its value from there after sending.
  expect([await heard(page), await page.locator('.field').inputValue()]).toEqual([['one', 'two'], '']);
});

test('the way back leads through the game before it leaves the page', async () => {
  // goBack answers true twice and then false, as a game with two windows to close would.
  const page = await open(`
    window.rest = 2;
    engine.device.goBack = () => { heard.push('back'); return !!rest--; };
    engine.events.on('leaving', () => heard.push('leaving'));
  `);
  const address = page.url();
  // Each tap adds one step to the history, so four taps lead from step 0 to step 4.
  for (let taps = 0; taps < 4; taps++) await page.mouse.click(375, 667);
  // The first two steps back close something and arrive at steps 3 and 2. On the third goBack has
  // nothing left, so 'leaving' is told and the program goes back the remaining step to 0 by
  // itself.
  for (const expected of [['back'], ['back'], ['back', 'leaving']]) {
    await page.evaluate('history.back()');
    await expect.poll(() => heard(page)).toEqual(expected);
  }
  await expect.poll(() => page.evaluate('history.state.step')).toBe(0);
  // he stays, opens something with a single tap, and closes it
  await page.evaluate('rest = 1');
  // From step 0 one tap makes step 1. Going back closes something, yet arrives at 0, so 'leaving'
  // is told at once although goBack answered true.
  await page.mouse.click(375, 667);
  await page.evaluate('history.back()');
  await expect.poll(() => heard(page)).toEqual(['back', 'leaving']);
  expect(page.url()).toBe(address);
  // No step of the game is left now, so the browser goes to the page before this one.
  await page.evaluate('history.back()');
  await expect.poll(() => page.url()).not.toBe(address);
});

test('the program begins anew only when its page can be had', async () => {
  // The mark lives on the window, so it is gone once the page has loaded anew.
  const page = await open('window.isOld = true');
  // With every request cut off, restart() must answer false and leave the running program alone.
  await page.route('**/*', route => route.abort());
  expect(await page.evaluate('engine.device.restart()')).toBe(false);
  await page.unroute('**/*');
  // void keeps evaluate from waiting for a promise that the reload would cut off.
  await page.evaluate('void engine.device.restart()');
  await page.waitForFunction('!window.isOld');
});

test('the mouse tells a button from a field; who taps one after he has written has finished: a finger too', async () => {
  const page = await open(`
      const box = comp(EditBox, { label: 'label', onDone: text => heard.push('done ' + text) });
      root.add(engine.node('field', { w: 300, h: 80, x: 0, y: 300 }, box, engine.node('label', {}, comp(Label))));
      root.add(engine.node('buy', { w: 300, h: 80, x: 0, y: 0 }, comp(engine.Button, { onTap: () => heard.push('bought') })));
      engine.bind(root);
    `),
    cursor = () => page.evaluate('getComputedStyle(page.canvas).cursor'),
    fingers = await page.context().newCDPSession(page),
    tap = (y: number) =>
      fingers.send('Input.synthesizeTapGesture', { x: 375, y, gestureSourceType: 'touch' });
  // The last height lies above both nodes, where the cursor is left to the browser.
  for (const [y, kind] of [
    [367, 'text'],
    [667, 'pointer'],
    [20, 'auto'],
  ] as const) {
    await page.mouse.move(375, y);
    expect(await cursor()).toBe(kind);
  }
  // From here on real touches are needed: a finger's tap would move the focus too late, after the
  // button had been told.
  await fingers.send('Emulation.setTouchEmulationEnabled', { enabled: true });
  await tap(367);
  await page.keyboard.type('25');
  await tap(667);
  // The order matters: lifting the finger ends the writing before the scene hears of it, so the
  // button already finds the 25.
  expect(await heard(page)).toEqual(['done 25', 'bought']);
});

test('a touch goes on beside the canvas; the wheel and a second finger zoom', async () => {
  const page = await open(
    `
      const node = new Node({ name: 'pad', w: 750, h: 1334 });
      for (const type of ['down', 'move', 'up', 'cancel', 'tap'])
        node.on(type, ({ x, y }) => heard.push(type + ' ' + Math.round(x) + ' ' + Math.round(y)));
      node.on('zoom', ({ factor }) => heard.push('zoom ' + factor.toFixed(2)));
      root.add(node);
    `,
    { width: 1200, height: 703 },
  );
  // a wide window: the canvas is 375 pixels wide, in the middle
  await page.mouse.move(600, 351);
  // At half a pixel for a unit the middle of the canvas is at 351.5, so 351 is half a pixel above
  // it and becomes y 1.
  await page.mouse.down();
  // 100 pixels to the right and 50 up are 200 and 100 units.
  await page.mouse.move(700, 301);
  await page.mouse.up();
  expect(await heard(page)).toEqual(['down 0 1', 'move 200 101', 'up 200 101', 'tap 200 101']);
  await page.mouse.down();
  // 500 pixels left of the middle are -1000 units, far outside the canvas and the pad. The
  // captured pointer still reports them, and the touch ends as a cancel instead of a tap.
  await page.mouse.move(100, 301);
  await page.mouse.up();
  expect((await heard(page)).slice(-2)).toEqual(['move -1000 101', 'cancel -1000 101']);
  await page.mouse.move(600, 351);
  // The factor is exp(60 / 600) = 1.105, which rounds to 1.11.
  await page.mouse.wheel(0, -60);
  // The wheel event may reach the page a little after the command has returned.
  await page.waitForFunction('heard.length');
  expect(await heard(page)).toEqual(['zoom 1.11']);
  // as Safari tells of a pinch on a trackpad
  const isLeft = await page.evaluate(`['start 1', 'change 1.2', 'change 1.5'].some(step => {
    const [type, scale] = step.split(' '),
      event = new MouseEvent('gesture' + type, { clientX: 600, clientY: 351, cancelable: true });
    return document.querySelector('canvas').dispatchEvent(Object.assign(event, { scale: Number(scale) }));
  })`);
  // The scale of a gesture counts from its start, so each step is divided by the one before: 1.2 /
  // 1 = 1.20 and 1.5 / 1.2 = 1.25. dispatchEvent answers false when the page has prevented the
  // default, so isLeft stays false if it did so for all three.
  expect([isLeft, await heard(page)]).toEqual([false, ['zoom 1.20', 'zoom 1.25']]);

  const touch = await page.context().newCDPSession(page),
    fingers = (type: string, ...xs: number[]) =>
      touch.send('Input.dispatchTouchEvent', {
        type: type as 'touchStart',
        touchPoints: xs.map((x, id) => ({ x, y: 351, id })),
      });
  await fingers('touchStart', 580);
  await fingers('touchStart', 580, 620);
  // The fingers part from 40 to 80 pixels, which is 80 to 160 units and far beyond the 12 that
  // count as trembling.
  await fingers('touchMove', 560, 640);
  await fingers('touchEnd');
  const pinched = await heard(page);
  expect(pinched.filter(entry => entry.startsWith('tap'))).toEqual([]);
  // The browser may report the two fingers in one move or in several, so the number of zooms is
  // left open.
  expect(pinched.filter(entry => entry.startsWith('zoom')).length).toBeGreaterThan(0);
});

test('a second finger goes on where the first one was, and zooms by how far it has moved since it came', async () => {
  // Pointers made by a script are unknown to the browser, and capturing one would throw, so the
  // capture is replaced by nothing.
  const page = await open(
    `
      root.on('capture-move', ({ x }) => heard.push('at ' + Math.round(x)));
      root.on('zoom', ({ factor }) => heard.push('zoom ' + factor.toFixed(2)));
      root.on('down', () => {});
      const { canvas } = page;
      canvas.setPointerCapture = () => {};
      for (const [type, pointerId, clientX] of [
        ['down', 1, 300], ['move', 1, 350], ['down', 2, 550], ['move', 2, 570], ['up', 1, 350], ['move', 2, 575],
      ])
        canvas.dispatchEvent(new PointerEvent('pointer' + type, { pointerId, clientX, clientY: 600 }));
    `,
  );
  // Finger 1 is last told at 350 - 375 = -25. Finger 2 comes 200 away and moves to 220, a zoom of
  // 1.10. When finger 1 is lifted, the scene goes on from -25, so the 5 pixels that finger 2 moves
  // then lead to -20 and not to 200.
  expect(await heard(page)).toEqual(['at -25', 'zoom 1.10', 'at -20']);
});

test('of two quick thumbs each one taps, though they overlap', async () => {
  const page = await open(
    `
      root.on('tap', ({ x }) => heard.push('tap ' + Math.round(x)));
      const { canvas } = page;
      canvas.setPointerCapture = () => {};
      for (const [type, pointerId, clientX] of [
        ['down', 1, 300], ['down', 2, 550], ['move', 2, 553], ['up', 1, 300], ['down', 1, 310], ['up', 2, 553], ['up', 1, 310],
      ])
        canvas.dispatchEvent(new PointerEvent('pointer' + type, { pointerId, clientX, clientY: 600 }));
    `,
  );
  // The second thumb moves by 3, too little for a zoom, and waits. When the first is lifted, it
  // taps at 300 - 375 = -75 and the second begins its touch at 553 - 375 = 178. The third touch
  // waits for that one in the same way.
  expect(await heard(page)).toEqual(['tap -75', 'tap 178', 'tap -65']);
});

test('the scene follows the window, by the way in which it fits', async () => {
  const page = await open(`engine.device.fit = 'width'`, { width: 375, height: 800 }),
    size = () =>
      expect.poll(() =>
        page.evaluate(`[page.scene.root.w, Math.round(page.scene.root.h), page.canvas.clientHeight]`),
      );
  // 375 pixels for 750 units make a scale of one half, so a height of 800 pixels shows 1600 units.
  await size().toEqual([750, 1600, 800]);
  await page.setViewportSize({ width: 750, height: 1200 });
  // Now a unit is one pixel, and the height in units equals that in pixels.
  await size().toEqual([750, 1200, 1200]);
  await page.setViewportSize({ width: 1600, height: 703 });
  // In a wide window the game keeps its 1334 units of height, here on 667 pixels, instead of
  // growing sideways.
  await size().toEqual([750, 1334, 667]);
  // a tablet, on which the height decides
  await page.setViewportSize({ width: 500, height: 703 });
  await page.evaluate(`engine.device.fit = 'height'`);
  await size().toEqual([750, 1334, 667]);
});

test('the game has as many pixels as it covers of the screen: with one more or less the browser would blur it', async () => {
  // The observer reports once as soon as it begins to watch, so the promise ends with the size in
  // real pixels of the screen.
  const page = await open('', { width: 1280, height: 720 }),
    covered = `new Promise(done => new ResizeObserver(([{ devicePixelContentBoxSize: [box] }]) =>
      done([box.inlineSize, box.blockSize])).observe(page.canvas, { box: 'device-pixel-content-box' }))`;
  // Each further pixel of width shifts a centred canvas by half a pixel, which can change how its
  // edges are rounded.
  for (const width of [1280, 1281, 1282]) {
    await page.setViewportSize({ width, height: 720 });
    await expect
      .poll(() => page.evaluate('[page.canvas.width, page.canvas.height]'))
      .toEqual(await page.evaluate(covered));
  }
});

test('who writes sees his field above the keyboard; a phone that he turned meanwhile is filled when he has finished', async () => {
  const page = await open(
      `
        const box = comp(EditBox, { label: 'label' });
        root.add(engine.node('field', { w: 300, h: 80, x: 0, y: -600 }, box, engine.node('label', {}, comp(Label))));
        root.add(engine.node('send', { w: 300, h: 80, x: 0, y: -500 }, comp(engine.Button, { onTap: () => heard.push('sent') })));
        engine.bind(root);
      `,
      { width: 375, height: 667 },
    ),
    field = page.locator('.field'),
    game = () => page.evaluate('[page.canvas.clientWidth, page.canvas.clientHeight]');
  // The field's middle is 600 units below that of the game, so 300 pixels below 333.5.
  await page.mouse.click(187, 633);
  // A keyboard is imitated by a lower window of the same width.
  await page.setViewportSize({ width: 375, height: 350 });
  await expect.poll(async () => (await field.boundingBox())!.y).toBeLessThan(300);
  // The game keeps its size while the player writes, or everything would shrink above the
  // keyboard.
  expect(await game()).toEqual([375, 667]);
  // The button's middle is 100 units, or 50 pixels, above the field's, and the field's top edge is
  // 20 above its own middle: 30 more lead to the button wherever the page has moved.
  await page.mouse.click(187, (await field.boundingBox())!.y - 30);
  expect(await heard(page)).toEqual(['sent']);

  // the keyboard of a phone may end it, too
  for (const end of [() => page.keyboard.press('Enter'), () => field.blur()]) {
    await page.setViewportSize({ width: 375, height: 667 });
    await expect.poll(game).toEqual([375, 667]);
    await page.mouse.click(187, 633);
    // The phone is turned while the field is open; the pause gives the page time to react too
    // early.
    await page.setViewportSize({ width: 667, height: 411 });
    await page.waitForTimeout(300);
    await end();
    // Once the writing has ended, the game takes the turned window: 375 pixels of height give 375
    // * 750 / 1334, about 211, of width.
    await expect.poll(game).toEqual([211, 375]);
  }
});

test('in a wide window a landscape stands around the game', async () => {
  const page = await open('', { width: 1600, height: 703 });
  await page.evaluate(`import('/engine/browser/window.ts').then(({ surround }) =>
    surround(page, { load() {}, of: () => ({ svg: '<rect width="9" height="9" fill="#123"/>' }) }, 'any'))`);
  // The picture is made after the call, so the style is asked for until it has an address.
  await expect.poll(() => page.evaluate('getComputedStyle(document.body).backgroundImage')).toMatch(/^url/);
});

test('a machine that has slept says that the player is back', async () => {
  const page = await open(`engine.events.on('foreground', () => heard.push('back'));`);
  // The clock jumps an hour ahead while the timers run on, which is how a sleep looks to the page.
  await page.evaluate(`(() => { const { now } = Date; Date.now = () => now() + 3_600_000; })()`);
  await page.waitForFunction('heard.length');
  expect(await heard(page)).toEqual(['back']);
});
