/*
 * Shows one seat of a building in one of three states, told apart by generalsId alone: above 0 it
 * is held, 0 is free and LOCKED is closed. The value setter keeps the seat and draws it; the taps
 * read that kept seat, so a value has to be set before they can act. A tap on the seat opens the
 * choice of a disciple, whether it is held or free, and the discharge button empties it.
 */
import { Button, Component, Label, Node, ref } from '@engine';
import { buildings } from '../../data/building/BuildingModel';
import { needsOfficial } from '../../data/building/offices';
import { disciples } from '../../data/disciple/DiscipleModel';
import { UIID } from '../../names/UIID';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';
import { DiscipleFace } from './DiscipleFace';

/** A seat that is closed holds nobody, and less. */
export const LOCKED = -1;
export interface Seat {
  /** the disciple, 0 for a free seat */
  generalsId: number;
  architectureId: number;
  /** the building's level that opens it */
  enterLevel: number;
  index: number;
}

/** A seat of a building: who holds it, or what opens it. */
export class GeneralsAppointItem extends Component {
  private haveVss = ref(Button);
  private emptyVss = ref(Button);
  private face = ref(DiscipleFace);
  private discharge = ref(Button);
  plusBtn = ref(Node);
  private lockIcon = ref(Node);
  private unlockLevel = ref(Label);
  private redDot = ref(Node);
  private seat!: Seat;

  onLoad() {
    // One handler serves both buttons, as only one of them is active at a time.
    this.haveVss.onTap = this.emptyVss.onTap = () => this.onCilckDispatch();
    this.discharge.onTap = () => this.onCilckDischarge();
  }
  set value(seat: Seat) {
    const { generalsId, enterLevel } = (this.seat = seat),
      isLocked = generalsId === LOCKED;
    this.haveVss.node.active = generalsId > 0;
    // A closed seat is drawn as an empty one, since LOCKED is below 0; the next line then disables
    // its button, so that it takes no taps.
    this.emptyVss.node.active = generalsId <= 0;
    this.emptyVss.enabled = !isLocked;
    this.face.value = generalsId;
    this.plusBtn.active = !isLocked;
    this.lockIcon.active = isLocked;
    this.unlockLevel.text = isLocked ? `${enterLevel}级解锁` : '添加武将';
    // Tested for exactly 0, so a closed seat gets no dot even if the building needs an official.
    this.redDot.active = generalsId === 0 && needsOfficial(seat.architectureId);
  }

  private onCilckDischarge() {
    const { architectureId, index } = this.seat;
    // While the building trains troops its official has to stay, so only a message is shown.
    // Otherwise 0 is written to the seat, which stands for a free one.
    if (buildings().isTraining(architectureId)) TipsMgr.showTips('由于正在进行练兵无法解除该武将官职!');
    else buildings().updateBuildingEmployee(architectureId, 0, index);
  }
  private onCilckDispatch() {
    const { generalsId, architectureId, index } = this.seat;
    if (disciples().alreadyOwnedNum)
      uiManager.open(UIID.UIAppointView, { generalsId, architectureId, index });
    else TipsMgr.showTips('没有武将可委任!');
  }
}
