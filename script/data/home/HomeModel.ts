/*
 * Works out which functions and timed activities the home city shows and unlocks, from the config
 * tables, the player's level and the times sent by the server. An activity list fills
 * activityTimes, then the functions are evaluated and after them the activities. The answers in
 * NEWS repeat just the activity part, and ActivityUpdate moves single switches when the clock
 * passes a start or an end. Results go into two maps shared through the switches module, and
 * ACTIVITY_SHOW_UPDATE tells listeners to read them.
 */
import { clock, timers } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { ConfigManager } from '../../config/ConfigManager';
import { isShielded } from '../../config/payments';
import type { FunctionConfig } from '../../config/rows';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { ActId, GiftKind, redDotType, Tunable } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { receive, send } from '../../network/talk';
import {
  ActivitiesGetActivitiesListOkPro,
  ActivitiesStageRewardOkPro,
  ActivitiesStageRewardPro,
  ActivitiesGetOnlineRewardInfoOkPro,
  ActivitiesGetTimePackListOkPro,
  ActivitiesGetOpenRechargeInfoOkPro,
  ActivitiesGetUnlimitedOkPro,
} from '../../proto/activities';
import { ActivityGetActivityEmployeePackOkPro } from '../../proto/activity';
import { BuildingClickBuildingVaultPro } from '../../proto/building';
import { PlayerSendCreateRoleGiftPro } from '../../proto/player';
import { presently } from '../../screens/presently';
import { recordsIn } from '../../utils/columns';
import { activityTemplate } from '../activity/ActivityTemplateModel';
import { onlineRewards } from '../activity/OnlineRewardsModel';
import { modelOf } from '../modelOf';
import { chanceGiftBag } from '../pay/ChanceGiftBagModel';
import { player } from '../player/PlayerInfoModel';
import { RedDotControl } from '../redDot/RedDotControl';
import { activityRequests } from './activityRequests';
import { activityTimes } from './activityTimes';
import { activitySwitch, AHEAD, CLOSED, functionSwitch, OPEN } from './availability';
import { checkShowNewSeverGift, checkShowUnlimitedRes, onShowPreview } from './offers';
import { exhausted, activitySwitches, functionSwitches } from './switches';

/** what changes the offers of the city */
const NEWS = [
  ActivitiesGetOpenRechargeInfoOkPro,
  ActivitiesGetTimePackListOkPro,
  ActivitiesGetUnlimitedOkPro,
  ActivitiesGetOnlineRewardInfoOkPro,
  ActivityGetActivityEmployeePackOkPro,
];

/**
 * The clock counts milliseconds while activity times are in seconds; rounding down makes an
 * activity begin on its full second, not before.
 */
const now = () => Math.floor(clock.now() / 1000);

/** Which functions and timed activities the home city offers, and whether the player may use them. */
export class HomeModel {
  // both by FunctionConfig id
  FunctionOnOff = functionSwitches;
  /**
   * The maps are filled in place and never replaced here, so other modules that import them see
   * every change.
   */
  ActivityOnOff = activitySwitches;
  /** the player's level at the last evaluation */
  private BeforePlayLevel = -1;
  /** the reward of the stages is taken */
  stageReceives = false;
  /**
   * Once true, this and the next flag stay so until a new activity list resets them.
   */
  private newServerGiftShow = false;
  private unlimitedResShow = false;

  constructor() {
    // whoever keeps these hears them first
    activityTemplate();
    chanceGiftBag();
    onlineRewards();
    for (const { id } of NEWS) EventMgr.addEventListener(id, this.JudgeActivityIsOpen, this);
    receive(ActivitiesGetActivitiesListOkPro, this.activityDataNeaten, this);
    receive(ActivitiesStageRewardOkPro, this.onStageRewardOk, this);
    receive(PlayerSendCreateRoleGiftPro, data => presently(UIID.UICornerPackView, { data }), this);
  }

  getActStartTime(id: number) {
    return activityTimes.get(id)?.startTime ?? 0;
  }
  /**
   * An activity missing from the last list gives 0, and lastDayOf then gives -1.
   */
  getActEndTime(id: number) {
    return activityTimes.get(id)?.endTime ?? 0;
  }
  /** It is over at that midnight: the date that a screen names is that of the second before. */
  lastDayOf(id: number) {
    return this.getActEndTime(id) - 1;
  }
  getActEndShowTime(id: number) {
    return activityTimes.get(id)?.endShowTime ?? 0;
  }

  private activityDataNeaten(list: ActivitiesGetActivitiesListOkPro) {
    const times = recordsIn(list, 'id startTime endTime preShowTime endShowTime');
    // Times are replaced as a whole, so an activity that the new list leaves out has none
    // afterwards.
    activityTimes.clear();
    this.newServerGiftShow = this.unlimitedResShow = false;
    // sort works in place, so the map and the running activities below both go by ascending id.
    for (const time of times.sort((one, other) => one.id - other.id)) activityTimes.set(time.id, time);
    this.JudgeFunctionIsOpen();
    // The end is exclusive: an activity from 100 to 200 runs at 199 but no longer at 200. State is
    // requested just for what runs now.
    const running = times.filter(({ startTime, endTime }) => startTime <= now() && now() < endTime);
    activityRequests(running);
    if (running.some(({ id }) => id === ActId.StageReward)) this.onStageReward();
  }

