/*
 * Checks that a button registered through the screen manager calls `buy` on the component named
 * like its node, with the touch first and the registered data, 7, last.
 */
import { Button, Component, Node, register, type Touch } from '@engine';
import { expect, test, vi } from 'vitest';
import { uiManager } from '../screens/UIManager';
import type { wiring } from './wiring';
import './wiring';

test('controls can be connected by the name of a method', () => {
  const called = vi.fn();
  class Shop extends Component {
    buy = called;
  }
  register({ Shop });
  const node = new Node({ name: 'Shop' }).with(new Shop()),
    button = new Node().use(new Button()),
    touch = {} as Touch;
  (uiManager as unknown as typeof wiring).registerBtnClick(node, button, 'buy', 7);
  button.taps[0]!(touch);
  expect(called).toHaveBeenCalledWith(touch, 7);
});
