/*
 * Draws one row of the candidates' list from the disciple's id, his place in the list and the
 * selected place. The row keeps no state, so a change of selection shows only when data is set
 * again.
 */
import { Component, Node, ref } from '@engine';
import { disciples } from '../../data/disciple/DiscipleModel';
import { DiscipleFace } from './DiscipleFace';

interface Candidate {
  /** the disciple */
  id: number;
  index: number;
  selectedIndex: number;
}

/** A disciple among those who could take an office, or train. */
export class AppointListItem extends Component {
  private face = ref(DiscipleFace);
  private recommend = ref(Node);
  private selectBox = ref(Node);
  private weirenzhong = ref(Node);
  private yishangzhen = ref(Node);

  set data({ id, index, selectedIndex }: Candidate) {
    // A disciple without data counts as free: neither mark appears.
    const { buildingId = 0, defend = 0 } = disciples().discipleMap.get(id)?.data ?? {};
    this.face.value = id;
    // The first row carries the recommendation, so the order of the list decides who is
    // recommended.
    this.recommend.active = !index;
    this.selectBox.active = index === selectedIndex;
    this.weirenzhong.active = buildingId > 0;
    this.yishangzhen.active = defend > 0;
  }
}
