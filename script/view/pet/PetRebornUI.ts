/*
 * Shows the goods that a mount's levels have cost and calls destroyPet for it once the player
 * confirms. The opener hands over the mount, and the filling, the update handler and the confirm
 * button all work on that same object. The view closes on the answer, or on a pet update that
 * finds the mount no longer trained.
 */
import { Button, Label, ref } from '@engine';
import { getReward } from '../../data/bag/goods';
import { pets } from '../../data/pet/PetModel';
import type { PetVo } from '../../data/pet/PetVo';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { Phrase } from '../../names/enums';
import { PlayerConst } from '../../names/PlayerConst';
import type { UIID } from '../../names/UIID';
import { phrase } from '../../screens/phrases';
import { TipsMgr } from '../../screens/TipsMgr';
import { UIView } from '../../screens/UIView';
import { GridItem } from '../../ui/widgets';

/** Makes a trained mount new again, for what its levels have eaten. */
export class PetRebornUI extends UIView {
  private returned = ref(GridItem);
  private remark = ref(Label);
  private cancelBtn = ref(Button);
  private sureBtn = ref(Button);
  private mount!: PetVo;

  init() {
    this.remark.text = phrase(Phrase.MountRebirth);
    this.cancelBtn.onTap = () => this.close();
    this.sureBtn.onTap = () => this.sureBtnClick();
  }
  onOpen(below: UIID | 0, [mount]: [PetVo]) {
    this.mount = mount;
    EventMgr.addEventListener(GameEvent.PET_UPDATE, this.onUpdate, this);
    this.fill();
  }
  /** it may have been done, and only the answer was lost */
  private onUpdate() {
    if (this.mount.isTrained) this.fill();
    else this.close();
  }
  private fill() {
    // The spread builds a new object, so the count is set on a copy and not on what getReward
    // returned.
    this.returned.data = { ...getReward(PlayerConst.petUpLevelItemId)!, count: this.mount.levelCost };
  }
  /**
   * Riding is tested first, so a mount that is both ridden and untrained gets the tip about
   * riding.
   */
  private sureBtnClick() {
    const { isRidden, isTrained } = this.mount;
    if (isRidden) TipsMgr.showTips('上阵坐骑不可重塑');
    else if (!isTrained) TipsMgr.showTips('未培养的坐骑不可重塑');
    else pets().destroyPet(this.mount)?.answered(this.close, this);
  }
}
