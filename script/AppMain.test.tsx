/*
 * Starts AppMain on an empty scene and checks how the canvas fits, which screen opens and where a
 * touch is marked. Each test goes through `begin`, which sets the address and window size before
 * the component is made, because AppMain reads them while it is built and started. Opening a
 * screen and posting a request are stubbed throughout, so nothing leaves the scene.
 */
import { Button, device, events, Scene, Toggle, sound } from '@engine';
import { expect, test, vi } from 'vitest';
import { AppMain } from './AppMain';
import { UIID } from './names/UIID';
import { HttpMgr } from './network/HttpMgr';
import { uiManager } from './screens/UIManager';

const open = vi.spyOn(uiManager, 'open').mockReturnValue();
vi.spyOn(HttpMgr, 'post').mockReturnValue({ abort() {} });

/**
 * The spy on `open` is shared, so it is emptied here; otherwise a second start within one test
 * would also list the first one's screen.
 */
function begin(query = '', frame = { w: 750, h: 1334 }) {
  open.mockClear();
  vi.stubGlobal('location', new URL('http://game.example/' + query));
  device.frame = frame;
  const scene = new Scene();
  scene.root.use(new AppMain());
  scene.tick(0);
  return scene;
}

// 1500 / 1000 is exactly 1.5 and still counts as tall, 1490 / 1000 does not. The text '0' is
// truthy and so asks for the height; an empty value does not.
test.each([
  ['', { w: 1000, h: 1500 }, 'width'],
  ['', { w: 1000, h: 1490 }, 'both'],
  ['?PCMode=0', { w: 1000, h: 1500 }, 'height'],
  ['?PCMode=', { w: 1000, h: 1500 }, 'width'],
])('the canvas fits the window: %s %o %s', (query, size, fit) => {
  begin(query, size);
  expect(device.fit).toBe(fit);
});
test.each([
  [false, 'width'],
  [0, 'width'],
  [1, 'height'],
])('the page may want it to fit by its height: %s', (mode, fit) => {
  vi.stubGlobal('PCMode', mode);
  begin('', { w: 1000, h: 1500 });
  expect(device.fit).toBe(fit);
});
// 900 / 400 = 2.25 fits by width, 1000 / 800 = 1.25 falls below 1.5 and shows the whole design.
test('the canvas fits anew when the device is unfolded', () => {
  begin('', { w: 400, h: 900 });
  device.frame = { w: 800, h: 1000 };
  events.emit('window');
  expect(device.fit).toBe('both');
});

test('the login opens, or the sign-in of developers instead of the game', () => {
  begin('?isDebug=true');
  expect(open.mock.calls).toEqual([[UIID.UILogin]]);
  const scene = begin('?isDebug=1');
  expect(open.mock.calls).toEqual([[UIID.UISignDebug]]);
  expect(scene.root.find('ClickLink')).toBeUndefined();
});

test('a touch shows where it was, one at a time; a button is heard once', () => {
  const scene = begin(),
    heard = vi.spyOn(sound, 'playEffect'),
    link = scene.root.find('ClickLink')!,
    button = (<node name="ok" w={100} h={50} x={200} y={100} z={1} />) as typeof link,
    option = (<node name="option" w={100} h={50} x={200} y={0} z={1} />) as typeof link;
  scene.root.add(button.with(Object.assign(new Button(), { onTap: vi.fn() })), option.with(new Toggle()));
  scene.tap('ok');
  expect([link.active, link.x, link.y]).toEqual([true, 200, 100]);
  scene.tap('option');
  expect(heard.mock.calls.map(([clip]) => clip)).toEqual([
    'audio/main/click/button',
    'audio/main/switch/result_turn_card',
  ]);

  // The marker is still busy with the tap on `ok`, so this touch leaves it at 200.
  scene.touch('down', -50, -60);
  expect(link.x).toBe(200);
  // 20 steps of 0.05 make one second, enough for the ripple to end and free the marker.
  for (let i = 0; i < 20; i++) scene.tick(0.05);
  expect(link.active).toBe(false);
  scene.touch('down', -50, -60);
  expect([link.active, link.x, link.y]).toEqual([true, -50, -60]);
});
