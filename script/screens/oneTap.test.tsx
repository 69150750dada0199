import { Button, clock, Label, Node, Scene } from '@engine';
import { expect, test } from 'vitest';
import { FakeServer } from '../network/FakeServer';
import { send } from '../network/talk';
import { EmployeeUpEmployeeLevelOkPro, EmployeeUpEmployeeLevelPro } from '../proto/employee';
import { ErrorProtocolErrorPro } from '../proto/error';
import { TaskCommitTaskOkPro, TaskCommitTaskPro } from '../proto/task';
import {
  TradeBuyItemOkPro,
  TradeBuyItemPro,
  TradeLotteryEmployeeHighOkPro,
  TradeLotteryEmployeeHighPro,
} from '../proto/trade';
import { announce, guardTaps, ifRead, ifSteady } from './oneTap';

const button = (onTap: () => void) => Object.assign(new Button(), { onTap });
function sceneWith(taps: string[]) {
  const scene = new Scene();
  guardTaps(scene.root);
  /** what a tap there does, before so many seconds pass */
  const tap = (x: number, pause: number) => {
    scene.touch('down', x, 0);
    scene.touch('up', x, 0);
    for (let time = 0; time < pause; time += 0.05) scene.tick(0.05);
    return taps.splice(0).join();
  };
  return { scene, tap };
}

test('a double tap on what opens or leaves a screen does not reach the screen that came instead', () => {
  const taps: string[] = [],
    { scene, tap } = sceneWith(taps);
  const [page, popup] = ['page', 'popup'].map(name => new Node({ name, w: 750, h: 1334 })) as [Node, Node];
  page.use(button(() => (taps.push('page'), scene.root.add(popup))));
  popup.use(button(() => (taps.push('popup'), popup.remove())));
  scene.root.add(page);
  expect([tap(0, 0.15), tap(5, 0.5)]).toEqual(['page', '']);
  expect([tap(0, 0.15), tap(5, 0.15), tap(0, 0.5)]).toEqual(['popup', '', 'page']);
  // another place is another intention, and who taps on is heard
  expect([tap(0, 0.1), tap(200, 0.5), tap(0, 0.15)]).toEqual(['popup', 'page', 'popup']);
});

test('nor does it press the button that has taken the place of the first', () => {
  const taps: string[] = [],
    { scene, tap } = sceneWith(taps),
    page = new Node({ w: 750, h: 1334 }),
    [cancel, propose] = ['cancel', 'propose'].map(name => new Node({ name, w: 100, h: 50 })) as [Node, Node],
    turn = (name: string) => () => {
      taps.push(name);
      cancel.active = !cancel.active;
      propose.active = !propose.active;
    };
  cancel.use(button(turn('cancel')));
  propose.use(button(turn('propose')));
  propose.active = false;
  scene.root.add(page.add(cancel, propose));
  expect([tap(0, 0.15), tap(5, 0.5), tap(0, 0.5)]).toEqual(['cancel', '', 'propose']);
});

/** a button that asks the server for something, where the player taps; what has been heard there is counted */
function withServer(deed: () => unknown) {
  const server = new FakeServer(),
    { scene, tap } = sceneWith([]),
    node = new Node({ w: 100, h: 50 }),
    cover = new Node({ w: 750, h: 1334 });
  node.use(button(() => void deed()));
  scene.root.add(node);
  return {
    server: Object.assign(server, { button: node.get(Button)! }),
    cover: () => scene.root.add(cover.on('swallow', () => {})),
    heardAfter(pause: number) {
      tap(0, pause);
      return server.heard.length;
    },
    heard(pause = 0.1) {
      for (let time = 0; time < pause; time += 0.05) scene.tick(0.05);
      return server.heard.length;
    },
  };
}

test('a deed is done once: not again before its answer, nor by the second half of a double tap', () => {
  let row = 0;
  const { server, heardAfter } = withServer(() =>
    send(TradeBuyItemPro, { shopType: 1, shopId: ++row, itemId: '', itemNum: '', buyCount: 1 }),
  );
  expect([heardAfter(1), heardAfter(1)]).toEqual([1, 1]);
  server.say(TradeBuyItemOkPro);
  expect(heardAfter(0.1)).toBe(2);
  server.say(TradeBuyItemOkPro);
  // another row lies under the finger now: it has to rest, and the player to read
  expect([heardAfter(0.5), heardAfter(0.7), heardAfter(0.9), heardAfter(0.1)]).toEqual([2, 2, 2, 3]);
  server.say(ErrorProtocolErrorPro, { cause: '仙玉不足' });
  expect([heardAfter(0.5), heardAfter(0.9), heardAfter(0.1)]).toEqual([3, 3, 4]);
});

