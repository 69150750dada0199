import { Button } from '@engine';
import { HallUIID } from '../names/enums';
import { UIID } from '../names/UIID';
import { canvas } from './canvas';
import { hall } from './hall';
import { NOTES, uiManager } from './UIManager';

/** the buttons that lead back, or out of what is shown one after the other */
const WAYS = ['back', 'btnBaCK', 'close', 'cancel', 'skip', 'backBtn'];

/** For the browser's way back, and for Escape: does what the player would tap to go back from where he is. False where he
 *  has come in. */
export function goBack() {
  const scene = canvas.scene!,
    [front] = uiManager.openScreens
      .filter(({ UIid }) => !([UIID.UIGuideFrame, ...NOTES] as (UIID | 0)[]).includes(UIid))
      .sort((one, other) => other.node.z - one.node.z),
    tap = (...place: [x: number, y: number]) => {
      scene.touch('down', ...place);
      scene.touch('up', ...place);
    };
  for (const { node } of canvas.allBelow(Button)) {
    if (!WAYS.includes(node.name) || !node.shown) continue;
    const place = node.toScene(node.w * (0.5 - node.ax), node.h * (0.5 - node.ay));
    if (!scene.pick(...place)?.within(node)) continue;
    tap(...place);
    return true;
  }
  if (front?.quickClose) front.close();
  else if (front?.UIid === UIID.UILogin) return false;
  else if (front?.UIid === UIID.UIHall) {
    if (hall()!.hallUIID === HallUIID.Group) return false;
    hall()!.turnTo(HallUIID.Group);
  }
  // what a tap anywhere leads on
  else tap(1 - scene.root.w / 2, 0);
  return true;
}
