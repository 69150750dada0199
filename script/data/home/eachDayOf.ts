import type { ActId } from '../../names/enums';
import { receive } from '../../network/talk';
import { ActivitiesGetActivitiesListOkPro } from '../../proto/activities';
import { TipsMgr } from '../../screens/TipsMgr';
import type { UIView } from '../../screens/UIView';
import { activityTimes } from './activityTimes';

export const sayOver = () => TipsMgr.showTips('活动已结束');
/** What an open screen shows is over: it says so, and goes. */
export function leaveEnded(screen: UIView) {
  sayOver();
  screen.close();
}
/** `eachDay` for the screen of an activity: when the term in which it was opened is over, the screen goes. */
export function eachDayOf(activity: ActId, ask: () => void, screen: UIView) {
  const endOf = () => activityTimes.get(activity)?.endTime,
    end = endOf();
  receive(
    ActivitiesGetActivitiesListOkPro,
    () => (endOf() === end ? ask.call(screen) : leaveEnded(screen)),
    screen,
  );
}
/** A window over such a screen goes along with it: that one says why. */
export function endWith(activity: ActId, window: UIView) {
  receive(
    ActivitiesGetActivitiesListOkPro,
    () => void (activityTimes.get(activity)?.endTime || window.close()),
    window,
  );
}