  /** looks at everything anew */
  JudgeFunctionIsOpen() {
    const { playerLevel } = player().playerInfo,
      before = this.BeforePlayLevel;
    // The first evaluation, coming from -1, merely notes the level. Going from 10 to 13 raises one
    // event, and repeating at 13 raises none.
    if (playerLevel > before) {
      this.BeforePlayLevel = playerLevel;
      if (before > 0) EventMgr.raiseEvent(GameEvent.FUNCTION_SHOW_UPDATE, true);
    }
    for (const row of ConfigManager.getConfig('FunctionConfig')!) {
      // Being exhausted or shielded overrides whatever the levels would allow.
      const isClosed = exhausted.has(row.id) || isShielded(row);
      // A row with neither a node nor an activity gets no entry, so looking it up yields
      // undefined.
      if (row.nodeName || row.activity_id > -1)
        this.FunctionOnOff.set(row.id, isClosed ? CLOSED : functionSwitch(row));
    }
    this.JudgeActivityIsOpen();
  }
  private JudgeActivityIsOpen() {
    // Before the first list, or after an empty one, the switches stay as they are and no event
    // goes out.
    if (!activityTimes.size) return;
    // Taken once, so that all rows are judged by the same second.
    const moment = now();
    for (const row of ConfigManager.getConfig('FunctionConfig')!) {
      // When a row yields no state, its former entry is left in place.
      const entry = row.activity_id > -1 && this.switchOf(row, moment);
      if (entry) this.ActivityOnOff.set(row.id, entry);
    }
    onShowPreview();
    // Once the check has succeeded, ||= doesn't call it again until the next list.
    this.newServerGiftShow ||= checkShowNewSeverGift();
    this.unlimitedResShow ||= checkShowUnlimitedRes();
    EventMgr.raiseEvent(GameEvent.ACTIVITY_SHOW_UPDATE);
  }

  private switchOf(row: FunctionConfig, moment: number) {
    const entry = activitySwitch(row, moment),
      isTaken = entry?.actId === ActId.StageReward && this.stageReceives;
    // A copy is closed here, so the entry from activitySwitch stays untouched and its other fields
    // are carried over.
    return isTaken ? { ...entry, ...CLOSED } : entry;
  }

  /** between two evaluations: switches what has begun or ended meanwhile */
  ActivityUpdate() {
    const moment = now();
    for (const { id, startTime, endTime } of activityTimes.values()) {
      const config = ConfigHelper.getActivitiesConfig(id),
        row = ConfigHelper.getActivityEntrance(id),
        functionId = row?.id,
        entry = this.ActivityOnOff.get(functionId!),
        access = this.FunctionOnOff.get(functionId!);
      if (!config?.status || !entry || !access) continue;
      // A function rather than a value, because OnOrOffActivity may change the entry between the
      // checks below.
      const isOpen = () => this.ActivityOnOff.get(functionId!)!.IsUnlock,
        // what has nothing more to give stays away
        due = this.switchOf(row!, moment);
      // The clock alone isn't enough: due must agree, or a stage reward already taken would be
      // opened again on the next pass.
      if (access.IsUnlock && !isOpen() && moment >= startTime && moment < endTime && due?.IsUnlock)
        this.OnOrOffActivity(1, functionId!);
      if (access.IsUnlock && isOpen() && moment >= endTime) this.OnOrOffActivity(2, functionId!);
      // Shows an activity closed ahead of its start. One just opened above no longer qualifies,
      // since its entry was changed in place, and one just ended fails the test against endTime.
      if (
        config.pre_show &&
        access.IsShow &&
        !entry.IsShow &&
        due?.IsShow &&
        moment >= startTime - AHEAD &&
        moment < endTime
      )
        this.OnOrOffActivity(3, functionId!);
    }
  }
  /** 1 shows and opens an activity's function, 2 hides it, 3 shows it closed */
  OnOrOffActivity(mode: number, functionId: number) {
    // The mode is the index into the array. For 0 or an unknown mode no state is found and the
    // entry keeps its flags, but the event is raised all the same.
    const entry = this.ActivityOnOff.get(functionId),
      state = [undefined, OPEN, CLOSED, { IsShow: true, IsUnlock: false }][mode];
    if (entry && state) Object.assign(entry, state);
    EventMgr.raiseEvent(GameEvent.ACTIVITY_SHOW_UPDATE);
  }

  onclickBuildingVault() {
    return send(BuildingClickBuildingVaultPro);
  }

  onStageReward() {
    return send(ActivitiesStageRewardPro);
  }
  takeStageReward() {
    // After the claim has been answered the state is asked for again, and that answer sets
    // stageReceives.
    return activityTemplate().receiveItem(GiftKind.Stages)?.answered(this.onStageReward, this);
  }
  private onStageRewardOk({ score, receive }: ActivitiesStageRewardOkPro) {
    // Must be set before setStageScore, which reads it to decide on the red dot.
    this.stageReceives = receive;
    this.setStageScore(score);
    // The activity keeps its switch for another half second before the evaluation closes it.
    if (receive) timers.once(() => this.JudgeActivityIsOpen(), 0.5);
  }
  setStageScore(score: number) {
    // With a goal of 300, a score of 299 leaves the dot off and 300 lights it; once the reward is
    // taken, the dot goes out whatever the score.
    const isReady =
      !this.stageReceives && score >= Number(ConfigHelper.getDispersionConfig(Tunable.StageGoal)!.value1);
    RedDotControl.interest.opeRedDot(redDotType.StageReward, isReady);
  }
}

export const home = modelOf(HomeModel);
