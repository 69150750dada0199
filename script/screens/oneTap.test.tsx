/*
 * Checks which taps reach a button while its page is arriving, its request is unanswered or its
 * news is still to come. A scene under guardTaps is touched by a simulated finger, and a fake
 * server collects what the buttons send and answers when told to. Time goes on in ticks between
 * the touches, so each result depends on the pauses and on the order of taps and answers.
 */
import { Button, clock, Node, Scene } from '@engine';
import { arrive, arriveSlowly } from '@kit';
import { expect, test, vi } from 'vitest';
import { UIID } from '../names/UIID';
import { FakeServer } from '../network/FakeServer';
import { send } from '../network/talk';
import { EmployeeUpEmployeeLevelOkPro, EmployeeUpEmployeeLevelPro } from '../proto/employee';
import { ErrorProtocolErrorPro } from '../proto/error';
import { TradeBuyItemOkPro, TradeBuyItemPro } from '../proto/trade';
import { guardTaps } from './oneTap';
import { forget, presently } from './presently';
import { uiManager } from './UIManager';

const button = (onTap: () => void) => Object.assign(new Button(), { onTap });
function scene() {
  const scene = new Scene(),
    wait = (seconds: number) => {
      for (let time = 0; time < seconds; time += 0.05) scene.tick(0.05);
    };
  guardTaps(scene.root);
  return {
    root: scene.root,
    wait,
    // The numbers after x are heights to which the finger is dragged before it is lifted; without
    // them it is lifted where it came down.
    tap(pause = 0.1, x = 0, ...way: number[]) {
      scene.touch('down', x, 0);
      for (const y of way) scene.touch('move', x, y);
      scene.touch('up', x, way.at(-1) ?? 0);
      wait(pause);
    },
  };
}

test('what has just come hears no touch, however often one taps, and what nobody has asked for fades in', () => {
  const { root, tap } = scene(),
    window = new Node({ w: 750, h: 1334 }),
    taps: number[] = [],
    heard = (pause: number) => (tap(pause), taps.splice(0).length);
  root.add(window.add(new Node({ w: 100, h: 50 }).use(button(() => void taps.push(1))).node));
  arrive(window);
  // The taps fall 0, 0.1 and 0.3 seconds after the arrival. Those that are dropped don't prolong
  // the wait.
  expect([heard(0.1), heard(0.2), heard(0.1)]).toEqual([0, 0, 1]);
  arriveSlowly(window);
  expect([heard(0.4), heard(0.4)]).toEqual([0, 0]);
  expect(window.opacity).toBeGreaterThan(100);
  expect([heard(0.5), heard(0), window.opacity]).toEqual([0, 1, 255]);
  // the device's clock is put back
  arrive(window);
  // An hour back: the window must not stay deaf until the clock has caught up.
  clock.set(clock.now() - 3_600_000);
  expect(heard(0)).toBe(1);
});

/** a broad button that asks the server for something; what has been heard there is counted */
function withServer(deed: () => unknown) {
  const server = new FakeServer(),
    { root, tap, wait } = scene();
  root.add(new Node({ w: 300, h: 50 }).use(button(() => void deed())).node);
  return {
    server,
    /** how much has been heard when the finger is lifted */
    heardWhile(happens: () => void) {
      root.scene!.touch('down', 0, 0);
      happens();
      root.scene!.touch('up', 0, 0);
      return server.heard.length;
    },
    cover: () => root.add(new Node({ w: 750, h: 1334 }).on('swallow', () => {})),
    // The total since the scene was made, not what this tap has added: an unchanged number means
    // that the tap went unheard.
    heardAfter: (pause: number, ...place: number[]) => (tap(pause, ...place), server.heard.length),
    heard: () => (wait(0.1), server.heard.length),
  };
}
/** a row of a shop, another one at each tap */
function shop() {
  // No two requests are alike, so it is the button and the place that tell a repeated tap, not
  // what is sent.
  let row = 0;
  return withServer(() =>
    send(TradeBuyItemPro, { shopType: 1, shopId: ++row, itemId: '', itemNum: '', buyCount: 1 }),
  );
}

