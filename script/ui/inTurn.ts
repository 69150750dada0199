import { timers } from '@engine';
import { EventMgr } from '../common/EventMgr';
import { HallUIID } from '../misc/enums';
import { GameEvent } from '../misc/EventConst';
import { UIID } from '../misc/UIID';
import { hall } from './hall';
import { uiManager } from './UIManager';

/** What opens by itself, in the order in which a player who comes home wants to meet it: first what is his, then
 *  what he is asked, last what is offered to him. Stories and the guide come after all of them. */
const ORDER = [
    UIID.UIOffTimeIncomeView,
    UIID.UICornerPackView,
    UIID.UIChoseHongYan,
    UIID.UIActivityPreview,
    UIID.UINewSeverGift,
    UIID.UIUnlimitedRes,
    UIID.UITimerGift,
  ] as const,
  /** seconds between two looks; what a login brings has time to find its order */
  PAUSE = 0.3;

export type SelfOpening = (typeof ORDER)[number];
const waiting = new Map<SelfOpening, unknown>();
let isBusy = false;

/** Opens a screen as soon as the player looks at his city and at nothing else, after those that come before it. */
export function openInTurn(screen: SelfOpening, args?: unknown) {
  if (uiManager.isOpenUI(screen)) return;
  waiting.set(screen, args);
  if (!isBusy) timers.schedule(look, PAUSE);
  isBusy = true;
}
/** from the first that waits until the last has closed */
export const isAnyInTurn = () => isBusy;

function look() {
  if (hall()?.hallUIID !== HallUIID.Group || !uiManager.isTopUI(UIID.UIHall)) return;
  const next = ORDER.find(screen => waiting.has(screen));
  if (next) {
    const args = waiting.get(next);
    waiting.delete(next);
    return uiManager.open(next, args);
  }
  isBusy = false;
  timers.unschedule(look);
  EventMgr.raiseEvent(GameEvent.GUIDE_CHECK);
}
