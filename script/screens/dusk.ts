import { tween, type Tween, whenDrawn } from '@engine';
import { canvas } from './canvas';

let change: Tween | undefined;
const cover = () => canvas.find('modelbg')!;

/** The way between the city and the campaign leads through the dark. */
export function darken(seconds: number, done?: () => void) {
  change?.stop();
  Object.assign(cover(), { active: true, opacity: 0 });
  change = tween(cover())
    .to(seconds, { opacity: 255 })
    .call(() => done?.())
    .start();
}
/** as soon as what lies behind the dark has its pictures */
export function lighten(seconds: number) {
  const night = cover();
  change?.stop();
  Object.assign(night, { active: true, opacity: 255 });
  const dawn = (change = tween(night)
    .to(seconds, { opacity: 0 })
    .call(() => (night.active = false)));
  whenDrawn(night, () => change === dawn && dawn.start());
}