test('who goes on in one place does again what he has begun there, and takes what waits for him', () => {
  let price = '免费';
  const { server, heardAfter } = withServer(() => (price ? draw() : send(TaskCommitTaskPro, { taskId: 1 }))),
    draw = () => send(TradeLotteryEmployeeHighPro, { lotteryNum: 10 }),
    next = () => {
      server.say(price ? TradeLotteryEmployeeHighOkPro : TaskCommitTaskOkPro);
      return heardAfter(0.5);
    };
  server.button.node.use(Object.assign(new Label(), { text: price }));
  const name = (text: string) => (server.button.node.get(Label)!.text = price = text);
  expect([heardAfter(0.5), next(), next()]).toEqual([1, 2, 3]);
  name('10');
  expect([next(), next()]).toEqual([3, 3]);
  name('');
  expect([next(), next()]).toEqual([4, 5]);
});

test('a button that says something else by now leads nowhere before the finger has rested', () => {
  const taps: string[] = [],
    { scene, tap } = sceneWith(taps),
    label = Object.assign(new Label(), { text: '领奖 3' }),
    node = new Node({ w: 100, h: 50 });
  node.use(
    button(() => {
      ifSteady();
      taps.push(label.text);
    }),
  );
  node.use(label);
  scene.root.add(node);
  expect(tap(0, 0.5)).toBe('领奖 3');
  label.text = '领奖 2';
  expect(tap(0, 0.5)).toBe('领奖 2');
  label.text = '前往';
  expect([tap(0, 0.5), tap(0, 0.9), tap(0, 0.5), tap(0, 0.5)]).toEqual(['', '', '前往', '前往']);
});

test('after a pause he may do at once what he has done in that place before', () => {
  let isCovered = false;
  const { server, heardAfter } = withServer(() => {
      if (!isCovered) send(TradeLotteryEmployeeHighPro, { lotteryNum: 10 });
      isCovered = !isCovered;
    }),
    answered = () => server.say(TradeLotteryEmployeeHighOkPro);
  expect(heardAfter(0.1)).toBe(1);
  answered();
  // reads what he has got, taps it away, and goes on
  expect([heardAfter(0.9), heardAfter(0.5), heardAfter(0.1)]).toEqual([1, 1, 2]);
});

test('what has come by itself is not closed by a tap that was meant for something else', () => {
  const { scene, tap } = sceneWith([]),
    news = new Node({ name: 'news', w: 750, h: 1334 }),
    close = () => {
      ifRead(news);
      news.remove();
    };
  news.use(button(close));
  const come = () => (scene.root.add(news), announce(news)),
    isClosedBy = (x: number, pause: number) => (tap(x, pause), !news.parent);
  tap(0, 0.3);
  come();
  // he goes on where he has tapped before, until he looks up
  expect([isClosedBy(0, 0.7), isClosedBy(0, 0.9), isClosedBy(0, 1)]).toEqual([false, false, true]);
  // but he has seen what has stood there for a second
  come();
  expect([isClosedBy(0, 0.6), isClosedBy(0, 0.6), isClosedBy(0, 1)]).toEqual([false, false, true]);
  come();
  // elsewhere it was a surprise in the first moment
  expect([isClosedBy(300, 0.6), isClosedBy(-300, 0.1)]).toEqual([false, true]);
  come();
  // the device's clock is put back
  clock.set(clock.now() - 3_600_000);
  expect(isClosedBy(-300, 0.1)).toBe(true);
});

test('a step is done as often as it was tapped, until one is refused or something lies over the button', () => {
  const { server, cover, heard, heardAfter } = withServer(() =>
      send(EmployeeUpEmployeeLevelPro, { employeeId: 1, level: 1 }),
    ),
    answered = () => {
      server.say(EmployeeUpEmployeeLevelOkPro);
      return heard();
    },
    tapThrice = () => [heardAfter(0.1), heardAfter(0.1), heardAfter(0.1)];
  expect(tapThrice()).toEqual([1, 1, 1]);
  expect([answered(), answered(), answered()]).toEqual([2, 3, 3]);
  expect(tapThrice()).toEqual([4, 4, 4]);
  server.say(ErrorProtocolErrorPro, { cause: '修为不足' });
  expect([heard(), ...tapThrice()]).toEqual([4, 5, 5, 5]);
  cover();
  expect(answered()).toBe(5);
});
