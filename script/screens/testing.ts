// What tests of screens need: the game's own prefabs on its canvas, and time.
import { assets, Button, Scene } from '@engine';
import { files } from '../../assets/all';
import type { UIID } from '../names/UIID';
import { keepScreensTrue } from './asking';
import { canvas } from './canvas';
import { guardTaps } from './oneTap';
import { forget } from './presently';
import { UICF } from './UICF';
import { uiManager } from './UIManager';
import type { UIView } from './UIView';

/** prefabs that are being read: the game's time waits for them, on a busy machine too */
const reading = new Set<Promise<unknown>>();
async function read(load: () => Promise<unknown>) {
  const file = load();
  reading.add(file);
  return file.finally(() => reading.delete(file));
}
assets.add('./', Object.fromEntries(Object.entries(files).map(([path, load]) => [path, () => read(load)])));

/** each tap of a test is meant, unless its fingers are quick */
export async function withQuickFingers(play: () => Promise<void>) {
  const fingers = {};
  guardTaps(canvas, fingers);
  await play().finally(() => {
    Button.hears = null;
    canvas.offAll(owner => owner === fingers);
  });
}
keepScreensTrue();

/** a scene on which nothing stands */
export function emptyScene() {
  uiManager.closeAll();
  uiManager.clearCache();
  for (const node of [...canvas.children]) node.destroy();
  forget();
  uiManager.initUIConf(UICF);
  const scene = new Scene();
  scene.root.add(canvas);
  scene.tick(0);
  return scene;
}
/** a screen in the frame after it has opened */
export async function opened<Screen extends UIView>(uiId: UIID, args?: unknown) {
  await assets.load(UICF[uiId]!.prefab);
  uiManager.open(uiId, args);
  await arrival();
  canvas.scene!.tick(0);
  return uiManager.getUI(uiId) as Screen;
}
/** lets time pass in frames, and what is loaded arrive */
export async function pass(seconds: number, frame = 0.05) {
  for (let left = Math.round(seconds / frame); left >= 0; left--) {
    await arrival();
    if (left) canvas.scene!.tick(frame);
  }
}
async function arrival() {
  do {
    await Promise.allSettled(reading);
    await new Promise<void>(done => void setImmediate(done));
  } while (reading.size);
}
