import { EventMgr } from '../../common/EventMgr';
import { modelOf } from '../../common/ModelMgr';
import { ConfigHelper } from '../../config/ConfigHelper';
import { ModelEnum } from '../../misc/ConfigModel';
import { TaskStatus } from '../../misc/enums';
import { GameEvent } from '../../misc/EventConst';
import { UIID } from '../../misc/UIID';
import { messageOf, receive, send } from '../../network/talk';
import {
  ActivitiesGetActivitiesTaskGivingOkPro,
  ActivitiesGetActivitiesTaskGivingPro,
  ActivitiesGetOpenRechargeInfoOkPro,
  ActivitiesGetOpenRechargeInfoPro,
  ActivitiesGetTimePackListOkPro,
  ActivitiesGetTimePackListPro,
  ActivitiesGetUnlimitedOkPro,
  ActivitiesGetUnlimitedPro,
} from '../../proto/activities';
import {
  ActivityGetActivityEmployeePackOkPro,
  ActivityGetActivityEmployeePackPro,
} from '../../proto/activity';
import { GvgPartySendStatusPro } from '../../proto/gvg';
import { uiManager } from '../../ui/UIManager';
import { isInTimePeriod } from '../../utils/time';
import { home } from '../home/HomeModel';

const TIMED_PACKS = 157,
  /** DispersionConfig row with the hours of the feast */
  FEAST_HOURS = 25;

/** a famous person or mount that an activity sells, so many times */
interface EmployeePack {
  activityId: number;
  rechargeId: number;
  restNum: number;
}

/** What the server tells of activities and offers that have no model of their own. */
export class ActivityTemplateModel {
  employeePackList = new Map<number, EmployeePack>();
  /** a pack that has just been offered and was not shown yet */
  newPackId = 0;
  /** how much one thank-you adds while the army is rewarded */
  effectNum = 0;
  private newServerGiftData?: ActivitiesGetOpenRechargeInfoOkPro;

  constructor() {
    receive(ActivitiesGetOpenRechargeInfoOkPro, this.onNewServerGift, this);
    receive(ActivitiesGetTimePackListOkPro, this.onTimedPacks, this);
    receive(ActivitiesGetUnlimitedOkPro, this.onUnlimited, this);
    receive(ActivityGetActivityEmployeePackOkPro, this.onEmployeePacks, this);
  }

  getActivitiesTaskGiving() {
    send(ActivitiesGetActivitiesTaskGivingPro);
  }
  /** the draw of the unlimited draws that the player is to earn next */
  get curdailyReward() {
    const { contentId, status } = messageOf(ActivitiesGetActivitiesTaskGivingOkPro),
      config = ConfigHelper.getActivitiesContentConfig(contentId[status.indexOf(TaskStatus.Ongoing)] ?? 0);
    return config && { config };
  }
  /** he has earned it */
  setCurStart() {
    const { status } = messageOf(ActivitiesGetActivitiesTaskGivingOkPro),
      place = status.indexOf(TaskStatus.Ongoing);
    if (place >= 0) status[place] = TaskStatus.Completed;
  }

  getNewSeverDatas() {
    send(ActivitiesGetOpenRechargeInfoPro, { prompt: false });
  }
  getNewServerInfo() {
    return this.newServerGiftData;
  }
  private onNewServerGift(gift: ActivitiesGetOpenRechargeInfoOkPro) {
    this.newServerGiftData = Object.assign(new ActivitiesGetOpenRechargeInfoOkPro(), gift);
    home().refreshNewServerGift();
  }

  sendTimerGiftData() {
    if (home().GetFunctionISStatus(TIMED_PACKS)) send(ActivitiesGetTimePackListPro);
  }
  getTimerGiftData() {
    return messageOf(ActivitiesGetTimePackListOkPro);
  }
  private onTimedPacks({ newPack, ids }: ActivitiesGetTimePackListOkPro) {
    if (newPack) this.newPackId = ids[0] ?? 0;
    else EventMgr.raiseEvent(GameEvent.REFRESH_UI);
    home().refreshTimerGift();
  }
  /** shows a pack that was offered while the player was away from home */
  checkNewTimerGift() {
    if (this.newPackId > 0) uiManager.open(UIID.UITimerGift);
  }

  sendUnlimitedRes() {
    send(ActivitiesGetUnlimitedPro);
  }
  getUnlimitedResData() {
    return messageOf(ActivitiesGetUnlimitedOkPro);
  }
  private onUnlimited() {
    home().refreshUnlimitedRes();
    EventMgr.raiseEvent(GameEvent.REFRESH_UI);
  }

  /** -1 asks for the packs of all activities */
  onGetActivityEmployeePack(activityId: number) {
    send(ActivityGetActivityEmployeePackPro, { activityId });
  }
  private onEmployeePacks({ activityIds, rechargeIds, restNums }: ActivityGetActivityEmployeePackOkPro) {
    activityIds.forEach((activityId, i) =>
      this.employeePackList.set(activityId, {
        activityId,
        rechargeId: rechargeIds[i]!,
        restNum: restNums[i]!,
      }),
    );
    for (const { activityId, restNum } of [...this.employeePackList.values()]) {
      const functionId = home().OnOrOffActivityById(activityId);
      if (!restNum) this.employeePackList.delete(activityId);
      if (functionId === undefined) continue;
      if (!restNum) home().OnOrOffActivity(2, functionId);
      else if (home().ActivityOnOff.get(functionId)!.IsUnlock) home().OnOrOffActivity(1, functionId);
    }
  }

  /** epoch seconds until which a ranking shows its places; 0 for none */
  getRechargeRankTimer(activityId: number) {
    return home().getActEndShowTime(activityId);
  }

  getParyStatus() {
    return messageOf(GvgPartySendStatusPro);
  }
  checkPartyInTime() {
    return isInTimePeriod(ConfigHelper.getDispersionConfig(FEAST_HOURS)!.value1);
  }
  /** to the feast at which the player is, or else to those that he may join */
  goToParty() {
    uiManager.open(this.getParyStatus().partyNowId > 0 ? UIID.UIFeastMainView : UIID.UIFeastView);
  }
}

export const activityTemplate = modelOf(ModelEnum.ActivityTemplateModel, ActivityTemplateModel);
