// What the player may open next is got ready while he looks around, so that the first time is about as quick as the second.
import { assets, timers } from '@engine';
import { player } from '../data/player/PlayerInfoModel';
import { HallUIID, Phrase } from '../names/enums';
import { UIID } from '../names/UIID';
import { canvas } from './canvas';
import { isPanel, placesOfFunctions } from './DetectionOpen';
import { hall } from './hall';
import { phrase } from './phrases';
import { isAtRest } from './presently';
import { UICF } from './UICF';
import { uiManager } from './UIManager';

/** what players open most: tabs of the hall, then pages */
export const TABS = [HallUIID.Bag, HallUIID.Disciple, HallUIID.Copy];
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
  UIID.UIPayPrivilegeView,
  UIID.UISetting,
];
/** seconds between two rehearsals, and between two files */
const PAUSE = 0.3,
  MOMENT = 0.03;

const favourites = [
  ...TABS.map(tab => () => hall()!.rehearse(tab, isCalm)),
  ...PAGES.map(page => () => uiManager.rehearse(page, isCalm)),
  // where nobody is in the nursery yet, this lies over it
  () => uiManager.rehearse(UIID.TipsUI, isCalm, [phrase(Phrase.EmptyNursery)]),
];
/** then wherever else a function leads, and last all others, of which nobody asks the server anything */
function others() {
  const places = placesOfFunctions().filter(({ screen }) => !(PAGES as UIID[]).includes(screen)),
    known = [...PAGES, ...places.map(({ screen }) => screen)] as UIID[];
  return [
    ...places.map(
      ({ screen, args, functionId }) =>
        () =>
          uiManager.rehearse<UIID>(screen, isCalm, args as never, functionId),
    ),
    ...Object.keys(UICF)
      .map(Number)
      .filter(screen => screen > UIID.UIHall && !isPanel(screen) && !known.includes(screen))
      .map(screen => () => uiManager.sketch(screen, isCalm)),
  ];
}
let todo: (() => Promise<boolean | undefined>)[] | undefined,
  isAtWork = false;

/** Brings the code of all pages, one file after the other, and `more`. Meanwhile the pages that players open most are opened
 *  once where nobody sees it. */
export async function prepare(more: (() => Promise<unknown>)[]) {
  timers.schedule(look, PAUSE);
  for (const load of [...(await assets.files()), ...more]) {
    do await new Promise<void>(next => timers.once(next, MOMENT));
    while (isAtWork || uiManager.isComing);
    // what doesn't come now is asked for again by whoever needs it
    await load().catch(() => {});
  }
}
async function look() {
  if (isAtWork || !isCalm()) return;
  // by the end the first ones may need their time again
  todo ??= [...favourites, ...others(), ...favourites];
  if (!todo.length) return timers.unschedule(look);
  isAtWork = true;
  const rehearsal = todo.shift()!,
    isDone = await rehearsal().catch(error => {
      console.warn('rehearsal:', error);
      return true;
    });
  // at once when the player has leisure again, or later, when he has unlocked it
  if (isDone === false) todo.unshift(rehearsal);
  else if (!isDone) todo.push(rehearsal);
  isAtWork = false;
}
/** there is a player, who looks at his city and at nothing else */
const isCalm = () =>
  !!player().playerInfo.playerId && isAtRest() && !uiManager.isComing && canvas.scene!.isDrawn();
