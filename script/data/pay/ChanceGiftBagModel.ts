import { SwitchManager } from '../../config/SwitchManager';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { UIID } from '../../names/UIID';
import { receive, send } from '../../network/talk';
import { ActivitiesGetTimePackListOkPro, ActivitiesGetTimePackListPro } from '../../proto/activities';
import { presently } from '../../screens/presently';
import { recordsIn } from '../../utils/columns';
import { battle } from '../battle/BattleModel';
import { modelOf } from '../modelOf';

export interface ChancePack {
  id: number;
  /** the product that buys it */
  rechargeIds: number;
  timePackTypes: number;
  /** until when it can be bought, and since when, in epoch seconds */
  endTimes: number;
  createTimes: number;
}

const isWithin = (id: number, first: number, last: number) => id >= first && id <= last;
/** these wait for the end of a fight: some always, some only while one is shown */
const waits = ({ id }: ChancePack) =>
  isWithin(id, 1101, 1104) || (isWithin(id, 1001, 1006) && battle().isBattle);

/** Packs that are offered for a while, each at its moment in the game. */
export class ChanceGiftBagModel {
  /** those that can be bought now, in the order in which they came */
  ArrFlashGiftBag: ChancePack[] = [];
  private ArrFGB: ChancePack[] = [];
  /** one that has just come and was not shown yet */
  newPackId = 0;

  constructor() {
    this.addEvent();
  }
  addEvent() {
    receive(ActivitiesGetTimePackListOkPro, this.LimitedData, this);
    EventMgr.addEventListener(GameEvent.BATTLE_END, this.addPetsCache, this);
  }
  GetTimePackList() {
    return send(ActivitiesGetTimePackListPro);
  }

  private LimitedData(list: ActivitiesGetTimePackListOkPro) {
    const { newPack, ids } = list;
    if (!newPack || !ids.length) this.ArrFlashGiftBag = [];
    for (const pack of recordsIn(list, 'id rechargeIds timePackTypes endTimes createTimes'))
      if (!this.ArrFlashGiftBag.some(({ id }) => id === pack.id)) this.ArrFlashGiftBag.push(pack);
    if (newPack) this.newPackId = ids[0] ?? 0;
    const latest = newPack ? this.ArrFlashGiftBag.at(-1) : undefined;
    if (latest && waits(latest)) this.ArrFGB.push(latest);
    else EventMgr.raiseEvent(GameEvent.LIMITED_DATA, latest);
  }
  /** A fight is over: offers what has waited for that, where anything can be paid. */
  addPetsCache() {
    if (!SwitchManager.isPay) return;
    if (this.ArrFGB.splice(0).length) presently(UIID.UIChanceGiftBag);
  }
  /** The player is home again: shows him what was offered while he was away. */
  checkNewTimerGift() {
    if (SwitchManager.isPay && this.newPackId > 0) presently(UIID.UITimerGift);
  }

  /** the place of the pack that goes first */
  SearchActivity() {
    const ends = this.ArrFlashGiftBag.map(({ endTimes }) => endTimes);
    return ends.length ? ends.indexOf(Math.min(...ends)) : undefined;
  }
}

export const chanceGiftBag = modelOf(ChanceGiftBagModel);
