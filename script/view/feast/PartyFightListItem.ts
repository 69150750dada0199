/*
 * Fills one row of the ranking from the standing and the rewards that PartyFightRank works out for
 * it. The rank chooses both the ground and the badge, and the button opens a preview of the
 * rewards.
 */
import { Button, Label, ref, Sprite } from '@engine';
import { groundOfRank, Rank } from '@kit';
import type { Reward } from '../../data/bag/goods';
import type { Standing } from '../../data/rank/standings';
import { UIID } from '../../names/UIID';
import { ResKeeper } from '../../res/ResKeeper';
import { uiManager } from '../../screens/UIManager';
import { playerAvatar } from '../../ui/widgets';

/** Somebody who has crossed swords with the guest of honour, and how he will be thanked. */
export class PartyFightListItem extends ResKeeper {
  private item_rank = ref(Rank);
  private item_avatar = ref(playerAvatar);
  private lb_name = ref(Label);
  private lb_power = ref(Label);
  private btn_box = ref(Button);

  /**
   * The value is text already and is shown unchanged. The rewards stay bound to the button until
   * the next call, so a row used for another place must pass through here again.
   */
  setInfo({ rank, who, value }: Standing<string>, rewards: Reward[]) {
    this.node.get(Sprite)!.frame = groundOfRank(rank);
    this.item_rank.value = rank;
    this.item_avatar.value = who;
    this.lb_name.text = who.name;
    this.lb_power.text = value;
    this.btn_box.onTap = () => uiManager.open(UIID.UICommonRewardPreview, rewards);
  }
}
