// Plays effects with the engine's tweens: play(node, effect('slash')).
import { comp, Label, Node, node, Sprite, tween } from '@engine';
import type { Effect, Layer, Pose } from '../art/effects/effect';
export { effect } from '../art/effects/list';

const REST = { x: 0, y: 0, sx: 1, sy: 1, angle: 0, opacity: 255 };
function full(before: typeof REST, { scale, alpha, ...pose }: Pose) {
  return {
    ...before,
    ...(scale === undefined ? {} : { sx: scale, sy: scale }),
    ...(alpha === undefined ? {} : { opacity: alpha * 255 }),
    ...pose,
  };
}
/** a layer is unseen before its first key */
function start(target: Node, layer: Layer, effect: Effect) {
  const run = tween(target),
    [first, look] = layer.keys[0]!;
  let time = first,
    pose = full(REST, look);
  Object.assign(target, pose, first ? { opacity: 0 } : {});
  run
    .to(0, first ? { ...pose, opacity: 0 } : pose)
    .wait(first)
    .to(0, pose);
  for (const [second, next, how] of layer.keys.slice(1)) {
    pose = full(pose, next);
    run.to(second - time, pose, how);
    time = second;
  }
  if (effect.loop) run.wait(Math.max(0, effect.duration - time)).forever();
  else run.start();
}
/** plays on `parent`, which must be on screen, then removes itself and calls `done`; remove the result to end a loop */
export function play(parent: Node, effect: Effect, done?: () => void): Node {
  const stage = node('effect-' + effect.name, { w: 0, h: 0 });
  parent.add(stage);
  for (const layer of effect.layers) {
    const look = layer.label ? comp(Label, layer.label) : comp(Sprite, { frame: layer.art! });
    const size = layer.label ? {} : { w: layer.w, h: layer.h },
      target = node('layer', { ...size, ay: layer.ay ?? 0.5 }, look);
    stage.add(target);
    start(target, layer, effect);
  }
  if (!effect.loop)
    tween(stage)
      .wait(effect.duration)
      .call(() => {
        stage.remove();
        done?.();
      })
      .start();
  return stage;
}
