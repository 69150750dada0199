/*
 * Shows one general as a tab: his head, and one of three marks for locked, known or ready to
 * fight. The owner calls setInfo2 first and then, where a way leads to him, showWay.
 */
import { Component, Node, Progress, ref } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { Host } from '../../data/PVECopy/generals';
import { ColorConst } from '../../names/ColorConst';
import { HeadItem2 } from './heads';

/** One of a region's generals, to be chosen. */
export class HeadItem_surrender extends Component {
  private head = ref(HeadItem2);
  private node_know = ref(Node);
  private node_canFight = ref(Node);
  private node_suo = ref(Node);
  private pb_unLock = ref(Progress);

  setInfo2({ employeeId, favorLevel, favorFight, status }: Host) {
    const quality = ConfigHelper.getEmployeeConfig(employeeId)?.quality_level ?? 0;
    this.head.setInfo(employeeId, favorLevel, quality, !status);
    this.head.color = status ? ColorConst.WHITE : ColorConst.GREY;
    // With status set, favorFight decides between these two marks; without it both are off and
    // only node_suo shows.
    this.node_know.active = status && !favorFight;
    this.node_canFight.active = status && favorFight;
    this.node_suo.active = !status;
    // Hidden again at each filling, so showWay has to come after setInfo2 or its bar is lost.
    this.pb_unLock.node.active = false;
  }
  /** the way that leads here from the one before */
  showWay(isOpen: boolean) {
    this.pb_unLock.node.active = true;
    this.pb_unLock.progress = isOpen ? 1 : 0;
  }
}
