import { Button, Label, ref } from '@engine';
import { getReward } from '../../data/bag/goods';
import { pets } from '../../data/pet/PetModel';
import type { PetVo } from '../../data/pet/PetVo';
import { Phrase } from '../../names/enums';
import { PlayerConst } from '../../names/PlayerConst';
import type { UIID } from '../../names/UIID';
import { phrase } from '../../screens/phrases';
import { UIView } from '../../screens/UIView';
import { GridItem } from '../../ui/widgets';

/** Makes a trained mount new again, for what its levels have eaten. */
export class PetRebornUI extends UIView {
  private returned = ref(GridItem);
  private remark = ref(Label);
  private cancelBtn = ref(Button);
  private sureBtn = ref(Button);

  onOpen(below: UIID | 0, [mount]: [PetVo]) {
    this.returned.data = getReward(PlayerConst.petUpLevelItemId, mount.levelCost);
    this.remark.text = phrase(Phrase.MountRebirth);
    this.cancelBtn.onTap = () => this.close();
    this.sureBtn.onTap = () => void pets().destroyPet(mount)?.answered(this.close, this);
  }
}
