// How parts of the tree become visible, disappear and end.
import { ALL } from './area';
import type { Component } from './component';
import { forgetThoseWhoLeft } from './emitter';
import { attempt } from './fault';
import type { Node } from './node';
import type { Scene } from './scene';

const orderOf = (part: Component) => (part.constructor as typeof Component).order;

/** Brings a part of the tree in line with its present place and with which of its nodes are active. What becomes
 *  visible loads as a whole, parents first; then it is enabled. The tree is in order before any step runs, since
 *  steps may change it again. */
export function settle(top: Node, scene = top.parent?.scene ?? null, seen = !!top.parent?.shown) {
  const parts: Component[] = [];
  move(top, scene, seen, parts);
  if (parts.some(orderOf)) parts.sort((a, b) => orderOf(a) - orderOf(b));
  parts.forEach(load);
  parts.forEach(follow);
}
/** `seen`: all above the node is visible */
function move(node: Node, scene: Scene | null, seen: boolean, parts: Component[]) {
  const elsewhere = scene !== node.scene,
    shown = seen && node.active && node.valid,
    changed = shown !== node.shown;
  if (elsewhere) {
    node.scene?.removed.push(node);
    node.scene?.moving.delete(node);
    node.scene = scene;
    node.dirty = ALL;
    if (scene && node.layout && (node.free || !node.parent?.layout)) scene.layouts.add(node.layout);
  }
  if (seen && node.dirty) scene!.changed.push(node);
  if (!elsewhere && !changed) return;
  node.shown = shown;
  if (!shown) scene?.moving.delete(node);
  else if (node.tweens.length) scene!.moving.add(node);
  parts.push(...node.components);
  for (const kid of node.children) move(kid, scene, shown, parts);
}

export function load(part: Component) {
  const { lifecycle, node } = part;
  if (lifecycle.loaded || !part.valid || !node.shown) return;
  lifecycle.loaded = true;
  if (part.onLoad) attempt(part.onLoad, part);
}
/** enables or disables a component as its node and itself are now */
export function follow(part: Component) {
  const { lifecycle, node } = part,
    on = lifecycle.loaded && part.valid && part.enabled && node.shown;
  if (on === !!lifecycle.scene) return;
  if (on) {
    lifecycle.scene = node.scene!;
    lifecycle.scene.join(part);
    if (part.onEnable) attempt(part.onEnable, part);
  } else {
    lifecycle.scene!.leave(part);
    lifecycle.scene = null;
    if (part.onDisable) attempt(part.onDisable, part);
  }
}

let doomed: (() => void)[] = [];
/** calls this when the frame ends */
export const atEnd = (finish: () => void) => void doomed.push(finish);
export function endFrame() {
  if (!doomed.length) return;
  while (doomed.length) {
    const now = doomed;
    doomed = [];
    for (const finish of now) finish();
  }
  forgetThoseWhoLeft();
}

/** the last step of everything in a part of the tree, children first; also of what was never visible */
export function finish(node: Node) {
  node.valid = false;
  [...node.children].forEach(finish);
  [...node.components].forEach(finishPart);
  node.stop();
  node.offAll();
}
export function finishPart(part: Component) {
  const { lifecycle } = part,
    { loaded } = lifecycle;
  part.valid = lifecycle.loaded = false;
  part.unschedule();
  if (loaded && part.onDestroy) attempt(part.onDestroy, part);
}
