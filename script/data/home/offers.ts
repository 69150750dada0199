// Which activities are shown to a player who has not asked for them.
import { clock, storage } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { ActId, Feature } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { presently } from '../../screens/presently';
import { activityTemplate } from '../activity/ActivityTemplateModel';
import { activityTimes } from './activityTimes';
import { activitySwitches } from './switches';

/** the day on which the player did not want to see the new server's gift again, as 5-21 */
export const IGNORED = 'ignoreNewSeverGift';
export function dateToday() {
  const today = clock.local();
  return `${today.getUTCMonth() + 1}-${today.getUTCDate()}`;
}

let isPreviewed = false;
/** he has seen the preview */
export const notePreview = () => void (isPreviewed = true);
/** the pictures of what is going on, once a run */
export function onShowPreview() {
  const isPictured = [...activitySwitches.values()].some(
    ({ actId, IsShow, IsUnlock }) => IsShow && IsUnlock && ConfigHelper.getActivitiesConfig(actId)!.bg,
  );
  if (!isPictured || isPreviewed) return;
  notePreview();
  presently(UIID.UIActivityPreview);
}

/** true when it was offered */
export function checkShowNewSeverGift() {
  if (!activitySwitches.get(Feature.NewServerGift)?.IsShow || storage.get(IGNORED) === dateToday())
    return false;
  if ((activityTimes.get(ActId.newSeverGift)?.endTime ?? 0) <= clock.now() / 1000) return false;
  presently(UIID.UINewSeverGift);
  return true;
}

/** true when it was offered */
export function checkShowUnlimitedRes() {
  const { rechargeGiftId, discountTime } = activityTemplate().getUnlimitedResData();
  if (
    !activitySwitches.get(Feature.UnlimitedResources)?.IsShow ||
    !rechargeGiftId.length ||
    discountTime <= 0
  )
    return false;
  presently(UIID.UIUnlimitedRes);
  return true;
}
