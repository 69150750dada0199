import { Component, Label, Node, ref } from '@engine';
import type { OwnedDisciple } from '../../data/disciple/EmployeeVO';
import { HalfCard } from './HalfCard';

/** Somebody who may be sent, unless he is busy elsewhere. */
export class SelectDiziItem extends Component {
  private figure = ref(HalfCard);
  private fight = ref(Label);
  private busy = ref(Node);
  private lbBusy = ref(Label);

  /** with the ids of those who work at a mine, and of those who help there */
  setData({ config, data, quality }: OwnedDisciple, mining: number[], helping: number[]) {
    const isMining = mining.includes(config.id);
    this.figure.show(config, quality);
    this.fight.text = '战力' + data.combat;
    this.busy.active = isMining || helping.includes(config.id);
    this.lbBusy.text = isMining ? '开采中...' : '协战中...';
  }
}
