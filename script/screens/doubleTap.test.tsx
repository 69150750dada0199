import { Button, clock, Node, Scene } from '@engine';
import { expect, test } from 'vitest';
import { guardDoubleTaps } from './doubleTap';

test('a double tap on what opens or leaves a screen does not reach the screen that came instead', () => {
  const scene = new Scene(),
    taps: string[] = [];
  clock.set('2024-05-01T12:00+08:00');
  guardDoubleTaps(scene.root);
  const button = (onTap: () => void) => Object.assign(new Button(), { onTap });
  const [page, popup] = ['page', 'popup'].map(name => new Node({ name, w: 750, h: 1334 })) as [Node, Node];
  page.use(button(() => (taps.push('page'), scene.root.add(popup))));
  popup.use(button(() => (taps.push('popup'), popup.remove())));
  scene.root.add(page);
  const tap = (x: number, pause: number) => {
    scene.touch('down', x, 0);
    scene.touch('up', x, 0);
    for (let time = 0; time < pause; time += 0.05) scene.tick(0.05);
    return taps.splice(0).join();
  };
  expect([tap(0, 0.15), tap(5, 0.5)]).toEqual(['page', '']);
  expect([tap(0, 0.15), tap(5, 0.15), tap(0, 0.5)]).toEqual(['popup', '', 'page']);
  // another place is another intention, and who taps on is heard
  expect([tap(0, 0.1), tap(200, 0.5), tap(0, 0.15)]).toEqual(['popup', 'page', 'popup']);
});
