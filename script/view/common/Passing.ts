import { Component, timers } from '@engine';
import { canvas } from '../../screens/canvas';
import { uiManager } from '../../screens/UIManager';
import { UIShowTypes } from '../../screens/UIView';

/** in the sky over the city, and on the first page: by its share of the screen's height above the middle */
const SKY = 0.17,
  /** below the middle of a title bar's lower edge, clear of its name and purses, and of what stands beneath */
  SEAM = 10,
  /** how often it looks where there is room */
  LOOK = 0.2;

/** Where there is room now: how high above the screen's middle. Nowhere while the player sees a window, a show or a fight. */
function room() {
  if (uiManager.isHeld || uiManager.hasWindow) return;
  const pages = uiManager.openScreens.filter(({ showType }) => showType === UIShowTypes.UISingle),
    bar = pages.at(-1)?.node.find('titlebar');
  if (bar && !bar.concealed) return bar.toScene(0, bar.inner.bottom)[1] + SEAM;
  // further pages without a title are shows
  return pages.length > 1 ? undefined : SKY * canvas.h;
}

/** What passes over all screens and is in nobody's way: notices, and notes of finished tasks. Time stands still in it until it
 *  has its turn, and room. */
export class Passing extends Component {
  onLoad() {
    timers.schedule(this.place, LOOK);
    this.place();
  }
  onDestroy() {
    timers.unschedule(this.place);
  }
  private place = () => {
    const { node } = this,
      next = node.parent!.children.find(other => other.valid && other.get(Passing)),
      y = next === node ? room() : undefined;
    node.veiled = node.frozen = y === undefined;
    node.y = y ?? node.y;
  };
}
