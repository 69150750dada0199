import { ConfigManager } from '../../config/ConfigManager';
import type { SignRewardConfig } from '../../config/rows';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { redDotType, TiliType } from '../../names/enums';
import { receive, send } from '../../network/talk';
import {
  ActivitiesGetSignAwardListOkPro,
  ActivitiesGetSignAwardListPro,
  ActivitiesRepairSignOkPro,
  ActivitiesRepairSignPro,
  ActivitiesSignOkPro,
  ActivitiesSignPro,
} from '../../proto/activities';
import { modelOf } from '../modelOf';
import { RedDotControl } from '../redDot/RedDotControl';
import { shop } from '../shop/ShopModel';

/** the free track, and the two that are bought */
export enum SignTrack {
  Free = 1,
  Advanced,
  Supreme,
}
export enum SignState {
  Finished,
  /** can be signed now, if the track is the player's */
  Open,
  Locked,
}
export interface SignDay {
  config: SignRewardConfig;
  state: SignState;
}

/** Thirty days with three rewards each: one for signing in, two more for those who have bought them. */
export class SignInActivityModel {
  SignInData?: ActivitiesGetSignAwardListOkPro;

  constructor() {
    receive(ActivitiesGetSignAwardListOkPro, this.onRecord, this);
    for (const reply of [ActivitiesSignOkPro, ActivitiesRepairSignOkPro])
      receive(reply, () => this.GetSignInData(), this);
  }
  GetSignInData() {
    return send(ActivitiesGetSignAwardListPro);
  }
  GetSignInAward(signType: SignTrack, day: number) {
    return send(ActivitiesSignPro, { signType, day });
  }
  /** signs a day that was missed */
  GetRepairSign(day: number) {
    return send(ActivitiesRepairSignPro, { day });
  }

  /** asks how many missed days were signed in this cycle, and may be */
  countRepairs() {
    return shop().onGetCountInfo(TiliType.MissedDay);
  }

  /** today's number in the cycle, from 1 */
  getNowDay() {
    return this.SignInData?.nowDay ?? 0;
  }
  /** The free days are signed one after the other: this one is next. Nothing when all are signed. */
  get nextFreeDay() {
    const place = this.SignInData?.sign1Flag.indexOf(false) ?? -1;
    return place < 0 ? undefined : place + 1;
  }
  /** how many days before today were missed */
  get missedDays() {
    const { SignInData: data, nextFreeDay = Infinity } = this;
    return data ? Math.max(0, data.nowDay - nextFreeDay + (data.dailySign ? 1 : 0)) : 0;
  }
  isBought(track: SignTrack) {
    const { sign2Buy = false, sign3Buy = false } = this.SignInData ?? {};
    return [true, sign2Buy, sign3Buy][track - 1]!;
  }
  daysOf(track: SignTrack): SignDay[] {
    const { SignInData: data } = this;
    if (!data) return [];
    const flags = [data.sign1Flag, data.sign2Flag, data.sign3Flag][track - 1]!,
      rows = ConfigManager.getConfig('SignRewardConfig')!.filter(
        ({ type, round }) => type === track && round === data.round,
      );
    return rows
      .slice(0, flags.length)
      .map((config, i) => ({ config, state: flags[i] ? SignState.Finished : this.stateOf(config) }));
  }
  /** a day of that track can be signed now */
  isWaiting(track: SignTrack) {
    return this.isBought(track) && this.daysOf(track).some(({ state }) => state === SignState.Open);
  }
  private stateOf({ type, day }: SignRewardConfig) {
    const { dailySign, nowDay } = this.SignInData!,
      isOpen = type === SignTrack.Free ? !dailySign && day === this.nextFreeDay : day <= nowDay;
    return isOpen ? SignState.Open : SignState.Locked;
  }

  private onRecord(record: ActivitiesGetSignAwardListOkPro) {
    this.SignInData = record;
    const { Free, Advanced, Supreme } = SignTrack;
    RedDotControl.interest.opeRedDot(
      redDotType.DailyAttendance,
      [Free, Advanced, Supreme].some(track => this.isWaiting(track)),
    );
    EventMgr.raiseEvent(GameEvent.SIGNIN_DATA_INITIALIZE_SUCCEED);
  }
}

export const signInActivity = modelOf(SignInActivityModel);