test('a deed is done once until it has its answer, and two quick taps are one; elsewhere all is heard', () => {
  const { server, heardAfter, heardWhile } = shop();
  // A second later the first request still has no answer, so the second tap is dropped.
  expect([heardAfter(1), heardAfter(1)]).toEqual([1, 1]);
  // nor has he seen an answer that comes while he taps
  expect([heardWhile(() => server.say(TradeBuyItemOkPro)), heardAfter(0.1)]).toEqual([1, 2]);
  server.say(ErrorProtocolErrorPro, { cause: '仙玉不足' });
  // The refusal is an answer too, but the first tap comes just 0.1 seconds after the last request,
  // within the 200 ms of a double tap. The next comes after 0.3 seconds and is heard.
  expect([heardAfter(0.2), heardAfter(0.1)]).toEqual([2, 3]);
  // The button is broad enough for all three places. 50 pixels away is still the same place, 100
  // is beyond the reach of 60, and from there the way back to 0 is again 100.
  expect([heardAfter(0.1, 50), heardAfter(0.1, 100), heardAfter(0.1)]).toEqual([3, 4, 5]);
  // a list is dragged from there: another row stands there now
  expect([heardAfter(0.1), heardAfter(0.1, 0, 100), heardAfter(0.1)]).toEqual([5, 5, 6]);
});

test('nor is it done again before the player sees the page or the news that it has brought', () => {
  const { server, heardAfter } = shop(),
    isAwaited = vi.spyOn(uiManager, 'isAwaited', 'get').mockReturnValue(true);
  // Heard although a page is awaited, as there was no tap before it that could have brought the
  // page.
  expect(heardAfter(0.1)).toBe(1);
  server.say(TradeBuyItemOkPro);
  expect([heardAfter(1), heardAfter(1)]).toEqual([1, 1]);
  isAwaited.mockReturnValue(false);
  // The page has come, but now news is due, which blocks the place in the same way until it is
  // forgotten.
  presently(UIID.UIGetNewPet, 1);
  expect(heardAfter(0.1)).toBe(1);
  forget();
  expect(heardAfter(0.1)).toBe(2);
});

test('a step is done as often as it was tapped, until one is refused, the finger goes elsewhere, or something covers it', () => {
  const { server, cover, heard, heardAfter } = withServer(() =>
      send(EmployeeUpEmployeeLevelPro, { employeeId: 1, level: 1 }),
    ),
    answered = () => {
      server.say(EmployeeUpEmployeeLevelOkPro);
      return heard();
    },
    tapThrice = () => [heardAfter(0.1), heardAfter(0.1), heardAfter(0.1)];
  // The first tap is sent, the other two are kept as steps.
  expect(tapThrice()).toEqual([1, 1, 1]);
  // Each answer lets one kept step go, and the rest wait for the next answer: 2, then 3. The third
  // answer finds none left.
  expect([answered(), answered(), answered()]).toEqual([2, 3, 3]);
  expect(tapThrice()).toEqual([4, 4, 4]);
  server.say(ErrorProtocolErrorPro, { cause: '修为不足' });
  // The refusal drops both kept steps, so the total stays at 4 until a new tap makes it 5.
  expect([heard(), ...tapThrice()]).toEqual([4, 5, 5, 5]);
  // 200 pixels away is another place: the guard forgets the last tap, and the steps kept with it.
  heardAfter(0.1, 200);
  expect([answered(), ...tapThrice()]).toEqual([5, 6, 6, 6]);
  // Steps are kept at this moment, but the answer finds something else on top at their place and
  // doesn't press the button through it.
  cover();
  expect(answered()).toBe(6);
});
