import { Button } from './button';
import { Component } from './component';
import { attempt } from './fault';
import { List } from './list';
import type { Node } from './node';
import type { Touch } from './touch';

/** A button that is on or off. Alone a tap turns it over, in a group a tap chooses it. Its own handlers hear taps,
 *  never code. */
export class Toggle extends Button {
  onChange: ((checked: boolean, toggle: Toggle) => void) | null = null;
  private on = false;

  get checked() {
    return this.on;
  }
  set checked(on: boolean) {
    if (on === this.on) return;
    this.mark(on);
    this.group?.updateToggles(this);
  }
  get value() {
    return this.on;
  }
  set value(on: boolean) {
    this.checked = on;
  }
  /** sets it without a word to its group */
  mark(on: boolean) {
    if (on === this.on) return;
    this.on = on;
    if (this.node) this._updateCheckMark();
  }
  /** shows its state, on load and after each change: the node `mark` is there while it is checked. Classes with
   *  another look extend it. */
  _updateCheckMark() {
    const mark = this.node.find('mark');
    if (mark) mark.active = this.on;
  }
  onLoad() {
    this._updateCheckMark();
  }

  private get group() {
    for (let node = this.node?.parent; node; node = node.parent) {
      const group = node.get(ToggleGroup);
      if (group) return group;
    }
  }
  get idle() {
    return false;
  }
  protected act(touch: Touch) {
    const { group } = this;
    this.mark(group ? true : !this.on);
    group?.updateToggles(this);
    if (this.onChange) attempt(this.onChange, null, this.on, this);
    super.act(touch);
  }
}

/** Keeps one of the toggles below it checked. They are those of its children, in their order, or those in the rows of
 *  the list on the same node. */
export class ToggleGroup extends Component {
  /** runs when a tap chooses a toggle, also the chosen one, and when code checks a single one */
  onChange: ((index: number, toggle: Toggle) => void) | null = null;
  private index = -1;

  onInit() {
    this.node.on('rows', this.show, this);
  }
  get value() {
    return this.index;
  }
  /** the chosen place; set by code it tells nobody, and a place that isn't there changes nothing */
  set value(index: number) {
    if (!(index >= 0 && index < this.size)) return;
    this.index = index;
    this.show();
  }
  /** A toggle was tapped, or set by code. Classes may do more, and call this one. */
  updateToggles(toggle: Toggle) {
    const index = this.toggles.find(([, other]) => other === toggle)?.[0] ?? -1;
    if (index >= 0 && toggle.checked) {
      this.value = index;
      if (this.onChange) attempt(this.onChange, null, index, toggle);
    } else this.show();
  }
  /** checks the chosen toggle and no other */
  protected show() {
    for (const [index, toggle] of this.toggles) toggle.mark(index === this.index);
  }

  private get size() {
    return this.node.get(List)?.count ?? this.toggles.length;
  }
  private get toggles(): [index: number, toggle: Toggle][] {
    const list = this.node.get(List),
      toggleOf = (node: Node) => node.get(Toggle) ?? node.below(Toggle);
    if (list)
      return list.cells.flatMap(([index, cell]) => (toggleOf(cell) ? [[index, toggleOf(cell)!]] : []));
    return this.node.children.flatMap(kid => toggleOf(kid) ?? []).map((toggle, index) => [index, toggle]);
  }
}
