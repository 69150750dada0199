import { clock } from '@engine';
import { EventMgr } from '../../common/EventMgr';
import { modelOf } from '../../common/ModelMgr';
import { ModelEnum } from '../../misc/ConfigModel';
import { GameEvent } from '../../misc/EventConst';
import { receive, send } from '../../network/talk';
import {
  ActivitiesGetSevenLoginInfoOkPro,
  ActivitiesGetSevenLoginInfoPro,
  ActivitiesReceiveSevenLoginPro,
} from '../../proto/activities';
import { home } from '../home/HomeModel';

const SEVEN_DAYS = 31;

/** Gifts for the first seven days on which the player comes. */
export class SigninModel {
  SevenLoginInfo?: ActivitiesGetSevenLoginInfoOkPro;

  constructor() {
    receive(ActivitiesGetSevenLoginInfoOkPro, this.onInfo, this);
  }
  onGetSevenLoginInfo() {
    send(ActivitiesGetSevenLoginInfoPro);
  }
  onReceiveSevenLogin(day: number, contentId: number) {
    send(ActivitiesReceiveSevenLoginPro, { day, contentId });
  }

  private onInfo(info: ActivitiesGetSevenLoginInfoOkPro) {
    this.SevenLoginInfo = info;
    EventMgr.raiseEvent(GameEvent.SEVENDAYS_LOGIN_DATA);
    if (clock.now() / 1000 >= info.endTime || info.receiveStatus.every(Boolean))
      home().AddArrCloActivity(SEVEN_DAYS);
  }
}

export const signin = modelOf(ModelEnum.SigninModel, SigninModel);
