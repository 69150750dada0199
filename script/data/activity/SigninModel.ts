/*
 * Keeps the server's latest record of the login gifts and works out from it which can be taken.
 * Nothing is marked as taken locally: the reply to a claim only sets off a new request, and the
 * record that comes back replaces the old one, sets the red dot anew and raises the event.
 */
import { clock } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { redDotType } from '../../names/enums';
import { receive, send } from '../../network/talk';
import {
  ActivitiesGetSevenLoginInfoOkPro,
  ActivitiesGetSevenLoginInfoPro,
  ActivitiesReceiveSevenLoginOkPro,
  ActivitiesReceiveSevenLoginPro,
} from '../../proto/activities';
import { exhausted } from '../home/switches';
import { modelOf } from '../modelOf';
import { RedDotControl } from '../redDot/RedDotControl';

/**
 * An id, not a number of days: the welfare tab of this window carries the same 31, so change both
 * together.
 */
const SEVEN_DAYS = 31;

/** Gifts for the first seven days on which the player comes. */
export class SigninModel {
  SevenLoginInfo?: ActivitiesGetSevenLoginInfoOkPro;

  constructor() {
    receive(ActivitiesGetSevenLoginInfoOkPro, this.onInfo, this);
    receive(ActivitiesReceiveSevenLoginOkPro, () => this.onGetSevenLoginInfo(), this);
  }
  onGetSevenLoginInfo() {
    return send(ActivitiesGetSevenLoginInfoPro);
  }
  /** takes the gift of a day, from 1 */
  onReceiveSevenLogin(day: number, contentId: number) {
    return send(ActivitiesReceiveSevenLoginPro, { day, contentId });
  }
  /** what a day brings; here and below the first day is 0 */
  contentOf(day: number) {
    return ConfigHelper.getActivitiesContentConfig(this.SevenLoginInfo!.contentIds[day]!)!;
  }

  /** whether a day's gift can be taken now */
  isReady(day: number) {
    const info = this.SevenLoginInfo,
      now = clock.now() / 1000;
    if (!info || now < info.startTime || now >= info.endTime) return false;
    // Stage 3 opens days 0, 1 and 2; a day past the end of the list reads undefined and is not
    // ready.
    return info.stage > day && info.receiveStatus[day] === false;
  }

  private onInfo(info: ActivitiesGetSevenLoginInfoOkPro) {
    // Stored first, since isReady below reads the field.
    this.SevenLoginInfo = info;
    RedDotControl.interest.opeRedDot(
      redDotType.SevenLogin,
      info.contentIds.some((_, day) => this.isReady(day)),
    );
    EventMgr.raiseEvent(GameEvent.SEVENDAYS_LOGIN_DATA);
    if (clock.now() / 1000 >= info.endTime || info.receiveStatus.every(Boolean)) exhausted.add(SEVEN_DAYS);
  }
}

export const signin = modelOf(SigninModel);
