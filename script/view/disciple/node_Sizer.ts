/*
 * Ties four groups of toggles to the filter tables of the disciple data. A change is written into
 * the shared table first and then announced with EMPLOY_DATA_UPDATE, so listeners find the new
 * choice already there. Both onLoad and the reset walk the toggles through the same helper.
 */
import { refs, Toggle } from '@engine';
import { CampFilter, CorpsFilter, GainFilter, QualityFilter } from '../../data/disciple/DiscipleFilter';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { ResKeeper } from '../../res/ResKeeper';

type Filter = Record<number, boolean>;

/** The toggles that decide which disciples the roster shows; each is named after its number. */
export class node_Sizer extends ResKeeper {
  private QualityFilter = refs(Toggle);
  private CorpsFilter = refs(Toggle);
  private CampFilter = refs(Toggle);
  private GainFilter = refs(Toggle);

  onLoad() {
    this.each((toggle, filter, number) => {
      toggle.onChange = isWanted => {
        filter[number] = isWanted;
        EventMgr.raiseEvent(GameEvent.EMPLOY_DATA_UPDATE);
      };
    });
  }
  /** shows everybody again */
  onFilterDataInit() {
    this.each((toggle, filter, number) => (toggle.value = filter[number] = true));
  }

  private each(visit: (toggle: Toggle, filter: Filter, number: number) => void) {
    const groups: [Toggle[], Filter][] = [
      [this.QualityFilter, QualityFilter],
      [this.CorpsFilter, CorpsFilter],
      [this.CampFilter, CampFilter],
      [this.GainFilter, GainFilter],
    ];
    // The node's name is the key: a toggle named 3 switches filter[3], so these nodes need numeric
    // names.
    for (const [toggles, filter] of groups)
      for (const toggle of toggles) visit(toggle, filter, Number(toggle.node.name));
  }
}
