import { ConfigHelper } from '../../config/ConfigHelper';
import { type ActId, redDotType } from '../../names/enums';
import { RedDotControl } from './RedDotControl';

/** Something waits in an activity, or no longer does: its page and its button show that. */
export function callTo(activity: ActId, isWaiting: boolean) {
  const { redKey = '' } = ConfigHelper.getActivityEntrance(activity) ?? {};
  RedDotControl.interest.opeRedDot(redDotType[redKey as keyof typeof redDotType], isWaiting);
}
