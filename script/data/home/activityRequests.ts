/*
 * Fetches fresh state for the activities in a given list. A table maps an activity's id to the
 * model call that asks for its state, and the list is walked through that table; an id without an
 * entry is passed over.
 */
import { ConfigHelper } from '../../config/ConfigHelper';
import { ActId, ActSubType } from '../../names/enums';
import { activityTemplate } from '../activity/ActivityTemplateModel';
import { onlineRewards } from '../activity/OnlineRewardsModel';
import { signin } from '../activity/SigninModel';
import { chanceGiftBag } from '../pay/ChanceGiftBagModel';
import { firstTopUp } from '../pay/FirstTopUpModel';

const EVERY_PACK = -1;

/** how the state of a running activity is asked for */
const REQUESTS: Partial<Record<number, () => void>> = {
  [ActId.FirstCharge]: () => firstTopUp().getFirstRecharge(),
  [ActId.onlineRewards]: () => onlineRewards().onGetOnlineReward(),
  [ActId.UnlimitedDraw]: () => activityTemplate().getActivitiesTaskGiving(),
  [ActId.SevenLogin]: () => signin().onGetSevenLoginInfo(),
  [ActId.newSeverGift]: () => activityTemplate().getNewSeverDatas(),
  [ActId.timeGift]: () => chanceGiftBag().GetTimePackList(),
  [ActId.UnlimitedRes]: () => activityTemplate().sendUnlimitedRes(),
};

/** Asks for the state of the activities that are running. */
export function activityRequests(running: { id: number }[]) {
  const sellsSomebody = ({ id }: { id: number }) =>
    ConfigHelper.getActivitiesConfig(id)?.sub_type === ActSubType.ACT_TYPE_SUB_1001;
  // The search stops at the first match, so the request for all packs goes out once at most,
  // however many such activities run.
  if (running.some(sellsSomebody)) activityTemplate().onGetActivityEmployeePack(EVERY_PACK);
  for (const { id } of running) REQUESTS[id]?.();
}
