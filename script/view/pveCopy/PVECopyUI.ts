/*
 * Lists the ways of the hub with their stamina and keeps both up to date. Opening the tab,
 * UPDATE_COPY and the end of the countdown all lead to ask; its answer stores the stamina, fills
 * the list, sets the next countdown and the red dot of the home tab.
 */
import { Countdown, List, ref } from '@engine';
import { RedDotControl } from '../../data/redDot/RedDotControl';
import { shop } from '../../data/shop/ShopModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { redDotParentType } from '../../names/enums';
import type { TradeGetMobilityInfoOkPro } from '../../proto/trade';
import { UIHallBase } from '../../screens/UIHallBase';
import { PVECopyItem } from './PVECopyItem';
import { amountOf, calls, nextOf, reaches, type Stamina, waysOfHub } from './ways';

/** The hall's tab of trials: all ways to play against the game itself. */
export class PVECopyUI extends UIHallBase {
  private list = ref(List);
  private recovery = new Countdown();
  /**
   * Empty until the first answer, so that a cell drawn earlier has something to read.
   */
  private stamina: Stamina = { mobilityIds: [], mobilityInfos: [] };

  init() {
    this.node.use(this.recovery);
    this.recovery.onEnd = () => this.ask();
    this.list.onCell = (row, i) => row.get(PVECopyItem)!.show(waysOfHub()[i]!, this.stamina);
  }
  open() {
    EventMgr.addEventListener(GameEvent.UPDATE_COPY, this.ask, this);
    this.list.scrollTo(0);
    this.ask();
  }
  close() {
    EventMgr.removeEventListenerByTarget(this);
  }

  ask() {
    shop().onGetMobilityInfo()?.answered(this.onGetMobilityInfoOk, this);
  }
  private onGetMobilityInfoOk({ mobilityIds, mobilityInfos }: TradeGetMobilityInfoOkPro) {
    // Stored before the count is set, because onCell reads the field.
    const stamina = (this.stamina = { mobilityIds, mobilityInfos }),
      ways = waysOfHub();
    this.list.count = ways.length;
    this.recovery.until = 1000 * nextOf(stamina);
    // One way is enough: either it has stamina left and is within reach, or it calls for itself. A
    // way without stamina counts as 0.
    RedDotControl.interest.opeRedDot(
      redDotParentType.Home,
      ways.some(way => ((amountOf(stamina, way.mobility_id) ?? 0) > 0 && reaches(way)) || calls(way)),
    );
  }
}
