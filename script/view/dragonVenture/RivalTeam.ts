import { Component, Label, Node, ref } from '@engine';
import type { PvpGetPvpTeamListOkPro } from '../../proto/pvp';
import { TsLayout } from '../../ui/TsLayout';
import { currencyConvert } from '../../utils/format';
import { ContingentItem, ContingentUse } from './ContingentItem';

/** A team of an attacker, with its generals if it holds a place. */
export class RivalTeam extends Component {
  private contingentItem = ref(ContingentItem);
  private battleDisciple = ref(Node);
  private discipleList = ref(TsLayout);
  private lbAtk = ref(Label);

  /** its time at a place is up */
  set onChanged(ask: () => void) {
    this.contingentItem.onChanged = ask;
  }
  show(data: PvpGetPvpTeamListOkPro, idx: number) {
    this.contingentItem.data = { type: ContingentUse.Revenge, data, idx };
    this.battleDisciple.active = data.placeIds[idx]! > 0;
    if (!this.battleDisciple.active) return;
    this.discipleList.data = data.employeeIds[idx]!.split('|').map(Number);
    this.lbAtk.text = `战力：${currencyConvert(data.combats[idx])}`;
  }
}
