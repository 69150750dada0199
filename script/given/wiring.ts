// The screen manager connects controls by names: to a method of the component that is named like its node. Its own
// data comes last.
import type { Button, Component, List, Node, Toggle, ToggleGroup } from '@engine';
import { UIManager } from '../screens/UIManager';
import type { TsLayout } from '../ui/TsLayout';

type Methods = Record<string, ((...args: unknown[]) => void) | undefined>;

/**
 * Component and method are looked up at each call, not when registering, so the component may be
 * added later; if either is missing, the call does nothing. Data left out still arrives as a last
 * argument, undefined.
 */
const handler =
  (node: Node, method: string, data: unknown) =>
  (...args: unknown[]) =>
    (node.get<Component>(node.name) as unknown as Methods | undefined)?.[method]?.(...args, data);

export const wiring = {
  registerBtnClick(node: Node, button: Button, method: string, data?: unknown) {
    // Taps are a list, so registering twice calls twice. The other controls have one property for
    // their handler, which is assigned.
    button.taps.push(handler(node, method, data));
  },
  registerToggleContainerCheck(node: Node, group: ToggleGroup, method: string, data?: unknown) {
    const call = handler(node, method, data);
    // The group tells the index first, but the method gets the toggle first, then the index, then
    // the data.
    group.onChange = (index, toggle) => call(toggle, index);
  },
  registerToggleCheck(node: Node, toggle: Toggle, method: string, data?: unknown) {
    const call = handler(node, method, data);
    toggle.onChange = () => call(toggle);
  },
  registerListRender(node: Node, list: List, method: string, data?: unknown) {
    list.onCell = handler(node, method, data);
  },
  registerScrollViewListRender(node: Node, list: List, method: string, data?: unknown) {
    list.onCell = handler(node, method, data);
  },
  registerTsLayoutRender(node: Node, layout: TsLayout, method: string, data?: unknown) {
    layout.renderEvent = handler(node, method, data);
  },
};
// Importing this module is what gives the screen manager these methods. The class's type does not
// show them, so typed callers need a cast.
Object.assign(UIManager.prototype, wiring);
