/*
 * Tells a body when another one in its scene comes to overlap it. Enabled bodies share one set,
 * whatever their scene. In lateUpdate a body with onMeet compares its box with theirs and
 * remembers whom it touches, so an overlap is told once until it ends.
 */
import type { Box } from './area';
import { Component } from './component';
import type { Node } from './node';

const bodies = new Set<Body>();
const overlap = (a: Box, b: Box) =>
  a.left < b.right && b.left < a.right && a.bottom < b.top && b.bottom < a.top;

/** Meets the other bodies of its scene: fish and walls. */
export class Body extends Component {
  /** called once each time it comes upon another */
  onMeet: ((other: Node) => void) | null = null;
  #touching = new Set<Body>();

  onEnable() {
    bodies.add(this);
  }
  onDisable() {
    bodies.delete(this);
    this.#touching.clear();
    // The others forget it too, so that its return counts as a new meeting.
    for (const other of bodies) other.#touching.delete(this);
  }
  lateUpdate() {
    if (!this.onMeet) return;
    const box = this.node.boxIn();
    for (const other of bodies) {
      if (other === this || other.node.scene !== this.node.scene) continue;
      if (!overlap(box, other.node.boxIn())) this.#touching.delete(other);
      else if (!this.#touching.has(other)) {
        this.#touching.add(other);
        this.onMeet(other.node);
      }
    }
  }
}
