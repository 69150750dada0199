import { assets, Node, stillLife, timers } from '@engine';
import { HallUIID } from '../names/enums';
import { UIID } from '../names/UIID';
import { canvas } from './canvas';
import { hall } from './hall';
import { picturesOf, remember } from './pagePictures';
import { UICF } from './UICF';
import { uiManager } from './UIManager';

/** what players open most: tabs of the hall, then pages */
const TABS = [HallUIID.Bag, HallUIID.Disciple, HallUIID.Copy],
  PAGES = [
    UIID.UITaskView,
    UIID.UIEmployeeLotteryView,
    UIID.UIbazaarView,
    UIID.UIBasilikaManorView,
    UIID.UIWelfare,
    UIID.UIMail,
    UIID.UIlordMansionMainView,
    UIID.UIrankingListMainView,
    UIID.UIHongYanMainView,
    UIID.UIMountView,
    UIID.UITreasureRoom,
    UIID.UIMartialArtsView,
    UIID.UIOffspringMainView,
    UIID.UIofficialdomMainView,
    UIID.UIPassBeheadingMainView,
    UIID.UIFriend,
    UIID.UIChitchat,
  ],
  /** seconds */
  PAUSE = 0.3,
  /** nodes that are drawn side by side */
  AT_ONCE = 6,
  /** milliseconds of work in a frame */
  PORTION = 5;

const todo = [
  ...TABS.map(
    tab => () =>
      hall()!
        .rehearse(tab)
        .then(() => true),
  ),
  ...PAGES.map(page => () => paint(page)),
];
let isAtWork = false;

/** While the player looks at his city, the pages that he may open next get their code and their pictures. */
export function paintAhead() {
  timers.schedule(look, PAUSE);
  uiManager.uiWholeDelegate = view => {
    const page = view.UIid as UIID;
    if (PAGES.includes(page)) view.once(() => remember(page, view.node));
  };
}
async function look() {
  if (!todo.length) return timers.unschedule(look);
  if (isAtWork || !isCalm()) return;
  isAtWork = true;
  const isDone = await todo[0]!().catch(error => {
    console.warn('painting ahead:', error);
    return true;
  });
  if (isDone) todo.shift();
  isAtWork = false;
}
const isCalm = () =>
  hall()?.hallUIID === HallUIID.Group && !uiManager.isComing && canvas.scene!.isDrawn() && !document.hidden;

/** false when the player has gone on meanwhile */
async function paint(screen: UIID) {
  const { data } = await assets.load(UICF[screen]!.prefab),
    place = new Node({ w: canvas.w, h: canvas.h }).add(data());
  const nodes = [...stillLife(place), ...picturesOf(screen)];
  let begun = performance.now();
  while (nodes.length) {
    if (!isCalm()) return false;
    // most of the time goes by in waiting for one or another
    await Promise.all(nodes.splice(0, AT_ONCE).map(node => canvas.scene!.draw(node)));
    if (performance.now() - begun < PORTION) continue;
    await new Promise<void>(next => timers.once(next));
    begun = performance.now();
  }
  place.destroy();
  return true;
}
