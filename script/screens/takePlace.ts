import type { Node } from '@engine';
import { appear } from './whenDrawn';

/** One part of a page follows another in its place, which stays until the next one is whole. */
export function takePlace(next: Node, before: Node) {
  next.active = true;
  // the page may have turned back meanwhile
  if (before.active) appear(next, () => (before.active &&= !next.active));
}
