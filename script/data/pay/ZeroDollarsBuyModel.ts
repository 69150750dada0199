/*
 * Holds the packs and their end time as the server last reported them. Until getFreeBuyInfo is
 * called and answered, the list is empty and the time 0; each reply replaces both and then raises
 * the event.
 */
import { ConfigManager } from '../../config/ConfigManager';
import type { FreeBuyConfig } from '../../config/rows';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { receive, send } from '../../network/talk';
import {
  ActivitiesBuyFreeBuyOkPro,
  ActivitiesBuyFreeBuyPro,
  ActivitiesGetFreeBuyInfoOkPro,
  ActivitiesGetFreeBuyInfoPro,
} from '../../proto/activities';
import { modelOf } from '../modelOf';

export interface FreeBuy {
  data: FreeBuyConfig;
  /** it has been bought */
  buyFlag: boolean;
}

/** Packs whose price comes back after some days. */
export class ZeroDollarsBuyModel {
  private ArrFreebuy: FreeBuy[] = [];
  /** epoch seconds */
  private endTime = 0;

  constructor() {
    receive(ActivitiesGetFreeBuyInfoOkPro, this.onInfo, this);
    // A purchase reply changes no flag itself: it requests the info again, and onInfo rebuilds the
    // list.
    receive(ActivitiesBuyFreeBuyOkPro, this.getFreeBuyInfo, this);
  }
  getFreeBuyInfo() {
    return send(ActivitiesGetFreeBuyInfoPro);
  }
  buyFreeBuy(freeBuyId: number) {
    return send(ActivitiesBuyFreeBuyPro, { freeBuyId });
  }
  getArrFreebuy() {
    return this.ArrFreebuy;
  }
  getEndTime() {
    return this.endTime;
  }
  private onInfo({ buyFlag, endTime }: ActivitiesGetFreeBuyInfoOkPro) {
    const rows = ConfigManager.getConfig('FreeBuyConfig')!;
    // Flags match config rows by position. With two rows and one flag, the second reads undefined
    // and becomes false.
    this.ArrFreebuy = rows.map((data, i) => ({ data, buyFlag: !!buyFlag[i] }));
    this.endTime = endTime;
    EventMgr.raiseEvent(GameEvent.ZERODOLLARSBUY_DATA_INIT_SUCCEED);
  }
}

export const zeroDollarsBuy = modelOf(ZeroDollarsBuyModel);
