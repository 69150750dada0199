// Screens stay true while they are open: what they have asked the server for is asked again whenever it may have changed.
import { clock, events, timers } from '@engine';
import { attempt } from '@engine/fault';
import { activityTimes } from '../data/home/activityTimes';
import { GameEvent } from '../events/EventConst';
import { EventMgr } from '../events/EventMgr';
import { Request } from '../network/Request';
import { receive } from '../network/talk';
import { AccountRoleActorLoginOkPro } from '../proto/account';
import { ActivitiesGetActivitiesListOkPro } from '../proto/activities';
import { PurchasePayReceiveOkPro } from '../proto/purchase';
import { ResKeeper } from '../res/ResKeeper';
import { TipsMgr } from './TipsMgr';
import { uiManager } from './UIManager';
import type { UIView } from './UIView';

/** milliseconds after which more coins are worth telling: they come by the second */
const GROWTH = 5000,
  /** seconds until it is looked again whether a deed is done */
  SOON = 0.1;

/** the latest deed when all were asked last */
let known: Request | undefined,
  /** when all have shown what the player owns */
  shownAt = 0;

/** once, at the start of the program */
export function keepScreensTrue() {
  // a day has begun, or the line is back: the player has entered anew
  receive(AccountRoleActorLoginOkPro, () => {
    timers.once(beginDay);
    timers.once(showOwned);
  });
  receive(ActivitiesGetActivitiesListOkPro, () => timers.once(lookAtActivities));
  Request.onRefused = askAnew;
  // the page has slept, and heard nothing meanwhile
  events.on('foreground', askAnew);
  // what was paid for has arrived
  receive(PurchasePayReceiveOkPro, askAnew);
  // something was done on the screen that closes, or on one that lay over it
  EventMgr.addEventListener(GameEvent.UIPANEL_CLOSE, () => {
    if (Request.latest !== known) askAnew();
  });
  // goods have come or gone, or the player's record has changed
  for (const event of [GameEvent.CCY_CHANGE, GameEvent.ITEM_CHANGE, GameEvent.PLAYER_INFO_UPDATE])
    EventMgr.addEventListener(event, () => timers.once(showOwned));
  EventMgr.addEventListener(GameEvent.REFRESH_CURREBCY_ICON, () => {
    if (Math.abs(clock.now() - shownAt) > GROWTH) timers.once(showOwned);
  });
}
// all in the next frame, when the models have heard the news
const askAnew = () => timers.once(askAll);
function askAll() {
  // after it a screen may have nothing to ask any more
  if (Request.latest?.isAwaited) return timers.once(askAll, SOON);
  known = Request.latest;
  uiManager.openScreens.forEach(ask);
}
/** what shows an activity waits for the list of them */
function beginDay() {
  uiManager.openScreens.filter(({ activity }) => !activity).forEach(ask);
}
/** a screen, and every panel and row of it that asks for itself */
const ask = (screen: UIView) => each(screen, 'ask');
function each(screen: UIView, work: 'ask' | 'showOwned') {
  for (const part of [screen, ...screen.node.allBelow(ResKeeper)])
    if (part[work] && part.node.shown) attempt(part[work], part);
}
function showOwned() {
  shownAt = clock.now();
  for (const screen of uiManager.openScreens) each(screen, 'showOwned');
}

export const sayOver = () => TipsMgr.showTips('活动已结束');
/** What an open screen shows is over: it says so, and goes. */
export function leaveEnded(screen: UIView) {
  screen.whenSeen(() => {
    sayOver();
    leaveWith(screen);
  });
}
/** with the windows over it */
export function leaveWith(screen: UIView) {
  uiManager.closeWindowsOf(screen);
  screen.close();
}
function isOver({ activity, term }: UIView) {
  const time = activityTimes.get(activity!);
  return time?.endTime !== term || (!!time && time.endShowTime <= clock.now() / 1000);
}
/** When the term is over in which a screen was opened, it goes. */
function lookAtActivities() {
  const bound = uiManager.openScreens.filter(({ activity }) => activity),
    ended = bound.filter(isOver);
  if (ended.length) sayOver();
  for (const screen of bound)
    if (ended.includes(screen)) leaveWith(screen);
    else ask(screen);
}
