// What tests of screens need: the game's own prefabs on its canvas, and time.
import { assets, Scene } from '@engine';
import { UICF } from './UICF';
import type { UIID } from '../names/UIID';
import { canvas } from './canvas';
import { forget } from './presently';
import { uiManager } from './UIManager';
import type { UIView } from './UIView';

assets.add('../../assets/', import.meta.glob('../../assets/**/*.tsx'));

/** a scene on which no screen is open */
export function emptyScene() {
  uiManager.closeAll();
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
const arrival = () => new Promise(done => setTimeout(done, 1));
