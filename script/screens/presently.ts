import { clock, timers } from '@engine';
import { GameEvent } from '../events/EventConst';
import { EventMgr } from '../events/EventMgr';
import { HallUIID } from '../names/enums';
import { UIID } from '../names/UIID';
import { hall } from './hall';
import type { ArgsOf } from './UICF';
import { NOTES, type Told, uiManager } from './UIManager';

/** What has happened to the player. He hears of it wherever he is, one after the other. */
const NEWS = [
    UIID.UILifeEvaluationView,
    UIID.UIRewardTip,
    UIID.UIGetNewDisciple,
    UIID.UINewWeaponView,
    UIID.UIGetNewPet,
    UIID.UIGetNewPartner,
    UIID.UIAdvanced,
    UIID.UIOpenFunctionView,
    UIID.UIVipLVPromote,
  ] as const,
  /** What waits until he looks at his city and at nothing else: the offer that goes before a story, the story, then what is
   *  his, what he is asked, and what he may use. The guide comes after all of them. */
  AT_HOME = [
    UIID.UIfirstTopUp,
    UIID.UIPlotDialogue,
    UIID.UIOffTimeIncomeView,
    UIID.UICornerPackView,
    UIID.UIChoseHongYan,
    UIID.UIFastUserItemView,
  ] as const,
  /** What he may buy now and never again. Like all offers it comes after the guide. */
  CHANCES = [UIID.UIChanceGiftBag, UIID.UITimerGift] as const,
  /** What he may buy for some days: one of them on a visit, or on each day that he stays. What ends first goes first. */
  STANDING = [UIID.UINewSeverGift, UIID.UIUnlimitedRes, UIID.UIActivityPreview] as const,
  OFFERS = [...CHANCES, ...STANDING],
  OWN = [...NEWS, ...AT_HOME],
  WINDOWS = [...OWN, ...OFFERS],
  /** of the notes one at a time is seen, and none while a window is open */
  ORDER = [...WINDOWS, ...NOTES],
  DAY = 86_400_000,
  /** seconds until it is looked at: what comes together finds its order, and a reply can begin a draw or a fight */
  PAUSE = 0.3;

export type SelfOpening = (typeof ORDER)[number];
interface Entry {
  screen: SelfOpening;
  args?: unknown;
}
let waiting: Entry[] = [],
  /** what the present note tells */
  noted: Entry[] = [],
  /** the day on which something was offered */
  offeredOn = 0;

/** Opens a screen for which nobody has asked, as soon as its turn has come and no screen `holds` the player's attention.
 *  What a reply has granted is shown at once. */
export function presently<Screen extends SelfOpening>(screen: Screen, ...[args]: Told<ArgsOf<Screen>>) {
  if (isOneOf(STANDING, screen) && offeredOn === today()) return;
  const isKnown = waiting.some(entry => entry.screen === screen && entry.args === args);
  if (!isKnown || isNote(screen)) waiting.push({ screen, args });
  timers.schedule(look, PAUSE);
  if (screen === UIID.UIRewardTip) look();
}
/** Something is offered to him: that is enough for now. */
export function noteOffer() {
  offeredOn = today();
  waiting = waiting.filter(({ screen }) => !isOffer(screen));
}
/** The player has seen a newcomer elsewhere, such as on the card of a draw. False when nobody was to present it. Without
 *  an id everything is forgotten. */
export function forget(goodId?: number) {
  const { length } = waiting;
  if (!goodId) offeredOn = 0;
  waiting = waiting.filter(({ screen, args }) => goodId && (args !== goodId || !isOneOf(NEWS, screen)));
  return waiting.length < length;
}
const isInCity = () => hall()?.hallUIID === HallUIID.Group && !hall()!.isTurning;
/** The player looks at his city, perhaps with the guide's hand over it: nothing is open, and nothing about to be. */
export const isAtRest = () =>
  isInCity() && uiManager.checkTopUI(UIID.UIHall, [UIID.UIGuideFrame]) && !isAnyDue();
/** something is being shown, or about to be, perhaps as soon as the page that is on its way is there */
export const isAnyDue = () => WINDOWS.some(isOpen) || OWN.some(isDue);

/** the player is about to hear what has happened to him */
export const isNewsDue = () => NEWS.some(isNext);

const isOneOf = (list: readonly UIID[], screen: UIID) => list.includes(screen),
  isNote = (screen: UIID) => isOneOf(NOTES, screen),
  isOffer = (screen: UIID) => isOneOf(OFFERS, screen),
  today = () => Math.floor(+clock.local() / DAY),
  isOpen = (screen: UIID) => uiManager.isOpenUI(screen),
  isHome = () => isInCity() && uiManager.isTopUI(UIID.UIHall);

function mayOpen(screen: SelfOpening) {
  if (isNote(screen)) return !uiManager.hasWindow && !NOTES.some(note => note !== screen && isOpen(note));
  // an open screen takes in what has come for it meanwhile
  if (isOpen(screen)) return true;
  return isOneOf(NEWS, screen) ? !NEWS.some(isOpen) : isHome();
}
const isDue = (screen: SelfOpening) => waiting.some(entry => entry.screen === screen) && mayOpen(screen),
  isNext = (screen: SelfOpening) => !uiManager.isHeld && isDue(screen);
function look() {
  if (uiManager.hasWindow) putBack();
  const screen = [...OWN, ...NOTES].find(isNext);
  if (screen) return show(screen);
  if (!waiting.every(({ screen }) => isOffer(screen)) || ORDER.some(isOpen)) return;
  if (!waiting.length) timers.unschedule(look);
  if (isHome()) EventMgr.raiseEvent(GameEvent.GUIDE_CHECK);
  // unless the guide has begun
  const offer = OFFERS.find(isNext);
  if (!offer) return;
  show(offer);
  noteOffer();
}
function show(screen: SelfOpening) {
  const due = waiting.filter(entry => entry.screen === screen);
  waiting = waiting.filter(entry => entry.screen !== screen);
  if (isNote(screen)) noted = isOpen(screen) ? [...noted, ...due] : due;
  for (const { args } of due) uiManager.present(screen, args as never, !isOneOf(NEWS, screen));
}
/** the note that a window has caught comes again after it */
function putBack() {
  const note = NOTES.find(isOpen);
  if (!note) return;
  uiManager.close(note);
  waiting.unshift(...noted);
}
