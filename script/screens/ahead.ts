import { timers } from '@engine';
import { HallUIID, Phrase } from '../names/enums';
import { UIID } from '../names/UIID';
import { canvas } from './canvas';
import { hall } from './hall';
import { phrase } from './phrases';
import { uiManager } from './UIManager';

/** what players open most: tabs of the hall, then pages */
const TABS = [HallUIID.Bag, HallUIID.Disciple, HallUIID.Copy];
/** opening them only asks */
export const PAGES = [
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
];
/** seconds between two rehearsals */
const PAUSE = 0.3,
  AGAIN = 9;

const all = [
    ...TABS.map(tab => () => hall()!.rehearse(tab)),
    ...PAGES.map(page => () => uiManager.rehearse(page)),
    // where nobody is in the nursery yet, this lies over it
    () => uiManager.rehearse(UIID.TipsUI, [phrase(Phrase.EmptyNursery)]),
  ],
  // the last ones may have taken the room of the first
  todo = [...all, ...all.slice(0, AGAIN)];
let isAtWork = false;

/** While the player looks at his city, the pages that he may open next are opened once where he doesn't see it: the first
 *  time is then as quick as the second. */
export function rehearse() {
  timers.schedule(look, PAUSE);
}
async function look() {
  if (!todo.length) return timers.unschedule(look);
  if (isAtWork || !isCalm()) return;
  isAtWork = true;
  const rehearsal = todo.shift()!,
    isDone = await rehearsal().catch(error => {
      console.warn('rehearsal:', error);
      return true;
    });
  // later, when the player has unlocked it, or has more leisure
  if (!isDone) todo.push(rehearsal);
  isAtWork = false;
}
const isCalm = () =>
  hall()?.hallUIID === HallUIID.Group && !uiManager.isComing && canvas.scene!.isDrawn() && !document.hidden;
