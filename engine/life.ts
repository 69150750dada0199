// How parts of the tree become visible, disappear and end.
import type { Component } from './component';
import { attempt } from './fault';
import type { Node } from './node';

const orderOf = (part: Component) => (part.constructor as typeof Component).order;

/** A part of the tree becomes visible: all of it loads, parents first; then all of it is enabled. */
export function show(top: Node) {
  const parts: Component[] = [],
    scene = top.scene!;
  const mark = (node: Node) => {
    node.shown = true;
    if (node.dirty) scene.changed.push(node);
    if (node.tweens.length) scene.moving.add(node);
    parts.push(...node.components);
    for (const kid of node.children) {
      if (kid.active) mark(kid);
      else if (kid.dirty) scene.changed.push(kid);
    }
  };
  mark(top);
  if (parts.some(orderOf)) parts.sort((a, b) => orderOf(a) - orderOf(b));
  parts.forEach(load);
  parts.forEach(enable);
}
export function hide(top: Node) {
  const parts: Component[] = [];
  const mark = (node: Node) => {
    node.shown = false;
    node.scene!.moving.delete(node);
    parts.push(...node.components);
    for (const kid of node.children) if (kid.shown) mark(kid);
  };
  mark(top);
  parts.forEach(disable);
}

export function load(part: Component) {
  if (part.lifecycle.loaded || !part.valid || !part.node.shown) return;
  part.lifecycle.loaded = true;
  if (part.onLoad) attempt(part.onLoad, part);
}
export function enable(part: Component) {
  if (part.lifecycle.running || !part.lifecycle.loaded || !part.valid || !part.enabled || !part.node.shown)
    return;
  part.lifecycle.running = true;
  part.node.scene!.join(part);
  if (part.onEnable) attempt(part.onEnable, part);
}
export function disable(part: Component) {
  if (!part.lifecycle.running) return;
  part.lifecycle.running = false;
  part.node.scene!.leave(part);
  if (part.onDisable) attempt(part.onDisable, part);
}

let doomed: (() => void)[] = [];
/** calls this when the frame ends */
export const atEnd = (finish: () => void) => void doomed.push(finish);
export function endFrame() {
  while (doomed.length) {
    const now = doomed;
    doomed = [];
    for (const finish of now) finish();
  }
}

/** the last step of everything in a part of the tree, children first; also of what was never visible */
export function finish(node: Node) {
  node.valid = false;
  node.children.forEach(finish);
  node.components.forEach(finishPart);
  node.stop();
  node.offAll();
}
export function finishPart(part: Component) {
  part.valid = false;
  part.unschedule();
  if (part.lifecycle.loaded && part.onDestroy) attempt(part.onDestroy, part);
}
