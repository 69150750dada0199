/*
 * Fills one row of the followed generals and ties its three buttons to that friend. Buying more
 * gifts goes through buyGifts, while giving and unfollowing ask the server and report the answer
 * through onChanged, which the owner of the list sets.
 */
import { Button, Component, Label, ref } from '@engine';
import { Tagged } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { allowanceOf, type Friend, regionName } from '../../data/PVECopy/generals';
import { visits } from '../../data/PVECopy/PVECopyModel';
import { buyGifts } from './buyGifts';
import { HeadItem2 } from './heads';

/** A general whom the player keeps in mind. */
export class SurrenderGzListItem extends Component {
  private item_head = ref(HeadItem2);
  private label_name = ref(Label);
  private label_lv = ref(Label);
  private label_diquName = ref(Tagged);
  private label_curPower = ref(Label);
  private btn_power = ref(Button);
  private btn_give = ref(Button);
  private btn_quxiao = ref(Button);

  /** he was given something, or is no longer followed */
  onChanged = () => {};

  setInfo(friend: Friend) {
    const { employeeId, favorLevel, giftToday } = friend,
      row = ConfigHelper.getEmployeeGiftConfig(employeeId),
      quality = ConfigHelper.getEmployeeConfig(employeeId)?.quality_level ?? 0;
    this.item_head.setInfo(employeeId, favorLevel, quality);
    // The row has a name label of its own, so the plate under the head is put away.
    this.item_head.hidenName();
    this.label_name.text = row?.name ?? '';
    this.label_lv.text = `Lv.${favorLevel}`;
    this.label_diquName.value = regionName(row?.map ?? 0);
    this.label_curPower.text = `${giftToday}/${allowanceOf(friend)}`;
    // buyGifts does nothing until he has taken a gift: with an allowance of 3, giftToday 3 leaves
    // 0 taken, giftToday 1 leaves 2.
    this.btn_power.onTap = () => buyGifts(friend);
    // onChanged is read at the tap, not here, so the owner may set it after setInfo. If no request
    // comes back, it isn't called.
    this.btn_give.onTap = () => visits().giveGiftToHero([employeeId])?.answered(this.onChanged, this);
    this.btn_quxiao.onTap = () => visits().gzHero(employeeId, false)?.answered(this.onChanged, this);
  }
}
