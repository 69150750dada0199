import { Component, Node, ref } from '@engine';
import { DiscipleFace } from './DiscipleFace';

/** A place in a team that is sent out; its value is the disciple, or 0. */
export class DispatchSeat extends Component {
  private face = ref(DiscipleFace);
  private empty = ref(Node);

  set value(id: number) {
    this.empty.active = !id;
    this.face.node.active = id > 0;
    this.face.value = id;
  }
}
