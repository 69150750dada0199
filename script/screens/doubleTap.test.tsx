/*
 * Plays quick taps on a guarded scene and checks which buttons hear them. The buttons write their
 * names to a shared list that the helper tap empties after each touch, so an expected '' means
 * that the guard has stopped that touch. The pauses, run as ticks of 50 ms, fall on either side of
 * the guard's 250 ms.
 */
import { Button, clock, Node, Scene } from '@engine';
import { expect, test } from 'vitest';
import { guardDoubleTaps } from './doubleTap';

const button = (onTap: () => void) => Object.assign(new Button(), { onTap });
function sceneWith(taps: string[]) {
  const scene = new Scene();
  clock.set('2024-05-01T12:00+08:00');
  guardDoubleTaps(scene.root);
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
  // The popup closes at once, and the tap 150 ms later is stopped, as the page has come instead.
  // That stopped tap still becomes the guard's last one, now on the page, so the third finds the
  // same screen and is heard.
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
  // Both buttons have the same place, so just the active one can be hit.
  propose.active = false;
  scene.root.add(page.add(cancel, propose));
  // The screen stays the same here: the second tap is stopped because cancel, the last target, is
  // no longer shown.
  expect([tap(0, 0.15), tap(5, 0.5), tap(0, 0.5)]).toEqual(['cancel', '', 'propose']);
});
